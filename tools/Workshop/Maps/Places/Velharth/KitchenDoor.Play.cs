/*
 * Plays the end of Nash's round, from the garden gate to his own kitchen. Story switches carry it
 * forward: the fight at the gate sets NASH_GAVE_WAY, helping him up sets NASH_IS_AT_THE_DOOR,
 * signing leads away into the letter, and LAST_LETTER_READ brings on the scene that ends with
 * NASH_IS_HOME. The kitchen map then sets ILSE_IS_AWAKE, which starts the farewell here, and that
 * sets GateIsLeft. Figures come and go by these switches, so each is set only when the step before
 * it has been played.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class KitchenDoor
{
    /// <summary>
    /// DOORLIGHT is the number under which the light's picture is shown and moved. SOFTLY is the
    /// strength of the rain, shared by its start and its fading.
    /// </summary>
    private const int DOORLIGHT = 20, SOFTLY = 50;

    public static readonly Switch IS_FOUND = OfMap(MapIds.KITCHEN_DOOR, 0);

    private Switch HeHasSaidWhy => Own(1);
    private Switch GateIsLeft => Own(2);
    private Switch HeIsHelpedUp => Own(3);

    /// <summary>The night is painted here, so that the window's light can stay warm.</summary>
    protected override void LightTheSky()
    {
        // Takes no time and isn't waited for, so the night is there from the start and doesn't
        // creep in.
        Tint(86, 84, 100, 100, 0, wait: false);
        // Midnight adds an hour to CLOCK. If it stood at 23, a later visit finds 24 and starts no
        // rain.
        If(CLOCK < 24, () => Rain(0, SOFTLY));
    }

    protected override void Play()
    {
        Person(Cast.Ferrywoman, 4, 13, Up, () =>
        {
            Say("Back to the square, then.", "広場へ戻るよ。");
            If(GateIsLeft, () => Say("For Head Office, take the pillar by the Archive to the Orchards. I don't do mud.",
                "本局なら、書庫のそばの柱で果樹園へ。\n泥の上は、漕がないよ。"));
            Go(MapIds.VELHARTH, 40, 19, Left);
        }).Sits();
        // The tile beside the ferrywoman takes her way back to the square without the talk. Both
        // lead to the same place, so change them together.
        Spot(5, 13, () => Go(MapIds.VELHARTH, 40, 19, Left)).IsWalkedInto();
        Opening(IS_FOUND, () =>
        {
            Wait(2);
            Say("Last house, kitchen side. I'll wait.", "いちばん奥の家の、台所側だ。待ってるよ。");
        });
        Door(13, 6, MapIds.ILSES_KITCHEN, 9, 11);
        TheGate();
        TheDoorstep();
        ThoseWhoWait();
        foreach (var x in (ReadOnlySpan<int>)[8, 9, 10, 17, 18])
            Sign(x, 11, "Loaves. The top one is today's.\nThe lowest have become the garden.", "パンの山。いちばん上は今日のぶん。\nいちばん下は、もう庭になっている。");
        Sign(16, 11, "A letterbox, polished every day. From the outside.", "郵便受け。毎日磨かれている。外側だけ。");
    }

    private void TheGate()
    {
        // Grey and turned to the house until he gives way, then old and facing down. Speaking to
        // him in that state also helps him up, so the story can go on from there as well as
        // straight from the fight.
        var nash = Person(Cast.NashGrey, 13, 9, Up).When(NASH_GAVE_WAY, () => HelpHimUp(ME)).Looks(Cast.NashOld, Down).Gone(NASH_IS_AT_THE_DOOR);
        // The mark calls her to him between NASH_GAVE_WAY and HeIsHelpedUp.
        Beckons(13, 9, NASH_GAVE_WAY, HeIsHelpedUp);
        // Examining the gate starts the whole talk and the fight. Once he has given way it is only
        // an open gate, drawn below characters so that they can pass over it.
        Prop("garden gate", 13, 10, () =>
        {
            Walk(Out(Cast.Corin), "right*2 face-up");
            // Told once. If she steps away and tries again, the talk goes straight to the
            // question.
            Once(HeHasSaidWhy, () => WhyHeSatDown(nash));
            Walk(nash, "face-down");
            Grey("Five more minutes.", "あと五分だけ。");
            // Waiting plays its own scene and then goes on to HeLeansOnIt; the refusal has nothing
            // of its own to play and goes there directly. Leave is the way out before the fight.
            Ask(Cast.Duvo, "…", "……",
                ("Wait with him", "一緒に待つ", () => FiveMinutes(nash)), ("\"No, Nash.\"", "「だめだよ、ナッシュ」", null), ("Step away", "いったん離れる", Leave));
            HeLeansOnIt(nash);
        }).When(NASH_GAVE_WAY).Shows("open garden gate").On(EventLayer.BelowCharacters).Called("Gate");
    }

    private void WhyHeSatDown(Someone nash)
    {
        CloseUp("Window", () =>
        {
            Grey("She lit it early. She did that when she thought I'd be late.", "早めにともしたんだな。私が遅くなりそうな日は、いつもそうだった。");
            Grey("I get this far every day. Then I put the bread down, and I think: after the next round.", "毎日、ここまでは来る。パンを置いて、思うんだ。もうひと回りしてからにしよう、と。");
            Duvo("Post for you.", "郵便です。");
            Walk(nash, "face-down");
            See("Gate", 1);
            Grey("We'd had words. About my hours. I broke a cup, and went to work.", "言い合いをしたんだ。帰りが遅いことで。私はカップを割って、仕事に出た。");
            Grey("And there it was, in the afternoon bag. Her writing.", "そうしたら、午後の便に入っていた。あれの字だった。");
            Grey("Nobody writes to a man who'll be home at five, Duvo. Only to say: don't.", "五時に帰る男に、手紙を書く者はいないよ、デューヴォ。「帰るな」と言うときのほかは。");
            Duvo("You don't know that.", "読んでないのに、分からないよ。", Sad);
            Grey("No. That's what I have. As long as it's shut, I'm only late.", "そうだ。それだけが頼りだ。封を切らないうちは、私は遅れているだけでいられる。");
            Corin("I know, my dear. I lived there six years. It never gets warm.", "分かるよ。ぼくも六年、そこに住んでた。いつまでも暖まらない家だよね。", Sad);
        });
    }

    /// <summary>Nobody has ever simply given them to him.</summary>
    private void FiveMinutes(Someone nash)
    {
        const int MINUTES = 5;
        FadeMusic(2);
        Out(Cast.Aldric);
        Out(Cast.Mira);
        Walk(nash, "wait face-up");
        // Five ticks with a wait of 2 after each, so the pause lasts 10 in all.
        for (var minute = 0; minute < MINUTES; minute++)
        {
            Sound("clock ticks", 35);
            Wait(2);
        }
        Aldric("That was five, sir.", "五分たちました。", EyesShut);
        Grey("Yes. They're better with company.", "ああ。人といると、いいものだな。", Glad);
        Walk(nash, "wait*2 face-down");
        Grey("…Five more.", "……あと五分。");
    }

    private void HeLeansOnIt(Someone nash)
    {
        Duvo("Slow is fine. Lost is not. You taught me that.", "遅いのはいい。なくすのはだめ。ナッシュが教えたんだよ。", Determined);
        Grey("Then I'm sorry, carrier. The gate is shut.", "では、すまないな、配達人。門は閉まっている。", Cross);
        Aldric("It is not, sir. I know gates. You are only leaning on it.", "いいえ。門には詳しいのです。あなたが寄りかかっているだけです。", Sad);
        // On only for the length of the fight: the changes clear it again, and it is also named as
        // the switch to be undone.
        Set(FIGHT_AT_THE_GATE);
        BossFight(TroopIds.NASH_AT_THE_DOOR, "Kitchen Door", fallsAsleep: false, undone: [FIGHT_AT_THE_GATE], changes: () =>
        {
            Set(FIGHT_AT_THE_GATE, on: false);
            // The companions stop following just as NASH_GAVE_WAY brings their waiting selves into
            // the garden. Without this each would be seen twice.
            foreach (var companion in Companions.ALL)
                Dismiss(companion.Event);
            Set(NASH_GAVE_WAY);
            // She is with him already, so no mark calls her there.
            Set(HeIsHelpedUp);
        });
        Sound("gate", 40);
        Wait(1);
        HelpHimUp(nash);
    }

    /// <summary>
    /// Takes the number of his event, because he is reached in two ways: ME when she speaks to him,
    /// and his handle when the fight has just ended.
    /// </summary>
    private void HelpHimUp(int nash)
    {
        // Already on when the fight leads here, but not when an event is left to speak to him, and
        // then it is what takes the mark away.
        Set(HeIsHelpedUp);
        Duvo("Up you get, carrier.", "さあ立って、配達人。", Smiling);
        Wait(1);
        Old("…It says kitchen door. This is only the gate.", "……宛先は台所の戸だ。ここはまだ、門だよ。");
        Duvo("I know. I'll walk you.", "知ってる。送っていく。");
        // From 13,9 two steps up to 13,7, where the Nash of TheDoorstep stands.
        // NASH_IS_AT_THE_DOOR is set after the walk, so one figure replaces the other on the same
        // tile.
        Walk(nash, "slower ghost up*2 faster");
        Offstage(() => Aldric("Go on. I shall mind the gate.", "どうぞ。門は、私が見ています。", Smiling));
        Set(NASH_IS_AT_THE_DOOR);
    }

    private void TheDoorstep()
    {
        // Has no place on the map until TheBagIsEmpty puts it over the door.
        var door = Extra().Shows("open kitchen door").On(EventLayer.BelowCharacters);
        var nash = Latecomer(Cast.NashOld, 13, 7, Up, NASH_IS_AT_THE_DOOR, SignHere).Gone(NASH_IS_HOME);
        Scene(LAST_LETTER_READ, () => TheBagIsEmpty(nash, door)).Gone(NASH_IS_HOME);
    }

    private void SignHere()
    {
        // From whichever side she came, they stand face to face on the step.
        If(Condition.Faces(PLAYER, Left), () => Walk(PLAYER, "down left face-up"));
        // The order matters, as the first walk leads into this one. From his right, at 14,7, she
        // goes down and left to 13,8 and faces up; from there, or if she came from below, she goes
        // left and up to 12,7 and faces right. Already at 12,7 and facing him, she needs neither.
        // He then turns left to meet her.
        If(Condition.Faces(PLAYER, Up), () => Walk(PLAYER, "left up face-right"));
        Walk(ME, "face-left");
        CloseUp("Offered", () =>
        {
            Duvo("Nash, kitchen door, Velharth?", "ヴェルハース、台所の戸、ナッシュさま？");
            Old("…That's me.", "……私だ。");
            Duvo("Sign here.", "サインはここ。");
            See("Hand", 1);
            Wait(0.6);
            Duvo("No, that's my hand.", "それ、わたしの手。");
            Old("I know.", "分かっている。");
            Wait(1.5);
            Duvo("…Keep it for a bit.", "……しばらく持ってていいよ。", Smiling);
            Old("My eyes have gone. Would you?", "もう目がきかない。頼めるか。");
            Duvo("I don't open them.", "開けないよ。");
            Old("No. That part is mine.", "そうだな。そこは、私の仕事だ。");
            Wait(1);
        });
        Call(Shared.INTO_A_LETTER);
        // Ends this half on another map. The rest waits for LAST_LETTER_READ, which runs
        // TheBagIsEmpty when she is back.
        Go(MapIds.LETTER_8, 9, 10, Up);
    }

    private void TheBagIsEmpty(Someone nash, Someone door)
    {
        FadeMusic(0.1);
        Walk(nash, "face-left");
        Wait(1);
        CloseUp("Read", () =>
        {
            Old("And on the back?", "裏には？");
            Duvo("Some flour.", "小麦粉が、少し。");
            Wait(2);
            Old("She'd baked.", "焼いてあったのか。");
            Wait(2.5);
            Old("A hundred years. All of Ostrey. And it was that.", "百年も。オストレイのみんなまで。……たった、これだけのことで。");
            Duvo("Yes.", "うん。", Sad);
            Old("What do I do, Duvo?", "どうしたらいい、デューヴォ。");
            Duvo("It says. Look.", "書いてあるよ。ほら。");
            See("Note 3");
            Wait(2.5);
            Sound("paper folds", 60);
            See("Empty");
            Wait(1);
            Duvo("The bag's empty.", "かばん、からっぽ。", Smiling);
        });
        Take(LAST_LETTER);
        Midnight();
        Walk(nash, "wait*3 face-up wait*3");
        Old("Does one knock?", "ノックは、するものかな。");
        Offstage(() => Aldric("Not at one's own, sir.", "ご自宅では、いたしません。", Smiling));
        Sound("door", 60, 80);
        Place(door, 13, 6, Down);
        // Starts at transparency 100, and the move on the next line brings the light in over 2,
        // together with the music.
        ShowPicture(DOORLIGHT, VelharthProps.DOORLIGHT, 160, 132, transparency: 100);
        MovePicture(DOORLIGHT, 160, 132, 2);
        Music("Kitchen Door", 3000);
        Wait(1.5);
        // He fades while stepping up into the doorway at 13,6, and is dismissed only once the walk
        // is over.
        Walk(nash, "slower ghost up fade*7 wait");
        Dismiss(nash);
        Wait(1.5);
        Duvo("…He hasn't signed.", "……サイン、もらってないや。", Doubtful);
        // Set last, for it removes this scene and the Nash on the step, and it is what the kitchen
        // waits for to begin his homecoming.
        Set(NASH_IS_HOME);
    }

    private void Midnight()
    {
        Wait(1.5);
        Sound("clock strikes");
        Flash(31, 28, 20, 0.6);
        Add(CLOCK, 1);
        Wait(3);
        StopRain();
        // The sound is let down from SOFTLY, the strength at which LightTheSky started it, to
        // nothing. Another starting value would make it jump.
        Swell(Ambience.RAIN, SOFTLY, 0, 2);
    }

    /// <summary>The three stay outside. It isn't their kitchen.</summary>
    private void ThoseWhoWait()
    {
        Waits(Cast.Aldric, 12, 11, () => Aldric("Nobody shall pass. Unless they knock.", "誰も通しません。ノックがあれば別ですが。"));
        Waits(Cast.Mira, 14, 11, () => Mira("Go on. I've no forecast for this one.", "行け。これには予報がない。"));
        Waits(Cast.Corin, 15, 12, () => Corin("No song, my dear. Not every moment wants one.", "歌はなしだよ。いらないときも、あるんだ。", Smiling));
        // An unseen tile on the path two below the gate. It speaks when she walks off between
        // NASH_GAVE_WAY and the farewell.
        Add("Not yet", 13, 12).When(NASH_GAVE_WAY, () => Duvo("Not until it's signed for.", "サインをもらうまでは、帰れない。", Determined))
            .IsNotSeen().IsWalkedInto().Gone(GateIsLeft);
        Scene(ILSE_IS_AWAKE, () =>
        {
            Sound("door", 40);
            Wait(1.5);
            // From the doorstep at 13,7, where the kitchen lets her out, three steps bring her to
            // the open gate at 13,10, among the three who wait.
            Walk(PLAYER, "slower down*3 faster");
            Offstage(() =>
            {
                Corin("Well?", "どうだった？");
                Duvo("They're having supper.", "晩ごはん、食べてる。", Crying);
                Mira("It has stopped raining, you know.", "雨なら、もうやんでいるぞ。");
                Duvo("I know.", "知ってる。", Crying);
                Wait(1.5);
                Mira("…Local showers.", "……ところにより雨、だな。", Smiling);
                Wait(1);
                Duvo("Midnight, and still Tuesday. Head Office, then: east from the Low Shore.", "真夜中なのに、まだ火曜日。次は本局だ。干潟から、東。", Determined);
                Mira("The ferry, the pillar to the Orchards, and north from there.", "渡し舟で戻って、柱で果樹園へ。そこから北だ。");
                Aldric("With an empty bag?", "かばんは空ですが？");
                Duvo("Something will turn up. It always needs carrying.", "何か出てくるよ。運ぶものは、なくならないから。", Smiling);
            });
            Dark();
            Set(Story.Pillar(PILLAR_OF_THE_ORCHARDS), 9);
            // Set between Dark and Light, so that the waiting three disappear unseen. It also ends
            // this scene for good and gives the ferrywoman her directions.
            Set(GateIsLeft);
            Light();
            ShowChapter(9);
            Spoils(EnemyIds.NASH_AT_THE_DOOR);
            QuestDone(15, 3);
            Do("/artifact");
            Quest(18);
        }).Gone(GateIsLeft);

        // Each stands facing the house from NASH_GAVE_WAY until GateIsLeft, and talks through
        // Offstage because the three are not following her then.
        void Waits(Figure who, int x, int y, Action talk) => Latecomer(who, x, y, Up, NASH_GAVE_WAY, () => Offstage(talk)).Gone(GateIsLeft);
    }

    private void Grey(string english, string japanese, Face face = Calm) => Speak(Cast.NashGrey, english, japanese, face);

    private void Old(string english, string japanese, Face face = Calm) => Speak(Cast.NashOld, english, japanese, face);
}
