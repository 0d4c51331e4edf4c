using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Orchard trees, 4 x 4 tiles with their shade. Trunk drawn by hand, crown a heap of seven balls.</summary>
internal static class Trees
{
    static Ink[] Ramp(string s) => [.. s.Split(' ').Select(name => (Ink)name)];

    public static readonly Ink[] Green = Ramp("leaf1 leaf2 leaf3 moss4 moss5");
    public static readonly Ink[] Fresh = Ramp("leaf1 leaf2 leaf3 leaf4 leaf5");
    public static readonly Ink[] Olive = Ramp("moss1 moss2 moss3 moss4 moss5");
    public static readonly Ink[] Blossom = Ramp("rose2 rose3 rose4 rose5 rose6");

    static readonly Canvas trunk = Stamp.Draw("k=earth0 a=earth4 b=earth3 c=earth2 d=earth1", """
        ...kccddddk...
        ...kcccdddk...
        ...kbccddck...
        ...kabcccdk...
        ...kabbcdck...
        ...kabccccdk..
        ..kabbcbccdk..
        .kaabccbcdcdk.
        kabbkccbckddck
        kkkk.kkkkk.kkk
        """);

    static readonly Canvas apple = Stamp.Draw("a=blood5 b=blood4 c=blood3 k=blood1", """
        .bb.
        bacb
        bbck
        .ck.
        """);
    static readonly Canvas pear = Stamp.Draw("a=gold6 b=gold5 c=gold4 k=gold2", """
        .b.
        bak
        bbc
        .ck
        """);

    public static Canvas Apple(int seed) => Tree(seed, seed % 2 == 0 ? Green : Fresh, apple, 9);
    public static Canvas Pear(int seed) => Tree(seed, Olive, pear, 8);
    public static Canvas Cherry(int seed) => Tree(seed, Blossom, null, 0);

    static Canvas Tree(int seed, Ink[] ramp, Canvas? fruit, int fruits)
    {
        var c = new Canvas(64, 64);
        var r = new Dice(seed * 31 + 7);
        c.Draw(trunk, 19, 46, seed % 2 == 0);
        double J(double v) => v + r.Between(-1.5, 1.5);
        var crown = new Canvas(64, 64);
        new Foliage { Ramp = ramp, Seed = seed * 11 + 3 }.Draw(crown,
            new(J(15), J(22), 11), new(J(36), J(22), 12), new(J(26), J(14), 11, -2), new(J(25), J(32), 13, 6),
            new(J(11), J(31), 8, 4), new(J(40), J(32), 9, 4));
        if (fruit != null)
        {
            var at = new List<(int x, int y)>();
            for (int tries = 0; tries < 300 && at.Count < fruits; tries++)
            {
                int x = r.Roll(6, 44), y = r.Roll(10, 42);
                if (crown[x - 2, y - 2].IsNone || crown[x + 6, y + 6].IsNone || crown[x + 5, y - 2].IsNone || crown[x - 2, y + 6].IsNone) continue;
                if (at.Any(p => Math.Abs(p.x - x) < 9 && Math.Abs(p.y - y) < 7)) continue;
                at.Add((x, y));
                // a fruit hangs under a dark leaf
                crown.Row(x, y - 1, 3, ramp[1]); crown[x - 1, y] = ramp[1]; crown[x + 4, y + 2] = ramp[1]; crown.Row(x, y + 4, 3, ramp[1]);
                crown.Draw(fruit, x, y);
            }
        }
        c.Draw(crown, 0, 0);
        c.Outline(1, 0);
        return c.ShadeOval(33, 55, 24, 7);
    }
}
