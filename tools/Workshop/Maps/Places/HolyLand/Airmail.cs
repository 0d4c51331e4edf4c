using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

/// <summary>Six parcels for six roofs have lain at Brenna's until somebody should learn to fly.</summary>
internal sealed class Airmail : SceneBook
{
    public const int QUEST = 26, HANDED_OVER = 400 + 10 * QUEST;

    private const int PARCEL = 404, ARROWHEAD = 1275, FIRST_SWITCH = 10;

    public static readonly Switch IS_UNDER_WAY = Story.Quest(QUEST, 0), HAS_LOOKED_UP = Story.Quest(QUEST, 4);

    /// <summary>She has read what is written round one of them.</summary>
    public static readonly Switch KNOWS_THE_CIRCLES = Story.Chapter(7, 20);

    /// <summary>Brenna has parcels, and somebody who can take them.</summary>
    public static readonly Condition IS_DUE = Rainfall.CAN_FLY & !IS_UNDER_WAY;

    private static readonly Variable DELIVERED = new(130 + 3 * QUEST);

    private static readonly Rooftop[] ROOFS =
    [
        new(51, Ground: (15, 33), 7, 30, Cast.Cat) { Afterwards = "cat in a box" },
        new(53, Ground: (21, 27), 28, 23, Cast.Hen),
        new(107, Ground: (17, 19), 28, 15, Cast.Villager(16)),
        new(22, Ground: (19, 22), 8, 21, Cast.Of("Springs", 6)) { HasPlanks = true },
        new(37, Ground: (13, 17), 14, 6, Cast.Villager(22)) { HasPlanks = true },
        new(9, Ground: (26, 18), 37, 10, Resident: null),
    ];

    /// <summary>Of all parcels but the last.</summary>
    private static readonly (string English, string Japanese)[] LABELS =
    [
        ("the pink shed at Brenna's", "ブレナの店の、ももいろの小屋"),
        ("the hen farm in the Gully", "谷の鶏小屋"),
        ("a roof in Pelluna", "ペルーナの屋根"),
        ("the bath house at the Springs", "泉の湯屋"),
        ("the great hall of Ardel", "アーデルの大広間"),
    ];

    public static Rooftop? RoofOn(int map) => Array.Find(ROOFS, roof => roof.Map == map);

    /// <summary>The common event that is played there.</summary>
    public static int SceneOn(Rooftop roof) => HANDED_OVER + 1 + Array.IndexOf(ROOFS, roof);

    public static Switch HasComeTo(Rooftop roof) => Story.Chapter(7, FIRST_SWITCH + Array.IndexOf(ROOFS, roof));

    protected override void Scenes()
    {
        Write(HANDED_OVER, "Brenna hands over the airmail", HandedOver);
        Delivery(51, () => Text("A cat. It looks at you as if you were late.", "猫。「遅い」という顔をしている。"), () =>
        {
            Duvo("\"The cat, the pink shed.\" It's a silk cushion.\nSign here.", "「ももいろの小屋の、猫さま」絹のクッションです。\nここにサインを。");
            Sound("meow");
            Set(HasComeTo(ROOFS[0]));
            Wait(0.8);
            Duvo("…Or get in the box. That counts.", "……箱のほうに入るんだ。まあ、受領ってことで。", Smiling);
        }, () => Sound("meow"));
        Delivery(53, () => Text("A hen. She is facing into the wind, and means it.", "メンドリ。本気で、風上を向いている。"), () =>
        {
            Duvo("\"The Weathercock.\" Four brass letters: N, E, S, W.", "「風見鶏どの」真ちゅうの文字が四つ。東、西、南、北。");
            Sound("hen");
            Duvo("She's laid them out as NEWS. Well, it's her roof.", "全部、北に並べちゃった。まあ、この子の屋根だし。", Doubtful);
        }, () => Sound("hen"));
        Delivery(107,
            () => Say("I came up to see to a slate, and somebody borrowed the ladder. I've sent for another.", "瓦を直しに上がったら、はしごを借りていかれてね。新しいのを注文してある。"),
            () =>
        {
            Say("My ladder! Eleven years, and not a scratch on it.", "はしごだ！ 十一年かかって、傷ひとつない。");
            Duvo("Shall I hold it for you?", "押さえてましょうか？");
            Say("No hurry. It's a different view, now that I could leave.", "急がないよ。下りられると思うと、眺めが違うね。");
        }, () => Say("I went down for a bit. It's overrated.", "ちょっと下りてみた。言うほどじゃないね。"));
        Delivery(22, () => Say("I rose with the steam. I can't come down like THIS.", "湯気と一緒に上がっちゃって。この格好じゃ、下りられません。"), () =>
        {
            Duvo("One towel, large. I'm looking at the chimney.", "タオル、大判、一枚。わたし、えんとつ見てますから。", EyesShut);
            Say("Oh, bless you. The hat was doing all it could.", "ああ、ありがたい。帽子だけでは、限界でした。");
        }, () => Say("Decent at last! Now, how does one sink?", "やっと人前に出られます！ で、どうやって下りれば？"));
        Delivery(37, () => Say("I bought this roof in the sale. I'm waiting to have it wrapped.", "売り出しで、この屋根を買ったんです。包んでもらうのを待っています。"), () =>
        {
            Duvo("One sheet of brown paper, and some string.", "包み紙が一枚と、ひもです。");
            Say("…I'll take it home a slate at a time.", "……瓦一枚ずつ、持って帰ります。");
        }, () => Say("One done. I may leave the rest. People seem to be under it.", "一枚すみました。残りは置いとこうかな。下に人がいるようだし。"));
        Write(SceneOn(RoofOn(9)!), "Airmail for the roof of the Post House", OnTheStamp);
    }

    private void HandedOver()
    {
        Brenna("You've got a crease. You've been FOLDED! Thirty\nyears I carried, and I was always over the weight.",
            "折り目がついてる。あんた、飛んだね！\nあたしは三十年、ずっと重量超過だったよ。", Surprised);
        Brenna("Six parcels for six roofs. The pink shed here, the\nhen farm, Pelluna, the bath house, Ardel's hall.",
            "屋根あてが六つ。うちのももいろの小屋、谷の鶏小屋、\nペルーナ、泉の湯屋、アーデルの大広間。");
        Brenna("There's a circle on the ground near each. And that\none's for Ambren. No sender. It says \"last\".",
            "どこも、近くの地面に輪がある。で、それはアンブレン。\n差出人なし。「最後に」って書いてある。");
        Set(IS_UNDER_WAY);
        Quest(QUEST);
        Give(PARCEL, ROOFS.Length);
    }

    private void Delivery(int map, Action waiting, Action handedOver, Action afterwards)
    {
        var roof = RoofOn(map)!;
        var hasCome = HasComeTo(roof);
        Write(SceneOn(roof), $"Airmail for a roof of {Atlas.Find(map).Name}", () => If(hasCome, afterwards, () =>
        {
            waiting();
            If(IS_UNDER_WAY, () =>
            {
                Sound("parcel lands");
                handedOver();
                Set(hasCome);
                Add(DELIVERED, 1);
                Take(PARCEL);
                ReadTheNextLabel(0);
            });
        }));
    }

    private void ReadTheNextLabel(int roof)
    {
        if (roof == LABELS.Length)
            Duvo("Five. That leaves the big stamp, at home.", "五つ。あとは、うちの屋根の大きな切手だ。");
        else
            If(HasComeTo(ROOFS[roof]), () => ReadTheNextLabel(roof + 1),
                () => Duvo($"Next in the bag: {LABELS[roof].English}.", $"次の荷物は、{LABELS[roof].Japanese}。"));
    }

    private void OnTheStamp()
    {
        If(HAS_LOOKED_UP, () =>
        {
            Text("The paint is fresh. It always has been.", "ペンキが新しい。思えば、いつもそうだった。");
            Leave();
        });
        If(DELIVERED < ROOFS.Length - 1, () =>
        {
            Text("A letterbox, on the roof. On its flap: \"LAST.\"", "屋根の上に、郵便受け。ふたに「最後に」。");
            Leave();
        });
        FadeMusic(2);
        Duvo("\"To whoever is standing on the stamp.\"\n…That's my name, underneath. I never get letters.",
            "「切手の上に立っている人へ」\n……下に、わたしの名前。手紙なんて、初めて。", Surprised);
        Duvo("Sign here. …That's my hand.", "ここにサインを。……わたしの手だ。");
        Sound("letter opened");
        Music("Ma's Theme Part 1", 1500);
        Wait(1);
        Text("\"Parcel. If you're reading this, you can fly,\nand you've missed your supper.\"", "「小包へ。これを読んでるなら、飛べたんだね。\nどうせ夕飯も食べずに」");
        Text("\"I've painted this stamp every year since you came. A thing with a stamp on belongs where it is.\"",
            "「あんたが来てから毎年、この切手を塗ってる。切手さえあれば、返送はされないからね」");
        Text("\"Here's the first arrow you ever lost.\nYou go about reading addresses.\nLook up, sometimes. Ma.\"",
            "「初めてなくした矢を入れとく。\n宛名ばかり見てないで、\nたまには上をごらん。母さんより」");
        Walk(PLAYER, "face-up");
        Look(Direction.Up, 3, 2);
        Wait(2.5);
        LookBack(3);
        Duvo("She's frightened of ladders.", "はしご、怖いくせに。", Crying);
        Set(HAS_LOOKED_UP);
        Take(PARCEL);
        QuestDone(QUEST);
        Give(ARROWHEAD);
    }
}
