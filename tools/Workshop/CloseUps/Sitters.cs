/*
 * Holds the ready-made sitters that the close-ups draw: for each a head, sleeves and a trunk, and
 * where needed what lies over the arms or stands behind. The clothes are delegates that run afresh
 * in each Sitter.Draw: first Behind, then, from inside the head's callback, the trunk, both
 * sleeves, Over, what is held, and last the hands. Places are the portrait's, in which the canvas
 * runs from -60 to 107 across and from -22 to 149 down.
 */
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.CloseUps;

/// <summary>Everybody who is seen from close by, in what they wear elsewhere.</summary>
internal static class Sitters
{
    /// <summary>
    /// Outlines from the neck to the hips. Both end at y 150, where the canvas ends, since 22 rows
    /// lie above the portrait's corner and 22 + 150 = 172; a shorter outline would leave a gap
    /// under the sitter. Near y 50 the edges are at 3 and 45 for MAN and at 5 and 43 for WOMAN,
    /// close to the shoulders that Sitter.Draw sets at 5 and 43 before Broad is added, so the
    /// sleeves meet the cloth.
    /// </summary>
    private const string MAN = "3,50 13,41 24,45 35,40 45,49 46,62 41,76 40,90 44,108 46,150! 2,150! 4,108 8,90 7,76 2,62",
        WOMAN = "5,50 14,41 24,45 34,40 43,49 43,60 37,74 37,82 43,98 50,150! -2,150! 5,98 11,82 11,74 5,60";

    /// <summary>
    /// These tones have to stand above the sitters. Static fields are filled in the order of the
    /// text, and a sleeve such as new(_shirt, ...) takes its tone at once, so below them it would
    /// get an unset value. The trunks read their tones only when they are drawn. Each tone lists
    /// six inks; _trousers names night1 twice and still counts six.
    /// </summary>
    private static readonly Tone _blouse = "blood0 blood1 blood2 rust2 rust3 rust4", _shirt = "bone0 bone2 bone3 bone4 bone5 bone6",
        _violet = "violet0 violet1 violet2 violet3 violet4 violet5", _trousers = "night0 night1 night1 night2 night3 night4";

    /// <summary>
    /// DuvoOffDuty copies Duvo and NashGrey copies Nash, so each has to follow the one it copies. A
    /// copy keeps what it does not name: DuvoOffDuty still has the cloak from Over, and NashGrey
    /// changes only the head. The third tone of a Sleeve is Below, which replaces the forearm, so a
    /// skin tone there bares it, as on Ilse and Ma; Cuff covers only the last bit before the hand.
    /// Broad moves both shoulders outwards: Aldric's 6 puts them at -1 and 49 instead of 5 and 43.
    /// </summary>
    public static readonly Sitter
        Duvo = new(HeroFaces.Duvo, new(_shirt, Skins.Fair, Leather), s => Attire.Duvo(s.Model)) { Over = s => Attire.Cloak(s.Model) },
        DuvoOffDuty = Duvo with
        {
            Sleeve = new(_shirt, Skins.Fair, Cuff: Linen),
            Trunk = s => s.Part(Green, WOMAN, "15,86 9,150 3 -3; 24,88 24,150 3 -2.6; 34,86 40,150 3 -3; 23,50 22,72 2 -1.6")
                .Part(Gold, "10,77! 38,77! 38,83! 10,83!").Part(Gold, "30,82! 35,82! 39,102 41,112! 36,109 33,113! 32,98"),
        },
        Aldric = new(HeroFaces.Aldric, new(Attire.Mail, Steel, Steel, Wide: 7), s => Attire.Aldric(s.Model))
        {
            Broad = 6,
            Over = s => Attire.Pauldrons(s.Model),
            // slung on his back, as he carries it uphill
            Behind = s => Attire.Gate(s.At(16, -66, 14).Model),
        },
        AldricAtEase = new(HeroFaces.Aldric, new(_shirt, Skins.Tanned, Cuff: Linen, Wide: 7), s => s
            .Part(Linen, "8,43! 17,40! 24,46 32,39.6! 40,43! 36,70! 12,70!")
            .Part(_blouse, "1,50 11,42! 15,48 24,66 33,48 37,41! 47,49 48,62 44,78 44,94! 25,92! 24,96! 4,94! 4,78 0,62", "24,66 24,94 1.6 -2")
            .Part(Red, "17,41 24,45 31,40.6 33,44 24,49 16,45", lift: 0.1f).Strew("a=gold5 b=gold3", "aa/ab", "27,70 27,78 27,86"))
        { Broad = 4 },
        Mira = new(HeroFaces.Mira, new(_violet, Skins.Fair, Cuff: Attire.Ink, Wide: 6.4f), s => Attire.Mira(s.Model))
        {
            Over = s => Attire.Capelet(s.Model),
            Behind = s => s.Hair("night1 night2 night3 night4 night5 night6", "9,24 2,40 -1,62 3,82! 9,72 40,72 46,84! 49,60 44,38 32,24",
                "42,36 45,76 2.4 -2; 5,40 4,76 2.4 -2"),
        },
        Corin = new(HeroFaces.Corin, new(Attire.Tails, Skins.Fair, Cuff: Linen, Wide: 5.8f), s => Attire.Corin(s.Model)),
        Nash = new(BossFaces.Nash(4), new(Grey, Skins.Fair, Cuff: Grey, Wide: 6.4f), Greatcoat) { Broad = 1 },
        NashGrey = Nash with { Head = BossFaces.Nash(2) },
        Ilse = new(VelharthFaces.Ilse, new(Linen, Skins.Fair, Skins.Fair, Wide: 5.6f), s => Aproned(s, Blue)),
        Ma = new(VillagerFaces.MaTully, new(_blouse, Skins.Rosy, Skins.Rosy, Wide: 6.6f), s => Aproned(s, _blouse)
            .Strew("r=blood3 R=blood2 w=bone6 b=water3 B=water2", "wrRw.wbw/wRRw.wBw", "18,82"))
        { Broad = 3 },
        Sella = new(VillagerFaces.Sella, new(Grey, Skins.Fair, Cuff: Soot), s => s
            .Part(Grey, WOMAN, "22,48 21,150 2 -2.4; 34,86 40,150 3 -3; 12,86 7,150 3 -3").Part(Soot, "10,77! 38,77! 38,82! 10,82!")
            .Strew("a=stone5 b=stone1", "aa/ab", "25,54 25,62 25,70 25,90 25,100").Rows("g=gold5 G=gold3", "gggg/g..G/gGGG", 20, 78)),
        Renzo = new(OstreyFaces.Renzo, new(Linen, Skins.Tanned, Cuff: _violet, Wide: 6.2f), s => s
            .Part(_shirt, "10,88! 39,88! 45,150! 27,150! 25,104! 22,150! 4,150!", "14,92 12,150 3 -2; 35,92 38,150 3 -2")
            .Part(_violet, "14,42! 24,46 34,41! 36,92! 12,92!", "23,48 22,90 1.6 -1.6").Strew("a=bone6", "a", "23,62 23,70 23,78 23,86")
            .Part(Linen, "2,50 13,40! 17,50 20,66 16,84 14,100 8,122! -1,118! 5,92 6,78 1,64", "9,60 9,90 6,118 2.4 -2")
            .Part(Linen, "46,50 35,39! 31,50 28,66 32,84 34,100 40,122! 49,118! 43,92 42,78 47,64", "39,60 39,90 42,118 2.4 -2")
            .Part(Linen, "11,41! 14,39! 20,66! 14,60! 15,55! 10,52!", lift: 0.1f).Part(Linen, "34,38.6! 38,41! 38,52! 33,55! 34,60! 28,66!", lift: 0.1f)
            .Rows("r=blood4 R=blood2 g=leaf3", ".rr./rRrr/rrR./.g..", 37, 55))
        { Broad = 2 },
        Watchman = new(BossFaces.Watchman, new(Navy, Ghost, Wide: 6.6f), s => s
            .Part(Navy, MAN, "14,70 10,150 3 -3; 24,70 24,150 3 -2.6; 34,70 38,150 3 -3")
            .Part(Red, "6,82! 42,82! 42,88! 6,88!"))
        {
            Broad = 3,
            Over = s => s
                .Part(Navy, "-4,64! -4,52 8,39 20,45 30,45 40,38 52,51 53,63! 46,60 41,67! 33,62 25,69! 17,62 8,67! 2,61",
                    "10,44 6,64 2.4 -2.6; 24,48 24,66 2 -2; 40,44 43,62 2.4 -2.6", 0.1f, casts: 2)
                .Part(Snow, "34,43! 42,37 50,46 54,55! 49,52 46,56! 41,49 37,51!", lift: 0.1f)
                .Part(Snow, "-5,58! -3,49 6,40 13,42! 9,48 4,47! 2,54 -1,52!", lift: 0.1f),
        },
        Tova = new(NorwickFaces.Tova, new(Teal, Skins.Tanned, Cuff: Linen, Wide: 5.4f), s => s
            .Part(Teal, WOMAN, "14,86 8,150 3 -3; 24,88 24,150 3 -2.6; 34,86 40,150 3 -3")
            .Part(Red, "10,80! 38,80! 38,85! 10,85!"))
        {
            Over = s => s.Part("teal1 teal2 teal3 teal4 teal5 teal6", "-1,60! 2,48 14,41 24,50 34,41 45,47 49,60! 42,66 33,64 27,78! 24,72 20,78! 15,64 6,66",
                "14,44 20,58 24,72 2 -2.4; 36,44 29,58 25,70 2 -2.4; 6,50 8,64 2 -2", 0.1f).Ball(Gold, 24, 62, 2.8f, 2.8f, 0.2f),
        },
        Brand = new(NorwickFaces.Brand, new(Wine, Skins.Tanned, Cuff: Gold, Wide: 7.2f), s => s
            .Part(_trousers, "8,88! 41,88! 47,150! 27,150! 25,106! 22,150! 2,150!", "14,94 11,150 3 -2.4; 36,94 39,150 3 -2.4")
            .Part(Linen, "12,43! 24,46 36,42! 38,86! 10,86!", "18,50 17,70 2 -1.6; 25,48 25,76 1.6 -1.6; 32,50 33,70 2 -1.6")
            .Part(Teal, "8,76! 24,79 40,76! 41,88 25,91 8,88!", "10,81 24,84 40,81 1.4 -1.4", 0.1f)
            .Rows("g=gold5 G=gold3", "ggggggg/g.....G/g.....G/g.....G/gGGGGGG", 21, 80)
            .Part(Wine, "-2,52 10,41! 15,52 17,68 12,86 9,104 4,150! -12,150! -4,104 2,84 -2,66", "6,60 5,90 0,146 2.6 -2.6")
            .Part(Wine, "50,52 38,40! 33,52 31,68 36,86 39,104 44,150! 60,150! 52,104 46,84 50,66", "42,60 43,90 48,146 2.6 -2.6")
            .Seam(Gold, 4, "38,42 33.6,52 31.6,68 36.6,86 39.6,104 44.6,149").Thread(Gold, 4, "10,42 14.4,52 16.4,68 11.4,86 8.4,104 3.4,149")
            .Strew("g=gold5 G=gold3", "gg/gG", "10,60 10,68 36,60 36,68"))
        {
            Broad = 5,
            Over = s => s.Part(Gold, "-10,52 -3,43 7,42 5,50! -7,57!", "-5,46 -6,55 .8 -1; -1,44 -1,53 .8 -1; 3,43 3,51 .8 -1")
                .Part(Gold, "58,52 51,43 41,42 43,50! 55,57!", "53,46 54,55 .8 -1; 49,44 49,53 .8 -1; 45,43 45,51 .8 -1"),
        },
        LadyHallow = new(ForestFaces.LadyHallow, new(Violet, Pale, Cuff: Linen, Wide: 5.6f), s => s
            .Part(Violet, WOMAN, "14,88 6,150 3.4 -3.4; 34,88 42,150 3.4 -3.4")
            .Part(Wine, "20,80! 28,80! 36,150! 12,150!", "22,84 18,150 2.4 -2; 27,84 31,150 2.4 -2")
            .Part(Wine, "12,48! 24,52 36,47! 29,79! 19,79!", "24,54 24,78 1.6 -1.6")
            .Thread(Gold, 4, "12,49 18.6,79").Thread(Gold, 4, "36,48 29.4,79").Strew("a=gold5", "a.a/.a.", "23,58 23,65 23,72")
            .Part(Gold, "10,78! 24,81 38,78! 38,81! 24,84.6 10,81!", "", 0.1f)),
        Crisp = new(ForestFaces.Crisp, new(Black, White, Cuff: Linen, Wide: 5.6f), s => s
            .Part(Grey, "12,86! 37,86! 41,150! 26,150! 25,104! 23,150! 8,150!", "16,92 14,150 2.4 -2; 34,92 36,150 2.4 -2")
            .Part(Wine, "13,58! 24,66 35,57! 35,84! 25,91! 24,88! 23,91! 13,84!", "24,66 24,90 1.4 -1.6").Strew("a=gold5 b=gold3", "aa/ab", "26,70 26,77 26,84")
            .Part(White, "14,42! 24,46 34,41! 33,60 24,69! 15,60", lift: 0.2f, round: 0.5f)
            .Part(Black, "3,50 14,39.6! 16,52 19,70 14,82 10,90 6,116! 1,110! 6,88 7,76 3,62", "8,54 10,84 2 -2")
            .Part(Black, "45,50 34,38.6! 32,52 29,70 34,82 38,90 42,116! 47,110! 42,88 41,76 45,62", "40,54 38,84 2 -2")
            .Part(Black, "12,41! 16,39.4! 20,67! 14,60!", lift: 0.2f).Part(Black, "33,38.6! 37,41! 34,59! 28,67!", lift: 0.2f)
            .Part(Soot, "18,43! 24,45.6 30,42.6! 30,48! 24,46.8 18,48.6!"));

    /// <summary>
    /// Dressed from the inside out. The two halves of the coat leave a gap that widens towards the
    /// hem, from 18 to 30 at y 70 and from 8 to 40 at y 150, and in it the buttons at x 25 and the
    /// legs are seen; a change to the inner edges has to keep those free. As it returns nothing, it
    /// can be handed to Nash as his trunk without a lambda.
    /// </summary>
    private static void Greatcoat(Sketch s) => s
        .Part(_trousers, "10,88! 39,88! 44,150! 26,150! 25,106! 23,150! 5,150!")
        .Part(Navy, "13,44! 35,43! 36,90! 12,90!", "23,50 22,90 1.6 -1.8").Strew("a=gold5 b=gold3", "aa/ab", "25,58 25,67 25,76 25,84")
        .Part(Grey, "1,52 12,39! 17,50 18,70 14,90 11,106 8,150! -8,150! -1,106 5,84 1,66", "9,60 8,90 2,148 2.6 -2.6")
        .Part(Grey, "47,52 35,38! 31,50 30,70 34,90 37,106 40,150! 56,150! 49,106 43,84 47,66", "39,60 40,90 46,148 2.6 -2.6")
        .Part(Grey, "9,42! 13,38.6! 21,68! 14,64! 15,58! 8,55!", lift: 0.15f).Part(Grey, "34,37.6! 39,41! 40,54! 34,58! 35,63! 27,68!", lift: 0.15f)
        .Part(Navy, "14,41 20,40 26,42.6 32,38.6 35,41 33,46 25,49 17,47", "15,44 24,46 33,42 1.6 -1.6", 0.1f)
        // the bag has left a dent in every coat
        .Part(Leather, "38,45! 41,48! 10,98! 6,95!", lift: -0.1f, round: 0.5f);

    /// <summary>
    /// The dress first and the apron over it. At the hem the apron runs from 4 to 44 and the dress
    /// from -2 to 50, so 6 of the dress shows on either side. The band from 10 to 38 just covers
    /// the waist of WOMAN, which is 11 to 37 at y 82. The sketch is returned so that Ma's trunk can
    /// strew more on top; Ilse's ignores it.
    /// </summary>
    private static Sketch Aproned(Sketch s, Tone dress) => s.Part(dress, WOMAN, "8,90 3,150 3 -2.6; 42,90 46,150 3 -2.6")
        .Part(Linen, "14,42! 17,41! 18,52! 30,52! 31,40! 34,41! 35,76! 44,150! 4,150! 13,76!",
            "16,86 10,150 2.6 -2.4; 33,86 38,150 2.6 -2.4; 24,92 24,150 2 -1.6", 0.15f, 0.6f)
        .Part(Linen, "10,76! 38,76! 38,81! 10,81!", lift: 0.1f, round: 0.6f);
}
