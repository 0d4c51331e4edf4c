/*
 * Builds a ship, an anchor, a wreck and buoys, and raises houses on stilts. Every piece is painted
 * on a Canvas in a fixed order, since later strokes cover earlier ones, then outlined, shaded and
 * wrapped in a Thing. Ship calls Sail twice for each mast before it paints the hull. OnStilts
 * differs in that it starts from a finished house and adds room only below, so the house keeps its
 * coordinates, lamps and lids.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What the sea left behind when it left.</summary>
internal static class Shipping
{
    private const int TILE = Landscape.TILE;

    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("great ship", _ => Ship()),
        Stock.As("great anchor", _ => Anchor()),
        Stock.As("ship's ribs", _ => Ribs()),
        Stock.As("tall buoy", seed => Buoy(seed)),
    ];

    /// <summary>A house on legs, for a tide that may yet come.</summary>
    public static Thing OnStilts(this House house)
    {
        const int LEGS = 20;
        var body = house.Stand();
        var wide = body.Plan[0].Length * TILE;
        var picture = new Canvas(body.Picture.Width, body.Picture.Height + LEGS);
        var foot = body.Foot.Y - 3;
        picture.Rect(body.Foot.X + 2, foot, wide - 4, LEGS - 5, "night0");
        // Dividing the width by the number of gaps puts a leg near each end: 96 wide gives a step
        // of 85 / 3 = 28 and legs at 3, 31, 59 and 87 from the foot's left edge.
        for (var x = body.Foot.X + 3; x < body.Foot.X + wide - 4; x += (wide - 11) / Math.Max(2, wide / 30))
            picture.Rect(x, foot - 2, 5, LEGS, "earth3")
                .Column(x, foot - 2, LEGS, "earth5")
                .Column(x + 4, foot - 2, LEGS, "earth1")
                .Row(x, foot + LEGS - 5, 5, "leaf3");
        picture.Map((x, y, ink) => body.Picture[x, y] is { IsSolid: true } there ? there : ink);
        var middle = body.Foot.X + wide / 2;
        // Between the rungs Ink.None clears whatever was there, including a leg that happens to
        // stand behind the ladder.
        for (var y = foot - 2; y < foot + LEGS; y++)
            picture.Row(middle - 6, y, 13, y % 5 < 2 ? y % 5 == 0 ? "earth5" : "earth2" : Ink.None)
                .Row(middle - 6, y, 2, "earth4")
                .Row(middle + 5, y, 2, "earth2");
        return new(picture.Outline().ShadeWall(body.Foot.X, body.Foot.X + wide - 2, foot - 16, foot + LEGS - 3, 14))
        {
            Plan = body.Plan,
            Foot = (body.Foot.X, foot + LEGS),
            Lamps = body.Lamps,
            Lids = body.Lids,
        };
    }

    /// <summary>Full sail, in a meadow. She has been doing eight knots since Tuesday, they say.</summary>
    private static Thing Ship()
    {
        const int WIDE = 22 * TILE, DECK = 196, KEEL = 262, LEFT = 20, RIGHT = WIDE - 34;
        var ship = new Canvas(WIDE + 20, KEEL + 14);
        foreach (var (x, top) in new[] { (96, 26), (188, 6), (270, 34) })
        {
            ship.Rect(x - 3, top, 6, DECK - top + 6, "earth3").Column(x - 3, top, DECK - top + 6, "earth5").Column(x + 2, top, DECK - top + 6, "earth1");
            ship.Area($"{x},{top}! {x + 26},{top - 3} {x + 20},{top + 5} {x + 27},{top + 11}! {x},{top + 12}!", "night1")
                .Draw(Stamp.Draw("w=bone6 k=night1", ".www.\nwkwkw\nwwwww\n.w.w."), x + 7, top + 4);
            // The mast positions are all even, so the upper sail gets an even seed and with it a
            // patch, and the lower sail, with x + 1, gets none.
            Sail(ship, x, top + 20, 30, 44, x);
            // The height makes each lower sail end near row 162, whatever its mast: for top = 26
            // it starts at 100 and is 62 high.
            Sail(ship, x, top + 74, 38, DECK - 34 - top - 74, x + 1);
        }
        // Column by column the hull runs from rail to keel. The rail lies at row 210 a little past
        // the middle and curves up to 160 at the stern, 16 rows of that being a sudden step; the
        // keel sinks to 262 amidships and lifts to 216 at the ends.
        for (var x = LEFT; x < RIGHT; x += 1)
        {
            // She rises towards the stern and the bow.
            double along = (x - LEFT) / (double)(RIGHT - LEFT),
                rail = DECK + 14 - 34 * Math.Pow(Math.Abs(along - 0.56) / 0.56, 2.2) - (along < 0.22 ? 16 : 0),
                keel = KEEL - 46 * Math.Pow(Math.Abs(along - 0.5) * 2, 5);
            for (var y = (int)rail; y < keel; y++)
            {
                // Planks are 7 rows deep and follow only 0.6 of the rail's curve, so they bend
                // less than the rail does.
                int down = (int)(y - rail), plank = (int)((y - rail * 0.6) % 7);
                // The shade falls from 4 to 2 towards the bow. Each plank changes at its own
                // place, up to 0.08 earlier or later, and the checkerboard term roughens the
                // border.
                var turn = along + (Noise.Hash((int)((y - rail * 0.6) / 7), 8) - 0.5) * 0.16 + (x + y) % 2 * 0.012;
                var shade = turn < 0.3 ? 4 : turn < 0.75 ? 3 : 2;
                ship[x, y] = down < 2 ? "gold5"
                    : down < 5 ? "gold3"
                    : down is > 14 and < 20 ? new Ink(Material.Blood, down == 15 ? shade + 1 : shade)
                    : y > keel - 3 ? "earth0"
                    : plank == 0 ? new Ink(Material.Earth, Math.Max(1, shade - 2))
                    : new Ink(Noise.Hash(x / 22, y / 7, 5) < 0.08 ? Material.Leather : Material.Earth,
                        plank == 1 ? shade + 1 : shade - (y > keel - 16 ? 1 : 0));
            }
        }
        // The lamps below repeat these positions: port 0 has its pane at 94 to 102, hence a light
        // at 98. Move one and the other has to follow.
        for (var port = 0; port < 7; port++)
            ship.Rect(92 + port * 30, DECK + 26, 13, 11, "earth0")
                .Rect(94 + port * 30, DECK + 28, 9, 7, "gold5")
                .Rect(94 + port * 30, DECK + 28, 9, 2, "gold6")
                .Rect(91 + port * 30, DECK + 21, 15, 5, "blood3")
                .Row(91 + port * 30, DECK + 21, 15, "blood5");
        // The stern, with the captain's windows
        for (var pane = 0; pane < 3; pane++)
            ship.Rect(28 + pane * 17, DECK - 14, 12, 15, "earth0")
                .Rect(30 + pane * 17, DECK - 12, 8, 11, "gold5")
                .Column(34 + pane * 17, DECK - 12, 11, "earth1")
                .Row(30 + pane * 17, DECK - 7, 8, "earth1")
                .Row(27 + pane * 17, DECK + 1, 14, "gold5");
        ship.Line(RIGHT - 4, DECK - 12, WIDE + 14, DECK - 46, "earth3")
            .Line(RIGHT - 4, DECK - 11, WIDE + 14, DECK - 45, "earth4")
            .Line(RIGHT - 4, DECK - 10, WIDE + 14, DECK - 44, "earth1");
        // The ropes go on last, across sails and hull. Their ends are fixed numbers that fit the
        // masts above, so a moved mast needs new ones.
        foreach (var (fromX, fromY, toX, toY) in new[]
        {
            (188, 10, 96, 30), (188, 10, 270, 38), (270, 40, WIDE + 12, DECK - 44), (96, 34, 24, DECK - 22), (96, 96, 62, DECK - 4),
            (96, 96, 130, DECK + 2), (188, 90, 150, DECK + 6), (188, 90, 226, DECK + 8), (270, 100, 238, DECK + 6), (270, 100, 302, DECK),
        })
            ship.Line(fromX, fromY, toX, toY, "earth1");
        return new(ship.Outline().ShadeOval(WIDE / 2 + 8, KEEL, WIDE / 2 - 20, 9))
        {
            Plan = [.. Enumerable.Repeat(".####################.", 3), ".####################."],
            Foot = (0, KEEL + 2),
            Lamps =
            [
                .. Enumerable.Range(0, 7).Select(port => (98 + port * 30, DECK + 31, 16)),
                .. Enumerable.Range(0, 3).Select(pane => (34 + pane * 17, DECK - 7, 16)),
            ],
        };
    }

    /// <summary>Full of a wind that nobody else notices.</summary>
    private static void Sail(Canvas ship, int x, int top, int half, int high, int seed)
    {
        for (var i = -half - 6; i <= half + 8; i++)
        {
            var across = i / (double)(half + 4);
            var foot = top + high + (int)(5 * (1 - across * across));
            for (var y = top + 2; y <= foot; y++)
            {
                // The cloth is half wide to each side at the yard, 6 more halfway down, and back
                // to half at the foot. Measuring from i - 2 sets it off to the right, as if blown
                // that way.
                var swell = half + 6 * Math.Sin((y - top) / (double)high * Math.PI);
                if (Math.Abs(i - 2) > swell)
                    continue;
                var light = 5.3 - across * 1.1 - Math.Pow((y - top) / (double)high - 0.4, 2) * 3 + Math.Sin(i * 0.35 + seed) * 0.35;
                ship[x + i, y] = Math.Abs(i - 2) > swell - 1 || y == foot ? "bone3"
                    : (i + half) % 15 == 0 ? new Ink(Material.Bone, (int)light - 1)
                    : new(Material.Bone, Math.Clamp((int)light, 3, 6));
            }
        }
        ship.Rect(x - half - 4, top, 2 * half + 8, 3, "earth3")
            .Row(x - half - 4, top, 2 * half + 8, "earth5")
            .Row(x - half - 4, top + 2, 2 * half + 8, "earth1");
        // A patch, from somebody's tablecloth
        if (seed % 2 == 0)
            for (var j = 0; j < 9; j++)
                for (var i = 0; i < 11; i++)
                    ship[x - half / 2 + i, top + high / 2 + j] = i is 0 or 10 || j is 0 or 8 ? "bone3" : (i / 2 + j / 2) % 2 == 0 ? "blood4" : "bone6";
    }

    private static Thing Anchor()
    {
        var anchor = new Canvas(64, 74);
        anchor.Oval(30, 8, 8, 8, "stone4")
            .Oval(30, 8, 4, 4, Ink.None)
            .Rect(27, 14, 7, 48, "stone3")
            .Column(27, 14, 48, "stone5")
            .Column(33, 14, 48, "stone1")
            .Rect(12, 20, 37, 5, "earth3")
            .Row(12, 20, 37, "earth5")
            .Row(12, 24, 37, "earth1");
        // A ring between 24 and 31 from the point (30, 34), cut off above dy = 12, leaves the
        // curved arms; it is painted over the foot of the shank, and the flukes then cover its
        // ends.
        anchor.Map((x, y, ink) =>
        {
            double dx = x + 0.5 - 30, dy = y + 0.5 - 34, r = Math.Sqrt(dx * dx + dy * dy);
            return dy > 12 && r is > 24 and < 31 ? new Ink(Material.Stone, r > 29 ? 2 : dx < 0 ? 4 : 3) : ink;
        });
        anchor.Area("0,50! 12,40! 14,54!", "stone4")
            .Area("60,50! 48,40! 46,54!", "stone3")
            .Draw(Stamp.Draw("m=leaf3 n=leaf4", "..mn\n.mm.\nmm..\n.m.."), 10, 58);
        return new(anchor.Outline().ShadeOval(34, 66, 26, 5)) { Plan = ["####"], Foot = (0, 70) };
    }

    /// <summary>Only her ribs are left. Somebody grows beans on them.</summary>
    private static Thing Ribs()
    {
        var ribs = new Canvas(110, 60);
        for (var rib = 0; rib < 6; rib++)
        {
            var x = 8 + rib * 16;
            for (var y = 0; y < 50; y++)
            {
                // The tips lean 9 pixels to the right and the ribs come upright towards the keel.
                var bend = (int)(9 * Math.Pow(1 - y / 50.0, 1.8)) - (rib < 3 ? 0 : 3);
                ribs.Row(x + bend, 4 + y, 4, "earth3").Row(x + bend, 4 + y, 1, "earth5").Row(x + bend + 3, 4 + y, 1, "earth1");
                if (rib % 2 == 0 && (y + rib) % 6 < 3)
                    ribs.Row(x + bend - 2 + y % 4, 4 + y, 3, y % 3 == 0 ? "leaf5" : "leaf3");
            }
        }
        // The beam covers rows 48 to 53, where the ribs end, and so hides their feet.
        ribs.Rect(4, 48, 96, 6, "earth3").Row(4, 48, 96, "earth5").Row(4, 53, 96, "earth1");
        return new(ribs.Outline().ShadeOval(56, 55, 46, 4)) { Plan = ["######"], Foot = (4, 58) };
    }

    private static Thing Buoy(int seed)
    {
        var buoy = new Canvas(36, 50);
        Ink light = seed % 2 == 0 ? "blood4" : "leaf4";
        buoy.Rect(13, 6, 3, 24, "stone3")
            .Column(13, 6, 24, "stone5")
            .Rect(11, 3, 7, 6, "gold5")
            .Row(11, 3, 7, "gold6")
            .Area("16,10! 27,13! 16,17!", light)
            .Map((x, y, ink) =>
        {
            // r is the squared distance on an ellipse 12 by 11 around (14.5, 33); beyond 1 the
            // pixel stays as it was. lean grows from upper left to lower right and picks the
            // shade, outside the pale band from one step lighter to two darker than the flag.
            double dx = (x + 0.5 - 14.5) / 12, dy = (y + 0.5 - 33) / 11, r = dx * dx + dy * dy;
            if (r > 1)
                return ink;
            var lean = dx * 0.9 + dy * 0.6;
            return y is > 30 and < 36
                ? new Ink(Material.Bone, lean < -0.2 ? 6 : lean < 0.5 ? 5 : 3)
                : light.Step(lean < -0.5 ? 1 : lean < 0.3 ? 0 : lean < 0.8 ? -1 : -2);
        });
        buoy.Draw(Stamp.Draw("a=leaf2 b=leaf4", "a.bb.a.ab\n.abbabaa."), 8, 42);
        return Thing.Standing(buoy.Outline().ShadeOval(18, 43, 13, 4));
    }
}
