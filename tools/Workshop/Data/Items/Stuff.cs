/*
 * Numbers the materials and stamps, and turns them into items. The enum gives each its item
 * number, which recipes use by casting it; the tables in Stuffs give it name, icon and words.
 * ToRecords works out the tier from the position of a row in its table, not from the enum, so the
 * rows have to stay in groups of eight materials and four stamps. Names carry spaces as marks for
 * line breaks, which WithoutBreaks takes out for reading and Broken uses for the grid.
 */
namespace Quillmere.Workshop.Data;

/// <summary>What things are made of, by item number: eight raw materials of each tier, and four used stamps for enchanting.</summary>
internal enum Stuff
{
    /// <summary>
    /// Names without a number count on from the one before: RiverClay is 1407, Iron 1408. A name
    /// put in between would shift the later ones up to the next written number, and with them the
    /// items that recipes ask for.
    /// </summary>
    GooseDown = 1400, Applewood, QuillReed, Springwort, Copper, Chalk, BottleGlass, RiverClay,
    Iron, Redleaf, NightMoss, BearWool, Silver, GullyQuartz, OldBrass, CavePearl,
    /// <summary>
    /// Coral is 1422, and ShipsPlank steps out of the row with a number of its own.
    /// </summary>
    SeaSalt, WaspPaper, LilyFibre, Frostwort, BlueIce, EelOil, Coral, ShipsPlank = 1131,
    /// <summary>
    /// Needs its number written out, or it would count on from ShipsPlank and become 1132.
    /// </summary>
    SunPetal = 1424, CloudWool, RedWax, StarIron, DrakeScale, Vellum, MereGlass, BlackPearl,

    /// <summary>
    /// Starts a new count, up to 1455 for StarStamp. The numbers from 1432 to 1439 are free between
    /// the two groups.
    /// </summary>
    SwallowStamp = 1440, RoseStamp, ShipStamp, CrownStamp,
    RavenStamp, LilyStamp, FerryStamp, HelmetStamp,
    HeronStamp, ThistleStamp, PirateStamp, QueenStamp,
    PhoenixStamp, MoonbloomStamp, CometStamp, StarStamp,
}

/// <summary>Where they come from and what is said about them.</summary>
internal static class Stuffs
{
    /// <summary>
    /// Divisors for the tier, as 1 + place / size: material 7 is 1 + 7 / 8 = 1, material 8 is in
    /// tier 2, and the last, 31, in tier 4.
    /// </summary>
    private const int A_TIER = 8, STAMPS_A_TIER = 4;
    private const string FOR_CRAFTING = "A material for Crafting.|「製作」の材料。";
    /// <summary>
    /// Ends in a colon because the text from Enchantments.PaidWith follows as the next line.
    /// </summary>
    private const string FOR_ENCHANTING = "In Crafting, it pays for these enchantments:|「製作」で、次の付与に使う：";

    /// <summary>Spaces in a Japanese name part it where the grid of materials needs several lines.</summary>
    private static readonly (Stuff Id, string Name, string Icon, int Price, string Says)[] MATERIALS =
    [
        (Stuff.GooseDown, "Goose Down|ガチョウの 羽毛", "goose-down", 9, "From a goose that wanted a word.|話があるというガチョウの羽毛。"),
        (Stuff.Applewood, "Applewood|りんご材", "applewood", 9, "It has been growing all afternoon.|この長い午後、ずっと育ってきた木。"),
        (Stuff.QuillReed, "Quill Reed|羽ペン 葦", "quill-reed", 9, "Whistles when the wind has something to say.|風に用があると、ひゅうと鳴る。"),
        (Stuff.Springwort, "Springwort|泉の草", "springwort", 9, "Grows where the hot water meets the cold.|湯と水が出会う所に生える。"),
        (Stuff.Copper, "Copper|銅", "copper", 12, "Goes green if you keep it waiting.|待たせると緑になる。"),
        (Stuff.Chalk, "Chalk|白墨", "chalk", 12, "Enough for one wall, or four squares of hopscotch.|壁一枚か、石けり四ます分。"),
        (Stuff.BottleGlass, "Bottle Glass|びんの ガラス", "bottle-glass", 15, "The letter inside got wet.|中の手紙は濡れていた。"),
        (Stuff.RiverClay, "River Clay|川の 粘土", "river-clay", 15, "Remembers the last hand that held it.|最後にさわった手を覚えている。"),

        (Stuff.Iron, "Iron|鉄", "iron", 30, "Heavy, honest, and easily upset by rain.|重くて正直。雨に弱い。"),
        (Stuff.Redleaf, "Redleaf|紅葉", "redleaf", 27, "Has been about to fall for a hundred years.|百年、散りかけている。"),
        (Stuff.NightMoss, "Night Moss|夜の コケ", "night-moss", 27, "It practises being dark.|暗くなる練習をしている。"),
        (Stuff.BearWool, "Bear Wool|クマの 毛", "bear-wool", 30, "Donated, after some discussion.|話し合いの末、ゆずられた。"),
        (Stuff.Silver, "Silver|銀", "silver", 39, "Shows you as you were a moment ago.|ほんの少し前の自分が映る。"),
        (Stuff.GullyQuartz, "Gully Quartz|谷の 水晶", "quartz", 36, "Hums in a high wind, a little flat.|強い風で鳴る。少し音が低い。"),
        (Stuff.OldBrass, "Old Brass|古い 真ちゅう", "old-brass", 42, "Off a doorbell that nobody answered.|誰も出なかった呼び鈴。"),
        (Stuff.CavePearl, "Cave Pearl|洞くつの 真珠", "cave-pearl", 45, "An oyster's opinion, nicely put.|貝の意見を、きれいにまとめた物。"),

        (Stuff.SeaSalt, "Sea Salt|海の 塩", "sea-salt", 66, "All that is left of the Norwick tide.|ノーウィックの潮の残り。"),
        (Stuff.WaspPaper, "Wasp Paper|ハチの 紙", "wasp-paper", 66, "Chewed love letters. A word here and there is left.|かみ砕かれた恋文。所々読める。"),
        (Stuff.LilyFibre, "Lily Fibre|ユリの 糸", "lily-fibre", 66, "Holds a hammock, or a grudge.|ハンモックもうらみも支える。"),
        (Stuff.Frostwort, "Frostwort|霜の草", "frostwort", 72, "Makes a tea that drinks you first.|その茶は先にこちらを飲む。"),
        (Stuff.BlueIce, "Blue Ice|青い 氷", "blue-ice", 78, "Somebody's breath is still in it.|誰かの息が残っている。"),
        (Stuff.EelOil, "Eel Oil|ウナギの 油", "eel-oil", 81, "Burns quietly. The eel asked for that.|静かに燃える。ウナギの頼みだ。"),
        (Stuff.Coral, "Coral|サンゴ", "coral", 87, "It took its time. There was plenty.|時間をかけた。時間はあった。"),
        (Stuff.ShipsPlank, "Ship's Plank|船の 板", "ship-plank", 90, "Still leans into a wave that has gone.|去った波に、まだ身をあずける。"),

        (Stuff.SunPetal, "Sun Petal|日の 花びら", "sun-petal", 138, "Closes at six, whatever the sky says.|空が何と言おうと六時に閉じる。"),
        (Stuff.CloudWool, "Cloud Wool|雲の 毛", "cloud-wool", 138, "Off a cloud that had nothing on that day.|予定のなかった雲から。"),
        (Stuff.RedWax, "Red Wax|赤い ろう", "red-wax", 144, "Warm, and good with secrets.|温かくて、口がかたい。"),
        (Stuff.StarIron, "Star Iron|星の 鉄", "star-iron", 165, "Fell every night for a century. Nobody looked up.|百年落ち続けた。誰も見なかった。"),
        (Stuff.DrakeScale, "Drake Scale|竜の うろこ", "drake-scale", 168, "Filed under D.|「り」の棚にあった。"),
        (Stuff.Vellum, "Vellum|上等の皮紙", "vellum", 156, "Waiting for the right word.|ふさわしい言葉を待っている。"),
        (Stuff.MereGlass, "Mere Glass|湖の ガラス", "mere-glass", 180, "Ink that kept still for long enough.|長くじっとしていたインク。"),
        (Stuff.BlackPearl, "Black Pearl|黒い 真珠", "black-pearl", 195, "The full stop of a very long sentence.|とても長い文の句点。"),
    ];

    /// <summary>
    /// Has no prices of its own, since the four stamps of a tier cost the same.
    /// </summary>
    private static readonly (Stuff Id, string Name, string Icon, string Says)[] STAMPS =
    [
        (Stuff.SwallowStamp, "Swallow Stamp|ツバメの 切手", "stamp-swallow", "Two coins. Has been to the coast and back.|二コイン。海辺まで行って戻った。"),
        (Stuff.RoseStamp, "Rose Stamp|バラの 切手", "stamp-rose", "Two coins. Came off an apology.|二コイン。わび状についていた。"),
        (Stuff.ShipStamp, "Ship Stamp|船の 切手", "stamp-ship", "Two coins. Licked by somebody in a hurry.|二コイン。急いでなめた跡がある。"),
        (Stuff.CrownStamp, "Crown Stamp|王冠の 切手", "stamp-crown", "Two coins. Nobody remembers whose crown.|二コイン。誰の冠かは忘れられた。"),
        (Stuff.RavenStamp, "Raven Stamp|カラスの 切手", "stamp-raven", "Five coins. For news that could wait.|五コイン。急がない知らせ用。"),
        (Stuff.LilyStamp, "Lily Stamp|ユリの 切手", "stamp-lily", "Five coins. Smells faintly of aunt.|五コイン。かすかにおばさんの匂い。"),
        (Stuff.FerryStamp, "Ferry Stamp|渡し舟の 切手", "stamp-ferry", "Five coins. The ferry is late on it, too.|五コイン。絵の中でも遅れている。"),
        (Stuff.HelmetStamp, "Helmet Stamp|かぶとの 切手", "stamp-helmet", "Five coins. Issued by a very careful king.|五コイン。用心深い王が出した。"),
        (Stuff.HeronStamp, "Heron Stamp|サギの 切手", "stamp-heron", "Ten coins. It seems to disapprove.|十コイン。不満そうに見える。"),
        (Stuff.ThistleStamp, "Thistle Stamp|アザミの 切手", "stamp-thistle", "Ten coins. For letters to neighbours.|十コイン。となりへの手紙用。"),
        (Stuff.PirateStamp, "Pirate Stamp|海賊の 切手", "stamp-pirate", "Ten coins. Never paid for.|十コイン。代金は未払い。"),
        (Stuff.QueenStamp, "Queen Stamp|女王の 切手", "stamp-queen", "Ten coins. She looks the other way.|十コイン。そっぽを向いている。"),
        (Stuff.PhoenixStamp, "Phoenix Stamp|不死鳥の 切手", "stamp-phoenix", "One gold. Used twice, and proud of it.|金貨一枚。二度使われたのが自慢。"),
        (Stuff.MoonbloomStamp, "Moonbloom Stamp|月の花の 切手", "stamp-moonbloom", "One gold. By somebody who had only heard of the moon.|金貨一枚。月を知らない人の絵。"),
        (Stuff.CometStamp, "Comet Stamp|ほうき星の 切手", "stamp-comet", "One gold. Expected back.|金貨一枚。また来るはず。"),
        (Stuff.StarStamp, "Star Stamp|星の 切手", "stamp-star", "One gold. Printed for an evening that never came.|金貨一枚。来なかった夜の記念。"),
    ];

    /// <summary>
    /// One price for each tier of stamps: the Lily Stamp at place 5 takes entry 5 / 4 = 1, which is
    /// 60. A seventeenth stamp would ask for entry 4 and throw, so a new tier needs a price here
    /// first.
    /// </summary>
    private static readonly int[] STAMP_PRICES = [25, 60, 140, 300];

    /// <summary>
    /// Places start from 0 in both tables, which don't collide because the types differ.
    /// </summary>
    public static IEnumerable<EquippableItem> ToRecords(Phrasebook book) =>
    [
        .. MATERIALS.Select((row, i) => ToRecord(book, row.Id, row.Name, row.Icon, row.Says, ItemType.Crafting, 1 + i / A_TIER, row.Price, i, FOR_CRAFTING)),
        .. STAMPS.Select((row, i) =>
            ToRecord(book, row.Id, row.Name, row.Icon, row.Says, ItemType.Enchanting, 1 + i / STAMPS_A_TIER, STAMP_PRICES[i / STAMPS_A_TIER], i,
                FOR_ENCHANTING, Enchantments.PaidWith(row.Id))),
    ];

    /// <summary>
    /// Gives both languages with the bar between them, ready for a phrasebook. Takes only what is
    /// in STAMPS: for a material, Find returns an empty row whose name is null, and WithoutBreaks
    /// throws.
    /// </summary>
    public static string NameOf(Stuff stamp) => WithoutBreaks(Array.Find(STAMPS, row => row.Id == stamp).Name);

    private static EquippableItem ToRecord(
        Phrasebook book, Stuff id, string name, string icon, string says, ItemType type, int tier, int price, int place, params string[] uses)
    {
        var item = Item.New(book, (int)id, type, WithoutBreaks(name), icon, says);
        // Each use becomes a line of its own in the bag and the shop, in the order given. The
        // crafting menu keeps only the words of the row.
        foreach (var use in uses)
            item.SayUse(book, use);
        item.Tier = tier;
        item.Subsort = place;
        item.BuyValue = price;
        // Rounds down. Material prices all divide by three, but a stamp at 25 sells for 8 and one
        // at 140 for 46.
        item.SellValue = price / 3;
        // Takes the name as it stands in the table, because its spaces say where to break.
        item.CraftingMatsModalAbbreviationLines = Broken(book, name);
        return item;
    }

    /// <summary>
    /// Only the Japanese loses its spaces: "Goose Down|ガチョウの 羽毛" becomes "Goose Down|ガチョウの羽毛". A
    /// name without a bar throws, as there is no second part.
    /// </summary>
    private static string WithoutBreaks(string name)
    {
        string[] languages = name.Split('|');
        return $"{languages[0]}|{languages[1].Replace(" ", "")}";
    }

    /// <summary>A word a line. The grid has room for three.</summary>
    private static string[] Broken(Phrasebook book, string name)
    {
        // The same words are the names of keys and colours, and read otherwise in Japanese there.
        string[] languages = name.Split('|'), english = languages[0].Split(' '), japanese = languages[1].Split(' ');
        // The English words decide how many lines are filled, so the Japanese needs at least as
        // many parts, or the index throws. "Sea Salt|海の 塩" gives two words and an empty string,
        // "Vellum" one word and two. A fourth word would be left out. The first argument sets the
        // word apart as a material's, and a word that comes back in another name, such as Stamp or
        // Pearl, has the same Japanese there.
        return [.. Enumerable.Range(0, 3).Select(i => i < english.Length ? book.Text($"Material {english[i]}", $"{english[i]}|{japanese[i]}") : "")];
    }
}
