/*
 * Paints the views of one morning, from a parasol on a hillside to a letter on the mat. All lists
 * them in order and draws them afresh on each read; the two with writing go through
 * Editions.Drawn, which gets a method that takes the language. Each scene builds its background
 * first, then adds sitters and props, and last what lies in front. Canvas calls change the canvas
 * itself, so some results are simply dropped. Dice with fixed seeds keep the scattered stamps and
 * letters the same from run to run.
 */
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Maps;
using Quillmere.Workshop.Title;
using static Quillmere.Workshop.CloseUps.CloseUpRoom;
using static Quillmere.Workshop.CloseUps.Sitter;
using static Quillmere.Workshop.CloseUps.Sitters;
using static Quillmere.Workshop.Fighters.Wardrobe;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.CloseUps;

/// <summary>The first morning: a wrinkle, a letter that is all stamps, two chairs, a cake, and the next day's post.</summary>
internal static class WednesdayViews
{
    private static readonly Material[] STAMP_INKS =
        [Material.Blood, Material.Water, Material.Leaf, Material.Violet, Material.Gold, Material.Rose, Material.Teal];

    /// <summary>
    /// In Pages, Flipped turns Sella away from Duvo. The face is in the middle of a sitter's
    /// canvas, so she stays in place.
    /// </summary>
    public static IEnumerable<(string, Canvas)> All =>
    [
        ("Parasols", Hallows(isLit: false, EyesShut, Sad)),
        ("Warm", Hallows(isLit: true, Surprised, EyesShut)),
        ("Wrinkle", Hallows(isLit: true, Glad, Crying)),
        ("Stamps", AtTheBox(DuvoOffDuty.Draw(Surprised), Sella.Draw(Calm, "-4,78 -12,72", "40,84 18,80"), showsLetter: true)),
        .. Editions.Drawn("Address", Address),
        ("Pages", AtTheBox(Reading(Sad), Sella.Draw(Sad, "2,78 12,86", "46,78 36,86").Flipped())),
        ("Good Box", AtTheBox(Reading(Crying), Sella.Draw(Surprised, "2,78 12,86", "46,78 36,86"))),
        ("One Chair", AtTheBox(DuvoOffDuty.Draw(Glad, "-4,76 -20,84"), Sella.Draw(new Mood(Crying, "tears", "smile", "sad"), "-4,76 -20,82"))),
        ("Goodbye", EndOfTheTable(areThere: true)),
        ("Loaf", EndOfTheTable(areThere: false)),
        ("Cake", Birthday(Smiling, isLit: true)),
        ("Wish", Birthday(Dreaming, isLit: true)),
        ("Blown", Birthday(Glad, isLit: false)),
        .. Editions.Drawn("Thursday", Thursday),
    ];

    private static Canvas Reading(Face face) => DuvoOffDuty.Draw(face, "-4,78 -10,72", "36,84 14,78", s => s.Sheet(-9, 62, -22).Sheet(-4, 62, -8));

    private static Canvas Hallows(bool isLit, Face lady, Face crisp)
    {
        var view = Title.Sky.Paint(WIDE, HIGH, 100, Hour.Day);
        if (isLit)
            view.Map((x, y, old) => (double.Hypot(x - 26, y - 40) + (x + y) % 2 * 2) switch
            {
                < 15 => "bone6",
                < 22 => "gold6",
                var far when Math.Sin(Math.Atan2(y - 40, x - 26) * 11) > far / 150 + (x + y) % 2 * 0.2 => "gold6",
                _ => old,
            });
        // Before the noise, the hill's edge sinks from y 46 at the left to about 90 at x 170 and
        // stays level from there. The order of the cases matters: the sky is kept first, then the
        // flat strip below y 100 wins over the bright edge and the slope.
        view.Map((x, y, old) => (y - 46 - Math.Min(x, 170) * 0.26 - Noise.At(x / 26.0, 0, 3) * 12) switch
        {
            < 0 => old,
            _ when y > 100 => Noise.Hash(x / 9, y) < 0.12 ? isLit && x < 70 ? "gold6" : "sky5" : "sky4",
            < 1.5 => "gold6",
            _ => Noise.At(x / 9.0, y / 4.0, 5) > 0.6 ? "teal2" : "teal3",
        }).Leaves("leaf1 leaf2 leaf3 leaf4 leaf5", "bone6", (10, 140, 26), (48, 150, 24), (284, 132, 22));
        // People get a canvas of their own, so that the shadow darkens them and the parasol but
        // not the landscape.
        var people = new Canvas(WIDE, HIGH)
            .With(Crisp.Draw(crisp, isLit ? FAR_ARM_DOWN : "-2,74 -14,62"), 190, 28)
            .With(DuvoOffDuty.Draw(isLit ? Smiling : Sad), 250, 42)
            .With(LadyHallow.Draw(lady, isLit ? "-6,70 -20,58" : "2,78 12,86", "46,78 34,84"), 122, 36);
        // Crisp's far arm reaches for the pole: his wrist at -14,62 lands at 190 - 24 - 14 = 152
        // and 28 + 62 = 90 in the view, near the pole's foot at 147,84. If he moves, the parasol
        // has to move too.
        if (!isLit)
            people.With(s => s.Limb(Wood, "150,10 1.2; 147,84 1.2")
                .Part(White, "84,38! 100,12 150,0 198,10 214,32! 198,28 182,33! 166,27 150,33! 132,29 116,37! 100,32")
                .Patch(Wardrobe.Unsaid, "150,1! 124,14 116,36! 132,29 149,32!")
                .Patch(Wardrobe.Unsaid, "151,1! 182,32! 198,28 212,31! 196,11")).Map(Light.Shadow);
        return view.Draw(people, 0, 0);
    }

    private static Canvas AtTheBox(Canvas duvo, Canvas sella, bool showsLetter = false)
    {
        // The first match wins: floor tiles, shifted by 11 from row to row, then beams and posts,
        // then the plain wall. (x + 88) % 150 puts the posts, 8 wide, at x 62 and 212.
        var wall = new Canvas(WIDE, HIGH).Map((x, y, _) => y > 112 ? y % 9 == 5 || (x + y / 9 * 11) % 22 == 0 ? "stone3" : "stone5"
            : y is > 3 and < 11 or > 106 || (x + 88) % 150 < 8 ? y is 4 or 107 || (x + 88) % 150 == 0 ? "earth3" : "earth2"
            : y < 15 || Noise.At(x / 11.0, y / 7.0, 2) > 0.78 ? "bone5" : "bone6");
        wall.Rect(230, 24, 54, 52, "teal2").Rect(240, 27, 34, 46, "sky4").Line(243, 46, 254, 30, "sky6").Line(243, 52, 258, 30, "sky6")
            .Rect(256, 27, 2, 46, "bone6").Rect(240, 48, 34, 2, "bone6")
            .Leaves("leaf1 leaf2 leaf3 leaf4 leaf5", "blood4", (240, 76, 10), (257, 75, 11), (274, 76, 10))
            .Rect(228, 80, 58, 10, "earth3").Row(228, 89, 58, "earth1")
            .Leaves("leaf1 leaf2 leaf3 leaf4 leaf5", "rose5", (14, 120, 30), (20, 70, 22), (12, 28, 22), (42, 12, 16))
            .With(s => s.Part(Red, "126,140! 126,48! 162,48! 162,140!", round: 0.6f).Part(Red, "122,50! 126,38 144,31 162,38 166,50!", lift: 0.1f)
                .Part(Gold, "132,56! 156,56! 156,63! 132,63!").Seam(Soot, 0, "135,59 153,59; 135,60 153,60").Flat(Linen, "136,70! 152,70! 152,84! 136,84!"))
            .With(duvo, 90, 24, looksRight: true).With(sella, 198, 20);
        return showsLetter ? wall.Draw(Stamped(38, 24, 6).Outline(), 162, 70) : wall;
    }

    /// <summary>One for every visit, stuck on as they came.</summary>
    private static Canvas Stamped(int wide, int high, int size)
    {
        var (envelope, dice) = (new Canvas(wide + 2, high + 2).Rect(1, 1, wide, high, "bone5"), new Dice(7));
        // Stamps start half a size outside and lie closer than they are large: at size 20 they go
        // 17 across and 20 down, and each is 20 wide and 24 tall. So they overlap and run over the
        // edges.
        for (int y = -size / 2; y < high; y += size)
            for (int x = -size / 2; x < wide; x += size - size / 6)
                envelope.Draw(Postage(size, STAMP_INKS[dice.Roll(0, STAMP_INKS.Length - 1)]), x + dice.Roll(0, size / 5), y + dice.Roll(0, size / 5));
        // Cuts off what hangs over the envelope. The empty border of one pixel leaves room for the
        // Outline that the callers add.
        return envelope.Map((x, y, ink) => x < 1 || y < 1 || x > wide || y > high ? Ink.None : ink);
    }

    private static Canvas Postage(int size, Material ink)
    {
        int tall = size + size / 5, rim = 1 + size / 12;
        // The shadow goes down first, one pixel to the lower right. On the rim each second pixel
        // keeps the old ink, which is empty at the top and left and shadow at the right and
        // bottom, and that makes the perforation. The lower band comes last and covers the foot of
        // the oval.
        return new Canvas(size + 1, tall + 1).Rect(1, 1, size, tall, "bone3")
            .Map(0, 0, size, tall, (x, y, old) => (x == 0 || y == 0 || x == size - 1 || y == tall - 1) && (x + y) % 2 == 0 ? old : "bone6")
            .Rect(rim, rim, size - 2 * rim, tall - 2 * rim, new(ink, 3))
            .Oval(size / 2.0, tall * 0.55, size * 0.2, size * 0.2, new(ink, 5))
            .Rect(rim, tall * 2 / 3, size - 2 * rim, tall - rim - tall * 2 / 3, new(ink, 2));
    }

    private static Canvas Address(Language language)
    {
        // From the last letter of her name.
        var (hand, drip) = (new Handwriting(0.62, 1.5), language.Pick(213, 199));
        // The drop hangs at drip, a column picked for each language to suit the writing that
        // starts at 152,85. A change to that text, its place or the hand needs new numbers.
        return new Canvas(WIDE, HIGH).Fill("leaf3")
            .Leaves("leaf1 leaf2 leaf3 leaf4 leaf5", "rose5", (0, 14, 44), (4, 76, 40), (0, 132, 44), (288, 8, 44), (284, 70, 40), (288, 130, 44))
            .Draw(Stamped(236, 120, 20).Outline(), 25, 8)
            .Rect(59, 37, 176, 70, "bone2").Rect(57, 35, 176, 70, "bone6")
            .Draw(new Handwriting(0.85, 2).Write(language.Pick("To the parcel", "小包さま"), "night1"), 80, 38)
            .Draw(hand.Write(language.Pick("The Post House, Ambren", "アンブレン郵便局"), "night1"), 66, 63)
            .Draw(hand.Write(language.Pick("from Sella", "セラより"), "water2"), 152, 85)
            .Column(drip, 98, 9, "water2").Oval(drip + 0.5, 109, 2, 3, "water2").Row(drip - 1, 108, 1, "sky6");
    }

    private static Canvas Hall()
    {
        var wall = new Canvas(WIDE, HIGH).Map((x, y, _) => y > 84 ? y < 88 || x % 36 < 2 ? "earth3" : "earth2"
            : Math.Abs((x + y / 20 * 10) % 20 - 10) + Math.Abs(y % 20 - 10) * 0.7 is > 2 and < 4 ? "rose3" : "rose2");
        // Math.Min(0, y - 26) leaves only the sideways distance from y 26 down, so the windows
        // have straight sides and a round top. Glass ends at y 74, and rows 75 to 78 fall through
        // to the frame's colour as a sill.
        foreach (int middle in (ReadOnlySpan<int>)[30, 144, 258])
            wall.Map((x, y, old) => y > 78 ? old : double.Hypot(x + 0.5 - middle, Math.Min(0, y - 26)) switch
            {
                < 19 when y < 75 => Math.Abs(x + 0.5 - middle) < 1 || y % 24 < 2 ? "bone6" : y > 62 ? "sky4" : y > 44 ? "sky6" : "sky5",
                < 23 => "bone5",
                < 24 => "rose1",
                _ => old,
            });
        return wall;
    }

    private static Canvas EndOfTheTable(bool areThere)
    {
        var view = Hall();
        // The chairs stand at the same x as the two sitters and have to be there first, since they
        // show through them.
        foreach (int x in (ReadOnlySpan<int>)[98, 190])
            view.With(s => s.At(x, 0).Limb(Wood, "-8,66 2; -8,112 2").Limb(Wood, "8,66 2; 8,112 2")
                .Part(Wood, "-22,58! 0,52 22,58! 22,68! 0,64 -22,68!", lift: 0.2f)
                .Part(Gold, "-18,76! 18,76! 18,98! -18,98!").Limb(Wood, "-22,54 3; -22,112 3", 0.1f).Limb(Wood, "22,54 3; 22,112 3", 0.1f));
        if (areThere)
        {
            // The morning shines through them.
            var two = new Canvas(WIDE, HIGH).With(Sitters.Nash.Draw(Dreaming, "-2,76 -18,83", "44,82 24,88"), 98, 18, looksRight: true)
                .With(Ilse.Draw(Glad, "-2,76 -18,79", "44,80 24,84"), 190, 22);
            // Odd columns let the view through from y 89 and even ones from 97, each in every
            // second pixel, so the figures are first a quarter and then half open.
            view.Map((x, y, ink) => two[x, y].IsNone || (x + y) % 2 == 0 && y > 96 - x % 2 * 8 ? ink : two[x, y]);
        }
        // The cloth covers the laps. The patch of light moves 1.2 pixels to the right with each
        // row, and the cups come after it so that it does not paint over them.
        view.Cloth(110).Map(0, 113, WIDE, 20, (x, y, ink) => Math.Abs(x - 150 - (y - 110) * 1.2) < 46 ? "gold6" : ink)
            .With(s => s.Cup(74, 126, isMended: true).Cup(216, 126));
        return areThere ? view : view.With(s => s.Loaf(144, 126, 1.3f)).Steam(144, 97, 3);
    }

    private static Canvas Birthday(Face duvo, bool isLit)
    {
        // The middle of Duvo's face. Cake, candle, flame and smoke stand 22 to the left of it, at
        // 148, and follow when it changes.
        const int CANDLE = 170;
        var others = isLit ? Smiling : Glad;
        // Everybody faces the cake, so those to the left of it look right. Neighbours overlap, so
        // the order decides who is in front; the cloth has to follow the people and come before
        // the dishes.
        var view = Hall().With(AldricAtEase.Draw(others), 24, 20, looksRight: true)
            .With(Sitters.Corin.Draw(others), 266, 20).With(Sitters.Mira.Draw(others), 220, 26)
            .With(Ma.Draw(Glad), 70, 32, looksRight: true).With(Sella.Draw(others), 114, 28, looksRight: true).With(DuvoOffDuty.Draw(duvo), CANDLE, 30)
            .Cloth(112).With(s => s.Loaf(246, 130, 0.9f).Cup(40, 128).Cup(84, 129).At(CANDLE - 22, 128)
                .Part(White, "-36,-3! 36,-3! 30,2! -30,2!").Part(Pink, "-28,-26! 28,-26! 28,-4 0,-1 -28,-4", round: 0.5f)
                .Seam(Linen, 4, "-28,-12 0,-9 28,-12; -28,-11 0,-8 28,-11")
                .Puffs(Linen, "-24,-25 5; -14,-23 6; -3,-22 6; 8,-23 6; 17,-23 5; 24,-25 5; -10,-28 5; 0,-28 5; 11,-28 5", 0.3f)
                .Ball(Red, -18, -29, 3, 3).Ball(Red, 18, -29, 3, 3).Ball(Red, -8, -25, 3, 3).Ball(Red, 9, -25, 3, 3).Limb(Blue, "0,-30 1.8; 0,-44 1.8", 0.3f));
        return isLit ? view.With(s => s.Glow(Fire, $"{CANDLE - 22},68! {CANDLE - 18},78 {CANDLE - 22},83 {CANDLE - 26},78"))
            : view.Steam(CANDLE - 22, 80, 1);
    }

    /// <summary>On the mat. He has written back, and it is a short one.</summary>
    private static Canvas Thursday(Language language)
    {
        var dice = new Dice(5);
        var mat = new Canvas(WIDE, HIGH).Map((x, y, _) => new(Material.Gold, (x / 4 + y / 4) % 2 == 0 ? 4 - x % 2 : 4 - y % 2 * 2));
        mat.With(s =>
        {
            for (int letter = 0; letter < 22; letter++)
                s.Envelope(dice.Roll(0, WIDE), dice.Roll(0, HIGH), dice.Roll(-40, 40), 2.6f);
        });
        var day = new Handwriting(0.5, 1.2).Write(language.Pick("Thursday", "木曜日"), "water2");
        var name = new Handwriting(0.95, 2.8).Write(language.Pick(Sentences.SIGNATURE.English, Sentences.SIGNATURE.Japanese), "violet1");
        // The postmark is painted after the stamp, so that it crosses its edge. Halving the
        // sideways distance makes the ring twice as wide as it is high, about 35 to either side of
        // 182, which the mapped area just holds. The day is centred on the ring, the name on the
        // card, whose middle is 45 + 99 = 144.
        mat.Rect(49, 23, 198, 102, "earth2").Rect(45, 19, 198, 102, "bone2").Rect(46, 20, 196, 100, "bone6")
            .Draw(Postage(22, Material.Rust), 214, 26)
            .Map(146, 20, 72, 50, (x, y, ink) => double.Hypot((x - 182) * 0.5, y - 42) is > 16 and < 17.4 ? "water3" : ink)
            .Map(104, 32, 40, 21, (x, y, ink) => (y + 2 * Math.Sin(x / 4.0) + 70) % 7 < 1.2 ? "water3" : ink)
            .Draw(day, 182 - day.Width / 2, 34).Draw(name, 144 - name.Width / 2, 68)
            .Draw(Notepaper.Blot(6, 2).Map(Palette.Swap("night>violet")), 200, 94)
            .Draw(Notepaper.Blot(3, 4).Map(Palette.Swap("night>violet")), 186, 102);
        // On a model of its own, since this one needs Sleeps set, and laid over the card last.
        var seal = new Sketch(new(WIDE, HIGH) { Sleeps = true }, default, 0);
        Baramon.Envelope(seal.At(74, 42, -6, 1.1f), 0);
        return mat.Draw(seal.Model.Finish(), 0, 0);
    }
}
