/*
 * Paints the town on 46 by 36 tiles. Paint first describes four houses, which appear only once
 * they are put down, then lays the ground from the meadow up, and last sets houses, trees and the
 * well on it.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A harbour town whose sea has gone: a square with a clock, and cabbages where ships used to lie.</summary>
internal sealed class Ambren() : MapPage(9, "Ambren", 46, 36)
{
    protected override void Paint(Landscape land)
    {
        var bakery = new House(6, 1) { Posts = [3.6] }.Wing(1.4, 45, Openings.Door, attic: Openings.Attic).Put(Signs.Bread, 2.2, 15).Window(4.2).Chimney(4.6);
        var cottage = new House(6, 2, roof: new Thatch()) { Posts = [2, 3.2] }.Door(3.7).Window(0.8).Roses(5.2).Chimney(4);
        var inn = new House(8, 3, storeys: 2, roof: new TileRoof(Material.Teal, Material.Leaf) { Height = 46 }) { Posts = [2.8, 5.2] }
            .Door(4, "rust>gold").Window(1.4).Window(6.2).Window(1.4, 42, flowers: false).Window(3.6, 42, flowers: false).Window(6.2, 42).Put(Signs.Moon, 5, 18).Chimney(1.5);
        var post = new House(10, 4, roof: new TileRoof(Material.Water, Material.Sky) { Height = 60 }) { Wall = Walls.Plaster(Material.Gold, 5) }
            .Wing(4.5, 53, Openings.Door, attic: Openings.Attic).Window(1).Window(8).Put(Signs.Horn, 5.6, 15).Chimney(1).Chimney(8);
        // The meadow covers everything before the rest is laid on parts of it. Both roads are
        // joined into one region and meet at 23,17, the middle of the cobbled oval. Points such as
        // -1,18 and 47,16 lie outside the map, so roads and water run over its edge.
        land.Lay(new Meadow(), Region.Everywhere)
            .Lay(new Earth(), Region.Stroke(2.2f, "-1,18 8,18 16,17.5 23,17 30,17 38,17.5") | Region.Stroke(2, "22,-1 22,6 23,12 23,17"))
            .Lay(new Cobbles(), Region.Oval(23, 17, 7, 4.5f))
            .Lay(new Water(), Region.Stroke(3, "36,-1 36,8 40,14 47,16"));
        land.Put(bakery.Stand(), 10, 13).Put(cottage.Stand(), 12, 25).Put(inn.Stand(), 1, 13).Put(post.Stand(), 26, 13);
        land.Put(Thing.Standing(Trees.Apple(2)), "5,8 8,10 12,22 28,24 40,24").Put(Thing.Standing(Well.Draw(), 2), 21, 16);
    }
}
