using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;
using Quillmere.Workshop.Title;

namespace Quillmere.Workshop.Maps;

/// <summary>The lines of the Reply in their writers' hands, the mark of the Day Stamp, and two sunrises.</summary>
internal static class EndingPictures
{
    /// <summary>Of all of them: on a wide screen the game moves narrower pictures outwards.</summary>
    public const int WIDE = View.WIDTH;

    private const int HIGH = View.HEIGHT, LINE_HEIGHT = 22, LONGEST_WALK = 18, SHORE = 104;

    private static readonly Handwriting _hand = new(0.7, 1.7);

    private static readonly (string Words, Ink Ink)[] LINES =
    [
        (Sentences.GREETING.English, "night1"), (Sentences.SIGNATURE.English, "night0"),
        (Sentences.ALDRICS.English, "blood2"), (Sentences.MIRAS.English, "violet2"), (Sentences.CORINS.English, "teal2"),
        .. Sentences.PARTS.SelectMany(part => part).Select(sentence => (sentence.English, (Ink)"night1")),
    ];

    public static readonly (string Name, Func<Canvas> Draw)[] All =
    [
        .. LINES.Select(line => (NameOf(line.Words), (Func<Canvas>)(() => new Canvas(WIDE, LINE_HEIGHT).Draw(_hand.Write(line.Words, line.Ink), 10, 1)))),
        (Lanterns.GREAT_LAMP, Lanterns.GreatLamp),
        ("Reply Blank", () => new Canvas(WIDE, LINE_HEIGHT).Fill(Notepaper.WHITE)),
        ("Reply Rules", () => Notepaper.Ruled(new Canvas(320, HIGH), 29, 221, Landscape.TILE)),
        ("Reply Ink", () => Widened(Notepaper.Blot(30, 5))),
        ("Wednesday Postmark", () => Widened(Postmark())),
        ("Mere Bare", Bare),
        ("Mere Full", () => Whole(Hour.Night)),
        ("Mere Dawn Sky", () => SkyAt(Hour.Sunset)),
        ("Mere Dawn", () => new View(Hour.Sunset).Paint(Sky.Paint(WIDE, HIGH, View.HORIZON, Hour.Sunset))),
        ("Mere Day Sky", () => SkyAt(Hour.Day)),
        ("Mere Day", () => new View(Hour.Day).Paint(Sky.Paint(WIDE, HIGH, View.HORIZON, Hour.Day))),
        ("Rising Sun", () => Widened(Sun())),
        ("Lawn Sky", () => Sky.Paint(WIDE, HIGH, SHORE, Hour.Sunset)),
        ("Lawn In Shade", () => Lawn(isLit: false)),
        ("Lawn In Sun", () => Lawn(isLit: true)),
    ];

    /// <summary>Of the picture in which these words are written.</summary>
    public static string NameOf(string words) => $"Reply {Array.FindIndex(LINES, line => line.Words == words):00}";

    /// <summary>How far one walks to write them.</summary>
    public static int TilesOf(string words) => Math.Min((_hand.Write(words, "night1").Width + 20) / Landscape.TILE, LONGEST_WALK);

    private static Canvas Widened(Canvas picture) => new Canvas(WIDE, picture.Height).Draw(picture, (WIDE - picture.Width) / 2, 0);

    private static Canvas SkyAt(Hour hour) => Sky.Paint(WIDE, HIGH, View.HORIZON, hour).Draw(DriftingSky.Puffs(hour), 0, 0).Draw(DriftingSky.Veil(hour), 0, 0);

    private static Canvas Whole(Hour hour)
    {
        var (view, sky) = (new View(hour), Sky.Paint(WIDE, HIGH, View.HORIZON, hour));
        return sky.Copy().Draw(view.Sun(), 0, 0).Draw(view.Paint(sky), 0, 0);
    }

    /// <summary>The view of the title without its water: that is painted in an ink that nothing else has, and then cracked.</summary>
    private static Canvas Bare()
    {
        var night = Hour.Night;
        var dry = new Hour
        {
            Name = "Dry", Sky = night.Sky, Cloud = night.Cloud, Veil = night.Veil, Stars = night.Stars, Light = night.Light, Window = night.Window,
            Far = night.Far, Near = night.Near, People = night.People, Lettering = night.Lettering,
            Water = new(_ => "plain3"), Glitter = "plain3", Ripple = "plain3", Reflection = "plain3",
        };
        return Whole(dry)
            .Map((x, y, ink) => ink.Material == Material.Plain ? Cell(x, y) != Cell(x + 1, y) || Cell(x, y) != Cell(x, y + 1) ? "stone1" : "stone2" : ink);

        static (int, int) Cell(int x, int y)
        {
            double near = y - View.HORIZON + 14, row = 9 * Math.Log(near) + Noise.At(x / 14.0, y / 9.0, 2) * 0.8;
            return ((int)row, (int)Math.Floor((x - WIDE / 2) / near * 2.2 + Noise.Hash((int)row, 3) + Noise.At(x / 9.0, y / 3.0, 4) * 0.4));
        }
    }

    private static Canvas Sun() => new Canvas(96, 96)
        .Oval(48, 48, 46, 46, ((Ink)"gold6").WithAlpha(40)).Oval(48, 48, 32, 32, ((Ink)"gold6").WithAlpha(80))
        .Oval(48, 48, 20, 20, "gold5").Oval(48, 48, 18, 18, "gold6").Oval(48, 48, 14, 14, "bone6");

    /// <summary>Eight rings, a drop of water for the day, and the waves that cancel Tuesday. No stamp ever took evenly.</summary>
    private static Canvas Postmark()
    {
        const int MIDDLE = 84;
        var name = new Handwriting(1.2, 2.9).Write("Wednesday", "water2");
        var mark = new Canvas(280, 2 * MIDDLE).Map((x, y, _) => double.Hypot(x - MIDDLE, y - MIDDLE) switch
        {
            > 78 and < 82 or > 73 and < 74.6 => "water2",
            > 86 when x > MIDDLE && Math.Abs(y - MIDDLE) < 44 && (y + 4 * Math.Sin(x / 9.0) + 900) % 15 < 3 => "water2",
            _ => Ink.None,
        });
        for (var ring = 0; ring < 8; ring++)
        {
            var (sin, cos) = Math.SinCos((ring - 3.5) * 0.27);
            mark.Oval(MIDDLE + sin * 60, MIDDLE + cos * 60, 6, 6, "water2").Oval(MIDDLE + sin * 60, MIDDLE + cos * 60, 3.6, 3.6, "bone6");
        }
        return mark.Area("84,20! 96,42 93,54 84,58 75,54 72,42", "water2").Draw(name, MIDDLE - name.Width / 2, MIDDLE - 18)
            .Map((x, y, ink) => ink != "water2" ? Ink.None : Noise.Hash(x, y, 2) < Noise.At(x / 17.0, y / 17.0, 1) * 0.3 ? "water4" : ink);
    }

    /// <summary>House Hallow from behind, before the hills that the sun has yet to get over.</summary>
    private static Canvas Lawn(bool isLit)
    {
        const int SUN = WIDE / 2 + 40;
        var lawn = new Canvas(WIDE, HIGH);
        var mere = new Mere(lawn, SHORE, Hour.Sunset);
        mere.MirrorSky(Sky.Paint(WIDE, HIGH, SHORE, Hour.Sunset));
        mere.Ripples(3, SHORE + 2, HIGH, 0.5, (_, _) => Hour.Sunset.Ripple);
        if (isLit)
            mere.Ripples(5, SHORE + 1, HIGH, 3, (x, y) => Math.Abs(x - SUN) < 14 + (y - SHORE) * 0.5 ? "gold6" : Ink.None);
        lawn.Map((x, y, old) =>
        {
            double far = SHORE - 9 - Noise.At(x / 60.0, 0, 4) * 20, near = SHORE - 2 - Noise.At(x / 34.0, 0, 7) * 11;
            var brow = 142 + Math.Pow(Math.Abs(x - 190) / 60.0, 2) * 3 - Noise.Hash(x, 1) * 2;
            return y > brow ? y < brow + 2 && isLit
                ? "gold5"
                : new Ink(Material.Leaf, (isLit ? 3 : 1) + (Noise.Hash(x, y / 3, 2) < 0.07 || y < brow + 5 ? 1 : 0))
                : y >= SHORE ? old
                : y > near ? "night2"
                : y > far ? isLit && y < far + 1 ? "gold6" : "night3" : old;
        });
        var forest = Townsfolk.Sheets.First(sheet => sheet.Sheet == Cast.LadyHallow.Sheet).People;
        foreach (var (who, x, y) in (ReadOnlySpan<(Figure, int, int)>)
            [(Cast.Cousin, 150, 124), (Cast.LordHallow, 182, 121), (Cast.LadyHallow, 200, 121), (Cast.Crisp, 226, 125), (Cast.OtherCousin, 133, 127)])
        {
            var back = forest[who.Number].Without(Hats.Parasol).Frame(Facing.Up, 1);
            if (isLit)
                lawn.Area($"{x + 7},{y + 30}! {x + 17},{y + 30}! {x - 4},{y + 84}! {x - 26},{y + 84}!", "leaf2")
                    .Draw(back.Copy().Outline((Ink)"gold6").Cut(0, 0, 24, 24), x, y).Draw(back, x, y);
            else
                lawn.Draw(back.Map(Light.Shadow), x, y).Draw(Stock.Find("parasol").Dyed("blood>violet rose>violet").Picture.Cut(0, 0, 48, 20), x - 9, y - 10);
        }
        return lawn;
    }
}
