/*
 * Dresses two sheets of eight people out of dyed parts and hands them on as data; Townsfolk.Sheets
 * takes both in among its own, and PeopleRoom draws them from there. All but the first two people
 * come from Wrapped or Skirted, which lay down a fixed base and put the given hair, hats and tools
 * on top. A with after the call then changes one trait, such as Short or Skin.
 */
namespace Quillmere.Workshop.People;

/// <summary>Two hundred people in their feast-day wool, and one who came later in wedding shoes.</summary>
internal static class OstreyFolk
{
    /// <summary>
    /// These stay above Sheets: static fields are set in written order, and Wrapped and Skirted
    /// read both while Sheets is being built. Further down they would still be null then.
    /// </summary>
    private static readonly Worn _head = (Bodies.Head, "skin"), _boots = (Bodies.Legs, "night", "leather-1");

    /// <summary>
    /// A person's index is their place on the drawn sheet, four to a row, so the fifth entry opens
    /// the second row.
    /// </summary>
    public static readonly (string Sheet, Person[] People)[] Sheets =
    [
        ("Ostrey",
        [
            // Ane, Renzo, the storekeeper, the reeve
            new() { Eye = "water", Wears = [_boots, (Clothes.Dress, "water", "bone+1"), (Bodies.Arms, "water"), (Gear.Scarf, "bone+1"),
                _head, (Hair.Plaits, "bone+1", "blood"), (Builds.Earmuffs, "blood")] },
            new() { Skin = "skin-1", Wears = [_boots, (Gear.Coat, "bone+1", "blood"), (Bodies.Arms, "bone+1"),
                _head, (Hair.Mop, "night-2"), (Hair.Moustache, "night-2")] },
            Wrapped("moss", "gold", (Hats.Beard, "rust"), (Hair.SoftCap, "leather", "rust")),
            Skirted("violet", "gold", (Hair.Bun, "stone+1"), (Clothes.Stick, "earth")),
            // Liv, Pekka, the fiddler, the cook
            Skirted("blood", "bone+1", (Hats.Hood, "blood", "gold")) with { Short = 3 },
            Wrapped("teal", "gold", (Hair.Mop, "rust"), (Hats.Nightcap, "gold", "bone+1")) with { Short = 3 },
            Wrapped("rust", "leaf", (Hair.Short, "earth"), (Hair.Moustache, "earth"), (Hats.TopHat, "night-1", "blood")),
            Skirted("leaf", "rust", (Hair.Kerchief, "rust", "earth"), (Clothes.Apron, "bone+1")) with { Skin = "skin-2" },
        ]),
        ("Ostrey Guests",
        [
            Wrapped("water", "blood", (Hats.Beard, "stone+1"), (Hats.Nightcap, "blood", "bone+1")),
            Skirted("rose", "bone+1", (Hats.Curls, "stone+1", "rose")),
            Wrapped("gold-1", "teal", (Hair.Short, "earth-2"), (Builds.Earmuffs, "teal")) with { Skin = "skin-2" },
            Skirted("teal", "gold", (Hair.Long, "rust")),
            Wrapped("blood-1", "bone+1", (Hair.SoftCap, "night", "gold")),
            Skirted("gold", "blood", (Hair.Plaits, "earth-1", "blood")) with { Skin = "skin-1" },
            Wrapped("leather", "water", (Hats.Beard, "earth-1"), (Hats.Hood, "leather", "earth-1")),
            Skirted("water+1", "rose", (Hair.Tail, "gold", "rose"), (Builds.Earmuffs, "rose")) with { Short = 3 },
        ]),
    ];

    /// <summary>
    /// Drawing follows this order, so the scarf lies over the coat and whatever is in more lies
    /// over the head.
    /// </summary>
    private static Person Wrapped(string coat, string scarf, params Worn[] more) =>
        new() { Wears = [_boots, (Gear.Coat, coat, "bone+1"), (Bodies.Arms, coat), (Gear.Scarf, scarf), _head, .. more] };

    /// <summary>
    /// The sleeves repeat the dress's dye; only the dress gets bone+1 as its second.
    /// </summary>
    private static Person Skirted(string dress, string scarf, params Worn[] more) =>
        new() { Wears = [_boots, (Clothes.Dress, dress, "bone+1"), (Bodies.Arms, dress), (Gear.Scarf, scarf), _head, .. more] };
}
