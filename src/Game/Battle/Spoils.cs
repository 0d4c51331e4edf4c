/*
 * Gathers what a troop is worth and turns it into Rewards. Add is called for an enemy while its
 * status effects still stand, since their bonuses are worked out there and then; Roll later draws
 * gold and loot for the enemies noted so far. Roll leaves the sums untouched, so a second call
 * draws anew.
 */
namespace Quillmere;

public sealed record Rewards(int Gold, int Experience, IReadOnlyList<InventoryItem> Loot);

/// <summary>What the enemies leave behind. It is noted as they fall asleep, and rolled for at the victory.</summary>
public sealed class Spoils(Troop troop)
{
    private const float MORE_GOLD = 0.5f, MORE_EXPERIENCE = 0.05f, MORE_LOOT = 0.15f, CHARM = 0.05f;
    private const int PAPER_COMB = 1113;
    private const int BUTTON = 1256, BUTTONS_QUEST = 31, BUTTONS_ARE_WANTED = 373, BUTTONS_WANTED = 10;

    private readonly List<EnemyInfo> _asleep = [];
    private int _gold = troop.BonusGold, _experience = troop.BonusExperience;

    public void Add(EnemyBattler enemy)
    {
        foreach (var effect in enemy.StatusEffects)
        {
            // Counts even for an enemy that gives no experience itself.
            _experience += Bonus(effect.ExperienceMultplier, enemy.Experience);
            _gold += Bonus(effect.GoldMultiplier, enemy.Info.GoldMax);
        }
        if (enemy.GivesExperience)
            _experience += enemy.Experience;
        _asleep.Add(enemy.Info);

        // Returns only what exceeds the plain amount: 1.5 on 40 gives 60 - 40 = 20. A multiplier
        // of 0 means no bonus, not a loss of everything.
        static int Bonus(float multiplier, int amount) => multiplier > 0 ? (int)(multiplier * amount) - amount : 0;
    }

    /// <param name="party">The enchantments of the fallen count, too.</param>
    public Rewards Roll(IReadOnlyList<PlayerBattler> party)
    {
        float luck = party.SelectMany(static member => member.StatusEffects).Aggregate(0f, static (sum, effect) => sum + effect.DropRateBoost);
        // In percentage points, added to each drop rate: one Droprate enchantment and the charm
        // give about 15 + 5 = 20.
        float lootBonus = (Worn(Enchantment.Droprate) * MORE_LOOT + luck + (MainData.PlayerData.HasRelicCharm ? CHARM : 0)) * 100;
        int gold = _gold;
        List<InventoryItem> loot = [];
        foreach (var enemy in _asleep)
        {
            // Two Greed enchantments double the draw; the troop's own bonus gold is not
            // multiplied.
            gold += (int)((Worn(Enchantment.Greed) * MORE_GOLD + 1) * Dice.Range(enemy.GoldMin, enemy.GoldMax));
            foreach (var drop in enemy.LootTable)
                if (Dice.Chance((int)(lootBonus + drop.DropRate)))
                    Add(loot, drop.ItemId, Dice.Range(drop.MinAmount, drop.MaxAmount));
        }
        // Luck has no part in the troop's bonus loot.
        foreach (var drop in troop.BonusLoot)
            if (Dice.Chance(drop.DropRate))
                Add(loot, drop.ItemId, 1);
        if (QuestItem() is { } wanted)
            loot.Add(new InventoryItem { ItemId = wanted, Quantity = 1 });
        return new(gold, (int)((Worn(Enchantment.Expgain) * MORE_EXPERIENCE + 1) * _experience), loot);

        int Worn(Enchantment enchantment) => party.Sum(member => CharacterStats.GetCountOfEnchantment(member.Actor, enchantment));
    }

    private static void Add(List<InventoryItem> loot, int itemId, int amount)
    {
        // One entry per item; a draw of 0 makes none.
        if (loot.Find(entry => entry.ItemId == itemId) is { } same)
            same.Quantity += amount;
        else if (amount != 0)
            loot.Add(new InventoryItem { ItemId = itemId, Quantity = amount });
    }

    private int? QuestItem()
    {
        if (troop.Id == TroopIds.CADMIA_WASP)
            return PAPER_COMB;
        var player = MainData.PlayerData;
        bool wantsButtons = MainData.GetSwitch(BUTTONS_ARE_WANTED) && player.TotalOfItem(BUTTON) < BUTTONS_WANTED
            && Array.Exists(player.Quests, static quest => quest is { QuestId: BUTTONS_QUEST, Completed: false });
        // Buttons drop only from a troop with a magpie, and only below ten owned.
        return wantsButtons && Array.Exists(troop.Enemies, static enemy => enemy.EnemyId == EnemyIds.BUTTON_MAGPIE) ? BUTTON : null;
    }
}
