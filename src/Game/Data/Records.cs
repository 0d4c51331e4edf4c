namespace Quillmere;

/// <summary>A record that others name by its id.</summary>
public interface IRecord
{
    int Id { get; }
}

public static class Records
{
    /// <summary>The first record with this id, or none.</summary>
    public static T? Find<T>(this T[] records, int id) where T : class, IRecord
    {
        foreach (var record in records)
            if (record.Id == id)
                return record;
        return null;
    }

    public static Skill? Find(this Skill[] skills, SkillIds id) => skills.Find((int)id);
}
