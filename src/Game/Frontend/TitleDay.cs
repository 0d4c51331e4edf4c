/*
 * Runs a looping clock of 19 hours and turns it into crossfades between skies and into the colour
 * of the selected word. Drift moves the clouds; PassTime moves the clock, tells each TitleSky
 * whether it comes or goes, and fades them from back to front. In low performance mode there is
 * one sky and the clock stands still.
 */
namespace Quillmere;

/// <summary>A whole day over the mere in little more than a minute. Slow machines see only the hour at which it begins.</summary>
internal sealed class TitleDay : Composite
{
    /// <summary>
    /// 19 hours of 4 seconds make 76 seconds. Each sunset lasts 3 hours, or 12 seconds, just what a
    /// TitleSky needs to fade in; a shorter one would be cut off half come.
    /// </summary>
    private const float SECONDS_PER_HOUR = 4, HOURS = 19;
    private const float MORNING = 6.75f, LATE_NIGHT = 15.5f;

    // Dawn looks like dusk.
    private static readonly (float Hour, Time Time, float HighlightSeconds)[] CHANGES =
    [
        (0, Time.Day, 16),
        (7, Time.Sunset, 8),
        (10, Time.Night, 8),
        (16, Time.Sunset, 12),
    ];

    // Each covers those before it.
    private readonly List<TitleSky> _skies = [];
    private readonly ColorAdjuster _highlight = new();
    private float _currentHour;

    public TitleDay(GameScreen screen, bool startsByDay)
    {
        _currentHour = startsByDay ? MORNING : LATE_NIGHT;
        var start = startsByDay ? Time.Day : Time.Night;
        _highlight.SetColor(HighlightAt(start), 0);
        if (PlatformSettings.LowPerformanceMode)
            _skies.Add(Own(new TitleSky(screen, start.ToString(), 0, visible: true)));
        else
            foreach (var time in Enum.GetValues<Time>())
                _skies.Add(Own(new TitleSky(screen, time.ToString(), (int)time, visible: time == start)));
    }

    private enum Time { Day, Sunset, Night }

    /// <summary>The colour of a selected word in this light.</summary>
    public Color Highlight => _highlight.CurrentColor;

    public void Drift()
    {
        foreach (var sky in _skies)
            sky.Drift();
    }

    public void PassTime()
    {
        if (PlatformSettings.LowPerformanceMode)
            return;
        float previousHour = _currentHour;
        _currentHour += GameTime.DeltaTime / SECONDS_PER_HOUR;
        // Starting over from -1 lets the test below see hour 0 crossed, or the day would not come
        // back.
        if (_currentHour > HOURS)
            (previousHour, _currentHour) = (-1, 0);
        foreach (var (hour, time, highlightSeconds) in CHANGES)
            if (previousHour < hour && _currentHour >= hour)
            {
                // The place in the list is the enum value, as the constructor adds the skies in
                // that order.
                for (int i = 0; i < _skies.Count; i++)
                    _skies[i].Comes = i == (int)time;
                _highlight.SetColor(HighlightAt(time), highlightSeconds);
            }
        _highlight.Update();
        // Stays true while the skies so far are gone. The rearmost one left is painted solid, so
        // nothing shines through while those above it fade.
        bool nothingBehind = true;
        foreach (var sky in _skies)
        {
            sky.Fade(solid: nothingBehind);
            nothingBehind &= sky.IsGone;
        }
    }

    private static Color HighlightAt(Time time) => time switch
    {
        Time.Day => GameFont.GetColor(SystemColor.Highlight),
        Time.Sunset => Color.White,
        _ => Color.FromBytes(205, 205, 205),
    };
}
