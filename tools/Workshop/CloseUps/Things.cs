/*
 * Adds things to a close-up that is already painted. The Canvas methods change the view they are
 * given and hand it back, so calls chain from back to front. The Sketch methods draw one prop at a
 * place in whatever sketch they get, a whole view's or a sitter's, and end with At(0, 0) so that
 * the next one starts from the origin again.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.CloseUps.CloseUpRoom;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.CloseUps;

/// <summary>What is held and what stands on tables, as large as it is from an arm's length.</summary>
internal static class Things
{
    private static readonly Tone _crust = "leather1 leather2 leather3 rust4 gold5 gold6";

    /// <summary>Freehand, on top of a view.</summary>
    public static Canvas With(this Canvas view, Action<Sketch> draw)
    {
        var s = new Sketch(new(WIDE, HIGH), default, 0).At(0, 0);
        draw(s);
        return view.Draw(s.Model.Finish(), 0, 0);
    }

    /// <summary>
    /// Throws when the head would be cut off: at y 18, for example, the sitter's Top has to be 4 or
    /// more.
    /// </summary>
    public static Canvas With(this Canvas view, Canvas sitter, int x, int y, bool looksRight = false) => Sitter.Put(view, sitter, x, y, looksRight);

    public static Sketch Envelope(this Sketch s, float x, float y, float turn = 0, float size = 1) => s.At(x, y, turn, size)
        .Flat(Linen, "-12,-8! 12,-8! 12,8! -12,8!", 0.4f).Seam(Linen, 2, "-12,-8 0,2! 12,-8").Ball(Red, 0, 1.6f, 2.8f, 2.8f).At(0, 0);

    /// <summary>An open letter, from behind.</summary>
    public static Sketch Sheet(this Sketch s, float x, float y, float turn = 0, float size = 1) => s.At(x, y, turn, size)
        .Flat(Linen, "-10,-14! 10,-14! 11,-4! 10,5! 11,14! -10,14! -11,5! -10,-4!", 0.4f).Seam(Linen, 3, "-10,-4 11,-4; -11,5 10,5").At(0, 0);

    public static Sketch Loaf(this Sketch s, float x, float y, float size = 1) => s.At(x, y, 0, size)
        .Part(Wood, "-27,-2! 27,-2! 29,3! -29,3!", round: 0.4f).Bread(x, y, size);

    /// <summary>Without the board.</summary>
    public static Sketch Bread(this Sketch s, float x, float y, float size) => s.At(x, y, 0, size)
        .Hair(_crust, "-22,-1! -23,-9 -14,-18 0,-20 14,-18 23,-9 22,-1!")
        .Patch(Linen, "-15,-8! -12,-14 -6,-17! -9,-12", 0.3f).Patch(Linen, "-4,-8! -1,-15 5,-18! 2,-12", 0.3f).Patch(Linen, "7,-7! 10,-13 15,-15! 13,-10", 0.1f)
        .At(0, 0);

    /// <param name="isMended">The one that he broke has a seam.</param>
    public static Sketch Cup(this Sketch s, float x, float y, bool isMended = false)
    {
        s.At(x, y).Part(White, "-11,-2! 11,-2! 7,1! -7,1!").Curl(White, "6,-10 1.2; 11,-9 1.2; 10,-5 1.2; 5,-4 1.2")
            .Part(White, "-7,-13! 7,-13! 6,-5 3,-2! -3,-2! -6,-5", lift: 0.2f).Seam(Red, 3, "-7,-10 7,-10");
        // The gold seam is drawn while the pen is still at the cup; after At(0, 0) it would land
        // at the origin.
        return (isMended ? s.Seam(Gold, 2, "-1,-13 1,-9! -2,-6! 0,-2") : s).At(0, 0);
    }

    /// <summary>Threads of it, rising from a place.</summary>
    public static Canvas Steam(this Canvas view, int x, int y, int threads)
    {
        // Threads stand 10 apart around x, three of them at -10, 0 and 10. Odd ones rise 30
        // instead of 22, and from 14 up each third pixel is left out, so that they thin away.
        for (int thread = 0; thread < threads; thread++)
            for (int up = 0; up < 22 + thread % 2 * 8; up++)
                if (up < 14 || up % 3 > 0)
                    view[x + thread * 10 - (threads - 1) * 5 + (int)Math.Round(Math.Sin(up / 3.4 + thread * 2) * 2.4), y - up] = "bone6";
        return view;
    }

    /// <summary>The table's near edge, from a row downwards.</summary>
    public static Canvas Cloth(this Canvas view, int top) => view.Map(0, top, WIDE, HIGH - top, (x, y, _) =>
        y == top ? "bone3" : y < top + 3 ? "bone5" : y > HIGH - 5 ? x / 6 % 2 == 0 ? "blood4" : "blood5" : "bone6");

    /// <summary>Warm near a flame, and night blue far from it.</summary>
    public static Canvas LitFrom(this Canvas view, int atX, int atY, double reach) => view.Map((x, y, ink) =>
        Light.Lantern[Math.Clamp((int)((double.Hypot(x - atX, (y - atY) * 1.15) + (x + y) % 2 * 4) / reach * 4) + 1, 1, 5)][ink]);

    public static Canvas Leaves(this Canvas view, string ramp, Ink flower, params (int X, int Y, int Size)[] clumps)
    {
        // Seeded by the first clump, so the same call gives the same flowers. Moving that clump
        // sideways rearranges them all, and an empty list fails here.
        var dice = new Dice(clumps[0].X);
        new Foliage { Ramp = [.. ramp.Split(' ').Select(name => (Ink)name)], Wide = 5, High = 4 }
            .Draw(view, [.. clumps.Select(clump => new Ball(clump.X, clump.Y, clump.Size))]);
        foreach (var (x, y, size) in clumps)
            for (int bloom = 0; bloom < size / 4; bloom++)
            {
                // With 0.7 of the size each way, the middle of a bloom stays within one size of
                // the clump's middle even in a corner, as 0.7 times the root of 2 is 0.99. A clump
                // of 10 gets 2 blooms, one under 4 none.
                double atX = x + dice.Between(-0.7, 0.7) * size, atY = y + dice.Between(-0.7, 0.7) * size;
                view.Oval(atX, atY, 2.6, 2.4, flower.Step(-1)).Oval(atX - 0.5, atY - 0.5, 1.6, 1.4, flower);
            }
        return view;
    }
}
