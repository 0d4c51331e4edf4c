/*
 * Tests how Database and MapFileReader find and load their files. DataFiles supplies small files
 * for the length of a test, in place of the game's own. The tests cover lookup by id, missing and
 * damaged files, and the way a map's number leads to its file.
 */
namespace Quillmere.Tests;

public sealed class DatabaseTests
{
    [Fact]
    public void Records_are_found_by_id_and_only_optional_files_may_be_missing()
    {
        // Two items share the id 9, and the first must win. Presets and quests are both absent:
        // the presets come back empty, the quests throw.
        using var files = new DataFiles(
            ("Data/items", """{"Data":[{"Id":4,"Name":"Rope"},{"Id":9,"Name":"Lamp"},{"Id":9,"Name":"Second lamp"}]}"""),
            ("Data/skills", """{"Data":[{"Id":9,"Name":"Heal"}]}"""));

        Assert.Equal("Lamp", Database.Items.Find(9)?.Name);
        Assert.Null(Database.Items.Find(5));
        Assert.Equal("Heal", Database.Skills.Find(SkillIds.CorinHeal)?.Name);
        Assert.Empty(Database.PlayerPresets);
        Assert.Contains("Data/quests is missing", Assert.Throws<InvalidDataException>(() => Database.Quests).Message);
    }

    [Fact]
    public void A_damaged_file_is_named_every_time_it_is_needed()
    {
        using var files = new DataFiles(("Data/troops", """{"Data":[{"Id":"seven"}]}"""));

        // Asked twice, because a failed first attempt must not leave something behind that makes
        // the second succeed.
        for (int attempt = 0; attempt < 2; attempt++)
            Assert.Contains("Data/troops is damaged", Assert.Throws<InvalidDataException>(() => Database.Troops).Message);
    }

    [Fact]
    public void Maps_are_read_anew_and_found_by_their_last_four_digits()
    {
        // The first file claims the id 1 though it is asked for as 7. The last has a single tile
        // for a map of 2 by 2, which needs 4.
        using var files = new DataFiles(
            ("Data/Maps/Map0007", """{"Id":1,"Width":2,"Height":1,"LowerLayerTiles":[5000,5001],"UpperLayerTiles":[10000,10000]}"""),
            ("Data/Maps/Map0023", "{}"),
            ("Data/Maps/Map0024", """{"Width":2,"Height":2,"LowerLayerTiles":[5000]}"""));

        var map = MapFileReader.LoadMap(7)!;

        // The number asked for replaces the Id in the file, and the chipset, which the file leaves
        // out, is 1.
        Assert.Equal((7, 1, 5001), (map.Id, map.ChipsetId, map.LowerLayerTiles[1]));
        // Two loads must not share an object, or changes to one would show in the other.
        Assert.NotSame(map, MapFileReader.LoadMap(7));
        // 10023 has no file of its own and is read from Map0023, but keeps its full number.
        Assert.Equal(10023, MapFileReader.LoadMap(10023)?.Id);
        Assert.Null(MapFileReader.LoadMap(8));
        Assert.Contains("Map0024", Assert.Throws<InvalidDataException>(() => MapFileReader.LoadMap(24)).Message);
    }
}
