using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A hundred years of letters, woven.</summary>
internal static class Nest
{
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All = [Stock.As("nest of letters", _ => Letters()), Stock.As("bank of cloud", Cloud)];

    /// <summary>A sealed envelope, one with a stamp, airmail, a parcel and a twig.</summary>
    private static readonly Canvas[] _post =
    [
        Draw("baaaaaaaaab\nabaaaaaaaba\naabbaaabbaa\naaaabrbaaaa\naaaarrraaaa\naaaaaraaaaa\nbbbbbbbbbbb"),
        Draw("aaaaaaaawwa\naaaaaaaawwa\naaaaaaaaaaa\naacccccaaaa\naaaaaaaaaaa\naaccccaaaaa\nbbbbbbbbbbb"),
        Draw("rrawwarraww\naaaaaaaaaaa\nwaaaaaarrar\nwacccaaaaar\naaaaaaaaaaa\nrrawwarraww"),
        Draw("ggggrgggg\nggggrgggg\nrrrrrrrrr\nhhhhrhaah\nhhhhrhaah\nhhhhrhhhh"),
        Draw("hhhhh........\n...hhhhhhhhhh"),
    ];

    private static Canvas Draw(string rows) =>
        new Canvas(15, 9).Draw(Stamp.Draw("a=bone6 b=bone4 c=night2 r=blood3 w=water3 g=earth5 h=earth4", rows), 1, 1).Outline(2, 1);

    /// <summary>Layer on layer, wide at the foot, with a hollow on top.</summary>
    private static Thing Letters()
    {
        const int MIDDLE = 62, FOOT = 58, LAYERS = 5, RISE = 5, ROUND = 32;
        var nest = new Canvas(132, 84);
        for (var layer = 0; layer < LAYERS; layer++)
        {
            double rx = 54 - layer * 2.2, ry = 19 - layer * 0.6, level = FOOT - 18 - layer * RISE;
            nest.Oval(MIDDLE, level, rx, ry, "earth1");
            for (var i = 0; i < ROUND; i++)
            {
                // From the back to the front, so that the near ones lie on top.
                double turn = -Math.PI / 2 + (i % 2 == 0 ? 1 : -1) * Math.PI * i / ROUND, r = 0.86 + Noise.Hash(i, layer, 2) * 0.16;
                var letter = _post[(int)(Noise.Hash(i, layer, 5) * _post.Length)];
                nest.Draw(letter, (int)(MIDDLE + Math.Cos(turn) * rx * r) - 7, (int)(level + Math.Sin(turn) * ry * r) - 4, flip: i % 3 == 0);
            }
        }
        var top = FOOT - 18 - (LAYERS - 1) * RISE;
        nest.Oval(MIDDLE, top, 37, 11, "earth1")
            .Oval(MIDDLE, top + 1.5, 35, 9, "earth2")
            .Oval(MIDDLE, top + 3, 31, 6.6, "bone4")
            .Oval(MIDDLE, top + 4, 25, 4.6, "bone5");
        return new(nest.Outline().ShadeOval(MIDDLE + 6, FOOT - 8, 58, 14)) { Plan = ["#######", "#######"], Foot = (6, FOOT + 3) };
    }

    /// <summary>A bank of cloud to hide the foot of a cliff in.</summary>
    private static Thing Cloud(int seed)
    {
        var cloud = new Canvas(104, 46);
        Ball[] heap = [.. Enumerable.Range(0, 5).Select(i => new Ball(16 + i * 18, 28 - (i % 2 == seed % 2 ? 6 : 0), 13 + Noise.Hash(i, seed) * 7, i))];
        new Clouds(seed) { Grain = 11, Bulge = 6 }.Draw(cloud, ["sky5", "sky6", "stone6", "bone6"], 0.62, 42, heap);
        return new(cloud) { Plan = ["."], Foot = (52, 30), IsFlat = true };
    }
}
