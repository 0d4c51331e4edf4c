/*
 * Checks how enchantments in an actor's four numbered places add up to bonuses. Each place holds
 * one enchantment, so a new one first takes away what the old one gave.
 */
namespace Quillmere.Tests.Party;

public sealed class EnchantmentTests : IDisposable
{
    /// <summary>
    /// Stands before the actor because fields are initialized in this order: the game must be
    /// running when the actor is made.
    /// </summary>
    private readonly GameRun _game = GameRun.FromTitle();
    private readonly GameActor _duvo = new(1);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_new_enchantment_takes_the_place_and_the_worth_of_the_old_one()
    {
        _duvo.Enchant(1, Enchantment.SpeedI);
        _duvo.Enchant(4, Enchantment.Blessed);
        Assert.Equal((5, 15, 15, 15, 15), Bonuses());
        _duvo.Enchant(1, Enchantment.WisdomI);
        // Speed loses its 5, and wisdom rises from the 15 of Blessed to 20.
        Assert.Equal((0, 15, 15, 20, 15), Bonuses());
        _duvo.Enchant(4, Enchantment.None);
        _duvo.Enchant(1, Enchantment.None);
        Assert.Equal(default, Bonuses());
    }

    [Fact]
    public void Health_counts_only_in_the_place_of_its_own_tier()
    {
        _duvo.Enchant(1, Enchantment.HPI);
        _duvo.Enchant(2, Enchantment.HPII);
        _duvo.Enchant(3, Enchantment.HPI);
        _duvo.Enchant(4, Enchantment.HPIV);
        Assert.Equal(130, _duvo.BonusHp);
        _duvo.Enchant(2, Enchantment.Fire);
        // Replacing HPII takes away 130 - 110 = 20. HPI in the third place is the one that must
        // not count.
        Assert.Equal(110, _duvo.BonusHp);
    }

    private (int Speed, int Power, int Agility, int Wisdom, int Defense) Bonuses() =>
        (_duvo.BonusSpeed, _duvo.BonusPower, _duvo.BonusAgility, _duvo.BonusWisdom, _duvo.BonusDefense);
}
