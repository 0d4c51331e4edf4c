namespace Quillmere;

public sealed partial class GameActor
{
    private const int HIGHEST_LEVEL = 99;
    private const int ACHIEVEMENT_LEVEL = 50;
    private const int LOWEST_BASE_STAT = 10;

    /// <summary>All the experience at which a level ends, by level.</summary>
    private static readonly int[] LEVEL_EXPERIENCE_REQUIREMENTS = CreateExperienceLevelTable();

    public int Level { get => _record.Level; private set => _record.Level = value; }

    /// <summary>All that was ever gained.</summary>
    public int Experience { get => _record.Experience; private set => _record.Experience = value; }

    public int CurrentLevelStartExperience => LEVEL_EXPERIENCE_REQUIREMENTS[Level - 1];

    public int NextLevelExperience => LEVEL_EXPERIENCE_REQUIREMENTS[Level];

    /// <summary>What was gained since the level began.</summary>
    public int ExperienceThisLevel => Experience - CurrentLevelStartExperience;

    /// <summary>From the beginning of the level to the next one.</summary>
    public int ExperienceForNextLevel => NextLevelExperience - CurrentLevelStartExperience;

    /// <summary>The least that someone of this level has gained.</summary>
    public static int ExperienceAt(int level) => LEVEL_EXPERIENCE_REQUIREMENTS[level - 1] + 1;

    /// <param name="skipLevelUpScreen">The stat points stay where they are.</param>
    public void AddExperience(int amount, bool skipLevelUpScreen)
    {
        if (amount <= 0)
            return;
        Experience = (int)Math.Min((long)Experience + amount, int.MaxValue);
        int level = LevelAt(Experience);
        if (level <= Level)
            return;
        if (!skipLevelUpScreen && !GameTemp.LevelUpCharacters.Contains(this))
            GameTemp.LevelUpCharacters.Add(this);
        StatPointsRemaining += level - Level;
        Level = level;
        if (Level >= ACHIEVEMENT_LEVEL)
            AchievementHandler.UnlockAchievement(Achievements.ReachMaxLevel);
        UnlockSkills();
    }

    public void AddLevels(int numberOfLevelsToAdd)
    {
        int level = Math.Clamp(Level + numberOfLevelsToAdd, Level, HIGHEST_LEVEL);
        AddExperience(LEVEL_EXPERIENCE_REQUIREMENTS[level] - NextLevelExperience, skipLevelUpScreen: false);
    }

    /// <summary>Gives all stat points back and opens the level-up screen to spend them anew.</summary>
    public void ResetStats()
    {
        GameTemp.LevelUpCharacters.Add(this);
        BasePower = BaseWisdom = BaseDefense = BaseAgility = LOWEST_BASE_STAT;
        StatPointsRemaining = Level - ClassProfile.Of(BaseClass).LevelsWithoutPoint;
    }

    private static int LevelAt(int experience)
    {
        int level = 0;
        while (level < HIGHEST_LEVEL && experience > LEVEL_EXPERIENCE_REQUIREMENTS[level])
            level++;
        return level;
    }

    private static int[] CreateExperienceLevelTable()
    {
        int[] table = new int[HIGHEST_LEVEL + 1];
        int step = 0;
        for (int level = 1; level < table.Length; level++)
        {
            step += level * level * level + 99;
            table[level] = table[level - 1] + step;
        }
        return table;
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
