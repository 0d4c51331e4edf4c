using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// A full room, after dark, and nobody is getting married.
internal sealed partial class DarkInn
{
    public const int ENCORE = 29;

    public static readonly Figure Innkeeper = Cast.Villager(14);

    /// <summary>The poet, the angler, and the woman who can't sleep.</summary>
    public static readonly Figure[] Listeners = [Cast.Villager(20), Cast.Villager(25), Cast.Villager(31)];

    public static Switch IsBooked => Story.Quest(ENCORE, 0);

    public static Variable Seated => new(130 + 3 * ENCORE);

    public static Condition IsFull => Seated >= Listeners.Length;

    private static Switch HasSung => Story.Quest(ENCORE, 4);

    public static Switch HasCome(int listener) => Story.Quest(ENCORE, 1 + listener);

    protected override void Play()
    {
        Exit(11, 13, 1, Down, MapIds.PELLUNA, 5, 31);
        Exit(12, 13, 1, Down, MapIds.PELLUNA, 5, 31);
        Latecomer(Innkeeper, 6, 7, Right, IsBooked, () =>
            {
                If(!HasCome(0), () => Say("The poet's by the pillar.", "詩人は、柱のそばだ。"));
                If(!HasCome(1), () => Say("The angler's on the quay.", "釣り人は、岸壁にいる。"));
                If(!HasCome(2), () => Say("The woman who can't sleep is outside her house, one street up.", "眠れない奥さんは、ひとつ上の通りの、家の前だ。"));
            })
            .When(IsFull, () => Say("Full! Up you go, between the candles.", "満員だ！ さあ、ろうそくの間へ。"))
            .When(HasSung, () => Say("They're still humming. I've put humming on the price list.", "まだみんな鼻歌まじりだよ。鼻歌代も、品書きに載せた。"));
        Someone[] house =
        [
            Listener(0, 7, () => Say("Pencil ready.", "鉛筆、よし。"), () =>
                Say("It didn't rhyme at the end. I didn't know you could just stop.", "最後は韻を踏まなかった。ただ終わってもいいんだね。")),
            Listener(1, 9, () => Say("Any minute now. I can feel it.", "そろそろ来るぞ。分かるんだ。"), () => Say("Something bit. In here.", "かかったよ。胸のこのへんに。")),
            Listener(2, 14, () => Say("It's lovely and quiet so far.", "今のところ、静かでいいわね。"), () =>
                Say("I'm going to go home and listen to him snore.", "帰って、おとなりのいびきを聞くわ。いるってことだもの。")),
            Person(Cast.Villager(3), 16, 10, Up, "I came for the dark. I stayed for the company.", "暗やみ目当てで来て、人目当てで居ついた。"),
            Person(Cast.Villager(9), 8, 11, Up, "Is there an entertainment? I've brought a cough.", "余興はないのか？ 咳なら用意してきたが。")
                .When(HasSung, () => Say("I forgot to cough.", "咳をするのを、忘れていた。")),
            Person(Cast.Villager(11), 15, 11, Up, "I'm not tired. It's only my eyes.", "眠くないもん。眠いのは、目だけ。"),
        ];
        var song = Add("Song", 0, 0).When(null, () => TheSong(house)).IsNotSeen().Starts(Trigger.None, EventLayer.BelowCharacters);
        foreach (var x in (ReadOnlySpan<int>)[11, 12])
            Add("Stage", x, 7).When(IsFull, () => Call(song)).IsNotSeen().LiesInTheWay().Gone(HasSung);
        Beckons(11, 7, IsFull, Own(0));
        foreach (var x in (ReadOnlySpan<int>)[17, 18, 20, 21])
            Spot(x, 6, LieDown).Called("Bed");
        Sign(20, 10, "FOR SALE: darkness, best wool, one owner.\nAny offer. Please.", "売ります：暗やみ、上等の毛織、美品。\n言い値で。どうか。");
    }

    private void LieDown() => Ask(null, "\"Ten coins an hour\" has been crossed out.", "「一時間十コイン」が、線で消してある。",
        ("Sleep", "眠る", () =>
        {
            Dark();
            Sound("snore");
            Wait(2);
            Do("/removeinjuries");
            Light();
        }),
        ("Stay awake", "起きている", null));

    private Someone Listener(int number, int x, Action before, Action after) =>
        Latecomer(Listeners[number], x, 10, Up, HasCome(number), before).When(HasSung, after);

    private void TheSong(Someone[] house)
    {
        Set(Own(0));
        RememberMusic();
        FadeMusic(1.5);
        Walk(PLAYER, "ghost down*3 solid face-up");
        var corin = Out(Cast.Corin, 12, 8, Up);
        Walk(corin, "ghost up*2 face-down");
        Tint(78, 70, 84, 100, 1.5);
        Emote(corin, Mark.Sweat);
        WindowAtTheBottom();
        Corin("Dearly beloved. No. Dear… people.", "新郎新婦ならびに……いや。ええと、みなさん。", Doubtful);
        Sound("lute chord");
        Wait(1);
        Music("He Is Late");
        Do("/music noloop");
        Emote(corin, Mark.Song, 2);
        foreach (var one in house)
            Send(one, "face-left wait*2 face-up wait face-right wait*2 face-up");
        // Without his face there is room for whole lines.
        Text("\\s[3]I've laid the cloth, I've lit the light,\n\\.I've left the door ajar.", "\\s[3]クロスを敷いて　灯をともし\n\\.戸は少しだけ　開けてある");
        WindowAtTheTop();
        Emote(house[1], Mark.Silence, 1.2);
        Text("\\s[3]They tell me that it's nearly night.\n\\.I tell them you're not far.", "\\s[3]もうすぐ夜だと　人は言う\n\\.もうすぐ来ると　ぼくは言う");
        Emote(house[2], Mark.Heart, 1.2);
        Walk(corin, "face-left wait*2 face-down");
        Ask(Cast.Corin, "The next line is the groom's.", "次の一行は、花婿が歌うんだ。",
            ("Leave room for it", "そのぶん、空けておく", () => Emote(corin, Mark.Silence, 3)),
            ("Hum it with him", "一緒にハミングする", () => Emote(PLAYER, Mark.Song, 2)));
        foreach (var one in house)
            Emote(one, Mark.Song, 0.5);
        Corin("Oh. You all know somebody who's late.", "ああ。みんな、誰かを待ってるんだね。", Crying);
        FadeMusic(2);
        Tint(100, 100, 100, 100, 2);
        Sound("applause");
        foreach (var one in house)
            Send(one, "jump land wait jump land");
        Arrive();
        Say("Again! What's the word? AGAIN!", "もう一回！ 何て言うんだっけ？ もう一回！");
        If(OstreyPage.CORIN_HAS_SUNG,
            () => Corin("It's \"encore\". I only had that song for one person. It turns out it keeps other people, too.",
                "「アンコール」だよ。ひとりのための歌が、ほかの誰かの支えにも、なるんだね。", Smiling),
            () => Corin("It's \"encore\". I've been keeping that song for a wedding. It turns out it keeps other people, too.",
                "「アンコール」だよ。結婚式に取っておいた歌が、ほかの誰かの支えにも、なるんだね。", Smiling));
        Walk(corin, "down*2");
        MusicAgain();
        Set(HasSung);
        Give(DAY_STAMP);
        QuestDone(ENCORE);
    }
}
