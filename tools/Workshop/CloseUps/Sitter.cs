using System.Numerics;
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;
using Face = Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.CloseUps;

/// <summary>
/// Somebody from the hair to the hips, looking to the left: the portrait, and a body under it. Places are counted from the portrait's corner.
/// </summary>
/// <param name="Clothes">Laid over the portrait's shoulders; they leave its collar free.</param>
internal sealed record Sitter(Func<Mood, Canvas> Bust, Tone Sleeve, Action<Sketch> Clothes)
{
    /// <summary>Elbow and wrist of an arm that has nothing to do.</summary>
    public const string FAR_ARM_DOWN = "1,78 3,100", NEAR_ARM_DOWN = "46,78 43,100";

    private const int WIDE = 168, HIGH = 150, LEFT = 60, TOP = 22;
    private const string TRUNK = "2,52 5,43 14,39.6! 17,46 24,49 31,46 34,38.6! 43,42 47,52 44,74 43,88 48,128! 0,128! 5,88 4,74",
        HAND = "-1,-3 2,-3.6 4,-7 6.4,-7.4! 6.4,-3.4 11,-3 13,0 11.4,3 4,4 -1,3", FINGERS = "8,-1 13,-1; 8,1.2 12,1.2";

    public static readonly Sitter
        Duvo = new(mood => HeroFaces.Duvo(Portrait.New(), mood).Finish(), Linen, Carrier),
        DuvoOffDuty = Duvo with { Clothes = s => Caped(Gown(s, Green, Gold)) },
        Nash = new(mood => BossFaces.Nash(mood, 4), Grey, Greatcoat),
        NashGrey = Nash with { Bust = mood => BossFaces.Nash(mood, 2) },
        Ilse = new(VelharthFaces.Ilse, Blue, s => Aproned(s, Blue)),
        Ma = new(VillagerFaces.MaTully, "blood0 blood1 blood2 rust2 rust3 rust4", s => Aproned(s, "blood0 blood1 blood2 rust2 rust3 rust4")),
        Sella = new(VillagerFaces.Sella, Grey, s => s.Part(Grey, TRUNK, "21,50 20,126 2 -2.4; 34,84 38,126 3 -3")
            .Strew("a=stone5 b=stone1", "aa/ab", "16,56 15,68 15,80 15,92")),
        Aldric = Plain(HeroFaces.Aldric, "rust0 rust1 blood2 rust2 rust3 rust4"),
        Mira = Plain(HeroFaces.Mira, "violet0 violet1 violet2 violet3 violet4 violet5"),
        Corin = Plain(HeroFaces.Corin, Teal),
        Renzo = new(OstreyFaces.Renzo, Linen, s => s.Part(Linen, TRUNK, "10,60 9,126 2 -2; 38,60 39,126 2 -2").Flat(Violet, "15,45! 24,49 33,44! 23,84!")
            .Ball(Red, 37, 54, 2.6f, 2.6f))
        { Skin = Skins.Tanned },
        Watchman = new(BossFaces.Watchman, Navy, s => s.Part(Navy, TRUNK, "14,56 11,126 3 -3; 32,56 36,126 3 -3")) { Skin = Ghost },
        Tova = new(NorwickFaces.Tova, Teal, s => Gown(s, Teal, Red)) { Skin = Skins.Tanned },
        Brand = new(NorwickFaces.Brand, Red, s => s.Part(Red, TRUNK, "23,50 22,126 2 -2").Strew("a=gold5 b=gold3", "aa/ab", "17,60 17,72 28,60 28,72")),
        LadyHallow = new(ForestFaces.LadyHallow, Violet, s => Gown(s, Violet, Wine)) { Skin = Pale },
        Crisp = new(ForestFaces.Crisp, Soot, s => s.Part(Soot, TRUNK).Flat(Linen, "17,46! 24,49 31,46! 23,78!")) { Skin = Pale };

    private Tone Skin { get; init; } = Skins.Fair;

    /// <param name="farArm">Elbow and wrist of the arm on the side that they look to.</param>
    /// <param name="holds">Drawn between the body and the hands.</param>
    public Canvas Draw(Face face, string farArm = FAR_ARM_DOWN, string nearArm = NEAR_ARM_DOWN, Action<Sketch>? holds = null) =>
        Draw(Mood.Of(face), farArm, nearArm, holds);

    public Canvas Draw(Mood mood, string farArm = FAR_ARM_DOWN, string nearArm = NEAR_ARM_DOWN, Action<Sketch>? holds = null)
    {
        var s = new Sketch(new(WIDE, HIGH), new(LEFT, TOP), 0).At(0, 0);
        var (far, near) = (Joints(farArm), Joints(nearArm));
        Arm(s, new(7, 52), far, -0.1f);
        Clothes(s);
        Arm(s, new(41, 52), near, 0.08f);
        holds?.Invoke(s);
        Hand(Hand(s, far), near);
        var bust = Bust(mood);
        var head = new Canvas(WIDE, HIGH).Draw(bust, LEFT, TOP + Portrait.SIZE - bust.Height);
        // Duvo's braid lies over her cloak.
        return head.Copy().Draw(s.Model.Finish(), 0, 0).Map((x, y, ink) => head[x, y] is { Material: Material.Rust } hair ? hair : ink);
    }

    /// <summary>Into a view, the middle of the face at x and the top of the head at y.</summary>
    public static Canvas Put(Canvas view, Canvas sitter, int x, int y, bool looksRight = false) => view.Draw(sitter, x - WIDE / 2, y - TOP, looksRight);

    private static Sitter Plain(Func<Model, Mood, Func<Model, Model>?, Model> head, Tone coat) =>
        new(mood => head(new Model(Portrait.SIZE, Portrait.SIZE + TOP).At(0, TOP), mood, null).Finish(), coat, s => s.Part(coat, TRUNK, "23,50 22,126 2 -2"));

    private static Vector2[] Joints(string arm) => [Shape.Line(arm)[0], Shape.Line(arm)[^1]];

    private void Arm(Sketch s, Vector2 shoulder, Vector2[] arm, float lift) =>
        s.Limb(Sleeve, $"{shoulder.X},{shoulder.Y} 6; {arm[0].X},{arm[0].Y} 5.2; {arm[1].X},{arm[1].Y} 4", lift);

    private Sketch Hand(Sketch s, Vector2[] arm)
    {
        var way = Vector2.Normalize(arm[1] - arm[0]);
        // The thumb stays on top, whichever way the arm points.
        string Turned(string points) => way.X >= 0 ? points : points.Replace(",-", "^").Replace(",", ",-").Replace('^', ',');
        return s.At(arm[1].X + way.X * 2, arm[1].Y + way.Y * 2, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI)
            .Skin(Skin, Turned(HAND)).Seam(Skin, 2, Turned(FINGERS)).At(0, 0);
    }

    private static void Carrier(Sketch s) => Caped(s.Part(Leather, TRUNK, "21,52 20,84 2 -2; 7,66 20,70 42,66 3 -1.6")
        .Strew("a=gold5", "a/a", "20,60 20,68 20,76")
        .Part(Moss, "5,86! 43,86! 48,128! 0,128!", "16,90 13,126 3 -2.6; 30,90 34,126 3 -2.6")
        .Part(Gold, "5,82! 43,82! 43,87! 5,87!", round: 0.4f).Part(Gold, "17,80! 25,80! 25,89! 17,89!", lift: 0.2f));

    private static Sketch Gown(Sketch s, Tone cloth, Tone sash) => s.Part(cloth, TRUNK, "16,84 12,126 3 -3; 32,84 36,126 3 -3", 0.15f)
        .Part(sash, "5,81! 43,81! 43,87! 5,87!");

    private static void Caped(Sketch s) => s
        .Part(Green, "-1,56! 3,43 12,38.5 19,41 25,42.6 31,38 41,40 48,46 50,58! 40,54 30,52 20,53 10,52",
            "12,39 16,45 20,52 2.4 -2; 36,40 32,45 28,52 2.4 -2")
        .Part(Gold, "21,43 23.6,41 26.4,43 26.4,46 23.6,47.6 21,46");

    private static void Greatcoat(Sketch s) => s.Part(Navy, "14,47! 34,46! 32,100! 14,100!", "22,50 22,98 2 -2")
        .Part(Grey, "1,54 4,42 12,38.4! 16,50 20,74 19,128! -2,128! 3,88", "9,76 7,126 3 -3")
        .Part(Grey, "48,54 44,41 35,37.4! 30,50 22,74 21,128! 51,128! 46,88", "36,76 39,126 3 -3")
        .Part(Grey, "8,41! 13,38! 20,68! 9,54!", lift: 0.2f).Part(Grey, "35,37! 41,41! 38,55! 24,68!", lift: 0.2f)
        .Strew("a=gold5 b=gold3", "aa/ab", "25,78 25,90 25,102");

    private static void Aproned(Sketch s, Tone dress) => s.Part(dress, TRUNK, "8,56 9,82 2 -2; 39,56 38,82 2 -2")
        .Part(Linen, "13,42! 17,42! 18,48! 30,48! 31,41! 35,42! 35,80! 42,128! 5,128! 12,80!", "12,82 35,82 2 -2.4; 18,86 15,126 2 -2", 0.15f, 0.6f);
}
