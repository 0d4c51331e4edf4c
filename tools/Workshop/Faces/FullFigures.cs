/*
 * Builds the whole figures of the four heroes on one size of canvas. Each method takes a model
 * from New, has HeroFaces draw the head and call back into Attire for the clothes, adds arms and
 * belongings in the order in which they overlap, and ends with Finish. Coordinates are counted
 * from the face, so negative ones are normal: the model shifts them by LEFT and by a top chosen
 * for each hero. Models are changed in place, which is why Axe and Umbrella return nothing and
 * many results are dropped.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>The four from hat to boots. Places are counted from their faces, so a head fits on without a seam.</summary>
internal static class FullFigures
{
    /// <summary>
    /// Counted from the face, x runs from -42 to 89 on this width. Aldric's axe blades, reaching
    /// from -36 to 80, need most of it.
    /// </summary>
    public const int WIDTH = 132, HEIGHT = 177;

    /// <summary>Where the faces stand in them.</summary>
    public const int LEFT = 42;

    private static readonly Tone _gold = "gold1 gold2 gold3 gold4 gold5 gold6", _white = "bone1 bone3 bone4 bone5 bone6 bone6",
        _leather = "leather0 leather1 leather2 leather3 leather4 leather5",
        _wood = "earth0 earth1 earth2 earth3 earth4 earth5", _steel = "stone0 stone1 stone2 stone3 stone5 stone6";

    /// <summary>
    /// The top is the room a hero needs above the face. The tip of Mira's pointed hat lies at -19,
    /// and her 21 brings it to row 2 of the canvas; Corin's feather, at -2, gets there with 4.
    /// </summary>
    private static Model New(int top) => new Model(WIDTH, HEIGHT).At(LEFT, top);

    /// <summary>
    /// The lambda puts on Duvo's clothes and then the cloak over them, both before the face. The
    /// arm on the right and its hand come before the bow, so the bow passes over the fingers. Each
    /// brace starts one unit above the end of its sleeve, as 46,70 does against 46,71, so no gap
    /// opens at the elbow.
    /// </summary>
    public static Canvas Duvo(Mood mood) =>
        HeroFaces.Duvo(New(2), mood, static on => Attire.Cloak(Attire.Duvo(on)))
            // the bag that everything is about
            .Part(_leather, "33,48! 37,47! 12,96! 7,95!", "strap", 0.6f, -0.1f)
            .Part(_leather, "-4,92 14,90 18,96 18,112 14,116 -4,116 -8,111 -8,97", "bag", 0.9f, 0.05f)
            .Part(_leather, "-8,96 16,94 18,98 16,104 5,108 -8,103", "flap", 0.7f, 0.2f)
            .Part(_white, "0,88! 10,86! 12,95! 1,96!", "letter", 0.3f, 0.3f).Part(_gold, "3,102 7,102 7,107 3,107", "lock", 1)
            .Limb("bone0 bone2 bone3 bone4 bone5 bone6", "39,52 5.2; 46,71 4.2", "sleeve2", -0.05f).Limb(_leather, "46,70 4.4; 44,90 3", "brace2", -0.05f)
            .Ball(Skins.Fair, 43.6f, 92, 3.4f, 3.8f, bands: Form.Skin)
            .Part(_wood, "58,34! 54,40 48,58 45,80 44,96 45,112 48,132 54,150 58,157! 56,158! 50,150 44,134 41,112 40,96 41,80 44,58 51,40 56,33!", "bow",
                0.9f, 0.1f)
            .Stroke(_white, 3, "57.5,35 57.5,156", bare: true)
            .Limb("bone0 bone2 bone3 bone4 bone5 bone6", "7,52 5.4; 0,70 4.4", "sleeve1", 0.05f).Limb(_leather, "0,69 4.6; 2,89 3.2", "brace1", 0.05f)
            .Ball(Skins.Fair, 3, 91.6f, 3.8f, 3.4f, bands: Form.Skin)
            .Finish();

    /// <param name="free">He has set the gate down, and has two hands for the first time.</param>
    public static Canvas Aldric(Mood mood, bool free = false, bool hasSword = true)
    {
        // Free wins over hasSword: when it is set he gets two axes and no sword, whatever hasSword
        // says. With both false he carries only the gate. Weapons at this stage lie under the arms
        // that follow.
        var aldric = HeroFaces.Aldric(New(2), mood, Attire.Aldric);
        if (free)
            Axe(aldric, 59, 126, "59,92 60,146", 1);
        else if (hasSword)
            aldric.Part(_steel, "57,94! 62,94! 61.5,160! 59.5,166! 57.5,160!", "blade", 1, 0.1f, bands: [-2, -0.1f, 0.55f, 0.62f])
                .Part(_gold, "50,90! 69,90! 69,94! 50,94!", "hilt", 0.9f).Limb(_leather, "59.5,78 2.4; 59.5,90 2.4", "grip")
                .Ball(_gold, 59.5f, 75.6f, 3.4f, 3.4f);
        // arms and their plates
        if (free)
        {
            // The fist comes after the axe on this side, so it closes over the handle that begins
            // at 59,92.
            aldric.Limb(Attire.Mail, "47,56 7; 58,74 6", "arm2", -0.05f).Limb(_steel, "58,73 6.4; 59,94 4.8", "brace2", -0.05f, Form.Metal)
                .Ball(_steel, 59.4f, 97, 5, 4.8f, bands: Form.Metal);
            // Axe writes a thickness behind both points of the handle, so "-14,92 -16,146" becomes
            // "-14,92 2.4; -16,146 2.4"; the points must therefore be parted by exactly one space.
            // The way of -1 mirrors blade and spike, which puts the edge of the blade at -36. The
            // x in the names keeps the parts of the two axes apart.
            Axe(aldric, -15, 126, "-14,92 -16,146", -1);
            aldric.Limb(Attire.Mail, "0,56 7.4; -12,74 6.2", "arm1", 0.05f).Limb(_steel, "-12,73 6.6; -14,94 5", "brace1", 0.05f, Form.Metal)
                .Ball(_steel, -14.4f, 97, 5.2f, 4.8f, bands: Form.Metal);
        }
        else
        {
            aldric.Limb(Attire.Mail, "47,56 7; 57,70 6", "arm2", -0.05f).Limb(_steel, "57,69 6.4; 60,80 4.8", "brace2", -0.05f, Form.Metal)
                .Ball(_steel, 60, 82, 5, 4.4f, bands: Form.Metal);
            // The gate goes in between the arms: over the right one with its brace and fist, and
            // under the left one.
            Attire.Gate(aldric);
            aldric.Limb(Attire.Mail, "0,56 7.4; -10,72 6.2", "arm1", 0.05f);
        }
        // Pauldrons come after both arms, so that they can cover the tops of the sleeves.
        return Attire.Pauldrons(aldric).Finish();
    }

    /// <param name="way">Which side the blade is on: -1 left, 1 right.</param>
    private static void Axe(Model aldric, int x, int y, string handle, int way) =>
        aldric.Limb(_wood, handle.Replace(" ", " 2.4; ", StringComparison.Ordinal) + " 2.4", $"handle{x}")
        .Part(_steel,
            $"{x + 2 * way},{y + 2}! {x + 10 * way},{y - 4} {x + 19 * way},{y - 7}! {x + 21 * way},{y + 8} "
                + $"{x + 18 * way},{y + 22}! {x + 10 * way},{y + 17} {x + 2 * way},{y + 12}!",
            $"head{x}", 0.7f, 0.05f, bands: Form.Metal)
        .Part(_steel, $"{x - 2 * way},{y + 2}! {x - 8 * way},{y + 1} {x - 12 * way},{y + 7}! {x - 8 * way},{y + 12} {x - 2 * way},{y + 12}!", $"spike{x}",
            0.7f, bands: Form.Metal).Part(_gold, $"{x - 3},{y}! {x + 3},{y}! {x + 3},{y + 14}! {x - 3},{y + 14}!", $"socket{x}", 0.8f);

    /// <param name="fights">Some weather just wants hitting with an umbrella.</param>
    public static Canvas Mira(Mood mood, bool fights = false)
    {
        Tone robe = "violet0 violet1 violet2 violet3 violet4 violet5", hair = "night1 night2 night3 night4 night5 night6";
        // Both manes go in before HeroFaces.Mira draws the rest of her, so this hair falls behind
        // the robe.
        var mira = New(21)
            .Part(hair, "32,24 42,36 47,60 44,84! 38,74 35,88! 30,60", "mane", 0.9f, -0.1f, bands: Form.Hair, folds: "38,36 42,60 41,80 2.6 -2.4")
            .Part(hair, "9,24 2,40 1,64 5,82! 9,70 13,80! 14,50", "mane2", 0.9f, -0.15f, bands: Form.Hair);
        // Raised, the umbrella passes behind her body. Its pivot at -20,70 lies in the fist drawn
        // later at -19.6,70.6, and a turn of 2.86, somewhat short of half a circle, brings the tip
        // to about -38,7, up and to the left.
        if (fights)
            Umbrella(mira, -20, 70, 2.86f, 66);
        // Passing a dress also chooses the pointed hat; without one she would get the hat that
        // hangs down behind.
        HeroFaces.Mira(mira, mood, static on => Attire.Capelet(Attire.Mira(on)));
        // At rest it hangs straight in front of the robe with its tip at -7,150. The sleeve and
        // hand are added later and so close over the stick.
        if (!fights)
            Umbrella(mira, -7, 66, 0, 84);
        // wide sleeves with inky cuffs, and an envelope that she has not opened for six years
        mira.Part(robe, "38,48 44,54 49,70 50,84 43,90 37,84 36,66", "sleeve2", 0.9f, -0.05f, folds: "42,56 45,72 45,88 2.4 -2")
            .Part(Attire.Ink, "37,84 43,90 50,84 50,88 43,94 37,88", "ink2", 0.7f)
            .Part(_white, "38,86! 52,89! 50,99! 36,96!", "envelope", 0.3f, 0.2f).Stroke("blood1 blood2 blood3 blood4 blood5 blood6", 2, "43,92 45,92.4")
            .Ball(Skins.Fair, 41.6f, 93, 3.4f, 3, bands: Form.Skin);
        if (fights)
            mira.Part(robe, "8,48 0,50 -10,56 -18,64 -14,72 -4,72 8,66", "sleeve1", 0.9f, 0.05f, folds: "4,54 -6,62 -14,68 2.4 -2")
                .Part(Attire.Ink, "-18,63 -21,66 -16,74 -13,72", "ink1", 0.7f)
                .Ball(Skins.Fair, -19.6f, 70.6f, 3.6f, 3.4f, bands: Form.Skin);
        else
            mira.Part(robe, "9,48 2,54 -3,68 -6,80 1,87 8,82 11,66", "sleeve1", 0.9f, 0.05f, folds: "5,56 1,72 1,86 2.4 -2")
                .Part(Attire.Ink, "-6,79 1,86 8,81 8,85 1,91 -6,84", "ink1", 0.7f)
                .Ball(Skins.Fair, -6, 86, 3.6f, 3.4f, bands: Form.Skin);
        return mira.Finish();
    }

    /// <summary>Rolled up, for it has never rained. Its tip points down, turned by so many radians.</summary>
    private static void Umbrella(Model mira, float x, float y, float turn, float length)
    {
        Tone cloth = "water0 water1 water1 water2 water3 water4";
        string At(float side, float down)
        {
            // Side runs across the umbrella and down runs along it from the pivot. Without a turn,
            // At(4, -19) from -7,66 is simply -3,47; as y grows downwards, a small positive turn
            // swings the tip to the left.
            var (sin, cos) = MathF.SinCos(turn);
            return $"{x + side * cos - down * sin},{y + side * sin + down * cos}";
        }
        // Only the lower end follows the length, while crook, bulge and ribbon keep their places.
        // The length must stay above 54, or the corners at length - 4 would climb past the bulge
        // at 50 and the outline would cross itself.
        mira.Limb(_wood, $"{At(0, -14)} 1.6; {At(0, 20)} 1.6", "stick")
            .Limb(_wood, $"{At(0, -14)} 1.8; {At(4, -19)} 1.8; {At(8, -15)} 1.6", "crook", edge: Edge.None)
            .Part(cloth, $"{At(-2, 16)}! {At(2, 16)}! {At(6, 28)} {At(5, 50)} {At(1, length - 4)}! {At(-1, length - 4)}! {At(-5, 50)} {At(-6, 28)}",
                "umbrella", 0.9f, 0.1f, folds: $"{At(-2, 20)} {At(-3, 40)} {At(0, 70)} 2 -2.4; {At(2, 20)} {At(3, 40)} {At(0, 70)} 2 -2.4")
            .Part(_gold, $"{At(-5.6f, 38)}! {At(5.6f, 37)}! {At(5.4f, 41)}! {At(-5.4f, 42)}!", "ribbon", 0.6f)
            .Limb(_gold, $"{At(0, length - 6)} 1.2; {At(0, length)} 0.8", "tip");
    }

    public static Canvas Corin(Mood mood)
    {
        // The lute covers the arm on the right, whose hand is then set on the neck at 45,66. The
        // other arm comes after the strings, so that its hand plays over them.
        return HeroFaces.Corin(New(4), mood, Attire.Corin)
            // the lute is held as one holds somebody who is late
            .Limb(Attire.Tails, "43,52 6; 53,70 5", "arm2", -0.05f).Limb(Attire.Tails, "53,69 5.2; 44,84 4", "arm2", -0.05f)
            .Part(_wood, "-6,92 -4,80 6,74 18,76 28,84 30,96 24,107 10,110 -1,104", "lute", 0.9f, 0.15f)
            .Ball("earth0 earth0 earth0 earth1 earth1 earth1", 13, 92, 5.4f, 5, 0, Form.Cloth)
            .Part(_wood, "24,82! 50,58! 53,62! 28,88!", "neck of the lute", 0.7f, -0.05f).Part(_leather, "49,58! 58,57! 60,62! 52,63!", "pegs", 0.7f)
            .Stroke(_white, 3, "3,99 50,60", bare: true).Stroke(_white, 4, "5,101 51,62", bare: true)
            .Ball(Skins.Fair, 45, 66, 3.6f, 4, bands: Form.Skin)
            .Limb(Attire.Tails, "4,52 6.2; -5,70 5.2", "arm1", 0.05f).Limb(Attire.Tails, "-5,69 5.4; 7,86 4.2", "arm1", 0.05f)
            .Part(_white, "4,82! 10,87! 7,92! 1,88!", "cuff", 0.6f, 0.1f)
            .Ball(Skins.Fair, 10, 91, 4, 3.4f, bands: Form.Skin).Stroke(_gold, 4, "12,90 12,91")
            .Finish();
    }
}
