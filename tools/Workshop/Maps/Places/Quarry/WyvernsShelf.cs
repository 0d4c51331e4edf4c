using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>High up, in the wind: a nest built of post, and somebody who takes a mailbag for an egg.</summary>
internal sealed partial class WyvernsShelf() : MapPage(MapIds.WYVERNS_SHELF, 27, 20)
{
    private static readonly Region
        SHELF = Region.Area("3,8.6 5.6,7.4 7,5.6 11,5.4 15,4.6 18.6,5.8 20.8,8 20.4,11 18,12.4 16.6,13.6 13.6,13.8! 13.4,16 14.2,18.6 14,22! "
            + "9.8,22! 9.6,18.6 10.2,16 9.6,13.8! 6.4,13 4,12 2.8,10.4"),
        BARE = Region.Oval(11.6f, 9.6f, 5.4f, 3.2f) | Region.Stroke(1.8f, "12,11 11.6,16 12,22");

    protected override void Paint(Landscape land)
    {
        land.Lay(new Air(), Region.Everywhere)
            .Lay(new Turf(Country.Downs.Sward) { Wild = 0.9 }, SHELF)
            .Lay(new Track("bone4", Going.Gravel), BARE & SHELF)
            .Lay(new Terrace { Face = Faces.Split, High = 84, Frayed = 2, Rim = "moss5", IsOvergrown = true }, SHELF)
            .Put("bank of cloud", "1,16.4 4.6,17.6 8,19.4 17,19.2 20,17.2 22.6,15.4 -1,14.6 6,20 18.6,20.4 3,19.6 22,19.4");

        // The nest, and what she has not built in yet
        land.Put("nest of letters", "8,10")
            .Put("letterbox", "17,7")
            .Put("brown parcels", "16,10")
            .Put("brown parcel", "6,10")
            .Put("heap of sacks", "15,12")
            .Put("stray letters", "7,11.4 12.6,11.4 10.6,15 15,7.4 17.4,8.4")
            .Put("sign", "13,17");
        land.Put("pine", "4,9 20,8").Put("tall grass", "3,11 19,9 10,17 13,19").Put("stone lump", "6,12 18,11");
        // She would hide whoever went round behind her.
        for (var tile = 0; tile < 24; tile++)
            land.Ways.Block(9 + tile % 6, 5 + tile / 6);
        land.ShutHidingPlaces();
        land.AfterDark(night => night
            .Put("paper lantern", "4,9 20,8", lift: 20)
            .Put("hand lantern", "16,10", lift: 14)
            .Put("hand lantern", "6,10", lift: 10)
            .Put("hand lantern", "13,17", lift: 14));
    }
}
