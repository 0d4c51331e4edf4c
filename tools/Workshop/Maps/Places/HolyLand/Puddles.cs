using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Rain that lies about, with the lamps in it.</summary>
/// <param name="lamps">The tiles on which they stand.</param>
internal sealed class Puddles(string lamps) : Ground
{
    private const int GLEAM = 44;

    public override float Rough => 2.6f;

    /// <summary>A picture to lay over the tiles of a map that was painted dry.</summary>
    /// <param name="again">The same painting once more; it gets wet.</param>
    public Canvas Over(Landscape dry, Landscape again, Region where) => Nightfall.Over(dry, again.Lay(this, where)).Below;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        (double X, double Y)[] feet = [.. Places.All(lamps).Select(lamp => ((lamp.X + 0.5) * Landscape.TILE, (lamp.Y + 1.0) * Landscape.TILE))];
        land.Map((x, y, old) =>
        {
            if (!inside.Has(x, y))
                return inside[x, y] > -2.5f ? Light.Shadow[old] : old;
            var glitter = Noise.At(x / 5.0, y, seed);
            return Array.Exists(feet, foot => y > foot.Y && y < foot.Y + GLEAM && Math.Abs(x - foot.X) < glitter * 11 - 2) ? "gold6"
                : !inside.Has(x, y - 2) ? "night1"
                : !inside.Has(x, y + 1) || Noise.At(x / 9.0, y, seed + 1) > 0.88 ? "sky4"
                : Noise.At(x / 30.0, y / 4.0, seed) > 0.58 ? "sky3" : "sky2";
        });
    }
}
