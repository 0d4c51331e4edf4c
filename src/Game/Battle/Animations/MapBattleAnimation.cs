/*
 * Keeps a battle animation on a map character, or in the middle of the screen when the animation's
 * scope is the screen. The base class plays the frames; this one only sets the position anew after
 * each update.
 */
namespace Quillmere;

/// <summary>An animation that goes along with someone on the map.</summary>
public sealed class MapBattleAnimation : BattleAnimation
{
    private const int MIDDLE_OF_FIGURE = 12, HALF_A_FIGURE = 12;

    private readonly GameCharacter _characterToFollow;
    private readonly Animation _animation;

    public MapBattleAnimation(GameScreen screen, Animation animation, GameCharacter characterToFollow)
        : base(screen, animation, 0, 0, (int)ZLayer.MapAnimations, targetSprites: [characterToFollow])
    {
        _animation = animation;
        _characterToFollow = characterToFollow;
        // The base was built at 0, 0 and has already shown its first frame there, so it is moved
        // before anyone sees it.
        Follow();
    }

    public override void Update()
    {
        base.Update();
        Follow();
    }

    private void Follow()
    {
        if (_animation.Scope == AnimationScope.Screen)
        {
            SetPosition(GameScreen.MiddleX, GameScreen.MiddleY);
            return;
        }
        // With ScreenY at 100, Head gives 76, Feet 100 and the rest 88.
        int y = _characterToFollow.ScreenY - MIDDLE_OF_FIGURE + _animation.PerTargetPosition switch
        {
            AnimationPosition.Head => -HALF_A_FIGURE,
            AnimationPosition.Feet => HALF_A_FIGURE,
            _ => 0,
        };
        SetPosition(_characterToFollow.ScreenX, y);
    }
}
