/*
 * Draws the creatures of the wood, each method painting on the model passed in and returning it.
 * The breath of the step moves them: the serpent sways above a still coil, and the eye and the
 * candle float as a whole through At. The vampire spider has no drawing of its own but borrows the
 * one in Underground.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>Where the leaves are so thick that it is always dusk.</summary>
internal static class RedWood
{
    private static readonly Tone _silver = "stone0 stone1 stone2 stone4 stone5 stone6", _white = "bone1 bone3 bone4 bone5 bone6 bone6", _flesh = "violet0 violet1 violet2 violet3 violet4 violet5", _fire = "rust2 rust3 rust4 gold5 gold6 gold6", _wax = "bone2 bone4 bone5 bone6 bone6 bone6",
        _rose = "rose0 rose1 rose2 rose3 rose4 rose5";

    /// <summary>
    /// Enlarges the shared spider to 1.14 and gives it its own fur and mark tones. A change to the
    /// legs or body in Underground.Spider changes this creature too.
    /// </summary>
    public static Model VampireSpider(Model spider, int step) => Underground.Spider(spider.At(1, 1, 0, 1.14f), step, "blood0 blood0 blood1 blood2 blood3 rust4", "night0 night0 night0 night1 night1 night2");

    public static Model SilverSerpent(Model serpent, int step)
    {
        // The sway takes the breath of the next step, so the head moves sideways out of time with
        // its rise.
        var (up, sway) = (Meadow.Breath(step), Meadow.Breath((step + 1) % 4) * 1.6f);
        // Only the neck and what sits on it use sway and up. The neck's root at 16,18 is fixed and
        // hidden in the coils, and all the head's points carry the same offsets, so the head keeps
        // its shape.
        return serpent.Locks(_silver, "8,25 1,24 2,17 2").Part(_silver, "3,27 5,21 14,19 26,20 33,25 30,30 18,31 7,31", "coil", 1, -0.05f, folds: "8,24 18,22 28,25 2 1.4").Part(_silver, "8,22 11,17 19,15 26,18 28,22 20,25 12,25", "coil2", 1, folds: "13,20 19,18 25,21 1.6 1.4")
            .Limb(_silver, $"16,18 3.6; {13 + sway},10 3.2; {20 + sway},{7 - up} 3", "neck").Part("rust0 rust1 rust2 rust3 rust4 rust5", $"{14 + sway},17 {16 + sway},11 {20 + sway},{9 - up} {18 + sway},12 18,18", "throat", 0.7f, edge: Edge.Soft, casts: 0)
            .Part(_silver, $"{18 + sway},{8 - up} {20 + sway},{3 - up} {26 + sway},{2 - up} {32 + sway},{7 - up} {30 + sway},{10 - up} {23 + sway},{12 - up}", "head", 1, 0.1f).Detail("k=night0 y=gold6", "ky\nkk", 25 + sway, 5 - up).Detail("r=blood4", "rrr.\n...r", 31 + sway, 9 - up)
            .Texture("+-\n-+", "coil", "9,26 15,27 21,27 27,27").Texture("+-\n-+", "coil2", "13,21 18,20 23,21").Locks(_white, $"{28 + sway},{10 - up} {28 + sway},{12 - up} {27 + sway},{14 - up} .8");
    }

    /// <summary>It can't shut, so it stares.</summary>
    public static Model StaringEye(Model eye, int step)
    {
        float up = Meadow.Breath(step) * 2;
        // The lid comes last because it must lie over white, iris and pupil.
        return eye.At(0, up).Locks(_flesh, "8,20 4,26 7,30 2; 13,23 12,28 15,31 2; 20,23 21,28 19,31 2; 25,19 29,24 27,29 2").Locks(_flesh, "6,9 1,6 2,1 2; 26,8 31,5 30,0 2; 15,4 14,1 17,-1 1.6").Ball(_flesh, 16, 14, 13, 12).Ball(_white, 17, 14.4f, 10, 9)
            .Ball("rust0 rust1 rust2 rust3 gold4 gold5", 20, 14.4f, 5.6f, 5.8f).Ball("night0 night0 night0 night0 night0 night1", 21, 14.4f, 2.6f, 3.8f).Detail("w=bone6", "ww\nw.", 18, 11).Stroke("blood2 blood3 blood4 blood4 blood4 blood4", 3, "8,12 11,13 13,12").Stroke("blood2 blood3 blood4 blood4 blood4 blood4", 3, "9,18 12,18 13,19").Part(_flesh, "5,10 10,4 18,2 26,5 29,11! 22,7.6 14,7 9,9", "lid", 1, 0.1f);
    }

    public static Model CandleWisp(Model wisp, int step)
    {
        // Leans one way on step 1, the other on step 3, and stands straight otherwise. The tip
        // moves twice as far as the sides: on step 1 from x 13 to 15.
        var (up, lean) = (Meadow.Breath(step) * 2, step is 1 ? 1 : step is 3 ? -1 : 0);
        // The flame adds up to its points inside a frame already moved by up, so it travels twice
        // as far as the wax. The wax is painted after it and covers its foot.
        return wisp.At(0, up).Add(new Form { Tone = "rust1 rust2 rust3 rust4 gold5 gold6", Glows = true, Bands = Form.Flame, Casts = 0, Outline = Shape.Curve($"12,{14 + up} 6,{12 + up} 6,{7 + up} {10 + lean},{4 + up} {13 + lean * 2},{0 + up}! {15 + lean},{5 + up} 18,{8 + up} 17,{12 + up}") })
            .Part(_wax, "7,12! 17,12! 17.6,22 19,25 12,27.6 5,25 6.4,22", "wax", 0.9f, 0.1f, folds: "9,13 9,20 1.2 1.4; 14,13 14.6,22 1.2 1.4").Locks(_wax, "8,12 7,16 8,19 1.2; 15,12 16,16 15.6,18 1.2")
            .Detail("k=night0", "kk..kk\nkk..kk\n......\n.kkkk.\n..kk..", 10, 15).Part("gold0 gold2 gold3 gold4 gold5 gold6", "3,24 12,26.6 21,24! 19,27 12,29 5,27", "saucer", 0.9f).Detail("r=rose4", "r", 8, 18).Detail("r=rose4", "r", 17, 18);
    }
}
