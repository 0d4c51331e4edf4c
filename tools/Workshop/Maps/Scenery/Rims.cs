using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What gives a map an edge: nobody walks there, and it looks so.</summary>
internal static class Rims
{
    /// <summary>So many tiles above its foot a tree hides people.</summary>
    private const int CROWN = 4;

    /// <summary>A band along all four sides, about so many tiles deep. Take the roads out of it: <c>land.Edge(2) - ROADS.Grown(0.5f)</c>.</summary>
    public static Region Edge(this Landscape land, float deep) => new((x, y) =>
        deep - MathF.Min(MathF.Min(x, land.Columns - x), MathF.Min(y, land.Rows - y))
            + (float)(Noise.At(x / 4, y / 4, land.Seed) - 0.5) * MathF.Min(deep, 1.6f));

    public static Landscape Rim(this Landscape land, Country country, Region where) => land.Rim(country.Trees, country.Bushes, where);

    /// <summary>Fills a region with a wood, and shuts it. Without trees it is a hedge, or a field of boulders.</summary>
    public static Landscape Rim(this Landscape land, string[] trees, string[] bushes, Region where)
    {
        land.Lay(new Undergrowth(), where);
        var dice = new Dice(land.Seed * 31 + 5);
        for (var y = 0; y < land.Rows + CROWN; y++)
            for (var x = -1; x <= land.Columns; x++)
            {
                if (!IsShut(x, y))
                    continue;
                var isAtTheEdge = !IsShut(x - 1, y) || !IsShut(x + 1, y) || !IsShut(x, y - 1) || !IsShut(x, y + 1);
                var hidesNobody = Enumerable.Range(1, CROWN).All(up => IsShut(x, y - up) && IsShut(x - 1, y - up) && IsShut(x + 1, y - up));
                var isTall = trees.Length > 0 && hidesNobody;
                if (isTall && y % 2 == 0 && (x + y / 2) % 2 == 0)
                    Plant(trees, x, y, 0.4);
                else if (y <= land.Rows && (isAtTheEdge || !isTall && (x + y) % 2 == 0))
                    Plant(bushes, x, y, 0.2);
            }
        return land;

        bool IsShut(int x, int y) => where.DepthAt(Math.Clamp(x, 0, land.Columns - 1) + 0.5f, Math.Clamp(y, 0, land.Rows - 1) + 0.6f) > 0;

        // The undergrowth has shut the ways already; a plant only has to look the part.
        void Plant(string[] names, int x, int y, double astray) => land.Put(
            Stock.Find(dice.Pick<string>(names), dice.Roll(0, 99)) with { Plan = ["."] }, x + dice.Between(-astray, astray), y + dice.Between(-astray, astray));
    }

    /// <summary>The shade under a wood.</summary>
    private sealed class Undergrowth : Ground
    {
        public override void Paint(Canvas land, Field inside, int frame, int seed) =>
            land.Map((x, y, old) => inside[x, y] switch { > 9 => Light.Shadow[Light.Shadow[old]], > 0 => Light.Shadow[old], _ => old });

        public override void Settle(Ways ways, Field inside)
        {
            for (var y = 0; y < ways.Height; y++)
                for (var x = 0; x < ways.Width; x++)
                    if (Covers(inside.Has, x, y))
                        ways.Block(x, y);
        }
    }
}
