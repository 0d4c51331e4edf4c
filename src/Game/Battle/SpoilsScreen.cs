namespace Quillmere;

/// <summary>What the fights of a scene have brought, shown over the map when the scene is over.</summary>
public sealed class SpoilsScreen(Rewards spoils) : GameScene
{
    private VictoryWindow? _sheet;

    public override string[] RequiredAssetPacks => MenuScene.ASSET_PACKS;

    public override void Start()
    {
        base.Start();
        _sheet = Own(new VictoryWindow(BattleText.AfterAScene, spoils, []) { Active = true });
    }

    public override void Update()
    {
        base.Update();
        GameScreen.Instance.PostponeNotifications();
        _sheet!.Update();
        if (_sheet.IsDone)
            RemoveCurrentScene(0, 0);
    }
}
