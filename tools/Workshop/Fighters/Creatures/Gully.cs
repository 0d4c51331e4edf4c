/*
 * Draws the mother bear and her cub, each as one chain of calls on the model, from the far limbs
 * to the near arm. Both take their breath from Meadow and subtract it from the heights of the
 * upper parts, while the feet stay on the ground. Coordinates count from the upper left of the
 * room given in Beasts, 50 by 48 for the bear and 30 by 28 for the cub.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>Dian's Gully, and every other place where bears have a headache.</summary>
internal static class Gully
{
    private static readonly Tone _fur = "earth0 earth1 earth2 leather3 earth4 earth5", _muzzle = "earth1 earth3 earth4 earth5 earth6 earth6", _claw = "bone1 bone3 bone4 bone5 bone6 bone6", _nose = "night0 night0 night0 night1 night2 night3",
        _cloth = "water0 water1 water2 water3 water4 water5";

    /// <summary>On her hind legs, with a wet cloth round her head.</summary>
    public static Model Bear(Model bear, int step)
    {
        // Runs 0, 0.5, 1, 0.5 over the four steps; subtracted from a height, it lifts.
        float up = Meadow.Breath(step);
        // The body stretches between hips that stay and shoulders that rise: at a full breath 8,26
        // goes to 8,25 and 40,30 only to 40,29.5, while 38,40 keeps still. Ears come before the
        // head, which covers their roots, and the cloth after it. The claws of the near arm reach
        // 50, the right edge of the room.
        return bear.Limb(_fur, $"14,24 5; 6,{32 - up} 4; 4,{37 - up} 3.4", "arm2", -0.25f).Locks(_claw, $"3,{38 - up} 1,{41 - up} 2,{43 - up} .9; 6,{38 - up} 6,{42 - up} 7,{43 - up} .9")
            .Part(_fur, "12,40 20,37 24,42 23,46! 9,46! 9,43", "leg2", 1, -0.2f).Part(_fur, "28,40 36,37 41,42 42,46! 27,46! 26,43", "leg1", 1)
            .Part(_fur, $"8,38 8,{26 - up} 14,{18 - up} 26,{16 - up} 36,{20 - up} 40,{30 - up * 0.5f} 38,40 30,44 16,44", "body", 1, folds: "14,24 12,34 15,42 2.4 1.2").Part(_muzzle, $"22,40 21,{30 - up} 27,{25 - up} 34,{28 - up} 36,36 32,42 26,43", "belly", 1, edge: Edge.Soft, casts: 0).Texture("+-\n.+", "body", "11,30 13,36 16,28 18,40 12,24")
            .Ball(_fur, 23, 6 - up, 3.6f, 3.6f).Ball(_fur, 38, 5 - up, 3.4f, 3.4f).Part(_fur, $"20,{14 - up} 21,{7 - up} 28,{3 - up} 37,{4 - up} 43,{10 - up} 43,{17 - up} 37,{22 - up} 26,{22 - up}", "head", 1, 0.08f).Part(_muzzle, $"34,{14 - up} 39,{11 - up} 47,{13 - up} 48,{18 - up} 42,{21 - up} 35,{20 - up}", "muzzle", 1, 0.05f).Ball(_nose, 46, 13 - up, 2.4f, 1.8f)
            .Stroke(_nose, 0, $"38,{18.6f - up} 43,{18 - up} 47,{18.4f - up}", bare: true).Locks(_claw, $"41,{18 - up} 41,{20 - up} 40,{21 - up} .9; 45,{18 - up} 45,{20 - up} 44,{21 - up} .9").Detail("k=night0 w=bone6", "kk..\n.kkk\n..wk", 33, 8 - up)
            .Part(_cloth, $"20,{8 - up}! 28,{4 - up} 40,{5.4f - up}! 41,{8.6f - up}! 29,{7.6f - up} 20,{12 - up}!", "cloth", 0.8f, 0.1f).Locks(_cloth, $"21,{9 - up} 16,{9 - up} 14,{14 - up} 2")
            .Limb(_fur, $"32,25 5.4; 41,{30 - up} 4.4; 45,{26 - up} 3.8", "arm1", 0.08f).Locks(_claw, $"46,{24 - up} 49,{22 - up} 50,{19 - up} 1; 44,{23 - up} 46,{20 - up} 46,{17 - up} 1");
    }

    public static Model Cub(Model cub, int step)
    {
        float up = Meadow.Breath(step);
        // The paws and the belly stay while the whole head goes up with the breath. Ears, muzzle,
        // nose and eye must all subtract the same amount, or the face would come apart.
        return cub.Ball(_fur, 10, 24, 3.6f, 3).Ball(_fur, 19, 24, 3.8f, 3).Part(_fur, $"5,22 5,{16 - up} 11,{13 - up} 19,{14 - up} 22,21 18,25 9,25", "body", 1).Ball(_muzzle, 15, 20, 3.6f, 4).Limb(_fur, $"8,17 2.4; 4,{21 - up} 2", "arm2", -0.2f)
            .Ball(_fur, 10, 3.6f - up, 2.6f, 2.6f).Ball(_fur, 21, 3.4f - up, 2.4f, 2.4f).Part(_fur, $"8,{9 - up} 9,{4 - up} 15,{2 - up} 22,{4 - up} 25,{9 - up} 23,{14 - up} 15,{15.6f - up} 10,{13 - up}", "head", 1, 0.08f).Part(_muzzle, $"19,{10 - up} 23,{8 - up} 28,{10 - up} 27,{13 - up} 21,{14 - up}", "muzzle", 1, 0.05f).Ball(_nose, 26.4f, 9.6f - up, 1.5f, 1.2f)
            .Detail("k=night0 w=bone6", "kw\nkk", 19, 6 - up).Limb(_fur, $"18,18 2.6; 24,{18 - up} 2.2", "arm1", 0.08f);
    }
}
