namespace Quillmere;

/// <summary>How an enemy falls asleep and leaves: it fades, or, if it is a boss, yawns through a scene of its own.</summary>
internal sealed class EnemyDeath(EnemyBattler owner)
{
    private const float FADE_OUT_TIME = 1;
    private const int BOSS_EVENT = 1472;
    private const int SMALL = 48;

    private float _opacity;
    private bool _isFadingOut;

    /// <summary>A sweep may still reach it; it doesn't begin again.</summary>
    public bool HasBegun { get; private set; }

    public void Begin()
    {
        HasBegun = true;
        if (owner.UseBossDeathAnimation)
        {
            // A nightcap belongs on the head.
            owner.ApplyEffectAnimation(owner.SpriteHeight > SMALL ? Effects.BossSleeps : Effects.SmallBossSleeps, owner.Anchors.HeadAnimation);
            owner.Battle.RunCommonEvent(BOSS_EVENT);
            return;
        }
        FadeOut();
        SoundEffects.PlayEnemyDeath();
    }

    public void FadeOut() => (_opacity, _isFadingOut) = (1, true);

    public void Update()
    {
        if (_isFadingOut)
        {
            _opacity = Math.Max(0, _opacity - GameTime.DeltaTime / FADE_OUT_TIME);
            _isFadingOut = _opacity > 0;
            owner.Color = owner.Color.WithAlpha(_opacity);
        }
        if (HasBegun && (owner.UseBossDeathAnimation ? !owner.Battle.RunningEventCommands && !owner.HasActiveEffectAnimations : !_isFadingOut))
            owner.Battle.EnemyDied(owner);
    }
}
