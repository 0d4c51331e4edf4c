/*
 * Runs the Orchards, where the first letter is delivered and two quarrelling families are brought
 * together. The story passes from switch to switch: HAS_THE_SATCHEL allows the fight with the dog,
 * BUTTONS_SLEEPS frees the letterbox, FIRST_LETTER_READ starts the meeting on the bridge, and
 * FAMILIES_MET puts the two elders in their new places and changes the neighbours' talk. Play
 * registers the people, foes and scenes, and the handlers set the switches later.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Orchards
{
    private const int REEDS = 3, SPRINGWORT = 4, GLASS = 7, GOOSE_BUSH = 33;

    /// <summary>
    /// This map's own switch; it keeps the reminder about the way to Head Office from coming twice.
    /// </summary>
    private Switch KnowsTheWayToHeadOffice => Own(0);

    protected override void Play()
    {
        Exit(41, 17, 2, Right, MapIds.AMBREN, 1, 17);
        Exit(29, 0, 2, Up, MapIds.LOW_SHORE, 28, 24);
        Door(30, 33, MapIds.CIDER_HOUSE, 13, 14);
        Sign(5, 15, "Closed. The Pells are in the trees.", "留守。ペル家は木の上です。");
        Sign(35, 15, "Open, if you can find the key.", "ご自由にお入りください。鍵が見つかれば。");
        Pillar(9, 7, 6);
        TheDog();
        Families();
        // Plays by itself once the clock reaches 24. It sets its switch as its last step, and Gone
        // then removes it.
        Scene(CLOCK >= 24, () =>
        {
            Duvo("Head Office: east of the brook, follow the paw prints north. At the Low Shore, turn east.",
                "本局へは、小川の東の足あとを北へ。\n干潟に出たら、東。");
            Set(KnowsTheWayToHeadOffice);
        }).Gone(KnowsTheWayToHeadOffice);

        Foes(TroopIds.ORCHARD_GOOSE, "14,24 27,17");
        Foe(TroopIds.ORCHARD_GEESE, 31, 24);
        Foe(TroopIds.ORCHARD_WASP, 8, 30);
        Foe(TroopIds.ORCHARD_WASP_AND_GOOSE, 36, 30);
        Saplings();
        Node(GLASS, "19,4 21,9 20,23 20,34");
        Node(GOOSE_BUSH, "28,12");
        Node(SPRINGWORT, "14,8 24,7 36,19 3,22");
        Node(REEDS, "22,28 16,20");

        Sign(29, 17, "North: the Low Shore, for Head Office.\nEast: Ambren.", "北：干潟、本局方面。\n東：アンブレン。");
        Sign(11, 10, "This fence stands where it has always stood.\nUnderneath, in another hand: \"HA.\"", "この柵は昔からここにある。\n下に別の字で「はッ」");
        Sign(33, 19, "Quince land. Enter as you like, mind the bees,\nwe've lost the path.", "クインス農園。ご自由に。ハチに注意。\n道はなくしました。");
        Sign(27, 27, "CIDER HOUSE\nLeft door: Pells. Right door: Quinces.\nThere is one door.",
            "シードル小屋\n左の戸はペル、右の戸はクインス。\n戸はひとつしかない。");
        Sign(8, 19, "PELL ONLY. It has never had a letter.", "ペル家専用。手紙が来たことはない。");
        Sign(36, 33, "Here sleeps the best year of all:\nit isn't over yet.", "最高の年のシードル、熟成中。\nその年はまだ終わっていない。");
    }

    /// <summary>Buttons, the size of a cart, before the letterbox that the first letter has to go into.</summary>
    private void TheDog()
    {
        // BUTTONS_SLEEPS ends this picture of the dog and begins the sleeping one, so the two are
        // not shown together. The sleeper and his snores share a second end, when Buttons has
        // left.
        Large("inky dog", 26, 24, AskTheDog, gone: BUTTONS_SLEEPS);
        Large("sleeping dog", 24, 23, () => Text("He sleeps as if he had a hundred years\nto catch up on. He has.",
            "百年ぶんを取り返すように眠っている。\n実際、そうなのだ。"), gone: Posts.HasLeft(Cast.Buttons), since: BUTTONS_SLEEPS);
        Snores(26, 23, BUTTONS_SLEEPS).Gone(Posts.HasLeft(Cast.Buttons));
        // Draws attention to the letterbox tile for just as long as there is a letter to put in:
        // from the dog's falling asleep until the letter has been read.
        Beckons(28, 23, BUTTONS_SLEEPS, FIRST_LETTER_READ);
        // His head hides the letterbox, and whoever comes from the shore speaks to that end of him.
        Spot(28, 23, AskTheDog).When(BUTTONS_SLEEPS, () =>
        {
            Duvo("A hundred years late.\nThe ink is still wet.", "百年遅れ。\nインクはまだ乾いてない。");
            Sound("letterbox");
            Wait(0.8);
            Call(Shared.INTO_A_LETTER);
            Go(MapIds.LETTER_1, 4, 11, Right);
        }).When(FIRST_LETTER_READ, () => Text("One letter in a hundred years.\nIt looks as if it could manage another.", "百年で一通。\nもう一通くらいは、入りそうだ。"))
            .Called("Letterbox");
    }

    /// <summary>
    /// Shared by the dog himself and the letterbox tile behind him. It is no longer reached after
    /// the fight, because BUTTONS_SLEEPS removes the one and changes the answer of the other.
    /// </summary>
    private void AskTheDog()
    {
        If(HAS_THE_SATCHEL, () =>
        {
            Duvo("Post for the Orchards. Could you… move?", "果樹園に郵便です。もう少し……どいてもらえる？");
            Sound("great woof");
            Speak(Cast.Buttons, "WOOF.", "わん！！", Cross);
            // The changes put the player at 28,24 facing up, directly below the letterbox at
            // 28,23, and swap the waking dog for the sleeping one. They belong to the fight, so
            // both are done before Duvo notices the letterbox.
            BossFight(TroopIds.BUTTONS, changes: () =>
            {
                // Wherever she stood, he doesn't fall asleep on her.
                Place(PLAYER, 28, 24, Up);
                Set(BUTTONS_SLEEPS);
            });
            Sound("snore");
            Shake(3, 0.4);
            Duvo("There's the letterbox. It's rather warm.", "郵便受け、あった。かなりあったかい。", Smiling);
            // The scene rests here, or the levels won in the fight would be handed out inside the letter.
            Leave();
        });
        // Heard only without the satchel, since the branch above ends in Leave. It tells the
        // player what to look for and, with the inky prints, where to go: north, to the shore.
        Sound("woof");
        Speak(Cast.Buttons, "Woof.", "わん。", Calm);
        Text("(Somewhere behind all this dog is a letterbox.\nHis paws are inky. The prints come from the north.)",
            "（この犬のうしろのどこかに、郵便受けがある。\n足がインクだらけ。足あとは北から来ている）");
    }

    /// <summary>
    /// Each elder exists twice: at home until FAMILIES_MET, and by the bridge from then on. The
    /// first pair is kept in variables because the meeting has to move those same two people.
    /// </summary>
    private void Families()
    {
        var gran = Person(Cast.GranPell, 7, 18, Right, () =>
        {
            Gran("Those twelve trees are ours.", "あの十二本の木は、うちのものです。");
            Gran("We don't speak to Quinces.", "クインス家とは口をききません。");
            Gran("Tell him that we don't speak to him.", "あの人に、口をきかないとお伝えなさい。", Cross);
        });
        var quince = Person(Cast.OldQuince, 33, 17, Left, () =>
        {
            Quince("Those twelve trees are ours.", "あの十二本の木は、うちのもんだ。");
            Quince("We don't speak to Pells.", "ペル家とは口をきかない。");
            Quince("What did she say? How did she say it?", "何て言ってた？ どんな言い方で？", Surprised);
        });
        foreach (var one in (ReadOnlySpan<Someone>)[gran, quince])
            one.Gone(FAMILIES_MET);
        // Starts without being spoken to when the player comes back with the first letter read.
        // The scene sets FAMILIES_MET itself, which stops it from repeating and removes the pair
        // at home.
        Scene(FIRST_LETTER_READ, () => OnTheBridge(gran, quince)).Gone(FAMILIES_MET);

        // From now on they stand where they met.
        Latecomer(Cast.GranPell, 24, 25, Right, FAMILIES_MET, GransApples);
        // Columns 24 and 25 of row 25 are where OnTheBridge leaves the two. Change the steps there
        // and these places have to change as well.
        Latecomer(Cast.OldQuince, 25, 25, Left, FAMILIES_MET, () =>
            Quince("I've kept a clean hat for this.\nSo did my grandfather.", "この日のために、きれいな帽子を取っておいた。\nじいさんも、そうしてた。", Glad))
            .AfterEight(() => Quince("I offered to walk her home.\nIt's eighty steps. We've been twice.",
                "家まで送ると言ったんだ。\n八十歩でな。もう二往復した。", Glad));

        Person(Cast.PellsGirl, 14, 16, Right, "I'm not allowed to speak to him.\nSo we throw apples. That's not speaking.",
            "あの子と話しちゃだめなの。\nだから、りんごを投げてる。話してないもん。")
            .When(FAMILIES_MET, () => Say("I said hello! With my MOUTH!", "「やあ」って言ったの！ 口で！"))
            .AfterEight(() => Say("We threw an apple and never saw it come down.\nIt's got dark up there.",
                "りんごを投げたら、落ちるとこが見えなかった。\n上のほう、まっくらなんだもん。"))
            .AfterTheStars(TheBrightOne)
            .AfterTheRain(() => Say("Somebody up there is throwing WATER.\nWe only threw apples!", "上から、誰かが水を投げてくる！\nこっちは、りんごだけだったのに！"))
            .AtMidnight(TheBrightOne);
        Person(Cast.QuincesBoy, 18, 19, Left, "One apple means hello. Two means\n\"your gran's looking\".",
            "りんご一個は「やあ」。\n二個は「ばあちゃんが見てる」。")
            .When(FAMILIES_MET, () => Say("We're allowed to talk now.\nWhat does one say?", "もう話していいんだって。\n……何を話せばいいの？"))
            .AfterEight(() => Say("It's easier in the dark.\nI said four things.", "暗いと話しやすいね。\n四つも言えたよ。"));
        // The picture of the Pell hangs above the characters and has no text of its own; the spot
        // on the same tile, 7,25, does the talking.
        Prop("Pell in a tree", 7, 25).On(EventLayer.AboveCharacters);
        Spot(7, 25, () => Say("They never stop ripening.\nI haven't been down since I was twelve.", "熟すのが止まらないんです。\n十二のときから下りてません。"))
            .When(FAMILIES_MET, () => Say("One stopped! It's ripe! It's just… ripe!\nI may come down for supper. What's supper?",
                "ひとつ、止まった！ 熟した！ 熟しきった！\n夕食には下りるかも。夕食って何です？"))
            .AfterEight(() => Say("I'd come down now. But I can't see the ladder.", "そろそろ下りたいんですが、はしごが見えません。"))
            .AfterTheRain(() => Say("The leaves are drinking. I can hear them swallow.", "葉っぱが水を飲んでます。のどの音が聞こえる。"))
            .AtMidnight(() => Say("The leaves have had enough. One of them hiccuped.", "葉っぱは、もう満腹です。一枚、しゃっくりしました。"));
        Person(Cast.Quince, 37, 28, Up, "We don't prune. It's a matter of principle.\nI've forgotten which.",
            "うちは剪定しない主義でね。\n何の主義かは忘れた。")
            .When(FAMILIES_MET, () => Say("My shadow has moved. I haven't.\nWho do I see about that?", "影が動いた。おれは動いてない。\n誰に言えばいいんだ？"))
            .AfterEight(() => Say("Now it's gone altogether. Or it's everywhere.\nI don't know which to complain of.",
                "影がなくなった。いや、全部が影なのか。\nどっちで苦情を出せばいい？"));

        // Used for two times of day: the rain line comes between them, and at midnight the girl
        // goes back to the bright one.
        void TheBrightOne() => Say("We threw an apple and it never came down.\nIt's that one, next to the bright one.",
            "投げたりんごが、落ちてこないの。\nほら、あの明るいのの、となりのやつ。");
    }

    /// <summary>A hundred years late, and both in a clean hat.</summary>
    private void OnTheBridge(Someone gran, Someone quince)
    {
        Wait(0.5);
        Place(gran, 9, 25, Right);
        Place(quince, 31, 19, Down);
        // She goes from 9,25 to 20,25. He goes from 31,19 down to row 22, one left, down to row 25
        // and eight left, to 22,25. That leaves one tile between them, and Arrive holds the talk
        // until they are there.
        Send(gran, "ghost right*11 solid");
        Send(quince, "ghost down*3 left down*3 left*8 solid");
        // Shifts the view towards the meeting place; LookBack undoes it once the two have settled.
        Look(Left, 5);
        Arrive();
        Gran("Keep the trees.", "木は差しあげます。");
        Quince("I won't. You keep them.", "いらない。そっちが持ってろ。", Cross);
        Emote(gran, Mark.Silence);
        Gran("…We're quarrelling again.", "……また、けんかですね。", Surprised);
        Quince("Aye. But from nearer.", "ああ。でも、近くでな。", Glad);
        Emote(quince, Mark.Heart);
        // He steps back from 22 to 25 and turns to face her, while she goes from 20 to 24, over
        // the tile he has just left. His walk is sent off first to clear it, and they end up side
        // by side.
        Send(quince, "ghost right*3 face-left solid");
        Walk(gran, "ghost right*4 solid");
        // Set after the walk, because it replaces these two with the pair waiting at 24,25 and
        // 25,25. Set any earlier, they would jump there in the middle of a step.
        Set(FAMILIES_MET);
        LookBack();
        Duvo("Something's ticking in the satchel. A brass Postmark, with one ring on it. I'd better wear it.",
            "かばんの中で、何かがチクタクいってる。\n真ちゅうの消印だ。輪がひとつ。身につけておこう。", Surprised);
        Duvo("One down. The next is for the Foreman at the Quarry.\nBack to Ambren, and north up the Post Road.",
            "一通終わり。次は石切り場の現場監督さま。\nアンブレンに戻って、街道を北へ。", Glad);
        ShowChapter(1);
        QuestDone(1, 3);
        IsFollowedBy(FIRST_LETTER, SECOND_LETTER);
        Quest(4);
    }
}
