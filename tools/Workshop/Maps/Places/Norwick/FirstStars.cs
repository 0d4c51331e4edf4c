using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>What four people see who lie on their backs in the grass: pictures as wide as the widest screen, one over the other.</summary>
internal static class FirstStars
{
    public const string SKY = "Norwick Sky", ONE = "First Star", TWO = "Second Star", ALL = "All the Stars";

    private const int WIDE = 428, HIGH = 240, HORIZON = 150;

    private static readonly Ink[] BANDS = ["night0", "night0", "night1", "night1", "violet1", "violet2", "rose2", "rose3", "rust4"];

    public static (string Name, Func<Canvas> Draw)[] Pictures =>
    [
        (SKY, Sky),
        (ONE, () => Star(new(WIDE, HIGH), 236, 38, 5)),
        (TWO, () => Star(new(WIDE, HIGH), 150, 58, 4)),
        (ALL, Stars),
    ];

    private static Canvas Sky()
    {
        var sky = new Canvas(WIDE, HIGH).Map((x, y, _) => BANDS[Math.Clamp(
            (int)(Math.Pow((y + (x + y) % 2 * 3 + Noise.At(x / 60.0, y / 5.0, 2) * 6) / HORIZON, 1.7) * (BANDS.Length - 1)), 0, BANDS.Length - 1)]);
        return sky.Draw(Land(), 0, 0);
    }

    /// <summary>Black against the last light: grass, an anchor, a far ship, and the four from behind.</summary>
    private static Canvas Land()
    {
        var land = new Canvas(WIDE, HIGH)
            .Map((x, y, _) => y > HORIZON + 2 - 8 * Math.Exp(-Math.Pow((x - 205) / 70.0, 2)) - Noise.Hash(x, 1) * 4 ? "night0" : Ink.None);
        land.Draw(Dark(Stock.Find("great anchor").Picture), 58, HORIZON - 60).Area("318,140! 352,140! 346,152! 323,152!", "night0");
        foreach (var x in (ReadOnlySpan<int>)[326, 335, 344])
            land.Column(x, 120, 22, "night0").Rect(x - 3, 123, 7, 6, "night0").Rect(x - 3, 131, 7, 7, "night0");
        foreach (var (i, hero) in new[] { Heroes.Aldric, Heroes.Duvo, Heroes.Mira, Heroes.Corin }.Index())
            land.Draw(hero.Frame(Facing.Up, 1).Cut(0, 0, 24, 27).Map((_, _, ink) => ink.IsSolid ? ink.Step(-2) : Ink.None), 166 + i * 21, HORIZON - 30);
        return land;

        static Canvas Dark(Canvas picture) => picture.Copy().Map((_, _, ink) => ink.IsSolid ? "night0" : Ink.None);
    }

    private static Canvas Stars()
    {
        var (land, dice) = (Land(), new Dice(8));
        var stars = new Canvas(WIDE, HIGH).Map((x, y, _) =>
        {
            // The Starway runs across it, where they stand as thick as dust.
            var thick = Math.Exp(-Math.Pow((y - 112 + x * 0.27) / 17, 2)) * Noise.Rough(x / 30.0, y / 14.0, 4);
            var chance = Noise.Hash(x, y, 6) / (0.007 + thick * 0.13) + y / 150.0;
            return chance < 0.45 ? "bone6" : chance < 0.75 ? "sky5" : chance < 1.1 ? "violet4" : thick > 0.2 + (x + y) % 2 * 0.08 ? ((Ink)"violet3")
                .WithAlpha(70) : Ink.None;
        });
        for (var i = 0; i < 34; i++)
            Star(stars, dice.Roll(6, WIDE - 6), dice.Roll(5, 105), dice.Roll(1, 3));
        return stars.Map((x, y, ink) => land.Has(x, y) ? Ink.None : ink);
    }

    private static Canvas Star(Canvas sky, int x, int y, int reach) => sky.Row(x - reach, y, 2 * reach + 1, "sky4").Column(x, y - reach, 2 * reach + 1, "sky4")
        .Oval(x + 0.5, y + 0.5, reach * 0.4, reach * 0.4, "sky6")
        .Row(x - reach / 2, y, reach / 2 * 2 + 1, "bone6")
        .Column(x, y - reach / 2, reach / 2 * 2 + 1, "bone6");
}
