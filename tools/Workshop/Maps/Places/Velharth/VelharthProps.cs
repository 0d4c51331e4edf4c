/*
 * Draws the props that change or appear during the story, such as stone figures, sealed drawers,
 * jars, gates and spans of glass road. Things pairs each name with a function, so listing the
 * props draws nothing until a function is called. Maps ask for a prop by its name, as Velharth
 * does with "doorkeeper in stone", so a name changed here must be changed there too. The private
 * methods draw the families of props that differ only in a number or a flag.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>What comes, goes and wakes between eleven and midnight.</summary>
internal sealed class VelharthProps() : PropBox("Props Velharth")
{
    /// <summary>
    /// Drawer pictures run from 0 to this number of broken seals, four in all. It must match the
    /// number of wax colours in Drawer, for the open drawer is the one where broken equals SEALS.
    /// </summary>
    public const int SEALS = 3;
    public const string DOORLIGHT = "Kitchen Light";

    /// <summary>
    /// Numbered names are built by counting. Each row of the span has two panes, so pane 5 is "span
    /// 2,1": row 5 / 2, lane 5 % 2.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        .. Enumerable.Range(0, NorthStarway.SPAN_LONG * 2).Select(pane => ($"span {pane / 2},{pane % 2}", (Func<Canvas>)(() => Span(pane / 2, pane % 2)))),
        ("Ilse in stone", () => InStone(Velharthers.Ilse)),
        .. Enumerable.Range(0, SEALS + 1).Select(broken => ($"drawer {broken}", (Func<Canvas>)(() => Drawer(broken)))),
        ("doorkeeper in stone", () => InStone(Velharthers.Doorkeeper)),
        ("jar of stars", () => Jar(isFull: true)),
        ("jar without stars", () => Jar(isFull: false)),
        ("loose star", () => Low(StarwayThings.Star.Enlarged(2).Outline("sky6"), 10)),
        ("garden gate", () => Low(Gate(18), -1)),
        ("open garden gate", () => new Canvas(WIDE, HIGH).Draw(Gate(5), 2, 12)),
        ("open kitchen door", () => Low(new Canvas(12, 23).Rect(0, 2, 12, 21, "gold6").Rect(2, 0, 8, 2, "gold6").Rect(0, 2, 3, 21, "leaf2"))),
        ("loaf on the table", () => Low(Wares.Picture("loaf"), 7)),
        ("cup in two", () =>
            Low(Stamp.Draw("a=bone6 b=bone4 r=blood3", "............\n.aaa...aa...\n.arr..rra.b.\n.aaaa..aabb.\n..bb...bb...\n............").Outline(), 3)),
        ("elf with a list in stone", () => InStone(Townsfolk.Writers[3])),
    ];

    /// <summary>What falls on the path when the door opens. It lies over the night, so it stays golden.</summary>
    public static Canvas Doorlight() => new Canvas(80, 88).Map((x, y, ink) =>
        y < 23 ? Math.Abs(x - 41) < 5 ? new Ink(Material.Gold, 5).WithAlpha(170) : ink
        : Math.Abs(x - 40) < 6 + (y - 23) * 0.42 ? new Ink(Material.Gold, 5).WithAlpha(120 - (y - 23 + (x + y) % 2 * 4) / 14 * 27) : ink);

    /// <summary>
    /// Draws one tile of a road two tiles wide. Adding lane * 16 gives a place from 0 to 31 across
    /// both lanes, so only the outer sides get a border and the seam between 15 and 16 gets none.
    /// The glass is asked for by its pixel position on the map, not in the tile, so that the
    /// pattern runs on from pane to pane.
    /// </summary>
    private static Canvas Span(int row, int lane) => new Canvas(WIDE, HIGH).Map(4, 16, 16, 16, (x, y, _) => (lane * 16 + x - 4) switch
    {
        0 or 31 => "bone6",
        1 or 30 => "sky4",
        var across => GlassRoad.Pane(NorthStarway.SPAN_X * 16 + across, (NorthStarway.SPAN_TOP + row) * 16 + y - 16),
    });

    /// <summary>
    /// Works on a copy of the person, so the living one keeps its open eyes. Each ink is then
    /// turned to stone, which keeps the drawing and changes the material.
    /// </summary>
    private static Canvas InStone(Person person) => (person with { EyesShut = true }).Frame(Facing.Down, 1).Map((_, _, ink) => ink.As(Material.Stone));

    private static Canvas Jar(bool isFull)
    {
        // The same shape is drawn twice, the second time one pixel smaller, and what is left of
        // the first is the glass wall.
        var jar = new Canvas(16, 24).Oval(8, 8, 6, 6, "sky4").Rect(2, 8, 12, 11, "sky4").Oval(8, 8, 5, 5, isFull ? "water1" : "night3")
            .Rect(3, 8, 10, 10, isFull ? "water1" : "night3")
            .Column(4, 7, 6, "sky6")
            .Rect(1, 19, 14, 3, "gold3")
            .Row(1, 19, 14, "gold5")
            .Rect(7, 1, 2, 2, "gold5");
        // The star and the glints go in before the outline, which is drawn round the finished jar.
        return Low((isFull ? jar.Draw(StarwayThings.Star, 5, 7).Row(5, 16, 1, "bone6").Row(11, 15, 1, "gold6").Row(9, 5, 1, "bone6") : jar).Outline());
    }

    /// <summary>
    /// Takes 0 to SEALS. Seals break from the left, and the drawer stands open only when the last
    /// is gone.
    /// </summary>
    private static Canvas Drawer(int broken)
    {
        var drawer = new Canvas(24, 29).Rect(1, 1, 22, 7, "leather5").Rect(1, 8, 22, 13, "leather3").Frame(2, 9, 20, 11, "leather1")
            .Rect(6, 21, 12, 4, "stone4").Rect(3, 25, 18, 3, "stone5").Rect(8, 11, 8, 3, "bone6");
        if (broken == SEALS)
            drawer.Rect(3, 10, 18, 6, "night0").Rect(7, 8, 10, 8, "bone6").Row(9, 11, 6, "night2").Rect(2, 16, 20, 7, "leather4").Row(9, 19, 6, "gold5");
        // The seals are numbered before the broken ones are skipped, so the rest stay where they
        // were. With one broken, i is 1 and 2 and the ribbons are at 11 and 18; skipping first
        // would slide them to 4 and 11. With three broken nothing is drawn.
        foreach (var (i, wax) in ((Material[])[Material.Sky, Material.Leaf, Material.Blood]).Index().Skip(broken))
            drawer.Rect(4 + 7 * i, 1, 2, 16, "gold5").Oval(5 + 7 * i, 17, 3.2, 3.2, new(wax, 4)).Rect(4 + 7 * i, 16, 2, 2, new(wax, 6));
        return Low(drawer.Outline());
    }

    /// <summary>
    /// One drawing serves for both gates, the open one being merely narrow. The canvas is two
    /// pixels wider than asked, to leave room for the outline.
    /// </summary>
    private static Canvas Gate(int wide)
    {
        var gate = new Canvas(wide + 2, 17).Rect(1, 4, wide, 2, "leaf4").Rect(1, 12, wide, 2, "leaf4");
        // A slat every four pixels: 18 wide gives five, at 1, 5, 9, 13 and 17, and 5 wide gives a
        // single one, as a gate seen edge on.
        for (var slat = 1; slat < wide; slat += 4)
            gate.Rect(slat, 1, 3, 15, "leaf5").Column(slat, 1, 15, "leaf6");
        // Only a gate wider than 8 has room for the name plate, so the open one goes without.
        return (wide > 8 ? gate.Rect(7, 6, 6, 3, "gold6").Row(8, 7, 4, "night1") : gate).Outline();
    }
}
