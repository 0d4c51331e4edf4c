namespace Quillmere;

/// <summary>What the player can do and what is bound to it. On request the selected row takes the next key or pad button.</summary>
public sealed class HotkeyListWindow(int x, int y, int z, int width, int height)
    : OptionListWindow<GameButton>(1, x, y, width, height, z - (int)ZLayer.Menus, itemHeight: 12)
{
    /// <summary>A row listens for its new key. The cursor stays where it is.</summary>
    public bool WaitingForInputKey { get; private set; }

    /// <param name="isKeyboard">Waits for a key; otherwise for something on a pad.</param>
    public void BeginMappingSelection(bool isKeyboard)
    {
        var item = (HotkeyListItem)ListItems[SelectedIndex];
        if (item.Readonly)
            return;
        item.BeginWaitingForInput(isKeyboard);
        WaitingForInputKey = true;
    }

    /// <summary>The signs on the buttons have changed.</summary>
    public void RefreshButtons()
    {
        foreach (var item in ListItems)
            ((HotkeyListItem)item).RefreshButton();
    }

    public override void Update()
    {
        if (!WaitingForInputKey)
        {
            base.Update();
            return;
        }
        var item = (HotkeyListItem)ListItems[SelectedIndex];
        item.Update();
        WaitingForInputKey = item.WaitingForInput;
    }

    // Without its directions nobody finds back out of a menu.
    protected override IListItemDisplay CreateListItem(int index)
    {
        var button = Options[index].Value;
        bool isDirection = button is GameButton.Up or GameButton.Down or GameButton.Left or GameButton.Right;
        return new HotkeyListItem(X, TopOf(index), button, Options[index].Color, cannotEdit: isDirection);
    }
}
