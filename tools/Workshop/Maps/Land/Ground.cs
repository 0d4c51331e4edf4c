using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What the land is made of. A ground paints itself wherever it is laid, with its own edge to what lies below.</summary>
internal abstract class Ground
{
    /// <summary>How many pixels its edge wanders.</summary>
    public virtual float Rough => 2.4f;

    /// <summary>What walking on it means; none leaves it as it was.</summary>
    public virtual Terrain? Terrain => null;

    /// <summary>Water has three pictures, everything else one.</summary>
    public virtual bool Flows => false;

    public abstract void Paint(Canvas land, Field inside, int frame, int seed);

    /// <summary>Lays a small drawing where there is nothing yet but one plain ink.</summary>
    protected static bool Mark(Canvas land, Canvas mark, int x, int y, Ink on, bool flip = false)
    {
        for (var j = -1; j <= mark.Height; j++)
            for (var i = -1; i <= mark.Width; i++)
                if (land[x + i, y + j] != on)
                    return false;
        land.Draw(mark, x, y, flip);
        return true;
    }
}
