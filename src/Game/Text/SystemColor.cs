namespace Quillmere;

/// <summary>The colours of texts and controls, by what they say. <see cref="GameFont.GetColor"/> turns them into real ones.</summary>
public enum SystemColor
{
    ColorDefault = 0,
    ColorLabel = 1,
    ColorDisabled = 3,
    ColorCritical = 4,
    ColorKnockout = 5,
    Purple = 6,
    AlreadyLearnedRecipe = 7,

    /// <summary>The colour that the player chose for whatever is selected.</summary>
    Highlight = 8,
    ColorHeal = 9,
    Blue = 10,
    Red = 11,
    ColorDebuff = 12,
    ColorMp = 13,
    DisabledAndHighlighted = 14,
    RageBarRed = 15,
}
