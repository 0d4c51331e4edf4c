namespace Quillmere.Engine;

/// <summary>Everything that exists: the tree of nodes, what they do by themselves, and the order in which they are drawn.</summary>
public static class World
{
    private static readonly List<Node> _roots = [];
    private static readonly List<Behaviour> _behaviours = [];

    public static IReadOnlyList<Node> Roots => _roots;

    /// <summary>The first active node of this name, wherever it hangs.</summary>
    public static Node? Find(string name) => FindIn(_roots, name);

    /// <summary>Starts the behaviours that are new, then calls every one that is on an active node.</summary>
    public static void Frame()
    {
        bool someAreGone = false;
        int count = _behaviours.Count;
        for (int i = 0; i < count && i < _behaviours.Count; i++)
        {
            var behaviour = _behaviours[i];
            if (behaviour.Started || !behaviour.Node.ActiveInWorld)
                continue;
            behaviour.Started = true;
            behaviour.Start();
        }
        for (int i = 0; i < count && i < _behaviours.Count; i++)
        {
            var behaviour = _behaviours[i];
            if (!behaviour.Node.Exists)
                someAreGone = true;
            else if (behaviour.Started && behaviour.Node.ActiveInWorld)
                behaviour.Frame();
        }
        if (someAreGone)
            _behaviours.RemoveAll(static behaviour => !behaviour.Node.Exists);
    }

    public static void Quit()
    {
        foreach (var behaviour in _behaviours.ToArray())
            if (behaviour.Started && behaviour.Node.Exists)
                behaviour.Quit();
    }

    /// <summary>Destroys every node, as if the program had just started.</summary>
    public static void Clear()
    {
        foreach (var root in _roots.ToArray())
            root.Destroy();
        _behaviours.Clear();
        DrawList.Clear();
    }

    internal static void AddRoot(Node node) => _roots.Add(node);

    internal static void RemoveRoot(Node node) => _roots.Remove(node);

    internal static void AddBehaviour(Behaviour behaviour) => _behaviours.Add(behaviour);

    private static Node? FindIn(IReadOnlyList<Node> nodes, string name)
    {
        for (int i = 0; i < nodes.Count; i++)
        {
            var node = nodes[i];
            if (!node.ActiveInWorld)
                continue;
            if (node.Name == name)
                return node;
            if (FindIn(node.Children, name) is { } found)
                return found;
        }
        return null;
    }
}
