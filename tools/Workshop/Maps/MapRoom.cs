/*
 * Collects the map pages, turns each into files for the game and lets a proofreader judge the
 * result. Fill is the main path: it checks the numbers, writes the pictures shared by all maps,
 * then takes each page through painting, playing and writing, and ends with the common events,
 * chipsets and settings. A page is painted before it is played, because Played takes the
 * landscape, and its HasLamps and ChangesAtNight are set in between. Texts plays the same pages
 * without painting, while Survey and Backdrop only paint. All of them draw on the one list PAGES.
 */
using System.Text;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Paints the maps, writes what happens on them, and gives both to the game.</summary>
public static class MapRoom
{
    /// <summary>Whoever writes a new page of a map has to do nothing else.</summary>
    private static readonly MapPage[] PAGES =
    [
        .. typeof(MapPage).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(MapPage)) && !type.IsAbstract && !type.IsAssignableTo(typeof(Arena)))
            .Select(type => (MapPage)Activator.CreateInstance(type)!).OrderBy(page => page.Id),
        .. Arenas.ALL,
    ];

    /// <summary>
    /// Each row becomes one table through Ways.Table. The numbers may have gaps, as between 14 and
    /// 30, so a row is known by its number and not by its place in the list.
    /// </summary>
    private static readonly (int Id, string Name)[] CHIPSETS =
    [
        (1, "Village and road"), (2, "Indoors"), (3, "Caves"), (4, "Quarry"), (5, "Castle"), (6, "Red forest"), (7, "Manor"), (8, "Plains"), (9, "Harbour"),
        (10, "Snow"), (11, "Holy Land"), (12, "Wax"), (13, "Lake floor"), (14, "Paper"), (30, "Starway and sky"), (31, "Velharth"),
    ];

    /// <summary>Everything that is said on maps, in English and Japanese.</summary>
    public static IReadOnlyDictionary<string, string> Texts(AssetFolder assets)
    {
        // The texts gather in this one object while the scripts are played, so it must be read
        // last. Pages come before the scene book, in the same order as in Fill.
        var speech = new Speech(assets);
        foreach (var page in PAGES)
            page.Played(speech);
        // The result is dropped here: only what the scenes say is wanted.
        SceneBook.Played(speech);
        return speech.Texts;
    }

    /// <param name="name">Or number.</param>
    public static bool Knows(string name) => Find(name) != null;

    /// <summary>
    /// With every page repainted, no lamp or night flag has to be looked up among pictures from an
    /// earlier run.
    /// </summary>
    public static void Fill(AssetFolder assets) => Fill(assets, isRepainted: _ => true);

    /// <summary>Painting takes most of the time: this paints only the maps that are named, and writes the scripts of all.</summary>
    /// <param name="names">Of maps that it <see cref="Knows"/>.</param>
    public static void Fill(AssetFolder assets, IEnumerable<string> names)
    {
        // Find gives null for an unknown name, hence the demand for Knows. It returns the very
        // objects held in PAGES, so Contains recognises them later, and naming a map twice changes
        // nothing.
        MapPage[] wanted = [.. names.Select(name => Find(name)!)];
        Fill(assets, wanted.Contains);
    }

    private static void Fill(AssetFolder assets, Func<MapPage, bool> isRepainted)
    {
        // Before one is written over the other.
        foreach (var pages in PAGES.GroupBy(page => page.Id).Where(pages => pages.Count() > 1))
            throw new InvalidDataException($"{string.Join(" and ", pages.Select(page => page.GetType().Name))} have the same number, {pages.Key}. Give the new one a free number in MapIds.");
        // One speech and one proofreader serve all pages, which is why even a partial run plays
        // every script.
        var speech = new Speech(assets);
        var proof = new Proofreader(assets);
        // The sheet's name depends on the language, so each edition gets its own file.
        foreach (var box in Kinds.OneOfEach<PropBox>())
            Editions.Paint(language => assets.Picture("CharSet/" + ResourceUtility.EditionName(box.Sheet, language), box.Picture()));
        // These names carry no edition: each is drawn once for all languages.
        foreach (var (name, draw) in Overhead.All.Concat(LowLight.Pictures).Concat(EndingPictures.All))
            assets.Picture("Picture/" + name, draw());
        foreach (var page in PAGES)
        {
            // A page that is not repainted still needs a landscape, for its script and for the
            // proofreader, so it is painted as only surveyed.
            var land = isRepainted(page) ? WritePictures(assets, page) : page.Painted(isOnlySurveyed: true);
            // WritePictures would have set these. Without it they are read from the pictures on
            // disk: map 9 has lamps if "Lights 9.png" exists.
            if (!isRepainted(page))
                (page.HasLamps, page.ChangesAtNight) = (HasPicture(page.EveningLights), (HasPicture(page.NightPictures.Below), HasPicture(page.NightPictures.Above)));
            // The map on disk is read here, before the next line writes the new one.
            var map = page.Played(speech, land, assets.ReadMap(page.Id));
            assets.Write(map);
            proof.Add(page, land, map.Events);
        }
        // This and the two containers below hold the whole game's list in one file each, so they
        // are written in full even when one map was named.
        assets.Write(new CommonEventsContainer { Data = SceneBook.Played(speech) });
        assets.Write(new ChipsetsContainer { Data = [.. CHIPSETS.Select(chipset => Ways.Table(chipset.Id, chipset.Name))] });
        assets.Write(new MapSettingsContainer { Data = [.. PAGES.Select(page => page.Settings())] });

        proof.Read();
        foreach (var missing in proof.Missing)
            Console.WriteLine("Still to come: " + missing);
        // Missing things are only printed, but faults end the run with an error. The files are
        // already written by then.
        if (proof.Faults.Count > 0)
            throw new InvalidDataException("The maps have faults:\n" + string.Join('\n', proof.Faults));

        bool HasPicture(string name) => File.Exists(assets.PathOf($"Sprites/Picture/{name}.png"));
    }

    /// <returns>The map as it is painted for English readers. One walks on all editions alike.</returns>
    private static Landscape WritePictures(AssetFolder assets, MapPage page)
    {
        Landscape? first = null;
        Editions.Paint(language =>
        {
            // Must come before LaterPictures: painting by day stores whether the room is sunlit
            // and shows the hour, and LaterPictures reads that.
            var land = page.Painted();
            // Keeps the landscape of the first language painted, which is the one returned.
            first ??= land;
            var (sheet, tiles) = new TileCutter(land).Cut();
            assets.Picture($"MapTiles/{Name($"Map{page.Id}")}", sheet);
            assets.Write($"{Name(MapTiles.PathOf(page.Id))}.json", Encoding.UTF8.GetBytes(Json.WriteShort(tiles) + "\n"));
            (string Name, Canvas Picture)[] laterOnes = [.. page.LaterPictures(land)];
            foreach (var (name, later) in laterOnes)
                assets.Picture($"Picture/{Name(name)}", later);
            // Judged by what was really produced: a picture left out as empty, or a room that does
            // not show the hour, gives false.
            page.ChangesAtNight = (Array.Exists(laterOnes, one => one.Name == page.NightPictures.Below), Array.Exists(laterOnes, one => one.Name == page.NightPictures.Above));
            if (page.Area.IsOutside && land.Evening() is { } evening)
            {
                page.HasLamps = true;
                assets.Picture($"Picture/{Name(page.EveningLights)}", evening.Shining());
                assets.Picture($"Picture/{Name(page.LitGround)}", evening.Ground());
                foreach (var (name, some) in page.MoreLights(evening))
                    assets.Picture($"Picture/{Name(name)}", some);
            }

            string Name(string name) => ResourceUtility.EditionName(name, language);
        });
        return first!;
    }

    /// <summary>A whole map as one picture, to judge it.</summary>
    public static int Survey(ReadOnlySpan<string> args)
    {
        // Takes a name or number, a zoom that must be a whole number, and the path to save to.
        // Anything else prints the usage with all map names and returns 1.
        if (args.Length != 3 || Find(args[0]) is not { } page)
        {
            Console.Error.WriteLine("map NAME zoom out.png. Maps: " + string.Join(", ", PAGES.Select(page => page.Name)));
            return 1;
        }
        var land = page.Painted();
        land.Picture().Save(args[2], int.Parse(args[1]));
        // The pattern matches only if there is at least one place, so a map without any prints
        // nothing.
        if (land.HidingPlaces().Select(place => $"{place.X},{place.Y}").ToArray() is [_, ..] hidden)
            Console.WriteLine($"On {page.Name} one is hidden at {string.Join(' ', hidden)}");
        return 0;
    }

    /// <summary>The backdrop of a fight, to judge those who stand before it.</summary>
    internal static Canvas Backdrop(int arena) => Array.Find(PAGES, page => page.Id == arena)!.Painted().Picture();

    /// <summary>
    /// The name may be in any case, but a number must be written plainly: "9" finds map 9, "09"
    /// does not. The first match in PAGES wins, and null means none.
    /// </summary>
    private static MapPage? Find(string name) =>
        Array.Find(PAGES, page => page.Name.Equals(name, StringComparison.OrdinalIgnoreCase) || page.Id.ToString() == name);
}
