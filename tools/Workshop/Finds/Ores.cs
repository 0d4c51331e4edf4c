/*
 * Draws the finds of stone, as metal in a boulder or as crystals on a bed of rock, in the state
 * given by the constants of Growth. Vein asks Boulder for a shape without an outline, sets nuggets
 * into it and outlines the whole at the end. Crystals scales a fixed set of shards by the state
 * and lays rock over their feet. Shard is open to others too: Sunken draws its glass with it.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Finds;

/// <summary>What a pickaxe is for: boulders with something in them.</summary>
internal static class Ores
{
    /// <summary>
    /// Order counts: a half picked vein keeps the first three only, so those must lie on the lower
    /// boulder that Boulder draws for HALF.
    /// </summary>
    private static readonly Vector2[] _nuggets = [new(7, 20), new(14, 17), new(17, 23), new(10, 25), new(12, 21), new(5, 25)];

    /// <summary>Metal in a boulder.</summary>
    public static Canvas Vein(Dye metal, Dye rock, int picked)
    {
        var vein = Boulder(rock, picked);
        if (picked == Growth.EMPTY)
            return vein.Outline().ShadeOval(12, 30, 10, 2.5);
        // An even sum of the coordinates picks the large nugget: 17 + 23 = 40 is large, 7 + 20 =
        // 27 is small.
        foreach (var nugget in _nuggets[..(picked == Growth.WHOLE ? 6 : 3)])
            vein.Draw(Nugget(metal, (int)(nugget.X + nugget.Y) % 2 == 0), (int)nugget.X, (int)nugget.Y);
        return vein.Outline().ShadeOval(13, 30, 11, 2.5);
    }

    /// <summary>Crystals that have grown out of the ground.</summary>
    public static Canvas Crystals(Dye crystal, Dye rock, int picked)
    {
        var bed = Growth.Cell();
        (int X, int Y, int High, int Wide, int Lean)[] shards =
        [
            (12, 28, 20, 3, 0), (8, 29, 14, 3, -3), (17, 29, 13, 3, 3), (5, 30, 7, 2, -2), (20, 30, 7, 2, 2), (13, 30, 9, 3, 1),
        ];
        // Casts to int cut towards zero: the middle shard of 20 stands 20, 12 or 4 high, and a
        // lean of -3 becomes -1 at half height.
        double high = picked switch { Growth.WHOLE => 1, Growth.HALF => 0.6, _ => 0.22 };
        foreach (var (x, y, tall, wide, lean) in shards)
            Shard(bed, x, y, (int)(tall * high), wide, (int)(lean * high), crystal);
        // Comes after the shards so that the rock hides where they end.
        bed.Oval(7, 29.5, 4, 2, rock[2])
            .Oval(6.5, 29, 3, 1.4, rock[3])
            .Oval(17, 29.5, 5, 2, rock[2])
            .Oval(16.5, 29, 3.6, 1.3, rock[3])
            .Row(5, 28, 3, rock[4])
            .Row(14, 28, 4, rock[4]);
        return bed.Outline().ShadeOval(13, 30, 11, 2.5);
    }

    /// <summary>Lit on its left, dark on its right, with a bright edge between.</summary>
    public static void Shard(Canvas canvas, int x, int y, int high, int wide, int lean, Dye crystal)
    {
        // The shoulder is where the point widens to full breadth. It lies wide + 1 below the top,
        // or half the height on a short shard: 20 high and 3 wide gives 4, while 4 high gives 2.
        int top = y - high, shoulder = top + Math.Min(high / 2, wide + 1);
        canvas.Area($"{x + lean},{top}! {x + lean + wide},{shoulder}! {x + wide},{y}! {x},{y}! {x + lean},{shoulder}!", crystal[2]);
        canvas.Area($"{x + lean},{top}! {x + lean},{shoulder}! {x},{y}! {x - wide},{y}! {x + lean - wide},{shoulder}!", crystal[4]);
        canvas.Line(x + lean, top + 1, x, y - 1, crystal[5]);
    }

    private static Canvas Boulder(Dye rock, int picked)
    {
        // Spells out each shade of the dye, from 0 up, as the one string that Tone is built from.
        Tone tone = new(string.Join(' ', Enumerable.Range(0, Tone.STEPS).Select(shade => rock[shade])));
        var boulder = new Figure(Person.WIDTH, Person.HEIGHT);
        Form Lump(string outline, params string[] cracks)
        {
            var lump = new Form { Tone = tone, Outline = Shape.Curve(outline), Bands = Form.Skin, Edge = Edge.Soft };
            foreach (string crack in cracks)
                lump.Fold(Shape.Line(crack), 1.6f, -1.2f);
            return lump;
        }
        if (picked == Growth.EMPTY)
            boulder.Add(Lump("6,30! 6,25 10,23! 13,25! 17,24 19,30!"))
                .Add(Lump("1,30 1,28 4,26 7,28 7,30"))
                .Add(Lump("17,31 17,28 20,27 22,29 22,31"))
                .Add(Lump("9,31 9,29 12,28 14,30 14,31"));
        else
            boulder.Add(Lump("14,30! 15,21 19,19 22,22 23,30!"))
                .Add(Lump(picked == Growth.HALF ? "2,30! 2,23 5,18 9,20! 12,19! 17,20 19,30!" : "2,30! 2,22 5,16 10,13 16,15 19,21 19,30!",
                    "8,16 11,20 9,25", "15,19 14,24"))
                .Add(Lump("1,31 1,27 5,25 8,28 8,31"));
        // No outline yet, because Vein draws one itself, after the nuggets are in.
        return boulder.Finish(outline: false);
    }

    /// <summary>
    /// Digits in the stamp name the shade of metal they get. A digit used in the rows needs its
    /// entry in the key.
    /// </summary>
    private static Canvas Nugget(Dye metal, bool large) =>
        Stamp.Draw(new Dictionary<char, Ink> { ['6'] = metal[6], ['5'] = metal[5], ['4'] = metal[4], ['3'] = metal[3], ['1'] = metal[1] },
        large ? ".55.\n5643\n5433\n.311" : "56.\n543\n.31");
}
