using SkiaSharp;

namespace Quillmere.Benchmarks;

/// <summary>A large map full of people, many of whom run scripts of their own, beside the mere drawing of its picture.</summary>
internal static class BusyMap
{
    private const int ID = 9900, SIZE = 100, SCRIPTS = 40;
    private const int CROWD = 150, TEN_CROWDS = 1500;

    // So many tiles from one person to the next, and no two begin on the same.
    private const int SCATTER = 3137;

    // Of the time for the picture alone. If everybody looked at everybody else, ten crowds would miss it by far.
    private const double MOST = 1.25;

    /// <returns>True when it keeps its promises.</returns>
    internal static bool Run()
    {
        // Whichever came first would be timed before the compiler has done its best.
        Play(TEN_CROWDS, 10 * SCRIPTS);
        var (crowd, picture) = Play(CROWD, SCRIPTS);
        var (tenCrowds, fullPicture) = Play(TEN_CROWDS, 10 * SCRIPTS);
        double share = (crowd + picture) / picture, fullShare = (tenCrowds + fullPicture) / fullPicture;
        bool kept = share <= MOST && fullShare <= MOST;
        Console.WriteLine($"""
            A map of {SIZE} x {SIZE} tiles with {CROWD} people, {SCRIPTS} of them with scripts of their own:
              its picture {picture:0.00} ms, its update {crowd:0.000} ms:
                together {share:0.00} times the picture, at most {MOST}
              ten times the people: its picture {fullPicture:0.00} ms, its update {tenCrowds:0.000} ms:
                together {fullShare:0.00} times the picture, at most {MOST}{(kept ? "" : "  TOO MUCH")}
            """);
        return kept;
    }

    private static (double Update, double Picture) Play(int people, int scripts)
    {
        using var sandbox = new Sandbox();
        Write(sandbox, people, scripts);
        sandbox.Start(new GameConfiguration { SkipTitleScreen = true, StartMapId = ID, StartMapTileX = SIZE / 2, StartMapTileY = SIZE / 2 });
        Sandbox.Frames(120);
        return Sandbox.TimeAFrame();
    }

    private static void Write(Sandbox sandbox, int people, int scripts)
    {
        var map = new Map
        {
            Width = SIZE,
            Height = SIZE,
            LowerLayerTiles = [.. Enumerable.Repeat(GameMap.BLOCK_E, SIZE * SIZE)],
            UpperLayerTiles = [.. Enumerable.Repeat(GameMap.BLOCK_F, SIZE * SIZE)],
            Events = [.. Enumerable.Range(1, people).Select(id => Person(id, id <= scripts))],
        };
        var chipset = new Chipset { Id = 1 };
        chipset.Init();
        sandbox.PutData("Maps/Map9900", Json.Write(map));
        sandbox.PutData("chipsets", Json.Write(new ChipsetsContainer { Data = [chipset] }));
        sandbox.PutData("mapSettings", Json.Write(new MapSettingsContainer { Data = [new MapSettings { Id = ID }] }));
        string tiles = Path.Combine(sandbox.Folder, "Sprites", "MapTiles", "Map" + ID);
        Directory.CreateDirectory(Path.GetDirectoryName(tiles)!);
        File.WriteAllText(tiles + ".json",
            Json.Write(new MapTiles { Layers = [new TileLayer { Tiles = [.. Enumerable.Range(0, SIZE * SIZE).Select(static i => i % 7)] }] }));
        using var sheet = new Texture("Tiles", SKImage.Create(new SKImageInfo(512, 16)));
        File.WriteAllBytes(tiles + ".png", sheet.ToPng());
    }

    /// <summary>Everyone strolls about; some count something besides, over and over.</summary>
    private static Event Person(int id, bool hasScript) => new()
    {
        Id = id,
        TileX = id * SCATTER % SIZE,
        TileY = id * SCATTER / SIZE % SIZE,
        EventPages =
        [
            new EventPage
            {
                SpriteName = "Villagers1",
                SpriteIndex = id % 8,
                MoveType = MoveType.Random,
                EventLayer = EventLayer.SameAsCharacters,
                Trigger = hasScript ? Trigger.ParallelProcess : Trigger.ActionButton,
                EventCommands =
                [
                    new() { CommandCode = (int)EventCode.ControlVariables, CommandParameters = [0, 9000 + id % 900, 0, 1, 0, 1, 0] },
                    new() { CommandCode = (int)EventCode.Wait, CommandParameters = [0] },
                ],
            },
        ],
    };
}
