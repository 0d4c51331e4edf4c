namespace Quillmere;

/// <summary>
/// A form for mouse and keyboard that lies over the game. Its content is seen from the frame after its start, and Escape
/// closes it. A closed form is gone: the next one is made anew from its template.
/// </summary>
public abstract class ModalForm : Behaviour
{
    protected const int MARGIN = 8, ROW = 13;

    private bool _setContentToVisible = true;

    /// <param name="height">Of the content, in virtual pixels.</param>
    /// <param name="roomBelow">For what else the form may show.</param>
    protected ModalForm(string name, string heading, int width, int height, int roomBelow = 0)
    {
        Form = new Form(name, width, height + roomBelow, Style());
        ModalContent = new Panel(Form, new Rect(0, 0, width, height)) { Active = false };
        AddCaption(MARGIN, MARGIN - 2, width - 2 * MARGIN, heading).Color = GameFont.GetColor(SystemColor.ColorCritical);
        string hint = Localization.Localize(FormText.EscapeCloses);
        int hintWidth = GameFont.MeasureStringWidth(hint, false) + 1;
        _ = new Caption(ModalContent, new Rect(width - MARGIN - hintWidth, MARGIN - 2, hintWidth, ROW), hint)
        {
            Color = GameFont.GetColor(SystemColor.ColorDisabled),
        };
        Form.Attach(this);
    }

    /// <summary>The keys are for a form now.</summary>
    public static bool IsAnyOpen => PlayerSettings.ShowingBugReport || PlayerSettings.ShowingLqaTools || TwitchChannelFormHandler.IsModalActive;

    internal Form Form { get; }

    protected Panel ModalContent { get; }

    /// <summary>Tells how each form is built.</summary>
    public static void RegisterTemplates()
    {
        Resources.AddTemplate(TwitchChannelFormHandler.TEMPLATE, static () => new TwitchChannelFormHandler().Form);
        Resources.AddTemplate(BugReportHandler.TEMPLATE, static () => new BugReportHandler().Form);
        Resources.AddTemplate(LqaTools.TEMPLATE, static () => new LqaTools().Form);
    }

    /// <summary>The lettering of the menus, in the player's language.</summary>
    internal static FormStyle Style()
    {
        var lettering = GameFont.FontsOf(CustomSettings.Language)[GameFontType.MenuText];
        return new FormStyle(lettering.Font, lettering.FontSize) { Text = GameFont.GetColor(SystemColor.ColorDefault) };
    }

    public sealed override void Frame()
    {
        if (_setContentToVisible)
            ShowContent();
        _setContentToVisible = false;
        if (Devices.Keyboard.WentDown(Key.Escape))
            CloseModal();
        else
            Step(Devices.Keyboard);
    }

    public virtual void CloseModal()
    {
        Display.Window.CursorVisible = false;
        // The key that closed the form is no news to the game.
        GameInput.Instance.Update();
        Form.Active = false;
        Form.Destroy();
    }

    /// <summary>The form of this name that is open, or else a new one.</summary>
    protected static T Open<T>(string name, string template) where T : ModalForm
    {
        Display.Window.CursorVisible = true;
        return (World.Find(name) ?? ResourceUtility.Load<Node>(template))!.Get<T>()!;
    }

    protected virtual void ShowContent() => ModalContent.Active = true;

    /// <summary>Every frame while it is open.</summary>
    protected abstract void Step(Keyboard keyboard);

    protected Caption AddCaption(int x, int y, int width, string text) => new(ModalContent, new Rect(x, y, width, ROW), Localization.Localize(text));

    protected Button AddButton(int x, int y, int width, string text, Action clicked) =>
        new(ModalContent, new Rect(x, y, width, ROW), Localization.Localize(text), clicked);
}
