namespace Quillmere;

/// <summary>A few rows that never scroll, and the cursor on them.</summary>
internal sealed class BattleOptionList<T> : Composite where T : class
{
    private const int ROW_HEIGHT = 12;

    private readonly List<BattleWindowListOption<T>> _listOptions = [];
    private int _filled;

    public BattleOptionList(int rows, int x, int y, int z, int lineWidth, GameFontType font)
    {
        for (int row = 0; row < rows; row++)
            _listOptions.Add(Own(new BattleWindowListOption<T>(x, y + ROW_HEIGHT * row, z, lineWidth, font)));
    }

    public int Index { get; private set; }

    public BattleWindowListOption<T> Selected => _listOptions[Index];

    /// <summary>What has no row any more is left out. The cursor goes to the top.</summary>
    public void Fill(IReadOnlyList<T> values, Func<T, bool> canUse, Func<T, string> text, Func<T, string>? cost = null)
    {
        _filled = Math.Min(values.Count, _listOptions.Count);
        for (int row = 0; row < _listOptions.Count; row++)
            if (row < _filled)
                _listOptions[row].SetValues(values[row], !canUse(values[row]), text(values[row]), cost?.Invoke(values[row]) ?? "");
            else
                _listOptions[row].SetValues(null, disabled: false, "", "");
        Select(0);
    }

    public void Select(int index)
    {
        Selected.Highlighted = false;
        Index = index;
        Selected.Highlighted = true;
    }

    /// <returns>True when the player has moved the cursor.</returns>
    public bool MoveCursor()
    {
        var input = GameInput.Instance;
        var (button, step) = input.IsTriggeredOrRepeated(GameButton.Up) ? (GameButton.Up, -1)
            : input.IsTriggeredOrRepeated(GameButton.Down) ? (GameButton.Down, 1)
            : default;
        int index = Index + step;
        // A held button stops at the end; only a fresh press goes on at the other.
        if (step == 0 || _filled == 0 || (!input.IsTriggered(button) && (index < 0 || index >= _filled)))
            return false;
        SoundEffects.PlayCursor();
        Select((index + _filled) % _filled);
        return true;
    }
}
