/*
 * Keeps explained elements in a grid of rows and columns and moves a selection through it. The
 * screen adds elements, calls Activate, and then calls Update, which reads the direction buttons
 * and closes on Cancel. Moves change the coordinates through TryMoveTo, and UpdateSelection then
 * recolours the elements and writes the texts. Elements go back to the critical colour when they
 * are left, whatever colour they had before.
 */
namespace Quillmere;

/// <summary>
/// Explains the values of a screen. While it is active, the player goes from one to the next and reads what it means.
/// The screen itself watches for <see cref="GameButton.MoreInfo"/>.
/// </summary>
public sealed class MoreInfoGrid : Composite
{
    private const int LEFT = 8;
    private const int HEIGHT = 150;
    private const int TITLE_Y = 8, DESCRIPTION_Y = 20;
    private const int OVERLAY_Z = (int)ZLayer.Menus + 100, TEXT_Z = OVERLAY_Z + 2;
    private const float DARKNESS = 0.92f;

    // By row and then by column. Both keep their places when an element goes.
    private readonly List<List<Entry?>> _grid = [];

    private readonly Sprite _moreInfoBackground;
    private readonly TextBlock _title;
    private readonly TextBlock _description;
    private readonly ButtonTooltip _closeMoreInfoTooltip;
    private readonly ButtonTooltip _activateMoreInfoTooltip;
    private int _currentXCoord, _currentYCoord;
    /// <summary>
    /// The element that is coloured as selected. It is remembered apart from the coordinates, since
    /// those have already moved on when its colour must be put back.
    /// </summary>
    private IColorableText? _previousSelection;

    /// <param name="y">The upper edge of the explanation.</param>
    /// <param name="buttonAlignment">The corner in which the player is told of it.</param>
    public MoreInfoGrid(int y = 174, HorizontalAlignment buttonAlignment = HorizontalAlignment.Right)
    {
        _moreInfoBackground = Own(TransitionManager.CreateAlphaWindow(
            GameScreen.MinPossibleScreenX, y, GameScreen.MaxPossibleWidth, HEIGHT, Color.Black.WithAlpha(DARKNESS), OVERLAY_Z));
        _title = Own(new TextBlock(LEFT, y + TITLE_Y, TEXT_Z, "", GameFont.GetColor(SystemColor.ColorCritical)));
        _description = Own(new TextBlock(LEFT, y + DESCRIPTION_Y, TEXT_Z, ""));
        _closeMoreInfoTooltip =
            Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, TEXT_Z, GameButton.Cancel, ButtonTooltipText.Cancel));
        _activateMoreInfoTooltip =
            Own(new ButtonTooltip(buttonAlignment, VerticalAlignment.Bottom, TEXT_Z, GameButton.MoreInfo, ButtonTooltipText.MoreInformation));
        Show(explanation: false);
    }

    public bool Active { get; private set; }

    public IColorableText? SelectedElement => At(_currentXCoord, _currentYCoord)?.Element;

    public string SelectedElementTitle => At(_currentXCoord, _currentYCoord)?.Title ?? "";

    public string SelectedElementDescription => At(_currentXCoord, _currentYCoord)?.Description ?? "";

    public void AddElement(int x, int y, IColorableText element, string title, string description)
    {
        // Rows and places are added up to the one asked for: in an empty grid, x = 2 and y = 1
        // make an empty row 0 and a row 1 with three places. An element added at a taken place
        // replaces the one there.
        while (_grid.Count <= y)
            _grid.Add([]);
        while (_grid[y].Count <= x)
            _grid[y].Add(null);
        _grid[y][x] = new Entry(element, title, description);
    }

    public void RemoveElement(IColorableText element)
    {
        // Forgotten here so that the next move doesn't recolour an element that has left the grid.
        if (_previousSelection == element)
            _previousSelection = null;
        foreach (var row in _grid)
        {
            int place = row.FindIndex(entry => entry?.Element == element);
            if (place < 0)
                continue;
            row[place] = null;
            return;
        }
    }

    public void Activate()
    {
        Active = true;
        ResetSelection();
        UpdateSelection();
        Show(explanation: true);
    }

    public void Deactivate()
    {
        Active = false;
        SelectedElement?.SetColor(GameFont.GetColor(SystemColor.ColorCritical));
        Show(explanation: false);
    }

    public void Update()
    {
        if (!Active)
            return;
        if (GameInput.Instance.IsTriggered(GameButton.Cancel))
        {
            Deactivate();
            // The press that closes the explanation must not also move the selection.
            return;
        }
        var input = GameInput.Instance;
        // One direction counts per call, in the order up, down, left, right. When up is pressed
        // and leads nowhere, the others aren't tried.
        bool moved = input.IsTriggeredOrRepeated(GameButton.Up) ? MoveUp()
            : input.IsTriggeredOrRepeated(GameButton.Down) ? MoveDown()
            : input.IsTriggeredOrRepeated(GameButton.Left) ? MoveSideways(-1)
            : input.IsTriggeredOrRepeated(GameButton.Right) && MoveSideways(1);
        if (moved)
            UpdateSelection();
    }

    private void Show(bool explanation)
    {
        _moreInfoBackground.Active = explanation;
        _title.Visible = explanation;
        _description.Visible = explanation;
        _closeMoreInfoTooltip.Visible = explanation;
        _activateMoreInfoTooltip.Visible = !explanation;
    }

    private void ResetSelection()
    {
        // Starts at the first filled place of the first row that has one. The grid must hold an
        // element by then: FindIndex gives -1 when it finds none, and that is no valid index.
        _currentYCoord = _grid.FindIndex(static row => row.Exists(static entry => entry != null));
        _currentXCoord = _grid[_currentYCoord].FindIndex(static entry => entry != null);
    }

    private void UpdateSelection()
    {
        // The old element is reset before the new one is coloured, so an element that is selected
        // again ends up highlighted.
        _previousSelection?.SetColor(GameFont.GetColor(SystemColor.ColorCritical));
        _previousSelection = SelectedElement;
        _previousSelection?.SetColor(GameFont.GetColor(SystemColor.Highlight));
        _title.SetText(SelectedElementTitle);
        _description.SetText(SelectedElementDescription);
    }

    private bool MoveUp()
    {
        // Stays in the same column and passes over empty places and rows too short to reach it.
        for (int y = _currentYCoord - 1; y >= 0; y--)
            if (TryMoveTo(_currentXCoord, y))
                return true;
        return false;
    }

    // Where nothing lies below, the neighbouring columns are tried, from this very row on.
    private bool MoveDown() =>
        MoveDown(_currentXCoord, _currentYCoord + 1)
        || MoveDown(_currentXCoord - 1, _currentYCoord)
        || (_currentXCoord + 1 < _grid[_currentYCoord].Count && MoveDown(_currentXCoord + 1, _currentYCoord));

    /// <summary>
    /// The starting row is tried as well, which is how a neighbouring column can be entered on the
    /// present row.
    /// </summary>
    private bool MoveDown(int x, int fromY)
    {
        for (int y = fromY; y < _grid.Count; y++)
            if (TryMoveTo(x, y))
                return true;
        return false;
    }

    // One empty place is jumped. Then the rows below are tried, and after the last one those from the second on: the
    // first one is not reached sideways.
    private bool MoveSideways(int direction)
    {
        int y = _currentYCoord;
        // The number of rows bounds the search, so it ends even when nothing lies to that side.
        for (int visited = 0; visited < _grid.Count; visited++)
        {
            // Going right from column 1, column 2 is tried and then column 3 before the row is
            // given up.
            if (TryMoveTo(_currentXCoord + direction, y) || TryMoveTo(_currentXCoord + 2 * direction, y))
                return true;
            // With four rows and a start in row 2, the order is 2, 3, 1 and 2 again.
            y = y + 1 < _grid.Count ? y + 1 : 1;
        }
        return false;
    }

    /// <summary>
    /// The coordinates change only when an element is there, so a failed search leaves the
    /// selection where it was.
    /// </summary>
    private bool TryMoveTo(int x, int y)
    {
        if (At(x, y) == null)
            return false;
        (_currentXCoord, _currentYCoord) = (x, y);
        return true;
    }

    /// <summary>
    /// Any coordinates may be asked for, even negative ones. The column is checked against its own
    /// row, since rows can differ in length.
    /// </summary>
    private Entry? At(int x, int y) => y >= 0 && y < _grid.Count && x >= 0 && x < _grid[y].Count ? _grid[y][x] : null;

    private sealed record Entry(IColorableText Element, string Title, string Description);
}
