/*
 * Stacks windows of equal height under one node and moves that node to scroll, while black bars
 * hide what lies outside the page. Move and the constructor both go through UpdateIndex, which
 * keeps selection, highlight, top row, arrows and cursor in step. The owner has to call Update
 * each frame and look at IsScrolling before it acts on SelectedSaveFile. Dispose also releases the
 * windows that were handed in.
 */
namespace Quillmere;

/// <summary>Saved games one below the other, three at a time between two black bars.</summary>
public sealed class SaveWindowList<T> : IDisposable where T : SavedGameWindow
{
    private const int PAGE_SIZE = 3;
    private const float SCROLL_INTERVAL = 0.1f;
    private const float TIME_PER_DOWN_ARROW_FRAME = 0.4f;
    /// <summary>
    /// Three save windows just fill the gap: the third begins at 15 + 2 * 69 = 153 and, being 71
    /// high, ends at 224.
    /// </summary>
    private const int TOP = 15, BOTTOM = 224;
    private const int ARROW_X = 152, UP_ARROW_Y = 3, DOWN_ARROW_Y = 228, ARROW_HEIGHT = 8;

    private readonly List<T> _saveFileList;
    private readonly int _saveWindowHeight;
    private readonly Node _root = new("Save List");
    private readonly Node _listParent;
    private readonly Sprite _upArrowSprite, _downArrowSprite;
    private readonly HighlightCursor _cursor;
    private readonly PositionAdjuster _listPositionAdjuster = new();
    private int _currentTopIndex;
    private int _selectedSaveFileIndex;
    private float _timeUntilArrowMove = TIME_PER_DOWN_ARROW_FRAME;
    private bool _arrowsMovedInwards;

    /// <param name="windows">At least one. The list ends them.</param>
    /// <param name="first">Where the cursor begins. None: on the newest save.</param>
    public SaveWindowList(int z, List<T> windows, T? first = null)
    {
        _saveFileList = windows;
        _saveWindowHeight = windows[0].Height;
        _listParent = new Node("Save List Parent", _root);
        for (int i = 0; i < windows.Count; i++)
        {
            windows[i].RootNode.SetParent(_listParent);
            windows[i].RootNode.LocalPosition = Below(TOP + _saveWindowHeight * i);
        }
        TransitionManager.CreateAlphaWindow(0, 0, 320, TOP, Color.Black, z + 10).SetParent(_root);
        TransitionManager.CreateAlphaWindow(0, BOTTOM, 320, 50, Color.Black, z + 10).SetParent(_root);
        var skin = ResourceUtility.LoadTexture("System", "system3");
        _upArrowSprite = SpriteUtility.CreateSprite(ARROW_X, UP_ARROW_Y, z + 11, skin, _root, "Up Arrow", sourceRect: new Rect(40, 64, 16, ARROW_HEIGHT));
        _downArrowSprite = SpriteUtility.CreateSprite(ARROW_X, DOWN_ARROW_Y, z + 11, skin, _root, "Down Arrow", sourceRect: new Rect(40, 56, 16, ARROW_HEIGHT));
        _cursor = new HighlightCursor(2, TOP + 2, z + 12, 316, _saveWindowHeight - 2);
        // An empty place has the lowest Order, so it is chosen only if no place is filled. A
        // window given as first must be one of the list, as its index is looked up here.
        UpdateIndex(windows.IndexOf(first ?? windows.MaxBy(static window => window.Order)!), scrollInstantly: true);
    }

    public T SelectedSaveFile => _saveFileList[_selectedSaveFileIndex];

    /// <summary>The player has to wait for it.</summary>
    public bool IsScrolling => !_listPositionAdjuster.IsDone;

    public bool Visible
    {
        get => _root.Active;
        // The cursor does not hang under _root and has to be switched on its own.
        set => _root.Active = _cursor.Visible = value;
    }

    private bool ShowUpArrow => _currentTopIndex > 0;

    private bool ShowDownArrow => _currentTopIndex + PAGE_SIZE < _saveFileList.Count;

    public void Update()
    {
        MoveArrows();
        _cursor.Update();
        // While the list slides, Up and Down are not looked at, so a new scroll cannot begin
        // before the last one has ended.
        if (IsScrolling)
        {
            _listPositionAdjuster.Update();
            PlaceList();
        }
        else if (GameInput.Instance.IsTriggeredOrRepeated(GameButton.Down))
            Move(1);
        else if (GameInput.Instance.IsTriggeredOrRepeated(GameButton.Up))
            Move(-1);
    }

    public void Dispose()
    {
        foreach (var window in _saveFileList)
            window.Dispose();
        _root.Destroy();
        _cursor.Dispose();
    }

    private static Vector3 Below(int pixels) => new(0, -pixels / SpriteUtility.PIXELS_PER_UNIT, 0);

    private void Move(int step)
    {
        int index = _selectedSaveFileIndex + step;
        // The ends do not wrap: a step beyond them changes nothing and makes no sound.
        if (index < 0 || index >= _saveFileList.Count)
            return;
        SoundEffects.PlayCursor();
        UpdateIndex(index, scrollInstantly: false);
    }

    private void UpdateIndex(int newIndex, bool scrollInstantly)
    {
        SelectedSaveFile.Highlighted = false;
        _selectedSaveFileIndex = newIndex;
        SelectedSaveFile.Highlighted = true;

        int before = _currentTopIndex;
        // Moves the top row no further than needed to keep the selection in view. From top 0,
        // going to index 3 clamps 0 into 1..3 and gives 1; going back to index 2 clamps 1 into
        // 0..2 and leaves it, so only the cursor moves.
        _currentTopIndex = Math.Clamp(before, Math.Max(newIndex - PAGE_SIZE + 1, 0), newIndex);
        if (_currentTopIndex != before)
            _listPositionAdjuster.Begin(ScrolledTo(before), ScrolledTo(_currentTopIndex), scrollInstantly ? 0 : SCROLL_INTERVAL);
        PlaceList();
        _upArrowSprite.Active = ShowUpArrow;
        _downArrowSprite.Active = ShowDownArrow;
        _cursor.SetPosition(2, TOP + 2 + _saveWindowHeight * (newIndex - _currentTopIndex));
    }

    /// <summary>
    /// Lifts the list until window topIndex lies at TOP: index 2 with windows 69 high means 138
    /// pixels up.
    /// </summary>
    private Vector2 ScrolledTo(int topIndex) => new(0, _saveWindowHeight * topIndex / SpriteUtility.PIXELS_PER_UNIT);

    private void PlaceList() => _listParent.LocalPosition = new Vector3(_listPositionAdjuster.CurrentPosition, 0);

    private void MoveArrows()
    {
        _timeUntilArrowMove -= GameTime.DeltaTime;
        if (_timeUntilArrowMove > 0)
            return;
        _timeUntilArrowMove = TIME_PER_DOWN_ARROW_FRAME;
        // Every 0.4 seconds both arrows shift by one pixel, towards the list or back again.
        _arrowsMovedInwards = !_arrowsMovedInwards;
        int inwards = _arrowsMovedInwards ? 1 : 0;
        _upArrowSprite.Position = SpriteUtility.WorldPosition(ARROW_X, UP_ARROW_Y + inwards, ARROW_HEIGHT);
        _downArrowSprite.Position = SpriteUtility.WorldPosition(ARROW_X, DOWN_ARROW_Y - inwards, ARROW_HEIGHT);
    }
}
