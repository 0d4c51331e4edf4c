namespace Quillmere;

/// <summary>A window in a list of saved games: a frame, a name and whatever else there is to tell. Its list puts it in its place.</summary>
public abstract class SavedGameWindow : Composite
{
    protected const int LEFT = 8;

    private readonly TextBlock _name;
    private readonly Color _nameColor;

    /// <param name="height">The lower edge covers the upper one of the next window.</param>
    /// <param name="save">None for an empty place.</param>
    /// <param name="number">Fills the {0} of the name.</param>
    protected SavedGameWindow(int z, int height, SaveMetaData? save, string name, int? number = null, SystemColor nameColor = SystemColor.ColorDefault)
    {
        Z = z;
        Order = save?.Order ?? long.MinValue;
        var frame = Own(Window.CreateBox("", 0, 0, 320, height, (int)ZLayer.Menus));
        frame.WindowNode.SetParent(RootNode);
        _nameColor = GameFont.GetColor(nameColor);
        _name = Write(LEFT, 8, name, number?.ToString(PlayerSettings.CultureInfo));
        Highlighted = false;
    }

    /// <summary>What the window consists of hangs under this.</summary>
    public Node RootNode { get; } = new("Saved Game");

    /// <summary>From its top to that of the next one.</summary>
    public abstract int Height { get; }

    /// <summary>The newest save has the highest, and an empty place the lowest.</summary>
    public long Order { get; }

    public bool Highlighted
    {
        set => _name.SetColor(value ? GameFont.GetColor(SystemColor.Highlight) : _nameColor);
    }

    protected int Z { get; }

    public override void Dispose()
    {
        base.Dispose();
        RootNode.Destroy();
    }

    protected static string FormatElapsedTime(double seconds)
    {
        int whole = (int)seconds;
        return string.Create(PlayerSettings.CultureInfo, $"{whole / 3600:00}:{whole / 60 % 60:00}:{whole % 60:00}");
    }

    /// <param name="parameter">Fills the {0}.</param>
    protected TextBlock Write(int x, int y, string text, string? parameter = null) => Write(_ => x, y, text, parameter);

    protected TextBlock Write(Func<int, int> x, int y, string text, string? parameter = null)
    {
        var block = Own(new TextBlock(x, y, Z, "", parent: RootNode));
        block.SetText(text, parameter == null ? [] : [parameter]);
        return block;
    }
}
