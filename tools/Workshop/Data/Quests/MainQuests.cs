/*
 * Holds the main story as data: ten quests of three steps, each step with its giver, its place,
 * lines that stand throughout and, in many, passages that come and go with the state of the story.
 * QuestRow.ToRecord turns a row into a Quest. On the way QuestStep.After puts a line naming the
 * previous step on top of the second and third, so a new name for a step also changes the text of
 * the one after it. All texts then go through a Phrasebook, which keeps the English in the record
 * and files the Japanese as its translation.
 */
using Quillmere.Workshop.Maps;
using static Quillmere.Workshop.Data.Places;
using static Quillmere.Workshop.Maps.Rainfall;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Data;

/// <summary>Eight letters, a hundred years late.</summary>
internal static class MainQuests
{
    /// <summary>
    /// Givers of more than one step, written as the Phrasebook wants them: English, one bar,
    /// Japanese. It throws a FormatException if a text that isn't empty has no bar or two, or if
    /// the same English comes with different Japanese. Several rows spell out Duvo's full name
    /// instead of using DUVO, so a change to the Japanese here has to be made there too, or the
    /// conversion fails. The same goes for whole lines: "The seventh letter is for the weather."
    /// stands in two steps and must be translated alike in both.
    /// </summary>
    private const string MA = "Ma Tully|タリー母さん", NASH = "Nash|ナッシュ", DUVO = "Duvo Vessane|デューヴォ・ヴェサン";

    /// <summary>
    /// Conditions given without names are Since, then Until. Neighbours hand over on one condition:
    /// in "The Ledger", FORM_IS_STAMPED ends the line about the stamp and starts the one about the
    /// bailiff. Where the player can get ahead of a hint, OrUntil removes it as well: "Ask Ane"
    /// goes once the watchman has fled, even if she hasn't told. Mind the room for eight lines:
    /// "Parasols" reaches seven, three fixed and four hints, while none is found. A lone passage is
    /// written new Passage, since a bare new would be matched to the params array itself.
    /// </summary>
    public static readonly QuestRow[] All =
    [
        new(1,
            new("Morning Round|朝の配達", MA, AMBREN, """
                Three letters for Ambren.|アンブレンに三通。
                """,
                new("One is for the baker.|一通は、パン屋へ。", Until: BAKER_HAS_HIS),
                new("One is for somebody under the inn.|一通は、宿屋の床下の誰かへ。", Until: PYM_HAS_HIS),
                new("One is for a boat on stilts.|一通は、高床の舟へ。", Until: ODILE_HAS_HERS),
                new("""
                    With an empty bag, go to Nash.|配り終えたら、ナッシュのところへ。
                    He waits by the clock in the square.|広場の時計の下で待っている。
                    """)),
            new("Wet Satchel|濡れたかばん", MA, ORCHARDS, """
                Buttons, the Orchards' dog, came|果樹園の犬、ボタンズが帰ってきた。
                home with ink on his paws.|足は、インクだらけ。
                He can't write. Take the west road|字は書けないはず。
                to the Orchards, and follow|西の道から果樹園へ行き、
                his prints.|足あとをたどろう。
                """),
            new("The Dog|犬", DUVO, ORCHARDS, """
                The first letter goes into the|一通目は、果樹園あて。
                Orchards' letterbox.|郵便受けへ入れよう。
                """,
                new("Buttons is sitting on it.|その上にボタンズがいる。", Until: BUTTONS_SLEEPS),
                new("Buttons is asleep. Post it softly.|ボタンズは、ぐっすり。そっと入れよう。", Since: BUTTONS_SLEEPS))),
        new(4,
            new("The Gate|門", DUVO, THE_ROAD, """
                The second letter is for the foreman|二通目は、石切り場の監督あて。
                of the Quarry. The Post Road leads|アンブレンから街道を北へ。
                there, north out of Ambren. They say|途中に門があるという。
                there is a gate on it, and no wall.|壁はないらしい。
                """),
            new("No Curtains|カーテンなし", "A Sleepless Man|眠れない男", SPRINGS, """
                The Quarry lets nobody in until it's dark.|石切り場は、暗くなるまで誰も通さない。
                The foreman's letter needs a curtain, and|監督への手紙には、カーテンが要る。
                those of the Springs are gone.|だが泉のカーテンは、全部盗まれた。
                """,
                new("""
                    Turn east off the Post Road at the|街道の道しるべを東へ曲がり、
                    signpost and ask Hobb, at the baths.|湯屋のホッブに聞こう。
                    """, Until: HEARD_OF_THE_CURTAINS),
                new("""
                    The thieves smell of soap, and so|泥棒はせっけんの匂いがする。
                    does the great waterfall. Swim.|大きな滝もだ。泳いで裏へ。
                    """, Since: HEARD_OF_THE_CURTAINS)),
            new("Stop Digging|掘るのをやめて", DUVO, QUARRY, """
                The Post Road ends at the Quarry.|街道の北の果てが、石切り場だ。
                """,
                new("""
                    Its foreman is right at the top. Bring|監督は、いちばん上の赤い層にいる。
                    his letter and the spare curtain.|手紙と、余ったカーテンを届けよう。
                    Quietly.|静かに。
                    """, Until: BEDROOM_IS_DARK),
                new("""
                    The bedroom is dark again, and the|寝室は、また暗くなった。
                    foreman has gone in, in his socks, to|監督は靴を脱いで中へ入り、
                    say sorry. Go after him.|謝っている。あとを追おう。
                    """, Since: BEDROOM_IS_DARK))),
        new(5,
            new("The Officer|士官探し", DUVO, ARDEL, """
                The third letter is for the officer|三通目は、士官あて。
                who relieves the gate guard.|門番を交代させる人だ。
                Castle Ardel is north of the Springs.|アーデル城は泉の北。
                In its halls one window is open.|広間の窓口が、ひとつだけ開いている。
                """),
            new("Cells|牢", "Dot|ドット", ARDEL, """
                Only the forecaster can fill in the|書類を書けるのは予報官だけ。
                form, and she is in the cells: down|その人は、牢の中。
                the steps by the left tower.|入口は、左の塔のわきの階段だ。
                """,
                new("For the key, follow the violet wool.|鍵は、すみれ色の毛糸の先。", Until: Condition.Has(Goods.CELL_KEY)),
                new("The key is in the bag. Let her out.|鍵は手に入った。牢を開けよう。", Since: Condition.Has(Goods.CELL_KEY))),
            new("The Ledger|台帳", "Mira Senn|ミラ・セン", ARDEL, """
                Form nine needs a stamp and a name.|九番の書類には、判と署名が要る。
                """,
                new("The stamp is Dot's, at window seven.|判は、七番窓口のドットが押す。", Until: FORM_IS_STAMPED),
                new("""
                    The bailiff signs it. Hare Express|署名は執行官。
                    has his key: the blue hut east of|その扉の鍵は、うさぎ便にある。
                    the castle yard.|城の広場の東の、青い小屋だ。
                    """, FORM_IS_STAMPED, TILLY_SLEEPS),
                new("""
                    You have the key to the bailiff. He is|執行官の扉の鍵は手に入れた。
                    behind the gold door, at the east end|広間の東の端、
                    of the halls.|金の扉の向こうにいる。
                    """, TILLY_SLEEPS, ARGER_SLEEPS),
                new("The bailiff sleeps on it. Lift his cheek.|執行官が上で寝ている。頬を上げよう。", Since: ARGER_SLEEPS),
                new("Aldric will have a choice to make.|アルドリックの選択も待っている。", Until: Crossroads.Of(Cast.Aldric).IsOver))),
        new(6,
            new("Parasols|日傘", "Mira Senn|ミラ・セン", FOREST, """
                The fourth letter is for House Hallow:|四通目は、ハロウ家あて。
                north of the Orchards, beyond the Low|果樹園から北へ、干潟を渡ろう。
                Shore.|その先の、紅の森にある。
                """,
                new("""
                    Ask at the gate what callers are|訪問の作法は、
                    expected to bring.|門で聞こう。
                    """, Until: BloodForest.HEARD_OF_THE_PARASOLS) { OrUntil = BloodForest.HasAllParasols },
                new("Callers bring parasols. Spiders have them:|日傘が要る。持っているのはクモ。", BloodForest.HEARD_OF_THE_PARASOLS, BloodForest.HasAllParasols),
                new("one in the west glade,|西の空き地に一本。", BloodForest.HEARD_OF_THE_PARASOLS, BloodForest.HasParasol(0)),
                new("one on the pond,|池の中に一本。", BloodForest.HEARD_OF_THE_PARASOLS, BloodForest.HasParasol(1)),
                new("one by the road to the east.|東の道ばたに一本。", BloodForest.HEARD_OF_THE_PARASOLS, BloodForest.HasParasol(2)),
                new("You have all three parasols. To the gate.|日傘は三本そろった。門へ行こう。", Since: BloodForest.HasAllParasols)),
            new("The Butler|執事", DUVO, FOREST, """
                House Hallow is at home to nobody.|ハロウ家は誰にも会わない。
                The butler sees to that, kindly.|執事が、親切にそうしている。
                Craft better gear before you argue.|談判の前に、装備を強くしよう。
                """),
            new("The Guests|招かれた客", "Lady Hallow|ハロウ夫人", FOREST, """
                Lady Hallow waits in the dining room,|ハロウ夫人は奥の食堂にいる。
                behind the butler. Her invitation|招待状が遅れたのは、
                is only a hundred years late.|たったの百年だ。
                """,
                new Passage("And Duvo will have a choice to make.|デューヴォの選択も待っている。", Until: Crossroads.Of(Cast.Duvo).IsOver))),
        new(7,
            new("Lost Bag|消えたかばん", "Duvo Vessane|デューヴォ・ヴェサン", NORWICK, """
                The next address is under a soup stain.|次の宛先はスープのしみの下。
                """,
                new("""
                    Ask in Norwick, east of the Springs.|泉の東、ノーウィックで聞こう。
                    On foot: Orchards, Ambren, north up|歩くなら果樹園、アンブレン、
                    the Post Road, then east at the fork.|街道を北へ、分かれ道を東へ。
                    """, Until: NorwickPlains.HEARD_OF_TOVA),
                new("""
                    Old Tova has eaten everywhere. She is|トーヴァばあさんは、どこの店でも食べている。
                    on the ship: down the steps, and along|今は、船の中だ。
                    the buoys.|階段を下りて、ブイをたどろう。
                    """, Since: NorwickPlains.HEARD_OF_TOVA),
                new("Keep an eye on the bag.|かばんから目を離さないこと。")),
            new("Below Decks|甲板の下", "Duvo Vessane|デューヴォ・ヴェサン", NORWICK, """
                No bag, no bow, no boots.|かばんも弓も靴もない。
                """,
                new("""
                    Crawl under the spoons, and ask the|鳴子の下をはって、
                    old lady.|おばあさんの所へ。
                    """, Until: TOVA_HAS_SPOKEN),
                new("""
                    They are in the chest marked "Theirs",|「あいつらの」という札の箱にある。
                    and the old lady gave you its key.|鍵は、おばあさんにもらった。
                    """, Since: TOVA_HAS_SPOKEN)),
            new("Tova|トーヴァ", "Tova|トーヴァ", NORWICK, """
                Up the ladder, down the gangplank:|はしごを上り、渡り板を下りる。
                the captain is wearing the post bag.|郵便かばんは船長の肩にある。
                """,
                new Passage("And Mira will have a choice to make.|ミラの選択も待っている。", Until: Crossroads.Of(Cast.Mira).IsOver))),
        new(8,
            new("The Stairs|階段", DUVO, BRENNAS, """
                To Pelluna: north from the Blood Forest,|ペルーナへは、紅の森から北へ。
                up Brenna's stairs and over the Gully.|ブレナの階段を上り、谷を渡る。
                The forest lies beyond the Orchards.|森は、果樹園の先にある。
                """),
            new("Six Cooks|六人の料理人", DUVO, PELLUNA, """
                The fifth letter is a review.|五通目は、料理の批評。
                The Table of Six has been waiting|「六人の食卓」は百年、それを待ち、
                for it, and lets no guest go.|客をひとりも帰さない。
                """,
                new("It is up the steps, under six chimneys.|石段の上、えんとつが六本の家だ。", Until: REVIEW_IS_ANNOUNCED),
                new("The kitchen is behind the red doors.|厨房は、赤い扉の奥。", REVIEW_IS_ANNOUNCED, BRIGADE_SLEEPS),
                new("The family has come out. The aunt signs.|一家が出てきた。サインはおばさんに。", COOKS_ARE_OUT, COOKS_SLEEP),
                new("All six are asleep. Nudge the aunt.|六人とも寝ている。おばさんを起こそう。", COOKS_SLEEP, FIFTH_LETTER_READ),
                new("And Corin will have a choice to make.|コリンの選択も待っている。", Until: Crossroads.Of(Cast.Corin).IsOver)),
            new("The Pier|桟橋", NASH, PELLUNA, """
                Nash is waiting at the end of the pier.|ナッシュが桟橋の先で待つ。
                He looks tired.|疲れた顔をしている。
                """)),
        new(9,
            new("The Pass|峠", "Corin Elmere|コリン・エルミア", OSTREY, """
                The sixth letter is marked urgent.|六通目には「至急」とある。
                Ostrey is north of Pelluna, over|オストレイはペルーナの北、
                the pass. Corin walks slowly.|峠の先。コリンの足が重い。
                """),
            new("Lanterns|ちょうちん", DUVO, OSTREY, """
                Nobody here leaves footprints. The|この町には、足あとがない。
                letter is for the Watch.|手紙は、夜回りあて。
                """,
                new("Ask Ane, in the red hall on the square.|広場の、赤い集会所のアーネに聞こう。", Until: OstreyPage.ANE_HAS_TOLD) { OrUntil = OstreyPage.WATCHMAN_FLED },
                new("""
                    He is in the belfry, beyond the tree,|木の向こうの、鐘楼にいる。
                    and down its stairs.|階段を下りた先だ。
                    """, OstreyPage.ANE_HAS_TOLD, OstreyPage.WATCHMAN_FLED),
                new("""
                    He has run from it, up to the square.|夜回りは、広場へ逃げた。
                    There are beds in the stores, west of the|その前に、赤い集会所の西の、
                    red hall.|店で休もう。
                    """, Since: OstreyPage.WATCHMAN_FLED)),
            new("One Evening|一夜", "Ane|アーネ", OSTREY, """
                Ostrey was promised an evening.|オストレイには、夜が約束されていた。
                """,
                new("""
                    Their matches won't strike. Light the|みんなのマッチは、つかない。
                    lowest lantern on the tree for them.|いちばん下の、ちょうちんをともそう。
                    """, Until: OstreyPage.LANTERNS_ARE_LIT),
                new("""
                    Renzo is still up his ladder. Fetch him|レンゾは、まだはしごの上だ。
                    out of the red hall.|赤い集会所へ、呼びに行こう。
                    """, OstreyPage.LANTERNS_ARE_LIT, OstreyPage.RENZO_CAME_DOWN),
                new("""
                    Somebody is sweeping the churchyard,|町の東の墓地で、
                    east of the town.|誰かが、ほうきを使っている。
                    """, Since: OstreyPage.RENZO_CAME_DOWN))),
        new(11,
            new("Umbrath|アンブラス", "Mira Senn|ミラ・セン", HOLY_LAND, """
                The seventh letter is for the weather.|七通目は、天気あて。
                Take a post pillar to Castle Ardel.|郵便の柱でアーデル城へ。
                From its market the north road leads|市場から北の道を行き、
                over Umbrath to the Holy Land.|アンブラスを越えれば聖地だ。
                """),
            new("Paper Bird|紙の鳥", "Mira Senn|ミラ・セン", HOLY_LAND, """
                The seventh letter is for the weather.|七通目は、天気あて。
                """,
                new("Ask in the Weather Office, up the steps.|石段の上の、気象局で聞こう。", Until: HEARD_OF_THE_STORE) { OrUntil = WURM_SLEEPS },
                new("""
                    It has left for the sky, and only|天気は空へ出ていった。
                    airmail gets there. For that one needs|あとを追えるのは航空便だけ。
                    red wax, from the bottom of the cave|それには、赤い封ろうが要る。
                    east of the square.|広場の東の洞くつの、いちばん奥だ。
                    """, HEARD_OF_THE_STORE, WURM_SLEEPS),
                new("""
                    You have the wax. The Inspector seals|封ろうは手に入れた。
                    airmail on the Sky Steps, west of the|航空便に封をするのは、検査官。
                    square.|広場の西の、空の階段にいる。
                    """, Since: WURM_SLEEPS)),
            new("The Jars|天気のびん", "Mira Senn|ミラ・セン", HOLY_LAND, """
                From the Sky Steps, fly west along the|空の階段から、綱にそって西へ飛ぼう。
                rope. Maranda keeps a century of weather|マランダは、誰も凍えないように、
                there, in jars, so that nobody freezes.|百年ぶんの天気をびんにしまっている。
                Tova, 7, would like some rain.|トーヴァは七さい。雨がほしいそうだ。
                """)),
        new(15,
            new("Starway|星の道", "Duvo Vessane|デューヴォ・ヴェサン", VELHARTH, """
                One letter is left, for Velharth.|残るは一通、ヴェルハースあて。
                The Starway begins on the top terrace|星の道は、聖地の上の段、
                of the Holy Land, right of the Office.|気象局の右手から。
                """,
                new("Ask the way at its observatory.|道の先のことは、天文台で聞こう。", Until: ORIEL_SLEEPS),
                new("The road is whole again. Follow it north.|道はつながった。北へ進もう。", Since: ORIEL_SLEEPS)),
            new("Three Drakes|三匹の竜", "A Clerk|役人", VELHARTH, """
                The address is in the archive, under|住所は書庫の、水の下。
                water, with three drakes on it.|その上に竜が三匹いる。
                """,
                new("""
                    The archive has a dome. Its stairs are|書庫は丸屋根の建物。
                    behind Lost Property, north-east.|地下への階段は、北東の、忘れ物係の奥だ。
                    """, Until: DrownedStacks.HasArrived),
                new("""
                    They sit behind the golden door, in the|竜がいるのは、地下の北西の、
                    north-west of the flooded cellar.|金の扉の奥だ。
                    """, Since: DrownedStacks.HasArrived)),
            new("Home|家", NASH, VELHARTH, """
                1, Last Lane: one lit window.|しまい小路一番地。明かりの窓がひとつ。
                """,
                new("Take the ferry, east of the square.|広場の東から、渡し舟で。", Until: KitchenDoor.IS_FOUND),
                new("Nash is at the garden gate, in the way.|庭の門で、ナッシュが道をふさいでいる。", KitchenDoor.IS_FOUND, NASH_GAVE_WAY),
                new("Nash is at his kitchen door. Hand it over.|ナッシュは台所の戸の前。手紙を渡そう。", NASH_GAVE_WAY, LAST_LETTER_READ),
                new("He has gone in, and he hasn't signed.|ナッシュは家の中。まだサインがない。", LAST_LETTER_READ, ILSE_IS_AWAKE),
                new("It is signed for. The others are waiting.|サインはもらった。みんなが待っている。", Since: ILSE_IS_AWAKE))),
        new(18,
            new("The Mere Bed|湖の底", "Ilse|イルゼ", THE_MERE, """
                Get Head Office's Day Stamp: north|本局の日付印を、取りに行こう。
                from the Orchards, east, then north.|果樹園から北の干潟へ。そこから東、そして北。
                """),
            new("The Unsaid|言わずじまい", "Pernel|ペルネル", THE_MERE, """
                The Stamp is dry. Follow the lanterns|日付印は乾いていた。
                south and east, down to the ink.|明かりをたどって南東の穴へ、インクのもとへ。
                """),
            new("The Reply|返事", "Duvo Vessane|デューヴォ・ヴェサン", THE_MERE, """
                Through the slot at the end of the Sill,|深みの縁の奥、差し入れ口の先。
                which lies south-east of the mere.|縁へは、湖の底の南東から下りる。
                It can't be beaten. It can be answered.|倒せはしない。答えることはできる。
                """)),
    ];
}
