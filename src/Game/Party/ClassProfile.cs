/*
 * Keeps one fixed profile for each class and hands it out through Of. Callers share the same
 * instance, which cannot change after it is built. The numbers of gear and stones are item IDs, so
 * they have to fit the item database.
 */
namespace Quillmere;

/// <summary>How someone of a class joins the party, and the stone that improves the class's skills.</summary>
internal sealed record ClassProfile
{
    private static readonly ClassProfile ARCHER = new()
    {
        Level = 1, Power = 10, Wisdom = 10, Defense = 10, Agility = 10,
        Weapon = 1228, Shield = 1229, Armor = 1226, Helmet = 1227, Accessory = null,
        UpgradeStone = 1259, Hero = "Duvo",
    };

    private static readonly ClassProfile WARRIOR = new()
    {
        Level = 4, Power = 20, Wisdom = 10, Defense = 40, Agility = 10,
        Weapon = 1236, Shield = 1237, Armor = 1234, Helmet = 1235, Accessory = 1244,
        UpgradeStone = 1260, Hero = "Aldric",
        LevelsWithoutPoint = 0,
    };

    private static readonly ClassProfile BARD = new()
    {
        Level = 15, Power = 80, Wisdom = 60, Defense = 30, Agility = 10,
        Weapon = 1014, Shield = 1029, Armor = 1230, Helmet = 1231, Accessory = 1243,
        UpgradeStone = 1261, Hero = "Corin",
    };

    private static readonly ClassProfile MAGE = new()
    {
        Level = 11, Power = 60, Wisdom = 45, Defense = 25, Agility = 10,
        Weapon = 1015, Shield = 1059, Armor = 1238, Helmet = 1239, Accessory = 1242,
        UpgradeStone = 1262, Hero = "Mira",
    };

    /// <summary>
    /// Level and stats belong together: the four stats add up to 40, plus 10 for each level that
    /// brings a point. The bard has 40 + 10 × (15 - 1) = 180, the warrior 40 + 10 × (4 - 0) = 80.
    /// </summary>
    public required int Level { get; init; }
    public required int Power { get; init; }
    public required int Wisdom { get; init; }
    public required int Defense { get; init; }
    public required int Agility { get; init; }

    public required int Weapon { get; init; }
    public required int Shield { get; init; }
    public required int Armor { get; init; }
    public required int Helmet { get; init; }
    public required int? Accessory { get; init; }

    /// <summary>
    /// Has to lie within the range of upgrade stones in Bag, 1259 to 1262, for the bag to show
    /// their tutorial.
    /// </summary>
    public required int UpgradeStone { get; init; }

    /// <summary>Whom the pictures of the class's things are named after.</summary>
    public required string Hero { get; init; }

    public Texture? UpgradeStoneIcon => ResourceUtility.LoadTexture("Icons", Hero + "SkillStone");

    /// <summary>The first level brings no stat point, except to a warrior.</summary>
    public int LevelsWithoutPoint { get; init; } = 1;

    /// <summary>
    /// A class without a case of its own gets the archer's profile, not an exception.
    /// </summary>
    public static ClassProfile Of(CharacterBaseClass baseClass) => baseClass switch
    {
        CharacterBaseClass.Warrior => WARRIOR,
        CharacterBaseClass.Bard => BARD,
        CharacterBaseClass.Mage => MAGE,
        _ => ARCHER,
    };
}
