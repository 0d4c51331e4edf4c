/*
 * Sets up the people, signs and stairs of the weather office. Play registers them on their tiles,
 * and story switches choose which version answers. The clerk is the centre: ForTheWeather is his
 * first talk and sets HEARD_OF_THE_STORE, after which AtTheCounter takes its place and opens the
 * shop. Rain empties the queue, and IS_OVER turns the broken stairs into a real way up.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Rainfall;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class WeatherOffice
{
    private const int VENDOR = 11;

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[12, 13, 14])
            Step(x, 15, () => Go(MapIds.HOLY_LAND, 23, 8, Down));
        // Until IS_OVER the player is walked one tile down again after the joke, and so is not
        // left standing on the stairs. Both tiles belong to the stairs put at 22,4.
        foreach (var x in (ReadOnlySpan<int>)[22, 23])
            Step(x, 4, () =>
            {
                Sound("gust", 60);
                Duvo("Nine steps, and then stars.", "九段上ったら、星空だ。", Surprised);
                Walk(PLAYER, "down");
            }).When(IS_OVER, () => Go(MapIds.CLOUD_STORE, 19, 24, Down));
        // The clerk stands behind the counter, and the spot below is the counter itself, so he can
        // be spoken to across it. Both need the same two handlers, or one would tell an old part
        // of the story.
        Person(Cast.WeatherClerk, 13, 6, Down, ForTheWeather).When(HEARD_OF_THE_STORE, AtTheCounter);
        Spot(13, 7, ForTheWeather).When(HEARD_OF_THE_STORE, AtTheCounter);
        Beckons(13, 6, SHOUT_SLEEPS, HEARD_OF_THE_STORE);
        TheQueue();
        Chest(24, 10, Own(0), Goods.DAY_STAMP);
        // Two tiles, as the desk is two wide.
        foreach (var x in (ReadOnlySpan<int>)[3, 4])
            Spot(x, 10, () => Do("/craft")).Called("Bench");

        Person(Cast.Villager(20), 20, 7, Left, "I write tomorrow's forecast. It's a quiet post. There has been no call for one.",
            "明日の予報の係です。静かな職場ですよ。まだ一度も出番がなくて。")
            .AfterTheRain(() => Say("One hour to tomorrow! I haven't got a PEN!", "明日まで、あと一時間！ ペンがない！"))
            .AtMidnight(() => Say("It IS tomorrow! And it's still Tuesday! What do I WRITE?", "明日になった！ なのに、まだ火曜日！ 何て書くんだ！"));
        Sign(2, 5, "Beds, for those who wait. The quilts are\nlast century's fog.", "お待ちのかた用のベッド。\n掛けぶとんは、前世紀の霧。");
        Sign(7, 13, "A model of the sky, with a slot for complaints.", "空の模型。苦情の投入口つき。");
        Sign(10, 14, "Lost umbrellas. All claimed to be parasols.", "忘れ物の傘。どれも、日傘だと言い張っている。");
        Sign(23, 7, "\"RAINBOW. Display only. Needs rain.\"", "「虹（見本）。雨は別売り」");
        Sign(20, 10, "Requests for weather. Each is stamped\n\"NOT TODAY\", which was always true.", "天気の申請書。どれも「本日は不可」の判。\nずっと本日なので、ずっと不可。");
    }

    private void AtTheCounter()
    {
        // Asked from the latest event back to the earliest. A player who has both the wax and the
        // rain behind him must hear about the rain, so a new stage goes in by its place in the
        // story.
        If(HAS_RAINED, () => Clerk("I've worn this coat for thirty years, and it WORKS!", "この合羽、三十年着てましたが、本当に水をはじきます！", Glad), () =>
            If(CAN_FLY, () => Clerk("Follow the rope, and wipe your feet. Anything for the flight?", "綱をたどって、足はふいてから。機内用に、何かいかが？"), () =>
                If(WURM_SLEEPS, ToTheInspector,
                    () => Clerk("Wax in the east, Inspector in the west.\nBeds and remedies here.", "封ろうは東、検査官は西。\n寝床と薬は、こちらです。"))));
        // Outside the If, so the shop opens after whichever line was said.
        Trade(VENDOR);
    }

    private void ForTheWeather()
    {
        // Set before the talk begins. From here on both the clerk and the counter lead to
        // AtTheCounter, so this scene is not played twice.
        Set(HEARD_OF_THE_STORE);
        Duvo("Letter for the Weather.", "お天気さまに、お手紙です。");
        Clerk("That would be Madam Maranda. Upstairs.\nOnly, upstairs has, er. Left.", "でしたら、マランダ局長です。二階の。\nただ、その二階が、その。出ていきまして。", Surprised);
        // Turns the view towards the stairs. LookBack must follow, or the rest of the talk would
        // be held with the view still off to the side.
        Look(Right, 5);
        Sound("gust", 60);
        Wait(1);
        LookBack();
        Clerk("She keeps all the weather up there, in jars. When\nit got dark she undid the bolts. Clouds do lift.",
            "天気は全部、びん詰めで二階に。暗くなったとたん、\n局長が留め金を外しました。雲は浮くんです。");
        Mira("She always did leave a room when she was losing.\nShe didn't use to take it with her.", "先生は昔から、分が悪いと部屋を出ていった。\n部屋ごと出ていくのは、初めてだ。", Doubtful);
        Clerk("Miss SENN? …Oh, dear. Well. Only airmail goes\nup now. You'd have to be folded.", "センさん！？ ……困ったな。ええと、今は航空便しか\n上がれません。折られていただくことに。", Surprised);
        Duvo("I've been a parcel. How much worse can it be?", "小包だったことはあるから。たぶん平気。");
        Clerk("The Inspector does it, on the Sky Steps, west of\nthe square. He'll want wax, from the cave to the east.",
            "検査官が折ります。広場の西、空の階段で。\n封ろうが要りますよ。東の洞くつで採れます。");
        // For a player who fetched the wax before ever asking. Without it he would be sent to the
        // cave for what he already has.
        If(WURM_SLEEPS, ToTheInspector);
    }

    /// <summary>
    /// Said in both talks, so that they agree on where the wax goes.
    /// </summary>
    private void ToTheInspector() => Clerk("That's the wax! Now west, to the Inspector. Don't slouch.", "封ろう、ありましたね！ では西の検査官へ。背すじを伸ばして。", Glad);

    /// <summary>They have all gone out by the time it rains.</summary>
    private void TheQueue()
    {
        (int X, int Y, Direction Facing, string English, string Japanese)[] clouds =
        [
            (16, 8, Up, "I'm a shower. I was told to wait here.", "にわか雨です。ここで待てと言われました。"),
            (16, 9, Up, "I'm only passing. I've been only passing for sixty years.", "通り雨です。六十年、通れずにいます。"),
            (17, 10, Left, "When I grow up I'm going to look like a rabbit.", "大きくなったら、うさぎの形になるの。"),
            (18, 11, Left, "Don't make me laugh. I've been holding it in since Tuesday.", "笑わせないで。火曜日から、がまんしてるんだから。"),
        ];
        // These four share one look, fixed in its direction so that they keep facing along the
        // queue when spoken to. All of them go at HAS_RAINED.
        foreach (var (x, y, facing, english, japanese) in clouds)
            Person(Cast.SmallCloud, x, y, facing, english, japanese)
                .Looks(HolyLandFolk.SHEET, Cast.SmallCloud.Number, facing, 1, GameEventAnimationType.DirectionFixedAnimated)
                .Gone(HAS_RAINED);
        // Kept out of the table because he stays after the rain, and has a new line for it.
        Person(Cast.CrossCloud, 17, 13, Up, "Rrrumble. That's a formal complaint.", "ごろごろ。今のは、正式な苦情です。")
            .AfterTheRain(() => Say("They all got out but me. I'm down for Wednesday.", "みんな出ていった。ぼくの番は、水曜日だって。"));
    }

    /// <summary>
    /// Speaks for the clerk wherever he stands, so his lines also work when the counter was what
    /// the player touched.
    /// </summary>
    private void Clerk(string english, string japanese, Face face = Calm) => Speak(Cast.WeatherClerk, english, japanese, face);
}
