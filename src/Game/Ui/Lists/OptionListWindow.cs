/*
 * Keeps a list of options and one row for each at the same index in ListItems, paints the row
 * under the cursor in its highlight colour and passes over options that can't be selected.
 * SetOptions and Clear go through Rebuild, which makes the rows with CreateListItem and then calls
 * Select; the base class sets Index there and calls back UpdateSelectedItem to repaint. The
 * setters for single rows write to the option first and then to its row, so a row that is made
 * anew looks the same. Options are held by reference, so these setters also change the caller's
 * objects.
 */
namespace Quillmere;

/// <summary>The list that menus offer their choices in. What lies outside its area is cut off.</summary>
public class OptionListWindow<T> : ListWindow
{
    // Icons reach a little above the top of their row.
    private const int ROOM_ABOVE = 3;
    private const int SCROLLBAR_WIDTH = 16;
    private const int ARROW_WIDTH = 16, ARROW_HEIGHT = 8;

    private readonly ClipPanel _scrollListContentsPanel;
    private List<UsableOption<T>> _options = [];
    /// <summary>
    /// The row that was last painted as selected. After a change to a shorter list it can lie
    /// beyond the end, which Paint allows for.
    /// </summary>
    private int _paintedIndex;
    private Sprite? _upArrow, _downArrow;

    public OptionListWindow(int columns, int x, int y, int width, int height, int zOffset, int itemHeight = 16)
        : base(columns, x, y, width, height, zOffset, itemHeight)
    {
        _scrollListContentsPanel = FontCanvasFactory.GetScrollPanel(Z);
        // The area is moved up, not made taller: it begins 3 pixels above the first row and ends 3
        // pixels before Y + height.
        var corner = SpriteUtility.WorldPosition(x, y - ROOM_ABOVE, height);
        _scrollListContentsPanel.Area = new Rect(corner.X, corner.Y, width / SpriteUtility.PIXELS_PER_UNIT, height / SpriteUtility.PIXELS_PER_UNIT);
    }

    public IReadOnlyList<UsableOption<T>> Options => _options;

    /// <summary>For the rows that are made from now on.</summary>
    public GameFontType Font { get; set; } = GameFontType.ListText;

    /// <summary>In half pixels, for the rows that are made from now on.</summary>
    public int PaddingBetweenColumns { get; set; } = 8;

    /// <summary>On the edge of its area, wherever there are more rows than can be seen.</summary>
    public bool HasArrows
    {
        init
        {
            if (!value)
                return;
            // With Y 100 and Height 80 the arrows stand at 89 and 177, just outside the clipped
            // area.
            _upArrow = Arrow("Up Arrow", Y - ROOM_ABOVE - ARROW_HEIGHT, sheetY: 64);
            _downArrow = Arrow("Down Arrow", Y - ROOM_ABOVE + Height, sheetY: 56);
        }
    }

    public override bool Visible
    {
        get => base.Visible;
        set
        {
            // The base value has to be set first, because UpdateArrows reads Visible.
            base.Visible = value;
            UpdateArrows();
        }
    }

    public int SelectedIndex => Index;

    /// <summary>None in an empty list and on what can't be selected.</summary>
    public UsableOption<T>? SelectedOption => Index < _options.Count && !_options[Index].Unselectable ? _options[Index] : null;

    public string SelectedText => SelectedOption?.Text ?? "";

    public T? SelectedValue => SelectedOption is { } option ? option.Value : default;

    public override void Update()
    {
        int before = Index;
        base.Update();
        // The base class has moved the cursor by one step only. If that ends on an unselectable
        // option, the search goes on in the direction of the button that is still reported. While
        // a scroll runs the index doesn't change, so nothing happens here.
        if (Index == before || !_options[Index].Unselectable)
            return;
        if (GameInput.Instance.IsTriggeredOrRepeated(GameButton.Down))
            SelectFirstUsableOption(1);
        else if (GameInput.Instance.IsTriggeredOrRepeated(GameButton.Up))
            SelectFirstUsableOption(-1);
    }

    public void SetOptions(IEnumerable<UsableOption<T>> options, int startingIndex = 0)
    {
        _options = [.. options];
        // Select moves the first row only as far as it must, so the old place has to be forgotten
        // first. With one column, three visible rows and a start at 5, it ends at 3.
        FirstIndexShown = 0;
        Rebuild(startingIndex);
        if (_options.Count > 0 && _options[Index].Unselectable)
            SelectFirstUsableOption(1);
    }

    /// <summary>Without a sound.</summary>
    public void SetSelectedIndex(int index) => Select(index, noScroll: true);

    /// <summary>Makes all rows anew.</summary>
    public void RefreshCurrentSelection() => Rebuild(Index);

    public void OverwriteOption(int index, UsableOption<T> newOption)
    {
        _options[index] = newOption;
        ListItems[index].Dispose();
        ListItems.RemoveAt(index);
        AddItem(index);
        // The new row comes in its plain colour and needs the highlight again if the cursor is on
        // it.
        Paint(index);
    }

    public void SetOptionHighlightColor(int optionIndex, SystemColor color)
    {
        _options[optionIndex].HighlightedColor = color;
        Paint(optionIndex);
    }

    public void SetOptionTextColor(int optionIndex, SystemColor color)
    {
        _options[optionIndex].Color = GameFont.GetColor(color);
        Paint(optionIndex);
    }

    /// <summary>A new colour and new numbers for one row. An empty text leaves its number as it is.</summary>
    public void SetOptionProperties(int optionIndex, SystemColor color, params ReadOnlySpan<string> quantities)
    {
        for (int column = 0; column < quantities.Length; column++)
            if (quantities[column].Length > 0)
                SetQuantity(optionIndex, column, quantities[column]);
        SetOptionTextColor(optionIndex, color);
    }

    /// <summary>The selected row shows another second number. Its option keeps the old one.</summary>
    public void SetSelectedItemQuantity2Text(string text)
    {
        // An option with quantities gets an IconTextBlock from CreateListItem, which the cast
        // relies on. A rebuilt row shows the option's own number again.
        if (SelectedOption is { Quantities.Length: > 1 })
            ((IconTextBlock)ListItems[Index]).SetQuantityText(1, text);
    }

    /// <summary>What the selected row looks like without the cursor.</summary>
    public void SetSelectedOptionDefaultColor(SystemColor color)
    {
        if (SelectedOption != null)
            SetOptionTextColor(Index, color);
    }

    public void Clear() => SetOptions([]);

    public override void Dispose()
    {
        // The rows go before the panel that they were made in.
        base.Dispose();
        FontCanvasFactory.ReleaseScrollPanel(_scrollListContentsPanel);
        _upArrow?.Destroy();
        _downArrow?.Destroy();
    }

    protected virtual IListItemDisplay CreateListItem(int index)
    {
        var option = _options[index];
        int column = index % Columns;
        // The scrollbar's room comes off before the width is shared out. With Width 200, two
        // columns and a padding of 8, the second column begins at X + 92 + 4.
        int x = X + column * ((Width - SCROLLBAR_WIDTH) / Columns) + column * PaddingBetweenColumns / 2;
        return option.Icon == null && option.Quantities.Length == 0
            ? new TextBlock(x, TopOf(index), Z + 1, option.Text, option.Color, Font, parent: _scrollListContentsPanel)
            : new IconTextBlock(x, TopOf(index), Z + 1, option.Text, option.Color, Font, option.Icon,
                listItemParent: _scrollListContentsPanel, quantities: option.Quantities);
    }

    protected override void UpdateSelectedItem()
    {
        // Index already has its new value here, so the row that the cursor left gets its own
        // colour back.
        Paint(_paintedIndex);
        _paintedIndex = Index;
        Paint(Index);
        UpdateArrows();
    }

    private Sprite Arrow(string name, int y, int sheetY) =>
        SpriteUtility.CreateSprite(X + (Width - ARROW_WIDTH) / 2, y, Z + 2, ResourceUtility.LoadTexture("System", "system3"),
            name: name, sourceRect: new Rect(40, sheetY, ARROW_WIDTH, ARROW_HEIGHT));

    private void UpdateArrows()
    {
        _upArrow?.Active = Visible && GoesOnAbove;
        _downArrow?.Active = Visible && GoesOnBelow;
    }

    private void Rebuild(int selectedIndex)
    {
        // AddItem inserts at the option's index, which works only if the list starts empty and is
        // filled in order.
        DisposeItems();
        for (int i = 0; i < _options.Count; i++)
            AddItem(i);
        // The inner Max keeps the upper bound at 0 for an empty list, as Clamp throws when it is
        // below the lower one. Index 5 with three options becomes 2. Select also moves the rows,
        // which were made at the old scroll position, to their places.
        Select(Math.Clamp(selectedIndex, 0, Math.Max(_options.Count - 1, 0)), noScroll: true);
    }

    private void AddItem(int index)
    {
        var item = CreateListItem(index);
        // The Visible setter reaches only rows that exist at that time, so a later one has to take
        // the value over.
        item.Visible = Visible;
        ListItems.Insert(index, item);
    }

    private void Paint(int index)
    {
        // True for the old painted index after the list has shrunk, and for index 0 in an empty
        // list.
        if (index >= ListItems.Count)
            return;
        bool isSelected = index == Index && Active;
        ListItems[index].SetColor(isSelected ? GameFont.GetColor(_options[index].HighlightedColor) : _options[index].Color);
    }

    private void SetQuantity(int index, int column, string text)
    {
        // The option's array is written as well, so that the number outlasts a rebuild of the
        // rows.
        _options[index].Quantities[column] = _options[index].Quantities[column] with { Text = text };
        ((IconTextBlock)ListItems[index]).SetQuantityText(column, text);
    }

    /// <param name="step">1 looks downwards and then from the top, -1 upwards and then from the bottom.</param>
    private void SelectFirstUsableOption(int step)
    {
        int count = _options.Count;
        // Starts beside the cursor and ends before coming round to it, so the cursor stays put if
        // no other option is usable. An empty list never reaches the remainder.
        for (int i = 1; i < count; i++)
        {
            // Adding count keeps the remainder from going negative: with 5 options, the cursor at
            // 1 and step -1, the third try is (1 - 3 + 5) % 5 = 3.
            int index = (Index + step * i + count) % count;
            if (_options[index].Unselectable)
                continue;
            MoveIndex(index - Index, noScroll: true);
            return;
        }
    }
}
