/*
 * Draws the sheet of small movable pictures for Ardel: Aldric without his gate, and things such as
 * the cell door, the nest and the rope's end. Things pairs each name with a function that draws
 * it, so nothing is drawn until it is asked for. The properties and methods below supply the
 * single pictures, and some are shared by several entries.
 */
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>A guard off duty, and what is carried about at Ardel, now and a hundred years ago.</summary>
internal sealed class ArdelProps() : PropBox(SHEET)
{
    /// <summary>
    /// Figure 0 relies on the walking frames standing first in Things. An entry put before them
    /// would shift his cells.
    /// </summary>
    public static readonly Figure ALDRIC_WITHOUT_HIS_GATE = new(SHEET, 0);

    private const string SHEET = "Props Ardel";

    private static Person OffDuty => Heroes.Aldric.Without(Gear.GateBehind, Gear.Gate);

    /// <summary>
    /// The frames go three to a facing: cell 7 is facing 7 / 3 = 2, step 7 % 3 = 1. Both nests use
    /// the same drawing, so nothing jumps when the key is gone.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        .. Enumerable.Range(0, CELLS_A_FIGURE).Select(cell => ($"Aldric off duty {cell}", (Func<Canvas>)(() => OffDuty.Frame((Facing)(cell / 3), cell % 3)))),
        ("Aldric sitting", Sitting),
        ("his stool", () => Low(Stool)),
        ("his gate", () => Low(ItemSheet.Icon("gate1"), 2)),
        ("Aldric with a pie", () => OffDuty.Frame(Facing.Down, 1).Draw(Pie, 4, 20)),
        ("lamp", () => Low(ItemSheet.Icon("lamp"), 3)),
        ("cell door", () => Low(CellDoor(16))),
        ("open cell door", () => new Canvas(WIDE, HIGH).Draw(CellDoor(6), 4, 1)),
        ("nest with the key", () => Low(Nest).Draw(Key, 6, 17)),
        ("empty nest", () => Low(Nest)),
        ("end of the rope", () => Low(Offices.Rope(Passable.Down).Picture)),
        ("officer's desk", () => Low(Desk).Map(Washes.INK)),
        ("piece of wall", () => Low(Block).Map(Washes.INK)),
    ];

    private static Canvas Pie => Stamp.Draw("k=earth1 a=gold6 b=gold5 c=gold4 r=blood3 d=sky6 e=water4", """
        .....kkkkkk.....
        ...kkaaaabbkk...
        ..kaarabrbbrbk..
        .kaabrbbrbbrbck.
        kcbcbcbcbcbcbcck
        kddddddddddddddk
        .keeeeeeeeeeeek.
        ..kkkkkkkkkkkk..
        """);

    /// <summary>
    /// The dark strands are tested before the light upper rows, so they run through both: at 6,2
    /// the sum 6 + 4 divides by 5 and the pixel is darkened. The hollow is drawn after the weave
    /// and stays plain.
    /// </summary>
    private static Canvas Nest => new Canvas(22, 14).Oval(11, 7, 10, 6, "violet4")
        .Map((x, y, ink) => ink.IsNone ? ink : ink.Step((x + 2 * y) % 5 == 0 ? -1 : y < 5 ? 1 : 0)).Oval(11, 6, 6, 2.6, "violet2").Outline();

    private static Canvas Key => Stamp.Draw("k=gold1 a=gold6 b=gold4", """
        .kkk.........
        kaaakkkkkkkk.
        kakaaaaaaaaak
        kabbkkkkbkbk.
        .kkk....k.k..
        """);

    /// <summary>
    /// Drawn one pixel inside the canvas, which leaves Outline room on all sides.
    /// </summary>
    private static Canvas Stool => new Canvas(16, 11).Rect(1, 1, 14, 4, "earth4").Row(1, 1, 14, "earth5").Row(1, 4, 14, "earth2")
        .Rect(2, 5, 2, 5, "earth3").Rect(12, 5, 2, 5, "earth2").Outline();

    private static Canvas Desk => new Canvas(22, 19).Rect(1, 3, 20, 7, "earth4").Row(1, 3, 20, "earth5").Rect(1, 10, 20, 3, "earth2")
        .Rect(2, 13, 2, 5, "earth2").Rect(18, 13, 2, 5, "earth1").Rect(5, 4, 8, 5, "bone6").Rect(16, 4, 2, 3, "night1").Column(17, 1, 3, "bone6").Outline();

    private static Canvas Block => new Canvas(20, 17).Rect(1, 1, 18, 6, "stone5").Rect(1, 7, 18, 9, "stone3").Row(1, 11, 18, "stone2")
        .Column(8, 7, 4, "stone2").Column(13, 12, 4, "stone2").Outline();

    /// <param name="wide">It looks narrow when it stands open.</param>
    private static Canvas CellDoor(int wide)
    {
        // Two pixels less than the cell, so the open door, drawn at y 1, keeps a free row above
        // and below.
        const int TALL = HIGH - 2;
        // The crossbar fills rows 15 to 18. Elsewhere a bar is two pixels, light then dark,
        // followed by two empty ones.
        var door = new Canvas(wide, TALL).Map((x, y, _) => y is > 14 and < 19 ? "stone3" : x % 4 == 0 ? "stone4" : x % 4 == 1 ? "stone1" : Ink.None);
        return door.Frame(0, 0, wide, TALL, "stone5").Rect(wide - 6, 15, 5, 6, "gold4").Row(wide - 6, 15, 5, "gold6").Rect(wide - 4, 17, 1, 3, "night0");
    }

    /// <summary>Eyes shut, knees bent, for the first time.</summary>
    private static Canvas Sitting()
    {
        // Rows 25 to 27 of the standing figure are left out. The upper 25 rows move down by one
        // and the last four move up by two, which shortens the legs by three pixels.
        var standing = (OffDuty with { EyesShut = true }).Frame(Facing.Down, 1);
        return Low(Stool).Draw(standing.Cut(0, 0, WIDE, 25), 0, 1).Draw(standing.Cut(0, 28, WIDE, 4), 0, 26);
    }
}
