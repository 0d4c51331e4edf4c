using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A roof that airmail lands on: three tiles side by side, for the circle, for Duvo and for whoever lives there.</summary>
/// <param name="Ground">The circle from which one gets to it: so far off that, over either of them, only that one lights up.</param>
/// <param name="Resident">None: a letterbox.</param>
internal sealed record Rooftop(int Map, (int X, int Y) Ground, int X, int Y, Figure? Resident)
{
    /// <summary>So many rows below the roof the foot of any house lies.</summary>
    private const int HEIGHT = 8;

    /// <summary>On a slope there has to be something to stand on.</summary>
    public bool HasPlanks { get; init; }

    /// <summary>The prop that the resident looks like once the parcel has come.</summary>
    public string? Afterwards { get; init; }

    public void Paint(Landscape land)
    {
        if (HasPlanks)
            OnTop(land, Planks(), X);
        if (Resident == null)
            OnTop(land, Stock.Find("letterbox"), X + 2);
        land.Uncover(X - 1, Y - 1, 4, 2);
        for (var x = X; x <= X + 3; x++)
            for (var y = Y - 1; y <= Y + 1; y++)
                land.Ways.Block(x, y);
        land.Ways.Open(X + 1, Y);
        land.Ways.Close(X, Y, Direction.Left);
        land.Ways[X, Y] = land.Ways[Ground.X, Ground.Y] = Terrain.FlyingCircle;
    }

    private static Thing Planks()
    {
        var boards = Floors.Boards(Material.Earth, 5);
        var planks = new Canvas(54, 26).Map(1, 1, 52, 17, (x, y, _) => boards(x, y)).Rect(1, 18, 52, 2, "earth3")
            .Rect(4, 20, 3, 5, "earth2").Rect(47, 20, 3, 5, "earth2").Outline();
        return new(planks) { Plan = ["###"], Foot = (3, 18) };
    }

    /// <summary>It is put down before the house and lifted, so that it is painted after it.</summary>
    private void OnTop(Landscape land, Thing thing, int x) =>
        land.Put(thing with { Plan = Thing.Solid(thing.Plan[0].Length, HEIGHT + 2) }, x, Y + HEIGHT, lift: HEIGHT * Landscape.TILE);
}
