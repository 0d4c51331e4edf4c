namespace Quillmere;

/// <summary>A row of a battle's menu: a text, and at its end what it costs.</summary>
public sealed class BattleWindowListOption<T> : Composite where T : class
{
    private readonly TextBlock _text, _mpCost;

    public BattleWindowListOption(int x, int y, int z, int lineWidthFromTextStartPosition, GameFontType font)
    {
        _text = Own(new TextBlock(x, y, z, "", font: font));
        _mpCost = Own(new TextBlock(width => x + lineWidthFromTextStartPosition - width, y, z, "", font: font));
    }

    /// <summary>None in an empty row.</summary>
    public T? Value { get; private set; }

    /// <summary>The cursor can rest on it all the same.</summary>
    public bool Disabled { get; private set; }

    public bool Highlighted
    {
        get;
        set
        {
            field = value;
            var color = GameFont.GetColor((Disabled, value) switch
            {
                (true, true) => SystemColor.DisabledAndHighlighted,
                (true, false) => SystemColor.ColorDisabled,
                (false, true) => SystemColor.Highlight,
                (false, false) => SystemColor.ColorDefault,
            });
            _text.SetColor(color);
            _mpCost.SetColor(color);
        }
    }

    public void SetValues(T? value, bool disabled, string text, string mpCost)
    {
        Value = value;
        Disabled = disabled;
        _text.SetText(text);
        _mpCost.SetText(mpCost);
        Highlighted = false;
    }
}
