/*
 * Draws a raised deck with its piles and shade, and opens the way over it. Paint colours each
 * pixel by where it lies: Board on the deck, Pile in the rows below its edge, shadow past that.
 * Settle works on tiles instead: it opens those the deck covers, then decides for each of their
 * sides whether one may cross.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Boards on piles: a jetty, with or without a sea.</summary>
internal sealed class Planks : Ground
{
    private const int HIGH = 14;

    /// <summary>From here one steps onto the boards.</summary>
    public required Region Shore { get; init; }

    public override float Rough => 0;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        var before = land.Copy();
        land.Map((x, y, old) =>
        {
            if (inside.Has(x, y))
                return Board(inside, x, y, seed);
            // Searches upward, so the first hit is the nearest edge and down is the depth below
            // it. Rows 1 to 14 show piles, 15 to 17 only shade.
            for (var down = 1; down <= HIGH + 3; down++)
                if (y - down >= 0 && inside.Has(x, y - down))
                    return down > HIGH ? Light.Shadow[before[x, y]] : Pile(x, down, before[x, y]);
            return inside.Has(x - 4, y - 4) ? Light.Shadow[before[x, y]] : old;
        });
    }

    public override void Settle(Ways ways, Field inside)
    {
        for (var y = 0; y < ways.Height; y++)
            for (var x = 0; x < ways.Width; x++)
                if (Covers(inside.Has, x, y))
                    ways.Open(x, y);
        // A second pass, so that no tile is still waiting to be opened when its neighbour's sides
        // are set.
        for (var y = 0; y < ways.Height; y++)
            for (var x = 0; x < ways.Width; x++)
                if (Covers(inside.Has, x, y))
                    foreach (var side in (ReadOnlySpan<Direction>)[Direction.Up, Direction.Right, Direction.Down, Direction.Left])
                    {
                        var (dx, dy) = side.Step();
                        // A side is open towards more boards or towards a tile whose middle lies
                        // in Shore. Any other side is closed, even where the ground beyond can be
                        // walked.
                        if (Covers(inside.Has, x + dx, y + dy) || Shore.DepthAt(x + dx + 0.5f, y + dy + 0.5f) > 0)
                            ways.Join(x, y, side);
                        else
                            ways.Close(x, y, side);
                    }
    }

    private static Ink Board(Field inside, int x, int y, int seed)
    {
        int board = y / 5, place = y % 5;
        var shade = Noise.Hash(board, seed) < 0.3 ? 3 : 4;
        // The order matters: the edges win over the gap between boards, and the gap over the
        // nails. A nail sits three pixels in from either end, on the middle row of its board.
        return !inside.Has(x, y + 1) ? "earth2"
            : !inside.Has(x - 1, y) ? "earth5"
            : !inside.Has(x + 1, y) ? "earth2"
            : place == 4 ? "earth1"
            : (!inside.Has(x - 4, y) && inside.Has(x - 3, y) || !inside.Has(x + 4, y) && inside.Has(x + 3, y)) && place == 2 ? "stone2"
            : new Ink(Material.Earth, place == 0 ? shade + 1 : Noise.Hash(x / 5, board, seed + 2) < 0.12 ? shade - 1 : shade);
    }

    /// <summary>
    /// One pile in 16 columns, four wide and lit from the left: column 18 gives 2, its light side.
    /// Between piles it darkens downward, then shows the ground in double shade.
    /// </summary>
    private static Ink Pile(int x, int down, Ink ground) => (x % 16) switch
    {
        2 => "earth3", 3 or 4 => "earth2", 5 => "earth1",
        _ => down < 3 ? "earth1" : down < 8 ? "earth0" : Light.Shadow[Light.Shadow[ground]],
    };
}
