/*
 * Draws the small pictures that the events of the house show or move about, and offers them by
 * name. The smaller ones are stamped from letters, each letter standing for an ink in the key
 * before it, or built from plain shapes. The coach is put together by Coach, which calls Horse and
 * Wheel to draw into its own canvas, and is then cut into slices, once as drawn and once flipped.
 * Events look the pictures up by name: the dinner table asks for "soup" and "kept place", so a new
 * name here needs the same change there.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What opens, rolls and is laid in and round House Hallow.</summary>
internal sealed class HallowProps() : PropBox("Props Hallow")
{
    /// <summary>
    /// The rows of a stamp are the pixels, so they must stay equally long. Coach() is called afresh
    /// for each direction, which gives each its own canvas.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        .. Slices("coach going east", Coach()),
        .. Slices("coach going west", Coach().Flipped()),
        ("cousin's door", () => Low(new Canvas(16, 28).Oval(8, 7, 7, 6, "blood3").Rect(1, 7, 14, 21, "blood3").Column(1, 7, 21, "blood4")
            .Column(5, 3, 25, "blood2").Column(10, 3, 25, "blood2").Rect(4, 11, 8, 3, "gold5").Row(5, 12, 6, "night0").Rect(12, 18, 2, 2, "gold5")
            .Outline(), -1)),
        ("laid place", () => Low(Stamp.Draw("k=night1 a=bone6 b=stone4 r=blood4", """
            k.k..kkkkk..k.
            kkk.kaaraak.kk
            .k.kaarrraakkk
            .k.kabaaabak.k
            .k..kabbbak..k
            .k...kkkkk...k
            """), 13)),
        ("kept place", () => Low(Stamp.Draw("k=night1 f=gold6 g=rust5 a=bone6 b=bone4 n=night3 y=gold4", """
            ...f........
            ..fgf.......
            ..fgf.......
            ..kak.......
            ..kak.kkkkkk
            ..kak.kaaaak
            ..kbk.kannak
            .kyyykkabbak
            .kkkkkkkkkkk
            """), 15)),
        ("soup", () => Low(Stamp.Draw("k=night1 s=bone6 r=rust4 o=rust5 w=water4 d=water2 y=gold5", """
            ....s....s....
            ...s....s.....
            ....s....s....
            ..kkkkkkkkkk..
            .kyroorrrrryk.
            kykyyyyyyyykyk
            .kkwwswwwwdkk.
            ...kwwwwddk...
            ....kyyyyk....
            """), 15)),
        ("owl", () => Low(Stamp.Draw("k=earth0 a=bone5 b=earth4 c=earth3 e=gold6 n=night0 y=gold4", """
            .kk......kk.
            .kbkkkkkkck.
            kbaaabbaaack
            kaeeeaaeeeak
            kaeneaaeneak
            kaeeeyyeeeak
            kbaaaayaaack
            kbbaaaaaacck
            kbbabaabacck
            kbbaabaaacck
            kbbabaabacck
            .kbbaaaacck.
            ..kkykkykk..
            """), 4)),
    ];

    /// <summary>Seven tiles long, with the luggage on top. The horse has a parasol, too.</summary>
    private static Canvas Coach()
    {
        // 112 pixels for seven tiles makes 16 to a tile. The horse comes first, so that the coach
        // and the reins are drawn over it.
        var coach = new Canvas(112, 64);
        Horse(coach);
        coach.Area("11,9! 17,6! 42,8! 42,15! 11,15!", "violet3").Line(11, 9, 17, 6, "violet5").Line(17, 6, 41, 8, "violet5").Rect(21, 7, 2, 8, "gold4")
            .Rect(34, 8, 2, 7, "gold4").Rect(10, 46, 50, 3, "earth2").Line(58, 47, 82, 42, "earth4")
            .Area("7,18! 51,18! 53,32 46,47! 13,47! 5,32", "night2").Area("7,35! 52,35! 46,47! 13,47!", "blood2").Row(6, 35, 47, "gold4")
            .Rect(4, 15, 50, 3, "night3").Row(4, 15, 50, "night4").Row(5, 18, 48, "gold4").Frame(22, 20, 15, 26, "gold4").Oval(29.5, 40, 3, 3, "gold5");
        foreach (var x in (ReadOnlySpan<int>)[10, 25, 40])
            coach.Rect(x, 22, 9, 11, "gold5").Rect(x + 3, 23, 4, 8, "gold6").Rect(x, 22, 2, 11, "blood4").Row(x, 22, 9, "blood4");
        foreach (var x in (ReadOnlySpan<int>)[15, 45])
            coach.Oval(x, 29, 2.4, 2.6, "stone5").Rect(x - 2, 25, 4, 2, "violet2").Rect(x - 3, 31, 6, 2, "violet2");
        coach.Rect(52, 33, 11, 3, "earth3").Rect(54, 22, 7, 11, "violet3").Rect(59, 30, 5, 8, "night1").Oval(58, 19, 3.4, 3.4, "bone6")
            .Rect(55, 9, 6, 7, "night1").Row(53, 16, 10, "night1").Row(55, 14, 6, "blood4").Rect(59, 18, 1, 2, "night0").Line(61, 27, 98, 29, "leather4");
        // The outline goes round coach and horse together and must come before the wheels, which
        // bring their own dark rim. The centres differ, but 50 + 12 and 53 + 9 both give 62, so
        // the large and the small wheel stand on the same ground. The shadow is laid last.
        coach.Outline();
        Wheel(coach, 15, 50, 12);
        Wheel(coach, 49, 53, 9);
        return coach.ShadeOval(56, 61, 52, 3);
    }

    private static void Horse(Canvas coach)
    {
        // The two darker legs are the far ones and come first; the lighter pair follows, and the
        // body then covers the tops of all four. Hip and hoof are the columns where a leg begins
        // and ends, so 77 to 81 slants forward.
        foreach (var (hip, hoof, ink) in (ReadOnlySpan<(int, int, string)>)[(77, 81, "stone3"), (92, 88, "stone3"), (73, 68, "stone5"), (94, 99, "stone5")])
            coach.Area($"{hip - 2},44! {hip + 4},44! {hoof + 3},59! {hoof},59!", ink).Rect(hoof, 59, 4, 2, "night1");
        coach.Area("72,36! 66,40 64,52! 69,46", "night2").Oval(84, 41, 14, 7.5, "stone4").Oval(83, 39.5, 13, 6, "stone5")
            .Area("88,37! 95,21! 101,22! 98,42!", "stone5")
            .Area("95,20! 101,20! 110,30! 107,33! 98,28!", "stone6")
            .Area("95,19! 97,22! 90,37! 86,35!", "night2")
            .Rect(101, 24, 2, 1, "night0").Rect(78, 34, 10, 11, "blood3").Row(78, 44, 10, "gold5").Column(97, 12, 9, "earth4")
            .Area("87,14! 91,8 97,6 103,8 107,14!", "violet5").Line(97, 7, 93, 13, "violet4").Line(97, 7, 101, 13, "violet4");
    }

    /// <summary>
    /// Looks at each pixel by its distance and angle from the centre and keeps the old ink outside
    /// the wheel and between the spokes. The picture is changed in place; nothing is returned.
    /// </summary>
    private static void Wheel(Canvas coach, int x, int y, int radius) => coach.Map((i, j, old) =>
    {
        // The sine of four times the angle is zero at every 45 degrees, which gives eight spokes.
        // Multiplying by the distance keeps them about equally wide, a little over one pixel,
        // instead of spreading like slices of cake. The gold band is lighter where i + j is less
        // than x + y, towards the upper left.
        double away = double.Hypot(i - x, j - y), angle = Math.Atan2(j - y, i - x);
        return away > radius ? old : away > radius - 1 ? "night0" : away > radius - 2.6 ? i + j < x + y ? "gold5" : "gold3"
            : away < 2.2 ? "gold5" : Math.Abs(Math.Sin(angle * 4)) * away < 2.4 ? "blood4" : old;
    });
}
