/*
 * Plays the crafting menu by button presses on a loaded map and reads the outcome from the
 * inventory, equipment, switches, sounds and visible texts. A test may set its stocks with Put,
 * then calls Open, which uses the bench and waits for the menu, and checks amounts with Held.
 * Player data is static and belongs to the running game, so the game is created with the test
 * object and disposed with it. A craft is chosen by a press of Action and carried out by holding
 * Action for LONG_ENOUGH frames.
 */
namespace Quillmere.Tests.Menus;

public sealed class CraftingMenuTests : IDisposable
{
    private const int SHORT_NAP = 42, SPRINGWORT = 1403, GOOSEDOWN = 1400;
    private const int IRON_BOW = 1300, BRASS_BOW = 1301, PLANK = 1131, STAR_IRON = 1427;
    private const int ROSE_STAMP = 1441;
    private const string BUZZER = "Button_3";

    // A little longer than the work takes.
    private const int LONG_ENOUGH = 100;

    // In front of a bench.
    private readonly GameRun _game = Town.Enter(map: 23, x: 21, y: 13);

    /// <summary>
    /// Field initializers run before this body, so the game has started and its player data exists
    /// when the recipes are handed over.
    /// </summary>
    public CraftingMenuTests() => MainData.PlayerData.CraftingRecipes = [.. Database.CraftingRecipes.Select(static recipe => recipe.Id)];

    private static GameActor Duvo => MainData.PlayerData.Party[0];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Potions_are_brewed_as_long_as_the_button_is_held()
    {
        Open().Press(GameButton.Action, GameButton.Up);
        Assert.Contains("Craft Short Nap?", _game.Texts);
        // Sixty frames are too short for the work: letting go leaves the question open and the
        // three potions in stock unchanged.
        _game.Hold(GameButton.Action, 60).Frames(2);
        Assert.Contains("Craft Short Nap?", _game.Texts);
        Assert.Equal(3, Held(SHORT_NAP));

        // Up had raised the number from 1 to 2, so one full hold takes the stock from 3 to 5.
        _game.Hold(GameButton.Action, LONG_ENOUGH);
        Assert.Equal((5, 1, 1), (Held(SHORT_NAP), Held(SPRINGWORT), Held(GOOSEDOWN)));
        Assert.Contains("Item1", _game.Sounds);
        Assert.True(MainData.GetSwitch(4895));
    }

    /// <summary>A stack ends at 99, and nobody pours good materials away.</summary>
    [Theory]
    [InlineData(3, 9, "4 1 4 3 1")]
    [InlineData(98, 9, "1 1 1 1 1")]
    [InlineData(3, 1, "1 1 1 1 1")]
    public void The_number_goes_up_to_what_there_is_material_and_room_for(int held, int springwort, string expected)
    {
        // With 3 held and 9 springwort, the 4 goosedown set the limit of 4. With 98 held there is
        // room for one more, and one springwort is enough for one potion.
        Put(SHORT_NAP, held);
        Put(SPRINGWORT, springwort);
        Put(GOOSEDOWN, 4);
        Open().Press(GameButton.Action);
        List<int> numbers = [];
        // In the first row Right goes from 1 to 4, Up wraps to 1, Down wraps back to 4 and then
        // gives 3, and Left returns to 1. With a limit of 1 the number stays where it is.
        foreach (var button in (ReadOnlySpan<GameButton>)[GameButton.Right, GameButton.Up, GameButton.Down, GameButton.Down, GameButton.Left])
        {
            _game.Press(button);
            // The number is drawn as the text right after its label, so the entry behind
            // "Quantity:" is parsed.
            numbers.Add(int.Parse(_game.Texts[_game.Texts.ToList().IndexOf("Quantity:") + 1], PlayerSettings.CultureInfo));
        }
        Assert.Equal(expected, string.Join(' ', numbers));
    }

    [Theory]
    [InlineData(99, 3)]
    [InlineData(3, 0)]
    public void Without_room_or_material_there_is_only_the_buzzer(int held, int springwort)
    {
        Put(SHORT_NAP, held);
        Put(SPRINGWORT, springwort);
        // Had the press been accepted, the long hold would finish a potion. Unchanged stocks
        // therefore show that no work was begun.
        Open().Press(GameButton.Action).Hold(GameButton.Action, LONG_ENOUGH);
        Assert.Equal(BUZZER, _game.Sounds[^1]);
        Assert.Equal((held, springwort), (Held(SHORT_NAP), Held(SPRINGWORT)));
    }

    [Fact]
    public void The_next_better_piece_takes_the_place_of_the_old_one()
    {
        // Emptying the bag still leaves one iron bow in the count below: the one Duvo wears, which
        // is gone once the brass bow is in his hand.
        Put(IRON_BOW, 0);
        Open().Press(GameButton.Right);
        Assert.True(VisibleText.IsHighlighted("Iron Bow"));
        Assert.Equal(1, Held(IRON_BOW));

        _game.Press(GameButton.Action).Hold(GameButton.Action, LONG_ENOUGH);
        Assert.Equal(BRASS_BOW, Duvo.Weapon!.Id);
        Assert.Equal((0, 4, 1), (Held(IRON_BOW), Held(BRASS_BOW), Held(PLANK)));
        Assert.True(MainData.GetSwitch(1074));
        Assert.Contains("Continue", _game.Texts);

        // A star bow needs two pieces of star iron.
        Put(STAR_IRON, 1);
        // One piece is too few, so the choice is refused with the buzzer and the cursor stays on
        // the brass bow.
        _game.Press(GameButton.Down, GameButton.Action, GameButton.Action);
        Assert.True(VisibleText.IsHighlighted("Brass Bow"));
        Assert.Equal(BUZZER, _game.Sounds[^1]);
    }

    /// <summary>Brenna asks for work of all six crafts, and an older save doesn't know by which one its best gear was made.</summary>
    [Theory]
    [InlineData(false, false, 1)]
    [InlineData(true, false, 6)]
    [InlineData(true, true, 6)]
    public void Whoever_has_forged_before_crafts_were_told_apart_has_practised_them_all(bool hasForged, bool hasBrewedSince, int crafts)
    {
        // Switch 1074 is the one that forging the bow sets. Switches 4880 to 4885 are the six
        // counted at the end, and the third row begins with one of them already on.
        MainData.SetSwitch(1074, hasForged);
        MainData.SetSwitch(4880, hasBrewedSince);
        PlayerSettings.SaveCreator.Save("Save01 - one");
        PlayerSettings.LoadSavegame("Save01 - one");
        _game.UntilScene<SceneMap>();
        // Brewing one potion accounts for the single switch in the first row. The other rows must
        // reach six whether or not 4880 was on before.
        Open().Press(GameButton.Action).Hold(GameButton.Action, LONG_ENOUGH);
        Assert.Equal(crafts, Enumerable.Range(4880, 6).Count(MainData.GetSwitch));
    }

    [Fact]
    public void The_artifact_is_enchanted_but_never_forged()
    {
        // One step up from the bow is a place for enchantments and the next is the artifact, so
        // the single Down further on returns to the enchantments.
        Open().Press(GameButton.Right, GameButton.Up, GameButton.Up);
        Assert.Contains("Cannot be upgraded", _game.Texts);
        _game.Press(GameButton.Action);
        Assert.Equal(BUZZER, _game.Sounds[^1]);

        _game.Press(GameButton.Down, GameButton.Action);
        Assert.True(VisibleText.IsHighlighted("Corruption l"));
        _game.Press(GameButton.Action).Hold(GameButton.Action, LONG_ENOUGH);
        Assert.Equal(Enchantment.Poison, Duvo.Enchantment);
        Assert.Equal(2, Held(ROSE_STAMP));
        Assert.True(VisibleText.IsHighlighted("Corruption l"));
        Assert.Contains("Duvo", _game.Texts);
    }

    [Fact]
    public void An_enchantment_and_a_place_that_lack_each_other_say_so()
    {
        const int ETHEREALITY = 1203, COPPER_MEDAL = 1;
        // Takes back the recipes given by the constructor, so that the place has nothing to offer.
        MainData.PlayerData.CraftingRecipes = [];
        Open().Press(GameButton.Right, GameButton.Up);
        Assert.Contains("You know nothing that fits here yet.", _game.Texts);
        _game.Press(GameButton.Cancel).UntilScene<SceneMap>();

        // Tier 3 comes first, so no notice about tier 2 can still be on the screen when its
        // absence is checked. The whole party wears the same tier, which makes it irrelevant whose
        // accessory is looked at.
        foreach (int tier in (ReadOnlySpan<int>)[3, 2])
        {
            foreach (var member in MainData.PlayerData.Party)
                member.Accessory = new EquippableItem { Id = COPPER_MEDAL, Tier = tier };
            MainData.PlayerData.AddItem(ETHEREALITY, 1);
            _game.Seconds(0.5);
            Assert.Equal(tier < 3, _game.Texts.Contains("Ethereality needs an accessory of tier lll"));
        }
    }

    [Fact]
    public void The_overview_knows_what_was_found_and_what_is_left()
    {
        var player = MainData.PlayerData;
        // An item missing from the discovered ones is listed as "??", so springwort is forgotten
        // before the menu opens.
        player.DiscoveredItems = [.. player.DiscoveredItems.Where(static id => id != SPRINGWORT)];
        Open().Press(GameButton.MoreInfo);
        Assert.Contains("??", _game.Texts);
        _game.Press(GameButton.Right, GameButton.Action);
        Assert.Contains("Enchanting Materials In Inventory", _game.Texts);
        _game.Press(GameButton.MoreInfo, GameButton.MoreInfo);
        Assert.Contains("Crafting Materials in Inventory", _game.Texts);
        // The first Cancel leads from the overview back to the recipes, and the second one leaves
        // the menu.
        _game.Press(GameButton.Cancel);
        Assert.True(VisibleText.IsHighlighted("Short Nap"));
        _game.Press(GameButton.Cancel).UntilScene<SceneMap>();
    }

    private static int Held(int item) => MainData.PlayerData.TotalOfItem(item);

    /// <summary>
    /// Sets the bag to an exact amount, whatever it held before, by removing up to the maximum and
    /// then adding. Worn pieces are not taken off and still count in Held.
    /// </summary>
    private static void Put(int item, int quantity)
    {
        MainData.PlayerData.RemoveItem(item, PlayerData.MOST_OF_AN_ITEM);
        MainData.PlayerData.AddItem(item, quantity);
    }

    /// <summary>
    /// Up faces the bench and Action uses it, so this works from the map with the player still in
    /// front of it. It returns the game for further presses.
    /// </summary>
    private GameRun Open() => _game.Press(GameButton.Up, GameButton.Action).UntilScene<CraftingMenu>();
}
