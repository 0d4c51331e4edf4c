using static Quillmere.CommonEffects;
using static Quillmere.DamageType;
using static Quillmere.EnemyIds;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>The loudest thing never said. Every other turn it swallows another word, which will be let out.</summary>
public sealed class AbyssalDemonAI : BossAI
{
    private static readonly Move
        BLAZE = Abyss.Blaze(potency: 7),
        DEVOUR = Abyss.Devour(potency: 25),
        CORRUPTION = Abyss.Corruption(DEGEN.For(2).Dealing(Magic, 4, canBeBlocked: true)),
        DRAIN = Abyss.Draining(Drain(Blow(Magic, 6), evenFromItself: true)),
        SUMMON = Abyss.Summon(horrors: 1);

    public AbyssalDemonAI(EnemyBattler owner) : base(owner, Pattern.Loop(BLAZE, DEVOUR, CORRUPTION, DRAIN, DEVOUR)) =>
        Introduce(SWALLOWED_WORD, WORD_LET_OUT);

    protected override bool OthersSleepWithIt => true;

    protected override Move? BonusAfter(int turn) => turn % 2 == 1 ? SUMMON : null;
}

/// <summary>A swallowed word. Left alone for a turn, it becomes what it was meant to be.</summary>
public sealed class AbyssalHorrorSummonAI(EnemyBattler owner) : ScriptedAI(owner)
{
    private static readonly Move HATCH =
        Move.Charge(1, new(SummonSkillName, Effects.TornUp, Self, new(Hatch)), canBeInterrupted: false, SummonSkillName) with { Scope = Self };

    protected override IEnumerable<Move> Repertoire => [HATCH];

    protected override Move ChooseMove() => HATCH;

    private static void Hatch(EnemySkill skill)
    {
        var shell = skill.Caster;
        shell.Die();
        skill.Battle.AddEnemy(WORD_LET_OUT, isSummon: true, new FixedPosition(shell.X - shell.SpriteWidth / 2, shell.Y + shell.SpriteHeight / 2, shell.Z));
    }
}
