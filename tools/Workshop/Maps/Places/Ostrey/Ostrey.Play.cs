/*
 * Builds the events of the town map and its opening scene. Play sets the ways in and out, then
 * Corin, the footprints and the crowd, and hands these to the story parts: NoFootprints on
 * arrival, then TheWatch and TheEvening. Switches from OstreyPage decide which part is live, so
 * the order in time lies in the switches and not in the order of the calls. Enter and LightTheSky
 * choose music and tint from the same switches.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Ostrey
{
    /// <summary>Where Duvo stands when the whole town is there.</summary>
    public const int SQUARE_X = 31, SQUARE_Y = 20;

    protected override Condition LampsAreLit => LANTERNS_ARE_LIT;
    protected override Condition LampsSince => LANTERNS_ARE_LIT;

    protected override void Enter()
    {
        // Music starts here until the watchman flees, and again from the lighting of the lanterns
        // until Renzo comes down; between and after, this line leaves the music alone. The line
        // below runs second, so CORIN_HAS_SUNG has the last word.
        If(LANTERNS_ARE_LIT, () => If(!RENZO_CAME_DOWN, () => Music("One Evening")), () => If(!WATCHMAN_FLED, () => Music("Snow Before Dark")));
        If(CORIN_HAS_SUNG, () => Music("One Evening"));
        base.Enter();
    }

    protected override void LightTheSky() => If(LANTERNS_ARE_LIT, () => Tint(55, 49, 70, 124, 0, wait: false), base.LightTheSky);

    protected override void Play()
    {
        Exit(14, 29, 2, Down, MapIds.SNOW_PASS, 13, 1);
        Exit(59, 17, 2, Right, MapIds.CHURCHYARD, 1, 13);
        Door(23, 12, MapIds.FEAST_HALL, 10, 12);
        Door(13, 12, MapIds.OSTREY_STORES, 9, 10);
        Door(38, 12, MapIds.UNDER_THE_SNOW, 4, 22, Down).Called("Belfry");
        Pillar(52, 20, 12);
        Beckons(52, 19, NASH_HAS_GONE, Rainfall.SHOUT_SLEEPS);
        var corin = Latecomer(Cast.Corin, TREE_X + 2, TREE_Y + 2, Left, CORIN_WALKS_BEHIND,
                () => Corin("Walk on, my dear. If I stop, I'll turn round.", "歩いて。止まったら、引き返しそうだ。", Frightened))
            .Called("Corin behind").Gone(RENZO_CAME_DOWN);
        // Corin has to exist before this, because the callback sends to him. Footprints runs it at
        // a tread, when the player's tile has changed, and the If keeps him still unless
        // CORIN_WALKS_BEHIND is on.
        var prints = Footprints(eachStep: () => If(CORIN_WALKS_BEHIND, () => Send(corin, "ghost nearer")));
        var crowd = Townspeople();
        Opening(CAME_TO_TOWN, () => NoFootprints(crowd[0].Who));
        TheWatch(crowd);
        TheEvening(crowd, prints);
        Things();
    }

    private void NoFootprints(Someone liv)
    {
        Wait(0.5);
        Walk(PLAYER, "up*6 right*3");
        Look(Up, 5);
        Look(Right, 14);
        Wait(1.5);
        LookBack(5);
        Duvo("Tables out, lanterns up. We've come on the right day.", "テーブルも、ちょうちんも出てる。いい日に来たね。", Glad);
        // Liv's two walks cancel out: down 2, 1 and 1 against up 4, and right 4 against left 4.
        // She ends on the tile she started from, and "slower solid" undoes the "ghost faster"
        // given here.
        Walk(liv, "ghost faster down*2 face-player");
        Say("Are you the post? We can't start till the post's been! ANE! IT'S THE POST!", "郵便屋さん？ 郵便が来ないと、始められないの！ アーネ！ 郵便が来たー！");
        Walk(liv, "down right*4 down left*4 up*4 slower solid face-down");
        Walk(PLAYER, "face-up");
        Emote(Out(Cast.Mira), Mark.Silence, 1.2);
        Mira("Duvo. Look behind us.", "デューヴォ。うしろを見ろ。");
        CloseUp("Liv", () =>
        {
            Duvo("Footprints.", "足あと。");
            Mira("Now look where she ran.", "では、あの子が走った所を。", Sad);
            Wait(1.5);
        });
        Corin("Don't tell them, my dears. Not in the street.", "言っちゃだめだよ。道ばたで言うことじゃない。", Sad);
        Duvo(@"…It's addressed to the Watch. \|I'll ask this Ane. The red hall on the square.", @"……宛名は「夜回りどの」。\|アーネって人に聞こう。広場の、赤い集会所だね。", Sad);
        QuestDone(9, 1);
    }

    /// <summary>
    /// The tiles repeat those in Ostrey.Paint: the notice board at 34,13, the letterbox at 40,13,
    /// the snowmen at 11,21 and 26,25. Move a thing there and its text must move here.
    /// </summary>
    private void Things()
    {
        Sign(17, 27, "OSTREY. 200 souls.\nThe paint is fresh. Somebody keeps it so.", "オストレイ。住人、二百。\nペンキが新しい。誰かが塗り直している。");
        Sign(57, 19, "To the churchyard.\nThe sign has been turned to face away from town.", "墓地へ。\n札は、町から見えない向きに直されている。");
        Sign(34, 13, "TUESDAY: LANTERN FEAST.\n1. The post. 2. The bell. 3. Lanterns. 4. Dancing.\nIn that order, Pekka.",
            "火曜日、ちょうちん祭り。\n一、郵便。二、鐘。三、点灯。四、踊り。\n順番を守ること、ペッカ。");
        Sign(40, 13, "The letterbox has been polished for the occasion.\nIt is perfectly empty.", "ポストは、この日のために磨かれている。\n中は、きれいにからっぽ。");
        Sign(11, 21, "A snowman. He is the only one in town\nwho has left a mark in the snow.", "雪だるま。この町で、雪に跡を残しているのは\n彼だけだ。");
        Sign(22, 21, "Soup for two hundred. It doesn't steam.", "二百人ぶんのスープ。湯気は立っていない。");
        Sign(38, 21, "A cake. One small finger has been in the icing,\nand has left no hole.", "ケーキ。小さな指がクリームをつついたが、\n穴は残っていない。");
        // These notes hang on house doors. The column is the house's own in Houses plus its door
        // offset: 2 + 3 gives 5, 43 + 2 gives 45, 3 + 4 gives 7.
        foreach (var (x, y, english, japanese) in (ReadOnlySpan<(int, int, string, string)>)
        [
            (5, 12, "\"At the feast. Back by bedtime.\"", "「祭りに行っています。寝るまでには戻ります」"),
            (45, 12, "\"At the feast. Key under the mat.\"", "「祭りです。鍵はマットの下」"),
            (52, 12, "\"At the feast. Don't let the cat out.\"", "「祭りへ。猫を出さないで」"),
            (7, 26, "\"At the feast. Finally.\"", "「祭りへ。やっと」"),
            (44, 25, "\"Not at the feast. Oh, all right.\"", "「祭りには行かん。……まあ、少しだけ」"),
        ])
            Sign(x, y, english, japanese);
        // Own(0) and Own(1) belong to these two finds, and the view takes Own(7) to Own(9). A
        // number used twice would tie two things to one switch.
        Cache(26, 25, Own(0), GOLDEN_PIP,
            () => Text("This snowman's nose is very small, and golden.\nPekka says you can have it. He's got a carrot coming.",
                "この雪だるまの鼻は、とても小さくて金色だ。\nあげる、とペッカ。にんじんの当てがあるそうだ。"),
            () => Text("He looks better with the carrot.", "にんじんのほうが、似合っている。"));
        Chest(56, 22, Own(1), DAY_STAMP);
        Node(FROSTWORT, "5,16 48,14 54,23");
    }
}
