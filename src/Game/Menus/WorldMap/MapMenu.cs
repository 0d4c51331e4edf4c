namespace Quillmere;

/// <summary>The map of the world, to be looked at.</summary>
public sealed class MapMenu : MenuScene
{
    private MapWindow _map = null!;

    public override void Start()
    {
        base.Start();
        _map = Own(new MapWindow());
    }

    public override void Update()
    {
        base.Update();
        _map.Update();
        if (GameInput.Instance.IsTriggered(GameButton.Cancel))
            Close();
    }
}
