/*
 * Draws four bridges pixel by pixel, arched planks or planks on ropes, going across the view or
 * away from it. A call takes a length in tiles, paints the boards along it with Noise.Hash picking
 * the tones, and returns a Thing with picture, plan and foot. The two that go across put the
 * nearer railing on a second canvas of the same size, passed as Over, so both canvases must follow
 * the same curve. The rope bridges ask IsGone which planks to leave out.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Arched plank bridges, two people wide. The near railing covers whoever crosses.</summary>
internal static class Bridges
{
    private const int TILE = Landscape.TILE, DECK = 22, FRONT = 47, RAILS = 26;

    /// <summary>
    /// Five pixels wide and twelve high; sums below such as wide - 9 and high - 12 count on that
    /// size.
    /// </summary>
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

    public static Thing Across(int tiles)
    {
        var wide = tiles * TILE;
        Canvas deck = new(wide, 4 * TILE), rail = new(wide, 4 * TILE);
        for (var x = 0; x < wide; x++)
        {
            // Six columns make a board, with place 0 its lit edge and place 5 the dark seam: x =
            // 14 is board 2, place 2.
            var (arch, board, place) = (Arch(x), x / 6, x % 6);
            var pale = Noise.Hash(board, 4) < 0.25 ? 3 : 4;
            for (var y = DECK - arch; y <= FRONT - arch; y++)
                deck[x, y] = y == DECK - arch || place == 5 ? "earth1" : y == FRONT - arch ? "earth3" : place == 0 ? "earth5"
                    : new Ink(Material.Earth, Noise.Hash(board, y / 3, 8) < 0.12 ? pale - 1 : pale);
            (deck[x, FRONT - arch + 1], deck[x, FRONT - arch + 2], deck[x, FRONT - arch + 3],
                deck[x, FRONT - arch + 4]) = ("earth1", "earth3", "earth2", "earth1");
        }
        // The nearer rail sits 25 rows lower than the farther one, which brings the posts' feet to
        // the deck's back edge and front edge.
        Rail(deck, 1);
        Rail(rail, RAILS);
        deck.Shade((x, y) => x > 17 && x < wide - 23 && y > FRONT - Arch(x) && y < FRONT + 10 - Arch(x));
        // Behind the farther rail one would seem to walk on it.
        return new(deck) { Plan = [new string('#', tiles), new string('A', tiles), new string('V', tiles)], Foot = (0, 3 * TILE), IsFlat = true, Over = rail };

        // Measured from the column's centre, so that both ends match: 0 at the ends, 5 in the
        // middle.
        int Arch(int x) => (int)Math.Round(5 * Math.Sin(Math.PI * (x + 0.5) / wide));

        void Rail(Canvas canvas, int down)
        {
            for (var x = 3; x < wide - 3; x++)
            {
                var y = DECK - Arch(x) + down - 9;
                (canvas[x, y], canvas[x, y + 1], canvas[x, y + 2], canvas[x, y + 3], canvas[x, y + 4]) = ("earth1", "earth5", "earth4", "earth2", "earth1");
            }
            // At least two, or posts - 1 below would be zero for a short bridge.
            var posts = Math.Max(2, tiles - 1);
            for (var i = 0; i < posts; i++)
            {
                // Multiplying before dividing keeps rounding errors from adding up. The first post
                // starts at 2 and the last at wide - 7, leaving two free columns at either end.
                var x = 2 + i * (wide - 9) / (posts - 1);
                canvas.Draw(_post, x, DECK - Arch(x + 2) + down - 11);
            }
        }
    }

    /// <summary>The same, running away from us over a brook three tiles wide.</summary>
    public static Thing Along(int tiles)
    {
        const int WIDE = 3 * TILE;
        var high = tiles * TILE;
        var deck = new Canvas(WIDE, high + 8);
        for (var y = 0; y < high; y++)
        {
            int board = y / 6, place = y % 6, bow = (int)Math.Round(2 * Math.Sin(Math.PI * y / high));
            var pale = Noise.Hash(board, 4) < 0.25 ? 3 : 4;
            for (var x = 3 - bow; x < WIDE - 3 + bow; x++)
                deck[x, y] = place == 5 ? "earth1" : new Ink(Material.Earth, place == 0 ? 5 : Noise.Hash(x / 4, board, 8) < 0.1 ? pale - 1 : pale);
        }
        // After the boards, so that the side beams cover their ends, which bow out from x = 3 to x
        // = 1.
        for (var y = 0; y < high; y++)
            deck.Rect(1, y, 4, 1, "earth4")
                .Rect(WIDE - 5, y, 4, 1, "earth3")
                .Column(1, y, 1, "earth6")
                .Column(4, y, 1, "earth1")
                .Column(WIDE - 5, y, 1, "earth5")
                .Column(WIDE - 2, y, 1, "earth1");
        // The last post starts at high - 12 or just before, so it stays on the bridge: with high =
        // 48 they start at 0, 12, 24 and 36.
        for (var post = 0; post <= high - 12; post += (high - 12) / 3)
            deck.Draw(_post, 0, post).Draw(_post, WIDE - 5, post);
        return new(deck.Outline().Shade((x, y) => x > 4 && y > high)) { Plan = [.. Enumerable.Repeat("[=]", tiles)], Foot = (0, high), IsFlat = true };
    }

    /// <summary>Planks on ropes, two people wide, over nothing. Some planks have gone to see what is down there.</summary>
    public static Thing RopeAcross(int tiles)
    {
        var wide = tiles * TILE;
        Canvas deck = new(wide, 3 * TILE + 10), rail = new(wide, 3 * TILE + 10);
        for (var x = 0; x < wide; x++)
        {
            // From 2 at the ends to 9 in the middle. Planks, ropes and hangers all add it, which
            // keeps them joined.
            var sag = 2 + (int)Math.Round(7 * Math.Sin(Math.PI * (x + 0.5) / wide));
            var (plank, place) = (x / 7, x % 7);
            // IsGone spares the first two planks, and the second test spares the last 14 columns,
            // so both ends keep their footing.
            var isGone = IsGone(plank, wide) && x < wide - 14;
            for (var y = 12 + sag; y < 40 + sag && !isGone && place < 5; y++)
                deck[x, y] = place == 0 ? "earth5" : place == 4 ? "earth1" : new Ink(Material.Earth, Noise.Hash(plank, y / 5, 3) < 0.2 ? 3 : 4);
            if (!isGone && place < 5)
                deck.Column(x, 40 + sag, 2, "earth1");
            deck.Column(x, 14 + sag, 2, "bone3").Column(x, 37 + sag, 2, "bone3").Column(x, 2 + sag, 2, "bone4").Column(x, 4 + sag, 1, "bone2");
            rail.Column(x, 26 + sag, 2, "bone5").Column(x, 28 + sag, 1, "bone2");
            if (x % 14 == 7)
            {
                deck.Column(x, 4 + sag, 10, "bone3");
                rail.Column(x, 28 + sag, 11, "bone4");
            }
        }
        return new(deck) { Plan = [new string('A', tiles), new string('V', tiles)], Foot = (0, 2 * TILE + 12), IsFlat = true, Over = rail };
    }

    /// <summary>The same, away from us.</summary>
    public static Thing RopeAlong(int tiles)
    {
        // Four pixels more than the path on either side; the foot's x of 4 makes up for it.
        const int WIDE = 2 * TILE + 8;
        var high = tiles * TILE;
        var deck = new Canvas(WIDE, high);
        for (var y = 0; y < high; y++)
        {
            var (plank, place) = (y / 7, y % 7);
            var isGone = IsGone(plank, high) && y < high - 14;
            for (var x = 5; x < WIDE - 5 && !isGone && place < 5; x++)
                deck[x, y] = place == 0 ? "earth5" : place == 4 ? "earth1" : new Ink(Material.Earth, Noise.Hash(plank, x / 6, 3) < 0.2 ? 3 : 4);
            foreach (var x in (ReadOnlySpan<int>)[1, WIDE - 4])
                deck.Row(x, y, 1, "bone2").Row(x + 1, y, 1, "bone5").Row(x + 2, y, 1, "bone3");
            if (y % 14 == 3)
                deck.Row(2, y, 5, "bone4").Row(WIDE - 7, y, 5, "bone4");
        }
        return new(deck) { Plan = [.. Enumerable.Repeat("[]", tiles)], Foot = (4, high), IsFlat = true };
    }

    /// <summary>Never two side by side: whoever crosses would stand on air.</summary>
    private static bool IsGone(int plank, int length)
    {
        const double GONE = 0.085;
        // A plank goes when its own hash is low and the one before it is not. If 4, 5 and 6 hash
        // low after a high 3, just 4 goes, so a hole is 9 pixels at most: 2 + 5 + 2.
        return plank > 1 && Noise.Hash(plank, length) < GONE && Noise.Hash(plank - 1, length) >= GONE;
    }
}
