/*
 * Builds small pieces of scenery, each by a method that adds shapes to the Model it is given and
 * returns nothing. Points are measured from the spot where the thing stands, or hangs: x grows to
 * the right and heights are negative, so hanging things run into positive numbers. Shapes are
 * added from back to front, which makes the order of calls part of the picture. The tones at the
 * top are shared by all the sets, and only the blades of the reeds are calculated; the other
 * outlines are written out or, for the ledgers, counted up in a loop.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Things that stand about where one fights, each round the spot on which it stands.</summary>
internal static class Sets
{
    /// <summary>
    /// Each tone is six colour names from dark to light, and the digits never fall along a row.
    /// Repeating a name flattens that end: DARK_WOOD has night0 twice and stops at earth2, where
    /// WOOD goes on to earth5. Keep six entries when changing one, because code that shades picks a
    /// step by its index.
    /// </summary>
    private static readonly Tone
        WOOD = "earth0 earth1 bone2 earth3 earth4 earth5", IRON = "stone0 stone0 stone1 stone2 stone3 stone5", GLASS = "rust1 rust3 gold4 gold5 gold6 gold6",
        STONE = "night0 stone1 stone2 stone3 stone4 stone5", ICE = "water0 water1 water3 sky4 sky5 sky6", CHALK = "stone1 stone2 bone4 bone5 bone6 bone6",
        PETAL = "violet0 rose1 rose2 rose4 rose5 rose6", STRAW = "earth0 earth1 earth3 leather4 gold5 gold6", FIR = "night0 night0 teal0 teal1 teal2 teal3",
        DRIFT = "night3 water4 water5 sky6 bone6 bone6",
        DARK_BARK = "night0 night0 night1 violet1 earth2 earth3", MARBLE = "violet1 violet2 rose3 bone4 bone5 bone6",
        CLOTH = "rose0 rose1 rose3 rose4 rose5 rose6",
        BINDING = "night0 violet0 violet1 violet2 violet3 violet4", COIN = "earth0 earth1 gold2 gold3 gold4 gold6",
        POTION = "teal0 leaf1 moss3 moss4 moss5 moss6",
        DARK_WOOD = "night0 night0 earth0 earth1 earth1 earth2", ROOF = "blood0 rust1 rust2 rust3 rust4 rust5",
        CAP = "blood0 blood1 blood2 blood3 blood4 blood5", PALE = "bone1 bone2 bone4 bone5 bone6 bone6",
        PAPER = "earth0 leather1 leather2 leather3 leather4 leather5", STRING = "blood0 blood1 blood2 blood3 blood3 blood4",
        FERN = "night0 teal0 leaf1 leaf2 moss3 moss4",
        DARK_FERN = "night0 night0 teal0 leaf1 leaf1 leaf2";

    /// <summary>Set down in haste, and still burning.</summary>
    public static void Lantern(Model model) => model.Stroke(IRON, 3, "-3,-13 -3.4,-17! 3.4,-17! 3,-13")
        .Part(IRON, "-5,-11! -2.4,-14.4! 2.4,-14.4! 5,-11!", "cap", casts: 0)
        .Part(GLASS, "-3.6,-11! 3.6,-11! 4.4,-3! -4.4,-3!", "glass", lift: 0.4f, casts: 0)
        .Part(IRON, "-5,-3.2! 5,-3.2! 5.4,0! -5.4,0!", "foot", casts: 0);

    /// <summary>
    /// The right end of the board comes to a point at 9.4,-17.4, between its two corners at x = 6,
    /// so the sign points right. Mirror the x values for one that points left.
    /// </summary>
    public static void Signpost(Model model) => model.Part(WOOD, "-1.6,0! -1.4,-21! 1.4,-21! 1.6,0!", "post")
        .Part(WOOD, "-9,-20! 6,-20.6! 9.4,-17.4! 6,-14.4! -9,-14!", "board", 0.5f, casts: 2).Stroke(WOOD, 1, "-6,-17.4 4,-17.2");

    /// <summary>
    /// The cap dips to -3 and the stem ends at -5, so they overlap. In a Detail each letter stands
    /// for a colour, a dot leaves the pixel alone, and the two numbers place the upper left corner:
    /// here the spots fall on -2,-8 and 1,-7.
    /// </summary>
    public static void Toadstool(Model model) => model.Part(PALE, "-1.4,0! -1,-5 1,-5 1.4,0!", "stem")
        .Part(CAP, "-4,-4! -3.2,-7 0,-8.6 3.2,-7 4,-4! 0,-3", "cap")
        .Detail("w=bone6", "w...\n...w", -2, -8);

    /// <summary>
    /// The second fold starts at 0,-6, the middle point of the first, so the crease forks there.
    /// The outline ends at 1.6, a little below the ground line, which rounds the foot towards the
    /// viewer.
    /// </summary>
    public static void Rock(Model model) =>
        model.Part(STONE, "-9,0! -10,-5! -6,-10! 0,-12! 6,-9! 10,-4! 9,0! 0,1.6!", "rock", 0.9f, folds: "-2,-11 0,-6 -3,0 1.6 -1.4; 0,-6 6,-4 1.2 -1");

    /// <summary>
    /// The three faces share their corners. Depth is one shift, 3 to the right and 4 up: 10,-11
    /// becomes 13,-15 and 10,0 becomes 13,-4. Both strings bend by the same shift where they cross
    /// an edge, so a change of size must reach the faces and the strings alike. Block is built in
    /// this way with a shift of 5 and 6.
    /// </summary>
    public static void Parcel(Model model) => model.Part(PAPER, "-10,0! -10,-11! 10,-11! 10,0!", "front", 0.25f)
        .Part(PAPER, "-10,-11! -7,-15! 13,-15! 10,-11!", "top", 0.2f, 0.25f, Edge.Soft)
        .Part(PAPER, "10,0! 10,-11! 13,-15! 13,-4!", "side", 0.2f, -0.6f, Edge.Soft).Stroke(STRING, 3, "0,0 0,-11 3,-15")
        .Stroke(STRING, 3, "-10,-6 10,-6 13,-10")
        .Detail("w=bone6 v=bone5 b=night1", "wwwwww\nwbbbwv\nwwwwwv", -8, -10);

    /// <summary>
    /// The staves are 7 to each side at the ends and 9 in the middle. The hoops lie at equal
    /// distances from that middle, at -4 to -6 and -14 to -16, and each is wider on the side
    /// towards it, 8.4 against 8, to follow the bulge. The lid is centred on the upper edge at -20,
    /// so half of it rises above the body.
    /// </summary>
    public static void Barrel(Model model) =>
        model.Part(WOOD, "-7,0! -9,-10 -7,-20! 7,-20! 9,-10 7,0! 0,1.6", "barrel", 0.9f, folds: "-3,-19 -4,-10 -3,0 1 -0.7; 3,-19 4,-10 3,0 1 -0.7")
        .Part(IRON, "-8,-4! 8,-4! 8.4,-6! -8.4,-6!", "hoop", 0.6f, 0.2f, Edge.None, 0)
        .Part(IRON, "-8.4,-14! 8.4,-14! 8,-16! -8,-16!", "hoop2", 0.6f, 0.2f, Edge.None, 0)
        .Part(WOOD, "-7,-20 0,-22.4 7,-20 0,-18", "lid", 0.3f, 0.2f, Edge.Soft, 0);

    /// <summary>Tall grass: dark blades behind, light ones in front.</summary>
    public static void Reeds(Model model) => model.Locks(DARK_FERN, Blades(13, 22, 0)).Locks(FERN, Blades(12, 18, 1));

    /// <summary>Narrow leaves from one root, bending outwards.</summary>
    private static string Blades(int count, double size, int seed) => string.Join("; ", Enumerable.Range(0, count).Select(i =>
    {
        // The index is spread from -1 at the left to 1 at the right, then nudged by the hash.
        // Outer blades are shorter: before the second hash, size 22 gives 22 * 1.05 = 23.1 for a
        // lean of 0 and 22 * 0.65 = 14.3 for a lean of 1. The count must be at least 2, since a
        // single blade would divide 0 by 0 and get NaN for its points.
        double lean = (i / (count - 1.0) - 0.5) * 2 + (Noise.Hash(i, seed, 3) - 0.5) * 0.2,
        high = size * (1.05 - lean * lean * 0.4) * (0.75 + Noise.Hash(i, seed, 4) * 0.35);
        // Commas separate x from y, so a culture that writes decimals with a comma would spoil the
        // string; hence Invariant. A blade has a root, a bend at 0.7 of its height and a tip, then
        // one number for the whole. With size 20, lean 1 and height 13 this gives "4.4,0 6,-9.1
        // 15,-13 1.7": the tip travels much further out than the root, which makes the tuft fan.
        return FormattableString.Invariant(
            $"{lean * size * 0.22:0.#},0 {lean * size * 0.3:0.#},{-high * 0.7:0.#} {lean * size * 0.75:0.#},{-high:0.#} {1 + size * 0.035:0.#}");
    }));

    /// <summary>Grown out of the floor, and shining.</summary>
    public static void Crystal(Model model) => model.Part(ICE, "-3,0! -13,-12! -9,-15! -1,-4!", "left", 0.4f, -0.2f)
        .Part(ICE, "3,0! 10,-16! 14,-13! 6,0!", "right", 0.4f, -0.3f)
        .Part(ICE, "-5,0! -6,-20! -1,-27! 4,-19! 5,0! 0,1.6!", "middle", 0.5f, folds: "-1,-26 -1,0 1.4 1.2");

    /// <summary>Hangs from a roof; its place is where it begins.</summary>
    public static void Dripstone(Model model) =>
        model.Part(STONE, "-10,-4! 10,-4! 7,10 4,20 2,36 0,46! -2,34 -3,22 -7,9", "stone", 0.9f, folds: "-4,-4 -2,12 0,30 1.4 -1; 5,-4 3,10 1,24 1.2 -0.8");

    /// <summary>White rock, cut square.</summary>
    public static void Block(Model model) => model.Part(CHALK, "-15,0! -15,-16! 12,-16! 12,0!", "front", 0.25f, -0.2f)
        .Part(CHALK, "-15,-16! -10,-22! 17,-22! 12,-16!", "top", 0.2f, 0.5f, Edge.Soft)
        .Part(CHALK, "12,0! 12,-16! 17,-22! 17,-6!", "side", 0.2f, -0.7f, Edge.Soft).Stroke(CHALK, 2, "-11,-4 -8,-4").Stroke(CHALK, 2, "3,-11 7,-11");

    /// <summary>Two legs, a beam, and a block that has been up there since Tuesday.</summary>
    public static void Crane(Model model) => model.Limb(WOOD, "-12,0 2.2; 0,-56 1.8", "leg").Limb(WOOD, "12,0 2.2; 0,-56 1.8", "leg2")
        .Limb(WOOD, "-8,-18 1.2; 8,-18 1.2", "bar")
        .Limb(WOOD, "-22,-46 2; 40,-66 1.6", "beam")
        .Stroke(WOOD, 4, "38,-65 38,-34").Part(CHALK, "31,-22! 31,-33! 45,-33! 45,-22!", "load", 0.3f).Ball(IRON, 0, -53, 3.4f, 3.4f);

    /// <summary>An old boat that has been lying on dry land for a lifetime.</summary>
    public static void Wreck(Model model) => model.Part(WOOD, "-44,-17! -32,-3 -12,2 18,1 38,-6! 46,-24! 30,-15 0,-11 -26,-13!", "hull", 0.7f,
        folds: "-40,-13 -12,-5 20,-6 42,-17 1 -0.8; -36,-8 -10,-1 22,-2 40,-11 1 -0.8")
        .Part(DARK_WOOD, "-44,-17! -26,-13 0,-11 30,-15 46,-24! 28,-18 0,-16 -24,-18!", "inside", 0.3f, -0.3f).Limb(WOOD, "-14,-13 1.2; -16,-27 0.8", "rib")
        .Limb(WOOD, "4,-12 1.2; 3,-30 0.8", "rib2").Limb(WOOD, "20,-13 1.2; 23,-28 0.8", "rib3");

    /// <summary>For a dog the size of a cart.</summary>
    public static void Kennel(Model model) => model.Part(WOOD, "-30,0! -30,-34! 0,-58! 30,-34! 30,0!", "wall", 0.2f).Stroke(WOOD, 1, "-29,-12 29,-12")
        .Stroke(WOOD, 1, "-29,-23 29,-23").Stroke(WOOD, 1, "-27,-35 27,-35")
        .Part(DARK_WOOD, "-16,0! -16,-18 -11,-29 0,-33 11,-29 16,-18 16,0!", "door", 0.3f, -0.6f)
        .Part(ROOF, "-38,-30! -1,-62! 0,-55! -33,-26!", "roof", 0.4f, 0.1f, casts: 3)
        .Part(ROOF, "38,-30! 1,-62! 0,-55! 33,-26!", "roof2", 0.4f, -0.3f, casts: 3)
        .Part(PALE, "-15,-35! 15,-35! 15,-43! -15,-43!", "sign", 0.2f)
        .Detail("b=night1", """
            bb..b.b.bbb.bbb.bbb.bb...bb
            b.b.b.b..b...b..b.b.b.b.b..
            bb..b.b..b...b..b.b.b.b..b.
            b.b.b.b..b...b..b.b.b.b...b
            bb..bbb..b...b..bbb.b.b.bb.
            """, -13, -42);

    /// <summary>
    /// The post reaches 1 into the box, whose lower edge is at -17. The slot is nine pixels from -4
    /// to 4, and the light line under it is one shorter at each end.
    /// </summary>
    public static void Letterbox(Model model) => model.Part(WOOD, "-1.6,0! -1.6,-18! 1.6,-18! 1.6,0!", "post")
        .Part(CAP, "-8,-17! -8,-27 -4,-32 4,-32 8,-27 8,-17!", "box", 0.7f)
        .Detail("o=blood0 w=bone6", "ooooooooo\n.wwwwwww.", -4, -26);

    /// <summary>
    /// One post with rails that run 26 to both sides, so copies set 52 apart meet end to end.
    /// </summary>
    public static void Fence(Model model) => model.Limb(WOOD, "-26,-6 1.4; 26,-6 1.4", "low").Limb(WOOD, "-26,-14 1.4; 26,-14 1.4", "high")
        .Part(WOOD, "-2.4,0! -2.2,-19! 0,-21! 2.2,-19! 2.4,0!", "post");

    /// <summary>
    /// The shaft rises by 1 from left to right, and the right pair of knuckles sits about 1 higher
    /// than the left pair to match.
    /// </summary>
    public static void Bone(Model model) => model.Limb(PALE, "-6,-2 1.2; 6,-3 1.2", "bone").Ball(PALE, -7, -3.4f, 2, 1.8f).Ball(PALE, -7, -0.8f, 2, 1.8f)
        .Ball(PALE, 7, -4.6f, 2, 1.8f).Ball(PALE, 7, -1.8f, 2, 1.8f);

    /// <summary>
    /// The quill sticks out 2 beyond the left end of the vane and stops 2 short of its tip.
    /// </summary>
    public static void Feather(Model model) => model.Part(PALE, "-10,-1! -4,-5 4,-6 10,-9! 6,-2 0,1!", "feather", 0.4f).Stroke(PALE, 1, "-12,0 8,-7");

    /// <summary>Larger than it should be, and sweet.</summary>
    public static void Lily(Model model) => model.Part(FERN, "-2,0! -14,-6 -24,-4! -15,-11 -3,-7!", "leaf")
        .Part(FERN, "2,0! 12,-8 22,-8! 14,-13 3,-8!", "leaf2")
        .Limb(FERN, "0,0 1.8; 1,-16 1.4", "stem")
        .Part(PETAL, "0,-13! -12,-20 -13,-32! -5,-27 -2,-20!", "petal", casts: 2).Part(PETAL, "2,-13! 12,-18 16,-30! 7,-27 3,-20!", "petal2", casts: 2)
        .Part(PETAL, "-5,-14! -7,-25 1,-36! 8,-25 6,-14!", "petal3").Detail("g=gold5 G=gold6", ".g.g\ngGgG\n.gg.", -1, -21);

    /// <summary>
    /// Three coils, each 3 higher and narrower than the last. The small dark oval comes at the end,
    /// because it is the hole in the middle and has to lie over the top coil.
    /// </summary>
    public static void Rope(Model model) => model.Ball(STRAW, 0, -3, 11, 4.4f).Ball(STRAW, 0, -6, 9.6f, 3.8f).Ball(STRAW, 0, -9, 8, 3.2f)
        .Ball(DARK_WOOD, 0, -10, 4, 1.5f);

    /// <summary>
    /// The tiers overlap, so no trunk shows between them: the low one ends at -24 and the middle
    /// one hangs down to -18, the middle one ends at -36 and the top one hangs down to -31. The
    /// snow comes after all three and lies mostly on the left: its patches reach -15, -11 and -7 on
    /// that side but only 4, 3 and 2 on the right.
    /// </summary>
    public static void SnowyFir(Model model) => model.Limb(DARK_WOOD, "0,0 2.4; 0,-10 2", "trunk")
        .Part(FIR, "-17,-7! -9,-9 0,-5 9,-9 17,-7! 6,-24! -6,-24!", "low", 0.6f, folds: "-9,-9 -3,-22 1.4 -1; 8,-9 3,-22 1.4 -1")
        .Part(FIR, "-13,-20! -6,-21 0,-18 6,-21 13,-20! 4,-36! -4,-36!", "middle", 0.6f, casts: 2)
        .Part(FIR, "-9,-32! 0,-31 9,-32! 0,-50!", "top", 0.6f, casts: 2)
        .Part(DRIFT, "-8,-24! -15,-9 -9,-13 -4,-17 2,-20 4,-24!", "snow", 0.5f, casts: 0)
        .Part(DRIFT, "-6,-36! -11,-22 -5,-26 1,-31 3,-36!", "snow2", 0.5f, casts: 0)
        .Part(DRIFT, "0,-51! -7,-34 -2,-38 2,-43!", "snow3", 0.5f, casts: 0);

    /// <summary>Stones that show the way when there is none.</summary>
    public static void Cairn(Model model) => model.Ball(STONE, 0, -4, 13, 5).Ball(STONE, -1, -11, 10, 4.6f).Ball(STONE, 1, -18, 7.4f, 4)
        .Ball(STONE, 0, -24, 4.6f, 3)
        .Part(DRIFT, "-4,-25 0,-28 5,-25 0,-24", "snow", 0.5f, casts: 0);

    /// <summary>
    /// The post stops at -46 and the glass begins at -47. The ring, from -45 to -47.4, covers that
    /// gap, so it is drawn last. The roof comes down to -57 and overlaps the glass by 1.
    /// </summary>
    public static void LampPost(Model model) => model.Part(IRON, "-2,0! -1.2,-46! 1.2,-46! 2,0!", "post").Part(IRON, "-4,0! -3,-5! 3,-5! 4,0!", "foot")
        .Part(GLASS, "-5,-47! -6.4,-58! 6.4,-58! 5,-47!", "glass", lift: 0.5f).Part(IRON, "-8,-57! 0,-66! 8,-57!", "roof", 0.6f)
        .Part(IRON, "-5.4,-45! 5.4,-45! 5.4,-47.4! -5.4,-47.4!", "ring", casts: 0);

    /// <summary>
    /// The upper edge of the snow is the outline of the stone, raised by 1 at the shoulders and by
    /// 2 in the middle; its lower edge dips back over the stone. Change the head of the stone and
    /// these points must move with it.
    /// </summary>
    public static void Gravestone(Model model) => model.Part(STONE, "-8,0! -8,-15 -6,-20 0,-22 6,-20 8,-15 8,0! 0,1!", "stone", 0.4f)
        .Stroke(STONE, 1, "-4,-13 4,-13")
        .Stroke(STONE, 1, "-3,-9 3,-9").Part(DRIFT, "-8,-15 -6,-21 0,-24 6,-21 8,-15 4,-18 0,-20 -4,-18", "snow", 0.5f, casts: 0);

    /// <summary>
    /// Each limb is a run of points with a thickness that shrinks towards the tip. Branches start
    /// on the trunk and twigs on the branches: 14,-55 lies on the line of the right branch from
    /// 1,-44 to 20,-60. If a limb is moved, whatever grows from it must be moved too.
    /// </summary>
    public static void BareTree(Model model) => model.Limb(DARK_BARK, "0,0 5; -2,-26 3.6; 2,-50 2.2; -2,-76 1", "trunk")
        .Limb(DARK_BARK, "-1,-30 2.4; -20,-48 1.4; -34,-50 0.7", "left").Limb(DARK_BARK, "1,-44 2; 20,-60 1.2; 26,-76 0.6", "right")
        .Limb(DARK_BARK, "-18,-47 1; -24,-62 0.6", "twig").Limb(DARK_BARK, "14,-55 0.9; 32,-60 0.6", "twig2")
        .Limb(DARK_BARK, "0,-58 1.2; -12,-70 0.6", "twig3");

    /// <summary>
    /// The shaft narrows from 6 to 5 on each side, and its two grooves draw in from 2.4 to 2 with
    /// it. The head comes down to -67, over the top of the shaft at -68.
    /// </summary>
    public static void Pillar(Model model) =>
        model.Part(MARBLE, "-6,-6! -5,-68! 5,-68! 6,-6!", "shaft", 0.9f, folds: "-2,-68 -2.4,-6 0.9 -0.8; 2,-68 2.4,-6 0.9 -0.8")
        .Part(MARBLE, "-9,0! -9,-6! 9,-6! 9,0!", "foot", 0.4f).Part(MARBLE, "-8,-67! -10,-74! 10,-74! 8,-67!", "head", 0.4f);

    /// <summary>What the pilgrims would have loved.</summary>
    public static void Deckchair(Model model) => model.Limb(WOOD, "-14,0 1.2; 10,-20 1.2", "leg").Limb(WOOD, "14,0 1.2; -8,-9 1.2", "leg2")
        .Part(CLOTH, "-15,-3! -3,-7 8,-24! 14,-22! 4,-4 -11,1!", "cloth", 0.5f).Stroke(PALE, 4, "-12,-2 0,-6 11,-23");

    /// <summary>
    /// The indentation before the closing quotes is cut from each row of the raw string, so rows
    /// and quotes have to be indented together. Dots at the start of a row hold its empty columns;
    /// drop them and the row slides left. The 13 by 10 picture covers -7 to 5 and -29 to -20,
    /// inside the board.
    /// </summary>
    public static void Notice(Model model) => model.Limb(WOOD, "-11,0 1.4; -11,-30 1.4", "leg").Limb(WOOD, "11,0 1.4; 11,-30 1.4", "leg2")
        .Part(WOOD, "-16,-11! -16,-32! 16,-32! 16,-11!", "board", 0.2f)
        .Detail("w=bone6 v=bone5 o=earth2 r=blood3",
            """
                wwwwww.wwwwww
                woooow.wooovw
                wwwwww.wwwwww
                wooovw.woooow
                wwwwww.wwrwww
                ..r....wwwwww
                .wwwwww......
                .woooow.wwww.
                .wwwwww.woow.
                ........wwww.
                """, -7, -29);

    /// <summary>Four lifetimes of wages, entered in a neat hand.</summary>
    public static void Ledgers(Model model)
    {
        // Books are 5 thick at steps of 6, which leaves 1 between them, and the tones repeat after
        // three. Multiplication and remainder go from left to right, so the left edge moves by 0,
        // 1, 2, 3, 0, 1 and the right one by 0, 3, 2, 1, 0, 3, which makes the pile untidy but the
        // same each time. Book 1 is PAPER, from -12 to 14 and from -6 up to -11. The pale line of
        // pages keeps 4 from the left edge and 1 from the right.
        for (var book = 0; book < 6; book++)
            model.Part(book % 3 == 0 ? CAP : book % 3 == 1 ? PAPER : BINDING,
                $"{-13 + book * 5 % 4},{-book * 6}! {-13 + book * 5 % 4},{-5 - book * 6}! "
                    + $"{11 + book * 3 % 4},{-5 - book * 6}! {11 + book * 3 % 4},{-book * 6}!",
                $"book{book}", 0.3f)
                .Stroke(PALE, 4, $"{-9 + book * 5 % 4},{-1 - book * 6} {10 + book * 3 % 4},{-1 - book * 6}");
    }

    /// <summary>
    /// Each layer is smaller than the one below and shifted to a side, by -2 and then by 1, so the
    /// heap is not a neat cone.
    /// </summary>
    public static void Coins(Model model) => model.Ball(COIN, 0, -2, 11, 3.4f).Ball(COIN, -2, -5, 8, 3).Ball(COIN, 1, -8, 5, 2.4f)
        .Detail("g=gold6 o=earth2", "g...g\n..g..\no..o.\n.g..g", -4, -8);

    /// <summary>
    /// The picture is 19 wide and starts at -10, so the flames in columns 1, 9 and 17 stand at -9,
    /// -1 and 7: over the left arm, the stem and the right arm.
    /// </summary>
    public static void Candelabra(Model model) => model.Part(COIN, "-6,0! -2,-3! 2,-3! 6,0!", "foot").Limb(COIN, "0,-2 1.4; 0,-30 1.2", "stem")
        .Stroke(COIN, 3, "-9,-30 -8,-24 0,-22 8,-24 9,-30")
        .Detail("f=gold6 r=rust5 w=bone6 v=bone4",
            ".r.......r.......r.\n.f.......f.......f.\n.f.......f.......f.\nwwv.....wwv.....wwv\nwwv.....wwv.....wwv\nwwv.....wwv.....wwv", -10, -39);

    /// <summary>It makes a good wardrobe.</summary>
    public static void Coffin(Model model) => model.Part(DARK_WOOD, "-8,0! -13,-34! -7,-52! 7,-52! 13,-34! 8,0!", "box", 0.3f, 0.3f)
        .Part(BINDING, "-5,-4! -9,-33! -5,-47! 5,-47! 9,-33! 5,-4!", "lid", 0.4f, casts: 0).Detail("g=gold4 G=gold6", ".G.\nGgG\n.g.\n.g.", -1, -38);

    /// <summary>Hung up to dry, from a beam.</summary>
    public static void Herbs(Model model) => model.Stroke(STRAW, 2, "0,0 0,6")
        .Part(FERN, "-2,5! -8,16 -6,27! -1,23 3,29! 8,16 2,5!", "bunch", 0.7f, folds: "0,6 -4,25 1 -1; 0,6 5,25 1 -1")
        .Detail("b=violet4", "b..b\n..b.\n.b..", -2, 20);

    /// <summary>For remedies that are better sold twice.</summary>
    public static void Still(Model model) => model.Part(WOOD, "-24,-12! 24,-12! 24,-16! -24,-16!", "board", 0.3f).Limb(WOOD, "-20,0 1.8; -20,-12 1.8", "leg")
        .Limb(WOOD, "20,0 1.8; 20,-12 1.8", "leg2").Ball(POTION, -9, -25, 9, 9).Limb(POTION, "-9,-32 2.2; -6,-42 1.4; 6,-40 1.2; 14,-28 1", "neck")
        .Ball(POTION, 15, -22, 6, 6)
        .Detail("g=moss6", "g.g\n.g.", -12, -24);

    /// <summary>
    /// The cloud is drawn after the jar but stays within 8 to each side, where the jar is at least
    /// 10 wide, so that it seems to be inside. The cork reaches 1 below the rim at -28.
    /// </summary>
    public static void BigJar(Model model) => model.Part(ICE, "-10,0! -12,-14 -9,-24 -6,-28! 6,-28! 9,-24 12,-14 10,0! 0,2", "jar", 0.9f)
        .Part(DRIFT, "-8,-6 -6,-14 0,-18 7,-13 8,-6 0,-3", "cloud", 0.9f, casts: 0).Part(PAPER, "-8,-27! -7,-33! 7,-33! 8,-27!", "cork", 0.6f);

    /// <summary>
    /// The hem swings between -2 and 2, and the folds run down to it from the edge of the table at
    /// -18. The top is centred on that edge and covers where the folds begin. Plates and candle
    /// come last, 19 pixels from -9 to 9, with the flame above the far edge of the table.
    /// </summary>
    public static void Table(Model model) => model.Part(PALE, "-24,-18! -27,-2 -20,1 -12,-2 -4,2 4,-2 13,2 20,-1 27,-2 24,-18!", "cloth", 0.4f,
        folds: "-16,-18 -18,0 1.6 -1.4; -3,-18 -4,0 1.6 -1.4; 12,-18 13,0 1.6 -1.4")
        .Part(PALE, "-24,-18 0,-25 24,-18 0,-13", "top", 0.2f, 0.4f, Edge.Soft)
        .Detail("f=gold6 r=rust5 w=bone6 v=bone4 o=stone3 O=stone5 s=rust3",
            """
                ........r..........
                ........f..........
                ........w..........
                ........w..........
                ..OOO...w...OOO....
                .OsssO.vvv.OsssO...
                ..ooo.......ooo....
                """, -9, -28);

    /// <summary>
    /// Each stroke starts and ends on the upper corners of its letter and dips between them, which
    /// draws the flap. The red seal covers the tip of the first flap at -2,-2; the second letter
    /// has none.
    /// </summary>
    public static void Letters(Model model) => model.Part(PALE, "-9,0! -7,-5! 3,-6! 1,0!", "letter", 0.2f).Stroke(PALE, 2, "-7,-5 -2,-2 3,-6")
        .Part(PALE, "5,3! 4,-3! 14,-2! 15,4!", "letter2", 0.2f).Stroke(PALE, 2, "4,-3 10,1 14,-2").Detail("r=blood3", "rr\nrr", -3, -3);

    /// <summary>
    /// Hangs like the dripstone: its place is at the roof, with 4 above that spot and 42 below.
    /// </summary>
    public static void Icicle(Model model) => model.Part(ICE, "-9,-4! 9,-4! 6,10 3,24 1,42! -2,26 -6,10", "icicle", 0.8f, folds: "-3,-4 -1,26 1.4 -1");

    /// <summary>A heap of cold wax, with a stamp pressed into it.</summary>
    public static void Seal(Model model) => model.Ball(CAP, 0, -4, 13, 5).Ball(CAP, -1, -9, 9, 4).Ball(CAP, 0, -9.6f, 5.6f, 2.2f)
        .Stroke(CAP, 5, "-3,-10 0,-9 3,-11");
}
