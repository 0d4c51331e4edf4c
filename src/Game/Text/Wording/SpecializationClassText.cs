namespace Quillmere;

/// <summary>The choice of a specialisation. The cards describe them in lines of their own, from the table of texts.</summary>
public static class SpecializationClassText
{
    public const string ClassSelectionMenuHeader = "CLASS SELECTION";
    public const string ClassBonusesHeader = "Bonuses:";

    public static readonly string[] RangerBonuses = ["+5% Critical Hit Rate", "+25% Critical Hit Power", "+20 Speed"];
    public static readonly string[] ValkyrieBonuses = ["Increased support ability", "More area of effect"];
    public static readonly string[] PaladinBonuses = ["Can block spells", "Increased utility"];
    public static readonly string[] BerserkerBonuses = ["Replaces MP with Rage", "Rage increases damage", "Can no longer use a shield"];
    public static readonly string[] HealerBonuses = ["Max MP is doubled,"];
    public static readonly string[] OccultistBonuses = ["Use enemy HP for 50% of all", "MP costs"];
    public static readonly string[] ElementalistBonuses = ["+10 MP regen", "Increased elemental power"];
    public static readonly string[] BattleMageBonuses = ["Attack damage increased", "Attacks trigger spell effects"];
}
