/*
 * Finds the maps with the most events, plays each on a rainy night and judges the one whose update
 * is dearest beside its picture. Busiest and Play each use a sandbox of their own, one after the
 * other, so no map inherits the state of the last.
 */
namespace Quillmere.Benchmarks;

/// <summary>The game's own maps with the most going on, at eleven at night, when it rains and all lamps are lit.</summary>
internal static class RainyNight
{
    private const int CLOCK = 10, ELEVEN = 23, HAS_RAINED = 404, LATE_PARTY = 9, AMBREN = 9;
    private const int MAPS = 6;
    private const double MOST_FOR_PLAYING = 1.2;

    /// <returns>True when it keeps its promise.</returns>
    internal static bool Run()
    {
        // The highest ratio decides, not the longest update: 1 ms beside a picture of 4 outweighs
        // 2 ms beside one of 10.
        var (name, events, update, picture) = Busiest().Select(Play).MaxBy(static map => map.Update / map.Picture);
        bool kept = update + picture <= MOST_FOR_PLAYING * picture;
        Console.WriteLine($"""
            Of the {MAPS} maps with the most events, on a rainy night, {name} with its {events} is the dearest:
              its picture {picture:0.00} ms, its update {update:0.000} ms:
                together {(update + picture) / picture:0.00} times the picture, at most {MOST_FOR_PLAYING}{(kept ? "" : "  TOO MUCH")}
            """);
        return kept;
    }

    private static (int Id, Map Map)[] Busiest()
    {
        using var sandbox = new Sandbox();
        // The game has to be started before its database can be read.
        sandbox.Start(new GameConfiguration());
        Sandbox.Frames(1);
        return [.. Database.MapSettings.Select(static settings => (settings.Id, Map: PlayerSettings.LoadMap(settings.Id)!))
            .OrderByDescending(static row => row.Map.Events.Length).Take(MAPS)];
    }

    private static (string Name, int Events, double Update, double Picture) Play((int Id, Map Map) place)
    {
        using var sandbox = new Sandbox();
        sandbox.Start(new GameConfiguration { SkipTitleScreen = true, StartMapId = AMBREN, PlayerPresetsId = LATE_PARTY });
        Sandbox.Frames(60);
        // Hour and rain are set before the map is entered, so it begins with them.
        MainData.SetVariable(CLOCK, ELEVEN);
        MainData.SetSwitch(HAS_RAINED, true);
        GameScene.ReplaceAllScenes(PlayerSettings.EnterMap(place.Map, place.Map.Width / 2, place.Map.Height / 2), skipTransition: true);
        // Five seconds of play let the map settle before it is timed.
        Sandbox.Frames(300);
        var (update, picture) = Sandbox.TimeAFrame();
        return (GameMap.Instance!.MapSettings!.EditorName, place.Map.Events.Length, update, picture);
    }
}
