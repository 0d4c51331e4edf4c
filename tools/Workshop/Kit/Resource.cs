namespace Quillmere.Workshop.Kit;

/// <summary>Drawings that are kept as rows of characters beside the code. Names are unique in the whole workshop.</summary>
public static class Resource
{
    /// <summary>The entries of a sheet: a name, and the rows below it up to the next empty line. What comes first explains the sheet.</summary>
    public static IEnumerable<(string Name, string[] Rows)> Entries(string sheet) => Text(sheet).Split("\n\n").Skip(1).Select(static block =>
    {
        string[] lines = Stamp.Rows(block);
        return (lines[0], lines[1..]);
    });

    public static string Text(string name)
    {
        using var stream = typeof(Resource).Assembly.GetManifestResourceStream(name)
            ?? throw new FileNotFoundException($"There is no drawing called {name}.");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd().ReplaceLineEndings("\n");
    }
}
