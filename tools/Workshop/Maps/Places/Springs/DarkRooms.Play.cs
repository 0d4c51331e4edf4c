/*
 * Runs the inn that sells darkness, in two states. Until CURTAINS_ARE_BACK is set, the rooms are
 * bright, and the guests queue or sit awake; after that the curtains hang, the guests lie in bed
 * and somebody snores. Play builds both at once, each event with its pages, and the switch chooses
 * between them. Hobb's counter stands apart: there the hour and the NightLight switches decide
 * whether he speaks of the missing child or simply trades.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class DarkRooms
{
    private const int SCROLL = 1205;

    private Switch HeardOfTheTwin => Own(0);

    /// <summary>First it glares, and then it is what it says on the door.</summary>
    protected override void Enter()
    {
        // Chosen anew at each entry, so the rooms are dark the first time one comes in after the
        // curtains are hung. With a time of 0 and no wait, the change isn't seen happening.
        If(CURTAINS_ARE_BACK, () => Tint(52, 50, 88, 90, 0, wait: false), () => Tint(112, 110, 104, 100, 0, wait: false));
        Vanish();
    }

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[13, 14, 15])
            Step(x, 16, () => Go(MapIds.SPRINGS, 10, 25, Down));
        TheOtherHobb();
        Spot(21, 12, () =>
        {
            TutorialFirst(Tutorials.Crafting);
            Do("/craft");
        });
        TheQueue();
        TheGuests();

        // Each window is two tiles wide and gets a curtain event for either half. The page without
        // a condition keeps it unseen; the one after it shows the curtain once the switch is on.
        foreach (var x in WINDOWS)
            foreach (var half in (ReadOnlySpan<int>)[0, 1])
                Add("Curtain", x + half, 3).When(null).IsNotSeen().On(EventLayer.BelowCharacters).When(CURTAINS_ARE_BACK).Shows("flowered curtain");
        // This event has no picture, so its place at 0,0 doesn't matter. It keeps running while
        // the player walks about, and its waits spread two snores over nine seconds.
        Add("Snoring", 0, 0).When(null).IsNotSeen().GoesOn().When(CURTAINS_ARE_BACK, () =>
        {
            Sound("snore", 25, 80);
            Wait(5);
            Sound("snore", 20, 120);
            Wait(4);
        });

        Sign(7, 12, "Half dark: 5 coins. Dark: 8. Pitch dark: ask.\nAcross it, in chalk: \"SOLD OUT\".",
            "薄暗い：五　暗い：八　真っ暗：応相談\n上からチョークで「品切れ」");
        Sign(17, 11, "Umbrellas. They open them in bed.", "傘。ベッドの中で差すらしい。");
    }

    /// <summary>There are two of them, and one name on the towels.</summary>
    private void TheOtherHobb()
    {
        // A stock belongs to one event, so he sells across the counter from whichever side he is asked.
        var counter = Spot(3, 13, () =>
        {
            // The missing child comes before the ordinary talk and ends with Leave, because
            // TheMissingChild may already have opened the shop itself; without it, the greeting
            // and a second Trade would follow. Once HOBB_KNOWS is set, evenings fall through to
            // the ordinary talk too.
            If(IS_EVENING & !NightLight.HOBB_KNOWS, () =>
            {
                TheMissingChild();
                Leave();
            });
            Once(HeardOfTheTwin, () =>
            {
                // The first meeting depends on whether the brother has left his post, since Duvo
                // can't have just seen him outside if he has.
                If(Posts.HasLeft(Cast.Hobb),
                    () => Duvo("I thought you'd gone to the mere.", "湖に行ったんじゃ……？", Surprised),
                    () => Duvo("You were outside a moment ago.", "さっき、外にいましたよね？", Surprised));
                Hobb("That's my brother. He's Hobb, too.\nIt saves on towels.", "あれは弟。あれもホッブだ。\nタオルの名入れが一度で済む。", Glad);
            });
            ByTheHour(() => If(CURTAINS_ARE_BACK, InTheDark, ByDay), () =>
                Hobb("It's dark OUTSIDE. For everyone. For nothing!\nI'm thinking of selling light.",
                    "外も暗いだと！ 誰でも！ しかもただで！\n……明かりでも売るかな。", Surprised));
            Trade(3);
        }).Called("Counter");
        // The man himself only calls the counter's event, so both ways of asking lead to the same
        // talk and the same stock.
        Person(Cast.Hobb, 3, 12, Down, () => Call(counter));
    }

    /// <summary>It's his brother who goes to hold a light.</summary>
    protected override void EmptyTheHouses()
    {
    }

    private void ByDay() => Hobb("Welcome to the Dark Rooms.\nPlease bring your own dark.", "「暗い部屋」へようこそ。\n暗やみは、各自ご持参を。");

    private void InTheDark()
    {
        Hobb("I can't see my own hand!\nI've shaken it three times.", "自分の手が見えない！\nもう三度、握手したよ。", Glad);
        TutorialFirst(Tutorials.Injuries);
    }

    /// <summary>
    /// Has three stages. With the light on, the errand is over and is rewarded; otherwise the first
    /// visit hands out the lamp and the quest, and later visits bring a reminder and the shop.
    /// </summary>
    private void TheMissingChild() => If(NightLight.LIGHT_IS_ON, () =>
    {
        Hobb("She's in bed. She says she found you\nwandering about in there.", "あの子はもう寝たよ。あんたのことは、\n洞くつで迷ってたから拾ったとさ。", Glad);
        Duvo("That's about right. She kept your lamp.", "だいたい合ってます。ランプは置いてきました。", Smiling);
        Hobb("So I hear. \"I'll leave a light on.\" A lifetime\nI've sold the dark, and never thought of that.",
            "聞いたよ。「明かりはつけておく」か。一生、\n暗やみを売ってきて、思いつきもしなかった。");
        // Closes the errand: the counter tests this switch before coming here, so stamp and scroll
        // are given once.
        Set(NightLight.HOBB_KNOWS);
        Give(DAY_STAMP);
        Give(SCROLL);
        QuestDone(NightLight.QUEST);
    }, () =>
    {
        Once(NightLight.PIM_IS_MISSED, () =>
        {
            Hobb("Jory's little sister has gone behind the waterfall.\nPim. She's five. It's PITCH dark in there now.",
                "ジョリーの妹が、滝の裏に入っちまった。\nピムだ。五つだぞ。中は今、真っ暗なんだ。", Surprised);
            Hobb("Take this. I confiscated it from a guest.\nShe likes the far corner, where the curtains hang.",
                "これを持っていけ。客から取り上げたやつだ。\nあの子は、いちばん奥のカーテンの所が好きでな。");
            Give(NightLight.LAMP);
            Quest(NightLight.QUEST);
            // Ends the first visit here, or the reminder and the shop below would follow at once.
            Leave();
        });
        Hobb("Behind the fall, in on the left, at the far end. Hurry!\n…Did you need anything first?", "滝の裏だ。左側から入って、いちばん奥。急いでくれ！\n……その前に、何か要るか？", Cross);
        Trade(3);
    });

    /// <summary>Only one place in the house is dark inside.</summary>
    private void TheQueue()
    {
        Spot(14, 5, () =>
        {
            Sound("knock", 60);
            Say("Occupied! Four more minutes!", "入ってます！ あと四分！");
        }).When(CURTAINS_ARE_BACK, () => Text("The wardrobe is empty. It misses the company.", "衣装だんすはからっぽ。さみしそうだ。"));
        // The queue stands in one column before the wardrobe at 14,5, facing it. Awake takes all
        // three away when the curtains are back, which clears the way to the empty wardrobe.
        Awake(Cast.Guests[0], 14, 6, Up, "Eight minutes each, door shut.\nI've been practising closing my eyes.",
            "ひとり八分、戸は閉めていい。\n目をつぶる練習をしてるところ。");
        Awake(Cast.Guests[1], 14, 7, Up, "I paid for a double room.\nI hope nobody's in the other half.",
            "ふたり部屋の料金を払ったの。\nもう半分に、誰もいないといいけど。");
        Awake(Cast.Guests[2], 14, 8, Up, "What's this queue for?\n…A wardrobe. Well. I've stood for worse.",
            "これは何の列？\n……衣装だんす。まあ、もっとひどい列もあった。");
    }

    /// <summary>
    /// Three guests here and three in the queue make six awake, and there are six beds. Whoever
    /// adds a guest should add a bed as well, or somebody is missing at night.
    /// </summary>
    private void TheGuests()
    {
        Awake(Cast.Guests[3], 5, 6, Down, "I've tried a sock on each eye.\nNow I see two socks.", "両目に靴下をかぶせてみたの。\n今見えるのは、靴下ふたつ。");
        Awake(Cast.Villager(17), 23, 6, Left, "Ninety-nine thousand and one…\nEven the sheep have sat down.", "九万九千と一匹……\n羊まで、座りこんでるよ。");
        Awake(Cast.Villager(4), 10, 14, Left, "I read to fall asleep. I've read everything.\nI'm a doctor now.",
            "眠くなるまで本を読むの。全部読んじゃった。\n今、お医者さんよ。");
        Bed(1, 6, "Zzz. \"…objection…\"", "ぐう。「……異議あり……」");
        Bed(7, 6, "Zzz. Both socks are on the floor.", "ぐう。靴下は両方、床の上。");
        Bed(10, 6, "Zzz. \"…is it my turn?…\"", "ぐう。「……わたしの番？……」");
        Bed(18, 6, "Zzz. A hundred thousand sheep are asleep, too.", "ぐう。十万匹の羊も眠っている。");
        Bed(21, 6, "Zzz. An umbrella goes up and down.", "ぐう。傘が上がって、下がる。");
        Bed(25, 6, "Zzz. \"…the doctor is out…\"", "ぐう。「……本日休診……」");

        // Builds a sleeper who is unseen at first, and two spots for the halves of the bed. By day
        // these speak of the heat, and after the curtains are back they give the sleeper's own
        // line.
        void Bed(int x, int y, string english, string japanese)
        {
            // The column picks the picture: x % 4 gives 3 for the bed at 7 and 2 for those at 10
            // and 18. Moving a bed can therefore change who lies in it. The sleeper is placed one
            // row above the spots, over the characters.
            Add("Sleeper", x, y - 1).When(null).IsNotSeen().On(EventLayer.AboveCharacters).When(CURTAINS_ARE_BACK).Shows($"guest {x % 4} in bed");
            foreach (var half in (ReadOnlySpan<int>)[0, 1])
                Spot(x + half, y, () => Text("A bed. It's warm from the sun.\nOne could fry an egg on the pillow.",
                    "ベッド。日なたで熱い。\n枕でたまごが焼けそうだ。"))
                    .When(CURTAINS_ARE_BACK, () => Text(english, japanese));
        }
    }

    /// <summary>Until the curtains are back. Then they are in bed.</summary>
    private void Awake(Figure who, int x, int y, Direction facing, string english, string japanese) =>
        Person(who, x, y, facing, english, japanese).Gone(CURTAINS_ARE_BACK);
}
