/*
 * Lays out a framed box, its message lines and one or two options, and keeps them hidden until
 * Show. The owner calls Show first, then Update regularly, which turns input into a moved
 * selection or, through Answer, into a Result. From then on the box is hidden and Update ignores
 * input until Show clears HasResult, so one instance can ask again.
 */
namespace Quillmere;

/// <summary>
/// A box in the middle of the screen that asks for Yes or No, or only tells something.
/// Its owner updates it and polls <see cref="HasResult"/>.
/// </summary>
public sealed class ConfirmationWindow : Composite
{
    private const int MOST_LINES = 5;
    private const int LINE_HEIGHT = 11;
    private const int PADDING = 8;
    private const int MIN_WIDTH = 120, MAX_WIDTH = 240;

    private readonly TextBlock _yesOption;
    private readonly TextBlock? _noOption;
    private readonly bool _defaultSelectionIsNo;
    private bool _noIsSelected;

    /// <param name="messageParameters">What fills the {0} of each line.</param>
    /// <param name="showAlpha">True when a dark layer lies below already; false brings one along.</param>
    public ConfirmationWindow(string[] messageLines, string[]?[]? messageParameters = null, int z = (int)ZLayer.Menus + 80, bool defaultSelectionIsNo = false,
        bool onlyOkOption = false, bool centerOptions = false, bool showAlpha = true)
    {
        _defaultSelectionIsNo = defaultSelectionIsNo;
        if (!showAlpha)
            Own(TransitionManager.CreateTransition("Backdrop", Color.Black.WithAlpha(0.75f), z));

        // Only the first line is measured, so it sets the width for all of them, and an empty
        // array throws here. A measured 50 gives 82 and is raised to 120, 150 gives 182, and 300
        // is cut to 240.
        int width = Math.Clamp(GameFont.MeasureStringWidth(messageLines[0], true) + 32, MIN_WIDTH, MAX_WIDTH);
        // Two lines with Yes and No give 11 * 4 + 15 = 59: the text starts 8 below the top, Yes
        // stands at 34 and No at 45.
        int height = LINE_HEIGHT * (messageLines.Length + (onlyOkOption ? 1 : 2)) + 15;
        int left = GameScreen.MiddleX - width / 2, top = GameScreen.MiddleY - height / 2;
        Own(Window.CreateBox("Confirmation Window", left, top, width, height, z + 1, backgroundOpacity: 255));

        int y = top + PADDING;
        // When messageParameters is given, it needs an entry, which may be null, for each line
        // drawn.
        for (int i = 0; i < Math.Min(messageLines.Length, MOST_LINES); i++, y += LINE_HEIGHT)
            Own(new TextBlock(left + PADDING, y, z + 2, Localization.Localize(messageLines[i], messageParameters?[i]), doNotLocalize: true));

        y += PADDING / 2;
        _yesOption = Own(Option(onlyOkOption ? "OK" : "Yes", y));
        if (!onlyOkOption)
            _noOption = Own(Option("No", y + LINE_HEIGHT));
        Visible = false;

        TextBlock Option(string text, int optionY) => new(
            textWidth => centerOptions ? TextBlock.Centred(textWidth) : left + width - textWidth - PADDING, optionY, z + 2, text);
    }

    /// <summary>The player has answered.</summary>
    public bool HasResult { get; private set; }

    /// <summary>True for Yes and for OK.</summary>
    public bool Result { get; private set; }

    public void Show()
    {
        HasResult = false;
        // Without a No option the default is overruled, since Action on OK would otherwise answer
        // false.
        Select(no: _defaultSelectionIsNo && _noOption != null);
        Visible = true;
    }

    public void Update()
    {
        if (HasResult)
            return;
        var input = GameInput.Instance;
        // Up counts only while No is selected and Down only while Yes is, so the selection doesn't
        // wrap around.
        if (_noOption != null && input.IsTriggered(_noIsSelected ? GameButton.Up : GameButton.Down))
        {
            Select(!_noIsSelected);
            SoundEffects.PlayCursor();
        }
        else if (input.IsTriggered(GameButton.Cancel))
        {
            // Cancel means false whatever is selected, even when OK is the only option.
            Answer(false);
            SoundEffects.PlayCancel();
        }
        else if (input.IsTriggered(GameButton.Action))
        {
            Answer(!_noIsSelected);
            SoundEffects.PlayDecision();
        }
    }

    private void Answer(bool yes)
    {
        HasResult = true;
        Result = yes;
        Visible = false;
    }

    private void Select(bool no)
    {
        _noIsSelected = no;
        _yesOption.SetColor(GameFont.GetColor(no ? SystemColor.ColorDefault : SystemColor.Highlight));
        _noOption?.SetColor(GameFont.GetColor(no ? SystemColor.Highlight : SystemColor.ColorDefault));
    }
}
