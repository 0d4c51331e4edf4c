using static Quillmere.MapType;

namespace Quillmere.Workshop.Maps;

/// <summary>What sounds by itself at a place, by day and by night.</summary>
internal sealed record Ambience(string Day, string Night, int Loudness = 100)
{
    public const string RAIN = "ambience_rain";

    private static readonly Ambience
        TOWN = new("ambience_town", "ambience_night"),
        WOODS = new("ambience_forest", "ambience_night"),
        THICKET = Always("ambience_tropicalforest"),
        SHORE = Always("ambience_shore"),
        CAVE = Always("ambience_cave"),
        SNOW = Always("ambience_tundra"),
        SNOWED_IN = Always("ambience_tundra town"),
        BEHIND_WALLS = CAVE with { Loudness = 40 };

    /// <summary>None above the clouds and in the dry mere, where it is the silence that one hears.</summary>
    public static Ambience? Of(Area area) => area switch
    {
        { Name: "Low Shore" or "Pelluna" } => SHORE,
        { Name: "Niro Thicket" } => THICKET,
        // Its first sounds belong to a scene.
        { Name: "Wednesday" } => null,
        { HasSnow: true, IsOutside: false } => BEHIND_WALLS,
        { HasSnow: true } => area.Kind == Town ? SNOWED_IN : SNOW,
        { IsOutside: true, Kind: Town, Chipset: 1 or 5 } => TOWN,
        { IsOutside: true, Chipset: 1 or 6 or 8 } => WOODS,
        { Chipset: 3 or 12 } => CAVE,
        _ => null,
    };

    private static Ambience Always(string name) => new(name, name);
}
