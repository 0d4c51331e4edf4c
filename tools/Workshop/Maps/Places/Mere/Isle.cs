/*
 * Builds the isle itself, without the mud or water round it, so that a map can set it in either.
 * Raise lays the ground, paths and cliff, then puts the buildings and plants on top and hands the
 * landscape back for the caller to go on with. Hall, Tower and Inkwell make the larger pieces. The
 * tile positions matter elsewhere: HeadOffice puts its door and exit where the hall and STAIRS
 * are.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Title;

namespace Quillmere.Workshop.Maps;

/// <summary>The isle of Head Office, which one sees twice: at midnight in the mud, and on Wednesday in the water.</summary>
internal static class Isle
{
    public const int COLUMNS = 34, ROWS = 28;

    public static readonly Region
        LAND = Region.Area("2.6,7 4.6,3 11,1.6 20,1.2 27,2.4 31,6 31.8,12 31,17.6 26,20.4 19.6,21! 14.4,21! 9,20.4 4,18 2.2,12"),
        STAIRS = Region.Box(16, 20, 2, 3);

    /// <summary>
    /// The strokes join up what Raise puts down: the middle of the stairs at 17, the hall door on
    /// tile 16 (so 16.5), and the tower, three tiles wide from 22, at 23.5. Move a building and its
    /// path has to follow.
    /// </summary>
    private static readonly Region
        YARD = Region.Oval(17, 14, 6.4f, 3.4f),
        PATHS = Region.Stroke(2, "17,16 17,20.6") | Region.Stroke(1.5f, "16.5,10 16.5,13") | Region.Stroke(1.4f, "12,14 8.6,12.6 7.5,8.6")
            | Region.Stroke(1.4f, "22,14 26,14.4 29,13.6") | Region.Stroke(1.3f, "23.5,10 23,13");

    /// <summary>Everything above the tide line.</summary>
    public static Landscape Raise(Landscape land, Country country, bool hasInk)
    {
        // Later layers cover earlier ones: the yard goes over the paths, and the small oval over
        // the yard, centred on the two-tile inkwell at 16. The rim is kept to the north, deeper
        // from column 10 to 27, behind the hall and tower.
        land.Lay(country.Ground, LAND)
            .Lay(new Track("bone5", Going.Setts), PATHS)
            .Lay(new Cobbles(), YARD)
            .Lay(new Track("stone5", Going.Setts), Region.Oval(17, 15.2f, 2.4f, 1.8f))
            .Lay(Country.Downs.Cliff(24, stairs: STAIRS), LAND)
            .Rim(country, LAND.Grown(-0.6f) & (Region.Box(0, 0, COLUMNS, 5.4f) | Region.Box(10, 0, 17, 8.4f)));

        land.Put(Hall, 11, 10)
            .Put(Tower(), 22, 10)
            .Put(Inkwell(hasInk), 16, 15)
            .Put("letterbox", "20,11")
            .Put("lamp post", "14,19 19,19 10,11")
            .Put("flower bed", "12,11 18,11")
            .Put("linden", "8,4.6")
            .Put("rose bush", "10,10 25.4,10 13,19.4 20.4,19.4")
            .Put("bush", "3.4,9 3.4,14 30,8 28,7 6,18 27,19")
            .Put("poplar", "4,7 29.6,6.6");
        return land;
    }

    private static Thing Hall =>
        new House(11, 7, storeys: 2, roof: new TileRoof(Material.Water, Material.Sky) { Height = 44 }) { Posts = [3.6, 7.4] }
            .Door(5, "rust>gold").Window(0.8).Window(2.4).Window(7.8).Window(9.3)
            .Window(0.8, 42).Window(2.4, 42, flowers: false).Window(7.8, 42, flowers: false).Window(9.3, 42)
            .Put(Castles.RoseWindow(22), 5, 36).Put(Signs.Horn, 6.3, 15).Chimney(1).Chimney(9).Roses(3.7, 44).Stand();

    /// <summary>A feather of stone on a round shaft, and between them the lamp that calls everybody in.</summary>
    private static Thing Tower()
    {
        const int MIDDLE = 28, LAMP = 88, FOOT = 166;
        // The feather reaches down to row 88, and the lamp's roof, drawn later from row 84, hides
        // the join.
        var tower = new Canvas(84, FOOT + 8)
            .Draw(QuillTower.Build().Cut(0, 0, 66, 97).Map(Hour.Day.Near).Map(Palette.Swap("stone>stone+2 bone>bone+1")), MIDDLE - 27, -8);
        tower.Map(MIDDLE - 21, LAMP + 22, 42, FOOT - LAMP - 22, (x, y, old) =>
        {
            // Runs from -1 at the left edge of the shaft to 1 at the right. The half-width grows
            // from about 17 pixels at the top to nearly 21 at the foot.
            var across = (x + 0.5 - MIDDLE) / (16 + (y - LAMP) * 0.06);
            if (Math.Abs(across) > 1)
                return old;
            // Bends the courses round the shaft: one that shows at row 114 on the edge sits at 117
            // in the middle. A joint comes at multiples of six, and the upright joints shift by
            // five from course to course.
            var bow = (int)(y - 3 * Math.Sqrt(1 - across * across));
            var shade = across < -0.75 ? 4 : across < 0.1 ? 5 : across < 0.6 ? 4 : 3;
            return new(Noise.At(x / 4.0, y / 5.0, 3) > 1.25 - (y - LAMP) / 110.0 ? Material.Moss : Material.Bone,
                bow % 6 == 0 || (x + bow / 6 * 5) % 10 == 0 ? shade - 1 : shade);
        });
        // Lanterns.GreatLamp aims its light at the middle of this pane. If the pane or the tower
        // moves, its X and Y must move too.
        tower.Rect(MIDDLE - 10, LAMP + 3, 20, 17, "night1").Rect(MIDDLE - 9, LAMP + 4, 3, 15, "night2")
            .Column(MIDDLE - 11, LAMP + 3, 17, "gold4").Column(MIDDLE + 10, LAMP + 3, 17, "gold3")
            .Area($"{MIDDLE - 5},{LAMP - 4}! {MIDDLE + 5},{LAMP - 4}! {MIDDLE + 15},{LAMP + 4}! {MIDDLE - 15},{LAMP + 4}!", "teal3")
            .Rect(MIDDLE - 20, LAMP + 19, 40, 4, "bone4").Row(MIDDLE - 20, LAMP + 19, 40, "bone6").Row(MIDDLE - 20, LAMP + 22, 40, "bone2")
            .Draw(Openings.Attic, MIDDLE - 5, LAMP + 32).Draw(Openings.Attic, MIDDLE - 5, LAMP + 54);
        return new(tower.Outline().ShadeWall(MIDDLE - 20, MIDDLE + 20, FOOT - 34, FOOT - 1, 20, round: 14)) { Plan = ["###", "###"], Foot = (MIDDLE - 24, FOOT + 3) };
    }

    /// <summary>Other places have a fountain.</summary>
    private static Thing Inkwell(bool isFull)
    {
        var well = new Canvas(44, 40).Area(Shape.Curve("2,14! 34,14! 34,30 18,35 2,30"), (x, _) => new(Material.Stone, x < 5 ? 4 : x < 16 ? 5 : x < 27 ? 4 : 3))
            .Oval(18, 14, 16, 8, "stone6").Oval(18, 14, 12.5, 5.6, "stone2").Oval(18, 15.4, 11.5, 4.2, isFull ? "water3" : "bone4")
            .Rect(13, 25, 10, 5, "gold4").Row(13, 25, 10, "gold6").Row(15, 27, 6, "gold2");
        if (isFull)
            well.Row(11, 14, 6, "sky6").Row(19, 17, 5, "water5");
        else
            well.Line(12, 14, 18, 16, "bone2").Line(18, 16, 24, 13, "bone2");
        return new(well.Outline().ShadeOval(24, 33, 18, 4)) { Plan = ["##", "##"], Foot = (2, 37) };
    }
}
