/*
 * Supplies the red wood's ground, colours and standing things, and the lamplight that falls on its
 * floor. The canvas helpers Crown, Trunk and Rungs draw onto the canvas they are given and return
 * it for chaining; Oak and Web are built from them. Methods that return a Thing paint a small
 * canvas, outline and shade it, then attach the tiles it blocks and the pixel where its foot
 * rests. LampPools works differently: it recolours ground that has already been painted.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What grows and stands under the red leaves.</summary>
internal static class RedWoodThings
{
    public static readonly Country WOOD = new(
        new("violet2", "violet2", "violet1", Tufts.Leaves) { Tips = "blood3", Flowers = ["rust4", "blood4"] },
        new Track("earth3", Going.Ruts), Material.Night, ["red tree", "red linden", "red poplar", "red tree"], ["red bush"]);

    /// <summary>Under these leaves it is always dusk, and nothing is green. Only lamps and toadstools keep their light.</summary>
    public static readonly InkTable DUSK = new(ink => ink.Material switch
    {
        Material.Leaf or Material.Moss => new(Material.Blood, Math.Max(0, ink.Shade - 2)),
        Material.Blood or Material.Rust or Material.Leather or Material.Violet or Material.Stone when ink.Shade >= 3 => ink.Step(-1),
        _ => ink,
    });

    /// <summary>
    /// Crown passes these to Foliage as its colour ramp, so their order matters.
    /// </summary>
    private static readonly Ink[] LEAVES = ["violet0", "blood1", "blood2", "blood4", "rust5"];

    /// <summary>Fallen leaves, where the wind has left them.</summary>
    public static Turf Drift => new(new("rose2", "blood2", "rose2", Tufts.Leaves) { Tips = "rust4" }) { Wild = 1 };

    public static Pool RedPool => new() { Lip = Material.Rose, Bright = -1, Water = Material.Blood, Shade = 3, IsBloody = true };

    public static Canvas Crown(this Canvas canvas, int seed, params Ball[] balls)
    {
        new Foliage { Ramp = LEAVES, Seed = seed, Wide = 3.8, High = 2.9 }.Draw(canvas, balls);
        return canvas;
    }

    /// <summary>A trunk that spreads into roots at its foot.</summary>
    public static Canvas Trunk(this Canvas canvas, int middle, int top, int foot, int half) => canvas.Map((x, y, old) =>
    {
        // Scales x so that the trunk's edges lie at -1 and 1. The half-width is half plus a flare
        // that shrinks going up: 11 pixels at the foot, about 4 seven pixels higher. With half 13,
        // as in Oak, the foot is about 24 pixels to each side, or three tiles of 16 in all. The
        // sine makes the sides waver by up to a pixel.
        var across = (x + 0.5 - middle) / (half + 11 * Math.Exp((y - foot) / 7.0) + Math.Sin(y * 0.09 + middle));
        // The last test lifts the bottom edge by up to 3 pixels, which breaks the foot into
        // separate roots.
        if (y < top || Math.Abs(across) > 1 || y > foot - 3 * Math.Abs(Math.Sin(across * 5)))
            return old;
        var furrow = Noise.At(across * 7 + middle, y / 13.0, 4);
        // The shade falls from left to right: before furrows it is 3.9 at the left edge and 1.5 at
        // the right. A furrow takes off 1 and a ridge adds 0.7, so the result stays within 0 to 4
        // after rounding down.
        return new(Material.Earth, Math.Clamp((int)(2.7 - across * 1.2 + (furrow < 0.36 ? -1 : furrow > 0.7 ? 0.7 : 0)), 0, 4));
    });

    public static Canvas Rungs(this Canvas canvas, int middle, int top, int foot)
    {
        canvas.Rect(middle - 6, top, 2, foot - top, "bone4").Rect(middle + 4, top, 2, foot - top, "bone3");
        // Rungs sit five pixels apart, with a dark row under each. The loop stops short of the
        // foot so that this second row still fits.
        for (var y = top + 2; y < foot - 1; y += 5)
            canvas.Row(middle - 5, y, 10, "bone5").Row(middle - 4, y + 1, 8, "earth0");
        return canvas;
    }

    /// <summary>Older than the house. Its trunk takes three tiles.</summary>
    public static Thing Oak(int seed, bool hasLadder = false)
    {
        var oak = new Canvas(150, 150).Trunk(72, 60, 140, 13);
        // The ladder goes on after the trunk and before the crown, so leaves can hang over its
        // top. The return value is not needed, because Rungs draws on oak itself.
        if (hasLadder)
            oak.Rungs(72, 80, 140);
        oak.Crown(seed, new(34, 52, 26), new(108, 50, 27), new(72, 32, 29, -3), new(70, 64, 27, 8), new(22, 74, 17, 5), new(120, 74, 18, 5),
            new(46, 82, 16, 9), new(98, 83, 16, 9));
        return new(oak.Outline().ShadeOval(80, 138, 56, 11)) { Plan = ["###"], Foot = (48, 143) };
    }

    /// <summary>Between two dead stems, three tiles wide. What hangs in its middle is a prop.</summary>
    public static Thing Web()
    {
        // The stems have their foot at y 60, below the canvas, so only the start of the root flare
        // shows, and rows under 47 are wiped. The outline is drawn before the threads, which
        // therefore stay thin.
        var web = new Canvas(52, 52).Trunk(4, 4, 60, 2).Trunk(47, 8, 60, 2).Map((_, y, ink) => y > 47 ? Ink.None : ink).Outline();
        for (var spoke = 0; spoke < 10; spoke++)
        {
            web.Line(25, 26, At(spoke, 21).X, At(spoke, 21).Y, "stone4");
            // Joins a spoke to the next at three distances. For spoke 9 the neighbour is number
            // 10, a full turn and so the same point as spoke 0, which closes the ring.
            foreach (var ring in (ReadOnlySpan<int>)[7, 13, 19])
                web.Line(At(spoke, ring).X, At(spoke, ring).Y, At(spoke + 1, ring).X, At(spoke + 1, ring).Y, ring == 13 ? "stone6" : "stone5");
        }
        return new(web.ShadeOval(28, 48, 24, 3)) { Plan = Thing.Solid(3, 2), Foot = (2, 50) };

        // Turns a spoke number into a point around the centre 25,26, in steps of 36 degrees. Spoke
        // 0 at distance 21 gives 46,26 and spoke 5 gives 4,26, so the web reaches both stems.
        static (int X, int Y) At(int spoke, int away) =>
            (25 + (int)Math.Round(away * Math.Cos(spoke * Math.PI / 5)), 26 + (int)Math.Round(away * Math.Sin(spoke * Math.PI / 5)));
    }

    /// <summary>Iron on a low wall, with gilt points.</summary>
    public static Thing Railings(int tiles)
    {
        var wide = tiles * Landscape.TILE;
        var railings = new Canvas(wide, 30).Row(0, 8, wide, "night0").Row(0, 16, wide, "night0");
        for (var x = 1; x < wide; x += 4)
            railings.Column(x, 4, 17, "night0").Column(x + 1, 5, 16, "night3").Rect(x, 2, 2, 3, "gold4");
        // The wall is painted after the bars and covers their lowest pixel at y 20, so they seem
        // to stand in it.
        Walls.Stones(Material.Stone, 4)(railings, 0, 20, wide, 8, 3);
        return new(railings.Row(0, 19, wide, "stone5").Row(0, 28, wide, "night0")) { Plan = Thing.Solid(tiles), Foot = (0, 30) };
    }

    /// <summary>A gatepost with a stone bat, which has its own parasol.</summary>
    public static Thing Pier()
    {
        var pier = new Canvas(22, 54);
        Walls.Stones(Material.Stone, 5)(pier, 4, 22, 14, 30, 5);
        // The stamp is 14 columns wide like the pillar, and starts at the same x 4. Its 12 rows
        // fill y 7 to 18, which sets the bat right on the capstone at y 19.
        pier.Rect(2, 19, 18, 3, "stone5").Row(2, 22, 18, "stone2").Draw(Stamp.Draw("a=stone5 b=stone4 c=stone3 e=blood4 v=violet5 w=violet4", """
            .....vvvw.....
            ...vvvwvvww...
            ..vvwvvwvwww..
            ......c.......
            ....a.c.b.....
            a...aabbb...c.
            aa..aebeb..cc.
            abaa.abb.bbcc.
            abbbaabbbbccc.
            a.b.babbc.c.c.
            .....abc......
            ....aa.cc.....
            """), 4, 7);
        return Thing.Standing(pier.Outline().ShadeOval(14, 51, 8, 2));
    }

    /// <summary>A cousin's own front door, three tiles wide, with a lamp over it. The door itself is a prop.</summary>
    public static Thing Tomb(Material roof)
    {
        var tomb = new Canvas(62, 76);
        Walls.Stones(Material.Stone, 6)(tomb, 5, 34, 44, 34, (int)roof);
        // Cuts a gable: the roof starts at y 6 in the middle and about 14 pixels lower at its
        // ends. The left half is two shades lighter than the right, and one row in four is
        // darkened, slanting with the distance from the middle, to suggest courses of tiles.
        tomb.Map(1, 6, 52, 29, (x, y, old) => y - 6 < Math.Abs(x - 26.5) * 0.55 ? old
            : new Ink(roof, (x < 27 ? 4 : 2) - ((y + Math.Abs(x - 27) / 2) % 4 == 0 ? 1 : 0)));
        tomb.Area("27,19! 53,35! 1,35!", "stone5").Area("27,23! 44,33! 10,33!", "stone3").Oval(27, 29, 3, 3, "gold5").Rect(1, 35, 52, 2, "stone4");
        foreach (var x in (ReadOnlySpan<int>)[6, 42])
            tomb.Rect(x, 37, 6, 30, "stone5").Column(x + 2, 39, 26, "stone4").Column(x + 5, 37, 30, "stone2");
        // The dark opening begins at x 19, which is 16 pixels from the foot at x 3, so it fills
        // the middle one of the three tiles, where the door prop goes.
        tomb.Rect(19, 46, 16, 24, "night0").Oval(27, 47, 8, 6, "night0").Rect(2, 67, 17, 4, "stone4").Rect(35, 67, 17, 4, "stone3").Rect(26, 1, 2, 6, "gold4");
        // The light sits at 27,29, the centre of the gold disc in the gable; move the two
        // together.
        return new(tomb.Outline().ShadeWall(3, 51, 40, 70, 9)) { Plan = Thing.Solid(3, 2), Foot = (3, 71), Lamps = [(27, 29, 22)] };
    }

    /// <summary>They grow as high as a footman's knee, and glow.</summary>
    public static Thing Toadstools()
    {
        var clump = new Canvas(30, 28);
        // Each entry is a cap's centre and radius. A stem is 25 - y pixels long, so stems of 16, 9
        // and 6 pixels all end on the same ground line.
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, int)>)[(12, 9, 8), (22, 16, 5), (6, 19, 4)])
            clump.Rect(x - 1, y, 3, 25 - y, "bone5").Column(x + 1, y, 25 - y, "bone3").Oval(x, y, r, r * 0.6, "teal3")
                .Oval(x - 0.6, y - 1, r - 1, r * 0.45, "teal5").Row(x - r / 2, y - 2, 2, "teal6").Row(x + 1, y - 1, 2, "bone6");
        return Thing.Standing(clump.Outline().ShadeOval(16, 25, 11, 2), shines: true);
    }
}

/// <summary>A pool of lamplight on whatever lies there.</summary>
internal sealed class LampPools : Ground
{
    /// <summary>
    /// Makes one oval per lamp, a little below the middle of its tile, and merges them. Aggregate
    /// has no starting value here, so a string without lamps would throw.
    /// </summary>
    public static Region Round(string lamps) =>
        Places.All(lamps).Select(lamp => Region.Oval((float)lamp.X + 0.5f, (float)lamp.Y + 0.8f, 2.3f, 1.5f)).Aggregate((all, one) => all | one);

    /// <summary>
    /// Taking 3 from every other pixel dithers the edge of the light. At depth 2 even pixels are
    /// lit and odd ones, at -1, are not. At depth 12 even pixels over violet2 become rose3, while
    /// odd ones, at 9, only go up a shade.
    /// </summary>
    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) => (inside[x, y] - (x + y) % 2 * 3) switch
    {
        > 10 when old.Material == Material.Violet => new(Material.Rose, old.Shade + 1),
        > 0 => old.Step(1),
        _ => old,
    });
}
