/*
 * Paints the pictures on the skill cards from vector shapes. Draw looks up a skill's number in
 * _motifs, runs the painter found there on a fresh Figure, and lets Finish turn the result into a
 * Canvas. The painters lean on a few helpers: Add for solid forms, Glow for lights, Dots for
 * sparks, and Gate, Sword and Arrow for props that recur. Coordinates count from the upper left
 * with y growing downward. Later shapes cover earlier ones, so the order of calls within a painter
 * is part of the picture.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Icons;

/// <summary>What is painted on the skill cards, in a field of 22 x 24.</summary>
internal static class SkillMotifs
{
    /// <summary>
    /// Each tone is six colour names, darkest first; the levels given to Line and Dots pick from
    /// them, 0 to 5. _ice and _blue hold the same names, as do _wood and _rock, so a change to one
    /// of a pair does not reach the other.
    /// </summary>
    private static readonly Tone _fire = "rust1 rust3 rust4 gold5 gold6 bone6", _ice = "water0 water2 water3 water4 water5 water6",
        _steel = "stone0 stone2 stone3 stone4 stone5 stone6", _wood = "earth0 earth1 earth2 earth3 earth4 earth5",
        _gold = "gold0 gold2 gold3 gold4 gold5 gold6", _bolt = "gold1 gold3 gold4 gold5 gold6 bone6",
        _rock = "earth0 earth1 earth2 earth3 earth4 earth5", _white = "night0 bone3 bone4 bone5 bone6 bone6",
        _red = "blood0 blood2 blood3 blood4 blood5 blood6", _green = "leaf0 leaf2 leaf3 leaf4 leaf5 leaf6",
        _blue = "water0 water2 water3 water4 water5 water6", _violet = "violet0 violet2 violet3 violet4 violet5 violet6";

    /// <summary>At this size a white heart would eat the flame: it begins later than on large pictures.</summary>
    private static readonly float[] _heat = [0.28f, 0.52f, 0.76f, 0.92f];

    /// <summary>
    /// The keys must cover the numbers that SkillSheet lists in its rows, or Draw throws on the
    /// missing one. Early forms such as 1000 need no entry, because SkillSheet points them at
    /// another skill's picture.
    /// </summary>
    private static readonly Dictionary<int, Action<Figure>> _motifs = new()
    {
        [0] = Blot,
        [1] = Fire, [2] = Spikes, [3] = Bolt, [4] = Crystals, [5] = Gathering, [6] = WholeSky,
        [8] = HolyBlast, [9] = Heart, [10] = Candle, [11] = Sprout, [12] = Metronome, [13] = Harp,
        [14] = Spyglass, [15] = ChargedArrow, [16] = Focus, [17] = Bag, [18] = ThreeArrows, [19] = SunArrows,
        [20] = GateBash, [21] = PowerBlow, [22] = Whirl, [23] = PolishedShield, [24] = Seal, [25] = LastStand,
    };

    /// <summary>
    /// Runs at 22 x 24 with zoom 1 and at 16 x 16 with zoom 0.7, from the same coordinates: 22 x
    /// 0.7 is 15.4, but 24 x 0.7 is 16.8. SkillSheet also cuts one pixel from each side, so nothing
    /// important belongs at the rim.
    /// </summary>
    public static Canvas Draw(int skill, int width, int height, float zoom)
    {
        var figure = new Figure(width, height) { Zoom = zoom };
        _motifs[skill](figure);
        return figure.Finish();
    }

    /// <summary>
    /// Shorthand for a plain form. Null bands stand for Form.Cloth, which cannot itself be a
    /// default value as it is no constant. The inner call has a single argument, so it goes to the
    /// Add that takes a Form and not back here.
    /// </summary>
    private static void Add(this Figure figure, Tone tone, Vector2[] outline, float[]? bands = null, string group = "", float lift = 0, float round = 1) =>
        figure.Add(new Form { Tone = tone, Outline = outline, Bands = bands ?? Form.Cloth, Group = group, Lift = lift, Round = round });

    /// <summary>
    /// The first outline is the form itself and the rest travel along in Also, so at least one must
    /// be given: with none, outlines[0] throws.
    /// </summary>
    private static void Glow(this Figure figure, Tone tone, params Vector2[][] outlines) =>
        figure.Add(new Form { Tone = tone, Outline = outlines[0], Also = outlines[1..], Glows = true, Bands = _heat });

    /// <summary>
    /// Also serves skills without a picture: SkillSheet.Place sends them to 0, 0, which is the
    /// first card of its last row, and that row holds skill 0.
    /// </summary>
    private static void Blot(Figure figure)
    {
        figure.Add("water0 water1 water2 water3 water4 water6", Curve("11,4 14,9 18,11 16,16 11,19 6,17 4,12 8,9"), Form.Metal);
        figure.Add("water0 water1 water2 water3 water4 water6", Oval(V(17, 18), 1.5f, 1.5f));
    }

    // Mira: the weather

    private static void Fire(Figure figure) => figure.Glow(_fire,
        Curve("11,21.5 5,19 3.6,14 6,9.5 7.4,12 8.4,6 12.5,2! 12.6,7 16,10.5 16.6,8! 18.6,14 17,19"));

    /// <summary>
    /// The tall middle spike comes after the outer two to stand in front of them, and the strip of
    /// ground comes last to hide the feet of all three at y 21.
    /// </summary>
    private static void Spikes(Figure figure)
    {
        figure.Add(_rock, Curve("2,21! 4.5,11! 8,21!"), Form.Metal);
        figure.Add(_rock, Curve("14,21! 17.5,8! 20,21!"), Form.Metal);
        figure.Add(_rock, Curve("6,21! 8,9! 11,3! 14,12! 15.5,21!"), Form.Metal);
        figure.Add(_rock, Curve("3,21.5! 5,18! 9,19.5! 13,17.5! 18,19! 19.5,21.5!"), lift: -0.2f);
    }

    /// <summary>
    /// The cloud reaches down to y 10 and the bolt starts at y 8, so the bolt must follow it to
    /// strike out of its front.
    /// </summary>
    private static void Bolt(Figure figure)
    {
        figure.Add("night0 night2 night3 night4 night5 night6", Curve("3,9 4,5.5 8,3.4 12,4 16,3.8 19,7 17,10 10,10"));
        figure.Add(_bolt, Curve("11,8! 16,8! 13,13! 17,13! 8,22! 10,15.5! 6,15.5!"), Form.Metal, round: 0.6f);
    }

    /// <summary>
    /// The middle crystal spans x 8 to 14 and overlaps both neighbours, which reach 9 and 12.5;
    /// painted last of the three, it stands in front. The bright line down x 11 is its ridge.
    /// </summary>
    private static void Crystals(Figure figure)
    {
        figure.Add(_ice, Curve("2.5,12! 5,9.5! 9,20! 6.5,21!"), Form.Metal);
        figure.Add(_ice, Curve("16.5,9! 19.5,11.5! 15.5,21! 12.5,20!"), Form.Metal);
        figure.Add(_ice, Curve("8,7! 11,2! 14,7! 13.5,21! 8.5,21!"), Form.Metal);
        figure.Line(_ice, 5, Line("11,3! 11,19!"));
    }

    private static void Gathering(Figure figure)
    {
        figure.Line(_violet, 5, Line("4,14 3.4,8 8,3.6 14,3.6 18.6,8 18,15 14,19"));
        figure.Line(_violet, 4, Line("18,20 11,21.6 5,19"));
        figure.Add(_blue, Curve("11,5! 14.6,11 14,15.6 11,17.4 8,15.6 7.4,11"), Form.Metal);
    }

    /// <summary>
    /// An umbrella: the canopy first, then the handle from just under its middle scallop (y 11.6)
    /// and two ribs from the top toward the scallops at x 8 and 14.
    /// </summary>
    private static void WholeSky(Figure figure)
    {
        figure.Add(_violet, Curve("2.4,13! 4,7.6 8,4.4 11,3.6 14,4.4 18,7.6 19.6,13! 16.6,11.6 14,13! 11,11.6 8,13! 5.4,11.6"), Form.Metal);
        figure.Line(_gold, 4, Line("11,12! 11,19! 12,20.4! 13.6,20!"));
        figure.Line(_violet, 1, Line("11,4! 8.4,12!"));
        figure.Line(_violet, 1, Line("11,4! 13.6,12!"));
        Dots(figure, _bolt, 5, "5,17 16,16 7,20 17,20 4,3 18,4");
    }

    // Corin: songs

    private static void HolyBlast(Figure figure)
    {
        figure.Glow("gold3 gold4 gold5 gold6 bone6 bone6",
            Curve("11,1.6! 12.6,8! 18.4,4.6! 14.6,10! 20.4,12! 14.6,14! 18.4,19.4! 12.6,16! 11,22.4! 9.4,16! 3.6,19.4! 7.4,14! 1.6,12! "
                + "7.4,10! 3.6,4.6! 9.4,8!"));
    }

    private static void Heart(Figure figure)
    {
        figure.Add("rose0 rose2 rose3 rose4 rose5 rose6", Curve("11,20.4! 4,13.6 3,8 6.6,4.4 11,7.4! 15.4,4.4 19,8 18,13.6"), Form.Hair);
        figure.Add(_white,
            Curve("9.6,8.6! 12.4,8.6! 12.4,11! 14.8,11! 14.8,13.6! 12.4,13.6! 12.4,16! 9.6,16! 9.6,13.6! 7.2,13.6! 7.2,11! 9.6,11!"), lift: 0.4f);
    }

    /// <summary>
    /// The dish starts at y 18 and the wax ends at 19, so the dish has to come later to cover the
    /// foot of the candle.
    /// </summary>
    private static void Candle(Figure figure)
    {
        figure.Glow(_fire, Curve("11,1.6! 14,6 13.4,9.4 11,10.4 8.6,9.4 8,6"));
        figure.Add(_white, Curve("8.6,11! 13.4,11! 13.4,19! 8.6,19!"));
        figure.Add(_gold, Curve("4.6,18! 17.4,18! 15,21.4! 7,21.4!"), Form.Metal);
        Dots(figure, _bolt, 4, "4,6 18,6 3,11 19,11");
    }

    private static void Sprout(Figure figure)
    {
        figure.Line(_green, 3, Line("11,20! 10.6,14 11.4,8!"));
        figure.Add(_green, Curve("10.6,14! 5,14 2.6,8.6! 8.4,8.6"), Form.Hair);
        figure.Add(_green, Curve("11.4,11! 12,5 18.6,2.6! 18,9.6"), Form.Hair);
        figure.Add(_wood, Curve("4,21.4! 7,18 11,17.4 15,18 18,21.4!"));
        Dots(figure, _white, 4, "5,4 16,14");
    }

    /// <summary>
    /// The arm leans out of the body, and the weight must stay on it: at y 7.4 the arm passes x
    /// 14.4, and the weight sits at 14.6. Move both together.
    /// </summary>
    private static void Metronome(Figure figure)
    {
        figure.Add(_wood, Curve("8.4,4! 13.6,4! 17.6,20.6! 4.4,20.6!"), round: 0.5f);
        figure.Add(_white, Curve("9.4,7! 12.6,7! 15,17! 7,17!"), round: 0.3f, lift: 0.4f);
        figure.Line(_wood, 0, Line("10,17! 16.4,3!"));
        figure.Add(_gold, Oval(V(14.6, 7.4), 2, 2), Form.Metal);
        figure.Line(_gold, 4, Line("5,19! 17,19!"));
    }

    private static void Harp(Figure figure)
    {
        // Strings go first so that the frame hides their ends. Each stops higher the further right
        // it stands, following the slanted foot of the frame: at x 8.5 it ends at y 18.6, at 14.5
        // at y 14.1.
        foreach (float x in (float[])[8.5f, 10.5f, 12.5f, 14.5f])
            figure.Line(_white, 4, [V(x, 6), V(x, 22 - (x - 4) * 0.75f)]);
        figure.Add(_gold, Curve("4.4,3.4 7,4.6 10,7.4 14,6.6 17.6,3.6 19,6 15.6,9.4 10,10 6.4,7.6 6.8,20! 4,21!"), Form.Metal, "frame");
        figure.Add(_gold, Curve("4,21.4! 5,18.6! 12,16 16.4,8! 18.6,8! 15,18 9,21.4"), Form.Metal, "frame");
    }

    // Duvo: bow and bag

    private static void Spyglass(Figure figure)
    {
        figure.Add(_white, Curve("1.6,12 6,7.4 11,5.8 16,7.4 20.4,12 16,16.6 11,18.2 6,16.6"), round: 0.5f, lift: 0.2f);
        figure.Add(_green, Oval(V(11, 12), 5, 5), Form.Hair);
        figure.Add("night0 night0 night0 night0 night1 night1", Oval(V(11, 12), 2.4f, 2.4f));
        Dots(figure, _white, 5, "9,9 10,9 9,10");
    }

    private static void ChargedArrow(Figure figure)
    {
        figure.Glow("water1 water3 water4 sky5 sky6 bone6", Curve("3,3! 11,4 17,9 15,14 10,17 5,11"));
        Arrow(figure, V(4.4, 4.4), V(19, 20.4));
    }

    /// <summary>
    /// The string runs straight down x 5 between the tips of the bow, and the star glows over both,
    /// centred on 9,12.
    /// </summary>
    private static void Focus(Figure figure)
    {
        figure.Add(_wood, Curve("5,2! 11,4 15.4,9 15.4,15 11,20 5,22! 4.6,20.4! 9.6,18 12.8,14.4 12.8,9.6 9.6,6 4.6,3.6!"), Form.Hair);
        figure.Line(_white, 4, Line("5,3.4! 5,20.6!"));
        figure.Glow(_bolt, Curve("9,7! 10,11! 14,12! 10,13! 9,17! 8,13! 4,12! 8,11!"));
    }

    /// <summary>
    /// The body covers the ends of the strap at y 9. Disc and red cross share the centre 11,15; the
    /// cross is 6 across and fits within the radius of 4.6.
    /// </summary>
    private static void Bag(Figure figure)
    {
        figure.Line(_wood, 3, Line("6,9! 7,4.4 11,3 15,4.4 16,9!"));
        figure.Add("leather0 leather1 leather2 leather3 leather4 leather5", Curve("3,9! 19,9! 20,20 17,21.4 5,21.4 2,20"), round: 0.7f);
        figure.Add(_white, Oval(V(11, 15), 4.6f, 4.6f), lift: 0.5f);
        figure.Add(_red, Curve("10,12! 12,12! 12,14! 14,14! 14,16! 12,16! 12,18! 10,18! 10,16! 8,16! 8,14! 10,14!"), lift: 0.2f);
    }

    /// <summary>
    /// All three slant at 45 degrees with their heads to the upper left; the long middle one comes
    /// last and lies on top.
    /// </summary>
    private static void ThreeArrows(Figure figure)
    {
        Arrow(figure, V(12, 3), V(19.6, 10.6));
        Arrow(figure, V(2.6, 11.4), V(10.6, 19.4));
        Arrow(figure, V(4.4, 4.4), V(18, 18));
    }

    /// <summary>
    /// Here the heads point to the lower left, so the arrows seem to fall out of the sun behind
    /// them.
    /// </summary>
    private static void SunArrows(Figure figure)
    {
        figure.Glow(_fire,
            Curve("13,0! 15,3! 18.4,1.6! 18.4,5! 22,6.4! 19.4,9! 21,12.4! 17.6,12.4! 16,15.4! 13,13.4! 10,15.4! 8.4,12.4! 5,12.4! 6.6,9! 4,6.4! "
                + "7.6,5! 7.6,1.6! 11,3!"));
        Arrow(figure, V(2.4, 14), V(8.6, 7.8));
        Arrow(figure, V(12.4, 21.4), V(18.6, 15.2));
        Arrow(figure, V(4.4, 20), V(15.6, 8.8));
    }

    // Aldric: the gate and the sword

    private static void GateBash(Figure figure)
    {
        Gate(figure, 3);
        Dots(figure, _bolt, 5, "2,4 3,5 1,12 2,12 2,20 3,19");
    }

    private static void PowerBlow(Figure figure)
    {
        figure.Glow("blood2 rust4 rust5 gold5 gold6 bone6", Curve("1.6,7! 7,2 15,3 20,9 20.4,17 17,22! 17.4,15 14.4,9.4 8.6,6.4"));
        Sword(figure, V(4.6, 20.4), V(17.4, 4.6));
    }

    /// <summary>
    /// Both sweeps go into one Glow call and so make one form; the sword follows to lie across
    /// them.
    /// </summary>
    private static void Whirl(Figure figure)
    {
        figure.Glow("stone2 stone4 stone5 stone6 stone6 stone6",
            Curve("4,14! 3,7.6 9,3 16,4.4 19.6,10! 15,7 10,6.4 6.4,9.4"), Curve("18,11! 19.4,17 13,21.6 6,20 2.6,15! 7.4,17.8 12,18 15.6,15.6"));
        Sword(figure, V(6.4, 17), V(16, 7));
    }

    /// <summary>
    /// Reached through entry 23 and open to other callers too. The painter only adds shapes; Finish
    /// is left to whoever made the Figure.
    /// </summary>
    public static void PolishedShield(Figure figure)
    {
        figure.Add(_gold, Curve("3.6,4.4! 11,2.6 18.4,4.4! 18,13 11,21.4! 4,13"), Form.Metal);
        figure.Add("water1 water2 water3 water4 water5 water6", Curve("5.6,6! 11,4.8 16.4,6! 16,12.4 11,18.6! 6,12.4"), Form.Metal);
        figure.Line(_white, 5, Line("8,14! 14,6.4!"));
        figure.Line(_white, 5, Line("9,15! 15,7.4!"));
    }

    /// <summary>
    /// The wax covers the lower part of the sheet and hangs over its edge at y 18. The lines of
    /// writing stay above y 10, where the wax begins.
    /// </summary>
    private static void Seal(Figure figure)
    {
        figure.Add("bone1 bone3 bone4 bone5 bone6 bone6", Curve("4,3! 18,3! 18,18! 4,18!"), round: 0.3f);
        figure.Line("bone1", 0, Line("6,6! 16,6!"));
        figure.Line("bone1", 0, Line("6,8.4! 13,8.4!"));
        figure.Add(_red, Curve("11,10 14,10.6 16.4,13 16,17 14,20 10.6,20.6 7.4,19 6,16 7,12.4"), Form.Metal);
        figure.Add(_red, Oval(V(11.2, 15.4), 2.6f, 2.6f), Form.Metal, lift: -0.1f);
    }

    /// <summary>
    /// The flames fill the field and the gate stands before them. At size 0.72 its 18 units take
    /// 12.96, so from top 8.4 it ends at 21.4, just above the foot of the flames at 21.6.
    /// </summary>
    private static void LastStand(Figure figure)
    {
        figure.Glow(_fire, Curve("1.4,21.6! 1.6,9! 4,12! 5.6,4! 8.4,7! 11,1.4! 13.6,7! 16.4,4! 18,12! 20.4,9! 20.6,21.6!"));
        Gate(figure, 8.4f, 0.72f);
    }

    // strength, speed and wisdom, for the level-up screen

    public static void PlainSword(Figure figure) => Sword(figure, V(3, 19), V(19.4, 2.6));

    /// <summary>
    /// Has no entry in _motifs, nor have PlainSword and OpenBook; callers bring their own Figure.
    /// Cuff and wing come after the leather because both lie over the shaft.
    /// </summary>
    public static void WingedBoot(Figure figure)
    {
        figure.Add("leather0 leather1 leather2 leather3 leather4 leather5", Curve("7,3! 14,3! 14,12 19,14.6 20.4,19! 6,19!"));
        figure.Add(_gold, Curve("6.6,2.6! 14.8,2.6! 14.8,5.4! 6.6,5.4!"), Form.Metal);
        figure.Add(_white, Curve("11,13! 6,13.4 3,10 2.6,5! 5,7 6,5.4! 7.4,8 9,7!"), lift: 0.3f);
        figure.Line("earth0", 0, Line("6,19.6! 20,19.6!"));
    }

    /// <summary>
    /// The pages meet in the fold at x 11. Their different lift, 0.3 and 0.1, keeps the two halves
    /// from looking alike.
    /// </summary>
    public static void OpenBook(Figure figure)
    {
        figure.Add(_violet, Curve("1.6,6! 11,7.6! 20.4,6! 20.4,19.4! 11,20.4! 1.6,19.4!"), round: 0.4f);
        figure.Add(_white, Curve("3,4! 7,3 11,5.6! 11,18.6! 7,16.4 3,17.4!"), round: 0.4f, lift: 0.3f);
        figure.Add(_white, Curve("11,5.6! 15,3 19,4! 19,17.4! 15,16.4 11,18.6!"), round: 0.4f, lift: 0.1f);
        figure.Glow(_bolt, Curve("11,5! 12.4,9.6! 17,11! 12.4,12.4! 11,17! 9.6,12.4! 5,11! 9.6,9.6!"));
    }

    /// <summary>The castle gate that he carries for a shield, its knocker polished.</summary>
    private static void Gate(Figure figure, float top, float size = 1)
    {
        // From here on, points are counted from the top middle of the gate, and the bone moves and
        // scales them: x runs from -7.4 to 7.4, y from 0 to 18.
        var gate = new Bone(V(11, top), 0, size);
        figure.Add(_steel, gate.Curve("-7.4,18! -7.4,6 -5,1.6 0,0 5,1.6 7.4,6 7.4,18!"), Form.Metal);
        figure.Add(_wood, gate.Curve("-5.4,17! -5.4,6.4 -3.6,3 0,1.8 3.6,3 5.4,6.4 5.4,17!"), round: 0.4f);
        foreach (float x in (float[])[-2.5f, 2.5f])
            figure.Line(_wood, 1, gate.Line($"{x:0.0},3! {x:0.0},17!"));
        figure.Line(_steel, 3, gate.Line("-5,6.4! 5,6.4!"));
        figure.Line(_steel, 3, gate.Line("-5,14.4! 5,14.4!"));
        // The bone places the centre, but the radii are plain numbers and must be scaled by hand:
        // at 0.72, 2.4 becomes 1.73. The height 10.4 is midway between the iron bands at 6.4 and
        // 14.4.
        figure.Add(_gold, Oval(gate.Place(0, 10.4f), 2.4f * size, 2.4f * size), Form.Metal);
    }

    private static void Sword(Figure figure, Vector2 hilt, Vector2 tip)
    {
        // Along the bone, y is 0 at the hilt and equals length at the tip. Only the blade
        // stretches; guard and grip keep their size. The blade narrows over its last 3 units and
        // starts at 4, so length must be well over 7. The guard, from 3 to 5, hides where it
        // starts.
        var sword = Bone.Along(hilt, tip);
        float length = Vector2.Distance(hilt, tip);
        figure.Add(_steel, sword.Place([V(-1.7, 4), V(-1.7, length - 3), V(0, length), V(1.7, length - 3), V(1.7, 4)]), Form.Metal, lift: 0.25f);
        figure.Add(_gold, sword.Curve("-4,3! 4,3! 4,5! -4,5!"), Form.Metal);
        figure.Add("leather0 leather1 leather2 leather3 leather4 leather5", sword.Curve("-1,-0.6! 1,-0.6! 1,3! -1,3!"));
    }

    private static void Arrow(Figure figure, Vector2 head, Vector2 end)
    {
        // Here y is 0 at the head and length at the feathers, and the drawing runs 1.4 past the
        // one and 1.2 past the other. The steel head ends at 3.4 and the feathers begin at length
        // - 3, so the shortest arrow, 8.8 long in SunArrows, still shows about 2.4 of bare shaft.
        var arrow = Bone.Along(head, end);
        float length = Vector2.Distance(head, end);
        figure.Add(_wood, arrow.Place([V(-0.7, 2), V(0.7, 2), V(0.7, length), V(-0.7, length)]), lift: 0.3f);
        figure.Add(_steel, arrow.Curve("0,-1.4! 2,3.4! 0,2.6! -2,3.4!"), Form.Metal, lift: 0.3f);
        figure.Add(_red,
            arrow.Place([V(0, length - 3), V(1.5, length - 1.6), V(1.5, length + 1.2), V(0, length), V(-1.5, length + 1.2), V(-1.5, length - 1.6)]),
            lift: 0.1f);
    }

    /// <summary>Sparks: single pixels without an outline.</summary>
    private static void Dots(Figure figure, Tone tone, int level, string places)
    {
        // Places are whole numbers as x,y with one space between pairs. A fraction or a doubled
        // space makes int.Parse throw.
        foreach (string place in places.Split(' '))
        {
            string[] at = place.Split(',');
            figure.Stamp("x", new Dictionary<char, (Tone, int)> { ['x'] = (tone, level) }, V(int.Parse(at[0]), int.Parse(at[1])), outlined: false);
        }
    }
}
