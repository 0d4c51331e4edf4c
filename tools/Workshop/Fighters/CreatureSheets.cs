/*
 * Draws the strips for a fight and fills two icon sheets of the same layout, one on plain cards
 * and one on gold. Fill walks through Bestiary.Pictures, fetches each creature from Menagerie and
 * lets Place put its face on both sheets. The sheets are handed over only at the end, so a name
 * that nobody has drawn throws before they are.
 */
using Quillmere.Workshop.Data;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Creature;

namespace Quillmere.Workshop.Fighters;

/// <summary>Strips of four for a fight, and faces for the order of turns.</summary>
internal static class CreatureSheets
{
    /// <summary>
    /// Rows count from 0, so the heroes have the last one, cells 380 to 399.
    /// </summary>
    private const int COLUMNS = 20, HEROES = 19;

    public static void Fill(AssetFolder assets)
    {
        FieldCreatures.Fill(assets);
        Canvas icons = new(COLUMNS * ICON, COLUMNS * ICON), lit = new(COLUMNS * ICON, COLUMNS * ICON);
        var drawn = new HashSet<string>();
        foreach (var (name, cell, secondCell) in Bestiary.Pictures)
        {
            var creature = Menagerie.Of(name);
            // A name may come again with other cells; its strip is still drawn once.
            if (drawn.Add(name))
                assets.Picture($"Battle/{name}", creature.Strip());
            Place(creature.Icon(), cell);
            if (secondCell is { } second)
                Place((creature.Changed ?? creature).Icon(), second);
        }
        HeroSheets.Faces((face, column) => Place(face, HEROES * COLUMNS + column));
        assets.Picture("Icons/Turn Icons", icons);
        assets.Picture("Icons/Turn Icons_noBorder", lit);

        void Place(Canvas face, int cell)
        {
            icons.Draw(Card(face), cell % COLUMNS * ICON, cell / COLUMNS * ICON);
            lit.Draw(Card("gold3", "gold5", face), cell % COLUMNS * ICON, cell / COLUMNS * ICON);
        }
    }

    /// <summary>Who is the colour of night would get lost on it.</summary>
    public static Canvas Card(Canvas face)
    {
        // The limit is 18 * 18 * 2 / 5 = 129 pixels of the whole card, so a face turns the card
        // teal from 130 on.
        int dusky = Enumerable.Range(0, ICON * ICON).Count(i => face[i % ICON, i / ICON] is { IsNone: false, Material: Material.Night or Material.Violet });
        return dusky > ICON * ICON * 2 / 5 ? Card("teal3", "teal2", face) : Card("night1", "night2", face);
    }

    private static Canvas Card(Ink above, Ink below, Canvas face) =>
        new Canvas(ICON, ICON).Fill(above).Rect(0, ICON * 2 / 3, ICON, ICON / 3, below).Draw(face, 0, 0);
}
