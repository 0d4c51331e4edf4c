/*
 * Drives a boss fight in four stretches, split at 85, 60 and 30 percent of HP, with WIND as the
 * bonus move. OnPhase adds a stack of POWER and changes the sprite, at once or through the
 * countdown in Update. When his HP is gone, OnDie keeps him at 1 and sets _defeated; from then on
 * ChooseMove gives OBLITERATE and bonus turns are dropped. In story mode he loses HP on his turns
 * instead of making moves, until he comes to that same end.
 */
using static Quillmere.CommonEffects;
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;
using static Quillmere.When;

namespace Quillmere;

/// <summary>The Unsaid. He grows as he is hurt, and can't fall: at the end of his HP he says it all at once, and the fight is over.</summary>
public sealed class BaramonAI : BossAI
{
    private const int BEGINS_TO_SPEAK = 8, RAISES_HIS_VOICE = 9, DRAWS_BREATH = 10;
    private const float TIME_TO_GROW = 2;
    private const int LAST_WORDS = 10, DAMAGE_OF_A_WORD = 9999;

    private static readonly EffectRecipe
        POWER = new(AbyssalPowerEffectName, AbyssalPowerEffectDescription, StatusEffectIcon_AbyssalStrength) { Stacks = true, IsBeneficial = true },
        GASH = BLEEDING.For(1).Dealing(Magic, 5) with { Stacks = false };

    private static readonly Deed STILL = Afflict(STUN with { Stacks = true }).UnlessReflected();

    // It is the only end that the fight has, so nobody may be spared.
    private static readonly Move LAST_SPEECH = new("", Effects.AbyssalWind.AtItsEnd, AllEnemies, new Deed(Obliterate)) { CanBeReflected = false };

    private static readonly Move
        WIND = new(AbyssalWindSkillName, Effects.AbyssalWind, AllEnemies, Blow(Physical, 5)),
        SPIKE = new(AbyssalSpikeSkillName, Effects.Spike, SingleEnemy, Blow(Physical, 15)),
        BARBED_SPIKE = new(AbyssalSpikeSkillName, Effects.Nibs, SingleEnemy, Blow(Physical, 18, missesUnseen: true).Then(GASH, Hurt | Alive)),
        STASIS = new(StasisSkillName, Effects.Stasis, SingleEnemy, STILL),
        STASIS_OF_TWO = STASIS with { Scope = AllEnemies },
        CORRUPTION = Abyss.Corruption(DEGEN.Dealing(Magic, 3, canBeBlocked: true) with { Stacks = true }),
        DRAIN = Abyss.Draining(Drain(Blow(Physical, 8))),
        WAIL = Abyss.Wail(turns: 3, damage: 0.85f),
        CRUSH = new(CrushSkillName, Effects.Crush, SingleEnemy, Blow(Physical, 30)),
        CRUSH_ALL = new(CrushSkillName, Effects.CrushAll, AllEnemies, Blow(Physical, 8)),
        PULVERIZE = new(PulverizeSkillName, Effects.Pulverize, SingleEnemy, Blow(Physical, 35, missesUnseen: true).Then(STILL, Hurt | Alive)),
        OBLITERATE = Move.Charge(2, LAST_SPEECH, canBeInterrupted: false, ObliterateSkillName) with { Scope = AllEnemies };

    private static readonly SpriteStage[] STAGES =
    [
        new(SpriteStage.SHEET_B, 512, 96, 128, 128),
        new(SpriteStage.SHEET_B, 0, 544, 160, 160, 300),
        new(SpriteStage.SHEET_B, 0, 704, 160, 160, 300),
    ];

    /// <summary>
    /// Seconds left until the new sprite is put on; zero or less means that none is due.
    /// </summary>
    private float _timeUntilSpriteChange;
    private bool _defeated;

    public BaramonAI(EnemyBattler owner) : base(owner, Pattern.Loop(SPIKE, Abyss.Summon(horrors: 1), STASIS, CORRUPTION),
        new Phase(Below: 0.85f, Pattern.Loop(DRAIN, BARBED_SPIKE, STASIS_OF_TWO, Abyss.Summon(horrors: 2), CORRUPTION), BEGINS_TO_SPEAK),
        new Phase(Below: 0.6f, Pattern.Loop(CRUSH, WAIL, CORRUPTION), RAISES_HIS_VOICE),
        new Phase(Below: 0.3f, Pattern.Loop(Abyss.Summon(horrors: 3), CRUSH_ALL, WAIL, PULVERIZE))) =>
        Introduce(EnemyIds.SWALLOWED_WORD, EnemyIds.WORD_LET_OUT);

    public override bool CanDie => false;

    public override bool Defeated => _defeated;

    protected override IEnumerable<Move> Repertoire => [WIND, .. base.Repertoire];

    public override void TakeTurn(bool isBonusTurn)
    {
        // From full HP a share of 0.151 leaves 0.849, just below the 0.85 at which the first phase
        // begins. Once he is defeated this branch is passed over, so that OBLITERATE is still
        // played in story mode.
        if (!Defeated && StoryModeActive)
            LoseShareOfHp(PhaseNumber == 0 ? 0.151f : 0.3f);
        else if (!(Defeated && isBonusTurn))
            base.TakeTurn(isBonusTurn);
    }

    // Without a word, a boss who stays up at 1 HP would look like a fault.
    public override void OnDie()
    {
        // The flag is tested before it is set, so the event runs once, however often he is brought
        // down again.
        if (!_defeated)
            RunEvent(DRAWS_BREATH);
        (Owner.BattlerStats.Hp, _defeated) = (1, true);
    }

    /// <summary>
    /// Left empty so that turning story mode on costs him nothing by itself; TakeTurn takes the HP,
    /// one share a turn.
    /// </summary>
    public override void OnStoryMode()
    {
    }

    public override void Update()
    {
        // Only the frame in which the countdown crosses zero changes the sprite: with 0.5 left, a
        // frame of 0.6 leaves -0.1 and fires, and the next frame fails the first test.
        if (_timeUntilSpriteChange > 0 && (_timeUntilSpriteChange -= GameTime.DeltaTime) <= 0)
            UpdateSprite();
    }

    protected override Move? ChooseMove() => Defeated ? OBLITERATE : base.ChooseMove();

    protected override Move? BonusAfter(int turn) => Defeated ? null : WIND;

    protected override List<Battler> TargetsOf(Move move) => move == STASIS_OF_TWO ? GetRandomTwoPlayers() : base.TargetsOf(move);

    // While he speaks he grows; in his last phase he has nothing more to say first.
    protected override void OnPhase(int number)
    {
        if (number < STAGES.Length)
            _timeUntilSpriteChange = TIME_TO_GROW;
        else
            UpdateSprite();
        POWER.Apply(Owner, Owner);
    }

    private static void Obliterate(EnemySkill skill, Battler target)
    {
        // Whoever is still up after a blow is struck again. The limit of ten ends the loop even if
        // somebody can't be felled.
        for (int i = 0; i < LAST_WORDS && !target.IsDead; i++)
            target.Damage(new Blow(DAMAGE_OF_A_WORD) { IsNoHit = true, IgnoresInvulnerability = true });
    }

    private List<Battler> GetRandomTwoPlayers()
    {
        var players = Battle.ValidPlayers;
        if (players.Count <= 2)
            return players;
        // Taking the first out of the list keeps the second from being the same player. There were
        // at least three, so at least two are left to pick from.
        var first = GetSingleTarget()!;
        players.Remove(first);
        return [first, Dice.Pick(players)!];
    }

    // He grows up, down and to the right. Words and cursor follow his middle.
    private void UpdateSprite()
    {
        // Phases with a sprite count from 1 and STAGES from 0, so this must not run in phase 0.
        // Growing from a height of 128 to 160 gives (128 - 160) / 2 = -16, half of the gain.
        var stage = STAGES[PhaseNumber - 1];
        Wear(stage, down: (Owner.SpriteHeight - stage.Height) / 2);
        Owner.Anchors = Anchors.OfEnemy(new Anchor(Owner.X + (stage.Width - Owner.SpriteWidth) / 2, Owner.Y), Owner.Info);
    }
}
