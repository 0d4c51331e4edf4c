/*
 * Draws the large pictures of the feast: the townsfolk round the tree and the two grooms. Pictures
 * pairs each name with a function, and a picture is drawn when that function is called. Row sets
 * the revellers on a canvas; Friends, Guests and Witnesses add the others to it, and Dim and Match
 * change its light. The grooms have a canvas of their own, filled by Grooms and turned by Waltz.
 * All figures go through Put, and those that need a shadow through Living.
 */
using System.Numerics;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Reveller;
using static Quillmere.Workshop.Kit.Shape;
using static Quillmere.Workshop.Maps.FeastView;

namespace Quillmere.Workshop.Maps;

/// <summary>Who stands in the square on the one evening, as large as in a fight. Only the living have shadows.</summary>
internal static class FeastParty
{
    public const string WAITS = "Feast Party Waits", MATCH = "Feast Party Match", AMAZED = "Feast Party Amazed", LISTENS = "Feast Party Listens";
    public const string MARRIED = "Feast Grooms Married", LOOK_UP = "Feast Grooms Look Up", SONG = "Feast Grooms Song", CLOSE = "Feast Grooms Close";
    /// <summary>
    /// Pictures makes this many of each, but Waltz has two steps in two mirrorings and Dancers two
    /// sides, so a higher count needs new drawings as well.
    /// </summary>
    public const int TURNS = 4, SWAYS = 2;

    /// <summary>The grooms' pictures are this high, and their soles are in the middle.</summary>
    private const int GROOMS_HIGH = 160;

    private static readonly Pose
        _gazes = Stand with { Head = 16 },
        _cheers = Stand with { Head = 18, Hand = V(-15, -52), OffHand = V(17, -50), OffElbow = 1, Face = "glad", Wind = 2 },
        _clasps = Stand with { Head = 12, Hand = V(-9, -34), OffHand = V(-6, -32), Face = "glad" },
        _holds = Stand with { Hand = V(-14, -29) },
        _waltzes = Stand with { Hand = V(-12, -47), OffHand = V(-11, -29), Face = "glad", Wind = 4, Foot = V(7, -3), OffFoot = V(-3, 0) },
        _swingsOut = Stand with { Neck = V(4, -41), Hand = V(-17, -36), OffHand = V(22, -44), OffElbow = 1, Face = "glad", Wind = 6, Foot = V(9, -5) };

    public static IEnumerable<(string Name, Func<Canvas> Draw)> Pictures =>
    [
        (WAITS, () => Dim(Friends(Town(_gazes, _gazes), "calm", DuvoStands))),
        (MATCH, () => Match(Dim(Friends(Town(Stand, _gazes), "calm", Reaches)))),
        (AMAZED, () => Friends(Town(_clasps, _cheers), "glad", DuvoStands with { Face = "glad" })),
        (LISTENS, () => Guests(Town(Stand, _clasps))),
        .. Enumerable.Range(0, SWAYS).Select(sway => (Dances(sway), (Func<Canvas>)(() => Guests(Dancers(sway))))),
        (MARRIED, () => Grooms(_holds, _holds, 14)),
        (LOOK_UP, () => Grooms(_holds with { Head = 24 }, _holds with { Head = 22, OffHand = V(12, -56), OffElbow = 1 }, 14)),
        (SONG, () => Grooms(Corin.Poses.Stand with { Face = "shut", Head = 6 }, _clasps with { Head = -4, Face = "calm" }, 22)),
        (CLOSE, () => Grooms(_waltzes with { Hand = V(-12, -33), Head = -12, Face = "shut", Wind = 1, Foot = V(4, 0) },
            _holds with { Hand = V(-12, -30), Head = -8, Face = "shut" }, 9)),
        .. Enumerable.Range(0, TURNS).Select(turn => (Turn(turn), (Func<Canvas>)(() => Waltz(turn)))),
    ];

    public static Pose DuvoStands => Duvo.Poses.Victory with
    {
        IsUnarmed = true, Head = 14, Hand = V(-6, -18), OffHand = V(6, -18), Face = "calm", Wind = 1,
    };

    /// <summary>
    /// Duvo stands 17 to the right of the wick, so a hand 16 to the left is all but on it.
    /// </summary>
    private static Pose Reaches => DuvoStands with { Hand = V(-16, -42) };

    public static string Dances(int sway) => $"Feast Party Dances {sway}";

    public static string Turn(int turn) => $"Feast Grooms Turn {turn}";

    /// <summary>
    /// Even turns are the close step, odd ones the swing out, and the second half is mirrored: 0
    /// close, 1 out, 2 close mirrored, 3 out mirrored.
    /// </summary>
    private static Canvas Waltz(int turn)
    {
        var pair = turn % 2 == 0 ? Grooms(_waltzes, _waltzes with { Foot = V(3, 0), OffFoot = V(-6, -2) }, 11) : Grooms(_swingsOut, _swingsOut, 17);
        return turn < TURNS / 2 ? pair : pair.Flipped();
    }

    /// <summary>
    /// Half the distance is passed as apart: 14 sets them 28 pixels from each other, evenly about
    /// MIDDLE, which is what lets Waltz flip the picture. Renzo goes on first, so Corin covers him
    /// where they overlap, and Corin alone goes through Living.
    /// </summary>
    private static Canvas Grooms(Pose corin, Pose renzo, int apart)
    {
        var pair = Put(new(WIDE, GROOMS_HIGH), Renzo.Draw, renzo, MIDDLE - apart, GROOMS_HIGH / 2, looksRight: true);
        return Living(pair, Corin.Draw, corin, MIDDLE + apart, GROOMS_HIGH / 2);
    }

    private static Canvas Town(Pose grown, Pose children) => Row(
        (Grandmother, grown, 22, true), (Grandfather, grown, 48, true), (Fiddler, grown, 76, true), (Liv, children, 166, true),
        (Pekka, children, 266, false), (Ane, grown, 292, false), (Reeve, grown, 356, false), (Suitor, grown, 384, false), (Sweetheart, grown, 408, false));

    /// <summary>
    /// The couples open and close in turn. At sway 0 the grandparents are 22 apart and the
    /// sweethearts 32; at sway 1 it is 32 and 22. The children hop by turns, while Ane and Reeve
    /// take the same poses with At put back to zero and stay on the ground.
    /// </summary>
    private static Canvas Dancers(int sway)
    {
        var (one, other) = sway == 0 ? (_waltzes, _swingsOut) : (_swingsOut, _waltzes);
        var (up, down) = sway == 0 ? (_cheers with { At = V(0, -4) }, _clasps) : (_clasps, _cheers with { At = V(0, -4) });
        // The fiddler looks right, which mirrors his pose: the hand moves by +5 here, and the bow
        // drawn below moves by -5 to stay in it.
        var fiddles = Stand with { Head = -10, Hand = V(-17, -39), OffHand = V(-6 + 5 * sway, -35 + 3 * sway), Face = "shut" };
        return Row(
            (Grandmother, one, 18 - 5 * sway, true), (Grandfather, one, 40 + 5 * sway, false), (Fiddler, fiddles, 76, true), (Liv, up, 166, true),
            (Pekka, down, 266, false), (Ane, up with { At = default }, 292, false), (Reeve, down with { At = default }, 356, false),
            (Suitor, other, 382 + 5 * sway, true), (Sweetheart, other, 414 - 5 * sway, false))
            .Oval(85, FLOOR - 42, 5.6, 3.4, "rust1").Oval(84.5, FLOOR - 42.5, 4.4, 2.4, "rust3").Row(86, FLOOR - 43, 11, "earth0")
            .Line(81 - 5 * sway, FLOOR - 37 + 3 * sway, 95 - 5 * sway, FLOOR - 53 + 3 * sway, "bone6");
    }

    /// <summary>
    /// Later figures cover earlier ones. They stand 3 above FLOOR, a little behind the living, and
    /// get no shadow.
    /// </summary>
    private static Canvas Row(params (Reveller Who, Pose Pose, int X, bool LooksRight)[] all)
    {
        var row = new Canvas(WIDE, HIGH);
        foreach (var (who, pose, x, looksRight) in all)
            Put(row, who.Draw, pose, x, FLOOR - 3, looksRight);
        return row;
    }

    /// <summary>Before the wedding: Duvo is at the tree, and Corin keeps to the back.</summary>
    private static Canvas Friends(Canvas row, string face, Pose duvo) => Living(Living(Witnesses(row, face, face),
        Corin.Draw, Corin.Poses.Stand with { Head = 8 }, 328, FLOOR), Duvo.Draw, duvo, WICK_X + 17, FLOOR);

    /// <summary>They stand back from the light, which is the grooms'.</summary>
    private static Canvas Guests(Canvas row) => Living(Witnesses(row, "calm", "shut"), Duvo.Draw, DuvoStands with { Head = 0 }, 324, FLOOR)
        .Map((_, _, ink) => ink.IsSolid ? Light.Lantern[3][ink] : ink);

    private static Canvas Witnesses(Canvas row, string mira, string aldric) => Living(
        Living(row, Mira.Draw, Mira.Poses.Stand with { Head = 8, OffHand = V(6, -18), Wind = 1, Face = mira }, 104, FLOOR, looksRight: true),
        Aldric.Draw, Aldric.Poses.Victory with { IsUnarmed = true, Head = 8, OffHand = V(11, -22), Face = aldric, Wind = 0 }, 138, FLOOR, looksRight: true);

    private static Canvas Living(Canvas picture, Func<Model, Pose, Vector2, Canvas> who, Pose pose, int x, int floor, bool looksRight = false) =>
        Put(picture, who, pose, x, floor, looksRight).ShadeOval(x, floor + 1, 14, 3);

    /// <summary>
    /// Ink that is not solid is left as it is, so the empty ground takes no colour.
    /// </summary>
    private static Canvas Dim(Canvas row) => row.Map((_, _, ink) => ink.IsSolid ? Light.Lantern[4][ink] : ink);

    /// <summary>The only warm thing in the valley.</summary>
    private static Canvas Match(Canvas row)
    {
        // The row has been dimmed already, so Duvo is drawn once more in full colours. Pose and
        // place must be the same as in Friends, or the two would show side by side.
        var warm = Put(new(WIDE, HIGH), Duvo.Draw, Reaches, WICK_X + 17, FLOOR);
        // The checkerboard adds 2 to every other pixel's distance and roughens the rings: 6 away
        // counts as 6 or 8, giving alpha 130 or 70. Within 28, Duvo's warm pixels come first; the
        // glow fills empty ones below 18, and the rest stays dim.
        return row.Map((x, y, ink) => (double.Hypot(x - WICK_X, y - WICK_Y) + (x + y) % 2 * 2) switch
        {
            < 28 when warm.Has(x, y) => warm[x, y],
            < 18 and var near when ink.IsNone => ((Ink)"gold5").WithAlpha(near < 7 ? 130 : near < 12 ? 70 : 30),
            _ => ink,
        }).Oval(WICK_X, WICK_Y - 1, 2, 3.6, "rust4").Oval(WICK_X, WICK_Y, 1.2, 2.2, "gold6");
    }
}
