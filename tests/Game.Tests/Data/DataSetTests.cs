/*
 * Runs DataSetCheck twice, on the game's own data, which must come out without a problem, and on
 * files with planted faults, which must be named. A third test compares the gear of preset parties
 * with the stats that enemies are built for. Each starts a GameRun first and keeps it until the
 * end, because the data is read through it.
 */
namespace Quillmere.Tests;

public sealed class DataSetTests
{
    [Fact]
    public void The_games_own_records_fit_together()
    {
        using var game = GameRun.FromStart();

        var problems = DataSetCheck.Run();

        // The message lists all problems at once, so a failed run shows more than the first.
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    /// <summary>
    /// Creatures reckon with parties like these. If the gear fell far behind, the chapter would be too hard; ahead, too dull. The
    /// trials say what lies between.
    /// </summary>
    [Theory]
    [InlineData(4)]
    [InlineData(7)]
    [InlineData(9)]
    [InlineData(10)]
    public void Gear_keeps_up_with_the_creatures(int preset)
    {
        // With two dollar signs a single brace is plain JSON and only the doubled ones insert a
        // value. Preset 4 gives {"Data":[{"PlayerPresetsId":4}]}.
        using var game = GameRun.FromStart(("Data/gameConfiguration.json", $$"""{"Data":[{"PlayerPresetsId":{{preset}}}]}"""));
        PlayerSettings.DebugPopulateParty(preset);
        var party = MainData.PlayerData.Party;
        // The row is chosen by the first member's level alone; column 0 is compared with damage
        // and column 1 with defense.
        int[] reckoned = EnemyInfo.ANTICIPATED_PLAYER_STAT_TABLE[party[0].Level];

        // The average is a floating-point number, so the division keeps its fraction: 90 on
        // average where 100 are expected gives 0.9, which lies within both limits.
        double damage = party.Average(member => member.PhysicalDamage) / reckoned[0], defense = party.Average(member => member.PhysicalDefense) / reckoned[1];

        Assert.Equal(4, party.Length);
        Assert.True(damage is > 0.85 and < 1.2 && defense is > 0.7 and < 1.25,
            $"At level {party[0].Level} the party has {damage:P0} of the expected damage and {defense:P0} of the defense");
    }

    [Fact]
    public void Every_fault_is_named()
    {
        // Each file brings several faults. Skill 20 is the only skill left, so 21 is missing. Item
        // 34 exists but has no source, while 999 doesn't exist at all. Two vendors share the id 1,
        // and map 777 lacks both its chipset and its settings.
        using var game = GameRun.FromStart(
            ("Data/skills.json", """{"Data":[{"Id":20,"Name":"Slam","Class":2,"Augmentations":[{"Name":"Bolted"},{},{},{}]}]}"""),
            ("Data/craftingRecipes.json", """{"Data":[{"Id":200,"ItemId":1300,"Components":[{"ItemId":34,"Quantity":1},{"ItemId":999,"Quantity":1}]}]}"""),
            ("Data/vendorInventories.json",
                """{"Data":[{"Id":1,"Name":"Nobody translated me","Items":[{"ItemId":1274,"Quantity":5}]},{"Id":1,"Name":"Bess"}]}"""),
            ("Data/Maps/Map0777.json", """
                {"ChipsetId":77,"Events":[{"Id":4,"Name":"Chest","EventPages":[
                    {"EventCommands":[{"CommandText":"/items add 998 2"},{"CommandText":"/weather \"Hot Soup\""}]}]}]}
                """));

        string problems = string.Join('\n', DataSetCheck.Run());

        // Only these lines are looked for, and others may stand beside them: replacing whole
        // tables causes more problems than are listed here.
        Assert.All(
            [
                "VendorInventory 1 is defined 2 times",
                "Skill 21 AldricPowerAttack has no record",
                "Skill 20 Slam, None \"Bolted\" is left empty",
                "Recipe 200 for Iron Bow can't be made: item 34 is nowhere to be had",
                "Recipe 200 for Iron Bow names item 999, which does not exist",
                "\"Nobody translated me\" has no row in the table of texts",
                "has item 1274 more than once",
                "Map 777 is paved with chipset 77, which does not exist",
                "Map 777 has no settings",
                "Map 777, event 4 Chest asks for \"Weather/Hot Soup\", and there is no such weather",
                "Map 777, event 4 Chest says \"/items add 998 2\", and there is no such item",
            ],
            fault => Assert.Contains(fault, problems));
    }
}
