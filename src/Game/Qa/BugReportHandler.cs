/*
 * Takes a tester's title and description, gathers the state of the game in a BugReportFolder and
 * hands both to TrelloApi as a card. Start begins the gathering, SubmitReport checks the text and
 * how the gathering went, and Step submits again once a gathering that the tester waited for has
 * ended. The upload outlives the form: BugReportUpload watches it and, on failure, comes back
 * through ShowUploadFailure, which opens a new form with the message alone.
 */
namespace Quillmere;

/// <summary>The form in which a tester tells what went wrong. The game stands still under it.</summary>
public sealed class BugReportHandler : ModalForm
{
    internal const string TEMPLATE = "Testing/BugReport";

    private const string NAME = "BugReport";
    private const int WIDTH = 296, HEIGHT = 156, INNER_WIDTH = WIDTH - 2 * MARGIN, BUTTON_WIDTH = 52, MESSAGE_HEIGHT = 62;

    /// <summary>
    /// One folder for each form, named after the second in which the form was made.
    /// </summary>
    private readonly BugReportFolder _folder = new();
    /// <summary>
    /// Completed from the start, so Quit has nothing to wait for in a form that only shows a
    /// message.
    /// </summary>
    private Task _gathering = Task.CompletedTask;
    /// <summary>
    /// Set when Submit came too early; Step then repeats the submission as soon as the files are
    /// there.
    /// </summary>
    private bool _userWaitingOnFiles;

    // Only the message is shown: the report that it tells of was closed a while ago.
    private bool _redisplayBugReport;

    internal BugReportHandler() : base(NAME, FormText.BugReportHeading, WIDTH, HEIGHT, MESSAGE_HEIGHT)
    {
        const int BUTTONS_Y = HEIGHT - MARGIN - ROW, LAST_BUTTON_X = WIDTH - MARGIN - BUTTON_WIDTH;
        AddCaption(MARGIN, 22, 28, FormText.BugTitle);
        TitleTextbox = new TextInput(ModalContent, new Rect(MARGIN + 28, 22, INNER_WIDTH - 28, ROW));
        AddCaption(MARGIN, 39, INNER_WIDTH, FormText.BugDescription);
        DescriptionTextbox = new TextInput(ModalContent, new Rect(MARGIN, 53, INNER_WIDTH, 76));
        AddCaption(MARGIN, BUTTONS_Y, 168, FormText.BugAttachments).Color = GameFont.GetColor(SystemColor.ColorDisabled);
        AddButton(LAST_BUTTON_X - BUTTON_WIDTH - 4, BUTTONS_Y, BUTTON_WIDTH, FormText.Cancel, CloseModal);
        AddButton(LAST_BUTTON_X, BUTTONS_Y, BUTTON_WIDTH, FormText.Submit, SubmitReport);

        // Below the fields, so that what it asks for can still be typed.
        ErrorModal = new Panel(Form, new Rect(0, HEIGHT - 1, WIDTH, MESSAGE_HEIGHT)) { Active = false };
        ErrorModalText = new Caption(ErrorModal, new Rect(MARGIN, 5, INNER_WIDTH - BUTTON_WIDTH - 4, MESSAGE_HEIGHT - 10), "");
        var corner = new Rect(LAST_BUTTON_X, MESSAGE_HEIGHT - MARGIN - ROW, BUTTON_WIDTH, ROW);
        // Closes the whole form, not the message alone.
        _ = new Button(ErrorModal, corner, Localization.Localize(FormText.Close), CloseModal);
    }

    private TextInput TitleTextbox { get; }

    private TextInput DescriptionTextbox { get; }

    private Panel ErrorModal { get; }

    private Caption ErrorModalText { get; }

    public static void ShowBugReportModal(string title, string description)
    {
        var form = Open<BugReportHandler>(NAME, TEMPLATE);
        form.TitleTextbox.Text = title;
        form.DescriptionTextbox.Text = description;
    }

    // Before the form is seen, for the sake of the screenshot.
    public override void Start()
    {
        // A form that only tells of a failed upload must not gather a second report.
        if (_redisplayBugReport)
            return;
        Form.Focused = TitleTextbox;
        // Gather runs up to its first await before it returns, so the screenshot, the copies and
        // the save are done here and only the writing of the picture goes on beside the frames.
        // What fails in that first part is held in the task and known at once.
        _gathering = _folder.Gather();
        if (_gathering.IsFaulted)
            SubmitReport();
    }

    public void SubmitReport()
    {
        // Cleared first, or Step would submit again in every frame; it is set anew below if the
        // files still aren't ready.
        _userWaitingOnFiles = false;
        // Either field alone is enough; only a report with both blank is refused.
        if (string.IsNullOrWhiteSpace(TitleTextbox.Text) && string.IsNullOrWhiteSpace(DescriptionTextbox.Text))
            Say(FormText.NothingEntered);
        else if (!_gathering.IsCompleted)
        {
            _userWaitingOnFiles = true;
            Say(FormText.StillGathering);
        }
        else if (_gathering.Exception is { } failure)
            Say(FormText.GatheringFailed, failure.GetBaseException().Message);
        else
        {
            // The files are listed only now, when the gathering has ended without a failure, so
            // the picture is among them. The texts are read before the form closes, and the task
            // goes to the watcher because nothing here waits for it.
            BugReportUpload.Watch(new TrelloApi().AddCard(TitleTextbox.Text + " (Steam Disabled)", FullDescription(), _folder.Files));
            CloseModal();
        }
    }

    public override void CloseModal()
    {
        base.CloseModal();
        PlayerSettings.ShowingBugReport = false;
    }

    // A game that fails in every frame ends under the form; its report shall be whole all the same.
    public override void Quit() => Task.WaitAny(_gathering);

    /// <summary>
    /// Called by BugReportUpload when no other form is open. Start and ShowContent read
    /// _redisplayBugReport, so it has to be set before they run.
    /// </summary>
    internal static void ShowUploadFailure(string details)
    {
        PlayerSettings.ShowingBugReport = true;
        var form = Open<BugReportHandler>(NAME, TEMPLATE);
        form._redisplayBugReport = true;
        form.Say(FormText.UploadFailed, details);
    }

    protected override void ShowContent() => ModalContent.Active = !_redisplayBugReport;

    /// <summary>
    /// The repeated submission reads the fields afresh, so what was typed during the wait is sent
    /// too.
    /// </summary>
    protected override void Step(Keyboard keyboard)
    {
        if (_userWaitingOnFiles && _gathering.IsCompleted)
            SubmitReport();
        else if (keyboard.WentDown(Key.Tab) && Form.Focused == TitleTextbox)
            Form.Focused = DescriptionTextbox;
    }

    /// <summary>
    /// With one gamepad "Pad" and 3 anomalies, the text is followed by "Gamepads connected:", "-
    /// Pad" and "Framerate anomaly count: 3". Without gamepads the heading stands alone.
    /// </summary>
    private string FullDescription() => DescriptionTextbox.Text
        + "\n\nGamepads connected:" + string.Concat(GameInput.Instance.InputManager.GetConnectedJoysticks().Select(static name => "\n- " + name))
        + "\n\n Framerate anomaly count: " + PlayerSettings.RefreshRateAnomalyCount;

    /// <summary>
    /// The message is a key to be localized, while the details are shown as they come. Without
    /// details the space between them is trimmed away. Nothing here hides the panel again; a later
    /// message takes the place of the earlier.
    /// </summary>
    private void Say(string message, string details = "")
    {
        ErrorModalText.Text = $"{Localization.Localize(message)} {details}".TrimEnd();
        ErrorModal.Active = true;
    }
}
