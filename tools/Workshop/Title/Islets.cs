/*
 * Paints islands and the trees on them in the inks of an IsletInks set. Plateau returns a new
 * canvas, built column by column from seeded dice, with Lawn choosing the ink of each grass pixel.
 * Pine and Broadleaf paint on a canvas that the caller passes, standing on the row above foot.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>Colours of an island; the farther away, the closer they lie to the colour of the air.</summary>
internal sealed record IsletInks(Ink Light, Ink Grass, Ink GrassShade, Ink RockLight, Ink Rock, Ink RockShade, Ink Dark);

internal static class Islets
{
    /// <summary>
    /// Night inks only, so the tables for Hour.Far, which swap night, reach all of them. Middle and
    /// Near differ from each other just in their two grass inks, teal against moss.
    /// </summary>
    public static readonly IsletInks Far = new(
        "night4", "night3", "night3", "night3", "night2", "night2", "night2");
    public static readonly IsletInks Middle = new(
        "moss5", "teal3", "teal2", "leather3", "night2", "night1", "teal1");
    public static readonly IsletInks Near = new(
        "moss5", "moss3", "moss2", "leather3", "night2", "night1", "teal1");

    /// <summary>An island seen from a little above: a level lawn, and before it a bank of rock in facets that turn to and from the light.</summary>
    public static Canvas Plateau(int width, int lawn, int bank, int seed, IsletInks inks)
    {
        var dice = new Dice(seed);
        var islet = new Canvas(width, lawn + bank + 4);
        int facet = 0, turn = 0, back = 0, front = 0;
        for (int x = 0; x < width; x++, facet--)
        {
            // Here facet counts the columns left in the current facet. One of width 5 with turn 0
            // gets two columns of Rock, two of RockLight and a last one of RockShade, the crease.
            if (facet <= 0)
                (facet, turn, back, front) = (dice.Roll(3, 8), dice.Roll(0, 2), dice.Roll(0, 1), dice.Roll(0, 1));
            double u = (x + 0.5) / width * 2 - 1;
            // Near 1 in the middle and small at the ends, it rounds the outline: with a lawn of 20
            // the grass spans about rows 1 to 20 in the middle and closes up around row 10 at the
            // ends.
            double half = Math.Pow(1 - u * u, 0.42);
            int top = 1 + (int)(lawn * 0.5 * (1 - half)) + back,
                lip = (int)(lawn * (0.5 + 0.5 * half)) + front,
                foot = lip + 1 + (int)(bank * Math.Min(1, half * 1.15));
            var rock = facet == 1 || turn == 2 ? inks.RockShade : turn == 0 && facet <= 3 ? inks.RockLight : inks.Rock;
            for (int y = top; y < foot; y++)
                islet[x, y] = y == top ? inks.Grass
                    : y < lip ? Lawn(inks, x, y - top, lip - y, u)
                    : y == lip ? inks.Light
                    : y == foot - 1 ? inks.RockShade
                    : rock;
        }
        return islet;
    }

    /// <summary>
    /// The tufts come from remainders, not dice, so changing them leaves the facets as they are.
    /// Light dabs keep to the left, up to just past the middle.
    /// </summary>
    private static Ink Lawn(IsletInks inks, int x, int fromBack, int fromLip, double u) =>
        fromLip <= 1 && (x * 7 + fromBack) % 5 < 3 || (x + fromBack * 5) % 17 < 4 && fromBack % 2 == 0 ? inks.GrassShade
        : u < 0.1 && (x + fromBack * 9) % 23 < 6 && fromBack % 3 == 1 ? inks.Light : inks.Grass;

    public static void Pine(Canvas canvas, int x, int foot, int height, IsletInks inks)
    {
        canvas.Rect(x, foot - 2, 1, 2, inks.Dark);
        for (int y = 0; y < height; y++)
        {
            // The remainder makes tiers of four rows: half grows to 2.04 at y = 3, five pixels,
            // then falls back to 1.68 at y = 4, three pixels.
            double half = 0.6 + (y % 4 * 0.7 + y * 0.9) * 0.30;
            for (int i = (int)-half; i <= half; i++)
                canvas[x + i, foot - 2 - height + y] = i <= -half + 1
                    && y % 4 != 3 ? inks.Light : i < 0 ? inks.Grass : i > half - 1.5 ? inks.Dark : inks.GrassShade;
        }
    }

    public static void Broadleaf(Canvas canvas, int x, int foot, double r, int seed, IsletInks inks)
    {
        canvas.Rect(x, foot - (int)r, 1 + (int)(r / 6), (int)r, inks.Dark);
        // Drawn after the trunk, so that the crown hides its top. The inks run from dark to light,
        // as in Hour.Cloud, and Max keeps the grain of small trees from going below 3.5.
        new Clouds(seed) { Grain = Math.Max(3.5, r * 0.6) }.Draw(canvas, [inks.Dark, inks.GrassShade, inks.Grass, inks.Light], 0.56, foot - (int)(r * 0.3),
            new(x, foot - r * 1.5, r, 2), new(x - r * 0.7, foot - r * 1.05, r * 0.7), new(x + r * 0.75, foot - r * 1.1, r * 0.72));
    }
}
