/*
 * Paints a cave of 36 by 30 tiles: the ground, the things on it and the light they give. It holds
 * no events of its own.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Warm dark under the Springs: ledges over deep water, and a smell of soap.</summary>
internal sealed partial class WaterCaves() : MapPage(24, 36, 30)
{
    protected override void Paint(Landscape land)
    {
        // Starts from nothing everywhere and cuts the cave out of it. Ovals are the chambers and
        // strokes the passages that join them, so without a stroke a chamber is cut off. The pools
        // come last, since they lie inside the chambers.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Cavern(), Region.Oval(9, 8, 7, 4) | Region.Oval(25, 8, 8.5f, 5) | Region.Stroke(3, "14,9 20,9") | Region.Oval(9, 20, 7.5f, 5.5f) | Region.Stroke(2.6f, "8,11 7.4,17") | Region.Oval(25, 22, 8.5f, 5.5f)
                | Region.Stroke(3, "14,21 20,22.5") | Region.Stroke(2.4f, "28,11 28.6,18") | Region.Stroke(2.4f, "4.5,4 5,8"))
            .Lay(new Pool(), Region.Oval(24, 8.5f, 4.6f, 2.4f) | Region.Oval(8.5f, 21.5f, 3.8f, 2.2f) | Region.Oval(25, 23, 5, 2.6f));
        land.Put("dripstone", "3,8 15,7 14,11 19,6 31,6 33,10 3,20 14,17 4,24 18,24 33,20 31,26 20,18 12,6").Put("mushrooms", "12,10 30,12 5,17 18,20").Put("small mushrooms", "7,5 21,5 15,22 32,24").Put("crystals", "32,8").Put("tall crystals", "13,24");
        land.Put("barrel", "9,6 10,6").Put("washing", "5,8").Put("crate", "13,8").Put("rope", "21,11").Put("bones", "29,26").Put("ladder up", "4,5").Put("lantern", "6,7 28,13 16,21").Put("gallery", "23,18");
        // Lights are placed by hand over the props: the three flames are the three lanterns, and
        // the glows belong to mushrooms and crystals. Whoever moves a prop must move its light as
        // well.
        land.Lamps = new()
        {
            Flames = [(6, 7, 1), (28, 13, 0.8), (16, 21, 0.8)],
            Glows = [(12.4, 10, 26, Material.Sky), (30.4, 12, 26, Material.Sky), (5.4, 17, 26, Material.Sky), (18.4, 20, 26, Material.Sky), (7, 5, 16, Material.Sky), (21, 5, 16, Material.Sky), (15, 22, 16, Material.Sky), (32, 24, 16, Material.Sky), (32, 8, 26, Material.Violet), (13, 24, 30, Material.Violet)],
            Shafts = [(25, 4.6)],
        };
    }
}
