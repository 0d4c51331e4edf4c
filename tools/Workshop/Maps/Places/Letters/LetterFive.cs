using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>Inside the fifth letter: somebody who is paid to be strict looks for the right word for soup.</summary>
internal sealed class LetterFive() : LetterPage(289, 5, "night0")
{
    private static readonly (int X, int Y, string English, string Japanese, string Thought, string Gedanke)[] WORDS =
    [
        (4, 8, "\"Wet.\"", "「水っぽい」", "True. But of every soup.", "確かに。だが、どのスープもそうだ。"),
        (8, 6, "\"Brave.\"", "「勇敢」", "The leeks were. Not the soup.", "ねぎは、そうだった。スープは違う。"),
        (13, 7, "\"Hot.\"", "「熱い」", "It wasn't. He'd been looking out of the window.", "違う。窓の外を見ているうちに、冷めた。"),
        (7, 11, "\"Lonely.\"", "「ひとり」", "That was the table. It had two chairs.", "それは席のことだ。椅子は二つあった。"),
    ];

    protected override void Draw(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Room { Floor = Floors.Marble("bone5", "bone4"), Wall = WallPapers.Damask(40), High = 40 }, Region.Box(1, 4, 18, 9));
        land.Put("round table", "3,7 7,5 12,6 6,10 14,10").Put("dusk window", "4,3 9,3 15,3").Put("candelabra", "1,5 18,5").Put("chair", "16,10").Put("menu board", "10,12");
    }

    protected override void Play()
    {
        Begins(Own(9), () =>
        {
            Text("He writes reviews. People are afraid of him.\nTonight he can't find the word for the soup.", "彼は批評を書く。みんなに恐れられている。\n今夜は、スープを表す言葉が見つからない。");
        });
        for (var i = 0; i < WORDS.Length; i++)
        {
            var (x, y, english, japanese, thought, gedanke) = WORDS[i];
            var tried = Own(i);
            Step(x, y, () =>
            {
                Text($"{english}\n{thought}", $"{japanese}\n{gedanke}");
                Set(tried);
                Add(Count, 1);
            }).Shows("letter").LiesInTheWay().When(tried).IsNotSeen().Starts(Trigger.None, EventLayer.BelowCharacters);
        }
        foreach (var x in (ReadOnlySpan<int>)[14, 15])
            Spot(x, 10, () => Text("His table, by the window. Not yet: the word first.", "窓際の、自分の席。まだだ。まず、言葉を。")).When(Count >= WORDS.Length, TheWord);
    }

    private void TheWord()
    {
        Text("Behind the kitchen door somebody laughs,\nand somebody else joins in. Six people. An aunt.", "厨房の戸の向こうで誰かが笑い、\nほかの誰かもつられた。六人。おばが一人。");
        Wait(0.8);
        Sound("pen writes");
        Text("\"Soup cold.\"", "「スープは冷めていた」");
        Wait(1);
        Text("\"Otherwise the best evening of my life.\"", "「それ以外は、人生で最高の夜だった」");
        Wait(1);
        Set(FIFTH_LETTER_READ);
        QuestDone(8, 2);
        LeadsBackTo(109, 13, 10);
        Text("Nobody says anything. Then the smallest of the cooks\nsits down on the floor and cries into his hat.", "誰も何も言わない。やがて、いちばん小さな料理人が\n床に座りこみ、帽子に顔をうずめて泣いた。");
        Aunt("He liked it. Cold, and he LIKED it.", "お気に召したのね。冷めていたのに。", Surprised);
        Text("All over the room, people stand up, and find\nthat their legs remember how.", "部屋じゅうの客が立ち上がった。\n足は、歩き方を覚えていた。");
        IsFollowedBy(FIFTH_LETTER, SIXTH_LETTER);
        Duvo("\"Urgent.\" Underlined three times. Ostrey.", "「至急」。下線が三本。オストレイ行き。");
        Corin("…That's over the pass.", "……峠の、むこうだ。", Sad);
    }
}
