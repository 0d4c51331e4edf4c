/*
 * Carries a party member through one battle, from its actor's stored state and back. Construction
 * turns the actor's modifiers into status effects and fills HP and MP; LeaveBattle strips what
 * must not outlast the fight. In between, each turn is handed to the battle's PlayerTurnHandler
 * and polled until that reports it done. Blows, effects and death go through the base class first,
 * then adjust rage, the HUD, the limits of HP and MP, and the pose. DefaultAnimation derives the
 * resting pose from the current state, and UpdateAnimations falls back to it whenever a pose has
 * run out.
 */
namespace Quillmere;

/// <summary>A party member in a battle. Its stats are its actor's own; its turns are the player's.</summary>
public sealed class PlayerBattler : Battler
{
    private const int WIDTH = 10, HEIGHT = 32;
    private const int TURN_ICON_ROW = 19;
    private const int RAGE_OF_A_HIT = 2;
    private const int MANY_BUFFS = 8;
    private const int GOBLET_USES_UP = 80;
    private const float HP_OF_RERAISE = 0.25f;

    private static readonly Color TURN_ICON_COLOR = new(0.30588236f, 0.44313726f, 0.09411765f);

    private readonly HeroPoses _poses;
    private PlayerHudWindow? _hud;
    private bool _waitingForInput;
    private bool _escaped;

    /// <param name="y">Of its spot; its middle lies a tile lower.</param>
    public PlayerBattler(GameActor actor, int x, int y, int z) : this(actor, new Anchor(x, y + PlayerSettings.TILE_SIZE), z)
    {
    }

    private PlayerBattler(GameActor actor, Anchor middle, int z) : base(actor, actor.Name, middle, z, Anchors.OfHero(middle, WIDTH, HEIGHT))
    {
        // Has to come first: IsBerserker, Id and the overridden effect methods called further down
        // read Actor.
        Actor = actor;
        _poses = new HeroPoses(this);
        FirstStrike = CharacterStats.GetCountOfEnchantment(actor, Enchantment.FirstStrike) > 0;
        TurnIconRect = TurnIconAt(actor.BaseClass switch
        {
            CharacterBaseClass.Archer => 17,
            CharacterBaseClass.Bard => 18,
            CharacterBaseClass.Warrior => 19,
            _ => 16,
        }, TURN_ICON_ROW);
        PlayerTurnWindowIcon = PlayerIconFactory.GetTurnWindowIcon(actor);
        AttackSkill = BattleSkillFactory.GetAttack(this);
        Skills.AddRange(actor.Skills
            .Where(static skill => skill.SkillStatus == SkillStatus.Unlocked)
            .OrderBy(static skill => skill.LevelUnlockedAt)
            .Select(skill => BattleSkillFactory.GetSkill(this, skill)));
        // Lasting modifiers are taken up before HP and MP are filled, so that the maxima read
        // below already include them.
        TakeUpInjuries();
        actor.Hp = actor.MaxHp;
        // A Berserker starts empty and gains MP by being hit, see Damage.
        actor.Mp = IsBerserker ? 0 : actor.MaxMp;
        SkipNextRegen = IsBerserker;
        SetAnimation(DefaultAnimation);
    }

    public GameActor Actor { get; }

    public override int Id => Actor.ActorId;

    public override int Level => Actor.Level;

    public override int SpriteWidth => WIDTH;

    public override int SpriteHeight => HEIGHT;

    public override Color TurnIconColor => TURN_ICON_COLOR;

    public string FaceGraphicName => Actor.FaceTextureName;

    public int FaceIndex => Actor.FaceIndex;

    public Texture? PlayerTurnWindowIcon { get; }

    public IReadOnlyList<BattlerCommandOption> BattleOptions { get; } = BattlerCommandOption.On(MainData.PlayerData.DifficultyMode);

    public BattleSkill AttackSkill { get; }

    public BattleAnimation? CurrentAnimation => _poses.Current;

    public BattlerAnimationType CurrentAnimationType => _poses.CurrentType;

    /// <summary>
    /// The first match wins, so a hero who has escaped stays hidden whatever else holds, and a dead
    /// one lies down even with effects still on.
    /// </summary>
    public override BattlerAnimationType DefaultAnimation =>
        _escaped ? BattlerAnimationType.None
        : IsDead ? BattlerAnimationType.Dead
        : HasElvenFocus ? BattlerAnimationType.Empowered
        : IsDefending ? BattlerAnimationType.Defending
        : ReflectMagic ? BattlerAnimationType.Reflect
        : BattlerAnimationType.IdleStance;

    public override Color Color
    {
        get => CurrentAnimation?.Color ?? Color.Neutral;
        // Does nothing while there is no current animation; the getter then answers with the
        // neutral colour.
        set => CurrentAnimation?.Color = value;
    }

    private bool IsBerserker => Actor.SpecializationClass == CharacterSpecializationClass.Berserker;

    public void SetHud(PlayerHudWindow hud)
    {
        // Until this is called _hud is null, and effects taken up in the constructor change no
        // icons; hence the refresh right after.
        _hud = hud;
        hud.UpdateStatusEffectIcons();
    }

    public int GetAnimationId(BattlerAnimationType animType) => _poses.GetAnimationId(animType);

    public override void SetAnimation(BattlerAnimationType animType)
    {
        // None hides the sprite and leaves the pose as it is. Showing another pose does not make
        // the sprite visible again.
        if (animType == BattlerAnimationType.None)
            Visible = false;
        else
            _poses.Show(animType);
    }

    /// <summary>
    /// An ultimate needs its MP and the party's shared charge as well; a charge exactly equal to
    /// the cost is enough.
    /// </summary>
    public bool CanUseSkill(BattleSkill skill) =>
        skill.CanUse && Actor.Mp >= skill.MpCost && (!skill.IsUltimate || Battle.UltManager.CurrentChargePercentage >= skill.UltCost);

    public void DoAttack(Battler target) => UseSkill(AttackSkill, [target], darkenScreen: false);

    public void UseItem(EquippableItem item, IEnumerable<Battler> targets)
    {
        var player = MainData.PlayerData;
        // Without the goblet the item is used up and no dice are rolled. With it, one is removed
        // when the roll succeeds.
        if (!player.HasRelicGoblet || Dice.Chance(GOBLET_USES_UP))
            player.RemoveItem(item.Id, 1);
        UseSkill(ItemFactory.GetItemSkill(this, item, GetAnimationId(BattlerAnimationType.Item)), targets);
    }

    /// <summary>It runs off, and is hidden once it has.</summary>
    public void Escape()
    {
        // Set before the pose, so that once PhaseOut is done DefaultAnimation yields None and
        // UpdateAnimations hides the hero.
        _escaped = true;
        SetAnimation(BattlerAnimationType.PhaseOut);
        // If PhaseOut did not become the current pose, nothing would run out later, so the hero is
        // hidden at once. The &= cannot bring back one already hidden.
        Visible &= CurrentAnimationType == BattlerAnimationType.PhaseOut;
    }

    public override void Damage(Blow blow)
    {
        // Invulnerability turns the blow into one of 1 point, not of 0, so the rest of the method
        // still runs as for a normal hit.
        if (PlayerSettings.InvulnerabilityEnabled && !blow.IgnoresInvulnerability)
            blow = blow with { Amount = 1 };
        base.Damage(blow);
        if (IsBerserker)
            Actor.Mp += RAGE_OF_A_HIT;
        // IsDead is read after the base class has dealt the blow: a blocked hit that kills shows
        // the Damage pose, not Defending.
        SetAnimation(blow.IsBlocked && !IsDead ? BattlerAnimationType.Defending : BattlerAnimationType.Damage);
    }

    public override void ApplyStatusEffect(StatusEffect effect, bool showFloatingText = true)
    {
        base.ApplyStatusEffect(effect, showFloatingText);
        FollowEffects();
        if (StatusEffects.Count(static effect => effect.IsBeneficial) >= MANY_BUFFS)
            AchievementHandler.UnlockAchievement(Achievements.HaveManyBuffsActive);
    }

    public override void RemoveStatusEffect(StatusEffect? effect, bool removeAllStacks = false, bool dontShowFloatingText = false)
    {
        base.RemoveStatusEffect(effect, removeAllStacks, dontShowFloatingText);
        FollowEffects();
    }

    public override void Die()
    {
        base.Die();
        var injury = InjuryFactory.GetInjury();
        // One injury is drawn. If the hero already has the most stacks of it, no other is drawn in
        // its place.
        if (StacksOf(injury.Name) < InjuryFactory.MOST_INJURIES)
            ApplyStatusEffect(injury);
        // Asked before the effects are cleared below, which could take the reraise away. MaxHp is
        // read after the injury has been applied; the share is cut to a whole number, so 130 gives
        // 32.
        if (HasReraise)
            Heal((int)(Actor.MaxHp * HP_OF_RERAISE), canRevive: true);
        else
            Battle.RunScreenAnimation(Effects.CountingSheep);
        // Either flag is enough to keep an effect; those with neither go.
        RemoveStatusEffects(static effect => !effect.PersistsBeyondBattle && !effect.PersistsBeyondDeath, dontShowFloatingText: true);
        // Comes last because the pose depends on whether the hero was revived and on which effects
        // are left.
        SetAnimation(DefaultAnimation);
    }

    public override void UpdateAnimations()
    {
        base.UpdateAnimations();
        CurrentAnimation?.Update();
        if (CurrentAnimation is { IsDone: true })
            SetAnimation(DefaultAnimation);
    }

    public override void Dispose()
    {
        _poses.Dispose();
        base.Dispose();
    }

    /// <summary>Only injuries go along to the map, where everybody is rested.</summary>
    internal void LeaveBattle()
    {
        // Plain modifiers and lasting effects stay in the list, to be taken up again by the next
        // battler made for this actor.
        Actor.StatModifiers.RemoveAll(static modifier => modifier is StatusEffect { PersistsBeyondBattle: false });
        Actor.Rest();
    }

    protected internal override void BeginTakingTurn()
    {
        Battle.PlayerTurnHandler.BeginTurn(this);
        _waitingForInput = true;
    }

    protected internal override void UpdateTakingTurn()
    {
        // The update in which the handler reports the end of input just clears the flag; the turn
        // is finished from the next update on.
        if (_waitingForInput)
            _waitingForInput = !Battle.PlayerTurnHandler.UpdateTurn();
        else
            FinishTakingTurn();
    }

    // The Codex saves the first who would fall.
    protected override int HpAfter(int damage)
    {
        // With 40 HP, 39 damage goes the normal way, while 40 uses up the save and leaves 1 HP.
        // The flag belongs to the battle, so one hero's rescue spends it for the party. As asking
        // can spend it, this must not be called for a mere preview.
        if (IsDead || damage < Actor.Hp || !Battle.PlayerSurviveFirstDeath)
            return base.HpAfter(damage);
        Battle.PlayerSurviveFirstDeath = false;
        return 1;
    }

    // Between battles, and in saves, they are plain modifiers.
    private void TakeUpInjuries()
    {
        // Copied first, since clearing the actor's list would otherwise leave the loop nothing to
        // go through.
        StatModifier[] kept = [.. Actor.StatModifiers];
        Actor.StatModifiers.Clear();
        foreach (var modifier in kept)
        {
            var injury = StatusEffect.Lasting(modifier, persistsBeyondBattle: true);
            injury.IsStackable = true;
            ApplyStatusEffect(injury, showFloatingText: false);
        }
    }

    // An effect may have lowered how much there is room for.
    private void FollowEffects()
    {
        _hud?.UpdateStatusEffectIcons();
        // Cuts down but never fills up: if the maximum falls from 120 to 100, 110 HP become 100,
        // and stay 100 when the maximum rises again.
        Actor.Hp = Math.Min(Actor.Hp, Actor.MaxHp);
        Actor.Mp = Math.Min(Actor.Mp, Actor.MaxMp);
    }
}
