using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class HouseHallow
{
    private const int CRISP = 606, COUSINS = 5, SCROLL = 1195;

    private static readonly Variable ASKED = new(400 + 244);

    private Switch ChestInTheKitchen => Own(0);

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[12, 13, 14, 15, 16, 17])
            Step(x, 28, () => Go(243, Math.Clamp(x + 4, 18, 19), 12, Down));
        foreach (var x in (ReadOnlySpan<int>)[39, 40])
            Step(x, 27, () => Go(247, 5, 9, Down));
        Door(27, 11, 246, 13, 14).When(CRISP_SLEEPS).IsWalkedInto();
        TheButler();
        TheLady();
        ThePianist();

        Person(Cast.LordHallow, 38, 13, Left, () =>
        {
            Text("I'm selling the heirlooms. One can't take them\nalong to a dinner.", "家宝を売っております。\n晩餐には持って行けませんので。");
            Trade(7);
        });
        Person(Cast.Footman, 6, 15, Right, () => Text("I dust the soup. Daily.", "スープのほこりを払っております。毎日。"));
        Person(Cast.OtherCousin, 24, 14, Left, () => Text("I've been holding this toast since the fish.\nMy arm has gone to sleep. I envy it.", "魚料理のときから、乾杯の姿勢でございます。\n腕だけが眠っております。うらやましい。"));
        Painting(7, 6, 24, 1, "Everyone is dressed for dinner. Nobody is eating.", "みな正装している。誰も食べていない。");
        Painting(21, 6, 22, 2, "They look magnificent, and a little worried.", "堂々としている。少し不安そうだ。");
        Painting(40, 6, 21, 3, "A night. They've hung it where nobody sits.", "夜の絵。誰も座らない場所にかけてある。");
        Chest(36, 26, ChestInTheKitchen, 1217, 2);
        Sign(11, 6, "The clock says eight. It has been told to.", "時計は八時。そう言いつけられている。");
        Sign(12, 12, "Twenty-four places. The soup is a memory.\nThe napkins are swans, and tired.", "二十四人ぶんの席。スープは、もう思い出。\nナプキンの白鳥が、くたびれている。");
        Sign(31, 21, "A stove that has only ever been warm\nout of politeness.", "礼儀として温まっているだけの、かまど。");
        Sign(3, 22, "Coats for an evening. A moth has the right idea.", "夜会用の外套。虫だけが、正しく楽しんでいる。");
        Sign(3, 27, "Parasols, by degree of caution.", "日傘。用心の度合いの順。");
    }

    private void Painting(int x, int y, int item, int number, string english, string japanese) => Spot(x, y, () =>
    {
        Text(english, japanese);
        If(Story.Quest(10, 0), () =>
        {
            Text("You may borrow it, says the frame.\nIt says so on a small brass plate.", "「お貸しします」と額縁に書いてある。\n小さな真ちゅうの札だ。");
            Give(item);
            Set(Own(number));
        });
    }).When(Own(number), () => Text("A pale square, and a nail that misses somebody.", "四角い跡。釘が、誰かを恋しがっている。"));

    /// <summary>He has seen what waiting does.</summary>
    private void TheButler()
    {
        var butler = Person(Cast.Crisp, 15, 18, Down).When(CRISP_SLEEPS, () => Speak(Cast.Crisp, "Zzz… not at home… zzz…", "ぐう……お留守で……ございます……", Calm)).Sits();
        foreach (var x in (ReadOnlySpan<int>)[12, 13, 14, 15, 16, 17])
            Step(x, 20, () =>
            {
                Crisp("House Hallow is at home to nobody.", "ハロウ家は、どなたにもお会いになりません。");
                Duvo("I've got a letter for House Hallow.", "ハロウ家あてに、お手紙です。");
                Crisp("I know. I have the others.\nI burn them with the toast.", "存じております。ほかのものも、私が。\nトーストと一緒に、焼いております。", Cross);
                Crisp("She has waited a hundred years for an invitation.\nI have watched. Nobody does that twice.", "奥さまは招待を百年お待ちでした。そばで\n見ておりました。二度と、あれは。");
                Duvo("What if it's the invitation?", "これが、その招待状だったら？", Surprised);
                Wait(1);
                Crisp("Then it would be unkind to let her hope, madam.\nAnd I am very kind.", "ならば、希望を持たせるのは酷というもの。\n私は、たいへん親切なのです。", Cross);
                BossFight(CRISP);
                Set(CRISP_SLEEPS);
                Text("He sleeps standing up, as he was trained to.\nThe tray doesn't even rattle.", "立ったまま眠っている。訓練のたまものだ。\n盆は、かたりとも鳴らない。");
                QuestDone(6, 2);
            }).When(CRISP_SLEEPS).Starts(Trigger.None, EventLayer.BelowCharacters);
        _ = butler;
    }

    private void TheLady()
    {
        var lady = Person(Cast.LadyHallow, 15, 10, Down);
        foreach (var x in (ReadOnlySpan<int>)[14, 15, 16])
            Spot(x, 12, () =>
            {
                Lady("How loud it has been. Is Crisp unwell?", "ずいぶんにぎやかでしたこと。\nクリスプは、どこか悪うございますの？");
                Duvo("He's asleep. Sign here, please.", "寝てます。ここにサインを。");
                Lady("For… us? From outside?", "うちに……でございますか？ 外から？", Surprised);
                Sound("letter opened");
                Lady("\"Dinner. At eight. There is an end to our quarrel\nfor the first course. Please come hungry.\"", "「晩餐。八時。前菜は、仲直りでございます。\nどうぞ、お腹をすかせておいでください」");
                Wait(1);
                Lady("They invited us. We thought that we had won.", "招かれていたのですね。\n勝ったのだとばかり、思っておりました。", Surprised);
                Call(Shared.INTO_A_LETTER);
                Go(288, 2, 9, Right);
            }).When(FOURTH_LETTER_READ, () =>
            {
                Lady("We are only a hundred years late.\nFor family, that's early.", "たった百年の遅刻でございます。\n当家としては、早いほうですわ。", Glad);
                Favours();
            });
        _ = lady;
    }

    /// <summary>Two things to do before one can go out: ask the cousins, and read the wall.</summary>
    private void Favours()
    {
        If(!Story.Quest(13, 0), () =>
        {
            Lady("Five cousins are still in the Hollow. Show them\nmy card, and they'll remember how to come.", "いとこが五人、くぼ地におります。名刺を見せれば、\nお呼ばれの仕方を思い出しますわ。");
            Give(CALLING_CARD);
            Set(Story.Quest(13, 0));
            Quest(13);
        }, () => If(ASKED >= COUSINS, () => If(!Story.Quest(13, 4), () =>
        {
            Lady("Four! And the fifth?", "四人！ では、五人目は？");
            Duvo("Watching a sunset. Happy.", "夕焼けを見てます。幸せだそうです。", Smiling);
            Lady("Then keep the place for him. One comes as one is,\nor one stays as one is. Both are manners.", "では、席はそのままに。来るも、残るも、\nありのままに。それが礼儀でございます。", Glad);
            Text("Come as you are.", "「ありのままで、いらして」");
            Take(CALLING_CARD);
            Give(SCROLL);
            Give(DAY_STAMP);
            Set(Story.Quest(13, 4));
            QuestDone(13);
        })));
        If(!Story.Quest(10, 0), () =>
        {
            Lady("And there's a slab in the gallery that nobody\nlikes to read. It sounds so angry.", "それから、画廊の石板。誰も読みたがりませんの。\nたいそう怒っているようで。");
            Mira("Show me. Angry texts are usually bad translations.", "見せてくれ。怒った文章は、たいてい誤訳だ。");
            Set(Story.Quest(10, 0));
            Quest(10);
        });
    }

    /// <summary>He was booked for the dancing.</summary>
    private void ThePianist()
    {
        var corin = Person(Cast.Corin, 33, 11, Up, () =>
        {
            Sound("lute chord", 60);
            Corin("Weddings, evenings only. Business is slow.", "結婚式、夜のみ。不景気でね。");
            Corin("They booked me for the dancing after dinner.\nI've tuned everything. Twice. Also the spoons.", "晩餐のあとの舞踏会に呼ばれたんだ。\n調律は済んだよ。二度ね。スプーンまで。", Smiling);
            If(Condition.IsWithUs(Hero.ALDRIC), () => Aldric("You wear a ring, sir.", "指輪をなさっていますね。"));
            Corin("He went ahead, over the pass. He's late.\nIt's his one fault.", "先に峠を越えてね。遅刻してるんだ。\nそれだけが、あの人の欠点さ。", EyesShut);
        });
        corin.When(FOURTH_LETTER_READ, () =>
        {
            Corin("Eight o'clock. So there ARE evenings.", "八時。……夜は、本当に来るんだね。", Surprised);
            Wait(1);
            Corin("Then somebody may be waiting where I said\nI'd come by night. I'd better be on my way.", "なら、「夜には行く」と言った場所で、\n誰かが待ってるかもしれない。行かないと。", Sad);
            Duvo("Which way?", "どっちへ？");
            Corin("Yours, my dears. Even heroes need a chorus.", "きみたちの行く方さ。\n英雄にだって、合唱は要る。", Smiling);
            Join(Hero.CORIN);
            Set(Own(9));
            Music("He Is Late");
        }).When(Own(9)).IsNotSeen().On(EventLayer.BelowCharacters);
    }
}

internal sealed partial class Gallery
{
    private const int FIRST_PAINTING = 19, EASEL_SWITCHES = 501, PAINTINGS = 8;

    /// <summary>How the paintings stand in the switches of an easel.</summary>
    private static readonly int[] ORDER = [22, 25, 26, 24, 23, 21, 20, 19];

    /// <summary>What hung where when it was true, verse by verse, from left to right.</summary>
    private static readonly int[][] VERSES = [[24, 21, 22], [22, 21, 26], [26, 24, 20], [23, 20, 25], [23, 19, 20], [19, 25, 22]];

    private static readonly (int X, int Y)[] EASELS = [(7, 9), (13, 11), (19, 9)];

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[12, 13, 14])
            Step(x, 15, () => Go(245, 27, 12, Down));
        foreach (var x in (ReadOnlySpan<int>)[12, 13, 14])
            Spot(x, 6, () =>
            {
                Text("Letters as sharp as teeth.", "牙のように尖った文字。");
                Do("/vampiretranslator");
            });
        for (var easel = 0; easel < EASELS.Length; easel++)
        {
            var number = easel + 1;
            var stand = Spot(EASELS[easel].X, EASELS[easel].Y, () => Hang(number));
            for (var i = 0; i < PAINTINGS; i++)
                stand.When(Hangs(number, ORDER[i]), () => Hang(number)).Shows($"painting {ORDER[i]}");
        }
        Sign(22, 12, "An armchair with its back to the pictures.", "絵に背を向けた、ひじかけ椅子。");
        Sign(5, 6, "\"Great-uncle Osric, shortly before tomorrow.\"", "「大叔父オズリック、明日の少し前」");
        Sign(19, 6, "\"The family, at the last sunrise. Blurred.\nThey were running.\"", "「一家、最後の日の出にて」\nぶれている。走っていたらしい。");
    }

    private static Switch Hangs(int easel, int painting) => new(EASEL_SWITCHES + (easel - 1) * PAINTINGS + Array.IndexOf(ORDER, painting));

    private void Hang(int easel)
    {
        If(!Story.Quest(10, 0), () => Text("An empty easel. It looks expectant.", "空のイーゼル。何かを待っている。"), () =>
        {
            Tutorial(Tutorials.VampireProphecy);
            Do($"/vampireprophecy {easel}");
            // The command is done before the player has chosen. A wait ends only when the map goes on.
            Wait(0.1);
        });
        for (var verse = 0; verse < VERSES.Length; verse++)
        {
            Switch isRead = new(146 + verse);
            var paintings = VERSES[verse];
            If(Hangs(1, paintings[0]) & Hangs(2, paintings[1]) & Hangs(3, paintings[2]), () => If(!isRead, () =>
            {
                Set(isRead);
                Add(Count, 1);
                Sound("Enchanting");
                Flash(31, 10, 10, 0.5);
                Mira("There. What came before, what came after.\nA line of the slab makes sense now.", "よし。前に起きたこと、後に起きたこと。\n石板の一節が読めるぞ。");
                If(Count >= VERSES.Length, AllRead);
            }));
        }
    }

    private void AllRead()
    {
        Mira("\"We must find a human thrall.\" No.\nThe word is \"one bound to carry\".", "「人間のしもべを探せ」……違う。\nこの語は「運ぶと誓った者」だ。", Surprised);
        Duvo("A postman. They were looking for a postman.", "郵便屋さん。探してたのは、郵便屋さんだよ。", Surprised);
        Mira("It's not a threat. It's a plea, translated by\nsomebody who sells remedies. In the cellar.", "脅しじゃない。嘆願だ。訳したのは、\n薬を売る人物。地下のな。");
        QuestDone(10, 1);
    }
}

internal sealed partial class HallowCellars
{
    private const int ZIAM = 195;

    private static Switch ZiamSleeps => Story.Quest(10, 1);

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[4, 5])
            Step(x, 8, () => Go(245, 39, 26, Up));
        Foe(Cast.Creature("Footman"), 10, 18, 3470);
        Foe(Cast.Creature("Footman"), 20, 18, 3471);
        Foe(Cast.Creature("Candle Wisp"), 6, 18, 3472);
        Chest(24, 8, Own(0), 1199);
        TheApothecary();
        Spot(11, 9, () =>
        {
            Text("A coffin, used as a wardrobe. At the back,\na painting, withered.", "衣装だんす代わりの棺。奥に、\nしなびた絵が一枚。");
            If(Story.Quest(10, 0), () =>
            {
                Give(26);
                Set(Own(1));
            });
        }).When(Own(1), () => Text("A wardrobe with a view of a nail.", "釘の見える衣装だんす。"));
        Sign(17, 16, "A very good year. It was the only one.", "とてもいい年のワイン。ほかの年はない。");
        Sign(23, 16, "\"Red.\" \"Redder.\" \"Don't ask.\"", "「赤」「もっと赤」「お聞きにならないで」");
        Sign(5, 20, "Somebody asleep inside would be a cliché.\nSomebody snores.", "中で誰か寝ていたら、ありきたりだ。\n……いびきが聞こえる。");
    }

    private void TheApothecary()
    {
        Person(Cast.Ziam, 19, 10, Down, () =>
        {
            Ziam("Something for the nerves? For the pallor?\nFor having read a wall?", "神経に効く薬？ 顔色に？\nそれとも、壁を読んでしまったほうの？", Glad);
            Ziam("Lifelong treatment. And such long lives!", "一生もののお薬です。\nしかも、みなさま長生きで！");
        }).When(new Variable(400 + 246) >= 6, () =>
        {
            Mira("You wrote that slab. It says \"please help\".\nYou made it say \"tremble\".", "石板はきみの作だな。「助けて」とあるのを、\n「おののけ」と書いた。", Cross);
            Ziam("\"Please help\" doesn't sell, madam.\nA curse sells. Monthly.", "「助けて」では売れないのです。\n呪いは売れる。毎月ね。");
            Duvo("And if somebody had come and helped?", "誰かが来て、助けてくれてたら？");
            Ziam("Then who'd need me?", "そしたら、誰が私を必要とします？", Surprised);
            Wait(0.8);
            Ziam("…A sample, perhaps.", "……では、試供品を。", Cross);
            BossFight(ZIAM);
            Set(ZiamSleeps);
            Set(Story.Quest(10, 4));
            Text("He sleeps, without a remedy.\nIt seems to work.", "薬なしで眠っている。\nよく効いているようだ。");
            Give(1286);
            Text("What were you hoping for?", "「何を願っていたの？」");
            QuestDone(10, 2);
        }).When(ZiamSleeps, () => Ziam("Zzz… three times daily… zzz…", "ぐう……一日三回……食後に……")).Sits();
    }
}
