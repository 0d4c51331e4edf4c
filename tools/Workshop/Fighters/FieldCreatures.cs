/*
 * Draws the creatures small onto numbered character sheets and tells which sheet and figure a name
 * has. One table of names serves both ways: Fill walks it and makes a picture of each row, while
 * Find searches it, so picture and lookup agree because they read the same order. Block does the
 * drawing for Fill: it fits a creature from Menagerie into a person's cell and repeats it for each
 * facing and step.
 */
using Quillmere.Workshop.Data;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Fighters;

/// <summary>The same creatures as they roam the maps, small and seen from the side: "CharSet/Creatures 1", "2" and so on.</summary>
public static class FieldCreatures
{
    /// <summary>
    /// Find gives this name bare, with the number of the sheet behind it; Fill puts CharSet/ before
    /// it.
    /// </summary>
    private const string SHEET = "Creatures ";

    /// <summary>Small fry stays smaller than whoever carries the post.</summary>
    private const float LARGEST = 0.55f;

    /// <summary>Maps know a figure by its place here: newcomers go to the end.</summary>
    private static readonly string[][] _sheets =
    [
        ["Paper Moth", "Ink Mouse", "Tipsy Wasp", "Mud Crab", "Reed Newt", "Hedge Boar", "Button Magpie", "Cross Goose"],
        ["Ledge Lizard", "Pounce Spider", "Kobold Digger", "Kobold Nurse", "Deep Sleepwalker", "Green Slime", "Wyvern", "Floating Potion"],
        ["Vampire Spider", "Silver Serpent", "Staring Eye", "Candle Wisp", "Footman", "Bailiff's Pike", "Bailiff's Blade", "Fragile"],
        ["Curtain Thief", "Curtain Chief", "Runaway Dumpling", "IOU", "Jar of Summer", "Jar of Thunder", "Jar of Landslides", "Jar of Winter"],
        ["Gully Hawk", "Old Gully Hawk", "Bear Cub", "Its Mother", "Gully Phantom", "Cold Hen", "Sick Hen", "Cross Hen"],
        ["Niro Skunk", "Spitting Lily", "Plains Wolf", "Cadmia Wasp", "Ink Eel", "Harbour Witchlight", "Basilisk", "Old Grumble"],
        ["Ostrey Ghost", "Ostrey Choir", "Unkept Promise", "Blue Slime", "Return to Sender", "Rolling Badger", "Acid Llama", "Crying Heron"],
        ["Mountain Goat", "Old Hedge Boar", "Sun Sprite", "Water Sprite", "Earth Sprite", "Tired Spirit", "Fire Sprite", "Flame Lizard"],
        ["Wax Goblin", "Red Slime", "Kobold on Holiday", "Candle End", "Red Bear", "Green Bear", "Pale Bear", "Patchwork Bear"],
        ["Crystal Crab", "Banshee", "Stack Alligator", "Paper Warthog", "Loose Horror", "Great Reed Newt", "Great Mud Crab", "Drowned Word"],
        ["Swallowed Word", "Word Let Out", "Lost Property", "Lost Potion", "Lost Shield", "Lost Sword", "Lost Staff", "Buttons"],
        ["First Shout", "Wax Wurm", "The File", "The Stamp", "The Seal", "Loudest Silence"],
    ];

    /// <summary>Which sheet, and which figure on it.</summary>
    public static (string Sheet, int Number) Find(string name)
    {
        // Sheets count from 1 and figures from 0: "Kobold Digger" is third in the second row and
        // gives ("Creatures 2", 2). The match is exact, and the first one wins.
        for (var sheet = 0; sheet < _sheets.Length; sheet++)
            if (Array.IndexOf(_sheets[sheet], name) is >= 0 and var number)
                return (SHEET + (sheet + 1), number);
        throw new KeyNotFoundException($"No \"{name}\" roams the maps.");
    }

    internal static void Fill(AssetFolder assets)
    {
        for (var sheet = 0; sheet < _sheets.Length; sheet++)
            assets.Picture($"CharSet/{SHEET}{sheet + 1}", PeopleRoom.Sheet([.. _sheets[sheet].Select(Block)]));
    }

    internal static Canvas Block(string name)
    {
        var creature = Menagerie.Of(name);
        // The tightest of three limits wins: the cell's width, its height less 2, and LARGEST. The
        // 2 spare pixels are the gap below the feet and the hop on odd steps.
        var zoom = MathF.Min(MathF.Min(Person.WIDTH / (float)creature.CellWidth, (Person.HEIGHT - 2f) / creature.CellHeight), LARGEST);
        var block = new Canvas(Person.STEPS * Person.WIDTH, 4 * Person.HEIGHT);
        foreach (var facing in Enum.GetValues<Facing>())
            for (var step = 0; step < Person.STEPS; step++)
            {
                var picture = creature.Picture(zoom, step, turned: facing is Facing.Left or Facing.Down);
                // Centred across the cell, one pixel above its lower edge, or two on odd steps, so
                // that it bobs. The facing's number picks the row, and the block has room for the
                // values 0 to 3.
                block.Draw(picture, step * Person.WIDTH + (Person.WIDTH - picture.Width) / 2,
                    ((int)facing + 1) * Person.HEIGHT - picture.Height - 1 - step % 2);
            }
        return block;
    }
}
