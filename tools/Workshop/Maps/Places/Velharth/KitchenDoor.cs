/*
 * Paints the last house by the water: lawn, path, flood and trees first, then the cottage, garden
 * walls, loaves and small things. Cottage, GardenWall and Loaves draw what the kit is not asked
 * for by name, and Cottage can be used by other maps too. The scripted half relies on these tiles
 * for its door at 13,6 and its gate at 13,10.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The last house: one lit window, a gate that isn't locked, and all the loaves that got as far as that.</summary>
internal sealed partial class KitchenDoor() : MapPage(MapIds.KITCHEN_DOOR, 27, 15)
{
    private static readonly Sward LAWN = new("leaf3", "leaf4", "leaf3") { Tips = "moss5", Flowers = ["bone6"] };

    protected override void Paint(Landscape land)
    {
        // Later layers lie over earlier ones, so the flood comes after the lawn and tracks and
        // covers their lower edge.
        land.Lay(new Turf(LAWN), Region.Everywhere)
            .Lay(new Track("earth3"), Region.Stroke(1.7f, "4,12.4 8,12.5 13.5,12") | Region.Oval(13.5f, 11.8f, 2.4f, 1))
            .Lay(new Track("leather3", Going.Setts), Region.Box(12.7f, 7, 1.6f, 3.9f) | Region.Box(11.8f, 7, 3.4f, 1.1f))
            .Lay(new Plot(), Region.Box(16, 8, 4, 1.4f))
            .Lay(new Flood(), Region.Area("-2,12.4! 2,12.8 6,13.4 12,13.8 19,13.6 24,13 29,12.6! 29,17! -2,17!"))
            .Rim(["pine", "poplar"], ["bush", "white bush"], Region.Box(-1, -1, 29, 4.6f) | Region.Box(-1, 0, 5, 11) | Region.Box(23, 0, 5, 11));

        // The cottage starts at column 9 and has its door 4 tiles in, at 13. The walls cover
        // columns 3 to 12 and 14 to 23, leaving 13 free for the gate; the second is flipped so
        // that its end post also stands beside the gap.
        land.Put(Cottage, 9, 6)
            .Put("apple tree", "6,7")
            .Put("bench", "9,7")
            .Put("barrel", "18,6")
            .Put("logs", "19,6")
            .Put("wheelbarrow", "21,9")
            .Put("rose bush", "4,9 8,9")
            .Put("flower pot", "15,7")
            .Put(GardenWall(10), 3, 10).Put(GardenWall(10), 14, 10, flip: true)
            .Put(Loaves(3, 1), 8, 11).Put(Loaves(2, 2), 17, 11).Put(Loaves(1, 3), 20, 11)
            .Put("letterbox", "16,11").Put("punt", "3,13").Put("reeds", "1,12 8,14 21,13 24,13").Put("lily", "11,14 17,14");
        // Closes the bottom row, which lies under the flood, across the full width of 27 tiles.
        for (var x = 0; x < 27; x++)
            land.Ways.Block(x, 14);
        land.ShutHidingPlaces();
        land.Lamps = new() { Flames = [(11.6, 8.2, 0.78), (13, 10.2, 0.74)] };
    }

    public static Thing Cottage
    {
        get
        {
            // Built anew on each read, then repainted for the night by the Map call below, which
            // changes the picture in place. Leaf and teal become teal, all other solid ink becomes
            // night, each one shade lower; leaf 5 turns into teal 4. Sky ink is left alone, so the
            // window panes keep their light.
            var cottage = new House(9, 5, roof: new TileRoof(Material.Stone, Material.Night) { Height = 46, Hip = 20 })
            {
                Wall = Walls.Stones(),
                IsTimbered = false,
            }
                .Door(4, "rust>leaf").Window(2).Put(Openings.Window, 6.4, 13, "sky>night").Roses(7.6).Chimney(6.5).Stand();
            // A house is not lit by its own window: it stands dark round it.
            cottage.Picture.Map((_, _, ink) => !ink.IsSolid || ink.Material == Material.Sky ? ink
                : new(ink.Material is Material.Leaf or Material.Teal ? Material.Teal : Material.Night, ink.Shade - 1));
            // Gives every lamp of the house a radius of 44 in a copy, leaving the other values of
            // each lamp as they were.
            return cottage with { Shines = true, Lamps = [.. cottage.Lamps.Select(lamp => lamp with { Radius = 44 })] };
        }
    }

    private static Thing GardenWall(int tiles)
    {
        var wide = tiles * Landscape.TILE;
        var wall = new Canvas(wide + 2, 28);
        Walls.Stones()(wall, 1, 14, wide, 12, 4);
        // Ivy starts at row 9 and hangs to a depth that changes slowly along the wall: where the
        // noise gives 0.5 the limit is 16, so it ends at row 15. The second noise breaks it into
        // patches. Halving x and y as whole numbers gives leaves of 2 by 2 dots in one shade.
        wall.Rect(1, 11, wide, 3, "stone6").Map((x, y, ink) => y > 8 && y < 13 + Noise.At(x / 4.0, 0, 2) * 6 && Noise.At(x / 14.0, y / 9.0, 3) > 0.52
            ? new(Material.Leaf, Noise.Hash(x / 2, y / 2) < 0.4 ? 5 : 3) : ink);
        // The end post is drawn after the ivy, so none grows over it.
        wall.Rect(wide - 7, 7, 8, 19, "stone5").Column(wide - 7, 7, 19, "stone6").Row(wide - 7, 13, 8, "stone3").Row(wide - 7, 19, 8, "stone3")
            .Oval(wide - 3, 4.5, 3.4, 3.4, "stone6");
        return new(wall.Outline()) { Plan = Thing.Solid(tiles), Foot = (1, 27) };
    }

    /// <summary>The lowest are the oldest, and have moss on them.</summary>
    private static Thing Loaves(int tiles, int seed)
    {
        // The seed settles moss and jitter, so a heap looks the same each time it is painted.
        var (heap, dice) = (new Canvas(tiles * Landscape.TILE + 6, 34), new Dice(seed));
        // Each layer is drawn in by 4 dots on both sides and lies 4 higher: layer 2 starts at 8,
        // keeps 8 clear on the right and sits at 18, not 26. Loaves follow every 9 dots though
        // they are 11 wide, so neighbours overlap. Only layer 0 rolls for moss.
        for (var layer = 0; layer <= tiles + 1; layer++)
            for (var x = layer * 4; x + 10 + layer * 4 <= tiles * Landscape.TILE + 4; x += 9)
                heap.Draw(Stamp.Draw(layer == 0 && dice.Chance(0.5) ? "k=earth1 a=moss5 b=moss4 c=earth3" : "k=earth1 a=gold6 b=gold5 c=rust4",
                    "..kkkkkkk..\n.kaabaabak.\nkabcbbcbbck\nkbbbbbbbcck\n.kccccccck.\n..kkkkkkk.."), x + dice.Roll(0, 1), 26 - layer * 4 + dice.Roll(0, 1));
        return Thing.Standing(heap.Map((_, _, ink) => ink.Step(-1)), tiles, shines: true);
    }
}
