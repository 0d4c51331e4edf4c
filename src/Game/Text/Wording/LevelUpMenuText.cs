/*
 * Supplies the wording for a gained level: the header, learned skills, points left to spend and
 * what a point brings. The bonuses are written out as text, so changing the real ones does not
 * change these lines.
 */
namespace Quillmere;

/// <summary>The level-up screen.</summary>
public static class LevelUpMenuText
{
    public const string LevelUpHeader = "LEVEL UP!";
    public const string NewSkillHeaderLabel = "Learned Skill:";
    /// <summary>
    /// Goes between names only, as with string.Join, so a single skill gets no comma.
    /// </summary>
    public const string BetweenSkills = ", ";
    public const string RemainingPointsLabel = "Allocations Remaining: {0}";
    public const string LevelLabel = "Level: {0}";
    public const string PowerPerPointInfo = "+1 physical damage, +1 magical damage";
    public const string DefensePerPointInfo = "+1 HP, +0.5 physical defense, +0.5 magical defense";
    public const string AgilityPerPointInfo = "+0.5 speed, +0.3% critical hit chance, +0.1% dodge chance";
    public const string WisdomPerPointInfo = "+0.1 rage regen, +1% critical damage";
    public const string WisdomBerserkerPerPointInfo = "+0.5 MP, +0.1 MP regen, +1% critical damage";
}
