/*
 * Shows the options as a column of words with a feather beside the selected one. FadeIn brings up
 * the words alike while the feather is still clear. After that the owner calls Highlight on each
 * update, which colours the selected word and moves the feather to it. Move and Choose work on
 * SelectedIndex, which counts in _words and _actions alike.
 */
namespace Quillmere;

/// <summary>The words at the foot of the title. What each does is its owner's business.</summary>
internal sealed class TitleMenu : Composite
{
    private const int Z = (int)ZLayer.Menus + 140;
    private const int FEATHER_X = 104, FEATHER_BELOW = 1;

    internal static readonly Color UNSELECTED = Color.FromBytes(240, 200, 140);

    private readonly ColorChangingText[] _words;
    private readonly Action[] _actions;
    private readonly Sprite _feather;
    private readonly int _y, _rowHeight;

    /// <param name="y">Of the first word.</param>
    public TitleMenu(int y, int rowHeight, IReadOnlyList<(string Text, Action Choose)> options)
    {
        (_y, _rowHeight) = (y, rowHeight);
        _feather = Own(new Sprite("Feather", null, ResourceUtility.LoadTexture("Title", "Feather")?.Whole) { Order = Z, Color = Color.Clear });
        _actions = [.. options.Select(static option => option.Choose)];
        _words = [.. options.Select((option, row) => Own(new ColorChangingText(
            TextBlock.Centred, y + rowHeight * row, Z, GameFontType.TitleScreen, option.Text, UNSELECTED.WithAlpha(0), noTextShadow: true)))];
    }

    public int SelectedIndex { get; set; }

    /// <summary>Nothing is selected yet.</summary>
    public void FadeIn(float opacity)
    {
        foreach (var word in _words)
            word.SetColor(UNSELECTED.WithAlpha(opacity));
    }

    public void Highlight(Color color)
    {
        _words[SelectedIndex].SetColor(color);
        _feather.Color = Color.White;
        // For the third word of a menu at 173 with rows of 13, the feather's y is 173 + 26 + 1 =
        // 200.
        _feather.Position = SpriteUtility.WorldPosition(FEATHER_X, _y + _rowHeight * SelectedIndex + FEATHER_BELOW, _feather.Cell?.Height ?? 0);
    }

    /// <summary>Goes round at the ends.</summary>
    public void Move(int step)
    {
        // Only the old word is coloured here; the new one waits for the next Highlight.
        _words[SelectedIndex].SetColor(UNSELECTED);
        // Adding the length keeps the remainder from going negative: up from 0 among four words
        // gives (0 - 1 + 4) % 4 = 3.
        SelectedIndex = (SelectedIndex + step + _words.Length) % _words.Length;
        SoundEffects.PlayCursor();
    }

    public void Choose() => _actions[SelectedIndex]();

    public void Update()
    {
        foreach (var word in _words)
            word.Update();
    }
}
