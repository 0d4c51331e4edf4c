namespace Quillmere.Workshop.Maps;

/// <summary>One map as its designer writes it: how it looks, and what happens there.</summary>
internal abstract partial class MapPage(int id, string name, int columns, int rows) : Play
{
    /// <summary>Updates between two pictures of moving water, and of fires and wheels.</summary>
    private const int WATER_PACE = 18, FIRE_PACE = 8;

    public int Id => id;
    public string Name => name;
    public int Columns => columns;
    public int Rows => rows;

    /// <summary>The family of places it belongs to: 1 village and road, 2 indoors, 3 caves … All are walked on alike.</summary>
    public int Chipset { get; init; } = 1;

    public MapType Kind { get; init; } = MapType.Town;

    /// <summary>What is played here; without a name the music of the last map goes on.</summary>
    public string Tune { get; init; } = "";

    /// <summary>The map on which fights that begin here take place.</summary>
    public int BattleMap { get; init; } = 150;

    /// <summary>Snow lies on this part of the world's picture.</summary>
    public bool HasSnow { get; init; }

    /// <summary>The audience may send visitors.</summary>
    public bool HasPolls { get; init; }

    public Landscape Painted()
    {
        var land = new Landscape(columns, rows, id);
        Paint(land);
        return land;
    }

    public MapSettings Settings() => new()
    {
        Id = id,
        EditorName = name,
        AreaName = name,
        AreaType = Kind,
        ABTileFramerate = WATER_PACE,
        CTileFramerate = FIRE_PACE,
        TintPercentage = 100,
        BattleMapId = BattleMap,
        IsSnowMap = HasSnow,
        TwitchEnabled = HasPolls,
        BackgroundMusic = new() { name = Tune },
    };

    public Map Record(Ways ways, Event[] events)
    {
        var places = Enumerable.Range(0, columns * rows);
        return new()
        {
            Id = id,
            ChipsetId = Chipset,
            Width = columns,
            Height = rows,
            LowerLayerTiles = [.. places.Select(place => ways.LowerTile(place % columns, place / columns))],
            UpperLayerTiles = [.. places.Select(place => ways.UpperTile(place % columns, place / columns))],
            Events = events,
        };
    }

    protected abstract void Paint(Landscape land);
}
