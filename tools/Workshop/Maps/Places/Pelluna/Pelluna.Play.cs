using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Pelluna
{
    private const int NASH = 202;

    protected override void Play()
    {
        Exit(12, 31, 2, Down, 53, 8, 1);
        Exit(10, 0, 2, Up, 78, 12, 42, since: NASH_ASKED);
        Door(4, 8, 108, 7, 9);
        Door(4, 18, 108, 24, 9);
        Door(5, 28, 108, 12, 20);
        Door(20, 19, 109, 12, 16);
        foreach (var x in (ReadOnlySpan<int>)[29, 30])
            Door(x, 12, 111, 18, 25, Up);
        Pillar(13, 7, 9);
        Opening(Own(0), () =>
        {
            Wait(0.5);
            Text("They hear the town before they see it.\nThen they see it for miles.", "町は、見える前に聞こえた。\nそして、何里も先から見えた。");
            Mira("They've invented the lamp.", "ランプを発明したのか。", Surprised);
            Duvo("All of them at once.", "全員、いっぺんにね。", Glad);
            QuestDone(8, 1);
        });
        Townspeople();
        ThePier();
        Chest(42, 23, Own(1), 1206);
        Node(15, "36,6 41,15");
        Node(23, "38,29");
        Sign(12, 19, "LOST: one evening. FOUND: nine hundred.\nPlease collect.", "尋ね物：夕方ひとつ。拾得物：夜、九百。\nお引き取りください。");
        Sign(15, 19, "Today: soup. Yesterday: soup.\nTomorrow: we're working on it.", "本日：スープ。昨日：スープ。\n明日：ただいま準備中。");
        Sign(12, 9, "A letterbox with a lamp in it.\nThe letters can read themselves.", "ランプ入りのポスト。\n手紙が、自分を読める。");
        Sign(28, 27, "An anchor. It has been polished, to be seen by.", "いかり。明かりを映すために磨かれている。");
    }

    private void Townspeople()
    {
        Person(Cast.Villager(6), 12, 14, Down, () => Text("Look! You turn this, and it's NIGHT but you can\nsee it! I've done it forty times.", "見て！ ここをひねると、夜なのに見えるの！\nもう四十回やっちゃった。"));
        Person(Cast.Villager(20), 17, 26, Up, () => Text("I'm writing a poem about lamps.\nNothing rhymes with them. It's all right. They're lamps.", "ランプの詩を書いてる。韻が見つからない。\nいいんだ。ランプなんだから。"));
        Person(Cast.Villager(23), 30, 18, Right, () => Text("No fish tonight. They're all at the window\nof the Table of Six.", "今夜は魚がかからない。みんな「六人の食卓」の\n窓辺に集まってる。"));
        Person(Cast.Villager(1), 27, 17, Down);
        Spot(27, 18, () => Text("Fish! Caught by lamplight! They came to ask\nwhat it was.", "魚だよ！ ランプで獲れたて！\n「何それ」って聞きに来たのさ。"));
        Person(Cast.Villager(17), 15, 27, Down, () => Text("I'm up! I'm allowed! Nobody knows\nwhat bedtime IS!", "起きてるよ！ いいんだよ！\n「寝る時間」って、誰も知らないもん！"));
        Person(Cast.Villager(31), 8, 30, Right, () => Text("My neighbour snores. I'd never heard it.\nWe used to do it at the same time.", "隣のいびきがうるさいの。初めて知ったわ。\n昔は、いっせいに寝てたから。"));
        Person(Cast.Cat, 16, 22, Left, () => Sound("meow"));
    }

    /// <summary>He asks her to stop. He has never asked her for anything.</summary>
    private void ThePier()
    {
        var nash = Person(Cast.NashGreying, 41, 22, Right).IsNotSeen().On(EventLayer.BelowCharacters).When(FIFTH_LETTER_READ, () =>
        {
            FadeMusic(1.5);
            Wait(1);
            GreyingNash("You can see the island from here.\nI never liked to look.", "ここから、あの島が見える。\n……見ないようにしてきた。");
            Duvo("You've gone grey.", "髪、白くなったね。", Sad);
            GreyingNash("Only at the sides. It's nine o'clock.\nOne does, towards nine.", "横だけだ。もう九時だからな。\n九時ともなれば、人はそうなる。");
            Wait(0.8);
            GreyingNash("Stop here, Duvo. Five letters. That's a good round.\nNobody could say it wasn't.", "ここで終わりにしないか。五通だ。立派な配達だ。\n誰も文句は言わん。");
            Ask(Cast.Duvo, "There are three left.", "あと三通あるよ。",
                ("\"I know whose the last one is.\"", "「最後の一通が誰のか、知ってる」", () => GreyingNash("Then you know why.", "なら、わけもわかるだろう。")),
                ("\"They have addresses.\"", "「宛名があるもの」", () => GreyingNash("Yes. You said that once. On a shore.", "ああ。岸辺でも、そう言ったな。")));
            Music("Carrier Against Carrier");
            GreyingNash("I taught you to fall. I'm sorry.\nUp you come.", "転び方を教えたのは、私だ。\nすまない。……構えなさい。");
            BossFight(NASH, "Carrier Against Carrier", fallsAsleep: false);
            Wait(0.8);
            GreyingNash("You're still on your feet. …I hoped you would be.\nI hoped you wouldn't.", "まだ立っているな。……そうだといいと思った。\nそうでなければ、とも。");
            Text("He puts his loaf down on a bollard, very gently,\nand walks along the lamps, out of each and into the next.", "係船柱に、そっとパンを置く。ランプからランプへ、\n光を出ては、また入って、歩いていく。");
            Give(BREAD);
            Aldric("He did not want to win.", "勝ちたくは、なかったようです。", Sad);
            Corin("No. He wanted somebody to say \"stay\".\nI know that song.", "ああ。「行かないで」と言われたかったのさ。\nその歌なら、知ってる。", EyesShut);
            Set(NASH_ASKED);
            QuestDone(8, 3);
            OpenChapter(6);
            Music("Pelluna Lights", 1500);
        }).Looks(Cast.NashGreying, Right).On(EventLayer.SameAsCharacters).When(NASH_ASKED).IsNotSeen().On(EventLayer.BelowCharacters);
        _ = nash;
    }
}

internal sealed partial class PellunaIndoors
{
    private const int POSTCARDS = 21;

    private static readonly Variable FOUND = new(124);

    protected override void Play()
    {
        Leave(6, 10, 4, 9);
        Leave(23, 10, 4, 19);
        Leave(11, 21, 5, 29);
        ThePostcards();
        TheChandler();
        TheEncore();
        Sign(11, 5, "\"Wish you were here.\" \"Wish you were here.\"\n\"Wish you were here.\"", "「きみもいたらなあ」「きみもいたらなあ」\n「きみもいたらなあ」");
        Sign(2, 4, "A pigeonhole for everyone in town. One for the tide.\nIt's full.", "町の全員ぶんの仕分け棚。「潮」のぶんもある。\nいっぱいだ。");
        Chest(27, 9, Own(0), 1218, 2);
    }

    private void Leave(int x, int y, int toX, int toY)
    {
        for (var i = 0; i < 3; i++)
            Step(x + i, y, () => Go(107, toX, toY, Down));
    }

    /// <summary>All from Renzo, all to Corin, who has been told that he is late.</summary>
    private void ThePostcards()
    {
        Person(Cast.Postmistress, 4, 6, Down);
        Spot(4, 7, () =>
        {
            Postmistress("A colleague! From Ambren! I thought you were a rumour.", "同業者！ アンブレンの！\n噂の中だけの局かと思ってた。", Glad);
            If(!Story.Quest(POSTCARDS, 0), () =>
            {
                Postmistress("Twenty postcards went astray, all over the land.\nSame hand, same sea, same words.", "絵はがきが二十枚、国じゅうで迷子なの。\n同じ字、同じ海、同じ文句。");
                Postmistress("They're all to one Corin Elmere.", "宛名は全部、コリン・エルミアさん。");
                If(Condition.IsWithUs(Hero.CORIN), () => Corin("…I'll wait outside, my dears.", "……外で待ってるよ。", Sad));
                Set(Story.Quest(POSTCARDS, 0));
                Quest(POSTCARDS);
            }, Count);
        });

        void Count()
        {
            If(FOUND >= 20, () => If(!Story.Quest(POSTCARDS, 4), () =>
            {
                Postmistress("Twenty. Put them in order, and it's one picture.\nHe's standing on a pass. He's waving.", "二十枚。順に並べると、一枚の絵になるの。\n峠の上で、手を振ってる。", Surprised);
                Wait(1);
                Corin("He always did cut himself into pieces\nto make me look longer.", "長く見ていてほしくて、自分をばらばらにする。\n……あいつらしいよ。", Crying);
                Text("Wish you were here.", "「きみもいたらなあ」");
                Give(1278);
                Set(Story.Quest(POSTCARDS, 4));
                QuestDone(POSTCARDS);
            }, () => Postmistress("He's had it framed. No, we have.\nHe's only borrowing the wall.", "額に入れたの。あの人は、\n「壁を借りてるだけ」って。", Glad)));
            foreach (var (number, english, japanese) in new[] { (15, "Fifteen. There's a hand in the picture now.", "十五枚。絵に、手が見えてきた。"), (10, "Ten! It's turning into a mountain.", "十枚！ どうやら山の絵ね。"), (5, "Five. There's a lot of sky in them.", "五枚。空ばっかりね。") })
                If((FOUND >= number) & (FOUND <= number + 4), () => Postmistress(english, japanese));
        }
    }

    private void TheChandler()
    {
        Person(Cast.Villager(29), 24, 5, Down);
        Spot(24, 6, () =>
        {
            Text("Lamps! Lanterns! Little ones for under the blanket!\nI sold candles for BIRTHDAYS until last week.", "ランプ！ ランタン！ 布団の中用の小さいの！\n先週までは「飾り」として売ってたんですよ。");
            Trade(9);
        });
        Sign(19, 5, "A lantern called Beatrice. Not for sale.", "「ベアトリス」という名のランタン。非売品。");
    }

    /// <summary>A full room, after dark, and nobody is getting married.</summary>
    private void TheEncore()
    {
        Person(Cast.Villager(14), 20, 17, Down, () => Text("I sold darkness for nine generations. Now it comes\nin under the door for nothing.", "九代続いた「暗やみ」商いが、いまじゃ\n戸の下から、ただで入ってくる。")).When(FIFTH_LETTER_READ, () => If(!Story.Quest(29, 1), () =>
        {
            Text("\"I've got a full house, and nothing to sell it.\nCan any of you do anything? In the evening?\"", "「客は満員、売る物がない。\n誰か、何かできないか？ 夜に」");
            Corin("…I sing. At weddings.", "……歌えるよ。結婚式でなら。", Doubtful);
            Text("\"Who's getting married?\" \"Nobody.\"\n\"Then it'll have to be for us.\"", "「誰の結婚式だ？」「誰のでもない」\n「じゃあ、おれたちのために歌ってくれ」");
            Quest(29);
            Set(Story.Quest(29, 1));
            Song();
        }, () => If(Story.Quest(29, 0), () => Text("\"They're still humming. I've put the price of humming\non the board.\"", "「まだみんな鼻歌まじりだよ。\n鼻歌代も、品書きに載せた」"), Song)));
        Person(Cast.Villager(3), 7, 18, Right, () => Text("I came for the dark. I stayed for the company.", "暗やみ目当てで来て、人目当てで居ついた。"));
        Person(Cast.Villager(9), 12, 17, Up, () => Text("Is there an entertainment? There's a chair.", "余興はないのか？ 椅子ならあるが。"));
    }

    private void Song()
    {
        Do("/music noloop");
        FadeMusic(1);
        Sound("lute chord");
        Text("The first verse he knows in his sleep.\nThe second one is about a door that stays open.", "一番は、寝ていても歌える。\n二番は、開けたままの戸の歌だ。");
        Ask(Cast.Corin, "And then it goes…", "その次は……",
            ("Up, to the bright note", "明るい高い音へ", Falters),
            ("Down, and wait", "低く、そして待つ", () =>
            {
                Sound("lute chord", 80, 80);
                Wait(1.2);
                Text("Nobody coughs. Somebody's lamp goes \"tick\".", "咳ひとつない。誰かのランプが「かちり」。");
                Ask(Cast.Corin, "The last line is for the groom.", "最後の一行は、花婿のための歌詞なんだ。",
                    ("Sing it anyway", "それでも歌う", () =>
                    {
                        Music("He Is Late");
                        Wait(2.5);
                        Sound("applause");
                        Corin("I've been keeping it for a wedding.\nIt turns out it keeps other people, too.", "結婚式のために取っておいた歌が、\nほかの誰かの支えにも、なるんだね。", Crying);
                        Set(Story.Quest(29, 0));
                        QuestDone(29);
                        Tutorial(Tutorials.SpecializationClassSelection);
                        Do("/spec Corin");
                    }),
                    ("Hum it", "ハミングで済ませる", Falters));
            }));
    }

    private void Falters()
    {
        Sound("squeak", 40);
        Text("He stops. Somebody says \"take your time\".\nThere is suddenly so much of it.", "歌が止まる。「ゆっくりでいいよ」と誰かが言う。\n時間なら、急にたっぷりできた。");
    }
}

internal sealed partial class TableOfSix
{
    private const int FAMILY = 255;

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[11, 12, 13, 14])
            Step(x, 17, () => Go(107, 20, 20, Down)).When(BRIGADE_SLEEPS & (CLOCK <= 20), () =>
            {
                Text("\"You haven't said how it WAS!\"\nThe door is locked, with a napkin.", "「お味は、どうでしたか！」\n戸は、ナプキンで閉ざされている。");
                Walk(PLAYER, "up");
            }).When(FIFTH_LETTER_READ, () => Go(107, 20, 20, Down));
        Door(23, 8, 110, 13, 18);
        TheWaiter();
        TheFamily();
        Person(Cast.Guest, 5, 10, Left, () => Text("I came for lunch. I'm still waiting for the bill.\nMy beard has had dessert.", "昼食に来たんだ。会計を待っている。\nひげは、もうデザートを済ませた。"));
        Person(Cast.OtherGuest, 10, 13, Left, () => Text("It's very good. I've said so nine thousand times.\n\"You're only being polite,\" they say.", "おいしいよ。九千回そう言った。\n「お世辞でしょう」と言われるんだ。"));
        Person(Cast.Guest, 18, 9, Left, () => Text("That's my daughter over there. She was born\nbetween the soup and the fish.", "あれが娘だ。スープと魚のあいだに生まれた。"));
        Person(Cast.Villager(11), 21, 11, Up, () => Text("What's \"outside\"? Is it a pudding?", "「外」ってなに？ プリン？"));
        Sign(11, 6, "A clock. Somebody has hung a serviette over it.", "時計。誰かが布巾をかけてある。");
        Sign(15, 15, "SOUP. FISH. MEAT. CHEESE. PUDDING.\nYOUR OPINION (please).", "スープ　魚　肉　チーズ　プリン\nご感想（なにとぞ）");
    }

    private void TheWaiter() => Person(Cast.Waiter, 13, 13, Down, () =>
    {
        Text("\"Table for…? You'll love it. Everyone stays.\"", "「何名さま？ お気に召しますとも。\nどなたも、お帰りになりません」");
        Duvo("Post. It's a review.", "郵便です。……批評ですって。");
        Text("The whole room puts down its spoon.", "部屋じゅうが、さじを置いた。");
        Text("\"A hundred years,\" whispers the waiter. \"The kitchen.\nThey'll want to hear it in the kitchen.\"", "「百年、お待ちしておりました」と給仕はささやく。\n「厨房へ。厨房で、読んでやってください」");
    }).When(BRIGADE_SLEEPS, () => Text("\"They're coming out. All six. Nobody has ever seen\nall six. Please be gentle.\"", "「お出ましです。六人そろって。六人そろったのを\n見た者はおりません。どうか、お手やわらかに」")).When(FIFTH_LETTER_READ, () => Text("\"The bill, sir? Madam? THE BILL!\nI've always wanted to bring a bill.\"", "「お会計ですね？ お会計！\nずっと、お持ちしてみたかったのです」"));

    /// <summary>A hundred years hungry for praise.</summary>
    private void TheFamily()
    {
        Person(Cast.Aunt, 13, 8, Down).IsNotSeen().On(EventLayer.BelowCharacters).When(BRIGADE_SLEEPS, () =>
        {
            Aunt("We are the Ririmisu. Five cooks and an aunt.\nWho has put my kitchen to bed?", "リリミスと申します。料理人五人と、おば一人。\nうちの厨房を寝かしつけたのは、どなた？", Cross);
            Duvo("I've got a review for you. It's old.", "批評のお届けです。……古いですけど。");
            Text("Nobody breathes. A dumpling tries to leave.", "誰も息をしない。団子がひとつ、逃げようとした。");
            Aunt("Don't read it! What if it's bad? What if it's GOOD?\nWe'd have to STOP!", "読まないで！ 悪かったら？ 良かったら？\n良かったら、もう終わりじゃないの！", Surprised);
            BossFight(FAMILY);
            Set(COOKS_SLEEP);
            ReadIt();
        }).Looks(Cast.Aunt, Down).On(EventLayer.SameAsCharacters).When(COOKS_SLEEP, ReadIt).When(FIFTH_LETTER_READ, () =>
        {
            Aunt("\"The best evening of my life.\" He came alone, you know.\nWe gave him the table by the window.", "「人生で最高の夜」ですって。……あの方、\nおひとりでね。窓際の席にお通ししたのよ。", Glad);
            Text("It was worth the wait.", "「待ったかいがあった」");
        });
        foreach (var (cook, x, y) in new[] { (Cast.Cook, 11, 9), (Cast.Miri, 15, 9), (Cast.Misu, 10, 10), (Cast.Sumi, 16, 10), (Cast.Rimi, 14, 9) })
            Person(cook, x, y, Down).IsNotSeen().On(EventLayer.BelowCharacters).When(BRIGADE_SLEEPS, () => Text("(He is holding a ladle with both hands.)", "（おたまを、両手で握りしめている）")).Looks(Cast.Cook, Down).On(EventLayer.SameAsCharacters);
    }

    private void ReadIt()
    {
        Aunt("…All right. Read it. Slowly. No. Quickly.", "……わかりました。読んで。ゆっくり。\nいえ、早く。");
        Sound("letter opened");
        Call(Shared.INTO_A_LETTER);
        Go(289, 2, 9, Right);
    }
}

internal sealed partial class Kitchens
{
    private const int BRIGADE = 284, DISHES = 5, DISH = 356, SECONDS = 180;

    private static Switch IsServing => Story.Quest(14, 0);
    private static Switch IsServed => Story.Quest(14, 4);

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[12, 13, 14, 15])
            Step(x, 19, () => Go(109, 22, 8, Left));
        Person(Cast.Whip, 13, 12, Down, () =>
        {
            Whip("Who opened that door?! You've let the steam out!\nThat was THURSDAY'S steam!", "誰だ、戸を開けたのは！ 湯気が逃げただろう！\nあれは、とっておきの湯気だぞ！", Cross);
            Whip("Cleave! Skewer! Bash! And I'm Whip.\nWe don't do names. We do verbs.", "切る！ 刺す！ 叩く！ おれは、泡立てる。\nうちは、名前じゃなくて動詞でやってる。");
            Duvo("Deliver.", "届ける。");
            Whip("…That's a good one. GET HER!", "……いい動詞だ。かかれ！", Glad);
            BossFight(BRIGADE);
            Set(BRIGADE_SLEEPS);
            Text("They sleep in the order of service. In the dining room,\nsomebody rings a very small bell.", "コースの順に眠っている。食堂で、\nとても小さなベルが鳴った。");
        }).When(BRIGADE_SLEEPS, () => Whip("Zzz… soft peaks… zzz…", "ぐう……ツノが立つまで……ぐう……")).When(FIFTH_LETTER_READ, FiveDishes);
        foreach (var (troll, x, y, verb, japanese) in
            new[] { (Cast.Cleave, 6, 12, "cleave", "切"), (Cast.Skewer, 20, 12, "skewer", "刺"), (Cast.Bash, 6, 16, "bash", "叩") })
            Person(troll, x, y, Down, () => Text($"(He cooks with one verb. It's \"{verb}\".)", $"（この人の動詞は、ひとつ。「{japanese}」だ）")).When(BRIGADE_SLEEPS, () => Text("Zzz…", "ぐう……"));
        TheDishes();
        Sign(4, 6, "An oven. It has been hot for a hundred years.\nIt would like to talk about something else.", "百年熱いかまど。\nそろそろ、別の話がしたいらしい。");
        Sign(14, 6, "Salt. More salt. \"Aunt's salt. Hands off.\"", "塩。もっと塩。「おばの塩。触るな」");
        Chest(25, 7, Own(9), 1198);
    }

    /// <summary>Three minutes, five dishes. The dumplings have other plans.</summary>
    private void FiveDishes() => If(IsServed, () => Whip("Service! I love that word. It's a noun. I don't care!", "「給仕」！ いい言葉だ。名詞だけどな。\n構うもんか！", Glad), () => If(!IsServing, () => Ask(Cast.Whip, "Five dishes! For the hall! Three minutes!\nThe dumplings run. Can you?", "広間に五皿、三分以内！\n団子は走る。おまえは？",
        ("Ready.", "いつでも。", () =>
        {
            Quest(14);
            Set(IsServing);
            Set(Count, 0);
            StartClock(SECONDS);
            Music("Hare Express");
        }),
        ("After the soup.", "スープのあとで。", null)), () => If(Count >= DISHES, () =>
    {
        StopClock();
        Take(DISH, DISHES);
        Sound("shop bell");
        Whip("Five! Hot! And one of them is holding your hand!", "五皿！ 熱々！ ひとつは、おまえと\n手をつないでる！", Surprised);
        Give(1203);
        Give(1245);
        Set(IsServed);
        QuestDone(14);
        Music("Table Of Six");
    }, () => Whip("Run! They're getting COLD!", "走れ！ 冷めるぞ！", Cross))));

    private void TheDishes()
    {
        foreach (var (x, y, number, english, japanese) in new[] { (3, 10, 1, "Soup.", "スープ"), (24, 14, 2, "Fish, looking surprised.", "魚。驚いた顔をしている"), (4, 17, 3, "Roast.", "あぶり肉"), (22, 17, 4, "Cheese. It sings a little.", "チーズ。少し歌う") })
            Dish(x, y, number, english, japanese, runs: false);
        Dish(14, 16, 5, "Got it! It squeaks, and gives up.", "つかまえた！ きゅっと鳴いて、観念した", runs: true);
        Add("Clock", 0, 0).When(IsServing, () =>
        {
            Wait(SECONDS);
            If(!IsServed, () =>
            {
                StopClock();
                Set(IsServing, on: false);
                for (var dish = 1; dish <= DISHES; dish++)
                    Set(Own(dish), on: false);
                Take(DISH, DISHES);
                Whip("Cold! All of it! AGAIN!", "冷めた！ 全部だ！ やり直し！", Cross);
                Music("Table Of Six");
            });
        }).IsNotSeen().GoesOn().When(IsServed).Starts(Trigger.None, EventLayer.BelowCharacters);
    }

    private void Dish(int x, int y, int number, string english, string japanese, bool runs)
    {
        var dish = Add("Dish", x, y).When(null).IsNotSeen().On(EventLayer.BelowCharacters).When(IsServing, () =>
        {
            Sound("Item1");
            Text(english, japanese + "。");
            Give(DISH);
            Set(Own(number));
            Add(Count, 1);
        }).Shows(runs ? "dumpling" : "dish").On(EventLayer.SameAsCharacters);
        if (runs)
            dish.Moves(MoveType.AwayFromPlayer, 4, 7);
        dish.When(Own(number)).IsNotSeen().On(EventLayer.BelowCharacters).Moves(MoveType.Stationary);
    }
}

internal sealed partial class DrownedSortingHall
{
    private const int OCTAVIA = 282, PARCELS = 4;

    private static Switch OctaviaSleeps => Story.Quest(24, 1);
    private static Switch IsSorting => Story.Quest(24, 0);
    private static Switch IsSorted => Story.Quest(24, 4);

    protected override void Play()
    {
        Spot(18, 26, () =>
        {
            Go(107, 29, 13, Down);
            Do("/checkwaterafterladder");
        }).IsWalkedInto();
        Sorter();
        Foe(Cast.Creature("Ink Eel"), 16, 17, 2110);
        Foe(Cast.Creature("Harbour Witchlight"), 21, 13, 2111);
        Foe(Cast.Creature("Harbour Witchlight"), 8, 14, 2111);
        Foe(Cast.Creature("Ink Eel"), 29, 20, 2112);
        Chest(3, 14, Own(5), 1196);
        Chest(33, 20, Own(6), 1260);
        Chest(33, 8, Own(7), 1269, 2);
        Node(16, "11,18 24,10");
        Sign(15, 14, "Sorted: by colour. By weight. By how sad they are.", "仕分け済み。色別。重さ別。悲しさ別。");
        Spot(3, 8, () =>
        {
            Text("\"P: Postcards. Wet.\"", "「え：絵はがき。濡れている」");
            If(!Own(8), () =>
            {
                Give(POSTCARD);
                Set(Own(8));
            });
        });
    }

    /// <summary>There is a place for everything. It took her a long time to find the one for a small parcel from Ambren.</summary>
    private void Sorter() => Person(Cast.Octavia, 18, 12, Down, () =>
    {
        Octavia("Mind the tide. Wipe your feet. All of them.\nYou've only two? How do you SORT?", "潮に注意。足を拭いて。全部。\n……二本だけ？ それで、どうやって仕分けるの。", Surprised);
        Octavia("Archer, warrior, mage, bard. Four callings,\nfour pigeonholes. In you go.", "射手、戦士、魔術師、詩人。職業が四つ、\n棚も四つ。さあ、入って。");
        Duvo("We're not post.", "わたしたち、郵便物じゃないです。");
        Octavia("Everyone's post. Some are only badly addressed.", "誰でも郵便よ。宛名が、まずいだけ。", Cross);
        BossFight(OCTAVIA);
        Set(OctaviaSleeps);
        Text("She sleeps with all eight arms crossed,\nin alphabetical order.", "八本の腕を組んで眠っている。\n五十音順に。");
    }).When(OctaviaSleeps, () => If(!IsSorting, () =>
    {
        Octavia("I've slept. I've never slept. I dreamed of a shelf.\nWill you help me? Sixteen parcels. Four colours.", "眠ったわ。初めて。棚の夢を見たの。\n手伝ってくれる？ 荷物が十六、色は四つ。", Glad);
        Quest(24);
        Set(IsSorting);
        Set(Count, 0);
        Sort();
    }, Sort)).When(IsSorted, () => Octavia("Yours is the one with the dry corner.\nI dust it.", "あなたの棚は、隅が乾いている、あれ。\nほこりも払ってるわ。", Glad));

    private void Sort()
    {
        (string English, string Japanese, string Sign, int Hole)[] parcels =
        [
            ("A red one. It ticks.", "赤い包み。かちかち鳴る。", "◆", 0), ("A blue one. It has been crying.", "青い包み。泣いていたらしい。", "●", 1),
            ("A green one. Something grows out of it.", "緑の包み。何か生えている。", "▲", 2), ("A yellow one. It's warm.", "黄色の包み。温かい。", "■", 3),
        ];
        (string English, string Japanese)[] holes = [("Red ◆", "赤 ◆"), ("Blue ●", "青 ●"), ("Green ▲", "緑 ▲"), ("Yellow ■", "黄 ■")];
        for (var i = 0; i < parcels.Length; i++)
        {
            var parcel = parcels[i];
            If(Count.Is(i), () => Ask(null, $"{parcel.English} Its label says {parcel.Sign}.", $"{parcel.Japanese}札に「{parcel.Sign}」。", [.. holes.Select((hole, place) => (hole.English, hole.Japanese, (Action?)(() =>
            {
                if (place == parcel.Hole)
                {
                    Sound("parcel lands");
                    Add(Count, 1);
                    Octavia("Yes. And its three sisters. …Next.", "正解。その姉妹三つも。……次。");
                }
                else
                {
                    Sound("menu_no");
                    Octavia("It looks unhappy in there. Again.", "そこじゃ、居心地が悪そう。もう一度。", Cross);
                }
            })))]));
        }
        If(Count >= PARCELS, () =>
        {
            Octavia("And this one came up with the tide. It's only a label.\n\"Ambren. One child. Insured for two coins.\"", "それと、これは潮で流れてきたの。札だけ。\n「アンブレン行き。子ども一名。保険二コイン」");
            Wait(1.2);
            Duvo("That's me.", "……わたしだ。", Surprised);
            Octavia("I know. I've kept a hole for it.\nThere is a place for you.", "ええ。棚をひとつ、空けておいたの。\nあなたの場所も、ちゃんとあるわ。", Glad);
            Text("There is a place for you.", "「あなたの場所も、ちゃんとある」");
            Give(1288);
            Set(IsSorted);
            QuestDone(24);
        });
    }
}
