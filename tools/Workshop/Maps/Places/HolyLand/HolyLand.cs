/*
 * Paints the outdoor map, from the sand at the bottom to the house on the highest terrace. The
 * regions at the top describe the ground in columns and rows, and Paint lays them one over another
 * before it puts buildings and furniture on them. LaterPictures adds an overlay of puddles for use
 * once it has rained, made from the same landscape. Several regions are cut to fit one another, so
 * roads, stairs, pools and falls have to be changed together.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A resort on three terraces that has lost three letters of its name. On top is the Weather Office, with a rope tied to it.</summary>
internal sealed partial class HolyLand() : RainPage(MapIds.HOLY_LAND, 46, 36)
{
    /// <summary>
    /// The lantern places are written once because Paint puts the lanterns there and Puddles is
    /// given the same list. With two lists, the puddles could reckon with a lantern that isn't
    /// there.
    /// </summary>
    private const string PUDDLES = "Puddles 94", SQUARE_LANTERNS = "21,14 25,14 17,19 29,19 7,16 38,15";

    /// <summary>
    /// A changed copy of Spa: what isn't named here is taken over from it, and Spa itself stays as
    /// it is.
    /// </summary>
    private static readonly Country RESORT = Country.Spa with
    {
        Sward = new("teal4", "leaf4", "teal4", Tufts.Clover) { Flowers = ["rose6", "bone6"] },
        Road = new Track("bone6", Going.Setts),
        Trees = ["palm", "palm", "cherry tree"],
        Bushes = ["fern", "rose bush", "lilac"],
    };

    /// <summary>
    /// MIDDLE holds the whole of TOP, and both start two columns and rows outside the map, so their
    /// lower edges are the ones that show. STAIRS crosses those edges at rows 10 to 15 and 20 to
    /// 25. It covers columns 22 to 25, the same width as the main road, which is a stroke of 3
    /// centred on 23.5.
    /// </summary>
    private static readonly Region
        TOP = Region.Area("-2,-2! 48,-2! 48,10.4! 38,10.4 33,11.4 28,12.4 18,12.4 12,10.6 5,11 -2,9.6!"),
        MIDDLE = Region.Area("-2,-2! 48,-2! 48,21! 40,21.4 34,22.4 22,22.4 10,22.4 4,21 -2,21.4!"),
        STAIRS = Region.Box(22, 10, 3, 5) | Region.Box(22, 20, 3, 5),
        SQUARE = Region.Oval(23.5f, 17.6f, 6, 2.9f) | Region.Oval(23.5f, 9.8f, 6.4f, 2.2f),
        ROAD = Region.Stroke(3, "23.5,38 23.5,9") | Region.Stroke(2, "-2,17 6,17 12,18.4 20,18")
            | Region.Stroke(2, "26,18 33,18.6 39,17 41.5,13") | Region.Stroke(2, "27,10 33,8.6 37,5 37,-2"),
        SAND = Region.Oval(14, 29, 8, 3.8f) | Region.Oval(34, 30, 9, 4.2f),
        WARM = Region.Oval(9, 7.4f, 4.4f, 1.9f) | Region.Oval(9.6f, 14.4f, 4, 1.4f) | Region.Oval(33.4f, 15, 3.2f, 1.5f)
            | Region.Oval(39, 20, 3, 0.9f) | Region.Oval(5.4f, 26, 3, 1.7f) | Region.Oval(5.6f, 19.6f, 2.4f, 0.9f),
        LIDO = Region.Oval(37.4f, 29.4f, 5.2f, 2.8f) | Region.Oval(39.4f, 26.4f, 2.6f, 2);

    /// <summary>
    /// Where water gathers after the rain. Paint doesn't use it, so the dry map gives no hint of
    /// these places.
    /// </summary>
    private static readonly Region HOLLOWS = Region.Oval(21.2f, 15.8f, 1.3f, 0.6f) | Region.Oval(26, 15.9f, 1.3f, 0.6f) | Region.Oval(17.6f, 20.7f, 1.7f, 0.7f)
        | Region.Oval(29.2f, 20.6f, 1.5f, 0.7f) | Region.Oval(23.8f, 20.4f, 1.4f, 0.6f) | Region.Oval(13.4f, 18.5f, 1.8f, 0.6f)
        | Region.Oval(7.4f, 17.5f, 1.4f, 0.5f) | Region.Oval(34, 18.5f, 1.9f, 0.6f) | Region.Oval(38.6f, 16.9f, 1.1f, 0.6f)
        | Region.Oval(25.6f, 10.7f, 1.6f, 0.55f) | Region.Oval(32, 9, 1.3f, 0.5f) | Region.Oval(23.3f, 28, 1.1f, 0.6f) | Region.Oval(23.7f, 31, 0.9f, 0.5f);

    /// <summary>
    /// Keeps the pictures of the base page and adds the puddles to them. Leaving out the base call
    /// would lose the others.
    /// </summary>
    public override IEnumerable<(string Name, Canvas Picture)> LaterPictures(Landscape land) =>
        [.. base.LaterPictures(land), (PUDDLES, new Puddles(SQUARE_LANTERNS).Over(land, Painted(), HOLLOWS))];

    protected override void Paint(Landscape land)
    {
        // One terrace description serves both levels, so they match in height, face and stairs.
        // STAIRS holds both flights for the same reason.
        var sinter = new Terrace { Face = Faces.Dyed(Faces.Sinter, "earth>rose leather>rose"), High = 24, Ramps = STAIRS, Stairs = Material.Bone };
        // Later layers cover earlier ones. The turf under the pools is grown by 0.8 or 0.9 first,
        // so that a collar of it is left around the water. MIDDLE has to come before TOP, which
        // stands on it. Each fall starts at one pool and ends at a lower one: the first runs from
        // row 8 to 14.4, between the pools centred on rows 7.4 and 14.4. The rim leaves out the
        // roads and a little beside them, which keeps the ways off the map open.
        land.Lay(RESORT.Ground, Region.Everywhere)
            .Lay(new Turf(new("earth6", "earth6", "earth5", Tufts.Drifts) { Flowers = ["rose4", "bone6"] }), SAND | LIDO.Grown(0.9f))
            .Lay(new Turf(new("rose6", "bone6", "rose5", Tufts.Drifts)), WARM.Grown(0.8f))
            .Lay(RESORT.Road, ROAD | SQUARE)
            .Lay(new Rug { Wool = Material.Teal, Trim = Material.Rose, Weave = Weave.Braided, Shade = 5 }, Region.Oval(23.5f, 17.7f, 2.8f, 1.6f))
            .Lay(sinter, MIDDLE)
            .Lay(sinter, TOP)
            .Lay(new Pool { Lip = Material.Rose, Bright = 2, Shade = 5, IsShallow = true }, WARM)
            .Lay(new Pool { Lip = Material.Bone, Bright = 2, Shade = 4 }, LIDO)
            .Lay(new Waterfall { Shade = 5 }, Region.Box(8.4f, 8, 1.7f, 6.4f) | Region.Box(4.6f, 19.6f, 1.6f, 6))
            .Lay(new Waterfall(), Region.Box(38.6f, 20.2f, 1.6f, 5.6f))
            .Rim(RESORT, land.Edge(1.5f) - ROAD.Grown(0.3f));

        // The beach: the sign, the three who fell, and huts to change in
        land.Put(HolyLandThings.Hoarding(Editions.Word("HOL   Y", "ホリ  "), 7), "10,24")
            .Put(HolyLandThings.Hoarding(Editions.Word("LAND", "ランド"), 4), "26,24")
            .Put(HolyLandThings.Hoarding(Editions.Word("IDA", "デイ"), 3, isUp: false), "13,27")
            .Put("candle", "12,27 18,27")
            .Put("flower pot", "11,27 19,27 22,8 24,8")
            .Put("bathing hut", "3,31 5,31 7,32")
            .Put("string of lanterns", "21,33")
            .Put("parasol", "30,28 29,32")
            .Put("sand castle", "32,33")
            .Put("towels", "31,30 10,31 35,33")
            .Put("rowing boat", "40,33")
            .Put("spa lantern", "10,28 20,28 32,26")
            .Put("palm", "35,25 43,25 8,25")
            .Put("sign", "26,33");

        // The square
        land.Put("post pillar", "19,16")
            .Put("spa lantern", SQUARE_LANTERNS)
            .Put("notice board", "27,15")
            .Put("bench", "14,20 30,20")
            .Put("fruit stall", "14,16")
            .Put("sign", "3,15 39,14")
            .Put("mouth of the wax cave", "40,12")
            .Put("palm", "29,14 43,17");

        // The Office
        land.Put(Office, 18, 7)
            .Put("rope post", "16,8")
            .Put(HolyLandThings.Rope(262, 96, 12), "0,1.4")
            .Put("rain gauge", "19,9 28,9")
            .Put("weather vane", "30,7")
            .Put("spa lantern", "21,9 25,9 35,4 39,4")
            .Put("sign", "38,6")
            .Put("cherry tree", "33,4 42,7 14,4")
            .Put("rose bush", "29,5 16,5");
        land.ShutHidingPlaces();
    }

    /// <summary>
    /// Builds a new house at each call. It is 11 columns wide and even about its middle at 5.5: the
    /// windows at 1.4 and 9.6 match, as do 3.4 and 7.6, and the upper row repeats them at height
    /// 41. The door is in the middle too, and the door in Play counts on that.
    /// </summary>
    private static Thing Office =>
        new House(11, 94, storeys: 2, roof: new TileRoof(Material.Teal, Material.Sky) { Height = 40, Hip = 14 })
            { Wall = Walls.Plaster(Material.Rose, 6), IsTimbered = false }
            .Door(5.5, "rust>water").Window(1.4).Window(3.4).Window(7.6).Window(9.6)
            .Window(1.4, 41, flowers: false).Window(3.4, 41, flowers: false).Window(7.6, 41, flowers: false).Window(9.6, 41, flowers: false)
            .Put(Jars.Cloud(30, 20, Material.Sky).Outline(), 5.5, 36).Stand();
}
