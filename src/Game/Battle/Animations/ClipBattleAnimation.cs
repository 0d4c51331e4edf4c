namespace Quillmere;

/// <summary>The effects that are clips. A skill names one by its number in place of an animation's.</summary>
public enum BattleAnimations { None = 0, Ice = 1, Earth = 2, Fire = 3, Thunder = 4 }

/// <summary>Plays one of the four elements once over a target. A clip has no frames to count, so what it shows comes true at its end.</summary>
public sealed class ClipBattleAnimation : IAnimation, IColorable
{
    private static readonly List<AnimationContainer> _animationContainers = [];

    private readonly BattleAnimations _animation;
    private AnimationContainer? _animationContainer;
    private float _delayBeforeStarting;

    public ClipBattleAnimation(BattleAnimations animation, Vector2 targetPosition, int targetWidth, int targetHeight, int millisecondsToDelayBeforeStarting)
    {
        _animation = animation;
        _delayBeforeStarting = millisecondsToDelayBeforeStarting / 1000f;
        if (animation == BattleAnimations.None || !Enum.IsDefined(animation))
            return;
        _animationContainer = TakeContainer();
        _animationContainer.SetPosition(GetAlignedPosition(animation, targetPosition, targetWidth, targetHeight));
        if (_delayBeforeStarting <= 0)
            _animationContainer.PlayAnimation(animation);
    }

    public int Frame => 0;

    /// <summary>It lets go of its container when it ends, so the next one to use that doesn't bring it back to life.</summary>
    public bool IsDone => _animationContainer == null;

    public bool Visible { get; set; } = true;

    public Color Color { get; set; } = Color.Neutral;

    public void Update()
    {
        if (_animationContainer == null)
            return;
        if (_delayBeforeStarting > 0)
        {
            _delayBeforeStarting -= GameTime.DeltaTime;
            if (_delayBeforeStarting <= 0)
                _animationContainer.PlayAnimation(_animation);
        }
        else if (_animationContainer.HasPlayed)
            Dispose();
    }

    public void Dispose()
    {
        _animationContainer?.Release();
        _animationContainer = null;
    }

    private static Vector2 GetAlignedPosition(BattleAnimations animation, Vector2 target, int width, int height) => target + animation switch
    {
        BattleAnimations.Ice => new Vector2(width + 35, -height - 35),
        BattleAnimations.Earth => new Vector2(width - 20, -45),
        BattleAnimations.Thunder => new Vector2(width / 2, -height / 2 - 35),
        _ => new Vector2(width / 2, -height / 2),
    };

    private static AnimationContainer TakeContainer()
    {
        _animationContainers.RemoveAll(static container => !container.Owner.Exists);
        var free = _animationContainers.Find(static container => !container.InUse);
        if (free == null)
            _animationContainers.Add(free = new AnimationContainer());
        free.InUse = true;
        return free;
    }

    private sealed class AnimationContainer
    {
        private const string WHICH = "BattleAnimation", PLAY = "PlayAnimation";
        private const float PICTURE_TIME = 1 / 15f;

        /// <summary>From where a clip is placed to the middle of a target of the usual size, in pixels.</summary>
        private static readonly (BattleAnimations Clip, int X, int Y)[] LEADS =
            [(BattleAnimations.Ice, -79, 75), (BattleAnimations.Earth, -24, 37), (BattleAnimations.Fire, -22, 22), (BattleAnimations.Thunder, -22, 57)];

        private readonly ClipAnimator _animator;

        internal AnimationContainer()
        {
            Owner = new Sprite("BattleAnimationContainer") { Material = Material.AlphaBlend, Order = (int)ZLayer.BattleAnimations, Active = false };
            _animator = Owner.Attach(new ClipAnimator(Owner, [.. LEADS.Select(lead => Cut(lead.Clip, lead.X, lead.Y))]));
        }

        internal Sprite Owner { get; }

        internal bool InUse { get; set; }

        internal bool HasPlayed => _animator.NormalisedTime > 1;

        internal void SetPosition(Vector2 position) => Owner.Position = SpriteUtility.WorldPosition(position.X, position.Y);

        internal void PlayAnimation(BattleAnimations animation)
        {
            Owner.Active = true;
            _animator.SetInt(WHICH, (int)animation);
            _animator.SetTrigger(PLAY);
        }

        internal void Release()
        {
            InUse = false;
            Owner.Active = false;
            _animator.Reset();
        }

        /// <summary>A strip is one row of square pictures. Without it the clip is a short pause.</summary>
        private static Clip Cut(BattleAnimations clip, int x, int y)
        {
            KeyFrame[] frames = [new(null, PICTURE_TIME)];
            if (ResourceUtility.LoadTexture("Battle/Clips", clip.ToString()) is { Height: var size } strip)
            {
                var offset = new Vector2(x - size / 2, -y - size / 2) / PlayerSettings.TILE_SIZE;
                frames = [.. Enumerable.Range(0, strip.Width / size)
                    .Select(i => new KeyFrame(new Cell(strip, new Rect(i * size, 0, size, size)), PICTURE_TIME) { Offset = offset })];
            }
            return new Clip(clip.ToString(), frames, animator => animator.GetInt(WHICH) == (int)clip, PLAY);
        }
    }
}
