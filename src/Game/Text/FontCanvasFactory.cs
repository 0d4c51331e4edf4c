namespace Quillmere;

/// <summary>
/// Lends labels and clipping panels to texts and lists. Menus take and return hundreds of them, so they are kept and
/// lent again. Every borrower returns what it took, once, and forgets it.
/// </summary>
public static class FontCanvasFactory
{
    private static readonly Dictionary<Label, GameFontType> _fontsInUse = [];
    private static readonly Stack<Label> _freeFonts = [];
    private static readonly HashSet<ClipPanel> _scrollPanelsInUse = [];
    private static readonly Stack<ClipPanel> _freeScrollPanels = [];

    private static Node? _canvas;

    /// <summary>A label that is gone: whatever is done to it shows nothing.</summary>
    public static Label Nowhere { get; } = Destroyed();

    /// <summary>Holds all texts that have no other place.</summary>
    public static Node Canvas => _canvas ??= World.Find("Canvas UI") ?? new Node("Canvas UI");

    /// <summary>A label in the lettering of the current language. It still shows the text of its last borrower.</summary>
    public static Label GetFontCanvas(GameFontType fontType, Node? parent = null)
    {
        if (!_freeFonts.TryPop(out var label))
            label = new Label("Text");
        label.SetParent(parent ?? Canvas, keepWorldPlacement: false);
        label.LocalScale = Vector3.One;
        label.Active = true;
        _fontsInUse[label] = fontType;
        SetFontSettings(label, GameFont.FontsOf(CustomSettings.Language)[fontType]);
        return label;
    }

    public static void ReleaseFontCanvas(Label label)
    {
        if (!_fontsInUse.Remove(label) || !label.Exists)
            return;
        label.SetParent(Canvas, keepWorldPlacement: false);
        label.Active = false;
        _freeFonts.Push(label);
    }

    /// <summary>Puts every lent label into the lettering of the current language.</summary>
    public static void RefreshFonts()
    {
        if (_fontsInUse.Count == 0)
            return;
        var fonts = GameFont.FontsOf(CustomSettings.Language);
        foreach (var (label, fontType) in _fontsInUse)
            SetFontSettings(label, fonts[fontType]);
    }

    /// <summary>A panel that cuts off what hangs under it at the edges of its area.</summary>
    /// <param name="z">The sorting order of everything in it.</param>
    public static ClipPanel GetScrollPanel(int z)
    {
        if (!_freeScrollPanels.TryPop(out var panel))
            panel = new ClipPanel("Panel", Canvas);
        panel.Order = z;
        panel.Active = true;
        _scrollPanelsInUse.Add(panel);
        return panel;
    }

    public static void ReleaseScrollPanel(ClipPanel panel)
    {
        if (!_scrollPanelsInUse.Remove(panel) || !panel.Exists)
            return;
        panel.Active = false;
        _freeScrollPanels.Push(panel);
    }

    public static void SetFontSettings(Label label, FontSettings fontSettings)
    {
        label.Font = fontSettings.Font;
        label.Size = fontSettings.FontSize;
        label.Outline = fontSettings.Outline;
        label.RoomAbove = fontSettings.RoomAbove;
    }

    private static Label Destroyed()
    {
        var label = new Label();
        label.Destroy();
        return label;
    }

    internal static void StartOver()
    {
        _fontsInUse.Clear();
        _freeFonts.Clear();
        _scrollPanelsInUse.Clear();
        _freeScrollPanels.Clear();
        _canvas = null;
    }
}
