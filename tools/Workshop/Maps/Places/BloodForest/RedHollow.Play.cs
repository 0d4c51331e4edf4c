/*
 * Plays out the invitation of five cousins to a dinner, and sets the exit, foes, chests and signs
 * around them. Play builds four doors through ACousin and the fifth through TheFifth; both paths
 * end in OneMoreIsAsked, which raises ASKED and adds a closing line once the count reaches five.
 * DOORS is shared with Paint, and a door's index also picks its spoken lines, its cast member and
 * its HasOpened switch, so these lists must keep the same order. The cousins can be asked in
 * whatever order the player likes.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class RedHollow
{
    /// <summary>How many cousins have seen the card.</summary>
    public static readonly Variable ASKED = new(130 + 3 * 13);

    /// <summary>
    /// These numbers are handed on as they are to the chests and nodes in Play.
    /// </summary>
    private const int SCROLL = 1194, BLUE_SEAL = 1261, REDLEAF = 10, OLD_BRASS = 15, CAVE_PEARL = 16;

    /// <summary>The last one stands at the foot of the stairs.</summary>
    private static readonly (int X, int Y)[] DOORS = [(12, 9), (17, 8), (23, 9), (4, 17), (5, 9)];

    /// <summary>
    /// Both lists are indexed by cousin number, 0 to 3, in the order of DOORS. The first is heard
    /// without the card, the second once the door opens. The fifth cousin has lines of its own in
    /// TheFifth and needs no entry here.
    /// </summary>
    private static readonly (string English, string Japanese)[]
        THROUGH_THE_DOOR =
        [
            ("We don't go out. We went out in my youth. It was Tuesday then, too.", "外出はしませんの。若いころ、一度しました。そのときも、火曜日でした。"),
            ("No card, no cousin. It's nothing personal. Nothing here is.", "お名刺のない方には、お会いしません。悪気はございません。"),
            ("If you see my sister, tell her that I'm not speaking to her. She's next door.", "妹を見かけたら、口をきかないと伝えてください。となりにおります。"),
            ("Is it damp out? It's damp in. It's leaves. We've agreed that it's leaves.", "外も湿っていますか？ 中もです。葉っぱです。そういうことに、なっております。"),
        ],
        ON_THE_STEP =
        [
            ("A card! With a crest! Is it… tonight? I've had the sash on for ninety years.", "お名刺！ 紋章つきの！ ……今夜ですの？ 飾り帯なら、九十年前から。"),
            ("I'll come if I may sit beside somebody new. I've heard all of theirs.", "新しい方のおとなりなら、参りましょう。身内の話は、聞き飽きました。"),
            ("Is my sister coming? …Then I'll come. Somebody has to not speak to her.", "妹も行くのですか？ ……なら、参ります。誰かが口をきかないでやらないと。"),
            ("Dinner? With SOUP? I remember soup! It was flat and it lay down.", "晩餐？ スープも？ 覚えておりますとも！ 平らで、横になっておりました。"),
        ];

    /// <summary>This cousin has come out, or, if it is the fifth, has let them in.</summary>
    public static Switch HasOpened(int cousin) => Story.OfMap(MapIds.RED_HOLLOW, cousin);

    /// <summary>
    /// This is a Condition for the game to test during play, not a bool worked out here. The limit
    /// follows the length of DOORS, so a door added there must also lead to OneMoreIsAsked, or the
    /// count never gets that far.
    /// </summary>
    public static Condition AllAreAsked => ASKED >= DOORS.Length;

    /// <summary>The leaves hold on to the sunset, whatever the clock says.</summary>
    protected override void LightTheSky() => ByTheHour(base.LightTheSky, () => Tint(90, 80, 92, 92, 0, wait: false));

    protected override void Play()
    {
        Exit(29, 13, 2, Right, MapIds.BLOOD_FOREST, 1, 20);
        // One extra plays four cousins in turn. ACousin gives it a look and a place when a door
        // opens and dismisses it at the end, so a scene must not count on how the last one left
        // it.
        var cousin = Extra();
        ACousin(0, cousin, () =>
        {
            Aldric("It is on back to front, madam.", "奥さま、前後が逆でございます。");
            Say("For ninety years? Then it's a tradition.", "九十年も？ では、もう伝統ですわ。");
        });
        ACousin(1, cousin, () =>
        {
            Corin("Try your sister. You haven't heard a word of hers in years.", "お姉さんのとなりはどうかな。もう何年も、ひと言も聞いてないでしょう。", Smiling);
            Say("So I haven't. How restful she sounds.", "そういえば。なんて聞き心地のいい人でしょう。");
        });
        ACousin(2, cousin, () =>
        {
            Mira("What was the quarrel about?", "けんかの原因は？");
            Say("She knows. …I do hope she knows. One of us should.", "あの子が知っています。……知っているといいのですが。どちらかは。");
        });
        ACousin(3, cousin, () =>
        {
            Duvo("I can't promise soup.", "スープは、お約束できませんけど。", Doubtful);
            Say("Nobody ever could! That was the thrill of it!", "昔からそうでした！ そこが、たまらんのです！");
        });
        TheFifth();

        Foe(TroopIds.HOLLOW_EYE, 9, 12);
        Foe(TroopIds.HOLLOW_WISPS, 23, 19);
        Foe(TroopIds.HOLLOW_SPIDERS, 6, 21);
        // The Own numbers on this map run from 5 to 8, clear of the 0 to 4 that HasOpened uses.
        Chest(25, 21, Own(5), SCROLL);
        Chest(8, 5, Own(6), BLUE_SEAL);
        Node(REDLEAF, "3,20 26,10");
        Node(OLD_BRASS, "11,20 14,20 12,22 15,21");
        Node(CAVE_PEARL, "10,21");
        // The two signs and the cache share their tiles with things Paint puts down: the clock at
        // 13,17, the harp at 21,16 and the coffin at 20,7. Move them together.
        Sign(13, 17, "A clock that says eight. It has been ready\nfor a hundred years.", "八時を指す時計。\n百年前から、準備はできている。");
        Sign(21, 16, "A harp. The leaves have tuned it.\nThey prefer minor.", "竪琴。葉っぱが調律した。\n短調が好みらしい。");
        Cache(20, 7, Own(7), POSTCARD, () => Text("The spare room. A gown is staying in it,\nwith a postcard in its pocket.", "客間。夜会服が泊まっている。\nポケットに、絵はがき。"),
            () => Text("The spare room. A gown is staying in it.", "客間。夜会服が泊まっている。"));
    }

    /// <summary>
    /// Builds a door with three states: no card, card in hand, and already opened. The scene does
    /// not take the card away, so the last two conditions can both hold afterwards; the opened
    /// state must win then, or the same cousin would be counted twice.
    /// </summary>
    private void ACousin(int number, int cousin, Action smallTalk)
    {
        var (x, y) = DOORS[number];
        Prop("cousin's door", x, y, () =>
        {
            Sound("knock");
            Say(THROUGH_THE_DOOR[number].English, THROUGH_THE_DOOR[number].Japanese);
        }).When(HAS_THE_CARD, () =>
        {
            Sound("letterbox");
            Emote(ME, Mark.Surprise);
            Sound("door");
            Becomes(cousin, Cast.Cousins[number]);
            Place(cousin, x, y, Down);
            Set(HasOpened(number));
            Say(ON_THE_STEP[number].English, ON_THE_STEP[number].Japanese);
            smallTalk();
            Becomes(cousin, Cast.Bat);
            Sound("wings");
            // The map is 30 tiles wide, so 29 - x is the distance to its last column. From the
            // door at x 17 the bat flies 12 tiles right and from x 23 only 6, while from x 4 the
            // cap of 15 applies.
            Walk(cousin, $"ghost faster faster up*2 right*{Math.Min(15, 29 - x)} slower slower");
            Dismiss(cousin);
            OneMoreIsAsked();
        }).When(HasOpened(number), () => Text("\"Out. OUT! Imagine!\"", "「外出中。外出ですって！」")).IsNotSeen().Called("Cousin's door");
    }

    private void OneMoreIsAsked()
    {
        // The count goes up before the test, so the last cousin takes it from 4 to 5 and sets off
        // the line at once, whichever cousin that is.
        Add(ASKED, 1);
        If(AllAreAsked, () => Duvo("Five doors, four guests. I'd better explain that to Lady Hallow.", "扉は五つ、お客は四人。ハロウ夫人に、わけを話さなきゃ。"));
    }

    /// <summary>He has found out about sunsets.</summary>
    private void TheFifth()
    {
        var (x, y) = DOORS[^1];
        Prop("cousin's door", x, y, () => Text("A door, and no house.\n\"Upstairs. Cards through the slot, please.\"", "家のない扉。\n「上におります。お名刺は差し入れ口へ」"))
            .When(HAS_THE_CARD, () =>
            {
                Sound("letterbox");
                Say("Come up! Quickly, it's doing it again!", "上へどうぞ！ 早く、また始まりました！");
                Sound("door");
                // Opening this door only clears the way to the stairs. The cousin is not counted
                // until spoken to at the top.
                Set(HasOpened(4));
            }).Called("Cousin's door").Gone(HasOpened(4));
        // Once ties the long scene and the count to Own(8), so later talks give only the short
        // line and leave ASKED alone.
        Person(Cast.Cousins[4], 5, 4, Up, () => Once(Own(8), () =>
        {
            Duvo("You're asked to dinner.", "晩餐のお誘いです。");
            Say("Sit down a moment. Behind that gap, something happens.", "まあ、お掛けなさい。あのすきまで、何かが起きるのです。");
            Walk(ME, "face-up");
            CloseUp("Orange", () =>
            {
                Say("First it goes orange. I was afraid of this all my life, and look at it.", "まず、だいだい色に。生涯これを恐れてきたのに、ごらんなさい。");
                See("Violet", 3);
                Say("Then it goes violet. And the leaves hold on to it, and let it out again.", "それから、すみれ色に。葉が引きとめておいて、また見せてくれる。");
                Duvo("…You're not coming, are you.", "……いらっしゃらないんですね。", Smiling);
                Say("Thank you. No. Tell them I'm happy.", "ありがとう。でも、行きません。幸せだと、お伝えください。");
            });
            OneMoreIsAsked();
        }, () => Say("Shh. Here comes the violet.", "しっ。すみれ色になりますよ。"))).Called("Fifth cousin");
    }
}
