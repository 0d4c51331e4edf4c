/*
 * Runs a boss who brings his targets down to 1 HP, so that even his weak attacks can finish them.
 * CURSE opens the fight once. After it the loop sets DRAIN, HAUNT and DOOM around the charged
 * GREAT_CURSE.
 */
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>The night watchman, who did not ring. His guilt leaves everybody around him barely standing.</summary>
public sealed class DarkSpiritAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(DRAIN, GREAT_CURSE, DRAIN, HAUNT, GREAT_CURSE, DOOM).After(CURSE))
{
    private const int RAISES_THE_POLE = 1, FIRST_GREAT_CURSE = 2;

    /// <summary>
    /// Lasts two turns, counted at the start of a turn. Also marks the effect itself, so that
    /// running out kills.
    /// </summary>
    private static readonly EffectRecipe DOOMED = new(DoomEffectName, DoomEffectDescription, StatusEffectIcon_DarkSpiritDoom, 2)
    {
        Ticks = StatusEffectExpirationTime.StartOfTurn,
        Also = static effect => effect.KillOnExpiration = true,
    };

    /// <summary>
    /// HP is set and not dealt as damage. OnTheLiving keeps the dead from being put back to 1 HP.
    /// </summary>
    private static readonly Deed TO_THE_BRINK = new Deed(static (_, target) => { target.BattlerStats.Hp = 1; }).OnTheLiving().UnlessReflected();

    private static readonly Move
        CURSE = new(CurseSkillName, Effects.Curse, SingleEnemy, TO_THE_BRINK) { CanBeReflected = false },
        GREAT_CURSE = Move.Charge(1, new("", Effects.Curse, AllEnemies, TO_THE_BRINK)),
        DRAIN = new(SoulDrainSkillName, Effects.SoulDrain, AllEnemies, Blow(Magic, 6)),
        HAUNT = new(HauntSkillName, Effects.Haunting, AllEnemies, Afflict(CommonEffects.SOUL_DRAIN.Dealing(Magic, 1))),
        DOOM = new(DoomSkillName, Effects.Doom, SingleEnemy, Afflict(DOOMED)) { CanBeReflected = false };

    /// <summary>
    /// Step 0 is CURSE and step 1 is DRAIN, which makes 2 the first GREAT_CURSE.
    /// </summary>
    protected override int CueBefore(int step) => step == FIRST_GREAT_CURSE ? RAISES_THE_POLE : 0;
}
