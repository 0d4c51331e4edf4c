/*
 * Paints the hull and builds the three things made for it: the bars, the lines of spoons and the
 * hammocks. Paint lays the room first and then furnishes it from left to right. The places that
 * matter to the story, such as BARS, ALARMS and HAMMOCKS, are shared with the half of the class
 * that runs the scenes, so what is seen and what happens stay on the same tiles. The drawings only
 * decide where one can walk; noise and passage are the scenes' business.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>One long hull, from the brig in the stern past the sleeping crew and the labelled loot to Tova's corner in the bow.</summary>
internal sealed partial class BelowDecks() : MapPage(MapIds.BELOW_DECKS, 44, 15)
{
    /// <summary>
    /// The floor between the walls takes up ROWS rows from TOP, which is 5 to 11. Whatever spans
    /// the hull is put at TOP + ROWS - 1 = 11, its lowest row, and reaches up from there.
    /// </summary>
    private const int HIGH = 44, TOP = 5, ROWS = 7, BARS = 8;

    /// <summary>Lines of spoons run across the hull here, at the height of a head.</summary>
    private static readonly int[] ALARMS = [12, 17, 22];

    /// <summary>
    /// The half tile ends the straw in the middle of column 8, under the bars, so the change of
    /// floor doesn't show beside them.
    /// </summary>
    private static readonly Region
        HULL = Region.Area("2,5! 33,5! 38,6 42.4,8.5! 38,11 33,12! 2,12! 1.4,8.5"),
        BRIG = Region.Box(0, 0, BARS + 0.5f, 15);

    protected override void Paint(Landscape land)
    {
        var hull = new Room
        {
            Floor = Floors.Boards(),
            Wall = WallPapers.Hull(),
            High = HIGH,
            Chambers = [(BRIG, Floors.Strewn(Floors.Boards(Material.Earth, 3), "gold4"), null)],
        };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(hull, HULL)
            .Lay(new Rug { Wool = Material.Rose, Trim = Material.Bone, Weave = Weave.Flowers, Shade = 3 }, Region.Box(33.6f, 7, 5.4f, 3.2f))
            .Put("porthole", "4,4 14,4 19,4 25,4 31,4")
            .Put("sconce", "6,4 10,4 16,4 21,4 29,4");

        // The brig
        land.Put(Bars(), BARS, TOP + ROWS - 1)
            .Put("straw bed", "2,6 5,6")
            .Put("cask", "2,11")
            .Put("tally marks", "2.5,4")
            .Put("rope", "5,11");

        // The crew
        foreach (var (i, (x, y)) in HAMMOCKS.Index())
            land.Put(Hammock(i), x, y);
        // Uses the same columns as the strips that raise the alarm. A line of spoons drawn
        // anywhere else would hang there without a sound.
        foreach (var x in ALARMS)
            land.Put(Spoons(), x, TOP + ROWS - 1);
        land.Put("cannon", "9,11").Put("cask", "9,5 10,5").Put(new Table(1, "oil-lamp"), "11,11");

        // The loot
        land.Put("ladder up", "27,5")
            .Put(Cabinets.Trunk(2), "23,5")
            .Put(Cabinets.Trunk(2, Material.Blood), "24,11")
            .Put(Cabinets.Trunk(2, Material.Violet), "27,11")
            .Put("heap of gold", "30,11")
            .Put("wrapped giraffe", "23,9")
            .Put("wrapped rocking horse", "32,11")
            .Put("box", "29,9")
            .Put("coins", "25,9 31,10")
            .Put(new Table(1, "oil-lamp"), "26,11");

        // Tova's corner
        land.Put(Cabinets.Dresser(2, "teacup|plates"), "32,5")
            .Put(new Table(2, "teapot oil-lamp") { Cloth = Material.Bone }, "35,7")
            .Put(Seating.Sofa(1, Material.Teal), "39,8")
            .Put(Cabinets.Drawers(2, "spools linen candlestick"), "35,11")
            .Put("house plant", "34,11");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Dusk };
    }

    /// <summary>Across the whole hull, bar behind bar. In the middle they have been sawn off, knee-high.</summary>
    private static Thing Bars()
    {
        // Each bar is drawn upwards from its foot, and the feet step 4 down and 4 across, starting
        // over after four bars. Left out are those with feet in row GAP and in the row below it,
        // which makes 3 and 4 counted from TOP. The lower ones have to go as well, since they are
        // tall enough to stand in front of the gap.
        const int TALL = 24;
        var bars = new Canvas(16, ROWS * Landscape.TILE + TALL);
        for (var foot = TALL + 3; foot < bars.Height; foot += 4)
            if ((foot - TALL) / Landscape.TILE - (GAP - TOP) is not (0 or 1))
                bars.Draw(new Canvas(4, TALL).Column(1, 1, TALL - 2, "stone5").Column(2, 1, TALL - 2, "stone3").Rect(1, 1, 2, 2, "gold4").Outline(),
                    foot / 4 % 4 * 4, foot - TALL);
        // Solid on all seven rows, the gap included. It is the spot on the gap that takes her
        // through, and only when she crawls.
        return new(bars) { Plan = Thing.Solid(1, ROWS), Foot = (0, bars.Height) };
    }

    private static Thing Spoons()
    {
        var line = new Canvas(16, ROWS * Landscape.TILE + 22).Column(7, 0, ROWS * Landscape.TILE + 8, "bone5");
        var silver = Stamp.Draw("a=stone6 b=stone4", "..aaa\n..a..\n..a..\n..a..\n..a..\n..a..\n.aaa.\naaaab\naaabb\naaabb\n.abb.");
        var gold = silver.Copy().Map(Palette.Swap("stone>gold"));
        for (var y = 4; y < ROWS * Landscape.TILE; y += 9)
        {
            // As y grows by 9, it is odd and even by turns, which hangs the spoons left and right
            // of the line. It can be divided by 4 at every fourth step, so 4 is gold, 13, 22 and
            // 31 are silver, and 40 is gold again.
            var spoon = y % 4 == 0 ? gold : silver;
            line.Draw(y % 2 == 0 ? spoon : spoon.Flipped(), y % 2 == 0 ? 1 : 9, y).Row(6, y, 3, "bone5");
        }
        // Only the post stands on the ground. The line itself goes into Over, to be drawn above
        // whoever passes below, and the open plan lets her walk through: the spoons stop nobody by
        // themselves.
        var post = new Canvas(16, line.Height).Rect(6, line.Height - 16, 3, 15, "earth3").Outline();
        return new(post) { Plan = ["."], Foot = (0, line.Height), Over = line.Outline(), IsFlat = true };
    }

    /// <summary>Three tiles long, with somebody in it.</summary>
    private static Thing Hammock(int seed)
    {
        // One blanket for each hammock, picked by the seed, which may therefore be 0 to 3. The
        // sleeper comes from the seed too, as passer-by 2, 8, 14 or 20.
        Material[] blankets = [Material.Blood, Material.Water, Material.Teal, Material.Gold];
        var hammock = new Canvas(52, 38).Rect(1, 4, 3, 30, "earth3").Rect(45, 4, 3, 30, "earth3").Column(1, 4, 30, "earth5").Column(45, 4, 30, "earth5")
            .Draw(Townsfolk.PasserBy(6 * seed + 2).Frame(Facing.Down, 1).Cut(0, 0, 24, 20), 4, 0).Oval(29, 19, 12, 5, new(blankets[seed], 4));
        for (var x = 4; x < 45; x++)
        {
            // Goes from 0 at the posts to almost 1 in the middle, so the cloth hangs lower and
            // thicker there. At x = 4 it starts at 10 and is 2 high. At x = 24 the sine is just
            // under 1 and the casts round down, so it starts at 19 and is 8 high.
            var sag = Math.Sin((x - 4) / 41.0 * Math.PI);
            hammock.Column(x, 10 + (int)(10 * sag), 2 + (int)(7 * sag), x / 3 % 2 == 0 ? "bone6" : "bone4");
        }
        // All three tiles are solid, so a sleeper can be faced but not walked over.
        return new(hammock.Outline().ShadeOval(26, 33, 22, 3)) { Plan = ["###"], Foot = (0, 36) };
    }
}
