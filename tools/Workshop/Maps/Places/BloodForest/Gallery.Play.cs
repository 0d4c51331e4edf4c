using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Gallery
{
    public const int LONG_LETTER = 10;

    /// <summary>Lady Hallow has asked for the slab to be read.</summary>
    public static readonly Switch IS_WANTED = Story.Quest(LONG_LETTER, 0);

    private const int EASEL_SWITCHES = 501, VERSE_SWITCHES = 146;

    /// <summary>How the paintings stand in the switches of an easel.</summary>
    private static readonly int[] ORDER = [22, 25, 26, 24, 23, 21, 20, 19];

    /// <summary>What hung where when it was true, from left to right, and what Mira can make out of the verse before that.</summary>
    private static readonly (int[] Paintings, string English, string Japanese)[] VERSES =
    [
        ([24, 21, 22], "First verse: candles for dinner. Then a night. Then they are like gods.", "第一節。晩餐のろうそく。次に、夜。そして、神のごとく。"),
        ([22, 21, 26], "Second verse: like gods. The same night again. Then they wither.", "第二節。神のごとく。また同じ夜。そして、枯れる。"),
        ([26, 24, 20], "Third verse: withered, they light the candles. Then a light is bent round a stone.", "第三節。枯れた者が、ろうそくをともす。そして、光が石をめぐって曲がる。"),
        ([23, 20, 25], "Fourth verse: some artifacts. The bent light. Then somebody prophesied, with a bag.", "第四節。遺物。曲がる光。そして、かばんを持った予言の人。"),
        ([23, 19, 20], "Fifth verse: the artifacts, four lights, and the bent one last.", "第五節。遺物、四つの明かり、最後に曲がる光。"),
        ([19, 25, 22], "Last verse: four lights, the one with the bag, and like gods again.", "最後の節。四つの明かり、かばんの人、そしてまた、神のごとく。"),
    ];

    private static readonly (int X, int Y)[] EASELS = [(7, 9), (13, 11), (19, 9)];

    protected override void Play()
    {
        for (var x = 12; x <= 14; x++)
        {
            Step(x, 15, () => Go(245, 32, 5, Down));
            Spot(x, 6, ReadTheSlab).Called("Slab");
        }
        var judge = Add("Scene", 0, 0).When(null, Judge).IsNotSeen().Starts(Trigger.None, EventLayer.BelowCharacters);
        foreach (var (i, (x, y)) in EASELS.Index())
        {
            var easel = Spot(x, y, () => Hang(i + 1, judge)).Called($"Easel {i + 1}");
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

    private static Switch Hangs(int easel, int painting) => new(EASEL_SWITCHES + (easel - 1) * ORDER.Length + Array.IndexOf(ORDER, painting));

    private static Switch IsRead(int verse) => new(VERSE_SWITCHES + verse);

    private void ReadTheSlab()
    {
        Do("/vampiretranslator");
        Wait(0.1);
        If(!IS_WANTED, Leave);
        foreach (var (verse, (_, english, japanese)) in VERSES.Index())
            If(!IsRead(verse), () =>
            {
                Once(Own(1), () => Mira("I can make out three pictures to a verse. They go on the easels, left to right.", "一節につき、絵が三枚読み取れる。イーゼルに、左から順にかけよう。"));
                Mira(english, japanese);
                Leave();
            });
    }

    private void Hang(int easel, Someone judge) => If(!IS_WANTED, () => Text("An empty easel. It looks expectant.", "空のイーゼル。何かを待っている。"), () =>
    {
        Tutorial(Tutorials.VampireProphecy);
        Do($"/vampireprophecy {easel}");
        // The command is done before the player has chosen. A wait ends only when the map goes on.
        Wait(0.1);
        Call(judge);
    });

    private void Judge()
    {
        foreach (var (verse, (paintings, _, _)) in VERSES.Index())
            If(Hangs(1, paintings[0]) & Hangs(2, paintings[1]) & Hangs(3, paintings[2]) & !IsRead(verse), () =>
            {
                Set(IsRead(verse));
                Add(Count, 1);
                Sound("Enchanting");
                Flash(31, 10, 10, 0.5, wait: true);
                If(Count >= VERSES.Length, AllRead,
                    () => Mira("There. A verse of the slab makes sense now. Let's see what the next one wants.", "よし。石板の一節が読めるぞ。次の節も見てみよう。", Smiling));
            });
    }

    private void AllRead()
    {
        Mira("\"We must find a human thrall.\" No. The word is \"one bound to carry\".", "「人間のしもべを探せ」……違う。この語は「運ぶと誓った者」だ。", Surprised);
        Duvo("And the eight artifacts are my rings. They were looking for a postman.", "八つの遺物は、この消印の輪。探してたのは、郵便屋さんだよ。", Surprised);
        Mira("It's not a threat. It's a plea, translated by somebody who sells remedies. In the cellar.", "脅しじゃない。嘆願だ。訳したのは、薬を売る人物。地下のな。");
        QuestDone(LONG_LETTER, 1);
    }
}
