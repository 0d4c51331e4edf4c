/*
 * Holds recipes for props: each lambda adds parts, strokes and balls to a Model in units round
 * 0,0, with y growing downwards. A recipe runs only when Prop.Draw is called, once for every turn
 * and size, so it must give the same thing each time. What lies at 0,0 matters, because props are
 * turned about that point and placed by it. Draw leaves 96 cells on each side of it, so Gate,
 * which reaches 61 up, fits up to a zoom of about 1.5. Bottle, Spike, Spook and Teeth build a new
 * prop for the tone they are given.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Tones;

namespace Quillmere.Workshop.Animations;

/// <summary>Things that more than one owner throws, drops or holds up.</summary>
internal static class Things
{
    /// <summary>
    /// Both have six steps like those in Tones. They are read when a prop is drawn, so a change to
    /// _soot shows in the eyes, the bomb, the clock and the spook alike.
    /// </summary>
    private static readonly Tone _soot = "night0 night0 night1 night1 night2 night4", _glass = "water1 water3 water4 water5 water6 water6";

    /// <summary>Its point is at 0,0 and looks to the left.</summary>
    public static readonly Prop Arrow = new(model => model
        .Part("earth1 earth3 earth4 earth4 earth5", "4,-.6! 27,-.6! 27,.6! 4,.6!", "shaft").Part(Iron, "-1,0! 6,-2.8! 5,0! 6,2.8!", "point", lift: 0.4f)
        .Part(Red, "20,0! 24,-3.2! 30,-3.2! 27,0! 30,3.2! 24,3.2!", "feathers", 0.4f, 0.2f));

    /// <summary>
    /// The flap runs from the upper corners to 0,1, and the seal sits on that same point; move them
    /// together.
    /// </summary>
    public static readonly Prop Envelope = new(model => model
        .Part(Paper, "-8,-5.5! 8,-5.5! 8,5.5! -8,5.5!", "paper", 0.25f, 0.25f).Stroke(Paper, 1, "-7,-5! 0,1! 7,-5!", "paper").Ball(Red, 0, 1, 2, 2));

    /// <summary>
    /// Both long sides bend to the right by 1 at half height, so the sheet looks curved but stays
    /// 10 wide. The lines of writing are 3 apart and the last one is shorter.
    /// </summary>
    public static readonly Prop Page = new(model => model.Part(Paper, "-5,-7! 5,-7! 6,0 5,7! -5,7! -4,0", "paper", 0.3f, 0.25f)
        .Stroke(Storm, 2, "-2,-4 3,-4", "paper").Stroke(Storm, 2, "-2,-1 3,-1", "paper").Stroke(Storm, 2, "-2,2 1,2", "paper"));

    /// <summary>
    /// The stroke starts at -9,5, outside the vane's first point at -7,3, so a bare end of the
    /// quill sticks out.
    /// </summary>
    public static readonly Prop Feather = new(model => model.Locks(Paper, "-7,3 0,-4 9,-2 3", Edge.Hard).Stroke(Paper, 1, "-9,5 -1,-1 6,-2"));

    /// <summary>
    /// The folds start and end just inside corners of the outline, such as -8,-13 beside -8,-14,
    /// and the first two meet at -3,-3. If the outline changes, they must follow it.
    /// </summary>
    public static readonly Prop Rock = new(model => model.Part(Stone, "-15,-5! -8,-14! 5,-15! 15,-6! 16,6! 7,14! -8,13! -16,6!", "rock", 0.9f,
        bands: Form.Hair, folds: "-8,-13! -3,-3! -14,5! 1.4 1.6; -3,-3! 6,0! 8,12! 1.4 1.6; 5,-14! 7,-7! 3,-5! 1 -2"));

    /// <summary>
    /// Higher than it is wide, so that its outline changes when Spinning turns it; with equal radii
    /// it would stay the same.
    /// </summary>
    public static readonly Prop Coin = new(model => model.Ball(Brass, 0, 0, 3, 4.2f, bands: Form.Metal));

    /// <summary>
    /// The field repeats the rim's eight points further in, 10 for 13 at the sides and -14 for -17
    /// at the top. What it leaves free is the visible rim.
    /// </summary>
    public static readonly Prop Shield = new(model => model
        .Part(Brass, "-13,-14! 0,-17! 13,-14! 13,2 8,12 0,18! -8,12 -13,2", "rim", 0.6f, bands: Form.Metal)
        .Part(Frost, "-10,-11.6! 0,-14! 10,-11.6! 10,2 6,10 0,14.4! -6,10 -10,2", "field", 0.7f, folds: "0,-14 0,14 1.4 1.6").Ball(Brass, 0, -1, 3, 3));

    /// <summary>Stands on 0,0.</summary>
    public static readonly Prop Gate = new(model => model
        .Part(Iron, "-19,0! -19,-44! -14,-55 0,-61 14,-55 19,-44! 19,0!", "frame", 0.5f, bands: Form.Metal)
        .Part(Wood, "-16,-3! -16,-44! -12,-53 0,-57.6 12,-53 16,-44! 16,-3!", "boards", 0.3f, 0.15f,
            folds: "-8,-56 -8,-3 1.2 -2; 0,-58 0,-3 1.2 -2; 8,-56 8,-3 1.2 -2")
        .Part(Iron, "-18,-44! 18,-44! 18,-40! -18,-40!", "band", 0.6f, 0.2f).Part(Iron, "-18,-15! 18,-15! 18,-11! -18,-11!", "low band", 0.6f, 0.2f)
        .Ball(Brass, 0, -26, 5.5f, 6).Ball(Wood, 0, -25.6f, 2.8f, 3.2f).Ball(Brass, 0, -32, 2.6f, 2.6f));

    /// <summary>
    /// The lid comes last because it hangs over the iris: its lower edge is at -7.4 in the middle,
    /// while the iris reaches up to -8.6.
    /// </summary>
    public static readonly Prop Eye = new(model => model
        .Part(Paper, "-21,0! -10,-10 0,-12 10,-10 21,0! 10,9 0,11 -10,9", "white", 0.7f, 0.2f).Ball(Brass, 2, 0, 8.6f, 8.6f).Ball(_soot, 2.6f, 0, 2.4f, 7)
        .Part(Dusk, "-23,0! -11,-12 0,-14.6 11,-12 23,0! 11,-5.6 0,-7.4 -11,-5.6", "lid", lift: -0.2f));

    /// <summary>
    /// The corners are at -23 and 23 as on the lid of Eye, so one can take the other's place
    /// without a jump.
    /// </summary>
    public static readonly Prop ShutEye = new(model => model
        .Part(Dusk, "-23,0! -11,-11 0,-13 11,-11 23,0! 11,7 0,9 -11,7", "lid", lift: -0.2f).Stroke(_soot, 0, "-21,0 -10,5 0,6.4 10,5 21,0"));

    /// <summary>An upper jaw; its teeth hang over 0,0.</summary>
    public static readonly Prop Jaw = Teeth(Red, 7, 7), Fangs = Teeth("violet0 violet1 violet1 violet2 violet3 violet4", 3, 14);

    /// <summary>
    /// The fuse starts inside the ball, passes the neck and ends at 6,-16, where the spark at 7,-16
    /// covers its tip.
    /// </summary>
    public static readonly Prop Bomb = new(model => model
        .Locks(Paper, "0,-9 1,-15 6,-16 1.2").Part(Iron, "-3,-12! 3,-12! 3,-7! -3,-7!", "neck").Ball(_soot, 0, 0, 9.5f, 9.5f, bands: Form.Metal)
        .Ball(Sun, 7, -16, 2, 2));

    /// <summary>The hands point up, so that turning the whole turns the time.</summary>
    public static readonly Prop Clock = new(model => model.Ball(Brass, 0, 0, 16, 16, bands: Form.Metal)
        .Part(Paper, "0,-13 9.2,-9.2 13,0 9.2,9.2 0,13 -9.2,9.2 -13,0 -9.2,-9.2", "face", 0.2f, 0.3f)
        .Part(_soot, "-1,1! 0,-11! 1,1!", "minutes", casts: 0).Part(Red, "-1,-1! 7,4! -1,1.4!", "hours", casts: 0).Ball(Brass, 0, 0, 1.6f, 1.6f));

    /// <summary>
    /// One outline goes down the outer side and returns through the hollow at -3,2, so nothing has
    /// to be cut out.
    /// </summary>
    public static readonly Prop Crescent = new(model => model
        .Part(Sun, "4,-17! -8,-14 -15,-2 -11,11 1,17 14,11! 3,9 -3,2 -3,-9", "moon", 0.8f).Stroke(Brass, 0, "-10,-2 -8,0 -6,-1", "moon"));

    /// <summary>A reaching hand of shadow; its fingers point down.</summary>
    public static readonly Prop Hand = new(model => model
        .Locks(Shadow, "-9,-8 -22,-4 -20,10 3.6; -7,-4 -14,10 -9,24 3.6; -1,-3 -4,14 0,28 3.8; 5,-4 8,12 8,26 3.6; 9,-7 19,6 16,19 3.2", Edge.Hard)
        .Part(Shadow, "-3,-44! -8,-24 -12,-8 -7,2 6,2 13,-7 8,-24", "palm", edge: Edge.None, casts: 0));

    /// <summary>A rubber stamp; it prints at 0,0.</summary>
    public static readonly Prop RubberStamp = new(model => model
        .Part(Red, "-15,-4! 15,-4! 15,0! -15,0!", "rubber", 0.3f).Part(Wood, "-3,-12! -3,-22 -8,-30 0,-37 8,-30 3,-22 3,-12!", "handle", bands: Form.Hair)
        .Part(Wood, "-17,-13! 17,-13! 17,-4! -17,-4!", "block", 0.5f).Part(Brass, "-5,-16! 5,-16! 5,-13! -5,-13!", "collar"));

    /// <summary>
    /// The fold ends where it began, at 0,-8, and so forms a closed ring 8 from the middle, round
    /// the brass mark.
    /// </summary>
    public static readonly Prop Seal = new(model => model
        .Part(Red, "0,-13 8,-12 12,-5 14,3 8,11 0,12 -9,12 -12,4 -13,-5 -7,-10", "wax", 0.6f, bands: Form.Hair, folds: "0,-8 8,0 0,8 -8,0 0,-8 1.6 -2.4")
        .Locks(Brass, "-3,4 -1,-2 4,-5 1.8"));

    /// <summary>
    /// The filling stays inside the glass, 6.6 against 8 at its surface. That surface is part of
    /// the drawing, so it tilts when the bottle is turned.
    /// </summary>
    public static Prop Bottle(Tone filling) => new(model => model
        .Part(Wood, "-2,-14! 2,-14! 2,-10! -2,-10!", "cork").Part(_glass, "-3,-11! 3,-11! 3,-5! 8,0 7,7 0,10 -7,7 -8,0 -3,-5!", "glass", bands: Form.Metal)
        .Part(filling, "-6.6,0! 6.6,0! 5.6,6 0,8.4 -5.6,6", "filling", lift: 0.1f, edge: Edge.None, casts: 0));

    /// <summary>A horn, a thorn, a sting: its point is at 0,0 and looks up.</summary>
    public static Prop Spike(Tone tone) => new(model => model
        .Part(tone, "0,0! 3,16 8,32 9,44! -9,44! -6,28 -3,14", "spike", bands: Form.Metal, folds: "0,2 1,22 0,44 1.4 1.6"));

    /// <summary>
    /// The eyes at -1.6 and 3.6 and the mouth at 1 are centred on 1, not 0, so the spook looks a
    /// little to the right.
    /// </summary>
    public static Prop Spook(Tone tone) => new(model => model
        .Part(tone, "0,-11 7,-7 8,3 11,11! 5,9 2,13! -2,9 -7,12! -8,3 -7,-7", "sheet", lift: 0.3f).Ball(_soot, -1.6f, -4, 1, 1.8f)
        .Ball(_soot, 3.6f, -4, 1, 1.8f).Ball(_soot, 1, 2, 1.4f, 2.2f));

    /// <summary>
    /// Builds an upper jaw whose fangs may differ in length from the other teeth. Motions.Snap
    /// turns the same prop by 180 degrees for the lower jaw, so the teeth must point down towards
    /// 0,0.
    /// </summary>
    private static Prop Teeth(Tone gums, float tooth, float fang) => new(model =>
    {
        // Six teeth, at -17.5, -10.5, -3.5 and the same to the right; the half step added below
        // keeps the row even about the middle.
        for (int i = -3; i < 3; i++)
        {
            // The root follows the arch of the gums, from -8.825 at the inner teeth to -4.625 at
            // the outer ones. The second tooth from either end is the fang and gets 3 more. With 7
            // and 7 an inner tooth ends at 1.175 and a fang at 5.575; with 3 and 14 they end at
            // -2.825 and 12.575.
            float x = i * 7 + 3.5f, root = -9 + x * x / 70, tip = root + 3 + (i is -2 or 1 ? fang + 3 : tooth);
            // Each tooth is 7.2 wide at the root and they stand 7 apart, so neighbours overlap
            // slightly and leave no gap.
            model.Part(Paper, $"{x - 3.6f},{root}! {x + 3.6f},{root}! {x + 2.4f},{(root + tip) / 2} {x},{tip}! {x - 2.4f},{(root + tip) / 2}", $"tooth{i}",
                lift: 0.35f);
        }
        // Added after the teeth, because their flat roots reach above the lower edge of the gums
        // and are to be hidden there.
        model.Part(gums, "-24,0! -20,-9 -10,-14 0,-15 10,-14 20,-9 24,0! 12,-6.4 0,-8 -12,-6.4", "gums");
    });
}
