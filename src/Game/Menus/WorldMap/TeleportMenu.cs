namespace Quillmere;

/// <summary>At a pillar: where to go.</summary>
/// <param name="teleporterId">The location where the player stands.</param>
public sealed class TeleportMenu(int teleporterId) : MenuScene
{
    private TeleportWindow _teleportMap = null!;

    public override GameSceneType GameSceneType => GameSceneType.Teleport;

    public override void Start()
    {
        base.Start();
        _teleportMap = Own(new TeleportWindow(teleporterId));
    }

    public override void Update()
    {
        base.Update();
        _teleportMap.Update();
        if (GameInput.Instance.IsTriggered(GameButton.Cancel))
            Close();
    }
}
