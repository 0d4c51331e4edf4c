namespace Quillmere;

public partial class Window
{
    public const float WINDOW_ANIMATION_DURATION = 0.1f;

    private const int STRIP = 16;

    // The arrow is hidden for as many updates as it shows.
    private const int BLINK_TIME = 20;

    private int _pauseArrowCurrentFrame;
    private float _animationStartingY;
    private float _animationStartingHeight;
    private float _animationEndingHeight;
    private float _displayAnimationTimeRemaining;

    /// <summary>An arrow blinks at the lower edge: the player may go on.</summary>
    public bool ShowPauseArrow { get; set; }

    public bool IsClosing { get; private set; }

    public bool IsOpening { get; private set; }

    /// <summary>Grows from a strip to the place that it has now. The content shows when it is open.</summary>
    public void SetOpenAnimation(int endingHeight)
    {
        Visible = true;
        ShowContents(false);
        // What is half closed goes on from there.
        _displayAnimationTimeRemaining = IsClosing && _displayAnimationTimeRemaining > 0
            ? WINDOW_ANIMATION_DURATION - _displayAnimationTimeRemaining
            : WINDOW_ANIMATION_DURATION;
        IsClosing = false;
        IsOpening = true;
        _animationStartingHeight = STRIP;
        _animationEndingHeight = endingHeight;
        _animationStartingY = Y + (endingHeight - STRIP) / 2;
        ShowAnimationStep();
    }

    /// <summary>Ends the content and shrinks to a strip, then hides.</summary>
    public void SetCloseAnimation()
    {
        Clear();
        IsClosing = true;
        IsOpening = false;
        _displayAnimationTimeRemaining = WINDOW_ANIMATION_DURATION;
        _animationStartingY = Y;
        _animationStartingHeight = Height;
        _animationEndingHeight = STRIP;
        ShowAnimationStep();
    }

    public virtual void Update()
    {
        if (!Visible)
            return;
        if (_displayAnimationTimeRemaining > 0)
        {
            _displayAnimationTimeRemaining = Math.Max(_displayAnimationTimeRemaining - GameTime.DeltaTime, 0);
            ShowAnimationStep();
            return;
        }
        _pauseArrowSprite.Visible = ShowPauseArrow && _pauseArrowCurrentFrame >= BLINK_TIME;
        if (Active && ShowPauseArrow)
            _pauseArrowCurrentFrame = (_pauseArrowCurrentFrame + 1) % (2 * BLINK_TIME);
    }

    private void ShowAnimationStep()
    {
        float done = 1 - _displayAnimationTimeRemaining / WINDOW_ANIMATION_DURATION;
        float height = Math.Clamp(_animationStartingHeight - done * (_animationStartingHeight - _animationEndingHeight), STRIP, GameScreen.Height);
        UpdatePositionAndBounds(X, (int)(_animationStartingY + (_animationStartingHeight - height) * 0.5f), Width, (int)height);
        if (_displayAnimationTimeRemaining > 0)
            return;
        if (IsClosing)
            Visible = Active = false;
        else
            ShowContents(true);
        IsClosing = IsOpening = false;
    }
}
