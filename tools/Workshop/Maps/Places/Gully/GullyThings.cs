/*
 * Draws the props of the gully and the forge on small canvases and wraps each as a Thing with its
 * footing, its blocked tiles and sometimes lamps or moving frames. All pairs names with the
 * functions that make them, and those names are what the pages give to Put. FlatRoofed is called
 * directly instead, since it needs a width and a paint. A drawing is built in layers, outlined,
 * and given its shadow last, so that the shadow gets no outline. Moving things draw one canvas for
 * each fire frame; the first is the resting picture and the others go into Moves.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What Brenna has built, and what her hens have left lying about.</summary>
internal static class GullyThings
{
    private const int TILE = Landscape.TILE;

    /// <summary>
    /// The number handed to each function varies the thing. Feather and Pennants choose a colour by
    /// it; the others ignore it and look alike wherever they stand. A renamed entry must be renamed
    /// in the pages as well.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("great nest", _ => Thing.Standing(Nest(), 2) with { IsFlat = true }),
        Stock.As("great eggs", _ => Eggs()),
        Stock.As("great feather", Feather),
        Stock.As("hen mill", _ => Mill()),
        Stock.As("pennants", Pennants),
        Stock.As("gully cave", _ => CaveMouth()),
        Stock.As("parcel hoist", _ => Hoist()),
        Stock.As("great bellows", _ => Bellows()),
        Stock.As("Brenna's anvil", _ => Anvil()),
        Stock.As("hole in the roof", _ => Thing.Hanging(Rafters(Hole(74, 42)), 16, shines: true)),
        Stock.As("stone tea table", _ => new Table(7, "teacup teapot teacup gateau teacup buns teacup") { Deep = 2, Cloth = Material.Bone }.Alone()),
    ];

    /// <summary>Four tiles deep, and the upper two are a roof that one could stand on.</summary>
    public static Thing FlatRoofed(int tiles, Material paint)
    {
        // Rows of roof and of wall below it. The wall starts where the deck ends, so the two
        // together make the height, and Foot lies two rows under them.
        const int DECK = 36, WALL = 30;
        var wide = tiles * TILE;
        // The extra 20 columns on the right hold the shadow, which falls 14 wide from wide - 2.
        var shed = new Canvas(wide + 20, DECK + WALL + 8);
        Walls.Boards(paint, 4)(shed, 3, DECK, wide - 6, WALL, tiles);
        // The deck is drawn after the wall and overhangs it by two pixels on each side. Below its
        // edge three rows of wall are darkened by two steps, as the shade of the eaves.
        var boards = Floors.Boards();
        shed.Map(1, 1, wide - 2, DECK, (x, y, _) => boards(x, y).Step(y < 7 || x < 6 ? -1 : 0))
            .Frame(1, 1, wide - 2, DECK, "earth5").Frame(2, 2, wide - 4, DECK - 2, "earth3").Rect(1, DECK, wide - 2, 2, "earth2")
            .Map(3, DECK + 2, wide - 6, 3, (_, _, ink) => ink.Step(-2))
            .Draw(Openings.Window, (wide - Openings.Window.Width) / 2, DECK + 7)
            .Outline().ShadeWall(2, wide - 2, DECK + 6, DECK + WALL, 14);
        // Blocks four rows of tiles, roof included. The lamp sits at row 50, within the window
        // that starts at row 43.
        return new(shed) { Plan = Thing.Solid(tiles, 4), Foot = (0, DECK + WALL + 2), Lamps = [(wide / 2, DECK + 14, 18)] };
    }

    /// <summary>Splintered boards round a piece of night.</summary>
    public static Canvas Hole(int wide, int high) => new Canvas(wide, high).Map((x, y, _) =>
    {
        // Distance from the middle, scaled so that 1 is the edge of the oval, plus up to 0.26 in
        // blocks six pixels wide, which gives the splinters. In a hole 74 wide, 33 pixels from the
        // middle is 0.89: with 0.03 added it is sky, with 0.10 broken board, with 0.20 nothing at
        // all.
        var away = double.Hypot((x - wide / 2.0) / (wide / 2.0), (y - high / 2.0) / (high / 2.0)) + Noise.Hash(x / 6, y * 2 / high, 3) * 0.26;
        // Tested from the outside in: nothing, boards, stars, then sky. The sky is lighter low
        // down, and the checkered bonus of 4 softens the change: in a hole 42 high, rows 23 to 26
        // mix both inks.
        return away > 1.02 ? Ink.None : away > 0.94 ? y > high / 2 ? "earth5" : "earth1"
            : Noise.Hash(x, y, 8) < 0.012 ? "bone6" : y + (x + y) % 2 * 4 > high * 0.62 ? "night2" : "night1";
    });

    /// <summary>Two have snapped, and one has held.</summary>
    private static Canvas Rafters(Canvas hole) => hole.Draw(new Canvas(hole.Width, hole.Height)
        .Area("12,2! 18,1! 17,15! 15,12! 12,17!", "earth3").Area("11,29! 14,31! 17,27! 16,39! 10,37!", "earth3")
        .Area("36,0! 41,0! 41,6! 39,4! 36,8!", "earth3").Area("56,1! 61,3! 63,37! 58,39!", "earth3")
        .Line(12, 3, 12, 15, "earth5").Line(11, 30, 10, 36, "earth5").Line(56, 2, 58, 38, "earth5").Outline(), 0, 0);

    /// <summary>Straws laid round a hollow, from the back to the front.</summary>
    private static Canvas Nest()
    {
        // The dice have a fixed seed, so the nest comes out the same each time, and Eggs can place
        // its shells in it by number. Another roll anywhere in the loop would move every straw
        // after it.
        var (nest, dice) = (new Canvas(46, 22).Oval(22, 12, 18, 8, "earth2").Oval(22, 9, 12, 4, "earth1").Oval(23, 11, 9, 2, "gold2"), new Dice(2));
        for (var straw = 0; straw < 90; straw++)
        {
            // The lean is 0.9 to 2.2 radians off the straw's direction from the middle, around a
            // quarter turn, so straws lie along the rim and don't point outwards. The depth falls
            // from about 4 at the first straw to nearly 0 at the last.
            double round = dice.Between(0, Math.Tau), far = dice.Between(0.8, 1), lean = round + dice.Between(0.9, 2.2), deep = (90 - straw) / 22.0;
            // Only the front half, where the sine is positive, is pushed down by the depth. Early
            // straws land low and later ones above them, which builds up the front wall from its
            // foot.
            double x = 22 + Math.Cos(round) * 17 * far, y = 8.5 + Math.Sin(round) * 6 * far + (Math.Sin(round) > 0 ? deep : 0);
            double along = Math.Cos(lean) * 4.4, down = Math.Sin(lean) * 2;
            // Straws from 46 on are one shade lighter before the roll, so the top layer stands out
            // from those under it.
            nest.Line((int)(x - along), (int)(y - down), (int)(x + along), (int)(y + down), new(Material.Gold, 3 + straw / 46 + dice.Roll(0, 1)));
        }
        return nest.Outline();
    }

    private static Thing Eggs()
    {
        // The nest is 22 high and starts at row 14, which fills the canvas of 36. The shells
        // follow from back to front, at rows 2, 4 and 8, so the nearest covers the others.
        var eggs = new Canvas(46, 36).Draw(Nest(), 0, 14);
        foreach (var (x, y, shell) in (ReadOnlySpan<(int, int, Material)>)[(9, 2, Material.Sky), (21, 4, Material.Leaf), (13, 8, Material.Rose)])
            eggs.Draw(new Canvas(16, 21).Oval(8, 11, 6.4, 9, new(shell, 4)).Oval(7, 10, 5, 7.4, new(shell, 5)).Oval(6, 7, 2, 3, "bone6").Outline(), x, y);
        return Thing.Standing(eggs.ShadeOval(24, 32, 19, 3), 2);
    }

    private static Thing Feather(int seed)
    {
        // Three colours in turn: seed 4 leaves 1 and gives Rust. A remainder below zero falls to
        // the last case.
        var vane = (seed % 3) switch { 0 => Material.Sky, 1 => Material.Rust, _ => Material.Bone };
        return Thing.Lying(new Canvas(26, 13).Area("5,9! 10,3 18,1 24,2! 19,8 12,10", new(vane, 5)).Line(8, 9, 19, 7, new(vane, 4))
            .Line(1, 11, 22, 3, "bone6").Outline(2, 2));
    }

    /// <summary>It grinds their corn. The wind is free, and has no choice.</summary>
    private static Thing Mill()
    {
        // The hub is the point the sails turn about, and FOOT the row on which the tower stands.
        // Tower, door, shadow and sails are measured from them.
        const int HUB_X = 40, HUB_Y = 40, FOOT = 108;
        var tower = new Canvas(84, FOOT + 6);
        Walls.Stones(Material.Bone, 5)(tower, 18, 44, 44, FOOT - 44, 4);
        // Cuts the square wall to a taper: half its width is 14 at row 44 and almost 22 at the
        // foot. It has to happen before the roof is drawn, whose eaves are wider than the tower
        // there and would be cut off.
        tower.Map((x, y, ink) => Math.Abs(x - 39.5) > 14 + (y - 44) / 8.0 ? Ink.None : x > 48 ? ink.Step(-1) : ink)
            .Area("21,48! 30,30 40,22! 50,30 59,48!", "rust3").Area("21,48! 30,30 40,22! 37,48!", "rust4").Row(21, 48, 38, "rust1")
            .Draw(Openings.Attic, 40 - Openings.Attic.Width / 2, 64).Draw(Openings.Crawlway, 40 - Openings.Crawlway.Width / 2, FOOT - Openings.Crawlway.Height)
            .Outline().ShadeOval(48, FOOT - 1, 28, 5);
        // Each frame turns the sails by an eighth of pi, on a fresh copy so that the last position
        // doesn't stay visible. Four such steps are a quarter turn, after which the four sails
        // look as they did at the start.
        Canvas[] frames = [.. Enumerable.Range(0, Landscape.FIRE_FRAMES).Select(frame => tower.Copy().Draw(Sails(frame * Math.PI / 8), 0, 0))];
        return new(frames[0]) { Plan = Thing.Solid(3, 2), Foot = (16, FOOT + 2), Moves = frames[1..], Lamps = [(40, 69, 12)] };

        static Canvas Sails(double turn) => new Canvas(84, 84).Map((x, y, _) =>
        {
            // Folds the whole circle into one quarter, so a single sail is worked out and appears
            // four times. The 4.25 pi keeps the remainder positive and centres the sail: straight
            // along it, without turn, a quarter of pi is left and is taken off again, which gives
            // 0.
            double far = double.Hypot(x - HUB_X, y - HUB_Y), angle = (Math.Atan2(y - HUB_Y, x - HUB_X) - turn + 4.25 * Math.PI) % (Math.PI / 2) - Math.PI / 4;
            double along = far * Math.Cos(angle), across = far * Math.Sin(angle);
            // Spars and hub first, then cloth from 11 to 37 along the spar and on one side of it
            // only. Every seventh pixel along is darker and makes the bars, at 14, 21, 28 and 35.
            return along > 37 ? Ink.None : far < 4 || Math.Abs(across) < 1.2 ? "earth3"
                : along > 11 && across is > 0 and < 10 ? (int)along % 7 == 0 ? "bone4" : "bone6" : Ink.None;
        }).Outline();
    }

    private static Thing Pennants(int seed)
    {
        var cloth = (seed % 3) switch { 0 => Material.Blood, 1 => Material.Gold, _ => Material.Sky };
        Canvas[] frames = [.. Enumerable.Range(0, Landscape.FIRE_FRAMES).Select(Blown)];
        return new(frames[0]) { Plan = ["#"], Foot = (-4, 44), Moves = frames[1..] };

        Canvas Blown(int frame)
        {
            var pole = new Canvas(32, 45).Rect(3, 2, 2, 39, "earth4").Column(4, 2, 39, "earth2");
            // One column of cloth at a time. The wave is 0 at the pole and grows to almost 2
            // pixels at the tip, and each frame moves it on by a quarter. The height shrinks from
            // 8 at the pole to 2 at column 23, and the colours change every five columns.
            for (var x = 0; x < 24; x++)
                pole.Column(5 + x, 4 + x / 6 + (int)Math.Round(Math.Sin(x / 3.5 - frame * Math.PI / 2) * x / 12), 8 - x * 7 / 24,
                    x / 5 % 2 == 0 ? new Ink(cloth, 4) : "bone6");
            return pole.Outline().ShadeOval(6, 41, 5, 2);
        }
    }

    private static Thing CaveMouth()
    {
        // Bands of 17 rows alternate between two materials. From column 80 on the rock is a shade
        // darker, and never below 1.
        var rock = new Canvas(124, 84).Area("3,79! 6,50 18,34 30,30! 40,10 58,3! 76,12 84,28! 100,32 112,52 117,79!", "earth3")
            .Map((x, y, ink) => ink.IsNone ? ink : new(y / 17 % 2 == 0 ? Material.Earth : Material.Leather, Math.Max(1, Rock.Shade(x, y) - x / 80)));
        // Moss grows on rock with no rock above it, looking 2 rows up or a few more by column,
        // which frays its lower edge. It changes the ink and not the outline, so the test may read
        // the canvas that is being recoloured.
        rock.Map((x, y, ink) => ink.IsSolid && !rock.Has(x, y - 2 - (int)(Noise.At(x / 4.0, 0, 2) * 5)) ? x < 64 ? "moss4" : "moss3" : ink)
            .Area("43,80! 44,52 60,38 76,52 77,80!", "bone4").Area("47,80! 48,54 60,43 72,54 73,80!", "night0").Oval(60, 76, 9, 3, "teal1");
        Creeper.Climb(rock, 38, 44, 34, 3, "rose");
        return new(rock.Outline().ShadeOval(66, 79, 56, 4)) { Plan = Thing.Solid(7, 3), Foot = (4, 81), Lamps = [(60, 66, 20)] };
    }

    /// <summary>It reaches out over the edge. What hangs on it has been on its way up for some years.</summary>
    private static Thing Hoist()
    {
        // Post, beam, strut and wheels are outlined before the rope is drawn, which leaves the
        // rope a single pixel wide.
        var hoist = new Canvas(72, 130).Rect(5, 4, 6, 58, "earth3").Column(5, 4, 58, "earth5").Rect(1, 6, 56, 5, "earth4").Row(1, 6, 56, "earth5")
            .Area("10,36! 34,10! 39,10! 10,42!", "earth3").Oval(52, 13, 6, 6, "stone4").Oval(52, 13, 2, 2, "stone1").Oval(8, 48, 7, 7, "rust3")
            .Oval(8, 48, 3, 3, "gold4").Outline().Column(57, 14, 78, "bone5").Line(57, 90, 46, 102, "bone5").Line(57, 90, 68, 102, "bone4");
        var parcel = new Canvas(28, 24).Rect(1, 1, 26, 22, "earth4").Rect(1, 1, 26, 7, "earth5").Column(13, 1, 22, "bone6").Row(1, 14, 26, "bone6")
            .Rect(18, 9, 6, 4, "blood4").Outline();
        // The parcel starts at column 43 and is 28 wide, so its middle hangs under the rope at 57,
        // where the sling parts. The foot is at row 65 of 130: half the picture hangs below the
        // one tile that is blocked, over the edge.
        return new(hoist.Draw(parcel, 43, 101).ShadeOval(10, 62, 8, 2)) { Plan = ["#"], Foot = (0, 65) };
    }

    /// <summary>
    /// Drawn from the legs up: the leather bag with its folds, then the top board, which must come
    /// after the bag to cover its upper edge.
    /// </summary>
    private static Thing Bellows() => Thing.Standing(new Canvas(36, 30)
        .Rect(9, 20, 3, 7, "earth2").Rect(24, 20, 3, 7, "earth2").Rect(1, 15, 8, 3, "gold4").Row(1, 15, 8, "gold5")
        .Area("8,14! 28,4! 31,12 28,21! 8,19!", "leather3").Line(10, 16, 29, 10, "leather1").Line(10, 17, 29, 16, "leather1")
        .Area("7,13! 34,1! 34,4! 8,16!", "earth5").Rect(7, 19, 27, 3, "earth3").Outline().ShadeOval(20, 27, 13, 2), 2);

    /// <summary>
    /// The whole anvil is laid in dark stone first, and the lighter face over its upper part, so
    /// the dark that remains reads as the underside. The hammer comes last and lies on top.
    /// </summary>
    private static Thing Anvil() => Thing.Standing(new Canvas(44, 34)
        .Rect(10, 19, 22, 11, "earth2").Oval(21, 19, 11, 3, "earth4").Row(10, 25, 22, "stone2")
        .Area("1,5! 39,3! 39,10! 28,12! 27,16! 32,20! 11,20! 16,16! 15,12! 8,10", "stone3").Area("1,5! 39,3! 39,7! 10,8!", "stone5")
        .Row(12, 4, 20, "stone6").Rect(22, 0, 9, 3, "rust4").Row(23, 0, 6, "gold6").Outline().ShadeOval(24, 30, 15, 3), 2);
}
