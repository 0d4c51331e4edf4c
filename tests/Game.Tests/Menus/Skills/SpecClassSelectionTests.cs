/*
 * Takes each of the four party members through the choice of a specialization, from the queued
 * request to the return to the map. Open places the request in GameTemp and waits for the two
 * cards. A card must be highlighted before Action asks for confirmation, and the class changes
 * after a yes. Becoming a berserker also trades the shield for an axe and turns a game switch on,
 * which the other tested choices leave off.
 */
namespace Quillmere.Tests.Menus;

public sealed class SpecClassSelectionTests : IDisposable
{
    private const int BERSERKER_SWITCH = 4899;

    private readonly GameRun _game = Town.Enter();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The texts are those on the cards, which can differ from the enum: "Cleric" stands for
    /// Healer.
    /// </summary>
    [Theory]
    [InlineData(0, "Valkyrie", "Ranger", GameButton.Right, CharacterSpecializationClass.Ranger)]
    [InlineData(1, "Paladin", "Berserker", GameButton.Left, CharacterSpecializationClass.Paladin)]
    [InlineData(2, "Battle Mage", "Elementalist", GameButton.Left, CharacterSpecializationClass.BattleMage)]
    [InlineData(3, "Cleric", "Occultist", GameButton.Left, CharacterSpecializationClass.Healer)]
    public void Everyone_becomes_what_the_highlighted_card_says(int member, string left, string right, GameButton choice, CharacterSpecializationClass expected)
    {
        var actor = MainData.PlayerData.Party[member];
        // Cleared first, so that the class found at the end can come from the choice alone.
        actor.SpecializationClass = CharacterSpecializationClass.None;
        var shield = actor.Shield;
        Open(actor, left).Screenshot($"specialization-{left}");
        // The order of the texts stands for left and right. A missing right card gives -1 and
        // fails as well.
        Assert.True(_game.Texts.ToList().IndexOf(left) < _game.Texts.ToList().IndexOf(right));

        // There is no way out, and nothing to confirm yet.
        _game.Press(GameButton.Cancel, GameButton.Action);
        Assert.DoesNotContain("Are you sure?", _game.Texts);

        _game.Press(choice).Seconds(0.5).Press(GameButton.Action).Choose("No");
        Assert.Equal(CharacterSpecializationClass.None, actor.SpecializationClass);
        _game.Screenshot($"specialization-{left}-chosen");
        // The highlight survives the "No", so Action asks again without a new choice.
        _game.Press(GameButton.Action).Choose("Yes").UntilScene<SceneMap>();
        Assert.Equal((expected, shield), (actor.SpecializationClass, actor.Shield));
        Assert.False(MainData.GetSwitch(BERSERKER_SWITCH));
    }

    /// <summary>
    /// The axe takes the tier of the shield within 1 to 4: no shield gives tier 1, tier 3 stays 3,
    /// and tier 5 comes down to 4.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 3)]
    [InlineData(5, 4)]
    public void A_berserker_gets_an_axe_for_the_shield_as_good_as_there_is(int shieldTier, int axeTier)
    {
        var aldric = MainData.PlayerData.Party[1];
        // Borrows the id of the shield he wears, so it must be built before EquipItem replaces
        // that one.
        var shield = shieldTier == 0 ? null : new EquippableItem { Id = aldric.Shield!.Id, ItemType = ItemType.Offhand, Tier = shieldTier };
        aldric.EquipItem(ItemType.Offhand, shield);
        int shields = shield == null ? 0 : MainData.PlayerData.TotalOfItem(shield.Id);
        // The second Action accepts the question as it stands, without moving to an answer.
        Open(aldric, "Berserker").Press(GameButton.Right, GameButton.Action, GameButton.Action).UntilScene<SceneMap>();
        Assert.True(aldric.Shield is { Id: >= 1270 and <= 1273 });
        Assert.Equal(axeTier, aldric.Shield.Tier);
        // The shield is given up and not put back into the bag, so the total for its id falls by
        // one.
        if (shield != null)
            Assert.Equal(shields - 1, MainData.PlayerData.TotalOfItem(shield.Id));
        Assert.True(MainData.GetSwitch(BERSERKER_SWITCH));
    }

    private GameRun Open(GameActor actor, string card)
    {
        GameTemp.QueuedSpecClassSelectionMenu = new QueuedSpecClassSelectionMenu(actor);
        return _game.UntilScene<SpecClassSelectionMenu>().Seconds(1.2).UntilText(card);
    }
}
