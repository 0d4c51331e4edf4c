/*
 * Paints, for each light that can be let out of a jar, two layers the size of the Cloud Store: a
 * coloured beam and a darkness with the beam cut out of it. Both come from Layer, which grades
 * each pixel from 0 to 4 and lets the caller turn the grade into ink, so beam and gap always
 * match.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A light kept in a jar. Let out, it goes slantwise through the dark of the Cloud Store and comes down in one place.</summary>
internal sealed record LowLight(string Name, Material Hue, Bottled Looks, (int X, int Y) Jar, (int X, int Y) Falls, string Label, string Japanese)
{
    public static readonly LowLight[] ALL =
    [
        new("Dawn", Material.Rose, Bottled.Sunset, (11, 17), (4, 21), "\"Dawn. Never used.\"", "「夜明け。未使用」"),
        new("Moonrise", Material.Sky, Bottled.Fog, (15, 21), (21, 15), "\"Moonrise, through mist.\"", "「月の出。もや入り」"),
        new("Winter Sun", Material.Gold, Bottled.Snow, (15, 12), (7, 10), "\"Winter sun. Ten minutes of it.\"", "「冬の日ざし。十分ぶん」"),
    ];

    public static IEnumerable<(string Name, Func<Canvas> Draw)> Pictures =>
        ALL.SelectMany(light => new (string, Func<Canvas>)[] { (light.LightPicture, light.Beam), (light.ShadowPicture, light.Dark) });

    public string LightPicture => $"{Name} Light";

    public string ShadowPicture => $"{Name} Shadow";

    /// <summary>
    /// Grade 4 gives an alpha of 96, so the floor still shows through.
    /// </summary>
    private Canvas Beam() => Layer(brightness => brightness == 0 ? Ink.None : new Ink(Hue, 6).WithAlpha(brightness * 24));

    /// <summary>
    /// Alpha 200, 140 and 80 for grades 0 to 2, and nothing from 3 up.
    /// </summary>
    private Canvas Dark() => Layer(brightness => brightness >= 3 ? Ink.None : new Ink(Material.Night, 0).WithAlpha(200 - brightness * 60));

    /// <param name="ink">For a brightness from 0 to 4.</param>
    private Canvas Layer(Func<int, Ink> ink)
    {
        // The beam starts 8 pixels above the middle of the jar's tile. Jar and Falls must differ,
        // since their distance divides below.
        Vector2 from = Middle(Jar) - new Vector2(0, 8), to = Middle(Falls);
        return new Canvas(CloudStore.COLUMNS * Landscape.TILE, CloudStore.ROWS * Landscape.TILE).Map((x, y, _) =>
        {
            // A chequer of 0 and 1.5 that roughens the borders between grades.
            var (at, grain) = (new Vector2(x, y), (x + y) % 2 * 1.5f);
            var along = Math.Clamp(Vector2.Dot(at - from, to - from) / (to - from).LengthSquared(), 0, 1);
            // Distance from the beam's axis, less up to 9 on the way, so the bright core widens
            // from 4 pixels at the jar to 13 where it lands.
            var beside = Vector2.Distance(at, Vector2.Lerp(from, to, along)) + grain - along * 9;
            // Height counts 1.4 times, which flattens the patch of light into an oval.
            var patch = ((at - to) * new Vector2(1, 1.4f)).Length() + grain;
            return ink(patch < 12 ? 4 : patch < 24 ? 3 : beside < 4 ? 2 : beside < 10 || patch < 34 ? 1 : 0);
        });

        static Vector2 Middle((int X, int Y) tile) => new Vector2(tile.X + 0.5f, tile.Y + 0.5f) * Landscape.TILE;
    }
}
