/*
 * Covers the Springs side quests from before chapter 1 to after chapter 3, with a guide whose
 * heard pages and held items show how far each has come. Several tests take a detour on purpose,
 * such as skipping the Springs or leaving Pim halfway, and check that the story answers it. The
 * shop test looks deeper, at the inventories prepared for the save.
 */
using static Quillmere.MapIds;


namespace Quillmere.Tests.Story;

public sealed class SpringsQuestTests
{
    private const int BOTTLE = 348, CURTAIN = 349, LAMP = 13, RED_SEAL = 1260, TALON = 1274;

    [Fact]
    public void Whoever_walks_round_the_gate_and_past_the_Springs_is_told_where_to_go()
    {
        using var guide = MainRoad.Before(1);
        guide.Visit(QUARRY).Hears("You went round.").Hears("Ask for Hobb.").Ask("Dorrick").Hears("The Springs have them");
        guide.Visit(HOARD).Ask("How did you know?").Holds(CURTAIN).Ask("Chief", "Back to the Springs").IsOn(SPRINGS);
        guide.Visit(QUARRY).Ask("Dorrick").Hears("Good night.").Holds(CURTAIN, 0);
        // After all the detours the quest must stand at part 2, neither stuck nor skipped ahead.
        Assert.Equal(2, MainData.PlayerData.Quests.Single(static quest => quest.QuestId == 4).PartNumber);
    }

    [Fact]
    public void The_anvil_explains_itself_before_its_menu_opens()
    {
        using var guide = MainRoad.Before(1);
        guide.Visit(QUARRY).Ask("Anvil").Hears("Gear is not bought");
        Assert.IsType<CraftingMenu>(GameScene.CurrentScene);
    }

    [Fact]
    public void Twelve_bottles_are_dived_for_and_read_in_their_order()
    {
        using var guide = MainRoad.After(1);
        guide.Visit(QUARRY).Ask("Bottle").Ask("Bottle").Holds(BOTTLE).Hears("Is anybody there?");
        // Jory is first asked with bottles already in the bag, and those must count towards the
        // twelve.
        guide.Visit(POST_ROAD).AskAll("Bottle").Visit(SPRINGS).Ask("Jory").Hears("I've found some already.").AskAll("Bottle").Visit(WATER_CAVES).AskAll("Bottle");
        guide.Holds(BOTTLE, 12).Hears("Out of corks.").Visit(SPRINGS).Ask("Jory").HasDone(12).Ask("Jory").Holds(RED_SEAL);
    }

    [Fact]
    public void Pim_leads_the_way_out_of_the_dark_and_begins_again_only_when_she_is_left_in_it()
    {
        using var guide = MainRoad.After(3);
        // Behind the wrong half of the waterfall somebody knows the right one.
        guide.Visit(DARK_ROOMS).Ask("Counter").Holds(LAMP).Visit(WATER_CAVES).Ask("I'm not here.").Hears("A little girl?");
        // Leaving after two stretches loses the progress. The ask on return begins again and the
        // loop adds three more, so the next departure comes after four and must not set her back.
        guide.Ask("Pim").Ask("Pim").Visit(SPRINGS).Visit(WATER_CAVES).Ask("Pim").Hears("You went off with the lamp.");
        for (int stretch = 1; stretch < 4; stretch++)
            guide.Ask("Pim");
        guide.Visit(SPRINGS).Visit(WATER_CAVES).Ask("Pim").Hears("I'll leave a light on.").Holds(LAMP, 0).Visit(DARK_ROOMS).Ask("Counter").HasDone(25);
    }

    [Fact]
    public void Hobb_has_one_stock_from_both_sides_of_his_counter()
    {
        using var guide = MainRoad.After(1);
        guide.Visit(DARK_ROOMS).Ask("Counter", "Shop");
        // Opening the shop from the first side caches an inventory. Were the other side a shop of
        // its own, the second count would be one higher.
        int stocks = Stocks();
        guide.Ask("Hobb", "Shop");
        Assert.Equal(stocks, Stocks());

        int Stocks()
        {
            // Settling leaves the shop first, and PrepareSave then brings the save data up to
            // date, since the count is read from there.
            guide.Settle();
            MainData.PrepareSave();
            return MainData.SaveData.CachedVendorInventories.Count();
        }
    }

    [Fact]
    public void Wicks_letter_goes_to_the_right_baker_and_the_wyvern_keeps_her_bag()
    {
        using var guide = MainRoad.After(1);
        // The line picked here must be quoted back word for word after Mabel is asked.
        guide.Visit(QUARRY).Ask("Wick", "Help him", "I'm keeping the warm end of the bench.").Ask("Carter").Ask("Mabel");
        guide.Hears("'I'm keeping the warm end of the bench.'").Ask("Wick").HasDone(30).Ask("Wick").Hears("What rhymes with Mabel?");
        guide.Visit(WYVERNS_SHELF).Ask("hatching it", "Insist").Holds(TALON);
    }
}
