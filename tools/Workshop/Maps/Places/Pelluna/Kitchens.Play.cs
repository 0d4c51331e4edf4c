/*
 * Stages the story of the kitchens: a fight with the trolls, then a timed errand of five dishes.
 * Play places people, dishes and doors, and the actions handed to them run later, in the game.
 * During the errand IsServing says that it is on, Count holds the courses fetched and Caught the
 * dumplings. OfferTheRound sets all of these, the events in TheDishes move them on, and Whip's
 * page ends in Serve. Leaving or running out of time goes through ClearAway instead, after which
 * Whip can offer the round again.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Kitchens
{
    /// <summary>
    /// DISHES must stay one more than the number of COURSES: four courses give a DISH apiece, and
    /// the dumplings together make the fifth. Any lower, and ClearAway could leave one in the bag.
    /// </summary>
    private const int FIVE_DISHES = 14, DISH = 356, DISHES = 5, SECONDS = 180, SCROLL = 1203, CAKE = 1245;

    /// <summary>In the order of service, from one end of the kitchen to the other and back. The dumplings come last.</summary>
    private static readonly (string Ware, int X, int Y, string Next, string Tsugi)[] COURSES =
    [
        ("tureen", 13, 8, "Soup first! From the big copper!", "まずスープ！ 大鍋からだ！"),
        ("herring", 20, 9, "Fish! Skewer's bench, on the right!", "魚！ 右の、刺す係の台！"),
        ("roast", 7, 9, "Roast! Cleave has it, on the left!", "肉！ 左の、切る係だ！"),
        ("wedge", 21, 5, "Cheese! Far corner! It sings, ignore it!", "チーズ！ 奥の隅！ 歌うが、気にするな！"),
    ];

    /// <summary>
    /// A dumpling's index is also the number of its Own switch, here 0 to 2. The chest in Play uses
    /// Own(9), so a new round doesn't reset it.
    /// </summary>
    private static readonly (int X, int Y)[] DUMPLINGS = [(9, 11), (17, 11), (10, 7)];

    private static Switch IsServing => Story.Quest(FIVE_DISHES, 0);

    private static Switch WasAsked => Story.Quest(FIVE_DISHES, 1);

    public static Switch IsServed => Story.Quest(FIVE_DISHES, 4);

    /// <summary>
    /// With quest 14 this is variable 172, and Caught is the one after it, 173.
    /// </summary>
    private static Variable SecondsLeft => new(130 + 3 * FIVE_DISHES);

    private static Variable Caught => new(131 + 3 * FIVE_DISHES);

    protected override void Play()
    {
        // The way out is two tiles wide, so both need the check. Without it the running round and
        // its dishes would follow the player into the dining room.
        foreach (var x in (ReadOnlySpan<int>)[13, 14])
            Step(x, 16, () =>
            {
                If(IsServing, () =>
                {
                    ClearAway();
                    Whip("Not THAT way! Put it all back. We'll start again when you've had your walk.", "そっちじゃない！ 全部戻せ。散歩がすんだら、やり直しだ。", Cross);
                });
                Go(MapIds.TABLE_OF_SIX, x, 5, Down);
            });
        TheBrigade();
        TheDishes();
        Sign(8, 5, "An oven. It has been hot for a hundred years.\nIt would like to talk about something else.", "百年熱いかまど。\nそろそろ、別の話がしたいらしい。");
        Sign(24, 5, "Salt. More salt. \"Aunt's salt. Hands off.\"", "塩。もっと塩。「おばの塩。さわるな」");
        Sign(11, 15, "ORDER OF SERVICE: soup, fish, roast, cheese.\nDumplings when caught.", "出す順：スープ、魚、肉、チーズ。\n団子は、つかまりしだい。");
        Chest(25, 7, Own(9), 1269);
    }

    /// <summary>
    /// The two routes of a troll must cancel out: Cleave goes from 5,8 to 11,11 and back by the
    /// same steps reversed. Whip's conditions can hold together, so the chain relies on the later
    /// one winning; a new state belongs after those it overrides.
    /// </summary>
    private void TheBrigade()
    {
        (Someone One, string Over, string Back)[] trolls =
        [
            (Troll(Cast.Cleave, 5, 8, "Cleave.", "切る。", "Slice. …I've been reading.", "スライス。……本で読んだ。"), "right*4 down*3 right*2", "left*2 up*3 left*4"),
            (Troll(Cast.Skewer, 22, 8, "Skewer.", "刺す。", "Skewer. But with feeling.", "刺す。心をこめて。"), "left*4 down*3 left*2", "right*2 up*3 right*4"),
            (Troll(Cast.Bash, 6, 11, "Bash.", "叩く。", "Knead. It's bashing, only you stay.", "こねる。叩いて、そばにいることだ。"), "right*4 down", "up left*4"),
        ];
        Person(Cast.Whip, 14, 10, Down, () =>
            {
                Whip("Who opened that door? You've let the steam out! That was my GOOD steam!", "誰だ、戸を開けたのは！ 湯気が逃げただろう！ とっておきの湯気だぞ！", Cross);
                Sound("steam");
                // They set off together while Whip talks, and Arrive gathers them before the
                // fight.
                foreach (var (one, over, _) in trolls)
                    Send(one, $"ghost faster {over} face-player");
                Whip("Cleave! Skewer! Bash! And I'm Whip. We don't do names. We do verbs.", "切る！ 刺す！ 叩く！ おれは、泡立てる。うちは名前じゃなく、動詞でやってる。");
                Arrive();
                Duvo("Deliver.", "届ける。", Determined);
                Whip("That's a good one. GET HER!", "……いい動詞だ。かかれ！", Glad);
                BossFight(TroopIds.CHEFS);
                foreach (var (one, _, back) in trolls)
                    Send(one, $"slower {back} solid face-down");
                Arrive();
                Set(BRIGADE_SLEEPS);
                Sound("shop bell", 50, 130);
                Mira("A bell, in the dining room. Somebody has noticed the quiet.", "食堂でベルが鳴った。静かになったのに、誰か気づいたな。");
            })
            .When(BRIGADE_SLEEPS, () => Murmur(Cast.Whip, "Zzz… soft peaks… zzz…", "ぐう……ツノが立つまで……ぐう……")).Sleeps(Cast.Whip)
            .When(FIFTH_LETTER_READ, OfferTheRound).Wakes(Cast.Whip)
            .When(IsServing, () => If(Caught >= DUMPLINGS.Length, Serve, CallTheNext))
            .When(IsServed, () => Whip("Service! I love that word. It's a noun. I don't care!", "「給仕」！ いい言葉だ。名詞だけどな。構うもんか！", Glad));
        Beckons(14, 10, REVIEW_IS_ANNOUNCED, BRIGADE_SLEEPS);
        Snores(14, 10, BRIGADE_SLEEPS).Gone(FIFTH_LETTER_READ);
        Beckons(14, 10, FIFTH_LETTER_READ, WasAsked);
    }

    private Someone Troll(Figure who, int x, int y, string verb, string doushi, string later, string atode)
    {
        Snores(x, y, BRIGADE_SLEEPS).Gone(FIFTH_LETTER_READ);
        return Person(who, x, y, Down, () => Speak(who, verb, doushi, Cross))
            .When(BRIGADE_SLEEPS, () => Sound("snore")).Sleeps(who)
            .When(FIFTH_LETTER_READ, () => Speak(who, later, atode, Glad)).Wakes(who);
    }

    private void OfferTheRound()
    {
        Once(WasAsked, () =>
        {
            Whip("A hundred years we've cooked, and never had our own supper. Tonight we do. HOT.", "百年作って、まかないを食ったことがない。今夜は食う。熱々をだ。");
            Quest(FIVE_DISHES);
        });
        Ask(Cast.Whip, "Five dishes, to me, in three minutes! Can you run?", "五皿、三分でここへ！ 走れるか？",
            ("Ready.", "いつでも。", () =>
            {
                // The order matters. The first call comes before the time is set, so it costs no
                // seconds. SecondsLeft is filled before IsServing goes on, or a 0 left from a
                // failed round would end the new one at once.
                Set(Count, 0);
                Set(Caught, 0);
                for (var dumpling = 0; dumpling < DUMPLINGS.Length; dumpling++)
                    Set(Own(dumpling), on: false);
                CallTheNext();
                Set(SecondsLeft, SECONDS);
                Set(IsServing);
                Music("Hare Express");
            }),
            ("After the soup.", "スープのあとで。", null));
    }

    /// <summary>
    /// Nothing here changes Count, so at most one line is spoken: 0 calls the soup, 3 the cheese,
    /// and 4, the number of courses, the dumplings.
    /// </summary>
    private void CallTheNext()
    {
        foreach (var (course, (_, _, _, next, tsugi)) in COURSES.Index())
            If(Count.Is(course), () => Whip(next, tsugi, Cross));
        If(Count.Is(COURSES.Length), () => Whip("Dumplings! All three! Drive them into a corner!", "団子！ 三つとも！ 隅に追いこめ！", Surprised));
    }

    private void TheDishes()
    {
        // Has no trigger of its own: the dishes share it as a routine through Call.
        var caller = Add("Call", 0, 0).When(null, CallTheNext).IsNotSeen().Starts(Trigger.None, EventLayer.BelowCharacters);
        foreach (var (course, (ware, x, y, _, _)) in COURSES.Index())
            Add("Dish", x, y).When(IsServing & Count.Is(course), () =>
            {
                // Count goes up before the call, so that Whip announces the next course. After the
                // soup it is 1: the tureen goes and the herring appears.
                Add(Count, 1);
                Give(DISH);
                Call(caller);
            }).Shows($"served {ware}").On(EventLayer.SameAsCharacters);
        foreach (var (number, (x, y)) in DUMPLINGS.Index())
            Add("Runaway", x, y).When(IsServing & Count.Is(COURSES.Length), () =>
            {
                Sound("squeak");
                // The switch removes this dumpling, so it can't be counted twice. The third one
                // gives the single DISH that stands for them all.
                Set(Own(number));
                Add(Caught, 1);
                If(Caught.Is(1), () => Whip("One! Two to go!", "ひとつ！ あとふたつ！"));
                If(Caught.Is(2), () => Whip("Two! Don't let the last one look at you!", "ふたつ！ 最後のやつと、目を合わせるな！"));
                If(Caught >= DUMPLINGS.Length, () =>
                {
                    Give(DISH);
                    Whip("That's five! To me!", "五皿そろった！ こっちへ！", Glad);
                });
            }).Looks(Cast.Creature("Runaway Dumpling"), Down).Moves(MoveType.AwayFromPlayer, 4, 6).IsWalkedInto().Gone(Own(number));
        // The clock in the corner only shows what is counted here, so that it is right after loading, too.
        Add("Clock", 0, 0).When(IsServing, () =>
        {
            StartClock(SecondsLeft);
            Wait(1);
            Subtract(SecondsLeft, 1);
        }).IsNotSeen().GoesOn();
        // ClearAway switches IsServing off, which also makes this condition false again.
        Scene(IsServing & (SecondsLeft <= 0), () =>
        {
            ClearAway();
            Music("Table Of Six");
            Whip("Cold! All of it! We've been TOLD about that! Again!", "冷めた！ 全部だ！ 批評で言われただろう！ やり直し！", Cross);
        });
    }

    /// <summary>
    /// The player may hold fewer than five dishes, so each Take has its own test. With two in the
    /// bag, two passes take one and three do nothing.
    /// </summary>
    private void ClearAway()
    {
        Set(IsServing, on: false);
        StopClock();
        for (var dish = 0; dish < DISHES; dish++)
            If(Condition.Has(DISH), () => Take(DISH));
    }

    /// <summary>
    /// IsServed brings up Whip's last page, so the rewards are given once.
    /// </summary>
    private void Serve()
    {
        ClearAway();
        Sound("shop bell");
        Music("Table Of Six");
        Whip("Five! Hot! And one of them is holding your hand!", "五皿！ 熱々！ ひとつは、おまえと手をつないでる！", Surprised);
        Emote(ME, Mark.Silence, 1.5);
        Emote(ME, Mark.Heart);
        Whip("So that's what we've been making. It was worth the wait.", "おれたち、こんなのを作ってたのか。待ったかいがあった。", Glad);
        Set(IsServed);
        Give(SCROLL);
        Give(CAKE);
        QuestDone(FIVE_DISHES);
    }
}
