/*
 * Supplies the headers, descriptions and bonuses for choosing among eight specialisations. Each
 * class has one description as running text and one array of short bonus lines, tied together only
 * by the class name at the front, so a new class needs both. The arrays are shared objects:
 * readonly guards the reference, not the elements, so callers must not write to them.
 */
namespace Quillmere;

/// <summary>The choice of a specialisation. The cards describe them in lines of their own, from the table of texts.</summary>
public static class SpecializationClassText
{
    public const string ClassSelectionMenuHeader = "CLASS SELECTION";
    public const string ClassBonusesHeader = "Bonuses:";

    public const string RangerDescription =
        "Masters of hunting and scouting, rangers specialize in identifying the weaknesses of their opponents and striking where most effective.";

    public const string ValkyrieDescription =
        "Hybrids of physical and magical, valkyries understand that the aether flows through everything, and use it to guide their holy magic.";

    /// <summary>
    /// The pieces are joined at compile time with nothing between them, so the blank after "spells
    /// and" keeps the words apart. The double blanks between sentences yield an empty word if the
    /// text is split at blanks.
    /// </summary>
    public const string PaladinDescription =
        "Bearers of truth, bringers of light and justice.  Paladins are the pinnacle of mitigation, borrowing from the aether to block spells and "
        + "support their allies.";

    public const string BerserkerDescription =
        "Anger, rage, fury.  These are the fuel of berserkers.  Berserkers charge into battle with dual axes, foregoing defense in lieu of a strong "
        + "offense.";

    public const string HealerDescription =
        "Fully attune yourself to the aether, forego the temptation of dark magic.  Let the aether become a well of energy you can draw from freely, "
        + "let it enhance your restorative magic.";

    public const string OccultistDescription =
        "Embrace the abyss, use its power to give strength to you and your allies.  You can use your enemies' very life force to power your spells, "
        + "all you have to do is borrow from the darkness.";

    public const string ElementalistDescription =
        "Embrace the power of the elements greedily.  Take all they have to offer and unlock the true potential of your spells.";

    public const string BattleMageDescription =
        "Learn the dance of the elements, the harmonious flow of magical and physical.  Let your battle staff be an extension of your magical "
        + "prowess.";

    /// <summary>
    /// The arrays hold from one to three lines, so a reader should go by Length and not expect a
    /// fixed count.
    /// </summary>
    public static readonly string[] RangerBonuses = ["+5% Critical Hit Rate", "+25% Critical Hit Power", "+20 Speed"];
    public static readonly string[] ValkyrieBonuses = ["Increased support ability", "More area of effect"];
    public static readonly string[] PaladinBonuses = ["Can block spells", "Increased utility"];
    /// <summary>
    /// The first line is why other texts have rage variants, such as BerserkerWisDescription and
    /// StatusMenuText.RageRegenLabel.
    /// </summary>
    public static readonly string[] BerserkerBonuses = ["Replaces MP with Rage", "Rage increases damage", "Can no longer use a shield"];
    public static readonly string[] HealerBonuses = ["Max MP is doubled,"];
    /// <summary>
    /// An element is a line, not a bonus: these two form one sentence, "Use enemy HP for 50% of all
    /// MP costs". Their order matters, and counting elements does not count bonuses.
    /// </summary>
    public static readonly string[] OccultistBonuses = ["Use enemy HP for 50% of all", "MP costs"];
    public static readonly string[] ElementalistBonuses = ["+10 MP regen", "Increased elemental power"];
    public static readonly string[] BattleMageBonuses = ["Attack damage increased", "Attacks trigger spell effects"];
}
