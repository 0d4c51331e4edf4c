namespace Quillmere.Workshop.People;

/// <summary>The small, exact clerks who invented the post, in what they put on for dinner a hundred years ago.</summary>
internal static class HeadOfficeStaff
{
    private static readonly Worn _head = (Bodies.Head, "skin"), _ears = (Hats.Ears, "skin");

    public static readonly (string Sheet, Person[] People)[] Sheets =
    [
        ("Head Office",
        [
            // Pernel, who wrote the invitation
            Elf((Clothes.Dress, "teal", "gold"), "teal", (Hair.Long, "stone+1"), (Hats.Eyeglass, "gold")),
            // The porter, the storekeeper, the cook, the lamplighter
            Elf((Gear.Coat, "blood", "gold"), "blood", (Hair.SoftCap, "blood-1", "gold"), (Hair.Moustache, "stone+1")),
            Elf((Clothes.Waistcoat, "moss", "bone"), "bone+1", (Hair.Bun, "rust"), (Hats.Pencils, "water", "gold")),
            Elf((Clothes.Tunic, "bone+2", "blood"), "bone+2", (Hair.Short, "earth-1"), (Hats.ChefsHat, "bone+1")),
            Elf((Gear.Coat, "water", "gold"), "water", (Hair.Mop, "gold"), (Clothes.Lantern, "stone", "gold")),
            // Three who sort
            Elf((Clothes.Waistcoat, "violet", "bone"), "bone+1", (Hair.Sage, "stone+1")),
            Elf((Clothes.Dress, "gold", "teal"), "gold", (Hair.Plaits, "night-1", "teal")),
            Elf((Clothes.Tabard, "teal", "gold"), "bone+1", (Hair.Mop, "earth-1")) with { Short = 3 },
        ]),
    ];

    private static Person Elf(Worn dress, string sleeves, Worn hair, params Worn[] more) => new()
    {
        Short = 2, Eye = "teal",
        Wears = [(Bodies.Legs, "night", "leather"), dress, (Bodies.Arms, sleeves), _head, hair, _ears, .. more],
    };
}
