namespace Quillmere;

/// <summary>Map rows count downwards.</summary>
public enum Direction { Up = 0, Right = 1, Down = 2, Left = 3, UpRight = 4, DownRight = 5, DownLeft = 6, UpLeft = 7 }

public static class Directions
{
    private static readonly (int X, int Y)[] STEPS = [(0, -1), (1, 0), (0, 1), (-1, 0), (1, -1), (1, 1), (-1, 1), (-1, -1)];

    /// <summary>How the column and the row change with a step. Nothing for what is no direction.</summary>
    public static (int X, int Y) Step(this Direction direction) => (uint)direction < (uint)STEPS.Length ? STEPS[(int)direction] : default;

    public static Direction Reversed(this Direction direction) => direction switch
    {
        Direction.Right => Direction.Left,
        Direction.Down => Direction.Up,
        Direction.Left => Direction.Right,
        Direction.UpRight => Direction.DownLeft,
        Direction.DownRight => Direction.UpLeft,
        Direction.DownLeft => Direction.UpRight,
        Direction.UpLeft => Direction.DownRight,
        _ => Direction.Down,
    };

    /// <summary>The way a figure looks that walks there: pictures face only four ways.</summary>
    public static Direction Facing(this Direction direction) => direction switch
    {
        Direction.UpRight or Direction.DownRight => Direction.Right,
        Direction.UpLeft or Direction.DownLeft => Direction.Left,
        _ => direction,
    };

    public static bool IsDiagonal(this Direction direction) => direction >= Direction.UpRight;

    /// <summary>One of the four straight ones.</summary>
    public static Direction Random() => (Direction)Dice.Range(0, 4);
}
