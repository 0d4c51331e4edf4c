/*
 * Draws the clothed, two-legged characters of the workshop. Each public method fills or adapts a
 * Look with tones, measures and callbacks, then calls Draw with the model, a pose worked out from
 * step, and the ground point. The callbacks receive a Rig and take from it the Model to paint on
 * and the joint, such as Chest, Hand or OffHand, that a belt or a tool hangs from. Because y grows
 * downwards, hats have large negative values and hems positive ones. The two bailiffs share one
 * base Look, while cape, flowers and paper knives have their own helpers, and the tones are shared
 * and read-only.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Fighters;

/// <summary>Those who could have talked about it.</summary>
internal static class People
{
    /// <summary>
    /// A tone is written as six colour names, parted by spaces and converted from the string. Where
    /// a ramp has fewer than six different colours a name is repeated, as bone6 is at the end of
    /// _white and night0 at the start of _night, so keep the count at six when editing. These
    /// fields are used by many figures at once: a change to _night recolours masks, hats, boots and
    /// cloaks together. To alter one figure only, give it its own string, as several Looks below do
    /// for Hair, Eye or Top.
    /// </summary>
    private static readonly Tone _gold = "gold0 gold2 gold3 gold4 gold5 gold6", _white = "bone1 bone3 bone4 bone5 bone6 bone6", _steel = "stone0 stone1 stone2 stone3 stone5 stone6", _wood = "earth0 earth1 earth2 earth3 earth4 earth5",
        _rose = "rose0 rose1 rose2 rose3 rose4 rose5", _teal = "teal0 teal1 teal2 teal3 teal4 teal5", _night = "night0 night0 night1 night2 night3 night4", _blood = "blood0 blood1 blood2 blood3 rust4 rust5", _grey = "stone0 stone1 stone2 stone3 stone4 stone5",
        _pale = "night1 stone3 stone4 stone5 stone6 stone6", _bread = "earth1 gold2 gold3 gold4 gold5 gold6", _violet = "violet0 violet1 violet2 violet3 violet4 violet5", _leather = "leather0 leather1 leather2 leather3 leather4 leather5";

    /// <summary>
    /// Three rows of three cells, parted by line breaks: four y cells in a cross around one o, with
    /// dots for the empty corners. The letters have no colour of their own; Flowers maps them with
    /// "y=rose6 o=gold5" at each use, so a new letter here needs an entry in all three of those
    /// keys.
    /// </summary>
    private const string FLOWER = ".y.\nyoy\n.y.";

    /// <summary>
    /// The cape's width is 3 plus the breath of this step, so with a breath of 1 Cape gets 4 and
    /// the hem swings out while the shoulders stay put. Flowers paints blossoms on the part named
    /// "cape", so this Look needs Cape in Behind as well; dropping it would leave the blossoms
    /// without the part they name. In Crown the order is mask, then eyes, then hood, so the eyes
    /// lie on the mask and the hood comes last. The knife and its guard share one Bone at the hand
    /// and therefore move as one piece.
    /// </summary>
    public static Model CurtainThief(Model model, Vector2 ground, int step) => new Look
    {
        Top = _night, Hair = "night0 night0 night1 night2 night3 night4",
        Behind = rig => Cape(rig, _rose, 3 + Meadow.Breath(step)),
        Crown = rig => rig.Model.Part(_night, "-8,-9.4! 5,-10! 5,-7.6! 0,-6 -8,-6.6!", "mask", 0.5f, edge: Edge.Soft, casts: 0).Detail("w=bone6 k=night0", "wk..wk", -6, -8.6f).Part(_rose, "-7.4,-11 -6,-17 1,-21 8,-18 10,-11 8,-8 4,-12 -2,-13", "hood", 0.9f, 0.05f),
        Near = rig => rig.Model.At(new Bone(rig.Hand, 18)).Part(_steel, "-1.2,-3! 0,-13! 1.4,-3!", "knife", 1).Part(_gold, "-2,-3.4! 2,-3.4! 2,-2! -2,-2!", "guard"),
        Over = rig => Flowers(rig, "coat"),
    }.Draw(model, Look.Waits(step), ground);

    /// <summary>
    /// Mask and eyes repeat the strings of CurtainThief, so a change to the gang's mask has to be
    /// made in both places. The cape starts one unit wider, at 4, and carries no flowers. After the
    /// mask come turban, gold plume and beard; the beard's top edge, from -3 to -5, reaches above
    /// the mask's lower edge at about -6 to -6.6 only in part, so the two meet at the nose. The
    /// rail runs from y 18 to -30 in the frame of the off hand, with the large ball at -31 closing
    /// its upper end.
    /// </summary>
    public static Model CurtainChief(Model model, Vector2 ground, int step) => new Look
    {
        Top = _teal, Legs = _night, Stout = 2, Hair = "earth0 earth0 earth1 earth2 earth3 earth4",
        Behind = rig => Cape(rig, _blood, 4 + Meadow.Breath(step)),
        Crown = rig => rig.Model.Part(_night, "-8,-9.4! 5,-10! 5,-7.6! 0,-6 -8,-6.6!", "mask", 0.5f, edge: Edge.Soft, casts: 0).Detail("w=bone6 k=night0", "wk..wk", -6, -8.6f)
            .Part(_blood, "-8,-11 -7,-18 2,-22 10,-18 10,-9 5,-13 -3,-13.6", "turban", 1, 0.05f, folds: "-7,-14 2,-17 9,-12 1.6 -2; -6,-18 3,-20 9,-16 1.4 -1.6").Locks(_gold, "4,-20 8,-24 11,-19 1.4").Part(_wood, "-6.6,-3.4! 0,-5 3.4,-3! 0,2.4 -4,2", "beard", 1, bands: Form.Hair),
        // the rail, with its rings
        Far = rig => rig.Model.At(new Bone(rig.OffHand, 10)).Part(_gold, "-1.2,18! -1.2,-30! 1.2,-30! 1.2,18!", "rail", 1).Ball(_gold, 0, -31, 3, 3).Ball(_gold, 0, -22, 2.6f, 1.6f).Ball(_gold, 0, -17, 2.6f, 1.6f),
    }.Draw(model, Look.Waits(step), ground);

    /// <summary>
    /// Takes the common Bailiff outfit in red cloth with a gold coin and replaces only Near, so
    /// hat, belt, trousers and boots follow any change made in Bailiff. The pattern "is var look"
    /// matches whatever it is given; it is there to name the copy inside a single expression so
    /// that Draw can be called on it, and the branch after the colon just completes the
    /// conditional. The shaft ends at y -26 and the pike head begins at -23, an overlap of three
    /// units that hides the joint.
    /// </summary>
    public static Model Pikeman(Model model, Vector2 ground, int step) => Bailiff(_blood, _gold) with
    {
        Near = rig => rig.Model.At(new Bone(rig.Hand, -4)).Part(_wood, "-1,24! -1,-26! 1,-26! 1,24!", "shaft", 1).Part(_steel, "-2.4,-25! 0,-36! 2.4,-25! 0,-23!", "pike", 1, bands: Form.Metal).Part(_blood, "0,-25! 8,-23 9,-17! 5,-18 0,-18!", "flag", 0.8f),
    } is var look ? look.Draw(model, Look.Waits(step), ground) : model;

    /// <summary>
    /// Swaps the two tones of Pikeman: gold cloth with a red coin. Besides Near it sets Stout and
    /// Far, which Bailiff leaves alone, and it names the copy with the same "is var look" pattern.
    /// The blade has its own list of bands instead of Form.Metal, so a change to the shared metal
    /// shading doesn't reach it. The hilt spans y -4 to -2.4 and is painted after the blade,
    /// covering its lower end at -3. The writ's two lines and its seal use the same Bone as the
    /// sheet, so they stay on it however the off hand moves.
    /// </summary>
    public static Model Swordsman(Model model, Vector2 ground, int step) => Bailiff(_gold, _blood) with
    {
        Stout = 1.4f,
        Near = rig => rig.Model.At(new Bone(rig.Hand, -30)).Part(_steel, "-2,-3! -1.8,-19! 0,-23! 1.8,-19! 2,-3!", "blade", 1, bands: [-2, -0.1f, 0.55f, 0.62f]).Part(_gold, "-4,-4! 4,-4! 4,-2.4! -4,-2.4!", "hilt"),
        Far = rig => rig.Model.At(new Bone(rig.OffHand)).Part(_white, "-3,-6! 5,-5! 4,6! -4,5!", "writ", 0.3f).Stroke(_night, 2, "-1,-3 3,-2.4").Stroke(_night, 2, "-1,0 3,0.6").Ball(_blood, 1, 3.6f, 1.5f, 1.5f),
    } is var look ? look.Draw(model, Look.Waits(step), ground) : model;

    /// <summary>Paid by the form. Steel hat, tabard with a coin on it.</summary>
    private static Look Bailiff(Tone cloth, Tone sign) => new()
    {
        Top = cloth, Trim = _steel, Legs = _grey, Boots = _night,
        Over = rig => rig.Model.At(rig.Chest).Ball(sign, -1, 9, 2.6f, 2.8f).Part(_leather, "-5.6,14! 5.6,14! 5.8,16! -5.8,16!", "belt", 0.5f, edge: Edge.Soft, casts: 0),
        Crown = rig => rig.Model.Part(_steel, "-7.6,-11 -6,-17 1,-20.6 8,-17 9.4,-10!  0,-12.6", "helmet", 1, bands: Form.Metal).Part(_steel, "-12,-9! -7,-12.4 2,-13 10,-11.6 12.6,-8.6! 4,-10.4 -5,-10.6", "brim", 0.9f, 0.1f, bands: Form.Metal),
    };

    /// <summary>He has held that tray for a hundred years.</summary>
    public static Model Footman(Model model, Vector2 ground, int step) => new Look
    {
        Skin = _pale, Eye = "blood0 blood2 blood3 bone6 bone6 bone6", Top = _blood, Legs = _white, Boots = _night, Hair = _white, Hem = 24,
        Over = rig => rig.Model.At(rig.Chest).Part(_white, "-3.6,1! 1,1! 0,9! -2,7", "jabot", 0.8f, edge: Edge.Soft).Detail("g=gold5", "g\n.\n.\ng\n.\n.\ng", 1, 8),
        Crown = rig => rig.Model.Locks(_white, "3,-17 -5,-19 -8,-11 2.6; 4,-17 0,-16 -3,-12 2.4; 5,-14 8,-9 6,-3 2.6; 6,-6 10,-4 9,1 2").Part(_night, "7,-3! 11,-5! 10,-2! 12,0!", "ribbon").Detail("w=bone6", "w.w", -5, -2.4f, "face"),
        // a parasol against the last of the sun
        Far = rig => rig.Model.At(new Bone(rig.OffHand + V(0, -2), 12)).Part(_wood, "-.8,4! -.8,-30! .8,-30! .8,4!", "stick").Part(_violet, "-15,-22! -11,-30 0,-34 11,-30 15,-22! 7,-25 0,-22! -7,-25", "parasol", 0.9f, 0.1f, folds: "0,-34 -6,-28 -7,-24 1.6 -2; 0,-34 6,-28 7,-24 1.6 -2"),
    }.Draw(model, Look.Waits(step) with { OffHand = V(9, -36) }, ground);

    /// <summary>The kindest postman in the land. Two paper knives, a loaf, and a bag that must not be opened.</summary>
    public static Model Nash(Model model, Vector2 ground, int step) => new Look
    {
        Top = _grey, Trim = "water0 water0 water1 water2 water3 water4", Hair = "earth0 earth0 earth1 bone1 bone2 bone3", Eye = "night0 stone1 stone2 bone6 bone6 bone6", Hem = 30,
        Over = rig => rig.Model.At(rig.Chest).Part(_leather, "5,3! 7,4! -5,19! -7,18!", "strap", 0.6f, -0.1f).Part(_leather, "-10,16 -2,15 -1,23 -9,24", "bag", 0.9f).Part(_bread, "-9,12 -3,9 1,12 -1,16 -7,17", "loaf", 1, 0.1f, folds: "-6,11 -4,14 .9 -1.6; -3,10 -1,13 .9 -1.6"),
        Crown = rig => rig.Model.Locks("earth0 earth0 earth1 bone1 bone2 bone3", "4,-16 5,-11 3.6,-7 2; 3,-17 -5,-19 -8.4,-11 2.6; 4,-17.4 -2,-17 -4,-11.6 2.6").Detail("s=leather4", "s.s.\n.s.s", -5, -2, "face"),
        Near = rig => Knife(rig.Model, new(rig.Hand, -50)), Far = rig => Knife(rig.Model, new(rig.OffHand, 40)),
    }.Draw(model, Look.Waits(step), ground);

    /// <summary>
    /// Paints one knife around the given Bone, with the hand at 0,0: the blade goes up from y -3 to
    /// -17 and the grip from -3.4 down to 3. The grip comes second and overlaps the blade by 0.4,
    /// so no gap shows between them. It takes a Model and a Bone rather than a Rig so that Nash can
    /// use it for both hands, with -50 for the near one and 40 for the far one. It returns nothing;
    /// the result is what it has painted on the model.
    /// </summary>
    private static void Knife(Model model, Bone hand) => model.At(hand).Part(_steel, "-1.3,-3! -1.3,-14 0,-17! 1.3,-14 1.3,-3!", "paper knife", 1, bands: Form.Metal).Part(_wood, "-1.4,-3.4! 1.4,-3.4! 1.2,3! -1.2,3!", "grip");

    /// <summary>Hare Express: the ears are part of the uniform.</summary>
    public static Model TillyHare(Model model, Vector2 ground, int step) => new Look
    {
        Top = "water0 water1 water2 water3 water4 water5", Trim = _white, Legs = _white, Boots = _blood, Hair = "gold0 rust2 gold3 gold4 gold5 gold6", Hem = 22,
        Over = rig => rig.Model.At(rig.Chest).Part(_blood, "-5.4,13! 5.4,13! 5.8,15.4! -5.8,15.4!", "belt", 0.5f, edge: Edge.Soft, casts: 0).Part(_leather, "5,12 12,11 13,20 6,21", "bag", 0.9f).Detail("w=bone6 r=blood4", "www\nwrw", 7, 15),
        Behind = rig => rig.Model.At(rig.Chest).Ball(_white, 8, 21, 3.6f, 3.4f),
        Crown = rig => rig.Model.Locks("gold0 rust2 gold3 gold4 gold5 gold6", "3,-17 -6,-19 -8.4,-9 2.8; 4,-17 -1,-16 -3,-11 2.4; 5,-15 9,-8 6,2 2.8")
            .Part(_white, $"1,-16 -3,-24 -3,-32 0,-34 3,-30 {4 + Meadow.Breath(step)},-18", "ear", 1, 0.05f).Part(_rose, "0,-20 -1,-27 0,-31 1.6,-27 1.8,-20", "pink", 0.6f, edge: Edge.Soft, casts: 0)
            .Part(_white, $"5,-16 6,-25 {11 + Meadow.Breath(step)},-31 14,-30! 12,-22 9,-15", "ear2", 1, -0.1f).Part("water0 water1 water2 water3 water4 water5", "-7,-13 -5,-18 2,-20 9,-16 8.4,-13 0,-15", "cap", 0.9f, 0.1f),
        Near = rig => rig.Model.At(new Bone(rig.Hand + V(-1, -2), -12)).Part(_white, "-6,-4! 4,-4! 4,3! -6,3!", "telegram", 0.3f, 0.2f).Stroke(_blood, 3, "-5,-3 -1,0 3,-3"),
    }.Draw(model, Look.Waits(step) with { Hip = V(0, -25), Neck = V(-4, -40), Foot = V(11, -1), OffFoot = V(-9, 0) }, ground);

    /// <summary>He owes four lifetimes of wages, and swells with each bill.</summary>
    /// <param name="swollen">From 0 to 3.</param>
    public static Model Arger(Model model, Vector2 ground, int step, int swollen) => new Look
    {
        Top = "gold0 gold1 gold2 gold3 gold4 gold5", Trim = _white, Legs = _blood, Boots = _night, Hair = _white, Hem = 26, Stout = 3 + swollen * 2.2f, Skin = swollen > 1 ? "rust1 rust2 rust3 rust4 rust5 rust6" : "skin1 leather2 leather4 leather5 leather6 leather6",
        Over = rig => rig.Model.At(rig.Chest).Part(_blood, $"{-5 - swollen * 2.4f},12! {5 + swollen * 2},12! {6 + swollen * 2.4f},15.4! {-6 - swollen * 2.6f},15.4!", "belt", 0.5f, edge: Edge.Soft, casts: 0).Ball(_gold, -2, 13.6f, 2.4f, 2.4f).Detail("g=gold6", "g.g.g\n.g.g.", -6, 5),
        Crown = rig => rig.Model.Locks(_white, "3,-17 -6,-19 -8,-11 2.8; 4,-17 -1,-16 -3,-12 2.4; 5,-14 10,-8 8,0 3; 6,-8 12,-2 9,5 2.6").Part(_night, "-5,-17 -3,-23 5,-24 8,-17 1,-18.6", "hat", 0.9f).Part(_gold, "-9,-15! -4,-17.6 6,-18 12,-16! 2,-16.4", "brim", 0.8f),
        Near = rig => rig.Model.At(new Bone(rig.Hand + V(-1, -2), -8)).Part(_white, "-5,-8! 4,-8! 4,7! -5,7!", "bill", 0.4f, 0.1f).Stroke(_night, 2, "-3,-5 2,-5").Stroke(_night, 2, "-3,-2 2,-2").Stroke(_night, 2, "-3,1 0,1").Ball(_blood, 1.6f, 4, 1.8f, 1.8f),
    }.Draw(model, Look.Waits(step) with { Hand = V(-11 - swollen * 2, -28), OffHand = V(13 + swollen * 2, -24) }, ground);

    /// <summary>
    /// Sash, visor, quill and ledger are each set by a different callback, so each follows its own
    /// joint. The spectacles come after the visor in Crown: g cells make the gold frames and w
    /// cells the sky-coloured glass, and the second lens is only two columns wide against three for
    /// the first. The pages are painted after the ledger in the same frame; they start at x 5,
    /// inside the cover's right edge at 6 to 7, and reach to 8, so they show as a strip along the
    /// side.
    /// </summary>
    public static Model HeadClerk(Model model, Vector2 ground, int step) => new Look
    {
        Top = _night, Trim = _white, Legs = _grey, Hair = _grey, Hem = 24,
        Over = rig => rig.Model.At(rig.Chest).Part("moss0 moss1 moss2 moss3 moss4 moss5", "-5,12! 5,12! 5.6,15! -5.6,15!", "sash", 0.5f, edge: Edge.Soft, casts: 0),
        Crown = rig => rig.Model.Part("leaf0 leaf1 leaf2 leaf3 leaf4 leaf5", "-11,-9.6! -6,-12.4 4,-12 4,-10! -3,-10", "visor", 0.8f, 0.1f).Detail("g=gold5 w=sky6", "ggg.gg\ngwg.gw\nggg.gg", -7, -9),
        Near = rig => rig.Model.At(new Bone(rig.Hand, -20)).Part(_white, "-1.4,-2! -3,-14 1,-19! 3,-12 1.4,-2!", "quill", 0.9f).Locks(_gold, "0,-3 0,2 -1,5 .8"),
        Far = rig => rig.Model.At(new Bone(rig.OffHand)).Part(_blood, "-5,-7! 6,-8! 7,5! -4,6!", "ledger", 0.5f).Part(_white, "5,-7! 7,-7! 8,4! 6.6,4.6!", "pages", 0.4f),
    }.Draw(model, Look.Waits(step), ground);

    /// <summary>He guards his masters from hope, with a silver tray.</summary>
    public static Model Crisp(Model model, Vector2 ground, int step) => new Look
    {
        Skin = _pale, Eye = "blood0 blood1 blood2 bone6 bone6 bone6", Top = "night0 night0 stone0 night1 stone1 night2", Trim = _white, Legs = _grey, Boots = _night, Hair = "stone0 stone1 stone2 stone3 stone4 stone5", Hem = 28,
        Over = rig => rig.Model.At(rig.Chest).Part(_white, "-4,1! 1,1! 0,13! -3,12!", "shirt", 0.6f, 0.1f, Edge.Soft).Part(_night, "-4,2! -1.6,3.4 1,2! 1,5! -1.6,4 -4,5!", "tie", 0.9f),
        Crown = rig => rig.Model.Locks("stone0 stone1 stone2 stone3 stone4 stone5", "3,-17 -5,-18 -8,-13 2; 5,-15 8,-10 5,-5 2.2").Detail("w=bone6", "w.w", -5, -2.4f, "face"),
        Near = rig => rig.Model.At(new Bone(rig.Hand + V(-1, -3))).Part(_steel, "-11,-1! 9,-1! 7,1.6! -9,1.6!", "tray", 0.8f, 0.1f, bands: Form.Metal).Part(_steel, "-7,-1.6! -6,-7 -1,-9.4 4,-7 5,-1.6!", "cover", 1, bands: Form.Metal).Ball(_gold, -1, -10, 1.2f, 1.2f),
        Far = rig => rig.Model.At(new Bone(rig.OffHand, 60)).Part(_steel, "-.8,-2! -1,-12! 1,-12! .8,-2!", "fork", 1),
    }.Draw(model, Look.Waits(step) with { Hand = V(-14, -34), Neck = V(1, -43) }, ground);

    /// <summary>A cure is bad for business.</summary>
    public static Model Ziam(Model model, Vector2 ground, int step) => new Look
    {
        Skin = _pale, Eye = "blood0 blood2 blood3 bone6 bone6 bone6", Top = _violet, Trim = _gold, Legs = _night, Hair = _white, Hem = 32, Stout = 0.6f,
        Behind = rig => Cape(rig, _night, 4 + Meadow.Breath(step)),
        Over = rig => rig.Model.At(rig.Chest).Part(_leather, "-5.4,14! 5.6,14! 6,16.4! -6,16.4!", "belt", 0.5f, edge: Edge.Soft, casts: 0).Detail("r=blood4 R=blood2 k=bone5 g=leaf4 G=leaf2 b=water4 B=water2", ".k..k..k.\nrRRgGGbBB\nrRRgGGbBB\n.R..G..B.", -5, 17),
        Crown = rig => rig.Model.Locks(_white, "5,-14 10,-8 9,2 2.6; 3,-16 -6,-17 -8,-9 2").Part(_night, "-6,-13 -5,-28! 7,-29! 8,-13", "hat", 0.9f, folds: "-5,-20 7,-21 1.2 -1").Part(_blood, "-6,-15! 8,-16! 8,-12.6! -6,-12!", "band", 0.6f, edge: Edge.Soft, casts: 0).Part(_night, "-12,-11! -6,-13.6 8,-13.6 14,-10.4! 2,-11.6", "brim", 0.8f, 0.1f).Detail("w=bone6", "w.w", -5, -2.4f, "face"),
        Near = rig => rig.Model.At(new Bone(rig.Hand, -14)).Part("leaf1 leaf3 leaf4 leaf5 leaf6 leaf6", "-1.4,-11! 1.4,-11! 1.4,-7 5,-1 3,3 -3,3 -5,-1 -1.4,-7", "flask", 1, 0.1f).Part(_wood, "-1.8,-13! 1.8,-13! 1.6,-10! -1.6,-10!", "cork"),
    }.Draw(model, Look.Waits(step), ground);

    /// <summary>Went to bed at four, in the rock, and has been looking for the bed ever since.</summary>
    public static Model Sleepwalker(Model model, Vector2 ground, int step) => new Look
    {
        Skin = "stone0 teal2 teal3 teal4 teal5 teal5", Top = "stone1 stone3 bone4 bone5 bone6 bone6", Trim = "stone1 stone3 bone4 bone5 bone6 bone6", Legs = "stone0 teal2 teal3 teal4 teal5 teal5", Boots = "stone0 teal2 teal3 teal4 teal5 teal5", Hair = "night0 night0 night1 night2 night3 night4", Hem = 34,
        Over = rig => rig.Model.At(rig.Chest).Stroke(_grey, 2, "-4,12 -4,32", "coat").Stroke(_grey, 2, "4,12 5,32", "coat"),
        Crown = rig => rig.Model.Part("water1 water2 water3 water4 water5 water6", "-7,-12 -5,-18 1,-21 8,-19 14,-15 16,-8! 12,-11 8,-12 0,-13.6", "nightcap", 1, folds: "0,-20 3,-14 1.6 -1.8; 7,-19 9,-13 1.6 -1.8").Ball(_white, 16, -7, 2.2f, 2.2f).Part(_white, "-8,-13.6! 8,-14.6! 8,-11.6! -8,-10.6!", "rim", 0.9f, 0.1f),
    }.Draw(model, Look.Breathes(new() { Hip = V(2, -25), Neck = V(1, -42), Hand = V(-17, -37), Elbow = -1, OffHand = V(-15, -40), OffElbow = -1, Foot = V(7, 0), OffFoot = V(-6, -2), Face = "shut", Wind = 1 }, step), ground);

    /// <summary>Somebody's friend. Nobody knows whose.</summary>
    public static Model UninvitedGuest(Model model, Vector2 ground, int step) => new Look
    {
        Top = "sky0 sky1 sky2 sky3 sky4 sky5", Trim = _gold, Legs = _violet, Boots = _blood, Hair = "rust0 rust1 rust2 rust3 rust4 rust5", Hem = 25, Stout = 1,
        Over = rig => rig.Model.At(rig.Chest).Detail("r=rose5 g=gold5 w=bone6", "r..w..g\n..g..r.\nw..r..w\n.g..w..", -4, 6),
        Crown = rig => rig.Model.Locks("rust0 rust1 rust2 rust3 rust4 rust5", "3,-17 -6,-19 -8.4,-9 2.6; 5,-15 9,-9 7,-1 2.6").Part(_rose, "-5,-15! 2,-32! 9,-16!", "party hat", 0.9f, 0.1f).Stroke(_gold, 4, "-3,-19 7,-20", "party hat").Stroke(_gold, 4, "-1,-24 5,-25", "party hat").Ball(_gold, 2, -32, 2.4f, 2.4f)
            .Part(_white, "-9,-11.4! 4,-12! 4,-8 0,-6 -3,-7.6 -6,-6 -9,-8", "mask", 0.6f, 0.1f).Detail("k=night0", "k..k", -6, -9.6f).Limb(_gold, "-6,-3 .9; -15,-4 1.4", "whistle"),
        Near = rig => rig.Model.At(new Bone(rig.Hand)).Part(_white, "-6,-2! 5,-2! 3,2! -4,2!", "plate", 0.8f).Part(_rose, "-4,-2! -3,-7! 3,-7! 3,-2!", "cake", 0.8f, 0.1f).Ball(_blood, 0, -8, 1.6f, 1.6f),
    }.Draw(model, Look.Waits(step), ground);

    /// <summary>
    /// Widens the cape from the shoulders down. The points at -2,1 and 6,1 and 11,6 don't depend on
    /// w, while lower ones take it in growing shares, up to twice w at the outer hem: x is 14 + 2w,
    /// so 20 for a w of 3 and 22 for 4. The folds use matching terms, and the outer one ends at 10
    /// + 2w, four units inside that hem for any w; change the outline and the folds together.
    /// Callers pass a base width plus the breath, which makes the cloth move with step. The part
    /// must keep the name "cape", because Flowers refers to it.
    /// </summary>
    private static void Cape(Rig rig, Tone cloth, float w) => rig.Model.At(rig.Chest)
        .Part(cloth, $"-2,1 6,1 11,6 {12 + w},16 {13 + w * 1.6f},27 {14 + w * 2},35! {9 + w * 1.6f},34 {6 + w},37! {2 + w * 0.5f},34 -3,36! 0,15", "cape", folds: $"7,5 {9 + w},18 {10 + w * 2},35 2.4 -3; 3,8 {5 + w * 0.5f},20 {4 + w},35 2.2 -2.6");

    /// <summary>
    /// Puts three blossoms on the part named "cape" and one gold line across the part named by the
    /// argument on, which is "coat" for its one caller. The blossoms' places are fixed and don't
    /// use the cape's width, so they hold still while the hem swings. They sit well inside the
    /// cloth at its narrower setting: with a w of 3 the edge is at x 15 by y 16, and the first
    /// blossom starts at x 8, y 12.
    /// </summary>
    private static void Flowers(Rig rig, string on) => rig.Model.At(rig.Chest).Detail("y=rose6 o=gold5", FLOWER, 8, 12, "cape").Detail("y=rose6 o=gold5", FLOWER, 11, 22, "cape").Detail("y=rose6 o=gold5", FLOWER, 6, 27, "cape").Stroke(_gold, 3, "-5,14 5,14", on);
}
