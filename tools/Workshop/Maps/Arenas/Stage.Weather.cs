/*
 * Paints the sky and the weather into the stage's one Picture, and also far mountains, tracks in
 * the snow, ice and falling wax. Each method returns the stage, so that calls can be chained, and
 * the order of the chain is the order of the layers: Stars, Moon, Steam, Rain and Frost read the
 * pixels already there and go by them. Stars, Billows, Steam and Rain draw from the shared _dice,
 * so adding, dropping or moving one of them changes what later users of the dice get. MilkyWay,
 * Peaks and Frost take their unevenness from Seed and leave the dice alone.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

// The night sky, clouds, rain, snow.
internal sealed partial class Stage
{
    /// <summary>Thicker towards the zenith.</summary>
    public Stage Stars(int count, int bottom)
    {
        for (var star = 0; star < count; star++)
        {
            // The product of two draws is small more often than not, which crowds the stars near
            // the top. The margins leave room for the arms of a cross: y is at least 2, so y - 1
            // is still a row of the picture.
            var (x, y) = (_dice.Roll(1, WIDTH - 2), (int)(_dice.Next() * _dice.Next() * bottom) + 2);
            // Light pixels, such as those of a moon painted before, stay as they are. A star lost
            // here is not thrown again, so count is an upper limit.
            if (Picture[x, y].Shade > 3)
                continue;
            Picture[x, y] = _dice.Pick<Ink>("night3", "night4", "bone6");
            // Stars 0, 12, 24 and so on get four arms, unless they were skipped above. The arms
            // are painted without a look at what lies under them.
            if (star % 12 == 0)
                Picture[x - 1, y] = Picture[x + 1, y] = Picture[x, y - 1] = Picture[x, y + 1] = "night3";
        }
        return this;
    }

    /// <summary>Just below the order of turns, which would cut it in half.</summary>
    public Stage Moon(int x)
    {
        const int Y = 49;
        // The halo is one flat ink, read from the pixel at the centre before anything is painted
        // over it, so the sky must be there first. The light disc sits one pixel up and to the
        // left of the darker one, which leaves a rim at the lower right. The spots come last, or
        // the disc would cover them.
        Picture.Oval(x, Y, 17, 17, Picture[x, Y].Step(1)).Oval(x, Y, 13, 13, "bone5").Oval(x - 1, Y - 1, 11.5, 11.5, "bone6")
            .Oval(x + 4, Y - 3, 2.6, 2, "bone5")
            .Oval(x - 4, Y + 3, 3.2, 2.4, "bone5").Oval(x + 2, Y + 6, 1.6, 1.2, "bone5");
        return this;
    }

    /// <summary>A pale river across the sky, thick with stars.</summary>
    public Stage MilkyWay() => Paint((picture, _) => picture.Map((x, y, ink) =>
    {
        // Brightest along y = 96 - 0.15x, that is row 96 at the left edge and row 66 at x = 200,
        // and down by 1 within 26 rows. Without the noise, a pixel 13 rows off the line has 0.5
        // and becomes violet1. The last term lifts every other pixel a little, so that the bands
        // blend in a chequered pattern.
        var light = 1 - Math.Abs(y - 96 + x * 0.15) / 26 + (Noise.Rough(x * 0.025, y * 0.12, Seed) - 0.5) * 1.1 + ((x + y) & 1) * 0.05;
        // The chance of a star grows with the light, so they thin out towards the banks. The
        // limits are tried from the highest down, and below 0.25 the sky keeps its ink.
        return Noise.Hash(x, y, Seed) < light * 0.03 ? "violet5" : light > 0.95 ? "violet3" : light > 0.65 ? "violet2" : light > 0.25 ? "violet1" : ink;
    }));

    public Stage Constellation(string stars)
    {
        (int X, int Y)[] places = [.. Places.All(stars).Select(place => ((int)place.X, (int)place.Y))];
        // Each place is joined to the next one in the string, so four places give three lines, a
        // single one gives none, and the figure is not closed. The lines come before the
        // Fireflies, which then lie over their ends.
        foreach (var (from, to) in places.Zip(places.Skip(1)))
            Picture.Line(from.X, from.Y, to.X, to.Y, "water3");
        return Fireflies(stars, "gold6");
    }

    /// <summary>Clouds heaped along a line, in inks from dark to light.</summary>
    public Stage Billows(int line, int size, string inks)
    {
        var balls = new List<Ball>();
        // The row starts one size before the left edge and runs one size past the right, so the
        // heap does not end inside the picture. Size must be above zero, or x would never move on.
        for (double x = -size; x < WIDTH + size; x += size * _dice.Between(0.7, 1.2))
            balls.Add(new(x, line - _dice.Between(0, size * 0.7), size * _dice.Between(0.7, 1.25)));
        new Clouds(Seed + line) { Grain = size * 0.6 }.Draw(Picture, [.. inks.Split(' ').Select(name => (Ink)name)], 0.55, line + size, [.. balls]);
        return this;
    }

    /// <summary>Wisps in the air, each round a spot.</summary>
    public Stage Steam(string places)
    {
        foreach (var place in places.Split(' '))
        {
            var (x, y) = Places.Parse(place);
            for (var wisp = 0; wisp < 9; wisp++)
            {
                // Each wisp is one row high and lifts what it covers by one step, so where wisps
                // cross, the steps add up. What is seen through the steam has to be painted before
                // it.
                var (left, top, length) = ((int)(x + _dice.Between(-34, 20)), (int)(y + _dice.Between(-16, 12)), _dice.Roll(8, 30));
                for (var i = left; i < left + length; i++)
                    Picture[i, top] = Picture[i, top].Step(1);
            }
        }
        return this;
    }

    public Stage Rain(int count)
    {
        for (var drop = 0; drop < count; drop++)
        {
            // A drop leans one pixel to the left every three rows, so some start beyond the right
            // edge, to wet that side as well, and some above the top. Pixels of shade 4 and up are
            // left alone; a darker one becomes Night, one shade lighter, whatever it was made of.
            var (x, y, length) = (_dice.Roll(0, WIDTH + 20), _dice.Roll(-10, HEIGHT), _dice.Roll(5, 11));
            for (var i = 0; i < length; i++)
                if (Picture[x - i / 3, y + i].Shade < 4)
                    Picture[x - i / 3, y + i] = new Ink(Material.Night, Math.Min(4, Picture[x - i / 3, y + i].Shade + 1));
        }
        return this;
    }

    /// <summary>Mountains with snow on the side that looks at the light.</summary>
    public Stage Peaks(Ink rock, Ink snow, int foot, int high)
    {
        for (var x = 0; x < WIDTH; x++)
        {
            // Broad noise folded at its middle makes the sharp creases between the mountains, and
            // finer noise roughens them. A Rise of 0.5 with foot 90 and high 60 puts the top in
            // row 60.
            double Rise(double at) => Math.Abs(Noise.At(at * 0.016, 0.5, Seed) - 0.5) * 1.5 + Noise.At(at * 0.06, 2.5, Seed) * 0.25;
            var top = foot - (int)(Rise(x) * high);
            for (var y = top; y < foot + 8; y++)
            {
                // Going down, the spot that decides about light moves to the left, 9 pixels in 20
                // rows, so the shadows run down the slope aslant. It is lit where the ground there
                // climbs to the right, so the light comes from the left.
                var ridge = x - (y - top) * 0.45;
                var isLit = Rise(ridge) > Rise(ridge - 9);
                // Grows with the distance below the top. Where the noise is 0.5, snow reaches 10
                // rows down; where it is 0, 22 rows. None lies in the last 12 rows above the foot.
                var deep = (y - top) / 26.0 + Noise.At(x * 0.2, y * 0.12, Seed + 1) * 0.9;
                Picture[x, y] = deep < 0.85 && y < foot - 12 ? isLit ? snow : snow.Step(-2) : isLit ? rock.Step(1) : rock;
            }
        }
        return this;
    }

    /// <summary>Somebody went to the back, and not long ago.</summary>
    public Stage Footprints(double x)
    {
        // Steps get shorter towards the back as the floor does: 6 rows at y = 190, but 3.84 at y =
        // 100, where the scale is 0.64.
        for (double y = HEIGHT - 8, step = 0; y > Floor + 8; y -= 6 * ScaleAt(y), step++)
        {
            var at = x + Math.Sin(y * 0.03) * 26 + (step % 2 == 0 ? -4 : 4);
            Picture.Oval(at, y, 2.6, 1.4, "night3").Oval(at, y + 0.8, 1.8, 0.7, "night5");
        }
        return this;
    }

    /// <summary>Everything behind is frozen in: seen through ice, with cracks.</summary>
    public Stage Frost()
    {
        var ice = new Paving("water0 water1 water2 water3 sky4 sky5", 46, 60) { Loose = 1, Seam = 1, Mixed = 1.2, Raised = 1.2 };
        for (var y = 0; y < Floor; y++)
            for (var x = 0; x < WIDTH; x++)
            {
                var (frozen, clear) = (ice.At(x, y, LightAt(x, y), 1, Seed), Picture[x, y]);
                // Pixels still in night0, the ink the canvas is filled with at the start, count as
                // empty and show the ice itself. Others keep only their shade, halved with that of
                // the ice and rounded down: 5 and 2 give 3. So call this after what is frozen in,
                // and before what stands in front.
                Picture[x, y] = clear == "night0" ? frozen : new(Material.Water, (clear.Shade + frozen.Shade) / 2);
            }
        return this;
    }

    /// <summary>Runs down the wall in folds, and hardly moves.</summary>
    public Stage WaxFall(int x, int wide)
    {
        for (var y = 0; y < Floor + 6; y++)
            for (var i = -wide / 2; i < wide / 2; i++)
            {
                // Two waves of different width make the folds, and the sum picks the ink, from
                // gold on the crests to dark blood in the hollows. The x in them gives falls at
                // different places different folds.
                var fold = Math.Sin(i * 0.42 + Math.Sin(y * 0.05) * 1.3) + Math.Sin(i * 0.17 + x) * 0.7;
                Picture[x + i + (int)(Math.Sin(y * 0.04 + x) * 4), y] = Math.Abs(i) > wide / 2 - 2 ? "blood1" : fold > 1.2 ? "gold5" : fold > 0.5 ? "rust4"
                    : fold > -0.4 ? "blood3" : "blood2";
            }
        return this;
    }
}
