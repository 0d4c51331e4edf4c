namespace Quillmere;

/// <summary>Keeps the place of a screen that is still to be built: it says what would open, and Action or Cancel leads back.</summary>
public sealed class PlannedScene(string name) : MenuScene
{
    private const int Y = 112;

    private TextBlock? _text;

    public override void Start()
    {
        base.Start();
        if (CanStart)
            _text = Own(new TextBlock(TextBlock.Centred, Y, (int)ZLayer.Menus, name, doNotLocalize: true));
    }

    public override void Update()
    {
        base.Update();
        if (GameInput.Instance.IsTriggered(GameButton.Action) || GameInput.Instance.IsTriggered(GameButton.Cancel))
            RemoveCurrentScene(0, 0);
    }

    public override void ToggleVisibility(bool visible)
    {
        base.ToggleVisibility(visible);
        _text?.Visible = visible;
    }
}
