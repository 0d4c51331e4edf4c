/*
 * Turns the words of one section into text blocks and places them. Left finds the horizontal place
 * of a text from its width and the section's alignment, while setting Y moves the header and all
 * rows together. The constructor sets a first Y, which sections in a corner keep and which
 * CreditsPage replaces for the others.
 */
namespace Quillmere;

/// <summary>A heading with names below it.</summary>
internal sealed class CreditsSection : Composite
{
    public const int ROW_HEIGHT = 16;

    private const int SPACING_AFTER_HEADER = 2, MARGIN = 4;

    private readonly CreditsSectionViewModel _content;
    private readonly int _middle;
    private readonly TextBlock? _header;
    private readonly TextBlock[] _lines;

    /// <param name="x">Of its column.</param>
    /// <param name="onMap">The letters need an edge to stand out.</param>
    public CreditsSection(int x, int width, CreditsSectionViewModel content, bool onMap)
    {
        // Left reads the content and the middle, so both are set before any text is created.
        _content = content;
        _middle = x + width / 2;
        var (headings, names) = onMap ? (GameFontType.TitleScreen, GameFontType.TitleScreen) : (GameFontType.MenuHeader, NameFont);
        if (content.Header.Length > 0)
            _header = CreateText(content.Header, headings);
        _lines = [.. content.Lines.Select((line, i) => CreateText(line, i == 0 && content.OpensWithAHeading ? headings : names))];
        // The setter walks through _lines, so this comes after they are made. Two rows of 16 at
        // the bottom right begin 36 above the lower edge.
        Y = content.Alignment == CreditsAlignment.BottomRight ? GameScreen.Height - MARGIN - content.RowHeight * _lines.Length : MARGIN;
    }

    /// <summary>It stands in a corner and not among the others.</summary>
    public bool IsPinned => _content.Alignment != CreditsAlignment.None;

    /// <summary>
    /// A header and three rows of 16 make 16 + 2 + 48 = 66.
    /// </summary>
    public int Height => HeaderHeight + _content.RowHeight * _lines.Length;

    public int Y
    {
        set
        {
            _header?.Y = value;
            for (int i = 0; i < _lines.Length; i++)
                _lines[i].Y = value + HeaderHeight + _content.RowHeight * i;
        }
    }

    /// <summary>From 0 to 255.</summary>
    public int Opacity
    {
        set
        {
            _header?.Opacity = value;
            foreach (var line in _lines)
                line.Opacity = value;
        }
    }

    /// <summary>Japanese talk is larger than a heading.</summary>
    private static GameFontType NameFont => CustomSettings.Language == Language.Japanese ? GameFontType.MenuText : GameFontType.ChatText;

    private int HeaderHeight => _header == null ? 0 : _content.RowHeight + SPACING_AFTER_HEADER;

    private TextBlock CreateText(string text, GameFontType font) => Own(new TextBlock(Left, 0, CreditsPage.Z, text, Color.White, font));

    /// <summary>
    /// A centred text too wide for its place would begin left of the screen, so it is held at the
    /// margin and runs over to the right.
    /// </summary>
    private int Left(int width) => _content.Alignment switch
    {
        CreditsAlignment.UpperLeft => GameScreen.MinScreenX + MARGIN,
        CreditsAlignment.BottomRight => GameScreen.MaxScreenX - width - MARGIN,
        _ => Math.Max(_middle - width / 2, GameScreen.MinScreenX + MARGIN),
    };
}
