/*
 * Plays the Pelluna side quests after chapter 5, and the postcard hunt after chapter 8. The guide
 * reaches the people and objects, and the results are read back from item totals, quest flags and
 * game variables. Where the party may already own an item, a total taken beforehand serves as the
 * baseline. Timed dishes and pushed table pieces need real game time and key presses, so those
 * tests also drive the game beneath the guide.
 */
using static Quillmere.MapIds;


namespace Quillmere.Tests.Story;

public sealed class PellunaQuestTests
{
    private const int DISH = 356, POSTCARD = 293, DAY_STAMP = 1099, BREAD = 1282, PUT_TO_BED = 199, WANTS_SIGNS = 4997;

    [Fact]
    public void Five_dishes_count_only_within_their_time_and_their_kitchen()
    {
        using var guide = MainRoad.After(5);
        // A dish carried out of the kitchens is gone on arrival at the table.
        guide.Holds(BREAD).Visit(KITCHENS).Ask("Whip", "Ready.").Ask("Dish").Holds(DISH).Visit(TABLE_OF_SIX).Holds(DISH, 0);

        // Waiting 190 seconds spoils all five dishes. The second gathering below goes straight to
        // Whip and must succeed.
        Gather(guide.Visit(KITCHENS)).Game.Seconds(190);
        guide.Settle().Hears("Cold! All of it!").Holds(DISH, 0).Ask("Whip");
        Assert.False(MainData.PlayerData.IsQuestCompleted(14));

        Gather(guide).Ask("Whip").HasDone(14).Holds(DISH, 0);

        static Guide Gather(Guide guide)
        {
            guide.Ask("Whip", "Ready.").Ask("Dish").Ask("Dish").Ask("Dish").Ask("Dish");
            // Asking yields four dishes and the runaway makes up the five. The chart is read anew
            // on each turn because the dumpling may stand somewhere else after a catch, and the
            // loop ends when none is waiting.
            while (Chart.Of(KITCHENS)!.People.FirstOrDefault(static one => one is { Name: "Runaway", Waits: true }) is { } dumpling)
                guide.GoTo(dumpling.Tile.X, dumpling.Tile.Y);
            return guide.Holds(DISH, 5);
        }
    }

    [Fact]
    public void Brenna_wants_to_see_work_of_all_six_crafts()
    {
        const int SPRING_WATER = 1210;
        using var guide = MainRoad.After(5);
        // The party already owns stamps, so the reward is checked as two more than this.
        int stamps = MainData.PlayerData.TotalOfItem(DAY_STAMP);
        // This party forges, but has only ever bought its potions.
        Assert.True(MainData.PlayerData.TotalOfItem(SPRING_WATER) > 0);
        guide.Visit(WORKSHOP).Ask("Brenna").Ask("Brenna").Settle().Hears("Forged!").Hears("Next, for my shelf: something brewed.");

        guide.Visit(POST_ROAD).Ask("Oswin", "Shop").Game.Press(GameButton.Action).Choose("Home Remedies l").Press(GameButton.Action);
        guide.Settle().Visit(WORKSHOP).Ask("Anvil").Game.Choose("Coffee").Hold(GameButton.Action, 100);
        guide.Settle().Ask("Brenna").Settle();
        guide.HasDone(19).Hears("Leave the hole in.").Ask("Brenna").Settle().Holds(DAY_STAMP, stamps + 2);
    }

    [Fact]
    public void Twenty_postcards_lie_all_along_the_story_and_are_paid_for_once_by_the_five()
    {
        const int THIRD_REWARD = 1463, QUILL = 1278;
        using var guide = MainRoad.After(8);
        guide.Collect([POSTCARD], ARCHIVE, STARWAY, HOLY_LAND, UMBRATH, ARDEL, ARDEL_HALLS, QUARRY, SPRINGS, NIRO_THICKET, NORWICK);
        AmbrenQuestTests.FollowTheCat(guide).Collect([POSTCARD], UNDER_AMBREN, LOW_SHORE).Visit(BARE_MERE).Visit(LONG_TABLE).Ask("Day Stamp");
        // Ten, two and seven maps with one card each make 19. The Sorting Hall is left out on
        // purpose, to be the twentieth below.
        guide.Collect([POSTCARD], HEAD_OFFICE, BARE_MERE, BLOOD_FOREST, RED_HOLLOW, BRENNAS, SNOW_PASS, FEAST_HALL).Holds(POSTCARD, 19);
        int treasures = MainData.PlayerData.TotalOfItem(THIRD_REWARD);

        // Nineteen cards reach the third step of five, at 15, but not the fourth at 20. The
        // Postmistress is asked twice, and the third reward must still come only once.
        guide.Visit(PELLUNA_BRANCH).Ask("Postmistress").Ask("Postmistress").Holds(THIRD_REWARD, treasures + 1).Holds(QUILL, 0);
        Assert.Equal("Brenna's and Pelluna", QuestViewModel.InOrder(MainData.PlayerData.Quests).Single(static quest => quest.Quest.Id == 21).Description[^1]);
        guide.Collect([POSTCARD], SORTING_HALL).Visit(PELLUNA_BRANCH).Ask("Postmistress").Ask("Postmistress").HasDone(21).Holds(QUILL);
    }

    [Fact]
    public void The_hens_and_the_basilisk_are_four_for_the_board()
    {
        using var guide = MainRoad.After(5);
        guide.Visit(STATUE_GARDEN).Ask("eyes are very red");
        // Three are counted before the basilisk is put to bed, and she makes the fourth.
        Assert.Equal(3, MainData.GetVariable(PUT_TO_BED));
        guide.Ask("eyes are very red", "Put her to bed").Ask("Tear").Hears("one drop");
        Assert.Equal(4, MainData.GetVariable(PUT_TO_BED));
    }

    [Fact]
    public void Octavias_table_can_be_muddled_put_back_and_sorted_in_four_pushes()
    {
        using var guide = MainRoad.After(5);
        guide.Visit(SORTING_HALL).Ask("Octavia", "We're not post.");
        MainData.SetSwitch(WANTS_SIGNS, true);
        // One push spoils the layout. Putting it back must restore the start, since the four
        // pushes below solve it only from there.
        Push(17, 12, GameButton.Right);
        guide.Ask("Octavia", "Put them back as they were");

        Push(21, 14, GameButton.Up);
        Push(22, 11, GameButton.Left);
        Push(20, 9, GameButton.Down);
        // Three of the four pushes must not be enough.
        Assert.False(MainData.PlayerData.IsQuestCompleted(24));
        Push(18, 14, GameButton.Up);
        guide.HasDone(24).Holds(1288);

        void Push(int x, int y, GameButton way)
        {
            // The short hold turns her towards the piece and Action pushes it. Settling afterwards
            // lets the push finish before the next walk begins.
            guide.GoTo(x, y).Game.Hold(way, 1).Frames(2).Press(GameButton.Action);
            guide.Settle();
        }
    }

    [Fact]
    public void Corin_sings_to_a_full_house()
    {
        using var guide = MainRoad.After(5);
        guide.Ask("Innkeeper").AskAll("Listener").Visit(DARK_INN).Ask("Stage").HasDone(29);
    }

    [Fact]
    public void The_gate_fits_between_its_posts()
    {
        using var guide = MainRoad.After(5);
        guide.Visit(ARDEL).Ask("Ros").Ask("Hinge post").Hears("wedged").Ask("Latch post").Ask("Gate").HasDone(34).Holds(1291);
    }
}
