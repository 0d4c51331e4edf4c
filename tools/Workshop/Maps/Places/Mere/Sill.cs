/*
 * Paints the ledge and its doorstep. Nearly everything follows from the line WAY: LEDGE is that
 * line grown wider with ovals added, and Paint lays turf, paving and the cliff's edge on the two.
 * The things come after the ground, and last the tiles under the slot are blocked. What happens
 * here is placed by tile numbers of its own, so a change of shape has to be carried over to it.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A ledge that winds down into the Abyss, and at its end a doorstep with a letter slot and no door.</summary>
internal sealed partial class Sill() : MapPage(MapIds.SILL, 28, 28)
{
    private static readonly Region
        WAY = Region.Stroke(1.5f, "-2,4 8,4 16,4.4 21.6,5.4 23.4,8.6 21,12 14,12.4 7.6,12.6 4.6,15.4 5,19.6 9,21.9 14,22 19,22"),
        LEDGE = WAY.Grown(1.15f) | Region.Oval(12, 3.4f, 4, 2.2f) | Region.Oval(23.6f, 6.4f, 3, 3.2f) | Region.Oval(4.6f, 13.6f, 3.2f, 2.6f)
            | Region.Oval(14, 12, 3.6f, 2.4f) | Region.Oval(21.6f, 21.4f, 4.6f, 3.4f);

    private static readonly (int X, int Y)[] LANTERNS = [(12, 3), (22, 5), (9, 12), (4, 17), (10, 21)];

    protected override void Paint(Landscape land)
    {
        land.Lay(new Abyss(20, 21), Region.Everywhere)
            .Lay(new Turf(new("night3", "night3", "night2", Tufts.Stones) { Flowers = ["violet5"] }), LEDGE)
            .Lay(new Track("night4", Going.Setts), WAY | Region.Oval(22, 21.6f, 3.4f, 2.2f))
            .Lay(new Trickle(), Region.Stroke(0.45f, "6,1.8 7,3.6 6.4,6.2") | Region.Stroke(0.45f, "18.4,10.4 17.6,12 18.4,14.4"))
            .Lay(new Terrace { Face = Abyss.Face, High = 42, Rim = "night5", Frayed = 3 }, LEDGE)
            .Lay(new Rug { Wool = Material.Gold, Trim = Material.Earth, Weave = Weave.Zigzag, Shade = 3 }, Region.Box(21, 22.1f, 2, 1.3f));

        land.Put("violet crystal", "10,2 14,2 25,5 25,8 12,10.4 3,12 2.4,14 19,19 24,19.4 25,21.6 7,23")
            .Put("great letter slot", "20,20")
            .Put("milk churn", "24,23")
            .Put("stray letters", "4,4.6 17,3 21.6,9.4 9,13 4.4,18 12,22.4")
            .Put("lit lamp", "2,2");
        // Each lantern brings its own pool of light, a little below its tile: the one at 12,3
        // lights an oval around 12.5,4.1.
        foreach (var (x, y) in LANTERNS)
            land.Lay(new Lamplight(), Region.Oval(x + 0.5f, y + 1.1f, 2.3f, 1.4f)).Put(LetDown(), x, y);
        // Counts through two rows of four: tile 5 gives column 20 + 1 and row 20 + 1. Together
        // they shut the tiles 20 to 23 on rows 20 and 21, where the slot is.
        for (var tile = 0; tile < 8; tile++)
            land.Ways.Block(20 + tile % 4, 20 + tile / 4);
    }

    /// <summary>Those at the posts have let a lantern down on a rope, as far as it would go.</summary>
    private static Thing LetDown()
    {
        const int ROPE = 62;
        var lantern = Stamp.Draw("k=gold2 a=gold6 b=gold5 w=bone6", "..kkk..\n.kkkkk.\nkbaaabk\nkawwwak\nkawwwak\nkawwwak\nkbaaabk\n.kkkkk.");
        // Down to y = 24 only every third pixel of the rope is drawn, and below that all of them,
        // so it seems to come out of the dark. It runs down column 8, the middle of a lantern 7
        // wide that is drawn from 5.
        var over = new Canvas(Landscape.TILE, ROPE + lantern.Height).Map(8, 0, 1, ROPE, (_, y, _) => y > 24 || y % 3 == 0 ? "earth4" : Ink.None)
            .Draw(lantern, 5, ROPE);
        // Rope and lantern are 62 + 8 = 70 high and the foot is set at 92, so the lantern hangs 22
        // above the ground. All of it is in Over, and the tile below stays open.
        return new(new Canvas(1, 1)) { Plan = ["."], Foot = (0, over.Height + 22), Over = over, Shines = true };
    }
}
