/*
 * Draws the creatures of one region as long chains of calls on a Model, where a chain adds shapes
 * in order and hands the model on. The table All ties a drawing method to a name, a size and its
 * settings, and Beasts joins that table with those of the other regions. A waking pose also takes
 * a step, which Sway and Breath turn into small shifts; the sleeping pose takes none and stands
 * still. The trunk is built by Trunk and Lid in both of its poses, and the four small lost things
 * finish in Ticket. A mark, grain or stripe that names a shape has to come after the call that
 * adds that shape.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>Velharth's drowned archive, and what was never called for.</summary>
internal static class Archive
{
    /// <summary>
    /// The two numbers after a name match the extent of its drawing: Lost Property is 96 by 108,
    /// and its boot and slipper end at y 108. The first two numbers of Face lie close to the eyes,
    /// here (55, 56) for a pair centred on (54, 60), so a face that is moved in a drawing needs its
    /// row changed too. Rows without Beat or Asleep keep whatever Creature starts with. Beasts.All
    /// copies these entries into its own array once, so an entry replaced here later would not show
    /// up there.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Stack Alligator", 68, 46, StackAlligator) { Face = (52, 26, 28), Shadow = 0.95f, Beat = 260 },
        new("Lost Property", 96, 108, LostProperty) { Face = (55, 56, 54), Shadow = 0.9f, Beat = 220, Asleep = PropertyAsleep },
        new("Lost Potion", 36, 40, LostPotion) { Face = (18, 22, 24), Shadow = 0.4f },
        new("Lost Shield", 36, 42, LostShield) { Face = (17, 18, 26), Shadow = 0.5f },
        new("Lost Sword", 32, 48, LostSword) { Face = (15, 13, 22), Shadow = 0.4f },
        new("Lost Staff", 32, 50, LostStaff) { Face = (15, 12, 22), Shadow = 0.4f },
    ];

    /// <summary>Lay so still between the shelves that things were filed on it.</summary>
    private static Model StackAlligator(Model gator, int step) => gator
        .Tube(Moss, "23,37 2.8; 26,44 2", "far hind", -0.3f)
        .Tube(Moss, "42,37 2.8; 47,44 2", "far fore", -0.3f)
        .Fan(Green, "4,28 8,32 16,29", "8,23 10,26 15,23", 3, 2, 0, 0.1f)
        .Tube(Moss, $"44,31 6; 32,33 7.6; 18,34 6.4; 7,35 3.8; 2,29 2.2; {3 + Sway(step)},21 .9", "body")
        .Mark(Paper, "10,39 30,37 50,34 48,44 14,44", "body")
        .Grain(SCALES, "body", 4)
        .Flat(Red, 3, "16,23 39,22 39,27 16,28", "book 1")
        .Lines(Paper, 4, "21,25 38,24; 21,26 38,25", "book 1")
        .At(Sway(step) * 0.6f, 0)
        .Flat(Blue, 3, "19,17 37,17 37,22 19,22", "book 2")
        .Lines(Brass, 4, "22,18 22,21; 34,18 34,21; 26,19.6 30,19.6", "book 2")
        .At(Sway(step) * 1.2f, 0)
        .Flat(Purple, 3, "17,11 35,12 35,17 17,16", "book 3")
        .Lines(Paper, 4, "18,13 31,14; 18,14 31,15", "book 3")
        .At(Sway(step) * 2, 0)
        .Flat(Brass, 3, "22,7 34,6 35,11 22,11", "book 4")
        .Still()
        .Tube(Moss, "18,35 4; 15,41 2.6; 16,44 2; 21,44.6 1.4", "hind", 0.1f)
        .Tube(Moss, "37,35 3.6; 35,41 2.4; 37,44 2; 42,44.6 1.4", "fore", 0.1f)
        .Flat(Maw, 2, "46,30 65,26 64,35 46,35", "mouth")
        .Fan(Paper, "52,35 65,35", "52,32 65,31", 4, 1.1f, 0.4f, 0.1f)
        .Part(Moss, "43,32 52,34 67,34! 65,38 48,39", "jaw")
        .Turn(45, 31, Breath(step) * -7)
        .Fan(Paper, "53,29 66,27", "54,33 66,31", 4, 1.1f, 0.4f, 0.1f)
        .Part(Moss, "41,28 44,20 50,19 54,23 62,23 66,21 68,24 67,28! 54,30 44,33", "head", 1, 0.15f)
        .Eye(48, 24, 6, Weary, "gold4");

    /// <summary>A trunk under everything that was ever left in a coach. It holds out its ticket to everybody.</summary>
    private static Model LostProperty(Model heap, int step) => heap
        .Tube(Wood, "30,92 2; 27,99 2", "far leg")
        .Part(Brass, "22,97! 31,97! 31,102 38,104 38,108! 21,108!", "rubber boot")
        .Tube(Wood, "62,92 2; 65,100 2", "leg")
        .Part(Wine, "60,101 68,100 77,104 77,108! 60,108!", "slipper")
        .Balls(Down, "73,102 2.6")
        .Sink(Breath(step))
        .Tube(Teal, $"76,74 2.8; 88,72 2.6; 90,{60 + Sway(step)} 2.6", "scarf")
        .Stripes(Paper, "82,68 83,74 84,80 1.6; 85,66 90,67 96,68 1.6", "scarf")
        .Flat(Paper, 4, $"83,{42 + Sway(step)} 95,{41 + Sway(step)} 96,{54 + Sway(step)} 84,{55 + Sway(step)}", "ticket")
        .Sign("r=blood3", ".rr. r..r ..r. .r.. .... .r..", 89.6f, 47.6f + Sway(step))
        .Ball(Red, 90, 57 + Sway(step), 3.6f, 3.8f)
        .Flat(Maw, 1, "14,50 79,46 78,74 16,72", "inside")
        .Pair(54, 60, 17, 9, Weary, "gold4")
        .Fan(Steel, "30,73 52,74 76,72", "29,65 52,68 77,63", 8, 2, 0.3f, 0.2f)
        .Trunk(step)
        .Turn(14, 54, Breath(step) * -2.5f, Breath(step))
        .Lid()
        .Sink(Breath(step))
        .Tube(Blue, "18,74 3; 7,78 2.8; 6,88 2.8", "sleeve", 0.1f)
        .Fan(Paper, "5,90 8,90", "1,97 7,100 12,95", 4, 1.6f);

    /// <summary>Shut, with its boots off and a ticket on one of them.</summary>
    private static Model PropertyAsleep(Model heap) => heap
        .Sink(11)
        .Trunk(0)
        .Turn(14, 54, 2, 29)
        .Lid()
        .Still()
        .Part(Brass, "2,93! 11,93! 11,102 18,104 18,108! 1,108!", "rubber boot")
        .Part(Wine, "74,101 82,100 91,104 91,108! 74,108!", "slipper")
        .Flat(Paper, 4, "85,89 95,91 93,102 84,100", "ticket");

    /// <summary>
    /// Adds the lower half of the chest for both poses and sets no position of its own: it lands
    /// wherever the caller's Sink has put it, by Breath when awake and by 11 when asleep. Callers
    /// turn the model for the lid after this, so the lid can open while the trunk stays level.
    /// Three points of the sock move with the step: at a Sway of 1 its x values 60, 66 and 63
    /// become 61, 67 and 64, while the top edge stays hooked at y 71. Asleep, step 0 holds it
    /// still.
    /// </summary>
    private static Model Trunk(this Model heap, int step) => heap
        .Flat(Hide, 1, "13,66 27,72 27,96 15,88", "side")
        .Part(Hide, "27,72! 80,71! 78,94! 27,96!", "trunk", 0.35f)
        .Mark(Brass, "33,68! 37,68! 37,98! 33,98!", "trunk")
        .Mark(Brass, "69,68! 73,68! 72,98! 68,98!", "trunk")
        .Spots(Ice, "62,87 4", "trunk")
        .Flat(Paper, 4, "39,84 49,82 50,90 40,92", "sticker")
        .Lines(Red, 3, "41,86 47,85; 42,89 48,88", "sticker")
        .Part(Red, $"49,71! 59,71! {60 + Sway(step)},78 {66 + Sway(step)},80 {63 + Sway(step)},84 52,82", "sock")
        .Stripes(Paper, "46,74 54,74 66,74 1.4; 46,78 54,78 66,78 1.2", "sock");

    /// <summary>With all that is piled on it.</summary>
    private static Model Lid(this Model heap) => heap
        .Lines(Wood, 3, "24,38 16,12")
        .Part(Purple, "1,24! 3,13 13,7 25,8 32,14! 24,15! 17,18! 9,19!", "umbrella", folds: "13,7 9,19 1.4 -2; 14,7 24,15 1.4 -2")
        .Tube(Brass, "66,36 1.4; 74,24 1.6; 78,19 2.6", "trumpet", bands: Form.Metal)
        .Ball(Brass, 80, 17, 2.6f, 6, -0.7f, Form.Metal)
        .Part(Teal, "28,25! 65,22! 67,38! 28,40!", "suitcase", 0.4f)
        .Mark(Tan, "35,20! 38,20! 38,42! 35,42!", "suitcase")
        .Mark(Tan, "56,20! 59,20! 60,42! 57,42!", "suitcase")
        .Part(Pink, "34,14! 54,13! 55,23! 35,24!", "hatbox", 0.7f)
        .Stripes(Down, "39,11 39,18 39,30 1.4; 45,11 45,18 45,30 1.4; 51,11 51,18 51,30 1.4", "hatbox")
        .Part(Inky, "38,1! 50,0! 49,11! 54,11! 53,14! 35,14! 35,12! 39,11!", "top hat", 0.8f, 0.15f)
        .Mark(Red, "36,8! 52,7.6! 52,10.6! 36,11!", "top hat")
        .Balls(Tan, "60,14 1.9; 67,14 1.9; 63,23 4; 63.6,17.6 4")
        .Sign("k=night0", "k..k .... .kk.", 64, 18)
        .Fan(Steel, "31,52 54,51 77,48", "31,58 54,54 78,56", 7, 1.8f, 0.3f, 0.2f)
        .Part(Hide, "12,53! 14,43 24,38 68,34 78,38 81,49! 28,54!", "lid", 0.7f, 0.1f)
        .Mark(Brass, "32,34! 36,34! 37,56! 33,56!", "lid")
        .Mark(Brass, "67,32! 71,32! 74,54! 70,54!", "lid")
        .Part(Brass, "50,44! 58,43! 58,51 54,53 50,51", "lock", bands: Form.Metal);

    /// <summary>Everything here has a number on a string.</summary>
    private static Model Ticket(Model thing, int step, float x, float y) => thing
        .At(x, y - Breath(step) * 2, Sway(step) * 10 - 20)
        .Lines(Paper, 4, "0,0 2,6")
        .Flat(Brass, 4, "2,5 5,8 5,14 -1,14 -1,8", "ticket")
        .Lines(Red, 2, "1,10 3,10; 1,12 3,12", "ticket");

    /// <summary>
    /// The bottle itself comes from Post.Potion, in the Green tone, so a change there shows here
    /// too. Ticket then hangs the tag at (25, 25): with Sway and Breath both at 0 it is tilted by
    /// -20, and with both at 1 it sits at (25, 23), tilted by -10.
    /// </summary>
    private static Model LostPotion(Model potion, int step) => Ticket(Post.Potion(potion, step, Green), step, 25, 25);

    /// <summary>
    /// The whole shield is built first, as the argument, and Ticket adds the tag to the result. The
    /// rim goes in before the smaller field, so that it shows as a border around it. Pair puts the
    /// eyes 4.5 to either side of 17.6, at x 13.1 and 22.1. Being Weary, both look the same way,
    /// since Eye mirrors the far eye for Cross alone.
    /// </summary>
    private static Model LostShield(Model shield, int step) => Ticket(shield
        .Turn(17, 20, Sway(step) * 3, Breath(step) * -2)
        .Part(Brass, "2,6! 17,3! 31,6! 30,22 25,31 17,38! 8,31 3,22", "rim", bands: Form.Metal)
        .Part(Blue, "5,8! 17,6! 28,8! 27,22 23,29 17,34! 10,29 6,22", "field", 0.7f, 0.1f)
        .Mark(Down, "4,29! 17,21! 30,29! 30,34! 17,26! 4,34!", "field")
        .Pair(17.6f, 15, 9, 6, Weary), step, 27, 20);

    /// <summary>
    /// The blade is laid twice: the full outline in shade 4, then its right half from x 15 in shade
    /// 3 with no edge, which gives a ridge down the middle without a line. The nick at (19,28),
    /// (17,30), (19,32) stands in both outlines, so a change to one has to be made in the other.
    /// The guard comes before the eye that sits on it.
    /// </summary>
    private static Model LostSword(Model sword, int step) => Ticket(sword
        .Turn(15, 20, Sway(step) * 4, Breath(step) * -2)
        .Flat(Steel, 4, "11,16 19,16 19,28 17,30 19,32 19,39 15,46 11,39", "blade")
        .Flat(Steel, 3, "15,16 19,16 19,28 17,30 19,32 19,39 15,46", "blade", Edge.None)
        .Tube(Red, "15,5 1.8; 15,11 1.8", "grip")
        .Balls(Brass, "15,4.4 2.4")
        .Part(Brass, "2,9! 9,12 15,9 21,12 28,9! 25,16 15,20 5,16", "guard", bands: Form.Metal)
        .Eye(15, 14.6f, 6), step, 23, 16);

    /// <summary>
    /// The ball takes its six shades straight from text, which converts to a Tone just as the
    /// fields of Coats do. The eye sits one to the right of the ball's centre and has to follow it
    /// in the chain. Eye passes on the turned point but not the angle, so the eye travels with the
    /// swaying staff while its rows of pixels are laid out from that point alone.
    /// </summary>
    private static Model LostStaff(Model staff, int step) => Ticket(staff
        .Turn(15, 24, Sway(step) * 4, Breath(step) * -2)
        .Tube(Wood, "14,48 1.2; 16,34 1.6; 14,24 2; 6,17 2.2; 6,8 2; 14,4 1.8; 22,6 1", "staff", 0.1f)
        .Spikes(Green, "7,7 3,6 1,3 1.8")
        .Ball("violet1 violet3 violet4 violet5 violet6 violet6", 16, 13, 6.6f, 6.6f)
        .Eye(17, 13, 6, Wide, "violet2"), step, 16, 26);
}
