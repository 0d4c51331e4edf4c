/*
 * Checks the developer switches in the game configuration that skip the title. Both tests hand
 * GameRun.FromStart their own text for Data/gameConfiguration.json, let the game run and look at
 * where it has arrived.
 */
namespace Quillmere.Tests;

public sealed class QuickStartTests
{
    [Fact]
    public void Developers_start_on_the_map_that_they_work_on()
    {
        using var game = GameRun.FromStart(("Data/gameConfiguration.json",
            """{"Data":[{"SkipTitleScreen":true,"StartMapId":9,"StartMapTileX":14,"StartMapTileY":12,"StartWithAllItems":true,"AmountOfEachItem":3}]}"""));
        game.UntilScene<SceneMap>().Hold(GameButton.Right, 8);
        // X is 15 because the player starts at 14 and has walked one tile to the right. The gold
        // isn't part of the configuration above, so a change to what a new game gives shows up
        // here.
        Assert.Equal((9, 15, 12), (GameMap.Instance!.MapId, MainData.GamePlayer.X, MainData.GamePlayer.Y));
        Assert.Equal(5000, MainData.PlayerData.Gold);
    }

    [Theory]
    [InlineData("DebugQuestMenu", typeof(QuestMenu))]
    [InlineData("DebugPartyMenu", typeof(PartyMenu))]
    [InlineData("DebugStatusMenu", typeof(StatusMenu))]
    [InlineData("DebugSkillsMenu", typeof(SkillsMenu))]
    [InlineData("DebugItemMenu", typeof(ItemMenu))]
    [InlineData("DebugCraftingMenu", typeof(CraftingMenu))]
    [InlineData("DebugShopMenu", typeof(ShopMenu))]
    [InlineData("DebugMapMenu", typeof(MapMenu))]
    [InlineData("DebugTeleportMenu", typeof(TeleportMenu))]
    [InlineData("DebugSettingsMenu", typeof(SettingsMenu))]
    public void Or_in_the_menu_that_they_work_on(string wish, Type menu)
    {
        // With two dollar signs only the doubled braces insert a value; single ones are plain
        // JSON.
        using var game = GameRun.FromStart(("Data/gameConfiguration.json", $$"""{"Data":[{"{{wish}}":true,"PlayerPresetsId":4,"StartWithAllQuests":true}]}"""));
        // The menu's type is known only at run time, so this waits a fixed time where the other
        // test can use the generic UntilScene.
        game.Seconds(2);
        Assert.IsType(menu, GameScene.CurrentScene);
    }
}
