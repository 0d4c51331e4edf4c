/*
 * Draws two figures, a stargazer seated in the moon and a clockwork man, one step at a time; Named
 * registers both. Each method builds its figure from back to front and sets the origin again for
 * the head, adding the body's bob by hand because At does not add to the last origin. Parts that
 * hang together repeat the same sway or jab term, and must be changed together.
 */
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>She has waited a century for stars, and built somebody to wait with.</summary>
internal static class Observatory
{
    public static readonly Tone Hair = "gold1 gold3 gold4 gold5 gold6 bone6";

    /// <summary>She sits in the moon and dangles her feet, wrapped in the night that she will not give back.</summary>
    public static void Oriel(Sketch s)
    {
        // Moon, cloak and sitter all rise by up to two pixels, for nothing here stands on the
        // ground.
        int b = s.Of(0, -1, -2, -1), w = s.Sway;
        // Cloak, moon, legs and dress go on in that order, so she sits inside the crescent. The
        // legs swing against each other, 17 + w * 2 and 9 - w * 2, each shoe with its leg. After
        // the tilted telescope, At straightens the sketch for the arm that holds it.
        s.At(0, b).Part(Soot, $"-4,-72 -16,-62 -26,-40 {-31 + w},-10! -22,-16 {-16 + w},-3! -9,-14 {-1 + w},-6! 4,-40", "-12,-56 -17,-10 2.4 -2.4", 0.2f)
            .Strew("w=bone6 g=gold4", s.Step % 2 == 0 ? ".g./gwg/.g." : ".../.w./...", "-25,-22 -8,-18")
            .Strew("w=sky6", "w", "-18,-14 -27,-15 -14,-22 -22,-30 -4,-14")
            .Part("night2 night4 stone5 sky6 bone6 bone6", "-16,-82! -28,-68 -29,-46 -16,-29 6,-26 22,-34 30,-48! 18,-40 2,-38 -13,-45 -20,-62", lift: 0.05f)
            .Marks(".--./-..+/.++.", "-25,-54 -15,-38 0,-33")
            .Limb(Linen, $"14,-38 2.2; {17 + w * 2},-24 1.7", -0.1f).Shoe(Violet, 17 + w * 2, -20, 25, 0.8f).Limb(Linen, $"9,-36 2.3; {9 - w * 2},-22 1.8")
            .Shoe(Violet, 9 - w * 2, -18, 25, 0.8f)
            .Part(Blue, "-6,-68 5,-68 6,-54 16,-48 19,-35! 11,-33 4,-32! -8,-40 -8,-54", "0,-50 10,-44 12,-34 1.6 -1.8", 0.15f)
            .Seam(Gold, 4, "-8,-54 6,-54; 4,-34 11,-35 19,-37").Strew("w=gold6", "w", "-3,-46 5,-42 13,-44")
            .Then(9, -58, -32).Metal(Gold, "-8,-1.6! 4,-2! 4,-3! 14,-3! 14,-4! 22,-4! 22,4! 14,4! 14,3! 4,3! 4,2! -8,1.6!").Ball(Glass, 22, 0, 1.6f, 3.6f, 0.3f)
            .At(0, b).Limb(Blue, "-4,-64 3; -3,-55 3; 6,-56 3.2", 0.25f).Fist(Skins.Fair, 10, -57, 0, 0.85f);
        // Long hair goes behind the face and the fringe over it. The thread and star carry the
        // same w as the tip of the hat, or they would come off it.
        s.At(1, -76 + b).Locks(Hair, $"-5,-4 -14,4 {-12 + w},20 4.4; 6,-4 11,3 9,12 2.6", Edge.Hard).Skin(Skins.Fair, YOUNG)
            .Face(Skins.Fair, "gold3", "violet3", ".KKKK...KK/.wwwI...wI/.wwII...II/..ss....s./.g......../...m..m.../....mm....", y: -2)
            .Locks(Hair, "0,-8 -7,-6 -6,7 2.8; -1,-8 6,-8 8,-3 2.2").Locks(White, "1,-8 -2,-6 -3,-1 1.4")
            .Part(Navy, $"-9,-9 -7,-19 -12,-27 {-20 + w},-28! -9,-32 1,-23 8,-9", "-8,-19 2,-20 1.4 -1.4", 0.1f).Seam(Gold, 4, "-9,-12 7,-12")
            .Part(Navy, "-20,-3! -10,-10 4,-11 19,-9! 8,-6 -6,-5", lift: 0.2f, casts: 2)
            .Thread(Gold, 3, $"{-20 + w},-28 {-21 + w},-22").Rows("g=gold5 w=bone6", "..g../ggwgg/.ggg./.g.g.", -23 + w, -22);
    }

    /// <summary>Brass, in his wedding suit, with a fist up and a flower in his buttonhole. His key turns, and his heart is a pendulum.</summary>
    public static void Husband(Sketch s)
    {
        // Key is not an angle but the breadth of the key as it is seen: wide, narrower, edge-on,
        // wider.
        int b = s.Breath, key = s.Of(8, 5, 1, 5), jab = s.Of(0, 2, 0, -1);
        // At 8 the two wings sit 4.8 from the shaft with a radius of 5.8; at 1 they shrink to 0.6
        // and 1.6, which looks like a turn. Drawn first, the key sticks out from behind his back.
        s.At(-15, -50 + b).Limb(Steel, "0,0 1.6; -9,0 1.6").Ball(Steel, -12, -key * 0.6f, 3.6f, key * 0.6f + 1)
            .Ball(Steel, -12, key * 0.6f, 3.6f, key * 0.6f + 1);
        // The legs leave out b, so his feet keep still while the body bobs above them.
        s.At(0, 0).Limb(Steel, "4,-30 2.4; 10,-17 2; 8,-5 2", 0.1f).Ball(Gold, 10, -17, 3.2f, 3.2f).Shoe(Boots, 8, -1, 0, 1.2f)
            .Limb(Steel, "-5,-30 2.6; -5,-16 2; -11,-4 2", 0.2f).Ball(Gold, -5, -16, 3.4f, 3.4f).Shoe(Boots, -11, 1, 0, 1.2f);
        // The thread's end and the heart share Sway * 2 and swing as one pendulum. Jab moves the
        // two fists in opposite directions, each with its forearm.
        s.At(0, b).Limb(Steel, $"12,-56 2.4; 19,-47 2; {22 + jab},-56 2", 0.1f).Fist(Gold, 23 + jab, -60, -70, 1.7f)
            .Metal(Copper, "-13,-60 0,-64 14,-60 13,-44 8,-29! -8,-29! -12,-44", round: 1)
            .Ball(Gold, 5, -48, 6.6f, 7.6f).Ball(Soot, 5, -48, 4.8f, 5.8f).Thread(Gold, 4, $"5,-53 {5 + s.Sway * 2},-48")
            .Rows("r=blood4", "r.r/rrr/.r.", 4 + s.Sway * 2, -48)
            .Part(Teal, "-16,-60 -5,-64 -2,-50 -4,-34 -16,-18! -14,-38", "-9,-42 -13,-24 1.6 -1.6", 0.25f).Rows("w=bone6 g=gold5", ".w./wgw/.w.", -7, -58)
            .Part(White, "-1,-65! 4,-63! 9,-65! 9,-59! 4,-61! -1,-59!")
            .Limb(Teal, "-13,-57 4.4; -13,-46 3.4", 0.25f).Ball(Gold, -13, -42, 3.2f, 3.2f).Limb(Steel, $"-13,-40 2; {-13 - jab},-33 2", 0.2f)
            .Fist(Gold, -13 - jab, -28, 80, 1.8f);
        // The hat comes last because Then tilts the sketch by 8 degrees, and the clock face must
        // stay straight.
        s.At(3, -73 + b).Ball(Gold, 0, 0, 10, 10).Ball(Linen, 1, 0, 7.6f, 7.6f, 0.35f)
            .Face(Linen, "night0", "night0", "....s..../.KK...KK./.KK...KK./s.......s/....K..../.KKK.KKK./K.......K/....s....", -3, -4)
            .Then(-1, -8, -8).Part(Grey, "-6,0! -7,-13! 7,-13! 6,0!").Seam(Teal, 4, "-6,-3 6,-3").Limb(Grey, "-10,0 1.4; 10,0 1.4");
    }
}
