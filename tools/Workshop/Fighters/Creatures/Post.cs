/*
 * Draws the things met on a delivery round, each method painting on the model it is given and
 * returning it at the end of a chain of calls. The step picks a breath offset from Meadow, which
 * is worked into the coordinates. The dog and the parcel keep their feet still and move only their
 * upper points, while the potion and the paper slip shift the whole drawing through At.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>What a carrier meets on a round: dogs, parcels, and paper that wants something.</summary>
internal static class Post
{
    private static readonly Tone _fur = "leather0 leather1 leather2 leather3 leather4 leather5", _white = "bone1 bone3 bone4 bone5 bone6 bone6", _card = "earth0 earth1 earth2 earth3 earth4 earth5", _string = "blood0 blood1 blood2 blood3 blood4 blood5",
        _gold = "gold0 gold2 gold3 gold4 gold5 gold6", _night = "night0 night0 night1 night2 night3 night4";

    /// <summary>The size of a cart. Postman against dog: nobody remembers who began.</summary>
    public static Model Buttons(Model dog, int step)
    {
        // The wag has two states, 0 on even steps and 4 on odd ones. On an odd step the tail's tip
        // goes from x 3 to 7 and its middle from 2 to 1.2, while the root at 8,26 stays, so the
        // tail bends instead of sliding.
        var (up, wag) = (Meadow.Breath(step), step % 2 * 4);
        // Legs and paws have no up in them, so they stay planted while the back and head rise.
        // Everything on the head, from ear and eye to tongue and collar, subtracts the same up; a
        // new feature there must do so too or it will drift off the face.
        return dog.Locks(_fur, $"8,26 {2 - wag * 0.2f},20 {3 + wag},10 3").Limb(_fur, "14,32 5; 12,44 3.4", "leg3", -0.25f).Limb(_fur, "32,32 4.6; 33,44 3.2", "leg4", -0.25f)
            .Part(_fur, $"5,34 5,{24 - up} 13,{18 - up} 26,{17 - up} 37,{20 - up} 40,30 34,38 18,40 8,40", "body", 1, folds: "10,34 20,37 32,35 3 1.4").Part(_white, "26,30 34,26 40,28 38,36 32,39 26,37", "bib", 1, edge: Edge.Soft).Part(_fur, "4,38 8,31 16,31 19,38 17,44 8,45", "haunch", 1, 0.05f)
            .Limb(_fur, "17,42 3; 22,45 2.4", "paw3").Limb(_fur, "36,34 4.4; 38,44 3.2", "leg1", 0.05f).Ball(_white, 23, 45, 3.6f, 2.2f).Ball(_white, 40, 45, 4, 2.4f).Ball(_white, 34, 45.4f, 3.4f, 2)
            .Part(_fur, $"26,{12 - up} 27,{5 - up} 33,{2 - up} 42,{3 - up} 47,{8 - up} 54,{14 - up} 54,{19 - up} 47,{22 - up} 34,{24 - up} 27,{20 - up}", "head", 1, 0.08f).Part(_white, $"41,{4 - up} 44,{4 - up} 48,{11 - up} 55,{14 - up} 54,{20 - up} 46,{22 - up} 41,{16 - up}", "blaze", 1, 0.05f, Edge.Soft, 0)
            .Part(_fur, $"29,{5 - up} 23,{6 - up} 20,{14 - up} 22,{22 - up} 27,{22 - up} 31,{13 - up}", "ear", 1, -0.1f).Ball(_night, 53.4f, 14 - up, 2.6f, 2.2f).Detail("k=night0 w=bone6", "kkk..\n.kkk.\n..kwk\n..kkk", 37, 6 - up)
            .Stroke(_fur, 0, $"40,{20 - up} 46,{18.6f - up} 53,{19 - up}", bare: true).Locks(_white, $"44,{19 - up} 45,{22 - up} 44,{24 - up} 1.2; 50,{19 - up} 51,{22 - up} 50,{24 - up} 1.2").Part("rose1 rose2 rose3 rose4 rose5 rose6", $"46,{20 - up} 49,{20 - up} 49,{26 - up} 46,{26 - up}", "tongue", 0.9f)
            .Part(_string, $"27,{22 - up} 34,{25 - up} 42,{24 - up} 42,{27 - up} 34,{28.6f - up} 26,{25 - up}", "collar", 0.9f).Ball(_gold, 38, 28.4f - up, 2.4f, 2.4f);
    }

    /// <summary>Afraid of being opened. It has a point.</summary>
    public static Model Fragile(Model parcel, int step)
    {
        float up = Meadow.Breath(step);
        // Lid, side and box share corners: 5,13 and 37,13 belong to lid and box, 37,13 and 40,6 to
        // lid and side. Move them together or the carton splits. Only the upper corners use up, so
        // with an up of 1 the box's top goes from 13 to 12 while its base stays at 36.
        parcel.Limb(_card, "11,34 2; 9,39 1.8", "leg2").Limb(_card, "31,34 2; 33,39 1.8", "leg1").Limb(_card, $"7,22 2; 1,{17 - up} 1.6", "arm2").Limb(_card, $"36,22 2; 42,{16 - up} 1.6", "arm1")
            .Part(_card, $"5,{13 - up}! 12,{6 - up}! 40,{6 - up}! 37,{13 - up}!", "lid", 0.3f, 0.35f).Part(_card, $"37,{13 - up}! 40,{6 - up}! 40,30! 37,36!", "side", 0.3f, -0.4f).Part(_card, $"5,{13 - up}! 37,{13 - up}! 37,36! 5,36!", "box", 0.25f, 0.05f)
            .Part(_string, $"19,{13 - up}! 23,{13 - up}! 23,36! 19,36!", "string", 0.6f, edge: Edge.Soft, casts: 0).Part(_string, $"23,{6 - up}! 27,{6 - up}! 23,{13 - up}! 19,{13 - up}!", "string", 0.6f, 0.1f, Edge.Soft, 0)
            .Locks(_string, $"23,{7 - up} 17,{1 - up} 13,{6 - up} 2.4; 23,{7 - up} 29,{1 - up} 33,{5 - up} 2.4").Ball(_string, 23, 7 - up, 2, 1.8f)
            // eyes in the dark under the lid
            .Part(_night, $"7,{14 - up}! 36,{14 - up}! 34,{19 - up} 21,{20.6f - up} 9,{19 - up}", "gap", 0.3f, casts: 0).Detail("w=bone6 k=night0", "www......www\nwkw......wkw\nwww......www", 15, 15 - up)
            .Part(_white, "7,24! 35,24! 35,33! 7,33!", "label", 0.3f, 0.1f);
        // The lettering is 23 cells wide and five rows high. A small model gets one line instead,
        // at y 28.5, halfway down the label that runs from 24 to 33.
        return parcel.IsSmall ? parcel.Stroke(_string, 3, "11,28.5 31,28.5") : parcel.Detail("r=blood3", "rr.rr...r...rr.r.r...rr\nr..r.r.r.r.r...r.r...r.\nrr.rr..rrr.r.r.r.r...rr\nr..r.r.r.r.r.r.r.r...r.\nr..r.r.r.r..rr.r.rrr.rr", 10, 26);
    }

    public static Model Potion(Model potion, int step)
    {
        float up = Meadow.Breath(step) * 2;
        // The arms' tips subtract twice up inside a frame that At has already moved down by up, so
        // they rise as the bottle sinks. With an up of 2 the first tip ends at 6 - 4 + 2 = 4,
        // while its root goes from 12 to 14.
        return potion.At(0, up).Locks(_white, $"6,12 {1},{6 - up * 2} 0,{10 - up} 2; 16,12 21,{6 - up * 2} 22,{10 - up} 2").Part("water1 water3 water4 water5 water6 water6", "9,5! 13,5! 13,10 18,15 18,20 14,23.6 8,23.6 4,20 4,15 9,10", "glass", 1, 0.1f)
            .Part("rose1 rose2 rose3 rose4 rose5 rose6", "4.6,15 11,16.4 17.4,15 17,20 14,23 8,23 5,20", "drink", 1, 0.1f, Edge.Soft, 0).Part(_card, "8.4,2! 13.6,2! 13,6! 9,6!", "cork", 0.9f).Detail("k=night0 w=bone6", "kk..kk\nkw..kw\n......\n..kk..", 8, 16).Detail("w=bone6", "w\nw", 6, 13);
    }

    /// <summary>Debts: the later, the crosser.</summary>
    public static Model Slip(Model slip, int step, int late)
    {
        // The curl uses the breath of the following step, wrapped so that step 3 reads step 0.
        // Hands and paper edges therefore move out of time with the body.
        var (up, curl) = (Meadow.Breath(step) * 2, Meadow.Breath((step + 1) % 4) * 2);
        // One paper for each degree of lateness, so late must be from 0 to 3. The face below has a
        // default case, but any other value already fails here with an index out of range.
        Tone[] papers = [_white, "gold1 gold3 bone4 gold5 gold6 gold6", "rose2 rose4 rose5 rose6 rose6 rose6", "blood1 blood3 blood4 blood5 blood6 blood6"];
        float size = late == 3 ? 1.08f : 1;
        return slip.At(0, up, 0, size).Limb(_night, "8,20 .8; 7,24 .7", "leg").Limb(_night, "14,20 .8; 15,24 .7", "leg2").Limb(_night, $"4,13 .8; 0,{10 + curl} .7", "arm").Limb(_night, $"18,13 .8; 22,{9 + curl} .7", "arm2")
            .Part(papers[late], $"{4 + curl * 0.4f},1! 10,2 {18 + curl * 0.4f},0! 18.6,10 17.6,21! 14,19.6 11,21.4! 8,19.6 4,21.6! 3.4,10", "slip", 0.4f, 0.1f, folds: "4,7 11,8 18,6.6 1.4 -.8")
            .Stroke(_night, 3, "6,3.6 15,3").Detail("k=night0 r=blood2", late switch { 0 => "kk...kk\nkk...kk\n.......\n..kkk..", 1 => "k.....k\nkk...kk\n.......\n..kkk..\n.k...k.", 2 => "kk...kk\n.kk.kk.\n.kk.kk.\n.......\n.kkkkk.", _ => "k.....k\nkkk.kkk\n.rk.kr.\n.......\nkkkkkkk\nk.k.k.k" }, 7, 6)
            .Stroke(_night, 3, "6,14.5 12,14.5").Stroke(_night, 3, "6,16.5 10,16.5").Ball(_string, 14.6f, 16, 2, 2);
    }
}
