/*
 * Draws eight creatures, each by one method that turns a step from 0 to 3 into a pose and returns
 * the model it was given. Breath is the shared clock, used by Gully and Look as well: it gives 0,
 * 0.5, 1, 0.5, so step 3 leads back into step 0 without a jump. Heights count downwards, so adding
 * it sinks a part and subtracting lifts it. What is drawn later lies over what came before, hence
 * far limbs first.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>Ambren's cellar, the orchards, the shore and the road.</summary>
internal static class Meadow
{
    /// <summary>
    /// Several creatures share these: _ink serves the mouse, the moth's lines, the wasp's legs and
    /// the magpie's beak, and _leaf the crab, the newt and the boar. A change of colour reaches
    /// them all.
    /// </summary>
    private static readonly Tone _paper = "bone1 bone3 bone4 bone5 bone6 bone6", _white = "stone1 stone3 stone4 stone5 stone6 stone6", _beak = "rust0 rust2 rust3 rust4 gold5 gold6", _ink = "night0 night0 night1 night2 night3 night4",
        _earth = "earth0 earth1 earth2 earth3 earth4 earth5", _fur = "leather0 leather1 leather2 leather3 leather4 leather5", _gold = "gold0 gold2 gold3 gold4 gold5 gold6", _leaf = "leaf0 leaf1 leaf2 leaf3 moss4 moss5",
        _glass = "sky2 sky4 sky5 sky6 sky6 sky6", _mud = "earth0 earth1 bone2 earth3 bone4 earth5", _newt = "teal0 teal1 teal2 teal3 teal4 teal5", _black = "night0 night0 stone0 stone1 stone2 stone3";

    /// <summary>0, 1, 2, 1: up and down once in four steps.</summary>
    public static float Breath(int step) => step switch { 0 => 0, 2 => 1, _ => 0.5f };

    public static Model PaperMoth(Model moth, int step)
    {
        // Goes 0, 3, 6, 3 and is added, so the wings start high and beat downwards: the far tip
        // sinks from 3 to 9. The points next to the body take no flap and act as the hinge.
        float flap = Breath(step) * 6;
        return moth.Part(_paper, $"13,12! 9,{1 + flap}! 2,{3 + flap}! 3,{10 + flap * 0.5f}! 8,15!", "far wing", 0.4f, -0.25f)
            .Part(_fur, "7,13 12,10 18,11 20,14 16,17 10,17", "body", 1, folds: "11,11 10,17 1.4 -1.6; 14,11 14,17 1.4 -1.6")
            .Part(_paper, $"15,13! 13,{1 + flap}! 21,{2 + flap}! 24,{8 + flap * 0.6f}! 19,15!", "wing", 0.4f, 0.1f).Stroke(_ink, 3, $"15,{5 + flap} 20,{5.6f + flap}", "wing").Stroke(_ink, 3, $"16,{8 + flap * 0.8f} 21,{8.6f + flap * 0.8f}", "wing")
            .Ball(_fur, 19, 14, 3, 2.8f).Locks(_fur, "20,12 22,8 25,7 0.9; 19,12 20,7 22,5 0.9").Detail("k=night0 w=bone6", "kw\nkk", 19, 13);
    }

    public static Model InkMouse(Model mouse, int step)
    {
        float up = Breath(step);
        // Only the back and ears rise; the feet and the tip of the nose stay. One ear is drawn
        // before the body and one after it, which sets them on either side of the head.
        return mouse.Locks(_ink, "5,15 1,12 2,4 1.1").Ball(_ink, 13, 7 - up, 3.4f, 3.6f)
            .Part(_ink, $"3,17 4,{10 - up} 10,{7 - up} 17,{8 - up} 22,12 21.6,15 17,18! 5,18!", "body", 1, 0.05f).Ball(_ink, 10, 18, 2, 1).Ball(_ink, 17, 18, 2, 1)
            .Ball(_ink, 11, 6 - up, 4, 4.2f).Ball("rose0 rose1 rose2 rose3 rose4 rose4", 11.4f, 6.6f - up, 2.2f, 2.4f)
            .Detail("k=night0 w=bone6", "w.\nww", 17, 10 - up).Detail("r=rose4", "rr", 21, 13).Stroke(_ink, 5, $"19,14 23,{15 - up}", bare: true).Detail("a=night3 b=night5", "b\na\na", 5, 10);
    }

    public static Model CrossGoose(Model goose, int step)
    {
        // The head rises by up and the wings by twice as much, so the far wing's tip goes from 2
        // to 0, the top of the room. Neck, head and beak share one up to stay joined.
        var (up, angry) = (Breath(step), "rust0 rust1 rust2 rust3 rust3 rust4");
        return goose.Limb(_beak, "13,26 1.2; 12,31 1.2", "leg2", -0.2f).Limb(_beak, "18,26 1.2; 19,31 1.2", "leg1").Part(_beak, "17,31 22,31! 23,33! 16,33!", "foot1").Part(_beak, "10,31 14,31! 15,33! 9,33!", "foot2", lift: -0.2f)
            .Part(_white, $"10,16 7,{5 - up * 2} 2,{2 - up * 2}! 5,{8 - up}! 1,{9 - up}! 4,14! 2,17! 8,20", "far wing", 0.8f, -0.3f)
            .Part(_white, "3,20! 7,17 14,15 20,17 23,22 20,27 12,28 6,25", "body", 1).Limb(_white, $"20,20 4; 21,{13 - up} 2.8; 24,{8 - up} 2.6", "body")
            .Part(_white, $"16,18 12,{8 - up * 2} 6,{4 - up * 2}! 9,{10 - up}! 4,12! 7,16! 4,19! 10,23 16,23", "wing", 0.8f, 0.1f, folds: "15,20 10,12 7,6 1.4 -1.6; 15,21 9,16 6,14 1.4 -1.6")
            .Ball(_white, 24, 7 - up, 3.8f, 3.4f).Part(_beak, $"26.6,{5 - up} 31.6,{6.6f - up}! 27,{8.6f - up}!", "beak").Part(_beak, $"26.6,{8.8f - up}! 30.6,{11 - up}! 26,{10.6f - up}", "beak2", lift: -0.2f)
            .Detail("k=night0 r=blood3", "k..\n.k.\n.kr", 23, 4 - up).Stroke(angry, 3, $"20,{2 - up} 21,{0.6f - up}", bare: true);
    }

    public static Model TipsyWasp(Model wasp, int step)
    {
        // The whole wasp, mug included, bobs by 0, 1, 2, 1, while the wings switch between 0 and 4
        // at every step and so beat twice in one bob.
        var (up, flap) = (Breath(step) * 2, step % 2 * 4);
        return wasp.At(0, up).Locks(_glass, $"13,10 7,{-1 + flap} 3,{2 + flap * 1.5f} 2.8; 14,10 13,{-2 + flap} 10,{-1 + flap} 2.8")
            .Part(_gold, "1,20! 4,14 9,11 14,12 14,17 9,21", "tail", 1).Stroke(_ink, 1, "5,14 8,20", "tail").Stroke(_ink, 1, "6,13.5 9,19.8", "tail").Stroke(_ink, 1, "9,12 11.6,18.6", "tail").Stroke(_ink, 1, "10,12 12.6,18", "tail")
            .Limb(_ink, "14,17 .8; 12,22 .7", "leg").Limb(_ink, "16,17 .8; 17,21 .7", "leg").Ball(_fur, 15, 13, 3.6f, 3.8f).Ball(_gold, 19.6f, 12, 4, 4)
            .Detail("k=night0 w=bone6", "ww.ww\nkw.wk\nww.ww", 18, 9).Detail("r=rose4", "r", 18, 14).Locks(_ink, "20,8 22,4 24,4 .8; 18,8 18,4 20,2 .8")
            // the cider that it found
            .Part(_earth, "17,18! 24,17! 24,23! 18,24!", "mug", 0.8f, 0.1f).Stroke(_gold, 5, "17,18 24,17").Detail("w=bone6", "w.ww", 18, 16);
    }

    public static Model MudCrab(Model crab, int step)
    {
        float up = Breath(step);
        // The shell's middle is at 17, and legs to the left of it bend left, the others right: 7
        // leads to 4 and then 3, 27 to 30 and then 31. They come before the shell, which hides
        // their roots.
        foreach (int x in (int[])[7, 11, 23, 27])
            crab.Limb(_mud, $"{x},18 1.4; {x + (x < 17 ? -3 : 3)},21 1.1; {x + (x < 17 ? -4 : 4)},25 .8", $"leg{x}", -0.1f);
        // The shell keeps still; claws, stalks and eyes move. The eyes must rise with the ends of
        // their stalks.
        return crab.Limb(_mud, $"8,17 2; 4,{11 - up} 1.8", "arm1").Limb(_mud, $"26,17 2; 30,{11 - up} 1.8", "arm2")
            .Part(_mud, $"5,{11 - up} 1,{9 - up} 0,{4 - up} 3,{1 - up}! 4,{5 - up}! 7,{2 - up}! 9,{7 - up}", "claw1", 1, 0.1f).Part(_mud, $"29,{11 - up} 33,{9 - up} 34,{4 - up} 31,{1 - up}! 30,{5 - up}! 27,{2 - up}! 25,{7 - up}", "claw2", 1)
            .Part(_mud, "4,17 8,11 17,8.6 26,11 30,17 26,22 17,23.6 8,22", "shell", 1, 0.05f, folds: "9,15 17,12 25,15 1.6 -1.8").Texture("+.\n.-", "shell", "11,13 16,10 22,14 14,17").Texture("--\n.-", "shell", "20,18 9,18 25,17")
            .Limb(_mud, $"14,12 1; 13,{6 - up} 1", "stalk1").Limb(_mud, $"20,12 1; 21,{6 - up} 1", "stalk2").Detail("k=night0 w=bone6", "www\nwkw\nwkw", 12, 4 - up).Detail("k=night0 w=bone6", "www\nwkw\nwkw", 20, 4 - up)
            .Detail("k=earth0 w=bone5", "kkkkkk\n.w..w.", 14, 19).Locks(_leaf, "11,11 8,6 10,2 .9; 12,11 12,6 15,4 .8");
    }

    public static Model ReedNewt(Model newt, int step)
    {
        // The tail runs one step ahead of the breath: 1.5, 3, 1.5, 0. Without the remainder, step
        // 3 would ask for Breath(4), which is 0.5, and the tail would never come back to 0.
        var (up, tail) = (Breath(step), Breath((step + 1) % 4) * 3);
        return newt.Limb(_newt, "11,16 1.8; 8,22 1.4", "leg3", -0.25f).Limb(_newt, "23,16 1.8; 21,22 1.4", "leg4", -0.25f)
            .Part(_newt, $"12,13 6,13 2,{9 + tail} 0,{5 + tail}! 1,{12 + tail} 5,17.6 12,19", "tail", 1)
            .Part(_newt, "8,16 13,12 20,11.6 26,14 26,18 19,20 11,20", "body", 1, 0.05f, folds: "10,18 18,18.6 25,17 1.6 1.4").Part("rust0 rust1 rust2 rust3 rust4 rust5", "11,19 18,18.4 25,17.6 22,20.4 13,20.8", "belly", 0.6f, edge: Edge.Soft, casts: 0)
            .Part(_newt, $"23,{15 - up} 24,{10 - up} 28,{9 - up} 33,{13 - up} 32,{16 - up} 27,{18 - up}", "head", 1, 0.1f).Detail("k=night0 w=gold5", ".ww\n.kw", 27, 10 - up).Stroke(_newt, 1, $"28,{15.5f - up} 32,{14.6f - up}", "head")
            .Limb(_newt, "13,18 2; 12,22 1.6", "leg1").Limb(_newt, "24,18 2; 25,22 1.6", "leg2").Detail("a=teal4", "a.a.a", 10, 22).Detail("a=teal4", "a.a.a", 24, 22)
            // its back is a bed of reeds
            .Locks(_leaf, "13,13 11,8 12,2 .9; 16,12 16,6 18,0 .9; 19,12 20,8 23,5 .8").Part(_fur, "16.6,0 18.8,0 19,5 17,5", "bulrush", 1).Part(_fur, "11,2 13,2 13,6 11,6", "bulrush", 1);
    }

    public static Model HedgeBoar(Model boar, int step)
    {
        float up = Breath(step);
        var hoof = new Tone("stone0 stone0 night1 stone1 stone2 stone3");
        // The far pair at 12 and 28 comes first and is set back by its lift. The order matters
        // where hooves meet: the far one at 12 spans 9.4 to 14 on the ground and the near one at 8
        // spans 5.4 to 10.
        foreach (var (x, lift) in ((int, float)[])[(12, -0.25f), (28, -0.25f), (8, 0), (24, 0)])
            boar.Limb(_fur, $"{x},21 2.6; {x - 0.6f},28 1.6", $"leg{x}", lift).Part(hoof, $"{x - 2.2f},28! {x + 1.4f},28! {x + 2},31! {x - 2.6f},31!", $"hoof{x}", lift: lift);
        // The blossoms rise with the hedge that they sit on. The head stays still and is drawn
        // over the hedge's front edge.
        return boar.Locks(_fur, "5,15 1,13 2,9 1").Part(_fur, $"4,21 4,{14 - up} 10,{9 - up} 20,{8 - up} 29,{11 - up} 33,18 29,24 18,26 8,25", "body", 1, folds: "8,22 18,24 28,22 2 1")
            // clipped once a year, by whoever dares
            .Part(_leaf, $"3,{16 - up} 1,{12 - up}! 5,{11 - up}! 4,{6 - up}! 9,{7 - up}! 10,{2 - up}! 14,{5 - up}! 17,{1 - up}! 20,{5 - up}! 25,{2 - up}! 26,{7 - up}! 31,{7 - up}! 29,{12 - up} 20,{14 - up} 10,{15 - up}", "hedge", 0.9f, folds: "6,14 7,8 1.6 -2; 12,14 12,5 1.6 -2; 18,13 18,4 1.6 -2; 24,12 25,5 1.6 -2")
            .Detail("r=rose5 w=rose6 y=gold5", ".r.\nryw\n.w.", 10, 7 - up).Detail("r=rose5 w=rose6 y=gold5", ".r.\nryw\n.w.", 20, 5 - up)
            .Part(_fur, "27,14 31,12 35,14 39,19 39,22 33,24 28,22", "head", 1, 0.1f).Ball("rose0 rose1 rose2 rose3 rose4 rose5", 38.4f, 20.6f, 1.4f, 2).Locks(_fur, "29,14 27,9 30,7 2")
            .Detail("k=night0 w=gold5", "k..\n.kk\n.wk", 31, 15).Locks(_paper, "34,22 37,21 37,16.6 1.2").Stroke(_fur, 1, "32,22 38,23", "head");
    }

    public static Model ButtonMagpie(Model magpie, int step)
    {
        // One is added and the other subtracted, so the wings go up as the bird sinks. At step 2
        // the near wing's tip stands at 8 - 10 + 2 = 0, the top of the room.
        var (up, flap) = (Breath(step) * 2, Breath(step) * 10);
        // The button is drawn last, so that it lies over the beak that holds it.
        return magpie.At(0, up).Part(_black, "10,13 4,16 0,20! 4,21! 2,24! 10,19", "tail", 0.8f)
            .Part(_black, $"14,11 9,{8 - flap * 0.5f} 4,{7 - flap}! 3,{11 - flap * 0.6f}! 8,14", "far wing", 0.8f, -0.2f)
            .Part(_white, "7,15 10,11 17,9 21,12 20,17 14,20 9,19", "body", 1).Part(_black, "13,10 17,7 21,8 22,12 18,14 14,13", "neck", 1)
            .Part(_black, $"17,12 12,{9 - flap * 0.4f} 8,{8 - flap}! 7,{12 - flap * 0.7f}! 4,{12 - flap * 0.7f}! 6,16 12,18", "wing", 0.8f, 0.15f, folds: $"15,13 10,{11 - flap * 0.5f} 1.4 1.6").Part("water0 water1 water2 water3 water4 water5", "8,17 13,15 15,17 10,18", "blue", 0.6f, edge: Edge.Soft, casts: 0)
            .Ball(_black, 20.6f, 8, 3.8f, 3.4f).Detail("k=night0 w=bone6", "ww\nwk", 21, 6).Part(_ink, "23.6,7 27,9! 23,10!", "beak").Limb(_ink, "14,19 .8; 15,23 .6", "leg")
            .Detail("k=rust0 a=rust4 b=rust3 o=rust1", ".kkk.\nkaabk\nkaoob\nkabbk\n.kkk.", 23, 10);
    }
}
