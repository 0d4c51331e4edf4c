/*
 * A run down a slope in a fixed order: read the pole, go down by two ramps, and hand the warning
 * to the carrier on the road. Own(1) says that the pole has been read. TheCrack sets it, starts
 * the carrier walking and makes the surveyor faster, and tripwires on the way down move the
 * carrier on or stop him. Talking to him runs InHisHand, which ends the run and goes to OSTREY.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Direction;

namespace Quillmere.Workshop.Maps;

/// <summary>Inside the sixth letter: a surveyor measures a crack, and runs to catch the post. He catches it.</summary>
internal sealed class LetterSix() : LetterPage(MapIds.LETTER_6, 6, "bone6")
{
    public const int START_X = 5, START_Y = 4;

    /// <summary>
    /// A fixed number and not one of the page's own switches. TheCrack puts it on, and InHisHand
    /// has to put it off before the page is left.
    /// </summary>
    private static readonly Switch RUNNING = new(62);

    protected override void Draw(Landscape land)
    {
        land.Lay(new Snow(), Region.Everywhere)
            .Lay(new Track("stone5", Going.Ruts), Region.Stroke(1.8f, "7,3.6 13,3.6 16,4 16,8.6 9,8.8 3,8.8 3,13.4 10,13.6 21,13.4"))
            .Lay(new Track("night2"), Region.Stroke(0.55f, "-1,2.6 1.6,1.6 3,2.2 5.4,1.3 7,1.8 10,0.6 12,1 14,-0.5"))
            .Lay(Snow.COUNTRY.Cliff(20, Region.Box(2, 9, 2, 3)), Region.Area("-3,-3! 23,-3! 23,10! 14,10.2 8,10 -3,10!"))
            .Lay(Snow.COUNTRY.Cliff(22, Region.Box(15, 4, 2, 4)), Region.Area("-3,-3! 23,-3! 23,5! 14,5 7,5.3 -3,5!"))
            .Put("snow pole", "5,2 6,0.6 9,2")
            .Put("tent", "0,4")
            .Put("snowy pine", "18,3")
            .Put("young fir", "19,8 0,8 11,7.4 0,14 7,12")
            .Put("cairn", "12,12")
            .Put("letterbox", "17,12")
            .ShutHidingPlaces();
        // Right under the rocks, a grey man is one of them.
        for (var x = 4; x < land.Columns; x++)
            land.Ways.Block(x, 11);
    }

    protected override void Play()
    {
        Begins(Own(0), () =>
            Text("You measure slopes. Nothing ever happens.\nOne more pole to read, and then tea.", "あなたは斜面を測る係。何も起きたためしがない。\nあと一本、目盛りを読んだらお茶だ。"));
        var nash = Person(Cast.Nash, 8, 13, Right, InHisHand).Called("Carrier");
        Spot(5, 2, () => TheCrack(nash)).When(Own(1), () => Text("Five hands. RUN.", "手のひら五つぶん。走れ。")).Called("Pole");
        Beckons(5, 2, Own(0), Own(1));
        // Lies across the upper ramp until the pole has been read. It sets no switch itself, so it
        // turns him back as often as he tries.
        Tripwire(15, 5, 2, 1, Own(1), () =>
        {
            Text("The pole first. Tea has to be earned.", "目盛りが先だ。お茶は、働いてから。");
            Walk(PLAYER, "up");
        });
        // Five tiles high, to catch him wherever he crosses column 9 on the middle level. It sets
        // its own switch and so fires once.
        Tripwire(9, 6, 1, 5, Own(2), () =>
        {
            WindowAtTheTop();
            Say("Post! POST! Wait!", "郵便屋さん！ おおい！ 待ってくれ！");
            Send(nash, "right*3");
            Set(Own(2));
        });
        // Both columns of the lower ramp, on its last row, so he can't come down without the
        // carrier stopping to look round.
        Tripwire(2, 11, 2, 1, Own(3), () =>
        {
            Say("WAIT!", "待ってくれえ！");
            Emote(nash, Mark.Question);
            Send(nash, "face-left");
            Set(Own(3));
        });
    }

    private void TheCrack(Someone nash)
    {
        Text("This morning the crack was a finger wide.\nNow it's four hands.", "今朝、割れ目は指一本ぶんだった。\n今は、手のひら四つぶん。");
        Sound("earth trembles", 50);
        Shake(2, 1);
        Emote(PLAYER, Mark.Surprise);
        Sound("pen writes");
        Text("\"The slope will come down before dark. Leave now.\"\nURGENT. You underline it three times.", "「日暮れまでに、斜面が崩れる。すぐ逃げろ」\n至急。線を三本、引く。");
        Sound("post horn", 60);
        Walk(PLAYER, "face-down");
        WindowAtTheTop();
        Text("The last post, down on the road. Catch him!", "下の道に、最終便の配達人。追いつけ！");
        // From column 8 to 13. The tripwire sends him 3 further, to 16, so he keeps ahead but
        // never leaves the road before he is spoken to.
        Send(nash, "right*5");
        Set(Own(1));
        Set(RUNNING);
        Walk(PLAYER, "faster");
    }

    private void InHisHand()
    {
        // Switch and speed are put back together, just as TheCrack changed them together.
        // Otherwise he would still be running after the letter.
        Set(RUNNING, on: false);
        Walk(PLAYER, "slower");
        Nash("Steady. Get your breath. Ostrey? That's on my way. They'll have it by five.", "落ち着いて。息を整えなさい。オストレイ？ 通り道だ。五時には届く。", Face.Glad);
        Say("You're sure? I could run it over myself.", "確かかい？ なんなら、自分で走っていくが。");
        Nash("Never been late yet. Go and have your tea.", "遅れたことは一度もない。戻って、お茶にしなさい。", Face.Glad);
        Sound("letterbox");
        Nash(@"That makes seven. And one more in the box…\| Oh. That's my wife's writing.", @"これで七通。ポストに、もう一通……\|おや。家内の字だ。", Face.Surprised);
        Emote(ME, Mark.Silence, 1.6);
        // ME is the carrier, whose own event is running here. From column 16 he goes right 5 to
        // 21, past the edge of a map 20 wide.
        Walk(ME, "ghost slower right*5");
        Text("You made it. What luck.\nYou go back up the hill, whistling.", "間に合った。運がよかった。\nあなたは口笛を吹きながら、坂を戻る。");
        // It stays dark until everybody there has taken their place.
        Call(Shared.OUT_OF_A_LETTER);
        // The two steps around this are those of Ends. The switch goes between them, in the dark
        // and before the move, so that OSTREY finds it on.
        Set(OstreyPage.SIXTH_LETTER_READ);
        Go(MapIds.OSTREY, Ostrey.SQUARE_X, Ostrey.SQUARE_Y, Up);
        // The town has no music of its own, and whoever loads there would hear the letter's.
        Silence();
    }
}
