/*
 * Draws eight creatures, lists them in a table and holds the builders that some of them share. The
 * moth, mouse, goose and magpie are each drawn whole in a chain of their own. The three boars go
 * through Boar, which draws legs, body and head and calls a delegate in between for what grows on
 * the back; two of them fill it by way of Hedge. Wasp draws the parts common to wasps and is
 * public because Plains uses it too; its callers add eye, arms and the rest to the model before or
 * after the call.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>Ambren's cellar, the orchards and the road.</summary>
internal static class Meadow
{
    /// <summary>
    /// The three boar entries repeat 60, 46, Face and Shadow because Boar draws the same legs, body
    /// and head for each; a change to that shape has to be carried to all three. Size sets the
    /// bigger ones apart, 1.1 for the old boar and 1.05 for the warthog, while their coordinates
    /// stay those of the plain one. Tipsy Wasp likewise shares its head with Cadmia Wasp in Plains,
    /// where Face begins 31, 16 against 31, 17 here, so moving the head in Wasp touches both
    /// tables.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Paper Moth", 44, 44, PaperMoth) { Face = (33, 20, 20), Shadow = 0.45f, Beat = 130 },
        new("Ink Mouse", 44, 36, InkMouse) { Face = (31, 14, 24), Shadow = 0.8f },
        new("Cross Goose", 50, 50, CrossGoose) { Face = (40, 15, 20), Shadow = 0.65f, Beat = 150 },
        new("Tipsy Wasp", 44, 46, TipsyWasp) { Face = (31, 17, 20), Shadow = 0.45f, Beat = 150 },
        new("Button Magpie", 50, 46, ButtonMagpie) { Face = (39, 18, 20), Shadow = 0.45f, Beat = 140 },
        new("Hedge Boar", 60, 46, HedgeBoar) { Face = (48, 28, 24), Shadow = 0.9f },
        new("Old Hedge Boar", 60, 46, OldHedgeBoar) { Face = (48, 28, 24), Shadow = 0.9f, Size = 1.1f, Beat = 260 },
        new("Paper Warthog", 60, 46, PaperWarthog) { Face = (48, 28, 24), Shadow = 0.9f, Size = 1.05f },
    ];

    /// <summary>You are what you eat: its wings were a love letter.</summary>
    private static Model PaperMoth(Model moth, int step) => moth
        .Turn(26, 22, Breath(step) * 14, -Breath(step))
        .Flat(Paper, 2, "24,21 23,3 35,1 33,13", "far wing")
        .Sink(-Breath(step))
        .Lines(Umber, 2, "27,27 29,33 27,36; 31,26 34,31 33,34")
        .Tube(Tan, "26,24 4.6; 19,30 4.6; 13,35 2", "body")
        .Stripes(Umber, "19,24 22,29 24,34 1.4; 14,28 17,32 19,37 1.4", "body")
        .Turn(26, 22, Breath(step) * -20, -Breath(step))
        .Part(Paper, "25,23! 6,18! 3,25! 7,26! 7,31! 16,29", "hind wing", 0.3f, -0.2f)
        .Flat(Paper, 4, "26,22 20,2 3,4 5,9 3,12 7,19", "wing")
        .Lines(Inky, 3, "7,12 11,11 14,12 19,11; 9,15 14,14 20,15; 13,18 21,18", "wing")
        .Sign("r=blood3 s=blood4", "sr.rr rrrrr .rrr. ..r..", 15, 7)
        .Sink(-Breath(step))
        .Shag(Paper, "25,18 30,17 32,23 30,28 25,27 24,22", "ruff", 0.1f, 2.4f)
        .Spikes(Brass, "33,17 33,10 38,7 1.5; 35,18 39,13 43,13 1.5")
        .Ball(Tan, 35, 22, 5.4f, 5)
        .Eye(36, 22, 6);

    /// <summary>It was white before it fell into the well, and it has kept the nib.</summary>
    private static Model InkMouse(Model mouse, int step) => mouse
        .Part(Inky, "5,34 12,32 30,32 38,34 30,36 12,36", "puddle", 0.4f)
        .Tube(Pink, $"10,30 1.5; 3,25 1.3; {3 + Sway(step)},17 1.1; {8 + Sway(step) * 2},12 .8", "tail")
        .Part(Down, "8,31 9,22 16,16 25,16 29,23 28,32 18,34", "body")
        .Mark(Inky, "4,24 10,21 13,26 16,22 20,27 24,24 32,26 30,36 6,36", "body")
        .Part(Inky, "9,29 13,25 19,27 20,32 24,33! 23,35! 11,35", "haunch", 1, 0.1f)
        .Turn(26, 20, Sway(step) * 3, Breath(step))
        .Ball(Down, 31, 6, 4, 4.6f)
        .Part(Down, "21,14 26,9 33,10 37,14 42,17! 36,21 27,22 22,19", "head", 1, 0.1f)
        .Part(Down, "16,7 20,1 26,3 27,9 24,13 18,12", "ear", 1, 0.1f)
        .Spots(Pink, "22,7.6 3.2", "ear")
        .Ball(Pink, 41.6f, 16.6f, 1.7f, 1.5f)
        .Eye(32, 14, 6)
        .Sign("w=bone6", "ww ww", 37, 21)
        .Sink(Breath(step))
        .Tube(Wood, "20,29 1; 34,26 1.3", "holder")
        .Part(Brass, "33,24! 38,23 44,24! 39,28 34,28!", "nib", bands: Form.Metal)
        .Tube(Inky, "23,24 2; 27,27 1.6; 30,27 1.7", "arm", 0.15f);

    /// <summary>All neck and grievance, with somebody's post in her beak.</summary>
    private static Model CrossGoose(Model goose, int step) => goose
        .Tube(Orange, "17,39 1.4; 15,47 1.2", "far leg", -0.25f)
        .Flat(Orange, 2, "14,46 22,49 12,49", "far leg")
        .Tube(Orange, "24,39 1.5; 26,47 1.2", "leg")
        .Flat(Orange, 3, "25,46 34,50 23,50", "leg")
        .Turn(24, 27, Breath(step) * 10)
        .Fan(Down, "20,28 23,27", "12,9 19,8", 3, 2.8f, -0.3f)
        .Still()
        .Part(Down, "2,28! 10,29 19,25 29,26 33,33 29,40 18,42 9,38", "body")
        .Turn(29, 30, Sway(step) * 4)
        .Tube(Down, "28,31 5; 31,24 3.4; 32,17 2.9; 37,13 3", "body", 0.05f)
        .Part(Orange, "41,16! 48,20! 46,21 40,19!", "jaw", lift: -0.2f)
        .Flat(Paper, 4, "42,17 49,16 50,24 43,25", "letter")
        .Spots(Red, "46.4,21 1.4", "letter")
        .Ball(Down, 38, 13, 5.2f, 4.8f)
        .Part(Orange, "41,10! 45,12 50,14! 49,16 41,17!", "beak")
        .Eye(38, 12, 6)
        .Turn(23, 30, Breath(step) * -12)
        .Fan(Down, "18,35 19,28", "3,30 1,21 5,12", 5, 2.9f, 0.05f)
        .Shag(Down, "11,21 19,26 25,31 22,36 15,32", "wing", 0.15f, 2.4f, Edge.Soft);

    /// <summary>It has found the cider, and can't hold a course.</summary>
    private static Model TipsyWasp(Model wasp, int step) => Wasp(wasp.Turn(22, 22, Sway(step) * 7, Breath(step)), step, Brass)
        .Spikes(Soot, "10,35 10,39 14,41 1.4")
        .Eye(32, 16, 6, Weary)
        .Ball(Red, 37.6f, 19, 2, 1.8f)
        .Part(Wood, "29,26! 39,25! 39,35! 30,36!", "mug", lift: 0.1f)
        .Lines(Steel, 4, "29,29 39,28; 30,34 39,33", "mug")
        .Balls(Paper, "31,25.4 2.2; 37.6,24.6 2.2; 34,24 2.4")
        .Tube(Soot, "24,23 1.1; 25,29 1; 30,31 1.2", "arm", 0.2f);

    /// <summary>A wasp up to its eye and its sting.</summary>
    public static Model Wasp(Model wasp, int step, Tone coat) => wasp
        .Fan(Ice, "22,16 21,17", step % 2 == 0 ? "19,1 6,4" : "9,4 2,14", 2, 4, 0.15f, 0.7f)
        .Lines(Soot, 2, "22,24 20,30 22,34; 30,11 31,5 35,3; 33,11 37,7 41,8")
        .Part(coat, "19,21 18,29 14,35 9,37! 5,31 6,23 12,18", "tail", 1, 0.1f)
        .Stripes(Soot, "8,19 13,24 21,25 2; 3,25 10,30 19,30 2; 3,32 8,35 15,35 1.4", "tail")
        .Shag(Umber, "18,18 23,15 28,18 27,24 21,25", "chest", 0.1f, 2)
        .Part(coat, "26,14 31,10 37,13 38,19 35,24 29,22", "head", 1, 0.1f);

    /// <summary>Wears the best of its collection round its neck.</summary>
    private static Model ButtonMagpie(Model magpie, int step) => magpie
        .Turn(30, 22, Breath(step) * -8, -Breath(step) * 2)
        .Fan(Inky, "25,23 28,22", "15,4 21,2 26,4", 3, 2.6f, -0.15f)
        .Sink(-Breath(step) * 2)
        .Fan(Teal, "20,28 20,30", "1,32 2,37 7,41", 3, 2.4f)
        .Lines(Soot, 2, "27,33 26,38 29,40; 31,33 31,37 34,39")
        .Part(Down, "16,29 22,22 32,19 38,23 35,31 27,35", "body")
        .Mark(Soot, "28,16 42,16 40,29 33,28 29,24", "body")
        .Spikes(Grey, "42,17 46,17 50,19 2")
        .Ball(Inky, 38, 17, 5.6f, 5.2f)
        .Eye(39, 16, 6, iris: "gold4")
        .Lines(Paper, 4, "33,22 36,27 40,24")
        .Ball(Brass, 38, 29, 3.8f, 3.8f)
        .Sign("k=gold1", "k.k ... k.k", 38, 29)
        .Balls(Red, "32.6,26 2")
        .Turn(28, 25, Breath(step) * -28, -Breath(step) * 2)
        .Fan(Down, "22,27 23,19", "7,23 6,13 13,5", 5, 2.6f)
        .Fan(Blue, "26,27 25,19", "14,25 13,17 17,10", 4, 2.8f)
        .Part(Inky, "20,14 26,18 30,25 26,28 22,23", "wing", edge: Edge.Soft);

    /// <summary>Clipped once a year, by whoever dares.</summary>
    private static Model HedgeBoar(Model boar, int step) => Boar(boar, step, Umber, back => Hedge(back, Green)
        .Sign("w=rose6 r=rose4 y=gold5", ".w. wyr .r.", 15, 13)
        .Sign("w=rose6 r=rose4 y=gold5", ".w. wyr .r.", 26, 7)
        .Sign("w=rose6 r=rose4 y=gold5", ".w. wyr .r.", 33, 14));

    /// <summary>Gone to autumn, and bearing apples.</summary>
    private static Model OldHedgeBoar(Model boar, int step) =>
        Boar(boar, step, Grey, back => Hedge(back, "rust0 rust1 gold2 gold3 gold4 gold5").Balls(Red, "14,15 2.4; 25,8 2.4; 32,16 2.4"));

    /// <summary>Its bristles are the pages of what it has eaten.</summary>
    private static Model PaperWarthog(Model boar, int step) => Boar(boar, step, Tan, back => back
        .Lines(Inky, 3, "11,25 20,24; 23,24 31,23; 12,28 16,28; 19,27 30,27; 21,30 28,30", "body")
        .Flat(Paper, 2, "11,22 2,14 8,9 16,19", "page 1")
        .Flat(Paper, 3, "16,19 9,7 17,3 22,16", "page 2")
        .Flat(Paper, 4, "22,17 19,2 28,1 29,15", "page 3")
        .Flat(Paper, 3, "29,15 30,2 38,4 37,17", "page 4")
        .Lines(Inky, 3, "22,5 26,4; 22,8 26,7; 23,11 26,10", "page 3")
        .Lines(Inky, 3, "13,8 16,6; 14,11 17,9", "page 2")
        .Spikes(Red, "37,16 33,20 34,27 1.5"));

    /// <summary>
    /// Covers the back with two fans in the given leaf colours, so the green and the autumn boar
    /// differ by one argument. Each fan runs from a line of roots to a line of tips, and greater
    /// second numbers are lower down: the first goes from 10,22 up to 1,15 and stands above the
    /// back, the second from 11,16 down to 5,25 and hangs over the flank. The callers add roses or
    /// apples to the result, after the leaves they sit on; their places, such as 15,13 and 14,15,
    /// follow these outlines and must be moved with them.
    /// </summary>
    private static Model Hedge(Model boar, Tone leaves) => boar
        .Fan(leaves, "10,22 20,15 36,16", "1,15 10,5 24,0 37,4", 8, 3.4f, -0.2f, 0.4f)
        .Fan(leaves, "11,16 20,9 30,7 39,12", "5,25 15,21 26,19 34,22", 8, 3.3f, 0.2f, 0.4f);

    /// <summary>High in the shoulder and low in the rump, pawing the ground.</summary>
    private static Model Boar(Model boar, int step, Tone hide, Func<Model, Model> back)
    {
        // Both values shift the near fore leg and its hoof together. On step 1 the foot is lifted
        // by 3, on any other step by 0, while paw carries it forwards or back with Sway. If Sway
        // gives 1 on step 1, paw is 2, so the knee goes from 33,37 to 35,34 and the ankle from
        // 33,43 to 35,40; the shoulder at 32,29 stays, so the leg bends from there. The tail uses
        // paw / 2, which is simply Sway(step), and so swings half as far as the foot.
        float paw = Sway(step) * 2, lifted = step == 1 ? 3 : 0;
        // The result of this chain is not kept, and the next statement goes on from boar itself,
        // so the code relies on these calls adding to that same model. Sink comes just before the
        // body and Still just after it: the trunk moves with the breath while the near legs keep
        // their own places on the ground. The last hoof is written in its resting place, with its
        // top at 43 where the leg ends, and At gives it the same paw and lift as the leg. Without
        // At the leg would leave its hoof behind.
        boar.Tube(hide, "19,31 4; 18,38 2.4; 20,43 1.7", "far hind", -0.3f)
            .Tube(hide, "38,31 4; 41,38 2.4; 42,43 1.7", "far fore", -0.3f)
            .Lines(hide, 3, $"7,24 3,{22 + paw / 2} 1,26 3,28")
            .Sink(Breath(step))
            .Shag(hide, "6,26 10,18 22,13 34,12 42,19 42,31 33,35 20,34 10,34", "body", 0, 2.4f)
            .Grain(FUR, "body")
            .Still()
            .Tube(hide, "13,29 5.4; 10,37 2.8; 10,43 1.9", "hind", 0.05f)
            .Flat(Grey, 2, "8,43 12,43 14,46 7,46", "hoof")
            .Tube(hide, $"32,29 5; {33 + paw},{37 - lifted} 2.8; {33 + paw},{43 - lifted} 1.9", "fore", 0.05f)
            .At(paw, -lifted)
            .Flat(Grey, 2, "31,43 35,43 37,46 30,46", "hoof");
        // Sink is set again because Still and At came after the first one; the covering and the
        // head then move with the same breath as the body. The delegate is called on each drawing,
        // so it must not be null, and it must return a model, because the head is added to what it
        // returns. By now the part named "body" exists, which PaperWarthog's first lines need. The
        // head follows the covering, with one ear before it at -0.2 and the other after it at
        // 0.15, and the tusk and eye come last.
        return back(boar.Sink(Breath(step)))
            .Spikes(hide, "46,21 48,16 47,11 2.2", -0.2f)
            .Part(hide, "37,23 42,18 48,20 53,26 58,29 58,35 50,37 42,38 37,32", "head", 1, 0.12f)
            .Part(Pink, "56,28 59,29 60,33 58,36 56,33", "snout")
            .Spikes(hide, "42,22 39,16 34,15 2.8", 0.15f)
            .Spikes(Paper, "48,35 55,35 54,24 2", 0.2f)
            .Eye(46, 26, 6, iris: "gold4");
    }
}
