/*
 * Reads drawings from text resources and paints them in materials chosen by the caller. The
 * constructor checks and stores the rows by name; Paint looks a name up and turns each character
 * into a material and a shade, so one drawing can serve for many icons.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Icons;

/// <summary>Small drawings without colours: rows of digits and letters that are shades of up to three materials.</summary>
internal sealed class Drawings
{
    public const int WIDTH = 16, HEIGHT = 11;

    private readonly Dictionary<string, string[]> _rows = [];

    public Drawings(params ReadOnlySpan<string> files)
    {
        foreach (string file in files)
            foreach (var (heading, rows) in Resource.Entries(file))
            {
                // Only the first word of a heading is the name. It must be unique across all the
                // files, or Add throws.
                string name = heading.Split(' ')[0];
                if (rows.Length != HEIGHT || rows.Any(row => row.Length != WIDTH))
                    throw new FormatException($"{file}: {name} is not {WIDTH} x {HEIGHT}: {string.Join(' ', rows.Select(row => row.Length))}");
                _rows.Add(name, rows);
            }
    }

    public Canvas Paint(string name, params ReadOnlySpan<Material> materials)
    {
        string[] rows = _rows.TryGetValue(name, out string[]? found) ? found : throw new FormatException($"There is no drawing called {name}.");
        var icon = new Canvas(WIDTH, HEIGHT);
        for (int y = 0; y < HEIGHT; y++)
            for (int x = 0; x < WIDTH; x++)
                if (rows[y][x] != '.')
                {
                    // The order of the cases matters, since small letters come after capitals and
                    // capitals after digits. '3' is shade 3 of the first material, 'c' shade 2 of
                    // the second, 'B' shade 1 of the third.
                    var (which, shade) = rows[y][x] switch { >= 'a' and var c => (1, c - 'a'), >= 'A' and var c => (2, c - 'A'), var c => (0, c - '0') };
                    // A drawing that uses more materials than it is given throws here. Deep lowers
                    // shades from 3 up by one, so outside stone and bone 2 and 3 look the same.
                    icon[x, y] = Deep(materials[which], shade);
                }
        return icon;
    }

    /// <summary>All but stone and bone look faded in their lightest shades.</summary>
    private static Ink Deep(Material material, int shade) =>
        new(material, shade >= 3 && material is not (Material.Stone or Material.Bone) ? shade - 1 : shade);
}
