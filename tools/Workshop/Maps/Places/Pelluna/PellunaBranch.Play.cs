/*
 * Runs the post office branch, where the lost postcards are collected, next to a lamp stall and a
 * painting to deliver. FOUND is the number of cards in the bag, while Count is the number of rows
 * already pinned up. A talk with the postmistress compares the two in PinThemUp, and the frame
 * redraws itself from Count. The last row goes through TheWholePicture, which sets IsWhole and so
 * ends the collecting.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class PellunaBranch
{
    private const int SILVER_BAR = 1461, TOPAZ = 1462, GOLDEN_EGG = 1463;
    /// <summary>
    /// PAINTING is both the item given and part of the picture's name on the wall, so the two
    /// change together.
    /// </summary>
    private const int POSTCARDS = 21, QUILL = 1278, PAINTING = 19, ALL_CARDS = PellunaProps.POSTCARDS_IN_A_ROW * PellunaProps.ROWS_OF_POSTCARDS;

    /// <summary>The game counts the postcards in the bag.</summary>
    private static readonly Variable FOUND = new(124);

    /// <summary>For each row of the frame but the last: what it shows, and something that no shop has, the lamp stall beside it included.</summary>
    private static readonly (string English, string Japanese, int Reward)[] ROWS =
    [
        ("Five! They fit together, look. It's a lot of sky.", "五枚！ 見て、つながるわ。空ばっかりだけど。", SILVER_BAR),
        ("Ten! It's turning into mountains.", "十枚！ どうやら山の絵ね。", TOPAZ),
        ("Fifteen. There's a hand in the picture now.", "十五枚。絵に、手が見えてきた。", GOLDEN_EGG),
    ];

    private static Switch WasAsked => Story.Quest(POSTCARDS, 0);

    private static Switch IsWhole => Story.Quest(POSTCARDS, 4);

    protected override void Play()
    {
        // Two exits of one tile each, so that both halves of the doorway lead to the same spot,
        // right below the branch's door in town.
        Exit(11, 13, 1, Down, MapIds.PELLUNA, 4, 7);
        Exit(12, 13, 1, Down, MapIds.PELLUNA, 4, 7);
        Keeper(Cast.Postmistress, 4, 6, () => If(IsWhole,
            () => If(Posts.HasLeft(Cast.Postmistress),
                () => Text("\"Closed tonight. Somebody wished we were there.\"", "「今夜は休みます。来てほしいという人がいるので」"),
                () => Postmistress("He comes in to look at it. He says he's only checking the frame.", "あの人、時々見に来るの。額の具合を見てるだけ、ですって。", Glad)),
            () =>
            {
                // The request is made once, but PinThemUp follows on that first visit too, so
                // cards found beforehand count straight away.
                Once(WasAsked, AskForThem);
                PinThemUp();
            }));
        Beckons(4, 6, LAMPS_ARE_LIT, WasAsked);
        TheFrame();
        Keeper(Cast.Villager(29), 18, 6, () =>
        {
            Say("Lamps! Lanterns! Little ones for under the blanket! Until tonight I sold them as vases.", "ランプ！ ランタン！ ふとんの中用の小さいの！ さっきまでは花びんとして売ってたんです。");
            Trade(9);
        });
        Prop($"painting {PAINTING}", 13, 5, () =>
        {
            Postmistress("That's for House Hallow. It came back marked \"at home to nobody\". Would you?", "それ、ハロウ家あてなの。「どなたにも不在」で戻ってきて。お願いできる？");
            // Takes the painting off the wall, so it can't be given twice.
            Set(Own(1));
            Give(PAINTING);
        }).Called("Painting").Gone(Own(1));
        Sign(14, 5, "A lamp called Beatrice. Not for sale.", "「ベアトリス」という名のランプ。非売品。");
        Sign(8, 12, "Somebody has been practising: \"Good evening.\nGood EVENING. Good evening?\"", "練習のあと。「こんばんは。\nこんばんは！ こんばんは？」");
        Chest(20, 9, Own(0), 1218, 2);
    }

    private void TheFrame()
    {
        // The frame is three events side by side, each with a state for 0 rows up to the full
        // number. With two rows pinned, the conditions for 0, 1 and 2 all hold, and the last one
        // wins; the states must therefore stay in rising order.
        for (var column = 0; column < 3; column++)
        {
            var piece = Add("Frame", 9 + column, 3);
            for (var rows = 0; rows <= PellunaProps.ROWS_OF_POSTCARDS; rows++)
                piece.When(Count >= rows).Shows($"postcards {rows} 0,{column}");
        }
        Sign(10, 4, "Room for twenty postcards. They all say:\n\"Wish you were here.\"", "絵はがき二十枚ぶんの額。文句はどれも同じ。\n「きみがいればいいのに」");
    }

    private void AskForThem()
    {
        Postmistress("A colleague! From Ambren! I thought you were a rumour.", "同業者！ アンブレンの！ 噂の中だけの局かと思ってた。", Glad);
        Postmistress("Twenty postcards went astray, two in every region. Same hand, same words, all to one Corin Elmere.",
            "絵はがきが二十枚、各地に二枚ずつ迷子なの。同じ字、同じ文句、宛名は全部コリン・エルミアさん。");
        Emote(Out(Cast.Corin), Mark.Silence);
        Corin("Renzo never could get a thing into a letterbox.", "レンゾは、ポストに物を入れるのが下手でね。", Sad);
        Postmistress("Bring them in fives, and I'll pin them up in that frame.", "五枚そろうごとに見せて。あの額に貼っていくから。");
        Quest(POSTCARDS);
    }

    private void PinThemUp()
    {
        // Count lets each row be pinned and paid for once. Because PinARow raises it, one visit
        // can catch up on several rows: with 12 cards and nothing pinned, the tests for 5 and 10
        // pass in turn, and the one for 15 fails.
        foreach (var (row, (english, japanese, reward)) in ROWS.Index())
            If((FOUND >= (row + 1) * PellunaProps.POSTCARDS_IN_A_ROW) & Count.Is(row), () =>
            {
                PinARow();
                Postmistress(english, japanese, Glad);
                Give(reward);
            });
        // With all the cards found, the loop has pinned every row but the last by now, so
        // TheWholePicture has exactly one left to add.
        If(FOUND >= ALL_CARDS, TheWholePicture, () => Postmistress("Keep looking. Under things, mostly.", "引き続きよろしくね。たいてい、何かの下よ。"));
    }

    private void PinARow()
    {
        Sound("stamp");
        Add(Count, 1);
        Wait(0.8);
    }

    private void TheWholePicture()
    {
        PinARow();
        Postmistress("Twenty. He's standing on a pass. He's waving.", "二十枚。峠の上で、手を振ってる。", Surprised);
        // From 5,8 this brings Corin to 10,5, in front of the middle of the frame.
        Walk(Out(Cast.Corin, 5, 8, Right), "ghost right*5 up*3 wait*3");
        Corin("He always did come in instalments, to make me look longer.", "長く見ていてほしくて、小出しにする。あの人らしいよ。", Crying);
        Wait(1);
        Corin("Wish you were here.", "きみが、いればいいのに。", EyesShut);
        // Comes before the gift and changes the postmistress's talk for good, so the quill is
        // given a single time.
        Set(IsWhole);
        Give(QUILL);
        QuestDone(POSTCARDS);
    }
}
