/*
 * Paints two caves and a mountain ledge. Each Paint lays its grounds first and then puts things on
 * them by tile, at coordinates that the matching Play relies on. The caves end by setting their
 * lamps, whose positions repeat those of the lanterns, candles, crystals and mushrooms just put
 * down. WyvernsShelf also draws its own nest, as a Thing built from many small scraps.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Every curtain of the Springs, and behind them the best sleep in the land.</summary>
internal sealed partial class CurtainHoard() : MapPage(26, 28, 24)
{
    protected override void Paint(Landscape land)
    {
        // Three ovals are the chambers, and the strokes are the passages that join them. The last
        // stroke runs from 14,13 to 14,22 and so passes the ladder at 14,20, where Play has its
        // way out. All of it is one region under one Cavern, or walls would stand where the parts
        // meet.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Cavern(), Region.Oval(14, 9, 10, 5) | Region.Oval(8, 17, 5, 3.6f) | Region.Oval(20, 17, 5, 3.6f) | Region.Stroke(2.6f, "10,12 8,15") | Region.Stroke(2.6f, "18,12 20,15") | Region.Stroke(3, "14,13 14,22"))
            .Lay(new Rug { Wool = Material.Blood }, Region.Box(10.5f, 8, 7, 3.4f));
        land.Put("hung curtains", "5,6 9,5 13,5 17,5 21,6 4,15 17,15 21,15").Put("violet bed", "6,10 20,10").Put("rose bed", "5,18 21,18").Put("green bed", "17,18").Put("barrel", "24,9 3,10").Put("crate", "8,19 11,13").Put("sacks", "22,12").Put("tall crystals", "3,7").Put("heap of curtains", "12,8").Put("ladder up", "14,20").Put("lantern", "9,11 18,11 14,18");
        // The flames sit on the three lantern tiles and the glow on the tall crystals at 3,7.
        // Light and object are separate entries, so moving one means moving the other.
        land.Lamps = new() { Flames = [(9, 11, 0.85), (18, 11, 0.85), (14, 18, 0.7)], Glows = [(3, 7, 30, Material.Violet)] };
    }
}

/// <summary>Bedrooms, cut small into red rock. Somebody has dug through the wall of one.</summary>
internal sealed partial class KoboldDeep() : MapPage(27, 36, 32)
{
    protected override void Paint(Landscape land)
    {
        var rooms = Region.Box(3, 5, 7, 5) | Region.Box(13, 4, 9, 6) | Region.Box(26, 5, 7, 5) | Region.Box(3, 15, 8, 6) | Region.Box(14, 14, 8, 7) | Region.Box(25, 15, 8, 6) | Region.Oval(18, 27, 9, 3.6f) | Region.Box(17, 29, 3, 3);
        // Each hall begins and ends inside a room. The first runs from 9 to 14, while the rooms it
        // joins end at 10 and begin at 13, and this overlap keeps rock from closing the doorway.
        var halls = Region.Stroke(2.4f, "9,8 14,8") | Region.Stroke(2.4f, "21,8 27,8") | Region.Stroke(2.4f, "6.4,9 6.4,16") | Region.Stroke(2.4f, "29.4,9 29.4,16") | Region.Stroke(2.4f, "10,18 15,18") | Region.Stroke(2.4f, "21,18 26,18") | Region.Stroke(2.6f, "18,20 18,26");
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Cavern { Stone = Material.Rust }, rooms | halls)
            .Lay(new Rug { Wool = Material.Moss }, Region.Box(15.6f, 15.4f, 5, 3));
        land.Put("little bed", "4,6 6,6 8,6 27,6 29,6 31,6 4,16 6,16 9,16 26,16 28,16 31,16").Put("nightcaps", "14,5 19,5").Put("barrel", "13,9 32,9").Put("small table", "5,19 27,19 16,6").Put("crystals", "21,9 3,20 32,20").Put("tall crystals", "10,27 26,27").Put("mushrooms", "15,28 22,25").Put("gallery", "16,24").Put("pick", "20,26").Put("bones", "12,29").Put("candle", "8,9 17,9 28,9 7,19 18,19 29,19 18,28");
        // Each flame has its candle among the things above. The violet glows belong to crystals,
        // and the sky-coloured ones stand 0.4 of a tile to the right of the mushrooms.
        land.Lamps = new()
        {
            Flames = [(8, 9, 0.62), (17, 9, 0.72), (28, 9, 0.62), (7, 19, 0.66), (18, 19, 0.76), (29, 19, 0.66), (18, 28, 0.7)],
            Glows = [(10, 27, 30, Material.Violet), (26, 27, 30, Material.Violet), (21, 9, 20, Material.Violet), (15.4, 28, 24, Material.Sky), (22.4, 25, 24, Material.Sky)],
        };
    }
}

/// <summary>High up, in the wind: a nest built of post, and somebody who takes a mailbag for an egg.</summary>
internal sealed partial class WyvernsShelf() : MapPage(28, 24, 20)
{
    protected override void Paint(Landscape land)
    {
        // The terraces run from -2 to 26 on a page 24 wide, so their side edges fall outside and
        // the lower edge is what shows as a cliff. The ramp breaks the higher face at columns 10
        // to 12 and leads down towards the exit in row 19.
        land.Lay(new Rubble { Shade = 4 }, Region.Everywhere)
            .Lay(new Meadow { Wild = 0.9 }, Region.Oval(5, 15, 4, 2) | Region.Oval(20, 5, 3, 2))
            .Lay(new Terrace { Face = Rock.Face(Material.Bone), High = 34, Rim = "bone6", Frayed = 3 }, Region.Area("-2,-2! 26,-2! 26,4! 20,4.6 13,3.4 7,4.4 -2,3.6!"))
            .Lay(new Terrace { Face = Rock.Face(Material.Bone), High = 60, Rim = "bone6", Ramps = Region.Box(10, 15, 3, 6), Stairs = Material.Bone, Frayed = 3 }, Region.Area("-2,-2! 26,-2! 26,16.4! 18,16 12,17 5,16.2 -2,16.6!"));
        land.Put(Nest, 9, 10).Put("white boulder", "3,8 19,9 21,13 1,12 6,12").Put("pine", "1,9 22,8").Put("parcels", "16,12 6,9").Put("letterbox", "18,7").Put("tall grass", "4,14 6,15 19,5 21,5").Put("rock", "15,14").Put("bones", "4,10 17,10").Put("small parcel", "8,13 14,8 20,15");
    }

    private static Thing Nest
    {
        get
        {
            var nest = new Canvas(96, 52);
            // Lays 260 scraps of post, later ones over earlier ones. The hash depends on the index
            // alone, so the nest looks the same each time it is drawn.
            for (var i = 0; i < 260; i++)
            {
                // The angle goes all the way round, while the distance stays between 0.72 and 1 of
                // the full radius for a hash from 0 to 1. The scraps therefore form a ring, at
                // least 28.8 wide and 10.8 deep from the middle, and leave the hollow free.
                double turn = Noise.Hash(i, 1) * Math.Tau, r = 0.72 + Noise.Hash(i, 2) * 0.28;
                int x = (int)(46 + Math.Cos(turn) * 40 * r), y = (int)(28 + Math.Sin(turn) * 15 * r);
                nest.Draw(Stamp.Draw("a=bone6 b=bone5 c=bone3 r=blood4 e=earth4", (i % 5) switch { 0 => "aaaaar\naabaab\nbbbbbc", 1 => "eeeeeeeee\nccccccccc", 2 => "aaaaaa\naccaba\nbbbbbc", 3 => "..ee\n.ee.\nee..", _ => "raaaab\nabbbbc" }), x - 4, y - 2);
            }
            // Drawn after the scraps, so that the hollow covers any ends that reach into it.
            nest.Oval(46, 25, 22, 7, "bone3").Oval(46, 26, 20, 5, "bone4");
            return new(nest.Outline().ShadeOval(50, 44, 42, 6)) { Plan = ["######", "######"], Foot = (0, 48) };
        }
    }
}
