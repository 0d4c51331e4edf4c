/*
 * Paints the isle for this morning, from the ground upwards: water, stairs and jetty first, then
 * the isle itself in the colours of MORNING, then single things by their tiles. Bunting, Gloves
 * and PaperBoat draw their pictures pixel by pixel and return them as things that Paint puts down
 * like those from stock. Closing the hiding places comes last, when everything stands.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The isle at seven in the morning. The mere is back, and everything has been washed.</summary>
internal sealed partial class Wednesday() : MapPage(MapIds.WEDNESDAY, Isle.COLUMNS, Isle.ROWS)
{
    /// <summary>
    /// Only the sward, the trees and the bushes are replaced. Whatever else belongs to a country
    /// stays as it is by the lakeside.
    /// </summary>
    private static readonly Country MORNING = Country.Lakeside with
    {
        Sward = new("leaf4", "leaf5", "leaf4", Tufts.Clover) { Flowers = ["bone6", "gold6", "rose5", "sky6"] },
        Trees = ["cherry tree", "green tree", "poplar"],
        Bushes = ["white bush", "lilac", "bush"],
    };

    protected override void Paint(Landscape land)
    {
        // The two boxes of planks overlap: the narrow one reaches from 22.4 down to 25, the wide
        // one begins at 24, and together they make one jetty.
        land.Lay(new Water(), Region.Everywhere)
            .Lay(new Track("bone5", Going.Setts), Isle.STAIRS)
            .Lay(new Planks { Shore = Isle.STAIRS }, Region.Box(16, 22.4f, 2, 2.6f) | Region.Box(12, 24, 9, 2));
        Isle.Raise(land, MORNING, hasInk: true);

        // Ma brought the bed along
        land.Put("parcel bin", "6,7")
            .Put("heap of sacks", "9,7");

        // Everybody came by boat, or was fetched by the water
        land.Put("rowing boat", "21.4,25")
            .Put(PaperBoat(), 7, 25.6)
            .Put("lamp boat", "1.6,26")
            .Put("reeds", "2,20.4 5.6,21.6 13.4,23 19.6,23 27.6,22 32.4,18")
            .Put("boat", "25,25.6")
            .Put("buoy", "31,22")
            .Put("lily", "6,23 7,23.6 29,23 1,19 23,23.4 32,25")
            .Put("bollard", "20,24")
            .Put(Gloves(), 13, 24);

        // The elves have had a hundred years to sew
        land.Put(Bunting(11), 11, 8.3)
            .Put(Bunting(5), 14.5, 18.2);

        // The lawn
        land.Put(Nightlights.Unlit("bench"), "22,18")
            .Put(Stock.Find("parasol").Dyed("blood>violet rose>violet"), "28,11")
            .Put("cherry tree", "4.6,12")
            .Put("picnic", "8,17")
            .Put("round table", "11,17.6")
            .Put("butterfly", "10,18.4 26,11").Put("blue butterfly", "6,13.4 25,19")
            .Put("rain gauge", "27,17")
            .Put("long flower bed", "9,19")
            .Put("flower bed", "23,19.6")
            .Put("lilac", "5,15 30,17")
            .Put("duck", "10,26.6 11,27 5,21");
        // It has to stay the last call, since a thing put down later could make a new place to
        // hide behind.
        land.ShutHidingPlaces();
    }

    /// <summary>It hangs in the air, over whoever walks below.</summary>
    private static Thing Bunting(int tiles)
    {
        const int FLAG = 8;
        Material[] colours = [Material.Blood, Material.Gold, Material.Water, Material.Rose, Material.Leaf];
        // The line hangs in tiles / 4 swags, rounded down: 11 tiles give two, 5 give one. It takes
        // at least 4 tiles, since fewer would divide by zero.
        var (line, swag) = (new Canvas(tiles * Landscape.TILE, Landscape.TILE), tiles * Landscape.TILE / (tiles / 4));
        for (var x = 0; x < line.Width; x++)
        {
            // Half a sine wave for each swag: 0 at its ends, where the line is held up, and 7
            // pixels down in the middle.
            var y = (int)Math.Round(Math.Sin(x % swag * Math.PI / swag) * 7);
            var colour = colours[x / FLAG % colours.Length];
            // Over the eight columns of a flag the lengths are 2, 4, 6, 8, 6, 4, 2 and 0, which
            // makes a pennant with its tip at the fourth column and a gap after it. The left half
            // is a shade apart from the right. The string is drawn last, over the tops.
            line.Column(x, y, 8 - Math.Abs(x % FLAG - 3) * 2, new(colour, x % FLAG < 4 ? 4 : 3)).Row(x, y, 1, "earth1");
        }
        // The thing itself is a single empty pixel, and the whole picture goes into Over.
        return new(new Canvas(1, 1)) { Plan = ["."], Foot = (0, Landscape.TILE), Over = line };
    }

    /// <summary>The first of nine hundred.</summary>
    private static Thing Gloves()
    {
        const int WIDE = 48, HIGH = 26, LINE = 7;
        Material[] wools = [Material.Blood, Material.Water, Material.Gold, Material.Violet, Material.Leaf];
        var gloves = new Canvas(WIDE, HIGH);
        foreach (var x in (ReadOnlySpan<int>)[1, WIDE - 4])
            gloves.Rect(x, LINE - 4, 3, HIGH - LINE + 2, "earth4").Column(x + 2, LINE - 4, HIGH - LINE + 2, "earth3");
        // The gloves begin at 6, 14, 22, 30 and 38 and are four pixels wide, so the last ends at
        // 41, clear of the right post at 44. A sixth would run into it.
        for (var i = 0; i < wools.Length; i++)
            gloves.Draw(Stamp.Draw($"a={wools[i]}5 b={wools[i]}4 c={wools[i]}3".ToLowerInvariant(), "ccc.\nabb.\nabbc\nabcc\nabb.\n.bc."), 6 + i * 8, LINE);
        // The cord fills 4 to 43, exactly from post to post. It is drawn after the outline, and so
        // stays a bare line without an edge.
        return new(gloves.Outline().Row(4, LINE - 1, WIDE - 8, "bone3")) { Plan = ["###"], Foot = (0, HIGH) };
    }

    /// <summary>Last night's, tied up with the others.</summary>
    private static Thing PaperBoat() => Thing.Standing(new Canvas(76, 40)
        .Area("38,2! 53,27! 23,27!", "bone6").Area("38,2! 53,27! 38,27!", "bone5").Oval(38, 18, 4, 4, "water3").Oval(38, 18, 2.8, 2.8, "bone6")
        .Area(Shape.Curve("2,19! 15,26! 61,26! 74,19! 60,37! 16,37!"), (_, y) => y % 4 == 1 ? "sky5" : y > 33 ? "bone5" : "bone6")
        .Line(16, 36, 28, 26, "bone4").Line(59, 36, 47, 26, "bone4").Row(16, 26, 44, "bone4").Outline("bone2").Row(12, 39, 52, "sky6"), 4);
}
