/*
 * Draws a tentacled boss and builds four arm creatures, each with a second look to change into.
 * Arm makes both looks from closures over a Sketch: one shows the tentacle with its tool, the
 * other shows it wound round a hero, drawn by that hero's own Draw in a pose from Caught. Root
 * paints the foot that both looks share. Parts go from back to front, and seams and marks land on
 * the last part, so the order of calls is the order of layers.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;
using static Quillmere.Workshop.Kit.Shape;
using Face = Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Fighters;

/// <summary>She sorts everything, with one arm for each calling.</summary>
internal static class Octavia
{
    /// <summary>
    /// ARM is also the cell width of all four arms. Arm compares the height with it to choose the
    /// waist, so any other height gets the waist of the long arm.
    /// </summary>
    private const int ARM = 64, LONG_ARM = 96;

    /// <summary>Each arm wears a cuff in the colour of the one whom it is for, and holds what it will do to them.</summary>
    public static readonly Creature
        ForWarriors = Arm("Arm for Warriors", ARM, Red, Stamp, s => Aldric.Draw(s.Model, Caught(Aldric.Poses, s), s.Ground + V(0, 2))),
        ForBards = Arm("Arm for Bards", ARM, Teal, Twine, s => Corin.Draw(s.Model, Caught(Corin.Poses, s), s.Ground + V(0, 2))),
        ForArchers = Arm("Arm for Archers", LONG_ARM, Green, Letter, s => Duvo.Draw(s.Model, Caught(Duvo.Poses, s), s.Ground + V(-2, -26))),
        ForMages = Arm("Arm for Mages", LONG_ARM, Violet, Label, s => Mira.Draw(s.Model, Caught(Mira.Poses, s) with { Gear = -50 }, s.Ground + V(-2, -31)));

    /// <summary>A head like a mailbag, a cap too small for it, and spectacles on a chain. She goes on reading addresses while she fights.</summary>
    public static void Herself(Sketch s)
    {
        int b = s.Breath, w = s.Sway;
        // These arms leave out the breath, so they stay on the ground while the head sinks. Tips
        // take +w on the left and -w on the right: at w = 1 both sides close in by a pixel. Side
        // -1 keeps the suckers underneath on arms that bend left.
        s.Ball(Teal, 0, -4, 44, 6, 0.3f).Seam(Sky, 4, $"{-38 + w},-3 -28,0; 22,0 {36 + w},-3")
            .Curl(Octopus, $"-10,-32 8; -24,-14 7; -38,-12 4.6; {-42 + w},-22 2.6; {-36 + w},-25 1.2", -0.2f, Pink, -1)
            .Curl(Octopus, $"14,-32 8; 26,-14 7; 38,-10 4.6; {43 - w},-19 2.6; {38 - w},-23 1.2", -0.2f, Pink)
            .Curl(Octopus, "-4,-32 9; -10,-14 8; -18,-4 5; -27,-4 2", 0, Pink, -1).Curl(Octopus, "8,-32 9; 8,-14 8; 14,-4 5; 24,-3 2", 0, Pink);
        // The marks must follow the skull at once, before the collar becomes the last part. The
        // lower face comes after the collar to overlap it.
        s.At(0, b).Part(Octopus, $"-18,-46 -32,-60 {-37 - b},-80 -28,-99 -6,-104 14,-94 24,-74 24,-52 4,-42", "-20,-58 -4,-68 16,-70 3 -2", 0.05f, 1)
            .Marks(".++./++++/.++.", "-26,-84 -16,-94 -28,-72 -14,-80").Marks("++/++", "-20,-76 -8,-88 -22,-92 -31,-78")
            .Part(Navy, "-17,-40! 4,-36 24,-41! 22,-31 4,-26 -15,-30", lift: 0.1f).Part(Linen, "-6,-38! 7,-34! 0,-27!").Part(Linen, "20,-39! 8,-34! 16,-28!")
            .Part(Octopus, "-20,-54 -12,-66 4,-68 22,-68 29,-56 24,-42 6,-35 -12,-40", lift: 0.15f, casts: 2);
        // At counts from the ground, not from the last place, so each eye adds the breath itself
        // to stay in the head.
        Eye(s.At(-2, -57 + b), 8, w);
        Eye(s.At(21, -58 + b), 6.4f, w);
        // The cap hangs by Then from the breathing bone, so it sinks with the head without adding
        // b again.
        s.At(0, b).Thread(Gold, 4, "6,-55 10,-57 14,-55; -10,-53 -17,-42 -14,-33").Limb(Octopus, "11,-46 3.6; 15,-43 3.2", 0.25f)
            .Ball(Wine, 16, -43, 1.8f, 2.2f)
            .Then(2, -98, 20).Part(Blue, "-12,0! -14,-8 0,-12 14,-9 12,0!", casts: 2).Part(Gold, "-12,1! -12,-2.4! 12,-2.4! 12,1!")
            .Part(Black, "0,1! 13,0! 20,4! 8,4")
            .Rows("w=bone6 r=blood3", "wwww/wrrw/wwww", 0, -8);
    }

    /// <summary>An eye behind its glass. The pupil is a bar, and the lid does the talking.</summary>
    public static void Eye(Sketch s, float r, int glance, Face mood = Face.Calm)
    {
        // The lid is the height of its lower edge, and y grows downwards: -1 leaves the pupil
        // free, 1.4 cuts across it. For Glad it is half the width of the smile line instead, 6 for
        // r = 8.
        float lid = mood switch { Face.Glad => r * 0.75f, Face.Cross => 1.4f, _ => -1 }, rim = r - 0.6f;
        s.Ball(Gold, 0, 0, r + 1, r + 1).Ball("rose0 gold4 gold5 gold6 bone6 bone6", 0, 0, rim, rim, 0.2f)
            .Limb(Soot, $"{-r * 0.35f + glance},1.4 1.5; {r * 0.35f + glance},1.4 1.5");
        // Glad hides glass and pupil under skin and draws a raised arc on it. Surprised matches
        // neither branch and keeps the eye wide open.
        if (mood == Face.Glad)
            s.Ball(Octopus, 0, 0, rim, rim).Seam(Soot, 0, $"{-lid},2 0,-2 {lid},2");
        else if (mood != Face.Surprised)
            s.Part(Octopus, $"{-rim},{lid}! {-r * 0.6f},{-r * 0.8f} {r * 0.6f},{-r * 0.8f} {rim},{lid}!", lift: -0.1f);
    }

    /// <summary>
    /// The copy leaves the hero's shared pose as it is. Lag trails Breath by a step, so the feet
    /// kick in turn: heights run -6, -9, -9, -6 and -4, -4, -7, -7.
    /// </summary>
    private static Pose Caught(HeroPoses poses, Sketch s) => poses.Hurt with
    {
        Hand = V(-14, -40 + s.Sway * 2), OffHand = V(12, -30), Foot = V(7, -6 - s.Breath * 3), OffFoot = V(-6, -4 - s.Lag * 3), Wind = 0, Gear = 0, OffGear = 0,
    };

    private static Creature Arm(string name, int height, Tone cuff, Action<Sketch> tool, Action<Sketch> captive)
    {
        // Heights count from the ground: 64 gives top -42 and waist -22, 96 gives -74 and -50.
        int top = 22 - height, waist = height == ARM ? -22 : -50;
        // Built first, because the free look refers to it. The captive is drawn between the arm
        // and the coils, so the coils cross in front of him.
        var holding = Sketch.Of(name, ARM, height, (7, waist - 15), s =>
        {
            Root(s, cuff, $"-14,-4 8; -19,{waist / 2} 6.4; -12,{waist - 4} 5; 8,{waist - 6} 4", -14);
            captive(s);
            s.At(0, s.Breath).Curl(Octopus, $"-13,{waist + 1} 4.6; 0,{waist + 5} 4.6; 12,{waist + 1} 4", 0, Pink)
                .Curl(Octopus, $"-10,{waist - 7} 3.6; 2,{waist - 3} 3.6; 14,{waist - 7} 2.8; {19 + s.Sway},{waist - 14} 1.2", 0.1f, Pink);
        }, 27);
        var free = Sketch.Of(name, ARM, height, (4, top - 2), s =>
        {
            int w = s.Sway;
            // The sway grows from 0 at the foot to w and then 2w at the tip, so the arm bends
            // rather than slides. The tool takes the same 2w, and the last curl closes over it.
            Root(s, cuff, $"0,-4 8.4; -3,-16 7; {4 + w},{top * 0.62f} 5.6; {-4 + w},{top + 2} 4.2; {-3 + w * 2},{top - 9} 3.2; {5 + w * 2},{top - 10} 2.2", 0);
            tool(s.At(7 + w * 2, top - 4, w * 8));
            s.At(w * 2, 0).Curl(Octopus, $"3,{top - 10} 2.4; 9,{top - 9} 1.8; 9,{top - 5} 1", 0.1f);
        }, 26);
        // This narrows the body that Sketch.Of set, from 44 pixels to the middle 32; the holding
        // look keeps the wider one.
        return free with { Changed = holding, Beat = 240, Body = new(16, 4, 32, height - 8) };
    }

    /// <summary>
    /// x must match the first joint, or the puddle, cuff and foam stand beside the arm. The closing
    /// At puts the bone back on the ground.
    /// </summary>
    private static void Root(Sketch s, Tone cuff, string joints, int x) => s
        .Ball(Teal, x, -1, 15, 3.6f, 0.3f).Curl(Octopus, joints, 0, Pink).Then(x, 0)
        .Part(cuff, "-10,-15! -2,-13 7,-15! 8,-9! -1,-7 -10,-9!", lift: 0.2f).Rows("g=gold5", "gg/gg", 2, -12)
        .Puffs(Sky, $"-9,0 2; -4,1 2.4; 2,{2 - s.Lag} 2; 8,0 2.4", 0.3f).At(0, 0);

    private static void Stamp(Sketch s) => s.Limb(Wood, "0,-4 2.6; 0,4 1.6").Flat(Wood, "-7,4! 7,4! 7,9! -7,9!").Flat(Red, "-7,9! 7,9! 7,11! -7,11!");

    /// <summary>
    /// The thread starts inside the ball, which is drawn over it and hides the end.
    /// </summary>
    private static void Twine(Sketch s) => s.Thread(Linen, 3, "4,8 7,14 4,19").Ball(Linen, 1, 4, 6, 6).Seam(Linen, 1, "-4,1 5,7; -2,-1 7,4; -5,5 2,9");

    /// <summary>
    /// The seal sits at 1,4, just where the two fold lines meet.
    /// </summary>
    private static void Letter(Sketch s) => s.Flat(Linen, "-6,-2! 8,-2! 8,8! -6,8!", 0.3f).Seam(Linen, 1, "-6,-2 1,4! 8,-2").Ball(Red, 1, 4, 1.8f, 1.8f);

    private static void Label(Sketch s) => s.Flat(Crust, "1,-2! 6,2! 6,14! -4,14! -4,2!", 0.3f).Seam(Black, 2, "-2,6 4,6; -2,9 2,9; -2,11 4,11");
}
