/*
 * Lists the side quests as data: each row joins a quest number to one or more steps, and each step
 * has a title, giver, place, introduction and, often, passages of guidance. A passage may carry a
 * condition borrowed from another class. Where one passage ends with Until and the next starts
 * with Since on the same condition, the advice changes over without a gap. Steps that collect
 * things put item and amount in Wants, and HasEverything, false or true, splits their passages
 * into before and after. Text lines are English, a bar, then Japanese, and each column reads
 * downwards by itself.
 */
using Quillmere.Workshop.Maps;
using static Quillmere.Workshop.Data.Places;

namespace Quillmere.Workshop.Data;

/// <summary>Whoever is helped gives Duvo a sentence for the last letter.</summary>
internal static class SideQuests
{
    /// <summary>
    /// Each constant holds both spellings of a name around a single bar, the same form as the
    /// titles and quest lines, so it can be passed wherever a giver is wanted. The dot inside the
    /// Japanese names is part of the name and separates nothing. These four give the quests in the
    /// last group of the table: Aldric 27 and 34, Mira 28 and 35, Corin 29 and 36, Duvo 22. Being
    /// constants, they are ready before the table is built, whatever the order of the fields.
    /// </summary>
    private const string DUVO = "Duvo Vessane|デューヴォ・ヴェサン", ALDRIC = "Aldric Rowan|アルドリック・ローワン", MIRA = "Mira Senn|ミラ・セン", CORIN = "Corin Elmere|コリン・エルミア";
    /// <summary>
    /// These two give more than one quest as well: Lady Hallow both steps of 10 and the single step
    /// of 13, Brenna 19 and 26. Sharing the constant keeps the spelling the same in both languages.
    /// Givers outside the last group who appear only once are spelled out in their own row. Take
    /// care not to mix up BRENNA, the giver, with BRENNAS, the place passed right after it, or with
    /// MapIds.BRENNAS, the map whose roof the airmail quest looks up.
    /// </summary>
    private const string LADY_HALLOW = "Lady Hallow|ハロウ夫人", BRENNA = "Brenna|ブレナ";

    /// <summary>
    /// Built once, when the class is initialized, so calls such as HenSleeps(0) run then and must
    /// hand back conditions to test later, not answers. Counts have to agree: AreFound(0, 4), (4,
    /// 5), (9, 2) and (11, 1) cover bottles 0 to 11 without overlap, the twelve in Wants, and
    /// PUT_TO_BED &gt;= 6 matches the six sleepers listed. The order isn't numeric (27, 22, 28), so
    /// find a quest by its number, not its index. A lone step or passage names its type, because a
    /// bare new(...) there could be taken for the whole collection.
    /// </summary>
    public static readonly QuestRow[] All =
    [
        new(2, new QuestStep("Windfalls|落ちりんご", "Gran Pell|ペルばあさん", ORCHARDS, """
            Twelve apples, please. The good ones.|りんごを十二個。よいのをね。
            """,
        [
            new("She means the ones that fall.|落ちてくる分のことだ。") { HasEverything = false },
            .. Passage.UntilAll("""
                Five young trees stand west of the|若木は、小川の西に五本。
                brook, and each gives twice.|どれも、二度ずつ採れる。
                """, Orchards.YoungTreesAreBare),
            new("""
                Two more want shaking from the old|あと二個は、古い木をゆすって落とそう。
                ones, on the islet beyond the ford.|浅瀬の先の、中州にある。
                """, Until: Orchards.OldTreesAreBare),
            new("That's a dozen. Gran is on the bridge.|一ダースある。ばあさんは橋の上。") { HasEverything = true },
        ]) { Wants = [(308, 12)] }),
        new(3, new QuestStep("Cat Flap|猫の戸", "Bess|ベス", AMBREN, """
            The inn's cat has not come home.|宿屋の猫が帰らない。
            """,
            new("""
                It may have more than one home.|家はひとつではないのかも。
                Crawl under the inn and through the|宿屋の床下にもぐり、後を追おう。
                flap behind the lodger. Follow it.|猫の戸は、間借り人の奥だ。
                """, Until: CatFlap.KITTENS_ARE_FOUND),
            new("""
                She has six homes, and six kittens.|家は六軒、子猫も六匹いた。
                Tell Bess, at the inn.|宿屋のベスに話そう。
                """, Since: CatFlap.KITTENS_ARE_FOUND))),
        new(10,
            new("Long Letter|長い手紙", LADY_HALLOW, FOREST, """
                There is a slab in the gallery that|画廊の石板は、誰も読みたがらない。
                nobody likes to read. Eight paintings|八枚の絵が、その説明になる。
                explain it, if they hang right.|ただし、正しくかけること。
                Four are in the house. The list on|四枚は、屋敷の中。
                the gallery's desk has the others.|残りの行方は、画廊の机の一覧にある。
                """),
            new("Apothecary|薬師", LADY_HALLOW, FOREST, """
                It was a plea, not a threat.|脅しではなく、頼みだった。
                Ziam, in the cellars, wrote it up.|地下のジアムが書き直したのだ。
                The stairs are in the kitchen.|階段は、台所にある。
                """,
                new("""
                    He takes his own drops. Go well rested,|ジアムは、自分の薬を飲む。
                    and not below level 25.|よく休んで、レベル25からがよい。
                    """, Until: HallowCellars.ZIAM_SLEEPS),
                new("""
                    He only wanted to be asked to dinner.|ただ、晩餐に呼ばれたかったそうだ。
                    Lady Hallow ought to hear that.|ハロウ夫人に話そう。
                    """, HallowCellars.ZIAM_SLEEPS, HouseHallow.ZIAM_IS_ASKED))),
        new(12, new QuestStep("Bottle Post|びんの手紙", "Jory|ジョリー", SPRINGS, """
            Two people wrote to each other by|昔ふたりが、びんで手紙を交わした。
            bottle. Twelve never arrived.|十二本は、届かなかった。
            """,
        [
            new("Dive for them where it bubbles:|泡の立つ所に、もぐって探そう。残りは、") { HasEverything = false },
            .. Passage.UntilAll("in the Springs|泉", BottlePost.AreFound(0, 4)),
            .. Passage.UntilAll("in the caves behind the waterfall|滝の裏の、水の洞くつ", BottlePost.AreFound(4, 5)),
            .. Passage.UntilAll("in the brook of the Post Road|街道の小川", BottlePost.AreFound(9, 2)),
            .. Passage.UntilAll("in the Quarry|石切り場", BottlePost.AreFound(11, 1)),
            new("""
                That's all of them. Jory, at the|これで全部。
                Springs, is good at reading out loud.|泉のジョリーが、大声で読んでくれる。
                """) { HasEverything = true },
        ]) { Wants = [(348, 12)] }),
        new(13, new QuestStep("Red Carpet|赤いじゅうたん", LADY_HALLOW, FOREST, """
            Five cousins still live in the Red|いとこが五人、赤いくぼ地にいる。
            Hollow, west of the Hallows' gate.|ハロウ家の門の西だ。
            """,
            new("Show the card at every door.|どの扉にも、名刺を見せよう。", Until: RedHollow.AllAreAsked),
            new("All five are asked. Tell Lady Hallow.|五人とも誘った。ハロウ夫人に話そう。", Since: RedHollow.AllAreAsked))),
        new(14, new QuestStep("Five Dishes|五皿の注文", "Chef Whip|泡立て係", PELLUNA, """
            Five dishes to Chef Whip, in three|泡立て係へ五皿、三分以内に。
            minutes. The dumplings run.|団子は逃げる。
            """) { Wants = [(356, 5)] }),
        new(16, new QuestStep("Second Voice|返しの節", "Ane|アーネ", OSTREY, """
            Ane rings a tune, and nobody has|アーネは鐘で歌うが、
            answered it for a century.|百年、答えがない。
            She is in the long red feast hall.|赤い屋根の、長い集会所にいる。
            Stand between her three bells and|三つの鐘のあいだに立って、
            repeat it. Mind the last note.|くり返そう。最後の音に注意。
            """)),
        new(17, new QuestStep("Paper Combs|紙の巣", "Anselm|アンセルム", NORWICK, """
            The wasps built their nests from his|ハチの巣は、昔の恋文でできている。
            love letters. He would like five back.|五つ、返してほしい。
            """,
            new("""
                Knock at each nest in Cadmia Hollow,|村の北の、カドミアのくぼ地へ。
                north of the village.|巣をひとつずつノックしよう。
                """) { HasEverything = false },
            new("That's five. Back to Anselm's bench.|五つそろった。アンセルムのベンチへ。") { HasEverything = true }) { Wants = [(1113, 5)] }),
        new(19, new QuestStep("The Roof|屋根", BRENNA, BRENNAS, """
            Brenna's workshop has a hole in the|ブレナの工房の屋根に、
            roof.|穴がある。
            """,
            new("""
                She will mend it for someone who shows|六つの手仕事の品を見せれば、直すそうだ。
                her something they have made by each of|ただし、自分で作った物だけ。
                the six crafts: brewed, forged, sawn,|薬、鍛冶、木工、革、裁縫、細工。
                tanned, sewn and fiddly. She tells you|まだ足りない物は、
                what is still missing.|ブレナが教えてくれる。
                """, Until: BrennasWorkshop.AllAreShown),
            new("""
                She has seen all six crafts, and goes up|六つとも見せた。
                as soon as it's dark and dry.|暗くて雨のないとき、登るそうだ。
                """, Since: BrennasWorkshop.AllAreShown))),
        new(20, new QuestStep("Stamped|押印", "Dot|ドット", ARDEL, """
            Dot wants to see something enchanted.|ドットは魔法の品を見たい。
            She would like to be braver.|もっと勇気がほしいのだ。
            """,
            new("""
                It takes a scroll and a used stamp. Oswin,|巻物と古切手は、
                on the Post Road, sells both. What else it|街道のオズウィンが売っている。
                takes, the bench in the forecast tower says.|ほかの材料は、予報塔の作業台で分かる。
                """, Until: Story.ENCHANTED_SOMETHING),
            new("It's done. She is at window seven.|できあがり。ドットは七番窓口。", Since: Story.ENCHANTED_SOMETHING))),
        new(21, new QuestStep("Postcards|絵はがき", "The Postmistress|局長", PELLUNA, """
            Twenty postcards to Corin went astray.|コリンあての絵はがき二十枚が、迷子だ。
            """,
        [
            new("Pelluna takes them in fives. Some lie in|五枚ごとにペルーナへ。まだあるのは、") { HasEverything = false },
            .. Postcards.WhereTheyLie,
            new("That's all twenty. To the Pelluna branch.|二十枚そろった。ペルーナ支局へ。") { HasEverything = true },
        ]) { Wants = [(293, 20)] }),
        new(23, new QuestStep("Lights Out|消灯", "The Board|掲示板", ARDEL, """
            The board wants six put to bed:|掲示板の六つを、寝かしつけよう。
            """,
            new("the Cold Hen, in Dian's Gully|ディアンの谷のさむがりメンドリ", Until: DiansGully.HenSleeps(0)),
            new("the Sick Hen, in Dian's Gully|ディアンの谷のかぜひきメンドリ", Until: DiansGully.HenSleeps(1)),
            new("the Cross Hen, in Dian's Gully|ディアンの谷のぷんぷんメンドリ", Until: DiansGully.HenSleeps(2)),
            new("the basilisk, in Dian's Gully|ディアンの谷のバジリスク", Until: Story.BASILISK_SLEEPS),
            new("Lost Property, in Velharth's archive|ヴェルハースの書庫の忘れ物", Until: Story.PROPERTY_IS_CLAIMED),
            new("Old Grumble, on the Starway to Velharth|ヴェルハースへ続く星の道のぼやきグマ", Until: Story.GRUMBLE_SLEEPS),
            new("Not a sound. Back to Ardel's board.|静かになった。アーデル城の掲示板へ。", Since: Story.PUT_TO_BED >= 6))),
        new(24, new QuestStep("Pigeonholes|仕分け棚", "Octavia|オクタヴィア", PELLUNA, """
            Sixteen parcels, one for each|荷物が十六、棚も十六。
            pigeonhole. There is a place for all.|どれにも場所がある。
            Push each into its own colour.|同じ色の列へ押しこもう。
            """)),
        new(25, new QuestStep("Night Light|夜の明かり", "Hobb|ホッブ", SPRINGS, """
            The Water Caves are dark now, and a|水の洞くつは今は暗い。
            child has gone in.|子どもがひとり、入っていった。
            """,
            new("""
                Take the lamp behind the waterfall, in|ランプを持って、滝の裏の左側へ。
                on the left, and bring her out.|連れ出してあげよう。
                """, Until: NightLight.LIGHT_IS_ON),
            new("""
                She is out. Tell Hobb, in the Dark|もう外に出た。どちらが助けられたか、
                Rooms, who rescued whom.|「暗い部屋」のホッブに話そう。
                """, Since: NightLight.LIGHT_IS_ON))),
        new(26, new QuestStep("Airmail|航空便", BRENNA, BRENNAS, """
            Six parcels, and a circle to fly from|荷物が六つ。
            near every roof.|どの屋根の近くにも、飛び立つための輪がある。
            """,
            new("the pink shed, at Brenna's|ブレナの店のももいろの小屋", Until: Airmail.HasComeTo(Airmail.RoofOn(MapIds.BRENNAS)!)),
            new("the hen farm, in Dian's Gully|ディアンの谷の鶏小屋", Until: Airmail.HasComeTo(Airmail.RoofOn(MapIds.GULLY)!)),
            new("a roof in Pelluna|ペルーナの屋根", Until: Airmail.HasComeTo(Airmail.RoofOn(MapIds.PELLUNA)!)),
            new("the bath house, at the Springs|泉の湯屋", Until: Airmail.HasComeTo(Airmail.RoofOn(MapIds.SPRINGS)!)),
            new("the great hall of Castle Ardel|アーデル城の大広間", Until: Airmail.HasComeTo(Airmail.RoofOn(MapIds.ARDEL)!)),
            new("and the last, for Ambren, on the stamp.|最後は、アンブレンの切手の上。"))),
        new(30, new QuestStep("Ghostwriter|代筆", "Wick|ウィック", QUARRY, """
            Wick is in love with a baker.|ウィックは、パン屋に恋をしている。
            """,
            new("""
                Take his letter to whoever bakes in|手紙は、パンを焼く人へ。
                the Quarry.|石切り場のどこかにいる。
                """, Until: Quarry.IS_READ),
            new("""
                The baker has answered, in a bun. Take|返事は、パンの中。
                it to Wick while it's warm.|温かいうちに、ウィックへ。
                """, Since: Quarry.IS_READ))),
        new(31, new QuestStep("Ten Buttons|ボタン十個", "Greta|グレタ", AMBREN, """
            Magpies took ten buttons off Greta's|カササギが、ボタンを十個取った。
            best coat. They must have a reason.|グレタのいちばんいいコートからだ。
            """,
        [
            .. Passage.UntilAll("Some lie along the Post Road.|街道に、いくつか落ちている。", PostRoad.ButtonsAreTaken).Select(static some => some with { HasEverything = false }),
            new("The magpies of the Post Road have the rest.|残りは、街道のカササギが持っている。") { HasEverything = false },
            new("""
                That's ten. The tailor's shop is in|十個そろった。
                Ambren.|仕立て屋は、アンブレンにある。
                """) { HasEverything = true },
        ]) { Wants = [(1256, 10)] }),

        // What the four have never dared
        new(27, new QuestStep("Both Hands|両の手", ALDRIC, ARDEL, """
            Aldric is off duty for the first time.|アルドリックは初めての非番。
            The pie woman on the castle's market|城の市場のパイ売りが、
            is looking for a free pair of hands.|空いた手を探している。
            """)),
        new(22, new QuestStep("Steady Hand|ぶれない手", DUVO, FOREST, """
            The coach has left without its answer.|馬車が返事を忘れて出発した。
            Climb the oak with the ladder, west|ハロウ家の門の西、
            of the Hallows' gate.|はしごのある樫の木から追いかけよう。
            """)),
        new(28, new QuestStep("The Envelope|封筒", MIRA, NORWICK, """
            Mira would like to see the hill in|ミラが見たがっているのは、
            Niro Thicket, south of Norwick.|ニロの茂みの丘だ。
            The plains lie east of the Springs.|茂みは、泉の東の平原を南へ。
            The way wants weather: try the vanes.|道を開くには、風見で天気を変える。
            """,
            new Passage("She may open her exam result there.|そこでなら、試験の結果を開けそうだ。", Until: CloudStore.ENVELOPE_IS_OPEN))),
        new(29, new QuestStep("The Encore|アンコール", CORIN, PELLUNA, """
            A full room, after dark, and nobody|夜の、満員の部屋。
            is getting married. Corin will sing.|誰も結婚しないが、コリンは歌う。
            """,
            new("Ask to the inn:|宿屋へ誘うのは、", Until: DarkInn.IsFull),
            new("the poet, by the pillar|柱のそばの詩人", Until: DarkInn.HasCome(0)),
            new("the angler, on the quay|岸壁の釣り人", Until: DarkInn.HasCome(1)),
            new("the woman who can't sleep|眠れない奥さん", Until: DarkInn.HasCome(2)),
            new("The house is full. To the inn.|満員だ。宿屋へ行こう。", Since: DarkInn.IsFull))),
        new(34, new QuestStep("Gate at Home|家の門", ALDRIC, ARDEL, """
            Aldric's sister has a garden.|妹の庭には、門がない。
            It has no gate.|アルドリックには、ある。
            Ros lives east of the castle.|ロズの家は、城の東。
            """,
            new Passage("""
                Hinges on the left, latch on the right,|左にちょうつがい、右に掛け金、
                gate in between.|間に門。
                """, Since: Castle.PiecesAreOut))),
        new(36, new QuestStep("Last Verse|最後の節", CORIN, OSTREY, """
            Corin has forgotten how the song ends.|歌の終わりを忘れてしまった。
            """,
            new("Try the cairn on top of the pass.|峠の頂の、石積みを訪ねよう。", Until: OstreyPage.VERSE_IS_FOUND),
            new("""
                Or rather, he never had it. He wants to|いや、もらっていなかったのだ。
                tell Renzo, in the square.|広場のレンゾに、言いに行こう。
                """, Since: OstreyPage.VERSE_IS_FOUND))),
        new(35, new QuestStep("Passed|合格", MIRA, HOLY_LAND, """
            It is time for the envelope. Maranda|封筒を開けるときだ。
            is upstairs in the Weather Office.|マランダは、気象局の二階にいる。
            """,
            new Passage("""
                The ink has faded. Open a small jar of|インクが消えている。
                light, and stand where it comes down.|小さなびんの光を放して、落ちる所に立とう。
                """, Since: CloudStore.ENVELOPE_IS_OPEN))),
    ];
}
