/*
 * Draws the lights of the mere and tells the maps how to show them. Fill puts the flickering ones
 * on two character sheets, one with their glow and one without, and Burns gives an event its look
 * from the sheet by the light's number. GreatLamp and Road are whole pictures instead, drawn in
 * the pixels of the map they belong to.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>The lights of the last night. Those on the posts flicker in three steps.</summary>
internal static class Lanterns
{
    /// <summary>
    /// Positions in LIGHTS, which Fill draws in that order, so both have to change together.
    /// </summary>
    public const int LANTERN = 0, ROUND_THE_HOLDER = 1;
    public const string GREAT_LAMP = "Great Lamp", ROAD = "Lantern Road";

    /// <summary>The number under which either of the two is shown. The maps next door take it away.</summary>
    public const int PICTURE = 70;

    private const string SHEET = "QMVExtras";
    private const int WIDE = Person.WIDTH, HIGH = Person.HEIGHT;

    /// <summary>
    /// Over three steps, step % 2 gives 0, 1, 0: the lantern's halo swells from 11 to 12 and back,
    /// and the strongest alpha of the bare glow goes from 60 to 75 and back.
    /// </summary>
    private static readonly Func<int, Canvas>[] LIGHTS =
    [
        step => Halo(12, 12, 11 + step % 2, 11 + step % 2)
            .Draw(Stamp.Draw("k=gold3 a=gold6 b=gold5 w=bone6", "..kk..\n.kkkk.\nkbaabk\nkawwak\nkawwak\nkbaabk\n.kkkk."), 9, 8),
        step => Halo(12, 19, 12, 13).Map((_, _, ink) => ink.WithAlpha(ink.Alpha * (4 + step % 2) / 10)),
    ];

    public static void Fill(AssetFolder assets)
    {
        // One picture for each step, repeated for the four facings, so the light looks alike
        // whichever way it faces.
        var lights = PeopleRoom.Sheet([.. LIGHTS.Select(light =>
            Canvas.Sheet(Person.STEPS, [.. Enumerable.Range(0, 4 * Person.STEPS).Select(cell => light(cell % Person.STEPS))]))]);
        assets.Picture($"CharSet/{SHEET}-light", lights);
        // Map changes the canvas it is called on, so the sheet with the glow has to be handed over
        // first.
        assets.Picture($"CharSet/{SHEET}", lights.Map((_, _, ink) => ink.IsSolid ? ink : Ink.None));
    }

    /// <summary>As wide as the isle: the pane under the feather, and a beam to either side.</summary>
    public static Canvas GreatLamp()
    {
        const int X = 376, Y = 106;
        return new Canvas(Isle.COLUMNS * Landscape.TILE, 2 * Y).Map((x, y, _) =>
        {
            // grain is 0 or 1 in a chequer and roughens the edges of the bands. off measures the
            // beam, whose half-height grows from 7 pixels at the lamp to 20 at 100 pixels aside:
            // there, an even spot 10 below the middle gives 0.5 and so alpha 84.
            double grain = (x + y) % 2, away = double.Hypot(x - X, y - Y) + grain * 2, off = (Math.Abs(y - Y) + grain) / (7 + Math.Abs(x - X) * 0.13);
            return new Ink(Material.Gold, 5).WithAlpha(Math.Max(away < 22 ? 150 : away < 34 ? 90 : away < 50 ? 44 : 0, off < 0.55 ? 84 : off < 1 ? 44 : 0));
        }).Rect(X - 10, Y - 8, 20, 16, "gold5").Oval(X, Y, 8, 7, "gold6").Oval(X, Y, 4, 5, "bone6");
    }

    /// <summary>Strings of little lights from post to post, and their glow on the boards.</summary>
    public static Canvas Road()
    {
        const int TILE = Landscape.TILE;
        Material[] colours = [Material.Gold, Material.Rose, Material.Gold, Material.Sky, Material.Gold, Material.Leaf];
        var boards = Shape.Line("240,340 240,400 240,458 272,496 352,496 512,496 660,496");
        var road = new Canvas(45 * TILE, 36 * TILE);
        road.Map(180, 280, 540, 280, (x, y, _) => (Shape.Distance(new(x, y), boards) + (x + y) % 2 * 3) switch
        {
            < 17 => new Ink(Material.Gold, 5).WithAlpha(96),
            < 34 => new Ink(Material.Rust, 4).WithAlpha(90),
            < 48 => new Ink(Material.Rust, 4).WithAlpha(44),
            _ => Ink.None,
        });
        // Only posts three tiles to the right or below count, so a string between two posts is
        // hung once and not again from the other end.
        foreach (var from in Posts.ALL)
            foreach (var to in Posts.ALL.Where(to => (to.X - from.X, to.Y - from.Y) is (3, 0) or (0, 3)))
                for (var along = 0; along <= 3 * TILE; along++)
                {
                    var sag = (int)Math.Round(Math.Sin(along * Math.PI / (3 * TILE)) * 5);
                    var (x, y) = to.Y == from.Y ? (along, sag) : (-sag, along);
                    (x, y) = (x + from.X * TILE + 6, y + from.Y * TILE - 15);
                    // Leaves inked pixels alone, or the string would cut through the glow of the
                    // bulb just hung.
                    if (!road.Has(x, y))
                        road[x, y] = "night1";
                    if (along % 8 == 4 && colours[along / 8] is var colour)
                        road.Oval(x + 0.5, y + 2.5, 4, 4, new Ink(colour, 5).WithAlpha(110)).Rect(x - 1, y + 1, 3, 3, new(colour, 5)).Row(x, y + 2, 1, "bone6");
                }
        return road;
    }

    public static Someone Burns(this Someone one, int light) => one
        .Looks(SHEET, light, Direction.Down, 1, GameEventAnimationType.DirectionFixedAnimated).Starts(Trigger.None, EventLayer.AboveCharacters);

    private static Canvas Halo(int x, int y, double wide, double high) => new Canvas(WIDE, HIGH).Map((i, j, _) =>
        (double.Hypot((i + 0.5 - x) / wide, (j + 0.5 - y) / high) + (i + j) % 2 * 0.08) switch
        {
            < 0.45 => new Ink(Material.Gold, 5).WithAlpha(150),
            < 0.72 => new Ink(Material.Gold, 5).WithAlpha(96),
            < 1 => new Ink(Material.Gold, 4).WithAlpha(56),
            _ => Ink.None,
        });
}
