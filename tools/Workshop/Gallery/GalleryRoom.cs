using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Gallery;

/// <summary>What hangs and stands in the gallery of House Hallow: eight small paintings, and a slab that nobody reads aloud.</summary>
public static class GalleryRoom
{
    private const int WIDE = 32, HIGH = 38, EDGE = 4;

    private static readonly (string Name, Action<Canvas> Paint)[] _paintings =
    [
        ("Empty", _ => { }), ("4Lights", FourLights), ("Refract", Refraction), ("Night", Night), ("Godlike", Godlike),
        ("Artifacts", Rings), ("Candles", Candles), ("Prophecy", Prophecy), ("Withered", Withered),
    ];

    public static void Fill(AssetFolder assets)
    {
        foreach (var (name, paint) in _paintings)
        {
            var canvas = new Canvas(WIDE - 2 * EDGE, HIGH - 2 * EDGE).Map((x, y, _) => Noise.Hash(x, y, 3) > 0.8 ? "bone4" : "bone5");
            paint(canvas);
            assets.Picture($"Menus/VampirePainting_{name}", Framed(canvas));
        }
        assets.Picture("Menus/Stone Slab", Slab());
    }

    private static Canvas Framed(Canvas painting)
    {
        var frame = new Canvas(WIDE, HIGH)
            .Fill("gold3")
            .Frame(0, 0, WIDE, HIGH, "night0")
            .Row(1, 1, WIDE - 2, "gold5")
            .Column(1, 1, HIGH - 2, "gold5")
            .Row(1, HIGH - 2, WIDE - 2, "gold1")
            .Column(WIDE - 2, 1, HIGH - 2, "gold1");
        frame.Frame(EDGE - 1, EDGE - 1, WIDE - 2 * EDGE + 2, HIGH - 2 * EDGE + 2, "gold1")
            .Row(EDGE - 1, HIGH - EDGE, WIDE - 2 * EDGE + 2, "gold5")
            .Column(WIDE - EDGE, EDGE - 1, HIGH - 2 * EDGE + 2, "gold5");
        foreach (var (x, y) in ((int, int)[])[(1, 1), (WIDE - 4, 1), (1, HIGH - 4), (WIDE - 4, HIGH - 4)])
            frame.Rect(x, y, 3, 3, "gold4")[x + 1, y + 1] = "gold6";
        return frame.Draw(painting, EDGE, EDGE);
    }

    private static Canvas Sky(Canvas canvas, params Ink[] fromAbove) => canvas.Map((x, y, _) =>
        fromAbove[Math.Min(fromAbove.Length - 1, (int)((y + Noise.At(x / 5.0, y / 2.0, 7) * 4) * fromAbove.Length / (canvas.Height + 2)))]);

    private static void FourLights(Canvas canvas)
    {
        Sky(canvas, "night1", "night1", "night2", "violet2").Area("0,30! 0,24 6,21 13,23 18,20 24,23! 24,30!", "night0");
        foreach (var (x, y) in ((int, int)[])[(4, 14), (9, 9), (15, 8), (20, 13)])
            canvas.Oval(x + 0.5, y + 0.5, 3, 3, "violet3")
                .Oval(x + 0.5, y + 0.5, 2, 2, "gold4")
                .Oval(x + 0.5, y + 0.5, 1.1, 1.1, "gold6")
                .Column(x, y + 4, 3, "night3");
    }

    private static void Refraction(Canvas canvas)
    {
        Sky(canvas, "water2", "water2", "water1");
        canvas.Area("12,7! 19,21! 5,21!", "sky3")
            .Area("12,7! 19,21! 12,21!", "sky4")
            .Line(12, 7, 5, 21, "sky6")
            .Line(0, 18, 8, 14, "bone6")
            .Line(0, 19, 8, 15, "bone5");
        Ink[] rainbow = ["blood4", "gold5", "leaf4", "water4", "violet4"];
        for (int i = 0; i < rainbow.Length; i++)
            canvas.Line(16, 14 + i / 2, 23, 13 + i * 3, rainbow[i]).Line(16, 15 + i / 2, 23, 14 + i * 3, rainbow[i]);
    }

    private static void Night(Canvas canvas)
    {
        Sky(canvas, "night1", "night1", "water1", "water2", "water2")
            .Oval(15, 8, 4.4, 4.4, "gold5")
            .Oval(14.4, 7.6, 3.4, 3.4, "gold6")
            .Rect(0, 20, 24, 10, "water1");
        foreach (var (x, y) in ((int, int)[])[(3, 4), (7, 11), (21, 3), (22, 14), (5, 16), (10, 3)])
            canvas[x, y] = "bone6";
        for (int y = 21; y < 30; y += 2)
            canvas.Row(15 - y % 4, y, 3 + y % 3, "gold5");
        canvas.Area("0,21! 0,16 5,15 9,20 10,21!", "night0");
    }

    private static void Godlike(Canvas canvas)
    {
        Sky(canvas, "rust3", "rust4", "gold4", "gold4");
        for (int ray = 0; ray < 9; ray++)
            canvas.Line(12, 9, ray * 3, 0, "gold5").Line(12, 9, ray * 3, 29, "gold5");
        canvas.Oval(12, 9, 6, 6, "gold5")
            .Oval(12, 9, 4.6, 4.6, "gold6")
            .Oval(12, 10, 2, 2.4, "skin4")
            .Area("12,12! 16,14 19,29! 5,29! 8,14", "blood3")
            .Area("12,12! 16,14 19,29! 12,29!", "blood2")
            .Line(8, 15, 2, 8, "blood3")
            .Line(16, 15, 22, 8, "blood3")
            .Row(9, 29, 7, "rust1");
    }

    private static void Rings(Canvas canvas)
    {
        Sky(canvas, "teal1", "teal1", "teal2");
        for (int ring = 0; ring < 8; ring++)
        {
            double x = 12 + Math.Sin(ring * Math.Tau / 8) * 8, y = 14 - Math.Cos(ring * Math.Tau / 8) * 9;
            canvas.Oval(x, y, 2.6, 2.6, "gold4").Oval(x, y, 1.4, 1.4, "teal1")[(int)(x - 1), (int)(y - 2)] = "gold6";
        }
        canvas.Rect(9, 11, 6, 5, "bone5").Line(9, 11, 12, 14, "bone3").Line(14, 11, 12, 14, "bone3")[12, 14] = "blood3";
    }

    private static void Candles(Canvas canvas)
    {
        Sky(canvas, "blood1", "blood1", "blood2");
        canvas.Rect(0, 25, 24, 5, "earth2").Row(0, 25, 24, "earth4");
        foreach (var (x, top) in ((int, int)[])[(4, 15), (10, 11), (17, 17)])
            canvas.Oval(x + 1.5, top - 3, 3.4, 4, "blood3")
                .Rect(x, top, 3, 25 - top, "bone5")
                .Column(x + 2, top, 25 - top, "bone4")
                .Column(x + 1, top - 4, 3, "gold6")
                .Column(x, top - 3, 2, "gold5");
    }

    private static void Prophecy(Canvas canvas)
    {
        Sky(canvas, "violet1", "violet2", "violet2");
        canvas.Area("5,29! 4,8 8,4 16,4 20,8 19,29!", "stone3").Area("5,29! 4,8 8,4 10,4 7,9 8,29!", "stone4");
        for (int y = 9; y < 26; y += 3)
            canvas.Row(8, y, 4 + y * 5 % 5, "stone1").Row(14, y, 3, "stone1");
        canvas.Oval(12, 1.5, 5, 2, "gold4");
    }

    private static void Withered(Canvas canvas)
    {
        Sky(canvas, "moss4", "bone4", "bone4", "earth4");
        canvas.Oval(12, 30, 14, 5, "earth3")
            .Area("10,27! 11,15 10,10! 13,10! 14,16 15,27!", "earth1")
            .Line(11, 13, 4, 6, "earth1")
            .Line(12, 12, 19, 4, "earth1")
            .Line(7, 9, 3, 12, "earth1")
            .Line(16, 8, 21, 10, "earth1")
            .Line(12, 11, 12, 3, "earth1");
        foreach (var (x, y) in ((int, int)[])[(20, 15), (6, 20), (17, 22), (4, 13)])
            canvas.Rect(x, y, 2, 1, "rust3");
    }

    /// <summary>Words will stand on it, so its middle is calm.</summary>
    private static Canvas Slab()
    {
        const int WIDTH = 428, HEIGHT = 240, LEFT = 54, RIGHT = 374;
        var hall = new Canvas(WIDTH, HEIGHT).Map((x, y, _) => Noise.Rough(x / 50.0, y / 30.0, 2) < 0.5 ? "night0" : "night1");
        hall.Map((x, y, ink) =>
        {
            double edge = 5 + Noise.Rough(x / 16.0, y / 16.0, 9) * 7,
                fromLit = Math.Min(x - LEFT, y + 8),
                inside = Math.Min(fromLit, Math.Min(RIGHT - x, HEIGHT + 8 - y)) - edge;
            bool isLit = fromLit - edge <= inside;
            double grain = Noise.Rough(x / 60.0, y / 16.0, 4);
            return inside < 0 ? ink : inside < 2 ? isLit
                ? "stone5"
                : "stone1" : inside < 5 ? isLit ? "stone4" : "stone2" : Noise.Hash(x, y, 6) > 0.992 ? "stone4" : grain < 0.42 ? "stone2" : "stone3";
        });
        // a border of quills, worn by a hundred years of not being understood
        for (int y = 16; y < HEIGHT - 16; y += 26)
            foreach (int x in (int[])[LEFT + 12, RIGHT - 24])
            {
                var quill = new Canvas(12, 24)
                    .Line(2, 22, 8, 4, "stone1")
                    .Line(3, 15, 2, 9, "stone1")
                    .Line(2, 9, 8, 1, "stone1")
                    .Line(8, 1, 9, 8, "stone1")
                    .Line(9, 8, 4, 16, "stone1");
                hall.Map(x, y, 13, 25, (i, j, ink) => quill.Has(i - x, j - y) ? "stone1" : quill.Has(i - x - 1, j - y - 1) ? "stone4" : ink);
            }
        return hall;
    }
}
