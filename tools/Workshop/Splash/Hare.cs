/*
 * Paints an emblem for SplashRoom from back to front: two discs for the sun, the field over their
 * lower edge, the hare over both. Field works out its pixels by formula, while Leaping collects
 * outlines in a Figure. That figure is as large as the sign, so both share one set of coordinates
 * and the hare is laid on at 0, 0.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Splash;

/// <summary>The studio's sign: a hare that leaps over fresh furrows, and the evening sun.</summary>
internal static class Hare
{
    private const int WIDTH = 132, HEIGHT = 106, GROUND = 84;

    public static Canvas Draw()
    {
        var sign = new Canvas(WIDTH, HEIGHT);
        sign.Oval(62, 46, 38, 38, "rust4").Oval(62, 46, 35, 35, "gold5");
        Field(sign);
        return sign.Draw(Leaping(), 0, 0);
    }

    /// <summary>Furrows run towards the sun; each has a lit and a dark side.</summary>
    private static void Field(Canvas sign)
    {
        const int MIDDLE = 62, HALF = 60;
        Ink[] furrow = ["earth4", "earth3", "earth3", "earth2", "earth1", "earth1"];
        for (int y = GROUND - 8; y < HEIGHT; y++)
        {
            double near = (y - GROUND + 10) / 30.0;
            // The field is an ellipse around row 83: 60 pixels to either side there, about 55 at
            // its top row 76, and nothing from row 101 on, where Max keeps the root from a
            // negative number.
            double edge = HALF * Math.Sqrt(Math.Max(0, 1 - Math.Pow((y - GROUND + 1) / 18.0, 2)));
            for (int x = (int)(MIDDLE - edge); x < MIDDLE + edge; x++)
            {
                // A furrow is (8 + near * 22) / 1.5 pixels wide, about 6 at row 76 and 18 at row
                // 100, which makes the lines draw together towards the sun. The fraction of
                // across, at least 0 and below 1, picks one of the six inks.
                double across = (x + 0.5 - MIDDLE) / (8 + near * 22) * 1.5 + 40;
                sign[x, y] = furrow[(int)((across - Math.Floor(across)) * furrow.Length)];
            }
        }
    }

    private static Canvas Leaping()
    {
        var hare = new Figure(WIDTH, HEIGHT);
        Tone fur = "leather0 leather1 leather2 leather3 leather4 leather5",
            far = "leather0 leather0 leather1 leather2 leather3 leather3",
            white = "bone1 bone3 bone4 bone5 bone6 bone6",
            inner = "leather0 rose2 rose3 rose4 rose4 rose4";
        void Part(Tone tone, string group, System.Numerics.Vector2[] outline, float lift = 0) =>
            hare.Add(new Form { Tone = tone, Group = group, Outline = outline, Bands = Form.Hair, Lift = lift });

        Part(far, "far ear", Lock(V(96, 32), V(82, 14), V(66, 14), 4.6f, 0.6f));
        Part(far, "far foreleg", Curve("84,54 96,58 108,56 120,50 123,52 119,56 108,63 96,66 82,62"));
        Part(far, "far leg", Curve("34,58 24,66 12,70 2,78 1,75 8,66 18,60 28,52"));
        Part(white, "tail", Oval(V(19, 43), 6.4f, 5.4f, -0.5f));
        Part(fur, "body", Curve("22,50 28,39 42,32 58,32 74,36 86,33 95,36 97,45 92,54 82,60 66,58 50,54 36,62 24,62"));
        Part(white, "body", Curve("44,55 54,54 66,57 80,59.4 90,55 80,57 66,54 54,51"), -0.2f);
        Part(fur, "thigh", Curve("24,46 36,44 46,52 45,62 36,69 26,72 16,80 9,86 6,85 8,79 15,70 21,62 21,53"));
        Part(fur, "foreleg", Curve("80,50 92,54 103,62 114,64 120,62 121,65 115,69 102,69 90,65 79,60"));
        Part(fur, "head", Curve("89,34 95,27 104,27 111,32 117,38 115,42 108,44 99,47 91,44"));
        Part(fur, "ear", Lock(V(97, 30), V(86, 8), V(68, 4), 5.4f, 0.6f));
        // Added directly, since Part sets Form.Hair and leaves no way to ask for a soft edge.
        hare.Add(new Form { Tone = inner, Group = "ear", Edge = Edge.Soft, Outline = Lock(V(94, 25), V(86, 11), V(74, 7), 2.4f, 0.6f) });
        Dictionary<char, (Tone, int)> key = new() { ['k'] = ("night0", 0), ['w'] = ("bone6", 0), ['n'] = ("rose2", 0), ['l'] = (fur, 4) };
        // The eye and the nose have fixed places on the head, whose outline has its front point at
        // 117,38; whoever moves the head must move both stamps.
        hare.Stamp("..lll.\n.kkkkl\nkkwkk.\n.kkkk.\n..kk..", key, V(99, 31), outlined: false);
        hare.Stamp(".nn\n.nk\nk..\n.kk", key, V(114, 37), outlined: false);
        return hare.Finish();
    }
}
