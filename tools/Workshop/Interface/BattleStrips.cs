using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface;

/// <summary>The dark bands over and under a battle, and the quills that point at targets.</summary>
internal static class BattleStrips
{
    /// <summary>As wide as the widest screen.</summary>
    private const int WIDEST = 428, HUD = 60, QUEUE = 28;

    public static void Fill(AssetFolder assets)
    {
        assets.Picture("Menus/HudBackground", Hud());
        assets.Picture("Menus/TurnQueueBackground", Ground(WIDEST, QUEUE));
        assets.Picture("Picture/Turn Order Bar", QueueFrame());
        assets.Picture("Icons/Turn Icon - Border", new Canvas(18, 18).Frame(0, 0, 18, 18, "plain6").Row(1, 17, 17, "plain4").Column(17, 1, 17, "plain4"));
        assets.Picture("System2/system2c", Cursors());
    }

    private static Canvas Ground(int width, int height) =>
        new Canvas(width, height).Map((x, y, _) => Noise.Rough(x / 40.0, y / 3.0, 5) switch { < 0.34 => "night0", < 0.72 => "water0", _ => "water1" });

    private static Canvas Hud()
    {
        var strip = Ground(WIDEST, HUD).Row(0, 0, WIDEST, "night0").Row(0, 1, WIDEST, "gold5").Row(0, 2, WIDEST, "gold3").Row(0, 3, WIDEST, "night0");
        // The heroes' places move with the width of the screen; only the middle stays between two of them.
        foreach (int x in (int[])[0, WIDEST / 2 - 3, WIDEST - 7])
            strip.Draw(Knob, x, 0);
        return strip;
    }

    private static Canvas QueueFrame()
    {
        var bar = new Canvas(WIDEST, QUEUE + 2).Row(0, QUEUE - 2, WIDEST, "night0").Row(0, QUEUE - 1, WIDEST, "gold5")
            .Row(0, QUEUE, WIDEST, "gold3").Row(0, QUEUE + 1, WIDEST, "night0");
        foreach (int x in (int[])[0, 214, WIDEST - 7])
            bar.Draw(Knob, x, QUEUE - 4);
        var chevron = Stamp.Draw("a=gold5 b=gold3 k=night0", "ak...\nbak..\n.bak.\n..bak\n..bak\n.bak.\nbak..\nak...");
        return bar.Draw(chevron, 212, 10).Draw(chevron, 217, 10);
    }

    private static Canvas Knob => Stamp.Draw(Metal.KEY, ".kkkkk.\nkGGGggk\nkGggggk\nkggggdk\nkgggddk\n.kkkkk.");

    /// <summary>Three drawings, one beside the other; the upper row points left, at enemies, the lower one down at friends.</summary>
    private static Canvas Cursors()
    {
        const int CELL = 16;
        var sheet = new Canvas(160, 96);
        // The nib of a pen: broad in the shoulder, so that it reads as an arrow.
        var nib = Stamp.Draw("k=night0 w=bone6 b=bone5 g=gold6 G=gold5 i=gold3", """
            ...kkkkkkk...
            ...kwwwbbk...
            ...kwwwbbk...
            kkkkkkkkkkkkk
            kggggggGGGiik
            kggggkkkGGiik
            .kgggkkkGiik.
            ..kgggkGiik..
            ...kggkGik...
            ....kgkik....
            ....kgkik....
            .....kik.....
            ......k......
            """);
        var red = nib.Copy().Map(Palette.Swap("bone>blood-1"));
        var lying = new Canvas(red.Height, red.Width).Map((x, y, _) => red[y, red.Height - 1 - x]);
        for (int step = 0; step < 3; step++)
        {
            sheet.Draw(lying, step * CELL + 2 - step, 1);
            sheet.Draw(nib, step * CELL + 2, CELL + step);
        }
        return sheet;
    }
}
