using Quillmere.Workshop.Kit;
using Quillmere.Workshop.WorldMap;

namespace Quillmere.Workshop.Maps;

/// <summary>One map as its designer writes it: how it looks, and what happens there.</summary>
internal abstract partial class MapPage(int id, int columns, int rows, Area? area = null) : Play
{
    /// <summary>Updates between two pictures of moving water, and of fires and wheels.</summary>
    private const int WATER_PACE = 18, FIRE_PACE = 8;

    public int Id => id;
    public string Name => Area.Name;
    public Area Area { get; } = area ?? Atlas.Find(id);

    /// <summary>The picture of its lamps.</summary>
    public string EveningLights => $"Lights {id}";

    public bool HasLamps { get; set; }

    /// <summary>The picture of what they light.</summary>
    public string LitGround => $"Lamplight {id}";

    /// <summary>What else the evening changes under the sky: no more shadows on the ground, and lanterns set down on stumps.</summary>
    public (string Below, string Above) NightPictures => ($"Night {id}", $"Night {id} above");

    /// <summary>Which of the two there are.</summary>
    public (bool Below, bool Above) ChangesAtNight { get; set; }

    /// <summary>Further pictures of light, as large as that of the lamps.</summary>
    public virtual IEnumerable<(string Name, Canvas Picture)> MoreLights(Evening evening) => [];

    /// <summary>Inside a letter it is always the hour at which it was written.</summary>
    protected virtual bool SeesTheNight => Area.Kind != MapType.None;

    /// <summary>A room that the sun looks into, until it sets, and one that has at least a doorstep.</summary>
    private bool IsSunlit { get; set; }
    private bool ShowsTheHour { get; set; }

    public Landscape Painted(bool isOnlySurveyed = false, bool isNight = false)
    {
        var land = new Landscape(columns, rows, id) { IsOnlySurveyed = isOnlySurveyed, IsNight = isNight, HasLostTheSun = isNight && IsSunlit };
        Paint(land);
        Airmail.RoofOn(id)?.Paint(land);
        if (!isNight)
            (IsSunlit, ShowsTheHour) = (land.IsSunlit, land.ShowsTheHour && !Area.IsOutside && SeesTheNight);
        return land;
    }

    /// <summary>What lies over its tiles later in the day.</summary>
    public virtual IEnumerable<(string Name, Canvas Picture)> LaterPictures(Landscape land)
    {
        if (Area.IsOutside && SeesTheNight)
        {
            var (ground, things) = land.ChangesAfterSunset();
            return [.. new[] { (NightPictures.Below, ground), (NightPictures.Above, things) }.Where(picture => !picture.Item2.IsEmpty)];
        }
        if (!ShowsTheHour)
            return [];
        var (below, above) = Nightfall.Over(land, Painted(isNight: true));
        return [(NightPictures.Below, below), (NightPictures.Above, above)];
    }

    public virtual MapSettings Settings() => new()
    {
        Id = id,
        EditorName = Name,
        AreaName = Name,
        AreaType = Area.Kind,
        ABTileFramerate = WATER_PACE,
        CTileFramerate = FIRE_PACE,
        TintPercentage = 100,
        BattleMapId = Area.Fights,
        IsSnowMap = Area.HasSnow,
        TwitchEnabled = Area.HasPolls,
        BackgroundMusic = new() { name = Area.Tune },
        MapStartX = Area.X + WorldMapRoom.MARK_FALLS_SHORT,
        MapStartY = Area.Y,
        MapEndX = Area.X + WorldMapRoom.MARK_FALLS_SHORT + (int)(Area.IsOutside ? columns * Area.PixelsATile : 0),
        MapEndY = Area.Y + (int)(Area.IsOutside ? rows * Area.PixelsATile : 0),
    };

    private Map Record(Ways ways, Event[] events, int highestNumber)
    {
        var places = Enumerable.Range(0, columns * rows);
        return new()
        {
            Id = id,
            ChipsetId = Area.Chipset,
            Width = columns,
            Height = rows,
            LowerLayerTiles = [.. places.Select(place => ways.LowerTile(place % columns, place / columns))],
            UpperLayerTiles = [.. places.Select(place => ways.UpperTile(place % columns, place / columns))],
            HighestEventId = highestNumber,
            Events = events,
        };
    }

    protected abstract void Paint(Landscape land);
}
