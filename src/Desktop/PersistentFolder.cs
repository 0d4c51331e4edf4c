namespace Quillmere.Desktop;

/// <summary>Where settings, saves and the log live: in the player's own profile, unless told otherwise.</summary>
internal static class PersistentFolder
{
    private const string OPTION = "--data";
    private const string VARIABLE = "QUILLMERE_DATA";

    /// <summary>Makes the folder if need be, and begins the log in it.</summary>
    internal static void Open(string[] arguments)
    {
        string folder = Choose(arguments);
        try
        {
            Files.PersistentFolder = folder;
            Log.OpenFile(Path.Combine(folder, "Player.log"));
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"Its folder for settings and saves can't be used: {folder} ({problem.Message}) Start it with {OPTION} FOLDER to choose another one.", problem);
        }
    }

    private static string Choose(string[] arguments)
    {
        int option = Array.IndexOf(arguments, OPTION);
        if (option >= 0 && option + 1 < arguments.Length)
            return Path.GetFullPath(arguments[option + 1]);
        if (Environment.GetEnvironmentVariable(VARIABLE) is { Length: > 0 } chosen)
            return Path.GetFullPath(chosen);
        string profile = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(profile, "Quillmere");
    }
}
