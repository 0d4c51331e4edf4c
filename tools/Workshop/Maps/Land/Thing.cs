using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Something that stands on the land, or lies on it. It brings along where one can't walk, and hides whoever stands
/// behind it.
/// </summary>
internal sealed record Thing(Canvas Picture)
{
    /// <summary>So many pixels before a tile ends, the things on it end.</summary>
    private const int MARGIN = 3;

    /// <summary>So many pixels a flame lights.</summary>
    private const int FIRELIGHT = 56;

    /// <summary>
    /// Tiles it takes up: the last row is where its foot stands. '#' is solid, '.' is left as it is, also under an arm, '=' is a
    /// floor over what is there, 'A', 'V', '[' and ']' one with a railing, '_' open ground, 'o' a passage under the thing, 'H' stairs up and down.
    /// </summary>
    public required string[] Plan { get; init; }

    /// <summary>The pixel of the picture that lies on the lower left corner of its plan.</summary>
    public required (int X, int Y) Foot { get; init; }

    /// <summary>Rugs, puddles, planks: everyone walks over them.</summary>
    public bool IsFlat { get; init; }

    /// <summary>The tiles of its foot, from the left, that look as if they opened: a door, a lid.</summary>
    public int[] Lids { get; init; } = [];

    /// <summary>Keeps its colours in the dark.</summary>
    public bool Shines { get; init; }

    /// <summary>Where it shines in the evening: lamps, windows with somebody behind them.</summary>
    public (int X, int Y, int Radius)[] Lamps { get; init; } = [];

    /// <summary>How strongly it lights a room; 1 is a torch.</summary>
    public double Flame { get; init; }

    /// <summary>The patch of sun that it throws into a room by day, in pixels.</summary>
    public (int Wide, int Long) Beam { get; init; }

    /// <summary>A window or a doorway when it is dark outside, a milestone with somebody's candle on it.</summary>
    public Canvas? AtNight { get; init; }

    /// <summary>Always above people: the near rail of a bridge.</summary>
    public Canvas? Over { get; init; }

    /// <summary>Three more pictures of a fire, a wheel, a waterfall.</summary>
    public Canvas[] Moves { get; init; } = [];

    public Canvas Frame(int fireFrame, bool hasSun = true) => !hasSun && AtNight != null ? AtNight : fireFrame > 0 && Moves.Length > 0 ? Moves[fireFrame - 1] : Picture;

    /// <summary>Its lamps outdoors; whatever burns is one.</summary>
    public (int X, int Y, int Radius)[] Lights =>
        Lamps.Length > 0 || Flame <= 0 ? Lamps : [(Picture.Width / 2, Picture.Height * 3 / 5, (int)(FIRELIGHT * Flame))];

    /// <summary>Whether this bit of its shadow is only the dark line where it meets the ground, which needs no sun.</summary>
    public bool IsGroundedAt(int x, int y)
    {
        const int NEAR = 2, FOOT = 9;
        if (y < Foot.Y - FOOT)
            return false;
        for (var i = x - NEAR; i <= x + NEAR; i++)
            if (Picture.Has(i, y) || Picture.Has(i, y - 1) || Picture.Has(i, y - NEAR))
                return true;
        return false;
    }

    /// <summary>The same in other materials: "leaf>blood moss>rust".</summary>
    public Thing Dyed(string swaps)
    {
        var table = Palette.Swap(swaps);
        return this with
        {
            Picture = Picture.Copy().Map(table),
            AtNight = AtNight?.Copy().Map(table),
            Over = Over?.Copy().Map(table),
            Moves = Array.ConvertAll(Moves, move => move.Copy().Map(table)),
        };
    }

    /// <summary>Stands in the middle of its tiles.</summary>
    public static Thing Standing(Canvas picture, int wide = 1, int deep = 1, bool shines = false)
    {
        var (middle, foot) = FootOf(picture);
        return new(picture) { Plan = Solid(wide, deep), Foot = (middle - wide * 8, foot + MARGIN), Shines = shines };
    }

    /// <summary>The plan of a block of tiles.</summary>
    public static string[] Solid(int wide, int deep = 1) => [.. Enumerable.Repeat(new string('#', wide), deep)];

    /// <summary>A lamp on a post, lit by whoever is first to need it.</summary>
    public static Thing Lamp(Canvas picture, bool shines = false)
    {
        const int LIGHT = 44;
        var (middle, foot) = FootOf(picture);
        return new(picture) { Plan = ["#"], Foot = (middle - 8, foot + MARGIN), Shines = shines, Lamps = [(middle, 6, LIGHT)], Flame = shines ? 1 : 0 };
    }

    /// <summary>One walks through it, and is hidden by it: tall grass, a curtain.</summary>
    public static Thing Soft(Canvas picture)
    {
        var (middle, foot) = FootOf(picture);
        return new(picture) { Plan = ["."], Foot = (middle - 8, foot + MARGIN) };
    }

    /// <summary>Lies flat on the ground, its upper left corner on the tile's.</summary>
    public static Thing Lying(Canvas picture) => new(picture) { Plan = ["."], Foot = (0, 16), IsFlat = true };

    private static (int Middle, int Foot) FootOf(Canvas picture)
    {
        var foot = picture.Height;
        while (foot > 1 && !Enumerable.Range(0, picture.Width).Any(x => picture.Has(x, foot - 1)))
            foot--;
        int left = picture.Width, right = 0;
        for (var y = Math.Max(0, foot - 4); y < foot; y++)
            for (var x = 0; x < picture.Width; x++)
                if (picture.Has(x, y))
                    (left, right) = (Math.Min(left, x), Math.Max(right, x + 1));
        return ((left + right) / 2, foot);
    }

    /// <summary>Hangs on a wall, so many pixels above its foot.</summary>
    public static Thing Hanging(Canvas picture, int high = 6, bool shines = false) =>
        new(picture) { Plan = ["."], Foot = ((picture.Width - 16) / 2, picture.Height + high), IsFlat = true, Shines = shines };
}
