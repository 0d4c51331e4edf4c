/*
 * Fills the low shore with its exits, foes, finds and travellers, and stages the finding of the
 * satchel. Play calls the helpers of this class for the boards to the mere, the satchel and the
 * coach. The satchel scene sets NashFollows to bring Nash into view and then HAS_THE_SATCHEL,
 * which removes the bag and lets the dog in the Orchards be asked to move.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class LowShore
{
    private const int REEDS = 3, CHALK = 6;

    /// <summary>
    /// Own switches are numbered within the map. The cache by the anchor takes Own(1), so a further
    /// switch needs another number.
    /// </summary>
    private Switch NashFollows => Own(0);

    /// <summary>
    /// The lantern picture is erased before the base class does its own work on entering.
    /// </summary>
    protected override void Enter()
    {
        ErasePicture(Lanterns.PICTURE);
        base.Enter();
    }

    protected override void Play()
    {
        Exit(28, 25, 2, Down, MapIds.ORCHARDS, 29, 1);
        // This exit opens at the hour when the two villagers just below it, at 11,1 and 12,1, go
        // away. The two CLOCK conditions belong together.
        Exit(11, 0, 2, Up, MapIds.BLOOD_FOREST, 17, 38, since: CLOCK >= 19);
        ToTheMere();
        TheSatchel();
        TheHallowsCoach();
        Sign(20, 16, "South, over the boards: the Orchards.\nNorth: the Blood Forest.\nEast: Head Office.", "南、板の道の先：果樹園。\n北：紅の森。\n東：本局。");

        Foe(TroopIds.ORCHARD_GOOSE, 8, 20);
        Foe(TroopIds.SHORE_CRAB, 24, 22);
        Foe(TroopIds.SHORE_NEWT, 14, 22);
        Foe(TroopIds.SHORE_CRAB_AND_GOOSE, 33, 15);
        Node(REEDS, "6,21 15,23 30,22");
        Node(CHALK, "10,20 33,5");

        // The red woods are still shut, and so is the sea.
        foreach (var x in (ReadOnlySpan<int>)[11, 12])
            Person(Cast.Villager(x), x, 1, Down, "We were going to the Blood Forest,\nbut then we sat down.",
                "紅の森へ行くところだったんだけど、\nちょっと座ったら、こうなって。")
                .Gone(CLOCK >= 19);
        Person(Cast.Villager(22), 14, 24, Down, () =>
        {
            Say("I'm rowing home. I've been rowing since\nthe water left.", "漕いで帰るところだ。水が引いてから、\nずっと漕いでいる。");
            Say("Don't tell me if I'm getting nearer.", "近づいてるかどうかは、言わないでくれ。");
        }).Sits()
            .AfterEight(() => Say("There's a light in a window, over there.\nI think it's mine. I'm rowing faster.",
                "あそこの窓に、明かりがついた。\nうちだと思う。少し速く漕いでる。"));
        Sign(14, 3, "A milestone. The number has faded.\nIt's still some way to somewhere.", "里程標。数字は消えている。\nどこかまで、まだいくらか。");
        Sign(17, 9, "SHORE. Somebody has crossed it out, written it\nagain further down, and crossed that out, too.",
            "「岸」。線で消され、少し先に書き直され、\nそれも消されている。");
        // Own(1) remembers that the postcard has been taken. The first text is for the find, the
        // second for later looks at the same anchor.
        Cache(31, 24, Own(1), POSTCARD,
            () => Text("An anchor, holding the ground in place.\nAnd a postcard.", "いかり。地面を押さえている。\nそれと、絵はがきを一枚。"),
            () => Text("An anchor, holding the ground in place.", "いかり。地面を押さえている。"));
    }

    /// <summary>Here the music stops. Somebody hid a bag in the mud, a hundred years ago, and its ink is wet.</summary>
    private void TheSatchel()
    {
        // Nash is created ahead of the satchel because its handler has to move him. Until
        // NashFollows is set he waits unseen at 31,22, below the characters.
        var nash = Add("Nash", 31, 22).When(null).IsNotSeen().On(EventLayer.BelowCharacters);
        // Before the lesson is over the bag gives only a remark. After it, the scene below plays
        // once, since HAS_THE_SATCHEL takes the prop away.
        Prop("satchel", 17, 21, () => Duvo("Something brown in the mud.\nI've a round to finish first.", "泥の中に、茶色い何か。\nまず配達を終わらせないと。"))
            .When(LESSON_IS_OVER, () =>
            {
                FadeMusic(1.5);
                Wait(1.5);
                // He comes while she reads, and neither of them hurries.
                Set(NashFollows);
                // NashFollows is set just before this, or he would walk unseen. His steps lead
                // from 31,22 ten to the left, one up and one more left, to 20,21, in the row of
                // the satchel at 17,21. Send doesn't hold up the talk; Arrive, further down, waits
                // for him before he speaks.
                Send(nash, "ghost left*10 up left solid");
                Duvo("A post bag. It must be a hundred years old.\nEight letters.", "郵便かばんだ。百年はたってる。\n手紙が、八通。");
                Emote(PLAYER, Mark.Surprise);
                Duvo("The ink comes off on my thumb. It's wet.", "親指にインクがついた。……乾いてない。", Surprised);
                Sound("gust");
                Arrive();
                Wait(0.5);
                Nash("Put it back, Duvo.", "戻しなさい、デューヴォ。");
                Walk(PLAYER, "face-right");
                Duvo("Nash? You followed me?", "ナッシュ？ ついてきたの？", Surprised);
                Nash("They've waited this long.\nThey're not getting any younger. Neither is anyone.", "ここまで待ったんだ。\n手紙は年を取らない。誰もな。");
                Duvo("They have addresses.", "宛名があるよ。");
                Wait(0.8);
                Nash("…Yes. That's the trouble with letters.", "……ああ。手紙の困ったところだ。", Surprised);
                Walk(nash, "face-down");
                Duvo("The first one is for the Orchards.\nTheir letterbox is under the dog.", "一通目は、果樹園あて。\n郵便受けは、あの犬の下だ。");
                Music("Low Water", 1500);
                // Taken together with the items below: the switch removes the bag from the mud,
                // and AskTheDog in the Orchards tests it before starting the fight.
                Set(HAS_THE_SATCHEL);
                SaveSoon();
                Give(SATCHEL);
                Give(FIRST_LETTER);
                QuestDone(1, 2);
            })
            .Gone(HAS_THE_SATCHEL);
        // Adds his visible state to the same Nash, with his looks and the level of the other
        // characters. He stays on the shore until the first letter has been read.
        nash.When(NashFollows, () => Nash("It's a nice view. It used to be wetter.", "いい眺めだ。昔はもっと濡れていた。"))
            .Looks(Cast.Nash, Left).On(EventLayer.SameAsCharacters)
            .Gone(FIRST_LETTER_READ);
    }
}
