/*
 * Holds the state of the map-wide picture effects as plain fields, with no logic of its own. The
 * starting values describe a screen at rest: nothing faded, no time remaining on tint, flash or
 * shake, and no target to pan to.
 */
namespace Quillmere;

/// <summary>
/// None is 0, so a FadedTo that nobody has set reads as not faded.
/// </summary>
public enum ScreenFade { None = 0, Black = 1, White = 2 }

/// <summary>What happens to the whole map's picture: tint, flash, weather, shaking, panning.</summary>
public sealed class ScreenSaveData
{
    public Color TintColor = Color.Neutral;
    /// <summary>
    /// Starts equal to TintColor, so a fresh object has no change of tint under way.
    /// </summary>
    public Color TintTarget = Color.Neutral;
    public float TintTimeRemaining;
    public ScreenFade FadedTo;
    public int FlashRed;
    public int FlashGreen;
    public int FlashBlue;
    public int FlashCurrentLevel;
    public bool IsFlashContinuous;
    public int FlashTimeRemaining;
    public int ActiveAnimationId;
    public int ActiveAnimationCharacterId;
    public int ActiveAnimationFrame;
    public bool ActiveAnimationIsScreenScope;
    public WeatherType WeatherType;
    public int WeatherStrength;

    /// <summary>Which of the weathers that have a name of their own.</summary>
    public string WeatherTemplate = "";

    public int ShakeMaxDistance;
    public float ShakeTimeRemaining;
    public bool ShakingContinuously;
    public bool WaitForShakeToComplete;
    public int ShakeSpeed;
    public bool StoppingShake;
    public bool HasTargetPanPosition;
    public Vector2 TargetPanPosition;
    public Vector2 PanPosition;
    public Vector2 ScreenPosition;
    public Vector2 PanDistancePerFrame;
    public Vector2 ShakeOffset;
}
