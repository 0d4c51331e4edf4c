/*
 * Uses every medicine in the database in a real battle turn and compares what it did, written out
 * as text, with a table of expected texts. The test first checks that table and database list the
 * same ids, then for each row Patient prepares the fighters and picks the target, Duvo uses the
 * item, and Change and Describe turn the differences into words. One fight and one bag serve all
 * rows, so the values that are measured are reset or read again before each use.
 */
namespace Quillmere.Tests.Skills;

public sealed class MedicineTests
{
    /// <summary>
    /// The hp figures in the table hold for a patient of this size; 1223 gives exactly this much
    /// with the Locket or without it.
    /// </summary>
    private const int MAX_HP = 400;

    // What each does to its target, without the Locket and with it.
    private static readonly (int Id, string Plain, string Stronger)[] EFFECTS =
    [
        (42, "hp +125", "hp +156"),
        (1217, "hp +200", "hp +250"),
        (1223, "hp +400", "hp +400"),
        (1245, "hp +40, Regen (200) 4 turns, hp a turn +40", "hp +50, Regen (250) 4 turns, hp a turn +50"),
        (1214, "hp +100, Protection () 1 turns", "hp +125, Protection () 1 turns"),
        (1225, "hp +300, Protection () 1 turns", "hp +375, Protection () 1 turns"),
        (1210, "mp +15, Refresh (30) 1 turns, mp a turn +15, lasting", "mp +18, Refresh (36) 1 turns, mp a turn +18, lasting"),
        (1224, "mp +30, Refresh  (60) 1 turns, mp a turn +30, lasting", "mp +37, Refresh  (74) 1 turns, mp a turn +37, lasting"),
        (1219, "ult +25", "ult +31"),
        (1211, "Damage Up (15) 5 turns, damage +1.15, lasting", "Damage Up (18.75) 5 turns, damage +1.1875, lasting"),
        (1220, "Damage Up (25) 5 turns, damage +1.25, lasting", "Damage Up (31.25) 5 turns, damage +1.3125, lasting"),
        (1213, "Defense Up (25) 5 turns, defense +1.25, lasting", "Defense Up (31.25) 5 turns, defense +1.3125, lasting"),
        (1221, "Defense Up (40) 5 turns, defense +1.4, lasting", "Defense Up (50) 5 turns, defense +1.5, lasting"),
        (1212, "mp +13, Wisdom Up (25) 5 turns, wisdom +1.25, lasting", "mp +16, Wisdom Up (31.25) 5 turns, wisdom +1.3125, lasting"),
        (1222, "mp +20, Wisdom Up (40) 5 turns, wisdom +1.4, lasting", "mp +25, Wisdom Up (50) 5 turns, wisdom +1.5, lasting"),
        (1215, "Critical Up (25) 5 turns, critical +1.25, lasting", "Critical Up (31.25) 5 turns, critical +1.3125, lasting"),
        (1216, "Lucky (50) 999 turns, drops +0.5, lasting", "Lucky (62.5) 999 turns, drops +0.625, lasting"),
        (1218, "Defense Down (25) 5 turns, defense +0.75, lasting", "Defense Down (31.25) 5 turns, defense +0.6875, lasting"),
        (1268, "Poison () 3 turns, hp a turn -20", "Poison () 3 turns, hp a turn -25"),
        (1269, "hp -75", "hp -93"),
    ];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_medicine_does_what_it_says(bool withLocket)
    {
        using var fight = new Fight(preset: 2);
        var bag = MainData.PlayerData;
        // The Locket adds a quarter. Whole points lose their fraction, so 125 becomes 156 and 75
        // becomes 93, while percentages keep theirs, so 15 becomes 18.75.
        if (withLocket)
            bag.AddItem((int)Relic.Locket, 1);
        // Both id lists are sorted and must match entirely: a new medicine without a row, a row
        // without a medicine or a doubled row fails here.
        Assert.Equal(Database.Items.Where(static item => item.ItemType == ItemType.Medicine).Select(static item => item.Id).Order(),
            EFFECTS.Select(static row => row.Id).Order());
        foreach (var (id, plain, stronger) in EFFECTS)
        {
            var target = Patient(fight.AgainstDummies().UntilTurnOf(fight.Duvo), ItemFactory.GetScope(id));
            // Only Aldric starts from 0 mp, so the gain is measured as a difference for whoever is
            // the target.
            double mp = target.BattlerStats.Mp;
            // What the previous row left in the bar would end the wait below at once and be
            // counted as this item's gain.
            bag.UltBarChargePercentage = 0;
            bag.AddItem(id, 1);
            fight.Battle.PlayerTurnHandler.Decide(() => fight.Duvo.UseItem(Database.Items.Find(id)!, [target]));
            // Mp isn't waited for, because every row that restores it also brings a status effect.
            fight.Game.Until(() => fight.Hits.Count > 0 || target.StatusEffectDisplays.Count > 0 || bag.UltBarChargePercentage > 0);
            // The order here is the order of the expected texts. Healing arrives as negative hits,
            // hence the minus sign.
            string[] changes = [Change("hp", -fight.HitsOn(target).Sum()), Change("mp", target.BattlerStats.Mp - mp), Change("ult", bag.UltBarChargePercentage),
                .. target.StatusEffectDisplays.SelectMany(static display => Describe(display.PrimaryEffect))];
            // The id is compared along with the text so that a failure names the medicine.
            Assert.Equal((id, withLocket ? stronger : plain), (id, string.Join(", ", changes.Where(static change => change != ""))));
            Assert.Equal(0, bag.TotalOfItem(id));
        }
    }

    /// <summary>
    /// Makes Aldric the patient with known stats, then returns the target that the item's scope
    /// calls for. Any scope that isn't named in the switch ends at Aldric, who has 1 hp, or 0 if
    /// the item is for the dead.
    /// </summary>
    private static Battler Patient(Fight fight, SkillScope scope)
    {
        var stats = fight.Aldric.Actor;
        // The offset grows by what is missing: a maximum of 250 gets 150 more. In later rows
        // nothing is missing and nothing changes.
        stats.BaseMaxHpOffset += MAX_HP - stats.MaxHp;
        stats.BaseWisdom += 100 - stats.Wisdom;
        (stats.Hp, stats.Mp) = (scope == SkillScope.SingleDeadAlly ? 0 : 1, 0);
        // Duvo is too weak for it: what is thrown does its least.
        fight.Enemy.BattlerStats.BaseDefense = 10_000;
        return scope switch { SkillScope.SingleEnemy or SkillScope.AllEnemies => fight.Enemy, SkillScope.Self => fight.Duvo, _ => fight.Aldric };
    }

    /// <summary>
    /// Multipliers are written as they are, not as differences: a defense lowered by 25 percent
    /// reads "+0.75". Those an effect doesn't touch are 0 and vanish as empty strings.
    /// </summary>
    private static string[] Describe(StatusEffect effect) =>
    [
        $"{effect.Name} ({string.Concat(effect.DescriptionParameters)}) {effect.Duration} turns",
        Change("hp a turn", effect.HealPerTurn - effect.DamagePerTurn),
        Change("mp a turn", effect.MpPerTurn),
        Change("damage", effect.ActualMagicalDamageMultiplier),
        Change("defense", effect.ActualPhysicalDefenseMultiplier),
        Change("wisdom", effect.ActualWisdomMultiplier),
        Change("critical", effect.ActualCriticalHitRateMultiplier),
        Change("drops", effect.DropRateBoost),
        effect.PersistsBeyondDeath ? "lasting" : "",
    ];

    /// <summary>
    /// Zero gives an empty string, which the caller filters out. Up to four decimals are kept, as
    /// 1.3125 needs, and the invariant culture keeps the decimal point the same on every machine.
    /// </summary>
    private static string Change(string what, double by) => by == 0 ? "" : FormattableString.Invariant($"{what} {by:+0.####;-0.####}");
}
