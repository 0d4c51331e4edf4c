namespace Quillmere;

/// <summary>The row that lets an audience in. Ticking it asks for the channel.</summary>
internal sealed class StreamingRow
{
    private const int NAME_X = 127;

    private readonly GameManager _manager = GameManager.Find()!;
    private readonly Checkbox _twitchMode;
    private readonly TextBlock _twitchChannelName;
    private bool _showingTwitchForm;

    public StreamingRow(SettingsPage page, int y, int labelWidth)
    {
        _twitchMode = page.AddCheckbox(y, "Twitch:", labelWidth, _manager.TwitchModeEnabled, Switch);
        _twitchChannelName = page.AddNote(NAME_X, y, _manager.TwitchModeEnabled ? _manager.TwitchChannel : "");
    }

    /// <returns>True while the form is open and has the keys.</returns>
    public bool WaitForForm()
    {
        if (!_showingTwitchForm)
            return false;
        if (TwitchChannelFormHandler.IsModalActive)
            return true;
        _showingTwitchForm = false;
        _twitchChannelName.SetText(_manager.TwitchChannel);
        _twitchMode.SetValueWithoutTriggeringEvents(_manager.TwitchModeEnabled);
        return false;
    }

    private void Switch(bool on)
    {
        _showingTwitchForm = on;
        if (on)
        {
            TwitchChannelFormHandler.ShowTwitchChannelForm();
            return;
        }
        _twitchChannelName.SetText("");
        _manager.DeactivateTwitchMode();
    }
}
