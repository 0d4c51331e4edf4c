using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>The lights of the last night. Those on the posts flicker in three steps.</summary>
internal static class Lanterns
{
    public const int LANTERN = 0, ROUND_THE_HOLDER = 1;
    public const string GREAT_LAMP = "Great Lamp";

    private const string SHEET = "QMVExtras";
    private const int WIDE = Person.WIDTH, HIGH = Person.HEIGHT;

    private static readonly Func<int, Canvas>[] LIGHTS =
    [
        step => Halo(12, 12, 11 + step % 2, 11 + step % 2)
            .Draw(Stamp.Draw("k=gold3 a=gold6 b=gold5 w=bone6", "..kk..\n.kkkk.\nkbaabk\nkawwak\nkawwak\nkbaabk\n.kkkk."), 9, 8),
        step => Halo(12, 19, 12, 13).Map((_, _, ink) => ink.WithAlpha(ink.Alpha * (4 + step % 2) / 10)),
    ];

    public static void Fill(AssetFolder assets)
    {
        var lights = PeopleRoom.Sheet([.. LIGHTS.Select(light =>
            Canvas.Sheet(Person.STEPS, [.. Enumerable.Range(0, 4 * Person.STEPS).Select(cell => light(cell % Person.STEPS))]))]);
        assets.Picture($"CharSet/{SHEET}-light", lights);
        assets.Picture($"CharSet/{SHEET}", lights.Map((_, _, ink) => ink.IsSolid ? ink : Ink.None));
    }

    /// <summary>As wide as the isle: the pane under the feather, and a beam to either side.</summary>
    public static Canvas GreatLamp()
    {
        const int X = 376, Y = 106;
        return new Canvas(Isle.COLUMNS * Landscape.TILE, 2 * Y).Map((x, y, _) =>
        {
            double grain = (x + y) % 2, away = double.Hypot(x - X, y - Y) + grain * 2, off = (Math.Abs(y - Y) + grain) / (7 + Math.Abs(x - X) * 0.13);
            return new Ink(Material.Gold, 5).WithAlpha(Math.Max(away < 22 ? 150 : away < 34 ? 90 : away < 50 ? 44 : 0, off < 0.55 ? 84 : off < 1 ? 44 : 0));
        }).Rect(X - 10, Y - 8, 20, 16, "gold5").Oval(X, Y, 8, 7, "gold6").Oval(X, Y, 4, 5, "bone6");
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
