using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>People sat down here for tea, and have been very patient. The garden has grown round them.</summary>
internal sealed partial class StatueGarden() : MapPage(MapIds.STATUE_GARDEN, 28, 20)
{
    private static readonly Region
        CAVE = Region.Area("2.4,9 4,5.6 9,4.6 15,5 21,4.4 25.4,7 26,12 23,15.6 17,16.4 10,16.4 4.6,15 2.2,12") | Region.Box(13, 15, 2, 5),
        LAWN = Region.Oval(14, 10.4f, 9, 4.6f);

    /// <summary>Who it was, where, and which way they were looking when she looked.</summary>
    private static readonly (int Who, string Place, Facing Facing)[] GUESTS =
    [
        (1, "9,8", Facing.Down), (8, "11,8", Facing.Down), (14, "13,8", Facing.Down), (19, "15,8", Facing.Down), (22, "8,10", Facing.Right),
        (27, "10,11", Facing.Up), (6, "12,11", Facing.Up), (12, "17,14", Facing.Left),
    ];

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Cavern(), CAVE)
            .Lay(new Turf(new("leaf3", "leaf4", "leaf2", Tufts.Clover) { Flowers = ["bone6", "rose5"] }) { Wild = 0.9 }, LAWN)
            .Lay(new Flagstone(), Region.Stroke(1.8f, "14,17 14,13.4 17.6,11.6"))
            .Lay(new Pool { Water = Material.Teal, Shade = 4 }, Region.Oval(6, 13.2f, 2.4f, 1.5f));
        land.Put("stone tea table", "9,10").Put("parasol", "7,8").Put("lantern", "12,15 15,15 21,9");
        foreach (var (who, place, facing) in GUESTS)
            land.Put(OnAPlinth(Townsfolk.PasserBy(who), facing), place);
        land.Put(Stores.Column(44, Material.Bone), "6,6 12,5 17,6 22,6")
            .Put("rose bush", "10,6 14,6 20,13 9,14").Put("white bush", "19,6 22,12").Put("long flower bed", "10,14").Put("lily", "5,13")
            .Put("tall crystals", "3,10 24,8").Put("mushrooms", "24,13 20,15 4,7").Put("tall grass", "16,13 7,11 21,10");
        land.ShutHidingPlaces();
        land.Lamps = new()
        {
            Flames = [(12, 10, 1.25), (18.5, 10, 1), (13.5, 15, 0.85)],
            Glows = [(3, 10, 44, Material.Sky), (24, 8, 40, Material.Sky), (24, 13, 30, Material.Teal), (6, 13, 40, Material.Teal)],
        };
    }

    public static Thing OnAPlinth(Person person, Facing facing)
    {
        var plinth = new Canvas(28, 40).Rect(6, 31, 16, 6, "stone3").Rect(5, 28, 18, 4, "stone5").Row(6, 36, 16, "stone2").Outline();
        var figure = person.Frame(facing, 1)
            .Copy()
            .Map((_, _, ink) => ink.IsSolid ? new(Material.Stone, Math.Min(5, ink.Shade + 1) - (ink.Shade == 0 ? 1 : 0)) : Ink.None);
        return Thing.Standing(plinth.Draw(figure, 2, 0).ShadeOval(17, 37, 11, 2), shines: true);
    }
}
