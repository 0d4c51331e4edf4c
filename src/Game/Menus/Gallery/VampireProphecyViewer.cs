/*
 * Shows six verses on a stone slab, each either readable or as garbled filler, depending on one
 * switch for each verse. Start reads the switches and lays out all the text from top to bottom, so
 * a verse doesn't change while the scene is open. Update only darkens the slab and waits for a
 * button to close the scene.
 */
namespace Quillmere;

/// <summary>The slab with the prophecy. A verse can be read once its paintings have hung in the right order.</summary>
public sealed class VampireProphecyViewer : MenuScene
{
    private const int Z = (int)ZLayer.Menus;
    private const int LEFT = 26, TOP = 24, WIDTH = 296, LINE_HEIGHT = 11, VERSE_GAP = 13, LINES_OF_A_VERSE = 3;
    /// <summary>
    /// The switches follow the order of the verses: 146 belongs to the first and 151 to the sixth.
    /// </summary>
    private const int FIRST_VERSE_SWITCH = 146;
    private const float DARKENING_SECONDS = 1.5f;

    private static readonly Color DARK = new(0.15f, 0.15f, 0.15f);

    // In the old script they only have to look like words.
    private static readonly string[] GARBLED_VERSES =
    [
        "Sed viverra, eros sit amet laoreet auctor, risus turpis ruto.",
        "Vestibulum imperdiet ligula eu egestas auctor. Phasellus blandit suscipit ligula, vitae lacinia erat blandit non. "
            + "Fusce ac lobortis lectus. Phasellus vel sem dapibus aet.",
        "Nulla commodo risus ut nisl efficitur, in ultricies turpis congue. Curabitur mollis felis id semasd.",
        "Praesent quis sagittis ex. Vestibulum semper porttitor nunc ac blandit. Integer semper rhoncus felis, "
            + "nec ultricies lorem aliquam non. Integer convallis lectus nonat neque.",
        "Ortor lobortis venenatis. Donec odio metus, tristique eu eleifend ut.",
        "Lorem ipsum dolor sit amet, consectetur adipiscing elit. Vestibulum ditum.",
    ];

    private readonly ColorAdjuster _slabColor = new();
    private Sprite _slab = null!;

    public override void Start()
    {
        base.Start();
        _slab = Own(SpriteUtility.CreateSprite(GameScreen.MinPossibleScreenX, 0, Z, ResourceUtility.LoadTexture("Menus", "Stone Slab"), name: "Slab"));
        // Only starts the darkening. Update advances it and copies the colour to the slab each
        // frame.
        _slabColor.SetColor(DARK, DARKENING_SECONDS);
        int y = TOP;
        for (int verse = 0; verse < GARBLED_VERSES.Length; verse++)
        {
            bool readable = MainData.GetSwitch(FIRST_VERSE_SWITCH + verse);
            var font = readable ? GameFontType.MenuText : GameFontType.VampireProphecyGarbledText;
            // A readable verse yields localization keys, such as VampProphecyPart1Line1 to Line3
            // for verse 0, without those whose text is blank, so a shorter translation leaves no
            // empty rows. A garbled verse is literal text that is split to fit WIDTH.
            foreach (string line in readable ? LineKeys(verse) : WindowUtility.SplitStringIntoLines(GARBLED_VERSES[verse], font, WIDTH, LINES_OF_A_VERSE))
            {
                // Readable lines are keys that still have to be localized, while the filler is
                // already the text to show, hence the opposite flag.
                Own(new TextBlock(LEFT, y, Z, line, GameFont.GetColor(SystemColor.RageBarRed), font, doNotLocalize: !readable));
                y += LINE_HEIGHT;
            }
            // The height of a verse depends on its lines. If the first has two, y goes from 24 to
            // 46, and the gap puts the second verse at 59.
            y += VERSE_GAP;
        }
    }

    public override void Update()
    {
        base.Update();
        _slabColor.Update();
        _slab.Color = _slabColor.CurrentColor;
        // Action closes the slab just as Cancel does, since there is nothing to choose here.
        if (!GameInput.Instance.IsTriggered(GameButton.Cancel) && !GameInput.Instance.IsTriggered(GameButton.Action))
            return;
        SoundEffects.PlayCancel();
        RemoveCurrentScene(DEFAULT_MENU_TRANSITION_OUT_TIME, DEFAULT_MENU_TRANSITION_OUT_TIME);
    }

    /// <summary>Those that say something in this language.</summary>
    private static IEnumerable<string> LineKeys(int verse) => Enumerable.Range(1, LINES_OF_A_VERSE)
        .Select(line => $"VampProphecyPart{verse + 1}Line{line}")
        .Where(static key => !string.IsNullOrWhiteSpace(Localization.Localize(key)));
}
