namespace Quillmere;

/// <summary>One icon on its way to another place of the turn bar. The order changes when it arrives.</summary>
public sealed class TurnIconAnimator
{
    private readonly TurnOrderIcon _icon;
    private readonly PositionAdjuster _positionAdjuster = new();
    private readonly ColorAdjuster _colorAdjuster = new();
    private readonly Action? _postAnimationAction;

    public TurnIconAnimator(TurnOrderIcon icon, Vector2 destination, Color targetColor, float durationInSeconds,
        TurnAnimationType turnAnimationType, ITurnTaker? battler, Action? postAnimationAction)
    {
        _icon = icon;
        _positionAdjuster.Begin(icon.Position, destination, durationInSeconds);
        _colorAdjuster.SetColor(targetColor, durationInSeconds);
        TurnAnimationType = turnAnimationType;
        Battler = battler;
        _postAnimationAction = postAnimationAction;
    }

    public bool IsDone { get; private set; }

    public TurnAnimationType TurnAnimationType { get; }

    public ITurnTaker? Battler { get; }

    public void Update()
    {
        if (IsDone)
            return;
        if (!_icon.Disposed)
        {
            _positionAdjuster.Update();
            _colorAdjuster.Update();
            ShowIcon();
            if (!_positionAdjuster.IsDone || _colorAdjuster.IsChangingColor)
                return;
        }
        IsDone = true;
        _postAnimationAction?.Invoke();
    }

    /// <summary>Also after the rows were laid out anew. Whoever fades does so at their place in the row.</summary>
    public void ShowIcon()
    {
        if (IsDone || _icon.Disposed)
            return;
        var position = _positionAdjuster.CurrentPosition;
        _icon.Position = TurnAnimationType == TurnAnimationType.SlideDownAndFadeOut ? position with { X = _icon.Position.X } : position;
        _icon.SetOpacity(_colorAdjuster.CurrentColor.A);
        _icon.Visible = true;
    }
}
