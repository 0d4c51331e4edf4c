namespace Quillmere;

/// <summary>A page of the settings: rows of a label and something to change, one of which is selected.</summary>
public sealed class SettingsPage(string title) : IDisposable
{
    private const int LABEL_X = 8, Z = (int)ZLayer.Menus + 5;

    private readonly List<ControlMenuRow> _rows = [];
    private readonly List<Action> _followers = [];
    private int _rowIndex;

    public string Title { get; } = title;

    /// <summary>Whenever it is shown or hidden, the page goes back to its first row.</summary>
    public bool Visible
    {
        set
        {
            foreach (var row in _rows)
                foreach (var element in row.Content)
                {
                    element.Active = false;
                    element.Visible = value;
                }
            _rowIndex = 0;
        }
    }

    /// <param name="x">Where the selector stands.</param>
    /// <param name="options">Left steps forward through them.</param>
    /// <param name="onChanged">Gets the player's choice.</param>
    public SideScrollSelector<T> AddSelector<T>(int y, string label, int x, (T Value, string Text)[] options, T value, Action<T> onChanged)
    {
        SideScrollSelector<T> selector = null!;
        selector = new SideScrollSelector<T>(x, y - 1, Z, options.Select(static option => new UsableOption<T>(option.Value, text: option.Text)),
            GameFont.GetColor(SystemColor.ColorDefault), onValueChanged: () => onChanged(selector.SelectedValue));
        selector.SetSelectedValue(value);
        Add(new SelectableTextBlock(LABEL_X, y, Z, label, GameFont.GetColor(SystemColor.ColorCritical)), selector);
        return selector;
    }

    public Checkbox AddCheckbox(int y, string label, int labelWidth, bool value, Action<bool>? onChanged = null)
    {
        var box = new Checkbox(LABEL_X, y, value, label, labelWidth);
        if (onChanged != null)
            box.OnChanged = () => onChanged(box.Value);
        Add(box);
        return box;
    }

    public void AddSlider(int y, string label, int labelWidth, int min, int max, int value, Action<int> set, string minLabel = "", string maxLabel = "")
    {
        var slider = new Slider(LABEL_X, y, min, max, value, label, labelWidth, minLabel, maxLabel, showValueAsMaxLabel: maxLabel.Length == 0);
        Add(slider);
        Follow(() => set(slider.Value));
    }

    /// <summary>A text that does something.</summary>
    public void AddButton(int x, int y, string text, Action choose)
    {
        Add(new SelectableTextBlock(x, y, Z, text, GameFont.GetColor(SystemColor.ColorDefault)));
        _rows[^1].Columns.Add(new ListColumn { InputHandler = choose });
    }

    /// <summary>A text in the last row.</summary>
    /// <param name="isName">It is the same in every language.</param>
    public TextBlock AddNote(int x, int y, string text, bool isName = false)
    {
        var note = new TextBlock(x, y, Z, text, doNotLocalize: isName);
        _rows[^1].Content.Add(note);
        return note;
    }

    public void Add(params IUIElement[] content) => _rows.Add(new ControlMenuRow { Content = [.. content] });

    /// <summary>Copies a control into its setting on every update.</summary>
    public void Follow(Action copy) => _followers.Add(copy);

    public void CopySettings()
    {
        foreach (var copy in _followers)
            copy();
    }

    /// <returns>False beyond either end.</returns>
    public bool Move(int step)
    {
        if (_rowIndex + step < 0 || _rowIndex + step >= _rows.Count)
            return false;
        _rowIndex += step;
        return true;
    }

    /// <summary>What Action does in the selected row, besides what its control does itself.</summary>
    public void Choose()
    {
        foreach (var column in _rows[_rowIndex].Columns)
            column.InputHandler?.Invoke();
    }

    /// <summary>The controls of the selected row listen to the player.</summary>
    public void UpdateRows()
    {
        for (int i = 0; i < _rows.Count; i++)
            _rows[i].Update(isSelected: i == _rowIndex);
    }

    /// <summary>Shows what is selected, in the colour that the player has chosen for it.</summary>
    public void RefreshHighlight()
    {
        foreach (var element in _rows[_rowIndex].Content)
        {
            element.Active = false;
            element.Active = true;
        }
    }

    public void Dispose()
    {
        foreach (var row in _rows)
            foreach (var element in row.Content)
                element.Dispose();
    }
}
