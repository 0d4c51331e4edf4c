/*
 * Draws houses, walls, furnishings and the like as flat shapes, laid over each other in the shared
 * Picture, so within a method the later shape hides the earlier. Some stand at a height reckoned
 * from Floor, others where the caller puts them. House and Post finish with Glow and Shade, which
 * recolour pixels already there, so the ground before them has to be painted first. Town and
 * script roll the stage's _dice; the other irregular edges come from noise with the Seed.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

// What people have built, seen from the front.
internal sealed partial class Stage
{
    /// <summary>A house with a door, windows and a chimney. Its foot stands on the back of the floor.</summary>
    public Stage House(int x, int wide, int high, Tone walls, Tone roof, bool isLit, bool hasSnow)
    {
        // The foot is 4 rows below Floor, and the roof adds three quarters of the height on top:
        // high = 40 puts the eaves at Floor - 36 with a roof of 30 rows.
        var (foot, eaves, rise) = (Floor + 4, Floor + 4 - high, (int)(high * 0.75));
        var bricks = new Paving(walls, 12, 6) { Mixed = 0.6, Raised = 0.3, Rough = 0.4 };
        // Two dark columns close each side, and the right three tenths get less light. Adding x to
        // the seed gives houses at different places different bricks.
        for (var y = eaves; y < foot; y++)
            for (var i = 0; i < wide; i++)
                Picture[x + i, y] = i is 0 or 1 || i >= wide - 2 ? walls[1] : bricks.At(i, y, i > wide * 0.7 ? 2 : 2.7, 1, Seed + x);
        // Painted before the roof, which then hides its lower part.
        var chimney = x + wide * 3 / 4;
        Picture.Rect(chimney, eaves - rise - 4, 10, rise, walls[2]).Column(chimney, eaves - rise - 4, rise, walls[4])
            .Column(chimney + 9, eaves - rise - 4, rise, walls[1])
            .Rect(chimney - 1, eaves - rise - 6, 12, 3, hasSnow ? "sky6" : walls[4]);
        for (var row = 0; row < rise; row++)
        {
            // Shrinks from wide / 2 + 6 at the eaves towards 10, not to a point, so the ridge is
            // flat. With wide = 60 and rise = 30 it goes from 36 to 11.
            var half = wide / 2 + 6 - row * (wide / 2 - 4) / rise;
            for (var i = -half; i <= half; i++)
            {
                // Tiles are 7 wide and shift by 3 every four rows, so their joints don't line up.
                // The 400 keeps the left half positive, since % would otherwise give negative
                // remainders there.
                var tile = (i + row / 4 * 3 + 400) % 7;
                // The dark rim wins over snow, and snow over tiles. Snow begins at least 4 rows
                // above the eaves, along a ragged line.
                Picture[x + wide / 2 + i, eaves - row] = Math.Abs(i) >= half - 1 ? roof[0]
                    : hasSnow && row > 3 + (int)(Noise.At(i * 0.15, x) * 8) ? (tile + row) % 19 == 0 ? "water5" : i < half / 3 ? "sky6" : "water5"
                    : roof[row % 4 == 0 ? 1 : tile == 0 ? 2 : i < 0 ? 4 : 3];
            }
        }
        Picture.Row(x - 5, eaves + 1, wide + 10, roof[0]).Row(x - 2, eaves + 2, wide + 4, walls[1]);
        var door = x + wide / 2 - 7;
        Picture.Rect(door - 2, foot - 25, 18, 25, walls[0]).Rect(door, foot - 23, 14, 23, isLit ? "earth2" : "earth1").Column(door + 5, foot - 22, 22, "earth0")
            .Column(door + 10, foot - 22, 22, "earth0").Rect(door + 11, foot - 12, 2, 2, "gold4");
        // At wide = 60 the left window frame ends at x + 20 and the door frame begins at x + 21;
        // in a narrower house the windows cut into the door frame.
        foreach (var pane in new[] { x + wide / 5 - 6, x + wide * 4 / 5 - 7 })
        {
            Picture.Rect(pane - 2, foot - 24, 17, 16, walls[0]).Rect(pane, foot - 22, 13, 12, isLit ? "gold5" : "night1")
                .Rect(pane, foot - 22, 13, 4, isLit ? "gold6" : "night2")
                .Column(pane + 6, foot - 22, 12, "earth0").Row(pane, foot - 17, 13, "earth0").Row(pane - 3, foot - 8, 19, hasSnow ? "sky6" : walls[4]);
            if (isLit)
                Glow(pane + 6, foot + 8, 26, 0.4);
        }
        return this;
    }

    /// <summary>Lanterns on a rope between houses. Nobody has lit them yet.</summary>
    public Stage Garland(int from, int to, int y)
    {
        for (var x = from; x <= to; x++)
        {
            // The rope hangs in arcs of 108 pixels, 0 deep at the ends and 14 in the middle; 27
            // pixels along it is 10 deep.
            var sag = y + (int)(14 * (1 - Math.Pow((x - from) % 108 / 54.0 - 1, 2)));
            Picture[x, sag] = "night0";
            // Gives lanterns at 13, 40, 67 and 94 of each arc, never at its ends, because 108 is
            // four times 27.
            if ((x - from) % 27 == 13)
                Picture.Column(x, sag, 3, "night0").Rect(x - 3, sag + 3, 7, 8, "night0").Rect(x - 2, sag + 4, 5, 6, "rust2").Column(x - 1, sag + 4, 6, "rust4")
                    .Row(x - 1, sag + 11, 3, "night0");
        }
        return this;
    }

    /// <summary>A town far away, whose windows are lit.</summary>
    public Stage TownLights(int foot)
    {
        for (var x = 0; x < WIDTH;)
        {
            // Houses grow by 6 rows for each 100 pixels away from MIDDLE, so the town is lowest
            // there.
            var (wide, high) = (_dice.Roll(9, 18), _dice.Roll(8, 26) + (int)(Math.Abs(x - MIDDLE) * 0.06));
            Picture.Rect(x, foot - high, wide, high + 2, "night0");
            for (var row = 0; row < wide / 2; row++)
                Picture.Row(x + row, foot - high - row, wide - 2 * row, "night0");
            for (var y = foot - high + 2; y < foot - 3; y += 6)
                for (var i = x + 2; i < x + wide - 3; i += 5)
                    if (_dice.Chance(0.5))
                        Picture.Rect(i, y, 2, 3, _dice.Chance(0.5) ? "gold6" : "gold4");
            // The loop's only step. The roll may be negative, so neighbours can overlap a little
            // or leave a gap.
            x += wide + _dice.Roll(-2, 3);
        }
        return this;
    }

    /// <summary>A castle wall that ends where the stones were sold.</summary>
    public Stage Battlements(Paving blocks, int end)
    {
        for (var y = 0; y < Floor + 2; y++)
        {
            // Whole-number division makes the steps: the wall draws back 6 pixels for every 13
            // rows above Floor, and rows with the same y / 13 share one random jut. The last term
            // leans the edge outwards further down.
            var edge = end - (Floor - y) / 13 * 6 + (int)(Noise.Hash(0, y / 13, Seed) * 30) + y / 3;
            for (var x = 0; x < edge; x++)
                Picture[x, y] = x > edge - 3 ? blocks.Tone[0] : blocks.At(x, y, LightAt(x, y), 1, Seed);
        }
        return this;
    }

    /// <summary>A frame, and somebody in it who wished never to see tomorrow.</summary>
    public Stage Portrait(Tone frame, int x, int y, int wide, int high)
    {
        var middle = x + wide / 2;
        // Each rectangle is smaller than the one before and leaves a strip of it showing as the
        // frame's moulding.
        Picture.Rect(x - 4, y - 4, wide + 8, high + 8, frame[0]).Rect(x - 3, y - 3, wide + 6, high + 6, frame[3]).Row(x - 3, y - 3, wide + 6, frame[5])
            .Column(x - 3, y - 3, high + 6, frame[4]).Rect(x - 1, y - 1, wide + 2, high + 2, frame[1]).Rect(x, y, wide, high, "earth0");
        for (var row = 0; row < high; row++)
            for (var i = 0; i < wide; i++)
            {
                // Both u, from the middle, and v, from the top, are shares of the picture's size,
                // so the sitter scales with it. Below 1 lies inside an oval: the face reaches
                // about 0.15 to each side, some 6 pixels at wide = 40.
                double u = (i - wide / 2.0 + 0.5) / wide, v = (row + 0.5) / high, face = u * u / 0.022 + (v - 0.44) * (v - 0.44) / 0.042,
                hair = u * u / 0.04 + (v - 0.38) * (v - 0.38) / 0.062;
                // The first match wins: face, hair, clothes, then background. Because the face
                // starts at v = 0.3, the hair above it shows as a fringe.
                Ink ink = face < 1 && v > 0.3 ? u < 0.02 ? "bone6" : "bone5" : hair < 1 && v < 0.62 ? u < -0.04 ? "night2" : "night1"
                    : v > 0.66 + Math.Abs(u) * 0.5 ? Math.Abs(u) < 0.09 - (v - 0.66) * 0.2 ? "bone6" : u < -0.1 ? "blood2" : "night0" : v < 0.5 && u < 0
                        ? "earth2" : "earth1";
                Picture[x + i, y + row] = ink;
            }
        (Picture[middle - 3, y + high * 43 / 100], Picture[middle + 2, y + high * 43 / 100], Picture[middle, y + high * 57 / 100]) = ("blood3", "blood3",
            "rose3");
        return this;
    }

    /// <summary>From the back of the room to the front, with a border.</summary>
    public Stage Carpet(Tone cloth, Tone border, int left, int right)
    {
        for (var y = Floor + 8; y < HEIGHT; y++)
        {
            // Left and right hold at Floor; further down both move away from MIDDLE with the
            // scale, so at twice the scale an edge 40 pixels off lies 80 off.
            var (from, to) = (MIDDLE + (left - MIDDLE) * ScaleAt(y) / ScaleAt(Floor), MIDDLE + (right - MIDDLE) * ScaleAt(y) / ScaleAt(Floor));
            for (var x = (int)from; x < to; x++)
            {
                var (floorX, floorY) = FromAbove(x, y);
                // Divided by the scale, so that the border widens on the screen towards the front
                // as the carpet does.
                double edge = Math.Min(x - from, to - x) / ScaleAt(y);
                // Distance from the middle of a cell of 28 by 40, which makes diamonds: below 4
                // their heart, below 6 a dark outline.
                var pattern = Math.Abs((floorX + 400) % 28 - 14) + Math.Abs(floorY % 40 - 20) * 0.7;
                var level = Math.Clamp((int)LightAt(x, y), 1, 4);
                Picture[x, y] = y == Floor + 8 || edge < 0.8 ? cloth[0] : edge is > 4 and < 7 || y < Floor + 12 ? border[Math.Min(level, 3)]
                    : pattern < 4 ? border[Math.Max(1, level - 1)] : pattern < 6 ? cloth[Math.Max(0, level - 1)] : cloth[level];
            }
        }
        return this;
    }

    /// <summary>A round beam standing upright.</summary>
    public Stage Post(Tone wood, int x, int top, int foot, int half)
    {
        // Light falls from the left: with half = 6 the columns from -5 to -3 take step 4, -2 to 1
        // step 3, 2 to 5 step 2, and the outermost are dark.
        for (var i = -half; i <= half; i++)
            Picture.Column(x + i, top, foot - top, wood[Math.Abs(i) == half ? 0 : i < -half / 3 ? 4 : i < half / 3 ? 3 : 2]);
        return Shade(x + half, foot, half * 2, 3);
    }

    /// <summary>Planks on ropes, over nothing.</summary>
    public Stage RopeBridge(int from, int to, int y)
    {
        for (var x = from; x <= to; x++)
        {
            // Y is the height of the planks at both ends; the middle hangs 12 lower. The span is
            // the divisor, so "to" must be greater than "from".
            var sag = (int)(12 * (1 - Math.Pow((x - from) * 2.0 / (to - from) - 1, 2)));
            Picture[x, y + sag - 11] = Picture[x, y + sag - 6] = "earth2";
            Picture.Column(x, y + sag, 3, x % 5 == 0 ? "earth0" : "earth4").Column(x, y + sag + 3, 1, "earth1");
            if ((x - from) % 15 == 0)
                Picture.Column(x, y + sag - 12, 13, "earth1");
        }
        return this;
    }

    /// <summary>A table of grown rock with turf on top, from a row down to the floor.</summary>
    public Stage Mesa(Tone rock, Tone turf, int left, int right, int top)
    {
        var stones = new Paving(rock, 13, 17) { Loose = 0.8, Seam = 0.9, Mixed = 1.1, Raised = 1.1 };
        for (var y = top; y < Floor + 4; y++)
        {
            // Cuts in from both sides by a fifth of a pixel per row, so the rock narrows
            // downwards: 10 pixels on each side after 50 rows, besides the noise.
            var ragged = (int)(Noise.At(y * 0.2, left, Seed) * 6 + (y - top) * 0.2);
            for (var x = left + ragged; x < right - ragged; x++)
            {
                // Noise lets the turf hang down unevenly. Just under it, up to 6, the stone lies
                // in its shadow; below that the light fades from 3.6 by 0.04 a row.
                var belowTheRim = y - top - Noise.At(x * 0.22, top, Seed) * 5;
                Picture[x, y] = belowTheRim < 3 ? turf[y - top < 2 ? 4 : belowTheRim < 2 ? 3 : 1]
                    : stones.At(x, y, belowTheRim < 6 ? 1 : 3.6 - (y - top) * 0.04, 1, Seed);
            }
        }
        return this;
    }

    /// <summary>Words that the ink has written into the ground, too old to be read.</summary>
    public Stage Script(Ink ink, string places)
    {
        foreach (var place in places.Split(' '))
        {
            var (x, y) = Places.Parse(place);
            for (var word = 0; word < 5; word++)
            {
                var length = _dice.Roll(9, 22);
                for (var i = 0; i < length; i++)
                {
                    // Two waves make the handwriting, and "word" shifts one of them so that words
                    // differ. The very first pixel is lifted by 2.
                    var stroke = (int)Math.Round(Math.Sin(i * 1.3 + word) * 2 + (i == 0 && word == 0 ? -2 : 0) + Math.Sin(i * 0.7) * 1.2);
                    // The second pixel, at half the height, thickens the line towards its middle.
                    Picture[(int)x + i, (int)y + stroke] = Picture[(int)x + i, (int)y + stroke / 2] = ink;
                }
                // Moves on past the word and a gap of 5, so a place is where its first word
                // begins.
                x += length + 5;
            }
        }
        return this;
    }
}
