namespace Quillmere;

/// <summary>The animations that battles ask for by number.</summary>
public static class AnimationRecords
{
    /// <returns>None for 0, and for a number that the data doesn't know. The battle then goes on without a picture.</returns>
    public static Animation? Find(int id)
    {
        if (id <= 0)
            return null;
        var animation = Database.Animations.Find(id);
        if (animation == null)
            Logging.LogWarning($"There is no animation {id}.");
        return animation;
    }
}
