/*
 * Draws the furniture that the rooms of House Hallow are filled with. Each method paints a new
 * canvas from the back to the front, mostly ending with an outline and a shadow, and wraps it in a
 * Thing that also knows where it stands and which tiles it takes up. The map pages call these
 * methods while painting and may alter the result, as the gallery does with the light of its
 * easels.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The furniture of House Hallow.</summary>
internal static class HallowThings
{
    /// <summary>A coffin on end, open, with evening dress in it.</summary>
    public static Thing Coffin(Material? gown = null)
    {
        const string OUTLINE = "7,1! 15,1! 21,12! 17,42! 5,42! 1,12!";
        var coffin = new Canvas(26, 46).Area(OUTLINE, "violet2").Line(7, 1, 1, 12, "violet4").Line(1, 12, 5, 41, "violet4").Row(7, 1, 8, "violet4");
        // With a gown the inside is dark and the dress hangs in it, in three shades of the cloth.
        // Without one a violet lid with gold fittings fills the frame.
        if (gown is { } cloth)
            coffin.Area("8,4! 14,4! 18,13! 15,40! 7,40! 4,13!", "night0")
                .Row(5, 11, 12, "gold4")
                .Area("9,13! 13,13! 13,21! 16,37! 6,37! 9,21!", new Ink(cloth, 4))
                .Line(12, 22, 14, 36, new(cloth, 3)).Line(9, 22, 7, 36, new(cloth, 5)).Row(9, 21, 4, "bone6");
        else
            coffin.Area("8,5! 14,5! 17,13! 14,38! 8,38! 5,13!", "violet3").Rect(9, 13, 4, 5, "gold5").Rect(14, 24, 2, 2, "gold5");
        return Thing.Standing(coffin.Outline().ShadeOval(15, 42, 10, 3));
    }

    /// <summary>Something large under a dust sheet.</summary>
    public static Thing Sheeted(int tiles, int high)
    {
        var wide = tiles * Landscape.TILE;
        // The first test cuts the top edge: the cubed term is 7 at either side, 0.875 a quarter of
        // the way in and 0 in the middle, so the shoulders droop. The sines ripple the top and the
        // hem. The upper third is evenly light; below it another sine makes folds about seven
        // pixels wide, which lean a little because y is added.
        var sheet = new Canvas(wide + 6, high + 6).Map(1, 1, wide - 2, high, (x, y, old) =>
            y < 7 * Math.Pow(Math.Abs(2.0 * x / wide - 1), 3) + 2 + 1.5 * Math.Sin(x * 0.3) || y > high - 1 + Math.Sin(x * 0.9) ? old
            : new Ink(Material.Stone, y < high / 3 ? 6 : Math.Sin(x * 0.9 + y * 0.05) switch { > 0.5 => 6, < -0.6 => 4, _ => 5 }));
        return new(sheet.Outline().ShadeOval(wide / 2 + 3, high, wide / 2, 3)) { Plan = Thing.Solid(tiles), Foot = (0, high + 3) };
    }

    public static Thing Easel()
    {
        var easel = new Canvas(28, 42);
        // Drawn twice, the second time one pixel over in a darker ink, which gives each leg and
        // the ledge a shaded edge.
        foreach (var (offset, ink) in (ReadOnlySpan<(int, string)>)[(0, "earth5"), (1, "earth3")])
            easel.Line(11 + offset, 2, 3 + offset, 38, ink)
                .Line(13 + offset, 2, 21 + offset, 38, ink)
                .Column(12 + offset, 1, 34, ink)
                .Row(1, 31 + offset, 24, ink);
        return new(easel.Row(6, 12, 14, "earth4").Outline().ShadeOval(15, 38, 12, 3)) { Plan = Thing.Solid(1, 2), Foot = (5, 41) };
    }

    /// <summary>It says eight. It has been told to.</summary>
    public static Thing TallClock()
    {
        // The long hand points straight up and the short one goes three left and two down, which
        // is eight o'clock, as the sign in the house says.
        var clock = new Canvas(24, 56).Rect(4, 18, 12, 30, "leather2").Column(4, 18, 30, "leather4").Rect(2, 46, 16, 6, "leather3")
            .Oval(10, 11, 9, 10, "leather3").Oval(10, 11, 6.5, 6.5, "gold4").Oval(10, 11, 5.5, 5.5, "bone6").Column(10, 6, 6, "night0")
            .Line(10, 11, 7, 13, "night0").Rect(7, 23, 6, 20, "night0").Column(10, 23, 14, "gold3").Oval(10, 38, 2.5, 2.5, "gold5");
        return Thing.Standing(clock.Outline().ShadeOval(13, 51, 9, 2));
    }

    /// <summary>In the upper left corner of a wall; flipped, in the right.</summary>
    public static Thing Cobweb()
    {
        var web = new Canvas(22, 22).Line(0, 0, 20, 5, "stone4").Line(0, 0, 15, 15, "stone4").Line(0, 0, 5, 20, "stone4");
        // Whole-number division puts the bend of each ring on the diagonal thread: 7 gives 4,4, 12
        // gives 8,8 and 18 gives 12,12.
        foreach (var away in (ReadOnlySpan<int>)[7, 12, 18])
            web.Line(away, 0, away * 2 / 3, away * 2 / 3, "stone5").Line(away * 2 / 3, away * 2 / 3, 0, away, "stone5");
        return new(web) { Plan = ["."], Foot = (0, 44), IsFlat = true };
    }

    /// <summary>Ziam's still: three flasks, and a pipe that goes round them all.</summary>
    public static Thing Alembic()
    {
        var bench = new Joinery(4, 13, 11, Material.Earth).Body();
        bench.Panels(bench.Front + 3, 6, 4);
        // The pipe is drawn before the flasks, so that their necks cover its ends.
        var glass = bench.Picture.Line(12, 3, 30, 7, "rust4").Line(12, 2, 30, 6, "rust5").Line(32, 7, 50, 3, "rust4").Line(32, 6, 50, 2, "rust5");
        // Sizes are reckoned up from row 26, where all three flasks stand. A radius of 8 starts
        // the neck at row 2 and centres the bulb on 18; a radius of 6 gives 8 and 20. Glass, brew
        // and gleam must be drawn in that order.
        foreach (var (x, r, brew) in (ReadOnlySpan<(int, int, Material)>)[(12, 8, Material.Leaf), (31, 6, Material.Rose), (50, 8, Material.Teal)])
            glass.Rect(x - 2, 26 - 3 * r, 4, r + 2, "sky5").Oval(x, 26 - r, r, r, "sky5").Oval(x, 28 - r, r - 1, r - 3, new(brew, 4))
                .Row(x - 3, 26 - r, 5, new(brew, 6)).Column(x - r + 3, 22 - r, 3, "bone6");
        return bench.Stand() with { Flame = 0.8, Shines = true };
    }
}
