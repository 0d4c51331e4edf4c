using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The isle at seven in the morning. The mere is back, and everything has been washed.</summary>
internal sealed partial class Wednesday() : MapPage(316, Isle.COLUMNS, Isle.ROWS)
{
    private static readonly Country MORNING = Country.Lakeside with
    {
        Sward = new("leaf4", "leaf5", "leaf4", Tufts.Clover) { Flowers = ["bone6", "gold6", "rose5", "sky6"] },
        Trees = ["cherry tree", "green tree", "poplar"],
        Bushes = ["white bush", "lilac", "bush"],
    };

    protected override void Paint(Landscape land)
    {
        land.Lay(new Water(), Region.Everywhere)
            .Lay(new Track("bone5", Going.Setts), Isle.STAIRS)
            .Lay(new Planks { Shore = Isle.STAIRS }, Region.Box(16, 22.4f, 2, 2.6f) | Region.Box(12, 24, 9, 2));
        Isle.Raise(land, MORNING, hasInk: true);

        // Ma brought the bed along
        land.Put("parcel bin", "6,7")
            .Put("heap of sacks", "9,7");

        // Everybody came by boat, or was fetched by the water
        land.Put("rowing boat", "21.4,25 8.6,25.4")
            .Put("boat", "25,25.6")
            .Put("buoy", "3,24 31,22")
            .Put("lily", "6,23 7,23.6 29,23 1,19 23,23.4 32,25")
            .Put("bollard", "20,24");

        // The lawn
        land.Put("bench", "22,18")
            .Put(Stock.Find("parasol").Dyed("blood>violet rose>violet"), "28,11")
            .Put("cherry tree", "4.6,12")
            .Put("picnic", "8,17")
            .Put("rain gauge", "27,17")
            .Put("long flower bed", "9,19")
            .Put("flower bed", "23,19.6")
            .Put("lilac", "5,15 30,17")
            .Put("duck", "10,26.6 11,27 5,21");
        land.ShutHidingPlaces();
    }
}
