/*
 * Fills the painted burrow with what a player can meet: the way out, the clock, foes, chests,
 * signs, Dorrick and the squeaking floor. Play sets it all down by cell, and the blocks it hands
 * over say what happens on a step or a talk. The cells have to agree with what Paint puts there,
 * so the two halves of the class change together.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class KoboldDeep
{
    private const int TABLET = 1279, SHIP_STAMP = 1442, COPPER = 5;

    /// <summary>
    /// The two chests need a switch apiece. With one for both, opening either would count as
    /// opening the other.
    /// </summary>
    private Switch RelicIsTaken => Own(0);
    private Switch ChestIsOpen => Own(1);

    protected override void Play()
    {
        // Row 31 is the last of the page's 32, and the dig narrows there to x 16.4 to 20.6, so
        // these three cells close the gap. The player comes out at 15,14, one cell below the
        // curtain at 15,13, and looks away from it.
        foreach (var x in (ReadOnlySpan<int>)[17, 18, 19])
            Step(x, 31, () => Go(MapIds.QUARRY, 15, 14, Down));
        // The hands belong on the clock face that Paint puts at 29,4.6. Move one and the other
        // must go along.
        ClockHands(30, 4);
        TheForeman();
        LooseBoards();

        Foes(TroopIds.DEEP_SLEEPWALKER_AND_DIGGER, "18,19 29,8");
        Foe(TroopIds.DEEP_NURSE, 5, 17);
        Foes(TroopIds.DEEP_DIGGERS, "31,19 21,28");
        Chest(33, 7, RelicIsTaken, TABLET);
        Chest(9, 5, ChestIsOpen, SHIP_STAMP, 2);
        Node(COPPER, "14,26 23,28");

        Sign(29, 5, "The alarm is set for eight. It has waited a hundred years\nto ring, and somebody has tied a pillow on it.",
            "目覚ましは八時。百年、鳴るのを待っている。\n誰かが、枕を巻いていった。")
            .AfterEight(() => Text("It has rung at last. There are feathers everywhere.", "とうとう鳴ったらしい。あたり一面、枕の羽根。"));
        Sign(30, 5, "It ticks very, very softly.", "チクタクと、ごくごく小さく。");
        Sign(2, 17, "Forty toothbrushes. One of them is wet.", "歯ブラシが四十本。一本だけ、濡れている。");
        Sign(4, 4, "Nightcaps, in order of size.\nThe last hook is empty. Nib's, then.", "ナイトキャップ、大きい順。\n最後のかぎは空いている。ニブのだ。");
        Sign(31, 17, "Cocoa, still warm. \"For when we can't sleep.\"\nThere are forty cups.", "ココア。まだ温かい。「眠れないとき用」\nカップは四十個。");
        Sign(3, 15, "Pyjamas, soaking since Monday.", "パジャマ。月曜からつけ置き。");
    }

    /// <summary>The second letter is for whoever stands at the far end of the gallery.</summary>
    private void TheForeman() => Person(Cast.Dorrick, 18, 7, Down, () =>
    {
        Dorrick("I've said sorry to all forty of them.\nThey were asleep. It still counts.", "四十人全員に謝ってきた。\nみんな寝てたが、数には入る。");
        Duvo("\"The far end of the gallery.\" That's here.\nLetter for the foreman.", "「坑道のいちばん奥」。ここだ。\n現場監督さまに、お手紙です。");
        Dorrick("It's a hundred years old.\nThat was my great-grandfather's helmet.", "百年前の手紙だ。\nひいじいさんの、ヘルメットあてだな。", Surprised);
        Duvo("It's your helmet now. Sign here.\nNo. That's my hand.", "今は、あなたのヘルメット。\nここにサインを。……それ、わたしの手。");
        Sound("letter opened", 40);
        Wait(0.8);
        Dorrick("Oh.", "ああ。", Surprised);
        // The scene ends by leaving for the letter's own page, so nothing after Go would be seen
        // here. SECOND_LETTER_READ is not set in this block; until it is on, Dorrick plays the
        // handover from the top.
        Call(Shared.INTO_A_LETTER);
        Go(MapIds.LETTER_2, 3, 9, Right);
    }).When(SECOND_LETTER_READ, () => Dorrick("We'll put the wall back. From this side.\nIt's got the wallpaper on.",
        "壁は戻す。こっち側からな。\n壁紙がついてるから。", Glad));

    /// <summary>The carpet is silent. The boards beside it are not.</summary>
    private void LooseBoards()
    {
        Board(12, 16, () =>
        {
            Say("…Is it Wednesday?", "……もう水曜？");
            Duvo("Not yet.", "まだだよ。");
            Say("…Good…", "……よかった……");
        });
        Board(22, 16, () =>
        {
            Say("…Who's there?", "……誰？");
            Aldric("A gate.", "門です。");
            Say("…Oh, good. Shut it, would you…", "……ああ。閉めといて……");
        });
        Board(14, 19, () =>
        {
            Say("…Is that the post?", "……郵便？");
            Duvo("Yes.", "はい。", Surprised);
            Say("…Leave it on the table…", "……机に置いといて……");
        });
        Board(24, 19, () => Say("…And ANOTHER thing… zzz.", "……それにだね！ ……ぐう"));

        // Squeak, pause, murmur, and then the board takes itself away, so that crossing the same
        // cell again doesn't wake the same sleeper. Vanish has to stay last, after the talk it
        // ends.
        void Board(int x, int y, Action murmur) => Step(x, y, () =>
        {
            Sound("squeak", 50);
            Wait(0.6);
            murmur();
            Vanish();
        });
    }
}
