/*
 * Gives the gallery's screens their common ground: controls are made through the Add methods,
 * which list them for disposal and, where needed, for an update in each Update call. A page builds
 * itself in its constructor, runs as a scene, and is then used and checked by its Play method.
 * Updates and disposals run in the order of adding, so that order matters where one control reads
 * another.
 */
namespace Quillmere.Tests.Ui;

/// <summary>A small screen that shows some controls as the game's own screens use them.</summary>
internal abstract class GalleryPage : GameScene
{
    protected const int Z = (int)ZLayer.Menus + 10;

    private readonly List<IDisposable> _controls = [];
    private readonly List<Action> _updates = [];

    public override bool ShowAlphaLayer => true;

    public override void Update()
    {
        foreach (var update in _updates)
            update();
    }

    public override void Dispose()
    {
        // The scene is closed before its controls are disposed, in the order they were added.
        base.Dispose();
        foreach (var control in _controls)
            control.Dispose();
    }

    /// <summary>Uses the controls by buttons, and checks what comes of it. The picture is taken afterwards.</summary>
    internal abstract void Play(GameRun game);

    protected T Add<T>(T control, Action<T>? update = null) where T : IDisposable
    {
        _controls.Add(control);
        // A given update replaces the control's own: an IUIElement added with one isn't updated a
        // second time by the page. A control with neither is only kept for disposal.
        if (update != null)
            _updates.Add(() => update(control));
        else if (control is IUIElement element)
            _updates.Add(element.Update);
        return control;
    }

    protected void AddWindow(int x, int y, int width, int height, WindowCorner topLeft = WindowCorner.Ririzozuv, WindowCorner topRight = WindowCorner.Ririzozuv,
        WindowCorner bottomLeft = WindowCorner.Ririzozuv, WindowCorner bottomRight = WindowCorner.Ririzozuv) =>
        Add(new Window("Gallery", 0, topLeft, topRight, bottomLeft, bottomRight) { ShowFrameAndBackground = true })
            .UpdatePositionAndBounds(x, y, width, height);

    /// <summary>Something to lie on, for what can be seen through.</summary>
    protected void AddLandscape()
    {
        // The background has Order 0 and both islands have 1, so that it lies behind them. The
        // second island is the same picture, 374 further left.
        AddPicture(GameScreen.MinPossibleScreenX, 0, "Title", "Sunset - Background").Order = 0;
        AddPicture(0, 0, "Title", "Sunset - Island").Order = 1;
        AddPicture(-374, 0, "Title", "Sunset - Island").Order = 1;
    }

    protected Sprite AddPicture(int x, int y, string folder, string name, Rect? area = null, float scale = 1)
    {
        var picture = SpriteUtility.CreateSprite(x, y, Z, ResourceUtility.LoadTexture(folder, name), scale: scale, sourceRect: area);
        // A sprite is removed by Destroy, so it is wrapped to stand in the same list as the
        // controls. It gets no update.
        _controls.Add(new Disposal(picture.Destroy));
        return picture;
    }

    protected static Cell? Item(int column, int row) => ItemIcons.Of(new EquippableItem { SpriteColumn = column, SpriteRow = row });

    protected static GameActor Archer() => new(new GameActorSaveData
    {
        Name = "Duvo Vessane",
        Level = 12,
        BaseCharacterClassId = CharacterBaseClass.Archer,
        BasePower = 24,
        BaseDefense = 130,
        BaseAgility = 27,
        BaseWisdom = 18,
    })
    {
        Weapon = new EquippableItem { Name = "Curtain Rod", SpriteColumn = 2 },
    };

    private sealed class Disposal(Action dispose) : IDisposable
    {
        public void Dispose() => dispose();
    }
}
