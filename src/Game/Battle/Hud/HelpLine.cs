namespace Quillmere;

/// <summary>The line at the top of a battle. What it says stays for a while, or until the player has confirmed it.</summary>
internal sealed class HelpLine : IDisposable
{
    private readonly BattleTextWindow _window = new(0, 0, 320, 28, zOffset: 5) { Visible = false };
    private float _timeRemaining;
    private Action? _afterConfirmation;

    public void Show(string text, SystemColor color, float seconds)
    {
        _window.SetText(text, color);
        _window.Visible = true;
        _timeRemaining = seconds;
    }

    public void ShowUntilConfirmed(string text, Action then)
    {
        _window.SetCentredText(text, SystemColor.ColorDefault);
        _timeRemaining = 0;
        _window.WaitForPlayerConfirmation();
        _afterConfirmation = then;
    }

    public void Update()
    {
        if (_window.Visible)
            _window.Update();
    }

    /// <returns>True when the battle must not go on in this update.</returns>
    public bool Holds()
    {
        if (_timeRemaining > 0 && (_timeRemaining -= GameTime.DeltaTime) <= 0)
            _window.Visible = false;
        if (_window.Active)
            return true;
        if (_window.Visible || _afterConfirmation is not { } then)
            return false;
        _afterConfirmation = null;
        then();
        return true;
    }

    public void Dispose() => _window.Dispose();
}
