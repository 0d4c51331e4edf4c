namespace Quillmere;

/// <summary>Plain arrays that are replaced when something changes: inventory, party, quests.</summary>
public static class ArrayExtensions
{
    public static T[] Add<T>(this T[] array, T item) => [.. array, item];

    /// <summary>The array without this very object, or the same array when it isn't there.</summary>
    public static T[] Remove<T>(this T[] array, T item) where T : class
    {
        for (int i = 0; i < array.Length; i++)
            if (ReferenceEquals(array[i], item))
                return [.. array.AsSpan(0, i), .. array.AsSpan(i + 1)];
        return array;
    }

    /// <summary>Cuts the end off or fills it up. A missing array counts as empty.</summary>
    public static T[] Resize<T>(this T[]? array, int newSize, T defaultValue)
    {
        var resized = new T[newSize];
        int kept = Math.Min(array?.Length ?? 0, newSize);
        Array.Copy(array ?? [], resized, kept);
        Array.Fill(resized, defaultValue, kept, newSize - kept);
        return resized;
    }
}
