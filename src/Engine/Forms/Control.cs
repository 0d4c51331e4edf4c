using System.Numerics;

namespace Quillmere.Engine;

/// <summary>A part of a form, placed in virtual pixels from the upper left corner of what it lies in.</summary>
public abstract class Control : Node
{
    private const float PIXELS_PER_UNIT = 16;
    private const float TEXT_UNITS_PER_PIXEL = 2;
    private const float LETTER_HEIGHT = 8, LINE_HEIGHT = 10;

    private readonly Sprite _ground;
    private readonly Color _usualGround;

    private protected Control(string name, Control? parent, Rect area, FormStyle style, Color ground, int order) : base(name, parent)
    {
        Style = style;
        Order = order;
        Size = new Vector2(area.Width, area.Height);
        _usualGround = ground;
        LocalPosition = new Vector3(area.X / PIXELS_PER_UNIT, -area.Y / PIXELS_PER_UNIT, 0);
        _ground = AddPatch(new Rect(0, 0, area.Width, area.Height), ground);
    }

    private protected Control(Control parent, Rect area, Color ground) : this("", parent, area, parent.Style, ground, parent.Order)
    {
    }

    internal FormStyle Style { get; }

    internal int Order { get; }

    /// <summary>In virtual pixels.</summary>
    internal Vector2 Size { get; }

    internal virtual bool TakesKeys => false;

    internal virtual bool HasFocus
    {
        get;
        set
        {
            field = value;
            _ground.Color = value ? Style.Focus : _usualGround;
        }
    }

    /// <summary>Where a single line stands in the middle.</summary>
    private protected float MiddleLine => (Size.Y - LETTER_HEIGHT) / 2;

    /// <param name="x">In virtual pixels from the left edge.</param>
    internal virtual void Click(float x) { }

    internal virtual void TakeKeys(Keyboard keyboard) { }

    /// <summary>Clicks the uppermost control at a place in the world.</summary>
    /// <returns>That control, or none when the place is beside this one.</returns>
    internal Control? ClickAt(Vector2 place)
    {
        if (!ActiveInWorld)
            return null;
        for (int i = Children.Count - 1; i >= 0; i--)
            if ((Children[i] as Control)?.ClickAt(place) is { } clicked)
                return clicked;
        float x = (place.X - Position.X) * PIXELS_PER_UNIT, y = (Position.Y - place.Y) * PIXELS_PER_UNIT;
        if (x < 0 || y < 0 || x >= Size.X || y >= Size.Y)
            return null;
        Click(x);
        return this;
    }

    /// <summary>A coloured area in this control.</summary>
    private protected Sprite AddPatch(Rect area, Color color) => new("Ground", this, Texture.White.Whole)
    {
        Order = Order,
        Color = color,
        LocalPosition = new Vector3(area.X / PIXELS_PER_UNIT, -(area.Y + area.Height) / PIXELS_PER_UNIT, 0),
        LocalScale = new Vector3(area.Width, area.Height, 1),
    };

    /// <summary>As many lines as there is room for. A single one stands in the middle.</summary>
    private protected Label[] AddLines(float margin)
    {
        int count = Math.Max(1, (int)(Size.Y / LINE_HEIGHT));
        return [.. Enumerable.Range(0, count).Select(line => AddLine(margin, count == 1 ? MiddleLine : margin + line * LINE_HEIGHT))];
    }

    private protected List<string> Break(string text, float width) => Rows.Break(text, width, WidthOf);

    /// <summary>A line of text in this control.</summary>
    private protected Label AddLine(float x, float y) => new("Text", this)
    {
        Font = Style.Font,
        Size = Style.TextSize,
        Color = Style.Text,
        Order = Order,
        LocalPosition = new Vector3(x / PIXELS_PER_UNIT, -y / PIXELS_PER_UNIT, 0),
    };

    /// <summary>In virtual pixels.</summary>
    private protected float WidthOf(string text) => Style.Font.Measure(text, Style.TextSize) / TEXT_UNITS_PER_PIXEL;
}
