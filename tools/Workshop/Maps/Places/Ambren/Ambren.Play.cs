/*
 * Writes all that happens in the town: ways out, people, the skipper's letter and things to read.
 * Play calls one method for each group, and these add events to tiles, each with a first behaviour
 * and further ones chained on under conditions. The groups share no objects and are tied together
 * by switches and story values. Nash's greeting sets NashSaidHello, which starts the credits;
 * three deliveries lead to his lesson, and LESSON_IS_OVER then clears the west road. CLOCK and the
 * evening steps change what people say after that.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Ambren
{
    /// <summary>
    /// Shown in this order. CREDITS_SEEN counts them, so with two names it runs 0, 1, 2, and 2
    /// means that all have passed. A further name needs no other change.
    /// </summary>
    private static readonly string[] CREDITS = ["intro-art", "intro-other"];

    /// <summary>
    /// Each switch needs a number of its own, or two events would share one state.
    /// </summary>
    private Switch PipIsTaken => Own(0);
    private Switch WellIsEmpty => Own(1);
    private Switch ArrowFlies => Own(2);
    private Switch NashSaidHello => Own(3);
    private Switch LessonHasBegun => Own(4);

    /// <summary>
    /// Each call only adds events, and none hands a value to the next. What one event does to
    /// another goes through switches and story values.
    /// </summary>
    protected override void Play()
    {
        Credits();
        Doors();
        TheOldCarrier();
        Letters();
        Street();
        HarbourFloor();
        ThingsToRead();
    }

    /// <summary>They pass in the corners while one walks. Whoever leaves the town sees the rest when he comes back.</summary>
    private void Credits()
    {
        // Starts once Nash has said hello. If nothing interrupts it, one run shows both names: the
        // first block raises CREDITS_SEEN from 0 to 1, so the second block's test holds right
        // after it.
        Add("Credits", 0, 0).When(NashSaidHello, () =>
        {
            Wait(3);
            for (var page = 0; page < CREDITS.Length; page++)
            {
                // Copies for this turn. A for variable is shared by all lambdas made in the loop,
                // so one that ran later would read its final value, 2.
                var (name, next) = (CREDITS[page], page + 1);
                If(CREDITS_SEEN.Is(page), () =>
                {
                    Do($"/credits {name} 1.5");
                    Wait(6);
                    Do("/credits clear 1.5");
                    Wait(3);
                    // Counted only after the name has been cleared. Whoever leaves in the middle
                    // of it sees that name again from the start, and not the next one.
                    Set(CREDITS_SEEN, next);
                });
            }
        }).IsNotSeen().GoesOn().Gone(CREDITS_SEEN >= CREDITS.Length);
    }

    /// <summary>Or the next names would pass behind the window of a scene.</summary>
    private void EndTheCredits()
    {
        // Clears what is on the screen and sets the count to its end, which is the condition under
        // which the credits event is gone. Scenes that can begin while names still pass call this
        // first.
        Do("/credits clear 0.3");
        Set(CREDITS_SEEN, CREDITS.Length);
    }

    /// <summary>
    /// The first two numbers of a door are its tile here, the last two the tile where one arrives.
    /// </summary>
    private void Doors()
    {
        Door(3, 14, MapIds.TAILOR, 8, 10);
        Door(11, 14, MapIds.INN, 9, 11);
        Door(18, 13, MapIds.BAKERY, 9, 11);
        Door(34, 14, MapIds.POST_HOUSE, 13, 17);
        // The entrance is two tiles wide, and both lead to the same spot. On her knees Duvo only
        // refuses, and stays where she is.
        foreach (var x in (ReadOnlySpan<int>)[41, 42])
            Door(x, 14, MapIds.PARCEL_CELLAR, 4, 6, Down).When(CRAWLING, () => Duvo("On my knees, head first, down a ladder? No.", "四つんばいで、頭から、はしごを？ やめとく。"));
        // Two tiles wide, so 26 and 27. It opens at CLOCK 17, the same condition that removes the
        // two people queueing in front of it, so change both together.
        Exit(26, 0, 2, Up, MapIds.POST_ROAD, 9, 90, since: CLOCK >= 17);
        // This one has no condition of its own. It is barred only by the two people on 0,17 and
        // 0,18, one on each of its tiles.
        Exit(0, 17, 2, Left, MapIds.ORCHARDS, 40, 17);

        // Both roads are barred by people until their chapter has come.
        Person(Cast.Villager(9), 0, 17, Right, "So there I was, on this very road, and I said…\nno, wait. I must start again from the beginning.",
            "で、まさにこの道でだ、おれは言った……\nいや待て。最初から話さないとな。")
            .Gone(LESSON_IS_OVER);
        // Stands on the second tile of the exit, so she must go under the same condition as the
        // talker above her, or the road stays half barred.
        Person(Cast.Villager(16), 0, 18, Up, "Don't interrupt him. He's only at breakfast.", "邪魔しないで。まだ朝ごはんのくだりなの。")
            .Gone(LESSON_IS_OVER);
        // Here x is both the column and the number of the villager, so moving the queue also
        // changes who stands in it.
        foreach (var x in (ReadOnlySpan<int>)[26, 27])
            Person(Cast.Villager(x), x, 1, Down, "We're queueing for the Post Road.\nNobody knows who is first, so nobody goes.",
                "街道に出る列よ。\n誰が先頭か分からなくて、誰も進めないの。")
                .Gone(CLOCK >= 17);
    }

    /// <summary>He waits by the clock until the bag is empty, and then teaches.</summary>
    private void TheOldCarrier()
    {
        // An extra without a part yet. The lesson turns her into Ma, and she is fetched first
        // because Nash's script hands her on.
        var ma = Extra();
        // His behaviours follow the story and overlap: after the lesson DELIVERED is still at
        // least 3, so the later entry has to take over from the lesson. He is gone once she has
        // the satchel, comes back at CLOCK 17, complains about his knee from 18, and leaves for
        // good in the evening.
        var nash = Person(Cast.Nash, 26, 18, Down, () => Nash("Slow is fine. Lost is not.\nThere's still something in that bag.",
            "遅いのはいい。なくすのはだめだ。\nかばんにまだ何かあるぞ。"))
            .When(AmbrenScenes.DELIVERED >= 3, () => TheLesson(ma))
            .When(LESSON_IS_OVER, () =>
            {
                Nash("The Orchards first, by the west road.\nMind the dog. He sits on things.",
                    "まず果樹園だ。西の道だよ。犬に気をつけろ。\n何にでも座るからな。");
                Nash("Some letters are happier in the bag.", "かばんの中のほうが幸せな手紙もある。");
            })
            // He is on the shore now.
            .Gone(HAS_THE_SATCHEL)
            .Comes(CLOCK >= 17, Cast.Nash, Down, () =>
            {
                Nash("It's five.", "五時だ。", Surprised);
                Wait(1);
                Nash("I'd forgotten that there was a five.", "五時というものがあるのを、忘れていたよ。");
            })
            .When(CLOCK >= 18, () => Nash("My knee hurts. It never did.\nDon't hurry on my account, Duvo.",
                "ひざが痛む。初めてだ。\nそう急がなくていいんだぞ、デューヴォ。"))
            .Gone(IS_EVENING);
        // Repeats Nash's tile, so it has to move with him. It ends when the lesson begins and not
        // when it is over, so that nothing beckons during the scene.
        Beckons(26, 18, since: AmbrenScenes.DELIVERED >= 3, until: LessonHasBegun);
        // The tile just below the door of the post house at 34,14. The greeting comes once, and is
        // also dropped if the lesson is already over.
        Step(34, 15, () => GoodMorning(nash)).Gone(NashSaidHello).Gone(LESSON_IS_OVER);
    }

    /// <summary>
    /// Plays when she steps on 34,15. The walks count on Nash standing at 26,18: he goes up to row
    /// 17, eight tiles right to column 34, and up to 34,16, right below her.
    /// </summary>
    private void GoodMorning(Someone nash)
    {
        Emote(nash, Mark.Surprise);
        Walk(nash, "ghost faster up right*8 up");
        // He arrives from below, so she turns to face him.
        Walk(PLAYER, "face-down");
        Duvo("Afternoon, Nash.", "いい午後だね、ナッシュ。", Smiling);
        Nash("It is. Three letters? Read the address twice.\nThen walk.", "ああ、いつもな。三通か。\n宛名は二度読む。それから歩く。");
        Nash("The baker's has a loaf on its sign. The inn has a moon.\nThe boat is down the steps, in the cabbages.",
            "パン屋はパンの看板。宿屋は月の看板。\n舟は石段の下、キャベツの中だ。");
        Nash("When the bag's empty, come and find me by the clock.\nI've something to show you.",
            "かばんが空になったら、時計の下へおいで。\n教えたいことがある。", Glad);
        // The same way back: 34,17, then 26,17, then 26,18. It also undoes "ghost" and "faster"
        // from the way there. If he ended elsewhere, the beckoning at 26,18 would be off.
        Walk(nash, "down left*8 down slower solid");
        // Set last, so that the credits do not start to pass during the talk. It also removes the
        // step that began this scene.
        Set(NashSaidHello);
    }

    /// <summary>
    /// Runs when she speaks to Nash with three letters delivered. LessonHasBegun marks its start,
    /// and LESSON_IS_OVER is set only near the end, after the fight and Ma's news.
    /// </summary>
    private void TheLesson(Someone ma)
    {
        EndTheCredits();
        Set(LessonHasBegun);
        Nash("An empty bag. Good sound, isn't it?", "空のかばんか。いい音だろう。", Glad);
        Nash("\"No rest until it's empty.\" You swore that, too. Everybody does. Nobody listens.",
            "「空になるまで、休まない」。きみも誓ったな。みんな誓う。誰も、聞いちゃいない。");
        Nash("Out there the geese are in a mood.\nShow me how you would say no.", "外のガチョウは機嫌が悪い。\n断り方を見せてごらん。");
        Duvo("To you? With arrows?", "ナッシュに？ 矢で？", Surprised);
        Nash("I'll get over it. I always do.\nOut on the road, though. Windows don't.", "そのうち治るさ。いつもそうだ。\nただし街道でやろう。窓ガラスは治らない。");
        Nash("You won't win, mind. Nobody does.\nI only want to see how you go about it.", "勝てはしないよ。誰も勝てない。\nやり方を見たいだけだ。", Glad);
        // She cannot run from it, and the script does not ask how it ended: the talk goes on with
        // the same lines.
        Fight(TroopIds.NASH_IN_AMBREN, canEscape: false);
        Nash("You look before you shoot.\nThat's most of it.", "狙う前に見る。\n大事なのはそれだけだ。", Glad);

        // She can be heard from every corner of the town.
        Becomes(ma, Cast.MaTully);
        Sound("door");
        // In front of the post house door, looking left towards Nash. She has been given Ma's
        // looks before she is placed.
        Place(ma, 34, 15, Left);
        Sound("post horn");
        Emote(PLAYER, Mark.Surprise);
        Ma("DUVO! The Orchards! Their dog has come home\nwith ink on his paws!",
            "デューヴォ！ 果樹園から！ 犬が、足をインクだらけに\nして帰ってきたって！", Cross);
        Ma("He can't even WRITE! West road! Go and look!", "字も書けないのにだよ！ 西の道！ 見ておいで！", Surprised);
        Sound("door");
        // Gives the extra back after the sound of the door, so Ma seems to have gone inside.
        Dismiss(ma);
        Emote(ME, Mark.Silence);
        Nash("Ink. Well. It'll be nothing.", "インクか。……まあ、何でもないさ。", Surprised);
        Nash("Take the loaf. I never get it home.", "このパンをやろう。\nどうも家まで届けられなくてな。");
        Nash("And this. It's a seal. Press it on whatever you do best, and it holds.", "それと、これもだ。印章という。いちばん得意なことに押すと、しっかり留まる。", Glad);
        // This one value removes both people from the west road and brings Nash to his next lines,
        // which send her to the Orchards.
        Set(LESSON_IS_OVER);
        SaveSoon();
        Give(BREAD);
        HintsFirst();
        Give(GREEN_SEAL);
        QuestDone(1, 1);
    }

    /// <summary>
    /// Odile and the arrow are made before the spots around the boat, because the script of each
    /// spot moves them.
    /// </summary>
    private void Letters()
    {
        // Standing, she only hears the humming. On her knees she goes through, and since the spot
        // is walked into, crawling onto it is enough.
        Spot(9, 14, () => Text("A gap under the inn, knee-high.\nSomebody is humming in it.", "宿屋の下にすきま。高さはひざまで。\n誰かの鼻歌が聞こえる。"))
            .When(CRAWLING, () =>
            {
                // The gap is knee-high, so crawling is locked before she is taken below.
                Do("/lockcrawling");
                Go(MapIds.UNDER_AMBREN, 8, 29, Up);
            }).IsWalkedInto();

        var odile = Person(Cast.Villager(30), 37, 27, Down).Sits().On(EventLayer.AboveCharacters);
        // Waits unseen on 36,30 with nothing to do. Only while ArrowFlies is on does it show the
        // letter, and then above the characters.
        var arrow = Add("Arrow", 36, 30)
            .When(null).IsNotSeen().On(EventLayer.BelowCharacters).When(ArrowFlies).Shows("letter on an arrow").On(EventLayer.AboveCharacters);
        // She hears whoever stands by her boat, on any side.
        foreach (var (x, y) in "36,29 35,29 37,29 34,28 38,28 35,27 36,27 37,27".Split(' ').Select(Places.Parse))
            Hail((int)x, (int)y);

        // Gives one of the eight tiles around the boat its whole conversation. All eight share the
        // same story switches, so a letter delivered from one side counts on every side.
        void Hail(int x, int y) => Spot(x, y, () => Say("Go away! Unless you've got post!", "帰って！ 郵便じゃないなら！"))
            .When(HAS_THE_BAG, () =>
            {
                // She can be met before the lesson, while the names still pass.
                EndTheCredits();
                Duvo("Skipper Odile? Letter for you.", "オディール船長？ お手紙です。");
                Say("About time! Throw it up!\nThe ladder's gone, and good riddance.", "やっとか！ 投げておくれ！\nはしごはもうないよ。せいせいしたね");
                Duvo("I don't throw letters.", "手紙は投げません。");
                // Decided for each tile while the script is written, so seven of the eight scripts
                // contain this move and the one for 36,29 does not. The dark hides the jump to the
                // place from which the shot is staged.
                if ((x, y) != (36, 29))
                {
                    Dark();
                    Place(PLAYER, 36, 30, Up);
                    Light();
                }
                // From 36,30 she steps back to 36,31 and looks up again. That frees the arrow's
                // own tile right in front of her.
                Walk(PLAYER, "down face-up");
                Wait(0.4);
                Sound("bow shot");
                // Must come before the flight, or the arrow would move unseen. Three tiles up take
                // it from 36,30 to 36,27, and then the switch hides it again.
                Set(ArrowFlies);
                Walk(arrow, "ghost faster up*3 solid");
                Sound("arrow hits");
                Set(ArrowFlies, on: false);
                Wait(0.3);
                Sound("hen");
                Emote(odile, Mark.Surprise);
                Say("…Right through the mast.\nSame time tomorrow, then?", "……帆柱のど真ん中。\nじゃ、また明日の同じ時間に？");
                Duvo("It's always the same time.", "いつでも同じ時間ですよ。", Doubtful);
                // Brings all eight spots to their next line, so the letter cannot be handed over
                // twice. The shared scene for a delivery follows.
                Set(ODILE_HAS_HERS);
                Call(AmbrenScenes.ONE_DELIVERED);
            })
            .When(ODILE_HAS_HERS, () => Say("It's from the harbour office.\nThey say the tide is late.", "港の役所からだよ。\n潮が遅れております、だとさ"))
            .AfterEight(() => Say("It's gone dark! Good.\nNow nobody can see that I'm not moving.", "暗くなった！ ありがたいね。\nこれで、動いてないのがばれないよ"))
            .AfterTheStars(WhereWeAre)
            .AfterTheRain(() => Say("Water! At last!\nIt's on the wrong side of the boat.", "水だ！ やっと来た！\n……舟の、内側にね"))
            .AtMidnight(WhereWeAre);

        // Used for the stars and again at midnight. Without the second use her line about the rain
        // would stay when the sky has cleared.
        void WhereWeAre() => Say("Stars! Now I can tell where we are.\n…Ambren. Well, it's good to be sure.",
            "星だ！ これで船の位置が分かる。\n……アンブレン。ま、確かめるのは大事さ");
    }

    private void Street()
    {
        ClockHands(24, 13);

        // Three stages: the clock that stands still, the clock that goes, and the dark in which he
        // cannot see it.
        Person(Cast.Wenzel, 22, 17, Up, () =>
            {
                Wenzel("I wind it. It doesn't go.\nWe respect each other.", "私がねじを巻く。時計は動かない。\nお互い、敬意を払っているんだよ。");
                Wenzel("My father heard it tick, once.", "父は一度だけ、チクと言うのを聞いたそうだ。");
                Wenzel("Four's a good time. There's biscuits.", "四時はいい時間だよ。ビスケットがある。", Glad);
            })
            .When(CLOCK >= 17, () =>
            {
                Wenzel("It went! I was looking straight at it!\nWell. I'd blinked.", "動いた！ この目で見てた！\nまあ、まばたきはした。", Surprised);
                // Writes three tests for an exact hour, so at most one question is asked. With
                // CLOCK at 18 it is "What does one DO at six?"
                foreach (var (hour, english, japanese) in new[] { (17, "five", "五"), (18, "six", "六"), (19, "seven", "七") })
                    If(CLOCK.Is(hour), () => Wenzel($"What does one DO at {english}?", $"{japanese}時には、何をすればいいんだろう？"));
            })
            .AfterEight(() =>
            {
                Wenzel("I can't see the hands any more.\nI have to take its word for it.", "もう針が見えない。\n時計の言うことを信じるしかないね。");
                Wenzel("There's a thing called supper. It's biscuits, but later.", "夕食というものがあるそうだ。\n遅い時間のビスケットだよ。", Glad);
            });

        // Behind the stall
        Person(Cast.Villager(1), 16, 20, Down);
        // The words belong to the stall and not to the seller at 16,20, who has none: one speaks
        // across the counter. Move both together.
        Spot(16, 21, () => Say("Cabbages, fresh from the sea!\nWell. From where it was.",
            "キャベツだよ！ 海の幸だよ！\nまあ、海のあった所のね。"))
            .When(CLOCK >= 17, () => Say("Everything half price after five!\nGran wrote that sign. I never dared to turn it.",
                "五時を過ぎたら半額！\nばあちゃんの札を、初めて裏返したよ。"))
            .AfterEight(() => Say("I've heard that one can close.\nI'm going to try it, in a minute.",
                "店って、閉められるんだってね。\nもうちょっとしたら、やってみる。"));
        // At CLOCK 19 the conditions for 17 and 18 hold as well, so his lines must stay in order
        // from early to late. Each new line belongs after the ones it replaces.
        Person(Cast.BakersBoy, 21, 16, Right, "Dad says when I'm grown up I can stay up late.\nWhat's late?",
            "大きくなったら夜更かししていいって。\n夜ってなに？").Strolls()
            .When(CLOCK >= 17, () => Say("It's FIVE and I'm still UP!", "五時なのに、まだ起きてる！"))
            .When(CLOCK >= 18, () => Say("It's SIX! I'm up PAST five!", "六時だ！ 五時をすぎても、起きてる！"))
            .When(CLOCK >= 19, () => Say("Your Ma came for nine eggs! She asked for you twice.\nShe said not to say.",
                "ねえちゃんの母さん、たまごを九つ買ってったよ！\nねえちゃんのこと二回も聞いてた。内緒だって。"))
            .AfterEight(() => Say("So THIS is late. I'm not a bit… not a bit ti…\nYour Ma's been baking…",
                "これが夜更かしかあ。ぜんぜん……ねむく……\nねえちゃんの母さん、何か焼いてたよ……"));
        // She has nothing for the stars, so hide-and-seek lasts from eight until the rain.
        Person(Cast.Villager(5), 12, 17, Down, "Tag! You're it!\nYou have to chase me till Wednesday!", "タッチ！ あんたが鬼！\n水曜日まで追いかけるんだよ！")
            .Strolls(4, 6)
            .AfterEight(() => Say("We've invented hide-and-seek!\nYou just stand there!", "かくれんぼを発明したの！\n立ってるだけでいいんだよ！"))
            .AfterTheRain(() => Say("The sky is leaking and nobody is telling it off!", "空がもれてるのに、誰も怒らないよ！"))
            .AtMidnight(() => Say("The sky's stopped leaking.\nSomebody must have told it off.", "空、もれるのやめたよ。\n誰かが、ちゃんと怒ったんだね"));
        Person(Cast.Villager(11), 10, 18, Down, "I'm three thousand sleeps old.\nThe inn counts them for me.",
            "ぼく、三千ねむりなんだ。\n宿屋さんが数えてくれてる。").Strolls(3, 4)
            .When(CLOCK >= 17, () => Say("I'm some hours old now, too.\nYou can have both.", "ぼく、何時間かにもなったよ。\n両方でもいいんだって。"))
            .AfterEight(() => Say("I had a sleep and the inn didn't count it.\nI'm secretly older.",
                "宿屋さんに数えられずに、一回寝たの。\nこっそり年上になっちゃった。"));
        // His last line is the one for after eight, and it has to suit the rest of the night too,
        // under stars and in rain.
        Person(Cast.Villager(3), 28, 19, Left, "I'm waiting for the evening coach.", "夕方の馬車を待っておりましてね。")
            .When(CLOCK >= 17, () => Say("It must be nearly evening.\nI should have packed something to eat.",
                "もうじき夕方でしょう。\n弁当を持ってくるんだった。"))
            .AfterEight(() => Say("It came. I was looking at the sky.\nThere's another one tomorrow, they say. Imagine!",
                "来ましたよ。空に見とれて、乗りそこねました。\n明日も来るそうです。明日ですって！"));
        Person(Cast.Villager(8), 4, 21, Up, "A hundred years of washing, and never once\na night to dry in. It dries anyway.",
            "百年洗って、干す夜は一度もなし。\nそれでも乾くのよねえ。")
            .When(CLOCK >= 17, () => Say("The shadow of the washing has moved.\nOnto my clean step. It might have asked.",
                "洗濯物の影が動いたの。\n磨いた石段の上に。ひと言言ってほしいわ。"))
            .AfterEight(() => Say("The washing is DAMP. By itself!\nThey call it dew. I call it cheek.",
                "洗濯物が湿ってるの。勝手に！\n夜露ですって。ずうずうしい。"))
            .AfterTheRain(() => Say("It rained on my washing. On CLEAN washing!\nI will say that it rinses well.",
                "洗濯物に雨が降ったの。洗ってあるのに！\n……すすぎは、ていねいだったわ。"));
        // Has a line for each of the four steps of the evening: dark, stars, rain and midnight.
        // Each answers the one before it, so keep them in this order.
        Person(Cast.Villager(20), 38, 17, Right,
            "They painted that stamp on the roof before my time.\nGreat-gran said it was \"for above\".\nShe also talked to spoons.",
            "あの屋根の切手は、私の生まれる前からある。\nひいばあさんは「上のためだ」と言ってた。\nさじとも話す人だったけどね。")
            .AfterEight(() => Say("It's gone dark above.\nI asked a spoon about it. Just the once.", "「上」が暗くなった。\nさじに聞いてみたよ。一度だけな。"))
            .AfterTheStars(() => Say("So there IS something above.\nI owe the spoons an apology.", "上には、本当に何かあったんだな。\nさじに謝らないと。"))
            .AfterTheRain(() => Say("Above is dripping. The spoons said it would.", "「上」から、しずくが来た。さじの言ったとおりだ。"))
            .AtMidnight(() => Say("Above has stopped. The spoons are taking it badly.", "「上」がやんだ。さじが、しょげてるよ。"));
    }

    private void HarbourFloor()
    {
        // By day he says two things in a row. After eight one line takes the place of both.
        Person(Cast.Villager(24), 21, 30, Down, () =>
        {
            Say("Fishing. Two cabbages so far.", "釣りだよ。今のところキャベツふたつ。");
            Say("You should have seen the one that got away.\nIt rolled.", "逃がしたやつは大きかった。\n転がっていったよ。");
        }).AfterEight(() => Say("They bite better at night. Four already.", "夜はよく釣れる。もう四玉だ。"));
        Person(Cast.Villager(14), 30, 25, Down, "I farm the sea. My father sailed it.\nHe was sick on the first day, so it all worked out.",
            "海を耕してるんだ。親父は船乗りでね。\n初日に酔ったそうだから、これでよかったのさ。").Strolls(2, 2)
            .AfterEight(() => Say("In the dark it sounds like the sea.\nIt's only leaves. I feel a bit sick.",
                "暗いと、海みたいな音がするんだ。\n葉っぱなのに。ちょっと酔ってきた。"));

        // Only reaching under the hens sets PipIsTaken, and from then on the nest just answers, so
        // the pip is given once. Leaving them in peace does nothing, and she may ask again.
        Spot(9, 29, () =>
        {
            Sound("hen");
            Text("The hens of the \"Unsinkable\" sit close together.\nSomething under them shines.",
                "「不沈号」のニワトリたちが身を寄せている。\n下で何かが光った。");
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

        // The compass is needed to see the stamp, and taking it sets WellIsEmpty. That entry comes
        // last because the compass condition can still hold afterwards, and the stamp would be
        // given again.
        Spot(31, 18, () => Text("The well is deep and tells you your own name,\na little later than you said it.",
            "深い井戸だ。自分の名を呼ぶと、\n少し遅れて返ってくる。"))
            .When(COMPASS, () =>
            {
                Text("Far down, a corner of brown paper sparkles.", "ずっと底で、茶色い包み紙の角がきらめいた。");
                Give(DAY_STAMP);
                Set(WellIsEmpty);
            })
            .When(WellIsEmpty, () => Text("Nothing more. The bucket looks proud.", "もう何もない。桶は得意げだ。"));
    }

    /// <summary>
    /// Nobody speaks here, so later wordings use Text and not Say. A sign without a condition reads
    /// the same all through the story.
    /// </summary>
    private void ThingsToRead()
    {
        Sign(30, 20, "LOST: one sea. Last seen Tuesday.\nFinder please return to the Harbour Office.",
            "迷子の海を探しています。最後に見たのは火曜日。\n見つけた方は港の役所まで。");
        Sign(2, 16, "West: the Orchards.\nPlease do not ask them about the trees.", "西：果樹園。\n木の話はしないでください。");
        // Changes at CLOCK 17, together with the opening of the north road and the end of the
        // queue.
        Sign(25, 10, "North: Post Road.\nSomebody has added: \"eventually\".", "北：街道。\n誰かが「そのうち」と書き足している。")
            .When(CLOCK >= 17, () => Text("North: Post Road.\nSomebody has crossed out \"eventually\".", "北：街道。\n誰かが「そのうち」を線で消している。"));
        // Follows the clock itself: it reads four until CLOCK reaches 17, and from then on it
        // ticks.
        Sign(24, 16, "The clock says four.\nIt says so very firmly.", "時計は四時だと言っている。\nじつにきっぱりと。")
            .When(CLOCK >= 17, () => Text("It ticks. People stop, listen,\nand lower their voices.",
                "動いている。みんな立ち止まり、耳をすまし、\n声をひそめる。"));
        // Changes after eight and not with the hour of the clock, since it promises to open at
        // dark.
        Sign(42, 22, "LIGHTHOUSE. Opens at dark.", "灯台。暗くなったら開けます。")
            .AfterEight(() => Text("LIGHTHOUSE. Open! Under it, smaller:\n\"Does anybody know how?\"",
                "灯台。開けました！ その下に小さく、\n「どなたか、使い方をご存じですか」"));
        Sign(20, 14, "You post nothing. You just like the sound\nof the flap.", "何も出さない。ふたの音が好きなだけ。");
        Sign(36, 15, "Emptied daily at four o'clock.\nIt's a very full job.", "集配：毎日四時。\nつまり、休みなしだ。");
        Sign(38, 21, "An anchor. The town is going nowhere.", "いかり。町はどこへも行かない。");
        Sign(34, 21, "It used to lift cargo.\nOn feast days it still lifts the mayor.", "昔は積み荷を上げていた。\n今も祭りの日には町長を上げる。");
        Pillar(4, 5, 1);
    }
}
