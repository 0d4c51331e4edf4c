using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;
using Quillmere.Workshop.Title;

namespace Quillmere.Workshop.Maps;

/// <summary>The lines of the Reply in their writers' hands, the mark of the Day Stamp, and the sunrise.</summary>
internal static class EndingPictures
{
    /// <summary>Of all of them: on a wide screen the game moves narrower pictures outwards.</summary>
    public const int WIDE = View.WIDTH;

    private const int HIGH = View.HEIGHT, LINE_HEIGHT = 22, BASELINE = 16, LONGEST_WALK = 18;

    /// <summary>Letters with their tails fit between two rules, and the longest sentence fits the sheet. Signs have no tails, and may be larger.</summary>
    private static readonly FineHand _letters = new(0.58, 2.3, tails: 0.68), _signs = new(0.67, 2.2), _loud = new(0.86, 3), _loudSigns = new(0.78, 3);

    /// <summary>They lie over what is written, and let the ink through.</summary>
    private static readonly Ink _rule = ((Ink)"bone0").WithAlpha(36);

    private static readonly ((string English, string Japanese) Words, Ink Ink)[] LINES =
    [
        (Sentences.GREETING, "night1"), (Sentences.SIGNATURE, "night0"),
        (Sentences.ALDRICS, "blood2"), (Sentences.MIRAS, "violet2"), (Sentences.CORINS, "teal2"),
        .. Sentences.PARTS.SelectMany(part => part).Select(sentence => ((sentence.English, sentence.Japanese), (Ink)"night1")),
    ];

    /// <summary>All of it above the window in which he says the next thing.</summary>
    private static readonly (string English, string Japanese, int X, int Y)[] SAID =
    [
        ("Don't go.", "行かないで。", 92, 4),
        ("I meant to write.", "書くつもりだった。", 226, 11),
        ("I was going to call round.", "寄るつもりだった。", 104, 29),
        ("It was my fault.", "わたしが悪かった。", 164, 45),
        ("I kept your cup.", "カップは取ってある。", 80, 62),
        ("I thought there would be time.", "まだ時間があると思っていた。", 110, 78),
        ("Why did nobody ask?", "なぜ誰も聞いてくれなかった。", 88, 95),
    ];

    private static readonly (int Size, int X, int Y)[] DRIPS = [(4, 100, 47), (5, 318, 30), (3, 196, 8), (3, 82, 83), (4, 322, 68)];

    public static readonly (string Name, Func<Canvas> Draw)[] All =
    [
        .. LINES.SelectMany(line => Editions.Of(NameOf(line.Words.English), language =>
            Line(language.Pick(_letters, _signs), language.Pick(line.Words.English, line.Words.Japanese), line.Ink))),
        .. Editions.Of(Unsaid.BEGUN, Unsaid.Beginnings),
        (Unsaid.BLANK, () => new Canvas(WIDE, HIGH).Fill(Notepaper.WHITE)),
        (Lanterns.GREAT_LAMP, Lanterns.GreatLamp),
        ("Reply Blank", () => new Canvas(WIDE, LINE_HEIGHT).Fill(Notepaper.WHITE)),
        (Lanterns.ROAD, Lanterns.Road),
        ("Reply Rules", Page),
        .. Editions.Of("Reply Said", Said),
        ("Reply Flood", () => Flood(1.22)),
        ("Reply High Flood", () => Flood(1)),
        ("Reply Ink", () => Widened(Notepaper.Blot(30, 5))),
        .. Editions.Of("Wednesday Postmark", language => Widened(Postmark(language))),
        (Play.GAMES_NAME, Name),
        ("Mere Bare", Bare),
        ("Mere Full", () => Whole(Hour.Night)),
        ("Mere Dawn Sky", () => SkyAt(Hour.Sunset)),
        ("Mere Dawn", () => ViewAt(Hour.Sunset).Paint(Sky.Paint(WIDE, HIGH, View.HORIZON, Hour.Sunset))),
        ("Mere Day Sky", () => SkyAt(Hour.Day)),
        ("Mere Day", () => ViewAt(Hour.Day).Paint(Sky.Paint(WIDE, HIGH, View.HORIZON, Hour.Day))),
        ("Rising Sun", () => Widened(Sun())),
        ("Paper Boat At Night", () => Widened(PaperBoat(Facing.Up).Map(Light.Lantern[4]))),
        ("Paper Boat", () => Widened(PaperBoat(Facing.Up))),
        ("Paper Boat Good Morning", () => Widened(PaperBoat(Facing.Down))),
    ];

    /// <summary>Of the picture in which these words are written.</summary>
    public static string NameOf(string words) => $"Reply {Array.FindIndex(LINES, line => line.Words.English == words):00}";

    /// <summary>How far one walks to write them, in whichever language they are longer.</summary>
    public static int TilesOf((string English, string Japanese) words) =>
        Math.Min((Math.Max(_letters.Write(words.English, "night1").Width, _signs.Write(words.Japanese, "night1").Width) + 20) / Landscape.TILE, LONGEST_WALK);

    private static Canvas Line(FineHand hand, string words, Ink ink) => new Canvas(WIDE, LINE_HEIGHT).Draw(hand.Write(words, ink), 10, BASELINE - hand.Baseline);

    private static Canvas Widened(Canvas picture) => new Canvas(WIDE, picture.Height).Draw(picture, (WIDE - picture.Width) / 2, 0);

    /// <summary>The title looks further to the right on a narrow screen. These pictures can't, so the tower comes to them.</summary>
    private static View ViewAt(Hour hour) => new(hour) { TowerIn = 26 };

    private static Canvas Name()
    {
        var name = NameLettering.Build().Map(Hour.Day.Lettering);
        return new Canvas(WIDE, HIGH).Fill("night0").Draw(name, (WIDE - name.Width) / 2, (HIGH - name.Height) / 2);
    }

    private static Canvas SkyAt(Hour hour) => Sky.Paint(WIDE, HIGH, View.HORIZON, hour).Draw(DriftingSky.Puffs(hour), 0, 0).Draw(DriftingSky.Veil(hour), 0, 0);

    private static Canvas Whole(Hour hour)
    {
        var (view, sky) = (ViewAt(hour), Sky.Paint(WIDE, HIGH, View.HORIZON, hour));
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
    private static Canvas Postmark(Language language)
    {
        const int MIDDLE = 84;
        var name = language == Language.Japanese ? new Brush(2.5f).Write("水曜日", "water2") : new Handwriting(1.06, 2.7).Write("Wednesday", "water2");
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
        return mark.Area("84,20! 96,42 93,54 84,58 75,54 72,42", "water2").Draw(name, MIDDLE - name.Width / 2, MIDDLE - 1 - name.Height / 2)
            .Map((x, y, ink) => ink != "water2" ? Ink.None : Noise.Hash(x, y, 2) < Noise.At(x / 17.0, y / 17.0, 1) * 0.3 ? "water4" : ink);
    }

    /// <summary>The rules, the margin, and the dark that the sheet lies in. It hides what the writers' blanks would show beside it.</summary>
    private static Canvas Page()
    {
        const int SHEET = 320, LEFT = (WIDE - SHEET) / 2, EAR = 26;
        var blots = Reply.Blots(SHEET, HIGH);
        var ruled = Notepaper.Ruled(new Canvas(SHEET, HIGH), 29, 221, Landscape.TILE).Column(19, 0, HIGH, "rose5").Column(21, 0, HIGH, "rose6")
            .Map((x, y, ink) => !blots[x, y].IsNone ? Ink.None : ink == Notepaper.RULE ? _rule : ink);
        return Widened(ruled).Map((x, y, ink) =>
        {
            int right = LEFT + SHEET - x, below = HIGH - y;
            var inside = Math.Min(Math.Min(x - LEFT, right), Math.Min(y, below)) - Noise.At(x / 5.0, y / 5.0, 3) * 2.6;
            return inside < 2 || right + below < EAR ? "night0"
                : right < EAR - 3 && below < EAR - 3 ? right == EAR - 4 || below == EAR - 4 ? "bone3" : "bone5"
                : inside < 3.4 ? "bone4" : ink;
        });
    }

    /// <summary>What came out of him in the fight, still wet.</summary>
    private static Canvas Said(Language language)
    {
        var sheet = new Canvas(WIDE, HIGH);
        foreach (var (i, (size, x, y)) in DRIPS.Index())
            sheet.Draw(Notepaper.Blot(size, i).Map(Palette.Swap("night>violet+1")), x, y);
        foreach (var (i, (english, japanese, x, y)) in SAID.Index())
        {
            var (hand, ink) = i % 3 == 0 ? (language.Pick(_loud, _loudSigns), "violet2") : (language.Pick(_letters, _signs), "violet3");
            sheet.Draw(hand.Write(language.Pick(english, japanese), ink), x, y);
        }
        return sheet;
    }

    /// <summary>The mere comes back from all sides, and leaves them an island of paper. Beside the sheet is only dark, so its waves run out before.</summary>
    private static Canvas Flood(double island) => new Canvas(WIDE, HIGH).Map((x, y, _) =>
    {
        const int WAVE = 7, CALM = 132, EDGE = 158;
        var depth = double.Hypot((x - WIDE / 2) / 150.0, (y - 128) / 78.0) + Noise.At(x / 16.0, y / 12.0, 6) * 0.16 - island;
        var aside = Math.Abs(x - WIDE / 2);
        return (depth < 0 ? depth : depth + 0.15 * Math.Max(0, aside - CALM) / (EDGE - CALM)) switch
        {
            < 0 => Ink.None,
            < 0.025 => "night4",
            < 0.09 => "night2",
            < 0.15 => "night1",
            _ => aside < EDGE - WAVE && Noise.Hash(x / WAVE, y) < 0.03 ? "night2" : "night0",
        };
    });

    /// <summary>Folded from the page, with the postmark on its sail and all six aboard.</summary>
    private static Canvas PaperBoat(Facing duvo)
    {
        var nash = Opponents.Sheets.First(sheet => sheet.Sheet == Cast.NashOld.Sheet).People[Cast.NashOld.Number];
        var boat = new Canvas(168, 84).Area("84,2! 114,58! 54,58!", "bone6").Area("84,2! 114,58! 84,58!", "bone5")
            .Map(60, 20, 48, 36, (x, y, ink) => !ink.IsNone && double.Hypot(x - 83.5, y - 33) is > 8 and < 9.6 ? "water3" : ink)
            .Area("84,27! 88,35 84,38 80,35", "water3").Outline("bone3");
        foreach (var (who, x) in (ReadOnlySpan<(Person, int)>)
            [(Heroes.Aldric, 14), (Heroes.Mira, 32), (Heroes.Corin, 94), (nash, 114), (Velharthers.Ilse, 129)])
            boat.Draw(who.Frame(Facing.Up, 1), x, 29);
        boat.Draw(Heroes.Duvo.Frame(duvo, 1), 52, 28);
        var hull = new Canvas(168, 84).Area(Shape.Curve("2,44! 30,55! 138,55! 166,44! 138,75! 30,75!"), (x, y) =>
            y % 6 == 1 ? "sky5" : Math.Abs(x - 84) > 20 + (75 - y) * 1.7 || y > 71 ? "bone5" : "bone6");
        boat.Draw(hull.Line(30, 74, 58, 55, "bone4").Line(137, 74, 110, 55, "bone4").Outline("bone2"), 0, 0);
        return boat.Map(24, 76, 120, 8, (x, y, ink) => y % 2 == 0 && Noise.Hash(x / 9, y) > (y - 74) / 12.0 ? "bone5" : ink);
    }
}
