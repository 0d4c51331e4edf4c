using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What stands in rooms. Boxes have a lit top and a front towards us; what lies on them are the things one can also carry.</summary>
internal static class Furniture
{
    private const int TILE = Landscape.TILE;

    public static Canvas Table(int tiles, params string[] things)
    {
        var table = Case(tiles * TILE, 28, 12, 12, Material.Earth, legs: true);
        for (var i = 0; i < things.Length; i++)
            table.Draw(ItemSheet.Icon(things[i]), 2 + i * (tiles * TILE - 6) / things.Length, 0);
        return table;
    }

    public static Canvas Desk() => Table(2, "inkwell", "postcard").Draw(Stamp.Draw("k=earth1 g=gold5", "kkkkkkkkk\nk.......k\nk...gg..k\nkkkkkkkkk"), 12, 17);

    public static Canvas Shelf(int tiles, int seed)
    {
        var shelf = Case(tiles * TILE, 32, 3, 28, Material.Earth);
        var dice = new Dice(seed);
        for (var board = 0; board < 3; board++)
        {
            var foot = 11 + board * 8;
            shelf.Rect(3, foot - 6, tiles * TILE - 6, 7, "earth1").Row(3, foot + 1, tiles * TILE - 6, "earth4");
            for (var x = 4; x < tiles * TILE - 6; x += dice.Roll(2, 4))
            {
                var (height, cover) = (dice.Roll(4, 6), dice.Pick(Material.Blood, Material.Teal, Material.Gold, Material.Violet, Material.Bone, Material.Leaf, Material.Leather));
                shelf.Column(x, foot - height + 1, height, new(cover, 4)).Column(x + 1, foot - height + 1, height, new(cover, 3));
                shelf[x, foot - height / 2] = "gold5";
            }
        }
        return shelf;
    }

    /// <summary>A letter for everyone, except for Wednesday.</summary>
    public static Canvas Pigeonholes(int seed)
    {
        var holes = Case(2 * TILE, 32, 2, 29, Material.Bone);
        for (var row = 0; row < 4; row++)
            for (var column = 0; column < 4; column++)
            {
                int x = 2 + column * 7, y = 4 + row * 7;
                holes.Rect(x, y, 6, 6, "earth1").Row(x, y + 5, 6, "bone5").Row(x, y, 6, "earth0");
                for (var letter = 0; letter < (int)(Noise.Hash(column, row, seed) * 4); letter++)
                    holes.Row(x + 1, y + 4 - letter, 4, letter % 2 == 0 ? "bone6" : "bone5");
                if (Noise.Hash(column, row, seed + 1) < 0.15)
                    holes[x + 3, y + 4] = "blood4";
            }
        return holes;
    }

    /// <summary>Pillow at the top; the blanket hangs over the sides.</summary>
    public static Canvas Bed(Material blanket)
    {
        var bed = new Canvas(2 * TILE, 3 * TILE);
        bed.Rect(3, 4, 26, 40, "earth3").Rect(3, 4, 26, 6, "earth4").Row(3, 4, 26, "earth5").Rect(3, 39, 26, 5, "earth2");
        bed.Rect(5, 9, 22, 30, "bone5").Rect(7, 10, 18, 8, "bone6").Row(7, 17, 18, "bone5").Row(8, 18, 16, "bone4");
        bed.Rect(4, 20, 24, 20, new(blanket, 4)).Rect(4, 20, 24, 3, new(blanket, 5)).Row(4, 23, 24, new(blanket, 3)).Rect(24, 23, 4, 17, new(blanket, 3)).Row(4, 39, 24, new(blanket, 2));
        for (var i = 0; i < 12; i++)
        {
            int x = 7 + i % 4 * 5, y = 26 + i / 4 * 5;
            bed[x, y] = bed[x + 1, y + 1] = new(blanket, i % 2 == 0 ? 5 : 3);
        }
        return bed.Outline();
    }

    /// <summary>Duvo's bed: a bin for parcels, with a curtain.</summary>
    public static Canvas ParcelBin()
    {
        var bin = Case(3 * TILE, 46, 6, 18, Material.Earth);
        bin.Rect(3, 6, 3, 24, "earth3").Column(3, 6, 24, "earth5").Rect(42, 6, 3, 24, "earth3").Column(44, 6, 24, "earth1").Rect(2, 3, 44, 3, "gold4").Row(2, 3, 44, "gold5").Row(2, 5, 44, "gold2");
        bin.Rect(6, 6, 36, 20, "earth1").Rect(9, 17, 30, 8, "bone6").Rect(9, 20, 30, 6, "leaf4").Row(9, 20, 30, "leaf5").Rect(10, 15, 10, 5, "bone6").Row(10, 19, 10, "bone4");
        for (var x = 0; x < 13; x++)
            for (var y = 6; y < 27 - x / 4; y++)
                bin[30 + x, y] = new(Material.Blood, (x + y / 7) % 4 switch { 0 => 2, 1 => 3, 2 => 4, _ => 3 });
        return bin.Outline().Draw(ItemSheet.Icon("label"), 6, 33);
    }

    public static Canvas Chair(bool back) => Stamp.Draw("k=earth1 a=earth5 b=earth4 c=earth3 r=blood4 R=blood3", back ? """
        .............
        .............
        .kkkkkkkkkkk.
        .karrrrrrrck.
        .karRRRRRRck.
        .kkkkkkkkkkk.
        .kabbbbbbbck.
        .kabkbkbkbck.
        .kabkbkbkbck.
        .kabbbbbbbck.
        .kkkkkkkkkkk.
        .kbk.....kck.
        .kbk.....kck~
        .kkk.....kkk~
        """ : """
        .kkkkkkkkkkk.
        .kabbbbbbbck.
        .kabkbkbkbck.
        .kabkbkbkbck.
        .kabbbbbbbck.
        .karrrrrrrck.
        .karrrrrrrck.
        .karRRRRRRck.
        .kkkkkkkkkkk.
        .kbccccccccK.
        .kbk.....kck.
        .kbk.....kck~
        .kbk.....kck~
        .kkk.....kkk~
        """.Replace('K', 'k'));

    /// <summary>Parcels nobody came for.</summary>
    public static Canvas Parcels(int tiles, int seed)
    {
        var pile = new Canvas(tiles * TILE, 2 * TILE);
        var dice = new Dice(seed);
        for (var row = 0; row < 3; row++)
            for (var x = row * 3; x + 15 < tiles * TILE - row * 3; x += dice.Roll(12, 15))
                pile.Draw(ItemSheet.Icon($"parcel{dice.Roll(1, 6)}"), x, 2 * TILE - 12 - row * 7 + dice.Roll(0, 1));
        return pile;
    }

    public static Canvas Stove()
    {
        var stove = Case(2 * TILE, 44, 6, 22, Material.Stone);
        stove.Rect(20, 0, 6, 16, "stone2").Column(20, 0, 16, "stone4").Column(25, 0, 16, "stone1");
        stove.Rect(8, 24, 14, 10, "stone1").Rect(9, 25, 12, 8, "rust1").Rect(10, 28, 10, 5, "rust4").Rect(12, 29, 6, 4, "gold5").Rect(14, 31, 2, 2, "gold6");
        for (var x = 10; x < 21; x += 3)
            stove.Column(x, 25, 8, "stone0");
        return stove.Outline().Draw(ItemSheet.Icon("soup"), 3, 7);
    }

    /// <summary>A screw, a beam, a tub: apples in, quarrels out.</summary>
    public static Canvas Press()
    {
        var press = new Canvas(3 * TILE, 3 * TILE);
        press.Rect(4, 4, 5, 40, "earth3").Column(4, 4, 40, "earth5").Column(8, 4, 40, "earth1").Rect(38, 4, 5, 40, "earth3").Column(38, 4, 40, "earth4").Column(42, 4, 40, "earth1");
        press.Rect(2, 4, 43, 6, "earth4").Row(2, 4, 43, "earth5").Row(2, 9, 43, "earth1").Rect(21, 2, 5, 18, "stone4").Column(25, 2, 18, "stone2");
        for (var y = 3; y < 20; y += 3)
            press.Row(21, y, 5, "stone2");
        press.Rect(12, 18, 23, 4, "earth4").Row(12, 18, 23, "earth5").Rect(11, 22, 25, 18, "earth3");
        for (var x = 11; x < 36; x += 4)
            press.Column(x, 22, 18, "earth1").Column(x + 1, 22, 18, "earth5");
        press.Rect(11, 26, 25, 2, "stone4").Rect(11, 35, 25, 2, "stone3").Row(13, 21, 21, "blood4").Row(15, 20, 17, "blood5");
        return press.Outline().ShadeOval(26, 43, 20, 4);
    }

    public static Canvas Plant() => Low(1, 2, Stamp.Draw("k=leaf1 a=leaf5 b=leaf4 c=leaf3 d=leaf2 p=rust4 q=rust3 r=rust1", """
        ....kk..kk...
        ..kkabkkabkk.
        .kabbckabbck.
        kabckabbckbck
        kbckabbckabck
        .kkkbbckabdk.
        ..kabckabckk.
        ..kkbckbck...
        ...rrrrrrr...
        ..rppppppqr..
        ..rrrrrrrrr..
        ...rppqqqr...
        ...rppqqqr~~.
        ....rrrrr~~..
        """));

    public static Canvas Lamp() => Low(1, 2, Stamp.Draw("k=earth0 g=gold5 G=gold3 w=gold6 W=bone6", """
        ...kkk...
        ..kwWwk..
        .kwWWWwk.
        .kwWWWwk.
        ..kwwwk..
        ...kGk...
        ....k....
        ...kgk...
        ...kgk...
        ...kgk...
        ...kgk...
        ...kgk...
        ..kgGGk..
        .kgggGGk~
        .kkkkkkk~
        """));

    /// <summary>Three steps down into the dark.</summary>
    public static Canvas StairsDown()
    {
        var stairs = new Canvas(2 * TILE, 2 * TILE).Rect(1, 1, 30, 30, "earth1").Rect(3, 3, 26, 26, "night0");
        for (var step = 0; step < 5; step++)
            stairs.Rect(3, 24 - step * 5, 26, 5, new(Material.Earth, 4 - step)).Row(3, 24 - step * 5, 26, new(Material.Earth, 5 - step)).Row(3, 28 - step * 5, 26, new(Material.Earth, Math.Max(0, 2 - step)));
        return stairs;
    }

    public static Canvas LadderUp()
    {
        var ladder = new Canvas(TILE, 3 * TILE);
        for (var y = 2; y < 46; y++)
        {
            if (y % 6 < 2)
                ladder.Row(4, y, 8, y % 6 == 0 ? "earth5" : "earth2");
            ladder.Rect(2, y, 2, 1, "earth4").Rect(12, y, 2, 1, "earth3");
        }
        return ladder.Outline();
    }

    /// <summary>A box with a top and a front.</summary>
    private static Canvas Case(int width, int height, int top, int front, Material material, bool legs = false)
    {
        var box = new Canvas(width, (height + TILE - 1) / TILE * TILE);
        int left = 1, wide = width - 2, up = box.Height - 2 - front - top - (legs ? 3 : 0);
        box.Rect(left, up, wide, top, new(material, 4)).Row(left, up, wide, new(material, 5));
        for (var y = up + 4; y < up + top; y += 4)
            box.Row(left, y, wide, new(material, 3));
        box.Rect(left, up + top, wide, front, new(material, 3)).Row(left, up + top, wide, new(material, 5)).Row(left, up + top + 1, wide, new(material, 2));
        box.Column(left, up + top + 1, front - 1, new(material, 4)).Column(left + wide - 1, up + top, front, new(material, 2)).Row(left, up + top + front - 1, wide, new(material, 1));
        if (legs)
        {
            box.Rect(left + 3, up + top + 4, wide - 6, front - 4, Ink.None);
            foreach (var x in new[] { left, left + wide - 3 })
                box.Rect(x, up + top + 4, 3, front - 1, new(material, 3)).Column(x, up + top + 4, front - 1, new(material, 4)).Column(x + 2, up + top + 4, front - 1, new(material, 1));
        }
        return box.Outline();
    }

    private static Canvas Low(int columns, int rows, Canvas drawing) =>
        new Canvas(columns * TILE, rows * TILE).Draw(drawing, (columns * TILE - drawing.Width) / 2, rows * TILE - drawing.Height);
}
