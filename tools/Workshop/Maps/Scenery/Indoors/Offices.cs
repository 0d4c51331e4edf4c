/*
 * Draws the furnishings of counting rooms and cells: rope and bars that join up with their
 * neighbours, and a table of named pieces. An entry of All takes a seed and returns a finished
 * Thing, but only the ledger wall makes use of the seed. Rope and Bars stay out of the table
 * because they need to know which sides are connected. The private makers paint a Canvas from back
 * to front, so the order of the strokes matters, and then wrap it with its Plan and Foot.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Where one waits, where one is counted, and where one is kept.</summary>
internal static class Offices
{
    private const int TILE = Landscape.TILE;

    /// <summary>
    /// The gold door is the ordinary closed portal with its Earth pixels turned to Gold. Pixels of
    /// other materials pass through unchanged, and the outline is added after the recolouring.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("ledger wall", seed => LedgerWall(3, seed)),
        Stock.As("banner", _ => Thing.Hanging(Castles.Banner(Material.Blood, "..ww..\n.wGGw.\nwGggGw\nwGggGw\n.wGGw.\n..ww.."), 10)),
        Stock.As("grille", _ => Grille()),
        Stock.As("low drain", _ => Drain()),
        Stock.As("gold door",
            _ => Thing.Hanging(new Canvas(22, 32)
                .Draw(Castles.Portal(22, 32, isOpen: false), 0, 0)
                .Map((_, _, ink) => ink.Material == Material.Earth ? ink.As(Material.Gold) : ink)
                .Outline(), 0) with { Lids = [0] }),
    ];

    /// <summary>Velvet rope between brass posts. It keeps a queue in shape.</summary>
    public static Thing Rope(Passable arms)
    {
        var rope = new Canvas(TILE, TILE + 8);
        // A side that is not connected ends its loop at once, so a post without arms stands alone.
        foreach (var (arm, from, to) in new[] { (Passable.Left, 0, 8), (Passable.Right, 8, TILE) })
            for (var x = from; x < to && arms.HasFlag(arm); x++)
            {
                // The sine is shifted by half a tile so that the rope is highest at the post and
                // lowest at the tile's edge. At x = 8 the sine is 0 and sag is 9; at x = 0 it is 1
                // and sag is 13. At x = 15 it rounds to 13 too, so the ropes of two neighbouring
                // tiles meet at one height.
                var sag = 9 + (int)Math.Round(4 * Math.Sin((x < 8 ? x + 8 : x - 8) / 16.0 * Math.PI));
                // The dark column is four pixels tall and the two lighter rows go over its middle,
                // which leaves a dark rim above and below.
                rope.Column(x, sag - 1, 4, "blood1").Row(x, sag, 1, "blood5").Row(x, sag + 1, 1, "blood3");
            }
        // Ropes that run up or down hang straight, since their sag could not be seen from the
        // front.
        foreach (var (arm, from, to) in new[] { (Passable.Up, 0, 10), (Passable.Down, 10, TILE + 8) })
            if (arms.HasFlag(arm))
                rope.Column(6, from, to - from, "blood1")
                    .Column(7, from, to - from, "blood5")
                    .Column(8, from, to - from, "blood3")
                    .Column(9, from, to - from, "blood1");
        // The post comes last because it has to cover the place where the arms meet.
        rope.Draw(Stamp.Draw("k=gold0 a=gold6 b=gold5 c=gold4 d=gold2", """
            ..kkk..
            .kaabk.
            .kabck.
            ..kkk..
            ..kbk..
            ..kbk..
            ..kbk..
            ..kbk..
            ..kbk..
            ..kbk..
            ..kbk..
            ..kbk..
            .kabck.
            kaabcdk
            .kkkkk.~
            """), 4, 6);
        return new(rope) { Plan = ["#"], Foot = (0, TILE + 8) };
    }

    /// <summary>Iron from floor to ceiling. One can talk through it.</summary>
    public static Thing Bars(Passable arms)
    {
        const int HIGH = 34;
        var bars = new Canvas(TILE, HIGH);
        // Without a neighbour to the left or right the bars are seen end on, as one thick post. Up
        // and Down alone lead here too.
        if ((arms & (Passable.Left | Passable.Right)) == 0)
            bars.Rect(6, 0, 5, HIGH, "stone1").Column(7, 0, HIGH, "stone5").Column(8, 0, HIGH, "stone3").Rect(5, HIGH - 3, 7, 2, "stone2");
        else
        {
            for (var x = 2; x < TILE; x += 5)
                bars.Column(x, 0, HIGH - 1, "night2").Column(x + 1, 1, HIGH - 2, "stone0");
            // The two rails go over the uprights, so they must be painted after them.
            foreach (var y in (ReadOnlySpan<int>)[4, HIGH - 4])
                bars.Row(0, y, TILE, "night3").Row(0, y + 1, TILE, "night1").Row(0, y + 2, TILE, "stone0");
        }
        return new(bars) { Plan = ["#"], Foot = (0, HIGH + 2) };
    }

    /// <summary>Knee-high, with a glimmer from behind and a wet trail before it, so that it is noticed.</summary>
    private static Thing Drain()
    {
        // Two ovals make a ring, and the rectangle of Ink.None then wipes out everything from row
        // 14 down, so that an arch is left. The water has to follow the wipe, or its lowest rows
        // would be lost.
        var drain = new Canvas(22, 24).Oval(11, 12, 10, 11, "stone5").Oval(11, 12, 7.4, 8.4, "night0").Rect(0, 14, 22, 10, Ink.None)
            .Rect(5, 10, 12, 4, "teal1")
            .Rect(6, 12, 10, 2, "teal3")
            .Column(11, 1, 3, "stone3")
            .Line(4, 5, 5, 6, "stone3")
            .Line(17, 5, 16, 6, "stone3")
            .Outline();
        // The trail is painted after Outline, so it lies on the floor without a dark edge.
        drain.Area("6,14! 16,14! 18,18 13,22 7,21 4,17", "teal3").Row(8, 16, 4, "teal5").Row(12, 19, 3, "teal4");
        return new(drain) { Plan = ["."], Foot = (3, 14), IsFlat = true, Shines = true };
    }

    /// <summary>What everyone owes, up to the roof.</summary>
    private static Thing LedgerWall(int tiles, int seed)
    {
        const int HIGH = 74, BOARD = 12;
        var shelf = new Canvas(tiles * TILE, HIGH + 2).Rect(0, 0, tiles * TILE, HIGH, "earth2").Rect(2, 2, tiles * TILE - 4, HIGH - 4, "night0");
        // The same seed gives the same wall. A roll that is added or moved changes all the books
        // after it.
        var dice = new Dice(seed * 7 + 5);
        // Boards lie at rows 13, 25, 37 and so on up to 73. A board is two rows thick, which
        // leaves ten free rows between boards, and a book of at most nine still shows a dark gap
        // above it.
        for (var foot = BOARD + 1; foot < HIGH; foot += BOARD)
        {
            // The step depends on the width of the book, so x moves on at the end of the body. The
            // last book may start six pixels before the right edge and be five wide, which just
            // spares the outermost column.
            for (var x = 3; x < tiles * TILE - 5;)
            {
                int wide = dice.Roll(3, 5), high = dice.Roll(7, 9);
                // Blood is listed twice, which doubles its share in an even draw.
                var binding = dice.Pick(Material.Blood, Material.Blood, Material.Leather, Material.Earth, Material.Moss);
                shelf.Rect(x, foot - high, wide, high, new(binding, 3))
                    .Column(x, foot - high, high, new(binding, 4))
                    .Column(x + wide - 1, foot - high, high, new(binding, 1))
                    .Row(x + 1, foot - high + 2, wide - 2, "gold4")
                    .Row(x + 1, foot - 2, wide - 2, "gold3");
                x += wide + (dice.Chance(0.06) ? 3 : 0);
            }
            shelf.Rect(1, foot, tiles * TILE - 2, 2, "earth3").Row(1, foot, tiles * TILE - 2, "earth5");
        }
        // The frame follows the shelves and covers the ends of what they painted.
        shelf.Column(0, 0, HIGH, "earth4")
            .Column(tiles * TILE - 1, 0, HIGH, "earth1")
            .Row(0, 0, tiles * TILE, "earth5")
            .Row(0, HIGH - 1, tiles * TILE, "earth1");
        return new(shelf.Outline()) { Plan = [new string('#', tiles)], Foot = (0, HIGH + 3) };
    }

    /// <summary>Somebody sits behind it, and is at lunch.</summary>
    private static Thing Grille()
    {
        var grille = new Canvas(28, 22).Rect(1, 4, 26, 17, "earth3").Rect(5, 1, 18, 4, "earth4").Row(1, 4, 26, "earth5").Rect(4, 6, 20, 15, "night1");
        for (var x = 6; x < 24; x += 3)
            grille.Column(x, 6, 15, "gold4");
        // The crossbar and then the notice go over the upright bars, so the notice hangs in front
        // of them.
        grille.Row(4, 9, 20, "gold5").Rect(9, 12, 11, 6, "bone6").Row(11, 14, 7, "blood3").Row(11, 15, 7, "blood3");
        return new(grille.Outline()) { Plan = ["."], Foot = (6, 24) };
    }
}
