using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Pelluna's lamps, and what its one restaurant has been simmering.</summary>
internal static class PellunaThings
{
    private const int TILE = Landscape.TILE;

    private static readonly Material[] PAPERS = [Material.Rose, Material.Gold, Material.Teal, Material.Rust, Material.Violet];

    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("great lamp", _ => GreatLamp()),
        Stock.As("string of lamps", Garland),
        Stock.As("harbour light", Floating),
        Stock.As("lamp boat", Boat),
        Stock.As("far island", _ => Island()),
        Stock.As("great copper", _ => Copper()),
        Stock.As("rack of coppers", _ => Coppers()),
        Stock.As("rack of lamps", Lanterns),
        Stock.As("adrift letters", Adrift),
    ];

    /// <summary>Its glass is the sky's colour, so that the evening can turn it golden.</summary>
    private static Canvas Lantern(int which) =>
        Stamp.Draw($"k=night1 g=sky5 h=sky4 p={PAPERS[which % PAPERS.Length]}4".ToLowerInvariant(), """
            ..kkk..
            .kpppk.
            kpgggpk
            kpgggpk
            kpghgpk
            .kpppk.
            ..kkk..
            """);

    /// <summary>The first one they made. Nobody knew yet how large a lamp is.</summary>
    private static Thing GreatLamp()
    {
        var lamp = new Canvas(64, 104)
            .Oval(30, 91, 25, 9, "stone2").Oval(30, 88, 25, 8, "stone4").Oval(30, 87, 21, 6, "stone5").Oval(30, 85, 13, 4, "gold2")
            .Area("20,85! 26,76 26,68! 34,68! 34,76 40,85!", "gold3").Rect(27, 68, 2, 14, "gold5")
            .Oval(30, 62, 19, 10, "rust3").Oval(28, 60, 16, 7, "rust4").Oval(22, 58, 5, 2, "gold6").Rect(20, 49, 20, 5, "gold4").Row(20, 49, 20, "gold5")
            .Area("22,49! 14,36 19,22 24,14 24,3! 36,3! 36,14 41,22 46,36 38,49!", "sky4").Oval(30, 35, 11, 12, "sky5").Oval(30, 38, 4, 8, "sky3")
            .Rect(23, 1, 14, 3, "gold4").Rect(40, 50, 8, 2, "gold3").Oval(50, 51, 3, 4, "gold5").Outline().ShadeOval(35, 97, 27, 5);
        (int, int, int)[] lights = [(30, 36, 80), (22, 30, 9), (38, 30, 9), (22, 44, 9), (38, 44, 9), (30, 11, 9), (30, 22, 9)];
        return new(lamp) { Plan = Thing.Solid(3), Foot = (6, 100), Lamps = lights };
    }

    private static Thing Garland(int seed)
    {
        const int WIDE = 5 * TILE, FOOT = 46;
        var garland = new Canvas(WIDE + TILE, FOOT + 4);
        foreach (var x in (ReadOnlySpan<int>)[7, WIDE + 7])
            garland.Rect(x, 2, 2, FOOT - 2, "earth4").Column(x + 1, 2, FOOT - 2, "earth2");
        garland.Outline();
        for (var x = 0; x < WIDE; x++)
            garland[8 + x, Sag(x)] = "night1";
        (int X, int Y, int Radius)[] lamps = [.. Enumerable.Range(0, 5).Select(i => (20 + i * 14, Sag(12 + i * 14) + 4, 13))];
        foreach (var (i, (x, y, _)) in lamps.Index())
            garland.Draw(Lantern(i + seed), x - 3, y - 3);
        return new(garland) { Plan = ["#....#"], Foot = (0, FOOT + 3), Lamps = lamps };

        static int Sag(int x) => 3 + (int)(8 * Math.Sin(Math.PI * x / WIDE));
    }

    private static Thing Floating(int seed) =>
        Thing.Lying(new Canvas(TILE, TILE).Oval(8, 10, 7, 2.4, "water4").Oval(8, 9, 5, 2, "earth3").Draw(Lantern(seed), 5, 2)
            .Row(6, 13, 5, "gold4").Row(7, 15, 3, "gold3")) with { Lamps = [(8, 5, 15)] };

    private static Thing Boat(int seed)
    {
        var paint = PAPERS[seed % PAPERS.Length];
        var boat = new Canvas(72, 66).Oval(34, 47, 28, 5, "earth2").Rect(32, 3, 3, 46, "earth4")
            .Area("36,6! 50,22 58,40! 36,40!", "bone5").Area("36,6! 42,24 42,40! 36,40!", "bone6").Area("30,12! 30,40! 12,40!", new(paint, 5))
            .Area("3,44! 18,50 50,50 67,42! 58,58! 12,58!", new(paint, 3)).Line(12, 56, 58, 56, new(paint, 2)).Line(10, 51, 60, 52, "bone6")
            .Line(64, 42, 66, 30, "earth4").Outline().Draw(Lantern(seed + 1), 63, 30).Row(8, 59, 54, "water5").Row(16, 61, 36, "water2");
        return new(boat) { Plan = Thing.Solid(4), Foot = (2, 62), Lamps = [(66, 33, 20)] };
    }

    /// <summary>Head Office, far out. It is the only thing in sight without a light.</summary>
    private static Thing Island() => new(new Canvas(70, 46).Oval(34, 40, 33, 4, "water2")
        .Area("4,39! 14,31 28,28 44,29 58,33 66,39!", "night2").Area("4,39! 14,31 28,28 26,39!", "night3")
        .Rect(31, 10, 8, 20, "night2").Rect(31, 10, 3, 20, "night3").Area("29,10! 35,1! 41,10!", "night2").Rect(33, 12, 4, 3, "night0")
        .Rect(40, 23, 11, 7, "night2").Row(8, 40, 54, "water4")) { Plan = Thing.Solid(4, 3), Foot = (2, 46) };

    /// <summary>The soup. It has been nearly ready for a hundred years.</summary>
    private static Thing Copper()
    {
        var copper = new Canvas(72, 66).Rect(6, 46, 54, 16, "stone2").Row(6, 46, 54, "stone4").Rect(18, 51, 30, 11, "night0")
            .Oval(33, 32, 29, 19, "rust2").Oval(31, 30, 26, 17, "rust3").Oval(24, 30, 14, 11, "rust4").Oval(17, 32, 3, 5, "gold6")
            .Oval(33, 19, 27, 10, "rust5").Oval(33, 19, 24, 8, "rust1").Oval(33, 20, 23, 6.5, "gold4")
            .Map(12, 14, 42, 12, (x, y, ink) =>
                ink == (Ink)"gold4" ? Noise.Hash(x / 3, y / 2, 4) switch { < 0.08 => "leaf4", > 0.9 => "gold6", _ => ink } : ink)
            .Line(40, 20, 54, 2, "earth5").Line(41, 20, 55, 2, "earth3").Outline().ShadeOval(38, 62, 30, 3);
        return Hearths.Burning(new(copper) { Plan = Thing.Solid(4, 2), Foot = (1, 64) }, 19, 50, 28, 12) with { Flame = 1.5 };
    }

    private static Thing Coppers()
    {
        var rack = new Canvas(50, 24).Rect(1, 1, 48, 2, "stone3");
        foreach (var (x, size) in (ReadOnlySpan<(int, double)>)[(8, 6.4), (21, 5.4), (32, 4.4), (42, 3.6)])
            rack.Rect(x - 1, 3, 2, 7, "gold3").Oval(x, 9 + size, size, size, "rust3").Oval(x - 0.6, 8.4 + size, size - 1.4, size - 1.4, "rust4")
                .Rect(x - 2, 7 + (int)size, 2, 2, "gold6");
        return Thing.Hanging(rack.Outline(), 14);
    }

    private static Thing Lanterns(int seed)
    {
        var rack = new Canvas(48, 26).Rect(0, 1, 48, 2, "earth3");
        for (var i = 0; i < 6; i++)
            rack.Column(4 + i * 8, 3, 3 + i * 5 % 11, "night1").Draw(Lantern(i + seed).Map(Palette.Swap("sky>gold")), 1 + i * 8, 6 + i * 5 % 11);
        return Thing.Hanging(rack, 14, shines: true) with { Flame = 0.9 };
    }

    private static Thing Adrift(int seed)
    {
        var (water, dice) = (new Canvas(30, 22), new Dice(seed));
        for (var i = 0; i < 3; i++)
            water.Draw(Stamp.Draw("a=bone6 b=bone4 r=blood4 w=teal5", ".baaaab.\n.abrbaa.\nwaaaaaaw\n.wwwwww."), dice.Roll(0, 21), i * 7);
        return Thing.Lying(water);
    }
}

/// <summary>What a guest grows while he waits for the bill.</summary>
internal sealed class Beard : Ground
{
    public override float Rough => 1;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
        !inside.Has(x, y) ? inside.Has(x, y - 1) || inside.Has(x - 1, y) ? old.Step(-2) : old
        : (int)inside[x, y] % 2 == 0 ? "stone5" : "bone6");
}
