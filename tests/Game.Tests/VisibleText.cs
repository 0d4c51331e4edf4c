/*
 * Walks the node tree for labels that a player could see, drops their shadows and sorts the rest
 * from top to bottom, then from left to right. Tests rely on this order when they compare whole
 * lists of texts.
 */
namespace Quillmere.Tests;

/// <summary>Reads the screen.</summary>
internal static class VisibleText
{
    private const float PIXEL = 1 / 16f;

    internal static List<Label> Find()
    {
        List<Label> found = [];
        foreach (var root in World.Roots)
            Collect(root, found);
        found.RemoveAll(label => found.Exists(other => IsShadowOf(label, other)));
        return [.. found.OrderByDescending(label => label.Position.Y).ThenBy(label => label.Position.X)];
    }

    internal static bool IsHighlighted(string text)
    {
        var highlight = GameFont.GetColor(SystemColor.Highlight);
        var title = GameFont.FontsOf(CustomSettings.Language)[GameFontType.TitleScreen];
        // On the title the hour colours what is selected.
        return Find().Exists(label => label.Text == text
            && (label.Outline && label.Size == title.FontSize ? MathF.Abs(label.Color.B - TitleMenu.UNSELECTED.B) > 0.01f : label.Color == highlight));
    }

    private static void Collect(Node node, List<Label> into)
    {
        // An inactive node hides everything below it, whereas a label that is not shown itself may
        // still have visible children.
        if (!node.Active)
            return;
        if (node is Label { Shown: true, Text.Length: > 0, Color.A: > 0 } label && !IsClippedAway(label))
            into.Add(label);
        foreach (var child in node.Children)
            Collect(child, into);
    }

    private static bool IsClippedAway(Label label)
    {
        // The nearest ClipPanel above the label decides. Only height counts, and a label that is
        // partly inside still counts as visible.
        for (var above = label.Parent; above != null; above = above.Parent)
            if (above is ClipPanel panel)
            {
                float top = (label.Position.Y - panel.Position.Y) / panel.Scale.Y, bottom = top - label.Size / 2 * PIXEL;
                return bottom >= panel.Area.Top || top <= panel.Area.Y;
            }
        return false;
    }

    /// <summary>
    /// A shadow has the same text one pixel to the right and one down, within a quarter of a pixel.
    /// A label never matches itself, as its distance to itself is 0.
    /// </summary>
    private static bool IsShadowOf(Label label, Label other) =>
        label.Text == other.Text
        && MathF.Abs(label.Position.X - other.Position.X - PIXEL) < PIXEL / 4
        && MathF.Abs(other.Position.Y - label.Position.Y - PIXEL) < PIXEL / 4;
}
