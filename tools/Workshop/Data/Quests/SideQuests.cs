using static Quillmere.Workshop.Data.Places;

namespace Quillmere.Workshop.Data;

/// <summary>Whoever is helped gives Duvo a sentence for the last letter.</summary>
internal static class SideQuests
{
    private const string DUVO = "Duvo Vessane|デューヴォ・ヴェサン", ALDRIC = "Aldric Rowan|アルドリック・ローワン", MIRA = "Mira Senn|ミラ・セン", CORIN = "Corin Elmere|コリン・エルミア";
    private const string LADY_HALLOW = "Lady Hallow|ハロウ夫人", BRENNA = "Brenna|ブレナ";

    public static readonly QuestRow[] All =
    [
        new(2, new QuestStep("Windfalls|落ちりんご", "Gran Pell|ペルばあさん", ORCHARDS, """
            Twelve apples, please. The good ones.|りんごを十二個。よいのをね。
            She means the ones that fall. Five|落ちてくる分のことだ。若木は
            young trees stand west of the brook,|小川の西に五本。二度ずつ採れる。
            and each gives twice. The last two|残る二個は、浅瀬の先の
            want shaking from the old ones,|中州にある古い木を
            on the islet beyond the ford.|ゆすって落とそう。
            """) { Wants = [(308, 12)] }),
        new(3, new QuestStep("Cat Flap|猫の戸", "Bess|ベス", AMBREN, """
            The inn's cat has not come home.|宿屋の猫が帰らない。
            It may have more than one home.|家はひとつではないのかも。
            Crawl under the inn and through the|宿屋の床下にもぐり、間借り人の
            flap behind the lodger. Follow it,|奥の戸をくぐって後を追おう。
            and tell Bess what you find.|分かったことは、ベスに。
            """)),
        new(10,
            new("Long Letter|長い手紙", LADY_HALLOW, FOREST, """
                There is a slab in the gallery that|画廊に、誰も読みたがらない
                nobody likes to read. Eight paintings|石板がある。それを説明する
                explain it, if they hang right.|八枚の絵を、正しくかけること。
                Four are in the house. The list on|四枚は屋敷の中。残りの行方は、
                the gallery's desk has the others.|画廊の机の一覧にある。
                """),
            new("Apothecary|薬師", LADY_HALLOW, FOREST, """
                It was a plea, not a threat.|脅しではなく、頼みだった。
                Ziam, in the cellars, wrote it up.|地下のジアムが書き直したのだ。
                The stairs are in the kitchen.|階段は、台所にある。
                """)),
        new(12, new QuestStep("Bottle Post|びんの手紙", "Jory|ジョリー", SPRINGS, """
            Two people wrote to each other by|昔ふたりが、びんで手紙を
            bottle. Twelve never arrived.|交わした。十二本は届かなかった。
            Dive: four lie in the Springs, five in|もぐって探そう。泉に四本、
            the Water Caves, two in the brook of|水の洞くつに五本、街道の小川に
            the Post Road, one in the Quarry.|二本、石切り場に一本。
            """) { Wants = [(348, 12)] }),
        new(13, new QuestStep("Red Carpet|赤いじゅうたん", LADY_HALLOW, FOREST, """
            Five cousins still live in the Red|いとこが五人、赤いくぼ地に
            Hollow, west of the Hallows' gate.|いる。ハロウ家の門の西だ。
            Show the card at every door, then|どの扉にも名刺を見せたら、
            go back to Lady Hallow.|ハロウ夫人のもとへ戻ろう。
            """)),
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
            The wasps built their nests from his|ハチの巣は、昔の恋文で
            love letters. He would like five back.|できている。五つ返してほしい。
            Knock at each nest in Cadmia Hollow,|村の北、カドミアのくぼ地で
            north of the village.|巣をひとつずつノックしよう。
            """) { Wants = [(1113, 5)] }),
        new(19, new QuestStep("The Roof|屋根", BRENNA, BRENNAS, """
            Brenna's workshop has a hole in the|工房の屋根に穴がある。
            roof. She will mend it for someone|六つの手仕事で作った物を
            who wears or carries something made|身につけるか持っている人の
            by each of the six crafts: brewed,|ためなら、直すそうだ。
            forged, sawn, tanned, sewn and fiddly.|薬、鍛冶、木工、革、裁縫、細工。
            She tells you what is still missing.|足りない物は、教えてくれる。
            """)),
        new(20, new QuestStep("Stamped|押印", "Dot|ドット", ARDEL, """
            Dot wants to see something enchanted.|ドットは魔法の品を見たい。
            She would like to be braver.|もっと勇気がほしいのだ。
            It takes a scroll, a used stamp and a|巻物と古切手と作業台が要る。
            bench. There is one in the tower.|作業台は予報塔にもある。
            """)),
        new(21, new QuestStep("Postcards|絵はがき", "The Postmistress|局長", PELLUNA, """
            Twenty postcards went astray, two in|絵はがきが二十枚、各地で
            every region. They are all to Corin.|迷子になった。全部コリンあて。
            """) { Wants = [(293, 20)] }),
        new(23, new QuestStep("Lights Out|消灯", "The Board|掲示板", ARDEL, """
            Wanted asleep: a basilisk, three hens,|寝かせるべき者：バジリスク、
            Lost Property, and Old Grumble.|メンドリ三羽、忘れ物、ぼやきグマ
            """)),
        new(24, new QuestStep("Pigeonholes|仕分け棚", "Octavia|オクタヴィア", PELLUNA, """
            Sixteen parcels, one for each|荷物が十六、棚も十六。
            pigeonhole. There is a place for all.|どれにも場所がある。
            Push each into its own colour.|同じ色の列へ押しこもう。
            """)),
        new(25, new QuestStep("Night Light|夜の明かり", "Hobb|ホッブ", SPRINGS, """
            The Water Caves are dark now, and a|水の洞くつは今は暗い。
            child is in there. Take the lamp|子どもが中にいる。ランプを持って
            behind the waterfall, bring her out,|滝の裏へ。連れ出したら、
            and tell Hobb in the Dark Rooms.|「暗い部屋」のホッブに知らせよう。
            """)),
        new(26, new QuestStep("Airmail|航空便", BRENNA, BRENNAS, """
            Fly to six roofs: at Brenna's, in the|六つの屋根へ。ブレナの店、谷、
            Gully, Pelluna, the Springs and Ardel.|ペルーナ、泉、アーデル城。
            The last parcel is for Ambren.|最後のひとつはアンブレンあてで、
            It has no sender.|差出人がない。
            """) { Wants = [(404, 6)] }),
        new(30, new QuestStep("Ghostwriter|代筆", "Wick|ウィック", QUARRY, """
            Wick is in love with a baker and has|ウィックはパン屋に恋をして、
            no words. Lend him some. Take the|言葉がない。少し貸そう。手紙は
            letter to whoever bakes in the Quarry,|石切り場でパンを焼く人へ。
            and the answer back to Wick.|返事はウィックへ。
            """) { Wants = [(420, 1)] }),
        new(31, new QuestStep("Ten Buttons|ボタン十個", "Greta|グレタ", AMBREN, """
            Magpies took ten buttons off Greta's|カササギが、グレタの
            best coat. They must have a reason.|コートのボタンを十個取った。
            Some lie along the Post Road. The rest|街道にいくつか落ちている。
            the magpies there still have.|残りは、そこのカササギが持っている。
            """) { Wants = [(1256, 10)] }),

        // What the four have never dared
        new(27, new QuestStep("Both Hands|両の手", ALDRIC, ARDEL, """
            Aldric is off duty for the first time.|アルドリックは初めての非番。
            The pie woman on the castle's market|城の市場のパイ売りが、
            is looking for a free pair of hands.|空いた手を探している。
            """)),
        new(22, new QuestStep("Steady Hand|ぶれない手", DUVO, FOREST, """
            The coach has left without its answer.|馬車が返事を忘れて出発した。
            Climb the oak with the ladder, west|ハロウ家の門の西、はしごの
            of the Hallows' gate.|ある樫の木から追いかけよう。
            """)),
        new(28, new QuestStep("The Envelope|封筒", MIRA, NORWICK, """
            Mira may open her exam result, on the|ニロの茂みの丘でなら、ミラは
            hill in Niro Thicket, south of Norwick.|試験の結果を開けられそうだ。
            The plains lie east of the Springs.|茂みは、泉の東の平原を南へ。
            The way wants weather: try the vanes.|道を開くには、風見で天気を。
            """)),
        new(29, new QuestStep("The Encore|アンコール", CORIN, PELLUNA, """
            A full room, after dark, and nobody|夜の、満員の部屋。誰も
            is getting married. Corin will sing.|結婚しないが、コリンは歌う。
            Ask three listeners to the inn.|客を三人、宿屋へ誘おう。
            """)),
        new(34, new QuestStep("Gate at Home|家の門", ALDRIC, ARDEL, """
            Aldric's sister has a garden.|妹の庭には、門がない。
            It has no gate.|アルドリックには、ある。
            Ros lives east of the castle.|ロズの家は、城の東。
            """)),
        new(36, new QuestStep("Last Verse|最後の節", CORIN, OSTREY, """
            Corin has forgotten how the song ends.|歌の終わりを忘れてしまった。
            Try the cairn on top of the pass,|峠の頂の石積みを訪ね、
            then go back to Renzo.|レンゾのもとへ戻ろう。
            """)),
        new(35, new QuestStep("Passed|合格", MIRA, HOLY_LAND, """
            It is time for the envelope. Maranda|封筒を開けるときだ。マランダは
            is upstairs in the Weather Office.|気象局の二階にいる。
            """)),
    ];
}
