namespace Quillmere;

/// <summary>Tells the player of something that went wrong, over whatever is on the screen.</summary>
public sealed class ErrorNotificationScene(string[] messageLines, string[]?[]? messageParameters, bool automaticallyCloseOnConfirm) : GameScene
{
    private const int ORDER = (int)ZLayer.AboveTransition + 7;

    private readonly ConfirmationWindow _window = new(messageLines, messageParameters, ORDER, onlyOkOption: true, centerOptions: true, showAlpha: false);

    // Whoever was pressing buttons when it came up must not miss it.
    private float _delayRemainingBeforeAcceptingInput = 1;

    public override GameSceneType GameSceneType => GameSceneType.ErrorNotification;

    public override bool PauseTimerWhileActive => true;

    public override bool ShowAlphaLayer => true;

    public bool HasResult => _window.HasResult;

    public override void Start()
    {
        base.Start();
        _window.Show();
    }

    public override void Update()
    {
        if (_delayRemainingBeforeAcceptingInput > 0)
        {
            _delayRemainingBeforeAcceptingInput -= GameTime.DeltaTime;
            return;
        }
        _window.Update();
        if (!_window.HasResult || !automaticallyCloseOnConfirm)
            return;
        RemoveCurrentScene(0, 0);
        // Not even the title would open.
        if (CurrentScene == null)
            Display.Window.Close();
    }

    public override void Dispose()
    {
        base.Dispose();
        _window.Dispose();
    }
}
