using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface;

/// <summary>The sheet system3: the ground of all windows, the scroll arrows and a frame round what is selected.</summary>
internal static class WindowSkin
{
    private const int GROUND = 32;

    public static Canvas Draw()
    {
        var skin = new Canvas(160, 80);
        skin.Rect(0, 0, GROUND, GROUND, "water1");
        skin.Draw(Arrow(up: true), 40, 8).Draw(Arrow(up: false), 40, 16);
        return skin.Draw(Selection(), 64, 0);
    }

    /// <summary>A small golden arrowhead, 16 x 8.</summary>
    private static Canvas Arrow(bool up) => new Canvas(16, 8).Draw(up
        ? Stamp.Draw(Metal.KEY, """
            .....k.....
            ....kGk....
            ...kGggk...
            ..kGggggk..
            .kGggggddk.
            kddddddddddk
            kkkkkkkkkkkk
            """)
        : Stamp.Draw(Metal.KEY, """
            kkkkkkkkkkkk
            kGGGGGGGGGgk
            .kGggggggdk.
            ..kGggggdk..
            ...kGggdk...
            ....kGdk....
            .....kk.....
            """), 2, up ? 1 : 0);

    /// <summary>A frame of 32 x 32 whose sides are stretched.</summary>
    private static Canvas Selection()
    {
        var frame = new Canvas(32, 32).Frame(1, 1, 30, 30, "sky5").Frame(2, 2, 28, 28, "sky3");
        foreach (var (x, y) in new[] { (0, 0), (25, 0), (0, 25), (25, 25) })
            frame.Draw(Metal.Gem, x, y);
        return frame;
    }
}
