/*
 * Dresses the named people of the maps as lists of dyed parts, and makes up unnamed passers-by
 * from a number. Sheets and Writers are filled once, when the class is initialised, with Brand,
 * Kobold and Guest supplying figures that share an outfit. They hold people, not pictures:
 * PeopleRoom later calls Block on each person and lays the results out on sheets. Asleep goes back
 * into Sheets for a head to put on a pillow. PasserBy uses none of the tables and works out an
 * outfit from remainders of its number and some throws of the dice.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.People;

/// <summary>People with names, in the order of their sheets.</summary>
internal static class Townsfolk
{
    /// <summary>
    /// Cloth is the first dye of the part and boots the second, so Legs("bone", "skin") gives a
    /// bather bare feet under pale cloth. It comes first in a Wears list because everything else is
    /// drawn over it.
    /// </summary>
    private static Worn Legs(string cloth = "earth", string boots = "leather") => (Bodies.Legs, cloth, boots);

    /// <summary>
    /// This has to stay above Sheets and Writers. Static fields are set in written order, and both
    /// tables, as well as Brand, Kobold and Guest, read it while they are being filled. Further
    /// down it would still be null, and Person would fail on it when drawing. One head can serve
    /// people of different skin, because the marks w to Z in a part take their colour from
    /// Person.Skin and not from the dye given here.
    /// </summary>
    private static readonly Worn _head = (Bodies.Head, "skin");

    /// <summary>
    /// The sheet name becomes the picture's name and must be unique, and a person's index is their
    /// number on that sheet. PeopleRoom finds sleepers by both, so add people at the end and keep
    /// to eight, the number a sheet has room for. Inside Wears later parts cover earlier ones,
    /// which is why clothes come before the head and hats after the hair. Dyes are parsed from text
    /// as the table is filled: a misspelt one compiles, but Enum.Parse throws and the class can't
    /// be used at all.
    /// </summary>
    public static readonly (string Sheet, Person[] People)[] Sheets =
    [
        ("Ambren",
        [
            // Ma Tully, Nash, Sella, Wenzel
            new() { Wears = [Legs(), (Clothes.Dress, "blood", "gold"), (Bodies.Arms, "blood"), (Clothes.Apron, "bone+1"),
                _head, (Hair.Bun, "bone-1"), (Hats.Pencils, "blood", "gold")] },
            Opponents.Nash("earth-1"),
            new() { Eye = "leaf", Wears = [Legs("night"), (Gear.Coat, "stone-1", "stone"), (Bodies.Arms, "stone-1"), _head, (Hats.Hood, "stone-1", "rust")] },
            new() { Short = 2, Eye = "water", Wears = [Legs("earth"), (Clothes.Waistcoat, "moss", "bone"), (Bodies.Arms, "bone+1"),
                _head, (Hair.Sage, "stone"), (Hats.Eyeglass, "gold")] },
            // Bess, Greta, the baker, the baker's boy
            new() { Skin = "skin-2", Wears = [Legs(), (Clothes.Dress, "night", "gold"), (Bodies.Arms, "night"), (Gear.Scarf, "night+1"),
                _head, (Hats.Curls, "earth-2", "violet")] },
            new() { Skin = "skin-1", Wears = [Legs(), (Clothes.Dress, "teal", "bone"), (Bodies.Arms, "bone+1"), (Gear.Scarf, "gold"),
                _head, (Hair.Long, "night-2")] },
            new() { Skin = "skin-1", Wears = [Legs("bone"), (Clothes.Tunic, "bone+1", "earth"), (Bodies.Arms, "bone+1"), (Clothes.Apron, "bone+1"),
                _head, (Hair.SoftCap, "bone", "earth-1"), (Hair.Moustache, "earth-1")] },
            new() { Short = 3, Wears = [Legs(), (Clothes.Tunic, "rust", "earth"), (Bodies.Arms, "rust"),
                _head, (Hair.Mop, "earth"), (Clothes.Basket, "earth+1", "gold")] },
        ]),
        ("Orchards",
        [
            // Gran Pell, Old Quince, a Pell, a Quince
            new() { Eye = "water", Wears = [Legs(), (Clothes.Dress, "water", "water-1"), (Bodies.Arms, "bone+1"), (Clothes.Apron, "water+1"),
                _head, (Hair.Bun, "stone+1"), (Clothes.Stick, "earth")] },
            new() { Wears = [Legs("earth"), (Clothes.Waistcoat, "moss", "bone"), (Bodies.Arms, "bone+1"),
                _head, (Hats.Beard, "stone+1"), (Hair.StrawHat, "gold", "blood"), (Hats.Leaves, "leaf")] },
            new() { Wears = [Legs("water-1"), (Clothes.Tunic, "water", "bone"), (Bodies.Arms, "water"),
                _head, (Hair.Short, "gold"), (Clothes.Basket, "earth+1", "blood")] },
            new() { Wears = [Legs("moss-1"), (Clothes.Dress, "moss", "gold"), (Bodies.Arms, "bone+1"),
                _head, (Hair.Kerchief, "moss", "earth"), (Clothes.Basket, "earth+1", "blood")] },
            // Pell's girl, Quince's boy, a cider maker, Oswin the pedlar
            new() { Short = 3, Eye = "water", Wears = [Legs(), (Clothes.Dress, "water+1", "bone"), (Bodies.Arms, "bone+1"),
                _head, (Hair.Plaits, "gold", "water")] },
            new() { Short = 3, Wears = [Legs(), (Clothes.Waistcoat, "moss", "bone"), (Bodies.Arms, "bone+1"), _head, (Hair.Mop, "rust")] },
            new() { Skin = "skin-1", Wears = [Legs("earth"), (Clothes.Tunic, "leather", "earth"), (Bodies.Arms, "leather"), (Clothes.Apron, "earth+1"),
                _head, (Hair.Short, "earth-2"), (Hats.Beard, "earth-2")] },
            new() { Eye = "leaf", Wears = [Legs("earth"), (Gear.Coat, "gold-1", "gold"), (Bodies.Arms, "gold-1"),
                _head, (Hair.Moustache, "bone"), (Hair.StrawHat, "teal", "rust"), (Hats.Feather, "blood"), (Gear.Pack, "leather", "rust")] },
        ]),
        ("Springs",
        [
            // Hobb, Jory, two curtain thieves
            new() { Skin = "skin-2", Wears = [Legs("sky+1"), (Clothes.Dress, "bone+1", "sky"), (Bodies.Arms, "skin-1"),
                _head, (Hair.Moustache, "night-1"), (Hats.Turban, "sky")] },
            new() { Short = 3, Skin = "skin-1", Eye = "water", Wears = [Legs("water", "leather"), (Clothes.Tunic, "rust", "bone"), (Bodies.Arms, "skin"),
                _head, (Hair.Mop, "gold"), (Hats.Goggles, "leather", "water")] },
            new() { Eye = "leaf", Wears = [Legs("night"), (Clothes.Tunic, "night", "earth"), (Bodies.Arms, "night"), (Clothes.Cloak, "rose", "gold"),
                _head, (Gear.Mask, "night-1"), (Hats.Hood, "rose", "earth")] },
            new() { Wears = [Legs("night"), (Clothes.Tunic, "night", "earth"), (Bodies.Arms, "night"), (Clothes.Cloak, "teal", "gold"),
                _head, (Gear.Mask, "night-1"), (Hats.Hood, "teal", "earth-1")] },
            // the mayor, three bathers
            new() { Eye = "blood", Wears = [Legs("night"), (Gear.Coat, "blood-1", "gold"), (Bodies.Arms, "blood-1"), (Gear.Scarf, "bone+1"),
                _head, (Hats.Curls, "earth", "earth")] },
            new() { Wears = [Legs("bone", "skin"), (Clothes.Dress, "sky+1", "bone"), (Bodies.Arms, "skin+1"),
                _head, (Hair.Tail, "earth", "sky"), (Hair.StrawHat, "gold", "sky")] },
            new() { Skin = "skin-1", Wears = [Legs("bone", "skin"), (Clothes.Dress, "rose+1", "bone"), (Bodies.Arms, "skin"), _head, (Hats.Turban, "rose")] },
            new() { Wears = [Legs("bone", "skin"), (Clothes.Dress, "bone+1", "teal"), (Bodies.Arms, "skin+1"),
                _head, (Hats.Beard, "rust"), (Hair.StrawHat, "gold", "teal")] },
        ]),
        ("Quarry",
        [
            // Dorrick, Wick, two quarrymen
            new() { Skin = "skin-1", Wears = [Legs("earth"), (Clothes.Tunic, "earth+1", "leather"), (Bodies.Arms, "earth+1"),
                _head, (Hats.Beard, "leather-1"), (Hair.Helmet, "stone", "earth"), (Hats.Candle, "bone+1")] },
            new() { Eye = "water", Wears = [Legs("earth"), (Clothes.Waistcoat, "leather", "bone"), (Bodies.Arms, "bone+1"),
                _head, (Hair.Mop, "rust"), (Hats.Feather, "bone+1")] },
            new() { Skin = "skin-2", Wears = [Legs("bone-1"), (Clothes.Tunic, "bone", "leather"), (Bodies.Arms, "bone"),
                _head, (Hair.Helmet, "stone", "earth-2")] },
            new() { Wears = [Legs("bone-1"), (Clothes.Waistcoat, "bone", "rust"), (Bodies.Arms, "rust"), _head, (Hair.Kerchief, "rust", "gold")] },
            // Nib and her kobolds
            Kobold("bone+1", "water"), Kobold("rose+1", "rose"), Kobold("sky+1", "violet"), Kobold("gold+1", "blood"),
        ]),
        .. OstreyFolk.Sheets,
        HallowCousins.Sheet,
        ("Sleepless",
        [
            // Mabel who bakes, Ottil who forges, a sculptor, the carter who drives the bread
            new() { Skin = "skin-1", Wears = [Legs(), (Clothes.Dress, "rust+1", "bone"), (Bodies.Arms, "bone+1"), (Clothes.Apron, "bone+1"),
                _head, (Hats.Curls, "earth-1", "bone+1"), (Clothes.Basket, "earth+1", "gold")] },
            new() { Skin = "skin-2", Wears = [Legs("night"), (Clothes.Tunic, "stone", "leather"), (Bodies.Arms, "skin-2"), (Clothes.Apron, "earth-2"),
                _head, (Hair.Kerchief, "blood", "earth-2"), (Hats.Goggles, "leather", "gold")] },
            new() { Wears = [Legs("bone"), (Gear.Coat, "bone", "bone+1"), (Bodies.Arms, "bone"), (Gear.Scarf, "violet"),
                _head, (Hats.Beard, "stone+1"), (Hair.SoftCap, "violet", "stone+1")] },
            new() { Wears = [Legs("earth"), (Clothes.Tunic, "teal", "gold"), (Bodies.Arms, "bone+1"),
                _head, (Hair.Plaits, "gold", "teal"), (Hair.StrawHat, "gold", "blood")] },
            // Guests of the dark rooms, in what they would sleep in
            Guest("skin", "bone+1", "water", (Hats.Nightcap, "water", "bone+1")), Guest("skin-2", "rose+1", "rose", (Hair.Long, "night-2")),
            Guest("skin-1", "sky+1", "bone", (Hats.Nightcap, "blood", "bone+1"), (Hats.Beard, "stone+1")),
            Guest("skin", "gold+1", "gold", (Hair.Bun, "stone+1")),
        ]),
        ("Castle",
        [
            // Arger, Tilly Hare, Dot, Gisla who keeps the keys
            new() { Wears = [Legs("night", "night-1"), (Gear.Coat, "blood-1", "gold"), (Bodies.Arms, "blood-1"), (Gear.Scarf, "bone+1"),
                _head, (Hair.Moustache, "night-1"), (Hats.Eyeglass, "gold"), (Hair.SoftCap, "night-3", "gold+1")] },
            new() { Eye = "leaf", Wears = [Legs("water-1"), (Clothes.Tunic, "water", "gold"), (Bodies.Arms, "water"), (Gear.Scarf, "rust+1"),
                _head, (Hair.Tail, "leather", "water"), (Hats.HareEars, "bone+1", "rose+1"), (Gear.Bag, "leather", "rust")] },
            new() { Short = 1, Skin = "skin-2", Wears = [Legs("earth"), (Clothes.Dress, "moss", "bone"), (Bodies.Arms, "moss"),
                _head, (Hair.Bun, "earth-1"), (Hats.Eyeglass, "gold")] },
            new() { Skin = "skin-1",
                Eye = "water",
                Wears = [Legs("night"), (Clothes.Dress, "stone-1", "gold"), (Bodies.Arms, "stone-1"), (Gear.Scarf, "violet"),
                _head, (Hair.Bun, "stone"), (Hats.Pencils, "gold", "gold")] },
            // a pike, a blade, a debtor, an actress who plays the evening
            new() { Wears = [Legs("stone-1"), (Clothes.Tabard, "blood", "gold"), (Bodies.Arms, "stone"),
                _head, (Hair.Helmet, "stone", "earth"), (Clothes.Stick, "earth+1")] },
            new() { Skin = "skin-1", Wears = [Legs("stone-1"), (Clothes.Tabard, "blood", "gold"), (Bodies.Arms, "stone"),
                _head, (Hair.Helmet, "stone", "rust"), (Hair.Moustache, "rust")] },
            new() { Wears = [Legs("bone"), (Clothes.Tunic, "bone", "stone"), (Bodies.Arms, "bone"), _head, (Hair.Mop, "stone"), (Hats.Beard, "stone+1")] },
            new() { Skin = "skin-2",
                Eye = "gold",
                Wears = [Legs("night"), (Clothes.Dress, "night", "gold"), (Bodies.Arms, "night"), (Clothes.Cloak, "violet", "gold"),
                _head, (Hair.Long, "night-2"), (Hats.Pointed, "night", "gold")] },
        ]),
        ("Forest",
        [
            // Lady Hallow, Crisp, Ziam, Brenna
            new() { Skin = "bone+1",
                Eye = "blood",
                Wears = [Legs("violet"), (Clothes.Dress, "violet-1", "blood"), (Bodies.Arms, "violet-1"), (Gear.Scarf, "blood"),
                _head, (Hair.Bun, "stone+1")] },
            new() { Skin = "bone+1", Eye = "blood", Wears = [Legs("night-1", "night-1"), (Gear.Coat, "night-1", "bone+1"), (Bodies.Arms, "night-1"),
                _head, (Hair.Short, "night-1")] },
            new() { Skin = "bone+1", Eye = "leaf", Wears = [Legs("night"), (Gear.Coat, "teal-1", "moss"), (Bodies.Arms, "teal-1"),
                _head, (Hats.Curls, "moss", "moss"), (Hats.Eyeglass, "gold"), (Hats.Beard, "moss")] },
            new() { Skin = "skin-1",
                Eye = "leaf",
                Wears = [Legs("earth"), (Clothes.Tunic, "bone-1", "earth"), (Bodies.Arms, "skin-1"), (Clothes.Apron, "earth-1"),
                _head, (Hair.Tail, "rust", "blood"), (Hair.Kerchief, "blood", "rust")] },
            // a footman with a parasol, Lord Hallow, two cousins
            new() { Skin = "bone+1", Eye = "blood", Wears = [Legs("bone", "night"), (Gear.Coat, "blood-1", "gold"), (Bodies.Arms, "blood-1"),
                _head, (Hair.Short, "stone+1"), (Hats.Parasol, "violet", "bone+1")] },
            new() { Skin = "bone+1",
                Eye = "blood",
                Wears = [Legs("night-1"), (Gear.Coat, "blood-1", "gold"), (Bodies.Arms, "blood-1"), (Clothes.Cloak, "night-1", "blood"),
                _head, (Hair.Short, "stone"), (Hats.TopHat, "night-1", "blood")] },
            new() { Skin = "bone+1", Eye = "blood", Wears = [Legs("rose"), (Clothes.Dress, "rose-1", "gold"), (Bodies.Arms, "rose-1"),
                _head, (Hats.Curls, "gold", "blood"), (Hats.Parasol, "rose", "bone+1")] },
            new() { Skin = "bone+1", Eye = "blood", Wears = [Legs("night"), (Clothes.Waistcoat, "violet", "bone"), (Bodies.Arms, "bone+1"),
                _head, (Hair.Sage, "night"), (Hair.Moustache, "night")] },
        ]),
        ("Norwick",
        [
            // Tova, Captain Brand, Anselm, Gull with the rum
            new() { Short = 2,
                Skin = "skin-1",
                Eye = "water",
                Wears = [Legs(), (Clothes.Dress, "teal-1", "bone"), (Bodies.Arms, "teal-1"), (Gear.Scarf, "teal+1"),
                _head, (Hair.Plaits, "stone+1", "blood"), (Hats.Tricorn, "night", "gold"), (Clothes.Stick, "earth")] },
            Brand(),
            new() { Wears = [Legs("bone-1"), (Clothes.Tunic, "bone+1", "bone"), (Bodies.Arms, "bone+1"),
                _head, (Hair.Sage, "stone+1"), (Hair.StrawHat, "gold", "bone")] },
            new() { Skin = "skin-1", Eye = "water", Wears = [Legs("night"), (Clothes.Tunic, "bone+1", "water"), (Bodies.Arms, "bone+1"),
                _head, (Hair.Tail, "gold", "blood"), (Hair.Kerchief, "blood", "gold"), (Clothes.Basket, "earth+1", "rust")] },
            // a pirate with a bomb, three who wait for the tide
            new() { Skin = "skin-2", Wears = [Legs("earth"), (Clothes.Waistcoat, "night", "bone"), (Bodies.Arms, "skin-2"),
                _head, (Hats.Eyepatch, "night"), (Hair.Kerchief, "teal", "night")] },
            new() { Wears = [Legs("water-1"), (Clothes.Tunic, "bone+1", "blood"), (Bodies.Arms, "bone+1"),
                _head, (Hats.Beard, "earth-1"), (Hair.Kerchief, "gold", "earth")] },
            new() { Skin = "skin-1", Wears = [Legs("night"), (Clothes.Waistcoat, "blood", "bone"), (Bodies.Arms, "bone+1"),
                _head, (Hats.Curls, "night-1", "night-1"), (Hats.Tricorn, "earth", "gold")] },
            new() { Short = 3, Wears = [Legs("earth"), (Clothes.Tunic, "violet", "bone"), (Bodies.Arms, "violet"),
                _head, (Hair.Mop, "rust"), (Hats.Eyepatch, "night")] },
        ]),
        ("Robber", [Brand((Gear.Bag, "leather+1", "gold"))]),
        ("Pelluna",
        [
            // Octavia, Whip, the aunt, the postmistress
            Opponents.Octavia,
            Opponents.Troll("moss-2", (Hats.ChefsHat, "bone+1")),
            new() { Skin = "rust-2", Eye = "gold+2", Wears = [Legs("leaf"), (Clothes.Dress, "leaf", "bone"), (Bodies.Arms, "leaf"), (Clothes.Apron, "bone+1"),
                _head, (Hair.Bun, "violet"), (Hats.Horns, "bone+1")] },
            new() { Skin = "skin-2", Wears = [Legs("water-1"), (Gear.Coat, "water-1", "gold"), (Bodies.Arms, "water-1"),
                _head, (Hair.Long, "night"), (Hair.SoftCap, "water-1", "night")] },
            // a cook of the family, the waiter, two guests who came for lunch
            Opponents.Cook("blood", (Hats.TopHat, "bone+2", "bone")),
            new() { Wears = [Legs("night-1"), (Gear.Coat, "night-1", "bone+1"), (Bodies.Arms, "night-1"), (Gear.Scarf, "bone+1"),
                _head, (Hair.Short, "night-1"), (Hair.Moustache, "night-1")] },
            new() { Wears = [Legs("earth"), (Gear.Coat, "violet", "gold"), (Bodies.Arms, "violet"),
                _head, (Hats.TopHat, "night-1", "violet"), (Hats.LongBeard, "stone+1")] },
            new() { Skin = "skin-1", Wears = [Legs("earth"), (Clothes.Waistcoat, "teal", "bone"), (Bodies.Arms, "bone+1"),
                _head, (Hair.Mop, "bone"), (Hats.LongBeard, "bone")] },
        ]),
    ];

    /// <summary>The head of one of four guests on a pillow.</summary>
    public static Canvas Asleep(int guest)
    {
        // The four named people of this sheet, from Mabel to the carter, come before the guests.
        // So guest runs from 0 to 3 and means entries 4 to 7; a 4 would ask for entry 8 and throw.
        // Putting somebody in front of the guests means changing this number.
        const int FIRST = 4;
        // The with makes a copy, so the guest on the sheet keeps their eyes open. The cut starts
        // at 4, 8, where Person puts the left edge and crown of a grown-up, and takes the full 16
        // pixels of a part and ten rows down. It fits because no guest has a Short, which would
        // push the head lower. Step 1 is the standing one, without the extra pixel other steps
        // add.
        return (Sheets.First(sheet => sheet.Sheet == "Sleepless").People[FIRST + guest] with { EyesShut = true }).Frame(Facing.Down, 1).Cut(4, 8, 16, 10);
    }

    /// <summary>They wrote the eight letters. Inside those one sees them, in ink.</summary>
    public static readonly Person[] Writers =
    [
        new() { Wears = [Legs(), (Clothes.Dress, "water", "bone"), (Bodies.Arms, "bone+1"), (Clothes.Apron, "bone+1"),
            _head, (Hair.Plaits, "earth", "blood")] },
        new() { Wears = [Legs("earth"), (Clothes.Tunic, "earth", "leather"), (Bodies.Arms, "earth"),
            _head, (Hats.Beard, "earth"), (Hair.Helmet, "stone", "earth"), (Hats.Candle, "bone+1")] },
        new() { Wears = [Legs("night"), (Gear.Coat, "night", "bone"), (Bodies.Arms, "night"), (Gear.Scarf, "blood"),
            _head, (Hair.Moustache, "stone"), (Hats.TopHat, "night", "blood")] },
        new() { Short = 2, Wears = [Legs("bone"), (Clothes.Dress, "bone", "blood"), (Bodies.Arms, "bone"),
            _head, (Hair.Long, "stone+1"), (Hats.Ears, "skin"), (Hats.Eyeglass, "night")] },
        new() { Wears = [Legs("night"), (Gear.Coat, "earth", "bone"), (Bodies.Arms, "earth"), (Gear.Scarf, "blood"),
            _head, (Hats.Curls, "night", "night"), (Hair.Moustache, "night")] },
        new() { Wears = [Legs("earth"), (Gear.Coat, "stone", "bone"), (Bodies.Arms, "stone"), (Gear.Scarf, "blood"),
            _head, (Hats.Hood, "stone", "earth"), (Gear.Pack, "earth", "blood")] },
        new() { Short = 3, Wears = [Legs(), (Clothes.Dress, "blood", "bone"), (Bodies.Arms, "blood"), _head, (Hair.Plaits, "earth-1", "blood")] },
        Velharthers.Ilse,
    ];

    /// <summary>
    /// The same captain appears twice: empty-handed on the Norwick sheet, and with a bag on the
    /// Robber sheet. Loot goes last and so is drawn over coat, beard and hat. Changing the outfit
    /// here changes both pictures.
    /// </summary>
    internal static Person Brand(params Worn[] loot) => new()
    {
        Skin = "skin-1", Eye = "leaf",
        Wears =
        [
            Legs("night"), (Gear.Coat, "blood-1", "gold"), (Bodies.Arms, "blood-1"),
            _head, (Hats.Eyepatch, "night"), (Hats.Beard, "rust-1"), (Hats.Tricorn, "night", "gold"), .. loot,
        ],
    };

    /// <summary>Knee-high and owed eight hours of sleep.</summary>
    private static Person Kobold(string shirt, string cap) => new()
    {
        Short = 4, Skin = "moss-1", Eye = "gold",
        Wears =
        [
            (Bodies.Legs, "moss-1", "moss-2"), (Clothes.Dress, shirt, cap), (Bodies.Arms, shirt),
            (Hats.Ears, "moss-1"), _head, (Hats.Nightcap, cap, "bone+1"),
        ],
    };

    /// <summary>
    /// What is passed as head follows _head, so nightcaps, hair and beards lie on top of the face.
    /// Short is left at 0, and Asleep counts on that when it cuts out the head.
    /// </summary>
    private static Person Guest(string skin, string shirt, string trim, params Worn[] head) => new()
    {
        Skin = skin, Eye = "blood", Wears = [(Bodies.Legs, "skin", "bone+1"), (Clothes.Dress, shirt, trim), (Bodies.Arms, shirt), _head, .. head],
    };

    /// <summary>Passers-by: no two wear the same. Hats and hair come first, for they change the outline; dyes only follow.</summary>
    public static Person PasserBy(int number)
    {
        // The dice get nothing but the number, and the rest is arithmetic on it. Throws are taken
        // in a fixed order: hair, cloth, boots, then beard and basket where they apply, then skin
        // and eyes. A new throw in the middle would shift the ones after it, so add it at the end.
        // Take number 11: a child in a moss tunic with blood trim and moss sleeves, an apron and a
        // mop of hair.
        var dice = new Dice(500 + number);
        // Among the first 32 these are 5, 11, 17, 23 and 29. Such a number is odd, so a child
        // never reaches the dress or the waistcoat below.
        bool child = number % 6 == 5;
        // The length matters as much as the colours. 5 and 7 share no factor with 12, so the steps
        // below visit every dye; with ten dyes, steps of 5 would hit only two of them in the first
        // dozen.
        string[] dyes = ["water", "leaf", "rust", "violet", "teal", "gold", "rose", "moss", "blood", "night", "leather", "sky"];
        // Twelve neighbours get twelve different dyes, and number / 12 moves the next dozen on by
        // one so that it doesn't repeat the first. Number 0 gets water with violet trim, 1 gets
        // gold with leather, and 12 gets leaf, again with violet, since the trim has no such
        // shift. The number must not be negative: -1 would give index -5.
        string dye = dyes[(number * 5 + number / 12) % dyes.Length],
            trim = dyes[(number * 7 + 3) % dyes.Length],
            hair = dice.Pick("earth-1", "earth", "rust-1", "gold", "night-2", "bone", "earth-2", "leather");
        // Parts are added in the order they are drawn, so the steps below can't change places
        // freely.
        var parts = new List<Worn> { Legs(dice.Pick("earth", "night", "moss-1", "stone"), dice.Pick("leather", "leather-1", "earth-1")) };
        // Even numbers are the dresses and waistcoats, which thus show pale sleeves; tunics, coats
        // and tabards have sleeves in their own dye.
        string sleeves = number % 2 == 0 ? "bone+1" : dye;
        // The tabard is tested before the child, so of the numbers with remainder 3, 7 and 23 get
        // a tabard whatever their age. Number 11, a child, gets a tunic, and the others, such as 3
        // and 15, a coat.
        parts.Add((number % 4) switch
        {
            0 => (Clothes.Dress, dye, trim),
            1 => (Clothes.Tunic, dye, trim),
            2 => (Clothes.Waistcoat, dye, "bone"),
            _ when number % 16 == 7 => (Clothes.Tabard, dye, trim),
            _ => child ? (Clothes.Tunic, dye, trim) : (Gear.Coat, dye, trim),
        });
        // Sleeves go over the garment but under the apron or scarf.
        parts.Add((Bodies.Arms, sleeves));
        // One or the other, never both: 1, 6 and 11 have an apron, 3, 8 and 13 a scarf, and
        // remainders 0, 2 and 4 neither.
        if (number % 5 == 1)
            parts.Add((Clothes.Apron, "bone+1"));
        else if (number % 5 == 3)
            parts.Add((Gear.Scarf, trim));
        // After the scarf, so the chin isn't covered by it, and before the hair and hats, which
        // lie on the head.
        parts.Add(_head);
        // The kerchief takes the trim first and the hair second, the other way round from tails
        // and plaits. Remainders of 4 and of 9 only come together again after 36 numbers, so among
        // the 32 that PeopleRoom draws no pair of garment remainder and hair remainder returns.
        parts.Add((number % 9) switch
        {
            0 => (Hair.Long, hair), 1 => (Hair.Short, hair), 2 => (Hair.Mop, hair), 3 => (Hair.Bun, hair), 4 => (Hair.Tail, hair, trim),
            5 => (Hair.Plaits, hair, trim), 6 => (Hats.Curls, hair, hair), 7 => (Hair.Kerchief, trim, hair), _ => (Hair.Short, hair),
        });
        // Remainders 1 and 8 are the short-haired ones, and a multiple of 4 wears a dress. Of the
        // first 32 that leaves 1, 10, 19 and 26. Each of them gets a beard or a moustache; the
        // dice only choose which, and aren't thrown for anyone else.
        if (!child && number % 9 is 1 or 8 && number % 4 != 0)
            parts.Add(dice.Chance(0.5) ? (Hats.Beard, hair) : (Hair.Moustache, hair));
        // Remainders 0, 2 and 5 carry nothing extra. Where a when fails, no other case steps in
        // and the person goes without.
        switch (number % 7)
        {
            // Remainder 7 of 9 already wears a kerchief, and this keeps a straw hat off it. The
            // first number it stops is 43, so it matters only if more passers-by are drawn.
            case 1 when number % 9 != 7: parts.Add((Hair.StrawHat, "gold", trim)); break;
            // Children may carry one too, as 17 does. The dice choose the second dye, and the
            // basket itself stays the same.
            case 3: parts.Add((Clothes.Basket, "earth+1", dice.Pick("blood", "gold", "leaf"))); break;
            // 4, 18 and 25 walk with a stick; 11 would, but is a child.
            case 4 when !child: parts.Add((Clothes.Stick, "earth")); break;
            // Only for short or long loose hair. Of 6, 13, 20 and 27 just the last qualifies, with
            // long hair and a coat.
            case 6 when number % 9 is 1 or 8 or 0: parts.Add((Hats.TopHat, "night-1", trim)); break;
        }
        // Plain skin is listed twice among the four, so an even pick lands on it half the time. A
        // Short of 3 moves a child's head and clothes down 3 pixels and makes Person leave out
        // rows 13 and 14 of the clothes, and row 16 of longer pieces, so that they still end above
        // the feet.
        return new()
        {
            Skin = dice.Pick("skin", "skin", "skin-1", "skin-2"), Eye = dice.Pick("earth", "water", "leaf"), Short = child ? 3 : 0, Wears = [.. parts],
        };
    }
}
