namespace Quillmere;

/// <summary>How far somebody has come, and how far it is to the next level.</summary>
internal sealed class MemberLevels(GameActorSaveData member)
{
    public const int HIGHEST = 99;

    /// <summary>All the experience at which a level ends, by level.</summary>
    private static readonly int[] ENDS = CreateExperienceLevelTable();

    public int Level { get => member.Level; private set => member.Level = value; }

    public int Experience { get => member.Experience; private set => member.Experience = value; }

    public int Start => StartOf(Level);

    public int End => ENDS[Level];

    /// <summary>All that somebody has gained at the end of the level before this one.</summary>
    public static int StartOf(int level) => ENDS[Math.Clamp(level - 1, 0, HIGHEST)];

    /// <summary>What it takes to come so many levels further, but never beyond the highest.</summary>
    public int ExperienceFor(int levels) => ENDS[Math.Clamp(Level + levels, Level, HIGHEST)] - End;

    /// <returns>The levels gained.</returns>
    public int Add(int experience)
    {
        Experience = (int)Math.Min((long)Experience + experience, int.MaxValue);
        int before = Level;
        while (Level < HIGHEST && Experience > End)
            Level++;
        return Level - before;
    }

    public void StartOver() => (Level, Experience) = (1, 0);

    private static int[] CreateExperienceLevelTable()
    {
        int[] table = new int[HIGHEST + 1];
        int step = 0;
        for (int level = 1; level < table.Length; level++)
        {
            step += level * level * level + 99;
            table[level] = table[level - 1] + step;
        }
        return table;
    }
}
