/*
 * Lets the player pick one of the carried paintings and hangs it on the easel whose number was
 * given. Start builds a row with one slot for each painting and highlights the first; Update then
 * advances the fades and handles one button a frame. The highlighted position is kept in _index,
 * which is also the offset of the painting's item id from FIRST_PAINTING. Choosing hands that id
 * to Easel, which swaps the paintings, and closes the scene.
 */
namespace Quillmere;

/// <summary>A strip below the map, from which the player chooses the painting for one easel.</summary>
public sealed class VampirePaintingSelectionMenu(int paintingEaselNumber) : MenuScene
{
    private const int Z = (int)ZLayer.Menus;
    private const int BAND_Y = 144, DESCRIPTION_Y = 152, LINE_HEIGHT = 10, SLOTS_Y = 174, PROMPTS_Y = 214;

    private readonly PaintingSlot[] _slots = new PaintingSlot[PaintingSlot.Count];
    private TextBlock _descriptionLine1 = null!, _descriptionLine2 = null!;
    private int _index;

    public override bool ShowAlphaLayer => false;

    public override void Start()
    {
        base.Start();
        Own(TransitionManager.CreateAlphaWindow(
            GameScreen.MinPossibleScreenX, BAND_Y, GameScreen.MaxPossibleWidth, GameScreen.Height, Color.Black.WithAlpha(0.85f), Z - 2));
        _descriptionLine1 = Own(new TextBlock(TextBlock.Centred, DESCRIPTION_Y, Z, ""));
        // Takes its x from the first line, which is centred, so both lines begin at the same left
        // edge.
        _descriptionLine2 = Own(new TextBlock(_ => _descriptionLine1.X, DESCRIPTION_Y + LINE_HEIGHT, Z, ""));
        // Equal gaps go before, between and after the slots. Eight slots 31 wide leave 320 - 248 =
        // 72 for nine gaps of 8, so slots start at 8, 47, 86 and so on. What the integer division
        // drops stays at the right end.
        int width = PaintingSlot.Width, gap = (320 - _slots.Length * width) / (_slots.Length + 1);
        for (int i = 0; i < _slots.Length; i++)
            _slots[i] = Own(new PaintingSlot(gap + i * (width + gap), SLOTS_Y, Z, PaintingSlot.FIRST_PAINTING + i));
        Own(new ButtonTooltip(12, PROMPTS_Y, Z, GameButton.Action, "Select Painting"));
        Own(new ButtonTooltip(264, PROMPTS_Y, Z, GameButton.Cancel, "Cancel"));
        Highlight(0);
    }

    public override void Update()
    {
        base.Update();
        foreach (var slot in _slots)
            slot.Update();
        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.Cancel))
        {
            SoundEffects.PlayCancel();
            RemoveCurrentScene(0, 0);
        }
        else if (input.IsTriggered(GameButton.Action))
            Choose();
        else if (input.IsTriggeredOrRepeated(GameButton.Left))
            Move(-1, mayWrap: input.IsTriggered(GameButton.Left));
        else if (input.IsTriggeredOrRepeated(GameButton.Right))
            Move(1, mayWrap: input.IsTriggered(GameButton.Right));
    }

    private void Choose()
    {
        // Empty frames can be highlighted but not chosen. This check ensures that the bag holds
        // the painting which Hang takes out of it.
        if (!_slots[_index].CanBeSelected)
        {
            SoundEffects.PlayBuzzer();
            return;
        }
        SoundEffects.PlayDecision();
        new Easel(paintingEaselNumber).Hang(PaintingSlot.FIRST_PAINTING + _index);
        RemoveCurrentScene(0, 0);
    }

    /// <summary>
    /// Only a fresh press may wrap round the ends; a held button that repeats stops there. With
    /// eight slots, left from 0 gives (-1 + 8) % 8 = 7, and right from 7 gives 8 + 8 = 16, 16 % 8 =
    /// 0.
    /// </summary>
    private void Move(int step, bool mayWrap)
    {
        int index = _index + step;
        if (!mayWrap && (index < 0 || index >= _slots.Length))
            return;
        SoundEffects.PlayCursor();
        _slots[_index].Highlighted = false;
        Highlight((index + _slots.Length) % _slots.Length);
    }

    private void Highlight(int index)
    {
        // The slot that was lit before isn't dimmed here; Move does that before it calls this.
        // Missing description lines come out as null, and lines after the second aren't shown.
        _index = index;
        var slot = _slots[index];
        slot.Highlighted = true;
        _descriptionLine1.SetText(slot.DescriptionLines.ElementAtOrDefault(0));
        _descriptionLine2.SetText(slot.DescriptionLines.ElementAtOrDefault(1));
    }
}
