/*
 * Prints the names in stock, grouped by source, or draws chosen samples into one labelled picture
 * and saves it enlarged. Show picks the samples from its arguments, and Arrange sets them in rows
 * from left to right. Arrange works in two passes, since the sheet's height is known only when the
 * last sample has its place.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Lettering;

namespace Quillmere.Workshop.Maps;

/// <summary>Shows what maps can be made of, each with its name.</summary>
public static class ContactSheet
{
    private const int WIDE = 640, GAP = 6, LABEL = 11, LETTER = 6, ZOOM = 2;

    /// <summary>"grounds", "rooms", "wares", or words: the things that have one of them in their name or in that of their class or sheet.</summary>
    public static int Show(string[] args)
    {
        // A path alone isn't enough: with fewer than two arguments the names are listed and
        // nothing is saved.
        if (args is not [.. { Length: > 0 } words, var path])
        {
            foreach (var source in Stock.Names.GroupBy(thing => thing.Source, thing => thing.Name))
                Console.WriteLine($"{source.Key}: {string.Join(", ", source)}");
            Console.WriteLine("To see them: stock WORD… out.png, stock grounds out.png, stock rooms out.png, stock wares out.png");
            return 0;
        }
        // The three keywords count only when alone; "rooms oak" searches for either word. Sorting
        // by height in whole tiles keeps rows even.
        Arrange(words switch
        {
            ["grounds"] => Samples.Grounds(),
            ["rooms"] => Samples.Rooms(),
            ["wares"] => Wares.Names.Select(name => (name, Wares.Picture(name))),
            _ => Stock.Names.Where(thing => words.Any($"{thing.Source} {thing.Name}".ToLowerInvariant().Contains))
                .Select(thing => (thing.Name, Stock.Find(thing.Name).Picture)).OrderBy(thing => thing.Picture.Height / Landscape.TILE),
        }).Save(path, ZOOM);
        return 0;
    }

    private static Canvas Arrange(IEnumerable<(string Name, Canvas Picture)> samples)
    {
        var letters = GlyphSheet.Read(Resource.Text("SmallMono.face.txt"));
        var places = new List<(string Name, Canvas Picture, int X, int Y)>();
        int left = GAP, top = GAP, bottom = 0;
        foreach (var (name, picture) in samples)
        {
            // A long name widens its column: ten letters under a 16 pixel picture take 60.
            var wide = Math.Max(picture.Width, name.Length * LETTER);
            // The next row starts below the tallest sample so far: after one 16 pixels high,
            // bottom is 6 + 11 + 16 = 33 and top becomes 39.
            if (left + wide > WIDE)
                (left, top) = (GAP, bottom + GAP);
            places.Add((name, picture, left, top));
            (left, bottom) = (left + wide + GAP, Math.Max(bottom, top + LABEL + picture.Height));
        }
        var sheet = new Canvas(WIDE, bottom + GAP).Fill("bone4");
        foreach (var (name, picture, x, y) in places)
        {
            // A character without a glyph leaves its space blank.
            sheet.Draw(picture, x, y + LABEL);
            for (var at = 0; at < name.Length; at++)
                foreach (var (i, j) in letters.GetValueOrDefault($"{name[at]}")?.Filled() ?? [])
                    sheet[x + at * LETTER + i, y + LABEL - 3 + j] = "night0";
        }
        return sheet;
    }
}
