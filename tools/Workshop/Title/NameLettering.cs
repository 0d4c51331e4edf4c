using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>
/// The name of the game, written with the broad pen and then cast in gold: a light edge towards the sun,
/// a dark one away from it, and bands of colour that get deeper downwards.
/// </summary>
internal static class NameLettering
{
    private const double ZOOM = 1.9;
    private const int MARGIN = 8, BASELINE = 48;

    private static readonly QuillPen PEN = new(3.7, 34, 0.55);

    /// <summary>The first letter alone, cut to its edges.</summary>
    public static Canvas Initial()
    {
        var letter = PEN.Write("Q", ZOOM, BASELINE, "gold4");
        return Cast(new Canvas(letter.Width + 2, letter.Height + 2).Draw(letter, 1, 1));
    }

    public static Canvas Build()
    {
        var word = PEN.Write("Quillmere", ZOOM, BASELINE, "gold4", 0.4, -0.1, 0, 0, 0, -0.1, -0.1, 0.3);
        var letters = new Canvas(240, 76).Draw(word, MARGIN, 0);
        return Quill(letters.Width, letters.Height).Draw(Cast(letters), 0, 0);
    }

    /// <summary>The quill that has just written the name lies under it.</summary>
    private static Canvas Quill(int width, int height)
    {
        var spine = Shape.Line(60, Shape.V(224, 54), Shape.V(192, 62), Shape.V(146, 64), Shape.V(96, 61), Shape.V(52, 62));
        var feather = new Feather(spine, 1.5, (root, lit) => root > 0.7 ? 0 : (lit ? 6.4 : 8.8) * Feather.Leaf(root / 0.7));
        var quill = new Canvas(width, height);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                if (feather.At(x + 0.5, y + 0.5) is { } barb)
                    quill[x, y] = Barb(barb);
        foreach (var spot in spine.Skip(spine.Length * 2 / 3))
        {
            quill[(int)spot.X, (int)spot.Y] = "bone6";
            quill[(int)spot.X, (int)spot.Y + 1] = "bone4";
        }
        quill.Draw(Stamp.Draw("w=bone6 s=bone4 k=night1", """
            .....wwww
            ...wwwwss
            kkkkksss.
            """), 46, 61);
        return quill.Outline("night0");
    }

    private static Ink Barb(Feather.Barb barb)
    {
        bool line = (int)(barb.Root * 74) % 4 == 0;
        if (Math.Abs(barb.Side) < 0.8)
            return "gold5";
        return barb.Lit ? new Ink(Material.Bone, line ? 5 : 6) : new Ink(Material.Night, line ? 4 : 5);
    }

    private static Canvas Cast(Canvas letters)
    {
        static bool Copper(int y) => y >= BASELINE - 7;
        var cast = Relief.Cast(letters,
            face: (_, y) => Copper(y) ? "leather3" : new Ink(Material.Gold, y < BASELINE - 20 ? 5 : 4),
            lit: (_, _) => "gold6",
            shaded: (_, y) => Copper(y) ? "leather1" : "gold2");
        return cast.Outline("night0", corners: true);
    }
}
