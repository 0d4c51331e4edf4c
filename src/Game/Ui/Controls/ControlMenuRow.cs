namespace Quillmere;

/// <summary>A row of controls side by side, in columns that the cursor moves between.</summary>
public sealed class ControlMenuRow
{
    public List<IUIElement> Content { get; set; } = [];

    public List<ListColumn> Columns { get; set; } = [];

    /// <param name="isSelected">Only then do its controls listen to the player.</param>
    public void Update(bool isSelected)
    {
        foreach (var element in Content)
            element.Active = isSelected;
        foreach (var element in Content)
            element.Update();
    }

    public string GetHelpText(int currentColumnIndex) => currentColumnIndex < Columns.Count ? Columns[currentColumnIndex].HelpText : "";

    public Rect? GetCursorBounds(int currentColumnIndex) => currentColumnIndex < Columns.Count ? Columns[currentColumnIndex].CursorBounds : null;
}
