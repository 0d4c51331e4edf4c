namespace Quillmere;

/// <summary>Whose signs stand on a pad that reports itself by this name.</summary>
public sealed class GamepadConfiguration
{
    public string GamepadName = "";
    public GamepadLayoutType LayoutType;
}
