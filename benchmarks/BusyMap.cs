using System.Diagnostics;
using SkiaSharp;

namespace Quillmere.Benchmarks;

/// <summary>A large map full of people, many of whom run scripts of their own, beside the mere drawing of its picture.</summary>
internal static class BusyMap
{
    private const int ID = 9900, SIZE = 100, SCRIPTS = 40;
    private const int CROWD = 150, TEN_CROWDS = 1500;
    private const int ROUNDS = 40, FRAMES = 15;
    private const double MOST_FOR_PLAYING = 2, MOST_FOR_TEN_CROWDS = 10;

    /// <returns>True when it keeps its promises.</returns>
    internal static bool Run()
    {
        var (crowd, picture) = Play(CROWD, SCRIPTS);
        var (tenCrowds, _) = Play(TEN_CROWDS, 10 * SCRIPTS);
        bool kept = crowd + picture <= MOST_FOR_PLAYING * picture && tenCrowds <= MOST_FOR_TEN_CROWDS * crowd;
        Console.WriteLine($"""
            A map of {SIZE} x {SIZE} tiles with {CROWD} people, {SCRIPTS} of them with scripts of their own:
              its picture {picture:0.00} ms, its update {crowd:0.00} ms:
                together {(crowd + picture) / picture:0.00} times the picture, at most {MOST_FOR_PLAYING}
              ten times the people: the update takes {tenCrowds:0.00} ms,
                {tenCrowds / crowd:0.0} times as long, at most {MOST_FOR_TEN_CROWDS}{(kept ? "" : "  TOO MUCH")}
            """);
        return kept;
    }

    private static (double Update, double Picture) Play(int people, int scripts)
    {
        string folder = Directory.CreateTempSubdirectory("quillmere-benchmark-").FullName;
        try
        {
            Write(folder, people, scripts);
            Startup.StartOver();
            Files.PersistentFolder = folder;
            Display.Window = new MemoryWindow();
            Startup.SetStage(Path.Combine(AppContext.BaseDirectory, "assets"), folder);
            for (int i = 0; i < 120; i++)
                Host.Frame(1 / 60.0);
            return (Best(static () => Host.Frame(1 / 60.0)), Best(Draw()));
        }
        finally
        {
            World.Quit();
            Startup.StartOver();
            Directory.Delete(folder, recursive: true);
        }
    }

    private static Action Draw()
    {
        var surface = SKSurface.Create(new SKImageInfo(Display.Width, Display.Height));
        return () => Camera.Main!.Draw(surface.Canvas);
    }

    // The quickest of many rounds: a busy machine only ever adds to the time.
    private static double Best(Action frame)
    {
        double best = double.MaxValue;
        for (int round = 0; round < ROUNDS; round++)
        {
            long start = Stopwatch.GetTimestamp();
            for (int i = 0; i < FRAMES; i++)
                frame();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds / FRAMES);
        }
        return best;
    }

    private static void Write(string folder, int people, int scripts)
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
        Put("Maps/Map9900", Json.Write(map));
        Put("chipsets", Json.Write(new ChipsetsContainer { Data = [chipset] }));
        Put("mapSettings", Json.Write(new MapSettingsContainer { Data = [new MapSettings { Id = ID }] }));
        Put("gameConfiguration", Json.Write(new GameConfigurationContainer
        {
            Data = [new GameConfiguration { SkipTitleScreen = true, StartMapId = ID, StartMapTileX = SIZE / 2, StartMapTileY = SIZE / 2 }],
        }));
        string tiles = Path.Combine(folder, "Sprites", "MapTiles", "Map" + ID);
        Directory.CreateDirectory(Path.GetDirectoryName(tiles)!);
        File.WriteAllText(tiles + ".json",
            Json.Write(new MapTiles { Layers = [new TileLayer { Tiles = [.. Enumerable.Range(0, SIZE * SIZE).Select(static i => i % 7)] }] }));
        using var sheet = new Texture("Tiles", SKImage.Create(new SKImageInfo(512, 16)));
        File.WriteAllBytes(tiles + ".png", sheet.ToPng());

        void Put(string name, string text)
        {
            string path = Path.Combine(folder, "Data", name + ".json");
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, text);
        }
    }

    /// <summary>Everyone strolls about; some count something besides, over and over.</summary>
    private static Event Person(int id, bool hasScript) => new()
    {
        Id = id,
        TileX = id * 37 % SIZE,
        TileY = id * 53 % SIZE,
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
