namespace Quillmere;

/// <summary>How a notice comes, stays and goes. Its owner updates it and asks for <see cref="Opacity"/>.</summary>
internal sealed class NoticeFade(float fadeInSeconds, float displayTime, float fadeOutSeconds)
{
    public const float FADE_IN_SECONDS = 0.25f;
    public const float DISPLAY_TIME = 2.5f;

    private Phase _phase;
    private float _displayTimeRemaining;

    private enum Phase { Gone, Coming, Staying, Going }

    /// <summary>From 0 to 1.</summary>
    public float Opacity { get; private set; }

    public bool HasGone => _phase == Phase.Gone;

    /// <summary>Comes from where it is. One that is all there stays its full time again.</summary>
    public void Begin()
    {
        _phase = Opacity < 1 ? Phase.Coming : Phase.Staying;
        _displayTimeRemaining = displayTime;
    }

    public void BeginAnew()
    {
        Opacity = 0;
        Begin();
    }

    /// <returns>The opacity has changed.</returns>
    public bool Update()
    {
        switch (_phase)
        {
            case Phase.Coming:
                Opacity = Math.Min(Opacity + GameTime.DeltaTime / fadeInSeconds, 1);
                if (Opacity >= 1)
                    _phase = Phase.Staying;
                return true;
            case Phase.Staying:
                _displayTimeRemaining -= GameTime.DeltaTime;
                if (_displayTimeRemaining <= 0)
                    _phase = Phase.Going;
                return false;
            case Phase.Going:
                Opacity = Math.Max(Opacity - GameTime.DeltaTime / fadeOutSeconds, 0);
                if (Opacity <= 0)
                    _phase = Phase.Gone;
                return true;
            default:
                return false;
        }
    }
}
