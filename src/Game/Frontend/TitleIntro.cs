namespace Quillmere;

/// <summary>How the title comes: white, then the name on it, then the view, then the menu. All of it hangs on one clock.</summary>
internal sealed class TitleIntro : Composite
{
    private const float PRE_NAME_FADE_IN_TIME = 3;
    private const float NAME_FADE_IN_TIME = 3;
    private const float WHITE_OVERLAY_FADEOUT_TIME = 8;
    private const float MENU_OPTION_FADE_IN_TIME = 1;

    private const float VIEW_START = PRE_NAME_FADE_IN_TIME + NAME_FADE_IN_TIME;
    private const float MENU_START = VIEW_START + WHITE_OVERLAY_FADEOUT_TIME;
    private const float END = MENU_START + MENU_OPTION_FADE_IN_TIME;

    private const int OVERLAY_Z = (int)ZLayer.Menus + 150, NAME_Z = OVERLAY_Z + 1;

    private readonly Sprite _whiteOverlay, _nameFadingIn;
    private float _time;

    public TitleIntro()
    {
        _whiteOverlay = Own(TransitionManager.CreateTransition("Whiteout - white overlay", Color.White, OVERLAY_Z));
        _nameFadingIn = Own(TitleSky.CreateName(NAME_Z));
        Paint();
    }

    public bool Done => _time >= END;

    public float MenuOpacity => Progress(MENU_START, MENU_OPTION_FADE_IN_TIME);

    public void Update()
    {
        _time += GameTime.DeltaTime;
        Paint();
    }

    public void Skip()
    {
        _time = END;
        Paint();
    }

    private float Progress(float start, float duration) => Math.Clamp((_time - start) / duration, 0, 1);

    // The name goes with the white and leaves the one in the view behind.
    private void Paint()
    {
        float white = 1 - Progress(VIEW_START, WHITE_OVERLAY_FADEOUT_TIME);
        _whiteOverlay.Color = Color.White.WithAlpha(white);
        _nameFadingIn.SetTint(Color.Neutral.WithAlpha(Math.Min(white, Progress(PRE_NAME_FADE_IN_TIME, NAME_FADE_IN_TIME))), 1);
    }
}
