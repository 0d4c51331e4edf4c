/*
 * Turns a text sheet into named pictures or things. Entries cuts and draws the sheet lazily, so
 * each new enumeration reads it again; Pictures drops the kind, while Things lets it choose how
 * the picture stands, lies or shines.
 */
using System.Text.RegularExpressions;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Reads sheets of small drawings: "= name kind", a key, and rows of characters up to the next empty line.</summary>
internal static partial class Drawn
{
    private const double SMALL_FLAME = 0.65;

    /// <summary>
    /// A name that occurs twice in the sheet throws here.
    /// </summary>
    public static Dictionary<string, Canvas> Pictures(string sheet) => Entries(sheet).ToDictionary(entry => entry.Name, entry => entry.Picture);

    public static IEnumerable<(string Name, Func<int, Thing> Make)> Things(string sheet) => Entries(sheet).Select(entry =>
    {
        // A new kind needs an arm here and a word in the Heading pattern; with the pattern alone
        // it would fall through to the last arm and fail as a width.
        var thing = entry.Kind switch
        {
            "" => Thing.Standing(entry.Picture),
            "glowing" => Thing.Standing(entry.Picture, shines: true),
            "burning" => Thing.Standing(entry.Picture, shines: true) with { Flame = SMALL_FLAME },
            "alight" => Thing.Lamp(entry.Picture),
            "flat" => Thing.Lying(entry.Picture),
            "soft" => Thing.Soft(entry.Picture),
            "hanging" => Thing.Hanging(entry.Picture, 12),
            var wide => Thing.Standing(entry.Picture, int.Parse(wide["wide ".Length..])),
        };
        // Every call gives the same thing, whatever the number.
        return (entry.Name, (Func<int, Thing>)(_ => thing));
    });

    private static IEnumerable<(string Name, string Kind, Canvas Picture)> Entries(string sheet)
    {
        // The piece before the first "\n= " is dropped, so even the first entry needs a line break
        // before it.
        foreach (var entry in Resource.Text(sheet).Split("\n= ")[1..])
        {
            var lines = entry.TrimEnd('\n').Split('\n');
            var heading = Heading().Match(lines[0]).Groups;
            yield return (heading[1].Value, heading[2].Value, Stamp.Draw(lines[1], string.Join('\n', lines[2..])));
        }
    }

    /// <summary>
    /// "long table wide 24" gives "long table" and "wide 24"; an unknown last word stays in the
    /// name.
    /// </summary>
    [GeneratedRegex(@"^(.*?)(?: (glowing|burning|alight|flat|soft|hanging|wide \d+))?$")]
    private static partial Regex Heading();
}
