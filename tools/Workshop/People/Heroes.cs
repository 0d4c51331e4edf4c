/*
 * Dresses the four heroes as Person values, built once and shared. Variants are derived with
 * Without, With or a with expression, as in DuvoSheets, which leaves these untouched.
 */
namespace Quillmere.Workshop.People;

/// <summary>The four as one meets them on the road.</summary>
internal static class Heroes
{
    /// <summary>
    /// DuvoSheets.Crawling takes the colour of her back from the cloak, and MovingFigure looks up
    /// cloak, arms and legs by part, so removing one of these makes them throw.
    /// </summary>
    public static readonly Person Duvo = new()
    {
        Eye = "leaf",
        Wears =
        [
            (Clothes.Bow, "earth+1"), (Bodies.Legs, "earth", "leather"), (Clothes.Tunic, "leather", "gold"), (Bodies.Arms, "leather"),
            (Clothes.Cloak, "leaf", "gold"),
            (Bodies.Head, "skin"), (Clothes.Quiver, "earth", "blood"), (Clothes.BowOver, "earth", "bone"), (Hair.Tail, "rust", "leaf"),
        ],
    };

    public static readonly Person Aldric = new()
    {
        Skin = "skin",
        Wears =
        [
            (Gear.GateBehind, "stone", "earth"), (Bodies.Legs, "stone", "stone-1"), (Gear.Plate, "stone", "blood"), (Bodies.Arms, "stone"),
            (Bodies.Head, "skin"), (Hair.Short, "earth-1"), (Hair.Moustache, "earth-1"), (Gear.Gate, "stone", "earth"),
        ],
    };

    /// <summary>
    /// Must stay below Aldric: static fields are set in the order they are written, and above him
    /// he would still be null.
    /// </summary>
    public static readonly Person AldricWithAnAxe = Aldric.Without(Gear.Gate, Gear.GateBehind).With((Gear.Axe, "stone", "earth"));

    public static readonly Person Mira = new()
    {
        Eye = "violet",
        Wears =
        [
            (Bodies.Legs, "violet-1", "blood-1"), (Clothes.Dress, "violet", "rose"), (Bodies.Arms, "violet"), (Bodies.Head, "skin"), (Hair.Long, "night+1"),
            (Hats.Pointed, "violet-1", "gold"), (Gear.Umbrella, "water-1", "gold"),
        ],
    };

    public static readonly Person Corin = new()
    {
        Eye = "water",
        Wears =
        [
            (Bodies.Legs, "night-1", "leather-1"), (Gear.Coat, "teal-1", "bone+1"), (Bodies.Arms, "teal-1"), (Bodies.Head, "skin"),
            (Hair.Tail, "gold", "teal"), (Hats.Feather, "rust"),
        ],
    };
}
