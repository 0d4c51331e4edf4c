using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What all furniture has in common: a body with a lit top and a front towards us, room above it for wares, and a shadow.</summary>
internal sealed class Joinery(int tiles, int top, int front, Material wood)
{
    private const int HEADROOM = 16, BESIDE = 4, BELOW = 3;

    public Canvas Picture { get; } = new(tiles * Landscape.TILE + BESIDE, HEADROOM + top + front + BELOW);

    /// <summary>The body begins in column 1.</summary>
    public int Wide => tiles * Landscape.TILE - 2;

    public int Top => HEADROOM;
    public int Front => HEADROOM + top;
    public int Foot => Front + front;

    public Ink Wood(int shade) => new(wood, shade);

    /// <summary>The top, of boards.</summary>
    public Joinery Lid()
    {
        Picture.Map(1, Top, Wide, top, (x, y, _) =>
            Wood(y == Top || x == 1 || y == Front - 1 ? 4 : (y - Top) % 5 == 4 && Noise.Hash(x / 9, y, 3) < 0.6 ? 2 : 3));
        return this;
    }

    /// <summary>The top, and a closed front.</summary>
    public Joinery Body()
    {
        Picture.Rect(1, Front, Wide, front, Wood(2)).Column(1, Front, front, Wood(3)).Column(Wide, Front, front, Wood(1))
            .Row(1, Front, Wide, Wood(2)).Row(1, Front + 1, Wide, Wood(1)).Row(1, Foot - 1, Wide, Wood(1));
        return Lid();
    }

    /// <summary>Doors or drawers side by side, from this row of the picture down.</summary>
    public Joinery Panels(int from, int high, int count, bool hasKnobs = true)
    {
        var each = (Wide - 2) / count;
        for (var i = 0; i < count; i++)
        {
            var left = 2 + (Wide - 2 - each * count) / 2 + i * each;
            Picture.Rect(left + 1, from, each - 2, high, Wood(1)).Rect(left + 1, from, each - 3, high - 1, Wood(3))
                .Rect(left + 2, from + 1, each - 4, high - 2, Wood(2));
            if (hasKnobs)
                Picture.Rect(high < 8 ? left + each / 2 - 1 : i % 2 == 0 ? left + each - 5 : left + 3, from + high / 2, 2, 1, "gold5");
        }
        return this;
    }

    /// <summary>Outlines it, sets wares on its top, and stands it on the floor.</summary>
    public Thing Stand(string wares = "", int deep = 1)
    {
        Picture.Outline().Set(wares, 1, Wide, Top + Math.Min(top - 1, top / 2 + 4))
            .Shade((x, y) => x > 2 && y > Foot - Math.Min(front + top - 4, deep * Landscape.TILE - 2) && x + y < Picture.Width + Picture.Height - 3);
        return new(Picture) { Plan = Thing.Solid(tiles, deep), Foot = (0, Foot + 2), Flame = Wares.Flame(wares) };
    }
}
