/*
 * Shows up to eight effects of a battler and lets a cursor walk over them. SetEffects replaces the
 * content, Active switches the cursor on or off, and Update moves it. The icons belong to the
 * effects and are not owned here, so ShowIcons has to keep their visibility in line with the
 * list's.
 */
namespace Quillmere;

/// <summary>A battler's effects by name, with the turns that they have left. While it is active it has a cursor.</summary>
public sealed class StatusEffectList : Composite
{
    public const int MAX_EFFECTS_TO_DISPLAY = 8;

    private const int ROW_HEIGHT = 12, TOO_LONG_TO_COUNT = 10;

    private readonly List<TextBlock> _names = [], _turns = [];
    private readonly int _x, _y;
    private List<StatusEffectDisplay> _effects = [];
    private int _index;

    public StatusEffectList(int x, int y, int z)
    {
        (_x, _y) = (x, y);
        for (int row = 0; row < MAX_EFFECTS_TO_DISPLAY; row++)
        {
            _names.Add(Own(new TextBlock(x + 13, y + ROW_HEIGHT * row, z, "", font: GameFontType.ListText)));
            _turns.Add(Own(new TextBlock(x + 72, y + ROW_HEIGHT * row, z, "", GameFont.GetColor(SystemColor.ColorCritical), GameFontType.ListText)));
        }
    }

    /// <summary>Also those that have no row.</summary>
    public int Count => _effects.Count;

    /// <summary>
    /// Null when the cursor's place holds no effect, as in an empty list.
    /// </summary>
    public StatusEffect? SelectedValue => _index < Count ? _effects[_index].PrimaryEffect : null;

    public bool Active
    {
        get;
        set
        {
            field = value;
            // Switching either way returns to the first row. Select reads the new value, so it
            // highlights that row or only removes the old highlight.
            Select(0);
        }
    }

    public override bool Visible
    {
        get => base.Visible;
        set
        {
            base.Visible = value;
            ShowIcons(value);
        }
    }

    /// <summary>
    /// Eleven effects give a Count of 11 but 8 rows; the cursor and the icons keep to the rows.
    /// </summary>
    private int Rows => Math.Min(Count, MAX_EFFECTS_TO_DISPLAY);

    public void SetEffects(IEnumerable<StatusEffectDisplay> effects)
    {
        // Must precede the replacement: afterwards the old icons are out of reach and would stay
        // on screen.
        ShowIcons(false);
        _effects = [.. effects];
        // Runs over all the rows, so those without an effect are emptied.
        for (int row = 0; row < MAX_EFFECTS_TO_DISPLAY; row++)
        {
            var display = _effects.ElementAtOrDefault(row);
            _names[row].SetText(display?.PrimaryEffect.Name);
            // 9 turns are written as "9"; 10 or more, or no number at all, leave the place empty.
            _turns[row].SetText(display?.TurnsRemaining is int turns and < TOO_LONG_TO_COUNT ? $"{turns}" : "");
            display?.ExpandedTargetWindowIcon.SetPosition(_x, _y + 7 + ROW_HEIGHT * row);
        }
        ShowIcons(Visible);
    }

    public void Update()
    {
        if (!Active)
            return;
        var input = GameInput.Instance;
        int index = _index + (input.IsTriggeredOrRepeated(GameButton.Down) ? 1 : input.IsTriggeredOrRepeated(GameButton.Up) ? -1 : 0);
        // The cursor stops at both ends and doesn't wrap. The sound is played only for a real
        // move.
        if (index == _index || index < 0 || index >= Rows)
            return;
        SoundEffects.PlayCursor();
        Select(index);
    }

    private void Select(int index)
    {
        // The old row loses its colour first, so selecting the same row again still ends
        // highlighted.
        _names[_index].SetColor(GameFont.GetColor(SystemColor.ColorDefault));
        _index = index;
        if (Active)
            _names[_index].SetColor(GameFont.GetColor(SystemColor.Highlight));
    }

    private void ShowIcons(bool visible)
    {
        for (int row = 0; row < Rows; row++)
            _effects[row].ExpandedTargetWindowIcon.Visible = visible;
    }
}
