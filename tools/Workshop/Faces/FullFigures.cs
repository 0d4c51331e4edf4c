using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>The four from hat to boots. Places are counted from their faces, so a head fits on without a seam.</summary>
internal static class FullFigures
{
    public const int WIDTH = 132, HEIGHT = 177;

    /// <summary>Where the faces stand in them.</summary>
    public const int LEFT = 42;

    private static readonly Tone _gold = "gold1 gold2 gold3 gold4 gold5 gold6", _white = "bone1 bone3 bone4 bone5 bone6 bone6",
        _leather = "leather0 leather1 leather2 leather3 leather4 leather5",
        _wood = "earth0 earth1 earth2 earth3 earth4 earth5", _steel = "stone0 stone1 stone2 stone3 stone5 stone6";

    public static Canvas Duvo(Mood mood)
    {
        Tone cloak = "leaf0 leaf1 leaf2 leaf3 moss4 moss5", tunic = "moss0 moss1 moss2 moss3 moss4 moss5", hose = "bone0 bone1 bone2 bone3 bone4 bone5",
            boots = "leather0 earth1 leather2 earth3 earth4 earth5";
        var duvo = new Model(WIDTH, HEIGHT).At(LEFT, 2)
            // the cloak's dark inside, and the part that the wind takes
            .Part(cloak, "6,46 40,46 50,84 60,122 66,150! 56,146 50,154! 42,147 34,155! 26,148 16,154! 10,146 0,150! -2,110 2,70", "lining", 0.5f, -0.45f,
                folds: "30,70 36,110 44,152 5 -5; 14,70 12,110 10,150 5 -5")
            .Limb(hose, "28,92 7.6; 31,122 5.4", "leg2", -0.2f).Limb(boots, "31,118 6; 34,138 5.4; 34,158 3.9", "boot2", -0.15f)
            .Part(boots, "30,155 38,154 41,160 48,165 50,170! 30,170! 29,162", "foot2", 0.9f, -0.1f)
            .Limb(hose, "18,92 8; 14,122 5.6", "leg1").Limb(boots, "14,118 6.2; 11,138 5.6; 11,158 4", "boot1")
            .Part(boots, "7,155 15,155 16,163 16,171! -7,171! -6,167 1,162", "foot1", 0.9f, 0.05f)
            .Part(_leather, "7,114! 21,114! 21,119 7,119", "cuff1", 0.8f, 0.1f).Part(_leather, "25,114! 38,114! 38,119 25,119", "cuff2", 0.8f, -0.1f);
        return HeroFaces.Duvo(duvo, mood, dressed => dressed
                .Part(tunic, "12,80 34,80 38,104! 32,100 27,107! 20,101 13,106! 7,103!", "skirt", 0.7f, folds: "17,84 15,104 3 -2.6; 28,84 30,104 3 -2.6")
                .Part(_leather, "9,46 20,42 30,42 38,46 39,56 35,68 34,74 36,86! 10,86! 12,74 11,66 7,56", "jerkin", 0.85f,
                    folds: "22,46 20,66 22,86 2 -2; 11,62 20,67 35,63 3 -1.6")
                .Stroke(_gold, 3, "21,52 21,53", "jerkin").Stroke(_gold, 3, "20,60 20,61", "jerkin").Stroke(_gold, 3, "20,68 20,69", "jerkin")
                .Stroke(_gold, 3, "21,76 21,77", "jerkin")
                .Part(_gold, "10,81! 36,81! 36,85! 10,85!", "belt", 0.4f, casts: 1).Part(_gold, "19,79! 26,79! 26,87! 19,87!", "buckle", 0.8f, 0.2f)
                .Part(cloak, "0,52! 3,43 12,38.5 19,41 25,42.6 31,38 41,40 47,46 48,56! 40,52 30,50 20,51 10,50", "cloak", 0.9f,
                    folds: "12,39 16,45 20,50 2.4 -2; 36,40 32,45 28,50 2.4 -2")
                .Part(_gold, "21,43 23.6,41 26.4,43 26.4,46 23.6,47.6 21,46", "clasp", 1))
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
    }

    /// <param name="free">He has set the gate down, and has two hands for the first time.</param>
    public static Canvas Aldric(Mood mood, bool free = false)
    {
        Tone red = "rust0 rust1 blood2 rust2 rust3 rust4", cape = "rust0 blood1 blood1 blood2 rust2 rust3", mail = "stone0 stone0 stone1 stone2 stone3 stone4";
        var aldric = new Model(WIDTH, HEIGHT).At(LEFT, 2)
            .Part(cape, "2,46 44,46 54,84 58,124 62,150! 52,147 46,154! 36,148 26,153! 14,147 2,152! -6,147 -12,150! -10,110 -4,70", "cape", 0.5f, -0.3f,
                folds: "42,70 46,110 50,152 5 -4; 4,70 0,110 -4,150 5 -4")
            .Limb(mail, "33,92 9.4; 36,122 7", "leg2", -0.2f).Limb(_steel, "36,120 7.4; 38,142 6.4; 38,158 4.8", "greave2", -0.15f, Form.Metal)
            .Part(_steel, "33,154 43,153 46,160 54,165 56,171! 33,171! 32,162", "foot2", 0.9f, -0.1f, bands: Form.Metal)
            .Limb(mail, "14,92 10; 9,122 7.2", "leg1").Limb(_steel, "9,120 7.8; 6,142 6.6; 6,158 5", "greave1", 0, Form.Metal)
            .Part(_steel, "1,154 11,154 12,163 12,171! -13,171! -12,166 -4,161", "foot1", 0.9f, 0, bands: Form.Metal)
            .Ball(_gold, 8.5f, 121, 7.6f, 7).Ball(_steel, 8, 120.4f, 6.2f, 5.6f, bands: Form.Metal).Ball(_gold, 36.5f, 121, 7, 6.6f)
            .Ball(_steel, 36, 120.4f, 5.6f, 5.2f, bands: Form.Metal);
        if (free)
            Axe(aldric, 59, 126, "59,92 60,146", 1);
        else
            aldric.Part(_steel, "57,94! 62,94! 61.5,160! 59.5,166! 57.5,160!", "blade", 1, 0.1f, bands: [-2, -0.1f, 0.55f, 0.62f])
                .Part(_gold, "50,90! 69,90! 69,94! 50,94!", "hilt", 0.9f).Limb(_leather, "59.5,78 2.4; 59.5,90 2.4", "grip")
                .Ball(_gold, 59.5f, 75.6f, 3.4f, 3.4f);
        HeroFaces.Aldric(aldric, mood, dressed => dressed
            .Part(red, "6,82 41,82 46,112! 40,109 33,116! 24,110 14,115! 8,110 1,112!", "skirt", 0.7f,
                folds: "14,86 11,114 3 -2.6; 24,86 24,112 3 -2.6; 34,86 37,112 3 -2.6")
            .Part(_steel, "2,48 14,42 34,42 46,48 47,62 42,76 40,86! 7,86! 5,76 0,62", "plate", 0.9f, bands: Form.Metal,
                folds: "23,46 22,66 23,86 2 1.2; 4,68 22,74 43,67 3 -1.6")
            .Part(_leather, "5,82! 42,82! 42,88! 5,88!", "belt", 0.4f).Part(_gold, "18,80! 28,80! 28,90! 18,90!", "buckle", 0.8f, 0.2f)
            .Part(red, "6,50! 9,41 17,39.4 24,43 32,38.4 41,41 44,50! 34,53 24,54 14,53", "scarf", 0.9f,
                folds: "14,41 22,48 26,54 2.2 -2; 36,40 30,46 26,53 2.2 -2"));
        // arms and their plates
        if (free)
        {
            aldric.Limb(mail, "47,56 7; 58,74 6", "arm2", -0.05f).Limb(_steel, "58,73 6.4; 59,94 4.8", "brace2", -0.05f, Form.Metal)
                .Ball(_steel, 59.4f, 97, 5, 4.8f, bands: Form.Metal);
            Axe(aldric, -15, 126, "-14,92 -16,146", -1);
            aldric.Limb(mail, "0,56 7.4; -12,74 6.2", "arm1", 0.05f).Limb(_steel, "-12,73 6.6; -14,94 5", "brace1", 0.05f, Form.Metal)
                .Ball(_steel, -14.4f, 97, 5.2f, 4.8f, bands: Form.Metal);
        }
        else
        {
            aldric.Limb(mail, "47,56 7; 57,70 6", "arm2", -0.05f).Limb(_steel, "57,69 6.4; 60,80 4.8", "brace2", -0.05f, Form.Metal)
                .Ball(_steel, 60, 82, 5, 4.4f, bands: Form.Metal);
            Gate(aldric);
            aldric.Limb(mail, "0,56 7.4; -10,72 6.2", "arm1", 0.05f);
        }
        return aldric.Ball(_gold, 47.6f, 53, 10, 9, 0.3f).Ball(_steel, 47, 52, 8.6f, 7.6f, 0.3f, Form.Metal).Ball(_gold, -0.6f, 53, 10.6f, 9.4f, -0.3f)
            .Ball(_steel, -1, 52, 9, 8, -0.3f, Form.Metal).Finish();
    }

    /// <summary>A castle gate for a shield. Its knocker is polished: please use it.</summary>
    private static void Gate(Model aldric)
    {
        aldric.Part(_steel, "-38,160! -38,92 -34,82 -24,74 -14,72 -3,75 6,84 9,94 9,160!", "gate", 0.4f, bands: Form.Metal)
            .Part(_wood, "-34,156! -34,94 -30,85 -22,78 -14,76 -5,79 2,86 5,95 5,156!", "wood", 0.35f, 0.1f, casts: 0,
                folds: "-25,78 -25,156 2.4 -2.6; -15,76 -15,156 2.4 -2.6; -5,78 -5,156 2.4 -2.6");
        foreach (int y in (int[])[98, 124, 146])
            aldric.Part(_steel, $"-36,{y}! 7,{y}! 7,{y + 6}! -36,{y + 6}!", $"band{y}", 0.6f, 0.1f, bands: Form.Metal);
        foreach (var (x, y) in ((int, int)[])[(-31, 101), (-20, 101), (-9, 101), (2, 101), (-31, 127), (2, 127), (-31, 149), (-20, 149), (-9, 149), (2, 149)])
            aldric.Stroke(_steel, 5, $"{x},{y} {x + 1},{y}").Stroke(_steel, 1, $"{x},{y + 1} {x + 1},{y + 1}");
        aldric.Ball(_gold, -14.5f, 112, 4.4f, 4).Ball(_gold, -14.5f, 121, 7, 8).Ball(_wood, -14.5f, 121, 3.6f, 4.6f);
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
        Tone robe = "violet0 violet1 violet2 violet3 violet4 violet5", dark = "night0 violet1 violet1 violet2 violet3 violet4",
            sash = "rose0 rose1 rose2 rose3 rose4 rose5", hair = "night1 night2 night3 night4 night5 night6";
        var mira = new Model(WIDTH, HEIGHT).At(LEFT, 21)
            .Part(hair, "32,24 42,36 47,60 44,84! 38,74 35,88! 30,60", "mane", 0.9f, -0.1f, bands: Form.Hair, folds: "38,36 42,60 41,80 2.6 -2.4")
            .Part(hair, "9,24 2,40 1,64 5,82! 9,70 13,80! 14,50", "mane2", 0.9f, -0.15f, bands: Form.Hair)
            .Part("night0 rose1 rose1 rose2 rose3 rose4", "4,140 14,139 15,148 15,154! -4,154! -2,149", "shoe1", 0.9f)
            .Part("night0 rose1 rose1 rose2 rose3 rose4", "28,140 37,139 41,147 46,150 47,154! 28,154!", "shoe2", 0.9f, -0.1f);
        if (fights)
            Umbrella(mira, -20, 70, 2.86f, 66);
        HeroFaces.Mira(mira, mood, dressed => dressed
            .Part(robe, "10,74 35,74 43,104 50,134 53,145! 44,142 36,148! 24,143 12,148! 4,142 -7,145! -3,124 4,98", "robe", 0.8f,
                folds: "15,78 8,112 4,144 4 -3.4; 23,80 22,112 23,144 4 -3; 31,78 37,112 42,142 4 -3.4")
            .Stroke(_gold, 3, "-6,142.5 4,139.5 12,145 24,140.5 36,145 44,139.5 52,142.5", "robe")
            .Part(robe, "9,46 18,42 30,42 37,46 37,58 33,70 35,80! 10,80! 12,70 8,58", "bodice", 0.85f, folds: "22,46 21,64 22,78 2 -1.6")
            .Part(sash, "10,72! 35,72! 36,80! 9,80!", "sash", 0.7f, 0.1f)
            .Part(sash, "28,78! 34,78! 40,104 42,116! 36,112 33,118! 30,96", "sashend", 0.8f, folds: "31,80 36,112 2 -1.6")
            .Part(dark, "4,52! 7,42.6 16,40 23,43.6 31,39.6 40,42 44,53! 34,50 23,52 12,50", "capelet", 0.9f, 0.15f,
                folds: "15,40 18,46 21,51 2.4 -2; 33,40 29,46 26,51 2.4 -2")
            .Part(_gold, "20,44 23.4,41.6 27,44 23.4,49", "clasp", 1));
        if (!fights)
            Umbrella(mira, -7, 66, 0, 84);
        // wide sleeves with inky cuffs, and an envelope that she has not opened for six years
        mira.Part(robe, "38,48 44,54 49,70 50,84 43,90 37,84 36,66", "sleeve2", 0.9f, -0.05f, folds: "42,56 45,72 45,88 2.4 -2")
            .Part("night0 night1 night1 night2 night2 night3", "37,84 43,90 50,84 50,88 43,94 37,88", "ink2", 0.7f)
            .Part(_white, "38,86! 52,89! 50,99! 36,96!", "envelope", 0.3f, 0.2f).Stroke("blood1 blood2 blood3 blood4 blood5 blood6", 2, "43,92 45,92.4")
            .Ball(Skins.Fair, 41.6f, 93, 3.4f, 3, bands: Form.Skin);
        if (fights)
            mira.Part(robe, "8,48 0,50 -10,56 -18,64 -14,72 -4,72 8,66", "sleeve1", 0.9f, 0.05f, folds: "4,54 -6,62 -14,68 2.4 -2")
                .Part("night0 night1 night1 night2 night2 night3", "-18,63 -21,66 -16,74 -13,72", "ink1", 0.7f)
                .Ball(Skins.Fair, -19.6f, 70.6f, 3.6f, 3.4f, bands: Form.Skin);
        else
            mira.Part(robe, "9,48 2,54 -3,68 -6,80 1,87 8,82 11,66", "sleeve1", 0.9f, 0.05f, folds: "5,56 1,72 1,86 2.4 -2")
                .Part("night0 night1 night1 night2 night2 night3", "-6,79 1,86 8,81 8,85 1,91 -6,84", "ink1", 0.7f)
                .Ball(Skins.Fair, -6, 86, 3.6f, 3.4f, bands: Form.Skin);
        return mira.Finish();
    }

    /// <summary>Rolled up, for it has never rained. Its tip points down, turned by so many radians.</summary>
    private static void Umbrella(Model mira, float x, float y, float turn, float length)
    {
        Tone cloth = "water0 water1 water1 water2 water3 water4";
        string At(float side, float down)
        {
            var (sin, cos) = MathF.SinCos(turn);
            return $"{x + side * cos - down * sin},{y + side * sin + down * cos}";
        }
        mira.Limb(_wood, $"{At(0, -14)} 1.6; {At(0, 20)} 1.6", "stick")
            .Limb(_wood, $"{At(0, -14)} 1.8; {At(4, -19)} 1.8; {At(8, -15)} 1.6", "crook", edge: Edge.None)
            .Part(cloth, $"{At(-2, 16)}! {At(2, 16)}! {At(6, 28)} {At(5, 50)} {At(1, length - 4)}! {At(-1, length - 4)}! {At(-5, 50)} {At(-6, 28)}",
                "umbrella", 0.9f, 0.1f, folds: $"{At(-2, 20)} {At(-3, 40)} {At(0, 70)} 2 -2.4; {At(2, 20)} {At(3, 40)} {At(0, 70)} 2 -2.4")
            .Part(_gold, $"{At(-5.6f, 38)}! {At(5.6f, 37)}! {At(5.4f, 41)}! {At(-5.4f, 42)}!", "ribbon", 0.6f)
            .Limb(_gold, $"{At(0, length - 6)} 1.2; {At(0, length)} 0.8", "tip");
    }

    public static Canvas Corin(Mood mood)
    {
        Tone coat = "teal0 teal0 teal1 teal2 teal3 teal4", lapel = "teal0 teal1 teal2 teal3 teal4 teal5", hose = "night0 night1 night1 night2 night3 night4";
        var corin = new Model(WIDTH, HEIGHT).At(LEFT, 4)
            .Part(coat, "12,74 36,74 44,104 48,136! 40,132 34,138! 28,110 18,110 10,138! 4,132 -2,136! 2,104", "tails", 0.7f, -0.25f,
                folds: "38,90 40,134 3 -2.6; 8,90 5,134 3 -2.6")
            .Limb(hose, "28,90 7.4; 31,122 5.6; 33,158 4.8", "leg2", -0.1f).Part(_leather, "29,157 38,156 40,160 47,164 49,169! 29,169!", "shoe2", 0.9f, -0.1f)
            .Limb(hose, "18,90 7.8; 15,122 5.8; 12,158 5", "leg1", 0.1f)
            .Part(_leather, "7,157 17,157 17,163 17,170! -6,170! -5,166 2,161", "shoe1", 0.9f, 0.05f);
        return HeroFaces.Corin(corin, mood, dressed => dressed
                .Part(_white, "13,42 20,42.6 27,42.6 34,42 33,66 34,88! 12,88! 14,66", "shirt", 0.8f, 0.1f, folds: "23,46 22,66 23,86 1.6 -1.2")
                .Part(hose, "13,84! 34,84! 34,91! 13,91!", "waist", 0.5f)
                .Part(coat, "1,56 5,43 15,38.6 18,44 15,62 17,78 10,98 2,112! 0,96 5,78 4,66", "coat1", folds: "10,44 9,70 6,104 2.4 -2")
                .Part(coat, "45,56 42,42.6 33,38.2 30,44 32,62 30,78 37,98 46,112! 47,96 41,78 42,66", "coat2", folds: "38,44 37,70 41,104 2.4 -2")
                .Part(lapel, "12,40! 17,39! 20,62! 15,70! 13,54!", "lapel1", 0.6f, 0.1f)
                .Part(lapel, "33,38.4! 37,40! 35,54! 32,70! 28,62!", "lapel2", 0.6f, 0.1f)
                .Part("night0 night0 night1 night2 night3 night4", "17,43! 23.6,45.6 30,43! 30,49! 23.6,47 17,49!", "tie", 0.9f)
                .Stroke(_gold, 4, "22,74 23,74", "shirt").Stroke(_gold, 4, "22,64 23,64", "shirt"))
            // the lute is held as one holds somebody who is late
            .Limb(coat, "43,52 6; 53,70 5", "arm2", -0.05f).Limb(coat, "53,69 5.2; 44,84 4", "arm2", -0.05f)
            .Part(_wood, "-6,92 -4,80 6,74 18,76 28,84 30,96 24,107 10,110 -1,104", "lute", 0.9f, 0.15f)
            .Ball("earth0 earth0 earth0 earth1 earth1 earth1", 13, 92, 5.4f, 5, 0, Form.Cloth)
            .Part(_wood, "24,82! 50,58! 53,62! 28,88!", "neck of the lute", 0.7f, -0.05f).Part(_leather, "49,58! 58,57! 60,62! 52,63!", "pegs", 0.7f)
            .Stroke(_white, 3, "3,99 50,60", bare: true).Stroke(_white, 4, "5,101 51,62", bare: true)
            .Ball(Skins.Fair, 45, 66, 3.6f, 4, bands: Form.Skin)
            .Limb(coat, "4,52 6.2; -5,70 5.2", "arm1", 0.05f).Limb(coat, "-5,69 5.4; 7,86 4.2", "arm1", 0.05f)
            .Part(_white, "4,82! 10,87! 7,92! 1,88!", "cuff", 0.6f, 0.1f)
            .Ball(Skins.Fair, 10, 91, 4, 3.4f, bands: Form.Skin).Stroke(_gold, 4, "12,90 12,91")
            .Finish();
    }
}
