/*
 * Builds a card with a title, text and bonuses for one class, under a black layer whose opacity
 * shows whether the card is chosen. Setting Highlighted only gives the colour adjuster a new
 * target; Update advances it and copies the colour to the layer. The owner therefore has to keep
 * calling Update, or the card never changes its shade.
 */
using static Quillmere.SpecializationClassText;

namespace Quillmere;

/// <summary>A card that describes one of the classes someone can become. The one that isn't highlighted lies in the dark.</summary>
public sealed class SpecClassSelectionWindow : Composite
{
    private const float STARTING_OPACITY = 0.15f, DARKENED_OPACITY = 0.7f, COLOR_CHANGE_TIME = 0.3f;
    private const int PADDING = 8, LINE_HEIGHT = 11, DESCRIPTION_LINES = 6;

    /// <summary>
    /// The constructor looks the class up with the indexer, so a class without an entry here can't
    /// be shown: it throws.
    /// </summary>
    private static readonly Dictionary<CharacterSpecializationClass, string[]> BONUSES = new()
    {
        [CharacterSpecializationClass.Ranger] = RangerBonuses,
        [CharacterSpecializationClass.Valkyrie] = ValkyrieBonuses,
        [CharacterSpecializationClass.Paladin] = PaladinBonuses,
        [CharacterSpecializationClass.Berserker] = BerserkerBonuses,
        [CharacterSpecializationClass.Healer] = HealerBonuses,
        [CharacterSpecializationClass.Occultist] = OccultistBonuses,
        [CharacterSpecializationClass.Elementalist] = ElementalistBonuses,
        [CharacterSpecializationClass.BattleMage] = BattleMageBonuses,
    };

    private readonly Sprite _alphaLayer;
    private readonly ColorAdjuster _colorAdjuster = new();

    public SpecClassSelectionWindow(int x, int y, int z, int width, int height, CharacterSpecializationClass specClass)
    {
        SpecClass = specClass;
        Own(Window.CreateBox("Spec Class Window", x, y, width, height, z));
        // Two pixels smaller on each side, so the rim stays uncovered: a width of 150 gives 146.
        // At z + 5 it lies above the text at z + 2, which is darkened with the card.
        _alphaLayer = Own(TransitionManager.CreateAlphaWindow(x + 2, y + 2, width - 4, height - 4, Color.Black.WithAlpha(STARTING_OPACITY), z + 5));
        // Starts the adjuster from the layer's own colour, so Update has the right one to copy
        // before Highlighted is first set.
        _colorAdjuster.SetColor(_alphaLayer.Color, 0);

        string title = specClass.GetDescription();
        Write(PADDING, title, SystemColor.ColorCritical, GameFontType.MenuHeader);
        string key = title.Replace(" ", "", StringComparison.Ordinal);
        for (int line = 0; line < DESCRIPTION_LINES; line++)
            Write(27 + LINE_HEIGHT * line, $"{key}Line{line + 1}Placeholder", SystemColor.ColorDefault);
        Write(113, ClassBonusesHeader, SystemColor.ColorCritical);
        int bonusY = 124;
        foreach (string bonus in BONUSES[specClass])
        {
            Write(bonusY, bonus, SystemColor.ColorDefault);
            bonusY += LINE_HEIGHT;
        }

        void Write(int below, string text, SystemColor color, GameFontType font = GameFontType.MenuText) =>
            Own(new TextBlock(x + PADDING, y + below, z + 2, text, GameFont.GetColor(color), font));
    }

    public CharacterSpecializationClass SpecClass { get; }

    /// <summary>
    /// Lit fades to opacity 0, unlit to 0.7. A fade turned round after 0.1 has 0.2 left, so the way
    /// back takes 0.3 - 0.2 = 0.1.
    /// </summary>
    public bool Highlighted
    {
        get;
        set
        {
            field = value;
            // Who thinks better of it midway gets back as fast as they came.
            _colorAdjuster.SetColor(Color.Black.WithAlpha(value ? 0 : DARKENED_OPACITY), COLOR_CHANGE_TIME - _colorAdjuster.TimeRemaining);
        }
    }

    public void Update()
    {
        _colorAdjuster.Update();
        _alphaLayer.Color = _colorAdjuster.CurrentColor;
    }
}
