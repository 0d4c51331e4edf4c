namespace Quillmere;

public static partial class PlayerSettings
{
    private static GameConfiguration? _gameConfiguration;

    /// <summary>Whoever joins the party is made as the developers' preset says.</summary>
    public static bool UsePlayerPresets { get; set; }

    /// <summary>How developers start the game. Read when it is first asked for.</summary>
    public static GameConfiguration GameConfiguration =>
        _gameConfiguration ??= new GameConfigurationContainer().LoadFromDisk().Data.FirstOrDefault() ?? new GameConfiguration();

    public static void ReloadGameConfiguration() => _gameConfiguration = null;
}
