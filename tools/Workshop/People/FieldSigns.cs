using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.People;

/// <summary>Signs that lie on the ground or hang over heads.</summary>
internal static class FieldSigns
{
    private const int TILE = 16;

    /// <summary>Where a carrier takes off: a postmark on the ground in four colours, and below each its glow.</summary>
    public static Canvas FlyingCircles()
    {
        Material[] dyes = [Material.Gold, Material.Sky, Material.Teal, Material.Violet];
        var circles = new Canvas(dyes.Length * TILE, 2 * TILE);
        for (int i = 0; i < dyes.Length; i++)
        {
            var dye = dyes[i];
            circles.Draw(Mark(new(dye, 3), new(dye, 4)), i * TILE, 0).Draw(Mark(new(dye, 5), new(dye, 6)), i * TILE, TILE);
        }
        return circles;
    }

    private static Canvas Mark(Ink ring, Ink middle)
    {
        var mark = new Canvas(TILE, TILE).Oval(8, 8, 8, 7, ring).Oval(8, 8, 6.6, 5.6, Ink.None).Oval(8, 8, 5.2, 4.2, middle).Oval(8, 8, 3.8, 2.9, Ink.None);
        return mark.Rect(2, 7, 12, 3, ring).Row(3, 8, 10, middle);
    }

    /// <summary>Bobs over whoever has something to say: main story, side quest, done, a quest of the four.</summary>
    public static Canvas QuestMarks() => PeopleRoom.Sheet([.. new[] { "letter2", "letter1", "quill", "red-seal" }.Select(item =>
    {
        var block = new Canvas(3 * Person.WIDTH, 4 * Person.HEIGHT);
        for (int cell = 0; cell < 12; cell++)
            block.Draw(ItemSheet.Icon(item), cell % 3 * Person.WIDTH + 4, cell / 3 * Person.HEIGHT + 14 - cell % 3 % 2 * 2);
        return block;
    })]);
}
