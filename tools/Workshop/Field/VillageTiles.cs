/*
 * Builds the sheets for open country once, when the class is first used, and keeps them for all
 * who ask. Each begins with Country, which makes a new TileSet with the shared grounds and plants,
 * and then adds its own buildings, trees and tools. A name may be added only once to a sheet, and
 * a sheet that runs out of room throws, so a mistake here shows as a failure to load the class.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>Sheets for open country: Ambren and its road, and the orchards down to the shore.</summary>
public static class VillageTiles
{
    /// <summary>
    /// A plan has one string for each row of tiles, from the top: a cottage hides people behind its
    /// first two rows and stops them from the third on.
    /// </summary>
    public static readonly TileSet Village = Country("Village")
        .Add("gabled", Cottage.Gabled(1), "^", "^", "#")
        .Add("post house", Cottage.Gabled(4).Map(Palette.Swap("rust>water leather>sky")), "^", "^", "#")
        .Add("thatched", Cottage.Thatched(1), "^", "^", "#")
        .Add("well", Well.Draw(), "^", "+")
        .Add("stall", Yard.Stall(), "^", "^", "+")
        .Add("clock", Harbour.Clock(), "^", "^", "^", "+").Add("boat", Harbour.Boat(), "^", "+").Add("milestone", Low(Harbour.Milestone), "+")
        .Add("green tree", Trees.Apple(3), "^", "^", "^", "^++^")
        .Add("barrel", Low(Wood.Barrel), "+").Add("crate", Low(Wood.Crate), "+").Add("sign", Low(Yard.Sign), "^", "+").Add("logs", Low(Yard.Logs), "+");

    /// <summary>
    /// The bridge is two things, so that people walk on the deck but pass behind the rail. In the
    /// washing's last row only columns 0, 3 and 5 stop anybody.
    /// </summary>
    public static readonly TileSet Orchards = Country("Orchards")
        .Add("farm", Cottage.Thatched(1), "^", "^", "#")
        .Add("apple", Trees.Apple(2), "^", "^", "^", "^++^").Add("pear", Trees.Pear(7), "^", "^", "^", "^++^").Add("cherry", Trees.Cherry(4), "^", "^", "^", "^++^")
        .Add("bridge", Wood.Bridge(5).deck, "-").Add("bridge rail", Wood.Bridge(5).rail, "^").Add("washing", Garden.Washing(), "^", "^", "+--+-+")
        .Add("reeds", Low(Waterside.Reeds), "-").Add("water stone", Low(Waterside.Stone), "+").Add("bed", Garden.Bed(2, 2), "+")
        .Add("hive", Low(Yard.Hive), "^", "+").Add("ladder", Yard.Ladder(), "^", "^", "+");

    /// <summary>The country inside a letter: drawn with a pen, washed with thin ink.</summary>
    public static readonly TileSet Paper = Country("Paper", new InkTable(ink => ink.Material is Material.Blood && ink.Shade == 4 ? "blood3" : ink.Material is Material.Sky && ink.Shade >= 3 ? new Ink(Material.Night, ink.Shade + 1) : ink.Shade switch
    {
        0 => "night0", 1 => "night1", 2 => "night2", 3 => "bone3", 4 => ink.Material is Material.Leaf ? "bone6" : "bone5", 5 => "bone5", _ => "bone6",
    }))
        .Add("farm", Cottage.Thatched(1), "^", "^", "#").Add("house", Cottage.Gabled(1), "^", "^", "#")
        .Add("tree", Trees.Cherry(4), "^", "^", "^", "^++^").Add("well", Well.Draw(), "^", "+").Add("letter", Furniture.Desk(), "+");

    /// <summary>What all open country has: grass, grounds, water, low green, fences.</summary>
    private static TileSet Country(string name, InkTable? dye = null)
    {
        // Serves as the base under everything and as the lawn of the ledge. It stays undyed here,
        // because TileSet dyes each finished piece.
        var grass = Grass.Tile(0);
        var tiles = new TileSet(name, grass, dye);
        // Grounds get their ids in the order of these calls, so one put in between shifts those
        // after it.
        tiles.Waters(1.6, Wilds.Brook, Wilds.Shallows, Wilds.Deep)
            .Ground("path", 1.8, Paths.Earth).Ground("cobbles", 2, Paths.Cobbles).Ground("meadow", 2.4, Wilds.Meadow)
            .Ground("furrows", 1, Paths.Furrows).Ground("mud", 2.6, Wilds.CrackedMud).Ground("planks", 0, Paths.Planks)
            .Ground("hedge", 1, Paths.Hedge, solid: true).Ground("ledge", 1.4, Wilds.Ledge(grass, Material.Earth))
            .Ground("paving", 1.6, (inside, variant) => new Canvas(16, 16).Fill("earth5").Draw(Paths.Cobbles(inside, variant), 0, 0))
            .Ground("terrace", 1, Wilds.Ledge(new Canvas(16, 16).Fill("bone5"), Material.Bone));
        // Grass is part of the ground and goes to the lower layer; the tall kind below goes to the
        // upper one and can stand on other grounds.
        for (var i = 0; i < 8; i++)
            tiles.Add($"grass{i}", Grass.Tile(i), "_");
        for (var i = 0; i < 2; i++)
            tiles.Add($"tall{i}", Bushes.Tall(i), "-");
        return tiles.Add("bush", Bushes.Bush(1, Trees.Fresh), "^", "+").Add("flowering bush", Bushes.Bush(2, Trees.Green, "blood5"), "^", "+")
            .Add("fence", Wood.FenceH(1, false), "+").Add("fence end", Wood.FenceH(0), "+").Add("fence away", Wood.FenceV(1), "+");
    }

    /// <summary>Sets a small drawing on the lower edge of its tiles.</summary>
    internal static Canvas Low(Canvas drawing)
    {
        const int TILE = ChipsetLayout.TILE;
        // Rounds up to whole tiles: with tiles of 16, a width of 20 becomes 32, and 16 stays 16.
        int width = (drawing.Width + TILE - 1) / TILE * TILE, height = (drawing.Height + TILE - 1) / TILE * TILE;
        // Centres the drawing, an odd spare pixel going to the right, and puts the spare rows on
        // top. Add cuts from the upper left corner, so without this a small thing would hang
        // there.
        return new Canvas(width, height).Draw(drawing, (width - drawing.Width) / 2, height - drawing.Height);
    }
}
