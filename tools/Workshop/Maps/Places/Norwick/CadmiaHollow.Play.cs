/*
 * Plays out one errand: a shy letter writer asks for five combs, each nest is knocked on, and the
 * fifth comb leads to a delivery ten steps away. Play lays out the map and hands over to
 * TheBeekeeper and TheNests, which meet only through switches and the combs in the pack. IsLooking
 * wakes the nests, each nest marks itself with its own switch, and HasRead ends the errand.
 * Delivery starts from the beekeeper's talk and moves its actors by counted steps, so its tiles
 * depend on one another.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class CadmiaHollow
{
    private const int PAPER_COMBS = 17, COMB = 1113, SCROLL = 1193, HOT_MILK = 1245, LILY_FIBRE = 19;

    /// <summary>What can be read on each nest.</summary>
    private static readonly (string English, string Japanese)[] WALLS =
    [
        ("\"Dear Madam. Dear Miss. Dear. Oh dear.\"", "「拝啓。前略。あの。その」"),
        ("\"…and your ears, expecially the left one…\"", "「……きみの耳、取り分け左のほう……」"),
        ("\"Today you said 'Mind the step.' I have minded it since.\"", "「今日きみは『段差に気をつけて』と言った。\n以来ずっと、気をつけている」"),
        ("\"I enclose a bee.\"", "「ミツバチを一匹、同封します」"),
        ("\"Tomorrow I shall certainly tell you.\"", "「明日こそ、必ず伝えます」"),
    ];

    private static Switch IsLooking => Story.Quest(PAPER_COMBS, 0);

    private static Switch HasRead => Story.Quest(PAPER_COMBS, 4);

    /// <summary>
    /// Own(0) to Own(4) belong to the nests and Own(5) to the chest, so this takes the next number;
    /// a sixth nest would clash with the chest. The switch only drives the beckoning over the
    /// beekeeper, whose talk counts the combs afresh.
    /// </summary>
    private Switch HasAllCombs => Own(6);

    protected override void Play()
    {
        Exit(14, 25, 2, Down, MapIds.NORWICK, 25, 1);
        TheBeekeeper();
        TheNests();
        Chest(2, 17, Own(5), DAY_STAMP);
        Node(LILY_FIBRE, "27,17");
        Sign(9, 21, "His letterbox. It's empty. It was always for going out.", "彼の郵便受け。空だ。\n出すほう専用だったらしい。");
        Sign(7, 20, "His door. There is ink on the handle.", "彼の家の戸。取っ手にインクがついている。");
        Sign(22, 20, "Her door. The letter slot has been oiled. Often.", "彼女の家の戸。郵便の差し入れ口に、\n何度も油をさした跡がある。");
        Sign(10, 19, "Bees. They don't read. They're good for him.", "ミツバチ。字は読まない。\n彼には、それがいい。");
        Sign(11, 20, "Two cups. One is rose, like the roof across the road.", "カップがふたつ。ひとつは、向かいの屋根と同じばら色。");
    }

    private void TheNests()
    {
        ANest(0, () => Swarm(() => Mira("Eleven pages, and he hasn't got past the greeting.", "十一枚あって、まだあいさつが終わらない。", Doubtful)));
        ANest(1, () =>
        {
            Corin("Allow me. \"O ears! O left one! Shell of my sea!\"", "ぼくに任せて。「おお耳よ！ 左のよ！ わが海の貝がらよ！」", Laughing);
            Sound("lute chord");
            Emote(ME, Mark.Sweat, 1.2);
            Say("Bzz. Take it. Only make him stop.", "ブン。持ってけ。だから、そいつを黙らせて。");
            Give(COMB);
        });
        ANest(2, () => Swarm(() => Aldric("Forty years at one step, and no relief. I should like to salute him.", "段差ひとつを、交代もなく四十年。敬礼したくなります。")));
        // The bee has to exist before nest 3 is set up, because that scene captures it. It waits
        // at Companions.WINGS until Place brings it to the nest's door.
        var bee = Prop("enclosed bee", 0, Companions.WINGS).On(EventLayer.AboveCharacters);
        ANest(3, () =>
        {
            Place(bee, NESTS[3].X, NESTS[3].Y, PropBox.Find("enclosed bee").Facing);
            Say("Bzz. I'm the bee. Is there any reply?", "ブン。同封のミツバチです。お返事は、まだでしょうか。");
            Duvo("You haven't been posted yet.", "まだ、投函されてないの。", Sad);
            Say("That would explain the wasps. Here's my envelope.", "どうりで、まわりがスズメバチばかり。私の封筒、どうぞ。");
            Dismiss(bee);
            Give(COMB);
        });
        ANest(4, () => Swarm(() => Duvo("\"Tomorrow.\" It's dated Tuesday. Oh, Anselm.", "「明日こそ」。日付は、火曜日。……アンセルムさん。", Sad)));
    }

    private void Swarm(Action afterwards)
    {
        Shake(2, 0.6);
        Fight(TroopIds.CADMIA_WASP);
        // Leaving here keeps ANest from reaching Set(Own(nest)), so whoever flees finds the nest
        // unfinished and can knock again. ESCAPED is switched off first so that it can't be
        // mistaken for the outcome of a later fight.
        If(ESCAPED, () =>
        {
            Set(ESCAPED, on: false);
            Leave();
        });
        afterwards();
    }

    /// <summary>
    /// The index picks the door from NESTS, the words from WALLS and the switch from Own, so both
    /// tables need the same length and order. The visit lies between two pages that only read the
    /// wall: before IsLooking and after Own(nest).
    /// </summary>
    private void ANest(int nest, Action whoIsHome)
    {
        var (x, y) = NESTS[nest];
        Spot(x, y, Reads).When(IsLooking, () =>
        {
            Reads();
            Sound("knock");
            Sound("insects");
            whoIsHome();
            Set(Own(nest));
            Set(Count, Reading.Held(COMB));
            If(Count >= NESTS.Length, () => Set(HasAllCombs));
        }).When(Own(nest), Reads).Called("Nest");
        Beckons(x, y, IsLooking, Own(nest));
        Snores(x, y, Own(nest));

        void Reads() => Text(WALLS[nest].English, WALLS[nest].Japanese);
    }

    private void TheBeekeeper()
    {
        // The neighbour is played twice, both times as Villager(6): this extra acts in Delivery,
        // and the latecomer sits at 12,21 once HasRead is set.
        var neighbour = Extra();
        Latecomer(Cast.Villager(6), 12, 21, Right, HasRead, () => Say("Forty years I've read them off the nests. I was only waiting for one with a stamp.",
            "四十年、巣の壁で読んでいたのよ。切手の貼ってあるのを、待っていただけ。")).Sits();
        Person(Cast.Anselm, 13, 21, Down, () =>
        {
            Anselm("Mind the wasps. They sting with words. My words.", "ハチに気をつけて。言葉で刺すんだ。……私の言葉でね。");
            Anselm("I wrote to her for forty years. I never posted one. The wasps liked the paper.", "彼女に四十年、手紙を書いた。一通も出さなかった。ハチが、紙を気に入ってしまってね。");
            Ask(Cast.Anselm, "I'd like a comb from each nest. Only to see if they were any good.", "巣ごとに一枚、取り戻したい。うまく書けていたか、見たくて。",
                ("I'll bring them.", "持ってきます。", () =>
                {
                    Set(IsLooking);
                    Quest(PAPER_COMBS);
                }),
                ("I'm allergic.", "アレルギーなんです。", () => Anselm("To wasps? To love letters? …Yes. Me, too.", "ハチに？ それとも恋文に？ ……そうか。私もだ。")));
        }).When(IsLooking, () =>
        {
            Set(Count, Reading.Held(COMB));
            If(Count >= NESTS.Length, () => Delivery(neighbour),
                () => Anselm("Five nests, five combs. Knock first. They're critics.", "巣が五つ、巣板も五枚。まずノックを。批評家ぞろいだからね。"));
        }).When(HasRead, () =>
            Anselm("She laughed at the part about the ears. Then she turned the left one towards me.", "耳のくだりで笑ってくれたよ。それから、左のほうをこっちに向けてくれた。", Glad));
        // Only the beckoning waits for chapter 4. The talk has no such condition, so the errand
        // can be taken up earlier.
        Beckons(13, 21, CHAPTER >= 4, IsLooking);
        Beckons(13, 21, HasAllCombs, HasRead);
    }

    private void Delivery(int neighbour)
    {
        Set(HasAllCombs, on: false);
        // Both walks end at 14,21, to the right of the beekeeper: from 13,22 by right and up, from
        // 13,20 by right and down. Whoever talks to him from 14,21 faces left and is moved by
        // neither. The later steps count from that tile.
        If(Condition.Faces(PLAYER, Up), () => Walk(PLAYER, "right up face-left"));
        If(Condition.Faces(PLAYER, Down), () => Walk(PLAYER, "right down face-left"));
        Walk(ME, "face-right");
        Sound("page turn");
        Anselm("That's not bad. That's not bad at all. I meant every word.", "悪くない。……うん、悪くないぞ。全部、本気だった。", Glad);
        Duvo("Where does she live?", "その人、どこに住んでるんですか？");
        Anselm("There. With the roses. It's a long way.", "あそこだ。バラの家。……遠いんだよ。");
        Duvo("Anselm. Sign here. I'm delivering this one.", "アンセルムさん。ここにサインを。この一通、わたしが届けます。", Determined);
        // One down, eight right and one up are the ten steps, from 14,21 to 22,21 in front of her
        // door. The step right that follows clears that tile for the neighbour.
        Walk(PLAYER, "down right*8 up");
        Sound("letterbox");
        Wait(0.5);
        Walk(PLAYER, "right face-left");
        Duvo("Ten steps.", "十歩でした。");
        Emote(ME, Mark.Sweat, 1.4);
        Sound("door");
        Becomes(neighbour, Cast.Villager(6));
        Place(neighbour, 22, 21, Down);
        Emote(neighbour, Mark.Heart);
        // From 22,21 this leads to 12,21, the very tile where the latecomer will sit.
        Send(neighbour, "ghost down left*10 up face-right");
        Wait(1.5);
        Walk(PLAYER, "slower down left*9 up face-left faster");
        Arrive();
        Walk(ME, "face-left");
        // She means the "expecially" on nest 1, so that spelling in WALLS has to stay.
        Say("You've spelt \"especially\" wrong since the second year. Is there tea?", "「とりわけ」の字、二年目からずっと間違ってるわよ。お茶はある？");
        Emote(ME, Mark.Heart);
        Anselm("Take this, carrier. And this, it has honey in it. Take anything.", "配達人さん、これを。こっちは、はちみつ入りだ。何でも持っていって。", Glad);
        // HasRead brings on the latecomer before the extra is dismissed, so the stool isn't left
        // empty in between.
        Set(HasRead);
        Dismiss(neighbour);
        Take(COMB, NESTS.Length);
        Give(SCROLL);
        Give(HOT_MILK, 2);
        QuestDone(PAPER_COMBS);
    }
}
