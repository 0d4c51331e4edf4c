/*
 * Paints the furniture and wall pieces of a grand old house, mostly by fixed coordinates. Each
 * drawer works from back to front, so later shapes cover earlier ones, and outlines the canvas
 * before it adds any shadow. Pieces on the floor state their own Plan and Foot, while those on the
 * wall leave that to Thing.Hanging. The banquet table is the one that grows with a number of
 * tiles, and the portrait the one that varies with its seed.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>For people who have been expecting guests for a hundred years.</summary>
internal static class Manor
{
    private const int TILE = Landscape.TILE;

    /// <summary>
    /// The lit lamp recolours a copy, which leaves the drawn lamp post as it was.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("piano", _ => Piano()),
        Stock.As("banquet", _ => Banquet(14)),
        Stock.As("slab", _ => Slab()),
        Stock.As("dusk window", _ => DuskWindow()),
        Stock.As("large portrait", seed => Portrait(seed)),
        Stock.As("porthole",
            _ => Thing.Hanging(new Canvas(14, 14)
                .Oval(7, 7, 7, 7, "gold3")
                .Oval(6.6, 6.6, 6, 6, "gold5")
                .Oval(7, 7, 4.6, 4.6, "night1")
                .Oval(6, 6, 2, 2, "night3")
                .Outline(), 12)),
        Stock.As("lit lamp", _ => Thing.Lamp(Drawn.Pictures("yard.things.txt")["lamp post"].Copy().Map(Palette.Swap("sky>gold water>gold")), shines: true)),
    ];

    /// <summary>Laid for as many as there are places; the soup is a memory.</summary>
    public static Thing Banquet(int tiles)
    {
        var wide = tiles * TILE;
        var table = new Canvas(wide + 8, 46);
        table.Rect(2, 12, wide - 4, 16, "bone6").Row(2, 12, wide - 4, "bone5").Rect(2, 28, wide - 4, 12, "bone5");
        for (var x = 2; x < wide - 2; x++)
        {
            // Two waves of different length keep the folds from repeating evenly. Each fold is 9
            // to 11 rows long over a cloth of 12, so one to three rows of bone5 show below as an
            // uneven hem.
            var fold = Math.Sin(x * 0.5) + Math.Sin(x * 0.17);
            table.Column(x, 28, 10 + (int)(Math.Sin(x * 0.39) * 1.6), fold > 0.9 ? "bone6" : fold < -0.8 ? "bone3" : "bone4");
        }
        // Drawn after the folds, which also begin in row 28 and would cover this edge.
        table.Row(2, 28, wide - 4, "bone3").Rect(4, 19, wide - 8, 3, "blood3").Row(4, 19, wide - 8, "blood4");
        // One place for each tile, as long as the cutlery in column x + 10 stays left of wide.
        for (var x = 6; x + 10 < wide; x += TILE)
        {
            foreach (var y in (ReadOnlySpan<int>)[13, 23])
                table.Oval(x + 4, y + 2, 4, 2, "stone4").Oval(x + 4, y + 1.6, 3.4, 1.5, "bone6").Column(x + 10, y, 4, "stone5");
            // Dividing by TILE drops the starting 6 and gives the number of the place. Candelabra
            // stand at 2, 6 and 10 and flowers at 0, 4, 8 and 12 when the table has fourteen
            // tiles.
            if (x / TILE % 4 == 2)
                table.Draw(Drawn.Pictures("manor.things.txt")["candelabra"].Cut(0, 0, 15, 12), x - 4, 8);
            else if (x / TILE % 4 == 0)
                table.Draw(Stamp.Draw("r=blood4 p=rose5 g=leaf3 k=stone3 a=stone5", ".r.p.\nrprgp\n.gkg.\n.aak.\n.kkk."), x + 2, 15);
        }
        return new(table.Outline().ShadeWall(2, wide - 3, 30, 40, 8)) { Plan = [new string('#', tiles), new string('#', tiles)], Foot = (0, 42) };
    }

    /// <summary>A grand piano from behind its lid. It has been in tune for a hundred years, out of spite.</summary>
    private static Thing Piano()
    {
        var piano = new Canvas(56, 52);
        piano.Area("4,18! 40,14 50,20 50,28 40,34! 4,34!", "night1")
            .Area("6,14! 38,0! 50,8! 48,18! 40,14!", "night2")
            .Area("9,13! 37,2! 46,8! 44,14! 38,12!", "night0")
            .Line(6, 14, 38, 0, "night4")
            .Row(5, 19, 34, "night3");
        piano.Rect(4, 34, 40, 6, "night1").Row(4, 34, 40, "night3").Rect(6, 36, 36, 4, "bone6");
        // One column makes both the gap between two white keys and, in its upper two rows, a black
        // key.
        for (var key = 7; key < 41; key += 3)
            piano.Column(key, 36, 4, "bone3").Column(key, 36, 2, "night0");
        piano.Rect(4, 40, 40, 3, "night0");
        foreach (var x in (ReadOnlySpan<int>)[7, 39])
            piano.Rect(x, 43, 3, 6, "night1").Column(x, 43, 6, "night3");
        piano.Draw(Stamp.Draw("a=bone6 b=night1", "aaaaaaa\nabbabba\naaaaaaa\nabbbaba"), 19, 29);
        return new(piano.Outline().ShadeOval(28, 48, 22, 3)) { Plan = ["###", "###"], Foot = (2, 50) };
    }

    /// <summary>Nobody likes to read it.</summary>
    private static Thing Slab()
    {
        var slab = new Canvas(3 * TILE, 50);
        Walls.Stones(Material.Night, 12)(slab, 4, 10, 40, 36, 4);
        // The right and bottom edges go over the frame in a darker stone, so light seems to fall
        // from the upper left. The right one starts a row lower to keep the corner lit.
        slab.Rect(7, 8, 34, 34, "stone2").Frame(7, 8, 34, 34, "stone4").Column(40, 9, 33, "stone1").Row(7, 41, 34, "stone1");
        // Scribbles, not letters. Line ends cycle through three lengths, the hash is shared by two
        // columns at a time so that gaps are as wide as words need, and the last term zigzags
        // between two rows. The final line reaches row 38, above the edge in row 41.
        for (var line = 0; line < 7; line++)
            for (var x = 11; x < 37 - line % 3 * 3; x++)
                if (Noise.Hash(x / 2, line, 3) > 0.3)
                    slab[x, 13 + line * 4 + (x + line) % 2] = "blood3";
        return new(slab.Outline().ShadeWall(4, 43, 30, 46, 8)) { Plan = ["###"], Foot = (0, 48) };
    }

    private static Thing DuskWindow()
    {
        var window = new Canvas(34, 40);
        // Noise shifts the row before the colour is chosen, which makes the bands of dusk wavy.
        // Thresholds must run from high to low, as the first that fits wins: row 20 with noise 0.5
        // counts as 23 and becomes blood3.
        for (var y = 4; y < 36; y++)
            for (var x = 8; x < 26; x++)
                window[x, y] = (y + (int)(Noise.At(x * 0.2, y * 0.1) * 6)) switch
                {
                    > 36 => "night0", > 30 => "rust4", > 22 => "blood3", > 12 => "blood2", _ => "violet1",
                };
        window.Column(16, 4, 32, "earth0")
            .Column(17, 4, 32, "earth2")
            .Row(8, 15, 18, "earth1")
            .Frame(7, 3, 20, 34, "earth1")
            .Rect(1, 1, 32, 3, "gold4")
            .Row(1, 1, 32, "gold6");
        // Both curtains measure from their outer side. They cover all 8 columns at the rod, 5
        // about halfway down and 7 at the bottom. They come after the frame because they hang over
        // it.
        foreach (var left in (ReadOnlySpan<int>)[2, 24])
            for (var x = 0; x < 8; x++)
                for (var y = 4; y < 39; y++)
                    if (Math.Abs(left < 10 ? x : 7 - x) <= 7 - 3 * Math.Sin((y - 4) / 35.0 * 3))
                        window[left + x, y] = new(Material.Blood, x % 4 == 0 ? 1 : x % 4 == 2 ? 4 : 3);
        return Thing.Hanging(window.Outline(), 6, shines: true);
    }

    /// <summary>A frame, and somebody in it who wished never to see tomorrow.</summary>
    private static Thing Portrait(int seed)
    {
        // The seed picks one by its remainder, so 8 gives rust3. It must not be negative, and the
        // 6 below has to match the number of colours.
        Ink[] hair = ["night2", "stone5", "rust3", "violet3", "earth2", "gold4"];
        var portrait = new Canvas(24, 28).Rect(0, 0, 24, 28, "gold3").Frame(0, 0, 24, 28, "gold5").Rect(3, 3, 18, 22, "earth0").Rect(3, 3, 9, 12, "earth1");
        // The shoulders spill over the lower frame, so its rows 25 to 27 are painted again. The
        // face is smaller than the hair and sits 1.4 lower, which leaves hair on top and at the
        // sides.
        portrait.Oval(12, 25, 9, 7, "night0")
            .Rect(3, 25, 18, 2, "gold3")
            .Row(0, 27, 24, "gold5")
            .Oval(12, 12, 6, 7, hair[seed % 6])
            .Oval(12, 13.4, 4, 5, "bone6")
            .Rect(10, 19, 4, 2, "bone6")
            .Row(11, 21, 2, "blood3");
        (portrait[10, 13], portrait[13, 13]) = ("blood3", "blood3");
        return Thing.Hanging(portrait.Outline(), 9);
    }
}
