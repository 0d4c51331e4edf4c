using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Reads sheets of small drawings: a name, a key, and rows of characters up to the next empty line.</summary>
internal static class Drawn
{
    public static Dictionary<string, Canvas> Pictures(string sheet) => Entries(sheet).ToDictionary(entry => entry.Name, entry => entry.Picture);

    public static IEnumerable<(string Name, Func<int, Thing> Make)> Things(string sheet) => Entries(sheet).Select(entry =>
    {
        var thing = entry.Kind switch
        {
            "glowing" => Thing.Standing(entry.Picture, shines: true),
            "flat" => Thing.Lying(entry.Picture),
            "soft" => Thing.Soft(entry.Picture),
            "alight" => Thing.Lamp(entry.Picture),
            "" => Thing.Standing(entry.Picture),
            _ when entry.Kind.StartsWith("wide ", StringComparison.Ordinal) => Thing.Standing(entry.Picture, int.Parse(entry.Kind[5..])),
            _ => throw new FormatException($"{sheet}: {entry.Name} can't be \"{entry.Kind}\"."),
        };
        return (entry.Name, (Func<int, Thing>)(_ => thing));
    });

    private static IEnumerable<(string Name, string Kind, Canvas Picture)> Entries(string sheet)
    {
        foreach (var entry in Resource.Text(sheet).Split("\n= ")[1..])
        {
            var lines = entry.TrimEnd('\n').Split('\n');
            var kind = lines[0].EndsWith(" flat", StringComparison.Ordinal) ? "flat" : lines[0].EndsWith(" soft", StringComparison.Ordinal) ? "soft" : lines[0].EndsWith(" glowing", StringComparison.Ordinal) ? "glowing" : lines[0].EndsWith(" alight", StringComparison.Ordinal) ? "alight"
                : lines[0].IndexOf(" wide ", StringComparison.Ordinal) is var at and > 0 ? lines[0][(at + 1)..] : "";
            yield return (lines[0][..^(kind.Length + (kind.Length > 0 ? 1 : 0))], kind, Stamp.Draw(lines[1], string.Join('\n', lines[2..])));
        }
    }
}
