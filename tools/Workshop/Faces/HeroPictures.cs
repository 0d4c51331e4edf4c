/*
 * Fills the asset folder with the heroes' pictures for levelling up, the menus and the game over
 * screen, together with its lettering. Fill takes whole figures from FullFigures in various moods
 * and saves them as they are, or sends them through Framed for a menu portrait or InBed for the
 * sleepers. Both of these place the figure by FullFigures.LEFT, so they follow if the face is
 * moved there.
 */
using Quillmere.Workshop.Kit;
using Face = Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Faces;

/// <summary>The whole figures in use: growing, standing beside their numbers, and asleep.</summary>
internal static class HeroPictures
{
    /// <summary>What a hero stands before, and how far left of the face their picture begins.</summary>
    private static readonly (string Name, Func<Mood, Canvas> Draw, Material Sky, Material Land)[] _heroes =
    [
        ("Duvo", FullFigures.Duvo, Material.Sky, Material.Leaf), ("Aldric", mood => FullFigures.Aldric(mood), Material.Gold, Material.Rust),
        ("Mira", mood => FullFigures.Mira(mood), Material.Rose, Material.Violet), ("Corin", FullFigures.Corin, Material.Night, Material.Teal),
    ];

    public static void Fill(AssetFolder assets)
    {
        // Aldric and Mira stand in the table behind lambdas because a method with optional
        // parameters does not convert to Func<Mood, Canvas>.
        foreach (var (name, draw, sky, land) in _heroes)
        {
            assets.Picture($"Menus/LvlUp-{name}", draw(Mood.Of(Face.Smiling)));
            // The frame would leave a stub of Aldric's hilt.
            var bust = name == "Aldric" ? FullFigures.Aldric(Mood.Of(Face.Calm), hasSword: false) : draw(Mood.Of(Face.Calm));
            // File names take the hero's name in small letters here, as in portrait_duvo, but
            // unchanged in the other two. Doubling turns 68 by 122 into 136 by 244.
            assets.Picture($"Menus/portrait_{name.ToLowerInvariant()}", Framed(bust, sky, land).Enlarged(2));
            assets.Picture($"GameOver/GameOver{name}", InBed(draw(Mood.Of(Face.EyesShut)), land));
        }
        assets.Picture("Menus/LvlUp-Berserker", FullFigures.Aldric(Mood.Of(Face.Determined), free: true));
        assets.Picture("Menus/portrait_berserker", Framed(FullFigures.Aldric(Mood.Of(Face.Calm), free: true), Material.Gold, Material.Rust).Enlarged(2));
        assets.Picture("Menus/LvlUp-BattleMage", FullFigures.Mira(Mood.Of(Face.Determined), fights: true));
        foreach (var (name, text) in Editions.Drawn("GameOver/GameOverText", GoodNight))
            assets.Picture(name, text);
    }

    /// <summary>From the hat to the knees, before hills and a low sun.</summary>
    private static Canvas Framed(Canvas hero, Material sky, Material land)
    {
        const int WIDE = 68, HIGH = 122;
        // Noise is added to y before the bands are chosen, so their borders waver: y = 30 with an
        // offset of 5 counts as 35 and takes shade 3 in place of 2.
        var picture = new Canvas(WIDE, HIGH)
            .Map((x, y, _) => (y + (int)(Noise.At(x / 9.0, y / 3.0, 3) * 7)) switch
            {
                < 34 => new Ink(sky, 2),
                < 58 => new(sky, 3),
                < 80 => new(sky, 4),
                _ => new(sky, 5)
            });
        picture.Oval(50, 74, 12, 12, "gold6");
        // Three ridges from far to near, each lower, darker and drawn over the last. They come
        // after the sun, so the first hides its lower part.
        foreach (var (shade, high, wide, seed) in ((int, int, double, int)[])[(3, 78, 17, 1), (2, 90, 12, 5), (1, 104, 9, 9)])
            for (int x = 0; x < WIDE; x++)
            {
                int top = high + (int)(Noise.At(x / wide, 0, seed) * 16) - 8;
                // The column fills down to the bottom edge, and then its top pixel is made one
                // shade lighter as a rim.
                picture.Column(x, top, HIGH - top, new(land, shade))[x, top] = new(land, shade + 1);
            }
        // The figure is wider than the picture: this puts the face's origin at x = 10 and loses
        // the first 32 columns.
        picture.Draw(hero, 10 - FullFigures.LEFT, 3);
        return picture.Frame(0, 0, WIDE, HIGH, "gold5").Column(WIDE - 1, 0, HIGH, "gold2").Row(0, HIGH - 1, WIDE, "gold2")
            .Frame(1, 1, WIDE - 2, HIGH - 2, "gold4").Frame(2, 2, WIDE - 4, HIGH - 4, "night0");
    }

    /// <summary>Nobody falls for good. They were only very tired.</summary>
    private static Canvas InBed(Canvas hero, Material wool)
    {
        const int WIDE = 78, HIGH = 105, LEFT = 16, HEM = 66;
        // The pillow is drawn first, the hero over it and the blanket last, which hides the body
        // from the chest down.
        var pillow = new Figure(WIDE, HIGH)
            .Add(new Form
            {
                Tone = "night1 night3 night4 bone5 bone6 bone6",
                Round = 0.6f,
                Outline = Shape.Curve("3,40 6,26 20,22 40,21 60,22 73,27 76,44 74,62 60,66 18,66 5,61")
            }
            .Fold(Shape.Line("10,30 16,38 18,46"), 3, -2).Fold(Shape.Line("70,32 62,40 60,50"), 3, -2)).Finish();
        var bed = new Canvas(WIDE, HIGH).Draw(pillow, 0, 0).Draw(hero, LEFT - FullFigures.LEFT, 8);
        for (int x = 0; x < WIDE; x++)
        {
            // The blanket's edge rises over the sleeper and sinks at the sides: it is 71 at x = 0
            // and 65 in the middle, at x = 39.
            int top = HEM + (int)Math.Round(Math.Sin(x / 11.0) * 1.6 + Math.Abs(x - WIDE / 2) * Math.Abs(x - WIDE / 2) / 300.0);
            for (int y = top; y < HIGH; y++)
            {
                var (column, row) = (x / 13, (y - top - 9) / 13);
                // Eight rows of turned-down sheet come first, then patches of 13 with a dark seam
                // and a lighter line beside it. Rows are counted from top, so the pattern bends
                // with the edge. At x = 14 and 15 rows down, the patch is an odd one with shade 2,
                // and the lighter line makes it 3.
                bed[x, y] = y - top < 8 ? new(Material.Bone, y == top ? 6 : y - top > 6 ? 3 : 5)
                    : x % 13 == 0 || (y - top - 9) % 13 == 0 ? new(wool, 1)
                        : new(wool, ((column + row) % 2 == 0 ? 3 : 2) + (x % 13 == 1 || (y - top - 9) % 13 == 1 ? 1 : 0));
            }
            bed[x, top - 1] = "night1";
        }
        return bed.Column(0, HEM + 5, HIGH, "night0").Column(WIDE - 1, HEM + 5, HIGH, "night0");
    }

    private static Canvas GoodNight(Language language)
    {
        const int WIDE = 230, HIGH = 62, BASELINE = 44;
        // Every language but Japanese gets the English words.
        var words = language == Language.Japanese ? new Brush(2.8f).Write("おやすみ", "night5") : new QuillPen(3.2, 34, 0.5).Write("Good night", 1.5, BASELINE, "night5");
        var text = new Canvas(WIDE, HIGH).Draw(words, 4, 0);
        var headline = Relief.Cast(text, (_, y) => new(Material.Night, y < BASELINE - 12 ? 6 : 5), (_, _) => "bone6", (_, _) => "night3")
            .Outline("night0", corners: true);
        // A circle of radius about 10.9 around 19.5,10.5 is cut out to leave a crescent. The
        // outline comes afterwards, so that it follows the inner curve too.
        var moon = new Canvas(30, 30).Oval(14, 14, 13, 13, "gold5").Oval(13.4, 13.4, 12, 12, "gold6")
            .Map((x, y, ink) => Math.Pow(x - 19.5, 2) + Math.Pow(y - 10.5, 2) < 118 ? Ink.None : ink).Outline("night0");
        // The moon stands behind the words, so they may be at most 186 wide before its canvas runs
        // over the edge at 230.
        return headline.Draw(moon, words.Width + 14, 6);
    }
}
