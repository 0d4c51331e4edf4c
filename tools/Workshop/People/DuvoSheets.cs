/*
 * Draws the sheets on which Duvo walks, runs, crawls, swims, wades and becomes a paper bird, and
 * those of the four dressed for dinner. Fill is the entry: it derives variants of a Person, has
 * their blocks drawn, and hands the sheets to the AssetFolder. Swimming and Wading pass finished
 * frames through Sink, while Crawling and Bird draw their own. Canvas.Map recolours in place, as
 * Stripes relies on, so a block that is still needed unchanged has to be used or built anew before
 * it is mapped.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.People;

/// <summary>Duvo in all her states: on foot and in a hurry, on her knees, in the water, and folded into a paper bird.</summary>
internal static class DuvoSheets
{
    private const int WIDTH = Person.WIDTH, HEIGHT = Person.HEIGHT;

    /// <summary>
    /// Swimming takes these off before drawing; Wading leaves them on.
    /// </summary>
    internal static readonly Part[] OnHerBack = [Clothes.Bow, Clothes.BowOver, Clothes.Quiver];

    /// <summary>
    /// The dress is needed for more than looks: Crawling takes the colour of the back from a cloak
    /// or a dress.
    /// </summary>
    private static readonly Person _festive = new()
    {
        Eye = "leaf",
        Wears = [(Bodies.Legs, "bone", "leather"), (Clothes.Dress, "leaf+1", "gold"), (Bodies.Arms, "bone+1"), (Bodies.Head, "skin"),
            (Hair.Tail, "rust", "gold")],
    };

    /// <summary>
    /// The nulls hold places open, so that a block such as Crawling stays seventh; dropping one
    /// would move those after it.
    /// </summary>
    public static void Fill(AssetFolder assets)
    {
        // The with expressions make copies, so Heroes.Duvo itself stays as it is.
        var (duvo, blinking, running) = (Heroes.Duvo, Heroes.Duvo with { EyesShut = true }, Running(Heroes.Duvo));
        assets.Picture("CharSet/Duvo", PeopleRoom.Sheet(duvo.Block(), blinking.Block(), running.Block(), null, null, null, Crawling(duvo)));
        assets.Picture("CharSet/Duvo2", PeopleRoom.Sheet(Swimming(duvo), Swimming(blinking), null, null, Bird()));
        // The glow keeps only the bright parts of a fresh bird: a shade of 4 vanishes, a shade of
        // 5 stays at alpha 140.
        assets.Picture("CharSet/Duvo2-light",
            PeopleRoom.Sheet(null, null, null, null, Bird().Map((_, _, ink) => ink.IsNone || ink.Shade < 5 ? Ink.None : ink.WithAlpha(140))));
        assets.Picture("CharSet/Duvo3", PeopleRoom.Sheet((running with { EyesShut = true }).Block()));
        assets.Picture("CharSet/Duvo3-light", PeopleRoom.Sheet());
        assets.Picture("CharSet/DuvoWading", PeopleRoom.Sheet(
            Wading(duvo, Material.Sky), Wading(duvo, Material.Blood), null, null, Wading(blinking, Material.Sky), Wading(blinking, Material.Blood)));

        // Each paper stage gets a block of its own, because Paper recolours the one it is given.
        // Stage 0 turns all ink to bone one shade lighter, up to 6; stage 1 leaves two shades,
        // split at 2; stage 2 adds writing on every third row, six pixels inked and two left out.
        Canvas?[] folding = [Paper(duvo.Block(), 0), Paper(duvo.Block(), 1), Paper(duvo.Block(), 2), Bird()];
        assets.Picture("CharSet/DuvoTransform", PeopleRoom.Sheet(folding));
        // This must come after the plain sheet, since Map changes the very blocks in folding.
        // Shades above 4 stay at alpha 170, so the writing of stage 2 does not glow.
        assets.Picture("CharSet/DuvoTransform-light",
            PeopleRoom.Sheet([.. folding.Select(block => block?.Map((_, _, ink) => ink.Shade > 4 && !ink.IsNone ? ink.WithAlpha(170) : Ink.None))]));

        var sleepy = _festive with { EyesShut = true };
        assets.Picture("CharSet/Epilogue_Duvo",
            PeopleRoom.Sheet(_festive.Block(), sleepy.Block(), null, null, Swimming(_festive), Swimming(sleepy), Crawling(_festive)));
        assets.Picture("CharSet/Epilogue_Duvo2", PeopleRoom.Sheet(Running(_festive).Block(), Running(sleepy).Block()));
        assets.Picture("CharSet/Epilogue_2",
            PeopleRoom.Sheet(null, null, MiraAtDinner.Block(), AldricAtDinner.Block(), null, null, null, CorinAtDinner.Block()));
    }

    /// <summary>
    /// He has neither cloak nor dress, so Crawling would throw for him.
    /// </summary>
    internal static Person AldricAtDinner => new()
    {
        Wears = [(Bodies.Legs, "night", "leather-1"), (Clothes.Waistcoat, "blood", "bone"), (Bodies.Arms, "bone+1"), (Bodies.Head, "skin"),
            (Hair.Short, "earth-1"), (Hair.Moustache, "earth-1")],
    };

    private static Person MiraAtDinner => new()
    {
        Eye = "violet", Wears = [(Bodies.Legs, "violet-1", "blood-1"), (Clothes.Dress, "violet+1", "gold"), (Bodies.Arms, "violet+1"), (Bodies.Head, "skin"),
            (Hair.Bun, "night+1")],
    };

    /// <summary>
    /// The feather has to come off first, as With only adds the top hat.
    /// </summary>
    private static Person CorinAtDinner => Heroes.Corin.Without(Hats.Feather).With((Hats.TopHat, "night-1", "rust"));

    /// <summary>
    /// Only the part is exchanged: colours, place in the list and shut eyes are kept, and someone
    /// without Bodies.Legs comes back dressed as before.
    /// </summary>
    private static Person Running(Person person) =>
        person with { Wears = [.. person.Wears.Select(worn => worn.Part == Bodies.Legs ? worn with { Part = Bodies.RunningLegs } : worn)] };

    /// <summary>Head and shoulders over a ring of ripples.</summary>
    internal static Canvas Swimming(Person person) => person.Without(OnHerBack).Block((frame, _, step) => Sink(frame, 6, 27, 8, step, Material.Sky));

    /// <summary>
    /// A wader sinks 2 rows to a waterline at 29, a swimmer 6 rows to one at 27.
    /// </summary>
    private static Canvas Wading(Person person, Material water) => person.Block((frame, _, step) => Sink(frame, 2, 29, 7, step, water));

    /// <summary>What is below the line is under water.</summary>
    internal static Canvas Sink(Canvas frame, int down, int line, int wide, int step, Material water)
    {
        // The figure is moved down and cut at the line. For a swimmer the top 21 rows land on rows
        // 6 to 26, and what lay below them is dropped.
        var sunk = new Canvas(frame.Width, frame.Height).Draw(frame.Cut(0, 0, frame.Width, line - down), 0, down);
        // On odd steps the ripple grows by a pixel at both ends: with wide at 8 its length goes
        // from 16 to 18, still centred.
        int left = frame.Width / 2 - wide - step % 2, length = 2 * (wide + step % 2);
        // foam is white, blood is not
        int light = water == Material.Blood ? 3 : 6;
        sunk.Row(left + 3, line - 1, 2, new(water, light - 1)).Row(left + length - 5, line - 1, 2, new(water, light - 1));
        // The three stretches join without a gap; at length 16 they cover 1 to 4, 5 to 10 and 11
        // to 14 from left. The middle is darkest, and for blood it comes down to shade 0.
        sunk.Row(left + 1, line, 4, new(water, light)).Row(left + length - 5, line, 4, new(water, light - 1))
            .Row(left + 5, line, length - 10, new(water, light - 3));
        return sunk.Row(left + 3, line + 1, 5, new(water, light)).Row(left + length - 7, line + 1, 4, new(water, light - 1))
            .Row(left + 8, line + 1, length - 15, new(water, light - 2));
    }

    /// <summary>On hands and knees, for everything that lies under something.</summary>
    internal static Canvas Crawling(Person person)
    {
        // Only the head and Hair.Tail are kept, so a hat or any other hair is missing when someone
        // crawls.
        var head = person with { Wears = [.. person.Wears.Where(worn => worn.Part == Bodies.Head || worn.Part == Hair.Tail)] };
        // The first cloak or dress in the list gives the colour: leaf for Duvo, leaf+1 for her
        // festive self. First throws if neither is worn.
        var cloth = person.Wears.First(worn => worn.Part == Clothes.Cloak || worn.Part == Clothes.Dress).First;
        return person.Block((_, facing, step) =>
        {
            // The side view is drawn facing left only, so for Facing.Right the head is taken from
            // the left as well and the whole frame is flipped at the end.
            var (frame, face) = (new Canvas(WIDTH, HEIGHT), head.Frame(facing == Facing.Right ? Facing.Left : facing, 1));
            // Runs from -1 at step 0 to 1 at step 2; limbs that add it and limbs that subtract it
            // move against each other.
            int reach = step - 1;
            void Limb(int x, int y, string ink, string shade) => frame.Rect(x, y, 3, 2, ink).Row(x, y + 2, 3, shade);
            // Three ovals, each smaller, lighter and further to the upper left, so the light falls
            // from there. The radii must stay above 3 and 2.6, or the innermost has no size.
            void Back(double x, double y, double rx, double ry) =>
                frame.Oval(x, y, rx, ry, cloth[2]).Oval(x - 0.5, y - 0.8, rx - 0.8, ry - 1, cloth[3]).Oval(x - 1.6, y - 1.8, rx - 3, ry - 2.6, cloth[4]);
            if (facing == Facing.Down)
            {
                Back(12, 17, 7.5, 6);
                Limb(3, 27 + reach, "skin5", "skin3");
                Limb(18, 27 - reach, "skin4", "skin3");
                return frame.Outline().Draw(face, 0, 9);
            }
            if (facing == Facing.Up)
            {
                frame.Draw(face, 0, 6);
                var back = frame;
                // Limb and Back draw on whatever frame holds at the time, so from here they paint
                // a new canvas. The body gets its own outline there and is then laid over the
                // head, which is further away.
                frame = new Canvas(WIDTH, HEIGHT);
                Limb(6, 27 + reach, "leather3", "leather1");
                Limb(15, 27 - reach, "leather3", "leather1");
                Back(12, 24, 7.5, 5.5);
                return back.Draw(frame.Outline(), 0, 0);
            }
            // Limbs come before the back, which covers their upper ends.
            Limb(18 + reach, 27, "leather3", "leather1");
            Limb(14 - reach, 27, "leather2", "leather1");
            Limb(8 - reach, 27, "skin5", "skin3");
            Back(15.5, 23, 7, 5);
            frame.Outline().Draw(face, -4, 8);
            return facing == Facing.Right ? frame.Flipped() : frame;
        });
    }

    /// <summary>She turns into paper: first her colours go, then her edges, and what is left is written on.</summary>
    internal static Canvas Paper(Canvas block, int stage) => block.Map((x, y, ink) => ink.IsNone ? ink
        : stage == 0 ? new Ink(Material.Bone, Math.Min(6, ink.Shade + 1))
        : stage == 1 ? ink.Shade < 2 ? "bone4" : "bone6"
        : ink.Shade < 2 ? "bone5" : y % 3 == 1 && (x + y) % 8 < 6 ? "night4" : "bone6");

    /// <summary>Airmail: a letter with wings and a striped edge.</summary>
    internal static Canvas Bird()
    {
        // One column for a step and one row for a facing, by its enum value. Folding.Wings cuts
        // its cells by the same sums, so both must change together.
        var block = new Canvas(Person.STEPS * WIDTH, 4 * HEIGHT);
        foreach (var facing in Enum.GetValues<Facing>())
            for (int step = 0; step < Person.STEPS; step++)
            {
                var frame = facing is Facing.Up or Facing.Down ? Soaring(step, facing == Facing.Up) : Gliding(step);
                block.Draw(facing == Facing.Right ? frame.Flipped() : frame, step * WIDTH, (int)facing * HEIGHT);
            }
        return block;
    }

    private static Canvas Gliding(int step)
    {
        var bird = new Canvas(WIDTH, HEIGHT);
        // The row of the wing tip: high, halfway, then below the body, which lies around row 17.
        int tip = step switch { 0 => 4, 1 => 8, _ => 25 };
        // The far wing goes first and darker, so that the body hides its root.
        bird.Area($"10,17! 17,{tip + 1}! 21,{tip + 3}! 18,17!", "leaf2");
        bird.Area("1,17! 8,14! 17,15! 23,12! 20,18! 12,20!", "bone6").Area("8,17! 20,16! 19,18! 12,20!", "bone5");
        bird.Area($"8,17! 13,{tip}! 18,{tip + 2}! 16,18!", step == 2 ? "leaf3" : "leaf4").Area("4,16! 6,12! 11,11! 9,15!", "rust3");
        Stripes(bird, 13, tip, 18, tip + 2);
        bird[4, 16] = "night1";
        return bird.Outline("night0");
    }

    private static Canvas Soaring(int step, bool away)
    {
        var bird = new Canvas(WIDTH, HEIGHT);
        int tip = step switch { 0 => 9, 1 => 15, _ => 21 };
        // The wings mirror each other about column 12, x 1 against 23 and 3 against 21.
        bird.Area($"12,13! 1,{tip}! 3,{tip + 4}! 12,20!", "leaf4").Area($"12,13! 23,{tip}! 21,{tip + 4}! 12,20!", "leaf3");
        Stripes(bird, 1, tip, 3, tip + 4);
        Stripes(bird, 22, tip, 20, tip + 4);
        // Flying away, the point of the body is at the top, in row 8; coming closer it is at the
        // bottom, in row 25.
        bird.Area(away ? "12,8! 15,20! 12,25! 9,20!" : "12,25! 15,15! 12,9! 9,15!", "bone6")
            .Area(away ? "12,8! 15,20! 12,25!" : "12,25! 15,15! 12,9!", "bone4").Rect(11, away ? 11 : 15, 2, 3, "rust3");
        if (!away)
            bird[10, 19] = bird[13, 19] = "night1";
        return bird.Outline("night0");
    }

    private static void Stripes(Canvas bird, int x, int y, int toX, int toY)
    {
        // The line is drawn on a canvas of its own and serves as a mask: only pixels the bird
        // already has are dyed, so the wing never grows. The dye follows the diagonal: at 13,4 the
        // sum is 17, the remainder 2, and the pixel water3.
        var edge = new Canvas(WIDTH, HEIGHT).Line(x, y, toX, toY, "blood4");
        bird.Map((i, j, ink) => edge[i, j].IsNone || ink.IsNone ? ink : (i + j) % 3 == 0 ? "blood4" : (i + j) % 3 == 1 ? "bone6" : "water3");
    }
}
