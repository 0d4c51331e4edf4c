/*
 * Draws the furniture that needs a picture of its own, stroke by stroke on a canvas, where later
 * strokes cover earlier ones. Most pieces end in the same way: Outline, then a shadow, then a
 * Thing with its Plan and Foot, often through Standing. Case supplies the plain box for the
 * pigeonholes and the bin. The table at the top binds names to the methods, and only parcels and
 * pigeonholes use the seed. Counter stands apart: it returns a function that draws one tile to
 * suit its neighbours.
 */
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// What stands in rooms. Boxes have a lit top and a front towards us; what lies on them are the things that one can also
/// carry.
/// </summary>
internal static class Furniture
{
    private const int TILE = Landscape.TILE;

    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("wooden post", _ => Post()),
        Stock.As("wall clock", _ => Hung("compass")),
        Stock.As("wall map", _ => Hung("map")),
        Stock.As("portrait", _ => Hung("portrait")),
        Stock.As("postcards", _ => Hung("postcard", "photograph")),
        Stock.As("sorting table", _ => new Table(3, "letters papers letters stamper letters").Alone()),
        Stock.As("pigeonholes", Pigeonholes),
        Stock.As("great alarm clock", _ => AlarmClock()),
        Stock.As("great alarm clock's face", _ => AlarmClock(hasHands: false)),
        Stock.As("parcel bin", _ => ParcelBin()),
        Stock.As("parcels", seed => Parcels(2, seed + 1)),
        Stock.As("heap of parcels", seed => Parcels(4, seed + 1)),
        Stock.As("cider press", _ => Press()),
        Stock.As("great barrel", _ => GreatBarrel()),
        Stock.As("woollen curtain", _ => Curtain()),
        Stock.As("ladder up", _ => LadderUp()),
        Stock.As("library ladder", _ => LadderUp()),
    ];

    /// <summary>A piece of a counter; pieces join.</summary>
    public static Func<Passable, Thing> Counter(Material wood = Material.Earth) => arms =>
    {
        var counter = new Canvas(TILE, TILE + 6);
        // On a joined side the wood runs to the very edge of the tile, so that two pieces meet
        // without a seam. On a free side one column is left for the dark border.
        int left = arms.HasFlag(Passable.Left) ? 0 : 1, right = arms.HasFlag(Passable.Right) ? TILE : TILE - 1, wide = right - left;
        // The front shows only where no piece follows below; otherwise the top fills the whole
        // canvas and runs on into the next tile.
        var front = arms.HasFlag(Passable.Down) ? 0 : 12;
        counter.Rect(left, 0, wide, TILE + 6 - front, new(wood, 5));
        if (!arms.HasFlag(Passable.Up))
            counter.Row(left, 0, wide, new(wood, 6));
        if (left > 0)
            counter.Column(0, 0, TILE + 5, new(wood, 1)).Column(1, 0, TILE + 5 - front, new(wood, 6));
        if (right < TILE)
            counter.Column(TILE - 1, 0, TILE + 5, new(wood, 1));
        if (front > 0)
        {
            // The top gives up its lowest 12 rows to the front, so both together always fill TILE
            // + 6 rows, and pieces with and without a front are equally high.
            var top = TILE + 6 - front;
            counter.Rect(left, top, wide, front - 1, new(wood, 3))
                .Row(left, top, wide, new(wood, 1))
                .Row(left, top + 1, wide, new(wood, 4))
                .Row(left, top + front - 2, wide, new(wood, 2))
                .Row(left, top + front - 1, wide, new(wood, 0));
            for (var x = 3; x < TILE; x += 8)
                counter.Column(x, top + 2, front - 4, new(wood, 1)).Column(x + 1, top + 2, front - 4, new(wood, 4));
        }
        return new(counter) { Plan = ["#"], Foot = (0, TILE + 6) };
    };

    /// <summary>A letter for everyone, except for Wednesday.</summary>
    private static Thing Pigeonholes(int seed)
    {
        var holes = Case(2 * TILE, 2, 33, Material.Bone);
        for (var row = 0; row < 4; row++)
            for (var column = 0; column < 4; column++)
            {
                // Holes are six pixels wide in steps of seven, which leaves one pixel of wood
                // between them. They are measured from the lower end of the case.
                int x = 2 + column * 7, y = holes.Height - 33 + row * 7;
                holes.Rect(x, y, 6, 6, "earth1").Row(x, y + 5, 6, "bone5").Row(x, y, 6, "earth0");
                // The hash depends on hole and seed alone, so the limit is the same on each round.
                // A hash of 0.6 gives (int)2.4 = 2 letters, stacked upwards in alternating shades;
                // below 0.25 the hole stays empty.
                for (var letter = 0; letter < (int)(Noise.Hash(column, row, seed) * 4); letter++)
                    holes.Row(x + 1, y + 4 - letter, 4, letter % 2 == 0 ? "bone6" : "bone5");
                // Another seed than for the letters, so that the red mark does not depend on how
                // many there are.
                if (Noise.Hash(column, row, seed + 1) < 0.15)
                    holes[x + 3, y + 4] = "blood4";
            }
        return Standing(holes, 2);
    }

    /// <summary>It carries the floor above.</summary>
    private static Thing Post()
    {
        var post = new Canvas(20, 60)
            .Rect(6, 8, 8, 50, "earth3")
            .Column(6, 8, 50, "earth5")
            .Column(7, 8, 50, "earth4")
            .Column(13, 8, 50, "earth1")
            .Rect(4, 54, 12, 4, "earth3")
            .Row(4, 54, 12, "earth5");
        // The braces come before the beam, which covers their upper ends.
        post.Line(2, 4, 6, 12, "earth3")
            .Line(3, 4, 7, 12, "earth2")
            .Line(17, 4, 13, 12, "earth2")
            .Line(16, 4, 12, 12, "earth3")
            .Rect(0, 0, 20, 5, "earth3")
            .Row(0, 0, 20, "earth5")
            .Row(0, 4, 20, "earth1");
        // This is Thing's own Standing, not the method of that name below, which takes a number of
        // tiles.
        return Thing.Standing(post.Outline().ShadeOval(12, 57, 8, 2));
    }

    private static Thing Hung(params string[] things)
    {
        // Each thing gets a square of 15 pixels, side by side in the order given.
        var wall = new Canvas(things.Length * 15, 15);
        for (var i = 0; i < things.Length; i++)
            wall.Draw(ItemSheet.Icon(things[i]), i * 15, 0);
        return Thing.Hanging(wall, 12);
    }

    /// <summary>Larger than those whom it should wake, with a pillow tied over its bells.</summary>
    private static Thing AlarmClock(bool hasHands = true)
    {
        const int MIDDLE = 24;
        var clock = new Canvas(52, 58);
        foreach (var x in (ReadOnlySpan<int>)[10, 34])
            clock.Rect(x, 47, 4, 8, "gold3").Column(x, 47, 8, "gold5");
        clock.Oval(13, 12, 8, 7, "gold4").Oval(12, 11, 5, 4, "gold5").Oval(35, 12, 8, 7, "gold4").Oval(34, 11, 5, 4, "gold5");
        // Ovals from the largest to the smallest, each leaving a ring of the one before: the case,
        // its lit side, the dark rim and the dial.
        clock.Oval(MIDDLE, 32, 21, 20, "blood3")
            .Oval(MIDDLE - 1, 31, 19.6, 18.6, "blood4")
            .Oval(MIDDLE, 32, 16.6, 16, "earth1")
            .Oval(MIDDLE, 32, 15.6, 15, "bone6")
            .Oval(MIDDLE + 2, 34, 12, 11.4, "bone5")
            .Oval(MIDDLE, 32, 12, 11.6, "bone6");
        for (var hour = 0; hour < 12; hour++)
        {
            // Hours run clockwise from the top, because y grows downwards and the cosine is
            // subtracted. Hour 0 gives x = 24 - 1 = 23 and y = (int)19.4 - 1 = 18, the corner of a
            // mark two pixels wide.
            var (sin, cos) = Math.SinCos(hour * Math.PI / 6);
            clock.Rect((int)(MIDDLE + sin * 13) - 1, (int)(32 - cos * 12.6) - 1, 2, 2, "night1");
        }
        // This red hand belongs to the face and stays even without the other hands.
        clock.Line(MIDDLE, 32, MIDDLE - 8, 37, "blood4");
        if (hasHands)
            clock.Line(MIDDLE, 32, MIDDLE + 7, 36, "night1")
                .Line(MIDDLE, 33, MIDDLE + 7, 37, "night1")
                .Line(MIDDLE, 32, MIDDLE, 22, "night1")
                .Rect(MIDDLE - 1, 31, 3, 3, "gold4");
        // The pillow has to follow the bells, since it lies over them; its two strings run down
        // across the case.
        clock.Area("4,9 14,3 34,2 44,8 43,15 30,17 12,17 5,15", "sky5")
            .Area("6,9 14,5 32,4 40,8 30,11 12,11", "sky6")
            .Line(8, 16, 6, 30, "bone5")
            .Line(41, 15, 43, 30, "bone4");
        return new(clock.Outline().ShadeOval(28, 54, 20, 3)) { Plan = ["###"], Foot = (0, 58) };
    }

    /// <summary>Duvo's bed: a bin for parcels, with a curtain.</summary>
    private static Thing ParcelBin()
    {
        // The case is 6 + 18 + 3 = 27 high, so at y = 19 it ends exactly at the lower edge of 46.
        // Change one of these numbers and the others must follow.
        var bin = new Canvas(3 * TILE, 46).Draw(Case(3 * TILE, 6, 18, Material.Earth), 0, 19);
        bin.Rect(3, 6, 3, 24, "earth3")
            .Column(3, 6, 24, "earth5")
            .Rect(42, 6, 3, 24, "earth3")
            .Column(44, 6, 24, "earth1")
            .Rect(2, 3, 44, 3, "gold4")
            .Row(2, 3, 44, "gold5")
            .Row(2, 5, 44, "gold2");
        bin.Rect(6, 6, 36, 20, "earth1")
            .Rect(9, 17, 30, 8, "bone6")
            .Rect(9, 20, 30, 6, "leaf4")
            .Row(9, 20, 30, "leaf5")
            .Rect(10, 15, 10, 5, "bone6")
            .Row(10, 19, 10, "bone4");
        // Drawn after the bedding, to hide its right end. The hem rises by one row every four
        // columns, from 27 to 24, and the folds move over by one column every seven rows, so that
        // they hang at a slant.
        for (var x = 0; x < 13; x++)
            for (var y = 6; y < 27 - x / 4; y++)
                bin[30 + x, y] = new(Material.Blood, (x + y / 7) % 4 switch { 0 => 2, 1 => 3, 2 => 4, _ => 3 });
        // The label is put on after Outline, so it gets no outline from it.
        return Standing(bin.Outline().Draw(ItemSheet.Icon("label"), 6, 27), 3);
    }

    /// <summary>Parcels nobody came for.</summary>
    private static Thing Parcels(int tiles, int seed)
    {
        var pile = new Canvas(tiles * TILE, 2 * TILE + 6);
        var dice = new Dice(seed);
        // The upper rows are drawn first, so that the lower ones overlap them. Each row up starts
        // three pixels further in and ends three earlier, which makes a heap: on two tiles of 16
        // pixels there are two parcels below, then one, then one.
        for (var row = 2; row >= 0; row--)
            for (var x = row * 3; x + 15 < tiles * TILE - row * 3; x += dice.Roll(12, 15))
                pile.Draw(ItemSheet.Icon($"parcel{dice.Roll(1, 6)}"), x, pile.Height - 14 - row * 8 + dice.Roll(0, 1));
        return Standing(pile.ShadeOval(tiles * 8 + 2, pile.Height - 2, tiles * 8 - 2, 2), tiles);
    }

    /// <summary>A screw, a beam, a tub: apples in, quarrels out.</summary>
    private static Thing Press()
    {
        var press = new Canvas(3 * TILE, 3 * TILE);
        press.Rect(4, 4, 5, 40, "earth3")
            .Column(4, 4, 40, "earth5")
            .Column(8, 4, 40, "earth1")
            .Rect(38, 4, 5, 40, "earth3")
            .Column(38, 4, 40, "earth4")
            .Column(42, 4, 40, "earth1");
        press.Rect(2, 4, 43, 6, "earth4").Row(2, 4, 43, "earth5").Row(2, 9, 43, "earth1").Rect(21, 2, 5, 18, "stone4").Column(25, 2, 18, "stone2");
        // The turns of the screw, one every three rows. The plate drawn next covers its lower end.
        for (var y = 3; y < 20; y += 3)
            press.Row(21, y, 5, "stone2");
        press.Rect(12, 18, 23, 4, "earth4").Row(12, 18, 23, "earth5").Rect(11, 22, 25, 18, "earth3");
        for (var x = 11; x < 36; x += 4)
            press.Column(x, 22, 18, "earth1").Column(x + 1, 22, 18, "earth5");
        // The hoops go over the staves and therefore come after them.
        press.Rect(11, 26, 25, 2, "stone4").Rect(11, 35, 25, 2, "stone3").Row(13, 21, 21, "blood4").Row(15, 20, 17, "blood5");
        return Standing(press.Outline().ShadeOval(26, 43, 20, 4), 3);
    }

    /// <summary>Lying on its side, with a tap; three people could sleep in it, and one does.</summary>
    private static Thing GreatBarrel()
    {
        var barrel = new Canvas(3 * TILE, 50);
        barrel.Map((x, y, _) =>
        {
            // Measured from the middle of the pixel, with the barrel's two radii scaled to 1, so r
            // is 1 at its edge although it is wider than high.
            double dx = (x + 0.5 - 24) / 22, dy = (y + 0.5 - 23) / 21, r = Math.Sqrt(dx * dx + dy * dy);
            if (r > 1)
                return Ink.None;
            // Positive towards the upper left. The pixel at 14, 14 has dx = -0.43, dy = -0.40 and
            // r = 0.59, so it lies within the hoop; its light of 0.54 is above 0.35 and gives
            // shade 5.
            var light = -dx * 0.6 - dy * 0.7;
            var stave = (x + 3) % 7;
            return r > 0.93 ? "earth1"
                : r > 0.82 ? new Ink(Material.Stone, light > 0 ? 4 : 3)
                : r > 0.78 ? "earth1"
                : stave == 6 ? "earth1"
                : new Ink(Material.Earth, light > 0.35 ? 5 : light > -0.25 ? 4 : 3);
        });
        barrel.Rect(9, 22, 30, 3, "earth2")
            .Row(9, 22, 30, "earth3")
            .Rect(22, 33, 4, 6, "gold4")
            .Rect(23, 31, 2, 3, "gold5")
            .Row(20, 31, 8, "gold4")
            .Rect(5, 42, 10, 7, "earth2")
            .Row(5, 42, 10, "earth4")
            .Rect(33, 42, 10, 7, "earth2")
            .Row(33, 42, 10, "earth4");
        return Standing(barrel.Outline().ShadeOval(26, 48, 21, 2), 3);
    }

    /// <summary>Ten coins an hour, and darkness is included.</summary>
    private static Thing Curtain()
    {
        var curtain = new Canvas(2 * TILE + 6, 30).Row(0, 1, 38, "gold4").Row(0, 2, 38, "gold2");
        // Groups of five columns take turns in ending one row higher, which makes the hem wavy.
        // The folds repeat every five columns and shift by one every nine rows.
        for (var x = 1; x < 37; x++)
            for (var y = 3; y < 28 - (x / 5 % 2); y++)
                curtain[x, y] = new(Material.Violet, (x + y / 9) % 5 switch { 0 => 1, 1 => 3, 2 => 4, _ => 3 });
        return Thing.Hanging(curtain, 2);
    }

    private static Thing LadderUp()
    {
        var ladder = new Canvas(TILE, 3 * TILE);
        for (var y = 2; y < 46; y++)
        {
            // A rung takes two rows out of six, the light one above the dark. The first is at y =
            // 6, because the loop starts past 0 and 1.
            if (y % 6 < 2)
                ladder.Row(4, y, 8, y % 6 == 0 ? "earth5" : "earth2");
            ladder.Rect(2, y, 2, 1, "earth4").Rect(12, y, 2, 1, "earth3");
        }
        // Three tiles high in the picture, but only the one at its foot is in the Plan.
        return new(ladder.Outline()) { Plan = ["#"], Foot = (0, 3 * TILE) };
    }

    /// <summary>
    /// The Plan is a single row however high the picture is, so only the tiles at the foot are
    /// taken.
    /// </summary>
    private static Thing Standing(Canvas picture, int tiles) => new(picture) { Plan = [new string('#', tiles)], Foot = (0, picture.Height + 1) };

    /// <summary>A box with a top and a front, as high as it needs.</summary>
    private static Canvas Case(int width, int top, int front, Material material, bool legs = false)
    {
        var box = new Canvas(width, top + front + 3 + (legs ? 12 : 0));
        // One pixel stays free at the left, the right and below, and two above, for Outline to
        // draw in. A top of 6 and a front of 18 without legs give a height of 27 and up = 2: the
        // top is rows 2 to 7, the front 8 to 25.
        int left = 1, wide = width - 2, up = box.Height - 1 - front - top;
        box.Rect(left, up, wide, top, new(material, 4)).Row(left, up, wide, new(material, 5));
        for (var y = up + 4; y < up + top; y += 4)
            box.Row(left, y, wide, new(material, 3));
        box.Rect(left, up + top, wide, front, new(material, 3)).Row(left, up + top, wide, new(material, 5)).Row(left, up + top + 1, wide, new(material, 2));
        box.Column(left, up + top + 1, front - 1, new(material, 4))
            .Column(left + wide - 1, up + top, front, new(material, 2))
            .Row(left, up + top + front - 1, wide, new(material, 1));
        if (legs)
        {
            // Clears the front below its first four rows, between the two legs, which are then
            // shaded anew. Outline follows, so it works on the shape with the gap.
            box.Rect(left + 3, up + top + 4, wide - 6, front - 4, Ink.None);
            foreach (var x in (ReadOnlySpan<int>)[left, left + wide - 3])
                box.Rect(x, up + top + 4, 3, front - 4, new(material, 3))
                    .Column(x, up + top + 4, front - 4, new(material, 4))
                    .Column(x + 2, up + top + 4, front - 4, new(material, 1));
        }
        return box.Outline();
    }
}
