using Quillmere.Workshop.Kit;
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>Inside the fifth letter: somebody who is paid to be strict looks for the right word for soup.</summary>
internal sealed class LetterFive() : LetterPage(289, 5, "night0")
{
    private const int DOOR_X = 6;

    private static readonly (int X, int Y, string English, string Japanese)[] WORDS =
    [
        (3, 7, "\"Wet.\"\nTrue. But of every soup.", "「水っぽい」\n確かに。だが、どのスープもそうだ。"),
        (9, 6, "\"Brave.\"\nThe leeks were. Not the soup.", "「勇敢」\nねぎは、そうだった。スープは違う。"),
        (16, 11, "\"Hot.\"\nIt was. Then I looked out of the window.", "「熱い」\n熱かった。窓の外を眺めるまでは。"),
        (6, 12, "\"Lonely.\"\nNo. That was the table. It has two chairs.", "「ひとり」\nいや、それは席のことだ。椅子が二つある。"),
    ];

    protected override void Draw(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(TableOfSix.DiningRoom(Material.Earth, 4), Region.Box(1, 5, 18, 8))
            .Lay(new Rug { Weave = Weave.Medallion, Shade = 3 }, Region.Box(11.6f, 5.6f, 6.4f, 3.4f))
            .Put(Doors.Shut(2, Material.Blood, Material.Gold), DOOR_X, 4).Put("dusk window", "14,4").Put("sconce", "4.6,4 8.4,4 17,4")
            .Put(Cabinets.Dresser(3, "plates|glass wine"), "1,5").Put("grandfather clock", "10,5").Put("house plant", "18,5 1,12")
            .Put(TableOfSix.Laid("bowl ink"), "14,7").Put(TableOfSix.Laid("candlestick roast"), "3,10").Put(TableOfSix.Laid("wine candlestick"), "12,11")
            .Put("menu board", "8,12").Put("candelabra", "18,10 11,5");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Day, Flames = [(14.5, 7, 1.3)] };
    }

    protected override void Play()
    {
        Begins(Own(9), () =>
        {
            Say("Cooks faint when I unfold my napkin. I have closed eleven restaurants with one adjective.", "私がナプキンを広げると、料理人は気絶する。形容詞ひとつで、十一軒つぶした。");
            Emote(PLAYER, Mark.Question);
            Say("And tonight I can't find the word for the soup. It must be lying about somewhere.", "その私が今夜、スープを表す言葉を見つけられん。どこかに落ちているはずだ。");
        });
        foreach (var (i, (x, y, english, japanese)) in WORDS.Index())
            Prop("word for soup", x, y, () =>
            {
                Sound("page turn");
                Text(english, japanese);
                Sound("paper folds");
                Set(Own(i));
                Add(Count, 1);
            }).Called("Word").Gone(Own(i));
        Person(Cast.Villager(3), 4, 9, Down, "Don't look now. That's HIM.", "見ちゃだめ。あの人よ。");
        Person(Cast.Waiter, 12, 9, Down, "Is everything… no. I shall wait for the post.", "お味は……いえ。お手紙を、お待ちします。");
        Someone[] cooks = [.. new[] { Cast.Rimi, Cast.Cook, Cast.Aunt }.Select(who => Extra().Looks(who, Down))];
        foreach (var x in (ReadOnlySpan<int>)[14, 15])
            Spot(x, 7, () => Say("My table. Not yet: the word first.", "私の席だ。まだ早い。まず、言葉を。")).When(Count >= WORDS.Length, () => TheWord(cooks)).Called("Table");
        Beckons(14, 7, Count >= WORDS.Length, Own(8));
    }

    private void TheWord(Someone[] cooks)
    {
        Set(Own(8));
        Say("None of them. And now it's stone cold.", "どれも違う。そして、すっかり冷めた。");
        Sound("door");
        foreach (var (i, cook) in cooks.Index())
        {
            Place(cook, DOOR_X + 1, 5, Down);
            Walk(cook, $"ghost faster down right*{4 - i}");
        }
        Walk(PLAYER, "face-left");
        Say("Sir, you're all on your own. May we do the peas out here? We're rather noisy.", "おひとりでしょう。ここで豆をむいても？ 少々、にぎやかですが。");
        Emote(PLAYER, Mark.Silence, 1.5);
        foreach (var cook in cooks)
            Send(cook, "jump land wait jump land");
        Emote(PLAYER, Mark.Heart, 1.5);
        Arrive();
        Sound("pen writes");
        Text("\"Soup cold.\"", "「スープは冷めていた」");
        Wait(1);
        Sound("pen writes");
        Text("\"Otherwise the best evening of my life.\"", "「それ以外は、人生で最高の夜だった」");
        Wait(1);
        Set(FIFTH_LETTER_READ);
        LeadsBackTo(109, 13, 9);
    }
}
