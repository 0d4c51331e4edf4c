using SkiaSharp;

namespace Quillmere.Workshop.Kit;

/// <summary>The colours of the whole game, and tables that lead from one to another.</summary>
public static class Palette
{
    private static readonly SKColor[] _colours = Read(Resource.Text("palette.txt"));

    public static SKColor Colour(Ink ink) => ink.IsNone ? SKColors.Transparent : _colours[ink.Value].WithAlpha(ink.Alpha);

    /// <summary>
    /// "stone>moss moss>rust" paints a finished picture in other materials. The shading stays right, for all
    /// materials are equally light at the same shade: a new breed in one line. "gold>bone-1" also darkens.
    /// </summary>
    public static InkTable Swap(string pairs)
    {
        var swaps = new Dictionary<Material, (Material To, int Shift)>();
        foreach (string pair in pairs.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (from, to) = (pair[..pair.IndexOf('>')], pair[(pair.IndexOf('>') + 1)..]);
            int sign = to.IndexOfAny(['+', '-']);
            swaps.Add(Enum.Parse<Material>(from, true),
                sign < 0 ? (Enum.Parse<Material>(to, true), 0) : (Enum.Parse<Material>(to[..sign], true), int.Parse(to[sign..])));
        }
        return new(ink => swaps.TryGetValue(ink.Material, out var swap) ? new(swap.To, ink.Shade + swap.Shift) : ink);
    }

    private static SKColor[] Read(string text)
    {
        var colours = new SKColor[1 + Enum.GetValues<Material>().Length * Ink.SHADES];
        foreach (string line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            if (line[0] == '#')
                continue;
            string[] words = line.Split((char[])[' ', '\r'], StringSplitOptions.RemoveEmptyEntries);
            for (int shade = 0; shade < Ink.SHADES; shade++)
                colours[new Ink(Enum.Parse<Material>(words[0], true), shade).Value] = SKColor.Parse(words[shade + 1]);
        }
        return colours;
    }
}

/// <summary>Says for every ink which one takes its place: light, shadow, another dye.</summary>
public sealed class InkTable
{
    private readonly Ink[] _inks = new Ink[1 + Enum.GetValues<Material>().Length * Ink.SHADES];

    public InkTable(Func<Ink, Ink> map)
    {
        foreach (var material in Enum.GetValues<Material>())
            for (int shade = 0; shade < Ink.SHADES; shade++)
            {
                var ink = new Ink(material, shade);
                _inks[ink.Value] = map(ink);
            }
    }

    public Ink this[Ink ink] => ink.IsSolid ? _inks[ink.Value] : _inks[ink.Value].WithAlpha(ink.Alpha);

    public InkTable Then(InkTable next) => new(ink => next[this[ink]]);
}
