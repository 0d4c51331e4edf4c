/*
 * Paints the meadow and the ship stranded in it. Paint lays the grass and the road, then puts the
 * ship, the gangplank and the clutter around them. Ship adds a strip of deck to the stock picture
 * and a plan that opens it to walkers, and Gangplank supplies the way up to it.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Full sail, in a meadow. They are waiting for the tide.</summary>
internal sealed partial class DryShip() : MapPage(MapIds.DRY_SHIP, 34, 26)
{
    /// <summary>
    /// The scenes use both as tiles, DECK as the row of the walkway and PLANK as the column of the
    /// gangplank, so they have to agree with the plans of Ship and Gangplank.
    /// </summary>
    private const int DECK = 13, PLANK = 16;

    private static readonly Region ROAD = Region.Stroke(2.2f, "-2,21 6,21.2 12,21 17,20.6") | Region.Oval(20, 21.2f, 10, 2.2f);

    protected override void Paint(Landscape land)
    {
        // The gangplank comes after the ship because its open tiles cross the hull: five rows
        // ending at 18 reach up to 14, next to the deck at 13.
        var plain = SeaBedThings.PLAIN;
        land.Lay(new Turf(plain.Sward) { Wild = 0.7 }, Region.Everywhere)
            .Lay(new GrassWaves(), Region.Everywhere)
            .Lay(new Track("bone5", Going.Gravel), ROAD)
            .Rim(plain, land.Edge(1.4f) - ROAD.Grown(0.2f))
            .Put(Ship(), 6, 17)
            .Put(Gangplank(), PLANK, 18);

        land.Put("great anchor", "2,17")
            .Put("lit buoy", "4,11 30,13")
            .Put("lit lamp", "13,19 21,19")
            .Put("casks", "9,19")
            .Put("boxes", "23,19")
            .Put("rope", "7,18 26,18")
            .Put("pot on a fire", "26,22")
            .Put("log seat", "28,22")
            .Put("sign", "4,19")
            .Put("washing", "28,19")
            .Put("dry coral", "31,9 3,6 30,16 8,23");
        land.ShutHidingPlaces();
    }

    /// <summary>The great ship, with a strip of deck to walk on behind her rail, and a hatch in it.</summary>
    private static Thing Ship()
    {
        const int BACK = 178;
        var ship = Stock.Find("great ship");
        var deck = new Canvas(ship.Picture.Width, ship.Picture.Height).Map(84, BACK, 222, 36, (x, y, _) =>
        {
            // Counts rows from the back edge of the deck, which sinks toward the ends: by nothing
            // at x 190, by 6 pixels at x 84. Two rows of gold come first, then five of wall, then
            // planks five rows high whose joints shift by 13 from one to the next.
            var down = y - BACK - (int)(8 * Math.Pow(Math.Abs(x - 190) / 116.0, 3));
            return down < 0 ? Ink.None : down < 2 ? "gold4" : down < 7 ? x % 6 < 2 ? "earth1" : "earth2"
                : down % 5 == 1 || (x + down / 5 * 13) % 34 == 0 ? "earth3" : "earth5";
        })
            .Rect(223, 187, 18, 15, "earth1")
            .Rect(225, 189, 14, 11, "night0")
            .Rect(228, 189, 8, 11, "gold3")
            .Row(228, 192, 8, "earth1")
            .Row(228, 196, 8, "earth1");
        // Masts and shrouds end behind whoever walks there.
        var picture = ship.Picture.Copy().Map((x, y, ink) => deck.Has(x, y) && y < Rail(x) && (y > BACK + 9 || !ink.IsSolid) ? deck[x, y] : ink);
        // The second row of the plan is the walkway. With the bottom row at 17 it lies at 13, and
        // its open columns 6 to 16 are tiles 12 to 22, which take in the gangplank at 16 and the
        // hatch at 20.
        return ship with
        {
            Picture = picture,
            Plan =
            [
                ".####################.",
                ".#####___________###..",
                ".###################..",
                ".###################..",
                "..##################..",
                "...################...",
            ],
        };

        // Finds the first gold5 pixel from BACK down. Without one the result is BACK, y < Rail(x)
        // fails for every deck pixel, and that column keeps the ship's own picture.
        int Rail(int x) => Enumerable.Range(BACK, 50).FirstOrDefault(y => ship.Picture[x, y] == (Ink)"gold5", BACK);
    }

    public static Thing Gangplank()
    {
        var plank = new Canvas(26, 78).Map(3, 0, 16, 74, (_, y, _) => y % 6 == 0 ? "earth6" : y % 6 == 1 ? "earth2" : "earth4");
        foreach (var x in (ReadOnlySpan<int>)[1, 19])
        {
            plank.Column(x, 0, 72, "bone5").Column(x + 1, 0, 72, "bone3");
            for (var y = 2; y < 74; y += 22)
                plank.Rect(x, y, 2, 7, "blood3");
        }
        return new(plank.Outline()) { Plan = ["_", "_", "_", "_", "_"], Foot = (3, 74) };
    }
}
