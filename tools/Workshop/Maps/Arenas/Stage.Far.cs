using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Title;

namespace Quillmere.Workshop.Maps;

// What lies behind: the sky, woods, hills.
internal sealed partial class Stage
{
    private (double X, double Y)? _sun;

    /// <summary>Level bands of colour, torn into strokes.</summary>
    public Stage Sky(int stars = 0, params (int Height, Ink Ink)[] bands) =>
        Paint((picture, _) => picture.Draw(Title.Sky.Paint(WIDTH, HEIGHT, Floor, bands, stars), 0, 0));

    /// <summary>Rings of colour round a low sun.</summary>
    /// <param name="inks">From the sun outwards.</param>
    public Stage LowSun(double x, double y, string inks, double spread = 1)
    {
        _sun = (x, y);
        return Hour == null ? Rings(x, y, inks, spread) : Paint((picture, _) => picture.Map(0, 0, WIDTH, Floor + 18, (_, _, _) => Ink.None));
    }

    private Stage Rings(double x, double y, string inks, double spread)
    {
        double[] edges = [9, 15, 21, 29, 38, 48, 60, 76];
        Ink[] rings = [.. inks.Split(' ').Select(name => (Ink)name)];
        for (var j = 0; j < Floor + 18; j++)
            for (var i = 0; i < WIDTH; i++)
            {
                double dx = (i - x) / 2.3, dy = j - y;
                var away = (Math.Sqrt(dx * dx + dy * dy) + (Noise.Rough(i * 0.013, j * 0.16, Seed + 3) - 0.5) * 26) / spread;
                Picture[i, j] = rings[Math.Min(edges.Count(edge => away > edge), rings.Length - 1)];
            }
        Picture.Oval(x, y, 7, 7, rings[0]);
        return this;
    }

    /// <summary>Hills in one colour, their crest a little lighter.</summary>
    public Stage Ridge(Ink ink, int foot, double high, double hills, int seed, Ink? crest = null)
    {
        for (var x = 0; x < WIDTH; x++)
        {
            var top = foot - (int)(Noise.Rough(x * hills / WIDTH, 0.5, Seed + seed) * high);
            Picture.Column(x, top, Floor + 20 - top, ink);
            if (crest is { } light)
                Picture.Column(x, top, 1 + (x * 7 % 5 == 0 ? 1 : 0), light);
        }
        return this;
    }

    /// <summary>A row of firs against the sky.</summary>
    public Stage Firs(Ink ink, int count, int foot, int low, int high, double slim = 0.22)
    {
        for (var i = 0; i < count; i++)
        {
            int x = _dice.Roll(0, WIDTH), tall = _dice.Roll(low, high);
            for (var y = 0; y < tall; y++)
            {
                var half = (int)(y * slim + y % 4 * 0.5);
                Picture.Row(x - half, foot - tall + y, half * 2 + 1, ink);
            }
        }
        return Mist(ink, foot, 2);
    }

    /// <summary>Fills the line where far things meet the floor, ragged at its top.</summary>
    public Stage Mist(Ink ink, int foot, int high)
    {
        for (var x = 0; x < WIDTH; x++)
        {
            var rise = high + (int)(Noise.Rough(x * 0.035, 1, Seed + 17) * high * 1.5);
            Picture.Column(x, foot - rise, rise + 4, ink);
        }
        return this;
    }

    /// <summary>Whatever stands before a low sun gets a glowing edge on its side.</summary>
    /// <param name="behind">The picture before those things were painted.</param>
    public Stage Backlight(Canvas behind, Ink near, Ink further, Ink far)
    {
        if (_sun is not { } sun || Hour != null)
            return this;
        var edge = new List<(int X, int Y, Ink Ink)>();
        for (var y = 1; y < Floor + 8; y++)
            for (var x = 0; x < WIDTH; x++)
            {
                if (IsOpen(x, y) || !IsOpen(x + (x < sun.X ? 1 : -1), y) && !IsOpen(x, y + (y < sun.Y ? 1 : -1)))
                    continue;
                var away = Math.Sqrt((x - sun.X) * (x - sun.X) + (y - sun.Y) * (y - sun.Y));
                if (away < 130 && Noise.At(x * 0.35, y * 0.35, 61) > 0.25 + away * 0.002)
                    edge.Add((x, y, away < 60 ? near : away < 95 ? further : far));
            }
        foreach (var (x, y, ink) in edge)
            Picture[x, y] = ink;
        return this;

        bool IsOpen(int x, int y) => y < Floor - 2 && behind[x, y] == Picture[x, y];
    }

    /// <summary>A face of cut rock from its top down to the floor, and everything to the right of it.</summary>
    public Stage Face(Paving blocks, int left, int top)
    {
        for (var y = top; y < Floor + 4; y++)
            for (var x = left + (int)(Noise.At(y * 0.2, left) * 5); x < WIDTH; x++)
                Picture[x, y] = y < top + 3 ? blocks.Tone[5] : x < left + 7 && y % 13 < 12 ? blocks.Tone[4]
                    : blocks.At(x - left, y - top, 3.2 - (y - top) * 0.02, 1, Seed + left);
        return this;
    }

    /// <summary>Red light in the rock, breathing.</summary>
    public Stage Seam(int left, int y)
    {
        for (var x = left; x < WIDTH; x++)
        {
            var middle = y + (int)(Noise.Rough(x * 0.04, 3, Seed) * 16) - 8;
            Picture.Column(x, middle - 4, 9, "blood2").Column(x, middle - 3, 7, "rust4").Column(x, middle - 1, 3 - x % 7 / 6, "gold6");
        }
        return this;
    }

    /// <summary>Ripe since a hundred years.</summary>
    public Stage Apples(string crowns)
    {
        foreach (var crown in crowns.Split(' '))
            for (var i = 0; i < 14; i++)
            {
                var (x, y) = ((int)(Places.Parse(crown).X + _dice.Between(-46, 46)), (int)(Places.Parse(crown).Y + _dice.Between(-24, 28)));
                Picture.Oval(x, y, 2.6, 2.6, "blood1").Oval(x, y, 1.8, 1.8, "blood3");
                Picture[x - 1, y - 1] = "rose5";
            }
        return this;
    }
}
