/*
 * Fills the town with its exits, signs, people and small scenes. The first visit plays
 * TheFirstLamps, and LAMPS_ARE_LIT then brings out the inventor, the innkeeper and the usual
 * evening light. The innkeeper's talk sets DarkInn.IsBooked, which gives the three listeners their
 * second conversation; each who accepts adds to DarkInn.Seated and leaves. ThePier ends with
 * NASH_ASKED, which opens the northern exit.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Pelluna
{
    protected override Condition LampsSince => LAMPS_ARE_LIT;

    /// <summary>
    /// Before the lamps are lit the usual Enter is passed over and the light layer is put at 0, so
    /// that TheFirstLamps has darkness to start from.
    /// </summary>
    protected override void Enter() => If(LAMPS_ARE_LIT, base.Enter, () =>
    {
        Call(Shared.DAYLIGHT);
        Do("/lightlayer 0");
        Vanish();
    });

    protected override void Play()
    {
        Exit(12, 37, 2, Down, MapIds.GULLY, 8, 1);
        // Two tiles wide, at columns 10 and 11. Until NASH_ASKED, two villagers in Townspeople
        // stand right below it, one for each tile, so keep the places in step.
        Exit(10, 0, 2, Up, MapIds.SNOW_PASS, 12, 42, since: NASH_ASKED);
        // A door's column is the left edge of its house in Pelluna's Paint plus the door's offset.
        // The branch stands at 0 with its door at 4, the inn at 1 with its door at 4, so 5. The
        // signs on the narrow houses follow the same rule with an offset of 1. Moving a house
        // means moving these too.
        Door(4, 6, MapIds.PELLUNA_BRANCH, 11, 12);
        Door(5, 30, MapIds.DARK_INN, 11, 12);
        Door(20, 18, MapIds.TABLE_OF_SIX, 13, 14);
        Door(42, 17, MapIds.SORTING_HALL, 4, 7, Down);
        Pillar(13, 7, 9);
        TheFirstLamps();
        Townspeople();
        AnAudience();
        ThePier();
        Chest(31, 7, Own(1), DAY_STAMP);
        Node(15, "30,36 39,22");
        Node(24, "36,35 49,20");
        Node(23, "44,36");
        Node(17, "18,33 34,21");
        Sign(16, 6, "On the door: \"Gone out to look at our window.\"", "戸に貼り紙：「うちの窓を見に、外出中」");
        Sign(20, 6, "On the door: \"Moths, please use the back.\"", "戸に貼り紙：「ガの方は、裏口へ」");
        Sign(24, 6, "Inside, somebody says: \"On. Off. On. Off.\"", "中から声がする。「つく。消える。つく。消える」");
        Sign(1, 18, "The door is snoring.", "戸が、いびきをかいている。");
        Sign(5, 18, "On the door: \"Awake. Ask next door why.\"", "戸に貼り紙：「起きてます。理由はおとなりへ」");
        Sign(8, 18, "LOST: one afternoon. FOUND: an evening.\nWill the owner please not collect it.", "尋ね物：午後ひとつ。拾得物：夜。\n持ち主は、引き取りに来ないでください。");
        Sign(18, 19, "THE TABLE OF SIX. Today: soup.\nTomorrow: we're working on it.", "「六人の食卓」本日：スープ。\n明日：ただいま準備中。");
        Sign(8, 7, "A letterbox with a lamp in it.\nThe letters can read themselves.", "ランプ入りのポスト。\n手紙が、自分を読める。");
        Sign(20, 29, "THE FIRST LAMP. \"We did not know how big\nthey are supposed to be.\"", "最初のランプ。\n「ふつうの大きさを、知らなかった」");
        Sign(35, 22, "An anchor. It has been polished, to be seen by.", "いかり。明かりを映すために磨かれている。");
        Sign(44, 19, "SORTING HALL. Deliveries by the attic.\nGround floor at low tide only.", "仕分け場。ご用の方は屋根裏から。\n一階は干潮時のみ営業。");
    }

    /// <summary>They come into a dark town, just as somebody has had an idea.</summary>
    private void TheFirstLamps()
    {
        var inventor = Extra().Looks(Cast.Villager(6), Down);
        Opening(LAMPS_ARE_LIT, () =>
        {
            Tint(46, 46, 76, 70, 0, wait: false);
            Place(inventor, 17, 31, Right);
            FadeMusic(0.5);
            // The road has two lanes, and the foot is in one place.
            Set(Count, Reading.ColumnOf(PLAYER));
            // From column 12 or 13 this leads to 15 or 16, and the extra step brings both to 16,
            // next to the inventor at 17. Count has to be read before the walk, as the walk
            // changes the column.
            Walk(PLAYER, "up*5 right*3");
            If(Count.Is(12), () => Walk(PLAYER, "right"));
            Sound("knock");
            Say("Ow. Sorry. Whose foot is this?", "いたっ。ごめん。これ、誰の足？");
            Out(Cast.Mira, 15, 31, Right);
            Mira("A whole town, bumping into itself.", "町じゅうが、町にぶつかっている。", Doubtful);
            WindowAtTheBottom();
            Walk(inventor, "ghost right*3 up face-up");
            Say("Stand back! I've put oil in the monument, and a bit of string. I don't know what I'm doing!",
                "下がって！ 記念碑に油と、ひもを入れてみたの。自分でも何してるか、分かんない！");
            // The lamp catches at 20, goes out, then climbs to 100. A brightness of 0 picks the
            // other sound, and the last number given to Sound rises with the light: 90 for 20, 80
            // for 0, 130 for 100. The final pause is 0, so the flash follows at once.
            foreach (var (brightness, pause) in (ReadOnlySpan<(int, double)>)[(20, 0.3), (0, 0.9), (35, 0.6), (65, 0.6), (100, 0)])
            {
                Sound(brightness > 0 ? "lamp lit" : "candle blown out", 80, 80 + brightness / 2);
                Do($"/lightlayer {brightness} \"{EveningLights}\"");
                Wait(pause);
            }
            Flash(31, 27, 14, 0.8);
            Tint(86, 74, 96, 95, 1.5);
            Music("Pelluna Lights", 800);
            Sound("applause");
            Look(Up, 17, speed: 5);
            Wait(1.5);
            LookBack(5);
            Mira("They've invented the lamp. That makes three towns tonight.", "ランプを発明したのか。今夜だけで、三つ目の町だ。", Surprised);
            Duvo("All of them at once. And there's my address: up the steps, with the six chimneys.", "全員、いっぺんにね。宛先も見えた。階段の上、煙突が六本の店。", Glad);
            // From 20,30 this takes her to 22,30, the very place of the Latecomer below, who
            // appears with LAMPS_ARE_LIT. The one can therefore replace the other without a jump.
            Walk(inventor, "right*2 face-down");
            Dismiss(inventor);
            QuestDone(8, 1);
        });
        Latecomer(Cast.Villager(6), 22, 30, Down, LAMPS_ARE_LIT,
            () => Say("You turn this, and it's NIGHT, but you can see it! I've done it forty times.", "ここをひねると、夜なのに見えるの！ もう四十回やっちゃった。"))
            .AfterTheRain(() => Say("It rained into the lamp. So now I've invented the lid.", "ランプに雨が入ったの。だから、ふたも発明しちゃった。"));
    }

    /// <summary>
    /// GUESTS_HAVE_LEFT changes two things side by side: the son at 23,19 gets new words, and a
    /// guest from the restaurant appears next to him.
    /// </summary>
    private void Townspeople()
    {
        Person(Cast.Villager(1), 29, 27, Down, "Fish! Caught by lamplight! They came up to ask what it was.", "魚だよ！ ランプで獲れたて！ 「何それ」って聞きに来たのさ。");
        Person(Cast.Villager(17), 17, 26, Down, "I'm up! I'm allowed! Nobody knows what bedtime IS!", "起きてるよ！ いいんだよ！ 「寝る時間」って、誰も知らないもん！");
        Person(Cast.Villager(2), 23, 19, Down, "My father went in there for lunch before I was born. He waves, between courses.",
                "父は、ぼくが生まれる前にお昼を食べに入ったんだ。料理の合間に、手を振ってくれる。")
            .When(GUESTS_HAVE_LEFT, () => Say("He's out! He says I've grown. He says he couldn't eat another thing.", "出てきたんだ！ 大きくなったな、って。もう入らない、って。"));
        Latecomer(Cast.Guest, 24, 19, Down, GUESTS_HAVE_LEFT, () => Say("So this is the street. It was brighter, I thought.", "これが表通りか。もっと明るかった気がするが。"));
        Person(Cast.Cat, 28, 8, Left, () => Sound("meow"));
        foreach (var (who, x) in (ReadOnlySpan<(int, int)>)[(7, 10), (15, 11)])
            Person(Cast.Villager(who), x, 1, Down, "The pass to Ostrey? Not until we've put lamps on it. Somebody in town is waiting for you.",
                "オストレイの峠？ ランプを立て終わるまで待って。町に、あなたを待ってる人がいるそうよ。").Gone(NASH_ASKED);
    }

    /// <summary>The innkeeper, and three people who don't know yet what an evening is for.</summary>
    private void AnAudience()
    {
        // The innkeeper is there from the lighting of the lamps until the booking. He walks from
        // 7,31 to 5,31, below the inn's door, and fades before IsBooked is set, since that switch
        // removes him.
        Latecomer(DarkInn.Innkeeper, 7, 31, Down, LAMPS_ARE_LIT, () =>
        {
            Say("Nine generations we sold darkness. Now it comes in under the door for nothing. I'm ruined.", "九代続いた「暗やみ」商いが、今じゃ戸の下から、ただで入ってくる。破産だ。");
            Say("Can any of you do anything? In the evening?", "誰か、何かできないか？ 夜に。");
            If(OstreyPage.CORIN_HAS_SUNG,
                () => Corin("I sing. I've done one wedding. It was mine.", "歌えるよ。結婚式は、一度だけ。ぼくのだった。", Smiling),
                () => Corin("I sing. At weddings. That is, I'm available to.", "歌えるよ。結婚式でなら。つまり、頼まれればね。", Doubtful));
            Say("Nobody's getting married. It would have to be for us. Find me three more listeners, and the house is full.",
                "誰も結婚しないよ。歌うなら、おれたちのためだ。聴き手をあと三人呼んでくれたら、満員だ。");
            Say("Try the poet by the pillar, the angler on the quay, and the woman who can't sleep.", "柱のそばの詩人、岸壁の釣り人、それと眠れない奥さんを当たってくれ。");
            Walk(ME, "ghost left*2 face-up");
            Sound("door");
            Walk(ME, "fade*7");
            Set(DarkInn.IsBooked);
            Quest(DarkInn.ENCORE);
        }).Called("Innkeeper").Gone(DarkInn.IsBooked);
        Beckons(7, 31, LAMPS_ARE_LIT, DarkInn.IsBooked);
        Listener(0, 14, 7, Down, () => Say("I'm writing a poem about lamps. Nothing rhymes but damp.", "ランプの詩を書いてる。韻が「スランプ」しかない。"),
            () => Say("A song? With rhymes in it? I'll bring a pencil.", "歌？ 韻も踏むの？ 鉛筆を持っていくよ。"));
        // The rod belongs to listener 1 and goes by the same switch, HasCome(1). His accept action
        // also fades it, sent off without waiting, so that it disappears while he leaves.
        var rod = Prop("fishing rod", 36, 24).On(EventLayer.BelowCharacters).Gone(DarkInn.HasCome(1));
        Listener(1, 35, 24, Right, () => Say("No fish for me. They're all at the window of the Table of Six.", "こっちは釣れん。魚はみんな「六人の食卓」の窓辺だ。"),
            () =>
            {
                Say("Sitting still and waiting for something? I'm good at that.", "じっと座って、何かを待つのか？ 得意だ。");
                Send(rod.Id, "fade*7");
            });
        Listener(2, 7, 20, Down, () => Say("My neighbour snores. I'd never heard it. We used to take turns.", "となりのいびきがうるさいの。初めて知ったわ。昔は交代で寝てたから。"),
            () => Say("Is he louder than my neighbour? Then yes.", "その人、おとなりより声は大きい？ なら行くわ。"));
    }

    /// <summary>
    /// The number picks the figure in DarkInn.Listeners and the HasCome switch, so the three calls
    /// must use different ones. Before the booking the listener just talks. Afterwards the same
    /// talk comes first, then the invitation and the answer in accept.
    /// </summary>
    private void Listener(int number, int x, int y, Direction facing, Action talk, Action accept)
    {
        Person(DarkInn.Listeners[number], x, y, facing, talk).When(DarkInn.IsBooked, () =>
        {
            talk();
            Duvo("There's singing at the inn. No wedding.", "宿屋で歌があります。結婚式はなしで。");
            accept();
            Walk(ME, "away fade away fade*2 away fade*4");
            // The seat is counted and the switch set before IsFull is asked, so the listener who
            // has just agreed is included, and Corin speaks on the one who fills the house. The
            // switch waits until the figure has faded, because it removes it.
            Add(DarkInn.Seated, 1);
            Set(DarkInn.HasCome(number));
            If(DarkInn.IsFull,
                () => Corin("That's a full house. To the inn, my dears, before I think.", "これで満員だ。宿へ行こう、考えこむ前に。", Frightened));
        }).Called("Listener").Gone(DarkInn.HasCome(number));
        Beckons(x, y, DarkInn.IsBooked, DarkInn.HasCome(number));
    }
}
