/*
 * Paints frozen ground and snowy roofs pixel by pixel, and lays snow on finished pictures. The
 * Ground classes override Paint to choose an ink for each position from noise and hashes of its
 * coordinates, so patterns run on from pixel to pixel without stored state. SnowRoof has a
 * TileRoof drawn first and then covers it. Snow.On stands apart from the ground: it whitens the
 * upward edges of a Thing or a Canvas.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Deep snow as the wind has left it: long waves, each with a crest and a blue lee.</summary>
internal sealed class Snow : Ground
{
    public static readonly Country COUNTRY = Country.Snowfield with
    {
        Road = new Track("stone5", Going.Setts), Rock = Material.Stone, Bushes = ["drift", "snowy bush", "drift", "snowy rock", "young fir"],
    };

    public override float Rough => 4;

    public override Terrain? Terrain => Maps.Terrain.Plain;

    /// <summary>Where the wind has laid tongues of snow over a road.</summary>
    public static Region Blown { get; } = new(static (x, y) => (float)(Noise.At(x / 3.4, y / 1.3 + x * 0.12, 21) - 0.63) * 4);

    /// <summary>The same thing after a night out: snow on whatever faces the sky.</summary>
    public static Thing On(Thing thing, int deep = 3) => thing with { Picture = On(thing.Picture, deep), AtNight = null, Lamps = [] };

    public static Canvas On(Canvas bare, int deep = 3) => bare.Copy().Map((x, y, ink) =>
    {
        var down = 0;
        // Counts solid pixels from this one straight up: 0 is an empty pixel, 1 a top edge.
        while (down <= deep + 2 && bare[x, y - down].IsSolid)
            down++;
        var cover = deep + (int)(Noise.At(x / 3.0, 0, deep) * 2.4);
        // With deep 3 and noise 0.5, cover is 3 + 1 = 4. The top pixel keeps its ink, so an
        // outline survives; the second and third turn stone6, the fourth stone5, and those below
        // stay bare.
        return down < 2 || down > cover ? ink : down == cover ? "stone5" : "stone6";
    });

    /// <summary>
    /// Offset neighbours make the snow look raised and lit from the upper left: its lower right rim
    /// turns stone5, and ground just beyond goes down a shade, unless it is empty.
    /// </summary>
    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
        inside.Has(x, y) ? inside.Has(x + 1, y + 2) ? Wave(x, y, seed) : "stone5"
        : inside.Has(x - 1, y - 2) && !old.IsNone ? old.Step(-1) : old);

    private static Ink Wave(int x, int y, int seed)
    {
        const double APART = 30;
        var along = (y + x * 0.16 + Noise.At(x / 46.0, y / 70.0, seed) * 52 + Noise.At(x / 13.0, y / 30.0, seed + 1) * 5) / APART;
        var behind = (along - Math.Floor(along)) * APART;
        var lee = (Noise.At(x / 44.0, Math.Floor(along) * 3.7, seed + 2) - 0.42) * 26;
        // lee is how many pixels of shade lie behind a crest. Noise of 0.82 makes it 10.4: blue up
        // to 1.9 pixels behind, solid grey to 6.8, a checkerboard to 10.4, then white. Noise under
        // 0.42 makes it negative, and the wave fades out there.
        return behind < lee * 0.22 - 0.4 ? "water5"
            : behind < lee * 0.65 || behind < lee && (x + y) % 2 == 0 ? "stone5"
            : Noise.Hash(x / 3, y, seed) < 0.006 ? "stone5" : "stone6";
    }
}

/// <summary>A frozen pond, or the floor of a cave: plates with pale cracks between them, and long glints.</summary>
internal sealed class Ice : Ground
{
    public override Terrain? Terrain => Maps.Terrain.Plain;

    public static Ink At(int x, int y)
    {
        // Cracks run where the noise passes through 0.5, which gives thin lines and not specks.
        var crack = Math.Abs(Noise.Rough(x / 46.0, y / 30.0, 12) - 0.5);
        var deep = Noise.At(x / 38.0, y / 24.0, 5) + (x + y) % 2 * 0.03;
        var glints = (x + y) % 23 is 0 or 1 or 4 && Noise.At(x / 12.0, y / 9.0, 7) > 0.7;
        return crack < 0.006 || glints ? "sky5" : deep > 0.62 ? "water4" : "sky4";
    }

    /// <summary>
    /// The order of tests counts: the upper rim, then its shadow on the ice, then a pale margin,
    /// and last the plates, one shade up from At.
    /// </summary>
    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
        !inside.Has(x, y) ? old : !inside.Has(x, y - 2) ? "stone4" : !inside.Has(x - 2, y - 5) ? "water4" : inside[x, y] < 2 ? "sky6" : At(x, y).Step(1));
}

/// <summary>What the cave is cut into: dark, and not quite even.</summary>
internal sealed class Glacier : Ground
{
    public override Terrain? Terrain => Maps.Terrain.Solid;

    public override void Paint(Canvas land, Field inside, int frame, int seed) =>
        land.Map((x, y, _) => Rock.Shade(x / 2, y / 3) switch { >= 5 => "water2", 4 when (x + y) % 2 == 0 => "water2", _ => "water0" });
}

/// <summary>Frozen earth with the marks of a broom in it, fan beside fan.</summary>
internal sealed class Swept : Ground
{
    public override Terrain? Terrain => Maps.Terrain.Plain;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, _) =>
    {
        var along = x + y / 16 * 11;
        // Arcs are centred 22 rows below the top of their 16-row band, one for each 4 pixels of
        // reach. At x 1, y 22, along is 12 and y % 16 is 6, so reach is 16 and the pixel may carry
        // a mark.
        var reach = (int)double.Hypot(along % 24 - 12, y % 16 - 22);
        var mark = Noise.Hash(along / 6, y / 16 * 40 + reach, seed);
        return reach % 4 != 0 || mark < 0.35 ? "night3" : mark < 0.85 ? "night2" : "night4";
    });
}

/// <summary>Shingles under a thick quilt, and icicles along the eaves.</summary>
internal sealed class SnowRoof(Material shingles) : Roof
{
    public override void Draw(Canvas canvas, int left, int right, int top, int door, int seed)
    {
        new TileRoof(shingles, shingles) { Height = Height, Hip = Hip }.Draw(canvas, left, right, top, door, seed);
        for (var x = left - 1; x <= right + 1; x++)
        {
            var end = Math.Min(x - left + 1, right + 1 - x);
            int from = top - 5 + Math.Max(0, 4 - end) + (int)(Noise.At(x / 17.0, 3, seed) * 2), to = top + Height - 17 + (int)(Noise.At(x / 9.0, 0, seed) * 13);
            // The first match wins: blue along the lower lip, then the scallops, then grey for the
            // shaded parts, then white. Inset narrows the snow with the roof, and rows above the
            // top count as row 0.
            for (var y = from; y < to; y++)
                if (end >= Inset(Math.Max(0, y - top)))
                    canvas[x, y] = y >= to - 2 ? "water5"
                        : UnderACourse(x - left, y - top, seed) is < 3 and var depth && y > from + 3 && y < to - 6 ? depth == 0 ? "stone4" : "water5"
                        : y >= to - 5 || x > right - 4 - Inset(y - top) || Sags(x, y - top, seed) || y >= to - 10 && (x + y) % 2 == 0 ? "stone5" : "stone6";
            canvas[x, to] = canvas[x, to].IsSolid ? new Ink(shingles, 1) : Ink.None;
            // A hash of 0.8 gives an icicle of (int)5.6 = 5 pixels; 0.4 or less gives none.
            if (end > 1 && x % 3 == 0 && Noise.Hash(x, 0, seed) is > 0.4 and var length)
                canvas.Column(x, top + Height, (int)(length * 7), "stone6");
        }
    }

    public override void DrawPlanes(Canvas canvas, Func<int, int, (int U, int V)?> at, int middle, int seed)
    {
        new TileRoof(shingles, shingles).DrawPlanes(canvas, at, middle, seed);
        canvas.Map((x, y, ink) => at(x, y) is { } place && place.U > 2 + Noise.At(x / 4.0, 0, seed) * 3
            ? x > middle ? at(x + 2, y - 1) == null ? "stone4" : "stone5" : at(x - 1, y - 1) == null ? "water5" : "stone6"
            : ink);
    }

    /// <summary>The courses of shingles show through as scallops; without them a white roof is lost against white ground.</summary>
    private static int UnderACourse(int across, int down, int seed)
    {
        const int COURSE = 9, SHINGLE = 10;
        // Adding COURSE here, and SHINGLE below, keeps the remainders from going negative, as Draw
        // starts above the roof's top and one column left of it.
        var course = (down + COURSE) / COURSE;
        var sag = (int)(Math.Sin((across + SHINGLE + course % 2 * SHINGLE / 2) % SHINGLE * Math.PI / SHINGLE) * 2.9);
        // COURSE doubles as the answer for no scallop, since Draw takes just depths under 3. At
        // across 0, down 4, the course is 1 and sag is 2, so the depth is 4 - 2 - 2 = 0, the
        // scallop's dark edge.
        return Noise.At(across / 13.0, course * 3, seed + 2) > 0.3 && (down + COURSE) % COURSE - sag - 2 is >= 0 and var depth ? depth : COURSE;
    }

    private static bool Sags(int x, int down, int seed) =>
        (down + (int)(Noise.At(x / 14.0, down / 20.0, seed) * 9)) % 15 < 2 && Noise.At(x / 16.0, down / 9.0, seed + 1) > 0.5;
}
