/*
 * Times the two frames that an autosave is spread over, using a large made-up save and a crowded
 * map. Run builds the save, points IOWrapper at a new temporary folder and fills the map before it
 * times anything, because writing needs the folder and the picture needs the map. Photograph is
 * timed alone, and the text it gave once beforehand is what the local Save writes, so neither time
 * contains the other's work. The folder and the World are cleared even when a measurement throws.
 */
using SkiaSharp;

namespace Quillmere.Benchmarks;

/// <summary>An autosave happens between two steps of the player and must not be felt.</summary>
internal static class SavingOnTheMap
{
    private const string NAME = "Autosave - benchmark";

    public static void Run()
    {
        Console.WriteLine($"One frame lasts {Measure.FRAME:0.0} ms. The median and the slowest of {Measure.RUNS} runs:");
        var game = LateGame();
        var saves = new DataFileReader();
        string folder = Directory.CreateTempSubdirectory("quillmere-benchmark-").FullName;
        IOWrapper.Init(new IOHandler(folder));
        try
        {
            var camera = FullMap();
            string picture = Photograph(camera);
            Measure.Time("Autosave late in the game, first frame: the picture", () => Photograph(camera));
            Measure.Time("Autosave late in the game, second frame: the files", () => Save(picture));
            // Reads the file that the timed saves left, so it must come before the folder is
            // deleted. The division is one of whole numbers: 2047 bytes are told as 1 KB.
            Console.WriteLine($"  The save has {new FileInfo(Path.Combine(folder, NAME + ".json")).Length / 1024} KB.");
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
            World.Clear();
        }

        void Save(string picture)
        {
            game.MetaData.Screenshot = picture;
            saves.WriteSaveFile(NAME, game);
        }
    }

    /// <summary>
    /// Drawing, PNG and Base64 all count towards the measured time. Base64 makes four letters of
    /// three bytes, so the text in the save is a third longer than the PNG.
    /// </summary>
    private static string Photograph(Camera camera)
    {
        using var picture = camera.Miniature(213, 120);
        return Convert.ToBase64String(picture.ToPng());
    }

    /// <summary>A busy town after forty hours: every switch and variable, a full bag, many shops visited.</summary>
    private static SaveFile LateGame() => new()
    {
        System = { Switches = new bool[4997], Variables = Numbers(1000) },
        MapEvents = Many(150, i => new EventSaveData { Id = i, SpriteName = "Townspeople 2", MoveRoute = { MoveCommands = Many(4, _ => new MoveCommand()) } }),
        RunningEvents = Many(2, _ => new RunningEventSaveData
        {
            Commands = Many(200, i => new EventCommand { CommandCode = i, CommandParameters = Numbers(6), CommandText = "The bridge is out." }),
        }),
        PickedGatheringNodes = Many(300, i => new PickedGatheringNode { MapId = i }),
        CachedVendorInventories = Many(25, i => new CachedVendorInventory { Id = i, Items = Stock(30) }),
        PlayerData =
        {
            Items = Many(250, i => new InventoryItem { ItemId = i, Quantity = 9 }),
            Quests = Many(40, i => new QuestStatus { QuestId = i }),
            DiscoveredItems = Numbers(500),
            PartyMembers = [1, 2, 3, 4],
            PartySaveData = Many(4, i =>
                new GameActorSaveData { ActorId = i, Skills = Many(14, _ => new CharacterSkill()), StatModifiers = Many(2, _ => new StatModifier()) }),
        },
    };

    private static VendorInventoryItem[] Stock(int count) => Many(count, i => new VendorInventoryItem { ItemId = i, Quantity = 3 });

    private static int[] Numbers(int count) => Many(count, i => i * 7);

    /// <summary>
    /// Counts from 1, so Numbers(3) is 7, 14, 21 and ids start at 1. The array is filled at once,
    /// with one call of make per element; a count of 0 gives an empty one.
    /// </summary>
    private static T[] Many<T>(int count, Func<int, T> make) => [.. Enumerable.Range(1, count).Select(make)];

    /// <summary>Three layers of tiles and a hundred figures.</summary>
    private static Camera FullMap()
    {
        var sheet = Grass(480, 256);
        for (int layer = 0; layer < 3; layer++)
        {
            var tiles = new TileMesh("Tiles", null, sheet, Material.Plain) { Order = layer };
            // 405 tiles a layer, in columns -4 to 22 and rows 0 to 14. The sheet is read in
            // squares of 16, 30 to a row: tile 31 lands in column 0, row 1 and is cut from x 16, y
            // 16.
            for (int i = 0; i < 27 * 15; i++)
                tiles.Add(i % 27 - 4, i / 27, i * 16 % 480, i / 30 * 16);
        }
        // Five rows of twenty, three units apart. The cut moves 4 pixels a figure, so the last
        // ends at 396 + 24 = 420, inside the sheet's 480.
        for (int i = 0; i < 100; i++)
            _ = new Sprite("Figure", null, new Cell(sheet, new Rect(i * 4, 0, 24, 32)))
            {
                Position = new System.Numerics.Vector3(i % 20, i / 20 * 3, 0),
                Order = 10,
            };
        return new Camera("Main Camera") { Position = new System.Numerics.Vector3(10, 7.5f, 0) };
    }

    private static Texture Grass(int width, int height)
    {
        using var pixels = new SKBitmap(width, height);
        // Green changes every three pixels among 100, 112, 124, 136 and 148: for i = 3 it is 100 +
        // 7 % 5 * 12 = 124.
        for (int i = 0; i < width * height; i++)
            pixels.SetPixel(i % width, i / width, new SKColor(40, (byte)(100 + i / 3 * 7 % 5 * 12), 60));
        return new Texture("Grass", SKImage.FromBitmap(pixels));
    }
}
