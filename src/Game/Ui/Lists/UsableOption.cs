namespace Quillmere;

/// <summary>Something that the player can choose, in a list or a selector: what it stands for and how it looks.</summary>
public sealed class UsableOption<T>
{
    /// <param name="text">The value's own name when left out.</param>
    /// <param name="quantities">Numbers at the right of the row.</param>
    public UsableOption(T value, Color color, string? text = null, Cell? icon = null, params QuantityColumn[] quantities)
    {
        Value = value;
        Color = color;
        Text = string.IsNullOrEmpty(text) ? value?.ToString() ?? "" : text;
        Icon = icon;
        Quantities = quantities;
    }

    public UsableOption(T value, SystemColor color = SystemColor.ColorDefault, string? text = null, Cell? icon = null, params QuantityColumn[] quantities)
        : this(value, GameFont.GetColor(color), text, icon, quantities)
    {
    }

    public T Value { get; }

    public string Text { get; set; }

    public Color Color { get; set; }

    public SystemColor HighlightedColor { get; set; } = SystemColor.Highlight;

    /// <summary>The cursor passes over it.</summary>
    public bool Unselectable { get; set; }

    public Cell? Icon { get; }

    public QuantityColumn[] Quantities { get; }
}
