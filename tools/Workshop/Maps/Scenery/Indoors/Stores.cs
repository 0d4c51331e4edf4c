/*
 * Makes stores, racks, bins, columns and a plant, and the single pieces that heaps are built of.
 * Cask, Box and Sack each draw one piece, a tile wide, from a Dice; Heap and Row hand such makers
 * to Piled, which chooses, places and shades them. The same dice serve the whole pile, so what one
 * piece rolls affects the next. The other makers paint their picture themselves and do not pile.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What fills the corners: casks, boxes, bales and bins, alone and in heaps, and what holds up the ceiling.</summary>
internal static class Stores
{
    private const int TILE = Landscape.TILE;

    /// <summary>
    /// Single pieces use seed 0 and so always look the same; with one tile the upper row has no
    /// places. The pears are a Moss bin dyed afterwards, which spares the box because that is
    /// Earth.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("cask", _ => Heap(1, 0, Cask)),
        Stock.As("casks", seed => Heap(3, seed, Cask)),
        Stock.As("box", _ => Heap(1, 0, Box)),
        Stock.As("boxes", seed => Heap(2, seed, Box)),
        Stock.As("sack", _ => Heap(1, 0, Sack)),
        Stock.As("heap of sacks", seed => Heap(2, seed, Sack)),
        Stock.As("stores", seed => Heap(3, seed, Cask, Box, Sack)),
        Stock.As("cask rack", _ => CaskRack(3)),
        Stock.As("bin of apples", _ => Bin(2, Material.Blood)),
        Stock.As("bin of pears", _ => Bin(2, Material.Moss).Dyed("moss>gold+1")),
        Stock.As("column", _ => Column(52)),
        Stock.As("house plant", Plant),
    ];

    /// <summary>A row of things, one to a tile, and a shorter row on top of it.</summary>
    public static Thing Heap(int tiles, int seed, params Func<Dice, Canvas>[] kinds) => Piled(tiles, 2, seed, kinds);

    /// <summary>Only the row: one can be seen behind it, so it may stand in the middle of a room.</summary>
    public static Thing Row(int tiles, int seed, params Func<Dice, Canvas>[] kinds) => Piled(tiles, 1, seed, kinds);

    public static Canvas Cask(Dice dice)
    {
        var wood = dice.Pick(Material.Earth, Material.Leather);
        var cask = new Canvas(TILE, 21).Map(1, 4, 14, 16, (x, y, _) =>
        {
            // The middle columns count one row less, so hoops and bottom bend down there and the
            // cask looks round. A hoop lies at y = 8 on the sides and at y = 9 in the middle. The
            // outermost columns are left out above and below, which makes the belly, and at y = 19
            // only the middle is left.
            var (edge, row) = (Math.Min(x - 1, 14 - x), y - (x is > 3 and < 12 ? 1 : 0));
            var light = x < 5 ? 4 : x < 11 ? 3 : 2;
            return edge == 0 && row is < 7 or > 15 || row > 18 ? Ink.None
                : row is 8 or 15 ? new(Material.Stone, light)
                : new(wood, x % 3 == 1 ? light - 1 : light);
        });
        return cask.Oval(8, 4, 6.2, 3, new(wood, 5)).Oval(8, 4, 4.8, 1.9, new(wood, 3)).Row(5, 4, 6, new(wood, 4)).Outline();
    }

    public static Canvas Box(Dice dice)
    {
        var wood = dice.Pick(Material.Earth, Material.Earth, Material.Bone);
        // Light comes from above: the lid takes shade 5 and the front 2. The brace is two lines
        // side by side, the second darker.
        var box = new Canvas(TILE, 20).Rect(1, 1, 14, 6, new(wood, 5)).Row(2, 3, 12, new(wood, 4)).Rect(1, 7, 14, 12, new(wood, 2));
        return box.Line(2, 17, 12, 8, new(wood, 4)).Line(3, 17, 13, 8, new(wood, 3)).Frame(1, 7, 14, 12, new(wood, 3)).Column(1, 7, 12, new(wood, 4)).Outline();
    }

    public static Canvas Sack(Dice dice)
    {
        // Each oval is smaller, lighter and further up and to the left, which rounds the sack
        // towards the light.
        var sack = new Canvas(TILE, 19).Oval(8, 12, 7, 6.4, "bone3").Oval(7.4, 11.4, 6, 5.6, "bone4").Oval(6, 10, 3.4, 3.4, "bone5");
        return sack.Area("4,1! 12,1! 10,6! 6,6!", "bone4")
            .Row(5, 1, 4, "bone5")
            .Row(6, 5, 4, "earth2")
            .Rect(6, 11, 4, 3, dice.Pick<Ink>("blood3", "water3", "bone3"))
            .Outline();
    }

    /// <summary>Casks on their sides, with taps.</summary>
    public static Thing CaskRack(int tiles)
    {
        var rack = new Joinery(tiles, 2, 33, Material.Leather).Body();
        rack.Picture.Rect(3, rack.Front + 1, rack.Wide - 4, 30, "leather0").Row(1, rack.Front + 15, rack.Wide, "leather3");
        for (var i = 0; i < 2 * tiles; i++)
        {
            // Casks lie in two rows, 16 pixels apart. Their centres spread evenly from 9 to Wide -
            // 7; the multiplication comes before the division, so that little is lost to rounding.
            // Max keeps a rack of one tile from dividing by zero.
            int x = 9 + i % tiles * (rack.Wide - 16) / Math.Max(1, tiles - 1), y = rack.Front + 8 + i / tiles * 16;
            rack.Picture.Oval(x, y, 7, 7, "stone2")
                .Oval(x - 0.4, y - 0.4, 6.2, 6.2, "stone4")
                .Oval(x, y, 5.2, 5.2, "earth3")
                .Oval(x - 0.6, y - 0.6, 4.2, 4.2, "earth4")
                .Column(x - 2, y - 4, 8, "earth3").Column(x + 1, y - 4, 8, "earth3").Rect(x - 1, y + 1, 2, 4, "gold5");
        }
        return rack.Stand();
    }

    /// <summary>An open box, heaped with something round.</summary>
    public static Thing Bin(int tiles, Material fruit)
    {
        var bin = new Joinery(tiles, 11, 9, Material.Earth).Body();
        bin.Picture.Rect(3, bin.Top + 1, bin.Wide - 4, 9, new(fruit, 1)).Row(2, bin.Front + 4, bin.Wide - 2, "earth1");
        var one = Stamp.Draw($"a={fruit}5 b={fruit}4 c={fruit}3 k={fruit}1", ".kkk.\nkabck\nkbcck\nkccck\n.kkk.");
        // Rows are painted from back to front, each over the one before. The rearmost is shorter
        // at both ends, which heaps the fruit, and the others start at 5, 3 and 5, so that they
        // interlock. The hash lifts some by a pixel, the same ones every time.
        for (var row = 0; row < 4; row++)
            for (var x = row == 0 ? 7 : 3 + row % 2 * 2; x < bin.Wide - (row == 0 ? 8 : 4); x += 4)
                bin.Picture.Draw(one, x, bin.Top - 3 + row * 3 - (Noise.Hash(x, row) < 0.3 ? 1 : 0));
        return bin.Stand();
    }

    public static Thing Column(int high, Material stone = Material.Stone)
    {
        var column = new Canvas(24, high + 4).Map(4, 1, 10, high, (x, _, _) => new(stone, (x - 4) switch { 1 or 2 => 5, 0 or 4 or 5 => 4, 9 => 2, _ => 3 }));
        // The same block serves as capital and base. Its shadow falls on the shaft, so it lies
        // below the upper block, at row 8, and above the lower one.
        foreach (var y in (ReadOnlySpan<int>)[1, high - 6])
            column.Rect(1, y, 16, 7, new(stone, 3))
                .Rect(1, y, 16, 3, new(stone, 5))
                .Row(1, y + 6, 16, new(stone, 2))
                .Rect(4, y == 1 ? 8 : y - 1, 10, 1, new(stone, 2));
        return Thing.Standing(column.Outline().ShadeOval(13, high, 10, 3));
    }

    /// <summary>
    /// Kinds take turns: with three of them and seed 1 the lower row is kinds 1, 2, 0 and the upper
    /// one 2, 0. There must be at least one kind, and the seed must not be negative.
    /// </summary>
    private static Thing Piled(int tiles, int layers, int seed, Func<Dice, Canvas>[] kinds)
    {
        const int HIGH = 38, LAYER = 13;
        var heap = new Canvas(tiles * TILE + 4, HIGH);
        var dice = new Dice(seed * 7 + 3);
        for (var layer = 0; layer < layers; layer++)
            for (var i = 0; i < tiles - layer; i++)
                if (kinds[(i + layer + seed) % kinds.Length](dice) is var piece && (layer == 0 || i == 0 || dice.Chance(0.6)))
                    heap.Draw(piece, i * TILE + layer * 8 + (TILE - piece.Width) / 2, HIGH - 2 - layer * LAYER - piece.Height);
        return new(heap.Shade((x, y) => x > 2 && y > HIGH - 10 && x + y < heap.Width + HIGH - 4)) { Plan = Thing.Solid(tiles), Foot = (0, HIGH - 1) };
    }

    /// <summary>
    /// The pot is always the same; the seed only reaches the leaves.
    /// </summary>
    private static Thing Plant(int seed)
    {
        var plant = new Canvas(24, 32)
            .Area("5,20! 17,20! 15,29! 7,29!", "rust3")
            .Rect(4, 19, 14, 3, "rust4")
            .Row(4, 19, 14, "rust5")
            .Column(14, 22, 7, "rust2");
        new Foliage { Ramp = Trees.Fresh, Seed = seed + 2 }.Draw(plant, new(8, 13, 5), new(14, 13, 5), new(11, 8, 5, 1));
        return Thing.Standing(plant.Outline().ShadeOval(14, 29, 8, 2));
    }
}
