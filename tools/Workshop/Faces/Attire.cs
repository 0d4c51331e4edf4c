/*
 * Clothes the four heroes from the neck down by adding named parts to a Model that the caller
 * passes in. Each method adds its garments roughly from back to front, then returns the model so
 * that the next call can go on with it. The body methods Duvo, Aldric, Mira and Corin come first.
 * Cloak, Pauldrons, Gate and Capelet stand apart from them, so that a caller can put arms or other
 * parts in between. Folds, outlines and strokes are plain text in one shared set of places, so
 * moving a garment means moving whatever lies on it too.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Faces;

/// <summary>What the four wear below the neck, on whole figures and in close-ups alike. Places are counted from their faces.</summary>
internal static class Attire
{
    /// <summary>
    /// Each string becomes a Tone of six colour names, in shading order. Where a ramp has fewer
    /// steps to give, a name is repeated or borrowed from a neighbour, as _cloak does with moss4
    /// and moss5, and the count stays at six.
    /// </summary>
    private static readonly Tone _gold = "gold1 gold2 gold3 gold4 gold5 gold6", _steel = "stone0 stone1 stone2 stone3 stone5 stone6",
        _cloak = "leaf0 leaf1 leaf2 leaf3 moss4 moss5", _robe = "violet0 violet1 violet2 violet3 violet4 violet5";

    /// <summary>
    /// Mail and _steel are both stone, but Mail starts with stone0 twice and stops at stone4, while
    /// _steel goes on to stone6. That keeps the mail duller than the plates beside it.
    /// </summary>
    public static readonly Tone Mail = "stone0 stone0 stone1 stone2 stone3 stone4", Surcoat = "rust0 rust1 blood2 rust2 rust3 rust4",
        Ink = "night0 night1 night1 night2 night2 night3", Tails = "teal0 teal0 teal1 teal2 teal3 teal4";

    /// <summary>
    /// Adds only the inside of the cloak, as the first part and so behind the legs. The collar and
    /// clasp come from Cloak, in the same _cloak tone, and belong on top of the jerkin that is made
    /// here.
    /// </summary>
    public static Model Duvo(Model on)
    {
        Tone tunic = "moss0 moss1 moss2 moss3 moss4 moss5", hose = "bone0 bone1 bone2 bone3 bone4 bone5",
            boots = "leather0 earth1 leather2 earth3 earth4 earth5";
        // Limbs overlap where they change material: the hose of leg2 ends at y 122 with width 5.4,
        // while its boot starts at y 118 with width 6, so the wider boot swallows the end and no
        // gap shows. The skirt starts at y 80 and the jerkin ends at 86, and the belt lies across
        // that overlap. The four gold buttons stand 8 apart and bend from x 21 to 20 and back,
        // along the jerkin's middle fold.
        return on
            // the cloak's dark inside, and the part that the wind takes
            .Part(_cloak, "6,46 40,46 50,84 60,122 66,150! 56,146 50,154! 42,147 34,155! 26,148 16,154! 10,146 0,150! -2,110 2,70", "lining", 0.5f, -0.45f,
                folds: "30,70 36,110 44,152 5 -5; 14,70 12,110 10,150 5 -5")
            .Limb(hose, "28,92 7.6; 31,122 5.4", "leg2", -0.2f).Limb(boots, "31,118 6; 34,138 5.4; 34,158 3.9", "boot2", -0.15f)
            .Part(boots, "30,155 38,154 41,160 48,165 50,170! 30,170! 29,162", "foot2", 0.9f, -0.1f)
            .Limb(hose, "18,92 8; 14,122 5.6", "leg1").Limb(boots, "14,118 6.2; 11,138 5.6; 11,158 4", "boot1")
            .Part(boots, "7,155 15,155 16,163 16,171! -7,171! -6,167 1,162", "foot1", 0.9f, 0.05f)
            .Part(Leather, "7,114! 21,114! 21,119 7,119", "cuff1", 0.8f, 0.1f).Part(Leather, "25,114! 38,114! 38,119 25,119", "cuff2", 0.8f, -0.1f)
            .Part(tunic, "12,80 34,80 38,104! 32,100 27,107! 20,101 13,106! 7,103!", "skirt", 0.7f, folds: "17,84 15,104 3 -2.6; 28,84 30,104 3 -2.6")
            .Part(Leather, "9,46 20,42 30,42 38,46 39,56 35,68 34,74 36,86! 10,86! 12,74 11,66 7,56", "jerkin", 0.85f,
                folds: "22,46 20,66 22,86 2 -2; 11,62 20,67 35,63 3 -1.6")
            .Stroke(_gold, 3, "21,52 21,53", "jerkin").Stroke(_gold, 3, "20,60 20,61", "jerkin").Stroke(_gold, 3, "20,68 20,69", "jerkin")
            .Stroke(_gold, 3, "21,76 21,77", "jerkin")
            .Part(_gold, "10,81! 36,81! 36,85! 10,85!", "belt", 0.4f, casts: 1).Part(_gold, "19,79! 26,79! 26,87! 19,87!", "buckle", 0.8f, 0.2f);
    }

    /// <summary>
    /// Needs the body first: the collar runs from about y 38 to 56 and has to cover the jerkin's
    /// neckline at 42. The clasp follows the cloth that it holds.
    /// </summary>
    public static Model Cloak(Model on) => on
        .Part(_cloak, "0,52! 3,43 12,38.5 19,41 25,42.6 31,38 41,40 47,46 48,56! 40,52 30,50 20,51 10,50", "cloak", 0.9f,
            folds: "12,39 16,45 20,50 2.4 -2; 36,40 32,45 28,50 2.4 -2")
        .Part(_gold, "21,43 23.6,41 26.4,43 26.4,46 23.6,47.6 21,46", "clasp", 1);

    /// <summary>
    /// The order does the layering: cape, far leg, near leg, knees, skirt, plate, belt, scarf. The
    /// plate ends at y 86 and the skirt begins at 82, and the belt from 82 to 88 hides the join.
    /// Pauldrons are not included, because the arms must come between.
    /// </summary>
    public static Model Aldric(Model on)
    {
        Tone cape = "rust0 blood1 blood1 blood2 rust2 rust3";
        // Each knee is a gold ball with a smaller steel one over it, set a little up and to the
        // left. For the near knee gold spans x 0.9 to 16.1 and steel 1.8 to 14.2, which leaves a
        // rim of 0.9 on one side and 1.9 on the other. Pauldrons uses the same trick.
        return on
            .Part(cape, "2,46 44,46 54,84 58,124 62,150! 52,147 46,154! 36,148 26,153! 14,147 2,152! -6,147 -12,150! -10,110 -4,70", "cape", 0.5f, -0.3f,
                folds: "42,70 46,110 50,152 5 -4; 4,70 0,110 -4,150 5 -4")
            .Limb(Mail, "33,92 9.4; 36,122 7", "leg2", -0.2f).Limb(_steel, "36,120 7.4; 38,142 6.4; 38,158 4.8", "greave2", -0.15f, Form.Metal)
            .Part(_steel, "33,154 43,153 46,160 54,165 56,171! 33,171! 32,162", "foot2", 0.9f, -0.1f, bands: Form.Metal)
            .Limb(Mail, "14,92 10; 9,122 7.2", "leg1").Limb(_steel, "9,120 7.8; 6,142 6.6; 6,158 5", "greave1", 0, Form.Metal)
            .Part(_steel, "1,154 11,154 12,163 12,171! -13,171! -12,166 -4,161", "foot1", 0.9f, 0, bands: Form.Metal)
            .Ball(_gold, 8.5f, 121, 7.6f, 7).Ball(_steel, 8, 120.4f, 6.2f, 5.6f, bands: Form.Metal).Ball(_gold, 36.5f, 121, 7, 6.6f)
            .Ball(_steel, 36, 120.4f, 5.6f, 5.2f, bands: Form.Metal)
            .Part(Surcoat, "6,82 41,82 46,112! 40,109 33,116! 24,110 14,115! 8,110 1,112!", "skirt", 0.7f,
                folds: "14,86 11,114 3 -2.6; 24,86 24,112 3 -2.6; 34,86 37,112 3 -2.6")
            .Part(_steel, "2,48 14,42 34,42 46,48 47,62 42,76 40,86! 7,86! 5,76 0,62", "plate", 0.9f, bands: Form.Metal,
                folds: "23,46 22,66 23,86 2 1.2; 4,68 22,74 43,67 3 -1.6")
            .Part(Leather, "5,82! 42,82! 42,88! 5,88!", "belt", 0.4f).Part(_gold, "18,80! 28,80! 28,90! 18,90!", "buckle", 0.8f, 0.2f)
            .Part(Surcoat, "6,50! 9,41 17,39.4 24,43 32,38.4 41,41 44,50! 34,53 24,54 14,53", "scarf", 0.9f,
                folds: "14,41 22,48 26,54 2.2 -2; 36,40 30,46 26,53 2.2 -2");
    }

    /// <summary>They lie over his arms.</summary>
    public static Model Pauldrons(Model on) => on
        .Ball(_gold, 47.6f, 53, 10, 9, 0.3f).Ball(_steel, 47, 52, 8.6f, 7.6f, 0.3f, Form.Metal)
        .Ball(_gold, -0.6f, 53, 10.6f, 9.4f, -0.3f).Ball(_steel, -1, 52, 9, 8, -0.3f, Form.Metal);

    /// <summary>A castle gate for a shield. Its knocker is polished: please use it.</summary>
    public static Model Gate(Model on)
    {
        // The wood repeats the steel outline 4 units further in, at x -34 to 5 within -38 to 9,
        // and what is left uncovered is the frame. The result of the call is dropped here and in
        // the loops, so this relies on Part and Stroke changing the model itself.
        on.Part(_steel, "-38,160! -38,92 -34,82 -24,74 -14,72 -3,75 6,84 9,94 9,160!", "gate", 0.4f, bands: Form.Metal)
            .Part(Wood, "-34,156! -34,94 -30,85 -22,78 -14,76 -5,79 2,86 5,95 5,156!", "wood", 0.35f, 0.1f, casts: 0,
                folds: "-25,78 -25,156 2.4 -2.6; -15,76 -15,156 2.4 -2.6; -5,78 -5,156 2.4 -2.6");
        // Three bands, 6 high. The height goes into the name as well, so that each band is a part
        // of its own: band98, band124, band146.
        foreach (int y in (int[])[98, 124, 146])
            on.Part(_steel, $"-36,{y}! 7,{y}! 7,{y + 6}! -36,{y + 6}!", $"band{y}", 0.6f, 0.1f, bands: Form.Metal);
        // Rivets sit 3 below the top of their band, which is its middle: 98 gives 101, 124 gives
        // 127, 146 gives 149. The middle band has only the two outer ones, since the knocker hangs
        // where the others would be. Move a band and its rivets must follow by hand.
        foreach (var (x, y) in ((int, int)[])[(-31, 101), (-20, 101), (-9, 101), (2, 101), (-31, 127), (2, 127), (-31, 149), (-20, 149), (-9, 149), (2, 149)])
            on.Stroke(_steel, 5, $"{x},{y} {x + 1},{y}").Stroke(_steel, 1, $"{x},{y + 1} {x + 1},{y + 1}");
        // The ring of the knocker is a gold ball with a smaller one of wood on top, so the hole is
        // paint and not a gap. It must come after the middle band, which it overlaps.
        return on.Ball(_gold, -14.5f, 112, 4.4f, 4).Ball(_gold, -14.5f, 121, 7, 8).Ball(Wood, -14.5f, 121, 3.6f, 4.6f);
    }

    /// <summary>
    /// Shoes go first so that the robe can fall over them: its hem ends between y 142 and 148, and
    /// the shoes reach 154. The sash comes after robe and bodice because it covers the place where
    /// they meet.
    /// </summary>
    public static Model Mira(Model on)
    {
        Tone shoes = "night0 rose1 rose1 rose2 rose3 rose4", sash = "rose0 rose1 rose2 rose3 rose4 rose5";
        // The gold trim follows the robe's hem point by point, 2.5 to 3 units higher: the hem's
        // 36,148 has the trim's 36,145. Change the two together, or the trim leaves the edge.
        return on
            .Part(shoes, "4,140 14,139 15,148 15,154! -4,154! -2,149", "shoe1", 0.9f)
            .Part(shoes, "28,140 37,139 41,147 46,150 47,154! 28,154!", "shoe2", 0.9f, -0.1f)
            .Part(_robe, "10,74 35,74 43,104 50,134 53,145! 44,142 36,148! 24,143 12,148! 4,142 -7,145! -3,124 4,98", "robe", 0.8f,
                folds: "15,78 8,112 4,144 4 -3.4; 23,80 22,112 23,144 4 -3; 31,78 37,112 42,142 4 -3.4")
            .Stroke(_gold, 3, "-6,142.5 4,139.5 12,145 24,140.5 36,145 44,139.5 52,142.5", "robe")
            .Part(_robe, "9,46 18,42 30,42 37,46 37,58 33,70 35,80! 10,80! 12,70 8,58", "bodice", 0.85f, folds: "22,46 21,64 22,78 2 -1.6")
            .Part(sash, "10,72! 35,72! 36,80! 9,80!", "sash", 0.7f, 0.1f)
            .Part(sash, "28,78! 34,78! 40,104 42,116! 36,112 33,118! 30,96", "sashend", 0.8f, folds: "31,80 36,112 2 -1.6");
    }

    /// <summary>
    /// Goes on after the bodice, whose neckline at y 42 it covers, and ends with the clasp over its
    /// own front.
    /// </summary>
    public static Model Capelet(Model on) => on
        .Part("night0 violet1 violet1 violet2 violet3 violet4", "4,52! 7,42.6 16,40 23,43.6 31,39.6 40,42 44,53! 34,50 23,52 12,50", "capelet", 0.9f, 0.15f,
            folds: "15,40 18,46 21,51 2.4 -2; 33,40 29,46 26,51 2.4 -2")
        .Part(_gold, "20,44 23.4,41.6 27,44 23.4,49", "clasp", 1);

    /// <summary>
    /// The tails hang behind the legs and so come first, while the two coat fronts come after the
    /// shirt and leave a strip of it open between them. The last strokes name the shirt, and so
    /// land on it although coat, lapels and tie were added since.
    /// </summary>
    public static Model Corin(Model on)
    {
        // The lapels use the ramp of Tails moved up by one step, which sets them off from a coat
        // of the same colour.
        Tone lapel = "teal0 teal1 teal2 teal3 teal4 teal5", hose = "night0 night1 night1 night2 night3 night4";
        return on
            .Part(Tails, "12,74 36,74 44,104 48,136! 40,132 34,138! 28,110 18,110 10,138! 4,132 -2,136! 2,104", "tails", 0.7f, -0.25f,
                folds: "38,90 40,134 3 -2.6; 8,90 5,134 3 -2.6")
            .Limb(hose, "28,90 7.4; 31,122 5.6; 33,158 4.8", "leg2", -0.1f).Part(Leather, "29,157 38,156 40,160 47,164 49,169! 29,169!", "shoe2", 0.9f, -0.1f)
            .Limb(hose, "18,90 7.8; 15,122 5.8; 12,158 5", "leg1", 0.1f)
            .Part(Leather, "7,157 17,157 17,163 17,170! -6,170! -5,166 2,161", "shoe1", 0.9f, 0.05f)
            .Part(Linen, "13,42 20,42.6 27,42.6 34,42 33,66 34,88! 12,88! 14,66", "shirt", 0.8f, 0.1f, folds: "23,46 22,66 23,86 1.6 -1.2")
            .Part(hose, "13,84! 34,84! 34,91! 13,91!", "waist", 0.5f)
            .Part(Tails, "1,56 5,43 15,38.6 18,44 15,62 17,78 10,98 2,112! 0,96 5,78 4,66", "coat1", folds: "10,44 9,70 6,104 2.4 -2")
            .Part(Tails, "45,56 42,42.6 33,38.2 30,44 32,62 30,78 37,98 46,112! 47,96 41,78 42,66", "coat2", folds: "38,44 37,70 41,104 2.4 -2")
            .Part(lapel, "12,40! 17,39! 20,62! 15,70! 13,54!", "lapel1", 0.6f, 0.1f)
            .Part(lapel, "33,38.4! 37,40! 35,54! 32,70! 28,62!", "lapel2", 0.6f, 0.1f)
            .Part("night0 night0 night1 night2 night3 night4", "17,43! 23.6,45.6 30,43! 30,49! 23.6,47 17,49!", "tie", 0.9f)
            .Stroke(_gold, 4, "22,74 23,74", "shirt").Stroke(_gold, 4, "22,64 23,64", "shirt");
    }
}
