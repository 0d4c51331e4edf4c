namespace Quillmere.Workshop.Kit;

/// <summary>Drawings that are kept as rows of characters beside the code. Names are unique in the whole workshop.</summary>
public static class Resource
{
    public static string Text(string name)
    {
        using var stream = typeof(Resource).Assembly.GetManifestResourceStream(name)
            ?? throw new FileNotFoundException($"There is no drawing called {name}.");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd().ReplaceLineEndings("\n");
    }
}
