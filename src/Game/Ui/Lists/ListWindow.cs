namespace Quillmere;

/// <summary>
/// Rows, in one column or several, that the player moves a cursor through. They scroll when the cursor leaves what can be
/// seen. The list has no frame and doesn't know Action or Cancel: its owner puts a window behind it and asks where the cursor is.
/// </summary>
public abstract class ListWindow(int columns, int x, int y, int width, int height, int zOffset, int itemHeight) : IUIElement
{
    private const float SCROLL_INTERVAL = 0.075f;

    private bool _active = true;
    private bool _visible = true;

    // How many pixels the rows stand above their places in a list that was never scrolled.
    private int _scrolled;
    private int _scrollDistance;
    private float _scrollTimeRemaining;

    /// <summary>Where the cursor is.</summary>
    public int Index { get; private set; }

    /// <summary>The first entry that can be seen.</summary>
    public int FirstIndexShown { get; protected set; }

    public int Columns { get; } = columns;

    public List<IListItemDisplay> ListItems { get; } = [];

    public int X { get; } = x;

    public int Y { get; } = y;

    public int Z { get; } = (int)ZLayer.Menus + zOffset;

    public int Width { get; } = width;

    public int Height { get; } = height;

    public int ItemHeight { get; } = itemHeight;

    /// <summary>Only an active list listens to the player and shows its cursor.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            _active = value;
            UpdateSelectedItem();
        }
    }

    public virtual bool Visible
    {
        get => _visible;
        set
        {
            _visible = value;
            foreach (var item in ListItems)
                item.Visible = value;
        }
    }

    protected bool GoesOnAbove => FirstIndexShown > 0;

    protected bool GoesOnBelow => FirstIndexShown + VisibleRows * Columns < ListItems.Count;

    private int VisibleRows => Math.Max(Height / ItemHeight, 1);

    /// <summary>A running scroll takes the whole update: the cursor waits for it.</summary>
    public virtual void Update()
    {
        if (_scrollTimeRemaining > 0)
        {
            ScrollOn();
            return;
        }
        if (_active)
            MoveCursor();
        foreach (var item in ListItems)
            item.Update();
    }

    /// <summary>Moves the cursor. Beyond either end it comes back at the other.</summary>
    /// <param name="noScroll">The rows jump to their new places.</param>
    public void MoveIndex(int amount, bool noScroll = false, bool noSound = false)
    {
        if (ListItems.Count == 0)
            return;
        if (amount != 0 && !noSound)
            SoundEffects.PlayCursor();
        int index = Index + amount;
        bool comesBack = index < 0 || index >= ListItems.Count;
        Select(index < 0 ? ListItems.Count - 1 : comesBack ? 0 : index, noScroll || comesBack);
    }

    public void ResetIndex() => Select(0, noScroll: true);

    public virtual void Dispose()
    {
        DisposeItems();
    }

    /// <summary>Shows where the cursor is now.</summary>
    protected abstract void UpdateSelectedItem();

    protected void Select(int index, bool noScroll)
    {
        Index = index;
        while (Index < FirstIndexShown)
            FirstIndexShown -= Columns;
        while (Index >= FirstIndexShown + VisibleRows * Columns)
            FirstIndexShown += Columns;
        if (noScroll)
            JumpToPlace();
        else if (DistanceLeft() != 0)
        {
            _scrollDistance = DistanceLeft();
            _scrollTimeRemaining = SCROLL_INTERVAL;
        }
        UpdateSelectedItem();
    }

    protected void DisposeItems()
    {
        foreach (var item in ListItems)
            item.Dispose();
        ListItems.Clear();
    }

    /// <summary>Where the top of an entry stands now.</summary>
    protected int TopOf(int index) => Y + index / Columns * ItemHeight - _scrolled;

    private int DistanceLeft() => FirstIndexShown / Columns * ItemHeight - _scrolled;

    private void MoveCursor()
    {
        var input = GameInput.Instance;
        bool hasColumns = Columns > 1;
        // From the last full row Down still reaches the entries below, if only at their end.
        var (button, amount) =
            input.IsTriggeredOrRepeated(GameButton.Down) ? (GameButton.Down, hasColumns && ListItems.Count - Index <= Columns ? 1 : Columns)
            : input.IsTriggeredOrRepeated(GameButton.Up) ? (GameButton.Up, -Columns)
            : hasColumns && input.IsTriggeredOrRepeated(GameButton.Left) ? (GameButton.Left, -1)
            : hasColumns && input.IsTriggeredOrRepeated(GameButton.Right) ? (GameButton.Right, 1)
            : default;
        if (amount == 0)
            return;
        // A held button stops at the end; only a fresh press goes on at the other.
        int index = Index + amount;
        if (input.IsTriggered(button) || (index >= 0 && index < ListItems.Count))
            MoveIndex(amount);
    }

    private void ScrollOn()
    {
        _scrollTimeRemaining = Math.Max(_scrollTimeRemaining - GameTime.DeltaTime, 0);
        int left = DistanceLeft();
        int step = (int)(GameTime.DeltaTime / SCROLL_INTERVAL * _scrollDistance);
        _scrolled += _scrollTimeRemaining == 0 || Math.Abs(step) > Math.Abs(left) ? left : step;
        PlaceItems();
    }

    private void JumpToPlace()
    {
        _scrollTimeRemaining = 0;
        if (DistanceLeft() == 0)
            return;
        _scrolled += DistanceLeft();
        PlaceItems();
    }

    private void PlaceItems()
    {
        for (int i = 0; i < ListItems.Count; i++)
            ListItems[i].Y = TopOf(i);
    }
}
