/*
 * Draws finds that belong to water. Below shows a stamped thing lying under a translucent pool,
 * with a glint on top, while Above builds a shape that stands out of the surface and is cut off at
 * the waterline. Both take a thing's name and a state from Growth, and end by laying strokes of
 * water or light over what they drew, so the order of drawing is what sets the depth.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Finds;

/// <summary>What is dived for, and what has to be hewn off while swimming.</summary>
internal static class Sunken
{
    /// <summary>
    /// Keys are the names passed to Below; another name throws there. The plank's rows hold an n
    /// that its key lacks, so it is turned into d before stamping.
    /// </summary>
    private static readonly Dictionary<string, Canvas> _things = new()
    {
        ["bottle"] = Stamp.Draw("a=teal5 b=teal4 c=teal3 d=teal2 w=bone6 k=earth3", """
            ..........kk
            ........bbck
            ...aabbbbcc.
            ..awwwwbcc..
            .abwwwbccd..
            .bbbbbccd...
            ..cccddd....
            """),
        ["brass"] = Stamp.Draw("a=gold6 b=gold5 c=gold4 d=gold2", """
            ....aab.....
            ..ab..bc....
            .ab.bb.cc...
            ab.abcb.cd..
            .b..cc..d...
            .bcc..ccd...
            ...cccdd....
            """),
        ["plank"] = Stamp.Draw("a=earth5 b=earth4 c=earth3 d=earth2",
            ".aab........\n.abbbaab....\n..cbbbbbbab.\n...ccbbnbbbb\n.aabbccccbbc\n..cbbbbbccc.\n.....cccdd..".Replace('n', 'd')),
        ["pearl"] = Stamp.Draw("a=stone6 b=stone5 c=stone4 d=stone3 n=night1 m=night3 w=sky6", """
            ...aabb.....
            .aabbbbcc...
            abbcbcbccd..
            .cc.nmn.dd..
            ...nwmnn....
            .bbcnnnccd..
            ..ccccddd...
            """),
    };

    /// <summary>Something glints through the water.</summary>
    public static Canvas Below(string thing, int picked)
    {
        var water = Growth.Cell();
        // Only EMPTY is told apart, and it returns before the thing is looked up; WHOLE and HALF
        // share the picture below.
        if (picked == Growth.EMPTY)
            return water.Row(7, 26, 5, "sky5").Row(13, 28, 4, "sky5");
        water.Oval(12, 25, 9, 4.5, ((Ink)"water2").WithAlpha(110));
        // Works on a copy, as Map would otherwise tint the shared stamp. Where x + 3y divides by 7
        // the ink turns to sky: x 0 and 7 in the first row, 4 and 11 in the second, a slanting
        // shimmer. Blank pixels are passed over, or the shimmer would show around the thing too.
        water.Draw(_things[thing].Copy().Map((x, y, ink) => ink.IsNone ? ink : (x + y * 3) % 7 == 0 ? ink.As(Material.Sky) : ink), 6, 21);
        water.Row(2, 22, 5, "sky6").Row(4, 21, 2, "sky5").Row(17, 28, 5, "sky6").Row(16, 29, 3, "sky5").Row(5, 29, 4, "sky5").Row(17, 21, 3, "sky5");
        return water.Draw(Stamp.Draw("w=bone6 y=gold6", "..y..\n..w..\nywwwy\n..w..\n..y.."), 14, 17);
    }

    /// <summary>It rises out of the water.</summary>
    public static Canvas Above(string thing, int picked)
    {
        // The last row above water. Shapes may reach below it, because what lies there is cleared
        // at the end.
        const int LINE = 27;
        var rock = Growth.Cell();
        // True for HALF and EMPTY alike, so clay and the default rock look the same in both; coral
        // and glass ask for the state themselves.
        bool small = picked != Growth.WHOLE;
        switch (thing)
        {
            case "clay":
                rock.Area(small ? "4,28! 7,24 13,24! 19,25 21,28!" : "2,28! 5,20 10,15 15,17 20,21 22,28!", "earth4")
                    .Area(small ? "4,28! 7,24 11,24! 10,28!" : "2,28! 5,20 10,15 12,17 9,28!", "earth5");
                rock.Line(13, small ? 25 : 18, 15, 27, "earth3").Line(17, small ? 26 : 21, 19, 27, "earth3").Row(9, small ? 26 : 21, 3, "earth6");
                break;
            case "coral":
                // Each entry is foot, tip and top. Half picked keeps the two branches that start
                // at x 12, and empty keeps none, only the mound drawn next.
                foreach (var (x, toX, top) in ((int, int, int)[])[(12, 12, 8), (11, 4, 14), (13, 20, 13), (12, 8, 10), (13, 17, 9)])
                    if (picked == Growth.WHOLE || picked == Growth.HALF && x == 12)
                        rock.Line(x, LINE, toX, top, "rose4")
                            .Line(x + 1, LINE, toX + 1, top, "rose3")
                            .Rect(toX - 1, top - 1, 3, 3, "rose5")[toX + 1, top + 1] = "rose4";
                rock.Oval(12, LINE, 6, 3, "rose3").Oval(11, LINE - 1, 4, 1.5, "rose4");
                break;
            case "glass":
                // Halving is in whole numbers, so heights of 20, 13 and 12 become 10, 6 and 6.
                // Empty leaves stubs of 3. The lean stays the same throughout.
                foreach (var (x, high, lean) in ((int, int, int)[])[(12, 20, 1), (7, 13, -2), (18, 12, 3)])
                    Ores.Shard(rock, x, LINE + 1, picked switch { Growth.WHOLE => high, Growth.HALF => high / 2, _ => 3 }, 3, lean, "night-1");
                break;
            default:
                // Reached by "shell", and by any name without a case of its own: a low rock, with
                // the shell on it only while whole.
                rock.Oval(12, LINE, 9, 5, "stone2").Oval(11, LINE - 1, 7, 3, "stone3");
                if (!small)
                    rock.Draw(Stamp.Draw("a=bone6 b=rose5 c=rose4 d=rose2 w=bone6", """
                        ....aab....
                        ..aabbabb..
                        .abababbcb.
                        aababbcbbcc
                        .dd.www.dd.
                        ...wwwa....
                        .bbcwacccc.
                        ..bbcccdd..
                        """), 7, 16);
                break;
        }
        // Clears rows 28 to 31 after outlining, so that no outline closes the shape under water.
        // The ripples must follow, since they lie in those same rows.
        rock.Outline().Rect(0, LINE + 1, Person.WIDTH, 4, Ink.None);
        return rock.Row(2, LINE, 4, "sky6")
            .Row(18, LINE, 4, "sky5")
            .Row(3, LINE + 1, 7, "sky6")
            .Row(13, LINE + 1, 8, "sky5")
            .Row(6, LINE + 2, 11, "sky4")
            .Row(9, LINE + 3, 6, "sky5");
    }
}
