using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What stands about in Ambren, a harbour without a sea: the clock that doesn't go, and boats full of hens.</summary>
internal static class Harbour
{
    private static readonly Canvas _face = Stamp.Draw("k=earth0 g=gold5 G=gold4 d=gold2 w=bone6 b=bone5 n=night0", """
        .....kkkkkkkk.....
        ...kkggggggGGkk...
        ..kggwwwnwwwwGGk..
        .kgwwwwwnwwwwwbGk.
        .kgwwwwwnwwwwwbGk.
        kgwwwwwwnwwwwwwbGk
        kgwwwwwwnwwwwwwbdk
        kgwwwwwwnwwwwwwbdk
        kgnnwwwwnnwwwnnbdk
        kgwwwwwwwnnwwwwbdk
        kgwwwwwwwwnnwwwbdk
        kGwwwwwwwwwwwwwbdk
        .kGwwwwwwwwwwwbdk.
        .kGbwwwwnwwwwbbdk.
        ..kGbbbbnbbbbddk..
        ...kkGGdddddddkk..
        .....kkkkkkkk.....
        """);

    private static readonly Canvas _hen = Stamp.Draw("k=earth1 a=bone6 b=bone5 r=blood4 y=gold4 e=bone0", "..rr....\n.karr...\nykeak.kk\nyyaakkak\n.raaabak\n..kabbk.");

    /// <summary>Four o'clock, 3 x 5 tiles with its shade: a stone foot, a wooden case, a little roof.</summary>
    public static Canvas Clock()
    {
        const int LEFT = 10, WIDTH = 26, FOOT = 76;
        var clock = new Canvas(48, 80);
        Walls.Stones()(clock, LEFT - 2, 52, WIDTH + 4, FOOT - 52, 7);
        Walls.Whitewash(clock, LEFT, 18, WIDTH, 36, 3);
        Walls.Beam(clock, LEFT, 18, 3, 36);
        Walls.Beam(clock, LEFT + WIDTH - 3, 18, 3, 36);
        Walls.Beam(clock, LEFT, 50, WIDTH, 3);
        clock.Draw(_face, LEFT + 4, 25);
        var roof = new Canvas(48, 80);
        new TileRoof().Tile(roof, (x, y) => y is >= 4 and < 22 && Math.Abs(x - 22.5) < (y - 2) * 0.95 ? (x, y - 4) : null, x => x > 26 ? -1 : x < 18 ? 1 : 0, 6);
        Roof.CastOn(clock, roof, 3);
        clock.Draw(roof, 0, 0).Draw(Stamp.Draw("g=gold5 G=gold3", "gg\ngG"), 22, 2);
        return clock.Outline().ShadeWall(LEFT - 2, LEFT + WIDTH + 2, 40, FOOT - 1, 9);
    }

    /// <summary>On stilts since the water left, 4 x 3 tiles.</summary>
    public static Canvas Boat()
    {
        var boat = new Canvas(64, 48);
        foreach (var x in new[] { 14, 44 })
            boat.Rect(x, 28, 3, 16, "earth3").Column(x, 28, 16, "earth4").Column(x + 2, 28, 16, "earth1");
        boat.Draw(_hen, 16, 9).Draw(_hen, 30, 10).Draw(_hen, 39, 9, flip: true);
        boat.Area("2,12! 6,15 16,16 46,16 56,14 61,9! 58,22 50,33! 12,33! 5,24", "earth3");
        for (var row = 0; row < 4; row++)
            for (var x = 0; x < 64; x++)
            {
                var y = 16 + row * 5 + (int)(Math.Pow((x - 32) / 26.0, 4) * -2);
                if (boat.Has(x, y) && boat.Has(x, y + 1))
                {
                    boat[x, y] = row == 0 ? "blood4" : "earth4";
                    boat[x, y + 1] = row == 0 ? "blood3" : "earth3";
                    boat[x, y + 4] = "earth1";
                }
            }
        return boat.Outline().ShadeOval(34, 43, 24, 4);
    }

    /// <summary>A milestone whose number has faded.</summary>
    public static readonly Canvas Milestone = Stamp.Draw("k=stone1 a=stone6 b=stone5 c=stone4 d=stone3 m=leaf3", """
        ...kkkkk....
        ..kaabbck...
        .kaabbbcck..
        .kabbbbcck..
        .kabddbcdk..
        .kabbbbcdk..
        .kabbdbcdk..
        .kabbbbcdk~.
        .kabbbccdk~~
        mkabbbccdkm~
        mmkkkkkkkmm.
        """);
}
