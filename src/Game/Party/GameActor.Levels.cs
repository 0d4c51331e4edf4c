namespace Quillmere;

public sealed partial class GameActor
{
    private const int ACHIEVEMENT_LEVEL = 50;
    private const int LOWEST_BASE_STAT = 10;

    private readonly MemberLevels _levels;

    public int Level => _levels.Level;

    /// <summary>All that was ever gained.</summary>
    public int Experience => _levels.Experience;

    public int CurrentLevelStartExperience => _levels.Start;

    public int NextLevelExperience => _levels.End;

    /// <summary>What was gained since the level began.</summary>
    public int ExperienceThisLevel => Experience - CurrentLevelStartExperience;

    /// <summary>From the beginning of the level to the next one.</summary>
    public int ExperienceForNextLevel => NextLevelExperience - CurrentLevelStartExperience;

    /// <summary>The least that someone of this level has gained.</summary>
    public static int ExperienceAt(int level) => MemberLevels.StartOf(level) + 1;

    /// <param name="skipLevelUpScreen">The stat points stay where they are.</param>
    public void AddExperience(int amount, bool skipLevelUpScreen)
    {
        if (amount <= 0)
            return;
        int levels = _levels.Add(amount);
        if (levels == 0)
            return;
        if (!skipLevelUpScreen && !GameTemp.LevelUpCharacters.Contains(this))
            GameTemp.LevelUpCharacters.Add(this);
        StatPointsRemaining += levels;
        if (Level >= ACHIEVEMENT_LEVEL)
            AchievementHandler.UnlockAchievement(Achievements.ReachMaxLevel);
        UnlockSkills();
    }

    public void AddLevels(int numberOfLevelsToAdd) => AddExperience(_levels.ExperienceFor(numberOfLevelsToAdd), skipLevelUpScreen: false);

    /// <summary>Gives all stat points back and opens the level-up screen to spend them anew.</summary>
    public void ResetStats()
    {
        GameTemp.LevelUpCharacters.Add(this);
        BasePower = BaseWisdom = BaseDefense = BaseAgility = LOWEST_BASE_STAT;
        StatPointsRemaining = Level - ClassProfile.Of(BaseClass).LevelsWithoutPoint;
    }

    private void UnlockSkills()
    {
        foreach (var skill in Skills)
        {
            if (skill.SkillStatus != SkillStatus.Locked || skill.DoesNotAutomaticallyUnlock || Level < skill.LevelUnlockedAt)
                continue;
            skill.SkillStatus = SkillStatus.Unlocked;
            NewSkillsUnlocked.Add(skill);
        }
    }
}
