namespace Quillmere.Tests.Ui;

/// <summary>A screen of nothing but these controls.</summary>
internal sealed class ControlScreen(params IUIElement[] controls) : GameScene
{
    public override bool ShowAlphaLayer => true;

    public override void Update()
    {
        foreach (var control in controls)
            control.Update();
    }

    public override void Dispose()
    {
        base.Dispose();
        foreach (var control in controls)
            control.Dispose();
    }

    /// <summary>Opens it on the title, and it takes all input from then on.</summary>
    internal static GameRun Open(Func<IUIElement> control)
    {
        var game = GameRun.FromTitle();
        GameScene.AddScene(new ControlScreen(control()));
        return game.Frames(2);
    }
}
