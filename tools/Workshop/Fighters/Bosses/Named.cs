/*
 * Lists the named fighters and their helpers as Creature values. Each entry joins a name, a cell
 * size and a face point to a drawing method from a class such as Nash, Maranda or Observatory, and
 * "with" then sets things like shadow, beat and body. Three looks have fields of their own because
 * they are needed outside their place in the list: MonsterSheets puts Storm on a sheet, and draws
 * the later stages of Arger and Nash in cells that must fit the first ones. Arger grows there from
 * 48 to 64 high, and its offset of -16 makes up the difference.
 */
namespace Quillmere.Workshop.Fighters;

/// <summary>People with a name and a reason, and whoever they send for: the size of the cell, and where the face is.</summary>
internal static class Named
{
    /// <summary>The scripts that change these in a fight know the size of the later cells by heart, and reckon from the first.</summary>
    public static readonly Creature
        ArgerAtFirst = Sketch.Of("Arger", 32, 48, (1, -30), s => Ardel.Arger(s, 0)),
        NashAtTheDoor = Sketch.Of("Nash at the Door", 32, 32, (1, -15), s => Nash.AtTheDoor(s, 0)) with { Beat = 320 },
        Storm = Sketch.Of("Maranda", 96, 96, (3, -62), Maranda.Storm, 38);

    /// <summary>
    /// Static fields are filled from top to bottom, so ArgerAtFirst, NashAtTheDoor and Storm must
    /// stay above this list; below it they would still be null when it is built. The face point has
    /// to follow the drawing: Nash's lesson puts his head at (2, -69), and his entry says (3, -70).
    /// Where one method serves several entries, a lambda passes the number, as with the four debts
    /// from 0 to 3. MonsterSheets asks Menagerie for the jars by these same names, so a jar must be
    /// renamed in both places.
    /// </summary>
    public static readonly Creature[] All =
    [
        Sketch.Of("Nash", 96, 88, (3, -70), Nash.Lesson) with { Shadow = 0.5f, Beat = 260, Body = new(24, 2, 52, 84) },
        Sketch.Of("Nash on the Pier", 96, 88, (4, -69), Nash.Pier) with { Shadow = 0.5f, Body = new(24, 2, 52, 84) },
        Sketch.Of("Nash Held Up", 116, 138, (6, -90), Nash.HeldUp) with { Beat = 300, Body = new(28, 30, 64, 100) },
        Lifeline.Drop,
        Lifeline.Siphon,
        NashAtTheDoor,

        Sketch.Of("Tilly Hare", 80, 100, (7, -67), Ardel.Tilly) with { Shadow = 0.45f, Beat = 130 },
        ArgerAtFirst,
        Sketch.Of("Head Clerk", 46, 66, (4, -47), Ardel.HeadClerk) with { Shadow = 0.6f },
        Sketch.Of("IOU", 28, 32, (0, -15), s => Ardel.Debt(s, 0)),
        Sketch.Of("Unpaid Bill", 28, 32, (0, -15), s => Ardel.Debt(s, 1)),
        Sketch.Of("Second Reminder", 28, 32, (0, -15), s => Ardel.Debt(s, 2)),
        Sketch.Of("Final Demand", 28, 32, (0, -15), s => Ardel.Debt(s, 3)) with { Beat = 140 },

        Sketch.Of("Crisp", 110, 110, (8, -90), Hallows.Crisp) with { Shadow = 0.45f, Beat = 300 },
        Sketch.Of("Ziam", 108, 116, (12, -70), Hallows.Ziam) with { Shadow = 0.6f },

        Sketch.Of("Captain Brand", 114, 116, (7, -81), Pirates.Brand) with { Shadow = 0.55f, Beat = 320 },
        Sketch.Of("Rum Mate", 52, 68, (2, -51), Pirates.Gull) with { Shadow = 0.6f, Beat = 280 },
        Sketch.Of("Bomb Mate", 50, 66, (-5, -49), Pirates.Bomber) with { Shadow = 0.7f, Beat = 140 },

        Sketch.Of("Chef Cleave", 74, 98, (11, -51), Brigade.Cleave, 21) with { Shadow = 0.7f, Beat = 280 },
        Sketch.Of("Chef Skewer", 66, 100, (7, -61), Brigade.Skewer, 21) with { Shadow = 0.6f },
        Sketch.Of("Chef Bash", 66, 68, (9, -42), Brigade.Bash, 21) with { Shadow = 0.8f, Beat = 240 },
        Sketch.Of("Chef Whip", 68, 82, (8, -49), Brigade.Whip, 21) with { Shadow = 0.7f, Beat = 120 },
        Sketch.Of("Riri", 46, 74, (1, -43), Ririmisu.Riri, 20) with { Shadow = 0.5f },
        Sketch.Of("Miri", 50, 58, (1, -38), Ririmisu.Miri, 20) with { Shadow = 0.5f, Beat = 150 },
        Sketch.Of("Misu", 48, 64, (1, -40), Ririmisu.Misu, 20) with { Shadow = 0.5f, Beat = 130 },
        Sketch.Of("Sumi", 50, 58, (1, -37), Ririmisu.Sumi, 20) with { Shadow = 0.5f, Beat = 240 },
        Sketch.Of("Rimi", 48, 58, (1, -35), Ririmisu.Rimi, 20) with { Shadow = 0.5f },
        Sketch.Of("Aunt Ririmisu", 58, 80, (3, -55), Ririmisu.Aunt) with { Shadow = 0.75f, Beat = 280 },
        Sketch.Of("Runaway Dumpling", 24, 28, (1, -11), Ririmisu.Dumpling) with { Shadow = 0.6f, Beat = 110 },
        Sketch.Of("Octavia", 98, 118, (9, -57), Octavia.Herself, 42) with { Beat = 280 },
        Octavia.ForWarriors,
        Octavia.ForBards,
        Octavia.ForArchers,
        Octavia.ForMages,

        Sketch.Of("Night Watchman", 116, 130, (8, -94), Watchman.Draw) with { Beat = 320 },
        Sketch.Of("Inspector of Airmail", 116, 124, (6, -79), Inspector.Draw, 32) with { Beat = 120, Shadow = 0.35f },
        Sketch.Of("Maranda", 64, 86, (2, -64), Maranda.Herself) with { Shadow = 0.7f, Beat = 260, Changed = Storm },
        Sketch.Of("Jar of Summer", 32, 32, (0, -11), Maranda.Summer, 26) with { Shadow = 0.8f },
        Sketch.Of("Jar of Thunder", 32, 32, (0, -11), Maranda.Thunder, 26) with { Shadow = 0.8f },
        Sketch.Of("Jar of Landslides", 32, 32, (0, -11), Maranda.Landslides, 26) with { Shadow = 0.8f },
        Sketch.Of("Jar of Winter", 32, 32, (0, -11), Maranda.Winter, 26) with { Shadow = 0.8f },
        Sketch.Of("Oriel", 70, 116, (2, -77), Observatory.Oriel) with { Beat = 280 },
        Sketch.Of("Clockwork Husband", 68, 102, (4, -74), Observatory.Husband) with { Shadow = 0.6f },
        Baramon.Stage(0),
        Sketch.Of("Uninvited Guest", 78, 94, (2, -63), Guest.Draw) with { Shadow = 0.7f },
    ];
}
