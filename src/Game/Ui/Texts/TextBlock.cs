namespace Quillmere;

/// <summary>
/// One line of text with a hard black shadow, placed in virtual pixels. It keeps the source text and shows its
/// translation, so that every live text follows a change of language.
/// </summary>
public class TextBlock : IListItemDisplay
{
    /// <summary>Japanese lines begin this much higher, for their letters have room above them. <see cref="GameFont"/> sees to that.</summary>
    internal const int JAPANESE_PADDING = -2;

    private static readonly List<TextBlock> _instances = [];

    private readonly Func<int, int> _x;
    private string _rawText = "";
    private string[]? _rawTextParameters;
    private float _y;
    private int _z;
    private bool _disabled;
    private int _opacity = 255;

    public TextBlock(int x, int y, int z, string? text, Color? color = null, GameFontType font = GameFontType.MenuText,
        bool noTextShadow = false, Node? parent = null, bool doNotLocalize = false)
        : this(_ => x, y, z, text, color, font, noTextShadow, parent, doNotLocalize)
    {
    }

    /// <param name="x">Gives the left edge for the width of what is shown, for texts that stand right or in the middle.</param>
    /// <param name="color">The ordinary colour of texts when left out.</param>
    /// <param name="parent">What the text hangs under: a clipping panel, or a picture that it moves with.</param>
    /// <param name="doNotLocalize">Shows the text as it is.</param>
    public TextBlock(Func<int, int> x, int y, int z, string? text, Color? color = null, GameFontType font = GameFontType.MenuText,
        bool noTextShadow = false, Node? parent = null, bool doNotLocalize = false)
    {
        _instances.Add(this);
        _x = x;
        _y = y;
        DefaultColor = color ?? GameFont.GetColor(SystemColor.ColorDefault);
        GameFontType = font;
        DoNotLocalize = doNotLocalize;
        // The shadow first: in a panel what was attached later lies on top.
        TextShadow = noTextShadow ? null : FontCanvasFactory.GetFontCanvas(font, parent);
        TextElement = FontCanvasFactory.GetFontCanvas(font, parent);
        Z = z;
        SetText(text, DefaultColor);
    }

    public GameFontType GameFontType { get; }

    public bool DoNotLocalize { get; set; }

    public Node TextNode => TextElement;

    public Node? TextShadowNode => TextShadow;

    public bool Disposed { get; private set; }

    /// <summary>Means nothing to a plain text.</summary>
    public virtual bool Active { get; set; }

    public virtual bool Visible
    {
        get => TextElement.Active;
        set
        {
            TextElement.Active = value;
            TextShadow?.Active = value;
        }
    }

    /// <summary>Greyed out. Afterwards the text has the colour that it was made with.</summary>
    public virtual bool Disabled
    {
        get => _disabled;
        set
        {
            _disabled = value;
            SetColor(value ? GameFont.GetColor(SystemColor.ColorDisabled) : DefaultColor);
        }
    }

    /// <summary>From 0 to 255, until the next colour is set.</summary>
    public virtual int Opacity
    {
        get => _opacity;
        set
        {
            _opacity = value;
            Paint(TextElement.Color.WithAlpha(value / 255f));
        }
    }

    /// <summary>The left edge, in virtual pixels.</summary>
    public int X => _x(TextWidth);

    /// <summary>The top edge.</summary>
    public float Y
    {
        get => _y;
        set
        {
            _y = value;
            UpdatePosition();
        }
    }

    /// <summary>The sorting order; the shadow lies one below.</summary>
    public int Z
    {
        get => _z;
        set
        {
            _z = value;
            TextElement.Order = value;
            TextShadow?.Order = value - 1;
        }
    }

    public Color Color { get; private set; }

    /// <summary>The colour that it was made with.</summary>
    protected Color DefaultColor { get; }

    /// <summary>In virtual pixels.</summary>
    public int TextWidth { get; private set; }

    public virtual int TextHeight => 0;

    protected int HorizontalPadding { get; set; }

    protected int VerticalPadding { get; set; }

    /// <summary>What is shown: the translation, with its parameters.</summary>
    protected string Text { get; private set; } = "";

    protected Label TextElement { get; private set; }

    protected Label? TextShadow { get; private set; }

    /// <summary>The left edge of a text in the middle of the screen.</summary>
    public static int Centred(int width) => GameScreen.MiddleX - width / 2;

    /// <summary>Puts all texts into the current language: first every text and width, then the places that hang on them.</summary>
    public static void RefreshAllText()
    {
        FontCanvasFactory.RefreshFonts();
        foreach (var block in _instances)
            block.RefreshText();
        foreach (var block in _instances)
            block.UpdatePosition();
    }

    public virtual void SetText(string? text, params string[]? parameters) => SetText(text, Color, parameters);

    public virtual void SetText(string? text, SystemColor color, params string[]? parameters) => SetText(text, GameFont.GetColor(color), parameters);

    public virtual void SetText(string? text, Color color, params string[]? parameters)
    {
        SetColor(color);
        _rawText = text ?? "";
        _rawTextParameters = parameters;
        RefreshText();
        UpdatePosition();
    }

    public virtual void SetColor(Color color)
    {
        Color = color;
        Paint(color);
    }

    /// <summary>Shows this text in the lettering of one language, whichever the game has, until the language changes.</summary>
    public void ForceLanguage(Language language)
    {
        var settings = GameFont.FontsOf(language)[GameFontType];
        FontCanvasFactory.SetFontSettings(TextElement, settings);
        if (TextShadow != null)
            FontCanvasFactory.SetFontSettings(TextShadow, settings);
    }

    public virtual void Update() { }

    /// <summary>Gives the labels back. Someone else has them soon, so nothing that is done to this text reaches them any more.</summary>
    public virtual void Dispose()
    {
        if (Disposed)
            return;
        Disposed = true;
        _instances.Remove(this);
        FontCanvasFactory.ReleaseFontCanvas(TextElement);
        if (TextShadow != null)
            FontCanvasFactory.ReleaseFontCanvas(TextShadow);
        TextElement = FontCanvasFactory.Nowhere;
        TextShadow = null;
    }

    internal static void StartOver() => _instances.Clear();

    protected virtual void RefreshText()
    {
        VerticalPadding = CustomSettings.Language == Language.Japanese ? JAPANESE_PADDING : 0;
        Text = DoNotLocalize ? _rawText : Localization.Localize(_rawText, _rawTextParameters);
        TextWidth = GameFont.MeasureStringWidth(Text, GameFontType, false);
        TextElement.Text = Text;
        TextShadow?.Text = Text;
    }

    protected virtual void UpdatePosition()
    {
        float x = X + HorizontalPadding, y = _y + VerticalPadding;
        TextElement.Position = SpriteUtility.WorldPosition(x, y);
        TextShadow?.Position = SpriteUtility.WorldPosition(x + 1, y + 1);
    }

    private void Paint(Color color)
    {
        TextElement.Color = color;
        TextShadow?.Color = Color.Black.WithAlpha(color.A);
    }
}
