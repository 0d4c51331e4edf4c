using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>The lights of the last night. They stand on a sheet whose glow no hour can darken, and flicker in three steps.</summary>
internal static class Lanterns
{
    public const int LANTERN = 0, ROUND_THE_HOLDER = 1, GREAT_LAMP = 2;

    private const string SHEET = "QMVExtras";
    private const int WIDE = Person.WIDTH, HIGH = Person.HEIGHT;

    private static readonly Func<int, Canvas>[] LIGHTS =
    [
        step => Halo(12, 12, 11 + step % 2, 11 + step % 2)
            .Draw(Stamp.Draw("k=gold3 a=gold6 b=gold5 w=bone6", "..kk..\n.kkkk.\nkbaabk\nkawwak\nkawwak\nkbaabk\n.kkkk."), 9, 8),
        step => Halo(12, 19, 12, 13).Map((_, _, ink) => ink.WithAlpha(ink.Alpha * (4 + step % 2) / 10)),
        step => new Canvas(WIDE, HIGH).Rect(2, 2, 20, 16, "gold5").Oval(12, 10, 8, 7, "gold6").Oval(12, 10, 4 + step % 2, 5, "bone6"),
    ];

    public static void Fill(AssetFolder assets)
    {
        var lights = PeopleRoom.Sheet([.. LIGHTS.Select(light =>
            Canvas.Sheet(Person.STEPS, [.. Enumerable.Range(0, 4 * Person.STEPS).Select(cell => light(cell % Person.STEPS))]))]);
        assets.Picture($"CharSet/{SHEET}-light", lights);
        assets.Picture($"CharSet/{SHEET}", lights.Map((_, _, ink) => ink.IsSolid ? ink : Ink.None));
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
