using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Rainfall;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// The smallest jar is opened in the square.
internal sealed partial class HolyLand
{
    /// <summary>Where Duvo stands for it.</summary>
    public const int SQUARE_X = 23, SQUARE_Y = 18;

    private static readonly (int X, int Y, Direction Facing)[] ONLOOKERS = [(19, 18, Right), (27, 17, Left), (28, 18, Left)];

    private void TheFirstRain()
    {
        var square = new Gathering(
            Maranda: Extra().Looks(Cast.Maranda, Down), Jar: Extra().Shows("jar of Rain"), EmptyJar: Extra().Shows("empty weather jar"),
            Cloud: Extra().Looks(Cast.SmallCloud, Down).On(EventLayer.AboveCharacters), Drop: Extra().Shows("one raindrop").On(EventLayer.AboveCharacters),
            Splash: Extra().Shows("its splash").On(EventLayer.AboveCharacters), Mira: Extra().Shows("Mira without her umbrella"),
            Umbrella: [.. Enumerable.Range(0, 3).Select(piece => Extra().Shows($"open umbrella 0,{piece}").On(EventLayer.AboveCharacters))],
            Onlookers: [.. Cast.Pilgrims.Select(pilgrim => Extra().Looks(pilgrim, Down))]);
        Scene(JAR_IS_CHOSEN, () =>
        {
            Gather(square, square.Jar);
            Light();
            TheLid(square);
            TheFirstDrop(square);
            TheUmbrella(square);
            Dark();
            Set(JAR_IS_OPEN);
            ShowPlayer(false);
            Go(92, 13, 9, Down);
        }).Gone(JAR_IS_OPEN);
        Scene(CUP_IS_FULL, () =>
        {
            Gather(square, square.EmptyJar);
            Shelter(square);
            ShowPlayer();
            Wait(0.2);
            Washed(0);
            Light();
            OneLeft(square);
        }).Gone(IS_OVER);
    }

    private void Gather(Gathering square, Someone jar)
    {
        Walk(PLAYER, "face-up");
        Place(square.Maranda, 23, 16, Down);
        Place(jar, 22, 16, Down);
        Out(Cast.Mira, 24, 16, Down);
        Out(Cast.Aldric, 21, 18, Right);
        Out(Cast.Corin, 25, 18, Left);
        foreach (var (one, (x, y, facing)) in square.Onlookers.Zip(ONLOOKERS))
            Place(one, x, y, facing);
    }

    private void TheLid(Gathering square)
    {
        StopRain();
        Wait(1.5);
        Maranda("Stand back. Has everybody got a vest on?", "下がって。みんな、肌着は着ていますね？");
        Sound("squeak", 60, 70);
        Emote(square.Maranda, Mark.Sweat);
        Sound("jar opened");
        Dismiss(square.Jar);
        Place(square.EmptyJar, 22, 16, Down);
        Place(square.Cloud, 22, 16, Down);
        Walk(square.Cloud, "ghost wait*2 face-left wait*2 face-right wait*2 face-down wait*2");
        Duvo("It's for Norwick, mostly. But go everywhere.", "宛先はノーウィック。でも、寄り道していいよ。", Smiling);
        Sound("gust", 50);
        Walk(square.Cloud, "fix up*3 faster up*6");
        Dismiss(square.Cloud);
        foreach (var one in square.Onlookers)
            Send(one, "face-up");
        Tint(50, 54, 84, 80, 4);
        Emote(PLAYER, Mark.Silence, 2);
        Maranda("It has gone off. A hundred years in a jar.\nWell, Miss Senn? Your forecast.", "傷んでしまったのね。百年も、びんの中では。\nさあ、センさん。予報は？");
        Mira(@"Chance of rain.\| Just… a chance.", @"ところにより、雨。\|……だと、いい。", EyesShut);
        Wait(2);
    }

    private void TheFirstDrop(Gathering square)
    {
        Send(square.Drop, "ghost faster*2");
        Falls(square, 21, 17);
        Sound("knock", 50, 150);
        var aldric = Out(Cast.Aldric);
        Emote(aldric, Mark.Question);
        Aldric("Somebody has knocked. Somebody very small.", "ノックがありました。とても小さな方です。", Surprised);
        Falls(square, 25, 17);
        Corin("That isn't me. I've finished crying.", "今のは、ぼくじゃないよ。もう泣き終わったもの。", Surprised);
        Falls(square, 23, 17);
        Walk(aldric, "face-up");
        Aldric("…Come in.", "……どうぞ、お入りください。", Smiling);
        Do("/weather \"LightRain\"");
        Sound("rain", 45);
        Wait(3);
        Call(Shared.CLOCK_STRIKES);
        Set(HAS_RAINED);
        Rain(0);
        Washed(4);
        Sound("rain");
        Music("Forecast Fair", 3000);
        foreach (var (i, one) in square.Onlookers.Index())
            Send(one, $"wait*{i + 1} jump land face-left wait face-down wait jump land face-right wait face-up jump land");
        Wait(3);
        Duvo("It's on my FACE. It's on everybody! It doesn't even\nlook at the address!", "顔にかかる！ みんなにかかってる！\n宛名も見ないで、全員に配ってる！", Laughing);
        Corin("Listen. Every roof is a different note.", "聞いてごらん。屋根ごとに、音がちがう。", Dreaming);
        Arrive();
    }

    /// <summary>Wet things have more colour.</summary>
    private void Washed(double seconds) => Tint(57, 63, 99, 120, seconds, wait: false);

    private void Falls(Gathering square, int x, int y)
    {
        Place(square.Drop, x, y - 7, Down);
        Walk(square.Drop, "down*7");
        Dismiss(square.Drop);
        Place(square.Splash, x, y, Down);
        Sound("ink drips", 80, 130);
        Wait(0.3);
        Dismiss(square.Splash);
        Wait(0.6);
    }

    private void TheUmbrella(Gathering square)
    {
        Sound("rain", 80);
        Emote(square.Maranda, Mark.Sweat);
        Maranda("It's cold. I said that it would be cold.", "冷たい。ほら、冷たいと言ったでしょう。", Cross);
        var mira = Out(Cast.Mira);
        Walk(mira, "face-left wait*3 face-down wait*2");
        Emote(mira, Mark.Surprise);
        Mira("…Oh. So that's what it's for.", "……ああ。これは、このための道具か。", Surprised);
        Sound("wings", 70, 140);
        Shelter(square);
        Wait(2.5);
        Offstage(() =>
        {
            Maranda("You are getting wet, Miss Senn.", "あなたが濡れていますよ、センさん。", Surprised);
            Mira("Yes. It's exactly as described.", "はい。本に書いてあったとおりです。", Crying);
            Maranda("Is that your weather face?", "それが、あなたの「お天気の顔」？");
            Mira("It's the rain.", "雨です。", Smiling);
        });
        Sound("rain", 80);
        Wait(2.5);
    }

    /// <summary>She holds it over her teacher, and stays outside herself.</summary>
    private void Shelter(Gathering square)
    {
        Dismiss(Out(Cast.Mira));
        Place(square.Mira, 24, 16, Down);
        foreach (var (i, piece) in square.Umbrella.Index())
            Place(piece, 22 + i, 15, Down);
    }

    private void OneLeft(Gathering square)
    {
        Wait(1.5);
        Offstage(() =>
        {
            Duvo("Delivered.", "配達、完了。", Smiling);
            Aldric("The bag is very thin now.", "かばんが、ずいぶん薄くなりました。");
            Duvo(@"One left.\| ""Nash. Kitchen door, Velharth.""", @"あと一通。\|「ナッシュへ。ヴェルハース、台所の戸」", Sad);
            Corin("Then we'd better not keep him waiting.\nHe's so good at it.", "なら、待たせちゃいけないね。\nあの人、待つのがうますぎるから。");
            Maranda("The Starway opens at eleven. Top terrace, to the\nright. I shall let the stairs down and go to bed.",
                "星の道は、十一時に開きます。上の段の右手。\n私は階段を下ろして、もう休みます。");
            Mira("I have an envelope to open, upstairs in the Office.\nIf there's time. There needn't be.", "気象局の二階で、開けたい封筒がある。\n時間があれば。なくてもいいが。", Doubtful);
            Duvo("There's time. And airmail waiting at Brenna's.\nAll right. Everybody's on the round.",
                "時間はあるよ。ブレナの店の航空便もね。\nよし。全部、回ろう。", Determined);
        });
        Dark();
        foreach (var one in (Someone[])[square.Maranda, square.EmptyJar, square.Mira, .. square.Umbrella, .. square.Onlookers])
            Dismiss(one);
        StepBack();
        LightTheSky();
        Light();
        ShowChapter(8);
        QuestDone(QUEST, 3);
        IsFollowedBy(SEVENTH_LETTER, LAST_LETTER);
        Quest(ChapterPlan.ALL[8].Quest);
        Quest(CloudStore.PASSED);
        Set(IS_OVER);
    }

    /// <summary>Who and what is needed for it.</summary>
    private sealed record Gathering(
        Someone Maranda, Someone Jar, Someone EmptyJar, Someone Cloud, Someone Drop, Someone Splash, Someone Mira, Someone[] Umbrella, Someone[] Onlookers);
}
