/*
 * Fills the town with its people and moves them as a crowd. Townspeople lists them, and Lives
 * turns each entry into somebody on the map whose words change with the story's flags. The
 * resulting Neighbours remember where each one stands at the tree. The evening's scenes hold on to
 * that array: Gather sends everybody to those places at once, and AllOf gives them one route
 * together.
 */
using static Quillmere.Direction;

namespace Quillmere.Workshop.Maps;

// A town that doesn't know, and then does.
internal sealed partial class Ostrey
{
    /// <summary>Somebody of the town, and where they stand when everybody is called to the tree.</summary>
    private sealed record Neighbour(Someone Who, int X, int Y, Direction Facing);

    /// <summary>
    /// What they do at the feast. A couple goes round in a ring, each on the tile that the other has left. Who hops right before a roof
    /// bumps their head on it, so they step away from it first.
    /// </summary>
    private const string LOOKS_ROUND = "face-left face-down face-right face-down", HOPS = "jump land wait face-left jump land wait face-right",
        SKATES = "left*2 up right*4 down left*2", LEADS = "ghost up right down left", FOLLOWS = "ghost left up right down";

    /// <returns>Liv is the first.</returns>
    private Neighbour[] Townspeople() =>
    [
        Lives(Cast.Liv, 19, 19, Down, (27, 20, Right),
            ("I'm staying up for the lanterns. I'm not even tired. I haven't been tired for ages.", "ちょうちんまで起きてるの。ぜんぜん眠くないよ。もうずーっと、眠くないの。"),
            ("I yawned! Did you see? It was enormous!", "あくび出た！ 見た？ すっごく大きいの！"), $"down {HOPS} up"),
        Lives(Cast.Pekka, 30, 26, Left, (35, 20, Left),
            ("I'm seven on Wednesday. It's taking a long time.", "水曜日で七つになるんだ。なかなか来ないね。"),
            ("They say I can be seven tonight. Just in case. It feels about the same, but taller.", "今夜から七つでいいって。念のため。あんまり変わらないけど、背が高い気がする。"),
            SKATES),
        Lives(Cast.Reeve, 35, 14, Down, (28, 17, Down),
            ("First the post, then the bell, then the lanterns. I have a speech. It gets shorter every time I think it over.",
                "まず郵便、次に鐘、それから点灯。あいさつも用意してあるの。考え直すたびに短くなるけど。"),
            ("I gave my speech. It was \"Thank you all for coming.\" A hundred years, and not a word too many.", "あいさつをしたわ。「みなさん、ようこそ」。百年かけて、むだがなくなった。"), $"right {HOPS} left"),
        Lives(Cast.Fiddler, 35, 16, Down, (34, 17, Down),
            ("Just tuning. The cold gets into the strings. It's funny, it doesn't get into me.", "調弦中。寒いと弦が狂ってね。妙だな、こっちはちっとも寒くない。"),
            ("It was in tune the whole time. I was only afraid to begin.", "音は、ずっと合ってたんだ。始めるのが怖かっただけで。")),
        Lives(Cast.SoupCook, 23, 20, Down, (25, 19, Right),
            ("Nobody's hungry. Two hundred people, and nobody's hungry. Is it the leeks?", "誰もおなかがすかないの。二百人もいて。ねぎのせいかしら。"),
            ("So it wasn't the leeks. Do you know, I'm relieved?", "ねぎのせいじゃなかったのね。なんだか、ほっとしたわ。"), HOPS),
        Lives(Guest(0), 22, 16, Down, (27, 18, Right),
            ("There was a rumble, a while back. Then a draught. Then nothing. I put it down to my stomach.", "さっき、ごろごろいってな。すきま風が来て、それきりだ。腹の音だろう。"),
            ("I think I knew. One doesn't like to be the first to say, at a party.", "気づいてはいたんだ。祭りの席で、言い出しにくくてな。")),
        Lives(Guest(1), 40, 20, Down, (35, 21, Left),
            ("We don't go up the east lane. No reason. It's just not a nice walk.", "東の道には行かないの。わけはないわ。気が進まないだけ。"),
            ("I went and looked at mine. It's been kept beautifully. They've got my age wrong, bless them. Downwards.",
                "自分のを見てきたわ。きれいにしてあった。年が間違ってたけど。若いほうに。")),
        Lives(Guest(2), 27, 19, Right, (25, 21, Right),
            ("I'm going to ask her to dance. As soon as the lanterns are lit. It's good to have time to prepare.", "あの人を踊りに誘うんだ。ちょうちんがついたらね。準備の時間があって助かるよ。"),
            ("I asked! She said she'd been about to give up. In another fifty years or so.", "誘えた！ そろそろあきらめる所だったって。あと五十年くらいで。"), LEADS),
        Lives(Guest(3), 28, 19, Up, (26, 21, Left),
            ("He's going to ask me to dance. I'm looking at this lantern so as not to rush him.", "あの人、わたしを誘う気なの。せかさないように、ちょうちんを見てるのよ。"),
            ("He treads on my feet, and I can't feel a thing. It's ideal.", "足を踏まれても、ちっとも痛くないの。理想的だわ。"), FOLLOWS),
        Lives(Guest(4), 47, 18, Left, (36, 19, Left),
            ("Hear that? Swish, swish, from up the lane. Every day. We think it's a bird.", "聞こえるか？ 道の先から、さっ、さっ、て。毎日だ。鳥だろうって話さ。"),
            ("It wasn't a bird, was it.", "鳥じゃ、なかったんだな。")),
        Lives(Guest(5), 10, 14, Down, (26, 19, Right),
            ("The stores have beds, if you're the sort that sleeps. We seem to have gone off it.", "眠るたちなら、お店にベッドがあるわ。わたしたちは、なんだか飽きちゃって。"),
            ("The night lasts until the post is done? Then walk, dear. Don't run.", "配達が終わるまで、夜なのね？ なら歩いてね。走らないで。")),
        Lives(Guest(6), 37, 15, Up, (37, 20, Left),
            ("Odd thing about our belfry. The stairs go down. I could have sworn they used to go up.", "うちの鐘楼、妙でな。階段が下りなんだ。前は上りだった気がするが。"),
            ("I built half this town. Twice, it turns out. The second time I didn't even notice.", "町の半分は、おれが建てた。二度もな。二度めは、自分でも気づかなかったが。")),
        Lives(Guest(7), 33, 26, Right, (29, 17, Down),
            ("Your feet make holes! Does it hurt?", "歩くと穴があくんだね！ 痛くないの？"),
            ("Walk in a star shape! Now a horse!", "お星さまの形に歩いて！ 次は、お馬！"), HOPS),
    ];

    /// <summary>
    /// Takes two places: x and y are where somebody stands from the start, and called is where
    /// Gather puts them later. The words in before hold until the town knows, and those in after
    /// from the lighting on. Whoever is given no feast of their own, such as the fiddler, just
    /// looks round.
    /// </summary>
    private Neighbour Lives(Figure who, int x, int y, Direction facing, (int X, int Y, Direction Facing) called,
        (string English, string Japanese) before, (string English, string Japanese) after, string feast = LOOKS_ROUND)
    {
        // While the town knows and the tree is still dark, everybody says the same thing, which
        // points the player to the low lantern. The flags are added in the order in which the
        // story sets them.
        var one = Person(who, x, y, facing, before.English, before.Japanese)
            .When(TOWN_KNOWS, () => Say("Go on, carrier. The low lantern, on the tree. We'd like to see it.", "さあ、配達人さん。木の、いちばん下のちょうちん。見てみたいんだ。"))
            .When(LANTERNS_ARE_LIT, () => Say(after.English, after.Japanese));
        // Repeats the words of the state before. What is new is the route, so nobody hops or
        // skates until the song has been sung.
        one.When(CORIN_HAS_SUNG, () => Say(after.English, after.Japanese))
            .Paces(feast);
        // Keeps the called place and not the first one, which is all that Gather needs.
        return new(one, called.X, called.Y, called.Facing);
    }

    /// <summary>
    /// Call it while the screen is dark or a picture covers the map, because people are placed and
    /// don't walk. No two share a called tile, and a new one must also keep clear of the tiles
    /// where the scenes put the player and the grooms. The dancing couple depends on theirs: he
    /// starts at 25,21 and she at 26,21, so when he goes up she goes left onto his tile, and after
    /// four steps both are back.
    /// </summary>
    private void Gather(Neighbour[] crowd)
    {
        foreach (var (who, x, y, facing) in crowd)
            Place(who, x, y, facing);
    }

    /// <summary>
    /// The route has to suit everybody, wherever they stand. Jumping on the spot does, while a step
    /// to one side could run somebody into a neighbour.
    /// </summary>
    private void AllOf(Neighbour[] crowd, string route)
    {
        foreach (var one in crowd)
            Send(one.Who, route);
    }
}
