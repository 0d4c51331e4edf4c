/*
 * Makes fence and wall pieces of one tile each, shaped by the directions in which they go on. The
 * caller passes these as Passable flags; each kind hands a drawing function to Piece, which gives
 * it an empty tile and wraps the result with its plan and foot. Arms run from the middle to the
 * tile's edge, so two neighbours join only if each has the arm that points at the other.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Things that run from tile to tile: each piece reaches out to its neighbours.</summary>
internal static class Fences
{
    private const int TILE = Landscape.TILE;

    private static readonly Canvas _post = Stamp.Draw("k=earth1 w=earth5 v=earth4 u=earth3 t=earth2", """
        .kkk.
        kwwvk
        kwvuk
        kvvuk
        kvuuk
        kvvuk
        kvuuk
        kvvuk
        kvutk
        kvutk
        kuttk
        .kkk.
        """);
    /// <summary>
    /// Three wide and ten high, so drawn at row 5 it ends in row 14, just above the shade.
    /// </summary>
    private static readonly Canvas _picket = Stamp.Draw("k=bone2 a=bone6 b=bone5 c=stone5", ".k.\nkak\nkab\nkab\nkab\nkab\nkab\nkac\nkac\nkkk");

    /// <summary>Rails between posts.</summary>
    public static Thing Rail(Passable arms) => Piece(canvas =>
    {
        // Two bars, in rows 4 to 7 and 9 to 12. The arms at the sides come first, those up and
        // down cover them, and the post goes last to hide the joint. Without arms just the post is
        // left.
        foreach (var (arm, left, right) in Across)
            if (arms.HasFlag(arm))
                foreach (var y in (ReadOnlySpan<int>)[5, 10])
                    canvas.Row(left, y - 1, right - left, "earth1")
                        .Row(left, y, right - left, "earth5")
                        .Row(left, y + 1, right - left, "earth3")
                        .Row(left, y + 2, right - left, "earth1");
        foreach (var (arm, top, bottom) in Along)
            if (arms.HasFlag(arm))
                canvas.Column(6, top, bottom - top, "earth1")
                    .Column(7, top, bottom - top, "earth5")
                    .Column(8, top, bottom - top, "earth3")
                    .Column(9, top, bottom - top, "earth1");
        return canvas.Draw(_post, 5, 2).Shade((x, y) => y is 14 or 15 && (x is > 6 and < 14 || y == 14 && (arms & (Passable.Left | Passable.Right)) != 0));
    });

    /// <summary>Whitewashed boards with pointed ends.</summary>
    public static Thing Picket(Passable arms) => Piece(canvas =>
    {
        foreach (var (arm, left, right) in Across)
            if (arms.HasFlag(arm))
                canvas.Row(left, 8, right - left, "bone5")
                    .Row(left, 9, right - left, "bone3")
                    .Row(left, 12, right - left, "bone5")
                    .Row(left, 13, right - left, "bone3");
        foreach (var (arm, top, bottom) in Along)
            if (arms.HasFlag(arm))
                canvas.Column(7, top, bottom - top, "bone2")
                    .Column(8, top, bottom - top, "bone6")
                    .Column(9, top, bottom - top, "bone5")
                    .Column(10, top, bottom - top, "bone2");
        // The picket at 8 is there even without arms; those before it need the left arm, those
        // after it the right. At 0 the stamp starts at -1 and loses its left column.
        for (var x = 0; x < TILE; x += 4)
            if (x == 8 || x > 8 && arms.HasFlag(Passable.Right) || x < 8 && arms.HasFlag(Passable.Left))
                canvas.Draw(_picket, x - 1, 5);
        return canvas.Shade((_, y) => y == 15 && (arms & (Passable.Left | Passable.Right)) != 0);
    });

    /// <summary>Field stones without mortar, moss in the joints.</summary>
    public static Thing DryWall(Passable arms) => Piece(canvas =>
    {
        // A side without an arm is drawn in by two pixels, or three at the top, so the wall has a
        // visible end there.
        int left = arms.HasFlag(Passable.Left) ? 0 : 2, right = arms.HasFlag(Passable.Right) ? TILE : TILE - 2, top = arms.HasFlag(Passable.Up) ? 0 : 3;
        canvas.Map((x, y, _) =>
        {
            if (x < left || x >= right || y < top || y > 14)
                return Ink.None;
            // Above zero from row 8 on, where the front face begins and is one tone darker. A wall
            // that goes on downwards shows its top only.
            var front = arms.HasFlag(Passable.Down) ? 0 : y - 7;
            // Courses are four rows high, stones five columns wide with their joints, and each
            // course is shifted by 3. At x = 6, y = 5 the row is 1 and (6 + 3) % 5 = 4: a joint.
            int row = y / 4, column = (x + row * 3) / 5;
            var gap = y % 4 == 3 || (x + row * 3) % 5 == 4;
            var shade = (front > 0 ? 3 : 4) + (Noise.Hash(column, row, 5) < 0.3 ? 1 : 0);
            // The order decides: the dark border wins over joints, joints over the lit top edge,
            // and that over plain stone.
            return y == 14 || x == left && left > 0 || x == right - 1 && right < TILE ? "stone1" : gap ? Noise.Hash(x / 2, y, 8) < 0.3
                ? "leaf2"
                : "stone2" : y == top && top > 0 ? "stone6" : new Ink(Material.Stone, shade);
        });
        return canvas.Shade((_, y) => y == 15);
    });

    /// <summary>
    /// From is included, To is not, so left and right meet at 8 without overlapping.
    /// </summary>
    private static (Passable Arm, int From, int To)[] Across => [(Passable.Left, 0, 8), (Passable.Right, 8, TILE)];

    private static (Passable Arm, int From, int To)[] Along => [(Passable.Up, 0, 8), (Passable.Down, 8, TILE)];

    private static Thing Piece(Func<Canvas, Canvas> draw) => new(draw(new Canvas(TILE, TILE))) { Plan = ["#"], Foot = (0, TILE) };
}
