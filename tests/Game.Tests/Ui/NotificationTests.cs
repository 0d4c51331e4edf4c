/*
 * Follows the corner, banner, floating and key notifications of the map screen from their
 * appearance until they are gone. Each test enters a small map, raises notices, lets game time run
 * and checks which texts remain, where they stand or how opaque they are. The waits within a test
 * add up, so changing one shifts the checks after it.
 */
namespace Quillmere.Tests.Ui;

public sealed class NotificationTests
{
    private static readonly EquippableItem KEY = new() { Id = GameMap.DUNGEON_KEY_ITEM_ID, Name = "Key" };

    [Fact]
    public void News_stand_below_each_other_and_the_next_takes_the_free_place()
    {
        using var game = SmallMap.Enter("...@...");
        var screen = GameScreen.MapScreen;
        screen.AddCornerNotification("{0} Coins", longDuration: false, "+5");
        screen.AddCornerNotification(ItemIcons.Empty, "Healing Salve", 3, longDuration: true);
        game.Seconds(0.3);
        Assert.Equal(["+5 Coins", "Healing Salve", "3"], game.Texts);
        Assert.Equal((9, 30), (Top("+5 Coins"), Top("Healing Salve")));

        // About 3.55 seconds after the calls the short notice is gone and the long one remains,
        // which leaves the upper place at 9 free for "News".
        game.Seconds(2.5 + 0.75);
        Assert.Equal(["Healing Salve", "3"], game.Texts);
        screen.AddCornerNotification("News", longDuration: false);
        game.Frames(2);
        Assert.Equal(9, Top("News"));
        game.Seconds(5);
        Assert.Empty(game.Texts);
    }

    [Fact]
    public void A_banner_comes_back_from_where_it_is()
    {
        using var game = SmallMap.Enter("...@...");
        GameScreen.MapScreen.ShowBannerNotification("Quest Started");
        // After 3.05 seconds the banner is partly faded. The next banner has to start from that
        // opacity, not jump to 0 or 1.
        game.Seconds(0.3 + 2.5 + 0.25);
        float opacity = Find("Quest Started").Color.A;
        Assert.InRange(opacity, 0.3f, 0.7f);

        GameScreen.MapScreen.ShowBannerNotification("Quest Updated");
        game.Frames();
        Assert.InRange(Find("Quest Updated").Color.A, opacity, opacity + 0.1f);
        game.Seconds(2.5);
        GameScreen.MapScreen.ShowBannerNotification("Quest Updated");
        // Showing the same text again restarts its time: it is still opaque about 4.9 seconds
        // after it first appeared, and gone 3.1 seconds after the last call.
        game.Seconds(2.4);
        Assert.Equal(1, Find("Quest Updated").Color.A);
        game.Seconds(0.7);
        Assert.Empty(game.Texts);
    }

    [Fact]
    public void What_was_found_floats_over_the_players_head_in_the_players_language()
    {
        using var game = SmallMap.Enter("...@...");
        CustomSettings.Language = Language.Japanese;
        Localization.SetLanguage(Language.Japanese);
        GameScreen.MapScreen.AddFloatingNotification("Healing Salve", ItemIcons.Empty, quantity: 3);
        GameScreen.MapScreen.AddFloatingNotification("Rum");
        game.Seconds(0.3);
        string salve = Localization.Localize("Healing Salve") + " x3", rum = Localization.Localize("Rum");
        // The later text stands on top, and only the one with a quantity gets a suffix.
        Assert.Equal([rum, salve], game.Texts);
        Assert.Equal(15, Top(salve) - Top(rum));

        int top = Top(rum);
        game.Seconds(2.4);
        // Top gets smaller as a text rises, so the positive difference means that it floated up by
        // 2 pixels.
        Assert.Equal(2, top - Top(rum));
        game.Seconds(1);
        Assert.Empty(game.Texts);
    }

    [Fact]
    public void Keys_are_counted_where_there_are_doors()
    {
        using var game = SmallMap.Enter("...@...",
        [
            ("Data/mapSettings.json", Json.Write(new MapSettingsContainer { Data = [new MapSettings { Id = SmallMap.ID, AreaType = MapType.Dungeon }] })),
            ("Data/items.json", Json.Write(new ItemsContainer { Data = [KEY] })),
        ]);
        game.Frames(5);
        Assert.Empty(game.Texts);

        MainData.PlayerData.AddItem(KEY.Id, 1);
        GameMap.Instance!.ShowKeyNotification();
        game.Seconds(0.4);
        Assert.Equal(["Keys: 1"], game.Texts);
        game.Seconds(1);
        MainData.PlayerData.AddItem(KEY.Id, 1);
        GameMap.Instance.ShowKeyNotification();
        // The second call restarts the time, so the notice is still there 3.8 seconds after the
        // first one.
        game.Seconds(0.4 + 2);
        Assert.Equal(["Keys: 2"], game.Texts);
        game.Seconds(0.7);
        Assert.Empty(game.Texts);
        // Making the map visible must not bring back a notice that has run out.
        GameMap.Instance.Visible = true;
        Assert.Empty(game.Texts);
    }

    private static Label Find(string text) => VisibleText.Find().Single(label => label.Text == text);

    /// <summary>
    /// Gives the distance from the top of the screen in pixels. Y grows upwards at 16 pixels a unit
    /// on a screen 240 pixels high, so a Y of 14.4375 gives 240 - 231 = 9.
    /// </summary>
    private static int Top(string text) => (int)MathF.Round(240 - Find(text).Position.Y * 16);
}
