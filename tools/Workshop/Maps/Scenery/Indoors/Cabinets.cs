/*
 * Builds box-shaped furniture on top of Joinery. A method gives its measures to a Joinery, calls
 * Body, adds panels, boards or fittings to the picture, and ends with Stand, which yields the
 * Thing. Later strokes cover earlier ones, so the order within a method matters. Shelf and Dresser
 * share Filled, which needs the finished body to draw on. The table at the top binds names to
 * these methods, and passes the seed on only where wares are crowded by dice.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Furniture that holds things, in any length and any wood.</summary>
internal static class Cabinets
{
    private const int BOARD = 11;

    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("table", _ => new Table(2).Alone()),
        Stock.As("laid table", _ => new Table(2, "mug loaf teapot") { Cloth = Material.Bone }.Alone()),
        Stock.As("long table", _ => new Table(3, "tart mug bowl wedge").Alone()),
        Stock.As("small table", _ => new Table(1, "teapot").Alone()),
        Stock.As("desk", _ => Desk(2, "ink papers volumes")),
        Stock.As("bookshelf", seed => Shelf(2, "books", seed)),
        Stock.As("larder", seed => Shelf(2, "jar honeypot pickles jug bottle", seed)),
        Stock.As("bread rack", seed => Shelf(2, "loaf buns tart", seed)),
        Stock.As("cloth shelf", seed => Shelf(2, "bolts", seed)),
        Stock.As("dresser", seed => Dresser(2, "plates jug teacup", seed)),
        Stock.As("shop counter", _ => Counter(3, "book - money")),
        Stock.As("drawers", _ => Drawers(2, "vase volumes")),
        Stock.As("wardrobe", _ => Wardrobe()),
        Stock.As("bedside table", _ => Drawers(1, "taper")),
        Stock.As("trunk", _ => Trunk(2)),
    ];

    /// <param name="deep">More than one: it runs from north to south.</param>
    public static Thing Counter(int tiles, string wares = "", Material wood = Material.Leather, int deep = 1)
    {
        var counter = new Joinery(tiles, deep * Landscape.TILE - 6, 12, wood).Body();
        return counter.Panels(counter.Front + 3, 7, tiles, hasKnobs: false).Stand(wares, deep);
    }

    /// <param name="wares">Its boards are crowded with these; "books|jar wine" gives each board its own.</param>
    public static Thing Shelf(int tiles, string wares, int seed = 0, int boards = 3, Material wood = Material.Leather)
    {
        // The three rows beyond the boards are one above them and two below: three boards take
        // rows 1 to 33 of a front of 36.
        var shelf = new Joinery(tiles, 3, boards * BOARD + 3, wood).Body();
        return Filled(shelf, wares, seed, boards).Stand();
    }

    /// <summary>Two boards over a cupboard.</summary>
    public static Thing Dresser(int tiles, string wares, int seed = 0, Material wood = Material.Leather)
    {
        // The front is two boards of 11 and 15 rows for the cupboard. The ledge and doors are
        // measured up from Foot, so they keep their place if BOARD changes.
        var dresser = Filled(new Joinery(tiles, 3, 2 * BOARD + 15, wood).Body(), wares, seed, 2);
        dresser.Picture.Rect(1, dresser.Foot - 15, dresser.Wide, 3, dresser.Wood(4)).Row(1, dresser.Foot - 13, dresser.Wide, dresser.Wood(5));
        return dresser.Panels(dresser.Foot - 11, 9, tiles).Stand();
    }

    public static Thing Drawers(int tiles, string wares = "", Material wood = Material.Leather)
    {
        // Two rows of drawers, five high each, take rows 2 to 11 of the 13.
        var drawers = new Joinery(tiles, 7, 13, wood).Body();
        return drawers.Panels(drawers.Front + 2, 5, tiles).Panels(drawers.Front + 7, 5, tiles).Stand(wares);
    }

    /// <summary>Drawers on both sides, and room for knees between them.</summary>
    public static Thing Desk(int tiles, string wares, Material wood = Material.Leather)
    {
        var desk = new Joinery(tiles, 12, 11, wood).Body();
        desk.Panels(desk.Front + 2, 4, tiles + 1).Panels(desk.Front + 6, 4, tiles + 1);
        // Each row has one panel more than there are tiles, and the dark rectangle then covers
        // those between the outer two. With Wide at 30 and two tiles, side is 28 / 3 + 2 = 11,
        // which leaves a gap of 8. It must follow Panels, or they would be drawn across the knee
        // room.
        var side = (desk.Wide - 2) / (tiles + 1) + 2;
        desk.Picture.Rect(1 + side, desk.Front + 2, desk.Wide - 2 * side, 9, desk.Wood(0))
            .Rect(5, desk.Top + 2, desk.Wide - 8, 8, "teal2")
            .Row(5, desk.Top + 2, desk.Wide - 8, "teal1");
        return desk.Stand(wares);
    }

    public static Thing Wardrobe(int tiles = 2, Material wood = Material.Leather)
    {
        var wardrobe = new Joinery(tiles, 4, 34, wood).Body();
        return wardrobe.Panels(wardrobe.Front + 3, 22, tiles).Panels(wardrobe.Front + 26, 6, 1).Stand();
    }

    public static Thing Trunk(int tiles, Material wood = Material.Teal)
    {
        var trunk = new Joinery(tiles, 7, 9, wood).Body();
        // The bands are 7 and 9 long because the top and the front are; change them along with the
        // Joinery above.
        foreach (var x in (ReadOnlySpan<int>)[4, trunk.Wide - 4])
            trunk.Picture.Rect(x, trunk.Top, 2, 7, "gold5").Rect(x, trunk.Front, 2, 9, "gold3");
        trunk.Picture.Rect(trunk.Wide / 2, trunk.Front, 3, 4, "gold4");
        return trunk.Stand();
    }

    private static Joinery Filled(Joinery shelf, string wares, int seed, int boards)
    {
        var dice = new Dice(seed * 3 + 1);
        // Boards take the kinds in turn and start over: "books|jar wine" on three boards gives
        // books, jar wine, books. An empty text still splits into one entry, so the remainder
        // below never divides by zero.
        var kinds = wares.Split('|');
        for (var board = 0; board < boards; board++)
        {
            var top = shelf.Front + 1 + board * BOARD;
            // The back comes first, then the wares, then the edge of the board, whose two rows
            // cover whatever reaches down to them.
            shelf.Picture.Rect(3, top, shelf.Wide - 4, BOARD - 2, shelf.Wood(1)).Rect(3, top, shelf.Wide - 4, 2, shelf.Wood(0))
                .Crowd(kinds[board % kinds.Length], 3, shelf.Wide, top + BOARD - 1, dice)
                .Row(2, top + BOARD - 2, shelf.Wide - 2, shelf.Wood(4)).Row(2, top + BOARD - 1, shelf.Wide - 2, shelf.Wood(2));
        }
        return shelf;
    }
}
