/*
 * Draws the pieces that ChatTypesetter lines up in a row; each knows its place in the page's
 * letter count and shows itself once Update is given a count that reaches it. Text grows letter by
 * letter, while a glyph or a button takes one place and appears whole. Columns start out unseen,
 * yet Width must be final as soon as one is built, because the typesetter adds it to find where
 * the next begins.
 */
namespace Quillmere;

/// <summary>A piece of a row in the message window: letters of one colour, a glyph or a button. It shows as the typing gets to it.</summary>
internal abstract class ChatWindowColumn : IDisposable
{
    public abstract int Width { get; }

    /// <summary>The cursor is on its row.</summary>
    public virtual bool Highlighted { get; set; }

    public abstract void Update(int currentCharIndex);

    public abstract void Dispose();
}

internal sealed class TextChatWindowColumn : ChatWindowColumn
{
    private readonly int _charStartIndex;
    private readonly string _fullText;
    private readonly Color _originalColor;
    private readonly TextBlock _textDisplay;
    private int _lettersShown;

    public TextChatWindowColumn(int x, int y, int z, int charStartIndex, string fullText, SystemColor color)
    {
        _charStartIndex = charStartIndex;
        _fullText = fullText;
        _originalColor = GameFont.GetColor(color);
        _textDisplay = new TextBlock(x, y, z, "", _originalColor, GameFontType.ChatText, doNotLocalize: true);
        Width = GameFont.MeasureStringWidth(fullText, GameFontType.ChatText, false);
    }

    public override int Width { get; }

    /// <summary>
    /// Selecting recolours the whole text, and deselecting brings back the colour it was set in.
    /// Glyphs and buttons only keep the flag.
    /// </summary>
    public override bool Highlighted
    {
        get => base.Highlighted;
        set
        {
            base.Highlighted = value;
            _textDisplay.SetColor(value ? GameFont.GetColor(SystemColor.Highlight) : _originalColor);
        }
    }

    public override void Update(int currentCharIndex)
    {
        // The letter at the current count is shown too, hence the plus one: a text of 10 letters
        // that starts at 4 shows 2 of them at count 5. The clamp gives none before its start and
        // all of them past its end.
        int letters = Math.Clamp(currentCharIndex + 1 - _charStartIndex, 0, _fullText.Length);
        if (letters == _lettersShown)
            return;
        _lettersShown = letters;
        _textDisplay.SetText(_fullText[..letters]);
    }

    public override void Dispose() => _textDisplay.Dispose();
}

internal sealed class IconChatWindowColumn : ChatWindowColumn
{
    private const int SIZE = 12, COLUMNS = 13, ROWS = 4;
    private const string ICON_IDENTIFIERS = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";

    private readonly int _charIndex;
    private readonly Sprite _icon;

    public IconChatWindowColumn(int x, int y, int z, int charIndex, char iconIdentifier, SystemColor color)
    {
        _charIndex = charIndex;
        // A letter that is not in the list falls back to the first glyph.
        int glyph = Math.Max(ICON_IDENTIFIERS.IndexOf(iconIdentifier), 0);
        // The rows are shifted by one: glyphs 0 to 12 come from row 3, the next 13 from row 0. "B"
        // is number 27, so it lies in column 1 and row 1, at 12, 12.
        var area = new Rect(SIZE * (glyph % COLUMNS), SIZE * ((glyph / COLUMNS + ROWS - 1) % ROWS), SIZE, SIZE);
        _icon = SpriteUtility.CreateSprite(x, y - 2, z, ResourceUtility.LoadTexture("Icons", "ChatGlyphs"), name: "Glyph", sourceRect: area);
        _icon.Material = Material.AlphaBlend;
        var tint = GameFont.GetColor(color);
        _icon.SetTint(new Color(tint.R / 2, tint.G / 2, tint.B / 2, tint.A), 1);
        _icon.Active = false;
    }

    public override int Width => SIZE;

    public override void Update(int currentCharIndex) => _icon.Active = currentCharIndex >= _charIndex;

    public override void Dispose() => _icon.Destroy();
}

internal sealed class ButtonIconChatWindowColumn : ChatWindowColumn
{
    private readonly int _charIndex;
    private readonly ButtonTooltip _buttonIcon;

    public ButtonIconChatWindowColumn(int x, int y, int z, int charIndex, GameButton button)
    {
        _charIndex = charIndex;
        _buttonIcon = new ButtonTooltip(x, y - 2, z, button, "") { Visible = false };
    }

    public override int Width => _buttonIcon.Width;

    public override void Update(int currentCharIndex) => _buttonIcon.Visible = currentCharIndex >= _charIndex;

    public override void Dispose() => _buttonIcon.Dispose();
}
