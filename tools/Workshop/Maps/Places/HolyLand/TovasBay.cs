/*
 * Plays the scene in which the rain reaches Tova's cup and fills the bay. LaterPictures paints the
 * flooded bay beforehand, one picture for each of TIDES, and TheSea lays them over the map by the
 * names that Tide makes. Play puts the figures in place and runs TheFirstDrop, TheSea and
 * TheAnswer in that order, for each begins with what the one before left on the screen.
 * JAR_IS_OPEN starts the scene and CUP_IS_FULL ends it for good.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Rainfall;

namespace Quillmere.Workshop.Maps;

/// <summary>Far away in Norwick the answer arrives. Nobody plays here; one only looks on.</summary>
internal sealed class TovasBay() : RainPage(MapIds.TOVAS_BAY, 27, 15)
{
    /// <summary>
    /// LEFT shifts the bay, its water and the boat together. CLOSE_UP is the number of the one
    /// picture that TheFirstDrop shows and fades, TheAnswer shows again and Play erases.
    /// </summary>
    private const int LEFT = 3, CLOSE_UP = 20;
    private const string LANTERN = "10,9";

    /// <summary>How far the water has come, from the first puddles to a small sea.</summary>
    private static readonly double[] TIDES = [0.2, 0.34, 0.52, 0.9];

    /// <summary>
    /// Read by Paint, which hands it to DryBay. It is true just while the last tide is painted and
    /// has to be false for the ordinary map.
    /// </summary>
    private bool _isFull;

    /// <summary>
    /// The pictures are made one at a time as the caller asks for them, with _isFull set right
    /// before each. The reset at the end is reached once the caller has gone through them all.
    /// </summary>
    public override IEnumerable<(string Name, Canvas Picture)> LaterPictures(Landscape land)
    {
        foreach (var (step, tide) in TIDES.Index())
        {
            _isFull = step == TIDES.Length - 1;
            yield return (Tide(step), new Puddles(LANTERN).Over(land, Painted(), Flooded(tide)));
        }
        _isFull = false;
    }

    protected override void Paint(Landscape land)
    {
        DryBay.Paint(land, LEFT, _isFull);
        land.Put("golden tree", "1,3 25,4").Put("golden bush", "0,8 26,8 24,6").Put("ship's ribs", "22,12").Put("storm lantern", LANTERN);
        land.ShutHidingPlaces();
    }

    /// <summary>As dark as the cup is seen from near by; there is a lantern beside it.</summary>
    protected override void LightTheSky() => Tint(50, 58, 94, 82, 0, wait: false);

    protected override void Play()
    {
        Someone tova = Extra().Looks(Cast.Tova, Down), brand = Extra().Looks(Cast.Brand, Down);
        Someone cup = Extra().Shows("Tova's cup"), inTheSea = Extra().Shows("Captain Brand in the sea");
        // Three pieces side by side, at 7, 8 and 9 on row 10.
        Someone[] boat = [.. Enumerable.Range(0, 3).Select(piece => Prop($"Tova's boat 0,{piece}", LEFT + 4 + piece, 10).Sits())];
        Scene(JAR_IS_OPEN, () =>
        {
            FadeMusic(2);
            Light();
            Wait(1.5);
            Sound("door");
            Place(tova, 7, 5, Down);
            // Send does not wait for the walk to end, so Brand can come out of the door while Tova
            // is still on her way. She goes from 7,5 to 12,9, and the cup is later placed at 13,9,
            // on her right. Flooded keeps this spot dry, so the three places belong together.
            Send(tova, "ghost slower right*5 down*4");
            Wait(1.5);
            Place(brand, 7, 5, Right);
            Walk(brand, "ghost right*5 face-down");
            Brand("Gran, it's eleven at night. Come in.\nWhat do you want with that old cup?", "ばあちゃん、夜の十一時だぞ。入れって。\nそんな古いコップ、どうするんだ。");
            Tova("Hush. I'm expecting something.", "静かにおし。届き物があるんだよ。");
            Walk(tova, "face-right");
            Place(cup, 13, 9, Down);
            Sound("parcel lands", 40, 160);
            Walk(tova, "wait*3 face-up wait*8");
            TheFirstDrop();
            TheSea(tova, brand, inTheSea, boat);
            TheAnswer();
            Dark();
            ErasePicture(CLOSE_UP);
            // Set before leaving, so that the scene is gone if the map is ever entered again.
            Set(CUP_IS_FULL);
            Go(MapIds.HOLY_LAND, HolyLand.SQUARE_X, HolyLand.SQUARE_Y, Up);
        }).Gone(CUP_IS_FULL);
    }

    private static string Tide(int step) => $"Tide {step}";

    /// <summary>The low places fill first. Tova has stood on the highest.</summary>
    private static Region Flooded(double tide) => DryBay.Bed(LEFT).Grown(-1.3f) - Region.Oval(12.4f, 9, 2.6f, 1.5f)
        & new Region((x, y) => (float)(tide - Noise.At(x / 2.2, y / 1.1, 4) * 0.8 + (y - 13) * 0.03) * 3);

    private void TheFirstDrop()
    {
        // The lights are put out while the close-up is shown, and come back at the end of this
        // method once the picture has faded. TheAnswer does not bring them back, since the scene
        // goes dark and leaves the map after it.
        Do("/lightlayer 0");
        AppearsUnderTheWeather(CLOSE_UP, CupView.EMPTY, 1);
        Wait(1.5);
        OneDrop(RainView.WIDE / 2, from: 10, to: CupView.BRIM);
        OneDrop(RainView.WIDE / 2 + 9, from: 10, to: CupView.BRIM);
        Swell(Ambience.RAIN, 0, 80, 1);
        Rain(0);
        MovePicture(CLOSE_UP, 160, 120, 1, transparency: UNSEEN);
        Do($"/lightlayer 100 \"{EveningLights}\"");
    }

    private void TheSea(Someone tova, Someone brand, Someone inTheSea, Someone[] boat)
    {
        Music("The Sea Left", 3000);
        Swell(Ambience.RAIN, 80, 100, 0.8);
        OverTheTiles(Tide(0));
        Emote(brand, Mark.Surprise);
        Brand("The sea! Gran, it's the SEA!\nIt's coming in from the TOP!", "海だ！ ばあちゃん、海だよ！\n上から満ちてきやがった！", Surprised);
        // Sent rather than walked, so that the water rises around him while he runs. From 12,5 his
        // steps add up to 17,11, where the figure in the sea takes his place; a change to the
        // route has to change that tile too.
        Send(brand, "faster right down*3 right*3 down jump land right jump land down*2 jump land face-left jump land");
        // Starts at 1 because the first tide is already on the map.
        for (var step = 1; step < TIDES.Length; step++)
        {
            Wait(1.2);
            Sound("footstep in water", 60);
            OverTheTiles(Tide(step));
        }
        // Waits for Brand to arrive before he is exchanged, or he would vanish in the middle of
        // his run.
        Arrive();
        Place(inTheSea, 17, 11, Left);
        Dismiss(brand);
        Walk(tova, "face-left");
        Tova("There, boat. Go on.", "はい、お舟。ほら。");
        Sound("water1", 60);
        // All the pieces get the same route and are sent without waiting in between, so the boat
        // stays in one piece.
        foreach (var piece in boat)
            Send(piece, "ghost slower*2 down left");
        Arrive();
        Wait(1);
    }

    private void TheAnswer()
    {
        Do("/lightlayer 0");
        Do("/weather \"Rain In Profile\"");
        AppearsUnderTheWeather(CLOSE_UP, CupView.FULL, 1.5);
        Wait(2.5);
        Tova(@"I did say tonight.\| And it's still tonight.", @"「今夜」って書いたんだ。\|まだ、今夜だものね。");
        Wait(1);
        Tova("So it did like me.", "なんだ。嫌われちゃ、いなかった。", Glad);
        Wait(3);
    }
}
