/*
 * Carries the story from the watchman's flight to the town's learning the truth. TheWatch sets up
 * the people, and each scene sets the switch on which the next one waits: BeforeTheTown ends with
 * WATCHMAN_GAVE_IN, HeSigns with WATCHMAN_SIGNED and the journey into the letter, and LeaveNow,
 * which starts on SIXTH_LETTER_READ, with TOWN_KNOWS. TheBell plays inside LeaveNow, through
 * FromTheSquare. The scenes share the crowd, Ane and the places around the tree.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

// The sixth letter is signed for, and read out.
internal sealed partial class Ostrey
{
    private void TheWatch(Neighbour[] crowd)
    {
        // This extra watchman is for LeaveNow, when neither Latecomer is about. In BeforeTheTown
        // the Latecomer acts the part himself and is passed as ME.
        var (watchman, ane) = (Extra().Looks(Cast.Watchman, Down), Extra().Looks(Cast.Ane, Down));
        Beckons(38, 12, ANE_HAS_TOLD, WATCHMAN_FLED);
        var mark = Beckons(39, 14, WATCHMAN_FLED, WATCHMAN_GAVE_IN);
        Latecomer(Cast.Watchman, 39, 14, Down, WATCHMAN_FLED, () => BeforeTheTown(crowd, ME, ane, mark))
            .Gone(WATCHMAN_GAVE_IN)
            .Comes(LANTERNS_ARE_LIT, Cast.Watchman, Down, () =>
            {
                // The clock counts midnight as 24. At an hour outside these three no If holds, and
                // he has nothing to say.
                foreach (var (hour, english, japanese) in new[] { (22, "Ten o'clock", "十時"), (23, "Eleven o'clock", "十一時"), (24, "Midnight", "真夜中") })
                    If(Story.CLOCK.Is(hour), () => Watchman($"{english}, and all's well. I've wanted to say that. It isn't, and it is.",
                        $"{japanese}、異状なし。言ってみたかった。異状はあるが、なしだ。", Glad));
            });
        var lastMark = Beckons(TREE_X, TREE_Y + 1, WATCHMAN_GAVE_IN, WATCHMAN_SIGNED);
        Latecomer(Cast.Watchman, TREE_X, TREE_Y + 1, Down, WATCHMAN_GAVE_IN, () => HeSigns(crowd, ane, lastMark)).Gone(WATCHMAN_SIGNED);
        ane.When(WATCHMAN_GAVE_IN, () => Ane("Go on! We can't begin until he's signed.", "ほら、早く！ サインがないと、始められないよ。", Glad)).Gone(TOWN_KNOWS);
        Scene(SIXTH_LETTER_READ, () => LeaveNow(crowd, watchman, ane)).Gone(TOWN_KNOWS);
    }

    /// <summary>
    /// "Not yet" leaves before a switch is set, so he stays where he is and can be asked again.
    /// "Sign here" has no action of its own and falls through to the scene.
    /// </summary>
    private void BeforeTheTown(Neighbour[] crowd, int watchman, Someone ane, Someone mark)
    {
        Ask(Cast.Watchman, "Look at them. They're happy. Go home, carrier, or I'll have to stop you.", "見ろ。みんな幸せそうだ。帰れ、配達人。さもなくば、止めねばならん。",
            ("\"Sign here.\"", "「ここにサインを」", null),
            ("\"Not yet.\"", "「あとで来る」", Leave));
        // People are moved between Dark and Light so that nobody is seen to jump. The mark goes by
        // hand, since the switch that would end it, WATCHMAN_GAVE_IN, is not set until after the
        // fight.
        Dark();
        Dismiss(mark);
        Place(PLAYER, SQUARE_X, SQUARE_Y, Up);
        Gather(crowd);
        // This is the tile, 31,18, where the second Latecomer waits for HeSigns, so he seems to
        // stay put when WATCHMAN_GAVE_IN swaps one for the other.
        Place(watchman, TREE_X, TREE_Y + 1, Down);
        Place(ane, 32, 18, Down);
        Out(Cast.Corin, SQUARE_X - 1, SQUARE_Y, Up);
        Light();
        Ane("Watchman! There you are. It's the post! We can begin!", "夜回りさん！ いたいた。郵便だよ！ 始められるよ！", Glad);
        Walk(watchman, "face-right wait face-left wait face-down");
        Watchman("There is no post. Go indoors, all of you. It's four o'clock, and all's well.", "郵便など来ていない。みんな、家に入れ。四時、異状なし。", Cross);
        Duvo("It's nine. It's dark. Look up.", "九時だよ。もう暗い。空を見て。", Determined);
        Sound("wail");
        Tint(34, 40, 74, 50, 1, wait: false);
        Shake(4, 1, wait: false);
        AllOf(crowd, "fix away unfix");
        Watchman("ALL'S WELL! ALL'S WELL! ALL'S WELL!", "異状なし！ 異状なし！ 異状なし！", Surprised);
        Corin("I know that tune, old man. I've sung it for six years. Let me show you how it ends.", "その節なら知ってるよ。六年、歌ってきた。終わり方を教えてあげる。", Determined);
        BossFight(TroopIds.NIGHT_WATCHMAN, endsInSilence: true);
        Call(Shared.DARKNESS_LIFTS);
        Watchman("Enough. I've no voice left. Bring it here, carrier.", "もうよい。声が、かれた。それを持ってこい、配達人。");
        // The scene rests here, or the levels won in the fight would be handed out inside the letter.
        Set(WATCHMAN_GAVE_IN);
    }

    private void HeSigns(Neighbour[] crowd, Someone ane, Someone mark)
    {
        Dark();
        Dismiss(mark);
        Place(PLAYER, SQUARE_X, SQUARE_Y, Up);
        Gather(crowd);
        Walk(ME, "face-down");
        Place(ane, 32, 18, Down);
        Light();
        CloseUp("Rope", () =>
        {
            Watchman("I saw it crack. I had the rope in my hand. I thought: if I'm wrong, I'll have spoiled the feast.",
                "ひびが見えた。綱は、この手にあった。だが、思ったのだ。見間違いなら、祭りが台なしだと。");
            Watchman(@"So I thought I'd wait for the surveyor's letter. \|Just to be sure.", @"だから、測量士の手紙を待つことにした。\|念のために。");
            See("Sorry");
            Duvo("It's here. I'm sorry it's late.", "届きました。遅くなって、ごめんなさい。", Sad);
            Sound("pen writes");
            Wait(1);
            Watchman("Read it out. It was meant for everybody.", "読みあげてくれ。みんなに宛てたものだ。");
        });
        Call(Shared.INTO_A_LETTER);
        // Set before the journey, so that he and his mark are gone from the square when the player
        // comes back.
        Set(WATCHMAN_SIGNED);
        Go(MapIds.LETTER_6, LetterSix.START_X, LetterSix.START_Y, Up);
    }

    /// <summary>
    /// Expects a dark screen and the player already on the square at 31,20: it places the others
    /// and calls Light, with no Dark of its own. Ane's "down*2" from 32,18 brings her to 32,20,
    /// which is why "face-left" turns her to the player.
    /// </summary>
    private void LeaveNow(Neighbour[] crowd, Someone watchman, Someone ane)
    {
        Gather(crowd);
        Place(watchman, TREE_X, TREE_Y + 1, Down);
        Place(ane, 32, 18, Down);
        Light();
        Duvo(@"""The slope will come down before dark. \|Leave now.""", @"「日暮れまでに、斜面が崩れる。\|すぐ逃げろ」", Sad);
        Wait(1);
        AllOf(crowd, "face-up");
        Walk(ane, "face-up");
        Wait(2);
        Say("But it's after dark.", "でも、もう暗いよ。");
        Wait(1);
        Walk(ane, "ghost down*2 wait*2");
        CloseUp("No Holes", () =>
        {
            Wait(1.5);
            Ane(@"No holes. \|I did wonder.", @"足あと、ないね。\|……変だとは、思ってた。");
        });
        AllOf(crowd, "face-player");
        Walk(ane, "face-left");
        Ane("Was it long ago?", "ずいぶん、前？");
        Duvo("A hundred years.", "百年。", Sad);
        Ane("And somebody ran all that way to tell us. That was kind.", "それを知らせに、走ってくれた人がいたんだ。親切だね。");
        Watchman("I didn't ring.", "わしは、鳴らさなかった。");
        Walk(ane, "face-up");
        Ane("No. Well, the post's been. What comes after the post?", "うん。でも、郵便は来たよ。郵便の次は、なんだっけ？");
        Emote(watchman, Mark.Silence, 1.4);
        Watchman("…The bell.", "……鐘だ。", Surprised);
        // From 31,18 this leads to 38,13, the tile below the belfry door at 38,12. The tree stands
        // directly above his first tile, so he has to go as a ghost.
        Walk(watchman, "ghost faster up*3 right*7 up*2 fade*7");
        Dark();
        Dismiss(watchman);
        // FromTheSquare ends in the dark with its pictures erased, so Ane can be turned before the
        // Light that follows.
        FromTheSquare(0, FeastParty.WAITS, TheBell);
        Walk(ane, "face-left");
        Light();
        Ane("Only our matches won't strike. Would you? The low one, on the tree. The rest will catch.", "ただ、わたしたちのマッチ、つかないの。お願いできる？ 木の、いちばん下の。あとは勝手に移るから。");
        QuestDone(9, 2);
        // From 32,20 she goes up to row 15, left to column 23 and up to 23,13, in front of the
        // feast hall door at 23,12. A change to her earlier walk shifts this end too.
        Walk(ane, "up*5 left*9 up*2");
        Dismiss(ane);
        // Comes last, because both Ane and this scene are gone once it is on.
        Set(TOWN_KNOWS);
    }

    /// <summary>It rings the last of the day out of the sky.</summary>
    private void TheBell()
    {
        // Dusk has the picture number above the stars and hides them. It fades over seven seconds
        // without waiting, so they come out while the bell is ringing.
        UnderTheWeather(DUSK, FeastView.DUSK);
        Light();
        Wait(1);
        Sound("squeak", 50, 60);
        Wait(0.6);
        Set(BellSwings);
        MovePicture(DUSK, 160, 120, 7, wait: false, UNSEEN);
        Call(Shared.CLOCK_STRIKES);
        FadeMusic(0.1);
        Wait(1.5);
        // The swinging must stop before the bell fades, or the next frame of the loop would draw
        // it afresh. FromTheSquare switches off the shimmer and the dance but not this, so it has
        // to be done here.
        Set(BellSwings, on: false);
        MovePicture(BELL, 160, 120, 1, transparency: UNSEEN);
        Ane("Ten! Then it's evening. We were promised one, and I don't see that this changes anything.", "十時！ じゃあ、夜だ。夜になったら祭りって約束だもの。それは変わらないでしょ。", Glad);
    }
}
