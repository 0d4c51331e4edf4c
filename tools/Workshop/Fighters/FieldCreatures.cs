using Quillmere.Workshop.Data;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Fighters;

/// <summary>The same creatures as they roam the maps, small and seen from the side: "CharSet/Creatures 1", "2" and so on.</summary>
public static class FieldCreatures
{
    private const string SHEET = "Creatures ";

    private static readonly string[][] _sheets =
    [
        ["Paper Moth", "Ink Mouse", "Tipsy Wasp", "Mud Crab", "Reed Newt", "Hedge Boar", "Button Magpie", "Cross Goose"],
        ["Ledge Lizard", "Pounce Spider", "Kobold Digger", "Kobold Nurse", "Deep Sleepwalker", "Green Slime", "Wyvern", "Floating Potion"],
        ["Vampire Spider", "Silver Serpent", "Staring Eye", "Candle Wisp", "Footman", "Bailiff's Pike", "Bailiff's Blade", "Fragile"],
        ["Curtain Thief", "Curtain Chief", "Tilly Hare", "Arger", "Head Clerk", "Crisp", "Ziam", "IOU"],
    ];

    /// <summary>Which sheet, and which figure on it.</summary>
    public static (string Sheet, int Number) Find(string name)
    {
        for (var sheet = 0; sheet < _sheets.Length; sheet++)
            if (Array.IndexOf(_sheets[sheet], name) is >= 0 and var number)
                return (SHEET + (sheet + 1), number);
        throw new KeyNotFoundException($"No \"{name}\" roams the maps.");
    }

    public static bool Knows(string name) => Array.Exists(_sheets, sheet => sheet.Contains(name));

    internal static void Fill(AssetFolder assets)
    {
        for (var sheet = 0; sheet < _sheets.Length; sheet++)
            assets.Picture($"CharSet/{SHEET}{sheet + 1}", PeopleRoom.Sheet([.. _sheets[sheet].Select(Block)]));
    }

    internal static Canvas Block(string name)
    {
        var creature = Menagerie.Of(name);
        var zoom = MathF.Min(MathF.Min(Person.WIDTH / (float)creature.CellWidth, (Person.HEIGHT - 2f) / creature.CellHeight), creature.Tall > 0 ? 0.62f : 0.78f);
        var block = new Canvas(Person.STEPS * Person.WIDTH, 4 * Person.HEIGHT);
        foreach (var facing in Enum.GetValues<Facing>())
            for (var step = 0; step < Person.STEPS; step++)
            {
                var picture = creature.Picture(zoom, step, turned: facing is Facing.Left or Facing.Down);
                block.Draw(picture, step * Person.WIDTH + (Person.WIDTH - picture.Width) / 2, ((int)facing + 1) * Person.HEIGHT - picture.Height - 1 - step % 2);
            }
        return block;
    }
}
