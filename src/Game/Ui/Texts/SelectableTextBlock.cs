/*
 * Swaps the text's colour for the highlight while it is active and puts the earlier one back
 * afterwards.
 */
namespace Quillmere;

/// <summary>A text that is highlighted while it is active.</summary>
public sealed class SelectableTextBlock(int x, int y, int z, string? text, Color color, GameFontType font = GameFontType.MenuText, bool noTextShadow = false)
    : TextBlock(x, y, z, text, color, font, noTextShadow), ISelectableUIElement
{
    private Color _previousColor;
    private bool _active;

    public override bool Active
    {
        get => _active;
        set
        {
            // Without this, activating twice would store the highlight as the previous colour, and
            // deactivating could not bring the old one back.
            if (_active == value)
                return;
            _active = value;
            if (value)
                _previousColor = Color;
            SetColor(value ? GameFont.GetColor(SystemColor.Highlight) : _previousColor);
        }
    }
}
