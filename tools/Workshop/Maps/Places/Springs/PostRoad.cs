using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>One road, ninety tiles of it, with milestones that have forgotten their numbers and a gate that has lost its wall.</summary>
internal sealed partial class PostRoad() : MapPage(14, WIDE, 92)
{
    private const int WIDE = 27;

    private static readonly Region
        ROAD = Region.Stroke(2.4f, "10,94 10,86 8,80 8.8,75 9.5,70 12,65 12.2,61 9.6,56 9.4,50 10,44 7,38 6.6,32 10,27 12.6,22 11.6,15 9.6,9 10,-2")
            | Region.Stroke(2.2f, "6.6,32 12,31.4 17,30.4 23,31 29,30.2"),
        BROOK = Region.Stroke(2.6f, "-2,72.4 4,71.4 10,71 16,72.6 22,72 29,70.6"),
        DRY_BAY = Region.Area("-2,80! 3,79 5.4,82 5,87 3,90 -2,91!"),
        WOODS = Region.Box(0, 57, 7, 12) | Region.Box(15, 56, 13, 12) | Region.Box(0, 14, 8, 12) | Region.Box(16, 13, 12, 13),
        CAMP = Region.Box(14, 60, 5, 9),
        CLIFF = Region.Area("-2,-2! 29,-2! 29,10.6! 22,11 15,11.6 13,12.8! 8,12.6! 5,11 -2,12!");

    protected override void Paint(Landscape land)
    {
        land.Lay(new Meadow { Wild = 0.62 }, Region.Everywhere)
            .Lay(new Silt(), DRY_BAY)
            .Lay(new Earth(), ROAD)
            .Lay(new Water(), BROOK)
            .Lay(new Terrace { Face = Rock.Face(Material.Bone), High = 20, Rim = "leaf5", Ramps = Region.Box(9, 10, 3, 5), Stairs = Material.Earth }, CLIFF)
            .Lay(new Plot { Crop = Plot.Pumpkins }, Region.Box(13, 78, 5, 4));
        land.Put(Bridge(), 8, 72);

        // By the town: the pedlar, gardens, the dry bay
        land.Put("pedlar's cart", "12,88")
            .Put("parasol", "17,89")
            .Put("crate", "16,87 11,87")
            .Put("barrel", "17,87")
            .Put("sign", "8,87")
            .Put("rowing boat", "0,84")
            .Put("quills", "3,82 1,88")
            .Put("reeds", "4,85 0,80 6,81")
            .Put("scarecrow", "12,80")
            .Put("milestone", "11,84 7,68 14,58 7,47 9,35 14,24 10,18 7,5");
        land.Put("linden", "16,76 2,76")
            .Put("apple tree", "16,84 18,82")
            .Put("bush", "6,89 14,85 5,78 18,79 11,75")
            .Put("reeds", "4,70.4 14,74 17,71")
            .Put("lily", "5,71 15,72.4");
        // The wood
        land.Grow(["green tree", "green tree", "pine", "linden", "poplar"], WOODS - CAMP, 3);
        land.Put("stump", "5,63 17,69")
            .Put("tent", "14,64")
            .Put("logs", "17,63")
            .Put("tall grass", "8,66 13,60 6,58 14,55 4,52 15,50 3,46 16,43 2,36 12,38 15,35 9,30 14,20")
            .Put("rock", "13,66 5,55 16,47");
        // The meadow with the gate
        land.Fence(Fences.Rail, "0,54 5,54")
            .Fence(Fences.Rail, "14,54 26,54")
            .Put("hive", "16,52 17,51")
            .Put("cherry tree", "3,49 16,46 17,40")
            .Put("bench", "13,49")
            .Put("flower bed", "3,51 14,52")
            .Put("poplar", "1,42 2,39 18,37 19,41")
            .Put("rose bush", "6,51 13,44")
            .Put("white bush", "2,45 16,38 11,41");
        // East of the road
        land.Put("apple tree", "21,85 24,83 21,81 24,87")
            .Put("pear tree", "24,79 21,77")
            .Put("crate", "23,88")
            .Put("ladder", "22,86")
            .Put("reeds", "22,70.6 25,73")
            .Put("water stone", "23,71.4")
            .Put("bench", "22,75")
            .Put("bush", "20,90 25,75")
            .Put("cherry tree", "22,49")
            .Put("hive", "20,50 24,51")
            .Put("long flower bed", "21,52")
            .Put("lilac", "25,47 20,44")
            .Put("tall grass", "23,44 21,40 24,39 20,46 25,34 22,28")
            .Put("poplar", "22,36 25,36 24,42")
            .Put("rock", "24,33 21,27")
            .Put("cherry tree", "20,37");
        land.Put("rock", "3,33 13,27")
            .Put("sign", "12,29")
            .Put("pine", "17,27 2,29 1,32 18,22")
            .Put("boulder", "14,13 3,13 17,14")
            .Put("white boulder", "2,9 16,8 5,5 14,3")
            .Put("pine", "1,5 3,3 17,5 18,2 13,7 6,8")
            .Put("bush", "7,3 12,2");
        static Thing Bridge() => Bridges.Along(4);
        land.ShutHidingPlaces();
    }
}
