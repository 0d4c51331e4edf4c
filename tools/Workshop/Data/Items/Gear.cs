/*
 * Lists what the four heroes wear and turns it into equippable items. Pieces holds the ordinary
 * gear, one row for each thing with its four versions, and GearPiece.Items makes the records from
 * a row. The Postmark has a table and a builder of its own: it has six steps, and its values are
 * reckoned from the step instead of being written in the row. ToRecords puts both into one list.
 * The two tables belong together in one more way: Pieces has no accessory for the archer, because
 * the Postmark is his.
 */
using static Quillmere.CharacterBaseClass;
using static Quillmere.CraftingProcess;
using static Quillmere.ItemType;
using static Quillmere.Workshop.Data.Bonus;
using static Quillmere.Workshop.Data.Stuff;

namespace Quillmere.Workshop.Data;

/// <summary>What the four wear. Every piece beyond the first is made: the materials stand behind it, the most needed first.</summary>
internal static class Gear
{
    /// <summary>
    /// A row says who wears the piece, in which slot, its icon's word, how it is crafted and which
    /// bonus it gives, and then come the four versions. The bonus has four numbers in the same
    /// order as the versions: for the bow 0, 5, 10 and 20, so the Iron Bow, which is second, lines
    /// up with 5. Keep both in step when adding or moving a version. The first version names no
    /// materials, the other three name four each. The warrior has two rows for his offhand, the
    /// gate and the axe, and IsAxe tells the second from the first.
    /// </summary>
    public static readonly GearPiece[] Pieces =
    [
        new(Archer, Weapon, 1228, "bow", Carpentry, new(CriticalPower, 0, 5, 10, 20),
            new("Carrier's Bow|配達人の弓", "For post across gorges. And for geese.|谷ごしの郵便用。ガチョウにも。"),
            new("Iron Bow|鉄の弓", "Delivers on the first try.|一度で届く。", Iron, Redleaf, BearWool, Applewood),
            new("Brass Bow|真ちゅうの弓", "Hums a shanty when you let go.|放すと船歌をうなる。", ShipsPlank, LilyFibre, EelOil, OldBrass),
            new("Star Bow|星の弓", "Its arrows leave a short wish behind them.|矢が小さな願いを引いて飛ぶ。", StarIron, MereGlass, SunPetal, LilyFibre)),
        new(Archer, Offhand, 1229, "quiver", Leatherworking, new(CriticalRate, 2, 4, 6, 8),
            new("Carrier's Quiver|配達人の矢筒", "Arrows left, letters right. Mostly.|左に矢、右に手紙。だいたいは。"),
            new("Leather Quiver|革の矢筒", "Has a pocket for stamps.|切手用のポケットつき。", BearWool, Iron, NightMoss, GooseDown),
            new("Paper Quiver|紙の矢筒", "Made of love letters. The arrows fly straighter.|恋文製。矢がまっすぐ飛ぶ。", WaspPaper, Coral, EelOil, BearWool),
            new("Glass Quiver|ガラスの矢筒", "You always see how few are left.|残りの少なさが、よく見える。", MereGlass, DrakeScale, RedWax, WaspPaper)),
        new(Archer, Armor, 1226, "tunic", Clothcraft, new(DodgeRate, 1, 2, 4, 6),
            new("Carrier's Tunic|配達人の上着", "Green, so that the grass won't mind.|緑色。草が気にしないように。"),
            new("Gully Tunic|谷の上着", "Windproof. The wind has complained.|風を通さない。風から苦情が来た。", BearWool, Redleaf, Silver, QuillReed),
            new("Sailcloth Tunic|帆布の上着", "Wants to go somewhere.|どこかへ行きたがる。", LilyFibre, SeaSalt, WaspPaper, Redleaf),
            new("Star Tunic|星の上着", "Warm at midnight, which is new.|真夜中も暖かい。真夜中なんて、初めてだ。", CloudWool, StarIron, Vellum, SeaSalt)),
        new(Archer, Helm, 1227, "hood", Clothcraft, new(Speed, 2, 4, 8, 12),
            new("Carrier's Hood|配達人のフード", "Keeps out the afternoon.|午後をさえぎる。"),
            new("Gully Hood|谷のフード", "Muffles hawks.|タカの声が小さくなる。", NightMoss, BearWool, GullyQuartz, Springwort),
            new("Sailcloth Hood|帆布のフード", "Turns into the wind by itself.|ひとりでに風上を向く。", LilyFibre, Frostwort, BlueIce, NightMoss),
            new("Star Hood|星のフード", "Lined with a small piece of night.|裏地は小さな夜。", CloudWool, BlackPearl, SunPetal, Frostwort)),

        new(Warrior, Weapon, 1236, "sword", Smithing, new(Power, 0, 2, 4, 6),
            new("Gate Sword|門番の剣", "Issued to his great-grandfather. Never signed back in.|曽祖父に支給、返却印なし。"),
            new("Iron Sword|鉄の剣", "Straightforward, like its owner.|持ち主に似て、まっすぐだ。", Iron, Silver, BearWool, Copper),
            new("Brass Sword|真ちゅうの剣", "Rings politely before it lands.|当たる前に、ていねいに鳴る。", Coral, EelOil, ShipsPlank, Iron),
            new("Star Sword|星の剣", "Falls exactly where it is needed.|必要な所にだけ落ちる。", StarIron, DrakeScale, BlackPearl, Coral)),
        new(Warrior, Offhand, 1237, "gate", Carpentry, new(BlockRate, 5, 8, 11, 14),
            new("Castle Gate|城の門", "The wall was sold. The gate was on duty.|壁は売られた。門は勤務中だった。"),
            new("Iron Gate|鉄の門", "Now with a letter slot.|郵便受けつき。", Iron, OldBrass, Redleaf, Applewood),
            new("Ship's Gate|船の門", "Was a captain's door. Still expects a salute.|元は船長室。敬礼を待っている。", ShipsPlank, SeaSalt, Coral, OldBrass),
            new("Star Gate|星の門", "Opens only for people who knock.|ノックする人にだけ開く。", StarIron, Vellum, MereGlass, ShipsPlank)),
        new(Warrior, Armor, 1234, "cuirass", Smithing, new(BlockStrength, 2, 5, 8, 12),
            new("Guard's Cuirass|門番の胸当て", "Polished daily at four. So, always.|毎日四時に磨く。つまり常に。"),
            new("Iron Cuirass|鉄の胸当て", "Squeaks when he sits, so he stands.|座るときしむ。だから立っている。", Iron, BearWool, Silver, RiverClay),
            new("Brass Cuirass|真ちゅうの胸当て", "Has been hugged by a kraken. It shows.|クラーケンに抱かれた跡がある。", Coral, LilyFibre, EelOil, Iron),
            new("Star Cuirass|星の胸当て", "You can see tomorrow in it, a little.|明日が少しだけ映る。", StarIron, DrakeScale, CloudWool, BlueIce)),
        new(Warrior, Helm, 1235, "helm", Smithing, new(Defense, 0, 2, 4, 8),
            new("Guard's Helmet|門番のかぶと", "Fits the moustache.|口ひげに合わせてある。"),
            new("Iron Helmet|鉄のかぶと", "Rain on it sounds like applause. If it rained.|雨が拍手に聞こえる。降れば。", Iron, GullyQuartz, NightMoss, Copper),
            new("Brass Helmet|真ちゅうのかぶと", "A diver's. Somebody has kept tea in it.|潜水用。誰かが茶筒にしていた。", EelOil, SeaSalt, BlueIce, GullyQuartz),
            new("Star Helmet|星のかぶと", "Quiet inside, as if everyone had gone to bed.|中は静か。みなが寝たようだ。", StarIron, CloudWool, RedWax, SeaSalt)),
        new(Warrior, Accessory, 1244, "medal", Goldsmithing, new(MpRegen, 1, 2, 3, 4),
            new("Long Service Medal|勤続章", "For ten years. The other thirty are in the post.|十年ぶん。残り三十年は郵送中。"),
            new("Iron Medal|鉄の勲章", "For being there.|そこにいたことに。", Iron, Silver, CavePearl, Copper),
            new("Brass Medal|真ちゅうの勲章", "For being there in the rain. Awarded in advance.|雨の日もいたことに。前払い。", Coral, BlueIce, SeaSalt, CavePearl),
            new("Star Medal|星の勲章", "For going home on time.|定時に帰ったことをたたえて。", StarIron, BlackPearl, SunPetal, Coral)),
        new(Warrior, Offhand, 1270, "axe", Smithing, new(CriticalRate, 2, 4, 6, 8),
            new("Kitchen Axe|台所のおの", "For firewood. It has had enough of firewood.|まき割り用。まきにはもう飽きた。"),
            new("Iron Axe|鉄のおの", "The free hand is for this.|空いた手は、このためにある。", Iron, OldBrass, Redleaf, Copper),
            new("Boarding Axe|船のおの", "Lets itself in.|ひとりでに入っていく。", ShipsPlank, Coral, EelOil, Iron),
            new("Star Axe|星のおの", "Two free hands, and the whole night.|両手が空いて、夜は長い。", StarIron, DrakeScale, RedWax, ShipsPlank)) { IsAxe = true },

        new(Bard, Weapon, 1014, "lute", Carpentry, new(MpRegen, 2, 3, 4, 6),
            new("Wedding Lute|婚礼のリュート", "Tuned. Rested. Ready for six years.|調律ずみ。六年前から出番待ち。"),
            new("Redwood Lute|紅木のリュート", "Knows one sad song and tries to hide it.|悲しい曲をひとつ知り、隠している。", Redleaf, Silver, BearWool, Applewood),
            new("Ship's Lute|船のリュート", "The low strings still rise and fall.|低い弦が、まだ波に揺れる。", ShipsPlank, LilyFibre, Coral, Redleaf),
            new("Star Lute|星のリュート", "Sounds best after dark. At last.|夜にいちばんよく鳴る。やっとだ。", StarIron, MereGlass, SunPetal, ShipsPlank)),
        new(Bard, Offhand, 1029, "sheet", Goldsmithing, new(Wisdom, 2, 5, 9, 14),
            new("Song Sheet|歌の楽譜", "\"Here comes the...\" The rest is torn off.|「さあ、花」で破れている。"),
            new("Inked Sheet|清書した楽譜", "The blots are part of the tune.|インクのしみも曲のうち。", Silver, NightMoss, Redleaf, QuillReed),
            new("Paper-Comb Sheet|紙の巣の楽譜", "Wasps wrote the second voice.|返しの節はハチが書いた。", WaspPaper, Frostwort, SeaSalt, NightMoss),
            new("Star Sheet|星の楽譜", "The rests are the best part.|休符がいちばんいい。", Vellum, MereGlass, BlackPearl, WaspPaper)),
        new(Bard, Armor, 1230, "coat", Clothcraft, new(DodgeRate, 1, 2, 4, 6),
            new("Evening Coat|夜会服", "Worn every day for want of an evening.|夜がないので毎日着ている。"),
            new("Gully Coat|谷の夜会服", "Tails for every wind.|どの風にも合うすそ。", BearWool, Silver, Redleaf, GooseDown),
            new("Sailcloth Coat|帆布の夜会服", "Takes a bow by itself.|ひとりでにおじぎをする。", LilyFibre, WaspPaper, Coral, BearWool),
            new("Star Coat|星の夜会服", "Finally the right time for it.|やっと、着る時刻になった。", CloudWool, SunPetal, MereGlass, LilyFibre)),
        new(Bard, Helm, 1231, "tophat", Clothcraft, new(CriticalRate, 1, 2, 4, 6),
            new("Top Hat|シルクハット", "Contains one speech, slightly worn.|すり切れたスピーチ入り。"),
            new("Moss Hat|コケのシルクハット", "Keeps a little of the dark.|闇を少し取ってある。", NightMoss, GullyQuartz, BearWool, Chalk),
            new("Paper Hat|紙のシルクハット", "Folded by someone patient.|気の長い人が折った。", WaspPaper, EelOil, Frostwort, GullyQuartz),
            new("Star Hat|星のシルクハット", "Tip it, and a star answers.|持ち上げると、星が答える。", CloudWool, StarIron, BlackPearl, EelOil)),
        new(Bard, Accessory, 1243, "ring", Goldsmithing, new(Speed, 2, 5, 9, 14),
            new("Silver Ring|銀の指輪", "One of two.|ふたつのうちのひとつ。"),
            new("Pearl Ring|真珠の指輪", "The pearl is for patience.|真珠は、待つ人のために。", Silver, CavePearl, OldBrass, BottleGlass),
            new("Coral Ring|サンゴの指輪", "Grew a little on the way.|来る途中で少し育った。", Coral, BlueIce, SeaSalt, CavePearl),
            new("Star Ring|星の指輪", "It fits. It always did.|ぴったりだ。前からずっと。", StarIron, BlackPearl, MereGlass, Coral)),

        new(Mage, Weapon, 1015, "umbrella", Goldsmithing, new(CriticalPower, 0, 5, 10, 20),
            new("Office Umbrella|役所の傘", "Property of the Weather Office. Unused.|気象局の備品。未使用。"),
            new("Iron Umbrella|鉄の傘", "For heavier weather.|もっと重い天気用。", Iron, GullyQuartz, Redleaf, Copper),
            new("Brass Umbrella|真ちゅうの傘", "Points at the nearest storm, then hits it.|近くの嵐を指し、そして打つ。", Coral, BlueIce, EelOil, GullyQuartz),
            new("Star Umbrella|星の傘", "Open it, and it is a clear night.|開くと、晴れた夜になる。", StarIron, MereGlass, CloudWool, BlueIce)),
        new(Mage, Offhand, 1059, "tome", Leatherworking, new(Wisdom, 3, 7, 12, 18),
            new("Weather Log|気象日誌", "\"Fair.\" Thirty-six thousand times.|「晴れ」が三万六千回。"),
            new("Bound Log|製本した日誌", "Includes the forecasts that were not allowed.|禁じられた予報ものせてある。", Redleaf, Silver, NightMoss, Chalk),
            new("Salted Log|塩づけの日誌", "Tides, for when they come back.|潮の満ち引き。戻ったときのため。", WaspPaper, SeaSalt, Frostwort, Silver),
            new("Star Log|星の日誌", "The first page says: \"I don't know.\"|最初のページは「分からない」。", Vellum, RedWax, BlackPearl, Frostwort)),
        new(Mage, Armor, 1238, "robe", Clothcraft, new(MpRegen, 1, 2, 3, 5),
            new("Clerk's Robe|役人のローブ", "Ink on both cuffs. She knows.|両のそでにインク。承知の上だ。"),
            new("Moss Robe|コケのローブ", "Grey, chance of green.|灰色、ところにより緑。", NightMoss, BearWool, CavePearl, Springwort),
            new("Lily Robe|ユリのローブ", "Sheds water, when there is some.|水をはじく。水があれば。", LilyFibre, Frostwort, WaspPaper, CavePearl),
            new("Star Robe|星のローブ", "A cold, clear night, to measure.|寸法どおりの、冷えた晴れの夜。", CloudWool, Vellum, DrakeScale, LilyFibre)),
        new(Mage, Helm, 1239, "hat", Clothcraft, new(CriticalRate, 2, 4, 6, 8),
            new("Clerk's Hat|役人の帽子", "Pointed, to save time.|時間の節約に、とがっている。"),
            new("Quartz Hat|水晶の帽子", "Feels thunder a day early. If there were days.|雷を一日早く感じる。日があれば。", GullyQuartz, Redleaf, Silver, QuillReed),
            new("Ice Hat|氷の帽子", "For a cool head.|頭を冷やすために。", BlueIce, WaspPaper, LilyFibre, GullyQuartz),
            new("Stargazer's Hat|星見の帽子", "Her forecast: right.|本人の予報、当たり。", CloudWool, MereGlass, SunPetal, BlueIce)),
        new(Mage, Accessory, 1242, "amulet", Goldsmithing, new(Power, 0, 2, 4, 6),
            new("Exam Amulet|試験のお守り", "For luck. She says she doesn't believe in it.|幸運用。本人は信じていないと言う。"),
            new("Pearl Amulet|真珠のお守り", "Warmer just before she is right.|当たる直前に温かくなる。", CavePearl, OldBrass, Silver, BottleGlass),
            new("Coral Amulet|サンゴのお守り", "Tells high water from low spirits.|高潮と落ちこみを見分ける。", Coral, SeaSalt, EelOil, OldBrass),
            new("Star Amulet|星のお守り", "Says \"sorry\" in a small, clear voice.|小さな澄んだ声で「ごめん」と言う。", BlackPearl, StarIron, RedWax, SeaSalt)),
    ];

    /// <summary>Duvo's brass Postmark gains a ring with every few letters. Nobody can forge one.</summary>
    private static readonly (int Id, string Name, string Says)[] POSTMARKS =
    [
        (1024, "Postmark|消印", "A ring for each letter, and a faint tick.|手紙一通に、輪がひとつ。かすかに時を刻む。"),
        (1102, "Postmark of Four|四重の消印", "Four rings. It is warm after each letter.|輪が四つ。届けるたび温かくなる。"),
        (1103, "Postmark of Five|五重の消印", "Five rings, and a smell of supper.|輪が五つ。夕食の匂いがする。"),
        (1104, "Postmark of Six|六重の消印", "Six rings. Snow settles on it, and stays.|輪が六つ。雪が積もり、残る。"),
        (1105, "Postmark of Seven|七重の消印", "Seven rings, and the sound of rain.|輪が七つ。雨の音がする。"),
        (1106, "Postmark of Eight|八重の消印", "Eight rings. It wants to say: Tuesday.|輪が八つ。「火曜日」と言いたげだ。"),
    ];

    /// <summary>
    /// The whole list is built before it is returned, the ordinary gear first and the Postmarks
    /// after it. The step of a Postmark is its place in POSTMARKS, counted from 0, and not anything
    /// in the row. It couldn't be had from the ids, which jump from 1024 to 1102. So the order of
    /// the rows decides tier, icon and strength: a row put in the middle would make each one behind
    /// it stronger and change its picture, though its id and text stayed the same.
    /// </summary>
    public static IEnumerable<EquippableItem> ToRecords(Phrasebook book) =>
        [.. Pieces.SelectMany(piece => piece.Items(book)), .. POSTMARKS.Select((row, step) => Postmark(book, row.Id, row.Name, row.Says, step))];

    /// <summary>
    /// Makes one step of the Postmark, with step running from 0 to 5. Nothing here names materials,
    /// unlike the later versions in Pieces. Mind the three ways of counting: the Postmark of Six
    /// has six rings in its text, is step 3, and has tier 4. Its defenses are then 16 and its
    /// agility 12. From the second row on, the rings are always the step plus 3, while the first
    /// row gives no number at all.
    /// </summary>
    private static EquippableItem Postmark(Phrasebook book, int id, string name, string says, int step)
    {
        // The pictures come in two sets of three, each numbered from 1. Steps 0 to 2 take
        // postmark1 to postmark3, and steps 3 to 5 take postmark-more1 to postmark-more3. A
        // seventh row would ask for postmark-more4, so it needs a picture of that name as well as
        // a text.
        var item = Item.New(book, id, Accessory, name, step < 3 ? $"postmark{step + 1}" : $"postmark-more{step - 2}", says);
        // Tiers run from 1 to 6, beyond the four versions that other gear has. The tier also
        // matters for enchanting: the scrolls say from which tier on an accessory can take them,
        // and the highest they name is IV. By that text the Postmark of Six, at tier 4, is the
        // first that can take everything, and the last two steps gain no further enchantments.
        item.Tier = step + 1;
        // Item.New is told the slot but not the wearer, so that has to be set here. Ordinary gear
        // has its class at the head of its row in Pieces; a Postmark's row has none, as all six
        // are for the archer, who is Duvo in the table of Heroes.
        item.IntendedUser = Archer;
        // Both defenses get the same number, 4 more with each step: 4, 8, 12, 16, 20 and 24. The
        // first 4 is there so that step 0 isn't worth nothing. To part the two, split this
        // assignment.
        item.PhysicalDefense = item.MagicalDefense = 4 + 4 * step;
        // Three for each tier, so it goes 3, 6, 9, 12, 15 and 18. It counts from step + 1, as the
        // tier does, and so the first Postmark already helps a little.
        item.Agility = 3 * (step + 1);
        return item;
    }
}
