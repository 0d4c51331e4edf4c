using System.Numerics;

namespace Quillmere.Engine;

/// <summary>A picture in the world, 16 texture pixels to a unit. Without a cell it shows nothing.</summary>
/// <param name="amongTexts">It belongs to a text: of equal orders it lies above the pictures, as texts do.</param>
public sealed class Sprite(string name = "", Node? parent = null, Cell? cell = null, bool amongTexts = false) : Drawable(name, parent, amongTexts)
{
    public Cell? Cell { get; set; } = cell;

    public Material Material { get; set; } = Material.Plain;

    /// <summary>Neutral at white. Ignored by tinted materials.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>This sprite's own tint instead of its material's: neutral at half grey.</summary>
    public Color? Tint { get; set; }

    public float? Saturation { get; set; }

    public float? Hue { get; set; }

    /// <summary>Turns the picture about its pivot, counter-clockwise in degrees. Children don't follow.</summary>
    public float Angle { get; set; }

    /// <summary>Turns the picture about its upright axis, in degrees: at 90 it is seen edge on.</summary>
    public float Turn { get; set; }

    /// <summary>Draws the picture beside its place, in world units.</summary>
    public Vector2 Offset { get; set; }

    public bool Mirrored { get; set; }

    public void SetTint(Color tint, float saturation)
    {
        Tint = tint;
        Saturation = saturation;
    }

    internal override void Draw(Painter painter)
    {
        if (Cell is not { } cell)
            return;
        var scale = Scale;
        if (Turn != 0)
            scale.X *= MathF.Cos(Turn * (MathF.PI / 180f));
        var position = Position + new Vector3(Offset, 0);
        if (Mirrored)
        {
            // It turns over on the spot, whatever its pivot.
            position.X += (1 - 2 * cell.Pivot.X) * cell.Width / 16f * scale.X;
            scale.X = -scale.X;
        }
        var look = new Look(Material, Color, Tint ?? Material.Tint, Saturation ?? Material.Saturation, Hue ?? Material.Hue);
        painter.Picture(cell, position, new Vector2(scale.X, scale.Y), Angle, look);
    }
}
