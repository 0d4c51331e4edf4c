using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Fills a part of a wall, lit from the upper left.</summary>
internal delegate void Wall(Canvas canvas, int x, int y, int width, int height, int seed);

/// <summary>What walls are made of, and the timber that holds them.</summary>
internal static class Walls
{
    /// <summary>Whitewash with a few worn places; the last pixels to the right turn away from the light.</summary>
    public static readonly Wall Whitewash = Plaster(Material.Bone, 6);

    /// <summary>Painted, and paler where the sun has been at it for a hundred years.</summary>
    public static Wall Plaster(Material material, int shade = 5) => (canvas, x, y, width, height, seed) =>
    {
        Ink lit = new(material, shade), worn = new(material, shade - 1);
        canvas.Rect(x, y, width, height, lit).Rect(x + width - 5, y, 5, height, worn);
        if (width < 16 || height < 18)
            return;
        var dice = new Dice(seed);
        for (var i = 0; i < width * height / 260; i++)
        {
            int left = dice.Roll(x + 1, x + width - 8), top = dice.Roll(y + 6, y + height - 8), length = dice.Roll(3, 6);
            canvas.Row(left, top, length, worn).Row(left + 1, top + 1, length - 2, worn);
            if (dice.Chance(0.5))
                canvas.Row(left + 2, top - 1, length - 2, worn);
        }
    };

    /// <summary>Field stones in rough rows, each with a lit top and a dark foot.</summary>
    public static Wall Stones(Material material = Material.Stone, int high = 4) => (canvas, x, y, width, height, seed) =>
    {
        canvas.Rect(x, y, width, height, new(material, 2));
        var dice = new Dice(seed);
        for (var top = y; top < y + height; top += high)
            for (var left = x - dice.Roll(0, 2); left < x + width;)
            {
                int long_ = dice.Roll(high, high + 3), deep = Math.Min(high - 1, y + height - top), shade = dice.Chance(0.3) ? 3 : 4;
                for (var i = Math.Max(left, x); i < Math.Min(left + long_ - 1, x + width); i++)
                    for (var j = 0; j < deep; j++)
                        canvas[i, top + j] = new(material, j == 0 && i < left + long_ - 2 ? shade + 1 : i == left + long_ - 2 ? shade - 1 : shade);
                left += long_;
            }
    };

    /// <summary>Upright boards, some of them newer than the others.</summary>
    public static Wall Boards(Material material = Material.Earth, int shade = 3) => (canvas, x, y, width, height, seed) =>
    {
        for (var i = 0; i < width; i++)
        {
            int board = (x + i) / 5, place = (x + i) % 5, tone = shade + (Noise.Hash(board, seed) < 0.25 ? 1 : 0) - (i >= width - 4 ? 1 : 0);
            for (var j = 0; j < height; j++)
                canvas[x + i, y + j] = new(material,
                    place == 4 ? Math.Max(1, tone - 2) : place == 0 ? tone + 1 : Noise.Hash(x + i, (y + j) / 4, seed) < 0.1 ? tone - 1 : tone);
        }
    };

    public static void Beam(Canvas canvas, int x, int y, int width, int height)
    {
        canvas.Rect(x, y, width, height, "earth2");
        if (width >= height)
            canvas.Row(x, y, width, "earth3").Row(x, y + height - 1, width, "earth1");
        else
            canvas.Column(x, y, height, "earth3").Column(x + width - 1, y, height, "earth1");
    }

    public static void Brace(Canvas canvas, int x, int y, int toX, int toY) =>
        canvas.Line(x + 1, y, toX + 1, toY, "earth2").Line(x + 2, y, toX + 2, toY, "earth1").Line(x, y, toX, toY, "earth3");
}
