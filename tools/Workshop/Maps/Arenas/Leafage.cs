using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Leaves and grass near enough to see each clump. Digits are steps of light: 1 is that of the place, 2 one lighter,
/// 0 one darker.
/// </summary>
internal sealed class Leafage(Canvas canvas, Dice dice, Tone tone)
{
    private static readonly string[][]
        PADS = [["   222   ", " 2221111 ", "221111110", " 11111100", "  0 000  "], ["  222  ", "2211111", "1111100", " 10 00 "],
            [" 222  ", "221111", " 11110", "  00  "],
            ["  2 22   ", " 2221111 ", "2211111 1", " 1 111110", "  000 00 "], [" 22 2 ", "222111", "111110", " 1 00 "]],
        SPRIGS = [[" 2 ", "211", " 10"], ["22", "11"], ["2 2", "111", " 0 "], [" 2", "21", " 0"]],
        BLADES = [["1  1   ", "11 1 1 ", "1111111", "1111111"], ["  1  1 ", "1 1 11 ", "1111111", " 111111"], [" 1   1 ", " 11 11 ", "1111111", "111111 "]],
        TUFTS = [["2  ", "21 ", " 21"], ["  2 ", "2 2 ", "2 21", " 21 "], ["  2", "2 2", "22 "], ["2   2", "22 2 ", " 221 "],
            ["   2 ", " 2 2 ", "2 22 ", "22 21"]],
        FAR_TUFTS = [["2 ", "21"], [" 2", "22"], ["2 2", " 2 "], ["22"]];

    /// <summary>
    /// A ball of leaves the size of a fist of twigs. Pads lie like shingles: each is lit on top and dark below, the lower
    /// ones cover the upper ones. Sprigs break the outline.
    /// </summary>
    public void Ball(double x, double y, double rx, double ry, double lift = 0)
    {
        for (var j = (int)(y - ry); j <= y + ry + 1; j++)
            for (var i = (int)(x - rx); i <= x + rx; i++)
            {
                double u = (i - x) / rx, v = (j - y) / ry;
                if (u * u + v * v < 0.95)
                    canvas[i, j] = tone[v + u * 0.5 > 0.35 ? 0 : 1];
            }
        for (var i = 0; i < (rx + ry) * 0.6; i++)
        {
            var (sin, cos) = Math.SinCos(dice.Next() * Math.Tau);
            var light = -cos * 0.5 - sin * 0.8 + lift;
            Clump(SPRIGS, x + rx * cos, y + ry * sin, light < -0.3 ? 0 : light < 0.45 ? 1 : 2);
        }
        var odd = dice.Chance(0.5);
        for (var j = y - ry * 0.8; j < y + ry * 0.75; j += 3, odd = !odd)
        {
            double v = (j - y) / ry, half = rx * 0.86 * Math.Sqrt(Math.Max(0, 1 - v * v));
            for (var i = x - half + (odd ? 3 : 0); i < x + half; i += dice.Roll(5, 7))
            {
                double u = (i - x) / rx, light = -u * 0.55 - v * 0.8 + Math.Sqrt(Math.Max(0, 1 - u * u - v * v)) * 0.2 + lift;
                if (light >= -0.3)
                    Clump(PADS, i, j, light < 0.2 ? 1 : light < 0.68 ? 2 : light < 1.2 ? 3 : 4);
            }
        }
    }

    /// <summary>A dark mass, and balls on it with room between them, so that every ball shows a light top and a dark foot.</summary>
    public void Crown(double x, double y, double rx, double ry, double size, double lift = 0)
    {
        for (var j = (int)(y - ry - size * 0.3); j <= y + ry + size * 0.4; j++)
            for (var i = (int)(x - rx - size); i <= x + rx + size; i++)
            {
                double u = (i - x) / (rx + size * 0.5), v = (j - y) / (ry + size * 0.35);
                if (u * u + v * v + (Noise.At(i * 0.16, j * 0.2, 41) - 0.5) * 0.4 < 0.9)
                    canvas[i, j] = tone[0];
            }
        for (var turn = 0.0; turn < Math.PI; turn += 0.045)
            Clump(SPRIGS, x + (rx + size * 0.45) * Math.Cos(turn), y + (ry + size * 0.3) * Math.Sin(turn), dice.Chance(0.33) ? 1 : 0);
        var odd = false;
        for (var j = y - ry; j <= y + ry; j += size * 0.9, odd = !odd)
        {
            double v = (j - y) / ry, half = rx * Math.Sqrt(Math.Max(0, 1 - v * v));
            for (var i = x - half + (odd ? size * 0.8 : 0); i <= x + half; i += size * dice.Between(1.45, 1.95))
            {
                var ball = size * dice.Between(0.8, 1.2);
                Ball(i, j + dice.Between(-0.35, 0.35) * size, ball, ball * 0.68, lift - (i - x) / rx * 0.25 - v * 0.3);
            }
        }
    }

    /// <summary>Grass of one step of light; its blades make the edge to the next.</summary>
    public void Cover(int x, int y, int level) => Clump(BLADES, x, y, level);

    public void Tuft(int x, int y, int level, bool far) => Clump(far ? FAR_TUFTS : TUFTS, x, y, level);

    private void Clump(string[][] shapes, double x, double y, int level)
    {
        var rows = dice.Pick<string[]>(shapes);
        for (var j = 0; j < rows.Length; j++)
            for (var i = 0; i < rows[j].Length; i++)
                if (rows[j][i] != ' ')
                    canvas[(int)x + i - rows[j].Length / 2, (int)y + j - rows.Length / 2] = tone[level + rows[j][i] - '1'];
    }
}
