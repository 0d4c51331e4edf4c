using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Three shelves of snow, a road that takes its time over them, and at the top a cairn with a scarf.</summary>
internal sealed partial class SnowPass() : OstreyPage(MapIds.SNOW_PASS, 28, 44)
{
    private static readonly Region
        FIRST = Region.Area("-3,-3! 31,-3! 31,35! 25,34.4 20,34 14,32.6 8,33.6 3,35.6 -3,35!"),
        SECOND = Region.Area("-3,-3! 31,-3! 31,24! 25,22.6 18,21 12,22.2 7,23 2,23.4 -3,25!"),
        THIRD = Region.Area("-3,-3! 31,-3! 31,13! 24,12.4 19,12 13,11.4 7,10.4 2,11.6 -3,13!"),
        CRAGS = Region.Area("-3,-3! 11.8,-3! 10.8,-1.4 9.4,0.8 7.6,2.4 5,3 2.6,6 -3,7!") | Region.Area("16.2,-3! 31,-3! 31,7! 26,5.6 23,3 20,2.2 18.4,0.8 17.2,-1.4"),
        ROAD = Region.Stroke(2.1f,
            "13,45 13,41 16,39 20,38.4 21,36 21,31 18,28.6 13,29.6 8,28.4 7,26 7,20 9,17.4 14,16.6 18,16.6 20,15 20,9 18,7 14.6,6 14,3 14,-1");

    protected override void Paint(Landscape land)
    {
        land.Lay(new Snow(), Region.Everywhere)
            .Lay(Snow.COUNTRY.Road, ROAD - Snow.Blown.Grown(-0.15f))
            .Lay(new Ice(), Region.Oval(17.6f, 25, 4.4f, 2.1f) | Region.Oval(6, 39, 3, 1.4f))
            .Lay(Snow.COUNTRY.Cliff(28, Region.Box(20, 33, 2, 4)), FIRST)
            .Lay(Snow.COUNTRY.Cliff(30, Region.Box(6, 22, 2, 4)), SECOND)
            .Lay(Snow.COUNTRY.Cliff(32, Region.Box(19, 11, 2, 4)), THIRD)
            .Lay(Snow.COUNTRY.Cliff(40, isWild: true), CRAGS)
            .Rim(Snow.COUNTRY, (land.Edge(2.2f) - ROAD.Grown(0.6f) - CRAGS.Grown(2.4f)) | CRAGS.Grown(-1.2f));

        // The foot of the pass
        land.Put("snowy sign", "15,41")
            .Put("snow pole", "11,40 17,37 22,38")
            .Put("boulder", "9,37")
            .Put("snowy pine", "24,40")
            .Put("drift", "11,36.6 19,41 3,41")
            .Put("cairn", "14,37");

        // The tarn, under a fall that has stopped
        land.Put("ice spikes", "16,23 17.4,22.6 19,23 20.2,23.4")
            .Put("milestone with a loaf", "12,27")
            .Put("cairn", "23,31 9,26")
            .Put("snow pole", "16,30 5,28")
            .Put("young fir", "23,26 24,27 4,31 10,31")
            .Put("snowy stump", "4,27");

        // The carriers' hut
        land.Put(OstreyThings.Chalet(4, 7, Material.Teal).Door(1).Window(2.6, flowers: false).Stand() with { Lamps = [] }, 22, 19)
            .Put("snowy logs", "20,19")
            .Put("snowy pine", "4,17 13,15")
            .Put("cairn", "11,19")
            .Put("snow pole", "9,15 17,15")
            .Put("sledge", "15,19");

        // The top
        land.Put("great cairn", "11,7")
            .Put("snowy pine", "10,2 17.4,2")
            .Put("snow pole", "16,5 22,9")
            .Put("snowy rock", "8,8 23,7")
            .Put("young fir", "5,9 25,10 4,9 6,8.6 21,5.4");
        land.ShutHidingPlaces();
        // Whoever came over last has left a light at each bend for the next.
        land.AfterDark(night => night
            .Put("paper lantern", "17,37 16,30 5,28 9,15 17,15 16,5", lift: 12)
            .Put("hand lantern", "12,27", lift: 12)
            .Put("hand lantern", "20,19", lift: 8)
            .Put("hand lantern", "15,41", lift: 14));
    }
}
