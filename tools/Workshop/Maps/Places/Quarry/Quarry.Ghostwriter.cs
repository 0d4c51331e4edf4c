/*
 * Runs the love-letter quest, from Wick's dictation to a picnic on a ledge. Three switches carry
 * it forward: IS_WRITTEN after Dictation, IS_READ after MabelReads, SIT_TOGETHER after TheAnswer.
 * Wick, the carter and Mabel change their words by them, and none is switched off again here. The
 * chosen ending travels apart from these, as a number in LAST_LINE that Dictation stores and
 * MabelReads turns back into words. Ghostwriter is called from Play and sets all the people down.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

// Wick is in love with a baker. He has seen her drive.
internal sealed partial class Quarry
{
    /// <summary>
    /// GHOSTWRITER is the quest's number, and both its switches and its variable are worked out
    /// from it. Changing it moves them all at once.
    /// </summary>
    private const int GHOSTWRITER = 30, LOVE_LETTER = 420, SCROLL = 1179, BUN = 1245, GREEN_SEAL = 1259;

    public static readonly Switch IS_READ = Story.Quest(GHOSTWRITER, 1);

    private static readonly Switch
        IS_WRITTEN = Story.Quest(GHOSTWRITER, 0),
        SIT_TOGETHER = Story.Quest(GHOSTWRITER, 2), HEARD_THE_LINE = Story.Quest(GHOSTWRITER, 4);

    /// <summary>Which of the lines below ends the letter. One day Duvo will need it herself.</summary>
    internal static readonly Variable LAST_LINE = new(130 + 3 * GHOSTWRITER);

    /// <summary>
    /// The order counts, because the place in this list is what gets stored. A new line belongs at
    /// the end; put it first and a stored 2 would bring up another sentence. The choice and the
    /// reading both run over the whole list, so neither needs a change.
    /// </summary>
    private static readonly (string English, string Japanese)[] LAST_LINES =
    [
        ("You needn't answer. I'd like it, though.", "返事はなくても。でも、うれしいです。"),
        ("I'm keeping the warm end of the bench.", "ベンチの日なたを、空けておきます。"),
        ("I looked up. I'm glad I did.", "顔を上げて、よかったです。"),
        ("I'll be by the cart.", "荷車のそばにいます。"),
    ];

    private void Ghostwriter()
    {
        // IS_WRITTEN is still on when IS_READ comes on, so both conditions hold and the later one
        // has to win. Keep them in the order of the story. Gone takes Wick from the yard with the
        // same switch that brings him to the picnic.
        Person(Cast.Wick, 7, 76, Left, Dictation)
            .When(IS_WRITTEN, () => Wick("Don't read it. Is it good?", "読まないで。いい手紙？"))
            .When(IS_READ, TheAnswer)
            .Gone(SIT_TOGETHER);
        Person(Cast.Carter, 4, 77, Down, "I drive the buns. I don't bake them.\nPeople will wave at me.",
            "わたしはパンを運ぶだけ。焼いてないの。\nなのに、みんな手を振るのよね。")
            .When(IS_WRITTEN, () => Say("\"To the Baker\"? Not me, love. I only drive.\nMabel bakes. Down by the oven, where it's warm.",
                "「パン屋さんへ」？ 私じゃないよ。運ぶだけ。\n焼くのはメイベル。下の、かまどのそば。"))
            .When(IS_READ, () => Say("So that's why he waves.\nI thought it was at the horse. I haven't got a horse.",
                "それで手を振ってたのか。\n馬にかと思ってた。馬、いないんだけど。"));
        // Here is the real baker; the carter above is the one Wick saw waving. MabelReads hangs on
        // IS_WRITTEN, so she can't be handed a letter that hasn't been dictated.
        Person(Cast.Mabel, 9, 90, Down, "Hard ones for the men. And one soft one,\nfor somebody who never looks up.",
            "固いのは、みんなに。柔らかいのをひとつ、\nちっとも顔を上げない誰かさんに。")
            .When(IS_WRITTEN, MabelReads)
            .When(IS_READ, () => Say("He'll find it in the bun.\nHe always starts with the middle.", "答えはパンの中。\nあの子、いつも真ん中から食べるの。"))
            .Gone(SIT_TOGETHER);
        ThePicnic();
    }

    private void Dictation()
    {
        Wick("What rhymes with baker?", "「パン屋」と韻を踏む言葉、ない？");
        Duvo("Later?", "「今夜」？ まだ来たことないけど。", Doubtful);
        Wick("She waved. At the cart. I was near the cart.", "手を振ってくれたんだ。荷車に。\nぼくは荷車のそばにいた。", Glad);
        Wick("You carry letters all day.\nYou must know how they go.", "毎日、手紙を運んでるんでしょ。\n書き方も知ってるよね。");
        // The quest starts inside the first answer. "Not now" sets nothing, so Wick asks again at
        // the next talk.
        Ask(Cast.Duvo, "I only know how heavy they are.", "知ってるのは、重さだけ。",
            ("Help him", "手伝う", () =>
            {
                Quest(GHOSTWRITER);
                Wick("I write, you say. How do they begin?", "ぼくが書く。きみが言う。書き出しは？");
                // The opening changes Wick's reply and nothing else. It isn't stored, so Mabel
                // never quotes it.
                Ask(Cast.Duvo, "The light ones begin with…", "軽い手紙の書き出しは……",
                    ("\"Dear Baker,\"",
                        "「パン屋さんへ」", () => Wick("Dear… Baker. That's her! It's like a portrait.", "パン屋さん……へ。まさに彼女だ！", Glad)),
                    ("\"You don't know me.\"",
                        "「はじめまして」", () => Wick("She doesn't! How did you know?", "そう、初めてなんだ！ なんで分かったの？", Surprised)),
                    ("\"About the buns:\"", "「パンの件ですが」", () => Wick("Strong. Businesslike. I'm blushing.", "力強い。事務的だ。照れるなあ。", Glad)));
                Wick("And the end? The end is the hard part.\nI always stop before it.", "結びは？ 結びが難しいんだ。\nいつも、その前でやめちゃう。");
                // Turns the list into choices, and the third line, at i = 2, stores 3. The cast is
                // there because a lambda inside this tuple has no target type to tell it that it
                // is an Action.
                Ask(null, "A postcard she once carried ended like this:", "いつか運んだはがきに、こんな結びがあった。",
                    [.. LAST_LINES.Select((line, i) => (line.English, line.Japanese, (Action?)(() => Set(LAST_LINE, i + 1))))]);
                Sound("pen writes");
                Wait(1);
                Wick("…Oh. That's what I mean.\nI've meant that all day.", "……ああ。それだ。\n今日ずっと、それが言いたかった。", Surprised);
                Wick("It's for the baker. Don't read it.\nIs it good?", "パン屋さんに。読まないで。\n……いい手紙？");
                Give(LOVE_LETTER);
                Set(IS_WRITTEN);
            }),
            ("Not now", "今はやめておく", () => Wick("No hurry. I've been at \"Dear\" since lunch.", "急がないよ。昼からずっと一文字目なんだ。")));
    }

    private void MabelReads()
    {
        Duvo("\"To the Baker.\" That's you?", "「パン屋さんへ」。あなたですか？");
        Say("I bake. So it must be.\nNobody writes to an oven.", "焼いてるのは私だから、そうなるね。\nかまどに手紙なんて、初めて");
        Take(LOVE_LETTER);
        Sound("letter opened");
        Wait(1.2);
        // Sets one test for each ending, and the stored number lets one of them through: with 2
        // stored, i = 1 matches and the bench is quoted. The Japanese loses its full stop, because
        // the closing quotation marks follow it directly.
        for (var i = 0; i < LAST_LINES.Length; i++)
        {
            var (english, japanese) = LAST_LINES[i];
            If(LAST_LINE.Is(i + 1), () => Text($"\"'{english}'\"", $"「『{japanese.TrimEnd('。')}』」"));
        }
        Wait(0.8);
        Say("Six hundred soft buns, and he never looked up\nfrom one of them.", "柔らかいのを六百個。\nあの子、一度も顔を上げなかったのに");
        Say("There. That's the answer.\nMind, it's hot.", "はい。これが返事。\n熱いから気をつけて");
        Set(HEARD_THE_LINE);
        // Moves Wick, the carter and Mabel on to their next words, so it waits until the reading
        // is over.
        Set(IS_READ);
    }

    private void TheAnswer()
    {
        Wick("Did she… Was there… That's a bun.", "彼女は……返事は……それ、パンだね。");
        Duvo("It's from the baker.", "パン屋さんから。", Smiling);
        Wick("But she's over there, by the cart.", "でも彼女は、そこの荷車に。", Surprised);
        Duvo("She drives.", "あの人は、運ぶ人。");
        Wait(1);
        Wick("…", "……", Surprised);
        Wick("It's soft in the middle.\nIt's always been soft in the middle.", "真ん中が柔らかい。\nいつも、真ん中が柔らかかった。");
        Wick("That was HER?", "あれ、その人だったの？", Surprised);
        Wick("I've been in love with the right buns\nand the wrong hat.", "パンは合ってた。\n帽子を間違えてた。", Glad);
        Wick("Take this. I was saving it for somebody brave.\nI have to climb something.",
            "これあげる。勇気のある人のために取っといたんだ。\nぼくは、登らなきゃ。");
        Emote(ME, Mark.Heart);
        // From 7,76 he goes two left and nine up, to 5,67. SIT_TOGETHER follows the walk, since it
        // removes him from the yard and would cut his exit short.
        Walk(ME, "ghost faster*2 left*2 up*9");
        Set(SIT_TOGETHER);
        Give(SCROLL);
        Give(BUN);
        QuestDone(GHOSTWRITER);
    }

    /// <summary>On a ledge that one can see from below and reach only from above.</summary>
    private void ThePicnic()
    {
        Ledge("21,39 22,39 23,39 24,39");
        // The switch that sends these two from below brings them here, so nobody is in two places.
        // The cups at 22,41 are there from the start and change their text by it too.
        Latecomer(Cast.Wick, 21, 41, Right, SIT_TOGETHER, () => Wick("What rhymes with Mabel?", "「メイベル」と韻を踏む言葉、ない？", Glad));
        Latecomer(Cast.Mabel, 24, 41, Left, SIT_TOGETHER, () => Say("Table. Eat your bun.", "「食べる」。ほら、パン。"))
            .When(Posts.HasLeft(Cast.Wick), () => Say("He's gone to hold a light for somebody. I said, wave at me with it.", "あの人、明かりを持ちに行ったの。それで手を振ってねって、言っといた。"));
        Spot(22, 41, () => Duvo("Two cups. The tea's still warm, and nobody's here.\nSomebody's hoping.",
            "カップがふたつ。お茶は温かくて、誰もいない。\n……誰かが、待ってるんだ。"))
            .When(SIT_TOGETHER, () => Text("Two cups. Both empty.", "カップがふたつ。どちらも、からっぽ。"));
        // The parcel asks nothing of the quest: whoever gets up here may open it. TinIsOpen is one
        // of the page's own switches, declared beside Play, and it takes the parcel away once the
        // seal has been given.
        Prop("parcel", 24, 40, () =>
        {
            Text("\"For whoever finds the way up here.\nNot you, Dorrick.\"", "「ここまで来られた人へ。\nドリックは除く」");
            Give(GREEN_SEAL);
            Set(TinIsOpen);
        }).Gone(TinIsOpen);
    }
}
