/*
 * Makes the scrolls that teach enchantments and home remedies, and the crafting recipes for the
 * enchantments. ToRecords gives the scrolls and Recipes the recipes; both read the same table, and
 * both get a scroll's id from ScrollOf, so that recipe and scroll always meet. The remedies have a
 * smaller table, with one scroll for each tier. Scroll builds the item for either kind. PaidWith
 * reads the table the other way round, from a stamp to the enchantments that use it up. Texts are
 * written as English and Japanese with a bar between them.
 */
using Quillmere.Workshop.Texts;
using static Quillmere.Enchantment;
using static Quillmere.Workshop.Data.Stuff;

namespace Quillmere.Workshop.Data;

/// <summary>What a used stamp can do for a medal, a ring, an amulet or the Postmark. A scroll teaches each.</summary>
internal static class Enchantments
{
    /// <summary>
    /// Ids are counted on from these. The remedies of tiers 1 to 4 take 1171 to 1174, and an
    /// enchantment takes 1174 plus its enum value, so a value of 0 would land on the last remedy.
    /// A_REWARD is the price of the one scroll that isn't sold, Greed.
    /// </summary>
    private const int SCROLLS_BEFORE = 1174, REMEDIES_BEFORE = 1170, A_REWARD = 0;
    private const string BREWS = "Recipes, learnt on the spot. Make them in Crafting.|その場で覚える。「製作」で自分で作れる。";

    /// <summary>
    /// For the sentence in WhereItGoes, with real capitals. The remedies' names take their numbers
    /// from Numeral instead.
    /// </summary>
    private static readonly string[] TIERS = ["I", "II", "III", "IV"];

    /// <summary>
    /// Tier 1 comes first, so look up with tier - 1. An enchantment's scroll costs the full price
    /// and a remedy's half: 60, 200, 550 and 1300.
    /// </summary>
    private static readonly int[] PRICES = [120, 400, 1100, 2600];

    /// <summary>Tier by tier. Half of the scrolls are sold, the others lie in chests. The first material is a stamp.</summary>
    private static readonly (Enchantment Id, int Tier, string Says, Stuff[] Made)[] ALL =
    [
        (WisdomI, 1, "WIS +5.|知恵+5", [SwallowStamp, QuillReed]),
        (SpeedI, 1, "Speed +5.|速さ+5", [SwallowStamp, GooseDown]),
        (Poison, 1, "Plain attacks often poison a little.|「攻撃」は、高確率で弱い毒にする。", [RoseStamp, Springwort]),
        (HPI, 1, "Maximum HP +10.|最大HP+10", [RoseStamp, Applewood]),
        (DefenseI, 1, "DEF +5.|守り+5", [CrownStamp, Copper]),
        (BlockRateI, 1, "Block rate +5%.|ガード率+5%", [CrownStamp, RiverClay]),
        (CritI, 1, "Critical rate +3%.|会心率+3%", [ShipStamp, BottleGlass]),
        (DamageI, 1, "Damage +5%, for hits of 20 or more.|20以上の与ダメージ+5%", [ShipStamp, Chalk]),

        (HPII, 2, "Maximum HP +20.|最大HP+20", [LilyStamp, Redleaf, Applewood]),
        (CritII, 2, "Critical rate +5%.|会心率+5%", [FerryStamp, GullyQuartz, BottleGlass]),
        (Lightning, 2, "Plain attacks often shock: the next hit hurts.|「攻撃」は、高確率で感電させる。", [HelmetStamp, Silver, Copper]),
        (Expgain, 2, "The party gains 5% more experience.|全員の経験値+5%", [LilyStamp, OldBrass, QuillReed]),
        (LifeLeechI, 2, "Heals by 5% of the damage done.|与ダメージの5%回復。", [RavenStamp, NightMoss, Springwort]),
        (MPRegenI, 2, "Regains 2 MP more a turn.|MP回復が毎ターン+2", [FerryStamp, CavePearl, RiverClay]),
        (Ice, 2, "Plain attacks often chill: foes do less damage.|「攻撃」は高確率で冷やし、与ダメージを減らす。", [RavenStamp, GullyQuartz, Chalk]),
        (Fire, 2, "Plain attacks often set the foe on fire.|「攻撃」は、高確率で燃やす。", [HelmetStamp, Redleaf, GooseDown]),

        (WisdomII, 3, "WIS +20.|知恵+20", [HeronStamp, Frostwort, Silver]),
        (SpeedII, 3, "Speed +20.|速さ+20", [HeronStamp, LilyFibre, BearWool]),
        (PoisonII, 3, "Plain attacks often poison badly.|「攻撃」は、高確率で強い毒にする。", [ThistleStamp, EelOil, NightMoss]),
        (HPIII, 3, "Maximum HP +40.|最大HP+40", [ThistleStamp, SeaSalt, Redleaf]),
        (DefenseII, 3, "DEF +20.|守り+20", [QueenStamp, Coral, Iron]),
        (BlockRateII, 3, "Block rate +15%.|ガード率+15%", [QueenStamp, ShipsPlank, OldBrass]),
        (Droprate, 3, "The chance of each drop +15%.|敵が品物を落とす率+15%", [PirateStamp, WaspPaper, CavePearl]),
        (Dodge, 3, "Dodge rate +10%.|回避率+10%", [PirateStamp, BlueIce, GullyQuartz]),

        (HPIV, 4, "Maximum HP +100.|最大HP+100", [MoonbloomStamp, SunPetal, SeaSalt]),
        (CritIII, 4, "Critical rate +15%.|会心率+15%", [CometStamp, MereGlass, BlueIce]),
        (LifeLeechII, 4, "Heals by 15% of the damage done.|与ダメージの15%回復。", [MoonbloomStamp, RedWax, EelOil]),
        (DamageII, 4, "Damage +15%.|与ダメージ+15%", [CometStamp, StarIron, Coral]),
        (MPRegenII, 4, "Regains 10 MP more a turn.|MP回復が毎ターン+10", [StarStamp, CloudWool, Frostwort]),
        (FirstStrike, 4, "Acts before everyone else.|誰よりも先に動く。", [CometStamp, DrakeScale, LilyFibre]),
        (Abyss, 4, "Damage +30%. Better not ask why.|与ダメージ+30%。わけは聞かないこと", [PhoenixStamp, BlackPearl, WaspPaper]),
        (Blessed, 4, "PWR, AGI, WIS and DEF +15.|力、敏捷、知恵、守り+15", [StarStamp, Vellum, ShipsPlank]),
        (Greed, 4, "Foes leave 50% more coins.|敵が落とすコイン+50%", [PhoenixStamp, MereGlass, Coral]),
    ];

    /// <summary>
    /// The tier alone settles a remedy scroll's id, icon, number and price. A fifth tier would need
    /// a fifth price, or the lookup in PRICES throws, and its id would be 1175, which belongs to
    /// the enchantment with value 1.
    /// </summary>
    private static readonly (int Tier, string Says)[] REMEDIES =
    [
        (1, "Naps, spring water and coffee.|昼寝、泉の水、コーヒー"),
        (2, "Longer naps, ginger and polish.|長い昼寝、ショウガ、門磨き"),
        (3, "Noon, stronger ginger and deep water.|正午、竜のショウガ、深い水"),
        (4, "A full night, owls and midnight coffee.|まる一夜、フクロウ、真夜中の一杯"),
    ];

    /// <summary>The scrolls. What can't be bought costs nothing.</summary>
    public static IEnumerable<EquippableItem> ToRecords(Phrasebook book) =>
    [
        .. REMEDIES.Select(row => Scroll(book, ScrollOfRemedies(row.Tier), $"Home Remedies {Numeral(row.Tier)}|家庭の薬{Numeral(row.Tier).Replace('l', 'I')}",
            $"potion-recipe{row.Tier}", row.Says, row.Tier, PRICES[row.Tier - 1] / 2, BREWS)),
        .. ALL.Select(row => Scroll(book, ScrollOf(row.Id), "", $"enchantment{row.Tier}", row.Says, row.Tier,
            row.Id == Greed ? A_REWARD : PRICES[row.Tier - 1], WhereItGoes(row.Tier), WhatItCosts(row.Made[0]))),
    ];

    /// <summary>
    /// The recipe's own id is the bare enum value, while ItemId is the scroll's, 1174 higher. One
    /// of each material is used, the stamp included, so tier 1 takes two things and the later tiers
    /// three.
    /// </summary>
    public static IEnumerable<CraftingRecipe> Recipes() => ALL.Select(row => new CraftingRecipe
    {
        Id = (int)row.Id,
        Tier = row.Tier,
        ItemType = ItemType.Enchanting,
        CraftingProcess = CraftingProcess.Goldsmithing,
        ItemId = ScrollOf(row.Id),
        Enchantment = row.Id,
        Components = [.. row.Made.Select(stuff => new CraftingRecipeComponent { ItemId = (int)stuff, Quantity = 1 })],
    });

    /// <summary>The names of all that take this stamp.</summary>
    public static string PaidWith(Stuff stamp)
    {
        // Only the first material counts as the stamp, so its place in the row matters. CometStamp
        // finds CritIII, DamageII and FirstStrike, in the table's order.
        var names = ALL.Where(row => row.Made[0] == stamp).Select(row => TextRoom.WordsFor(row.Id.GetDescription())).ToArray();
        // Both languages list the names in the same order. A stamp that nothing takes gives the
        // bar alone.
        return $"{string.Join(", ", names.Select(static name => name.English))}|{string.Join("、", names.Select(static name => name.Japanese))}";
    }

    /// <summary>
    /// Scroll takes this sum apart again to find a scroll's name, so the two must change together.
    /// </summary>
    public static int ScrollOf(Enchantment enchantment) => SCROLLS_BEFORE + (int)enchantment;

    public static int ScrollOfRemedies(int tier) => REMEDIES_BEFORE + tier;

    /// <summary>A scroll is never in the bag, and its enchantment only shows up where there is a place for it.</summary>
    private static string WhereItGoes(int tier) =>
        $"Learnt on the spot. It fits accessories from tier {TIERS[tier - 1]} on.|その場で覚え、ランク{TIERS[tier - 1]}以上の装飾品に付与できる。";

    private static string WhatItCosts(Stuff stamp)
    {
        // The stamp's name must have both halves: without a bar there is no name[1], and this
        // throws.
        string[] name = Stuffs.NameOf(stamp).Split('|');
        return $"Crafting takes materials for it, and a {name[0]}.|「製作」で、{name[1]}と材料を使う。";
    }

    /// <summary>
    /// A remedy brings its name along. An enchantment's scroll comes without one and is named after
    /// its id, so the id has to be set by ScrollOf.
    /// </summary>
    private static EquippableItem Scroll(Phrasebook book, int id, string name, string icon, string says, int tier, int price, params string[] uses)
    {
        var item = Item.New(book, id, ItemType.Recipe, name, icon, says);
        // An enchantment's scroll has the enchantment's own name, which the game translates.
        if (name.Length == 0)
            item.Name = ((Enchantment)(id - SCROLLS_BEFORE)).GetDescription();
        // In the order given: for an enchantment first where it fits, then what it costs; for a
        // remedy only BREWS.
        foreach (var use in uses)
            item.SayUse(book, use);
        item.Tier = tier;
        item.Subsort = id;
        item.BuyValue = price;
        return item;
    }

    /// <summary>The game writes Roman numbers with a small "l".</summary>
    private static string Numeral(int tier) => new EquippableItem { Tier = tier }.TierDisplayText;
}
