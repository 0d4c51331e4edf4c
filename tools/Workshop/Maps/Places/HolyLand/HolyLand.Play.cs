/*
 * Sets up what can be done on this map: ways out, foes, things to pick up, signs and people to
 * talk to. Play registers it all, handing the larger groups to SaintIda, Visitors and
 * TheFirstRain, and the lambdas hold what happens when the player gets there. What people say
 * changes with switches and with the story, such as the chairs being open or the rain having
 * fallen. Places are given in the same columns and rows as in Paint, so a thing moved there has to
 * be moved here as well.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Rainfall;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class HolyLand
{
    private const int SUN_PETAL = 25, BLACK_PEARL = 32;

    /// <summary>
    /// The map's own switches are told apart by number. Play uses 0 for the arrival, 2 for the
    /// chest and 3 and 4 for the two caches, so a new one needs a number of its own or two things
    /// would share one memory.
    /// </summary>
    private Switch ChairsAreOpen => Own(1);

    protected override void Play()
    {
        // The road is three columns wide here, 22 to 24. The exit takes the first two and the step
        // below takes the third, landing at column 22 on the other map.
        Exit(22, 35, 2, Down, MapIds.UMBRATH, 21, 1);
        Step(24, 35, () => Go(MapIds.UMBRATH, 22, 1, Down));
        Exit(0, 16, 2, Left, MapIds.SKY_STEPS, 42, 16);
        // Opens at 23 on the clock. The two pilgrims whom Visitors puts in columns 36 and 37, one
        // row below, leave on the same condition, so change both together.
        Exit(36, 0, 2, Up, MapIds.STARWAY, 14, 46, since: CLOCK >= 23);
        // Column 23 follows from the Office: the house is put at column 18 with its door at 5.5,
        // which falls in the middle of column 23.
        Door(23, 7, MapIds.WEATHER_OFFICE, 13, 14);
        Spot(41, 12, () => Go(MapIds.CAVE_OF_LIFE, 7, 30, Up)).IsWalkedInto().Called("Door");
        Beckons(41, 12, Rainfall.HEARD_OF_THE_STORE, Rainfall.WURM_SLEEPS);
        Pillar(19, 16, 4);
        Opening(Own(0), Arrival);
        SaintIda();
        Visitors();
        TheFirstRain();

        Foe(TroopIds.HOLY_SPIRIT, 5, 5);
        Foe(TroopIds.HOLY_EARTH_SPRITE, 41, 9);
        Node(SUN_PETAL, "3,13 13,8 34,6 36,20");
        Node(BLACK_PEARL, "36,29 39,29");
        Chest(3, 7, Own(2), DAY_STAMP);
        // The first text goes with finding the pip and the second is for coming back, with Own(3)
        // remembering which it is. The notice board below works the same way with Own(4).
        Cache(32, 33, Own(3), GOLDEN_PIP,
            () => Text("A sand castle, listed as a minor temple.\nIts treasury holds one pip.", "砂の城。小神殿として登録ずみ。\n宝物庫には、種がひとつ。"),
            () => Text("No tide has come for it in a hundred years.", "百年、波は来ていない。"));
        Cache(27, 15, Own(4), POSTCARD,
            () => Text("ORDER OF SERVICE: paddling, ices, donkey rides.\nA postcard is pinned over the sermon.", "「式次第：水遊び、氷菓、ロバ乗り」\n説教の欄に、絵はがきが留めてある。"),
            () => Text("ORDER OF SERVICE: paddling, ices, donkey rides.", "「式次第：水遊び、氷菓、ロバ乗り」"));

        Sign(26, 33, "Pilgrims are asked to shake the sand\nout of their sins.", "巡礼のかたへ。罪についた砂は、\nよく落としてからお入りください。");
        Sign(3, 15, "West: Sky Steps. Airmail counter.\nMind the end of the world.", "西：空の階段、航空便窓口。\n地面の終わりに、ご注意。");
        Sign(39, 14, "CAVE OF LIFE. Formerly \"Cave of Lifelong\nQuality Sealing Wax\".", "「命の洞」\nもとは「一生懸命の洞・封ろう工場」。");
        Sign(38, 6, "North: the Starway, to Velharth.", "北：星の道。ヴェルハース方面。");
        Sign(16, 8, "The rope runs west and upward, and hums.\nA label: \"UPSTAIRS. Do not untie.\"", "綱は西の空へのびて、うなっている。\n札。「二階。ほどかないこと」");
        Sign(4, 31, "\"Cell for Inner Change.\" There is a peg for a towel.", "「生まれ変わりの小部屋」タオル掛けつき。");
        Sign(5, 31, "\"Occupied.\" Somebody has been changing in there\nsince Tuesday.", "「使用中」\n火曜日から、誰かが生まれ変わっている。");
        Sign(7, 32, "Empty. Whoever went in came out\nas somebody else.", "からっぽ。\n入った人は、別人になって出ていったらしい。");
        // One sign for each of the two gauges that Paint puts at 19,9 and 28,9, with a second
        // reading for after the rain.
        foreach (var x in (ReadOnlySpan<int>)[19, 28])
            Sign(x, 9, "The official rain gauge. It is dusted on the hour.", "公式の雨量計。毎時、はたきがかけられる。")
                .AfterTheRain(() => Text("It's past the first line! Somebody has put\na little flag in it.", "一本目の線を越えた！\n誰かが、小さな旗を立てている。"));
    }

    /// <summary>
    /// Runs once as the map's opening, remembered by Own(0). The view goes 4 left, 6 right and 4
    /// left again, which leaves it off centre, so LookBack has to come before the party moves on.
    /// </summary>
    private void Arrival()
    {
        Walk(PLAYER, "up*6");
        // The sign is wider than a narrow screen, so the view reads along with him.
        Look(Left, 4, 3);
        Wait(0.5);
        Aldric("\"Hol…\" A good deal later: \"y.\"", "「ホリ」。そのあと、長い沈黙。");
        Look(Right, 6);
        Aldric("\"Land.\" There is a reverent pause in it.", "「ランド」。沈黙が、おごそかです。");
        Look(Left, 4);
        Mira("There are three letters missing from it.", "字が落ちただけだ。もとはホリデイランドだ。", Doubtful);
        LookBack();
        Mira("The Weather Office is straight up the steps.\nI sat my exam there. …I'll walk at the back.", "気象局は、石段をまっすぐ上だ。\n私が試験を受けた所だ。……最後尾を歩く。", Sad);
    }

    /// <summary>They have knelt before the deckchairs for three generations. It takes somebody who knows a hinge.</summary>
    private void SaintIda()
    {
        (string English, string Japanese)[] before =
        [
            ("Saint Ida came down from the sign for our sake. In a gale.", "聖デイさまは、われらのために看板から降りられた。強風の日に。"),
            ("These are her Striped Tablets. We carry them, and we ache. That's how you know it's working.", "これは「しま模様の聖板」。かつぐと腰が痛む。効いている証拠です。"),
            ("I'd give anything to sit down. Leaning back a bit. But there's no such thing.", "座れたらなあ。少し、こう、もたれて。そんな物、ないけれど。"),
        ];
        (string English, string Japanese)[] after =
        [
            ("So THIS is what she meant.", "デイさまは、これをおっしゃりたかったのか。"),
            ("I have stopped aching. I hope it's allowed.", "腰が痛くない。いいんでしょうか。"),
            ("Wake me for the ices.", "氷菓の時間に、起こしてください。"),
        ];
        // Pilgrims kneel at columns 12, 15 and 18, each with a folded chair one column to the
        // right. The index picks the pilgrim, both of his lines and his deckchair picture, so
        // before and after must be equally long.
        for (var i = 0; i < before.Length; i++)
        {
            // The second line is taken out here because a lambda below uses it. The lambda would
            // share the loop's i, which stands at 3 once the loop is over, one past the end of
            // after.
            var (x, rested) = (12 + 3 * i, after[i]);
            Person(Cast.Pilgrims[i], x, 29, Up, before[i].English, before[i].Japanese).Called("Pilgrim")
                .When(ChairsAreOpen, () => If(IS_RAINING,
                    () => Say("Rain, on a holiday. The scriptures foretold it.", "休みの日にかぎって、雨。教えのとおりです。"),
                    () => Say(rested.English, rested.Japanese))).Shows($"pilgrim {i} in a deckchair");
            // Whichever chair is tried, Unfolded sets the one switch, so the three chairs go
            // together and the three pilgrims lie down together.
            Prop("folded deckchair", x + 1, 29, Unfolded).Gone(ChairsAreOpen);
        }
        // The fallen letters lie across these five tiles, between the candles at 12 and 18, and
        // read the same from each.
        foreach (var x in (ReadOnlySpan<int>)[13, 14, 15, 16, 17])
            Sign(x, 27, "I, D and A. They are polished daily.\nThe bolt holes are venerated separately.", "「デ」と「イ」。毎日磨かれている。\nねじ穴は、別にまつられている。");
    }

    private void Unfolded()
    {
        Aldric("Forgive me. This relic has hinges.\nI know a hinge when I see one. May I?", "失礼。この聖板には、ちょうつがいがあります。\nちょうつがいなら分かります。よろしいですか？");
        Sound("squeak");
        Shake(1, 0.4);
        Sound("lever");
        Aldric("That was my finger. Once more.", "今のは私の指です。もう一度。", Frightened);
        // The switch is set between Dark and Light, so the kneeling figures and folded chairs
        // change into people in deckchairs out of sight.
        Dark();
        Sound("gate");
        Set(ChairsAreOpen);
        Wait(0.8);
        Light();
        Sound("Holy3", 70);
        Say("…A MIRACLE.", "……奇跡だ。");
        Aldric("It is called sitting. I came to it late myself.", "「座る」といいます。私も、覚えたのは最近です。", Smiling);
    }

    /// <summary>
    /// Each of the first three has a line for before the rain and another for after it, and two of
    /// them have a third for midnight. A change to the story's order has to be checked against
    /// these lines.
    /// </summary>
    private void Visitors()
    {
        Person(Cast.Villager(9), 17, 16, Down, "Ices! Holy ices! They melt for your sins.", "氷菓はいかが！ あなたの罪のかわりに溶けますよ。")
            .AfterTheRain(() => Say("Soup! Holy soup! It's the same, but it's been rained in.", "スープはいかが！ さっきの氷菓に、雨が入りました。"))
            .AtMidnight(() => Say("Holy soup! Getting cold. Holy cold soup!", "スープはいかが！ 冷めてきました。冷製スープはいかが！"));
        // Shown with a bathing picture instead of the usual pilgrim, since 33,15 lies in one of
        // the warm pools that Paint lays.
        Person(Cast.Pilgrims[1], 33, 15, Down, "I came to pray for a cloudy day. They gave me a number.", "曇りの日を願いに来たら、番号札を渡されました。").Called("Bather")
            .Shows("pilgrim in the bath")
            .AfterTheRain(() => Say("Warm below, cold on top! I'm two people!", "下はぽかぽか、上はひんやり！ ふたりぶん楽しい！"))
            .AtMidnight(() => Say("It's stopped. I'm only one person again.", "やみました。また、ひとりぶんです。"));
        // The pacing goes three right and three left, so the child ends each round where it began
        // and doesn't wander off over the map.
        Person(Cast.Villager(11), 12, 19, Left, "When it got dark, the top of the Office went up. POP! It's over there now, on a string.",
            "暗くなったらね、気象局の二階が飛んだの。ぽん！ 今はあっちで、ひもにつながってる。")
            .AfterTheRain(() => Say("I found a little sea! I jumped in it! There's ANOTHER one!", "ちっちゃい海があった！ 跳んだ！ あっちにもある！")).Paces("right*3 wait*2 left*3 wait*2 face-down wait", 4);
        Person(Cast.Creature("Kobold on Holiday"), 30, 29, Right, "Two weeks off. We've been on the first afternoon since Tuesday.", "二週間の休暇。火曜日からずっと、初日の午後。")
            .Called("Holidaymaker");
        // The remainder picks different pilgrims for the two columns: 36 gives 0 and 37 gives 1.
        // They stand just below the way north.
        foreach (var x in (ReadOnlySpan<int>)[36, 37])
            Person(Cast.Pilgrims[x % 3], x, 1, Down, "The Starway is shut until eleven. The stars are still being put out on it.",
                "星の道は、十一時まで通行止め。今、星を並べているところです。").Gone(CLOCK >= 23);
    }
}
