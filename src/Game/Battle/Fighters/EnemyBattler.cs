namespace Quillmere;

/// <summary>An enemy in a battle: its record made flesh, with a mind that is told all that happens to it.</summary>
public sealed class EnemyBattler : Battler
{
    private const int HALF_A_TILE = 8;
    private const int WIDEST_CHARGE_BAR = 100;

    /// <summary>All of it lies on the narrowest screen, too.</summary>
    private const int LEFTMOST_CHARGE_BAR = 2;

    /// <summary>Above the gauges, and before everybody else: whoever has to be warned must see it.</summary>
    private const int LOWEST_CHARGE_BAR = 173, CHARGE_BAR_DEPTH = (int)ZLayer.BattleAnimations - 10;

    private const int HIGH_DAMAGE = 5000, MANY_DEBUFFS = 8;

    private static readonly Color TURN_ICON_COLOR = new(0.67058825f, 0, 0.17254902f);

    private readonly EnemyStats _stats;
    private readonly EnemyDeath _death;
    private bool _doBonusTurn;

    /// <param name="x">Of its spot; its middle lies half a tile further right and down.</param>
    public EnemyBattler(EnemyStats enemyStats, EnemyInfo enemyInfo, int x, int y, int z, bool isSummon)
        : this(enemyStats, enemyInfo, new Anchor(x + HALF_A_TILE, y + HALF_A_TILE), z) => GivesExperience = !isSummon;

    private EnemyBattler(EnemyStats stats, EnemyInfo info, Anchor middle, int z) : base(stats, info.Name, middle, z, Anchors.OfEnemy(middle, info))
    {
        (_stats, Info) = (stats, info);
        _death = new EnemyDeath(this);
        AttackSkill = new EnemyAttack(this);
        Skills.AddRange(info.Skills.Where(static id => id != SkillIds.EnemyAttack).Select(id => BattleSkillFactory.GetSkill(this, id)));
        TurnIconRect = TurnIconAt(info.TurnIconColumn, info.TurnIconRow);
        IdleAnimation = new EnemyAnimation(X - SpriteWidth / 2, Y - SpriteHeight / 2, Z, info.AnimationTextureName, info.AnimationFirstCellX,
            info.AnimationFirstCellY, SpriteWidth, SpriteHeight, info.AnimationNumberOfCells, info.AnimationMillisecondsBetweenCells)
        { TintHueDegrees = info.TintHueDegrees };
        int barWidth = Math.Min(WIDEST_CHARGE_BAR, SpriteWidth);
        ChargeBar = new EnemyBattlerChannelingDisplay(Math.Max(Anchors.ChargeBar.X - barWidth / 2, LEFTMOST_CHARGE_BAR),
            Math.Min(Anchors.ChargeBar.Y, LOWEST_CHARGE_BAR), CHARGE_BAR_DEPTH, barWidth);
        // Last: a mind may do something to its body at once.
        AI = AIFactory.CreateAI(this);
    }

    /// <summary>Shared by all of its kind, in all battles: nobody writes into it.</summary>
    public EnemyInfo Info { get; }

    public EnemyAI AI { get; }

    public override int Id => Info.Id;

    public override int Level => _stats.Level;

    public override int SpriteWidth => Info.AnimationCellWidth;

    public override int SpriteHeight => Info.AnimationCellHeight;

    public override Color TurnIconColor => TURN_ICON_COLOR;

    /// <summary>This, and not its mind, says whether it counts as a boss.</summary>
    public AIType AIType => Info.AIType;

    public bool UseBossDeathAnimation => Info.UseBossDeathAnimation;

    public int Experience => _stats.Experience;

    /// <summary>What is summoned is worth none.</summary>
    public bool GivesExperience { get; }

    public EnemySkill AttackSkill { get; }

    public EnemyAnimation IdleAnimation { get; private set; }

    public EnemyBattlerChannelingDisplay ChargeBar { get; }

    public bool IsFallingAsleep => _death.HasBegun;

    /// <summary>How many turns it has left; none for no end.</summary>
    public int? LimitedTurns { get; set; }

    public override bool ExcludeTurnNextRound
    {
        get => LimitedTurns <= 0 || (LimitedTurns == 1 && Battle.TurnQueue.CurrentRoundContainsBattler(this)) || base.ExcludeTurnNextRound;
        set => base.ExcludeTurnNextRound = value;
    }

    public override bool Visible
    {
        get => base.Visible;
        set => base.Visible = IdleAnimation.Visible = value;
    }

    public override Color Color { get => IdleAnimation.Color; set => IdleAnimation.Color = value; }

    /// <summary>It looks like this from now on. Its former look is let go.</summary>
    public void SetIdleAnimation(EnemyAnimation animation)
    {
        animation.Color = Color;
        animation.Visible = Visible;
        IdleAnimation.Dispose();
        IdleAnimation = animation;
    }

    /// <summary>It acts once more when this action has played.</summary>
    public void QueueBonusTurn() => _doBonusTurn = true;

    public void FadeOut() => _death.FadeOut();

    public override void BeginRound()
    {
        base.BeginRound();
        LimitedTurns--;
        foreach (var skill in Skills)
            if (skill.CooldownRemaining > 0)
                skill.CooldownRemaining--;
    }

    public override void Damage(Blow blow)
    {
        if (IsGone)
            return;
        base.Damage(blow);
        if (blow.Amount >= HIGH_DAMAGE && !Battle.StoryModeActive)
            AchievementHandler.UnlockAchievement(Achievements.DealHighDamageWithSingleAttack);
        AI.OnDamaged(blow);
    }

    public override void ApplyStatusEffect(StatusEffect effect, bool showFloatingText = true)
    {
        base.ApplyStatusEffect(effect, showFloatingText);
        if (StatusEffects.Count(static effect => !effect.IsBeneficial) >= MANY_DEBUFFS)
            AchievementHandler.UnlockAchievement(Achievements.HaveManyDebuffsActive);
    }

    /// <summary>Its mind hears of it first, and may refuse.</summary>
    public override void Die()
    {
        if (_death.HasBegun)
            return;
        AI.OnDie();
        if (!AI.CanDie || _death.HasBegun)
            return;
        _death.Begin();
        base.Die();
        ChargeBar.StopChanneling();
    }

    public override void UpdateAnimations()
    {
        base.UpdateAnimations();
        IdleAnimation.Update();
        AI.Update();
        ChargeBar.Update();
        _death.Update();
    }

    public override void Dispose()
    {
        base.Dispose();
        IdleAnimation.Dispose();
        AI.Dispose();
        ChargeBar.Dispose();
    }

    protected internal override void BeginTakingTurn() => AI.BeginTurn();

    protected internal override void UpdateTakingTurn()
    {
        if (AI.RunningEventCommands)
            return;
        bool isBonusTurn = _doBonusTurn;
        _doBonusTurn = false;
        // Its first action has felled the last of the party.
        if (!isBonusTurn || Battle.ValidPlayers.Count > 0)
            AI.TakeTurn(isBonusTurn);
        if (!_doBonusTurn || Battle.ValidPlayers.Count == 0)
            FinishTakingTurn();
    }
}
