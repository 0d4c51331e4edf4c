/*
 * Drives one arm, whose id settles its pattern, the calling it hunts and the picture it wears
 * while holding. ChooseMove plays the pattern until MayGrab allows a grab; Grab then hides the
 * hero and remembers him in _captive, and from there the arm only counts its turns.
 * ReleaseGrabbedTarget undoes all of this, when the arm dies or when no valid player is left. The
 * arms hold each other back by reading one another's _grabCooldown.
 */
using static Quillmere.CharacterBaseClass;
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>
/// One of Octavia's arms. After three blows it files the hero of its calling away, until it is cut down. The next arm waits until
/// this one has held on for two turns.
/// </summary>
public sealed class OctopusTentacleAI(EnemyBattler owner) : BossAI(owner, ARMS[owner.Id].Pattern)
{
    private const int BLOWS_BEFORE_GRABBING = 3, TURNS_BETWEEN_GRABS = 2;

    private static readonly Move
        SWIPE = new(SwipeSkillName, Effects.ArmsSwipe, AllEnemies, Blow(Physical, 3)),
        SMASH = new(SmashSkillName, Effects.ArmsSmash, SingleEnemy, Blow(Physical, 5)),
        GRAB = new(OctopusGrabSkillName, Effects.SortedAway, SingleEnemy, Mind<OctopusTentacleAI>(static it => it.Grab())) { CanBeReflected = false };

    /// <summary>
    /// Has to stand below the moves: static fields are filled in the order they are written, and
    /// the patterns would otherwise be built from nulls. The constructor looks its arm up here, so
    /// an id without an entry throws.
    /// </summary>
    private static readonly Dictionary<int, Arm> ARMS = new()
    {
        [EnemyIds.ARM_FOR_WARRIORS] = new(Warrior, Pattern.Loop(SWIPE, SMASH), Holding(256, 576, height: 64)),
        [EnemyIds.ARM_FOR_BARDS] = new(Bard, Pattern.Loop(SMASH, SWIPE), Holding(768, 576, height: 64)),
        [EnemyIds.ARM_FOR_ARCHERS] = new(Archer, Pattern.Loop(SMASH), Holding(256, 640, height: 96)),
        [EnemyIds.ARM_FOR_MAGES] = new(Mage, Pattern.Loop(SWIPE), Holding(768, 640, height: 96)),
    };

    private PlayerBattler? _captive;
    private int _grabCooldown;

    internal static IEnumerable<int> Arms => ARMS.Keys.Order();

    private PlayerBattler? Quarry => Battle.Players.FirstOrDefault(member => member.Actor.BaseClass == ARMS[Owner.Id].Calling && !member.IsDead);

    /// <summary>
    /// A fallen arm does not hold the others back, because letting go sets its cooldown to 0.
    /// </summary>
    private bool MayGrab => Step >= BLOWS_BEFORE_GRABBING && Quarry != null
        && !Battle.Enemies.Any(static enemy => enemy.AI is OctopusTentacleAI { _grabCooldown: > 0 });

    public override void OnDie() => ReleaseGrabbedTarget();

    protected override Move? ChooseMove()
    {
        if (_captive is not { } captive)
            return MayGrab ? GRAB : base.ChooseMove();
        // Starts at 2 and falls by one on each turn of holding, so after two turns the other arms
        // may grab. It goes on below zero, which is why the test asks for more than 0.
        _grabCooldown--;
        // With nobody left to get it out, it is filed for good.
        if (Battle.ValidPlayers.Count == 0)
        {
            // Letting go clears _captive, but the local still has the hero. He is back in sight
            // and in the turn order before the damage, which equals all the HP he has.
            ReleaseGrabbedTarget();
            captive.Damage(captive.BattlerStats.Hp);
        }
        return null;
    }

    protected override List<Battler> TargetsOf(Move move) => move == GRAB ? Alone(Quarry) : base.TargetsOf(move);

    private static SpriteStage Holding(int x, int y, int height) => new(SpriteStage.SHEET_A, x, y, 64, height);

    private void Grab()
    {
        // The hero may be gone by the time the grab lands. A dead arm must not take anybody
        // either, since its OnDie has already had its chance to let go.
        if (Quarry is not { } captive || Owner.IsDead)
            return;
        (_captive, _grabCooldown) = (captive, TURNS_BETWEEN_GRABS);
        Owner.TurnIconRect = Owner.TurnIconAt(Owner.Info.TurnIconColumn + 1, Owner.Info.TurnIconRow);
        Wear(ARMS[Owner.Id].Holding);
        captive.Targetable = captive.IncludeInTurnOrderWhenInvisible = captive.Visible = false;
        Battle.TurnQueue.QueueAnimation(TurnAnimationType.SlideDownAndFadeOut, captive);
    }

    /// <summary>
    /// Does nothing without a captive, so it may be called again. Whatever Grab switches off has to
    /// be switched on here, and the hero put back into the turn queue.
    /// </summary>
    private void ReleaseGrabbedTarget()
    {
        if (_captive is not { } captive)
            return;
        (_captive, _grabCooldown) = (null, 0);
        Wear(SpriteStage.First(Owner.Info));
        captive.Targetable = captive.IncludeInTurnOrderWhenInvisible = captive.Visible = true;
        captive.SetAnimation(BattlerAnimationType.PhaseIn);
        Battle.TurnQueue.AddBattler(captive);
    }

    private sealed record Arm(CharacterBaseClass Calling, Pattern Pattern, SpriteStage Holding);
}
