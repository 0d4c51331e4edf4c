namespace Quillmere;

/// <summary>Diving, mining, taking off: a clip plays on the spot where the figure was drawn last, and the figure waits, unseen.</summary>
internal sealed class PlayerActing(GamePlayer player)
{
    private const int TILE = GameCharacter.TILE;
    private const string ANIMATION_SPRITE = "Player Animation Sprite";
    private const string DIRECTION = "Direction";
    private const int CAMERA_SPEED = 16, UPDATES_A_SECOND = 60;

    private readonly Sprite _animatedSprite = (Sprite)World.Find(ANIMATION_SPRITE)!;
    private PlayerAnimation _activeAnimation;
    private Vector2 _animStartingPosition;
    private Vector2 _animStartingScreenPosition;
    private Vector2 _animOffset;
    private float _updatesDue;

    internal bool AnimationActive => _activeAnimation != PlayerAnimation.None;

    internal int AnimationOffset { get; set; }

    private ClipAnimator Animator => _animatedSprite.Get<ClipAnimator>() ?? _animatedSprite.Attach(new ClipAnimator(_animatedSprite, PlayerClips.All()));

    internal void BeginAnimation(PlayerAnimation animation)
    {
        // A script may ask for the next one before the last has ended.
        EndAnimation();
        _activeAnimation = animation;
        player.Visible = false;
        bool isFirst = _animatedSprite.Get<ClipAnimator>() == null;
        _animatedSprite.Order = player.Z;
        Animator.SetInt(DIRECTION, (int)player.Direction.Facing());
        Animator.SetBool(animation.ToString(), true);
        // A new animator's own frames begin with the next one, and nobody would be seen in this.
        if (isFirst)
            Animator.Frame();
        _animStartingPosition = player.Sprite?.WorldPosition ?? default;
        _animStartingScreenPosition = new Vector2(player.GameScreen.ScreenX, player.GameScreen.ScreenY);
        _animOffset = OffsetOf(animation, player.Direction);
        _updatesDue = 0;
        UpdateAnimationPosition();
    }

    internal void EndAnimation()
    {
        var ended = _activeAnimation;
        if (ended == PlayerAnimation.None)
            return;
        _activeAnimation = PlayerAnimation.None;
        // Nothing lowers it any more.
        AnimationOffset = 0;
        // Not for a single frame is she seen twice.
        Animator.Reset();
        player.Visible = true;
        switch (ended)
        {
            case PlayerAnimation.JumpIntoWater: player.Water.SetSwimmingProperties(); break;
            case PlayerAnimation.ExitWater: player.Water.SetEndSwimmingProperties(); break;
            case PlayerAnimation.FlyingTakeOff: player.Flight.SetFlyingProperties(); break;
            case PlayerAnimation.FlyingLanding: player.Flight.ClearFlyingProperties(); break;
        }
    }

    internal void Update()
    {
        // The clip runs by the clock. On a slow machine the view has to keep up with it, so no frame forgets what the last one rounded off.
        _updatesDue += GameTime.DeltaTime * UPDATES_A_SECOND;
        int updates = Math.Max(1, (int)MathF.Round(_updatesDue));
        _updatesDue -= updates;
        AnimationOffset = Math.Max(0, AnimationOffset - updates * CAMERA_SPEED);
        UpdateAnimationPosition();
    }

    internal void StopClip() => _animatedSprite.Get<ClipAnimator>()?.Reset();

    /// <summary>How far from the figure a clip starts, in world units.</summary>
    internal static Vector2 ClipOffset(PlayerAnimation animation, Direction direction) => OffsetOf(animation, direction) * new Vector2(2, 1) / 16;

    /// <summary>A save made in the middle of a dive holds its end: clips aren't saved, and she would stand on the water.</summary>
    internal void EndAnimationIn(PlayerLocationSaveData data)
    {
        switch (_activeAnimation)
        {
            case PlayerAnimation.JumpIntoWater:
                (data.IsSwimming, data.IsWading, data.IsWadingInBlood) = (true, false, false);
                break;
            case PlayerAnimation.ExitWater:
                data.IsSwimming = false;
                OnHerFeet(data);
                break;
            case PlayerAnimation.FlyingTakeOff:
                data.IsFlying = true;
                break;
            case PlayerAnimation.FlyingLanding:
                data.IsFlying = false;
                data.FlyingRemainingAscent = data.FlyingRemainingDescent = 0;
                data.EventLayer = EventLayer.SameAsCharacters;
                OnHerFeet(data);
                break;
        }
    }

    // Two virtual pixels to the right and one up, for each.
    private static Vector2 OffsetOf(PlayerAnimation animation, Direction direction) => (animation, direction) switch
    {
        (PlayerAnimation.JumpIntoWater or PlayerAnimation.ExitWater, Direction.Up) => new(0, -2),
        (PlayerAnimation.JumpIntoWater or PlayerAnimation.ExitWater, Direction.Right) => new(1, -4),
        (PlayerAnimation.JumpIntoWater or PlayerAnimation.ExitWater, Direction.Left) => new(0, -4),
        (PlayerAnimation.JumpIntoWater, Direction.Down) => new(0, -1),
        (PlayerAnimation.ExitWater, Direction.Down) => new(0, -9),
        (PlayerAnimation.Mine or PlayerAnimation.Harvest, Direction.Right) => new(1, 1),
        (PlayerAnimation.Mine or PlayerAnimation.Harvest, Direction.Left) => new(-1, 1),
        (PlayerAnimation.Mine or PlayerAnimation.Harvest or PlayerAnimation.WaterMine, Direction.Up or Direction.Down) => new(0, 1),
        (PlayerAnimation.WaterMine, Direction.Right) => new(0, -2),
        _ => default,
    };

    // It stays on its spot of the map while the view moves on.
    private void UpdateAnimationPosition() => _animatedSprite.Position = new Vector3(
        _animStartingPosition.X + (_animStartingScreenPosition.X - player.GameScreen.ScreenX + 16 * _animOffset.X) / TILE + _animOffset.X / 16,
        _animStartingPosition.Y + (player.GameScreen.ScreenY - _animStartingScreenPosition.Y) / TILE + _animOffset.Y / 16,
        0);

    private static void OnHerFeet(PlayerLocationSaveData data) =>
        (data.MoveSpeed, data.AnimationType) = (GamePlayer.WALKING_SPEED, GameEventAnimationType.StandingAnimation);
}
