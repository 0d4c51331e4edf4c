/*
 * Draws the cave and quarry creatures on the model passed in, moved by the breath of the step. Two
 * spiders share the public Spider method, which RedWood also calls, and two kobolds share a
 * private body that takes a callback for what they carry. Feet mostly stay at fixed points while
 * bodies rise, sink or flatten above them; the wyvern is the one that is shifted whole.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>The water caves, the quarry, and what sleeps below.</summary>
internal static class Underground
{
    private static readonly Tone _scales = "moss0 moss1 moss2 moss3 moss4 moss5", _belly = "bone0 bone2 bone3 bone4 bone5 bone6", _rock = "stone0 stone1 stone2 stone3 stone4 stone5", _spider = "night0 night1 night2 night3 night4 night5",
        _slime = "leaf0 leaf1 leaf2 leaf3 leaf4 leaf6", _kobold = "rust0 rust1 rust2 earth3 earth4 earth5", _shirt = "stone1 stone3 stone4 stone5 stone6 stone6", _cap = "water1 water2 water3 water4 water5 water6", _white = "bone1 bone3 bone4 bone5 bone6 bone6",
        _steel = "stone0 stone1 stone2 stone3 stone5 stone6", _wood = "earth0 earth1 earth2 earth3 earth4 earth5", _blood = "blood0 blood1 blood2 blood3 blood4 blood5", _wing = "water0 water1 water2 sky3 sky4 sky5", _drake = "sky0 sky1 sky2 sky3 sky4 sky5";

    public static Model LedgeLizard(Model lizard, int step)
    {
        // The tail uses the next step's breath, three times as strong, so it swings out of time
        // with the head. With a value of 3 its tip goes from y 20 to 17; the root by the body
        // doesn't move.
        var (up, tail) = (Meadow.Breath(step), Meadow.Breath((step + 1) % 4) * 3);
        return lizard.Limb(_scales, "12,17 2; 8,23 1.5", "leg3", -0.25f).Limb(_scales, "26,17 2; 24,23 1.5", "leg4", -0.25f)
            .Part(_scales, $"12,13 6,12 2,{15 - tail} 1,{20 - tail}! 0,{14 - tail} 3,9 11,9", "tail", 1)
            .Part(_scales, "8,15 12,10 20,9 28,11 30,16 25,20 13,20", "body", 1, 0.05f).Part(_belly, "11,18.6 20,18 28,16.6 25,20.6 13,20.8", "belly", 0.6f, edge: Edge.Soft, casts: 0)
            .Locks(_rock, "12,11 11,8 9,6 1.6; 16,10 15,6 14,4 1.8; 20,9.6 20,6 20,3 1.8; 24,10 25,7 26,5 1.6")
            .Part(_scales, $"26,{14 - up} 26,{8 - up} 31,{6 - up} 37,{10 - up} 37,{12 - up}! 31,{14 - up}! 35,{15 - up}! 31,{17 - up} 27,{17 - up}", "head", 1, 0.1f).Detail("k=night0 w=gold5", "ww\nkw", 30, 8 - up).Part(_blood, $"31,{13.6f - up}! 37,{12 - up}! 38,{14 - up}! 33,{14.8f - up}", "tongue", 0.6f, edge: Edge.Soft, casts: 0)
            .Limb(_scales, "14,18 2.2; 13,23 1.7", "leg1").Limb(_scales, "27,17 2.2; 29,23 1.7", "leg2").Detail("a=moss5", "a.a.a", 11, 24).Detail("a=moss5", "a.a.a", 28, 24);
    }

    public static Model PounceSpider(Model spider, int step) => Spider(spider, step, _spider, "water1 water3 water4 water5 water6 water6");

    /// <summary>Round and hairy, its knees higher than its back, ready to jump.</summary>
    public static Model Spider(Model spider, int step, Tone fur, Tone mark)
    {
        // Added to the body and subtracted from the knees, so the spider crouches: with an up of 1
        // the body sinks by one unit, the knees rise by one, and the feet stay on the ground.
        float up = Meadow.Breath(step);
        (float Hip, float Knee, float High, float Foot)[] legs = [(15, 7, 6, 2), (17, 12, 3, 8), (20, 23, 3, 26), (22, 29, 6, 32)];
        // The far legs, drawn before the body so that it covers their hips. They are the near legs
        // shifted right and made thinner: the first row gives 16,15 to 9,7 to 4,25 when up is 0.
        foreach (var (hip, knee, high, foot) in legs)
            spider.Stroke(fur, 2, $"{hip + 1},{15 + up}! {knee + 2},{high + 1 - up}! {foot + 2},25!", bare: true);
        spider.Part(fur, $"4,{15 + up} 5,{9 + up} 10,{6 + up} 16,{9 + up} 17,{15 + up} 14,{20 + up} 8,{21 + up}", "body", 1).Texture("+.+\n.+.", "body", "7,11 10,9 8,16 12,17").Part(mark, $"8,{10 + up} 11,{9 + up} 13,{12 + up} 10,{16 + up}", "mark", 0.6f, edge: Edge.Soft, casts: 0)
            .Ball(fur, 20, 16 + up, 5, 4.6f).Detail("r=blood4 R=rust5", "rR.rR\nRr.Rr\n.r.r.", 19, 13 + up).Locks(_white, $"20,{19 + up} 20,{22 + up} 19,{24 + up} .9; 23,{19 + up} 24,{21 + up} 24,{23 + up} .9");
        // The same rows again for the near legs, now over the body. The first gives 15,17 to 7,9
        // to 2,26 when up is 0, so one edit to the table moves both legs of a pair.
        foreach (var (hip, knee, high, foot) in legs)
            spider.Stroke(fur, 4, $"{hip},{17 + up}! {knee},{high + 3 - up}! {foot},26!");
        return spider;
    }

    public static Model Slime(Model slime, int step)
    {
        // Squashes the slime: flat lowers the top and pushes the sides out. At 3 the top goes from
        // y 3 to 6 and the left side from x 3 to 1.8, while the base stays at 22.
        float flat = Meadow.Breath(step) * 3;
        // The mouth follows flat at only 0.6, so it closes up to the eyes as the slime sinks: at 3
        // the distance between them shrinks from 5 to 3.8.
        return slime.Part(_slime, $"{3 - flat * 0.4f},22! {3 - flat * 0.4f},{15 + flat} 8,{7 + flat} 14,{3 + flat} 21,{6 + flat} 28,{13 + flat} {29 + flat * 0.4f},22! 22,23.4 10,23.4", "slime", 1, 0.1f).Ball("leaf3 leaf5 leaf6 leaf6 leaf6 leaf6", 11, 10 + flat, 2.6f, 1.8f, -0.5f)
            .Detail("k=leaf0 w=bone6", "kk...kk\nkw...kw\nkk...kk", 15, 12 + flat).Detail("k=leaf0", "k..k\n.kk.", 17, 17 + flat * 0.6f).Detail("a=leaf5", "aa\naa", 7, 17).Detail("a=leaf5", "a", 23, 19);
    }

    /// <summary>
    /// The shaft passes close to 21,21, where Kobold afterwards paints the hand, and both subtract
    /// up, so the grip holds at each step. Move one and the other must follow.
    /// </summary>
    public static Model KoboldDigger(Model kobold, int step) => Kobold(kobold, step, _cap, (digger, up) => digger.Limb(_wood, $"20,{27 - up} .9; 22,{13 - up} .9", "shaft").Part(_steel, $"15,{15 - up}! 18,{12 - up} 22,{11 - up} 25,{13 - up}! 22,{13.6f - up} 18,{14 - up}", "pick", 0.9f, bands: Form.Metal));

    /// <summary>
    /// The first cross lies on the cap, which works because Kobold calls this after painting the
    /// cap.
    /// </summary>
    public static Model KoboldNurse(Model kobold, int step) => Kobold(kobold, step, _white, (nurse, up) => nurse.Detail("r=blood3", "..r..\n..r..\nrrrrr\n..r..\n..r..", 10, 1 - up).Part(_white, $"18,{19 - up}! 24,{18 - up}! 24.6,{24 - up}! 18,{25 - up}!", "bag", 0.8f, 0.1f).Detail("r=blood3", ".r.\nrrr\n.r.", 20, 20 - up));

    /// <summary>Knee-high, in a nightshirt, and owed eight hours.</summary>
    private static Model Kobold(Model kobold, int step, Tone cap, Action<Model, float> holds)
    {
        // Lifts head, shoulders and arms, but not the feet, the tail or the shirt's hem at y 27,
        // so the nightshirt stretches as the kobold breathes.
        float up = Meadow.Breath(step);
        kobold.Locks(_kobold, "6,24 2,24 1,19 1.4").Ball(_kobold, 9, 28, 2.6f, 1.6f).Ball(_kobold, 16, 28, 2.8f, 1.6f)
            .Part(_shirt, $"7,{17 - up} 12,{15 - up} 17,{17 - up} 19,27! 6,27!", "shirt", 0.9f, folds: "10,18 9,27 1.4 -1.6; 15,18 16,27 1.4 -1.6").Limb(_shirt, $"8,{19 - up} 2; 6,{24 - up} 1.8", "arm2", -0.1f)
            .Part(_kobold, $"5,{13 - up} 0,{10 - up} 0,{6 - up}! 5,{7 - up}", "ear", 0.9f, -0.1f).Part(_kobold, $"5,{12 - up} 6,{6 - up} 12,{4 - up} 18,{6 - up} 23,{12 - up}! 20,{15 - up} 13,{17 - up} 7,{16 - up}", "head", 1, 0.1f)
            .Detail("k=night0 w=gold6", "kkk\nwwk\nkkk", 14, 8 - up).Detail("k=rust0", "kk", 21, 12 - up).Stroke(_kobold, 1, $"15,{14 - up} 20,{13.6f - up}", "head").Detail("w=bone6", "w", 18, 14 - up)
            .Part(cap, $"5,{8 - up} 6,{3 - up} 11,{1 - up} 17,{3 - up} 18,{7 - up} 11,{5.6f - up}", "cap", 1).Locks(cap, $"9,{3 - up} 3,{1 - up} 1,{5 - up} 2.2");
        // Must run after the cap and before the front arm: the nurse's cross goes on the one, and
        // the other has to close over whatever is held. It gets up so that the load rises with the
        // arm.
        holds(kobold, up);
        return kobold.Limb(_shirt, $"15,{19 - up} 2.2; 20,{21 - up} 1.8", "arm1", 0.05f).Ball(_kobold, 21, 21 - up, 1.8f, 1.8f);
    }

    /// <summary>She takes a mailbag for an egg, and will not be told otherwise.</summary>
    public static Model Wyvern(Model wyvern, int step)
    {
        // Both come from the same breath, so the wings beat in time with the body's bobbing, at
        // four and a half times its size.
        var (up, flap) = (Meadow.Breath(step) * 2, Meadow.Breath(step) * 9);
        // Each wing point takes its own share of flap, from 1.4 at the near wing's tip down to 0.2
        // at its rear edge, and the roots take none, so the wing folds about the shoulder. With a
        // flap of 9 that tip goes from y 2 to 14.6. The folds end on the same terms as the outline
        // and must change with it. The mailbag comes before leg and claws, so that they grip it.
        return wyvern.At(0, up).Locks(_drake, "16,36 4,42 2,30 3.4; 4,31 0,26 4,24 1.8")
            .Part(_wing, $"30,22 22,{4 + flap * 0.6f} 8,{1 + flap}! 12,{12 + flap * 0.8f}! 4,{16 + flap * 0.8f}! 12,{21 + flap * 0.5f}! 10,{28 + flap * 0.3f}! 20,28 28,30", "far wing", 0.6f, -0.25f, folds: $"28,22 9,{3 + flap} 1.8 1.8; 28,24 6,{16 + flap * 0.8f} 1.6 1.6")
            .Limb(_drake, "24,38 4; 20,46 2.6; 22,51 2", "leg2", -0.2f).Part(_drake, "14,34 18,27 28,24 38,28 38,37 30,43 19,42", "body", 1, folds: "20,30 28,28 36,32 2 1.4").Part(_belly, "20,40 28,39 38,33 38,38 30,43.4 21,42.6", "belly", 0.8f, edge: Edge.Soft, casts: 0)
            .Limb(_drake, "35,32 5; 43,25 3.8; 46,17 3.4", "body").Locks(_wing, "34,27 34,22 31,20 2; 39,25 39,20 36,17 2; 42,20 42,15 39,12 2")
            .Part(_drake, "42,18 42,10 48,7 54,10 62,15 62,19! 53,20 56,23! 49,24 44,22", "head", 1, 0.1f, folds: "47,10 52,11 58,14 1.6 1.4").Locks(_wing, "46,10 42,5 37,5 1.8; 49,8 47,3 43,1 1.6").Detail("k=night0 y=gold6 r=rust3", "kkk.\nkyyk\n.ryk", 49, 11).Detail("w=bone6", "w.w.w", 55, 20).Detail("k=sky0", "k", 60, 15)
            .Part(_wing, $"34,26 30,{8 + flap} 18,{2 + flap * 1.4f}! 20,{14 + flap}! 10,{21 + flap * 0.8f}! 19,{25 + flap * 0.5f}! 18,{33 + flap * 0.2f}! 28,32 36,34", "wing", 0.6f, 0.1f, folds: $"33,27 19,{4 + flap * 1.4f} 2 2; 33,28 12,{21 + flap * 0.8f} 1.8 1.8; 33,30 19,{33 + flap * 0.2f} 1.8 1.6")
            // the egg
            .Part(_wood, "30,42 34,38 42,38 46,43 45,50 40,53 32,51 29,47", "mailbag", 1, 0.1f, folds: "34,40 32,50 1.6 -1.8; 42,40 43,50 1.6 -1.8").Detail("w=bone6 r=blood3", "wwwwww\nwrwwrw\nwwrrww\nwwwwww", 34, 43).Limb(_drake, "32,36 3.8; 34,44 2.4", "leg1", 0.05f).Locks(_white, "33,45 32,48 34,50 1; 35,45 36,48 38,49 1");
    }
}
