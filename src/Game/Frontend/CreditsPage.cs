/*
 * Shows one page of credit text and fades it in and out. The constructor creates the sections,
 * lays out each column once and starts a fade from clear to black; afterwards only the opacity
 * changes. Update and FadeOut both end in UpdateOpacity, which carries the alpha of the one colour
 * adjuster to the header, the backdrop and the sections. When a fade has ended at zero the page
 * disposes itself, and its owner learns of that through Disposed.
 */
namespace Quillmere;

/// <summary>Names in one or more columns, in the middle of the screen. They come and go slowly.</summary>
internal sealed class CreditsPage : Composite
{
    private const int WIDTH = 320, MIDDLE_Y = 120;
    public const int Z = (int)ZLayer.Menus - 1;

    private const int BACKDROP_Z = Z - 1;
    private const int OVERALL_HEADER_HEIGHT = 18, SPACING_AFTER_SECTION = 14;

    private readonly TextBlock? _overallHeader;
    private readonly Sprite? _backgroundAlpha;
    private readonly CreditsSection[][] _columns;
    private readonly ColorAdjuster _colorAdjuster = new() { CurrentColor = Color.Clear };

    /// <param name="centerVertically">Otherwise the columns begin at the top.</param>
    /// <param name="overallHeader">Above all columns. Empty: none.</param>
    /// <param name="showAlphaLayer">The map goes dark behind the names.</param>
    public CreditsPage(CreditsSectionViewModel[][] columns, float fadeInTime, bool centerVertically, string overallHeader, bool showAlphaLayer)
    {
        if (overallHeader.Length > 0)
            _overallHeader = Own(new TextBlock(static width => (WIDTH - width) / 2,
                0, Z, overallHeader, Color.White, GameFontType.MenuHeader));
        if (showAlphaLayer)
            _backgroundAlpha = Own(TransitionManager.CreateTransition("Backdrop", z: BACKDROP_Z));
        // At least one column is needed, or this divides by zero. Two columns are 160 wide and
        // begin at 0 and 160.
        int width = WIDTH / columns.Length;
        _columns = [.. columns.Select((sections, i) => sections.Select(section =>
            Own(new CreditsSection(section.FullWidth ? 0 : width * i, section.FullWidth ? WIDTH : width, section, onMap: !showAlphaLayer))).ToArray())];
        foreach (var column in _columns)
            Arrange(column, centerVertically);
        _colorAdjuster.SetColor(Color.Black, fadeInTime);
        UpdateOpacity();
    }

    public void Update()
    {
        if (!_colorAdjuster.IsChangingColor)
            return;
        _colorAdjuster.Update();
        UpdateOpacity();
    }

    public void FadeOut(float duration)
    {
        _colorAdjuster.SetColor(Color.Clear, duration);
        UpdateOpacity();
    }

    private void Arrange(CreditsSection[] column, bool centerVertically)
    {
        // Pinned sections keep the Y from their own constructor and take no room in the column.
        var sections = Array.FindAll(column, static section => !section.IsPinned);
        int header = _overallHeader == null ? 0 : OVERALL_HEADER_HEIGHT;
        // Two sections of height 34 without a header make 34 + 14 + 34 = 82, so they begin at 120
        // - 41 = 79 and 127.
        int height = header + sections.Sum(static section => section.Height + SPACING_AFTER_SECTION) - SPACING_AFTER_SECTION;
        int y = centerVertically ? MIDDLE_Y - height / 2 : 0;
        _overallHeader?.Y = y;
        y += header;
        foreach (var section in sections)
        {
            section.Y = y;
            y += section.Height + SPACING_AFTER_SECTION;
        }
    }

    private void UpdateOpacity()
    {
        // FadeOut may reach a page that has already disposed itself.
        if (Disposed)
            return;
        float alpha = _colorAdjuster.CurrentColor.A;
        int opacity = (int)(alpha * 255);
        // A fade-in begins at opacity 0 too, so zero ends the page only when no change is under
        // way.
        if (opacity <= 0 && !_colorAdjuster.IsChangingColor)
        {
            Dispose();
            return;
        }
        _overallHeader?.Opacity = opacity;
        _backgroundAlpha?.Color = Color.Black.WithAlpha(alpha);
        foreach (var column in _columns)
            foreach (var section in column)
                section.Opacity = opacity;
    }
}
