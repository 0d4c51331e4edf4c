namespace Quillmere;

/// <summary>Controls one below the other. Up and Down lead from one to the next; only the selected one listens to the player.</summary>
internal sealed class ControlColumn : Composite
{
    private readonly List<ISelectableUIElement> _controls = [];
    private int _selectedIndex;

    public bool LastIsSelected => _selectedIndex == _controls.Count - 1;

    public void Add(ISelectableUIElement control)
    {
        control.Active = _controls.Count == _selectedIndex;
        _controls.Add(Own(control));
    }

    public void Update()
    {
        foreach (var control in _controls)
            control.Update();
        if (GameInput.Instance.IsTriggered(GameButton.Up))
            Move(-1);
        else if (GameInput.Instance.IsTriggered(GameButton.Down))
            Move(1);
    }

    private void Move(int step)
    {
        int index = _selectedIndex + step;
        if (index < 0 || index >= _controls.Count)
            return;
        _controls[_selectedIndex].Active = false;
        _controls[index].Active = true;
        _selectedIndex = index;
        SoundEffects.PlayCursor();
    }
}
