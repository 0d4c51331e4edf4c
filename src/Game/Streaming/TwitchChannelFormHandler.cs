/*
 * Builds a small form with one text box and a button, filled beforehand with the channel the game
 * manager remembers. Submit, reached by button or key, stores the name, switches the streaming
 * mode to match and closes the form.
 */
namespace Quillmere;

/// <summary>Asks for the channel whose chat votes, and lets that audience in.</summary>
public sealed class TwitchChannelFormHandler : ModalForm
{
    internal const string TEMPLATE = "UI/TwitchNameModal";

    private const string NAME = "TwitchNameModal";
    private const int WIDTH = 220, BUTTON_WIDTH = 48, INPUT_Y = 48;

    internal TwitchChannelFormHandler() : base(NAME, FormText.ChannelHeading, WIDTH, INPUT_Y + ROW + MARGIN)
    {
        AddCaption(MARGIN, 20, WIDTH - 2 * MARGIN, FormText.ChannelHint);
        AddCaption(MARGIN, 31, WIDTH - 2 * MARGIN, FormText.WhenPollsCome);
        // The box takes what the margins and the button leave of the width, less a gap of 4.
        TitleTextbox = new TextInput(ModalContent, new Rect(MARGIN, INPUT_Y, WIDTH - 2 * MARGIN - BUTTON_WIDTH - 4, ROW)) { Sift = ChannelName.Sift };
        AddButton(WIDTH - MARGIN - BUTTON_WIDTH, INPUT_Y, BUTTON_WIDTH, FormText.Submit, Submit);
    }

    public static bool IsModalActive => World.Find(NAME) != null;

    private TextInput TitleTextbox { get; }

    public static void ShowTwitchChannelForm() => Open<TwitchChannelFormHandler>(NAME, TEMPLATE).TitleTextbox.Text = GameManager.Find()!.TwitchChannel;

    public override void Start() => Form.Focused = TitleTextbox;

    public void Submit()
    {
        var manager = GameManager.Find()!;
        // The old channel's mode must end before the new one starts. A name changed to blank is
        // stored too, and then the mode stays off.
        if (TitleTextbox.Text != manager.TwitchChannel)
        {
            manager.TwitchChannel = TitleTextbox.Text;
            manager.DeactivateTwitchMode();
        }
        // Also with the name of last time, after the audience was sent away.
        if (!string.IsNullOrWhiteSpace(manager.TwitchChannel))
            manager.ActivateTwitchMode();
        CloseModal();
    }

    protected override void Step(Keyboard keyboard)
    {
        // Return submits at any time, but Action only in a frame without a typing key. With Action
        // on the space bar, a space goes into the text and doesn't send the form.
        if (keyboard.WentDown(Key.Return) || (GameInput.Instance.IsTriggered(GameButton.Action) && !IsTyping(keyboard)))
            Submit();
        else if (keyboard.WentDown(Key.Tab))
            Form.Focused = TitleTextbox;
    }

    // Action may lie on the space bar, or on a letter.
    private static bool IsTyping(Keyboard keyboard) => keyboard.WentDownNow.Any(static key => key is Key.Backspace or (>= Key.Space and < Key.KeypadPeriod));
}
