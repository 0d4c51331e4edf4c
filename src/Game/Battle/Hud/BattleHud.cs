namespace Quillmere;

/// <summary>The strip at the bottom of a battle: a panel for each hero, and their shared bar once somebody has a use for it.</summary>
internal sealed class BattleHud : IDisposable
{
    private const int Y = 183, Z = (int)ZLayer.Menus - 2;

    private readonly PlayerHudWindow[] _windows;
    private readonly Sprite _background;

    /// <param name="party">In the order of the party, which is not that on the field.</param>
    public BattleHud(IReadOnlyList<PlayerBattler> party)
    {
        _windows = [.. party.Select(static (member, i) => new PlayerHudWindow(member, i, Y, Z))];
        foreach (var window in _windows)
            window.Player.SetHud(window);
        HasUltBar = party.Any(static member => member.Skills.Exists(static skill => skill.IsUltimate));
        UltManager = new UltManager { Visible = HasUltBar };
        var strip = ResourceUtility.LoadTexture("Menus", "HudBackground");
        _background = SpriteUtility.CreateSprite(GameScreen.MinPossibleScreenX, GameScreen.Height - (strip?.Height ?? 0), Z - 1, strip, name: "HUD Background");
    }

    public UltManager UltManager { get; }

    public bool HasUltBar { get; }

    public void Show(bool visible)
    {
        UltManager.Visible = visible && HasUltBar;
        foreach (var window in _windows)
            window.Visible = visible;
    }

    public void SetAspectRatio(AspectRatio aspectRatio)
    {
        UltManager.SetAspectRatio(aspectRatio);
        foreach (var window in _windows)
            window.SetAspectRatio(aspectRatio);
    }

    public void Update()
    {
        UltManager.Update();
        foreach (var window in _windows)
            window.Update();
    }

    public void Dispose()
    {
        UltManager.Dispose();
        foreach (var window in _windows)
            window.Dispose();
        _background.Destroy();
    }
}
