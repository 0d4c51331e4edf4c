/*
 * Fills the road with what can be met on it: exits, a pedlar, foes, chests, dropped buttons,
 * signs, and the scene at the gate where Aldric joins. Play registers all of it and hands the
 * longer groups to helpers, while the lambdas wait until the player sets them off. Story switches
 * carry the state, above all ALDRIC_CAME_ALONG, which clears the gate and ends its scene. Signs
 * stand on tiles where Paint puts the things they speak of, so the two must be moved together.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class PostRoad
{
    /// <summary>
    /// Builds six new switches at each reading, numbered 1 to 6. The order counts: DroppedButtons
    /// pairs the first with its first tile, and so on.
    /// </summary>
    public static Switch[] ButtonsAreTaken => [.. Enumerable.Range(1, 6).Select(number => Story.OfMap(MapIds.POST_ROAD, number))];

    /// <summary>
    /// The two switches here use 0 and 9, clear of the 1 to 6 that the buttons take.
    /// </summary>
    private Switch ChestByTheBrook => Own(0);
    private Switch OswinHasBoasted => Own(9);

    protected override void Play()
    {
        // The exits lie on the rim of the page, rows 91 and 0 of 92 and column 26 of 27, where the
        // strokes of ROAD run off it.
        Exit(9, 91, 2, Down, MapIds.AMBREN, 26, 1);
        Exit(9, 0, 2, Up, MapIds.QUARRY, 12, 96);
        Exit(26, 29, 2, Right, MapIds.SPRINGS, 1, 23);

        // The greeting changes with the hour, the boast is heard once and then kept by its switch,
        // and only after both does the trade open.
        Person(Cast.Oswin, 11, 88, Down, () =>
        {
            ByTheHour(
                () => Oswin("Everything for the road! Except more road.\nThere's plenty.", "旅の品なら何でも！ 道のほかはね。\n道は足りてる。"),
                () => Oswin("Same goods, same prices.\nBut now you can't see what's wrong with them.",
                    "同じ品、同じ値段。\nただし今なら、傷が見えません。", Glad));
            Once(OswinHasBoasted, () =>
                Oswin("Buy a nap, and you've had a nap. Buy my Home Remedies, and you can make them out of geese.",
                    "昼寝を買えば、一回きり。「家庭の薬」を買えば、\nガチョウからいくらでも作れますよ。", Glad));
            Trade(28);
            HintsFirst();
            Tutorial(Tutorials.Crafting);
        });
        TheGate();

        Foes(TroopIds.ROAD_BOAR, "12,40 7,60 20,33");
        Foe(TroopIds.ROAD_WASPS, 4, 41);
        Foe(TroopIds.ROAD_NEWT, 5, 73);
        Foes(TroopIds.ROAD_MAGPIES, "6,78 13,24");
        DroppedButtons();
        Bottles(9, "6,71 19,71");
        Node(4, "4,61 15,49 3,38 13,21");
        Node(5, "12,14 8,14");
        Chest(20, 74, ChestByTheBrook, 1210, 2);

        Person(Cast.Villager(7), 11, 53, Left, "They sold the wall, stone by stone.\nNobody wanted the gate. He came with it.",
            "壁は石ひとつずつ売れたんだ。\n門だけ残った。門番つきでね。")
            .When(ALDRIC_CAME_ALONG, () => Say("He took it WITH him. Now there's a draught.", "持ってっちゃったよ。おかげで、すきま風がひどい。"))
            .AfterEight(() => Say("So this is the evening he was waiting for.\nI hope it was worth the standing.",
                "これが、あの人の待ってた夕方か。\n立ってたかいが、あったならいいが。"));
        Person(Cast.Villager(13), 13, 63, Down, "We're camping. We're waiting till it gets dark\nenough for stories.",
            "キャンプ中。怖い話ができるくらい、\n暗くなるのを待ってるんだ。")
            .AfterEight(() => Say("Right. Once upon a time, it was four o'clock…", "よし。むかしむかし、四時のことでした……"));
        // The three follow each other by the clock. The first goes at 18, just when the second
        // comes; the second goes at 19, when the third comes two tiles further west and stays
        // until IS_EVENING. Change a bound in one and its neighbour has to change with it, or
        // there will be a gap or two at once.
        Under("dial at 5", 19, 23, gone: CLOCK >= 18);
        Under("dial at 6", 19, 23, since: CLOCK >= 18, gone: CLOCK >= 19);
        Under("dial at 7", 17, 23, since: CLOCK >= 19, gone: IS_EVENING);
        Milestones();
        LeftBesideTheRoad();
        Sign(8, 87, "South: Ambren. North: later.", "南：アンブレン。北：また今度。");
        Sign(12, 29, "East: Springs. Rest, warmth, darkness.\nThe last word has been scratched out.",
            "東：泉。休息、ぬくもり、暗やみ。\n最後の言葉は引っかかれて消えている。");
        Sign(12, 80, "It points at the sky. The crows find that clever.", "空を指している。カラスは感心している。");
    }

    /// <summary>As one comes to them from Ambren.</summary>
    private void Milestones()
    {
        // These eight tiles are the same as in the "milestone" string in Paint, from south to
        // north.
        Sign(11, 84, "A milestone. It remembers that it had a number.", "里程標。数字があったことは覚えているらしい。");
        Sign(7, 68, "This one is sure that it was a seven.", "この里程標は、七だったと言いはっている。");
        Sign(14, 58, "A milestone. It has stopped counting, and feels better.", "里程標。数えるのをやめて、楽になったらしい。");
        Sign(7, 47, "A milestone. Somebody has chalked on: \"Nearly.\"", "里程標。チョークで「もうすぐ」とある。");
        Sign(9, 35, "The same, a mile later.", "また「もうすぐ」。さっきから、一里来た。");
        Sign(14, 24, "A milestone, facing the other way. They've quarrelled.", "そっぽを向いた里程標。さっきのと、けんかしたらしい。");
        Sign(10, 18, "A milestone. A snail has just overtaken it.", "里程標。カタツムリが、今、追いこした。");
        Sign(7, 5, "The last milestone. Or the first: it depends who's asking.", "最後の里程標。向こうから来れば、最初の。");
    }

    private void LeftBesideTheRoad()
    {
        // Tiles belong to things put down elsewhere by their left end: the boat stands at 0,85 and
        // is read from 1 to 3, the coach at 13,37 and is read from 14 to 17. Move the thing and
        // its string here must follow.
        Landmark("1,85 2,85 3,85", "It was only to lie here until the tide.\nA tree has taken the helm.", "潮が来るまで、置いておくだけだった。\n今は、木が舵を取っている。");
        Landmark("19,62 20,62 21,62 22,62", "Firewood for the first dark evening.\nThey began in good time.", "最初の暗い晩のための、たきぎ。\n早めに始めたらしい。");
        Landmark("15,47", "A sentry box. The chair in it is as good as new.", "番小屋。中の椅子は、新品同様だ。");
        Landmark("14,37 15,37 16,37 17,37", "\"Leaves at five.\" It has them, all over.", "「五時に出ます」。出ている。葉っぱが、あちこちから。");
        Landmark("19,20 20,20", "A sundial. Of its twelve hours,\none has been worn smooth.", "日時計。十二の時刻のうち、\nひとつだけ、すり減っている。");
        Landmark("14,6 15,6 16,6 17,6", "A milestone for the whole road,\non its way to where the road begins.", "この道ぜんぶの、里程標。\n道の始まりへ、運ばれる途中だ。");
    }

    /// <summary>
    /// Puts the same sign on each tile of the list, so that a wide thing can be read from more than
    /// one place. The casts cut off fractions, as a sign needs whole tiles.
    /// </summary>
    private void Landmark(string tiles, string english, string japanese)
    {
        foreach (var (x, y) in Places.All(tiles))
            Sign((int)x, (int)y, english, japanese);
    }

    private void DroppedButtons()
    {
        // Zip pairs switches and tiles by position and stops at the shorter side, so a seventh
        // tile would need a seventh switch. Swapping two tiles would give each the other's saved
        // switch.
        foreach (var (isTaken, (x, y)) in ButtonsAreTaken.Zip("7,82 11,69 13,57 9,42 15,32 10,19".Split(' ').Select(Places.Parse)))
            Add("Button", (int)x, (int)y).When(TenButtons.ARE_WANTED, () =>
            {
                // The switch is set whether or not a button is given. With HELD already at ALL,
                // the button leaves the road and the count stays as it is.
                Set(isTaken);
                If(TenButtons.HELD < TenButtons.ALL, () => Give(TenButtons.BUTTON));
            }).Shows("button").LiesInTheWay().Gone(isTaken);
    }

    /// <summary>
    /// Two ways lead into the same scene: knocking, or going round and crossing the tripwire. The
    /// wire takes the whole width of row 46, north of the gate on row 49, so walking round at any
    /// column meets it. Both end in AldricComesAlong, whose switch takes away Aldric and stands on
    /// gate and wire alike.
    /// </summary>
    private void TheGate()
    {
        Someone runner = Extra(), boar = Extra();
        Large("castle gate", 8, 49, Knock, ALDRIC_CAME_ALONG);
        Person(Cast.Aldric, 11, 48, Down, Knock).Gone(ALDRIC_CAME_ALONG).Called("Aldric");
        // The rest of the story needs him, and whoever has manners enough to be ashamed.
        Tripwire(0, 46, WIDE, 1, ALDRIC_CAME_ALONG, () =>
        {
            Walk(PLAYER, "face-down");
            Aldric("Excuse me. You went round.\nThe gate is here.", "失礼。今、横を通られましたね。\n門はこちらですが。", Surprised);
            Duvo("There's no wall.", "壁、ないですよね。", Doubtful);
            AldricComesAlong(runner, boar);
        });

        // Only the first answer starts the scene. The second sets nothing, so the gate can be
        // asked again and the tripwire still waits.
        void Knock() => Ask(null, "A castle gate, in a meadow. There is no wall.\nIt has a very clean knocker.",
            "牧場に、城の門。壁はない。\nとてもきれいなノッカーがついている。",
            ("Knock", "ノックする", () =>
            {
                Sound("door knocker");
                Wait(0.8);
                Aldric("Who goes there? …Please.", "何者です？ ……恐れ入りますが。");
                Duvo("Post. You know there's no wall?", "郵便です。壁がないの、知ってますよね？", Doubtful);
                AldricComesAlong(runner, boar);
            }),
            ("Walk round it", "横を通る", () => Text("Beside the gate, somebody sighs politely.", "門のわきで、誰かが礼儀正しくため息をついた。")));
    }

    /// <summary>
    /// Plays the whole scene, whichever way it was reached. The runner and the boar are made
    /// beforehand in TheGate and stay unseen extras until they get their looks here.
    /// </summary>
    private void AldricComesAlong(Someone runner, Someone boar)
    {
        Aldric("There is a gate, and it is mine. Aldric Rowan.\nI may not leave it until I'm relieved. This evening.",
            "門があり、私の持ち場です。アルドリック・ローワン。\n今夕、交代が来るまで離れられません。");
        Duvo("It's always four… it WAS always four.\nIt was a letter that did it. I've seven more.",
            "ずっと四時……だったんだけどね。\n手紙を届けたら動いたの。あと七通ある。", Surprised);
        Aldric("Then the evening is in that bag.\nI should very much like to see it arrive.",
            "では、夕方はそのかばんの中に。\n届くところを、ぜひ見届けたいのですが。", Surprised);
        Wait(0.6);
        Aldric("I may not leave the gate.", "門は離れられません。", Doubtful);
        Wait(0.8);
        Sound("heavy hit");
        Shake(3, 0.5);
        Aldric("So I'm bringing it.", "ですから、持っていきます。", Determined);
        // The swap is done in the dark. Setting the switch removes the standing Aldric and the
        // gate, and Out brings a second Aldric who can walk in the scene; with the light on, one
        // would be seen to vanish.
        Dark();
        Sound("gate");
        Set(ALDRIC_CAME_ALONG);
        Join(Hero.ALDRIC);
        Place(PLAYER, 9, 47, Up);
        var aldric = Out(Cast.Aldric, 10, 47, Up);
        Becomes(runner, Cast.Guests[0]);
        Becomes(boar, Cast.Creature("Hedge Boar"));
        Wait(0.4);
        Light();

        // Somebody has tried to sleep in a hedge.
        Place(runner, 8, 38, Down);
        Place(boar, 9, 36, Down);
        // Tiles add up from the places above: the boar runs from row 36 to 44 in column 9, and the
        // runner from 38 to 48 in column 8, past the player at 9,47. Aldric then goes from 10,47
        // up and left to 9,46, between boar and player. Shift one start and the steps no longer
        // meet.
        Send(boar, "ghost faster down*8");
        Walk(runner, "ghost faster*2 down*10 face-up slower");
        Say("Help! I only lay down in its hedge!", "助けて！ あいつの生け垣で、横になっただけなのに！");
        Walk(aldric, "ghost up left face-up solid");
        Aldric("Behind me, please. It is what I am for.", "私のうしろへ。そのための門です。", Determined);
        Tutorial(Tutorials.Taunt);
        // No escape is allowed, because the lines after it take the boar as beaten.
        Fight(TroopIds.ROAD_BOAR, canEscape: false);
        Emote(boar, Mark.Sleep);
        Walk(PLAYER, "face-left");
        Say("Look at it. Asleep ON ITS FEET.\nWe've had no sleep at the Springs since somebody took the curtains. All of them!",
            "いいなあ、立ったまま寝てる。\n泉じゃ、誰も眠れないんだ。カーテンを盗まれてね。一枚残らず！");
        Duvo("We're going to the Quarry. Post for the foreman.", "わたしたちは石切り場へ。監督に手紙なんです。");
        Say("Then you'll want a curtain as well. Nobody's let in up there until it's dark.", "なら、きみたちもカーテンが要るぞ。\nあそこは、暗くなるまで誰も通さない。");
        Say("East at the signpost. Ask for Hobb.\nI'm going to try a ditch.", "道しるべを東だ。ホッブに聞いてくれ。\nぼくは、溝を試してみる。");
        Send(boar, "slower right*14");
        Walk(runner, "down*9");
        // The two extras are dismissed only after they have been walked away.
        Arrive();
        Dismiss(runner);
        Dismiss(boar);
        QuestDone(4, 1);
    }
}
