/*
 * Paints a postage stamp as an emblem for SplashRoom. Paper makes the perforated sheet with its
 * printed field and sun; Bird builds the raven from outlines in a Figure, adds the letter and is
 * laid over the sheet at 0, 0. Both canvases have the same size, so the coordinates of the bird
 * are those of the stamp.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Splash;

/// <summary>The publisher's sign: a raven on a postage stamp, with the letter it is about to deliver.</summary>
internal static class Raven
{
    private const int WIDTH = 92, HEIGHT = 108;

    public static Canvas Draw()
    {
        var stamp = Paper();
        stamp.Draw(Bird(), 0, 0);
        return stamp;
    }

    /// <summary>Perforated paper, a printed field, a low sun.</summary>
    private static Canvas Paper()
    {
        var paper = new Canvas(WIDTH, HEIGHT);
        paper.Rect(2, 2, WIDTH - 4, HEIGHT - 4, "bone6");
        // Ovals of Ink.None, centred on the paper's rim, bite a hole every six pixels. The outline
        // is asked for after them, so that it meets the toothed edge.
        for (int x = 7; x < WIDTH; x += 6)
            paper.Oval(x, 2, 2, 2, Ink.None).Oval(x, HEIGHT - 2, 2, 2, Ink.None);
        for (int y = 6; y < HEIGHT; y += 6)
            paper.Oval(2, y, 2, 2, Ink.None).Oval(WIDTH - 2, y, 2, 2, Ink.None);
        paper.Outline("bone4");
        paper.Rect(9, 9, WIDTH - 18, HEIGHT - 18, "rose4").Rect(9, 9, WIDTH - 18, 16, "rose3");
        // The dark part ends with the field: 66 + 33 = 99 = 9 + 90. The sun reaches below row 66,
        // over this part, and the streaks drawn later from row 67 break up its lower rim.
        paper.Rect(9, 66, WIDTH - 18, HEIGHT - 75, "night3");
        paper.Oval(58, 50, 22, 22, "leather5");
        paper.Oval(58, 50, 18, 18, "gold6");
        var dice = new Dice(5);
        // Rows 23 and 24 get rose4 on the rose3 band, rows 25 and 26 get rose3 on the rose4 below
        // it, which frays the border between the two.
        for (int n = 0; n < 12; n++)
            paper.Row(dice.Roll(10, WIDTH - 28), 23 + n % 4, dice.Roll(6, 16), n % 4 < 2 ? "rose4" : "rose3");
        for (int y = 67; y < HEIGHT - 10; y++)
            for (int n = 0; n < 3; n++)
            {
                // The length is rolled first because the start depends on it: x + length stays
                // within 82, inside the field.
                int length = dice.Roll(4, 14);
                int x = dice.Roll(9, WIDTH - 10 - length);
                // Gold needs the first streak of a row and a middle less than 20 columns from the
                // sun's 58: with length 10, a start at 50 is 3 away, a start at 20 is 33 away.
                paper.Row(x, y, length, Math.Abs(x + length / 2 - 58) < 20 && n == 0 ? "gold5" : n == 1 ? "night2" : "night3");
            }
        // The frame comes last because streaks may start in its left column, 9.
        return paper.Frame(9, 9, WIDTH - 18, HEIGHT - 18, "night0");
    }

    /// <summary>
    /// The lower half of the beak is added before the body and the upper half after it. The legs
    /// end at row 87, on the top of the post. The letter is laid on the finished bird, its top at
    /// row 38, level with the tip of the beak.
    /// </summary>
    private static Canvas Bird()
    {
        var raven = new Figure(WIDTH, HEIGHT);
        Tone feathers = "night0 night0 night1 night2 night3 night4",
            horn = "stone0 stone0 stone1 stone2 stone4 stone5",
            wood = "earth0 earth1 earth2 earth3 leather4 gold5";
        raven.Add(new Form { Tone = wood, Group = "post", Outline = Curve("37,88 46,86 55,88 56,98! 36,98!"), Bands = Form.Cloth }
            .Fold(Line("42,88 41,98"), 1.5f, -1).Fold(Line("51,88 52,98"), 1.5f, -1));
        raven.Add(new Form
        {
            Tone = feathers, Group = "tail", Outline = Curve("56,68 68,78 79,91! 73,91! 70,93! 65,91! 61,92! 50,78"), Bands = Form.Hair, Lift = -0.15f,
        }
            .Fold(Line("60,76 72,91"), 1.4f, -1.2f).Fold(Line("56,78 65,91"), 1.4f, -1.2f));
        raven.Add(new Form { Tone = horn, Group = "leg", Outline = Limb(V(44, 78), V(43, 87), 2.2f, 1.2f) });
        raven.Add(new Form { Tone = horn, Group = "leg2", Outline = Limb(V(51, 78), V(50, 87), 2.2f, 1.2f) });
        raven.Add(new Form { Tone = horn, Group = "beak", Outline = Curve("24,36 15,38 12,40! 18,42 27,42"), Lift = -0.3f });
        raven.Add(new Form
        {
            Tone = feathers, Group = "body", Bands = Form.Hair,
            Outline = Curve("22,31 27,23 36,21 43,26 47,36 52,46 60,56 65,69 60,78 50,82 40,80 31,72 26,60 26,48 24,40"),
        }.Fold(Line("24,48 34,50 42,44"), 2.4f, -1.2f).Fold(Line("26,57 34,60 42,56"), 2, -1.2f).Fold(Line("29,65 37,69 43,66"), 2, -1.2f));
        raven.Add(new Form { Tone = horn, Group = "beak", Outline = Curve("27,28 17,29 9,34 8,38! 14,37 25,38"), Bands = Form.Metal });
        raven.Add(new Form
        {
            Tone = feathers,
            Group = "wing",
            Outline = Curve("38,46 48,48 60,60 70,76 76,86! 69,83! 67,85! 62,80! 59,81! 54,75 44,70 37,58"),
            Bands = Form.Hair,
        }
            .Fold(Line("44,52 58,66 70,82"), 1.6f, -1.4f).Fold(Line("41,57 54,70 63,80"), 1.6f, -1.4f).Fold(Line("42,64 50,70 56,75"), 1.6f, -1.4f));
        var key = new Dictionary<char, (Tone, int)> { ['o'] = (feathers, 0), ['g'] = ("gold4 gold4 gold4 gold4 gold5 gold6", 4), ['w'] = ("bone6", 0) };
        Dictionary<char, (Tone, int)> eye = new() { ['o'] = (feathers, 0), ['g'] = ("gold4", 0), ['G'] = ("gold6", 0) };
        raven.Stamp(".ooo.\noGgoo\noggoo\nooooo\n.ooo.", eye, V(30, 27), outlined: false);
        return raven.Finish().Draw(Letter, 3, 38);
    }

    /// <summary>
    /// Each letter in the drawing is named in the first string. The raw string drops the common
    /// indentation, so that adds no columns.
    /// </summary>
    private static Canvas Letter => Stamp.Draw("k=night0 w=bone6 b=bone5 s=bone4 r=blood3 R=blood4 d=blood1", """
        ........kkkk........
        kkkkkkkkkwwkkkkkkkkk
        kwsbbbbbbbbbbbbbbswk
        kwwsbbbbbbbbbbbbswwk
        kwwwssbbbbbbbbsswwwk
        kwwwwwssbbbbsswwwwwk
        kwwwwwwwsRrswwwwwwwk
        kwwwwwwwRrrdwwwwwwwk
        kwwwwwwwrrrdwwwwwwwk
        kbwwwwwwwddwwwwwwwbk
        kbbwwwwwwwwwwwwwwbbk
        kkkkkkkkkkkkkkkkkkkk
        """);
}
