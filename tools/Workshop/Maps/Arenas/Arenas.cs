namespace Quillmere.Workshop.Maps;

/// <summary>All places where one fights.</summary>
internal static partial class Arenas
{
    public static readonly Arena[] ALL =
    [
        new(150, "Meadow", Meadow), new(151, "Cellar", Cellar), new(152, "Mud", Mud), new(153, "Cave", Cave), new(154, "White terraces", WhiteTerraces),
        new(155, "Road", () => Road(isWet: false)), new(356, "Road after the rain", () => Road(isWet: true)), new DogYard(),
        new TillysRace(), new Reckoning(), new(159, "Red woods", RedWoods), new(160, "House Hallow", HouseHallow), new(161, "Pantry", Pantry), new(162, "Gully", Gully), new(163, "Thicket", Thicket),
        new(164, "Ship's deck", ShipsDeck), new(165, "Restaurant", Restaurant), new(166, "Sorting Hall", SortingHall), new(167, "Snow", Snow),
            new(168, "Snowy square", SnowySquare), new(169, "Churchyard", Churchyard), new(170, "Ice", Ice),
        new(171, "Bare hills", BareHills), new(172, "Spa terraces", SpaTerraces), new(173, "Wax", Wax), new(174, "Cloud Store", CloudStore),
            new(175, "Over the clouds", OverClouds), new(176, "Starway", Starway),
        new(178, "Archive", Archive), new(179, "Kitchen door", KitchenDoor), new(180, "Lake floor", LakeFloor), new(181, "Blank paper", BlankPaper), new(182, "Pier", Pier),
    ];
}
