/*
 * Fills the castle map with its exits, people, signs, finds and a foe. Play lays down the doors
 * and the arrival scene, calls one method for each place or story, and ends with the nappers on
 * the north road and the things to collect. Many figures carry a chain of conditions, listed from
 * early to late in the story, which decides what they say. Switches tie the methods together:
 * THIRD_LETTER_READ changes both the queue and the market, TILLY_SLEEPS ends the race, and Board
 * pays out by the count in PUT_TO_BED.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Castle
{
    /// <summary>
    /// BOUNTIES is the count PUT_TO_BED must reach before Board pays. It has to agree with the list
    /// on the board, which is written out by hand: three hens, a basilisk, the Lost Property and
    /// Old Grumble make six.
    /// </summary>
    private const int LIGHTS_OUT = 23, BOUNTIES = 6, SWORD = 1292, IRON = 9, NIGHT_MOSS = 11, OLD_BRASS = 15;

    /// <summary>
    /// The numbers 0 to 6 are all taken: AteTheCake has 4, and the postcard in SoldRooms uses 5
    /// without a name. Two things on one number would share one switch, so a new one starts at 7.
    /// </summary>
    private Switch WasHere => Own(0);
    private Switch ChestInTheTub => Own(1);
    private Switch ChestBehindTheTower => Own(2);
    private Switch PipIsTaken => Own(3);
    private Switch AskedTheWay => Own(6);
    public static Switch TookTheBoard => Story.Quest(LIGHTS_OUT, 0);
    /// <summary>
    /// Comes on with the reward and closes the board for good; Board asks for it before anything
    /// else.
    /// </summary>
    private static Switch BoardHasPaid => Story.Quest(LIGHTS_OUT, 4);

    protected override void Play()
    {
        Exit(30, 35, 2, Down, MapIds.SPRINGS, 26, 1);
        // The north road opens at chapter 7, the same condition that removes the two sleepers
        // lying across it. Change one and the other has to follow.
        Exit(38, 0, 2, Up, MapIds.UMBRATH, 20, 38, since: CHAPTER >= 7);
        // Each of the three doors leads to its own column in the halls, so x 15 comes out at 15
        // and x 17 at 17. The two tower doors below share a single arrival tile instead.
        foreach (var x in (ReadOnlySpan<int>)[15, 16, 17])
            Door(x, 13, MapIds.ARDEL_HALLS, x, 26);
        foreach (var x in (ReadOnlySpan<int>)[46, 47])
            Door(x, 13, MapIds.FORECAST_TOWER, 10, 36);
        // Two steps side by side keep their lanes: 6 leads to 28 and 7 to 29.
        foreach (var lane in (ReadOnlySpan<int>)[0, 1])
            Step(6 + lane, 15, () => Go(MapIds.ARDEL_CELLS, 28 + lane, 8, Down));
        Sign(8, 16, "CELLS. Visitors welcome.\nPlease make clear that you are one.", "牢屋。面会歓迎。\n面会だと、はっきりお伝えください。");
        Pillar(55, 17, 2);

        // WasHere keeps this to the first arrival. The view travels 18 tiles up and 13 left in
        // all; from the south road at x 30 that ends near x 17, by the big doors Duvo talks about.
        // LookBack brings it home before anyone answers.
        Opening(WasHere, () =>
        {
            Wait(0.5);
            Look(Up, 15, 5);
            Say("Wall! Get your wall! Half the castle still to go!", "壁だよ、壁！ お城は残り半分だよ！");
            Look(Left, 13, 5);
            Look(Up, 3, 5);
            Wait(1);
            LookBack(6);
            Aldric("So this is where the orders come from.\nI had imagined more of it.",
                "ご命令は、ここから来るのですね。\nもっと、城があるものかと。", Surprised);
            Duvo("You've never been here?", "来たことないの？");
            Aldric("I was at the gate.", "門におりましたので。");
            Duvo("Officers live behind big doors. We'll try that one.", "士官は、大きな扉の奥にいるものだよ。あそこだね。");
        });
        TheQueue();
        TheMarket();
        TheStage();
        SoldRooms();
        TheRace();
        TheSister();
        BothHands();

        // One sleeper on each tile of the two-tile road, with villagers 18 and 19 for x 38 and 39.
        // At ten the condition for eight o'clock still holds as well, so the line for ten has to
        // come after it in the chain.
        foreach (var x in (ReadOnlySpan<int>)[38, 39])
            Person(Cast.Villager(x - 20), x, 1, Down, "We're having a nap on the road. It's flat.\nYou may go over when it's dark.",
                "道で昼寝中なんだ。平らだからね。\n暗くなったら、またいで行っていいよ。")
                .AfterEight(() => Say("Call this dark? Come back at ten.\nYou'll have other letters until then.", "これで暗いって？ 十時においで。\nそれまでは、ほかの手紙があるだろう。"))
                .When(CLOCK >= 22, () => Say("Ten already? But you've snow on your boots, and the look of somebody who left a party early. Go back and finish it.",
                    "もう十時？ でも靴に雪がついてるし、祭りを途中で抜けてきた顔だね。戻って、最後まで楽しんでおいで。"))
                .Gone(CHAPTER >= 7);
        Chest(44, 26, ChestInTheTub, DAY_STAMP);
        Chest(49, 12, ChestBehindTheTower, 1212, 2);
        Node(NIGHT_MOSS, "5,15 43,12 35,32");
        Node(IRON, "35,15 36,13 26,14");
        Node(OLD_BRASS, "0,24 1,29 2,33 6,35");
        Foe(TroopIds.ROAD_MAGPIES, 37, 33);
    }

    private void TheQueue()
    {
        // The queue stands on x 18 to 20 and faces left, towards the pike at 14, 14. Those with a
        // line for after eight change it by the clock alone, whatever the story has reached.
        Person(Cast.Villager(3), 18, 14, Left, "I'm next! I've been next since I was six.", "次はぼくの番！ 六つのときから、次なんだ。")
            .AfterEight(() => Say("They've closed for the night. I'm FIRST tomorrow!", "今夜はもう閉まったって。明日は、ぼくが一番！"));
        Person(Cast.Villager(14), 19, 14, Left, "This is only the queue for the queue.\nThe real one is inside. It has ropes.",
            "これは行列に並ぶ行列だ。\n本物は中。ロープもある。")
            .AfterEight(() => Say("In the dark you can't see how long it is.\nIt's the best the queue has ever been.",
                "暗いと、列の長さが見えないんだ。\nこんなにいい行列は初めてだよ。"));
        Person(Cast.Villager(8), 20, 14, Left, "I inherited this place. It has a lovely view\nof his hat.",
            "この場所は親から継いだの。\n前の人の帽子が、よく見えるのよ。");
        Person(Cast.Villager(21), 20, 16, Up, "I only wanted to ask the way out.", "出口を聞きたかっただけなんだが。")
            .AfterEight(() => Say("Now I'd like to ask where the sun went, too.\nIs that the same queue?",
                "太陽がどこへ行ったかも聞きたいんだが。\n同じ列でいいのかな。"));
        // Joining the queue sets no switch, so it can be done again as often as one likes.
        Person(Cast.Villager(6), 22, 16, Left, () => Ask(null, "If somebody stands behind me,\nI'm not last any more. Would you?",
            "誰かうしろに並んでくれたら、\n最後じゃなくなるの。どう？",
            ("Join the queue", "並ぶ", () =>
            {
                Wait(2);
                Text("You stand. Nothing happens, in the right order.", "立っている。何も起こらない。順番どおりに。");
                Wait(1.5);
                Say("That was the best hour of my life.", "人生でいちばんいい一時間だったわ");
            }),
            ("Another time",
                "また今度", () => Say("That's what the last one said.\nHe was very good. He never came back.",
                "前の人もそう言ったわ。\nいい人だった。戻らなかったけど"))));
        // The pike gives directions only between the third letter and MAY_APPROACH. After that his
        // number has come up, and the way to the forest is no longer told here.
        Person(Cast.Pike, 14, 14, Down, "Do you have a number? Take a number.\nI have one as well. It hasn't come up.",
            "番号札は？ 取ってください。\n私も持ってます。まだ呼ばれません。")
            .When(THIRD_LETTER_READ, () =>
            {
                Say("The Blood Forest? Far to the west. From the Orchards\ngo north, over the Low Shore, and north again.",
                    "紅の森？ ずっと西です。果樹園から北へ、\n干潟を渡って、さらに北。");
                Say("The post pillar saves the walk to the Orchards.\nOurs is at the end of the east road. No queue!",
                    "果樹園までは、郵便の柱が早いですよ。\n東の道の突きあたり。行列なしです！");
                // He has promised it, whether or not Duvo ever stopped at that one.
                Set(Story.Pillar(PILLAR_OF_THE_ORCHARDS), 9);
                // Set after the last of the directions, and it ends the beckoning below.
                Set(AskedTheWay);
            })
            .When(MAY_APPROACH, () => Say("My number came up. I was here, guarding the door.\nI have taken another.", "番号を呼ばれたんです。ここで見張り中に。\n札を取り直しました。"));
        // Two ways to end: AskedTheWay when the player has listened, and MAY_APPROACH when the
        // story has moved on without it. Without the second he would go on beckoning with no
        // directions left to give.
        Beckons(14, 14, THIRD_LETTER_READ, AskedTheWay).Gone(MAY_APPROACH);
    }

    private void TheMarket()
    {
        // The sellers in this market have no words of their own. The spot one tile below each of
        // them does the talking, at y 20 for a seller at y 19, so the two must be moved together.
        Person(Cast.Villager(10), 31, 19, Down);
        Spot(31, 20, () =>
        {
            Say("Wall, by the pound! Nearly new!\nOne careful king!", "壁、量り売り！ ほぼ新品！\n前の持ち主は、ていねいな王さま！");
            // Aldric claims the wall only until the third letter is read; the seller's cry stays
            // the same.
            If(!THIRD_LETTER_READ, () => Aldric("I believe that is mine.", "それは、うちの壁かと。", Doubtful));
        });
        Person(Cast.Villager(1), 26, 19, Down);
        Spot(26, 20, () => Say("Apples! From a tree in the treasury.\nIt's the only thing that ever grew there.",
            "りんごだよ！ 宝物庫に生えた木のだ。\nあそこで増えたのは、これだけさ。"))
            .AfterEight(() => Say("Apples! You'll have to take my word for the colour.", "りんごだよ！ 色は、あたしを信じとくれ。"))
            .AfterTheRain(() => Say("Apples! Washed! No extra charge!", "りんごだよ！ 洗いたて！ 値段はそのまま！"));
        Person(Cast.Villager(19), 4, 19, Down);
        Spot(4, 20, () => Say("Fish from the moat. The moat's half sold, too.\nThey swim in turns.",
            "お堀の魚だよ。お堀も半分売ったから、\n交代で泳いでるんだ。"));
        Person(Cast.Villager(25), 33, 25, Down);
        Spot(33, 26, () => Say("Cabbages. I moved here because of the drains.\nNobody believes me.",
            "キャベツ。下水が立派だから越してきたの。\n誰も信じないけど。"));
        // One sign on each tile from x 14 to 18, so the feet can be read from anywhere along them.
        // Race runs its lap round these tiles and would need a new path if they moved.
        foreach (var x in Enumerable.Range(14, 5))
            Sign(x, 20, "Founder of Ardel. The rest of him was marble,\nand very popular.", "アーデルの建国者。足より上は大理石で、\n飛ぶように売れた。");
        Spot(11, 16, Board).Called("Board");
        Sign(10, 16, "SOLD. SOLD. SOLD. For sale: this notice board.", "売約済み。売約済み。売約済み。\n売りたし：この掲示板。");
        Sign(32, 33, "South: Springs. Please take a stone with you.\nTwo coins.", "南：泉。お帰りに石をひとつ。二コイン。");
        // The same words on x 27 to 31, the whole width of the wing.
        foreach (var x in Enumerable.Range(27, 5))
            Sign(x, 17, "The north wing. Sold, and waiting to be collected.", "北の棟。売約済み、引き取り待ち。");
        Sign(37, 19, "North: Umbrath, and the Holy Land beyond.\nEast: the post pillar, and that is all.", "北：アンブラス、その先は聖地。\n東：郵便の柱。それだけ。");
        // The signpost draws attention from chapter 7, just when the north road opens, and until
        // SHOUT_SLEEPS.
        Beckons(37, 19, CHAPTER >= 7, Rainfall.SHOUT_SLEEPS);
        Sign(37, 9, "North: Umbrath. Thunder, no rain.\nThe rain is in the small print.", "北：アンブラス。雷あり、雨なし。\n雨については但し書きを参照。");
        Sign(48, 18, "FORECAST TOWER. Today: as yesterday.\nSomebody has added: no.", "予報塔。本日：昨日と同じ。\n誰かの書きこみ：違う。");
        Sign(17, 30, "A house with a coat of arms, an arrow slit,\nand a very surprised gargoyle.",
            "紋章と、矢を射る小窓、それに、\nたいへん驚いたガーゴイルのある民家。");
        Sign(33, 17, "Paving, as seen. The buyer has taken it.\nThe ground underneath is still available.", "敷石、現状渡し。引き取り済み。\n下の地面は、まだ買えます。");
        // AteTheCake is set by TheCake in the garden, so the note loses its second line once
        // Aldric has had his slice, and not merely because somebody has read it.
        Sign(51, 16, "Ros's door. A note: \"In the garden.\nIf it's you, Aldric: at LAST.\"", "ロズの家。貼り紙：「庭にいます。\n兄さんなら：やっと来たのね」")
            .When(AteTheCake, () => Text("Ros's door. A note: \"In the garden.\"\nThe second line has been cut out, and kept.", "ロズの家。貼り紙：「庭にいます」\n二行目は切り取って、とってあるらしい。"));
        foreach (var x in (ReadOnlySpan<int>)[23, 25])
            Sign(x, 30, "Pigs, in coloured light. They look holy.\nThey smell as usual.", "色とりどりの光の中に、ブタ。\n神々しい。匂いは、いつもどおり。");
    }

    /// <summary>Six who ought to be asleep; each of them counts when it is.</summary>
    private void Board()
    {
        // Asked first, and it has to leave: PUT_TO_BED stays at six or more afterwards, so going
        // on would reach the reward a second time.
        If(BoardHasPaid, () =>
        {
            Text("WANTED: nothing. Please don't wake the board.", "求む：特になし。掲示板を起こさないでください。");
            Leave();
        });
        // The first reading starts the quest, later ones only say that some are still awake. With
        // five asleep a second reading stops at that line; with six it says nothing here and goes
        // on to the reward.
        Once(TookTheBoard, () =>
        {
            Text("WANTED: ASLEEP. Three hens and a basilisk, Dian's Gully.\nLost Property, Velharth. Old Grumble, the Starway.",
                "求む、寝かしつけ。ディアンの谷のメンドリ三羽と\nバジリスク。ヴェルハースの忘れ物。星の道のぼやきグマ。");
            Quest(LIGHTS_OUT);
        }, () => If(PUT_TO_BED < BOUNTIES, () => Text("WANTED: ASLEEP. Some of them still aren't.", "求む、寝かしつけ。まだ起きているのがいる。")));
        // Stands apart from the first reading on purpose of order: whoever has put all six to bed
        // before ever seeing the board gets the quest, the sword and the end of the quest in one
        // visit.
        If(PUT_TO_BED >= BOUNTIES, () =>
        {
            Text("All six are ticked off. Underneath hangs a long parcel,\nand somebody has written: \"Sleep well.\"",
                "六つとも印がついている。下に細長い包み。\n誰かの字で「おやすみなさい」");
            // From here on the first check in this method catches every reading.
            Set(BoardHasPaid);
            Give(SWORD);
            Coins(1200);
            QuestDone(LIGHTS_OUT);
        });
    }

    private void TheStage()
    {
        Person(Cast.Actress, 8, 26, Down).Sits();
        // Speaks for the actress from the tile in front of her, as with the market sellers, and
        // the evening line hangs on this spot and not on her figure.
        Spot(8, 27, () =>
        {
            Say("In the third act it gets dark. Nobody believes it.\nThey laugh every time.", "第三幕で暗くなるの。誰も信じない。\n毎回、大笑いよ。");
            Say("I play the Evening. I've never met her.\nI do her with a hat.", "わたしは「夕方」の役。会ったことはない。\n帽子で表現してるわ。");
        }).AfterEight(() => Say("Same play, same hat. Now they cry.\nI have to learn to bow differently.",
            "同じ芝居、同じ帽子。なのに、みんな泣くの。\nおじぎの仕方も変えなくちゃ。"));
        Person(Cast.Villager(5), 6, 29, Up, "The sun goes down BEHIND things.\nThat's just silly.", "太陽が、何かのうしろに沈むんだって。\nばかみたい。").Sits()
            .AfterEight(() => Say("It really DOES go behind things.\nIt's still silly.", "本当に、うしろに沈むんだね。\nやっぱり、ばかみたい。"));
        Person(Cast.Villager(12), 9, 29, Up, "Shh. I'm waiting for the interval.", "しーっ。幕間を待ってるんだ。").Sits();
        // Two tiles for one poster, both with the same words.
        foreach (var x in (ReadOnlySpan<int>)[12, 13])
            Sign(x, 27, "THE EVENING. A comedy in three acts. Daily at four.\nThe four is crossed out. So is the five.",
                "喜劇「夕方」全三幕。毎日四時開演。\n「四時」は消されている。「五時」も。");
    }

    private void SoldRooms()
    {
        Person(Cast.Villager(28), 43, 27, Up, "Do come in! Mind the wall.\n…Force of habit.", "どうぞ！ 壁に気をつけて。\n……いや、ついくせで。");
        Spot(45, 28, () =>
        {
            Sound("door knocker");
            Say("One moment! I'm decent, but the house isn't.", "少々お待ちを！ 私は着てますが、家が裸で");
        });
        Spot(52, 27, () => Text("Locked. Nobody knows from which side.", "鍵がかかっている。どちら側からかは、不明。"));
        Spot(46, 32, () =>
        {
            Sound("door");
            Text("It opens. Behind it: the same meadow,\nbut one feels announced.", "開いた。向こうも同じ牧場。\nでも、ちゃんと取り次がれた気分だ。");
        });
        // Her lines follow the sky: dark, stars, rain, and at midnight the stars again. The
        // midnight entry repeats BehindTheCeiling because the rain line before it would otherwise
        // stay to the end.
        Person(Cast.Villager(30), 48, 30, Down, "We kept the dining room.\nOne can't have everything. We used to.",
            "食堂だけは残しました。\n何もかもは無理ですわ。昔は無理じゃなかった。")
            .AfterEight(() => Say("We sold the ceiling. Now the dark comes in,\nand sits down, and doesn't say a word.",
                "天井を売りましたでしょう。暗やみが入ってきて、\n席に着いて、ひと言もしゃべりませんの。"))
            .AfterTheStars(BehindTheCeiling)
            .AfterTheRain(() => Say("We sold the ceiling. I should like it back,\nif only until the soup is finished.", "天井を売りましたでしょう。\nせめてスープが済むまで、返していただけないかしら。"))
            .AtMidnight(BehindTheCeiling);
        Person(Cast.Villager(16), 50, 32, Up, "Pass the salt? It's four walls away.\nI mean, it WAS.", "塩を取ってくれ？ 壁を四つ越えた先だ。\n……だった、か。");
        Sign(44, 31, "They led to the great hall. Now they lead to a view.\nIt's an improvement.", "大広間へ続いていた階段。今は眺めに続く。\n改善だ。");
        // Own(5) remembers that the postcard is gone. The first pair of texts belongs to the find
        // and is chosen by whether it has rained yet; the last text is for every look after that.
        Cache(50, 24, Own(5), POSTCARD,
            () => If(HAS_RAINED,
                () => Text("Drawers, out in the weather. There is weather now.\nOn top, the wind has delivered a postcard.",
                    "野ざらしのたんす。とうとう、雨にも降られた。\n上に、風が届けた絵はがきが一枚。"),
                () => Text("The drawers have been rained on by nothing for years.\nOn top, the wind has delivered a postcard.",
                    "野ざらしのたんす。雨には一度も降られていない。\n上に、風が届けた絵はがきが一枚。")),
            () => Text("Somebody's drawers. One looks away.", "誰かのたんす。目をそらすのが礼儀だ。"));
        Spot(48, 25, () =>
        {
            Text("Somebody's bed, with the blanket of somebody\nwho likes grass.", "誰かのベッド。毛布の主は、\n草が好きらしい。");
            // The bed can be looked at again and again, but the pip is given once. PipIsTaken
            // guards only this half, so the blanket is described each time.
            If(!PipIsTaken, () =>
            {
                Text("There's something hard under the pillow.", "枕の下に、何か固いものがある。");
                Give(GOLDEN_PIP);
                Set(PipIsTaken);
            });
        });

        // Kept in one place because two entries in the chain above say it.
        void BehindTheCeiling() => Say("We sold the ceiling, and look what was behind it.\nWe should have asked for more.",
            "天井を売ったら、その上にこんなものが。\nもっと高く売るべきでした。");
    }

    /// <summary>Fast is not kind, but it has a key.</summary>
    private void TheRace()
    {
        // Tilly goes through four states: rude, ready to race once the form is stamped, asleep
        // after losing, and awake again after eight. Sleeps and Wakes each belong to the entry
        // just before them, so a new entry must not be slipped in between.
        Person(Cast.Tilly, 43, 19, Down, () =>
        {
            Tilly("Hare Express! There before you've finished\nwriting!", "うさぎ便でーす！\n書き終わる前に、もう届いてます！", Glad);
            Tilly("Oh, you're the OLD post.\nDo you still do the bit with the walking?",
                "あ、昔の郵便の人？\nまだ「歩く」ってやつ、やってるの？", Surprised);
            Duvo("We do the bit with the arriving.", "うちは「届く」のほうをやってるの。", Determined);
        }).When(FORM_IS_STAMPED, () =>
        {
            Tilly("Tilly Hare, Hare Express! The gold key? Got it.\nThe bailiff hates waiting. So do I.",
                "うさぎ便のティリーでーす！ 金の鍵？ 持ってるよ。\n執行官は待つのが嫌い。わたしも嫌い。");
            // Race runs only on the first answer. The second has null for its action, so the talk
            // simply ends and the offer stands for next time.
            Ask(Cast.Tilly, "Race you for it! Twice round the founder's feet,\nand whoever's awake has won.",
                "競走で決めよ！ 建国者の足を二周。\n最後まで起きてたほうの勝ち！",
                ("You're on.", "乗った。", Race),
                ("I'll just lace up.", "靴ひもだけ結ばせて。", null));
        }).When(TILLY_SLEEPS, () => Murmur(Cast.Tilly, "Zzz… signature, please… zzz…", "ぐう……ここにサインを……ぐう……")).Sleeps(Cast.Tilly).AfterEight(() =>
        {
            Tilly("I slept! For TWO HOURS! I delivered NOTHING!\nIt was wonderful!", "寝たの！ 二時間も！ 何も届けなかった！\n最高だった！", Glad);
            Tilly("Does your post still need somebody\nwith knees?", "おたくの局、\nひざのある人、まだ募集してる？");
        }).Wakes(Cast.Tilly);
        // She beckons exactly as long as the race can still be won.
        Beckons(43, 19, FORM_IS_STAMPED, TILLY_SLEEPS);
        // The snoring is a thing of its own beside her, so it needs its own end in the evening,
        // when she is up and talking.
        Snores(43, 19, TILLY_SLEEPS).Gone(IS_EVENING);
        Sign(41, 18, "A bell, a letter slot and a starting line.\nThe door is only for those who are slow.",
            "呼び鈴に、郵便受けに、スタートライン。\n戸は、足の遅い人のためのものだ。");
        Sign(39, 18, "HARE EXPRESS. If it isn't here yet,\nyou're reading this too early.", "うさぎ便。まだ届いていないなら、\nこの札を読むのが早すぎます。");
    }

    /// <summary>She is round once before Duvo has taken her second step.</summary>
    private void Race()
    {
        // The two are moved in the dark, from her door to the founder's feet. Tilly starts at 16,
        // 21 with the player right below her.
        Dark();
        Place(ME, 16, 21, Right);
        Place(PLAYER, 16, 22, Right);
        Light();
        Tilly("Ready, steady, gone!", "位置について、よーい、もう行った！", Glad);
        Sound("post horn");
        // The player isn't waited for, so this one step happens while Tilly runs. It ends at 17,
        // 22, facing up, just under the tile where she will stop.
        Send(PLAYER, "wait*2 right face-up");
        // From 16, 21 she goes to 19, 21, up to 19, 17, across to 13, 17, down to 13, 21 and on to
        // 17, 21. That is a full lap round the feet at x 14 to 18 and one tile more. She is a
        // ghost on the way, so nobody standing there can stop her, and solid again at the end.
        Walk(ME, "ghost faster*2 right*3 up*4 left*6 down*4 right*4 face-down slower*2 solid");
        Tilly("That's one. Coming?", "まず一周。来ないの？", Glad);
        Duvo("I'm a carrier. We take the short cut.", "こっちは配達人だからね。近道させてもらうよ。", Determined);
        // The change of scene puts Tilly back at her door and the player in front of it, so the
        // words after the fight are spoken there and not by the statue.
        BossFight(TroopIds.TILLY_HARE, "Hare Express", fallsAsleep: false, changes: () =>
        {
            Place(ME, 43, 19, Down);
            Place(PLAYER, 43, 20, Up);
        });
        // The switch tells who won; Race only reads it. If it is on, the key is handed over, and
        // since Tilly then sleeps she can't be raced for a second one. If not, her offer stays
        // open and the race can be run again.
        If(TILLY_SLEEPS, () =>
        {
            Duvo("Fast isn't kind, Tilly.\nBut you've got lovely knees.", "速いのと優しいのは別だよ、ティリー。\nでも、いいひざしてる。", Smiling);
            Mira("She ran home in her sleep. Leave her.\nThe gold door is in the halls, at the east end.", "眠ったまま走って帰った。寝かせておけ。\n金の扉は、広間の東の奥だ。");
            Give(GOLD_KEY);
        }, () => Tilly("I won! I think. Where is everybody?\n…Again?", "勝った！ ……たぶん。みんなどこ？\nもう一回？", Glad));
    }
}
