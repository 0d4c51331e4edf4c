/*
 * Grows a plant from balls of foliage strung up a wall, strews it with flowers and draws it over
 * the canvas given; one seed gives one plant.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Roses and ivy on walls.</summary>
internal static class Creeper
{
    public static void Climb(Canvas canvas, int x, int y, int high, int seed, string bloom = "")
    {
        var dice = new Dice(seed);
        var leaves = new Canvas(canvas.Width, canvas.Height);
        var balls = new List<Ball>();
        for (var up = 0; up < high; up += 6)
            balls.Add(new(x + dice.Between(-2, 2), y + up, dice.Between(4, 5.6), up * 0.3));
        // Leaves stay on their own canvas, so the test below finds only leaves.
        new Foliage { Ramp = Trees.Fresh, Seed = seed, Wide = 3, High = 2.4 }.Draw(leaves, [.. balls]);
        // A height of 30 asks for 7 flowers; misses don't count, but 200 tries end the search.
        for (int turn = 0, left = high / 4; bloom.Length > 0 && turn < 200 && left > 0; turn++)
        {
            int i = dice.Roll(x - 6, x + 5), j = dice.Roll(y - 4, y + high);
            if (!leaves.Has(i, j) || !leaves.Has(i + 1, j + 1))
                continue;
            (leaves[i, j], leaves[i + 1, j], leaves[i, j + 1], leaves[i + 1, j + 1]) = (bloom + "6", bloom + "5", bloom + "4", bloom + "3");
            left--;
        }
        canvas.Draw(leaves.Outline(1, 1), 0, 0);
    }
}
