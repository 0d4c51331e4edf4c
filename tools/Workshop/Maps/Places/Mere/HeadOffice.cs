using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Where the post was invented. Nobody has mown since, and the lamp under the feather is dark.</summary>
internal sealed partial class HeadOffice() : MapPage(MapIds.HEAD_OFFICE, Isle.COLUMNS, Isle.ROWS)
{
    private static readonly Region BOARDS = Region.Box(16, 22, 2, 8);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Silt { Cracked = 0.6 }, Region.Everywhere)
            .Lay(new TideMarks(), Isle.LAND.Grown(3.4f))
            .Lay(new Track("earth3", Going.Boards), BOARDS);
        Isle.Raise(land, Country.Downs with { Sward = Country.Downs.Sward with { Tufts = Tufts.LongGrass } }, hasInk: false)
            .Rim([], ["great quills", "white boulder"], land.Edge(1.3f) - BOARDS.Grown(0.6f) - Isle.LAND.Grown(0.4f));

        // The stores have been carried out to air
        land.Put(Cabinets.Counter(3, "money phial scrolls packet", Material.Teal), "5,13")
            .Put("heap of sacks", "4,10")
            .Put("workbench", "8,17")
            .Put("lit lamp", "4,12 26,12");

        // Where guests would wait
        land.Put(Nightlights.Unlit("bench"), "22,18")
            .Put(Stock.Find("parasol").Dyed("blood>violet rose>violet"), "28,11")
            .Put("stone elf", "11,18")
            .Put("tall grass", "9,9 25,17 29,16 10,15 23,19.4")
            .Put("rowing boat", "20,24")
            .Put("pigeonhole wall", "6,8")
            .Put("stray letters", "7,9.4 9,12.6 24,16")
            .Put("ink bottle", "12,25");
        land.ShutHidingPlaces();
        // Glass has to stay as it is, or the lamps behind it are not found.
        land.Ink = new(ink => ink.Material == Material.Sky ? ink : BareMere.MOONLIGHT[ink == "bone6" ? "bone5" : ink]);
    }
}
