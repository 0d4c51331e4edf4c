/*
 * Draws lizards, spiders, slimes and kobolds, each kind from one shared body method that its
 * variants fill in. Lizard, Spider and Kobold take a function for the extras and call it partway
 * through, so the extras sit between parts of the body. Slime takes none: its callers add things
 * before the call or chain them after it. Spider is public because RedWood builds its vampire
 * spider on it. A caller's extras start under the placement the shared method has set, until they
 * set another.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>The water caves, the quarry, and what sleeps below.</summary>
internal static class Underground
{
    /// <summary>
    /// The skin of all three kobolds, used by Kobold for tail, legs, ears, head and hand; the
    /// variants choose only the shirt and its dots. It is set before All because static fields are
    /// initialised from top to bottom.
    /// </summary>
    private static readonly Tone _kobold = "leaf0 leaf2 leaf3 leaf4 leaf5 leaf6";

    /// <summary>
    /// Variants of one body repeat its grid, and their Face stays by the eyes that the shared
    /// method places: both lizards have 39, 15 with the Eye at 39, 12.6. Blue Slime and Kobold
    /// Nurse have theirs a little higher than their kin. A change to the eyes in Lizard, Spider,
    /// Slime or Kobold has to be carried into each matching entry, and for Spider into the one in
    /// RedWood as well.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Ledge Lizard", 50, 42, LedgeLizard) { Face = (39, 15, 22), Shadow = 0.85f },
        new("Flame Lizard", 50, 42, FlameLizard) { Face = (39, 15, 22), Shadow = 0.85f, Size = 1.2f, Beat = 150 },
        new("Pounce Spider", 50, 38, PounceSpider) { Face = (35, 21, 22), Shadow = 0.9f, Beat = 150 },
        new("Green Slime", 42, 36, GreenSlime) { Face = (25, 21, 24), Shadow = 1 },
        new("Blue Slime", 42, 36, BlueSlime) { Face = (25, 19, 26), Shadow = 1, Size = 1.1f },
        new("Red Slime", 42, 36, RedSlime) { Face = (25, 21, 24), Shadow = 1, Size = 1.1f },
        new("Kobold Digger", 46, 48, KoboldDigger) { Face = (26, 17, 24), Shadow = 0.65f },
        new("Kobold Nurse", 46, 48, KoboldNurse) { Face = (26, 16, 24), Shadow = 0.65f },
        new("Kobold on Holiday", 46, 48, KoboldOnHoliday) { Face = (26, 17, 24), Shadow = 0.65f, Beat = 260 },
    ];

    /// <summary>Has lain on its ledge for so long that some of the ledge came along.</summary>
    private static Model LedgeLizard(Model lizard, int step) => Lizard(lizard, step, Moss, back => back
        .Flat(Grey, 3, "11,28 8,21 13,19 17,26", "slate 1")
        .Flat(Grey, 4, "16,26 14,15 20,13 23,23", "slate 2")
        .Flat(Grey, 3, "22,24 22,11 27,11 29,21", "slate 3")
        .Flat(Grey, 4, "28,19 28,7 32,6 35,14", "slate 4"));

    /// <summary>
    /// The tips of the flames lean by different amounts so that the fire does not slide as one
    /// piece: a Sway of 1 moves them from x 9, 17 and 27 to 10, 15 and 29. Lizard runs this before
    /// it adds the body, so the flames come earlier in the chain than the back they rise from.
    /// </summary>
    private static Model FlameLizard(Model lizard, int step) => Lizard(lizard, step, "night0 night1 stone2 stone3 stone4 rust5", back => back
        .Fire(Flame, "11,28 18,19 30,13 34,18 22,30",
            $"14,26 9,22 {9 + Sway(step)},14 3.4; 21,22 15,15 {17 - Sway(step) * 2},6 4.4; 29,17 24,10 {27 + Sway(step) * 2},1 4.4"));

    /// <summary>
    /// Only the far legs exist when the back function runs, so slates and flames cannot name
    /// "body", which is chained on afterwards. Sink comes after the body and the near legs, and
    /// thus the mouth, jaw, tongue, head and eye nod while the feet stay put. The tongue reaches x
    /// 50 on step 2 alone and stops at 45 on the others.
    /// </summary>
    private static Model Lizard(Model lizard, int step, Tone scales, Func<Model, Model> back) => back(lizard
            .Tube(scales, "20,32 2.4; 23,36 1.8; 25,40 1.5", "far hind", -0.3f)
            .Tube(scales, "35,27 2.4; 40,32 1.8; 41,39 1.5; 45,40 1", "far fore", -0.3f))
        .Tube(scales, $"36,17 4.6; 31,25 6.4; 19,30 6; 8,33 3.6; 2,29 2; {3 + Sway(step) * 1.5f},22 .8", "body")
        .Mark(Paper, "14,36 26,32 34,26 38,17 44,20 36,35 22,39", "body")
        .Grain(SCALES, "body", 5)
        .Tube(scales, "16,31 4; 19,36 2.4; 14,39 1.7; 19,41 1.1", "hind", 0.1f)
        .Tube(scales, "30,27 3.2; 28,33 2.2; 32,39 1.7; 36,41 1.1", "fore", 0.1f)
        .Sink(Breath(step))
        .Part(Maw, "37,16! 48,15! 46,20! 37,20!", "mouth")
        .Part(scales, "34,17 39,19 47,20! 44,23 37,22", "jaw")
        .Lines(Pink, 3, step == 2 ? "41,18 46,18 50,19" : "41,18 45,18")
        .Part(scales, "32,14 35,9 41,9 49,13 49,16! 40,17 34,19", "head", 1, 0.15f)
        .Eye(39, 12.6f, 6, iris: "gold4");

    /// <summary>Wiggles before it jumps. It has been about to jump since Tuesday.</summary>
    private static Model PounceSpider(Model spider, int step) => Spider(spider, step, Lilac, back => back
        .Stripes(Ice, "7,10 12,12 13,20 2; 13,6 18,9 19,17 2; 3,16 7,17 8,23 1.6", "rear"));

    /// <summary>Round and hairy, with its knees up.</summary>
    public static Model Spider(Model spider, int step, Tone fur, Func<Model, Model> back) => back(spider
            .Limb(fur, "34,23 1.5; 44,15 1.4; 49,33 .7", "far leg 1", -0.3f)
            .Limb(fur, "30,25 1.5; 39,28 1.4; 41,35 .7", "far leg 2", -0.3f)
            .Limb(fur, "22,25 1.5; 12,27 1.4; 9,35 .7", "far leg 3", -0.3f)
            .Turn(25, 22, Sway(step) * 7)
            .Shag(fur, "4,16 8,8 16,5 24,9 27,18 22,25 11,25", "rear", 0.05f, 2.2f))
        .Sink(Breath(step))
        .Shag(fur, "25,20 29,14 37,13 43,18 42,26 35,29 27,27", "head", 0.12f, 2)
        .Spikes(Paper, "35,27 34,31 36,34 1.4; 40,26 42,30 40,33 1.3", 0.2f)
        .Pair(36.6f, 21, 7, 6, iris: "blood3")
        .Sign("r=blood4", "r..r..r", 36, 16)
        .Still()
        .Limb(fur, "24,26 1.8; 9,22 1.7; 2,36 .8", "leg 1", 0.15f)
        .Limb(fur, "25,27 1.8; 17,27 1.7; 15,37 .8", "leg 2", 0.15f)
        .Limb(fur, "27,27 1.8; 24,31 1.7; 27,37 .8", "leg 3", 0.15f);

    /// <summary>The key of the cells is in there, and will be for some time.</summary>
    private static Model GreenSlime(Model slime, int step) => Slime(slime, step, "leaf0 leaf1 leaf2 leaf3 leaf4 leaf6")
        .Sign("g=gold5 d=gold3 k=leaf0", ".ggg....... gdkgggggggg gk.gkkgdkgd gggdk.gd.gd .kkk..kk.kk", 12, 27)
        .Balls("leaf1 leaf3 leaf4 leaf5", $"{31 + Sway(step)},{7 - step} 1.7");

    /// <summary>Feels the cold.</summary>
    private static Model BlueSlime(Model slime, int step) => Slime(slime, step, "water0 water2 water3 water4 water5 water6")
        .Sink(Breath(step) * 3)
        .Part(Orange, "11,12 13,5 19,3 26,5 29,11 20,11", "hat", 1, 0.1f)
        .Tube(Brass, "11,13 2; 20,11.6 2; 29,12 2", "rim", 0.1f)
        .Balls(Brass, "16,3 2.8");

    /// <summary>Sealing wax, with the wick still in, and the letter still under it.</summary>
    private static Model RedSlime(Model slime, int step) =>
        Slime(slime.Flat(Paper, 4, "-1,36 3,29 39,29 43,36", "letter").Sink(-2), step, "night0 blood1 blood2 blood3 blood4 blood6")
        .Sign("k=gold4 l=gold5", ".kkkk. k....l k.kk.l k.kl.l k....l .llll.", 10, 27)
        .Sink(Breath(step) * 3 - 1)
        .Fire(Flame, $"16,6 {18 + Sway(step) * 2},-1! 22,5 21,9 17,9");

    /// <summary>
    /// Callers may prepare the model first, and that placement holds for the jelly's outline.
    /// RedSlime does so: it lays the letter down, calls Sink(-2), and only then hands the model
    /// over. Whatever is chained on afterwards starts under the face's Sink, so hat and wick, which
    /// belong to the top edge, set their own.
    /// </summary>
    private static Model Slime(Model slime, int step, Tone jelly)
    {
        // Squashing is worked out once so that height and width stay in step: whatever the top
        // loses, each side gains half of. A Breath of 1 gives flat 3 and wide 1.5, so the crown
        // drops from y 7 to 10 and the foot widens from 2 to 40 into 0.5 to 41.5. A Breath of 0
        // leaves the resting shape.
        float flat = Breath(step) * 3, wide = flat / 2;
        // The underside has fixed points, so the slime spreads on the ground and does not leave
        // it. The face moves by 0.7 of the squash, 2.1 when the crown drops 3, because it sits
        // lower than the crown and would otherwise seem to slide down the front.
        return slime
            .Part(jelly, $"{2 - wide},33 {4 - wide},27 5,{18 + flat} 11,{10 + flat} 20,{7 + flat} 30,{10 + flat} 36,{18 + flat} {37 + wide},27 "
                + $"{40 + wide},33 33,35 27,34 20,35.6 10,35", "slime", 1, 0.05f, bands: Form.Hair, folds: "6,30 20,32 36,30 2 -1.2")
            .Sink(flat * 0.7f)
            .Stroke(jelly, 5, "10,19 12,16 15,14", "slime")
            .Pair(26, 20, 9, 6, Weary)
            .Lines(jelly, 0, "23,28 25,26.4 28,26.4 30,28", "slime");
    }

    /// <summary>
    /// Point and bobble of the cap use the same 7 + Sway(step), so they must be changed together to
    /// stay joined. Turn pivots at 33, 34, next to the hand that Kobold places at 34, 33, and so
    /// the pick swings in the grip. Kobold adds arm and hand after the gear and calls Sink again
    /// before them, which keeps the tool's swing out of the arm.
    /// </summary>
    private static Model KoboldDigger(Model kobold, int step) => Kobold(kobold, step, Down, Blue, Cross, digger => digger
        .Spikes(Blue, $"23,8 10,1 {7 + Sway(step)},11 4.4")
        .Balls(Down, $"{7 + Sway(step)},11 2")
        .Tube(Down, "17,12 1.8; 24,9.6 1.8; 31,10 1.6", "rim", 0.1f)
        .Turn(33, 34, Sway(step) * 5)
        .Tube(Wood, "31,42 1.1; 39,20 1.1", "shaft")
        .Part(Steel, "33,19! 39,18 43,21 46,28! 41,23 37,22", "pick", bands: Form.Metal));

    /// <summary>Open wide.</summary>
    private static Model KoboldNurse(Model kobold, int step) => Kobold(kobold, step, Pink, Paper, Weary, nurse => nurse
        .Part(Paper, "17,12! 16,3! 24,1 32,3! 31,11! 24,10", "cap", 0.5f, 0.2f)
        .Sign("r=blood3", "r.... rr..r rrrrr .rrr.", 24, 6)
        .Part(Paper, "20,30! 27,30! 29,42! 18,42!", "apron", 0.5f, 0.1f)
        .Turn(33, 34, Sway(step) * 5)
        .Tube(Steel, "31,39 1; 40,26 1", "spoon", 0.2f)
        .Ball(Steel, 42, 23, 3.2f, 4.4f, 0.5f)
        .Ball(Purple, 42, 23, 1.8f, 2.8f, 0.5f));

    /// <summary>
    /// Nothing here sets a new placement, so hat, glasses, ring and ice cream all keep the
    /// breathing Sink that Kobold set for the head. The gear runs after the eye has been added,
    /// which lets the glasses go over it; they span x 22 to 36 around an eye at 27, 16.6.
    /// </summary>
    private static Model KoboldOnHoliday(Model kobold, int step) => Kobold(kobold, step, Orange, Paper, Weary, tripper => tripper
        .Part(Brass, "17,10 19,3 28,2 31,9", "hat", 1, 0.1f)
        .Part(Brass, "9,13! 17,9 30,8 39,10! 30,11.6 18,13", "brim", 0.6f, 0.2f)
        .Part(Dark, "22,14! 36,13! 35,18 31,16! 28,19 24,19", "glasses")
        .Sign("w=sky5", ".w w.", 26, 16)
        .Tube(Down, "13,36 3; 22,39 3.2; 31,36 3", "ring")
        .Stripes(Red, "16,32 16,38 15,45 2.2; 26,32 26,38 27,45 2.2", "ring")
        .Flat(Tan, 3, "32,29 39,29 35,39", "cone")
        .Balls(Pink, "36,27 3.6"));

    /// <summary>In a nightshirt, and owed eight hours.</summary>
    private static Model Kobold(Model kobold, int step, Tone shirt, Tone dots, Gaze gaze, Func<Model, Model> gear) => gear(kobold
            .Spikes(_kobold, $"15,40 6,43 {4 + Sway(step)},33 2.4")
            .Tube(_kobold, "18,40 2; 16,46 1.8; 20,46.4 1.5", "far leg", -0.2f)
            .Tube(_kobold, "25,40 2; 26,46 1.8; 31,46.6 1.4", "leg")
            .Part(shirt, "17,25 26,25 29,33 31,42! 22,43 12,42! 14,33", "shirt", 0.9f, folds: "18,30 17,42 1.6 -1.6")
            .Spots(dots, "16,33 1; 20,37 1; 15,40 1; 26,39 1; 25,32 1", "shirt")
            .Sink(Breath(step))
            .Spikes(_kobold, "29,13 34,9 36,4 2.6", -0.2f)
            .Part(_kobold, "15,17 18,10 26,8 32,12 34,17 39,19 38,24 30,26 20,25", "head", 1, 0.15f)
            .Spikes(_kobold, "19,19 11,19 3,14 4", 0.15f, "ear")
            .Stripes(Pink, "17,19 12,19 6,16 1.6", "ear")
            .Lines(_kobold, 0, "27,24 31,22.6 38,22.6; 37,19.6 37,20", "head")
            .Sign("w=bone6", "w...w w....", 33, 24)
            .Eye(27, 16.6f, 6, gaze, "gold4"))
        .Sink(Breath(step))
        .Tube(shirt, "22,29 2.6; 26,33 2.2; 31,33 2", "arm", 0.1f)
        .Ball(_kobold, 34, 33, 2.4f, 2.4f);
}
