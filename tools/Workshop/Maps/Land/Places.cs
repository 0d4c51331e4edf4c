/*
 * Splits text at spaces and parses each "x,y" lazily, so a malformed place throws only once the
 * result is enumerated.
 */
using System.Globalization;

namespace Quillmere.Workshop.Maps;

/// <summary>Places on a map, written "x,y" in tiles.</summary>
internal static class Places
{
    public static IEnumerable<(double X, double Y)> All(string places) => places.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Parse);

    public static (double X, double Y) Parse(string place)
    {
        // Without a comma this is -1, and the slice below throws.
        var comma = place.IndexOf(',');
        return (double.Parse(place.AsSpan(0, comma), CultureInfo.InvariantCulture), double.Parse(place.AsSpan(comma + 1), CultureInfo.InvariantCulture));
    }
}
