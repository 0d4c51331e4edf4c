/*
 * Checks the heroes' skill trees and the skills themselves. CheckHeroes counts what each class can
 * learn, while CheckSkills goes through the skill records and passes those of heroes on to
 * CheckHeroSkill. There the texts of the skill, its upgrade and each augmentation are measured one
 * by one, and Total then tests whether they fit together in one window.
 */
namespace Quillmere.Tests;

internal sealed partial class DataSetCheck
{
    private const int SKILL_NAME_WIDTH = 95, BATTLE_LINE_WIDTH = 146, SKILL_LINE_WIDTH = 236, PITCH_LINE_WIDTH = 140, AUGMENTATION_NAME_WIDTH = 95;
    private const int MOST_BATTLE_LINES = 9, MOST_MENU_LINES = 7, SKILLS_IN_THE_TREE = 6;

    /// <summary>
    /// Not counted in the tree by CheckHeroes, but CheckSkills tests them like the others.
    /// </summary>
    private static readonly SkillIds[] _earlyForms = [SkillIds.DuvoFirstAid, SkillIds.DuvoBasePowerShot, SkillIds.DuvoBaseRapidFire];

    private void CheckHeroes()
    {
        // The order counts too: 2, 1, 3, 4 would fail.
        Demand(Database.Actors.Select(actor => actor.Id).SequenceEqual([1, 2, 3, 4]), "The party has four members, 1 to 4");
        foreach (var actor in Database.Actors)
        {
            string who = $"Actor {actor.Id} {actor.Name}";
            CheckText(who, actor.Name);
            CheckPoses(who, actor.BattlerAnimationSetId);
            var skills = Database.Skills.Where(skill => skill.Class == actor.BaseClassId && !_earlyForms.Contains(skill.Id)).ToArray();
            Demand(skills.Length == SKILLS_IN_THE_TREE && skills.Count(skill => skill.IsUltimate) == 1, $"{who}: five skills and a great one make the tree");
            // If an ordinary skill comes up as the highest, an ultimate one must unlock at the
            // same level. With both at level 12 the check passes; with the ultimate at 11 it
            // fails. A class without skills yields null here and is reported by the count above.
            Demand(skills.MaxBy(skill => skill.LevelUnlockedAt) is not { IsUltimate: false, LevelUnlockedAt: var last }
                || skills.Any(skill => skill.IsUltimate && skill.LevelUnlockedAt == last),
                $"{who}: the great skill comes last");
        }
    }

    private void CheckSkills()
    {
        // Starts from the enum, so that an id without a record is noticed; the loop below sees
        // only records that exist.
        foreach (var id in Enum.GetValues<SkillIds>().Except([SkillIds.None, SkillIds.EnemyAttack]))
            Demand(Database.Skills.Find(id) != null, $"Skill {(int)id} {id} has no record");
        foreach (var skill in Database.Skills)
        {
            string what = $"Skill {(int)skill.Id} {skill.Name}";
            CheckText(what, skill.Name, SKILL_NAME_WIDTH);
            CheckAnimation(what, skill.CastingAnimationId, 0, mayBeSilent: true);
            CheckAnimation(what, skill.MainAnimationId, skill.MainAnimationPayloadFrame, acrossTheScreen: true);
            CheckAnimation(what, skill.PerTargetAnimationId, skill.PerTargetAnimationPayloadFrame);
            // Skills of enemies are spared the demands for descriptions, upgrades and
            // augmentations.
            if (skill.Class != CharacterBaseClass.Enemy)
                CheckHeroSkill(skill, what);
        }
    }

    private void CheckHeroSkill(Skill skill, string what)
    {
        CheckLines(what, BATTLE_LINE_WIDTH, skill.ShortDescriptionLines, skill.ShortUpgradeDescriptionLines);
        CheckLines(what, SKILL_LINE_WIDTH, skill.LongDescriptionLines, skill.LongUpgradeDescriptionLines);
        Demand(skill.ShortDescriptionLines.Length > 0, $"{what} says nothing");
        // The two kinds are judged differently: an ultimate skill needs a cost from 1 to 100, any
        // other one or two lines that advertise its upgrade.
        Demand(skill.IsUltimate ? skill.UltCost is > 0 and <= 100 : skill.UpgradeSalesPitchDescriptionLines.Length is 1 or 2,
            $"{what} has neither an upgrade nor a price on the bar");
        Demand(skill.Augmentations.Length == 4, $"{what} has {skill.Augmentations.Length} augmentations instead of four");
        foreach (var augmentation in skill.Augmentations)
        {
            string which = $"{what}, {augmentation.SpecializationClass} \"{augmentation.Name}\"";
            CheckAnimation(which, augmentation.CastingAnimationIdOverride, 0, mayBeSilent: true);
            CheckText(which, augmentation.Name, AUGMENTATION_NAME_WIDTH);
            CheckLines(which, PITCH_LINE_WIDTH, augmentation.SalesPitchDescriptionLines);
            CheckLines(which, BATTLE_LINE_WIDTH, augmentation.ShortDescriptionLines);
            CheckLines(which, SKILL_LINE_WIDTH, augmentation.LongDescriptionLines);
            // A name alone isn't enough. An augmentation whose specialization is still None counts
            // as empty, and so does one without a sales pitch.
            Demand(
                augmentation is { Name: not "", SpecializationClass: not CharacterSpecializationClass.None, SalesPitchDescriptionLines.Length: >= 1 and <= 4 },
                $"{which} is left empty");
            // An augmentation has a damage type and a cost of its own, which must repeat those of
            // its skill.
            Demand(augmentation.DamageTypeOverride == skill.DamageType && augmentation.UltCost == skill.UltCost,
                $"{which} forgets the skill's damage type or price");
            // Each text may fit by itself and still be too long in sum, so the skill, its upgrade
            // and the augmentation are counted together.
            Demand(Total(MOST_BATTLE_LINES, skill.ShortDescriptionLines, skill.ShortUpgradeDescriptionLines, augmentation.ShortDescriptionLines),
                $"{which} needs more than {MOST_BATTLE_LINES} lines in battle");
            Demand(Total(MOST_MENU_LINES, skill.LongDescriptionLines, skill.LongUpgradeDescriptionLines, augmentation.LongDescriptionLines),
                $"{which} needs more than {MOST_MENU_LINES} lines in the menu");
        }
    }

    /// <summary>An empty line parts the paragraphs.</summary>
    private static bool Total(int most, params ReadOnlySpan<string[]> paragraphs)
    {
        // Each paragraph adds its lines and a gap, and the last has no gap after it, hence the
        // start at -1. Lengths of 3, 0 and 2 give -1 + 4 + 0 + 3 = 6: five lines and one gap.
        int lines = -1;
        foreach (string[] paragraph in paragraphs)
            lines += paragraph.Length == 0 ? 0 : paragraph.Length + 1;
        return lines <= most;
    }
}
