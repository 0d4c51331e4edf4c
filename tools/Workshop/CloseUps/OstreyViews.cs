/*
 * Draws the close-ups of the snowy pass, the feast and the wedding, and the stones at night. Most
 * of the landscape is cut out of the large paintings in FeastView, and Hall is the one room built
 * here. The scene methods put sitters into these places, mostly as big half figures, though
 * NoHoles uses the small ones from the feast. Snowing, Drifts and Lantern are links that can be
 * hung into a chain of canvas calls, and Snowing comes last, so that the flakes fall in front of
 * everybody.
 */
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Maps;
using static Quillmere.Workshop.CloseUps.CloseUpRoom;
using static Quillmere.Workshop.CloseUps.Sitter;
using static Quillmere.Workshop.CloseUps.Sitters;
using static Quillmere.Workshop.Fighters.Wardrobe;
using static Quillmere.Workshop.Maps.Face;
using Face = Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.CloseUps;

/// <summary>Behind the pass: snow without holes, a man on a ladder, a wedding by post, and a broom.</summary>
internal static class OstreyViews
{
    /// <summary>
    /// Arm paths in the sitter's own coordinates. The first belongs in the far arm's place and the
    /// other two are passed as nearArm; their starting points differ, so they can't be exchanged.
    /// </summary>
    private const string FAR_HAND_OUT = "-2,76 -17,80", NEAR_HAND_OUT = "36,82 2,86", ON_THE_HEART = "44,80 26,68";

    /// <summary>
    /// Drawn once and kept, because Song reads it for single pixels. Song adds 70 to x, the same 70
    /// at which Square cuts its piece out of the valley, so the lights hang where they do in the
    /// whole painting. Only dark sky under a strong part of the curtain is replaced, and roofs and
    /// snow stay as they are.
    /// </summary>
    private static readonly Canvas _northernLights = FeastView.Curtains(0);

    /// <summary>
    /// The whole list is drawn anew whenever this is read. Receipt and Signed are the same slip
    /// before and after, and go through Editions.Drawn because they carry words.
    /// </summary>
    public static IEnumerable<(string, Canvas)> All =>
    [
        ("Pass", OnThePass(Sad, Sad)),
        ("Hair", OnThePass(Determined, Smiling)),
        ("Liv", NoHoles(Reveller.Liv, Reveller.Stand with { Hand = new(-24, -38), OffHand = new(24, -36), Face = "glad", Foot = new(9, -6), Wind = 4 })),
        ("No Holes", NoHoles(Reveller.Ane, Reveller.Stand with { Head = -22, Face = "shut" })),
        ("Rope", TheWatch(Sitters.Duvo.Draw(Sad), Sitters.Watchman.Draw(Calm, "0,76 -8,58", "36,82 -2,72", Rope))),
        ("Sorry", TheWatch(Sitters.Duvo.Draw(Sad, "-4,76 -18,74", holds: s => s.Envelope(-32, 68, 8)), Sitters.Watchman.Draw(EyesShut, nearArm: ON_THE_HEART))),
        ("Ladder", OnTheLadder(Sitters.Renzo.Draw(Calm, "-6,50 -14,26"), Sitters.Corin.Draw(Sad), looksRight: false)),
        ("Late", OnTheLadder(Sitters.Renzo.Draw(Surprised), Sitters.Corin.Draw(Angry, "-6,72 -22,60"), looksRight: true)),
        ("Not Melting", InTheHall(Sitters.Renzo.Draw(Sad), Sitters.Corin.Draw(Crying, "-8,46 -14,24"))),
        ("Ring", Ring()),
        ("Idiot", InTheHall(Sitters.Renzo.Draw(Happy(Crying), FAR_HAND_OUT), Sitters.Corin.Draw(Happy(Crying), FAR_HAND_OUT, ON_THE_HEART))),
        ("Delivery", Wedding(Mood.Of(Glad), Smiling, Mood.Of(Smiling))),
        ("Past Morning", Wedding(Mood.Of(Smiling), Sad, Mood.Of(Crying))),
        .. Editions.Drawn("Receipt", language => Receipt(language, isSigned: false)),
        .. Editions.Drawn("Signed", language => Receipt(language, isSigned: true)),
        ("Married", Square().With(Sitters.Renzo.Draw(Dreaming, FAR_HAND_OUT), 122, 30, looksRight: true)
            .With(Sitters.Corin.Draw(Happy(EyesShut), "0,76 -10,84", "34,80 4,70"), 164, 32)),
        ("Song", Square().Map((x, y, ink) => ink is { Material: Material.Water, Shade: < 3 } && _northernLights[x + 70, y] is { Alpha: > 110 } glow
                ? glow.WithAlpha(255).Step(-1)
                : ink)
            .With(Sitters.Renzo.Draw(Happy(Crying), nearArm: ON_THE_HEART), 92, 30, looksRight: true)
            .With(Sitters.Corin.Draw(Mood.Of(Crying) with { Mouth = "talk" }, "-4,80 -14,62", "50,84 32,88", Lute), 190, 28)),
        ("Urgent", AmongTheStones(Sitters.Duvo.Draw(Angry, "0,76 -10,62"), NashGrey.Draw(EyesShut, "-4,76 -12,68", "34,84 0,88", Broom))),
        ("Drawer", AmongTheStones(Sitters.Duvo.Draw(Sad), NashGrey.Draw(Sad, "-4,76 -12,68", "34,84 0,88", Broom))),
        ("Nearly Seven", AmongTheStones(Sitters.Duvo.Draw(new Mood(Crying, "tears", "shout", "angry")), NashGrey.Draw(Crying))),
        ("No Help", AmongTheStones(Sitters.Duvo.Draw(Crying), NashGrey.Draw(EyesShut))),
        ("Music", AmongTheStones(Sitters.Duvo.Draw(Sad), NashGrey.Draw(Surprised)).With(Sitters.Corin.Draw(Sad), 44, 28, looksRight: true)),
    ];

    /// <summary>
    /// Keeps the rest of the mood of the face, and changes the mouth and brow. From Crying it makes
    /// somebody who smiles through tears.
    /// </summary>
    private static Mood Happy(Face face) => Mood.Of(face) with { Mouth = "smile", Brow = "sad" };

    /// <summary>
    /// The stick runs through the hands of the pose it is used with: at y 68 it passes x -12, where
    /// the far arm ends, and at y 88 it is close to the near hand at 0. Change the arms in All and
    /// the stick has to be moved.
    /// </summary>
    private static void Broom(Sketch s) => s.Limb(Wood, "-22,44 1.8; 14,130 1.8");

    /// <summary>
    /// Both loose strands start at the top end of the rope, so it looks torn off there.
    /// </summary>
    private static void Rope(Sketch s) => s.Curl(Crust, "-13,44 1.8; -11,70 1.8; -10,96 1.8; -4,112 1.8")
        .Locks(Crust, "-13,46 -15,41 -18,38 1.2; -13,46 -12,40 -10,37 1.2");

    /// <summary>
    /// The lute is drawn lying level round its own origin, and At puts it in place and turns it.
    /// Neck and strings come after the body and the hole because they run across them. At(0, 0)
    /// gives the sketch its usual origin back.
    /// </summary>
    private static void Lute(Sketch s) => s.At(20, 88, 38).Part(Wood, "-24,0 -12,-13 6,-17 19,-10 21,0 19,10 6,17 -12,13")
        .Flat(Crust, "-21,0 -11,-10 6,-14 16,-8 18,0 16,8 6,14 -11,10").Ball(Soot, -3, 0, 4, 4).Part(Wood, "-56,-3! -16,-3! -16,3! -56,3!")
        .Part(Wood, "-54,-3! -54,4! -64,11! -66,6!").Thread(Linen, 4, "-54,-1 12,-2; -54,1 12,2").At(0, 0);

    private static Canvas TheWatch(Canvas duvo, Canvas watchman) =>
        Valley(isLit: false, 120, 0).With(duvo, 74, 38, looksRight: true).With(watchman, 170, 24).Snowing();

    /// <summary>
    /// The corner is a place in the large painting, and the size is that of a close-up. Another
    /// corner gives another part of the same valley, so the scenes agree with each other.
    /// </summary>
    private static Canvas Valley(bool isLit, int x, int y) => FeastView.Whole(isLit).Cut(x, y, WIDE, HIGH);

    /// <summary>Large flakes, in front of everybody.</summary>
    private static Canvas Snowing(this Canvas view)
    {
        var dice = new Dice(3);
        // The remainder is taken first and then halved in whole numbers, 0, 0, 1, so every third
        // flake is 2 pixels wide and high and the others are 1.
        for (var flake = 0; flake < 46; flake++)
            view.Rect(dice.Roll(0, WIDE), dice.Roll(0, HIGH), 1 + flake % 3 / 2, 1 + flake % 3 / 2, "stone6");
        return view;
    }

    /// <summary>
    /// Covers the view with snow from an uneven edge down to the bottom. The edge starts at top and
    /// is lowered by the noise, which also takes top as its row, so drifts at other heights get
    /// other outlines. Streaks are one shade lighter than the shade passed in.
    /// </summary>
    private static Canvas Drifts(this Canvas view, int top, int shade) => view.Map((x, y, old) => (y - top - Noise.At(x / 60.0, 0, top) * 10) switch
    {
        < 0 => old,
        _ => new(Material.Night, Noise.At(x / 40.0, y / 4.0, 2) + (x + y) % 2 * 0.04 > 0.72 ? shade + 1 : shade),
    });

    /// <summary>
    /// Corin's face also chooses the arm: when sad, the hand is on the heart, and with another face
    /// it is lifted to 46,30, as in Hair. The cairn is drawn before the sitters, so they stand in
    /// front of it.
    /// </summary>
    private static Canvas OnThePass(Face corin, Face duvo) => FeastView.Mountains().Cut(20, 0, WIDE, HIGH).Drifts(96, 3)
        .Draw(Stock.Find("great cairn", 0).Picture, 146, 68)
        .With(Sitters.Aldric.Draw(Sad), 34, 26, looksRight: true).With(Sitters.Duvo.Draw(duvo), 104, 36, looksRight: true)
        .With(Sitters.Corin.Draw(corin, nearArm: corin == Sad ? ON_THE_HEART : "60,56 46,30"), 218, 30).Snowing();

    /// <summary>Both have come the same way.</summary>
    private static Canvas NoHoles(Reveller who, Pose pose)
    {
        var view = Valley(isLit: false, 70, 84).Drifts(50, 4);
        // The prints lead back from Duvo, up the slope to the left. Halving in whole numbers bends
        // the track a little more with each step: step 0 is at 92,118, step 2 at 50,110 and step 5
        // at -13,91, where the track leaves the picture.
        for (var step = 0; step < 6; step++)
            view.Draw(FeastView.Print(), 92 - step * 21, 118 - step * step / 2 - step * 3);
        Reveller.Put(view, who.Draw, pose, 186, 116);
        // Put paints straight into the view, so the shadow has to be there before Duvo is set down
        // on it.
        view.ShadeOval(124, 123, 14, 3);
        return Reveller.Put(view, Fighters.Duvo.Draw, FeastParty.DuvoStands with { Head = -12 }, 124, 122, looksRight: true).Snowing();
    }

    /// <summary>
    /// The numbers are measured from the middle of the paper, and turn swings the whole lantern
    /// round it. The string goes up by 30, so the lanterns here, at 20 to 24, seem to hang from
    /// something above the picture.
    /// </summary>
    private static Canvas Lantern(this Canvas view, int x, int y, Tone paper, float turn = 0) => view
        .With(s => s.At(x, y, turn).Thread(Soot, 1, "0,-12 0,-30").Part(Red, "-5,-13! 5,-13! 5,13! -5,13!")
            .Glow(paper, "0,-11 9,-8 12,0 9,8 0,11 -9,8 -12,0 -9,-8").Seam(paper, 2, "-10,-5 0,-4 10,-5; -10,5 0,6 10,5").Thread(Red, 3, "0,13 0,19"));

    /// <summary>
    /// Each board is 14 rows: a dark gap, three light rows, a middle with some grain, and three
    /// darker rows, which makes it look round. The light is put on before the window, so that the
    /// town in the panes keeps its own colours. The panes are 3 smaller than the frame on each
    /// side. The garland has a clump every 16 pixels, two high and two low in turn, which gives it
    /// its swags.
    /// </summary>
    private static Canvas Hall() => new Canvas(WIDE, HIGH)
        .Map((x, y, _) => new(Material.Earth, (y % 14) switch { 0 => 1, < 4 => 4, > 10 => 2, _ => Noise.At(x / 22.0, y, 1) > 0.75 ? 2 : 3 }))
        .LitFrom(132, 30, 190)
        .Rect(228, 38, 48, 54, "earth1").Draw(FeastView.Whole(isLit: true).Cut(193, 34, 42, 48), 231, 41)
        .Rect(251, 41, 2, 48, "earth1").Rect(231, 63, 42, 2, "earth1")
        .Leaves("teal0 teal1 teal2 leaf2 leaf3", "blood3", [.. Enumerable.Range(0, 19).Select(i => (i * 16, i % 4 % 3 == 0 ? -2 : 2, 9))])
        .Lantern(22, 24, Fire).Lantern(208, 20, Fire);

    private static Canvas OnTheLadder(Canvas renzo, Canvas corin, bool looksRight) => Hall().With(s =>
    {
        // The rungs come first, and the two rails then cover their ends.
        for (var rung = 14; rung < HIGH; rung += 20)
            s.Limb(Crust, $"72,{rung} 2.4; 128,{rung} 2.4");
        // The rails spread from 72 and 128 at the top to 66 and 134 at the bottom, and Renzo is
        // placed at 100, midway between them. Corin starts 50 lower and so looks small beside the
        // ladder.
        s.Limb(Crust, "72,-4 3; 66,142 3").Limb(Crust, "128,-4 3; 134,142 3");
    }).Lantern(58, 24, Fire, 16).With(renzo, 100, 12, looksRight).With(corin, 192, 62);

    private static Canvas InTheHall(Canvas renzo, Canvas corin) => Hall().Lantern(58, 24, Fire, 16)
        .With(renzo, 112, 28, looksRight: true).With(corin, 176, 32);

    /// <summary>A bit of grey road, in a very good setting.</summary>
    private static Canvas Ring() => Hall().With(s => s
        .Limb(Teal, "300,150 36; 236,112 29").Limb(Linen, "232,110 27; 222,104 26")
        .Skin(Skins.Fair, "226,82 196,68 160,62 120,64 110,94 120,124 186,130 220,126", "150,84 176,100 200,104 3 -2")
        .Curl(Skins.Fair, "128,118 8; 102,120 7; 82,116 6", 0.2f).Curl(Skins.Fair, "124,103 8.6; 92,105 8; 64,100 6.6", 0.2f)
        .Curl(Skins.Fair, "124,87 8.6; 88,88 8; 56,82 6.6", 0.2f).Curl(Skins.Fair, "126,71 8.6; 94,70 8; 68,63 6.6", 0.2f)
        .Patch(Skins.Fair, "112,66 140,62 160,92 140,124 112,122 116,94", 0.12f)
        .Skin(Skins.Fair, "204,76 186,52 160,40 146,42 148,52 166,64 176,82")
        .Ball(Wardrobe.Gold, 146, 88, 19, 15).Ball(Skins.Fair, 146, 89, 13, 9.6f, -0.2f)
        .Metal(Wardrobe.Gold, "135,66! 157,66! 153,78! 139,78!")
        .Part(Grey, "134,64 137,54 147,50 157,55 159,64 152,69 140,69", "140,58 148,62 1.4 -2")
        .Strew("a=gold6 b=gold4", "a/a/b/b", "135,63 146,66 157,63")
        .Strew("a=bone6", "..a../..a../aaaaa/..a../..a..", "160,76 126,52"));

    /// <summary>
    /// The 70 is also written in Song, where it lines up the northern lights with this sky. Change
    /// both together.
    /// </summary>
    private static Canvas Square() => Valley(isLit: true, 70, 0).Lantern(18, 20, Fire, 4).Lantern(270, 22, Fire, -4);

    /// <summary>
    /// Duvo is set down first, in the middle, so that the pair may overlap him. He faces Renzo,
    /// while Corin's near hand is held out towards them.
    /// </summary>
    private static Canvas Wedding(Mood renzo, Face duvo, Mood corin) => Square()
        .With(Sitters.Duvo.Draw(duvo, "0,78 8,74", "46,80 32,76", s => s.Sheet(20, 68, -4)), 144, 30)
        .With(Sitters.Renzo.Draw(renzo, nearArm: ON_THE_HEART), 78, 32, looksRight: true).With(Sitters.Corin.Draw(corin, nearArm: NEAR_HAND_OUT), 212, 34);

    /// <summary>
    /// Both versions go through the same first steps, so the signed slip matches the unsigned one
    /// to the pixel, apart from the signatures and the postmark.
    /// </summary>
    private static Canvas Receipt(Language language, bool isSigned)
    {
        var print = new Handwriting(0.55, 1.3);
        var slip = Square().Map(Light.Lantern[3]).Rect(47, 13, 200, 118, "earth1").Rect(44, 10, 200, 118, "bone6").Frame(48, 14, 192, 110, "blood3")
            .Draw(new Handwriting(0.7, 2).Write(language.Pick("Received", "受取証"), "blood2"), 56, 17)
            .Draw(print.Write(language.Pick("one Corin", "コリン・一名"), "night1"), 56, 50).Draw(print.Write(language.Pick("one Renzo", "レンゾ・一名"), "night1"), 56, 88)
            .Row(132, 72, 100, "bone3").Row(132, 110, 100, "bone3");
        // The printed names and empty lines are finished here, 38 apart. The signatures that
        // follow keep that distance, at 46 and 84, so that both sit on their lines.
        if (!isSigned)
            return slip;
        var pen = new Handwriting(0.95, 2.2);
        // The names are written larger than the print and in a different colour each. The postmark
        // is a ring between 13 and 15 from 218,32 or, to the left of it, wavy bars that a sine
        // shifts up and down. The mapped area has to hold all of it; the ring alone reaches from
        // 203 to 233. The heart is drawn inside the ring afterwards.
        return slip.Draw(pen.Write(language.Pick("Renzo", "レンゾ"), "violet2"), 142, 46).Draw(pen.Write(language.Pick("Corin", "コリン"), "teal2"), 142, 84)
            .Map(150, 10, 94, 40, (x, y, ink) => double.Hypot(x - 218, y - 32) is > 13 and < 15
                || x is > 156 and < 202 && y is > 22 and < 42 && (y + 2 * Math.Sin(x / 4.0)) % 6 < 1.3 ? "blood3" : ink)
            .Area("218,41! 210,32 211,26 215,25 218,29! 221,25 225,26 226,32", "blood3");
    }

    /// <summary>The town is a glow behind the firs.</summary>
    private static Canvas AmongTheStones(Canvas duvo, Canvas nash)
    {
        // A few dark pixels between y 63 and 75 become lit windows. The chance falls with x, from
        // 5 in 100 at the left edge to half that at x 60 and nothing from x 120 on, so the town
        // thins out to the right.
        var view = FeastView.Mountains(isNight: true).Cut(140, 30, WIDE, HIGH).Drifts(74, 1)
            .Map((x, y, ink) => y < 76 && ink == "water0" && Noise.Hash(x, y, 5) < 0.05 - x / 2400.0 && y > 62 ? "gold5" : ink);
        // The rows go from far to near, with the last one at double size. Unlit is applied only to
        // solid pixels, so the empty ones stay empty and the snow shows between the stones. The
        // remainder moves a row 3 or 4 pixels to the left, and 16 times the size is taken off so
        // that the larger row starts higher above its line.
        foreach (var (row, size) in (ReadOnlySpan<(int, int)>)[(88, 1), (102, 1), (136, 2)])
            view.Draw(OstreyThings.Graves(19, row).Picture.Map((_, _, ink) => ink.IsSolid ? FeastView.Unlit(ink) : ink).Enlarged(size),
                -row % 7, row - 16 * size);
        return view.With(duvo, 102, 36, looksRight: true).With(nash, 206, 26).Snowing();
    }
}
