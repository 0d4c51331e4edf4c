/*
 * Draws the close-ups of the evening and hands them over as pairs of a name and a canvas;
 * CloseUpRoom walks through All, frames the canvases as stamps and files them under their names.
 * Sitters are drawn first with face, arms and what they hold, then set before one of two
 * backdrops, ByTheClock or ByTheShip. Crayon and Eighth are the two sides of an envelope on
 * OnTheBag, and Editions.Drawn calls them with a language because they have words on them. Canvas
 * calls paint in place, so the order of the calls decides what stands in front.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Maps;
using static Quillmere.Workshop.CloseUps.CloseUpRoom;
using static Quillmere.Workshop.CloseUps.Sitter;
using static Quillmere.Workshop.CloseUps.Sitters;
using static Quillmere.Workshop.Fighters.Wardrobe;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.CloseUps;

/// <summary>Eight o'clock: a clock that is right at last, and what is in the bag when the pirates give it back.</summary>
internal static class EveningViews
{
    /// <summary>
    /// Paths for one arm, as points in the sitter's own coordinates. The first reaches towards
    /// negative x, the side a sitter faces unless looksRight turns it, and Showing puts its
    /// envelope just past the end of it, at -38,63. Move the one and the other has to follow.
    /// </summary>
    private const string HOLDS_OUT = "-3,74 -20,70", AT_HER_HEART = "44,80 30,66";

    /// <summary>
    /// Nothing is kept: reading the property draws the whole list again, so read it once and walk
    /// through the result. The names become picture paths through NameOf, so two entries with the
    /// same name would claim the same path.
    /// </summary>
    public static IEnumerable<(string, Canvas)> All =>
    [
        ("Eight", ByTheClock(LadyHallow.Draw(Surprised, nearArm: AT_HER_HEART))),
        ("Coach", ByTheClock(LadyHallow.Draw(Glad, "-8,62 -16,40"))),
        ("Counting", ByTheShip(Counting(Calm), Tova.Draw(Calm), Calm)),
        ("That One", ByTheShip(Counting(Surprised), Tova.Draw(Surprised, "-4,74 -18,68"), Calm)),
        .. Editions.Drawn("Crayon", Crayon),
        ("Seven", ByTheShip(Showing(Sad), Tova.Draw(Surprised, "-4,76 -17,72", AT_HER_HEART), Surprised)),
        ("Practice", ByTheShip(Showing(Smiling), Tova.Draw(Glad, "-4,76 -17,72"), Glad)),
        .. Editions.Drawn("Eighth", Eighth),
    ];

    /// <summary>
    /// The three envelopes fan out by 24 from one to the next, 20, -4 and -28. At moves the origin
    /// to the ball and At(0, 0) puts it back, so that nothing drawn on the sketch afterwards is
    /// shifted.
    /// </summary>
    private static Canvas Counting(Face face) => Sitters.Duvo.Draw(face, "-4,78 -10,74", "36,84 14,80",
        s => s.Envelope(4, 68, 20).Envelope(-4, 66, -4).Envelope(-12, 68, -28).At(-18, 64).Ball(Gold, 0, 0, 3.4f, 3.4f, 0.4f).At(0, 0));

    /// <summary>
    /// The envelope's corners, writing and seal are measured from its own middle, which At places
    /// in front of the hand. To move the envelope, change At alone.
    /// </summary>
    private static Canvas Showing(Face face) => Sitters.Duvo.Draw(face, HOLDS_OUT, holds: s => s.At(-38, 63, -6, 1.3f)
        .Flat(Linen, "-12,-8! 12,-8! 12,8! -12,8!", 0.4f).Seam(Blue, 3, "-2,-2 9,-3; -8,4 8,3").Ball(Gold, -7, -3, 3.2f, 3.2f, 0.4f).At(0, 0));

    /// <summary>The sun has gone from the window behind her.</summary>
    private static Canvas ByTheClock(Canvas lady)
    {
        // The middle of the dial. The case, pendulum, hour marks, numeral and hands are measured
        // from it, but the window and curtains have fixed places, so a large move would run the
        // clock into them.
        const int X = 72, Y = 52;
        // Below the skirting, floorboards part every 36 pixels. Above it the paper repeats in
        // squares of 20, and y / 20 * 10 divides whole numbers first, so that each row slips by
        // half a square. The sum is a distance in the shape of a diamond, and only its outline
        // between 2 and 4 is painted: at y 10, x 13 gives 3 and is lighter, x 10 gives 0 and is
        // plain.
        var room = new Canvas(WIDE, HIGH).Map((x, y, _) => y > 108 ? y < 112 || x % 36 < 2 ? "earth2" : "earth1"
            : Math.Abs((x + y / 20 * 10) % 20 - 10) + Math.Abs(y % 20 - 10) * 0.7 is > 2 and < 4 ? "violet2" : "violet1");
        // The size has to match the frame below: 62 by 98 less 3 on either side leaves 56 by 92.
        var dusk = Title.Sky.Paint(56, 92, 92, [(0, "rust4"), (8, "rose3"), (20, "rose2"), (36, "violet2"), (58, "night1")], 0);
        // From back to front: frame, evening sky, window bars, then curtains that hide the sides
        // of the frame. The case of the clock comes before its round head, which covers the top of
        // the case.
        room.Rect(213, 7, 62, 98, "gold3").Draw(dusk, 216, 10).Rect(243, 10, 2, 92, "night0").Rect(216, 48, 56, 2, "night0")
            .With(s => s.Part(Wine, "202,0! 230,0! 220,50 212,72 216,116! 202,116!", "212,0 208,70 3 -3")
                .Part(Wine, "288,0! 258,0! 268,50 276,72 272,116! 288,116!", "276,0 280,70 3 -3")
                .Part(Leather, $"{X - 30},84! {X + 30},84! {X + 30},140! {X - 30},140!", round: 0.5f)
                .Flat(Soot, $"{X - 17},102! {X + 17},102! {X + 17},140! {X - 17},140!")
                .Limb(Gold, $"{X},102 1.4; {X + 6},126 1.4").Ball(Gold, X + 7, 129, 8, 8)
                .Ball(Leather, X, Y, 45, 45).Ball(Gold, X, Y, 38, 38))
            .Oval(X, Y, 34, 34, "bone4").Oval(X + 1, Y + 1, 32.5, 32.5, "bone6");
        for (var hour = 0; hour < 12; hour++)
        {
            // Sine goes to x and minus cosine to y, so hour 0 is at the top and the count runs
            // clockwise. Hour 3 gives sine 1 and cosine 0, a mark at X + 28 on the level of Y, and
            // is one of the four larger ones.
            var ((sin, cos), size) = (Math.SinCos(hour * Math.PI / 6), hour % 3 == 0 ? 2.2 : 1.3);
            room.Oval(X + 28 * sin, Y - 28 * cos, size, size, "night1");
        }
        var eight = new Handwriting(0.6, 1.6).Write("8", "blood2");
        // The pale oval first wipes out the mark for hour 8, which the loop put at about X - 24, Y
        // + 14, and the numeral takes its place. The long hand points straight up and the short
        // one to X - 15, Y + 9, which is 8 o'clock, so hands and numeral must change together. The
        // lady goes on last.
        return room.Oval(X - 23, Y + 14, 5, 5, "bone6").Draw(eight, X - 23 - eight.Width / 2, Y + 5)
            .With(s => s.Limb(Soot, $"{X},{Y} 2; {X},{Y - 25} 0.8").Limb(Soot, $"{X},{Y} 2.4; {X - 15},{Y + 9} 1.2").Ball(Gold, X, Y, 3, 3))
            .With(lady, 166, 30);
    }

    /// <summary>At the foot of the gangplank, with the captain standing where he was told to.</summary>
    private static Canvas ByTheShip(Canvas duvo, Canvas tova, Face brand)
    {
        // The ground begins at a different height in each column; with a hash between 0 and 1 that
        // is from 98 to 104, inside the strip that starts at 96. The divisor grows from 2 at the
        // top of the strip to nearly 9 at the bottom, which makes the patches taller as they come
        // nearer.
        var view = Title.Sky.Paint(WIDE, HIGH, 104, [(0, "rose3"), (9, "rose2"), (20, "violet2"), (38, "violet1"), (62, "night1")], 150)
            .Map(0, 96, WIDE, HIGH - 96, (x, y, sky) => y < 104 - Noise.Hash(x, 1) * 6 ? sky
                : Noise.At(x + y / 3, y / (2 + (y - 96) / 6.0), 5) switch { > 0.76 => "earth3", > 0.52 => "earth2", _ => "violet1" });
        view.Map((x, y, old) =>
        {
            // A negative hull is open air. The bow slants to the right on its way down, from x 128
            // at the top to about 185 at the bottom. The other value is the height along the bent
            // planks, in whole numbers: at x 287 the bend is 0 and at x 188 it is 3, so the bright
            // line at 13 climbs from y 13 to y 10.
            var (hull, plank) = (x - 128 - y * y / 330.0, y + (WIDE - x) * (WIDE - x) / 2600);
            return hull < 0 ? old : hull < 3 ? "earth0" : plank is > 12 and < 20 ? plank == 13 ? "blood3" : "blood2"
                : plank % 10 == 0 || (x + plank / 10 * 23) % 58 == 0 ? "earth0"
                : double.Hypot(x - 150, y - 30) + (x + y) % 2 * 5 < 50 ? "earth3"
                : plank % 10 == 1 ? "earth2" : "earth1";
        });
        view.Oval(206, 26, 11, 11, "gold2").Oval(206, 26, 8, 8, "gold5").Oval(205, 25, 5, 5, "gold6")
            .Column(138, 0, 10, "night0").Oval(138.5, 21, 9, 10, "rust4").Oval(138.5, 21, 7.4, 9, "gold5").Oval(138.5, 21, 4.4, 7, "gold6")
            .Rect(134, 10, 10, 3, "night0").Rect(135, 30, 8, 2, "night0");
        // Brand gets a canvas to himself so that the shadow falls on him and not on the ship. Tova
        // and Duvo come after him and stay in the light.
        return view.Draw(new Canvas(WIDE, HIGH).With(Sitters.Brand.Draw(brand, "2,78 14,84", "46,78 34,84"), 248, 22).Map(Light.Shadow), 0, 0)
            .With(tova, 172, 44).With(duvo, 78, 32, looksRight: true);
    }

    /// <summary>An envelope on the flap of the bag.</summary>
    private static Canvas OnTheBag() => new Canvas(WIDE, HIGH)
        .Map((x, y, _) => x is 9 or WIDE - 10 && y % 7 < 4 ? "gold3" : Noise.Rough(x / 14.0, y / 9.0, 3) + (x + y) % 2 * 0.06 > 0.62 ? "leather2" : "leather1")
        .Rect(30, 14, 236, 118, "leather0").Rect(25, 9, 238, 120, "bone3").Rect(26, 10, 236, 118, "bone5")
        .Map(26, 10, 236, 118, (x, y, ink) => Math.Min(Math.Min(x - 26, 261 - x), Math.Min(y - 10, 127 - y)) < Noise.Rough(x / 12.0, y / 12.0, 8) * 12 - 3
            ? "bone4"
            : ink);

    /// <summary>She has drawn who it is for, what she wants of it, the boat, and her own stamp.</summary>
    private static Canvas Crayon(Language language)
    {
        const int X = 62, Y = 44;
        // The wax has an empty canvas of its own, because the grain at the end has to wear away
        // the drawing and leave the bag and envelope whole. One set of dice serves the rays and
        // then the letters, so another roll among the rays would change the lettering too.
        var (wax, dice) = (new Canvas(WIDE, HIGH), new Dice(7));
        for (var ray = 0; ray < 11; ray++)
        {
            // Eleven steps of 0.571 make one full turn. A ray starts at 19, just outside the disc,
            // and its end is rolled once, before the loop runs.
            var (sin, cos) = Math.SinCos(ray * 0.571);
            for (double along = 19, end = dice.Between(25, 31); along < end; along++)
                wax.Oval(X + cos * along, Y + sin * along, 1.6, 1.6, "rust4");
        }
        wax.Oval(X, Y, 17, 16, "rust4").Oval(X, Y, 15, 14, "gold5").Oval(X - 5, Y - 4, 2, 2.4, "rust2").Oval(X + 6, Y - 5, 2, 2.4, "rust2");
        // The middle of the mouth is at Y + 8 and its ends at about Y + 3.4. As y grows downwards,
        // that is a smile.
        for (var x = -8; x <= 8; x++)
            wax.Oval(X + x, Y + 8 - x * x / 14.0, 1.2, 1.2, "rust2");
        foreach (var (words, left, top) in (ReadOnlySpan<(string, int, int)>)
            [(language.Pick("TO THE", "おてんき"), 104, 24), (language.Pick("WEATHER", "さま"), language.Pick(92, 124), 60)])
        {
            var (hand, x) = (new Handwriting(language.Pick(1.05, 1.35), 3.4), left);
            // Letters are written one by one, as the loop asks for them, so each gets its own
            // colour and then its own height.
            foreach (var letter in words.Select(letter => hand.Write($"{letter}", dice.Pick<Ink>("water3", "blood3", "leaf3", "violet3"))))
            {
                var y = top + dice.Roll(-3, 3);
                wax.Draw(letter, x, y);
                // The brush is finer than a crayon.
                if (language == Language.Japanese)
                    wax.Draw(letter, x + 1, y).Draw(letter, x, y + 1);
                // Letters differ in width, so the next one starts where this one ends.
                x += letter.Width;
            }
        }
        for (var x = 36; x < 252; x++)
            wax.Oval(x, 119 - Math.Abs(Math.Sin(x / 7.0)) * 4, 1.4, 1.6, "water4");
        wax.Area("44,104! 84,103! 76,115! 52,115!", "leather3").Rect(63, 82, 2, 22, "leather2").Area("66,83! 82,99! 66,100!", "blood4")
            .Frame(222, 17, 32, 34, "rose3").Frame(223, 18, 30, 32, "rose3").Area("238,31! 243,25 249,29 246,37 238,44! 230,37 227,29 233,25", "blood3");
        for (var x = 110; x < 250; x += 19)
            wax.Area($"{x + 2},{95 + x % 7}! {x + 3},{104 + x % 7} {x - 1},{106 + x % 7} {x - 3},{102 + x % 7}", "water4");
        // Wax skips over the grain of the paper.
        return OnTheBag().Draw(wax.Map((x, y, ink) => Noise.Hash(x, y, 3) < 0.16 ? ink.Step(1) : Noise.Hash(x + y, y / 3, 5) < 0.07 ? Ink.None : ink), 0, 0);
    }

    /// <summary>An address begins with the name, and a Japanese one ends with it.</summary>
    private static Canvas Eighth(Language language)
    {
        var (large, small) = (new Handwriting(1.3, 2.4), new Handwriting(0.8, 1.6));
        // Stamp and paper are shared, and only the order of the lines depends on the language. The
        // name is in the large hand, first in English and last in Japanese, and each line starts
        // further right than the one above.
        var envelope = OnTheBag().Rect(228, 18, 24, 28, "bone6").Rect(230, 20, 20, 24, "teal2").Oval(240, 32, 5, 5, "teal4");
        return language == Language.Japanese
            ? envelope.Draw(small.Write("ヴェルハース", "night1"), 48, 22).Draw(small.Write("台所の戸", "night1"), 66, 50)
                .Draw(large.Write("ナッシュさま", "night1"), 84, 78)
            : envelope.Draw(large.Write("Nash", "night1"), 70, 24).Draw(small.Write("Kitchen door", "night1"), 84, 64)
                .Draw(small.Write("Velharth", "night1"), 116, 92);
    }
}
