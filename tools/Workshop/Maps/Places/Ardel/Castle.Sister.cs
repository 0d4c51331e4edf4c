/*
 * Tells of Ros's garden, where the gate's three pieces have to be put in order across a gap in the
 * fence. TheSister places Ros and moves her from greeting to TheCake, TheHinges and the talk
 * afterwards. TheHinges sets PiecesAreOut, which wakes the puzzle laid out by ThePieces. Each swap
 * there calls an unseen judge, and when every piece is in its column the judge runs ItFits, which
 * sets GateHasHung and gives the rewards.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// Aldric's sister has a garden with a gap in its fence.
internal sealed partial class Castle
{
    public const int GATE_AT_HOME = 34;

    /// <summary>
    /// GAP_X is the middle of three columns, 54 to 56, and also the gate's own place. The puzzle
    /// counts from it in both directions.
    /// </summary>
    private const int GAP_X = 55, GAP_Y = 22, MEDALLION = 1291;

    public static Switch PiecesAreOut => Story.Quest(GATE_AT_HOME, 0);

    private static Switch GateHasHung => Story.Quest(GATE_AT_HOME, 4);

    private Switch AteTheCake => Own(4);

    /// <summary>Thirty steps from where the gate used to be.</summary>
    private void TheSister()
    {
        // Ros's conditions run in story order, and TheHinges sets the switch that moves her on
        // from itself, so it plays once.
        var ros = Person(Cast.Villager(4), 53, 21, Down, () =>
            {
                If(AteTheCake,
                    () => Say("The gap in the fence stays, Aldric. You'll see what for.", "柵のすきまは、そのままよ、兄さん。わけは、そのうち分かるわ。"),
                    () =>
                    {
                        Say("Mind the gap in the fence. I'm keeping it for somebody.", "柵のすきまに気をつけて。人を待って、空けてあるの。");
                        // The cake needs Aldric there. Without him AteTheCake stays off, and Ros
                        // gives the same greeting next time.
                        With(Cast.Aldric, TheCake);
                    });
            })
            .When(BRENNA_HAS_WARNED, TheHinges)
            .When(PiecesAreOut, () => Say("Hinges on the left, latch on the right, gate in between. Lift an end one, and it changes places with the middle.",
                "左にちょうつがい、右に掛け金、間に門。端のを持ち上げれば、真ん中と入れ替わるわ。"))
            .When(GateHasHung, () => Say("I oil the hinges every hour. Now that there are hours.", "ちょうつがいには、一時間ごとに油をさすわ。時間が、進むようになったんだもの。"))
            .Called("Ros");
        Beckons(53, 21, BRENNA_HAS_WARNED, PiecesAreOut);
        ThePieces(ros);
        Sign(58, 27, "Bees. They wave back.", "ミツバチ。手を振ると、振り返す。");
    }

    private void TheCake()
    {
        Set(AteTheCake);
        Say("Hello, Aldric. You're late for my wedding. It was thirty steps from your gate.", "おかえり、兄さん。私の結婚式に遅刻よ。あの門から、三十歩だったのに");
        Aldric("The order said stay, Ros.", "「離れるな」との命令でした、ロズ。", Sad);
        Say("I saved you a slice. Four thousand sleeps ago.", "ひと切れ取っておいたの。四千ねむり前にね");
        Wait(1);
        Aldric("It is very good. It is very hard.", "とてもおいしい。とても硬いです。", EyesShut);
    }

    private void TheHinges()
    {
        // Catches up on the cake for anyone who comes with the hinges first, because the talk that
        // follows leans on it.
        If(!AteTheCake, TheCake);
        Aldric("Two hinges, from Brenna's. Ros, whom were they for?", "ブレナの店から、ちょうつがいがふたつ。ロズ、これは誰のために？");
        Say("You couldn't leave the gate. So I thought, he can bring it, and guard it here, and see the cake.",
            "兄さんは門を離れられない。なら、門ごと来て、ここで番をすれば、ケーキも見えると思って。");
        Emote(Out(Cast.Aldric), Mark.Silence, 1.5);
        Aldric("That would have been within the order.", "……それなら、命令違反ではなかった。", Sad);
        Sound("gate slams");
        Shake(3, 0.3);
        // Makes the pieces answer to a lift, right after the crash that explains them.
        Set(PiecesAreOut);
        Say("Well, not like THAT. Hinges on the left, latch on the right, gate in between. Give him a hand, dear.",
            "その並びじゃだめよ。左にちょうつがい、右に掛け金、間に門。手伝ってあげて。");
    }

    /// <summary>Whichever end is lifted changes places with the middle.</summary>
    private void ThePieces(Someone ros)
    {
        // They start as latch, hinges, gate and belong as hinges, gate, latch. Lifting the latch
        // gives hinges, latch, gate; lifting the gate then solves it. Swaps with the middle can
        // reach all six orders, so no wrong move spoils the puzzle.
        Someone gate = Add("Gate", GAP_X + 1, GAP_Y), latch = Add("Latch post", GAP_X - 1, GAP_Y), hinges = Add("Hinge post", GAP_X, GAP_Y);
        (Someone One, string Prop, int Belongs)[] pieces =
        [
            (hinges, "hinge post", GAP_X - 1),
            (gate, "Aldric's gate", GAP_X),
            (latch, "latch post", GAP_X + 1),
        ];
        // The judge never starts by itself, only by the Call after a swap. One piece in the wrong
        // column makes it leave, so ItFits is reached when all three are right.
        var judge = Add("Scene", 0, 0).When(null, () =>
        {
            Sound("parcel lands");
            foreach (var (one, _, belongs) in pieces)
            {
                // One column variable serves every check, so it has to be filled again just before
                // each comparison.
                Set(Jotted.COLUMN, Reading.ColumnOf(one));
                If(Jotted.COLUMN.Is(belongs), () => { }, Leave);
            }
            ItFits(ros, gate);
        }).IsNotSeen().Starts(Trigger.None, EventLayer.BelowCharacters);
        foreach (var (one, prop, belongs) in pieces)
        {
            one.When(PiecesAreOut, () =>
            {
                // Looks for the middle piece among the other two. If one of them stands at GAP_X,
                // the lifted piece is an end and may change places with it.
                foreach (var (other, _, _) in pieces.Where(piece => piece.One != one))
                {
                    Set(Jotted.COLUMN, Reading.ColumnOf(other));
                    If(Jotted.COLUMN.Is(GAP_X), () =>
                    {
                        ChangePlaces(one, other);
                        Call(judge);
                        // Without this the talk would run on to Aldric's line about the wedged
                        // piece, although the swap has worked.
                        Leave();
                    });
                }
                // Reached only when neither of the others is in the middle, which means the lifted
                // one is.
                Aldric("The middle one is wedged. Try an end.", "真ん中は、はさまって動きません。端のものを。");
            }).Shows(prop).Gone(GateHasHung);
            // The movable pieces go when the gate has hung, and fixed posts take over at the right
            // columns. Until then these are unseen and lie below the characters, out of the way of
            // the pieces. The gate gets none, since Aldric takes it along.
            if (one != gate)
                Add("Post", belongs, GAP_Y).When(null).IsNotSeen().On(EventLayer.BelowCharacters)
                    .When(GateHasHung, () => Text("In chalk: \"Back on Wednesday. A.\"", "チョークで：「水曜に戻ります。Ａ」")).Shows(prop).On(EventLayer.SameAsCharacters);
        }
    }

    private void ItFits(Someone ros, Someone gate)
    {
        RememberMusic();
        Music("Relieved At Last", 1000);
        // Ros hops from 53, 21 to 55, 24, below the gate and facing it. The walk near the end
        // takes the same steps back and makes her solid again.
        Walk(ros, "ghost jump right*2 down*3 land face-up");
        Look(Down, 2);
        var aldric = Out(Cast.Aldric, GAP_X, GAP_Y - 1, Down);
        Offstage(() =>
        {
            Aldric("It fits.", "……ぴったりです。", Surprised);
            Say("I measured it while you were on duty. Well? You know what one does.", "勤務中に、こっそり測ったもの。ほら、どうするんだった？");
            Wait(1);
            Sound("door knocker");
            Wait(1.5);
            Say("Come in.", "どうぞ。");
            Sound("door");
            Walk(gate, "fade*5");
            // Two steps down take Aldric from 55, 21 through the gate's tile to 55, 23. He goes
            // back up the same two when the talk is over.
            Walk(aldric, "ghost slower down*2 faster wait face-left wait face-right wait face-up wait");
            Aldric("Four generations, and none of us has been through it. It is nice on this side.", "四代つとめて、くぐった者はおりません。こちら側は、いいものですね。", Crying);
            Say("Take it along, you'll catch cold without. It knows where it lives now. And take Father's medal.",
                "持っていきなさい、ないと風邪をひくわ。門も、もう家を覚えたから。父さんのメダルもね。");
        });
        Walk(aldric, "up*2");
        StepBack();
        LookBack();
        Walk(ros, "jump left*2 up*3 land solid face-down");
        MusicAgain();
        // Comes after all the walking, because it removes the pieces, the gate among them, and
        // puts up the fixed posts.
        Set(GateHasHung);
        Give(MEDALLION);
        Give(DAY_STAMP);
        QuestDone(GATE_AT_HOME);
    }
}
