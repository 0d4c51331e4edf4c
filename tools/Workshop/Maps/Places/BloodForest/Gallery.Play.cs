/*
 * Runs the riddle of the slab, whose six verses are each answered by three paintings on three
 * easels. ReadTheSlab shows the slab and calls the clue scene, which speaks of the first unread
 * verse. Hang opens the screen for one easel and then calls the judge scene, which waits for a
 * full row, marks a verse as read or tells how near it was, hands the paintings back and calls the
 * clue again. What hangs and what has been read is kept in switches, found through Hangs and
 * IsRead; Count is only scratch space.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Gallery
{
    public const int LONG_LETTER = 10;

    /// <summary>Lady Hallow has asked for the slab to be read.</summary>
    public static readonly Switch IS_WANTED = Story.Quest(LONG_LETTER, 0);

    /// <summary>
    /// First numbers of two blocks. Three easels with eight paintings each take 501 to 524, and the
    /// six verses take 146 to 151.
    /// </summary>
    private const int EASEL_SWITCHES = 501, VERSE_SWITCHES = 146;

    /// <summary>How the paintings stand in the switches of an easel.</summary>
    private static readonly int[] ORDER = [22, 25, 26, 24, 23, 21, 20, 19];

    private static readonly int[] IN_THE_HOUSE = [21, 22, 24, 26];

    /// <summary>
    /// A verse's place here is its number in IsRead and the order in which clues are given. Each
    /// needs three paintings, one for each easel, and all of them have to be in ORDER. Paintings
    /// recur, as 24 does in the first and third verse, so Judge has to give them back.
    /// </summary>
    private static readonly Verse[] VERSES =
    [
        new([24, 21, 22],
            ("First verse: they dress for dinner. They watch the night out. They are magnificent.", "第一節。晩餐の身なりをする。夜を終わりまで見る。そして、堂々たる姿。"),
            ("\"To make us gods.\" Nobody talks like that at dinner. Somebody has improved this.", "「我らを神に」。食卓でこんな話し方はしない。誰かが手を入れたな。")),
        new([22, 21, 26],
            ("Second verse: one sofa, before and after. And between them, the long night that did it.", "第二節。同じ長椅子の、前と後。そのあいだに、あの長い晩。"),
            ("\"We went to war.\" The same verb also means \"we stopped visiting\".", "「戦った」か。同じ動詞には「行き来をやめた」の意味もある。")),
        new([26, 24, 20],
            ("Third verse: the cushions outlast them. Still they lay the table. Then something goes looking.",
                "第三節。クッションより先に老いる。それでも食卓は整える。そして、何かが探しに出る。"),
            ("\"Our curse\" is cut over an older word. The older word is \"trouble\".", "「呪い」の下に、古い語の跡がある。もとは「困りごと」だ。")),
        new([23, 20, 25],
            ("Fourth verse: what was taken for a weapon. What goes round a stone. Who is late.", "第四節。武器と思われたもの。石をめぐるもの。遅れている者。"),
            ("\"Thrall.\" I don't trust that word. I'll come back to it.", "「しもべ」。この語は怪しい。あとで考えよう。")),
        new([23, 19, 20],
            ("Fifth verse: eight of one thing, four of another, and then every colour there is.", "第五節。まず八つ。次に四つ。そして、ありったけの色。"),
            ("\"We will.\" The old script has no \"will\". It only has \"should so like to\".", "「集めよう」か。古い文字に、そんな強い形はない。「集められたらねえ」だ。")),
        new([19, 25, 22],
            ("Last verse: those who stay up, she who carries, and the family as it would like to be.", "最後の節。起きている者たち。運ぶ者。そして、一家がなりたかった姿。"),
            ("\"What we were meant to be.\" No threat ends like that.", "「あるべき姿に」。脅し文句は、こんな終わり方をしない。")),
    ];

    private static readonly (int X, int Y)[] EASELS = [(10, 9), (13, 10), (16, 9)];

    private static Condition AllAreRead => VERSES.Index().Select(verse => (Condition)IsRead(verse.Index)).Aggregate((all, one) => all & one);

    /// <summary>
    /// Judge's note to itself: set when a row matched an unread verse, and cleared before each new
    /// test.
    /// </summary>
    private Switch RowWasRight => Own(2);

    protected override void Play()
    {
        // Nothing on the map sets this scene off; it runs only when called. So the three tiles of
        // the slab and the judge share one copy.
        var clue = Add("Scene", 1, 0).When(null, TellWhatIsNext).IsNotSeen().Starts(Trigger.None, EventLayer.BelowCharacters);
        for (var x = 12; x <= 14; x++)
        {
            Step(x, 15, () => Go(MapIds.HALLOW_HOUSE, 32, 5, Down));
            Spot(x, 6, () => ReadTheSlab(clue)).Called("Slab");
        }
        var judge = Add("Scene", 0, 0).When(null, () => Judge(clue)).IsNotSeen().Starts(Trigger.None, EventLayer.BelowCharacters);
        foreach (var (i, (x, y)) in EASELS.Index())
        {
            var easel = Spot(x, y, () => Hang(i + 1, judge)).Called($"Easel {i + 1}");
            // One page for each painting, shown while its switch is on. Each repeats the deed of
            // the empty easel, so that a filled one still answers.
            foreach (var painting in ORDER)
                easel.When(Hangs(i + 1, painting), () => Hang(i + 1, judge)).Shows($"painting {painting}").On(EventLayer.SameAsCharacters);
        }
        Chest(22, 11, Own(0), DAY_STAMP);
        Sign(5, 5, "\"Great-uncle Osric, shortly before tomorrow.\"", "「大叔父オズリック、明日の少し前」");
        Sign(19, 5, "\"The family, at the last sunrise. Blurred.\nThey were running.\"", "「一家、最後の日の出にて」\nぶれている。走っていたらしい。");
        foreach (var x in (ReadOnlySpan<int>)[18, 19])
            Sign(x, 14, """
                Paintings, whereabouts. "Artifacts: pirates.
                Refraction: Brenna's, not called for.
                Four Lights: Pelluna post branch. Prophecy: Ostrey."
                """,
                "絵の行方。「遺物：海賊。\n屈折：ブレナの店、引き取り手なし。\n四つの明かり：ペルーナ支局。予言：オストレイ」");
    }

    /// <summary>
    /// Easel 2 with painting 24, fourth in ORDER, gives 501 + 8 + 3 = 512. The painting has to be
    /// in ORDER: IndexOf gives -1 for any other, and the switch would belong to something else.
    /// </summary>
    private static Switch Hangs(int easel, int painting) => new(EASEL_SWITCHES + (easel - 1) * ORDER.Length + Array.IndexOf(ORDER, painting));

    private static Switch IsRead(int verse) => new(VERSE_SWITCHES + verse);

    /// <summary>
    /// Names the three easels one by one, so a fourth would need a term of its own here.
    /// </summary>
    private static Condition IsElsewhere(int painting) => !Condition.Has(painting) & !Hangs(1, painting) & !Hangs(2, painting) & !Hangs(3, painting);

    private void ReadTheSlab(Someone clue)
    {
        ShowTheSlab();
        If(!IS_WANTED, Leave);
        Once(Own(1), () => Mira("I can make out three pictures to a verse. They go on the easels, left to right.", "一節につき、絵が三枚読み取れる。イーゼルに、左から順にかけよう。"));
        Call(clue);
    }

    private void ShowTheSlab()
    {
        Do("/vampiretranslator");
        UntilTheMapGoesOn();
    }

    // An order is done before its screen has opened. A wait ends only when that has closed again.
    private void UntilTheMapGoesOn() => Wait(0.1);

    private void TellWhatIsNext()
    {
        // Leave at the end of the branch stops the scene, so only the first unread verse is spoken
        // of. The inner one stops it at the first painting that is missing, so two missing ones
        // bring a single hint.
        foreach (var (number, verse) in VERSES.Index())
            If(!IsRead(number), () =>
            {
                Mira(verse.Clue.English, verse.Clue.Japanese);
                foreach (var painting in verse.Paintings)
                    If(IsElsewhere(painting), () =>
                    {
                        // A plain if, since the painting's number is fixed; If is for what changes
                        // in play, such as switches and what she carries.
                        if (IN_THE_HOUSE.Contains(painting))
                            Mira("We haven't got all three. The lady said there were four in the house.", "三枚そろっていないな。屋敷の中に四枚あると、夫人が言っていた。");
                        else
                            Mira("We haven't got all three. There's a list of the ones that travelled, on the desk.", "三枚そろっていないな。旅に出た絵の一覧が、机の上にある。");
                        Leave();
                    });
                Leave();
            });
    }

    /// <summary>
    /// Before the slab is wanted the easel only has a text, and once all verses are read nothing
    /// more can be hung. Otherwise the judge is called after each visit to the screen, whether or
    /// not the row is full.
    /// </summary>
    private void Hang(int easel, Someone judge) => If(!IS_WANTED, () => Text("An empty easel. It looks expectant.", "空のイーゼル。何かを待っている。"), () =>
    {
        If(AllAreRead, () =>
        {
            Text("It has said what it had to say.", "言うべきことは、もう言い終えた。");
            Leave();
        });
        Once(Own(3), () =>
        {
            Tutorial(Tutorials.VampireProphecy);
            // Or the hint's window would stand still, half closed, among the paintings.
            Wait(0.4);
        });
        Do($"/vampireprophecy {easel}");
        UntilTheMapGoesOn();
        Call(judge);
    });

    /// <summary>Every full row gets its answer and comes down again, for what hangs can't be chosen for another easel.</summary>
    private void Judge(Someone clue)
    {
        // Counts the paintings that hang. Two of them give 2, which is less than the three easels,
        // and the row stays up for the next one.
        Set(Count, 0);
        ForWhatHangs((_, _) => Add(Count, 1));
        If(Count < EASELS.Length, Leave);
        Wait(0.5);
        Set(RowWasRight, false);
        // The row may answer any unread verse, not just the one the clue was about. A row for a
        // verse already read counts as wrong.
        foreach (var (number, verse) in VERSES.Index())
            If(Hangs(1, verse.Paintings[0]) & Hangs(2, verse.Paintings[1]) & Hangs(3, verse.Paintings[2]) & !IsRead(number), () =>
            {
                Set(IsRead(number));
                Set(RowWasRight);
                Sound("Enchanting");
                Flash(31, 10, 10, 0.5, wait: true);
                ShowTheSlab();
                Mira(verse.Remark.English, verse.Remark.Japanese);
            });
        // Leaves before the paintings are handed back, so the last row stays on the easels.
        If(AllAreRead, () =>
        {
            AllRead();
            Leave();
        });
        // Has to come before the row is taken down, because it reads the same switches.
        If(!RowWasRight, TellHowNear);
        ForWhatHangs((hangs, painting) =>
        {
            Set(hangs, false);
            Give(painting);
        });
        Call(clue);
    }

    private void TellHowNear()
    {
        // Count is used afresh here. It can't reach 3, for such a row would have been found right
        // in Judge. If the first unread verse is 24, 21, 22, then 24, 22, 21 gives 1.
        Set(Count, 0);
        CountWhatFits(0);
        If(Count.Is(0), () => Mira("No, that's nonsense. Good grammar, but nonsense. Down they come.", "だめだ、意味が通らない。文法は合っているが。全部外そう。"));
        If(Count.Is(1), () => Mira("One of them is in its place. The rest is nonsense. Down they come.", "一枚は、場所が合っている。あとは意味が通らない。外そう。", Doubtful));
        If(Count.Is(2), () => Mira("So near. Two are in their places, and the third makes nonsense of them.", "惜しい。二枚は合っている。残る一枚で台なしだ。", Doubtful));
    }

    /// <summary>Against the first verse from this one on that is still unread.</summary>
    private void CountWhatFits(int verse)
    {
        // Goes on to the next verse only where this one is read, and ends after the last. With the
        // first two read, the row is measured against the third, and no other verse adds to Count.
        if (verse < VERSES.Length)
            If(IsRead(verse), () => CountWhatFits(verse + 1), () =>
            {
                foreach (var (i, painting) in VERSES[verse].Paintings.Index())
                    If(Hangs(i + 1, painting), () => Add(Count, 1));
            });
    }

    private void ForWhatHangs(Action<Switch, int> deed)
    {
        // Tries all 24 pairs of easel and painting, and hands the deed the switch as well, so that
        // Judge can clear it.
        for (var easel = 1; easel <= EASELS.Length; easel++)
            foreach (var painting in ORDER)
                If(Hangs(easel, painting), () => deed(Hangs(easel, painting), painting));
    }

    private void AllRead()
    {
        Mira("Wait. \"We must find a human thrall.\" No! The word is \"one bound to carry\".", "待て。「人のしもべを見つけねば」……違う！ この語は「運ぶと誓った者」だ。", Surprised);
        Duvo("And the eight artifacts are my rings. They were looking for a postman.", "八つの遺物は、この消印の輪。探してたのは、郵便屋さんだよ。", Surprised);
        Mira("It's not a threat. It's a plea, translated by somebody who sells remedies. In the cellar.", "脅しじゃない。嘆願だ。訳したのは、薬を売る人物。地下のな。");
        QuestDone(LONG_LETTER, 1);
    }

    /// <param name="Paintings">From left to right.</param>
    /// <param name="Clue">What Mira can make out beforehand. It goes by the paintings' captions.</param>
    /// <param name="Remark">What she thinks of the translation.</param>
    private sealed record Verse(int[] Paintings, (string English, string Japanese) Clue, (string English, string Japanese) Remark);
}
