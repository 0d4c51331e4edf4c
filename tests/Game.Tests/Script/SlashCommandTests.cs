/*
 * Runs commands that are written as comments in event scripts, such as /quest, /item, /panorama
 * and /vendor, and checks the screen, the log and the player's belongings. The scripts set
 * variable 60 to 1 behind the command, which shows whether the command has let the script go on.
 * For the vendors, Enter is given an inventory file of the test's own, and Talk starts a
 * conversation that the tests then steer by Read, Choose and Press.
 */
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class SlashCommandTests
{
    private const int VENDOR = 900, POOR_VENDOR = 901, RESULT = 60;

    private static readonly (string, string)[] VENDORS =
    [
        ("Data/vendorInventories.json", Json.Write(new VendorInventoriesContainer
        {
            Data =
            [
                new VendorInventory { Id = VENDOR, OfferShopping = true, OfferInn = true, OfferSkillReset = true },
                new VendorInventory { Id = POOR_VENDOR, OfferShopping = true },
            ],
        })),
    ];

    /// <summary>
    /// Looked up at each use, as a stored reference could still point to the data of an earlier
    /// game.
    /// </summary>
    private static PlayerData Player => MainData.PlayerData;

    /// <summary>
    /// A bar separates texts of which one on the screen is enough. Commands may be in any case but
    /// must stand at the start of the comment, so the note in the last line does nothing.
    /// </summary>
    [Theory]
    [InlineData("/Quest ADD 2", "Quest Added:   ")]
    [InlineData("/quest complete 2", "Quest Updated:   |Completed Quest:   ")]
    [InlineData("/addrecipe \"3\"", "Learned Recipe:  ")]
    [InlineData("/item add 1401 5", "Applewood|5")]
    [InlineData("/item add  3", "", "Invalid item ID provided for item command.")]
    [InlineData("/item steal 3", "", "Invalid action provided for item command.  Action options are 'add' and 'remove'.")]
    [InlineData("/quest add 999", "", "Invalid quest ID provided for quest command: 999")]
    [InlineData("/dance", "", "Unknown custom command: /dance.  Please see usage notes")]
    [InlineData("a note /quest add 2", "")]
    public void The_game_says_what_it_was_told(string comment, string shown, string complaint = "")
    {
        using var game = Enter("@");
        game.Run($"Comment \"{comment}\"\nControlVariables 0 60 0 0 0 1 0").Seconds(1);
        string screen = string.Concat(game.Texts);
        Assert.True(shown.Length == 0 ? screen.Length == 0 : shown.Split('|').Any(text => screen.Contains(text, StringComparison.Ordinal)), screen);
        // A command that is refused doesn't stop the script either.
        Assert.Equal(1, MainData.GetVariable(RESULT));
        Assert.Equal(complaint.Length > 0, game.Logged.Exists(static line => line.Contains("WARNING", StringComparison.Ordinal)));
        Assert.Contains(game.Logged, line => line.EndsWith(complaint, StringComparison.Ordinal));
    }

    [Fact]
    public void Panoramas_may_have_names_of_several_words()
    {
        // Play.Script cuts the line at its quotation marks and joins the inner parts with them
        // again, so the name keeps its own pair. Of the colour, 51 / 255 gives the alpha of 0.2.
        using var game = Enter("@").Run("Comment \"/panorama \"Night Sky\" 0.5 above notint 255 0 255 51 3\"").Frames(5);
        Assert.Contains(game.Logged, static line => line.EndsWith("Panorama/Night Sky", StringComparison.Ordinal));
        var panorama = Assert.Single(GameMap.Instance!.Panoramas);
        Assert.Equal((28852, false, 0.2f), (panorama.Z, panorama.AffectedByTint, panorama.Alpha));
    }

    [Fact]
    public void A_vendor_talks_until_nothing_is_left_to_say()
    {
        using var game = Enter("@", VENDORS);
        Player.AddActor(1);
        Player.Gold = 150;
        Player.Party[0].BasePower = 30;
        Talk(game, VENDOR).Read("Shop", "Heal Injuries", "Reset Stats", "Leave");

        // To the shop and out again: that was it.
        game.Choose("Shop").Until(static () => GameScene.CurrentSceneType == GameSceneType.Shop, 3).Seconds(0.5);
        // The script waits as long as the shop is open.
        Assert.Equal(0, MainData.GetVariable(RESULT));
        game.Press(GameButton.Cancel).UntilScene<SceneMap>();
        Assert.Equal(1, MainData.GetVariable(RESULT));

        // Second thoughts lead back to the question, a yes costs what was said.
        Talk(game, VENDOR).Read("Leave").Choose("Reset Stats").Read("The current price to reset is 100 coins.").Press(GameButton.Action);
        game.Read("Duvo Vessane")
            .Press(GameButton.Action)
            .Read("No")
            .Choose("No")
            .Read("Leave")
            .Choose("Reset Stats")
            .Read("100 coins.")
            .Press(GameButton.Action);
        game.Read("Duvo Vessane").Press(GameButton.Action).Read("Yes").Press(GameButton.Action).Frames(3);
        // The No has cost nothing: only one price of 100 is gone from the 150. The next reset
        // costs 300, and the yes has ended the talk.
        Assert.Equal((50, 300, 10, 1), (Player.Gold, Player.StatResetCost, Player.Party[0].BasePower, MainData.GetVariable(RESULT)));
    }

    [Fact]
    public void Whoever_cant_pay_is_told_so()
    {
        using var game = Enter("@", VENDORS);
        Player.AddActor(1);
        Talk(game, VENDOR)
            .Read("Leave")
            .Choose("Reset Stats")
            .Read("You do not have enough.")
            .Press(GameButton.Action)
            .Read("Leave")
            .Press(GameButton.Cancel)
            .Frames(3);
        Assert.Equal(1, MainData.GetVariable(RESULT));
        Talk(game, POOR_VENDOR).Read("Shop", "Leave");
        Assert.DoesNotContain("Reset Stats", game.Texts);
    }

    /// <summary>
    /// Sets the variable back to 0 first, or the 1 from an earlier talk would pass for the end of
    /// this one. It becomes 1 again only when the vendor has finished.
    /// </summary>
    private static GameRun Talk(GameRun game, int vendor) =>
        game.Run($"ControlVariables 0 60 0 0 0 0 0\nComment \"/vendor {vendor}\"\nControlVariables 0 60 0 0 0 1 0");
}
