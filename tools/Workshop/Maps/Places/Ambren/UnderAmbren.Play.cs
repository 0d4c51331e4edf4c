/*
 * Runs the space under the town: the lodger's cabin and, behind a cat flap, the round of a cat
 * with six homes. CatFlap.SUPPERS carries the round. Supper gives each home a cat that waits while
 * the count equals that home's index, and raises the count when she has run on. At six, AllAreFed
 * shows the kittens, takes the wool away and brings their mother to the nursery.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class UnderAmbren
{
    /// <summary>In the order of her round: the flap, the way on to the next one, and who calls through it.</summary>
    private static readonly (int X, int Y, string Onwards, string Calls, string Japanese)[] HOMES =
    [
        (9, 13, "left*5 up*5", "Marmalade! Din-dins!\nWho's Bess's only girl?", "マーマレード！ ごはんよ！\nベスだけの、かわいい子はだあれ？"),
        (6, 7, "down left*2 up*5", "Thimble! Off the velvet, and come and eat.", "ユビヌキ！ ビロードから下りて、ごはんにしな"),
        (8, 2, "right*8", "Crumpet! Skin and bones, you are.\nDoes nobody feed you?", "クランペット！ 骨と皮じゃないか。\n誰もごはんをくれないのか？"),
        (18, 2, "right*4 down*5", "Second Class! Supper!\nAnd you needn't think I'm fond of you.",
            "フツウビン！ ごはんだよ！\n言っとくけど、情なんか移ってないからね"),
        (20, 7, "down right*2 down*5", "Tick! It's four o'clock somewhere. Biscuit?", "チク！ どこかはまだ四時だよ。ビスケットはいかが？"),
        (17, 13, "left*4 up*3", "Admiral! All paws on deck! It's egg.", "提督！ 総員、甲板へ！ 本日はたまご"),
    ];

    protected override void Play()
    {
        // These cells lie just below the cabin, whose last row is 29. Crawling is unlocked after
        // the move, once the player is out from under the low roof.
        foreach (var x in (ReadOnlySpan<int>)[8, 9])
            Step(x, 30, () =>
            {
                Go(MapIds.AMBREN, 9, 15, Down);
                Do("/unlockcrawling");
            });
        TheLodger();
        // The flap opens only while the cat is missed. It leads to row 16 and the way back starts
        // at row 17, so the player doesn't arrive on the return step. Going back ends at row 26,
        // one below the flap, for the same reason.
        Prop("cat flap", 13, 25, () => Text("A cat flap. It's latched, from the cat's side.", "猫の戸。掛け金がかかっている。猫の側から。"))
            .When(CatFlap.IS_MISSED, () => ThroughTheFlap(16, Up)).IsWalkedInto();
        Step(13, 17, () => ThroughTheFlap(26, Down));
        // Made before the suppers, because the last of them makes all the kittens jump. They are
        // there from the start but not seen until AllAreFed.
        var kittens = Kittens();
        for (var home = 0; home < HOMES.Length; home++)
            Supper(home, kittens);
        TheNursery();
        Prop("letter", 23, 3).On(EventLayer.BelowCharacters).Gone(Own(0));
        Cache(23, 3, Own(0), POSTCARD,
            () => Text("A postcard has slipped between the boards\nof the Post House. Don't tell Ma.",
                "郵便局の床板のすきまから、絵はがきが落ちている。\n母さんには内緒。"),
            () => Text("Overhead, somebody is stamping something. Hard.", "頭の上で、誰かが消印を押している。力いっぱい。"));
    }

    /// <summary>
    /// Both sides of the flap are on this same map and in column 13, so the row and the direction
    /// are all that differs.
    /// </summary>
    private void ThroughTheFlap(int row, Direction way)
    {
        Sound("letterbox", 60, 130);
        Go(MapIds.UNDER_AMBREN, 13, row, way);
    }

    private void TheLodger()
    {
        Prop("lodger", 15, 27, () =>
        {
            Say("Mind your head. I do.\nIt's all I've got left of the ship.", "頭に気をつけな。おれは気をつけてる。\n船から残ったのは、これだけでね");
            Duvo("A letter for the Lodger under the Inn.", "「宿屋の床下　間借り人さま」に、お手紙です。");
            Say("\"The rent is late.\" Ha!\nTell Bess: so is everything.", "「家賃が遅れています」。は！\nベスに言っとくれ。何もかもだって");
            // The switch is set before the shared scene is called, so that the scene already finds
            // this letter delivered.
            Set(PYM_HAS_HIS);
            Call(AmbrenScenes.ONE_DELIVERED);
        })
            .When(PYM_HAS_HIS, () => Say("A proper cabin, this. Low, dark, and somebody\nabove who stamps about.",
                "いい船室だろう。低い、暗い、\n上で誰かがどたどた歩く"))
            .AfterEight(() => Say("They say it's like this outside now.\nI always was ahead of the fashion.",
                "今じゃ外もこんなふうだって？\n昔から、流行の先を行くたちでね"))
            .Called("Lodger");
        Sign(11, 26, "An anchor, in case the inn drifts.", "いかり。宿屋が流されないように。");
        Sign(19, 26, "Ship's biscuit. Best before Wednesday.", "乾パン。賞味期限：水曜日。");
    }

    /// <summary>She waits under each flap until she is called, eats, and is off to the next.</summary>
    private void Supper(int home, Someone[] kittens)
    {
        // The order of HOMES is the order of the round, and home is compared with the count.
        // Adding or moving an entry also shifts the lines in Remark that go by index.
        var (x, y, onwards, calls, japanese) = HOMES[home];
        var flap = Prop("cat flap", x, y, () => Say(calls, japanese));
        Prop("bowl", x + 1, y + 1).On(EventLayer.BelowCharacters);
        // Each home has a cat of its own, and only the one whose index equals SUPPERS is due. Her
        // run need not reach the next flap: from 8,3 "right*8" ends at 16,3, two cells short of
        // the cat that is due at 18,3.
        Latecomer(Cast.Cat, x, y + 1, Up, CatFlap.SUPPERS.Is(home), () =>
        {
            Sound("letterbox", 60, 130);
            Emote(flap, Mark.Song);
            Say(calls, japanese);
            Sound("meow");
            Walk(ME, "jump land");
            Remark(home);
            Walk(ME, "ghost faster " + onwards);
            // The count goes up only after the run, since it also decides which cat is there.
            // Raised sooner, it would end this cat's turn while she is still on her way.
            Add(CatFlap.SUPPERS, 1);
            // Homes 0 to 4 stop here. Only home 5 goes on to the kittens, who can be seen by now
            // because the line above has made the count six.
            if (home < HOMES.Length - 1)
                return;
            Sound("meow", 60, 150);
            foreach (var kitten in kittens)
                Send(kitten, "jump land");
            Arrive();
        });
    }

    private void Remark(int home)
    {
        // Homes 2 and 4 have no remark. The last is found by the length of HOMES and the others by
        // fixed index.
        if (home == 0)
            Duvo("There you are. Come h… Wait!", "いた。おうちに……待って！", Surprised);
        else if (home == 1)
            Duvo("That isn't your name.", "それ、きみの名前じゃないでしょ。", Doubtful);
        else if (home == 3)
            Duvo("…Ma?", "……母さん？", Surprised);
        else if (home == HOMES.Length - 1)
            Duvo("Six suppers, and she hasn't swallowed one.\nShe's carrying them.", "六回ぶん、ひと口も飲みこんでない。\n……運んでるんだ。", Surprised);
    }

    /// <summary>
    /// Tied to the length of HOMES, so a seventh home would also put off the kittens, the wool and
    /// the mother.
    /// </summary>
    private static Condition AllAreFed => CatFlap.SUPPERS >= HOMES.Length;

    /// <summary>They keep under the straw until their mother is back with all six suppers.</summary>
    private Someone[] Kittens() =>
    [
        .. new[] { (12, 8, 0), (14, 8, 1), (11, 9, 2), (15, 9, 0), (12, 10, 1), (14, 10, 2) }.Select(((int X, int Y, int Coat) kitten) =>
            Add($"kitten {kitten.Coat}", kitten.X, kitten.Y).When(null).IsNotSeen().On(EventLayer.BelowCharacters)
                .When(AllAreFed, () => Sound("meow", 60, 150)).Shows($"kitten {kitten.Coat}").On(EventLayer.SameAsCharacters)),
    ];

    private void TheNursery()
    {
        // The wool sits in the passage one cell wide that joins the ring to the nursery, so nobody
        // gets in before all are fed. The cat's own last run goes through it as a ghost.
        Prop("wool", 13, 12, () => Text("A ball of wool, wedged tight.\nBehind it something very small sneezes.",
            "毛糸玉が、ぎゅっと詰めてある。\n奥で、とても小さなくしゃみ。"))
            .Gone(AllAreFed);
        Latecomer(Cast.Cat, 13, 9, Down, AllAreFed, () => Once(CatFlap.KITTENS_ARE_FOUND, () =>
        {
            Emote(ME, Mark.Heart);
            Duvo("Six. One for each house.", "六匹。一軒に一匹。", Smiling);
            Duvo("You're not lost. You're on your round.", "迷子じゃなくて、配達中だったんだね。");
            Sound("meow");
            Duvo("I'll tell Bess. One carrier to another.", "ベスには、わたしから言っておく。同業のよしみで。", Glad);
        }, () => Sound("meow"))).Called("Mother");
    }
}

/// <summary>Bess's cat has not come home. Not to that one.</summary>
internal static class CatFlap
{
    /// <summary>
    /// The switches and the counter are derived from this number: SUPPERS is 130 + 3 * 3 = 139.
    /// Changing it moves them all.
    /// </summary>
    public const int QUEST = 3;

    public static readonly Switch IS_MISSED = Quest(QUEST, 0), KITTENS_ARE_FOUND = Quest(QUEST, 1), IS_HOME = Quest(QUEST, 4);

    /// <summary>How many of them she has called for.</summary>
    public static readonly Variable SUPPERS = new(130 + 3 * QUEST);
}
