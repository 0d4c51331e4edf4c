using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>Two people wrote to each other by bottle, sixty years ago. Twelve sank.</summary>
internal sealed class BottlePost : SceneBook
{
    public const int QUEST = 12, BOTTLE = 348, ALL = 12, UNCORKED = 400 + 10 * QUEST;

    /// <summary>The kind of node that they lie in.</summary>
    public const int GLASS = 7;

    private const int FIRST_SWITCH = 4;

    public static readonly Switch JORY_ASKED = Story.Quest(QUEST, 0), HAVE_TURNED_ROUND = Story.Quest(QUEST, 4);
    public static readonly Variable FOUND = new(130 + 3 * QUEST);

    /// <summary>In whichever order the bottles come up, this is the order in which they are read.</summary>
    private static readonly (string English, string Japanese)[] SLIPS =
    [
        ("Is anybody there? I am twenty and can't sleep. E.", "誰かいますか。二十歳。眠れません。エ"),
        ("I am there. I can't either. Write again! O.", "います。こちらも眠れません。また書いて！ オ"),
        ("No answer. Perhaps it was too forward. E.", "返事なし。なれなれしすぎたでしょうか。エ"),
        ("No answer. I'll use a bigger bottle. O.", "返事なし。もっと大きなびんにします。オ"),
        ("I sit by the cold pool and watch for glass. E.", "冷たい池のそばで、びんを待っています。エ"),
        ("I sit by the cold pool and watch for glass. O.", "冷たい池のそばで、びんを待っています。オ"),
        ("There's a man behind me who sighs. So tiresome. E.", "うしろの男の人が、ため息ばかり。うんざり。エ"),
        ("The woman behind me hums. I've got used to it. O.", "うしろの女の人の鼻歌にも、慣れました。オ"),
        ("Forty, by the inn's count. The sighing man had a cold. I worried. E.", "宿屋の数えで四十。ため息の人が風邪で、心配でした。エ"),
        ("If you never come, I might ask her name. O.", "あなたが来ないなら、あの人の名前を聞こうかと。オ"),
        ("This is my last bottle. I looked every day. E.", "これが最後のびん。毎日、探しました。エ"),
        ("Out of corks. I looked every day. O.", "栓が尽きました。毎日、探しました。オ"),
    ];

    /// <param name="bottle">From 0 to 11.</param>
    public static Switch IsFound(int bottle) => Chapter(1, FIRST_SWITCH + bottle);

    public static Switch[] AreFound(int first, int many) => [.. Enumerable.Range(first, many).Select(IsFound)];

    protected override void Scenes() => Write(UNCORKED, "A bottle is uncorked", () =>
    {
        // She has to come up first.
        Wait(2);
        Sound("jar opened");
        for (var i = 0; i < SLIPS.Length; i++)
        {
            var (english, japanese) = SLIPS[i];
            If(FOUND.Is(i), () => Text("A bottle, with a slip in it:\n" + Speech.Quoted(english),
                "びんの中に、紙きれ。\n" + Speech.QuotedInJapanese(japanese)));
        }
        Add(FOUND, 1);
        Give(BOTTLE);
    });
}
