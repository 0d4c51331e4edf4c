/*
 * Gives an enemy one hidden status effect, chosen by the archer's specialization and the side on
 * which her scouting skill is augmented. Apply finds the actor, then the skill, then the recipe in
 * DEBUFFS, and does nothing if one of them is missing. The recipes are built once through Unseen
 * and shared by all enemies.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>What it costs an enemy that Duvo knows it, once she has augmented her scouting.</summary>
internal static class ScoutingDebuffs
{
    /// <summary>
    /// The multipliers move a value by a twentieth: at 1.05, 100 experience becomes 105.
    /// </summary>
    private static readonly Dictionary<(CharacterSpecializationClass, AugmentationSide), EffectRecipe> DEBUFFS = new()
    {
        [(Ranger, Left)] = Unseen(PhysicalDefenseDownEffectName, PhysicalDefenseDownEffectDescription, StatusEffectIcon_DuvoScoutReducedMagicDefense,
            static effect => effect.ActualPhysicalDefenseMultiplier = 0.95f),
        [(Ranger, Right)] = Unseen(CriticalVulnerabilityEffectName, CriticalVulnerabilityEffectDescription, StatusEffectIcon_DuvoScoutWeaknessToCrits,
            static effect => effect.IncomingCriticalHitRateBoost = 5),
        [(Valkyrie, Left)] = Unseen(MagicalDefenseDownEffectName, MagicalDefenseDownEffectDescription, StatusEffectIcon_DuvoScoutReducedMagicDefense,
            static effect => effect.ActualMagicalDefenseMultiplier = 0.95f),
        [(Valkyrie, Right)] = Unseen(BonusExperienceFromEnemiesEffectName, BonusExperienceFromEnemiesEffectDescription, StatusEffectIcon_DuvoScoutBonusExp,
            static effect => effect.GoldMultiplier = effect.ExperienceMultplier = 1.05f),
    };

    public static void Apply(EnemyBattler enemy)
    {
        // The first Archer and her first DuvoScout skill decide. The enemy is passed as both
        // caster and target, so no hero is given as the source.
        if (Array.Find(MainData.PlayerData.AllActors, static actor => actor.BaseClass == CharacterBaseClass.Archer) is { } duvo
            && Array.Find(duvo.Skills, static skill => skill.SkillId == SkillIds.DuvoScout) is { } scouting
            && DEBUFFS.TryGetValue((duvo.SpecializationClass, PartySkill.SideOf(scouting)), out var debuff))
            debuff.Apply(enemy, enemy);
    }

    /// <summary>
    /// Delegates joined with + run in order: the row's own change first, the hiding last, so no row
    /// can undo it.
    /// </summary>
    private static EffectRecipe Unseen(string name, string description, Rect icon, Action<StatusEffect> changes) =>
        new(name, description, icon) { Also = changes + (static effect => effect.DontShowInStatusEffectsList = true) };
}
