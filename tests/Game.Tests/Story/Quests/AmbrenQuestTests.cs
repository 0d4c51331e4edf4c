/*
 * Plays the errands around Ambren from a given point of the main road and checks what the player
 * holds and which quests are done. The guide's calls are chained in story order, since many
 * answers depend on what was asked or gathered before. Two of the errands are helpers that take a
 * guide and hand it back, so a longer run can include them.
 */
using static Quillmere.MapIds;


namespace Quillmere.Tests.Story;

public sealed class AmbrenQuestTests
{
    private const int BUTTON = 1256, HORN = 1285, DOLL = 1284, CHARM = 1287, CAKE = 1281, GREEN_SEAL = 1259;

    [Fact]
    public void Windfalls_count_even_if_they_fell_before_Gran_asked()
    {
        using var guide = MainRoad.After(0);
        GatherWindfalls(guide).Ask("GranPell").Holds(HORN);
    }

    [Fact]
    public void The_cat_is_followed_round_her_six_homes()
    {
        using var guide = MainRoad.After(0);
        FollowTheCat(guide).Ask("Bess").Holds(DOLL);
        Assert.False(MainData.GamePlayer.IsCrawlingLocked);
    }

    [Fact]
    public void Six_buttons_lie_in_the_grass_and_magpies_have_the_rest()
    {
        using var guide = MainRoad.After(1);
        guide.Visit(TAILOR).Ask("Greta").Visit(POST_ROAD).AskAll("Button");
        // They are back whenever one is.
        for (int visits = 0; visits < 4 && MainData.PlayerData.TotalOfItem(BUTTON) < 10; visits++)
            guide.Visit(AMBREN).Visit(POST_ROAD).Hunt(TroopIds.ROAD_MAGPIES);
        // The loop ends at ten buttons or after four rounds, so this check tells success from
        // giving up.
        guide.Holds(BUTTON, 10);
        guide.Visit(TAILOR).Ask("Greta").HasDone(31).Ask("Greta").Holds(CHARM).Holds(BUTTON, 0);
    }

    [Fact]
    public void Fragile_gives_fair_warning_and_Ma_bakes_one_cake()
    {
        using var guide = MainRoad.After(2);
        // Backing out must leave the player without the seal, and the same parcel must still offer
        // the fight afterwards.
        guide.Visit(PARCEL_CELLAR).Ask("Fragile", "Come back stronger").Hears("IT BIT NASH.").Holds(GREEN_SEAL, 0);
        guide.Ask("Fragile", "Pick it up").Ask("Fragile").Holds(GREEN_SEAL);
        guide.Visit(POST_HOUSE).Ask("MaTully").Ask("MaTully").Holds(CAKE);
    }

    internal static Guide GatherWindfalls(Guide guide)
    {
        // The saplings come before the first word with Gran, which is the order the test above is
        // about.
        guide.Visit(ORCHARDS).AskAll("Sapling").Ask("GranPell").Hears("I count them twice.");
        guide.AskAll("Sapling").AskAll("Sapling").Ask("Old tree", "Shake it").Ask("Old tree", "Shake it").Ask("Old tree", "Shake it");
        return guide.Ask("GranPell").HasDone(2);
    }

    internal static Guide FollowTheCat(Guide guide)
    {
        guide.Visit(INN).Ask("Bess").Visit(UNDER_AMBREN);
        for (int supper = 0; supper < 6; supper++)
            guide.Ask("Cat");
        return guide.Ask("Mother").Visit(INN).Ask("Bess").HasDone(3);
    }
}
