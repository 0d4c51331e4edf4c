/*
 * Brings the last guests in to breakfast. Aldric, Mira, Corin, the Hallows, and Nash with Ilse
 * each have a scene that adds one to Count, and when Count reaches PARTIES Sella is ready to post
 * her letter. ShePostsIt sets IsPosted, which makes the letterbox answer with SheOpensIt, and that
 * scene ends by going to the breakfast map. A scene that forgot to count would keep the letter
 * from ever being posted.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Ending;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

// Those whom Duvo fetches to table, and the one who was not on the list.
internal sealed partial class Wednesday
{
    /// <summary>
    /// Aldric isn't set up through Waits like the other two, because he starts as a prop lying down
    /// and only becomes a person during his talk.
    /// </summary>
    private void TheThree()
    {
        var mark = Beckons(7, 16, IsUp, AldricIsIn);
        Prop("Aldric off duty", 7, 16, () =>
        {
            Dismiss(mark);
            Speak(ALDRIC_AT_EASE, "I am lying down. Nobody is attacking. I have been at it for an hour.", "横になっております。敵襲はありません。かれこれ一時間になります。", EyesShut);
            Duvo("Where's your gate?", "門は？");
            Speak(ALDRIC_AT_EASE, "At my sister's. Open, on purpose. People keep going through, and nothing happens.",
                "妹の家です。わざと、開けてあります。人が次々に通りますが、何も起きません。", Smiling);
            Duvo("Breakfast. It's not an order.", "朝ごはんだよ。命令じゃないけど。", Smiling);
            Speak(ALDRIC_AT_EASE, "Then I shall come because I want to. How very odd.", "では、行きたいので参ります。妙なものですね。", Laughing);
            // Swaps the prop for the standing Aldric. The short wait lets the change show before
            // he walks off.
            Set(AldricIsUp);
            Wait(0.4);
            // Each route handed to GoesIn has to end on 16,12. From 7,16, four up and nine right
            // gives just that.
            GoesIn(ME, "up*4 right*9", AldricIsIn);
        }).Called("Aldric").Comes(AldricIsUp, ALDRIC_AT_EASE, Down).Gone(AldricIsIn);

        Waits(MIRA_AT_EASE, 26, 17, Right, MiraIsIn, () =>
        {
            Speak(MIRA_AT_EASE, "It didn't rain, and everything is wet. And there's a cloud that I have never seen before.",
                "雨は降っていないのに、全部濡れている。それに、見たことのない雲がある。", Surprised);
            Duvo("What's the forecast?", "今日の予報は？");
            Speak(MIRA_AT_EASE, "I said fair. I may be wrong. By noon I may be completely wrong.", "晴れと出した。外れるかもしれない。昼には、大外れかもしれない。", Calm);
            Speak(MIRA_AT_EASE, "I can hardly wait.", "楽しみでしかたない。", Laughing);
            // From 26,17 this goes by 25,17, 25,13 and 16,13 to 16,12. A new starting tile needs a
            // new route.
            GoesIn(ME, "left up*4 left*9 up", MiraIsIn);
        }).Called("Mira");

        Waits(CORIN_AT_EASE, 12, 25, Down, CorinIsIn, () =>
        {
            Speak(CORIN_AT_EASE, "So this is the day after. I was so afraid of it, and it has ducks.", "これが「次の日」か。あんなに怖かったのに、カモがいる。", Dreaming);
            Duvo("How is it?", "どんな感じ？", Sad);
            Speak(CORIN_AT_EASE, "He died. Yesterday I couldn't have said that. There wasn't a yesterday to put it in.",
                "あの人は、死んだんだ。昨日までは言えなかった。しまっておく「昨日」が、なかったから。", Sad);
            Wait(1);
            Speak(CORIN_AT_EASE, "And I have three weddings booked for this evening. THIS evening! I must eat.", "それでね、今夜は婚礼が三件。今夜だよ！ 食べておかなくちゃ。", Smiling);
            GoesIn(ME, "right*4 up*8 left up*5 right", CorinIsIn);
        }).Called("Corin");
    }

    /// <summary>
    /// Puts a mark over someone from IsUp on, and takes it away as soon as the talk begins. The
    /// talk itself must set isIn, usually through GoesIn, or the person would stay outside. The
    /// event is returned so that a caller can name it.
    /// </summary>
    private Someone Waits(Figure who, int x, int y, Direction facing, Switch isIn, Action talk)
    {
        var mark = Beckons(x, y, IsUp, isIn);
        return Person(who, x, y, facing, () =>
        {
            Dismiss(mark);
            talk();
        }).Gone(isIn);
    }

    /// <param name="route">To the tile before the step of the hall.</param>
    private void GoesIn(int who, string route, Switch isIn)
    {
        // Adds the last step up into the hall to the route. "ghost" lets the walker pass whatever
        // is in the way, the player included, so nobody gets stuck in the scene.
        Walk(who, $"ghost faster {route} up");
        Sound("door", 50);
        // Comes after the walk, because this switch removes the walker from the map. Counting and
        // saving follow, so a save holds both or neither.
        Set(isIn);
        Add(Count, 1);
        SaveSoon();
    }

    /// <summary>
    /// Three people but one party. Only Lady Hallow has the scene, and Count goes up once for all
    /// of them.
    /// </summary>
    private void TheHallows()
    {
        Someone[] household =
        [
            Person(Cast.LordHallow, 28, 13, Right, "It is behind those hills. I can feel it looking for me.", "あの丘の向こうにおる。わしを探しておるのが分かる。").Gone(HallowsAreIn),
            Person(Cast.Crisp, 28, 15, Up, () => Crisp("I have brought a dustpan. One does not hope, miss, but one has left it in the boat.",
                "ちりとりを持参しました。期待などいたしません。ただ、舟に置いて参りました。")).Gone(HallowsAreIn),
        ];
        Waits(Cast.LadyHallow, 29, 14, Right, HallowsAreIn, () =>
        {
            Lady("In a moment, my dear. We wished never to see tomorrow, and it is about to come over that hill.",
                "少々お待ちを。明日など見たくないと願ったわたくしどもに、それが丘を越えて参りますの。");
            Duvo("You could wait indoors. What if it hurts?", "中で待ってもいいんですよ。痛かったら？", Doubtful);
            Lady("Then it will be something new. Stand by us, would you?", "それなら、新しい経験でございます。そばにいてくださる？");
            Sunrise();
            // The two are sent off without waiting, so they set out together with her. Her own
            // walk is longer, and HallowsAreIn removes all three when it ends.
            foreach (var one in household)
                Send(one, "ghost faster left*6");
            GoesIn(ME, "left*8 up*2 left*5", HallowsAreIn);
        });
    }

    /// <summary>
    /// Called from Lady Hallow's talk, before anyone moves. The wait is as long as the fade, so
    /// that the parasol comes down in silence and the new music starts with the warmth.
    /// </summary>
    private void Sunrise() => CloseUp("Parasols", () =>
    {
        FadeMusic(2);
        Wait(2);
        Lady("You may put it down, Crisp.", "日傘を閉じて結構よ、クリスプ。");
        Crisp("Madam…", "奥さま……", Surprised);
        Lady("Down, Crisp.", "お閉じなさい、クリスプ。");
        Sound("wings", 60);
        Sound("light", 70);
        See("Warm", 3);
        Music("Wednesday", 3000);
        Wait(3);
        Lady("Oh. It's WARM. Nobody said that it was warm.", "まあ。暖かい。暖かいなんて、どなたも教えてくださらなかった。", Surprised);
        Duvo("You've got a wrinkle. Just there, by the eye.", "あ、しわができてますよ。ほら、目のところに。", Smiling);
        See("Wrinkle");
        Lady("Have I? Already? Crisp, I am getting OLD!", "本当に？ もう？ クリスプ、わたくし、年を取っておりますわ！", Glad);
        Crisp("It is very becoming, madam. Excuse me. It is the light.", "よくお似合いです、奥さま。失礼。光が、目に。", Glad);
    });

    /// <summary>
    /// The couple stay on their bench and never go through GoesIn, so their scene has to count and
    /// save for itself.
    /// </summary>
    private void NashAndIlse()
    {
        Beckons(22, 18, IsUp, NashKnows);
        Someone nash = Person(Cast.NashOld, 22, 18).Sits(), ilse = Person(Cast.Ilse, 23, 18).Sits();
        // Whichever of the two is spoken to first plays the shared scene. After that, each only
        // gives a line of their own.
        nash.When(IsUp, () => Fetch(() => OldNash("Four.", "あと四分。", Glad)));
        ilse.When(IsUp, () => Fetch(() => Speak(Cast.Ilse, "He's counting, dear. Don't put him off.", "数えてるの。邪魔しないであげて。", Glad)));
        Prop("joined hands", 22, 18).Starts(Trigger.None, EventLayer.AboveCharacters);

        // NashKnows lets the long scene run once; later talks go straight to the given line. This
        // also keeps Count from rising twice for one couple.
        void Fetch(Action afterwards) => Once(NashKnows, () =>
        {
            Duvo("It's nearly eight.", "もうすぐ八時だよ。");
            OldNash("Is it? It does go quickly, when it goes.", "もうかい。動きだすと、速いものだな。", Glad);
            Speak(Cast.Ilse, "We've had a whole night and a whole sunrise. And a quarrel, at about three. A small one. We finished it.",
                "夜をまるごと、日の出をまるごと。三時ごろには、けんかもしたのよ。小さいのを。最後まで。", Glad);
            // Both are sent without waiting, so they fade together, and the pause after it leaves
            // time to see it.
            foreach (var one in (ReadOnlySpan<int>)[nash, ilse])
                Send(one, "fade wait fade wait fade");
            Wait(1.5);
            Duvo("Nash, your hands. I can see the bench through them.", "ナッシュ、その手。向こうのベンチが透けてる。", Surprised);
            OldNash("A hundred years, Duvo. They were only being kept for us at the office. We've been asked to collect.",
                "百年だからね。局留めになっていただけだ。そろそろ、受け取りに来いとさ。");
            Speak(Cast.Ilse, "After breakfast. I didn't bake for nothing.", "朝ごはんのあとでね。せっかく焼いたんだから。", Calm);
            OldNash("You go ahead. We'll be five minutes.", "先に行っておくれ。あと五分で行く。");
            Wait(1);
            OldNash("Really five.", "本当に、五分だ。", Glad);
            Add(Count, 1);
            SaveSoon();
        }, afterwards);
    }

    /// <summary>
    /// Sella has three stages: she puts the others first, then posts the letter, then waits for the
    /// collection. Count stays at PARTIES after posting, so IsPosted must come last to win. Ma is
    /// passed in because she signs for the letter.
    /// </summary>
    private void SellasLetter(Someone ma)
    {
        // Created away from the scene, and brought in by ShePostsIt when it is wanted.
        var envelope = Prop("stamped letter", 0, Companions.WINGS).On(EventLayer.AboveCharacters);
        var mark = Beckons(21, 11, Count >= PARTIES, IsPosted);
        var sella = Person(Cast.Sella, 21, 11, Left, () => Sella("I'm only standing here. It's a good letterbox. Do see to the others first.",
                "立っているだけです。いいポストですね。どうぞ、ほかの方を先に。"))
            .When(Count >= PARTIES, () => ShePostsIt(envelope, mark))
            .When(IsPosted, () => Sella("I believe there's a collection about now.", "そろそろ、集荷の時間かと思います。"));
        // Only a notice until the letter is in; after that the same spot opens it.
        Spot(20, 11, () => Text("\"Next collection: Wednesday, a quarter to eight.\"", "「次の集荷：水曜日、八時十五分前」"))
            .When(IsPosted, () => SheOpensIt(sella, ma)).Called("Letterbox");
        Beckons(20, 11, IsPosted, IsOpened);
    }

    private void ShePostsIt(Someone envelope, Someone mark)
    {
        Dismiss(mark);
        Duvo("One stamp?", "切手を一枚？", Smiling);
        Sella("No, thank you. I think I have enough.", "いいえ。もう、足りると思います。");
        // Just above Sella at 21,11. The slow walk to the left then takes it to 20,10, over the
        // letterbox.
        Place(envelope, 21, 10, Down);
        Sound("paper folds");
        CloseUp("Stamps", () =>
        {
            Duvo("That's… all of them. There's no envelope left.", "それ……全部？ 封筒が見えないよ。", Surprised);
            Sella("It's rather overdue. And somebody wrote to me last night. To all of us, it said.", "ずいぶん遅れましたから。それに、ゆうべ返事が来たんです。みなさんへ、って。");
        });
        Walk(ME, "face-left wait wait face-down wait wait face-left");
        Walk(envelope, "ghost slower left");
        Wait(1.5);
        Sound("letterbox");
        Dismiss(envelope);
        Wait(1);
        Sella("Oh. It's gone in.", "あ。入ってしまった。", Surprised);
        // Set only when the envelope is gone. It changes Sella's line, and moves the mark on to
        // the letterbox.
        Set(IsPosted);
        SaveSoon();
    }

    private void SheOpensIt(Someone sella, Someone ma)
    {
        // Set first, which takes the mark off the letterbox before the scene begins.
        Set(IsOpened);
        FadeMusic(2);
        Sound("key turns");
        // Ma has to be at the letterbox before the close-up, since she answers in it and calls
        // them both in afterwards.
        Walk(ma, "ghost faster down right*3 slower");
        CloseUp("Address", () =>
        {
            Text("\"To the parcel. The Post House, Ambren.\"", "「アンブレン郵便局　小包さま」");
            Text("Where the sender should be, there is a name. The ink is wet.", "差出人の欄に、名前がある。インクは、まだ乾いていない。");
            Duvo("I don't open them. That's the whole…", "開けないよ。それが……", Frightened);
            Ma("Sign here.", "ここにサイン。");
            Sound("pen writes");
            Wait(1.2);
            Sound("letter opened");
            See("Pages");
            Music("Ma's Theme Part 1", 3000);
            Wait(2.5);
            Sound("page turn", 60);
            Wait(2.5);
            Sound("page turn", 60);
            See("Good Box", 1.5);
            Duvo("…It was a very good box.", "……とても、いい箱だったよ。", Crying);
            Walk(sella, "face-player");
            Sella("Was it?", "そう？", Surprised);
            Duvo("I slept in it until I was four. There's a chair next to mine, at breakfast.", "四つまで、あれで寝てた。朝ごはん、わたしのとなりの席が空いてるけど。", Smiling);
            See("One Chair", 1.5);
            Sella("One chair, please.", "椅子を一脚、ください。", Glad);
            Wait(1);
        });
        Sound("clock strikes");
        Wait(2);
        Ma("That's eight. In, the pair of you.", "八時だよ。ふたりとも、お入り。", Glad);
        // Leaves this map for good: she arrives on 11,12, one tile above the steps where Breakfast
        // turns her back.
        Go(MapIds.BREAKFAST, 11, 12, Up);
    }
}
