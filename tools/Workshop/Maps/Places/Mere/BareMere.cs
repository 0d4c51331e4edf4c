/*
 * Paints the lake floor in tiles on a map of 50 by 40. The regions give the shapes, and Paint lays
 * them from the ground up, then puts the wreckage and the lantern posts on top. The posts come
 * from Posts.ALL, the table that Held reads too, so picture and events agree. MOONLIGHT then turns
 * the colours to night.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The floor of the mere by moonlight: wrecks, words in the mud, and the last ink running towards one hole.</summary>
internal sealed partial class BareMere() : MapPage(MapIds.BARE_MERE, 50, 40)
{
    /// <summary>
    /// Shapes may run past the edge of the map, as ISLE does with -3 and HOLE with 53, so that no
    /// border shows. The second stroke of BOARDS starts at 15,18.6, a point of the first, which
    /// makes the fork. Each stroke of RUNS begins at one of the three POOLS and ends at the HOLE,
    /// so moving a pool means moving its run.
    /// </summary>
    private static readonly Region
        ISLE = Region.Area("14,-3! 15,1.6 18.6,3.6 23,4.4! 27,4.4! 31,3.6 34.6,1.6 36,-3!"),
        HOLE = Region.Area("41,30! 41.4,26 43,22.6 47,20.6 53,20! 53,43! 43,42! 41.6,36 41,32!"),
        BOARDS = Region.Stroke(2.1f, "-2,20 6,20 11,19.2 15,18.6 20,17.4 24,14 25,10 25,6")
            | Region.Stroke(2.1f, "15,18.6 15,24 15,28.6 17,31 22,31 32,31 42.6,31"),
        POOLS = Region.Area("3.6,8.4 7,6.4 11.6,7 12.6,10 10,12.8 5,12.4") | Region.Area("35,8.4 39,6.4 44,7 45.6,10.4 42.6,13.4 36.6,12.8")
            | Region.Area("2.8,30.6 5.4,28.6 8.8,29.6 9.4,33.6 7,36 3.4,35"),
        RUNS = Region.Stroke(0.5f, "11.6,11 15,12.6 19.6,12.4 21.6,15.6 22,20.6 26,23 32,22.8 38,23.6 43,25.6")
            | Region.Stroke(0.55f, "41,12.6 42.4,15 41.4,17.6 44,19.4 45.4,22.4")
            | Region.Stroke(0.45f, "8.6,34 12,36.4 19,35.6 26,37 34,35.6 43,36.4");

    /// <summary>
    /// Where the words are drawn, not where they are read. WhatSank has a sign near each, such as
    /// 8,23 for "Dear" drawn at 6.2,21.6, and the two lists have to be changed together.
    /// </summary>
    private static readonly (string English, string Japanese, double X, double Y)[] WORDS =
    [
        ("Dear", "拝啓", 6.2, 21.6), ("sorry", "ごめん", 14, 13), ("stay", "行かないで", 33.4, 15.4), ("I meant to", "つもりだった", 26, 24.8),
        ("P.S.", "追伸", 6, 2.2), ("if only", "もしも", 36.6, 2.2),
    ];

    /// <summary>The night is painted in: the hour's tint would put out the lanterns.</summary>
    public static readonly InkTable MOONLIGHT = new(ink => ink.Material switch
    {
        Material.Bone or Material.Stone => new(Material.Night, ink.Shade - (ink.Shade > 1 ? 1 : 0)),
        Material.Leaf or Material.Moss => new(Material.Teal, ink.Shade - 2),
        Material.Night when ink.Shade is 2 => "night1",
        Material.Violet or Material.Night or Material.Gold => ink,
        _ => ink.Step(-1),
    });

    protected override void Paint(Landscape land)
    {
        // Later layers cover earlier ones: the silt lies under everything, and the boards come
        // after the pools and the hole. The outer rim leaves out the boards and the hole, and the
        // isle's rim leaves out a strip around its path, so that no quill or bush blocks a way.
        land.Lay(new Silt { Cracked = 0.6 }, Region.Everywhere)
            .Lay(new TideMarks(), POOLS.Grown(2.4f) | HOLE.Grown(2.6f))
            .Lay(new TideMarks(), ISLE.Grown(4.4f))
            .Lay(new Turf(new("bone3", "bone3", "bone2", Tufts.Stones)), POOLS.Grown(1.1f) | Region.Oval(30, 21, 5.6f, 2))
            .Lay(new Trickle(), RUNS)
            .Lay(new Pool { Water = Material.Night, Lip = Material.Bone, Shade = 2 }, POOLS)
            .Lay(new Abyss(48, 32), HOLE)
            .Lay(new Turf(Country.Downs.Sward), ISLE)
            .Lay(new Track("earth4", Going.Boards), BOARDS)
            .Lay(new Track("stone5", Going.Setts), Region.Box(24, -1, 2, 6))
            .Lay(Country.Downs.Cliff(30, stairs: Region.Box(24, 3, 2, 4)), ISLE)
            .Rim([], ["great quills", "great quills", "white boulder"], land.Edge(1.5f) - (BOARDS | HOLE).Grown(0.6f) - ISLE.Grown(1.2f))
            .Rim([], ["bush", "white bush"], ISLE.Grown(-0.7f) - Region.Box(23.4f, -2, 3.2f, 9));

        // Words that sank
        foreach (var (english, japanese, x, y) in WORDS)
            land.Put(MereThings.InTheMud(Editions.Word(english, japanese)), x, y);

        // What else went down
        land.Put(MereThings.MoonInTheInk, "8,9.4 39.6,9.6 6,31.6")
            .Put("wreck of the mail boat", "26,20")
            .Put("stray letters", "29.6,21 31.4,21.2 33,21")
            .Put("sunken nib", "16,11")
            .Put("broken arch", "2,17 7,17 28,10")
            .Put("ship's ribs", "19,25")
            .Put("great anchor", "45,17")
            .Put("rowing boat", "3,26")
            .Put("ink bottle", "12,15 21,8 33,13 9,26 38,21")
            .Put("depth post", "7,26 34,7")
            .Put("great quills", "13,8 3,13 34,11 46,12 10,31 2,28")
            .Put("sign", "17,20");

        // The way down
        land.Put("lantern post", string.Join(' ', Posts.ALL.Select(post => $"{post.X},{post.Y}")))
            .Put("lit lamp", "23,7 26,7 40,29 1,18");
        land.ShutHidingPlaces();
        // Bone and stone turn to night one shade darker, so bone5 becomes night4, while shades 0
        // and 1 keep their number. Leaf and moss turn to teal two shades down. Violet, gold and
        // night stay as they are, except night2, which becomes night1 and therefore needs its arm
        // before the general one. The rest goes one step down.
        land.Ink = MOONLIGHT;
    }
}
