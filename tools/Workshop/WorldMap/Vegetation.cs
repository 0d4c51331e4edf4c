using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.WorldMap;

/// <summary>Everything that stands on a map: landmarks first, and then what grows wherever there is room.</summary>
internal sealed class Vegetation(Relief relief, int width, int height)
{
    /// <summary>From tree to tree: near enough for their crowns to close.</summary>
    private const int ACROSS = 6, DOWN = 4;

    private readonly List<(int Left, int Top, int Right, int Bottom)> _taken = [];
    private readonly List<(Vector2[] Line, float Reach)> _ways = [];

    /// <param name="clear">How many pixels round it stay free.</param>
    public void Stand(Canvas picture, int x, int y, int clear)
    {
        relief.Stand(picture, x, y);
        _taken.Add((x - picture.Width / 2 - clear, y - picture.Height - clear, x + picture.Width / 2 + clear, y + clear + 5));
    }

    public void KeepOff(Vector2[][] lines, float reach) => _ways.AddRange(lines.Select(line => (line, reach)));

    public void Grow(Dice dice, Func<Relief, int, int, Dice, string?> what)
    {
        for (var row = 1; row < height / DOWN + 2; row++)
            for (var column = 0; column < width / ACROSS; column++)
            {
                int x = column * ACROSS + dice.Roll(0, 3) + row % 2 * ACROSS / 2, y = row * DOWN + dice.Roll(0, 2);
                if (what(relief, x, y, dice) is { } name && IsFree(x, y))
                    relief.Stand(Flora.Pick(name, dice), x, y);
            }
    }

    private bool IsFree(int x, int y)
    {
        foreach (var (left, top, right, bottom) in _taken)
            if (x >= left && x <= right && y >= top && y <= bottom)
                return false;
        foreach (var (line, reach) in _ways)
            // A crown hides what lies behind it.
            if (Shape.Distance(new(x, y - 3), line) < reach)
                return false;
        return true;
    }
}
