/*
 * Makes trees by name from a seed, and holds the leaf ramps that Greens and Jungle use too.
 * Orchard, Linden and Poplar draw a stamped trunk and heap balls of leaves over it with Foliage,
 * while Pine works out its branches pixel by pixel. Orchard can also hang fruit in the crown.
 * Snowed and the dyes recolour a finished tree, so they need no drawing of their own.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Trees: a trunk drawn by hand, a crown heaped from balls of leaves, fruit under dark leaves. One walks behind the crown.</summary>
internal static class Trees
{
    /// <summary>
    /// Five inks each, from dark to light. The order and length matter: Pine picks from Dark by
    /// index 0 to 4, and fruit and blooms take index 1 as their shadow.
    /// </summary>
    public static readonly Ink[]
        Green = Ramp("leaf1 leaf2 leaf3 moss4 moss5"),
        Fresh = Ramp("leaf1 leaf2 leaf3 leaf4 leaf5"),
        Olive = Ramp("moss1 moss2 moss3 moss4 moss5"),
        Blossom = Ramp("rose2 rose3 rose4 rose5 rose6"),
        Dark = Ramp("teal1 leaf1 leaf2 leaf3 leaf4"),
        Amber = Ramp("rust1 earth2 gold3 gold4 gold5");

    /// <summary>
    /// The two differ only in what moss becomes, so they part ways on a ramp with moss in it, such
    /// as Green, and not on Fresh.
    /// </summary>
    private const string RED = "leaf>blood-1 moss>blood-1 teal>violet-1", RUSTY = "leaf>blood-1 moss>rust-1 teal>violet-1";

    /// <summary>
    /// Adding 20 to the seed gives the plain trees another shape than a fruit tree of the same
    /// seed, without changing whether it is even.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("apple tree", seed => Orchard(seed, seed % 2 == 0 ? Green : Fresh, _apple, 9)),
        Stock.As("pear tree", seed => Orchard(seed, Olive, _pear, 8)),
        Stock.As("cherry tree", seed => Orchard(seed, Blossom, null, 0)),
        Stock.As("green tree", seed => Orchard(seed + 20, seed % 2 == 0 ? Fresh : Green, null, 0)),
        Stock.As("linden", Linden),
        Stock.As("poplar", Poplar),
        Stock.As("pine", Pine),
        Stock.As("snowy pine", seed => Snowed(Pine(seed))),
        Stock.As("red linden", seed => Linden(seed).Dyed(seed % 2 == 0 ? RED : RUSTY)),
        Stock.As("red tree", seed => Orchard(seed + 20, Green, null, 0).Dyed(seed % 2 == 0 ? RUSTY : RED)),
        Stock.As("golden tree", seed => Orchard(seed + 20, Amber, null, 0)),
        Stock.As("golden linden", seed => Linden(seed).Dyed("leaf>moss moss>gold")),
        Stock.As("red poplar", seed => Poplar(seed).Dyed(RED)),
    ];

    private static readonly Canvas _trunk = Stamp.Draw("k=earth0 a=earth4 b=earth3 c=earth2 d=earth1", """
        ...kccddddk...
        ...kcccdddk...
        ...kbccddck...
        ...kabcccdk...
        ...kabbcdck...
        ...kabccccdk..
        ..kabbcbccdk..
        .kaabccbcdcdk.
        kabbkccbckddck
        kkkk.kkkkk.kkk
        """);

    private static readonly Canvas _stem = Stamp.Draw("k=earth0 a=earth4 b=earth3 c=earth2 d=earth1", """
        .....kcccdddddk.....
        .....kbccccdddk.....
        .....kbbccdcddk.....
        .....kabccdccdk.....
        .....kabbccccdk.....
        .....kabbcdccdk.....
        .....kabbccccddk....
        ....kaabbccdccdk....
        ....kaabbccdcccdk...
        ...kaabbcccccdccdk..
        ..kaabbkbccccdkccdk.
        .kabbkk.kbccdk.kkcdk
        .kkkk...kkkkkk...kkk
        """);

    /// <summary>
    /// Hang marks leaves around a space of four by four pixels, so a larger fruit would cover its
    /// own shadow.
    /// </summary>
    private static readonly Canvas _apple = Stamp.Draw("a=blood5 b=blood4 c=blood3 k=blood1", ".bb.\nbacb\nbbck\n.ck."),
        _pear = Stamp.Draw("a=gold6 b=gold5 c=gold4 k=gold2", ".b.\nbak\nbbc\n.ck");

    /// <summary>Snow lies wherever the light would.</summary>
    public static Thing Snowed(Thing plant) => plant with
    {
        Picture = plant.Picture.Copy().Map((_, _, ink) => !ink.IsSolid || ink.Material is not (Material.Leaf or Material.Moss) ? ink
            : ink.Shade > 2 ? new(Material.Stone, ink.Shade + 2) : ink.As(Material.Teal)),
    };

    private static Thing Orchard(int seed, Ink[] leaves, Canvas? fruit, int fruits)
    {
        var tree = new Canvas(64, 64);
        // The same dice shift the balls first and place the fruit after, so one more ball would
        // move the fruit of every seed.
        var dice = new Dice(seed * 31 + 7);
        tree.Draw(_trunk, 19, 46, seed % 2 == 0);
        // The crown has its own canvas so that Hang finds leaves there and never takes the trunk
        // for a place to put fruit.
        var crown = new Canvas(64, 64);
        new Foliage { Ramp = leaves, Seed = seed * 11 + 3 }.Draw(crown,
            Ball(15, 22, 11), Ball(36, 22, 12), Ball(26, 14, 11, -2), Ball(25, 32, 13, 6), Ball(11, 31, 8, 4), Ball(40, 32, 9, 4));
        if (fruit != null)
            Hang(crown, leaves[1], fruit, fruits, dice);
        return Thing.Standing(tree.Draw(crown, 0, 0).Outline().ShadeOval(33, 55, 24, 7));

        // Named like the type it returns; it shifts the centre by up to 1.5 pixels each way, so
        // that trees of one kind differ.
        Ball Ball(double x, double y, double r, double z = 0) => new(x + dice.Between(-1.5, 1.5), y + dice.Between(-1.5, 1.5), r, z);
    }

    /// <summary>Older than the town, as broad as a house.</summary>
    private static Thing Linden(int seed)
    {
        var tree = new Canvas(112, 108);
        var dice = new Dice(seed * 17 + 5);
        tree.Draw(_stem, 38, 84);
        new Foliage { Ramp = seed % 3 == 2 ? Green : Fresh, Seed = seed * 7 + 1, Wide = 3.8, High = 2.9 }.Draw(tree,
            Ball(24, 38, 19), Ball(70, 36, 20), Ball(47, 22, 20, -3), Ball(47, 52, 23, 8), Ball(17, 56, 14, 5),
            Ball(78, 56, 15, 5), Ball(33, 70, 14, 9), Ball(63, 70, 14, 9), Ball(32, 20, 12, -2), Ball(64, 19, 12, -2));
        return Thing.Standing(tree.Outline().ShadeOval(56, 96, 42, 10), 1);

        Ball Ball(double x, double y, double r, double z = 0) => new(x + dice.Between(-2, 2), y + dice.Between(-2, 2), r, z);
    }

    private static Thing Poplar(int seed)
    {
        var tree = new Canvas(44, 92);
        var dice = new Dice(seed * 13 + 3);
        tree.Draw(_trunk.Cut(2, 2, 10, 8), 9, 75);
        // Seven balls, ten rows apart from row 12 to 72. The sine swells their radius from 7.7 at
        // the top to 12 in the middle and back to 8.6, which gives the tall, narrow shape.
        Ball[] balls =
        [
            .. Enumerable.Range(0, 7).Select(i => new Ball(14 + dice.Between(-1.5, 1.5), 12 + i * 10, 5.5 + 6.5 * Math.Sin(Math.PI * (i + 0.9) / 8.2), i)),
        ];
        new Foliage { Ramp = seed % 2 == 0 ? Green : Olive, Seed = seed * 5 + 2, Wide = 3, High = 3 }.Draw(tree, balls);
        return Thing.Standing(tree.Outline().ShadeOval(21, 81, 17, 5));
    }

    /// <summary>Branches in skirts, each with its own shade.</summary>
    private static Thing Pine(int seed)
    {
        var tree = new Canvas(60, 80);
        tree.Rect(21, 62, 6, 10, "earth2").Column(21, 62, 10, "earth4").Column(22, 62, 10, "earth3").Column(26, 62, 10, "earth1");
        // From the lowest skirt to the highest, as each must overlap the one beneath: they start
        // 12 rows apart but are 19 high.
        for (var skirt = 4; skirt >= 0; skirt--)
        {
            int top = 3 + skirt * 12, high = 19, half = 7 + skirt * 4;
            for (var y = 0; y < high; y++)
            {
                // The added 2 keeps the top row from shrinking to nothing, and the sine frays the
                // sides by less than a pixel.
                var reach = half * (y + 2.0) / high + Math.Sin((y + seed) * 1.9) * 0.7;
                for (var x = (int)(24 - reach); x <= 24 + reach; x++)
                {
                    // The last row this column may reach. It rises by one for every five columns
                    // from the trunk, so the hem curves up at the sides, and pairs of columns hang
                    // two lower by chance.
                    var hem = top + high - 2 + (Noise.Hash(x / 2, skirt, seed) < 0.5 ? 2 : 0) - Math.Abs(x - 24) / 5;
                    if (top + y > hem)
                        continue;
                    var across = (x - 24) / (half + 1.0);
                    // Starts at 2.6, brighter to the left and darker to the right. The first five
                    // rows are dimmed as shade from the skirt above, which the top skirt lacks;
                    // the last five are lifted, and noise roughens the whole.
                    var light = 2.6 - across * 1.7 - (y < 5 && skirt > 0 ? 1.6 : 0) + (y > high - 6 ? 0.6 : 0)
                        + (Noise.Hash(x / 2, (top + y) / 3, seed + 1) - 0.5) * 1.3;
                    // Clamped because the sum can leave the ramp: a bright left hem may come to
                    // more than 5.
                    tree[x, top + y] = Dark[Math.Clamp((int)Math.Round(light), 0, 4)];
                }
            }
        }
        return Thing.Standing(tree.Outline().ShadeOval(30, 71, 20, 5));
    }

    private static void Hang(Canvas crown, Ink leaf, Canvas fruit, int count, Dice dice)
    {
        var places = new List<(int X, int Y)>();
        // Gives up after 300 tries, so a crowded crown carries fewer fruits than asked for.
        for (var turn = 0; turn < 300 && places.Count < count; turn++)
        {
            int x = dice.Roll(6, 44), y = dice.Roll(10, 42);
            // All four corners around the fruit must be leaves, which leaves room for its shadow
            // too. A place is refused if another is near both ways: 8 columns and 5 rows apart is
            // too close, 8 and 7 is not.
            if (!crown.Has(x - 2, y - 2) || !crown.Has(x + 6, y + 6) || !crown.Has(x + 5, y - 2) || !crown.Has(x - 2, y + 6)
                || places.Exists(place => Math.Abs(place.X - x) < 9 && Math.Abs(place.Y - y) < 7))
                continue;
            places.Add((x, y));
            // Dark leaves go round the fruit before it is drawn, so it stands out from the crown
            // and keeps its own pixels.
            crown.Row(x, y - 1, 3, leaf).Row(x, y + 4, 3, leaf);
            (crown[x - 1, y], crown[x + 4, y + 2]) = (leaf, leaf);
            crown.Draw(fruit, x, y);
        }
    }

    private static Ink[] Ramp(string inks) => [.. inks.Split(' ').Select(name => (Ink)name)];
}
