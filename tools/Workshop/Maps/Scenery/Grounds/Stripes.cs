using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Where a fence has stood, and stood, and stood: the grass below it never grew quite the same.</summary>
internal sealed class Stripes : Ground
{
    public override float Rough => 1;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
    {
        if (!inside.Has(x, y) || old != "leaf4")
            return old;
        var line = (x + (int)(3 * Noise.At(y / 18.0, 0, seed))) % 18;
        return line < 4 ? y % 16 < 3 && line is 1 or 2 && y % 16 < 3 ? "earth3" : "moss4" : old;
    });
}
