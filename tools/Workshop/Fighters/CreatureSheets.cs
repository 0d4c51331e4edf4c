using Quillmere.Workshop.Data;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>Strips of four for a fight, and faces for the order of turns.</summary>
internal static class CreatureSheets
{
    private const int STEPS = 4, ICON = 18, COLUMNS = 20, HEROES = 19;

    public static void Fill(AssetFolder assets)
    {
        FieldCreatures.Fill(assets);
        Canvas icons = new(COLUMNS * ICON, COLUMNS * ICON), lit = new(COLUMNS * ICON, COLUMNS * ICON);
        foreach (var (name, width, height, column, row) in Bestiary.Pictures)
        {
            if (!Menagerie.All.TryGetValue(name, out var creature))
                continue;
            assets.Picture($"Battle/{name}", Canvas.Sheet(STEPS, [.. Enumerable.Range(0, STEPS).Select(step => creature.Picture(width, height, 1, step))]));
            var face = Face(creature, width, height);
            icons.Draw(Card("night1", "night2", face), column * ICON, row * ICON);
            lit.Draw(Card("gold3", "gold5", face), column * ICON, row * ICON);
        }
        HeroSheets.Faces((face, column) =>
        {
            icons.Draw(Card("night1", "night2", face), column * ICON, HEROES * ICON);
            lit.Draw(Card("gold3", "gold5", face), column * ICON, HEROES * ICON);
        });
        assets.Picture("Icons/Turn Icons", icons);
        assets.Picture("Icons/Turn Icons_noBorder", lit);
    }

    private static Canvas Face(Creature creature, int width, int height)
    {
        // heads of people are where heads of people are
        var (x, y, size) = creature.Tall > 0 ? (width / 2f, height * (1 - 51 / creature.Tall), height * 22 / creature.Tall) : (creature.FaceX, creature.FaceY, creature.FaceSize);
        float zoom = ICON / size;
        return creature.Picture(width, height, zoom, 0).Cut((int)(x * zoom) - ICON / 2, (int)(y * zoom) - ICON / 2, ICON, ICON);
    }

    private static Canvas Card(Ink above, Ink below, Canvas face) => new Canvas(ICON, ICON).Fill(above).Rect(0, ICON * 2 / 3, ICON, ICON / 3, below).Draw(face, 0, 0);
}
