using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.WorldMap;

/// <summary>The valley of Ostrey, behind the pass: a frozen stream, a town with its lanterns hung, and a slope that waits.</summary>
internal static class SnowLand
{
    private const int WIDTH = 560, HEIGHT = 540;

    private static readonly Vector2[] _stream = Shape.Line("388,-10 352,70 372,150 330,220 346,300 318,380 340,450 316,550");
    private static readonly Vector2[] _pass = Shape.Line("210,550 232,500 214,460 250,426 268,404"), _way = Shape.Line("268,404 310,392 352,380 386,352");

    public static Canvas Paint()
    {
        var land = new Canvas(WIDTH, HEIGHT).Map((x, y, _) => Ground(x, y));
        foreach (var road in (Vector2[][])[_pass, _way])
            for (int i = 0; i + 1 < road.Length; i++)
                land.Rect((int)road[i].X - 1, (int)road[i].Y, 4, 2, i % 5 == 4 ? "stone5" : "bone5");
        var growth = new Vegetation(land);
        foreach (var mark in Landmarks.SnowLand)
            growth.Stand(mark.Picture, mark.X, mark.Y, mark.Clear);
        growth.KeepOff([_pass, _way]);
        growth.Grow(new Dice(9), Wild);
        growth.Draw();
        return Landmarks.Border(land);
    }

    private static float Ice(int x, int y) => Shape.Distance(new(x, y), _stream) - 5 - (float)Noise.Rough(x / 14.0, y / 14.0, 3) * 8;

    /// <summary>From the valley floor up into the mountains round it.</summary>
    private static double Height(int x, int y)
    {
        double dx = (x - 276) / 190.0, dy = (y - 396) / 150.0;
        return Math.Sqrt(dx * dx + dy * dy) + (Noise.Rough(x / 44.0, y / 44.0, 6) - 0.5) * 0.7;
    }

    private static Ink Ground(int x, int y)
    {
        if (Ice(x, y) is < 0 and var ice)
            return ice > -1.6f ? "sky4" : Noise.At(x / 7.0, y / 2.0, 4) > 0.68 ? "sky6" : "sky5";
        double drift = Noise.Rough(x / 36.0, y / 12.0, 8);
        return Height(x, y) > 1.25 ? drift < 0.46 ? "night4" : "stone4" : drift < 0.4 ? "stone5" : drift < 0.5 ? "sky6" : "stone6";
    }

    private static string? Wild(int x, int y, Dice dice)
    {
        if (Ice(x, y) < 4)
            return null;
        double height = Height(x, y);
        return height > 1.35 ? dice.Pick("high snowy peak", "", "", "", "", "snowy peak", "snowy pine")
            : height > 1.1 ? dice.Pick("snowy peak", "snowy pine", "snowy pine", "", "", "")
            : Noise.Rough(x / 40.0, y / 40.0, 12) > 0.5 ? dice.Pick("snowy pine", "snowy pine", "") : dice.Chance(0.08) ? "snowy pine" : "";
    }
}
