/*
 * Builds one picture for judging creatures and saves it to the given file. Show turns each name
 * into an entry through Menagerie and Entry, sorts the entries into rows, then paints a piece of
 * the arena's backdrop behind each row and draws the entries on it. The rows come first, because
 * the picture's size follows from them.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Maps;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Fighters;

/// <summary>Lines up a few enemies before a backdrop, to judge them: Duvo for scale, then each with its face and its figure for maps.</summary>
public static class Parade
{
    /// <summary>The floor of a backdrop ends where the party's windows begin.</summary>
    private const int FLOOR = 180, DUVO = 56, DUVO_HIGH = 70, BESIDE = 28, GAP = 4, WIDEST = 480;

    public static int Show(string[] args)
    {
        if (args is not [var arena, var zoom, var file, _, ..])
        {
            Console.Error.WriteLine("creature ARENA zoom out.png NAME… Up to three are shown with all their steps.");
            return 1;
        }
        var backdrop = MapRoom.Backdrop(int.Parse(arena));
        var rows = new List<List<Canvas>>();
        // Six arguments are three settings and three names. With a fourth name, each creature
        // shows just its first step.
        foreach (var entry in args[3..].Select(name => Entry(Menagerie.Of(name), allSteps: args.Length <= 6)))
        {
            // Duvo's 56 pixels count towards the 480, which leaves 424. A wider entry still gets
            // in, in a row of its own.
            if (rows.Count == 0 || rows[^1].Sum(other => other.Width) + entry.Width > WIDEST)
                rows.Add([Duvo.Draw(new Model(DUVO, DUVO_HIGH), Duvo.Poses.Stand, new(DUVO / 2, DUVO_HIGH - 1))]);
            rows[^1].Add(entry);
        }

        var picture = new Canvas(rows.Max(row => row.Sum(entry => entry.Width)), rows.Sum(High));
        int bottom = 0;
        foreach (var row in rows)
        {
            int top = bottom, left = 0;
            bottom += High(row);
            // Row 180 of the backdrop meets the bottom of the strip. A strip taller than that
            // repeats the backdrop's top line instead of reading above it.
            picture.Map(0, top, picture.Width, bottom - top, (x, y, _) => backdrop[x % backdrop.Width, Math.Max(0, FLOOR - bottom + y)]);
            foreach (var entry in row)
            {
                picture.Draw(entry, left, bottom - GAP / 2 - entry.Height);
                left += entry.Width;
            }
        }
        picture.Save(file, int.Parse(zoom));
        return 0;
    }

    private static int High(List<Canvas> row) => row.Max(entry => entry.Height) + GAP;

    private static Canvas Entry(Creature creature, bool allSteps)
    {
        var strip = creature.Strip().Cut(0, 0, creature.CellWidth * (allSteps ? Creature.STEPS : 1), creature.CellHeight);
        var entry = new Canvas(strip.Width + BESIDE, Math.Max(strip.Height, Creature.ICON + Person.HEIGHT));
        return entry.Draw(strip, 0, entry.Height - strip.Height)
            .Draw(CreatureSheets.Card(creature.Icon()), strip.Width + GAP, entry.Height - Person.HEIGHT - Creature.ICON)
            .Draw(FieldCreatures.Block(creature.Name).Cut(0, Person.HEIGHT, Person.WIDTH, Person.HEIGHT), strip.Width + 1, entry.Height - Person.HEIGHT);
    }
}
