/*
 * Tests the Velharth side quests and the road there, around chapter 8. A guide plays each scene,
 * and the checks read variables, quest flags and the events on the current map. Those using
 * WithErrands start before the chapter, and the paperwork test also tries steps too early, to see
 * them refused before they are done in order.
 */
using static Quillmere.MapIds;


namespace Quillmere.Tests.Story;

public sealed class VelharthQuestTests
{
    private const int CLOCK = 10, SWORD = 1292, ELVES = 997, LAST_LETTER = 208, BLACK_PEARL = 1431;

    [Fact]
    public void At_midnight_the_elves_wake_and_the_kitchen_is_left_with_a_note()
    {
        using var guide = MainRoad.After(8);
        // The clock stands at 24, midnight, and the elves' variable has to agree with the artifact
        // status on the next line.
        Assert.Equal((24, 21), (MainData.GetVariable(CLOCK), MainData.GetVariable(ELVES)));
        Assert.Equal(ElvenArtifactStatus.UnstoneElves, MainData.PlayerData.ElvenArtifactStatus);

        guide.Holds(LAST_LETTER, 0).Visit(VELHARTH).Ask("Doorkeeper").Hears("Nobody's stamped the day!");
        guide.Visit(ILSES_KITCHEN).Ask("Gone to Head Office.");
    }

    [Fact]
    public void Old_Grumble_can_be_left_for_later_and_the_board_pays_once_when_all_six_sleep()
    {
        using var guide = MainRoad.After(8);
        guide.Visit(STARWAY).Ask("he has a headache", "Tiptoe away").Ask("he has a headache", "Put him to bed").Ask("It has stopped hurting.");
        // With one sleeper still missing the board must pay nothing. It is then asked twice below
        // once all six sleep.
        guide.Visit(ARDEL).Ask("Board").Holds(SWORD, 0);

        guide.Visit(STATUE_GARDEN).Ask("eyes are very red", "Put her to bed").Visit(ARDEL).Ask("Board").Ask("Board").HasDone(23).Holds(SWORD);
    }

    [Theory]
    [InlineData(VELHARTH, 2)]
    [InlineData(DROWNED_STACKS, 3)]
    public void There_is_room_to_dive_for_every_pearl(int map, int pearls)
    {
        using var guide = MainRoad.Before(8).WithErrands();
        guide.Visit(STARWAY).Visit(OBSERVATORY).Ask("Oriel").Visit(STARWAY).Visit(ARCHIVE).Ask("HAVE YOU COME FOR ME?").Visit(map);

        // The bag can't tell: the guide may have forged with them at once.
        var shell = Database.GatheringNodes.Single(static node => node.ItemId == BLACK_PEARL);
        // The shells are found by the gathering node's editor name among the events of the map
        // just visited, so the test has to end on that map.
        var shells = GameMap.Instance!.Events.Where(ev => ev.Event.Name == shell.EditorName);
        // Comparing whole sequences checks two things at once: there are as many shells as
        // expected, and each shows its harvested pattern. For the first map that is exactly two.
        Assert.Equal(Enumerable.Repeat(shell.HarvestedSpritesheetPattern, pearls), shells.Select(static ev => ev.SpritePattern));
    }

    [Fact]
    public void Nobody_gets_ahead_of_the_paperwork_and_the_gate_can_be_walked_away_from()
    {
        using var guide = MainRoad.Before(8).WithErrands();
        guide.Visit(STARWAY).Ask("The road stops.").Visit(OBSERVATORY).Ask("Oriel").Visit(STARWAY);
        guide.Visit(VELHARTH).Ask("Ferrywoman").Hears("No address, no boat.").Visit(ARCHIVE).Ask("HAVE YOU COME FOR ME?");
        // The window is tried before the earlier papers are done and sends her back to the same
        // map. The next line goes through them in order.
        guide.Visit(THREE_SEALS).Ask("He asked us nicely").Hears("Wrong window.").Ask("Drawer").Ask("Ladder").IsOn(THREE_SEALS);
        guide.Ask("Filing is done cold.").Ask("STAMPING").Ask("He asked us nicely").Ask("Drawer");

        guide.Visit(KITCHEN_DOOR).Ask("Gate", "Step away").Visit(VELHARTH).Visit(KITCHEN_DOOR).Ask("Gate", "\"No, Nash.\"");
        // The gate is approached twice, but this page may be heard only once, so walking away must
        // not replay the scene.
        Assert.Single(guide.Heard, static page => page.Contains("She lit it early."));
        guide.Ask("NashOld").Ask("Paper").Hears("Nothing comes.").Ask("Cup").Hears("Not yet.").IsOn(LETTER_8);
    }
}
