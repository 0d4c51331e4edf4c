/*
 * Draws the scenes at the gate, on the doorstep and at the kitchen table, and the letter that
 * grows by a line at a time. All draws the sitters with their faces and props and passes them to
 * AtTheGate, OnTheStep or AtTable, which paint the place and decide who stands behind what. The
 * two outdoor scenes end in InTheRain, which has to know where the faces are. Ilse's waking is the
 * same seated figure with more and more of her stone turned back to colour. The pairs go to
 * CloseUpRoom, which frames and files them.
 */
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.CloseUps.CloseUpRoom;
using static Quillmere.Workshop.CloseUps.Sitter;
using static Quillmere.Workshop.CloseUps.Sitters;
using static Quillmere.Workshop.Fighters.Wardrobe;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.CloseUps;

/// <summary>The kitchen door, the last letter, and the table laid for two.</summary>
internal static class LastLaneViews
{
    /// <summary>
    /// The number of pictures from Stone 0 to Stone 3, before Awake. InStone lets the colour reach
    /// 30 pixels further at each stage, so 0, 30, 60 and 90: the first is all stone. A higher
    /// number adds pictures and goes on in the same steps.
    /// </summary>
    public const int STAGES_OF_WAKING = 4;

    /// <summary>
    /// The number of rows decides how many pictures of the note there are and when it is signed.
    /// Rows are 24 apart from 22 downwards, so a fourth would come at 94, on a level with the
    /// signature at 98.
    /// </summary>
    private static readonly (string English, string Japanese)[] NOTE =
    [
        ("Forget the bread, I've baked.", "パンは忘れて。焼いたから。"),
        ("Come home when the bag's empty.", "かばんが空になったら、帰ってきて。"),
        ("I was never that angry.", "そんなに、怒ってなかった。"),
    ];

    /// <summary>
    /// Flipped turns Nash away from Duvo in the first picture, and the second turns Nash back. The
    /// notes count from 1, as there is none without a line, while the stages of stone count from 0.
    /// </summary>
    public static IEnumerable<(string, Canvas)> All =>
    [
        ("Window", AtTheGate(Sitters.Duvo.Draw(Sad), Leaning(Sad).Flipped())),
        ("Gate", AtTheGate(Sitters.Duvo.Draw(Sad, "-3,74 -20,70", holds: s => s.Envelope(-36, 64, -8)), Leaning(Sad))),
        ("Offered", OnTheStep(Sitters.Duvo.Draw(Calm, "-3,74 -20,70", holds: s => s.Envelope(-36, 64, -8)), Sitters.Nash.Draw(Sad))),
        ("Hand", OnTheStep(Sitters.Duvo.Draw(Smiling, "-3,76 -17,80", "44,78 28,82", s => s.Envelope(14, 78, 10)),
            Sitters.Nash.Draw(EyesShut, "-4,74 -18,77", "22,84 -10,86"))),
        ("Read", OnTheStep(Sitters.Duvo.Draw(Sad, "-4,76 -12,72", "36,84 14,78", s => s.Sheet(-6, 62, -10)), Sitters.Nash.Draw(Crying))),
        ("Empty", OnTheStep(Sitters.Duvo.Draw(Smiling, "-7,46 -21,42", holds: EmptyBag),
            Sitters.Nash.Draw(Surprised, nearArm: "46,80 32,70", holds: s => s.Sheet(20, 68, 14, 0.8f)))),
        .. Enumerable.Range(1, NOTE.Length).SelectMany(lines => Editions.Drawn($"Note {lines}", language => Note(lines, language))),
        .. Enumerable.Range(0, STAGES_OF_WAKING).Select(stage => ($"Stone {stage}", AtTable(InStone(stage), Sad))),
        ("Awake", AtTable(Seated(Smiling), Crying)),
        ("Old", AtTable(Seated(Surprised), Smiling)),
        ("Complaint", AtTable(Seated(Doubtful), Sad)),
        ("Supper", AtTable(Seated(Glad), Glad)),
    ];

    private static Canvas Leaning(Maps.Face face) => NashGrey.Draw(face, "-2,76 6,84", "49,76 41,84");

    /// <summary>He is inside it already. It is the rest of the path that he can't do.</summary>
    private static Canvas AtTheGate(Canvas duvo, Canvas nash)
    {
        // The dark edge hangs down unevenly from y 20. In the grass y / 3 gives three pixels in a
        // column the same hash, so the light specks come out as short upright blades.
        var view = new Canvas(WIDE, HIGH).Map((x, y, _) => y < 20 + Noise.At(x / 12.0, 0, 2) * 34 ? "night1"
            : y < 84 ? "teal0" : Noise.Hash(x, y / 3) < 0.1 ? "teal2" : "teal1");
        // The cottage is borrowed from the map with its sky colour swapped for gold. Its height is
        // taken off 100 below, so that it stands on that line however tall it is.
        var house = Maps.KitchenDoor.Cottage.Picture.Map(Palette.Swap("sky>gold+1"));
        // The lantern's light leaves out gold, which is bright already. Nash is set down at the
        // end of this chain, before the gate is built, and so stands behind it.
        view.Draw(house, 196, 100 - house.Height)
            .Map(196, 40, 92, 64, (x, y, ink) =>
                double.Hypot(x - 246, y - 71) + (x + y) % 2 * 4 < 24 && ink.Material != Material.Gold ? Light.Lantern[1][ink] : ink)
            .Map(0, 108, WIDE, HIGH - 108, (x, y, _) => y < 112 ? "night3" : Masonry(x, y).As(Material.Night).Step(-2))
            .Rect(124, 108, 84, 30, "teal0")
            .With(nash, 166, 18);
        // Six slats, 8 wide and 13 apart, which leaves gaps of 5 to see through.
        for (int slat = 130; slat < 204; slat += 13)
            view.With(s => s.Flat(Green, $"{slat},111! {slat + 4},106! {slat + 8},111! {slat + 8},140! {slat},140!", -0.1f));
        // The rail crosses the slats, and the posts come last to cover both ends of the rail.
        view.With(s => s.Flat(Green, "126,120! 206,120! 206,126! 126,126!", 0.2f)
            .Flat(Grey, "112,98! 126,98! 126,140! 112,140!").Ball(Grey, 119, 92, 7, 7)
            .Flat(Grey, "206,98! 220,98! 220,140! 206,140!").Ball(Grey, 213, 92, 7, 7));
        // Each loaf is drawn on an empty canvas first, so that the darker step touches the bread
        // and not the road under it.
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(262, 116), (246, 126), (280, 126), (232, 137), (262, 137), (292, 137)])
            view.Draw(new Canvas(WIDE, HIGH).With(s => s.Bread(x, y, 0.7f)).Map((_, _, ink) => ink.Step(-1)), 0, 0);
        return InTheRain(view.With(duvo, 58, 30, looksRight: true), 58, 166);
    }

    /// <summary>
    /// 92 and 196 are given twice, once to place the sitters and once to keep the rain off their
    /// faces. Change them in both places.
    /// </summary>
    private static Canvas OnTheStep(Canvas duvo, Canvas nash) => InTheRain(Doorway().With(duvo, 92, 22, looksRight: true).With(nash, 196, 18), 92, 196);

    /// <param name="faces">No streak runs across them.</param>
    private static Canvas InTheRain(Canvas view, params int[] faces)
    {
        var dice = new Dice(4);
        for (int drop = 0; drop < 90; drop++)
        {
            var (x, y) = (dice.Roll(0, WIDE), dice.Roll(4, HIGH));
            // Below y 70 a drop may start anywhere; above that it must start more than 26 to the
            // side of the faces. With faces at 92 and 196, a drop at x 110 and y 40 is left out
            // and one at x 130 is drawn. Without any faces the test lets the rain through
            // everywhere. A streak over gold turns bright, like water before a lamp.
            if (y > 70 || faces.All(face => Math.Abs(x - face) > 26))
                view.Line(x, y, x - 2, y + dice.Roll(5, 9), view[x, y].Material == Material.Gold ? "gold6" : "night3");
        }
        return view;
    }

    private static Canvas Doorway()
    {
        // The middle of the door, from which boards, arch and jambs are measured. The handle and
        // hinges have fixed places and would stay behind if it moved.
        const int DOOR = 144;
        var wall = new Canvas(WIDE, HIGH).Map((x, y, _) => Masonry(x, y));
        // Below y 44 the second part is 0, so the distance is merely sideways and the jambs are
        // straight; above, it is a true distance and bends them into a round arch. At y 100, x 174
        // is 30.5 away and still door, and x 175 is outline. In the arch the angle times 36 is
        // roughly a length in pixels, which keeps the joints evenly spaced.
        wall.Map((x, y, old) => double.Hypot(x + 0.5 - DOOR, Math.Min(0, y - 44)) switch
        {
            < 31 => (x - DOOR + 60) % 12 == 0 ? "leaf1" : Noise.At(x / 1.5, y / 16.0, 2) > 0.7 ? "leaf2" : "leaf3",
            < 33 => "stone1",
            < 41 => (y > 44 ? y % 15 == 0 : (int)(Math.Atan2(44 - y, x - DOOR) * 36) % 13 == 0) ? "stone2" : "stone5",
            < 42 => "stone1",
            _ => old,
        });
        // Darkening the stone and lighting the wall come before the glowing panes are painted, or
        // they would change the panes as well.
        wall.Rect(113, 50, 34, 4, "stone1").Rect(113, 116, 34, 4, "stone1").Oval(166, 100, 3.4, 3.4, "gold2").Oval(165.4, 99.4, 2.2, 2.2, "gold5")
            .Rect(6, 24, 56, 58, "earth2").Rect(2, 82, 64, 5, "stone5").Row(2, 87, 64, "stone1")
            .Leaves("leaf0 leaf1 leaf2 leaf3 leaf4", "rose5", (268, 120, 30), (276, 72, 22), (262, 30, 20), (232, 10, 16), (22, 132, 26))
            .Map((_, _, ink) => ink.Material == Material.Stone ? ink.Step(-1) : ink).LitFrom(34, 56, 132);
        // The lamp that she lit early
        wall.Map(10, 28, 48, 52, (x, y, _) => (double.Hypot(x - 34, y - 64) + (x + y) % 2 * 3) switch { < 15 => "gold6", < 30 => "gold5", _ => "gold4" })
            .Area("10,28! 26,28! 19,50 13,62 15,80! 10,80!", "rust3").Area("58,28! 42,28! 49,50 55,62 53,80! 58,80!", "rust3")
            .Oval(34, 66, 3, 6, "bone6").Rect(30, 73, 8, 7, "gold3").Rect(10, 50, 48, 2, "earth1").Rect(33, 28, 2, 24, "earth1");
        // The scallops hang 4 to 8 deep and repeat every 14 pixels. Under them the wall is one
        // step darker down to row 11. It comes last because it hangs in front of everything here.
        return wall.Map(0, 0, WIDE, 12, (x, y, old) => y < 4 + Math.Abs(Math.Sin(x * Math.PI / 14)) * 4 ? y < 3 ? "night1" : "night2" : old.Step(-1));
    }

    /// <summary>
    /// The answer depends on x and y alone, so the wall and the garden path can both use it, and
    /// the path then changes the material and the shade.
    /// </summary>
    private static Ink Masonry(int x, int y)
    {
        // Each course is 13 high and pushed sideways by its own hash, so that the joints don't
        // stand above one another. Dividing by 26 gives a whole stone one shade, 3 or 4; its top
        // row is one lighter and its bottom row one darker. At y 14 the row is 1, so a stone of
        // shade 4 shows 5.
        int course = y / 13, along = x + (int)(Noise.Hash(course, 1) * 26);
        return y % 13 == 0 || along % 26 == 0 ? "stone2"
            : new Ink(Material.Stone, (Noise.Hash(along / 26, course) < 0.3 ? 3 : 4) + (y % 13 == 1 ? 1 : y % 13 == 12 ? -1 : 0));
    }

    /// <summary>Upside down, and nothing falls out.</summary>
    private static void EmptyBag(Sketch s) => s.Curl(Leather, "-47,52 1.3; -52,84 1.3; -34,104 1.3; -15,84 1.3; -15,52 1.3", -0.2f)
        .Part(Leather, "-45,70! -17,70! -16,88 -22,93 -40,93 -46,88", lift: -0.2f).Ball(Gold, -31, 88, 2.6f, 2.6f)
        .Part(Leather, "-44,42 -18,42 -13,48 -13,70! -49,70! -49,48", "-42,46 -42,68 2 -2; -20,46 -20,68 2 -2", 0.15f)
        .Ball("night0 night0 earth0 earth0 earth1 earth1", -31, 70, 18, 4.6f);

    /// <summary>On the kitchen table, with the loaf beside it and flour on everything.</summary>
    private static Canvas Note(int lines, Language language)
    {
        var hand = new Handwriting(0.62, 1.5);
        // Adding the two stripes makes the check: white where neither runs, pale where one does,
        // and darker where they cross. The sheet is three shapes, each over the last: shadow, edge
        // and paper.
        var table = new Canvas(WIDE, HIGH).Map((x, y, _) => (x / 12 % 2 + y / 12 % 2) switch { 0 => "bone6", 1 => "water5", _ => "water4" })
            .Area("24,16! 268,12! 272,126! 27,130!", "water3").Area("20,12! 264,8! 268,122! 23,126!", "bone3").Area("21,13! 263,9! 267,121! 24,125!", "gold6")
            .Line(22, 50, 264, 46, "bone5").Line(23, 88, 265, 84, "bone5");
        // The earlier lines are written again in the same places, so the pictures can follow one
        // another and only the new line seems to appear.
        for (int line = 0; line < lines; line++)
            table.Draw(hand.Write(language.Pick(NOTE[line].English, NOTE[line].Japanese), "night1"), 28, 22 + line * 24);
        // Only the complete note is signed.
        if (lines == NOTE.Length)
            table.Draw(hand.Write(language.Pick("Ilse", "イルゼ"), "night1"), 168, 98);
        // The pattern both limits the distance and names it. Whole parts 0, 2, 4 and 6 are
        // painted, which gives rings, a little taller than wide. They fit just inside the square
        // being mapped, so larger ones would be cut off.
        return table.Map(40, 100, 22, 22, (x, y, ink) => double.Hypot(x - 51, (y - 111) * 0.75) is < 7 and var ring && (int)ring % 2 == 0 ? "bone5" : ink)
            .With(s => s.Loaf(258, 140, 1.7f));
    }

    /// <summary>
    /// Stone, waking and supper share this pose, so nothing but the face and the colour changes
    /// from one to the next.
    /// </summary>
    private static Canvas Seated(Maps.Face face) => Ilse.Draw(face, "-2,78 -16,82", "44,80 24,84");

    /// <summary>The colour comes back from the hand that he holds.</summary>
    private static Canvas InStone(int stage) => Seated(EyesShut)
        .Map((x, y, ink) => double.Hypot(x - 36, y - 104) + (x + y) % 2 * 3 + Noise.At(x / 5.0, y / 5.0, 1) * 8 < stage * 30 ? ink : ink.As(Material.Stone));

    private static Canvas AtTable(Canvas ilse, Maps.Face nash)
    {
        // Plaster down to y 49, a rail of four rows, then tiles of 14 in two colours. The tiles
        // count from 54, so that the first row below the rail is a whole one.
        var wall = new Canvas(WIDE, HIGH).Map((x, y, _) => y < 50 ? Noise.At(x / 9.0, y / 6.0, 3) > 0.72 ? "earth4" : "earth5"
            : y < 54 ? "earth2" : x % 14 == 0 || (y - 54) % 14 == 13 ? "water2" : (x / 14 + (y - 54) / 14) % 2 == 0 ? "water4" : "water3");
        wall.Rect(118, 4, 52, 44, "earth2").Rect(121, 7, 46, 38, "night1").Rect(143, 7, 2, 38, "earth2").Rect(121, 25, 46, 2, "earth2")
            .Row(132, 13, 1, "bone6").Row(154, 18, 1, "bone6").Row(150, 33, 1, "night5").Row(136, 36, 1, "night5")
            .Rect(226, 34, 62, 4, "earth2").Row(226, 38, 62, "earth3").Rect(0, 8, 58, 3, "earth2")
            .With(s => s.Part(Red, "112,2! 130,2! 124,26 119,34 122,52! 112,52!", "118,3 116,50 2 -2")
                .Part(Red, "176,2! 158,2! 164,26 169,34 166,52! 176,52!", "170,3 172,50 2 -2")
                .Limb(Copper, "14,10 1.4; 14,24 1.4").Ball(Copper, 14, 33, 10, 10).Locks(Green, "36,11 32,22 31,34 4; 37,11 41,22 42,33 4; 36,11 36,24 37,38 4")
                .Cup(240, 33).Curl(Blue, "262,28 2.4; 256,24 1.8; 253,17 1.2").Ball(Blue, 271, 25, 11, 9).Ball(White, 271, 15, 3, 2));
        // The corners are darkened before the sitters arrive, so that they keep their full
        // colours. The dither softens the edge: along y 90 the dark begins at x 245 in odd columns
        // and at 252 in even ones.
        wall.Map((x, y, ink) => double.Hypot(x - 100, (y - 90) * 1.3) + (x + y) % 2 * 6 > 150 ? ink.Step(-1) : ink)
            .With(ilse, 98, 22, looksRight: true).With(Sitters.Nash.Draw(nash, "-2,76 -20,83", "44,82 24,88"), 190, 18);
        // The cloth goes over the sitters and hides them from the table down, so cups, loaf and
        // lamp have to come after it.
        return wall.Cloth(110).With(s => s.Cup(104, 126).Cup(186, 126, isMended: true).Loaf(244, 126)
            .Metal(Gold, "24,126! 44,126! 38,118 37,112 44,104 41,98! 27,98! 24,104 31,112 30,118")
            .Flat("gold3 gold4 gold5 gold6 gold6 bone6", "28,98! 24,86 30,72 30,62! 38,62! 38,72 44,86 40,98!")
            .Glow(Fire, "34,78! 38,90 34,97 30,90"));
    }
}
