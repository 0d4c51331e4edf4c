using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>The Inspector of Airmail. Each turn a wind, and then it stamps somebody as open to the next one.</summary>
public sealed class SkyGuardianAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(STAMP_ALL, STEAL, STAMP_HARD, BURST, MAELSTROM).After(STAMP))
{
    private static readonly EffectRecipe STAMPED =
        new(VulnerabilityEffectName, VulnerabilityEffectDescription, StatusIcons.StatusEffectIcon_HolyLandSkyGuardianMagicVulnerability) { Stacks = true };

    private static readonly Move
        STAMP = new(AttenuateSkillName, Effects.PostageDue, SingleEnemy, Afflict(STAMPED)),
        STAMP_ALL = STAMP with { Scope = AllEnemies },
        STAMP_HARD = STAMP with { Payload = Afflict(STAMPED, stacks: 5) },
        BURST = new(AetherBurstSkillName, Effects.AetherBurst, AllEnemies, Afflict(STAMPED, stacks: 3)),
        STEAL = new(StealEssenceSkillName, Effects.Confiscated, SingleEnemy, new Deed(static (_, target) => { target.BattlerStats.Mp = 0; })),
        WIND = new(MagicWindSkillName, Effects.Airmail, AllEnemies, Gust(potency: 5)),
        MAELSTROM = Move.Charge(1, new(MaelstromSkillName, Effects.Maelstrom, AllEnemies, Gust(potency: 10)));

    protected override IEnumerable<Move> Repertoire => [WIND, .. base.Repertoire];

    // The wind comes first, so its pattern and its charge go on in the bonus turns.
    public override void TakeTurn(bool isBonusTurn)
    {
        if (isBonusTurn)
        {
            base.TakeTurn(isBonusTurn);
            return;
        }
        Owner.QueueBonusTurn();
        if (!IsChanneling)
            Use(WIND);
    }

    /// <summary>As much again for each stamp, and it takes them all along.</summary>
    private static Deed Gust(int potency) => Blow(Magic, (_, target) => potency * (1 + target.StacksOf(STAMPED.Name)))
        .Then(new Deed(static (_, target) =>
        {
            target.RemoveStatusEffects(static effect => effect.Name == STAMPED.Name, removeAllStacks: true, dontShowFloatingText: true);
        }), When.Alive);
}
