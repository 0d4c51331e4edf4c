using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What a lake leaves behind when it goes.</summary>
internal static class ShoreThings
{
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All = [Stock.As("great quills", Quills), Stock.As("depth post", _ => DepthPost())];

    /// <summary>Reeds as high as a carrier, each a white feather with ink at its foot.</summary>
    private static Thing Quills(int seed)
    {
        const int FOOT = 38;
        var clump = new Canvas(36, FOOT + 4);
        var dice = new Dice(seed * 9 + 1);
        foreach (var lean in (ReadOnlySpan<int>)[-1, 1, 0, -2, 2])
        {
            var (quill, high) = (new Canvas(clump.Width, clump.Height), dice.Roll(28, 35) - Math.Abs(lean) * 5);
            for (var up = 0; up < high; up++)
            {
                var along = up / (double)high;
                int x = 16 + lean * 2 + (int)(lean * 5 * along * along), vane = along < 0.45 ? 0 : (int)(0.9 + 2 * Math.Sin((along - 0.45) / 0.55 * Math.PI));
                quill.Row(x - vane, FOOT - up, vane, "bone6").Row(x + 1, FOOT - up, vane - (up % 5 == 0 ? 1 : 0), "stone5");
                quill[x, FOOT - up] = up < 3 ? "night1" : vane > 0 ? "bone4" : "teal2";
            }
            clump.Draw(quill.Copy().Map((_, _, ink) => ink.Shade > 3 ? ink.As(Material.Bone) : Ink.None).Outline(2, 2), 0, 0).Draw(quill, 0, 0);
        }
        return Thing.Standing(clump.ShadeOval(20, FOOT, 11, 3));
    }

    /// <summary>It says that there are three fathoms here.</summary>
    private static Thing DepthPost()
    {
        var post = new Canvas(16, 42)
            .Map(4, 6, 4, 33, (x, y, _) => y < 16 ? new(y / 3 % 2 == 0 ? Material.Blood : Material.Stone, y / 3 % 2 * 2 + (x < 6 ? 4 : 3))
            : new(y < 20 ? Material.Moss : Material.Earth, x < 6 ? 3 : 2));
        return Thing.Standing(post.Area("6,1! 11,6! 1,6!", "blood4").Outline().ShadeOval(9, 39, 6, 2));
    }
}

/// <summary>A line of salt and wrack along its edge, where the water once stopped for a while.</summary>
internal sealed class TideMarks : Ground
{
    public override float Rough => 4;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) => inside[x, y] switch
    {
        > -1.2f and <= 0 => "bone3",
        > 0 and < 2.4f => "bone6",
        > 0 and < 9 when Noise.Hash(x / 2, y, seed) * 9 > inside[x, y] => "bone5",
        _ => old,
    });
}
