/*
 * Paints the Starway map and furnishes it. Paint lays the grounds one over another, so each Lay
 * covers what came before it, and the order decides what shows. It then opens the cells of the gap
 * in the road and puts the constellations and named things on top. The same three Span constants
 * give the hole in the glass and the cells opened across it, so the two can't drift apart.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A road of glass from rock to rock, with nothing under it. The witch has taken in the piece that was made of starlight.</summary>
internal sealed partial class NorthStarway() : MapPage(MapIds.STARWAY, 30, 48)
{
    public const int SPAN_X = 14, SPAN_TOP = 18, SPAN_LONG = 5;

    private static readonly Sward MOONGRASS = new("leaf4", "leaf5", "leaf4", Tufts.LongGrass) { Tips = "teal6", Flowers = ["bone6", "gold6", "violet6"] };

    /// <summary>
    /// SPAN must lie inside ROAD, whose own box runs from row 15 for eleven rows at the same two
    /// columns. Points are in map cells, and some run past the edge, such as 15,-1 and 15,49, so
    /// that the road leaves the picture without an end.
    /// </summary>
    private static readonly Region
        SPAN = Region.Box(SPAN_X, SPAN_TOP, 2, SPAN_LONG),
        ROAD = Region.Stroke(3, "15,49 15,44 13,40.6 9,38 8.4,34 11,30.4 15,28 15,25.6") | Region.Stroke(2.4f, "15,28 19,29.4 22,28.6")
            | Region.Stroke(2.2f, "14,41.4 18,39.6 22,39") | Region.Stroke(3, "15,15.4 16.6,12.6 19,9.6 17.6,5.6 15,2.6 15,-1")
            | Region.Stroke(2.2f, "16,13.6 12,13 9,11") | Region.Stroke(2.2f, "19,9.6 23,10") | Region.Box(SPAN_X, 15, 2, 11)
            | Region.Oval(15, 26.4f, 2.7f, 2),
        ISLANDS = Region.Area("8,50! 8.6,46 11,44.2 15,43.6 19,44 21.6,46 22,50!")
            | Region.Area("1.4,33 3,30.4 6,30 8,31.6 8.4,35 6,36.8 2.6,36")
            | Region.Area("20.4,38 22.6,35.6 26,35.4 28.6,37.4 28,40.4 24.6,41.6 21.4,40.8")
            | Region.Area("19,25 20.4,22.4 24,21.6 28,22.6 29.4,26 28.6,29.4 25,30.8 21,30.2 19.2,28")
            | Region.Area("1.2,8 3,5.2 7,4.6 10.4,6.4 11,10 8.6,12.6 4.6,13 1.8,11.4")
            | Region.Area("22,9 24,7 27,7.2 28.6,9.6 27.4,12 24,12.4 22.2,11.4");

    protected override void Paint(Landscape land)
    {
        // Turf comes after the glass and hides the road where it crosses an island. Keel must come
        // last: inside the islands it keeps the colours it finds and only draws a rim, which later
        // turf would cover.
        land.Lay(new OpenSky(), Region.Everywhere)
            .Lay(new GlassRoad(), ROAD)
            // Cut through the panes, so that the piece fits again.
            .Lay(new OpenSky(), SPAN)
            .Lay(new Turf(MOONGRASS) { Wild = 0.8 }, ISLANDS)
            .Lay(new Track("stone5", Going.Setts), (Region.Stroke(2, "15,43 15,49") | Region.Stroke(1.6f, "19,29.2 24.5,28.6 24.5,26")) & ISLANDS)
            .Lay(new Track("stone4", Going.Gravel), Region.Oval(5.6f, 8.4f, 3, 1.7f) | Region.Oval(25, 38.6f, 1.8f, 1.1f))
            .Lay(new Keel(), ISLANDS);
        // OpenSky is solid ground, so the gap is opened cell by cell, two across and five down:
        // pane 0 is 14,18, pane 3 is 15,19 and pane 9 is 15,22.
        for (var pane = 0; pane < 2 * SPAN_LONG; pane++)
            land.Ways.Open(SPAN_X + pane % 2, SPAN_TOP + pane / 2);

        // Where the bears belong
        land.Put(StarwayThings.Constellation("4,12 24,6 40,14 56,24 60,48 92,52 100,26 56,24"), 2, 20)
            .Put(StarwayThings.Constellation("6,40 20,30 36,28 48,18 66,22 62,6 46,4 48,18"), 21, 16)
            .Put(StarwayThings.Constellation("6,8 18,30 34,16 48,38 66,14"), 12, 33)
            .Put(StarwayThings.Constellation("8,30 24,8 44,26 26,50 8,30"), 2, 41)
            .Put(StarwayThings.Constellation("4,30 30,20 50,26 70,6"), 21, 1);

        land.Put("observatory", "21,26")
            .Put("star lamp", "13,44 17,44 7,31 20,27 27,28 13,26 16,15 23,8 9,7 22,37 13,2")
            .Put("star stone", "10,46 19,45 3,31 27,37 2,8 4,5.6 7,5.4 26,8")
            .Put("tall crystals", "2,34 27,40 10,9 28,25")
            .Put("crystals", "20,47 5,30.6 3,11 27,11 24,36")
            .Put("sign", "12,46 16,25 8,11")
            .Put("telescope", "25,29.6")
            .Put("bench", "4,35");
        land.ShutHidingPlaces();
    }
}
