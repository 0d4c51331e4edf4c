/*
 * Turns one table of remedies into items for use in battle. ToRecords takes each row through
 * Item.New for its name, icon and texts, adds the line about battle, and then sets the place, the
 * prices and the animation. The recipes in Remedies point at these items by number, so a changed
 * Id has to be changed there too.
 */
namespace Quillmere.Workshop.Data;

/// <summary>Bottled sleep and other remedies. What each one does is the game's own rule; here it is named, priced and explained.</summary>
internal static class Medicine
{
    private const string FOR_BATTLE = "For use in battle.|戦闘中に使う。";

    /// <summary>
    /// The amounts in the texts are only words: no field is set from them, so a new number here
    /// changes what is read and not what happens. An Effect may serve several rows, as Mended does
    /// for four.
    /// </summary>
    private static readonly (int Id, string Name, string Icon, int Price, Effect Effect, string Says)[] ALL =
    [
        (42, "Short Nap|短い昼寝", "heal1", 30, Effects.Mended, "Restores 125 HP.|HPが125回復する。"),
        (1217, "Long Nap|長い昼寝", "heal2", 90, Effects.Mended, "Restores 200 HP.|HPが200回復する。"),
        (1223, "Full Night|まる一夜", "great-heal", 260, Effects.Mended, "Restores all HP.|HPがすべて回復する。"),
        (1245, "Hot Milk|ホットミルク", "regeneration", 70, Effects.Mended, "Restores 40 HP now and|HPが今すぐ40、\nfor four more turns.|さらに4ターン40ずつ回復する。"),
        (1210, "Spring Water|泉の水", "mana", 45, Effects.Refreshed, "Restores 15 MP now and|MPが今すぐ15、\nas much next turn.|次のターンにも同じだけ回復する。"),
        (1224, "Deep Spring Water|深い泉の水", "great-mana", 140, Effects.Refreshed, "Restores 30 MP now and|MPが今すぐ30、\nas much next turn.|次のターンにも同じだけ回復する。"),
        (1214, "Coffee|コーヒー", "revive", 80, Effects.Reviving, "Gets a fallen ally up with 25% HP.|倒れた味方がHP25%で起きる。"),
        (1225, "Midnight Coffee|真夜中のコーヒー", "great-revive", 300, Effects.Reviving, "Gets a fallen ally up with 75% HP.|倒れた味方がHP75%で起きる。"),
        (1211, "Ginger Drops|ショウガあめ", "power", 60, Effects.Strengthened, "Damage +15% for five turns.|5ターン、与ダメージ+15%"),
        (1220, "Dragon Ginger|竜のショウガ", "great-power", 180, Effects.Strengthened, "Damage +25% for five turns.|5ターン、与ダメージ+25%"),
        (1212, "Owl Drops|フクロウあめ", "wisdom", 60, Effects.Strengthened, "Wisdom +25% for five turns,|5ターン、知恵+25%\nand a few MP.|MPもわずかに回復する。"),
        (1222, "Old Owl Drops|老フクロウあめ", "great-wisdom", 180, Effects.Strengthened, "Wisdom +40% for five turns,|5ターン、知恵+40%\nand some MP.|MPも少し回復する。"),
        (1213, "Gate Polish|門磨き", "defence", 60, Effects.Shielded, "Defense +25% for five turns.|5ターン、守り+25%"),
        (1221, "Red Sealing Wax|赤い封ろう", "great-defence", 180, Effects.Shielded,
            "Keeps out draughts and blows.|すきま風も攻撃も通さない。\nDefense +40% for five turns.|5ターン、守り+40%"),
        (1215, "Eye Drops|目薬", "sharp-eye", 90, Effects.Lucky, "For five turns, critical hits|5ターン、会心の出る回数が\ncome 25% more often.|25%増える。"),
        (1216, "Fifth Clover|五つ葉のクローバー", "luck", 120, Effects.Lucky, "For this battle, foes drop far more.|この戦いでは、敵がよく品物を落とす。\nFor yourself only.|自分用。"),
        (1218, "Rust Water|さび水", "corrosion", 80, Effects.Corroded, "Takes 25% off one foe's defense|敵一体の守りを、\nfor five turns.|5ターン25%下げる。"),
        (1219, "Bottled Noon|びん詰めの正午", "ultimate", 250, Effects.Charged, "Fills the ultimate bar by 25%.|奥義ゲージが25%たまる。\nFor yourself only.|自分用。"),
        (1268, "Sour Ink|すっぱいインク", "poison", 70, Effects.Poisoned, "Poisons one foe for three turns.|3ターン、敵一体を毒にする。"),
        (1269, "Bottled Thunder|びん詰めの雷", "thunder", 200, Effects.Thunderclap, "Strikes every foe.|敵全員を打つ。"),
    ];

    /// <summary>
    /// Select is lazy: each walk through the result makes new items.
    /// </summary>
    public static IEnumerable<EquippableItem> ToRecords(Phrasebook book) => ALL.Select((row, place) =>
    {
        var item = Item.New(book, row.Id, ItemType.Medicine, row.Name, row.Icon, row.Says);
        // Has to follow New, whose lines it extends. Only the bag and the shop get this line; the
        // crafting and battle texts stay without it.
        item.SayUse(book, FOR_BATTLE);
        item.Subsort = place;
        item.BuyValue = row.Price;
        // Whole-number division drops the rest: a Short Nap at 30 sells for 7, Spring Water at 45
        // for 11.
        item.SellValue = row.Price / 4;
        item.UsableInCombat = true;
        // These three values come from the same Effect and belong together, so a remedy gets
        // another animation by changing its row.
        item.BattleAnimationId = row.Effect.Id;
        item.BattleAnimationPayloadFrame = row.Effect.Lands;
        item.BattleAnimationIsScreenScope = row.Effect.Wide;
        return item;
    });
}
