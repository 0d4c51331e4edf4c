/*
 * Loops through six moves, DEVOUR twice among them, all built by Abyss; only their strengths and
 * effects are set here, and the choosing is left to BossAI.
 */
using static Quillmere.DamageType;
using static Quillmere.Payloads;

namespace Quillmere;

/// <summary>The first shout that nobody heard.</summary>
public sealed class UmbrathAbyssalBeastAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(BLAZE, DEVOUR, CORRUPTION, STRIKE, DRAIN, DEVOUR))
{
    private static readonly Move
        BLAZE = Abyss.Blaze(potency: 4),
        DEVOUR = Abyss.Devour(potency: 20),
        CORRUPTION = Abyss.Corruption(CommonEffects.DEGEN.For(2).Dealing(Magic, 3)),
        STRIKE = Abyss.ShadowStrike(Magic, 8),
        DRAIN = Abyss.Draining(Drain(Blow(Magic, 4)));
}
