namespace Quillmere.Workshop.People;

/// <summary>The five of the Red Hollow, who have been dressed for dinner for ninety years.</summary>
internal static class HallowCousins
{
    private static readonly Worn _head = (Bodies.Head, "skin");

    public static readonly (string Sheet, Person[] People) Sheet = ("Cousins",
    [
        // she of the sash, the two sisters, he who remembers soup, and he who has found out about sunsets
        Gowned("teal", (Gear.Scarf, "gold"), _head, (Hats.Curls, "stone+1", "teal"), (Hats.Feather, "gold")),
        Gowned("violet+1", _head, (Hair.Long, "night-2"), (Hats.Eyeglass, "gold")),
        Gowned("blood", _head, (Hair.Long, "night-2"), (Hats.Feather, "blood")),
        Coated("water-1", (Clothes.Apron, "bone+1"), _head, (Hats.Beard, "rust"), (Hats.Nightcap, "rose", "bone+1")),
        Coated("rust", (Gear.Scarf, "gold"), _head, (Hair.Short, "stone+1"), (Hair.StrawHat, "gold", "blood")),
    ]);

    private static Person Gowned(string gown, params Worn[] more) =>
        Pale([(Bodies.Legs, "night", "night"), (Clothes.Dress, gown, "gold"), (Bodies.Arms, gown), .. more]);

    private static Person Coated(string coat, params Worn[] more) =>
        Pale([(Bodies.Legs, "night", "night"), (Gear.Coat, coat, "gold"), (Bodies.Arms, coat), .. more]);

    private static Person Pale(Worn[] wears) => new() { Skin = "bone+1", Eye = "blood", Wears = wears };
}
