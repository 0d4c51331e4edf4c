/*
 * Paints the ground straight into the shared Picture and returns the stage, so calls chain and a
 * later one covers what an earlier one left. Paving, drifts and water take their pattern from the
 * floor coordinates that FromAbove gives for a pixel, while LightAt or LevelAt picks the step of
 * the Tone. Grass, tufts, roads and pebbles also roll the stage's one _dice, so their order
 * matters beyond what covers what.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

// What one stands on.
internal sealed partial class Stage
{
    /// <summary>Stones, boards or cracked earth, from the back of the floor to the front.</summary>
    public Stage Pave(Paving paving, Func<int, int, bool>? where = null)
    {
        for (var y = Floor; y < HEIGHT; y++)
            for (var x = 0; x < WIDTH; x++)
                if (where == null || where(x, y))
                {
                    var (floorX, floorY) = FromAbove(x, y);
                    Picture[x, y] = paving.At(floorX, floorY, LightAt(x, y), ScaleAt(y), Seed);
                }
        return this;
    }

    /// <summary>Blades all over: rows of them make ragged edges between light and shade by themselves.</summary>
    public Stage Grass(Tone tone, double tufts = 0.58)
    {
        // Laid first, so that the dark step shows wherever no leaf falls.
        Picture.Rect(0, Floor - 2, WIDTH, HEIGHT, tone[1]);
        var leaves = new Leafage(Picture, _dice, tone);
        // Rows lie 2 apart and y & 2 moves every other one by 2, half the step of 4, so the leaves
        // interlock. Both loops run past the edges to leave no bare rim.
        for (var y = Floor - 2; y < HEIGHT + 2; y += 2)
            for (var x = (y & 2) - _dice.Roll(0, 2); x < WIDTH + 4; x += 4)
                leaves.Cover(x, y, Math.Clamp((int)(LightAt(x, y) + _dice.Between(-0.15, 0.15)), 0, 4));
        return Tufts(tone, tufts);
    }

    /// <summary>Higher grass in patches.</summary>
    public Stage Tufts(Tone tone, double part, Func<int, int, bool>? where = null)
    {
        var leaves = new Leafage(Picture, _dice, tone);
        for (var y = Floor + 2; y < HEIGHT; y += y < Floor + 20 ? 3 : 4)
        {
            // Tufts stand further apart towards the front: 7 at the back, 12 at 60 rows below
            // Floor, plus a roll of up to about as much again.
            var step = 7 + (y - Floor) / 12;
            for (var x = _dice.Roll(0, step); x < WIDTH; x += step + _dice.Roll(0, step))
                if (Noise.At(x * 0.03, y * 0.08, Seed + 31) < part && (where == null || where(x, y)))
                    leaves.Tuft(x, y, LevelAt(x, y), y < Floor + 20);
        }
        return this;
    }

    /// <summary>Trodden earth from the back to the front, overgrown at its edges.</summary>
    /// <param name="from">Its middle at the back, and at the front.</param>
    public Stage Road(Tone earth, Tone grass, double from = 196, double to = 230, double wide = 38)
    {
        for (var y = Floor - 1; y < HEIGHT; y++)
            for (var x = 0; x < WIDTH; x++)
                if (OnRoad(x, y) > 0.12)
                    Picture[x, y] = earth[Math.Clamp((int)(LightAt(x, y) + (Noise.Rough(x * 0.05, y * 0.2, Seed + 21) - 0.5) * 2.4), 1, 4)];
        // Comes after the earth, whose hard edge lies at 0.12: leaves from -0.1 to 0.3 grow over
        // it from both sides.
        var leaves = new Leafage(Picture, _dice, grass);
        for (var y = Floor + 2; y < HEIGHT; y += 3)
            for (var x = _dice.Roll(0, 7); x < WIDTH; x += _dice.Roll(6, 12))
                switch (OnRoad(x, y))
                {
                    // Where the roll fails nothing is drawn, as the next case ends at 0.3.
                    case > 0.3 when _dice.Chance(0.15): Pebble(earth, x, y); break;
                    case > -0.1 and <= 0.3: leaves.Cover(x, y, LevelAt(x, y)); break;
                }
        return this;

        // Before the noise, 1 in the middle of the road, 0 at its edge and negative beyond. With
        // wide = 38 the half width is 5.7 at Floor and 43.7 a hundred rows below, where the middle
        // reaches "to", give or take the sway.
        double OnRoad(double x, double y)
        {
            var way = (y - Floor) / 100;
            double middle = from + way * (to - from) + Math.Sin(way * 4) * 8, half = wide * 0.15 + way * wide;
            return 1 - Math.Abs(x - middle) / half - (Noise.Rough(x * 0.07, y * 0.14, Seed + 9) - 0.5) * 0.7;
        }
    }

    /// <summary>Soft ground: sand, mud, snow. Hollows and waves follow the light.</summary>
    public Stage Drifts(Tone tone, double high = 2.2)
    {
        for (var y = Floor; y < HEIGHT; y++)
            for (var x = 0; x < WIDTH; x++)
            {
                var (floorX, floorY) = FromAbove(x, y);
                double Height(double dx, double dy) =>
                    Noise.At((floorX + dx) * 0.011, (floorY + dy) * 0.022, Seed + 5) + Noise.At((floorX + dx) * 0.04, (floorY + dy) * 0.07, Seed + 6) * 0.2;
                // Compares the height here with that at a point further right and down: ground
                // that falls away that way gets lighter, ground that rises darker. With high = 2.2
                // a difference of 0.1 is worth 1.1 steps.
                Picture[x, y] = tone[Math.Clamp((int)(LightAt(x, y) + (Height(0, 0) - Height(6, 9)) * high * 5), 1, Tone.STEPS - 1)];
            }
        return this;
    }

    /// <summary>
    /// Count is the number of throws: one that "where" refuses isn't repeated, so fewer pebbles may
    /// lie there.
    /// </summary>
    public Stage Pebbles(Tone tone, int count, Func<int, int, bool>? where = null)
    {
        for (var i = 0; i < count; i++)
            if ((_dice.Roll(0, WIDTH - 1), _dice.Roll(Floor + 3, HEIGHT - 1)) is var (x, y) && (where == null || where(x, y)))
                Pebble(tone, x, y);
        return this;
    }

    private void Pebble(Tone tone, int x, int y)
    {
        // Kept from 2 to 4 because the lines below use level - 2 and level + 1.
        var level = Math.Clamp(LevelAt(x, y), 2, 4);
        var wide = y > Floor + 28 ? 3 : 2;
        Picture.Row(x, y, wide, tone[level]).Row(x, y + 1, wide, tone[level - 2]);
        Picture[x, y] = tone[level + 1];
    }

    /// <summary>Standing water that mirrors the sky in level strokes.</summary>
    public Stage Puddle(Tone water, double x, double y, double rx, double ry)
    {
        for (var j = (int)(y - ry) - 1; j <= y + ry + 1; j++)
            for (var i = (int)(x - rx) - 1; i <= x + rx + 1; i++)
            {
                var edge = Math.Pow((i + 0.5 - x) / rx, 2) + Math.Pow((j + 0.5 - y) / ry, 2) + (Noise.At(i * 0.09, j * 0.2, Seed) - 0.5) * 0.5;
                if (edge > 1)
                    continue;
                var stroke = Noise.At(i * 0.045, j * 0.75, Seed + 3);
                // The rim is darkest on the far side, where the bank would shade it; inside, the
                // stroke alone decides.
                Picture[i, j] = water[edge > 0.88 ? j < y ? 0 : 1 : stroke > 0.72 ? 4 : stroke > 0.5 ? 3 : 2];
            }
        return this;
    }

    /// <summary>Water from side to side, moving in level strokes.</summary>
    public Stage Water(Tone water, int from, int to)
    {
        for (var y = from; y < to; y++)
            for (var x = 0; x < WIDTH; x++)
            {
                var (floorX, floorY) = FromAbove(x, y);
                // Noise changes slowly along a row and fast across rows, which draws the level
                // strokes. Light 2 is neutral, and one step more adds 0.12, about one colour:
                // noise of 0.55 gives 3 at light 2, but 4 at light 3.
                var wave = Noise.Rough(floorX * 0.03, floorY * 0.35, Seed + 3) + (LightAt(x, y) - 2) * 0.12;
                Picture[x, y] = water[wave > 0.74 ? 5 : wave > 0.62 ? 4 : wave > 0.5 ? 3 : wave > 0.36 ? 2 : 1];
            }
        return this;
    }
}
