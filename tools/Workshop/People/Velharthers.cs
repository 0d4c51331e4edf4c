namespace Quillmere.Workshop.People;

/// <summary>Who lives at the end of the Starway: clerks with wet hems, and somebody who is waiting up.</summary>
internal static class Velharthers
{
    private static readonly Worn _head = (Bodies.Head, "skin"), _waders = (Bodies.Legs, "gold", "gold-1");

    public static readonly Person Ilse = new()
    {
        Short = 1, Eye = "leaf",
        Wears =
        [
            (Bodies.Legs, "earth", "leather"), (Clothes.Dress, "water", "bone"), (Bodies.Arms, "bone+1"), (Clothes.Apron, "bone+1"),
            _head, (Hair.Bun, "earth"), (Hats.Ears, "skin"),
        ],
    };

    /// <summary>He was told to hold the door until everybody was back from dinner.</summary>
    public static readonly Person Doorkeeper = new()
    {
        Short = 3, Wears = [_waders, (Gear.Coat, "teal", "gold"), (Bodies.Arms, "teal"), _head, (Hair.Short, "gold"), (Hats.Ears, "skin")],
    };

    public static readonly (string Sheet, Person[] People)[] Sheets =
    [
        ("Velharth",
        [
            Ilse, Doorkeeper,
            // the ferrywoman, the boat that is a shop, Enquiries
            new() { Skin = "skin-1", Wears = [_waders, (Gear.Coat, "gold", "bone"), (Bodies.Arms, "gold"), _head, (Hats.Hood, "gold", "earth")] },
            Clerk("blood", (Hair.Moustache, "earth"), (Hair.SoftCap, "blood", "gold")),
            Clerk("violet", (Hair.Bun, "stone+1"), (Hats.Eyeglass, "gold")),
            // two more clerks, and the smallest
            Clerk("rose", (Hair.Plaits, "night", "gold")),
            Clerk("bone", (Hair.Mop, "rust"), (Hats.Eyeglass, "night")),
            Clerk("rust", (Hair.Mop, "gold")) with { Short = 3 },
        ]),
    ];

    private static Person Clerk(string waistcoat, params Worn[] above) =>
        new() { Wears = [_waders, (Clothes.Waistcoat, waistcoat, "bone+1"), (Bodies.Arms, "bone+1"), _head, .. above] };
}
