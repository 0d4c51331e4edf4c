/*
 * Passes messages to the engine's log at one of three levels. The three short methods all go
 * through Log, which makes it the single place to change where messages end up.
 */
namespace Quillmere;

/// <summary>Where the game tells what went wrong or is worth knowing later. Players never see it.</summary>
public static class Logging
{
    public enum MessageType
    {
        Message = 0,
        Warning = 1,
        Error = 2,
    }

    public static void Log(MessageType messageType, string message)
    {
        switch (messageType)
        {
            case MessageType.Warning:
                Engine.Log.Warning(message);
                break;
            case MessageType.Error:
                Engine.Log.Error(message);
                break;
            // Plain messages, and also any value outside the enum, so nothing is dropped.
            default:
                Engine.Log.Write(message);
                break;
        }
    }

    public static void LogMessage(string message) => Log(MessageType.Message, message);

    public static void LogWarning(string message) => Log(MessageType.Warning, message);

    public static void LogError(string message) => Log(MessageType.Error, message);
}
