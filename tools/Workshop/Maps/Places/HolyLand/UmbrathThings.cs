/*
 * Draws the things that stand or lie on stormy hills, and the ground of a deep crack. All pairs
 * each name with a function that takes a seed and gives back a Thing. The functions paint pixels
 * on a small Canvas, mostly add an outline and a shadow, and wrap it as standing, lying or lit.
 * What varies between two things of one name comes from the seed alone. Chasm is apart from these:
 * it is a Ground, laid over a region and coloured pixel by pixel.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What is left standing on hills that the lightning has had to itself.</summary>
internal static class UmbrathThings
{
    /// <summary>
    /// The strings are what pages write in Put and Grow, so a new name here needs the same change
    /// there. The star and the lantern drop the seed, as they have a single look.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("listening stone", ListeningStone),
        Stock.As("struck tree", StruckTree),
        Stock.As("hill heather", Heather),
        Stock.As("gorse", Gorse),
        Stock.As("fallen star", _ => FallenStar()),
        Stock.As("storm lantern", _ => StormLantern()),
    ];

    /// <summary>Each has an ear cut into it.</summary>
    private static Thing ListeningStone(int seed)
    {
        // Three heights and two tilts: top is 2, 6 or 10 and lean is -2 or 2. Seed 5 gives top 10
        // and lean 2, so the peak is at 14,10. This counts on a seed that is not negative.
        var (top, lean) = (2 + seed % 3 * 4, seed % 2 * 4 - 2);
        var stone = new Canvas(32, 48).Area($"4,44! 3,28 {6 + lean},{top + 5} {12 + lean},{top} {18 + lean},{top + 6} 21,28 21,44!", "stone4");
        // The edge tests below read this copy, and so see the plain shape whatever Map has already
        // written.
        var flat = stone.Copy();
        // The first match wins: moss at the foot hides the edge light, and the mottling only gets
        // what is left.
        stone.Map((x, y, ink) => ink.IsNone ? ink
            : y > 36 + Noise.At(x / 3.0, 0, seed) * 8 ? new Ink(Material.Moss, x < 14 ? 4 : 3)
            : !flat.Has(x - 3, y - 1) ? "stone6"
            : !flat.Has(x + 4 + (int)(Noise.At(0, y / 5.0, seed) * 3), y) ? "stone3"
            : Noise.At(x / 3.0, y / 6.0, seed) > 0.6 ? "stone4" : "stone5");
        // The ear moves with top and by half of lean, which keeps it on the stone.
        stone.Draw(Stamp.Draw("k=stone2 l=stone6", ".kkkk..\nk.lllk.\nk.kk.kl\nl.lk.kl\n..k..kl\n..l.kl.\n.k..kl.\n.lkkl.."), 8 + lean / 2, top + 11);
        return Thing.Standing(stone.Outline().ShadeOval(17, 44, 13, 3));
    }

    private static Thing StruckTree(int seed)
    {
        var tree = new Canvas(56, 62);
        // One colour for all limbs, so that they run together into a single shape before the light
        // is put on.
        foreach (var limb in (ReadOnlySpan<string>)
        [
            "18,58! 23,50 23,38 17,28 9,23 4,13! 12,20 20,24 27,34! 31,24 38,16 41,3! 42,16 35,28 32,38 32,50 38,58!",
            "16,25! 17,14 14,6! 20,13 20,27!",
            "35,24! 45,24 52,17! 47,27 33,29!",
        ])
            tree.Area(limb, "bone4");
        var flat = tree.Copy();
        // The dark split is one pixel wide and steps sideways every four rows: x 27 at row 34, x
        // 28 at row 36.
        tree.Map((x, y, ink) => ink.IsNone ? ink
            : Math.Abs(x - 27 - (y / 4 % 2)) < 1 && y is > 33 and < 52 ? "night1"
            : !flat.Has(x - 2, y) ? "bone6" : !flat.Has(x + 3, y) ? "bone3" : ink);
        // Odd seeds are mirrored, before the outline and shadow are added, so the shadow stays in
        // its place.
        return Thing.Standing((seed % 2 == 0 ? tree : tree.Flipped()).Outline().ShadeOval(32, 58, 16, 3));
    }

    private static Thing Heather(int seed)
    {
        var (heather, dice) = (new Canvas(24, 14), new Dice(seed + 70));
        for (var sprig = 0; sprig < 16; sprig++)
        {
            // The foot goes down from 7 to 12 as sprigs are added, so nearer ones cover those
            // behind. Sprigs five or more pixels from the middle lose one of height, which rounds
            // the clump. Height 6 on foot 7 starts at row 0, so taller ones need a taller canvas.
            int x = dice.Roll(2, 20), foot = 7 + sprig / 3, high = dice.Roll(3, 6) - Math.Abs(x - 11) / 5;
            heather.Rect(x, foot - 1, 2, 2, "moss2").Column(x, foot - high - 1, high, dice.Chance(0.25) ? "rose5" : "violet5")
                .Column(x + 1, foot - high, high - 1, "violet3");
        }
        return Thing.Lying(heather);
    }

    /// <summary>It flowers whatever the weather, and so it has had no trouble with none.</summary>
    private static Thing Gorse(int seed)
    {
        var bush = Stock.Find("bush", seed).Dyed("leaf>moss");
        // Only solid pixels lighter than shade 2 can flower, each one shade up: shade 3 turns to
        // gold 4. Map writes in place, hence the copy.
        return bush with
        {
            Picture = bush.Picture.Copy().Map((x, y, ink) => ink is { IsSolid: true, Shade: > 2 } && Noise.At(x / 2.0, y / 2.0, seed) > 0.58
                ? new Ink(Material.Gold, ink.Shade + 1)
                : ink),
        };
    }

    private static Thing FallenStar()
    {
        // The light and dark facets are laid over the whole star and meet at 17,17.
        var star = new Canvas(36, 30).Area("20,1! 22,11! 34,13! 25,19! 27,27! 8,27! 10,19! 1,10! 13,10!", "gold5")
            .Area("20,1! 17,17! 1,10! 13,10!", "gold6").Area("34,13! 17,17! 27,27! 25,19!", "gold4").Outline(2, 1);
        return Thing.Standing(star.ShadeOval(19, 27, 15, 2), 2, shines: true) with { Lamps = [(17, 14, 46), (17, 6, 8), (8, 14, 8), (26, 14, 8), (17, 22, 8)] };
    }

    /// <summary>
    /// The stones are drawn after the post and hide its foot.
    /// </summary>
    private static Thing StormLantern() => Thing.Lamp(new Canvas(20, 36)
        .Rect(9, 10, 2, 18, "earth3").Column(9, 10, 18, "earth4")
        .Oval(6, 31, 4.5, 3, "stone4").Oval(14, 31, 4.5, 3, "stone3").Oval(10, 27.5, 4.5, 3, "stone5")
        .Rect(7, 4, 6, 7, "gold5").Rect(8, 5, 3, 4, "gold6").Rect(6, 2, 8, 2, "stone2").Row(9, 1, 2, "stone2").Row(6, 11, 8, "stone2")
        .Outline().ShadeOval(12, 33, 8, 2), shines: true);
}

/// <summary>A crack in the hill. Something violet is at the bottom, a long way down.</summary>
internal sealed class Chasm : Ground
{
    private const int WALL = 13;

    /// <summary>
    /// Maps.Terrain is spelt out because plain Terrain would mean this property.
    /// </summary>
    public override Terrain? Terrain => Maps.Terrain.Solid;
    public override Gleam Gleam => Gleam.None;

    public override float Rough => 3.5f;

    /// <summary>
    /// From outside in: old ground, a stone lip less than two wide, the violet wall, then the dark.
    /// The wall loses one shade every five pixels, so 12 down is two darker, but never goes under
    /// 1. Asking Below for WALL + 1 tells pixels past the wall from its last row.
    /// </summary>
    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
        inside[x, y] <= -2 ? old
        : !inside.Has(x, y) ? "stone6"
        : inside.Below(x, y, WALL + 1) is var down and <= WALL ? new Ink(Material.Violet, Math.Max(1, Rock.Shade(x, y) - down / 5))
        : Noise.Hash(x / 3, y, seed) < 0.02 ? "violet5" : "night0");
}
