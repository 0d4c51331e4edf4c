/*
 * Drives a boss with two forms, and the jars she draws on. While _phaseOne holds, ChooseMove picks
 * a spell from the JARS whose enemy still stands; below half HP, or with no jar left, it charges
 * TRANSFORM. A fall or story mode brings Transform on at once. It refills her HP and clears
 * _phaseOne, and from then on she follows WINTER. MarandaOrbAI lets each jar cast its own spell
 * over all players.
 */
using static Quillmere.DamageType;
using static Quillmere.EnemyIds;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>
/// Mira's teacher. At first she borrows the weather of the jars that still stand. Half beaten, or left without them, she lets the
/// winter in, and begins anew.
/// </summary>
public sealed class MarandaAI(EnemyBattler owner) : BossAI(owner, WINTER)
{
    private const int HAS_CHANGED = 2;
    private const int DAMAGE_OF_STORY_MODE = 5000;
    private const int RISE = 24, RISE_OF_THE_HEAD = 46;

    private static readonly SpriteStage CHANGED = new(SpriteStage.SHEET_B, 640, 640, 96, 96, 200);

    private static readonly Move
        CLAW = new(ClawSkillName, Effects.GreatClaw, SingleEnemy, Blow(Physical, 25)),
        BLAZE = Abyss.Blaze(potency: 6),
        CORRUPTION = Abyss.Corruption(CommonEffects.DEGEN.Dealing(Magic, 4)),
        WAIL = Abyss.Wail(turns: 2, damage: 0.7f),
        TRANSFORM = Move.Charge(2, new("", Effects.Wail.AtItsEnd, Self, Mind<MarandaAI>(static it => it.Transform())),
            canBeInterrupted: false, TransformSkillName) with { Scope = Self };

    private static readonly Pattern WINTER = Pattern.Loop(BLAZE, WAIL, CLAW, CORRUPTION, BLAZE, CLAW, CLAW, WAIL, CORRUPTION, BLAZE, CLAW);

    private bool _phaseOne = true, _fellInPhaseOne;

    public override bool CanDie => !_fellInPhaseOne;

    protected override IEnumerable<Move> Repertoire => _phaseOne ? BorrowedWeather : base.Repertoire;

    private Move[] BorrowedWeather => [.. MarandaOrbAI.JARS.Where(jar => Count(jar.EnemyId) > 0).Select(static jar => jar.Borrowed)];

    public override void OnDie()
    {
        // Has to be noted before Transform clears _phaseOne. A fall in the first form makes it
        // true, so CanDie is false and she stays; a fall in the second makes it false again,
        // Transform returns at once, and she can die.
        _fellInPhaseOne = _phaseOne;
        Transform();
    }

    public override void OnStoryMode()
    {
        if (_phaseOne)
            Transform();
        else
            base.OnStoryMode();
    }

    protected override Move? ChooseMove()
    {
        if (StoryModeActive)
        {
            Owner.Damage(DAMAGE_OF_STORY_MODE);
            return null;
        }
        if (!_phaseOne)
            return base.ChooseMove();
        // This is whole-number division: with a MaxHp of 101 the limit is 50, so she changes at
        // 49.
        if (Owner.BattlerStats.Hp < Owner.BattlerStats.MaxHp / 2)
            return TRANSFORM;
        return Dice.Pick(BorrowedWeather) ?? TRANSFORM;
    }

    private void Transform()
    {
        // She may fall while TRANSFORM is still charging. This keeps a second call from filling up
        // her HP again.
        if (!_phaseOne)
            return;
        _phaseOne = false;
        StopChanneling();
        Wear(CHANGED, right: -16, down: -48);
        // The head is moved from its old place, since Owner.Anchors is read again before it is
        // assigned. It rises by 46 in all, not by 24 + 46 = 70.
        Owner.Anchors = Owner.Anchors.Moved(0, -RISE) with { HeadAnimation = Owner.Anchors.HeadAnimation.Moved(0, -RISE_OF_THE_HEAD) };
        Owner.BattlerStats.Hp = Owner.BattlerStats.MaxHp;
        Owner.TurnIconRect = Owner.TurnIconAt(column: 16, row: 2);
        Battle.TurnQueue.RefreshDisplay();
        RunEvent(HAS_CHANGED);
    }
}

/// <summary>A jar of weather. It rattles for two turns, and then lets it out over everybody.</summary>
public sealed class MarandaOrbAI : BossAI
{
    /// <summary>
    /// Has to stand above JARS, which uses it, since static fields are filled from top to bottom.
    /// </summary>
    private static readonly Deed SPELL = Blow(Magic, 8);

    internal static readonly Jar[] JARS =
    [
        new(JAR_OF_SUMMER, new(FireSkillName, Effects.Fire, SingleEnemy, SPELL), Open(896, 288)),
        new(JAR_OF_WINTER, new(IceSkillName, Effects.Winter, SingleEnemy, SPELL), Open(128, 320)),
        new(JAR_OF_THUNDER, new(LightningSkillName, Effects.Thunder, SingleEnemy, SPELL), Open(0, 320)),
        new(JAR_OF_LANDSLIDES, new(EarthSkillName, Effects.Landslide, SingleEnemy, SPELL.Then(Daze)), Open(256, 320)),
    ];

    public MarandaOrbAI(EnemyBattler owner) : base(owner)
    {
        // Throws if the owner's id belongs to none of the JARS.
        var jar = JARS.First(jar => jar.EnemyId == owner.Id);
        // The payload is replaced, not added to, so the Daze in Maranda's landslide is missing
        // when the jar itself lets go.
        var outburst = jar.Borrowed with { Scope = AllEnemies, Payload = SPELL.On(static battle => battle.ValidPlayers) };
        Follow(Pattern.Loop(Move.Charge(2, outburst) with { Scope = AllEnemies }));
        Wear(jar.Look);
    }

    private static SpriteStage Open(int x, int y) => new(SpriteStage.SHEET_A, x, y, 32, 32);

    /// <param name="Borrowed">What Maranda makes of it.</param>
    internal sealed record Jar(int EnemyId, Move Borrowed, SpriteStage Look);
}
