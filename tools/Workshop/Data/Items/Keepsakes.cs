/*
 * Builds the item records for story things from three tables: quest things, stones for the skills,
 * and treasures to sell. ToRecords walks the tables in that order, and ToRecord makes each row an
 * item through Item.New, then adds its place and its prices. An item's number is written in its
 * row, but its place is where the row stands, so moving a row re-sorts the item without
 * renumbering it. Texts hold English and Japanese with a bar between them, and a line break starts
 * the next such pair.
 */
namespace Quillmere.Workshop.Data;

/// <summary>What the story hands out: letters, keys, paintings, stones for the skills, and things that people ask for.</summary>
internal static class Keepsakes
{
    /// <summary>
    /// ToRecords gives these a worth of 0, so both their prices are 0. The position of a row
    /// becomes Subsort: the Wet Satchel is 0, the first letter 1, the Lamp 9, and a row put in
    /// between pushes the later ones back by one. The Id has to be written out because it follows
    /// no order, as the paintings show with 24, 21, 22. Icons may repeat, as letter5 does.
    /// </summary>
    private static readonly (int Id, string Name, string Icon, string Says)[] WANTED =
    [
        (8, "Wet Satchel|濡れたかばん", "mail-satchel", "For letters, a hundred years late. The ink is still wet.|百年遅れの手紙を入れるかばん。インクはまだ乾いていない。"),
        (201, "Letter to the Orchards|果樹園への手紙", "letter1", "Somebody pressed very hard on the pen.|ずいぶん強い筆圧だ。"),
        (202, "Letter to the Foreman|現場監督への手紙", "letter2", "Smells of stone dust. Marked: Quietly, please.|石の粉の匂い。「お静かに」の印。"),
        (203, "Letter to an Officer|士官への手紙", "letter3", "To whoever relieves the gate guard.|門番を交代させる士官どのへ"),
        (204, "Invitation|招待状", "letter4", "Thick paper, gold edge. Dinner at eight.|厚い紙に金の縁。晩餐は八時"),
        (205, "Review|批評の手紙", "letter5", "There is a spot of soup on it.|スープのしみがある。"),
        (206, "Letter to Ostrey|オストレイへの手紙", "letter6", "URGENT, underlined three times.|「至急」に、線が三本"),
        (207, "Letter to the Weather|天気への手紙", "letter7", "In crayon. The sun has a face.|クレヨン書き。お日さまに顔がある。"),
        (208, "The Last Letter|最後の手紙", "letter8", "\"Nash, kitchen door, Velharth.\"|「ヴェルハース　台所の戸　ナッシュさま」"),

        (13, "Lamp|ランプ", "lamp", "For places that have already gone dark.|もう暗くなった場所のために。"),
        (34, "Cell Key|牢の鍵", "key", "Opens one door. Then it retires.|扉をひとつ開けて、引退する。"),
        (35, "Gold Key|金の鍵", "gold-key", "For the Counting House. It has been counted.|会計室用。数えてある。"),
        (91, "Calling Card|名刺", "calling-card", "\"House Hallow. At home to nobody, until now.\"|「ハロウ家。面会謝絶、今日までは」"),
        (293, "Postcard|絵はがき", "postcard", "\"Wish you were here.\" The address has run.|「きみがいればいいのに」宛名は、にじんでいる。"),
        (1113, "Paper Comb|紙の巣", "paper-comb", "You can read it, if you don't mind being moved.|読める。泣いてもよければ。"),
        (1256, "Coat Button|コートのボタン", "coat-button", "One of ten. A magpie had plans for it.|十個のうちのひとつ。カササギに計画があった。"),
        (1296, "Golden Pip|金の種", "golden-pip", "Ten of them make an apple, they say.|十粒でりんごになるという。"),

        (24, "Painting: Candles|絵：ろうそく", "painting-candles", "Everyone is dressed for dinner.|全員、晩餐の身なりだ。\nNobody is eating yet.|まだ誰も食べていない。"),
        (21, "Painting: Night|絵：夜", "painting-night", "The last one. They watched it to the end,|最後の夜。終わりまで見て、\nand then asked for no more.|もういらないと言った。"),
        (22, "Painting: Godlike|絵：神のごとく", "painting-godlike", "They look magnificent,|実に堂々としている。\nand a little worried.|少し心配そうでもある。"),
        (26, "Painting: Withered|絵：枯れた者", "painting-withered", "The same sofa, the same people.|同じ長椅子、同じ人々。\nThe cushions have aged better.|クッションのほうが若い。"),
        (20, "Painting: Refraction|絵：屈折", "painting-refraction", "Light, bent round a stone.|石をめぐって曲がる光。\nIt seems to be looking for someone.|誰かを探しているようだ。"),
        (23, "Painting: Artifacts|絵：遺物", "painting-artifacts", "Eight rings on a brass disc.|真ちゅうの円盤に、輪が八つ。\nThe painter thought them a weapon.|画家は武器だと思った。"),
        (25, "Painting: Prophecy|絵：予言", "painting-prophecy", "A small figure with a big bag.|大きなかばんの小さな人影。\nShe is late.|遅刻している。"),
        (19, "Painting: Four Lights|絵：四つの明かり", "painting-lights", "Four people at a window, all awake.|窓辺に四人、みな起きている。\nOne is holding a gate.|ひとりは門を持っている。"),

        // For the quests
        (308, "Windfall|落ちりんご", "apple", "Bruised on one side, and all the sweeter.|片側が傷んで、その分甘い。"),
        (348, "Bottle Post|びんの手紙", "bottle-post", "\"Is anybody there?\" In very small writing.|「誰かいますか」とても小さな字で。"),
        (349, "Flowered Curtain|花柄のカーテン", "curtain", "Enough dark for one bedroom.|寝室ひとつぶんの暗やみ。"),
        (356, "Dish|料理", "dish", "Hot. Hurry.|熱い。急いで。"),
        (372, "The Day Stamp|日付印", "red-seal", "Ends a day. Dry as a biscuit.|一日を終わらせる。からからに乾いている。"),
        (404, "Airmail Parcel|航空便の荷物", "parcel1", "For a roof. Handle with altitude.|屋根あて。高所注意"),
        (420, "Love Letter|恋文", "letter5", "Unsigned. Everybody will know.|無署名。誰でも分かる。"),
        (444, "Last Verse|最後の節", "songbook", "Renzo's handwriting. It goes up at the end.|レンゾの字。終わりで上を向く。"),
    ];

    /// <summary>Two pay for one of the best scrolls.</summary>
    private const int WORTH_OF_A_STONE = 1300;

    /// <summary>
    /// Glued to the end of a stone's own text, so it has to begin with a line break: without that,
    /// the English here would run into the Japanese of the line before.
    /// </summary>
    private const string LEFT_OVER = "\nShops buy it once nobody needs it any more.|誰にも要らなくなれば、店で売れる。";

    /// <summary>There are a few more than skills, so that nobody has to find them all.</summary>
    private static readonly (int Id, string Name, string Icon, string Says)[] STONES =
    [
        (1259, "Green Seal|緑の印章", "emerald", "Upgrades one of Duvo's skills.|デューヴォのスキルを一つ強める。\nPress it on one under Skills, in the menu.|メニューの「スキル」で押す。"),
        (1260, "Red Seal|赤の印章", "ruby", "Upgrades one of Aldric's skills.|アルドリックのスキルを一つ強める。\nPress it on one under Skills, in the menu.|メニューの「スキル」で押す。"),
        (1261, "Blue Seal|青の印章", "sapphire", "Upgrades one of Corin's skills.|コリンのスキルを一つ強める。\nPress it on one under Skills, in the menu.|メニューの「スキル」で押す。"),
        (1262, "Violet Seal|すみれの印章", "amethyst", "Upgrades one of Mira's skills.|ミラのスキルを一つ強める。\nPress it on one under Skills, in the menu.|メニューの「スキル」で押す。"),
        (1099, "First Day Stamp|初日印", "night-seal", "Augments a skill of a hero who has a class.|クラスを選んだ仲間のスキルを変える。\nEach chapter from 2 to 5 lets one choose it.|二章から五章で、ひとりずつ選べる。"),
    ];

    /// <summary>Only good for selling.</summary>
    private static readonly (int Id, string Name, string Icon, int Worth, string Says)[] TREASURES =
    [
        (1461, "Silver Bar|銀の延べ棒", "silver-bar", 180, "Stamped: Not a doorstop.|「戸の押さえに非ず」の刻印。"),
        (1462, "Topaz|トパーズ", "topaz", 420, "The colour of four o'clock.|午後四時の色。"),
        (1463, "Golden Egg|金のたまご", "golden-egg", 900, "The goose would like a word.|ガチョウから話があるそうだ。"),
    ];

    /// <summary>
    /// The list is built at once, so a caller can walk it twice and meet the same items. Stones and
    /// treasures are both ItemType.Treasure, which is why treasures count on from STONES.Length:
    /// with five stones, the Silver Bar gets place 5 and not 0, where the Green Seal already is.
    /// </summary>
    public static IEnumerable<EquippableItem> ToRecords(Phrasebook book) =>
    [
        .. WANTED.Select((row, place) => ToRecord(book, row.Id, ItemType.Quest, row.Name, row.Icon, row.Says, place, 0)),
        .. STONES.Select((row, place) => ToRecord(book, row.Id, ItemType.Treasure, row.Name, row.Icon, row.Says + LEFT_OVER, place, WORTH_OF_A_STONE)),
        .. TREASURES.Select((row, place) => ToRecord(book, row.Id, ItemType.Treasure, row.Name, row.Icon, row.Says, STONES.Length + place, row.Worth)),
    ];

    /// <summary>
    /// The caller passes the place, because only there is it known which tables share a type. The
    /// worth is the selling price.
    /// </summary>
    private static EquippableItem ToRecord(Phrasebook book, int id, ItemType type, string name, string icon, string says, int place, int worth)
    {
        // Neither Quest nor Treasure is Medicine, so New leaves the battle lines empty.
        var item = Item.New(book, id, type, name, icon, says);
        // No two rows of one type share a number: Quest runs from 0 to 32, Treasure from 0 to 7.
        item.Subsort = place;
        // Buying costs twice what selling brings: a Topaz of worth 420 costs 840, a stone of worth
        // 1300 costs 2600.
        item.BuyValue = 2 * worth;
        item.SellValue = worth;
        return item;
    }
}
