using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>
/// Shows what hangs under it only inside an area, in the order in which it was attached; the orders of those
/// pictures and texts don't count. The panel itself stands in the world's order, among the texts.
/// </summary>
public sealed class ClipPanel(string name = "", Node? parent = null) : Drawable(name, parent, isText: true)
{
    /// <summary>In world units from the panel's own place; X and Y are the lower left corner.</summary>
    public Rect Area { get; set; }

    internal override void Draw(Painter painter)
    {
        var position = Position;
        var scale = Scale;
        float left = (position.X + Area.X * scale.X) * Painter.UNITS_PER_WORLD_UNIT;
        float bottom = -(position.Y + Area.Y * scale.Y) * Painter.UNITS_PER_WORLD_UNIT;
        var window = new SKRect(left, bottom - Area.Height * scale.Y * Painter.UNITS_PER_WORLD_UNIT,
            left + Area.Width * scale.X * Painter.UNITS_PER_WORLD_UNIT, bottom);
        if (!window.IntersectsWith(painter.View))
            return;
        painter.Canvas.Save();
        painter.Canvas.ClipRect(window);
        DrawChildren(this, painter);
        painter.Canvas.Restore();
    }

    private static void DrawChildren(Node node, Painter painter)
    {
        for (int i = 0; i < node.Children.Count; i++)
        {
            var child = node.Children[i];
            if (!child.ActiveInWorld)
                continue;
            if (child is Drawable { Shown: true } drawable)
                drawable.Draw(painter);
            if (child is not ClipPanel)
                DrawChildren(child, painter);
        }
    }
}
