/*
 * Draws the sheets of walking figures and stores them in the AssetFolder by name. Fill gathers
 * people from the tables of several classes, has each draw their own block of steps and sides, and
 * lets Sheet lay the blocks out in a grid. Sleepers are drawn from the same people as the waking
 * sheets, so the dictionary of sheets has to be built before them.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Maps;

namespace Quillmere.Workshop.People;

/// <summary>Everybody who walks on a map, eight to a sheet.</summary>
public static class PeopleRoom
{
    private const int COLUMNS = 4, PEOPLE = 8, PASSERS_BY = 4;

    public static void Fill(AssetFolder assets)
    {
        // The null keeps the fifth place empty, so the axe picture stays in the sixth.
        assets.Picture("CharSet/Heroes", Sheet(
            Heroes.Duvo.Block(), Heroes.Aldric.Block(), Heroes.Mira.Block(), Heroes.Corin.Block(), null, Heroes.AldricWithAnAxe.Block()));
        assets.Picture("CharSet/Animals", Animals.Sheet());
        assets.Picture("CharSet/QuestIcon", FieldSigns.QuestMarks());
        assets.Picture("Icons/FlyingCircles", FieldSigns.FlyingCircles());
        Lanterns.Fill(assets);
        DuvoSheets.Fill(assets);
        assets.Picture("CharSet/DuvoActions", DuvoActions.Sheet());
        // Names must differ across all four sources, since ToDictionary throws on a duplicate key.
        var sheets = Townsfolk.Sheets.Concat(HeadOfficeStaff.Sheets).Concat(Opponents.Sheets).Concat(Velharthers.Sheets).ToDictionary();
        foreach (var (sheet, people) in sheets)
            assets.Picture($"CharSet/{sheet}", Sheet([.. people.Select(person => person.Block())]));
        // A sleeper's place on the new sheet is their order within the group, not their waking
        // number.
        foreach (var sleepers in Cast.Sleepers.GroupBy(one => Cast.Asleep(one.Who).Sheet))
            assets.Picture($"CharSet/{sleepers.Key}", Sheet([.. sleepers.Select(one => Sleepers.Block(sheets[one.Who.Sheet][one.Who.Number], one.Sits))]));
        assets.Picture("CharSet/Writers", Sheet([.. Townsfolk.Writers.Select(writer => writer.Block().Map(Washes.INK))]));
        // Numbers run on from sheet to sheet: Villagers1 holds 0 to 7, Villagers4 holds 24 to 31.
        for (int sheet = 0; sheet < PASSERS_BY; sheet++)
            assets.Picture($"CharSet/Villagers{sheet + 1}",
                Sheet([.. Enumerable.Range(sheet * PEOPLE, PEOPLE).Select(number => Townsfolk.PasserBy(number).Block())]));
    }

    /// <summary>The sheet is always full size; places without anybody stay empty.</summary>
    internal static Canvas Sheet(params Canvas?[] blocks)
    {
        // 4 * 3 * 24 by 2 * 4 * 32, which is 288 by 256 pixels.
        var sheet = new Canvas(COLUMNS * Person.STEPS * Person.WIDTH, PEOPLE / COLUMNS * 4 * Person.HEIGHT);
        // Block 5 goes to column 1, row 1, at 72, 128 for a person's block of 72 by 128.
        for (int i = 0; i < blocks.Length; i++)
            if (blocks[i] is { } block)
                sheet.Draw(block, i % COLUMNS * block.Width, i / COLUMNS * block.Height);
        return sheet;
    }
}
