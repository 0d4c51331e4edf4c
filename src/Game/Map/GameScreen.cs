namespace Quillmere;

/// <summary>What is seen of a map or a battle besides its figures, and how wide the picture is.</summary>
public sealed class GameScreen
{
    /// <summary>The left edge of the widest possible screen, in virtual pixels.</summary>
    public const int MinPossibleScreenX = -54;
    public const int MaxPossibleWidth = 428;
    public const int Height = 240;
    public const float CameraStartY = 0;

    private const int LAYOUT_WIDTH = 320;

    private static GameScreen? _mapScreen;

    /// <summary>What the player has yet to be told, in the corner of the screen. {0} stands for the parameters.</summary>
    public List<(string Text, bool LongDuration, string[] Parameters)> CornerNotifications { get; } = [];

    public static GameScreen Instance => _mapScreen ?? throw new InvalidOperationException("The game has not been started.");

    /// <summary>The right edge of the screen as it is now, in virtual pixels.</summary>
    public static int MaxScreenX => LAYOUT_WIDTH + CustomSettings.CurrentAspectRatio switch
    {
        AspectRatio.Ratio4x3 => 0,
        AspectRatio.Ratio16x10 => 32,
        _ => 54,
    };

    public static void Init() => _mapScreen ??= new GameScreen();

    public void AddCornerNotification(string text, bool longDuration, params string[] textParameters) =>
        CornerNotifications.Add((text, longDuration, textParameters));

    internal static void StartOver() => _mapScreen = null;
}
