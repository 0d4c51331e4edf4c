/*
 * Dresses the figures met on the map outside the towns, and groups most of them into named sheets
 * of eight. Troll, Cook and Nash each fix what their kind has in common and take the rest as
 * arguments; single figures are written out in full. Callers adjust a result through a with
 * expression, which copies it.
 */
namespace Quillmere.Workshop.People;

/// <summary>Figures of those who are met on a map before they are met in a fight, and who fit on no town's sheet.</summary>
internal static class Opponents
{
    /// <summary>
    /// Must stay above Sheets, whose initialiser reads it directly and through Troll, Cook and
    /// Nash; static fields are set in the order they are written.
    /// </summary>
    private static readonly Worn _head = (Bodies.Head, "skin");

    /// <summary>
    /// She wears no Bodies.Arms or Bodies.Legs, so MovingFigure.Arm and Leg, which look these parts
    /// up, would throw for her.
    /// </summary>
    public static readonly Person Octavia = new() { Skin = "rose-2", Wears = [(Builds.Tentacles, "rose"), (Builds.Mantle, "water", "gold")] };

    /// <summary>
    /// The comments inside name people by their order in the list, so moving an entry means moving
    /// its name too. Where Short is set behind a call it replaces the value from the helper: Cook
    /// gives 1, and the last of the four cooks ends up with 3.
    /// </summary>
    public static readonly (string Sheet, Person[] People)[] Sheets =
    [
        ("Far Roads",
        [
            // Nash on the pier, in the churchyard and at the end; Baramon
            Nash("earth-1", (Builds.Temples, "stone")),
            Nash("stone-1", (Builds.Temples, "stone+1")),
            Nash("stone+1", (Hats.Beard, "stone+1"), (Clothes.Stick, "earth")) with { Short = 1 },
            new() { Wears = [(Builds.Unsaid, "violet-1", "blood")] },
            // the night watchman, the Inspector of Airmail, Maranda, Oriel
            new()
            {
                Skin = "sky-1", Eye = "water",
                Wears =
                [
                    (Builds.Mist, "sky"), (Gear.Coat, "water-1", "sky"), (Bodies.Arms, "water-1"), (Clothes.Cloak, "water-1", "sky+1"), _head,
                    (Hair.Moustache, "sky+2"), (Hair.StrawHat, "night-2", "sky+2"), (Clothes.Lantern, "stone", "sky"),
                ],
            },
            new() { Skin = "water-2", Wears = [(Builds.PillarBox, "blood", "gold")] },
            new()
            {
                Skin = "skin-2", Eye = "sky",
                Wears =
                [
                    (Bodies.Legs, "sky", "earth"), (Clothes.Dress, "sky+1", "sky"), (Bodies.Arms, "sky+1"), (Gear.Scarf, "gold+1"), _head,
                    (Hair.Bun, "stone+1"), (Builds.Earmuffs, "blood"), (Clothes.Stick, "earth"),
                ],
            },
            new()
            {
                Eye = "violet",
                Wears =
                [
                    (Bodies.Legs, "bone", "violet"), (Clothes.Dress, "water", "gold"), (Bodies.Arms, "water"), (Clothes.Cloak, "night-1", "gold"), _head,
                    (Hair.Long, "gold+1"), (Hats.Pointed, "water-1", "gold"),
                ],
            },
        ]),
        ("Brigade",
        [
            // Cleave, Skewer, Bash; Oriel's husband
            Troll("stone-2", (Hats.ChefsHat, "bone+1")),
            Troll("teal-2", (Hats.TopHat, "bone+2", "bone")),
            Troll("earth-2", (Hair.Helmet, "leather-1", "earth")),
            new()
            {
                Skin = "gold-1",
                Wears =
                [
                    (Bodies.Legs, "stone-1", "night-1"), (Gear.Coat, "teal-1", "gold"), (Bodies.Arms, "teal-1"),
                    (Builds.Dial, "gold", "stone"), (Hats.TopHat, "stone", "teal"),
                ],
            },
            // Miri, Misu, Sumi, Rimi
            Cook("gold", (Hair.SoftCap, "gold-1", "violet-1")),
            Cook("teal", (Hair.Mop, "night-2")),
            Cook("rose", (Hats.ChefsHat, "rose")),
            Cook("water", (Hats.Nightcap, "water", "bone+1")) with { Short = 3 },
        ]),
    ];

    /// <summary>
    /// One hide colour serves for skin, ears, face and the second colour of the legs, so a troll
    /// changes colour through a single argument. The hat stands last in the list, after the face.
    /// There is no Bodies.Arms here, so MovingFigure.Arm would throw for a troll.
    /// </summary>
    public static Person Troll(string hide, Worn hat) => new()
    {
        Skin = hide, Eye = "gold+2",
        Wears = [(Bodies.Legs, "stone", hide), (Builds.TrollTrunk, "bone+1", "stone+1"), (Hats.Ears, hide), _head, (Builds.TrollFace, hide), hat],
    };

    /// <summary>One of the Ririmisu.</summary>
    public static Person Cook(string kerchief, Worn hat) => new()
    {
        Short = 1, Skin = "rust-2", Eye = "gold+2",
        Wears =
        [
            (Bodies.Legs, "stone", "night-1"), (Clothes.Tunic, "bone+2", kerchief), (Bodies.Arms, "bone+2"), (Gear.Scarf, kerchief), _head,
            (Hair.Short, "violet-2"), hat, (Hats.Horns, "bone+1"),
        ],
    };

    /// <summary>
    /// Coat, scarf and bag stay the same at any age; only the hair colour and the extra pieces tell
    /// the years. Those pieces go to the end of the list, and with none given he wears just the
    /// common ones.
    /// </summary>
    public static Person Nash(string hair, params Worn[] years) => new()
    {
        Eye = "stone",
        Wears =
        [
            (Bodies.Legs, "night", "leather"), (Gear.Coat, "stone-1", "stone"), (Bodies.Arms, "stone-1"), (Gear.Scarf, "water-1"), _head,
            (Hair.Short, hair), (Gear.Bag, "leather", "gold"), .. years,
        ],
    };
}
