/*
 * Offers English and Japanese as two touch boxes side by side, and sets IsDone to what
 * LanguageChoice.Choose answers for the box that was tapped.
 */
namespace Quillmere;

/// <summary>One large box for each language. A finger in one of them chooses it.</summary>
internal sealed class LanguageSelectionTouchControlPage : TouchControlInstructionsPage
{
    private const int TOP = 70, WIDTH = 128, HEIGHT = 120;

    private readonly TapControl[] _tapControls;

    public LanguageSelectionTouchControlPage()
        : base(TextBlock.Centred, "SelectLanguagePrompt", []) =>
        _tapControls = [CreateBox(16, Language.English), CreateBox(176, Language.Japanese)];

    public override void Update()
    {
        foreach (var control in _tapControls)
        {
            control.Update();
            // The boxes after the chosen one are left out, so a second finger in the same frame
            // can't change the language again.
            if (IsDone)
                return;
        }
    }

    private TapControl CreateBox(int x, Language language) => Own(new TapControl(x, TOP, Z, WIDTH, HEIGHT, LanguageChoice.NameOf(language), language,
        () => IsDone = LanguageChoice.Choose(language)));
}
