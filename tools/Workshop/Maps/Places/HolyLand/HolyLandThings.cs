/*
 * Builds the resort's objects for maps: each is a Thing made of a canvas, a Foot and, where it
 * blocks or glows, a plan and lamps. All lists those that need no more than a seed, while Hoarding
 * and Rope take their measures from the caller and are called directly. Strokes on a canvas cover
 * earlier ones, so the order of painting is the order from back to front. Lamp positions are
 * canvas pixels written to fit the painted lights, so whoever moves a light must move its lamp as
 * well.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What a resort leaves to those who take it for a shrine.</summary>
internal static class HolyLandThings
{
    /// <summary>
    /// Side of one lamp of a letter, in pixels; seven rows of them make a letter 28 high.
    /// </summary>
    private const int DOT = 4;

    /// <summary>
    /// The seed changes the paint of the bathing hut and the paper of the spa lantern; the other
    /// builders ignore it.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("bathing hut", BathingHut),
        Stock.As("string of lanterns", _ => Lanterns()),
        Stock.As("spa lantern", seed => Lantern(seed % 2 == 0 ? Material.Rose : Material.Teal)),
        Stock.As("sand castle", _ => SandCastle()),
        Stock.As("mouth of the wax cave", _ => CaveMouth()),
        Stock.As("rope post", _ => MooringPost()),
    ];

    /// <summary>
    /// Seven rows a letter, parted by blanks, with # for a lamp. Latin letters are 5 wide and kana
    /// 7. Rows of one letter must be equally long, because Hoarding centres it by the first row
    /// alone.
    /// </summary>
    private static readonly Dictionary<char, string> LETTERS = new()
    {
        ['H'] = "#...# #...# #...# ##### #...# #...# #...#",
        ['O'] = ".###. ##.## #...# #...# #...# ##.## .###.",
        ['L'] = "#.... #.... #.... #.... #.... #.... #####",
        ['I'] = ".###. ..#.. ..#.. ..#.. ..#.. ..#.. .###.",
        ['D'] = "####. #..## #...# #...# #...# #..## ####.",
        ['A'] = ".###. ##.## #...# ##### #...# #...# #...#",
        ['Y'] = "#...# #...# ##.## .###. ..#.. ..#.. ..#..",
        ['N'] = "#...# ##..# ###.# #.### #..## #...# #...#",
        ['ホ'] = "...#... ####### ...#... .#.#.#. .#.#.#. #..#..# ..##...",
        ['リ'] = ".#...#. .#...#. .#...#. .#...#. .....#. ....#.. ..##...",
        ['デ'] = ".####.# ......# ####### ...#... ...#... ..#.... .#.....",
        ['イ'] = ".....#. ....#.. ..##... ##.#... ...#... ...#... ...#...",
        ['ラ'] = ".#####. ....... ####### ......# .....#. ....#.. .###...",
        ['ン'] = "##..... ......# ......# .....#. ....#.. ..##... ##.....",
        ['ド'] = ".#..#.# .#..#.# .#..... .###... .#..##. .#..... .#.....",
    };

    /// <summary>Letters twice as high as a pilgrim, set with lamps. A blank is where one has come off its board.</summary>
    /// <param name="places">How many letters of the English word the board has room for.</param>
    public static Thing Hoarding(string word, int places, bool isUp = true)
    {
        const int PITCH = 26;
        var (sign, lamps) = (new Canvas(places * PITCH + 4, 44), new List<(int, int, int)>());
        // The board's width is shared out among the letters of the word, which must not be empty
        // since its length divides. Eight places give 208 pixels, so seven kana stand 208 / 7 = 29
        // apart. A sign that is down has its letters 8 rows lower and no board.
        var (top, pitch) = (isUp ? 3 : 11, places * PITCH / word.Length);
        if (isUp)
            sign.Rect(1, 1, sign.Width - 5, 33, "night2").Frame(1, 1, sign.Width - 5, 33, "bone5");
        for (var i = 0; i < word.Length; i++)
        {
            // A character without an entry yields a single empty row: no lamps, but its place is
            // kept, and so are the post and fittings drawn below.
            string[] rows = LETTERS.GetValueOrDefault(word[i], "").Split(' ');
            // Centres the letter in its share. With a pitch of 29 the spare 3 pixels move it right
            // by 1, and a kana, two dots wider than a Latin letter, moves left by 4, so the first
            // one starts at 3 + 1 - 4 = 0.
            var left = 3 + i * pitch + (pitch - PITCH) / 2 - (Math.Max(5, rows[0].Length) - 5) * DOT / 2;
            if (isUp)
                sign.Rect(left + 9, 34, 3, 7, "earth3").Rect(left + 2, 8, 1, 2, "stone5").Rect(left + 17, 26, 1, 2, "stone5");
            (int X, int Y)[] dots = [.. from row in rows.Index() from dot in row.Item.Index() where dot.Item == '#' select (left + dot.Index * DOT, top + row.Index * DOT)];
            // The shadow is 5 by 5 and one pixel down and right of a 4 by 4 dot, so a rim two
            // pixels wide shows where no neighbouring dot covers it.
            foreach (var (x, y) in dots)
                sign.Rect(x + 1, y + 1, DOT + 1, DOT + 1, "rust2");
            foreach (var (x, y) in dots)
            {
                sign.Rect(x, y, DOT, DOT, isUp ? "gold5" : "rust4").Rect(x + 1, y + 1, 2, 2, "gold6");
                // Letters on the ground keep their bright middles but throw no light.
                if (isUp)
                    lamps.Add((x + 2, y + 2, 4));
            }
        }
        return new(sign.Outline()) { Plan = Thing.Solid((sign.Width + 4) / Landscape.TILE), Foot = (0, 44), Shines = true, Lamps = [.. lamps] };
    }

    /// <summary>Sags from one end to the other, with a pennant every few steps. Its upper left end lies on the tile.</summary>
    public static Thing Rope(int wide, int drop, int sag)
    {
        // Room for the whole drop and sag, and 12 more rows for the pennants, which reach 8 rows
        // below the rope.
        var rope = new Canvas(wide, Math.Abs(drop) + sag + 12);
        for (var x = 0; x < wide; x++)
        {
            var along = x / (double)wide;
            // The straight line between the ends plus a parabola that is 0 at both and equals sag
            // halfway. With wide 100, drop 20 and sag 8, column 50 lies at 10 + 8 = 18. A negative
            // drop starts lower by that amount, so that the far end stays on the canvas.
            var y = (int)(Math.Max(0, -drop) + drop * along + sag * 4 * along * (1 - along));
            rope.Column(x, y, 1, x % 4 == 0 ? "earth4" : "bone6").Column(x, y + 1, 1, "earth2");
            // A pennant takes the first 7 of every 20 columns. Its lengths run 1, 3, 5, 7, 5, 3,
            // 1, which makes a triangle, and the three colours take turns.
            if (x % 20 is var place and < 7)
                rope.Column(x, y + 2, 7 - 2 * Math.Abs(place - 3), (x / 20 % 3) switch { 0 => "blood4", 1 => "bone6", _ => "water4" });
        }
        // The ground picture is blank and the rope is in Over; the blank one has the same size so
        // that both share one Foot.
        return new(new Canvas(rope.Width, rope.Height)) { Plan = ["."], Foot = (0, 16), IsFlat = true, Over = rope };
    }

    private static Thing BathingHut(int seed)
    {
        var paint = (seed % 3) switch { 0 => Material.Rose, 1 => Material.Teal, _ => Material.Gold };
        // Boards four pixels wide, painted and bone by turns. One shade is taken off above row 25,
        // under the roof, and right of column 27, on the side away from the light.
        var hut = new Canvas(44, 52)
            .Map(3, 16, 28, 32, (x, y, _) => new((x - 3) / 4 % 2 == 0 ? paint : Material.Bone, ((x - 3) / 4 % 2 == 0 ? 4 : 6) - (y < 25 || x > 27 ? 1 : 0)))
            .Area("1,22! 1,11! 17,1! 33,11! 33,22! 17,13!", new Ink(paint, 3)).Area("1,22! 1,11! 17,1! 17,13!", new Ink(paint, 5))
            .Line(1, 22, 16, 13, "bone6").Line(17, 13, 32, 22, "bone5")
            .Rect(11, 27, 12, 20, new(paint, 1)).Rect(12, 28, 10, 19, new(paint, 3)).Oval(17, 33, 3, 3, "sky4").Rect(20, 39, 1, 2, "gold6")
            .Rect(2, 47, 30, 2, "earth4");
        // The lamp sits on the middle of the round window at 17, 33.
        return new(hut.Outline().ShadeWall(2, 31, 24, 48, 8)) { Plan = Thing.Solid(2, 2), Foot = (1, 51), Lids = [0, 1], Lamps = [(17, 33, 16)] };
    }

    /// <summary>
    /// Has no outline of its own: Lantern outlines it together with its post, Lanterns outlines it
    /// before hanging it up.
    /// </summary>
    private static Canvas PaperLantern(Material paper) =>
        new Canvas(9, 11).Oval(4.5, 5.5, 3.6, 4, new(paper, 5)).Oval(4.5, 5.5, 2, 3.2, "gold6").Row(3, 1, 3, "earth2").Row(3, 9, 3, "earth2");

    private static Thing Lantern(Material paper) => Thing.Lamp(new Canvas(16, 34)
        .Rect(7, 10, 2, 20, "bone5").Column(8, 10, 20, "bone3").Rect(5, 29, 6, 2, "bone4").Draw(PaperLantern(paper), 4, 1).Outline(), shines: true);

    /// <summary>Five tiles wide; one walks under it.</summary>
    private static Thing Lanterns()
    {
        var line = new Canvas(82, 50).Rect(7, 3, 2, 44, "bone5").Rect(72, 3, 2, 44, "bone4");
        // The cord fills the gap between the inner edges of the two posts.
        for (var x = 9; x < 72; x++)
            line[x, Sag(x)] = "earth2";
        int[] places = [17, 29, 41, 53, 64];
        // Taking 4 from x centres the 9 pixel lantern under its point of the cord.
        foreach (var (i, x) in places.Index())
            line.Draw(PaperLantern(i % 2 == 0 ? Material.Rose : Material.Teal).Outline(), x - 4, Sag(x));
        // Each lamp lies 5 rows below the cord, in the middle of its lantern. The one at 41 lights
        // far more than the rest, so that number has to stay one of the places. The plan blocks
        // the two post tiles and leaves three to walk through.
        return new(line) { Plan = ["#...#"], Foot = (0, 50), Shines = true, Lamps = [.. places.Select(x => (x, Sag(x) + 5, x == 41 ? 40 : 14))] };

        // Rows count downwards, so the cord hangs lowest, at 11, around column 40. At column 9 it
        // is 11 - 961 / 140 = 5.
        static int Sag(int x) => 11 - (x - 40) * (x - 40) / 140;
    }

    private static Thing SandCastle() => Thing.Standing(Stamp.Draw("k=earth2 a=gold6 b=gold5 c=gold4 r=blood4", """
        ........krr.......
        ........krrr......
        ........k.........
        ......kakbkck.....
        ......kaabbck.....
        kakck.kabkbck.kakk
        kabck.kabbbck.kack
        kabckkkabbbckkkack
        kabcaaaabbbcbbback
        kabcabbbkkbbbbcack
        kabcabbbkkbbbccack
        .kkkkkkkkkkkkkkkk.
        """));

    /// <summary>Stands before a face of rock, three tiles wide, and drips.</summary>
    private static Thing CaveMouth()
    {
        var mouth = new Canvas(56, 52).Area("2,48! 3,24 12,8 28,2 44,8 53,24 54,48!", "rust3");
        // Recolours whatever the outline filled, so rust3 is a mere mask. The wax reaches lower
        // towards the sides, to row 12 at column 28 and 22 at column 48, plus noise. That noise
        // depends on the column alone, which gives upright drips instead of blots.
        mouth.Map((x, y, ink) => ink.IsNone ? ink
            : y < 12 + Math.Abs(x - 28) * 0.5 + Noise.At(x / 2.5, 0, 4) * 16 ? new(Material.Blood, x % 7 == 2 ? 5 : x < 30 ? 4 : 3)
            : new Ink(Material.Bone, Rock.Shade(x, y)));
        // The opening comes after the recolouring, which would otherwise turn it into wax and
        // rock.
        mouth.Area("18,49! 18,32 22,24 28,22 34,24 38,32 38,49!", "blood0").Area("22,49! 23,39 28,35 33,39 34,49!", "rust2").Oval(28, 47, 4, 3, "gold5");
        return new(mouth.Outline()) { Plan = ["###", "###"], Foot = (4, 49), Shines = true, Lamps = [(28, 42, 34)] };
    }

    /// <summary>
    /// In the band of rope, every third row is a dark gap between turns, and the diagonal (x + y) %
    /// 3 gives the twist. The ground shadow comes after the outline so that it gets none.
    /// </summary>
    private static Thing MooringPost() => Thing.Standing(new Canvas(24, 30)
        .Rect(6, 4, 10, 22, "stone4").Rect(6, 4, 3, 22, "stone5").Rect(14, 4, 2, 22, "stone3").Oval(11, 4, 7, 3, "stone5").Rect(3, 24, 16, 3, "stone3")
        .Map(5, 9, 12, 9, (x, y, _) => y % 3 == 2 ? "earth3" : (x + y) % 3 == 0 ? "earth5" : "bone6").Outline().ShadeOval(14, 27, 10, 2));
}
