namespace Quillmere;

/// <summary>What one column of a row means to the menu that it is in.</summary>
public sealed class ListColumn
{
    public bool Disabled { get; set; }

    /// <summary>What Action does here.</summary>
    public Action? InputHandler { get; set; }
}
