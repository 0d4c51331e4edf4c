/*
 * Ties a checkbox and two notes on a settings page to the streaming state of the GameManager.
 * Ticking the box runs Switch, which opens the channel form. SettingsMenu calls Update all the
 * while; it answers true until the form is gone, then takes channel and tick back from the
 * manager.
 */
namespace Quillmere;

/// <summary>The row that lets an audience in. Ticking it asks for the channel. Below it stands whether its chat can be heard.</summary>
internal sealed class StreamingRow
{
    private const int NAME_X = 127, ROW_HEIGHT = 12;

    private readonly GameManager _manager = GameManager.Find()!;
    private readonly Checkbox _twitchMode;
    private readonly TextBlock _twitchChannelName, _chatNote;
    private ChatState _chat;
    private bool _showingTwitchForm;

    public StreamingRow(SettingsPage page, int y, int labelWidth)
    {
        _twitchMode = page.AddCheckbox(y, "Twitch:", labelWidth, _manager.TwitchModeEnabled, Switch);
        // AddNote writes into the page's last row, so both notes must follow the checkbox before
        // another row is added.
        _twitchChannelName = page.AddNote(NAME_X, y, _manager.TwitchModeEnabled ? _manager.TwitchChannel : "", isName: true);
        _chatNote = page.AddNote(NAME_X, y + ROW_HEIGHT, "");
    }

    /// <returns>True while the form is open and has the keys.</returns>
    public bool Update()
    {
        // Stands before the returns, so that the note keeps up while the form is open.
        if (_chat != _manager.TwitchChat)
            ShowChat();
        if (!_showingTwitchForm)
            return false;
        if (TwitchChannelFormHandler.IsModalActive)
            return true;
        _showingTwitchForm = false;
        _twitchChannelName.SetText(_manager.TwitchChannel);
        // If the mode is still off, this unticks the box without running Switch again.
        _twitchMode.SetValueWithoutTriggeringEvents(_manager.TwitchModeEnabled);
        return false;
    }

    private void ShowChat()
    {
        _chat = _manager.TwitchChat;
        _chatNote.SetText(_chat switch
        {
            ChatState.Connecting => SettingsMenuText.ChatConnecting,
            ChatState.Missing => SettingsMenuText.ChatMissing,
            _ => "",
        });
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
