/*
 * Sets up what happens in the halls: the ways out, the opening talk, the foes, the chest, and
 * everyone who can be spoken to. Play runs through the set-up once and calls WindowSeven,
 * TheGoldDoor and TheQueue; the lambdas they hand over hold the scenes themselves. Progress is
 * kept in story switches, which choose what Dot says at her window and when the rope and her
 * beckoning go away. Tile positions repeat those of the painted furniture, so the two must be
 * changed together. Spoken lines come in pairs, English first and Japanese second.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class ArdelHalls
{
    /// <summary>
    /// STAMPED is the quest number shared by the two switches below, by ForAColleague, which opens
    /// the quest, and by Courage, which closes it.
    /// </summary>
    private const int STAMPED = 20, RELIC = 1277, RED_SEAL = 1260;

    private static Switch DotHasAsked => Story.Quest(STAMPED, 0);
    private static Switch HadItAlready => Story.Quest(STAMPED, 4);

    /// <summary>
    /// These switches belong to this map and are told apart by number alone. TheQueue uses Own(1)
    /// for the lost tickets, so a new switch must avoid 0, 1 and 2, or two events would share one
    /// memory.
    /// </summary>
    private Switch ChestAtTheEnd => Own(0);
    private Switch WasHere => Own(2);

    protected override void Play()
    {
        // The three tiles lie just below the doorway, which is painted from 15 to 17. Each keeps
        // its x on the way out, so whoever leaves at 16,27 arrives at 16,14.
        foreach (var x in (ReadOnlySpan<int>)[15, 16, 17])
            Step(x, 27, () => Go(MapIds.ARDEL, x, 14, Down));
        // The painted clock face has marks but no hands, and it hangs at 16,5; these hands belong
        // to it.
        ClockHands(16, 4);
        Opening(WasHere, () =>
        {
            Wait(0.5);
            Say("Anybody not in a queue is loitering!\nLoitering is two coins!", "列にいない者は、うろつきとみなす！\nうろつきは二コイン！");
            Aldric("The bailiff's men, miss. They collect with the blunt end.\nI should keep to the left, among the ropes.",
                "執行官の手の者です。取り立ては、柄のほうで。\n左の、ロープの側を行きましょう。");
        });
        WindowSeven();
        TheGoldDoor();
        TheQueue();

        Person(Cast.Villager(26), 37, 23, Down, () =>
        {
            Say("Regrets, refunded. Sit down, tell me what you\nlearned, and I'll make it unlearned.",
                "後悔、払い戻します。お座りを。\n身につけたことを、なかったことに。");
            Trade(5);
        });
        Foe(TroopIds.ARDEL_PIKE, 22, 14);
        Foes(TroopIds.ARDEL_BLADE, "25,19 21,21");
        Chest(3, 10, ChestAtTheEnd, RED_SEAL);
    }

    /// <summary>
    /// Dot stands at 9,7 behind the counter, and the player talks to the counter tile in front of
    /// her at 9,8. The cases run from the earliest point in the story to the latest, so that a
    /// later one can take over while earlier switches are still on. Put a new case at its place in
    /// the story, not at the end.
    /// </summary>
    private void WindowSeven()
    {
        var dot = Person(Cast.Dot, 9, 7, Down);
        // Dot beckons in two spells. Between hearing that the officer is abolished and Mira's
        // release there is nothing to fetch from her, so she stops.
        Beckons(9, 7, since: SECOND_LETTER_READ, until: HEARD_OF_NO_OFFICER);
        Beckons(9, 7, since: MIRA_IS_FREE, until: FORM_IS_STAMPED);
        // This closes the one tile above the rope that Waiting ends at 13,11. Once the switch is
        // set it is gone, and the window can be reached from the right without the queue.
        Prop("end of the rope", 13, 10).Gone(HEARD_OF_NO_OFFICER);
        Spot(9, 8, () =>
        {
            NoSuchOfficer(dot);
            Duvo("And where's she?", "その人は、どこに？");
            Dot("In the cells. She forecast an evening.\nThe steps are outside, by the left tower.",
                "牢の中です。夕方が来る、と予報したので。\n階段は外、左の塔のわきです。", Cross);
            Dot("I've unhooked the rope. You needn't queue twice.\nDon't tell the others.", "ロープは外しておきました。二度も並ばなくて結構です。\nほかの方には内緒で。", Glad);
            QuestDone(5, 1);
        })
            .When(HEARD_OF_NO_OFFICER, () => Dot("The steps are outside, by the left tower.\nMind the third. It was sold.",
                "牢の入口は外、左の塔のわき。\n三段目に注意。売れました。"))
            .When(MIRA_IS_FREE, () =>
            {
                // Mira can be freed by a player who has never been to the window. The first
                // meeting is then played here, before the form, since FormNine relies on what it
                // explains.
                If(!HEARD_OF_NO_OFFICER, () => NoSuchOfficer(dot));
                FormNine(dot);
            })
            .When(FORM_IS_STAMPED, () => Dot("Hare Express is the blue hut east of the yard.\nTalk fast.", "うさぎ便は、広場の東の青い小屋。\n早口でどうぞ。"))
            .When(TILLY_SLEEPS, () => Dot("You've got the key! It's the gold door,\nto your right. Nobody queues for that one.",
                "鍵、手に入ったんですね！ 金の扉は右手です。\nあそこには、誰も並びません。", Glad))
            .When(THIRD_LETTER_READ, () => Once(DotHasAsked, ForAColleague, () => If(ENCHANTED_SOMETHING, () => Courage(dot), () =>
                Dot("Anything enchanted will do. A hat.\nThere's a bench in the Forecast Tower.",
                    "魔法のかかった物なら、何でも。帽子とか。\n作業台なら、予報塔にあります。"))))
            .When(HadItAlready, () => Dot("I said NO to somebody today!\nThey said \"all right\"!",
                "今日、断ったんです！\nそしたら「分かりました」って！", Glad))
            .When(Posts.HasLeft(Cast.Dot), () => Text("Window seven is shut. A form says why: \"Courage.\"\nShe has stamped it herself.", "七番窓口は、閉まっている。届けの理由欄に「勇気」。\n自分で、判を押してある。"));
    }

    /// <summary>
    /// Played from the first talk or, if that was missed, just before FormNine. The switch is set
    /// in here and not by the callers, so both ways remove the rope and end the first beckoning.
    /// </summary>
    private void NoSuchOfficer(Someone dot)
    {
        Set(HEARD_OF_NO_OFFICER);
        Dot("Window seven, Dot speaking. Next!", "七番窓口、ドットです。次の方！");
        Emote(dot, Mark.Surprise);
        Dot("…Oh. Somebody came.\nNobody's ever got this far.", "……あ。お客さまだ。\nここまで来た方は初めてです。", Surprised);
        Duvo("Letter for the officer who relieves\nthe gate guard.", "門番を交代させる士官あての、\nお手紙です。");
        Dot("Abolished. To save the wages.", "廃止されました。人件費削減で。");
        Aldric("Abolished when?", "いつ、廃止に？", Surprised);
        Dot("Before lunch. There hasn't been another lunch.", "お昼の前です。それ以来、お昼は来ていません。");
        Aldric("And I had begun to wonder what to be afterwards.", "そのあと何になろうかと、考えはじめていたのですが。", Sad);
        Dot("You can appeal. Form nine. It asks when the day\nends, and only the forecaster ever knew.",
            "不服申し立ては九番の書類。「一日の終わり」の欄は、\n予報官しか書けません。");
    }

    /// <summary>
    /// Takes the form from Mira's answer to the stamp. Setting FORM_IS_STAMPED ends Dot's second
    /// beckoning and moves her window on to the directions for Hare Express.
    /// </summary>
    private void FormNine(Someone dot)
    {
        Out(Cast.Mira);
        Emote(dot, Mark.Surprise);
        Dot("Miss Senn! You're out!", "センさん！ 出られたんですね！", Surprised);
        Mira("\"When does the day end?\" Six more strokes.\nWrite: at midnight. Underline it.",
            "「一日の終わり」。鐘があと六回。\n「真夜中」と書いて、線を引いてくれ。");
        Sound("stamp");
        Walk(dot, "jump land");
        Dot("Stamped! I've always wanted to stamp that box.", "押しました！ この欄、ずっと押したかったんです。", Glad);
        Dot("The bailiff has to sign. He's locked in with the money.\nHare Express has the key: the blue hut east of the yard.",
            "執行官の署名が要ります。お金と一緒に閉じこもっていて、\n鍵はうさぎ便に。広場の東の青い小屋です。");
        Set(FORM_IS_STAMPED);
    }

    /// <summary>She would like to be braver, and believes that it can be written on.</summary>
    private void ForAColleague()
    {
        Dot("They say one can enchant things. Make them brave.\nI'd like to see that. For a colleague.",
            "物に魔法をかけると、勇敢になるとか。\n見てみたいんです。同僚のために。");
        Duvo("Is the colleague you?", "同僚って、あなた？", Smiling);
        Dot("…Window seven isn't allowed to say.", "……七番窓口では、お答えできません。", Surprised);
        Mira("A scroll, a used stamp, and my bench in the tower.\nOswin on the Post Road sells the first two.",
            "巻物と古切手、それと塔の私の作業台。\n最初のふたつは、街道のオズウィンが売っている。");
        // Opens the quest that Courage completes. DotHasAsked is not set by name in this scene;
        // Once receives it together with the scene, and later talks go to the check for something
        // enchanted.
        Quest(STAMPED);
    }

    /// <summary>
    /// Reached only when ENCHANTED_SOMETHING is on. The scene takes nothing away from the player;
    /// the switch is enough.
    /// </summary>
    private void Courage(Someone dot)
    {
        Dot("Oh! It glows! Stamp me!", "わあ！ 光ってる！ わたしにも押して！", Glad);
        Sound("stamp");
        Walk(dot, "jump land jump land");
        Dot("I feel it! I could shout at a bailiff!", "感じます！ 執行官にだって怒鳴れそう！", Glad);
        Mira("That was the date stamp. You had it already.", "今のは受付印だ。勇気なら、もう持っていた。");
        Emote(dot, Mark.Silence);
        Dot("…Then I shan't need this any more.\nI kept it under the counter, to hold on to.",
            "……じゃあ、これはもう要りません。\n窓口の下で、いつも握っていたんです。", Surprised);
        // From here on the window shows the case for HadItAlready, so this scene does not come
        // round again and the relic is given once.
        Set(HadItAlready);
        Give(RELIC);
        QuestDone(STAMPED);
    }

    /// <summary>
    /// The spot lies on the door painted at 37,8. Without the key it only shows the text; with it,
    /// the player goes through. The key is tested and not taken, so the door goes on working for
    /// whoever holds it.
    /// </summary>
    private void TheGoldDoor() => Spot(37, 8, () => Text("A golden door. It says COUNTING HOUSE.\nBehind it, somebody is counting.",
        "金の扉。「会計室」とある。\n向こうで、誰かが数えている。"))
        .When(Condition.Has(GOLD_KEY), () =>
        {
            Sound("key turns");
            Go(MapIds.COUNTING_HOUSE, 10, 14, Up);
        }).IsWalkedInto();

    /// <summary>
    /// The people stand in the lanes between the ropes, and the things to read lie on painted
    /// furniture: the number machine at 14,24, the notice board at 20,24 and the pigeonholes at
    /// 24,24.
    /// </summary>
    private void TheQueue()
    {
        Person(Cast.Villager(2), 6, 11, Right, "This is where you queue for the form.\nThe form is for joining the queue.",
            "ここは書類をもらう列。\n書類は、列に並ぶためのもの。");
        Person(Cast.Villager(9), 10, 13, Right, "I'm in the wrong queue. I know.\nBut I've made friends.",
            "列を間違えた。分かってる。\nでも、友だちができたんだ。")
            .AfterEight(() => Say("They say it's dark outside.\nI'd go and look, but I'd lose my place.",
                "外は暗いんだってね。\n見に行きたいけど、順番を取られる。"));
        Person(Cast.Villager(20), 5, 16, Left, "Number 4. They're serving number 4!\nI've dropped my number.", "四番。今四番を呼んでる！\n……札を落とした。");
        // Her words describe her neighbours: the goose at 8,19 and the sighing man at 7,19 are in
        // the same lane. Keep the three together.
        Person(Cast.Villager(17), 9, 19, Right, "I was born in this queue, between a lady with\na goose and a man who sighs.",
            "この列で生まれたの。ガチョウのおばさんと、\nため息のおじさんのあいだで。");
        Person(Cast.Goose, 8, 19, Right, () => Sound("goose"));
        Person(Cast.Villager(25), 7, 19, Right, () => Text("(He sighs.)", "（ため息）"));
        Spot(14, 24, () =>
        {
            Sound("squeak");
            Text("You take a number. It's the date.\nIt has always been the date.", "番号札を取った。日付だった。\nいつでも、日付だった。");
        });
        // These are the x positions of the six grilles. Window seven, at 9, has neither grille nor
        // sign.
        foreach (var x in (ReadOnlySpan<int>)[3, 6, 12, 20, 23, 26])
            Sign(x, 8, "CLOSED. Back at five.\nSomebody has crossed out five, and looks worried.",
                "閉鎖中。五時に戻ります。\n「五時」が消されている。不安げな線だ。");
        // Two signs for one strongbox, which is painted at 33,10; the pair at 40 and 41 serves the
        // other one in the same way.
        foreach (var x in (ReadOnlySpan<int>)[33, 34])
            Sign(x, 10, "Wages, under four locks.\nThey've grown shy.", "給料。鍵は四つ。\nすっかり人見知りになっている。");
        foreach (var x in (ReadOnlySpan<int>)[40, 41])
            Sign(x, 10, "Empty. It's locked so that nobody is disappointed.", "からっぽ。がっかりさせないように、\n鍵がかけてある。");
        Sign(20, 24, "Forms 1 to 8: see form 9.\nForm 9: see forms 1 to 8.", "一〜八番の書類：九番を参照。\n九番の書類：一〜八番を参照。");
        // The first text goes with finding the postcard, the second is for later visits; Own(1)
        // remembers which is due.
        Cache(24, 24, Own(1), POSTCARD,
            () => Text("Lost queue tickets. One of them is a postcard.\nIt has been called twice.",
                "忘れ物の番号札。一枚は絵はがきだ。\nもう二回、呼ばれたらしい。"),
            () => Text("Lost queue tickets. Some are very old.\nOne is engraved.", "忘れ物の番号札。とても古いものも。\n一枚は石に彫ってある。"));
        Person(Cast.Villager(11), 23, 13, Down, "I'm not waiting. I'm standing.\nIt's the waiting that wears one out.",
            "待ってるんじゃない。立ってるんだ。\n待つと、くたびれるからね。");
    }
}
