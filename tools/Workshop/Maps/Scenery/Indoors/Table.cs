using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The sides of a table.</summary>
[Flags]
internal enum Sides { None, North = 1, South = 2, West = 4, East = 8, Long = North | South, Ends = West | East, All = Long | Ends }

/// <summary>A table of any size, with a seat at every tile of the sides that have any. Seats take the tiles round it.</summary>
/// <param name="Tiles">How long it is.</param>
/// <param name="Wares">What stands along its middle.</param>
internal sealed record Table(int Tiles, string Wares = "") : IArrangement
{
    private const int TILE = Landscape.TILE, LEGS = 9;

    public int Deep { get; init; } = 1;
    public Material Wood { get; init; } = Material.Leather;
    public Material? Cloth { get; init; }

    /// <summary>A strip of cloth along its middle.</summary>
    public Material? Runner { get; init; }

    public Sides Seats { get; init; }

    /// <summary>Chairs with cushions of this colour; without it, stools.</summary>
    public Material? Cushions { get; init; } = Material.Blood;

    /// <summary>What is laid for each place at the long sides: "plate glass".</summary>
    public string Laid { get; init; } = "";

    public void Arrange(Landscape land, double x, double y)
    {
        land.Put(Alone(), x, y);
        for (var i = 0; i < Tiles; i++)
        {
            Seat(Sides.North, Direction.Down, x + i, y - Deep + 0.1);
            Seat(Sides.South, Direction.Up, x + i, y + 0.7);
        }
        for (var j = 0; j < Deep; j++)
        {
            Seat(Sides.West, Direction.Right, x - 0.85, y - j - 0.15);
            Seat(Sides.East, Direction.Left, x + Tiles - 0.15, y - j - 0.15);
        }

        void Seat(Sides side, Direction facing, double atX, double atY)
        {
            if (Seats.HasFlag(side))
                land.Put(Cushions is { } cushion ? Seating.Chair(facing, Wood, cushion) : Seating.Stool(Wood), atX, atY);
        }
    }

    public Thing Alone()
    {
        var table = new Joinery(Tiles, Deep * TILE - 3, LEGS, Wood).Lid();
        var picture = table.Picture.Row(1, table.Front, table.Wide, table.Wood(2)).Rect(2, table.Front + 1, table.Wide - 2, 2, table.Wood(1));
        var bays = Math.Max(1, Tiles / 3);
        for (var leg = 0; leg <= bays; leg++)
        {
            var x = 2 + leg * (table.Wide - 5) / bays;
            picture.Rect(x, table.Front + 2, 3, LEGS - 2, table.Wood(2)).Column(x, table.Front + 2, LEGS - 2, table.Wood(3));
        }
        if (Cloth is { } cloth)
            picture.Map(1, table.Top, table.Wide, table.Front - table.Top + 6, (x, y, old) => Draped(cloth, x, y - table.Front, old));
        var middle = (table.Top + table.Front) / 2;
        if (Runner is { } runner)
            picture.Rect(1, middle - 3, table.Wide, 6, new(runner, 3)).Row(1, middle - 3, table.Wide, "gold4").Row(1, middle + 2, table.Wide, "gold4");
        var places = string.Join(' ', Enumerable.Repeat(Laid, Tiles));
        var thing = table.Stand(deep: Deep);
        if (Deep > 1 || !Seats.HasFlag(Sides.South))
            picture.Set(places, 1, table.Wide, table.Top + 7);
        picture.Set(Wares, 1, table.Wide, middle + 3);
        if (Deep > 1 || Seats.HasFlag(Sides.South))
            picture.Set(places, 1, table.Wide, table.Front);
        return thing with { Flame = Maps.Wares.Flame(Wares) * (1 + Tiles / 12.0) };
    }

    private static Ink Draped(Material cloth, int x, int down, Ink old)
    {
        var light = cloth == Material.Bone ? 6 : 4;
        return down < 0 ? new(cloth, light) : down == 5 && x % 6 is 0 or 5 ? old : new(cloth, light - (x % 6 == 5 && down > 1 ? 2 : 1));
    }
}
