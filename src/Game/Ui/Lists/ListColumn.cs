namespace Quillmere;

/// <summary>What one column of a row means to the menu that it is in.</summary>
public sealed class ListColumn
{
    public bool Disabled { get; set; }

    public Action? OnSelected { get; set; }

    public Action? OnDeselected { get; set; }

    /// <summary>In virtual pixels.</summary>
    public Rect CursorBounds { get; set; }

    public string HelpText { get; set; } = "";

    /// <summary>What Action does here.</summary>
    public Action? InputHandler { get; set; }
}
