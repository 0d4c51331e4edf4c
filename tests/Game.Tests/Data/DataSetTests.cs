namespace Quillmere.Tests;

public sealed class DataSetTests
{
    [Fact]
    public void TheGamesOwnRecordsFitTogether()
    {
        using var game = GameRun.FromStart();

        var problems = DataSetCheck.Run();

        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    [Fact]
    public void EveryFaultIsNamed()
    {
        using var game = GameRun.FromStart(
            ("Data/skills.json", """{"Data":[{"Id":20,"Name":"Slam","Class":2,"Augmentations":[{"Name":"Bolted"},{},{},{}]}]}"""),
            ("Data/craftingRecipes.json", """{"Data":[{"Id":200,"ItemId":1300,"Components":[{"ItemId":34,"Quantity":1},{"ItemId":999,"Quantity":1}]}]}"""),
            ("Data/vendorInventories.json", """{"Data":[{"Id":1,"Name":"Nobody translated me","Items":[{"ItemId":1274,"Quantity":5}]},{"Id":1,"Name":"Bess"}]}"""));

        string problems = string.Join('\n', DataSetCheck.Run());

        Assert.All(
            [
                "VendorInventory 1 is defined 2 times",
                "Skill 21 AldricPowerAttack has no record",
                "Skill 20 Slam, None \"Bolted\" is left empty",
                "Recipe 200 for Iron Bow can't be made: item 34 is nowhere to be had",
                "Recipe 200 for Iron Bow names item 999, which does not exist",
                "\"Nobody translated me\" has no row in the table of texts",
                "has item 1274 more than once",
            ],
            fault => Assert.Contains(fault, problems));
    }
}
