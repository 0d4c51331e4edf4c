namespace Quillmere;

public static class ListUtility
{
    /// <summary>Updates every element once, also those that are added meanwhile, and then drops the ones that have ended.</summary>
    public static void UpdateAndRemoveDisposedObjectsFromList<T>(IList<T> list) where T : IDisposableGameElement
    {
        bool someHaveEnded = false;
        for (int i = 0; i < list.Count; i++)
        {
            list[i].Update();
            someHaveEnded |= list[i].Disposed;
        }
        if (!someHaveEnded)
            return;
        for (int i = list.Count - 1; i >= 0; i--)
            if (list[i].Disposed)
                list.RemoveAt(i);
    }
}
