/*
 * Paints a worked stone floor in shades of one material. Paint lays a flat ink with a darker rim
 * and the saw lines that Cut picks out, then scatters marks over it with seeded dice. The marks
 * are drawn anew on each call, because their inks are steps from Stone and Shade, which each
 * instance may set.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Cut rock underfoot: flat, dusty, with chippings and the marks of tools.</summary>
internal sealed class Rubble : Ground
{
    private const int CELL = 18;

    public Material Stone { get; init; } = Material.Bone;
    public int Shade { get; init; } = 5;

    public override Terrain? Terrain => Maps.Terrain.Plain;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        Ink flat = new(Stone, Shade), dark = flat.Step(-1), deep = flat.Step(-2), light = flat.Step(1);
        land.Map((x, y, old) =>
        {
            // The outer two pixels are dark, and the saw lines begin only beyond them.
            var depth = inside[x, y];
            return depth <= 0 ? old : depth < 2 ? dark : Cut(x, y, seed) ? dark : flat;
        });
        Canvas[] marks =
        [
            Drawing("ab.\nbcc\n.c."),
            Drawing("ab...ab\ncc...cc\n...ab..\n...cc.."),
            Drawing("b......b\n.b....b.\n..b..b.."),
            Drawing("bbbbbb\n......\n.bbbbbb"),
            Drawing(".aab..\naabbcc\n.bccc."), Drawing("b.b..b\n..b.b.\nb...b."),
        ];
        var dice = new Dice(seed);
        for (var y = 0; y < land.Height; y += CELL)
            for (var x = 0; x < land.Width; x += CELL)
                if (dice.Chance(0.75))
                    Mark(land, dice.Pick<Canvas>(marks), x + dice.Roll(0, 10), y + dice.Roll(0, 12), flat, dice.Chance(0.5));

        Canvas Drawing(string rows) => Stamp.Draw(new Dictionary<char, Ink> { ['a'] = light, ['b'] = dark, ['c'] = deep }, rows);
    }

    /// <summary>Long straight marks, where blocks were sawn out of the floor.</summary>
    private static bool Cut(int x, int y, int seed)
    {
        // The floor is divided into cells of 56 by 40, and about a third of them hold one sawn
        // patch.
        int column = x / 56, row = y / 40;
        if (Noise.Hash(column, row, seed) > 0.34)
            return false;
        // Measured from 6 pixels inside the cell. A patch reaches at most 41 across and 25 down
        // from there, so it ends within its own cell and only that cell need be looked at.
        int left = x - column * 56 - 6,
            top = y - row * 40 - 6,
            wide = 28 + (int)(Noise.Hash(column, row, seed + 1) * 14),
            high = 14 + (int)(Noise.Hash(column, row, seed + 2) * 12);
        // The outline, a line at each 14 pixels across, and one at half height. In column 1, x =
        // 76 gives left = 14 and so a line.
        return left >= 0 && top >= 0 && left <= wide && top <= high
            && (top == 0 || left == 0 || left == wide || top == high || left % 14 == 0 && top < high || top == high / 2);
    }
}
