using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// A room, as if its front had been taken away: the floor, the wall behind it, the edge of the other walls, and round all of it
/// nothing. Laid on any shape.
/// </summary>
internal sealed class Room : Ground
{
    private const int EDGE = 5;

    /// <summary>Rows of the wall.</summary>
    public int High { get; init; } = 32;

    public required Func<int, int, Ink> Floor { get; init; }

    /// <summary>Column, and rows above the floor.</summary>
    public required Func<int, int, Ink> Wall { get; init; }

    public Material Frame { get; init; } = Material.Earth;

    public override float Rough => 0;

    public override int? FootOf(Field inside, int x, int y) => Above(inside, x, y) is var up && up > 0 && up <= High ? y + up : null;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        var room = new bool[land.Width, land.Height];
        land.Map((x, y, old) =>
        {
            var up = inside.Has(x, y) ? 0 : Above(inside, x, y);
            room[x, y] = up <= High;
            if (up > 0)
                return up == 1 ? new(Frame, 1) : up <= High ? Wall(x, up) : old;
            // The wall behind and the one towards the light throw some shade.
            var floor = Floor(x, y);
            return !inside.Has(x, y - 3) || !inside.Has(x - 3, y) ? Light.Shadow[floor] : floor;
        });
        land.Map((x, y, old) =>
        {
            if (room[x, y])
                return old;
            var near = EDGE + 1;
            for (var j = Math.Max(0, y - EDGE); j <= Math.Min(land.Height - 1, y + EDGE); j++)
                for (var i = Math.Max(0, x - EDGE); i <= Math.Min(land.Width - 1, x + EDGE); i++)
                    if (room[i, j])
                        near = Math.Min(near, Math.Max(Math.Abs(i - x), Math.Abs(j - y)));
            return near switch { 1 => new(Frame, 1), 2 => new(Frame, 5), 3 or 4 => new(Frame, 3), 5 => new(Frame, 1), _ => old };
        });
    }

    public override void Settle(Ways ways, Field inside)
    {
        for (var y = 0; y < ways.Height; y++)
            for (var x = 0; x < ways.Width; x++)
                if (Covers(inside.Has, x, y))
                    ways.Open(x, y);
    }

    /// <summary>How far below this place the floor begins, if it does.</summary>
    private int Above(Field inside, int x, int y)
    {
        for (var down = 1; down <= High; down++)
            if (y + down < inside.Height && x >= 0 && x < inside.Width && inside.Has(x, y + down))
                return down;
        return High + 1;
    }
}

/// <summary>Nothing at all. Rooms and caves lie in it.</summary>
internal sealed class Nothing : Ground
{
    public override Terrain? Terrain => Maps.Terrain.Solid;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Fill("night0");
}

/// <summary>Floors for rooms.</summary>
internal static class Floors
{
    /// <summary>Long boards; only now and then one ends.</summary>
    public static Func<int, int, Ink> Boards(Material wood = Material.Earth, int shade = 4) => (x, y) =>
    {
        int board = y / 8, place = y % 8, end = (x + (int)(Noise.Hash(board, 5) * 120)) % 120, tone = shade - (Noise.Hash(board, (x + (int)(Noise.Hash(board, 5) * 120)) / 120, 7) < 0.1 ? 1 : 0);
        return place == 7 || end == 0 ? new(wood, shade - 2) : place == 0 && tone == shade ? new(wood, shade + (Noise.Hash(x / 14, board, 9) < 0.35 ? 1 : 0))
            : place is 3 or 4 && Noise.Hash(x / 9, board, 4) < 0.07 ? new(wood, tone - 1) : new(wood, tone);
    };

    public static Func<int, int, Ink> Flags(Material stone = Material.Stone) => (x, y) =>
    {
        int row = y / 10, along = x + row * 7;
        return y % 10 == 9 || along % 14 == 13 ? new(stone, 2) : y % 10 == 0 || along % 14 == 0 ? new(stone, 4) : new Ink(Noise.Hash(along / 14, row, 6) < 0.25 ? Material.Bone : stone, 3);
    };

    /// <summary>Squares in two colours, as in a shop that is proud of itself.</summary>
    public static Func<int, int, Ink> Chequers(Ink light, Ink dark) => (x, y) =>
        x % 8 == 7 || y % 8 == 7 ? dark.Step(-1) : (x / 8 + y / 8) % 2 == 0 ? light : dark;

    /// <summary>Large polished squares, each with a lit edge and a vein.</summary>
    public static Func<int, int, Ink> Marble(Ink light, Ink dark) => (x, y) =>
    {
        var (column, row, left, top) = (x / 16, y / 16, x % 16, y % 16);
        var stone = (column + row) % 2 == 0 ? light : dark;
        return left == 15 || top == 15 ? stone.Step(-2) : left == 0 || top == 0 ? stone.Step(1) : (left + top * (Noise.Hash(column, row, 2) < 0.5 ? 1 : -1) + 32) % 16 == (int)(Noise.Hash(column, row, 5) * 40) ? stone.Step(-1) : stone;
    };

    public static Ink Trodden(int x, int y) => Noise.Hash(x / 4, y / 2, 3) < 0.025 ? "earth2" : Noise.Hash(x / 6, y / 2, 4) < 0.025 ? "earth4" : "earth3";
}

/// <summary>Walls for rooms, with panels at their foot.</summary>
internal static class WallPapers
{
    public static Func<int, int, Ink> Plaster(Material paint = Material.Bone, int shade = 5, Material panel = Material.Earth) => (x, up) =>
        up > 30 ? new(panel, 2) : up > 27 ? new(paint, shade - 1) : up > 12 ? new(paint, shade) : Panel(x, up, panel);

    public static Func<int, int, Ink> Stripes(Material light, Material dark, Material panel = Material.Earth) => (x, up) =>
        up > 30 ? new(panel, 2) : up > 12 ? x % 12 < 6 ? new(light, up > 27 ? 4 : 5) : new(dark, up > 27 ? 3 : 4) : Panel(x, up, panel);

    public static Func<int, int, Ink> Planks(Material wood = Material.Earth, int shade = 3) => (x, up) =>
        up > 30 ? new(wood, 1) : x % 7 == 6 ? new(wood, shade - 2) : new(wood, (x % 7 == 0 ? shade + 1 : Noise.Hash(x / 7, up / 9, 3) < 0.2 ? shade - 1 : shade) - (up > 26 ? 1 : 0));

    /// <summary>Silk with a pattern of lilies over dark panels.</summary>
    public static Func<int, int, Ink> Damask(int high, Material silk = Material.Violet, Material panel = Material.Earth) => (x, up) =>
    {
        if (up > high - 4)
            return up == high ? "gold2" : up == high - 3 ? "gold3" : "gold5";
        if (up <= 14)
            return up switch { 14 => new(panel, 4), 13 => new(panel, 0), 2 => new(panel, 1), _ => (x % 12) switch { 0 => new(panel, 0), 1 => new(panel, 3), _ => new(panel, up is > 4 and < 11 && x % 12 is > 3 and < 10 ? 1 : 2) } };
        int row = up / 12, left = Math.Abs((x + row % 2 * 8) % 16 - 8), top = up % 12;
        var isLily = top switch { 2 => left < 1, 3 or 4 => left < 2, 5 => left is 0 or 3, 6 => left is 0 or 2 or 3, 7 => left < 3, 8 => left < 2, 9 => left < 1, _ => false };
        return new(silk, (isLily ? 3 : 2) - (up > high - 9 ? 1 : 0));
    };

    /// <summary>Squared stones as high as the room.</summary>
    public static Func<int, int, Ink> Castle(int high, Material stone = Material.Stone) => (x, up) =>
    {
        int row = up / 7, along = x + row % 2 * 7;
        return up > high - 3 ? new(stone, 1) : up is 8 or 9 ? new(stone, 5) : up == 7 ? new(stone, 1)
            : up % 7 == 0 || along % 14 == 13 ? new(stone, 2) : new(Noise.Hash(along / 14, row, 9) < 0.08 ? Material.Bone : stone, (up % 7 == 6 ? 4 : Noise.Hash(along / 14, row, 3) < 0.3 ? 2 : 3) - (up > high - 9 ? 1 : 0));
    };

    public static Func<int, int, Ink> Bricks(Material stone = Material.Stone) => (x, up) =>
    {
        int row = up / 5, along = x + row % 2 * 5;
        return up > 30 ? new(stone, 1) : up % 5 == 0 || along % 10 == 9 ? new(stone, 1) : new(stone, up % 5 == 4 ? 4 : Noise.Hash(along / 10, row, 3) < 0.3 ? 2 : 3);
    };

    private static Ink Panel(int x, int up, Material panel) => up switch
    {
        12 => new(panel, 5), 11 => new(panel, 1), 2 => new(panel, 2),
        _ => (x % 10) switch { 0 => new(panel, 1), 1 => new(panel, 4), _ => new(panel, 3) },
    };
}
