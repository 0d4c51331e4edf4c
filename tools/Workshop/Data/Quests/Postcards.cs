using Quillmere.Workshop.Maps;
using static Quillmere.MapIds;

namespace Quillmere.Workshop.Data;

/// <summary>Two lie in every region, and the log names the regions that still have some: two to a line, or they wouldn't fit.</summary>
internal static class Postcards
{
    /// <param name="Name">"English|日本語".</param>
    /// <param name="One">Where the first lies: the map, and which of its switches remembers that it's found.</param>
    /// <param name="Opens">The chapter that leads there, if the cards are asked for before.</param>
    private sealed record Region(string Name, (int Map, int Switch) One, (int Map, int Switch) Other, int Opens = 0)
    {
        public Condition IsEmpty => Story.OfMap(One.Map, One.Switch) & Story.OfMap(Other.Map, Other.Switch);

        public Condition? IsOpen => Opens > 0 ? Story.CHAPTER >= Opens : null;
    }

    private static readonly (Region One, Region Other)[] LINES =
    [
        (new("Ambren|アンブレン", (UNDER_AMBREN, 0), (LOW_SHORE, 1)), new("the Springs and the Quarry|泉と石切り場", (SPRINGS, 0), (QUARRY, 4))),
        (new("Castle Ardel|アーデル城", (ARDEL, 5), (ARDEL_HALLS, 1)), new("the Blood Forest|紅の森", (BLOOD_FOREST, 6), (RED_HOLLOW, 7))),
        (new("Norwick|ノーウィック", (NORWICK, 3), (NIRO_THICKET, 2)), new("Brenna's and Pelluna|ブレナの店とペルーナ", (BRENNAS, 3), (SORTING_HALL, 8))),
        (new("Ostrey|オストレイ", (SNOW_PASS, 4), (FEAST_HALL, 0), Opens: 6), new("the Holy Land|聖地", (HOLY_LAND, 4), (UMBRATH, 4), Opens: 7)),
        (new("Velharth|ヴェルハース", (STARWAY, 3), (ARCHIVE, 2), Opens: 8), new("the mere|湖の底", (BARE_MERE, 1), (HEAD_OFFICE, 1), Opens: 9)),
    ];

    public static readonly Passage[] WhereTheyLie =
    [
        .. LINES.SelectMany(line => Of(line.One, line.Other)),
        new("places where nobody can go yet.|まだ行けない所。", Until: LINES[^1].Other.IsOpen),
    ];

    private static IEnumerable<Passage> Of(Region one, Region other)
    {
        var (name, otherName) = (one.Name.Split('|'), other.Name.Split('|'));
        yield return new($"{name[0]}, {otherName[0]}|{name[1]}、{otherName[1]}", Since: other.IsOpen, Until: one.IsEmpty) { OrUntil = other.IsEmpty };
        yield return new(one.Name, Since: other.IsOpen, Until: one.IsEmpty) { AndSince = [other.IsEmpty] };
        yield return new(other.Name, Since: other.IsOpen, Until: other.IsEmpty) { AndSince = [one.IsEmpty] };
        if (other.IsOpen != null)
            yield return new(one.Name, Since: one.IsOpen, Until: one.IsEmpty) { OrUntil = other.IsOpen };
    }
}
