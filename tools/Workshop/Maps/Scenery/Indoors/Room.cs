using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// A room, as if its ceiling and front had been taken away: the floor, the wall behind it, the thick tops of all walls, and round
/// all of it nothing. Laid on any shape; where the shape leaves one tile between two floors, that is a wall.
/// </summary>
internal sealed class Room : Ground
{
    private const int THICK = 9, SKIRTING = 4, UNDER_THE_CEILING = 4, SHADE = 4;

    /// <summary>Rows of the wall.</summary>
    public int High { get; init; } = 32;

    public required Func<int, int, Ink> Floor { get; init; }

    /// <summary>Column, and rows above the floor.</summary>
    public required Func<int, int, Ink> Wall { get; init; }

    /// <summary>Of the skirting and the tops of the walls.</summary>
    public Material Frame { get; init; } = Material.Earth;

    /// <summary>A band laid into the floor along the walls.</summary>
    public Ink? Border { get; init; }

    /// <summary>Where everybody walks.</summary>
    public Region? Worn { get; init; }

    /// <summary>Chambers with a floor or a wall of their own.</summary>
    public (Region Where, Func<int, int, Ink>? Floor, Func<int, int, Ink>? Wall)[] Chambers { get; init; } = [];

    /// <summary>How many pixels its outline wanders: rooms that are cut into rock.</summary>
    public float Frayed { get; init; }

    public override float Rough => Frayed;

    public override int? FootOf(Field inside, int x, int y) => Up(inside, x, y) is var up && up > 0 && up <= High ? y + up : null;

    public override Func<int, int, bool> WallTops(Field inside)
    {
        var away = Away(inside);
        return (x, y) => away[x, y] is > 0 and <= THICK;
    }

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        var away = Away(inside);
        land.Map((x, y, old) => away[x, y] switch
        {
            0 => Up(inside, x, y) is var up and > 0 ? WallAt(inside, x, y, up) : FloorAt(inside, x, y, seed),
            <= THICK => Top(away[x, y]),
            _ => old,
        });
    }

    public override void Settle(Ways ways, Field inside)
    {
        for (var y = 0; y < ways.Height; y++)
            for (var x = 0; x < ways.Width; x++)
                if (Covers(inside.Has, x, y))
                    ways.Open(x, y);
    }

    private Ink FloorAt(Field inside, int x, int y, int seed)
    {
        var own = ChamberAt(x, y).Floor;
        var floor = (own ?? Floor)(x, y);
        if (own == null && Border is { } border && Clear(inside, x, y, 6) && !Clear(inside, x, y, 10))
            floor = Clear(inside, x, y, 7) && !Clear(inside, x, y, 9) ? border : border.Step(-1);
        else if (Worn?.DepthAt(x / 16f, y / 16f) is { } worn && Math.Min(worn * 0.5, 0.22) > Noise.At(x / 7.0, y / 1.6, seed))
            floor = floor.Step(1);
        // The wall behind and the one towards the light throw some shade.
        return !inside.Has(x, y - SHADE) || !inside.Has(x - SHADE, y) || !inside.Has(x + 1, y) ? floor.Step(-1) : floor;
    }

    private Ink WallAt(Field inside, int x, int y, int up)
    {
        if (up <= SKIRTING)
            return new(Frame, up switch { 1 => 0, SKIRTING => 3, _ => 2 });
        var wall = (ChamberAt(x, y + up + 1).Wall ?? Wall)(x, up);
        int left = Up(inside, x - 1, y), right = Up(inside, x + 1, y);
        if ((left == 0 || right == 0) && up > SKIRTING + 2)
            return new(Frame, left == 0 ? 4 : 1);
        var isInACorner = Up(inside, x - SHADE, y) > High + SHADE * 2 || right > High + SHADE;
        return wall.Step(up == High ? -2 : up > High - UNDER_THE_CEILING || isInACorner ? -1 : 0);
    }

    private Ink Top(int away) => new(Frame, away switch
    {
        1 or THICK => 0,
        2 => 4,
        3 => 3,
        THICK - 1 => 1,
        _ => 2,
    });

    private (Region Where, Func<int, int, Ink>? Floor, Func<int, int, Ink>? Wall) ChamberAt(int x, int y)
    {
        foreach (var chamber in Chambers)
            if (chamber.Where.DepthAt((x + 0.5f) / Landscape.TILE, (y + 0.5f) / Landscape.TILE) > 0)
                return chamber;
        return default;
    }

    /// <summary>How far below this place the floor begins, if it does; 0 on the floor.</summary>
    private int Up(Field inside, int x, int y) => inside.Has(x, y) ? 0 : inside.RowsTo(x, y, 1, High + 3 * SHADE);

    private static bool Clear(Field inside, int x, int y, int by) =>
        inside.Has(x - by, y - by) && inside.Has(x + by, y - by) && inside.Has(x - by, y + by) && inside.Has(x + by, y + by);

    /// <summary>How many pixels each is from floor or wall, counted so that corners come out square.</summary>
    private int[,] Away(Field inside)
    {
        var away = new int[inside.Width, inside.Height];
        for (var y = 0; y < inside.Height; y++)
            for (var x = 0; x < inside.Width; x++)
                away[x, y] = Up(inside, x, y) <= High ? 0 : Nearest(x, y, -1);
        for (var y = inside.Height - 1; y >= 0; y--)
            for (var x = inside.Width - 1; x >= 0; x--)
                away[x, y] = Math.Min(away[x, y], Nearest(x, y, 1));
        return away;

        int Nearest(int x, int y, int way) => 1 + Math.Min(Math.Min(At(x + way, y), At(x, y + way)), Math.Min(At(x - 1, y + way), At(x + 1, y + way)));

        int At(int x, int y) => (uint)x < (uint)inside.Width && (uint)y < (uint)inside.Height ? away[x, y] : THICK;
    }
}

/// <summary>Nothing at all. Rooms and caves lie in it.</summary>
internal sealed class Nothing : Ground
{
    public override Terrain? Terrain => Maps.Terrain.Solid;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Fill("night0");
}
