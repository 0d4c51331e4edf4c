using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.WorldMap;

/// <summary>Everything that stands on a map, from the back to the front, each with a little shade to its right.</summary>
internal sealed class Vegetation(Canvas land)
{
    private const int GRID = 8;

    private readonly List<(Canvas Picture, int X, int Y)> _standing = [];
    private readonly List<(int Left, int Top, int Right, int Bottom)> _taken = [];
    private Vector2[][] _roads = [];

    /// <param name="clear">How many pixels round it stay free.</param>
    public void Stand(Canvas picture, int x, int y, int clear)
    {
        _standing.Add((picture, x, y));
        _taken.Add((x - picture.Width / 2 - clear, y - picture.Height - clear, x + picture.Width / 2 + clear, y + clear));
    }

    public void KeepOff(Vector2[][] roads) => _roads = roads;

    public void Grow(Dice dice, Func<int, int, Dice, string?> what)
    {
        for (int row = 1; row < land.Height / GRID; row++)
            for (int column = 0; column < land.Width / GRID; column++)
            {
                int x = column * GRID + dice.Roll(0, GRID - 1) + row % 2 * GRID / 2, y = row * GRID + dice.Roll(0, GRID / 2);
                if (what(x, y, dice) is { Length: > 0 } name && IsFree(x, y))
                    _standing.Add((Flora.Pick(name, dice), x, y));
            }
    }

    public void Draw()
    {
        foreach (var (picture, x, y) in _standing.OrderBy(thing => thing.Y))
        {
            // whole villages throw none
            if (Enumerable.Range(0, picture.Width).Any(column => picture.Has(column, picture.Height - 1)))
                land.Map(x - picture.Width / 2 + 2, y - 2, picture.Width + 1, 4, (i, j, ink) =>
                    Math.Abs(j - y + 0.5) < 2 - Math.Abs(i - x - 1.5) / picture.Width * 2 ? Light.Shadow[ink] : ink);
            land.Draw(picture, x - picture.Width / 2, y - picture.Height + 1);
        }
    }

    private bool IsFree(int x, int y)
    {
        foreach (var (left, top, right, bottom) in _taken)
            if (x >= left && x <= right && y >= top && y <= bottom)
                return false;
        foreach (var road in _roads)
            if (Shape.Distance(new(x, y - 1), road) < 7)
                return false;
        return true;
    }
}
