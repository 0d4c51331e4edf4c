/*
 * Draws tall walls of pigeonholes and of books, filled by dice that start from the seed, so one
 * seed always gives one wall. Both makers lay down a wooden slab, fill it row by row, and paint
 * the frame last, over the ends of the rows. The order of the rolls is part of the result: one
 * roll more or less changes all that follows.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A place for everyone's post, up to the ceiling.</summary>
internal static class Sorting
{
    private const int TILE = Landscape.TILE;

    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("pigeonhole wall", seed => Wall(3, seed, Material.Earth)),
        Stock.As("pale pigeonhole wall", seed => Wall(3, seed, Material.Teal)),
        Stock.As("book wall", seed => Books(seed)),
    ];

    private static Thing Wall(int tiles, int seed, Material wood)
    {
        const int HIGH = 66, HOLE = 8;
        var wall = new Canvas(tiles * TILE, HIGH + 2).Rect(0, 0, tiles * TILE, HIGH, new(wood, 3));
        var dice = new Dice(seed * 5 + 2);
        // Holes are 8 pixels with one of wood between them. Rows start at 3, 12 and so on to 57,
        // seven in all, because 57 + 8 is still below 66.
        for (var y = 3; y + HOLE < HIGH; y += HOLE + 1)
            for (var x = 2; x + HOLE <= tiles * TILE; x += HOLE + 1)
            {
                wall.Rect(x, y, HOLE, HOLE, "night0").Row(x, y + HOLE - 1, HOLE, new(wood, 5)).Row(x, y, HOLE, new(wood, 1));
                // Both -1 and 0 leave the hole empty, so empty ones are more common than any one
                // number of letters.
                var letters = dice.Roll(-1, 4);
                for (var letter = 0; letter < letters; letter++)
                    wall.Row(x + 1 + dice.Roll(0, 1), y + HOLE - 2 - letter, HOLE - 3, letter % 2 == 0 ? "bone6" : "bone4");
                if (dice.Chance(0.08))
                    wall.Rect(x + 2, y + 4, 4, 3, dice.Pick<Ink>("blood3", "gold4", "leaf3"));
            }
        // The base covers rows 62 to 65, and with them the lowest three rows of the bottom holes.
        wall.Row(0, 0, tiles * TILE, new(wood, 5))
            .Row(0, 1, tiles * TILE, new(wood, 4))
            .Column(0, 0, HIGH, new(wood, 5))
            .Column(tiles * TILE - 1, 0, HIGH, new(wood, 1))
            .Rect(0, HIGH - 4, tiles * TILE, 4, new(wood, 2))
            .Row(0, HIGH - 4, tiles * TILE, new(wood, 4));
        return new(wall.Outline()) { Plan = [new string('#', tiles)], Foot = (0, HIGH + 3) };
    }

    private static Thing Books(int seed)
    {
        const int HIGH = 66, BOARD = 13;
        var wall = new Canvas(3 * TILE, HIGH + 2).Rect(0, 0, 3 * TILE, HIGH, "leather2").Rect(2, 2, 3 * TILE - 4, HIGH - 4, "night0");
        var dice = new Dice(seed * 3 + 8);
        // Boards lie at 13, 26, 39, 52 and 65. They are two rows thick, so eleven rows are free
        // and the tallest book, of ten, still fits.
        for (var foot = BOARD; foot < HIGH; foot += BOARD)
        {
            for (var x = 3; x < 3 * TILE - 6;)
            {
                int wide = dice.Roll(2, 5), high = dice.Roll(7, 10);
                var binding = dice.Pick(Material.Teal, Material.Leather, Material.Water, Material.Earth, Material.Violet);
                wall.Rect(x, foot - high, wide, high, new(binding, 3))
                    .Column(x, foot - high, high, new(binding, 4))
                    .Column(x + wide - 1, foot - high, high, new(binding, 1));
                // A narrower book is nearly all edge, so only those of four or five pixels carry a
                // gold band.
                if (wide > 3)
                    wall.Row(x + 1, foot - high + 2, wide - 2, "gold4");
                x += wide + (dice.Chance(0.07) ? 3 : 0);
            }
            wall.Rect(1, foot, 3 * TILE - 2, 2, "leather3").Row(1, foot, 3 * TILE - 2, "leather5");
        }
        return new(wall.Column(0, 0, HIGH, "leather4")
            .Column(3 * TILE - 1, 0, HIGH, "leather1")
            .Row(0, 0, 3 * TILE, "leather5")
            .Outline()) { Plan = ["###"], Foot = (0, HIGH + 3) };
    }
}
