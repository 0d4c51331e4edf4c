using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Ambren
{
    private Switch PipIsTaken => Own(0);
    private Switch WellIsEmpty => Own(1);
    private Switch ArrowFlies => Own(2);

    protected override void Play()
    {
        Credits();
        Doors();
        Letters();
        Street();
        HarbourFloor();
        ThingsToRead();
    }

    /// <summary>They pass in the corners while one walks. Whoever leaves the town sees the rest when he comes back.</summary>
    private void Credits()
    {
        string[] pages = ["intro-art", "intro-other"];
        Add("Credits", 0, 0).When(null, () =>
        {
            Wait(3);
            for (var page = 0; page < pages.Length; page++)
            {
                var (name, next) = (pages[page], page + 1);
                If(CREDITS_SEEN.Is(page), () =>
                {
                    Do($"/credits {name} 1.5");
                    Wait(6);
                    Do("/credits clear 1.5");
                    Wait(3);
                    Set(CREDITS_SEEN, next);
                });
            }
        }).IsNotSeen().GoesOn().When(CREDITS_SEEN >= pages.Length).Starts(Trigger.None, EventLayer.BelowCharacters);
    }

    private void Doors()
    {
        Door(3, 14, 11, 8, 49);
        Door(11, 14, 11, 9, 11);
        Door(18, 13, 11, 9, 31);
        Door(34, 14, 10, 13, 17);
        Door(41, 14, 12, 4, 6, Down).When(CRAWLING, () => Duvo("On my knees, head first, down a ladder? No.", "四つんばいで、頭から、はしごを？ やめとく。"));
        Exit(26, 0, 2, Up, 14, 9, 90, since: CLOCK >= 17);
        Exit(0, 17, 2, Left, 15, 40, 17);

        // Both roads are barred by people until their chapter has come.
        Person(Cast.Villager(9), 0, 17, Right, () => Text("So there I was, on this very road, and I said…\nno, wait. I must start again from the beginning.", "で、まさにこの道でだ、わしは言った……\nいや待て。最初から話さんとな。"))
            .When(LESSON_IS_OVER).IsNotSeen().On(EventLayer.BelowCharacters);
        Person(Cast.Villager(16), 0, 18, Up, () => Text("Don't interrupt him. He's only at breakfast.", "邪魔しないで。まだ朝ごはんのくだりなの。"))
            .When(LESSON_IS_OVER).IsNotSeen().On(EventLayer.BelowCharacters);
        foreach (var x in (ReadOnlySpan<int>)[26, 27])
            Person(Cast.Villager(x), x, 1, Down, () => Text("We're queueing for the Post Road.\nNobody knows who is first, so nobody goes.", "街道に出る列よ。\n誰が先頭か分からなくて、誰も進めないの。"))
                .When(CLOCK >= 17).IsNotSeen().On(EventLayer.BelowCharacters);
    }

    private void Letters()
    {
        // Nash waits by the clock until the bag is empty, and then teaches.
        Person(Cast.Nash, 26, 18, Down, () => Nash("Three letters. Read the address twice.\nThen walk.", "手紙は三通。宛名は二度読む。\nそれから歩く。"))
            .When(HAS_THE_BAG, () =>
            {
                If(ODILE_HAS_HERS & PYM_HAS_HIS & BAKER_HAS_HIS, () =>
                {
                    Nash("An empty bag. Good sound, isn't it?", "空のかばんか。いい音だろう。", Glad);
                    Nash("Out there the geese are in a mood.\nShow me how you would say no.", "外のガチョウは機嫌が悪い。\n断り方を見せてごらん。");
                    Duvo("To you? With arrows?", "あなたに？ 矢で？", Surprised);
                    Nash("I'll get over it. I always do.", "そのうち治るさ。いつもそうだ。");
                    Fight(198, canEscape: false);
                    Nash("You look before you shoot.\nThat's most of it.", "狙う前に見る。\n大事なのはそれだけだ。", Glad);
                    Nash("Take the loaf. I never get it home.", "このパンをやろう。\nどうも家まで届けられなくてな。");
                    Give(BREAD);
                    Set(LESSON_IS_OVER);
                    Ma_Calls();
                    Leave();
                });
                Nash("Slow is fine. Lost is not.\nThere's still something in that bag.", "遅いのはいい。なくすのはだめだ。\nかばんにまだ何かあるぞ。");
            })
            .When(LESSON_IS_OVER, () =>
            {
                Nash("The Orchards first. Mind the dog.\nHe sits on things.", "まず果樹園だ。犬に気をつけろ。\n何にでも座るからな。");
                Nash("Some letters are happier in the bag.", "かばんの中のほうが幸せな手紙もある。");
            })
            // He is on the shore now.
            .When(HAS_THE_SATCHEL).IsNotSeen().On(EventLayer.BelowCharacters)
            .When(CLOCK >= 17, () =>
            {
                Nash("It's five.", "五時だ。", Surprised);
                Wait(1);
                Nash("I'd forgotten that there was a five.", "五時というものがあるのを、忘れていたよ。");
            }).Looks(Cast.Nash, Down).On(EventLayer.SameAsCharacters);

        Spot(9, 14, () => Text("A gap under the inn, knee-high.\nSomebody is humming in it.", "宿屋の下にすきま。高さはひざまで。\n誰かの鼻歌が聞こえる。"))
            .When(CRAWLING, () =>
            {
                Do("/lockcrawling");
                Go(11, 4, 64, Up);
            }).IsWalkedInto();

        var arrow = Add("Arrow", 36, 30).When(null).IsNotSeen().On(EventLayer.BelowCharacters).When(ArrowFlies).Shows("letter on an arrow").On(EventLayer.AboveCharacters);
        Spot(36, 29, () => Text("\"Go away! Unless you've got post!\"", "「帰って！ 郵便じゃないなら！」"))
            .When(HAS_THE_BAG, () =>
            {
                Duvo("Skipper Odile? Letter for you.", "オディール船長？ お手紙です。");
                Text("\"About time! Throw it up!\nThe ladder's gone, and good riddance.\"", "「やっとか！ 放っておくれ！\nはしごはもうないよ。せいせいしたね」");
                Duvo("I don't throw letters.", "手紙は投げません。");
                Walk(PLAYER, "down face-up");
                Wait(0.4);
                Sound("bow shot");
                Set(ArrowFlies);
                Walk(arrow, "ghost faster up*3 solid");
                Sound("arrow hits");
                Set(ArrowFlies, on: false);
                Wait(0.3);
                Sound("hen");
                Wait(0.6);
                Text("\"…Right through the mast.\nSame time tomorrow, then?\"", "「……帆柱のど真ん中。\nじゃ、また明日の同じ時間に？」");
                Duvo("It's always the same time.", "いつでも同じ時間ですよ。", Doubtful);
                Set(ODILE_HAS_HERS);
            })
            .When(ODILE_HAS_HERS, () => Text("\"It's from the harbour office.\nThey say the tide is late.\"", "「港の役所からだよ。\n潮が遅れております、だとさ」"));
    }

    /// <summary>She can be heard from every corner of the town.</summary>
    private void Ma_Calls()
    {
        Sound("post horn");
        Ma("DUVO! The Orchards! Their dog has come home\nwith ink on his paws!", "デューヴォ！ 果樹園から！ 犬が、足をインクだらけに\nして帰ってきたって！", Cross);
        Ma("He can't even WRITE! Go and look!", "字も書けないのにだよ！ 見ておいで！", Surprised);
        QuestDone(1, 1);
    }

    private void Street()
    {
        var hands = Prop("4 o'clock", 24, 13).On(EventLayer.AboveCharacters);
        for (var hour = 5; hour <= 12; hour++)
            hands.When(CLOCK >= hour + 12).Shows($"{hour} o'clock");

        Person(Cast.Wenzel, 22, 17, Up, () =>
            {
                Wenzel("I wind it. It doesn't go.\nWe respect each other.", "わしがねじを巻く。時計は動かん。\n互いに敬意を払っとる。");
                Wenzel("My father heard it tick, once.", "親父は一度だけ、チクと言うのを聞いたそうな。");
                Wenzel("Four's a good time. There's biscuits.", "四時はいい時間じゃ。ビスケットがある。", Glad);
            })
            .When(CLOCK >= 17, () =>
            {
                Wenzel("It went! I was looking straight at it!\nWell. I'd blinked.", "動いた！ この目で見とった！\nまあ、まばたきはした。", Surprised);
                Wenzel("What does one DO at five?", "五時には、何をすればいいんじゃ？");
            });

        // Behind the stall
        Person(Cast.Villager(1), 16, 20, Down, () => Text("Cabbages, fresh from the sea!\nWell. From where it was.", "キャベツだよ！ 海の幸だよ！\nまあ、海のあった所のね。"))
            .When(CLOCK >= 17, () => Text("Everything half price after five!\nGran wrote that sign. I never dared to turn it.", "五時を過ぎたら半額！\nばあちゃんの札を、初めて裏返したよ。"));
        Person(Cast.BakersBoy, 21, 16, Right, () => Text("Dad says when I'm grown up I can stay up late.\nWhat's late?", "大きくなったら夜更かししていいって。\n夜ってなに？")).Strolls()
            .When(CLOCK >= 17, () => Text("It's FIVE and I'm still UP!", "五時なのに、まだ起きてる！"));
        Person(Cast.Villager(5), 12, 17, Down, () => Text("Tag! You're it!\nYou have to chase me till Wednesday!", "タッチ！ あんたが鬼！\n水曜日まで追いかけるんだよ！")).Strolls(4, 6);
        Person(Cast.Villager(11), 10, 18, Down, () => Text("I'm eleven thousand sleeps old.\nThe inn counts them for me.", "あたし、一万一千ねむりなの。\n宿屋さんが数えてくれてる。")).Strolls(3, 4)
            .When(CLOCK >= 17, () => Text("I'm one hour old now, too.\nYou can have both.", "あたし、一時間にもなったの。\n両方でもいいんだって。"));
        Person(Cast.Villager(3), 28, 19, Left, () => Text("I'm waiting for the evening coach.", "夕方の馬車を待っておりましてね。")).When(CLOCK >= 17, () => Text("It must be nearly evening.\nI should have packed something to eat.", "もうじき夕方でしょう。\n弁当を持ってくるんだった。"));
        Person(Cast.Villager(8), 4, 21, Up, () => Text("A hundred years of washing, and never once\na night to dry in. It dries anyway.", "百年洗って、干す夜は一度もなし。\nそれでも乾くのよねえ。"))
            .When(CLOCK >= 17, () => Text("The shadow of the washing has moved.\nOnto my clean step. It might have asked.", "洗濯物の影が動いたの。\n磨いた石段の上に。ひとこと言ってほしいわ。"));
        Person(Cast.Villager(20), 38, 17, Right, () => Text("They painted that stamp on the roof before my time.\nGreat-gran said it was \"for above\".\nShe also talked to spoons.", "あの屋根の切手はわしの生まれる前からある。\nひいばあさんは「上のためじゃ」と言っとった。\nさじとも話す人だったがの。"));
    }

    private void HarbourFloor()
    {
        Person(Cast.Villager(24), 21, 30, Down, () =>
        {
            Text("Fishing. Two cabbages so far.", "釣りだよ。今のところキャベツ二つ。");
            Text("You should have seen the one that got away.\nIt rolled.", "逃がしたやつは大きかった。\n転がっていったよ。");
        });
        Person(Cast.Villager(14), 30, 25, Down, () => Text("I farm the sea. My father sailed it.\nHe was sick on the first day, so it all worked out.", "海を耕してるんだ。親父は船乗りでね。\n初日に酔ったそうだから、これでよかったのさ。")).Strolls(2, 2);

        Spot(9, 29, () =>
        {
            Sound("hen");
            Text("The hens of the \"Unsinkable\" sit close together.\nSomething under them shines.", "「不沈号」のニワトリたちが身を寄せている。\n下で何かが光った。");
            Ask(Cast.Duvo, "Excuse me, ladies?", "失礼します、奥さまがた？",
                ("Reach under", "手を入れる", () =>
                {
                    Sound("peck");
                    Duvo("Ow.", "いたっ。", Frightened);
                    Give(GOLDEN_PIP);
                    Set(PipIsTaken);
                }),
                ("Leave them in peace", "そっとしておく", null));
        }).When(PipIsTaken, () => Text("They haven't forgotten.", "彼女たちは忘れていない。"));
        Spot(16, 32, () => Text("The \"Herring\". Home port: Ambren.\nCargo: eggs.", "「ニシン号」母港：アンブレン。\n積み荷：たまご。"));

        Spot(31, 18, () => Text("The well is deep and tells you your own name,\na little later than you said it.", "深い井戸だ。自分の名を呼ぶと、\n少し遅れて返ってくる。"))
            .When(COMPASS, () =>
            {
                Text("Far down, a corner of brown paper sparkles.", "ずっと底で、茶色い包み紙の角がきらめいた。");
                Give(1099);
                Set(WellIsEmpty);
            })
            .When(WellIsEmpty, () => Text("Nothing more. The bucket looks proud.", "もう何もない。桶は得意げだ。"));
    }

    private void ThingsToRead()
    {
        Sign(30, 20, "LOST: one sea. Last seen Tuesday.\nFinder please return to the Harbour Office.", "迷子の海を探しています。最後に見たのは火曜日。\n見つけた方は港の役所まで。");
        Sign(2, 16, "West: the Orchards.\nPlease do not ask them about the trees.", "西：果樹園。\n木の話はしないでください。");
        Sign(25, 10, "North: Post Road.\nSomebody has added: \"eventually\".", "北：街道。\n誰かが「そのうち」と書き足している。")
            .When(CLOCK >= 17, () => Text("North: Post Road.\nSomebody has crossed out \"eventually\".", "北：街道。\n誰かが「そのうち」を線で消している。"));
        Sign(24, 16, "The clock says four.\nIt says so very firmly.", "時計は四時だと言っている。\nじつにきっぱりと。")
            .When(CLOCK >= 17, () => Text("It ticks. People stop, listen,\nand lower their voices.", "動いている。みんな立ち止まり、耳をすまし、\n声をひそめる。"));
        Sign(42, 22, "LIGHTHOUSE. Opens at dark.", "灯台。暗くなったら開けます。");
        Sign(20, 14, "You post nothing. You just like the sound\nof the flap.", "何も出さない。ふたの音が好きなだけ。");
        Sign(36, 15, "Emptied daily at four o'clock.\nIt's a very full job.", "集配：毎日四時。\nつまり、休みなしだ。");
        Sign(38, 21, "An anchor. The town is going nowhere.", "いかり。町はどこへも行かない。");
        Sign(34, 21, "It used to lift cargo.\nOn feast days it still lifts the mayor.", "昔は積み荷を上げていた。\nいまも祭りの日には町長を上げる。");
        Pillar(4, 5, 1);
    }
}
