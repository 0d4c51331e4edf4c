/*
 * Plays through the testers' tools as a tester would, with keys and clicks, and then looks at the
 * player's data, the texts on the screen and the log. The constructor runs for each test case,
 * switches the tools on and types a row of digits in a freshly entered town. After that F4 opens
 * the tools, and the buttons are found by their texts.
 */
using Quillmere.Tests.Menus;

namespace Quillmere.Tests.Qa;

public sealed class LqaToolsTests : IDisposable
{
    /// <summary>
    /// The function keys are numbered in a row, so three after F1 is F4.
    /// </summary>
    private const int F4 = Key.F1 + 3;

    private readonly GameRun _game = Town.Enter();

    public LqaToolsTests()
    {
        PlatformSettings.AddTestersTools(static _ => null);
        foreach (char digit in "73915")
            _game.Type(digit);
    }

    private static PlayerData Player => MainData.PlayerData;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_button_gives_its_own_kind()
    {
        (string Button, ItemType Kind)[] gifts = [(FormText.AddQuestItems, ItemType.Quest), (FormText.AddItems, ItemType.Medicine)];
        // Any sum but 5000 will do, or the check of the gold below would prove nothing.
        Player.Gold = 12000;
        // Worked out before the click on AddLevel: a member at level 3 is expected at 4.
        int[] levels = [.. Player.Party.Select(static member => member.Level + 1)];
        _game.Type(F4);
        foreach (var (button, kind) in gifts)
        {
            int[] before = Counts();
            _game.Click(button);
            // Only the kind of the clicked button may grow, by 5. The counts are taken anew for
            // each button, so the second round starts from what the first one left.
            Assert.Equal(gifts.Select((gift, i) => before[i] + (gift.Kind == kind ? 5 : 0)), Counts());
        }
        Assert.Equal(5000, Player.Gold);
        Player.CraftingRecipes = [];
        _game.Click(FormText.AddRecipes).Click(FormText.Invulnerable).Click(FormText.UnlockAchievement).Click(FormText.AddLevel).Type(Key.Escape);
        Assert.NotEmpty(Player.CraftingRecipes);
        Assert.Equal(levels, Player.Party.Select(static member => member.Level));
        Assert.Equal((false, false), (PlayerSettings.InvulnerabilityEnabled, PlayerSettings.ShowingLqaTools));

        // Counts the first item of each kind in the database, in the order of the gifts, so that
        // both lists can be compared place by place.
        int[] Counts() => [.. gifts.Select(static gift => Player.TotalOfItem(Database.Items.First(item => item.ItemType == gift.Kind).Id))];
    }

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Japanese)]
    public void Quests_are_added_once_and_advanced_by_the_name_of_their_part(Language language)
    {
        _game.Speak(language).Type(F4);
        Click(FormText.AdvanceQuest);
        Assert.Contains(Localization.Localize(FormText.NothingToDo), _game.Texts);
        // The second click must add nothing, or there would be more quests than the database has.
        Click(FormText.AddQuests, FormText.AddQuests);
        Assert.Equal(Database.Quests.Length, Player.Quests.Length);
        _game.ScreenshotBothShapes("testers-tools");
        // Names are compared in the invariant culture, so the same order is expected whichever
        // culture the machine runs in.
        var first = Database.Quests.MinBy(static quest => quest.QuestParts[0].Name, StringComparer.InvariantCulture)!;
        Click(FormText.AdvanceQuest, FormText.ChooseSpecClass);
        // Exactly one quest may have moved on; a quest with a single part is completed at once
        // instead of reaching part 1.
        Assert.Equal(first.Id, Assert.Single(Player.Quests, static quest => quest.Completed || quest.PartNumber > 0).QuestId);
        _game.Type(Key.Escape).Until(static () => GameScene.CurrentScene is not SceneMap);
        Assert.DoesNotContain(_game.Logged, static line => line.StartsWith("ERROR"));

        // The buttons bear the text of the language being played, so each one is looked up by its
        // translation.
        void Click(params string[] buttons) => Array.ForEach(buttons, button => _game.Click(Localization.Localize(button)));
    }

    [Theory]
    [InlineData("10", "13", "12", true)]
    [InlineData("10", "", "12", false)]
    [InlineData("9876", "1", "1", false)]
    public void A_teleport_arrives_or_is_logged(string map, string x, string y, bool arrives)
    {
        // A step may be under way when the tools open. The second afterwards lets it end, and the
        // place is read only then; Y may be 12 or 13.
        Devices.Keyboard.Press(Key.Down);
        _game.Frames(2).Type(F4).Seconds(1);
        var before = Place();
        Assert.InRange(before.Y, 12, 13);
        // Tab leads from the map to X and on to Y, so the order of writing matters.
        _game.Click("Map", right: 30).Write(map).Type(Key.Tab).Write(x).Type(Key.Tab).Write(y).Type(Key.KeypadEnter).Seconds(0.5);
        Assert.Equal(arrives ? (10, 13, 12) : before, Place());
        Assert.Equal(!arrives, _game.Logged.Exists(static line => line.StartsWith("ERROR: Failed to perform LQA teleport.  Reason: ")));
        Assert.Contains(arrives ? "Done: Teleport" : FormText.NoTeleport, _game.Texts);

        static (int Map, int X, int Y) Place() => (GameMap.Instance!.MapId, MainData.GamePlayer.X, MainData.GamePlayer.Y);
    }
}
