/*
 * Makes the feast hall playable and holds the reunion on the ladder. Play lays the ways out, sets
 * the light for the time of the story, and calls TheBells and OnTheLadder. The ladder answers in
 * three ways: a chat with Renzo, then the scene YoureLate once LANTERNS_ARE_LIT, then a lantern
 * left crooked after RENZO_CAME_DOWN. The scene sets that last switch itself and ends on the
 * square outside.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

internal sealed partial class FeastHall
{
    /// <summary>
    /// Must agree with the ladder that Paint puts at 10,4; the figures of the scene are counted
    /// from it.
    /// </summary>
    private const int LADDER_X = 10;

    protected override void Play()
    {
        // Columns 9, 10 and 11 of row 13, at the doorway that Paint puts at 9,13.
        for (var lane = 0; lane < 3; lane++)
            Step(9 + lane, 13, () => Go(MapIds.OSTREY, 23, 13, Down));
        // An unseen event that tints the room in no time, lays the lit garlands over it if the
        // lanterns burn, and then removes itself, so that it does not go on repeating.
        Add("Lanternlight", 0, 0).When(null, () =>
        {
            If(LANTERNS_ARE_LIT, () =>
            {
                Tint(96, 84, 80, 112, 0, wait: false);
                OverTheMap(1, LANTERNS);
            }, () => Tint(64, 64, 88, 90, 0, wait: false));
            Vanish();
        }).IsNotSeen().GoesOn();
        TheBells();
        OnTheLadder();

        Sign(4, 4, "The fire is laid, and has been for some time.\nEveryone stands with their back to it anyway.", "薪は、ずいぶん前から組んである。\nそれでもみんな、背中をあぶりに来る。");
        Sign(14, 11, "Two place cards, in newer ink than the rest:\n\"Renzo\" and \"Renzo's (late)\".", "席札が二枚。ほかよりインクが新しい。\n「レンゾ」「レンゾの連れ（遅刻）」");
        Cache(8, 4, Own(0), POSTCARD,
            () => Text("Spare wicks, spare string, and a postcard\nthat has been written and not sent.", "予備の芯、予備のひも。それに、\n書いたまま出していない絵はがき。"),
            () => Text("Spare wicks, spare string.", "予備の芯と、予備のひも。"));
    }

    private void OnTheLadder()
    {
        var renzo = Person(Cast.Renzo, LADDER_X, 3, Up).Sits().Gone(RENZO_CAME_DOWN);
        var mark = Beckons(LADDER_X, 3, LANTERNS_ARE_LIT, RENZO_CAME_DOWN);
        Spot(LADDER_X, 4, () =>
        {
            Walk(renzo, "face-down");
            // Own(3) lets the introduction be heard once; the lines after it come at each talk.
            // Own(0) is the cache's.
            Once(Own(3), () =>
            {
                Renzo("Mind the ladder! I'm not from here either. I came on ahead, to see about a wedding.", "はしごに気をつけて！ ぼくも、よそ者なんだ。婚礼の支度に、ひと足先に来てね。", Glad);
                Renzo("You didn't pass a man on the road? Beautiful, complaining?", "途中で、男を見なかった？ 美人で、文句が多い。");
                Walk(PLAYER, "face-down wait*3 face-up");
                Duvo("He's… just outside. He's doing his hair.", "ええと……すぐ外に。髪を直してる。", Sad);
            });
            Renzo("No hurry. I want to get this last one straight before he sees it.", "急がなくていいよ。見られる前に、この最後のひとつをまっすぐにしたいんだ。", Dreaming);
            Walk(renzo, "face-up");
        }).When(LANTERNS_ARE_LIT, () => YoureLate(mark))
            .When(RENZO_CAME_DOWN, () => Text("The last lantern hangs a little crooked.", "最後のちょうちんは、少しかたむいている。")).Called("Ladder");
    }

    private void YoureLate(Someone mark)
    {
        FadeMusic(2);
        // Everyone is placed in the dark. The player waits at 8,6, out of column 10, which Corin
        // needs: he comes from row 12 up six tiles to row 6.
        Dark();
        Dismiss(mark);
        Place(PLAYER, LADDER_X - 2, 6, Right);
        var corin = Out(Cast.Corin, LADDER_X, 12, Up);
        Light();
        Renzo("Is it straight? I can't tell from up here.", "まっすぐかな？ ここからだと、分からなくて。", Calm);
        Walk(corin, "ghost slower slower up*6 faster faster");
        CloseUp("Ladder", () =>
        {
            Corin("A little to the left.", "もう少し、左。", Sad);
            Wait(1);
            See("Late");
            Renzo("You're late.", "遅いよ。", Surprised);
            Corin("I'M late? I have been telling everybody for six years that YOU…", "ぼくが？ この六年、みんなに言ってきたんだぞ、遅れてるのは、きみの……", Angry);
            See("Not Melting", 1.2);
            Wait(1);
            Corin(@"…There's snow in your hair. \|It isn't melting.", @"……髪に、雪がついてる。\|解けないね。", Crying);
            Renzo("No. I've known since I got here. But they were all so looking forward to it, and they needed somebody tall.",
                "うん。着いたときから、分かってた。でも、みんな楽しみにしてたし、背の高いのが要るっていうから。", Sad);
            Corin("I said \"Go on, then.\"", "ぼくは「じゃあ、行けば」って。", Crying);
            Renzo("You said it beautifully. Did you get the stone out?", "いい声だったよ。石は、取れた？");
            See("Ring", 1);
            Corin(@"I kept it. \|I had it set.", @"とってある。\|指輪にした。", EyesShut);
            See("Idiot");
            Renzo("Oh, you idiot. Come outside. It's evening, and there's cake, and I'm free.", "ばかだなあ。外へ行こう。夜だし、ケーキもあるし、ぼくは予定がない。", Crying);
            Wait(1);
            // Darkness falls inside the close-up, so that its end and the change of map are not
            // seen.
            Dark();
        });
        // Before Go, so that the square already finds it set.
        Set(RENZO_CAME_DOWN);
        Go(MapIds.OSTREY, Ostrey.SQUARE_X, Ostrey.SQUARE_Y, Up);
    }
}
