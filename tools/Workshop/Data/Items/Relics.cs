/*
 * Turns one table of parcels into relic items, each with a label to read and a line on what it
 * does. ToRecords sends the label through Item.New, where it becomes the description in the menus,
 * and puts the other text in SpecialStatDescription. It sets no stat and no price, so the table
 * decides how a relic is named, drawn, sorted and described, and nothing about how it acts.
 */
namespace Quillmere.Workshop.Data;

/// <summary>Parcels that nobody claimed. Each still has its label.</summary>
internal static class Relics
{
    /// <summary>
    /// Does is one line, Label two. In the raw strings, the indentation of the closing quotes is
    /// cut from each line and the last line break is dropped, so a label holds just its two lines,
    /// and quotation marks need no escape. Keep the closing quotes no deeper than the text, or it
    /// won't compile. The numbers in Does are for reading only: making "PWR +3" a 4 changes the
    /// words and no stat. Ids are written out and not counted, since they skip 1293: Berries stand
    /// at place 19 with Id 1294.
    /// </summary>
    private static readonly (int Id, string Name, string Icon, string Does, string Label)[] ALL =
    [
        (1274, "Talon|かぎ爪", "talon", "Attacks are up to 10% stronger|「攻撃」が最大10%強くなる", """
            Sender: a wyvern, care of the nest.|差出人：ワイバーン、巣気付
            "Something to open letters with."|「手紙を開けるのにどうぞ」
            """),
        (1275, "Arrowhead|矢じり", "arrowhead", "All damage +2%, the foes' too|敵味方とも、与ダメージ+2%", """
            To the roof, from another roof.|屋根から、別の屋根へ
            "Missed. Please try again."|「外れました。もう一度どうぞ」
            """),
        (1276, "Scale|うろこ", "dragon-scale", "Blocks are 5% stronger|ガードの強さ+5%", """
            Returned: too heavy.|返送：重量超過
            Returned again: still too heavy.|再返送：やはり重量超過
            """),
        (1277, "Scroll|巻物", "scroll", "PWR +3|力+3", """
            To whoever reads this.|これを読む人へ
            "You are braver than your handwriting."|「字より中身が勇ましい」
            """),
        (1278, "Quill|羽ペン", "quill", "WIS +3|知恵+3", """
            To Corin, from Renzo. Twenty times.|レンゾよりコリンへ。二十回
            It knows the address by heart.|宛名をすっかり覚えている。
            """),
        (1279, "Tablet|石板", "tablet", "PWR +1|力+1", """
            An early postcard. It says:|昔の絵はがき。
            "Arrived. Tired. Bring a cart."|「着いた。疲れた。荷車求む」
            """),
        (1280, "Codex|写本", "codex", "Once a battle, a last blow leaves 1 HP|戦いに一度、HP1で踏みとどまる", """
            "One Thousand Polite Excuses."|『ていねいな言いわけ千選』
            The last one is: "Not today."|最後は「今日はちょっと」。
            """),
        (1281, "Cake|ケーキ", "cake", "Maximum HP +8|最大HP+8", """
            To Duvo, from Ma. "For the road."|母さんよりデューヴォへ「道中に」
            Someone has marked it Fragile.|誰かが「こわれもの」と書いた。
            """),
        (1282, "Bread|パン", "bread", "Maximum HP +2|最大HP+2", """
            A fresh loaf. He buys one every day,|焼きたての一斤。毎日買っては、
            and never gets it home.|持って帰れずにいる。
            """),
        (1283, "Compass|方位磁針", "compass", "Finds the parcel in Ambren's well|アンブレンの井戸の荷物が見つかる", """
            To the captain. "It points to|船長へ「海を指します」
            the sea." It spins and spins.|針はぐるぐる回っている。
            """),
        (1284, "Doll|人形", "doll", "Crawling is as quick as walking|はっても、歩く速さで進める", """
            To a cat with six names.|六つの名を持つ猫へ
            It knows the ways under Ambren.|アンブレンの床下に詳しい。
            """),
        (1285, "Horn|角笛", "horn", "One gathering in four gives more|採集が四回に一回、一つ多くなる", """
            To the best tree in the orchard.|果樹園でいちばんの木へ
            "With thanks, and a basket."|「お礼とかごを添えて」
            """),
        (1286, "Goblet|さかずき", "goblet", "One battle item in five is not used up|戦闘アイテムが五回に一回減らない", """
            To House Hallow: one of twenty-four.|ハロウ家へ、二十四のうちのひとつ
            "The rest is in the next parcel."|「残りは次の荷物で」
            """),
        (1287, "Charm|お守り", "charm", "The chance of each drop +5%|敵が品物を落とす率+5%", """
            A button, from a very warm chick.|とても暖かいひなから、ボタンひとつ
            "We had one left over."|「ひとつ余りました」
            """),
        (1288, "Necklace|首飾り", "necklace", "PWR +3|力+3", """
            Sorted under "Lovely".|「すてき」の棚に分けてあった。
            Eight arms cannot be wrong.|八本の腕が言うなら確かだ。
            """),
        (1289, "Pendant|ペンダント", "pendant", "DEF +3|守り+3", """
            A bell too small to ring.|鳴るには小さすぎる鐘
            It rests, and means it.|休符を、心をこめて鳴らす。
            """),
        (1290, "Locket|ロケットペンダント", "locket", "Battle items work 25% better|戦闘アイテムの効果+25%", """
            Inside, two men and a ladder.|中には男がふたり、はしごがひとつ
            Both are laughing at the ladder.|はしごを見て笑っている。
            """),
        (1291, "Medallion|メダル", "medallion", "The ultimate bar fills 50% faster|奥義ゲージが1.5倍速くたまる", """
            "For forty years at the gate."|「門番四十年をたたえて」
            The date has been left open.|日付は空けてある。
            """),
        (1292, "Sword|剣", "buried-sword", "DEF +15|守り+15", """
            "To whoever puts them all to bed."|「みんなを寝かしつけた人へ」
            It has never been out of its case.|さやから出たことがない。
            """),
        (1294, "Berries|木の実", "berries", "Maximum HP +15|最大HP+15", """
            "Perishable. Deliver at once."|「なま物。至急」
            That was ninety years ago.|九十年前の話だ。
            """),
        (1295, "Ethereal Apple|エーテルのりんご", "golden-apple", "Does nothing, beautifully|何もしない。ただ、美しい", """
            Ten pips, planted in a pocket.|ポケットにまいた十粒の種
            It must be a very good pocket.|よほどよいポケットらしい。
            """),
    ];

    /// <summary>
    /// Nothing is built until the result is walked, and a second walk builds a second set of items.
    /// Whoever wants to change an item afterwards should keep the list from one walk.
    /// </summary>
    public static IEnumerable<EquippableItem> ToRecords(Phrasebook book) => ALL.Select((row, place) =>
    {
        // The label goes in as the description, so bag, shop and crafting menu show the same two
        // lines. The battle lines stay empty, as this is no Medicine.
        var item = Item.New(book, row.Id, ItemType.Relic, row.Name, row.Icon, row.Label);
        // Counted from 0 in the order of the table: the Talon is 0, the Ethereal Apple 20. A row
        // put in the middle moves the later ones.
        item.Subsort = place;
        // Kept apart from the label, in the field that GearPiece also fills for crafted
        // accessories.
        item.SpecialStatDescription = book.Text(row.Does);
        return item;
    });
}
