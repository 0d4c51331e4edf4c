namespace Quillmere;

/// <summary>Somebody stops in the middle of a pose, turns to stone and stays so for a moment.</summary>
public sealed class PetrifyAnimation : IAnimation
{
    private const float FADE_TIME = 1, HOLD_TIME = 1;

    private static readonly Color STONE = new(0.8f, 0.8f, 0.8f);

    private readonly BattleAnimation? _sprite;
    private readonly Action _postAnimationAction;
    private readonly ColorAdjuster _colorAdjuster = new();
    private float _pauseTimeRemaining = HOLD_TIME;

    /// <param name="sprite">It stays its battler's. Without one there is only the sound and the time.</param>
    public PetrifyAnimation(BattleAnimation? sprite, Action postAnimationAction)
    {
        (_sprite, _postAnimationAction) = (sprite, postAnimationAction);
        sprite?.Animate = false;
        sprite?.TurnToStone(Color.White);
        _colorAdjuster.SetColor(STONE, FADE_TIME);
        AudioInterface.PlaySound("Sword1", volume: 100, tempo: 50);
    }

    public int Frame => 0;

    public bool IsDone { get; private set; }

    public bool Visible
    {
        get;
        set
        {
            field = value;
            _sprite?.Visible = value;
        }
    } = true;

    public void Update()
    {
        if (IsDone)
            return;
        if (_colorAdjuster.IsChangingColor)
        {
            _colorAdjuster.Update();
            _sprite?.TurnToStone(_colorAdjuster.CurrentColor);
            return;
        }
        _pauseTimeRemaining -= GameTime.DeltaTime;
        if (_pauseTimeRemaining > 0)
            return;
        _sprite?.TurnToStone(null);
        _sprite?.Animate = true;
        IsDone = true;
        _postAnimationAction();
    }

    public void Dispose()
    {
    }
}
