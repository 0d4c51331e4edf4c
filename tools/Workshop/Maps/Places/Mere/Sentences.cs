/*
 * Holds the stock of lines from which Duvo's letter to Baramon can be put together, in English and
 * Japanese. PARTS groups the sentences by their place in the letter, and each Sentence carries its
 * own answer, so that a choice and Baramon's reply can't drift apart. WasHeard turns the quest
 * number or variant of an entry into a condition on the story, which decides whether she knows
 * that sentence. The pairs at the end are fixed lines with neither a condition nor an answer.
 */
namespace Quillmere.Workshop.Maps;

/// <summary>Something that Duvo may write, and what Baramon says when he reads it.</summary>
/// <param name="Quest">Where she heard it; 0 for what nobody could miss.</param>
/// <param name="Variant">Which of Wick's last lines it is.</param>
internal sealed record Sentence(int Quest, string English, string Japanese, string Answer, string AnswerInJapanese, int Variant = 0)
{
    /// <summary>
    /// A Variant above 0 wins over Quest: the four sentences with Quest 30 ask LAST_LINE for 1, 2,
    /// 3 or 4, so that she knows the one line that was said to her and not its three alternatives.
    /// An entry without a variant asks for stage 4 of its quest, as new(24, …) becomes
    /// Story.Quest(24, 4). A new alternative needs a number that LAST_LINE can really hold.
    /// </summary>
    public Condition WasHeard => Variant > 0 ? Quarry.LAST_LINE.Is(Variant) : Story.Quest(Quest, 4);
}

/// <summary>She has never written a letter. But people have said things to her, and she has kept them.</summary>
internal static class Sentences
{
    /// <summary>For the beginning, the middle and the end, each in the order in which they come to her mind.</summary>
    public static readonly Sentence[][] PARTS =
    [
        [
            new(24, "There is a place for you.", "あなたの場所は、あります。", "A place. Not a drawer?", "場所。引き出しじゃなくて？"),
            new(21, "Wish you were here.", "きみがいればいいのに。", "Nobody has ever wished that.", "そんなこと、思われたことがない。"),
            new(10, "What were you hoping for?", "何を、望んでいたの？", "…This. I think it was this.", "……これだ。たぶん、これだった。"),
            new(13, "Come as you are.", "そのままで、いらして。", "Like THIS? I drip.", "このままで？ たれるよ。"),
            new(12, "I looked every day.", "毎日、探しました。", "And I was only next door.", "すぐとなりに、いたのに。"),
            new(3, "The flap is open.", "戸は、開いています。", "I never tried it. I thought it would be locked.", "試さなかった。閉まっていると思って。"),
            new(0, "Up you get.", "さあ、立って。", "I have been down here rather long.", "ずいぶん長く、座りこんでいた。"),
            new(0, "We promise to wait.", "お待ちすると、約束します。", "Even if I stammer?", "つかえながらでも？"),
        ],
        [
            new(16, "I still hum it.", "今も、口ずさんでいます。", "You remember how it went.", "覚えていてくれたんだ。"),
            new(19, "Leave the hole in.", "穴は、あけたままでいい。", "I needn't be mended first?", "直してからでなくて、いいの？"),
            new(14, "It was worth the wait.", "待ったかいが、ありました。", "I was so afraid it had gone cold.", "冷めてしまったと思っていた。"),
            new(17, "I meant every word.", "全部、本気でした。", "So did I. So did all of me.", "わたしもだ。わたしの全部が、そうだ。"),
            new(20, "You had it already.", "もう、持っていたんですよ。", "All this time? Where?", "ずっと？ どこに？"),
            new(2, "Take the good ones.", "よいのを、お取りなさい。", "There are some good ones. Underneath.", "よいのも、あるんだ。下のほうに。"),
            new(0, "I was never that angry.", "そんなに、怒ってなかった。", "…Not? I had it all worked out that you were.", "……そうなの？ 怒っているものと、決めていた。"),
            new(0, "Slow is fine. Lost is not.", "遅いのはいい。なくすのはだめ。", "Then I'm not lost. Only slow.", "じゃあ、なくなってない。遅いだけだ。"),
        ],
        [
            new(30, "You needn't answer. I'd like it, though.", "返事はなくても。でも、うれしいです。", "I might. A short one.", "書くかもしれない。短いのを。", 1),
            new(30, "I'm keeping the warm end of the bench.", "ベンチの日なたを、空けておきます。", "I have never been warm.", "日なたは、初めてだ。", 2),
            new(30, "I looked up. I'm glad I did.", "顔を上げて、よかったです。", "So am I.", "わたしもだ。", 3),
            new(30, "I'll be by the cart.", "荷車のそばにいます。", "I don't know which cart. It's a comfort.", "どの荷車か知らない。でも、安心する。", 4),
            new(26, "Look up.", "上を、ごらん。", "Lanterns. Are those for me?", "明かりだ。あれは、わたしに？"),
            new(25, "I'll leave a light on.", "明かりは、つけておきます。", "Then I could find my way.", "それなら、道が分かる。"),
            new(23, "Sleep well.", "おやすみなさい。", "May I? Is it all said?", "いいの？ もう全部、言えた？"),
            new(31, "It suits you.", "よく似合っています。", "It's only an envelope.", "ただの封筒だよ。"),
            new(0, "You are relieved. Thank you.", "交代です。ありがとう。", "Oh. I am. I'm so relieved.", "ああ。交代だ。やっと、下ろせる。"),
            new(0, "Come home.", "帰ってきて。", "I have such a lot of those to go to.", "帰る家が、こんなにたくさんある。"),
        ],
    ];

    /// <summary>
    /// Plain pairs rather than Sentences, as nothing has to be heard before they can be used and
    /// Baramon has no reply to them. One declaration gives them all the same tuple type, so a
    /// further line needs just a name and its two texts, English first.
    /// </summary>
    public static readonly (string English, string Japanese)
        GREETING = ("Dear all of you,", "みなさんへ"),
        ALDRICS = ("You need not knock.", "ノックは、ご無用です。"),
        MIRAS = ("Tomorrow: I don't know.", "明日の予報。分からない。"),
        CORINS = ("Late still counts.", "遅れても、来たことになる。"),
        SIGNATURE = ("Duvo Vessane", "デューヴォ・ヴェサン");
}
