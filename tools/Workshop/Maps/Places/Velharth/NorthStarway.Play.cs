/*
 * Plays the glass road between the Holy Land and Velharth, which is broken until Oriel sleeps.
 * TheGap sets out the missing span, one event to a tile, and a counter decides how many rows of it
 * can be seen; when ORIEL_SLEEPS is on, a scene raises that counter row by row and ends by setting
 * STARWAY_IS_WHOLE. TheBears holds the foes and the one bear who can be talked to, and Sights the
 * signs and the travellers.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class NorthStarway
{
    private const int BOATS = 12, STAR_IRON = 28, COMET_STAMP = 1454, STAR_STAMP = 1455;

    /// <summary>
    /// Slots 0 to 5 each remember one thing on this map. A new switch needs a free number, or it
    /// would change along with another.
    /// </summary>
    private Switch HasArrived => Own(0);
    private Switch ChestInTheCrater => Own(1);
    private Switch ChestAtTheEnd => Own(2);
    private Switch CardIsTaken => Own(3);
    private Switch SawTheGap => Own(4);
    private Switch ChestByTheBench => Own(5);

    /// <summary>While the best stars are in jars, the rest are as dim as the hour.</summary>
    protected override void Enter()
    {
        Do("/panorama Starway 2");
        // The sky behind the road is tinted only while Oriel is awake, so it is undimmed on the
        // first visit after ORIEL_SLEEPS.
        If(!ORIEL_SLEEPS, () => Do("/tintpanoramas"));
        base.Enter();
    }

    protected override void Play()
    {
        Exit(14, 47, 2, Down, MapIds.HOLY_LAND, 36, 1);
        Exit(14, 0, 2, Up, MapIds.VELHARTH, 21, 32);
        // The observatory's door, at row 26, is on the near side for someone coming from the
        // south, below the tripwire at row 24.
        Door(24, 26, MapIds.OBSERVATORY, 10, 14);
        Opening(HasArrived, FirstStep);
        TheGap();
        TheBears();
        Sights();
        Chest(25, 38, ChestInTheCrater, DAY_STAMP);
        Chest(25, 10, ChestAtTheEnd, STAR_STAMP, 3);
        Chest(5, 32, ChestByTheBench, COMET_STAMP, 2);
        Node(STAR_IRON, "2,32 26,36 23,40 27,9 28,27");
    }

    private void FirstStep()
    {
        Wait(0.6);
        Walk(PLAYER, "up");
        Aldric("The road is made of glass.\nI am carrying a gate.", "道がガラスでできています。\n私は門を持っています。", Frightened);
        Mira("We're above the rain. Don't look down.", "雨の上に出た。下は見るな。");
        Corin("I looked. It's more of up.", "見ちゃった。下にも、上があったよ。", Dreaming);
        Duvo("One letter left. Velharth's at the other end.\nStraight on, and softly.", "残り一通。ヴェルハースは、この先。\nまっすぐ、そっと歩こう。", Determined);
    }

    private void TheGap()
    {
        // Two lanes of tiles, unseen until Count reaches them. The bottom row needs a Count of 1,
        // the one above it 2, and row 0 the full SPAN_LONG, so the road grows upward from where
        // she stands. Until then only the bottom row answers, with NoRoad. The last state, for
        // STARWAY_IS_WHOLE, is empty.
        for (var row = 0; row < SPAN_LONG; row++)
            for (var lane = 0; lane < 2; lane++)
                Add("Span", SPAN_X + lane, SPAN_TOP + row).When(null, row == SPAN_LONG - 1 ? NoRoad : null).IsNotSeen()
                    .When(Count >= SPAN_LONG - row).Shows($"span {row},{lane}").On(EventLayer.BelowCharacters)
                    .When(STARWAY_IS_WHOLE);
        Tripwire(14, 24, 2, 1, SawTheGap, () =>
        {
            // Set outside the condition, so the tripwire is used up even when Oriel is already
            // asleep and there is nothing to remark on.
            Set(SawTheGap);
            If(!ORIEL_SLEEPS, () =>
            {
                Emote(PLAYER, Mark.Surprise);
                NoRoad();
                Mira("It was starlight, and somebody has taken the stars in. Like washing.", "ここは星明かりの橋だった。誰かが星を取りこんだな。洗濯物みたいに。", Doubtful);
                Walk(PLAYER, "face-right");
                Duvo("There's a light on in that dome.", "あの丸屋根、明かりがついてる。");
            });
        });
        Scene(ORIEL_SLEEPS, () =>
        {
            Wait(0.5);
            Look(Up, 6);
            // Here row counts steps and not tiles: each adds 1 to Count and so shows one more row,
            // from the bottom up. The pitch climbs with it: 80, 92, 104 and so on.
            for (var row = 0; row < SPAN_LONG; row++)
            {
                Sound("starlight", 50, 80 + 12 * row);
                Add(Count, 1);
                Wait(0.6);
            }
            Flash(24, 24, 31, 0.8, wait: true);
            LookBack();
            Duvo("There's our road.", "道が戻った。", Glad);
            // Has to wait until all rows are up and the view is back, since it empties the span's
            // events and retires this scene.
            Set(STARWAY_IS_WHOLE);
        }).Gone(STARWAY_IS_WHOLE);

        // Shared by the tripwire and the bottom row of the span, so the remark can be heard again
        // by trying the edge.
        void NoRoad() => Duvo("The road stops. It goes on over there.", "道が切れてる。続きは、あんな向こう。", Doubtful);
    }

    private void TheBears()
    {
        Foe(TroopIds.STARWAY_CRABS, 24, 39);
        Foe(TroopIds.STARWAY_RED_BEAR, 9, 37);
        Foe(TroopIds.STARWAY_GREEN_BEAR, 11, 30);
        Foe(TroopIds.STARWAY_PATCHWORK_BEAR, 18, 10);
        Foe(TroopIds.STARWAY_PALE_BEAR, 17, 5);
        // Two figures on the same tiles, one gone and the other there from GRUMBLE_SLEEPS on, so
        // he never shows both awake and asleep.
        Large("Old Grumble", 4, 8, Grumbles, gone: GRUMBLE_SLEEPS);
        Large("Old Grumble asleep", 4, 8, () => Text("He sleeps with both paws over his ears.\nIt has stopped hurting.", "両手で耳をふさいで眠っている。\nもう痛くないらしい。"),
            since: GRUMBLE_SLEEPS);
        Snores(4, 8, GRUMBLE_SLEEPS);
    }

    private void Grumbles()
    {
        Sound("growl");
        Shake(3, 0.6);
        Corin("The Great Bear, my dears. A hundred years under the horizon, with the sun in his eyes.", "おおぐま座だよ。百年も出番を待って、ずっと西日が目に入ってたんだ。");
        Ask(Cast.Duvo, "He's as strong as we are, and he has a headache.", "わたしたちと同じくらい強いよ。しかも頭痛持ち。",
            ("Put him to bed", "寝かしつける", () =>
            {
                // The switch is set among the fight's changes, so the sleeping bear has already
                // taken his place when the talk goes on. The tally and the stamp follow the fight;
                // tiptoeing away does nothing, and he can be tried again.
                BossFight(TroopIds.OLD_GRUMBLE_AT_HOME, changes: () => Set(GRUMBLE_SLEEPS));
                Add(PUT_TO_BED, 1);
                If(Castle.TookTheBoard,
                    () => Duvo("That's one for the board at Castle Ardel. And he was lying on this.", "アーデル城の掲示板に報告しなきゃ。あ、これの上に寝てたんだ。", Smiling),
                    () => Duvo("Sleep well. Oh, look what he was lying on.", "おやすみ。……あ、これの上に寝てたんだ。", Smiling));
                Aldric("It has corners. That would be the headache.", "角がありますね。頭痛のもとは、それでしょう。");
                Give(DAY_STAMP);
            }),
            ("Tiptoe away", "そっと離れる", null));
    }

    private void Sights()
    {
        Sign(12, 46, "NORTH STARWAY. Open nights only.\nThe paint is a hundred years old, and like new.", "「北の星の道　夜間のみ通行可」\n百年前のペンキが、新品同様だ。");
        Sign(16, 25, "ROAD TAKEN IN. Do not enquire at the observatory.", "「道は取りこみました」\n天文台へのお問い合わせはご遠慮ください。")
            .When(STARWAY_IS_WHOLE, () => Text("ROAD PUT BACK. Mind the stars, they're still loose.", "「道は戻しました」\n星がまだぐらつきます。足もとにご注意。"));
        Sign(8, 11, "QUIET PLEASE. Very.\nThe sign has been bitten.", "「お静かに。とても」\n看板に歯形がある。");
        Sign(10, 46, "A milestone: \"Velharth 2. The Moon 238,000.\"", "里程標。「ヴェルハースまで二里。月まで九万八千里」");
        Sign(4, 35, "\"For Marta, who would have liked this view.\"\nIt was put up on trust.", "「この眺めを気に入ったはずのマルタに」\n誰も見たことがないうちに置かれたベンチだ。");
        // The first look finds the postcard and sets CardIsTaken; later looks give the second
        // text.
        Cache(25, 30, CardIsTaken, POSTCARD,
            () => Text("A telescope for visitors. It shows a man waving.\nNo: a postcard is stuck in it.", "見物用の望遠鏡。手を振る男が見える。\nいや、絵はがきがはさまっていた。"),
            () => Text("It shows Ambren. One window is dark on purpose.", "アンブレンが見える。わざと暗くした窓がひとつ。"));
        Person(Cast.Villager(26), 13, 46, Right, () =>
        {
            Say("Velharth Boats, overland branch. I was sent to find\nsomewhere dry, and overdid it.", "ヴェルハースの舟、陸の支店です。\n乾いた場所を探せと言われて、来すぎました。");
            Trade(BOATS);
        }).Called("Pedlar");
        // From 24 on the clock replaces both of his speeches with the midnight one.
        Person(Cast.Villager(14), 18, 46, Left, () =>
        {
            Say("I count the bears. They're constellations, you know.\nThey fell off, with nothing to hold on to.",
                "クマを数えてるんです。あれ、星座なんですよ。\n夜がなくて、つかまる所がなくて、落ちたんです。");
            Say("Put one to bed and it rises again, a bit bigger.\nYou could practise on them for ever.", "寝かせても、また昇ってきます。少し大きくなって。\n腕磨きなら、いくらでもできますよ。");
        }).When(CLOCK >= 24, () => Say("Midnight, and all bears present.\nThey still grow with whoever beats them.", "真夜中、クマは全頭そろってます。\n相手が強くなると、あちらも育つんですよ。"));
    }
}
