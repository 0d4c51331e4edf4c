namespace Quillmere.Engine;

/// <summary>A node that shows something. <see cref="Order"/> alone decides what covers what; z does not.</summary>
public abstract class Drawable : Node
{
    private int _order;

    protected Drawable(string name, Node? parent, bool isText = false) : base(name, parent)
    {
        IsText = isText;
        if (!Exists)
            return;
        Panel = PanelAbove();
        DrawList.Add(this);
    }

    /// <summary>A signed 16-bit number, higher on top. Of equal orders texts lie above pictures, and in each group the newer above the older.</summary>
    public int Order
    {
        get => _order;
        set
        {
            int order = Math.Clamp(value, short.MinValue, short.MaxValue);
            if (_order == order)
                return;
            _order = order;
            DrawList.NeedsSorting();
        }
    }

    /// <summary>Switches the picture off without hiding the children.</summary>
    public bool Shown { get; set; } = true;

    internal bool IsText { get; }

    /// <summary>The clipping panel that draws this node, or none when it stands in the world's own order.</summary>
    internal ClipPanel? Panel { get; private set; }

    internal uint Age { get; set; }

    internal abstract void Draw(Painter painter);

    private protected override void OnMovedInTree()
    {
        Panel = PanelAbove();
        base.OnMovedInTree();
    }

    private protected override void OnDestroyed() => DrawList.SomeAreGone();

    private ClipPanel? PanelAbove()
    {
        for (var node = Parent; node != null; node = node.Parent)
            if (node is ClipPanel panel)
                return panel;
        return null;
    }
}
