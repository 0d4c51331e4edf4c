using System.Numerics;

namespace Quillmere.Engine;

/// <summary>
/// A named thing in the world. One world unit is 16 virtual pixels, x points right and y up.
/// Children move, scale and hide with their parent; each keeps its own <see cref="Active"/> flag.
/// Using a destroyed node does no harm and shows nothing.
/// </summary>
public class Node
{
    private readonly List<Node> _children = [];
    private List<Behaviour>? _behaviours;
    private Vector3 _localPosition;
    private Vector3 _localScale = Vector3.One;
    private Vector3 _position;
    private Vector3 _scale = Vector3.One;
    private bool _placementIsOld;
    private bool _active = true;

    public Node(string name = "", Node? parent = null)
    {
        Name = name;
        Parent = parent;
        if (parent == null)
            World.AddRoot(this);
        else if (parent.Exists)
        {
            parent._children.Add(this);
            _placementIsOld = true;
            ActiveInWorld = parent.ActiveInWorld;
        }
        else
        {
            // Born under something destroyed: gone like everything else there.
            Exists = false;
            ActiveInWorld = false;
        }
    }

    public string Name { get; set; }

    public Node? Parent { get; private set; }

    public IReadOnlyList<Node> Children => _children;

    /// <summary>False once this node or one above it was destroyed.</summary>
    public bool Exists { get; private set; } = true;

    /// <summary>This node's own flag. It is seen only while everything above it is active too: <see cref="ActiveInWorld"/>.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value)
                return;
            _active = value;
            RefreshActiveInWorld();
        }
    }

    public bool ActiveInWorld { get; private set; } = true;

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            if (_localPosition == value)
                return;
            _localPosition = value;
            MarkPlacementOld();
        }
    }

    /// <summary>Stretches the node and its children about its own point. Zero and negative scales are allowed.</summary>
    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            if (_localScale == value)
                return;
            _localScale = value;
            MarkPlacementOld();
        }
    }

    /// <summary>The place in the world, whatever the parents do.</summary>
    public Vector3 Position
    {
        get
        {
            RefreshPlacement();
            return _position;
        }
        set => LocalPosition = Parent == null ? value : Divide(value - Parent.Position, Parent.Scale);
    }

    /// <summary>The scale in the world: the product of all scales from here up.</summary>
    public Vector3 Scale
    {
        get
        {
            RefreshPlacement();
            return _scale;
        }
    }

    /// <param name="keepWorldPlacement">True: it stays where it is seen. False: it keeps its local placement and so moves along.</param>
    public void SetParent(Node? parent, bool keepWorldPlacement = true)
    {
        if (parent is { Exists: false })
            parent = null;
        if (!Exists || parent == Parent || IsAbove(parent))
            return;
        var position = Position;
        var scale = Scale;
        if (Parent != null)
            Parent._children.Remove(this);
        else
            World.RemoveRoot(this);
        Parent = parent;
        if (parent != null)
            parent._children.Add(this);
        else
            World.AddRoot(this);
        if (keepWorldPlacement)
        {
            _localScale = parent == null ? scale : Divide(scale, parent.Scale);
            _localPosition = parent == null ? position : Divide(position - parent.Position, parent.Scale);
        }
        _placementIsOld = false;
        MarkPlacementOld();
        RefreshActiveInWorld();
        OnMovedInTree();
    }

    /// <summary>The first direct child of exactly this name, hidden or not.</summary>
    public Node? FindChild(string name)
    {
        foreach (var child in _children)
            if (child.Name == name)
                return child;
        return null;
    }

    public T Attach<T>(T behaviour) where T : Behaviour
    {
        behaviour.Node = this;
        (_behaviours ??= []).Add(behaviour);
        World.AddBehaviour(behaviour);
        return behaviour;
    }

    public T? Get<T>() where T : Behaviour
    {
        if (_behaviours != null)
            foreach (var behaviour in _behaviours)
                if (behaviour is T wanted)
                    return wanted;
        return null;
    }

    /// <summary>Removes this node and everything under it for good.</summary>
    public void Destroy()
    {
        if (!Exists)
            return;
        if (Parent != null)
            Parent._children.Remove(this);
        else
            World.RemoveRoot(this);
        EndExistence();
    }

    /// <summary>Called when this node or one above it got another parent.</summary>
    private protected virtual void OnMovedInTree()
    {
        foreach (var child in _children)
            child.OnMovedInTree();
    }

    private protected virtual void OnDestroyed() { }

    private void EndExistence()
    {
        Exists = false;
        ActiveInWorld = false;
        foreach (var child in _children)
            child.EndExistence();
        _children.Clear();
        OnDestroyed();
    }

    private bool IsAbove(Node? other)
    {
        for (; other != null; other = other.Parent)
            if (other == this)
                return true;
        return false;
    }

    private void RefreshActiveInWorld()
    {
        bool active = Exists && _active && (Parent == null || Parent.ActiveInWorld);
        if (active == ActiveInWorld)
            return;
        ActiveInWorld = active;
        foreach (var child in _children)
            child.RefreshActiveInWorld();
    }

    private void MarkPlacementOld()
    {
        if (_placementIsOld)
            return;
        _placementIsOld = true;
        foreach (var child in _children)
            child.MarkPlacementOld();
    }

    private void RefreshPlacement()
    {
        if (!_placementIsOld)
            return;
        if (Parent == null)
        {
            _position = _localPosition;
            _scale = _localScale;
        }
        else
        {
            _scale = Parent.Scale * _localScale;
            _position = Parent.Position + Parent.Scale * _localPosition;
        }
        _placementIsOld = false;
    }

    // A parent squeezed to nothing has no inner places: its children then take their offset as it is.
    private static Vector3 Divide(Vector3 value, Vector3 scale) => new(
        scale.X == 0 ? value.X : value.X / scale.X,
        scale.Y == 0 ? value.Y : value.Y / scale.Y,
        scale.Z == 0 ? value.Z : value.Z / scale.Z);
}
