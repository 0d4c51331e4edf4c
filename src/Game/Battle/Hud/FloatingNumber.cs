namespace Quillmere;

public enum FloatingTextAnimation { Bounce = 0, Rise = 1, Sink = 2, Static = 3, StaticWithFade = 4 }

/// <summary>A number or a few words that pop up over a battler. Its owner updates it, and disposes it once it has expired.</summary>
public class FloatingNumber : IDisposable
{
    public const float UPWARD_TIME = 0.1f, DOWNWARD_TIME = 0.1f, IDLE_TIME = 0.7f;
    public const float STATIC_TEXT_TIME = 1, STATIC_TEXT_FADE_IN_TIME = 0.2f, STATIC_TEXT_FADE_OUT_TIME = 0.5f;
    public const int UPWARD_DISTANCE = 5;

    private const float DRIFT_TIME = 1.5f;
    private const int DRIFT = 4, LINE = 9, RISING_LINE = 16, ICON_AND_GAP = 13, EDGE = 2;

    private static readonly Step[] BOUNCE = [new(UPWARD_TIME, Up: UPWARD_DISTANCE), new(DOWNWARD_TIME), new(IDLE_TIME)];
    private static readonly Step[] RISE = [new(DRIFT_TIME, Up: DRIFT)], SINK = [new(DRIFT_TIME, Up: -DRIFT)], STAND = [new(STATIC_TEXT_TIME)];
    private static readonly Step[] FADE = [new(STATIC_TEXT_FADE_IN_TIME), new(STATIC_TEXT_TIME), new(STATIC_TEXT_FADE_OUT_TIME, Alpha: 0)];

    private static readonly List<FloatingNumber> _instances = [];

    private readonly IconTextBlock _textBlock;
    private readonly Step[] _steps;
    private Step _reached;
    private int _step;
    private float _elapsed;

    /// <param name="y">The text begins a line above it.</param>
    /// <param name="numberSetStartingY">The anchor that it belongs to: texts of one anchor stack upwards.</param>
    public FloatingNumber(int x, int y, int numberSetStartingY, SystemColor color, string text, Cell? icon = null,
        FloatingTextAnimation animation = FloatingTextAnimation.Bounce, bool noTextShadow = false, bool doNotLocalize = false,
        GameFontType fontType = GameFontType.BattleText)
    {
        (Text, Color) = (text, color);
        NumberSetStartingY = numberSetStartingY;
        Y = y - (animation == FloatingTextAnimation.Rise ? RISING_LINE : LINE);
        _steps = animation switch
        {
            FloatingTextAnimation.Bounce => BOUNCE,
            FloatingTextAnimation.Rise => RISE,
            FloatingTextAnimation.Sink => SINK,
            FloatingTextAnimation.Static => STAND,
            _ => FADE,
        };
        _reached = new Step(0, Alpha: _steps == FADE ? 0 : 1);
        // Who stands at the edge of a narrow screen is read all the same.
        int width = GameFont.MeasureStringWidth(text, fontType, !doNotLocalize) + (icon == null ? 0 : ICON_AND_GAP);
        x = Math.Max(Math.Min(x, GameScreen.MaxScreenX - width - EDGE), GameScreen.MinScreenX + EDGE);
        _textBlock = new IconTextBlock(x, (int)Y, (int)ZLayer.FloatingNumbers, "", GameFont.GetColor(color), fontType, icon, noTextShadow, iconScale: 0.5f)
        {
            DoNotLocalize = doNotLocalize,
        };
        _textBlock.SetText(text);
        Show(0);
        _instances.Add(this);
    }

    public bool Expired { get; private set; }

    public string Text { get; }

    public SystemColor Color { get; }

    /// <summary>Where it began, or was moved to.</summary>
    public float Y { get; private set; }

    public int NumberSetStartingY { get; }

    public static void DisposeAll()
    {
        while (_instances.Count > 0)
            _instances[^1].Dispose();
    }

    public void Update()
    {
        if (Expired)
            return;
        _elapsed += GameTime.DeltaTime;
        float share = Math.Min(_elapsed / _steps[_step].Seconds, 1);
        Show(share);
        if (share < 1)
            return;
        _elapsed -= _steps[_step].Seconds;
        _reached = _steps[_step++];
        Expired = _step == _steps.Length;
        _textBlock.Visible = !Expired;
    }

    /// <summary>Makes way for a text above it.</summary>
    public void MoveDown(float by)
    {
        Y += by;
        _textBlock.Y += by;
    }

    public virtual void Dispose()
    {
        _textBlock.Dispose();
        _instances.Remove(this);
    }

    internal static void StartOver() => _instances.Clear();

    private void Show(float share)
    {
        _textBlock.Y = Y - float.Lerp(_reached.Up, _steps[_step].Up, share);
        _textBlock.Opacity = (int)(255 * float.Lerp(_reached.Alpha, _steps[_step].Alpha, share));
    }

    /// <summary>How far above its start the text is after these seconds, and how well it is seen.</summary>
    private readonly record struct Step(float Seconds, int Up = 0, float Alpha = 1);
}

/// <summary>The name of a skill over who uses it.</summary>
public sealed class ImmovableFloatingNumber(int x, int y, int numberSetStartingY, SystemColor color, string text)
    : FloatingNumber(x, y, numberSetStartingY, color, text, animation: FloatingTextAnimation.StaticWithFade);
