namespace Quillmere;

/// <summary>
/// Where a tile's pixels lie on the sheet of its chipset, 480 x 256. Grounds that meet in rims are put together from
/// quarters of 8 x 8, so a few drawings make every shape.
/// <code>
/// water 0 | water 1 | open water | animated   plain 0-47   | plain 96-143 | upper 48-95
/// ground 0 to 11, 3 x 4 tiles each            plain 48-95  | upper 0-47   | upper 96-143
/// </code>
/// </summary>
public static class ChipsetLayout
{
    public const int TILE = 16, QUARTER = TILE / 2, WIDTH = 480, HEIGHT = 256;

    /// <summary>The first id of each kind of tile.</summary>
    public const int WATER = 0, ANIMATED = 3000, GROUND = 4000, PLAIN = 5000, UPPER = 10000;

    public const int WATER_STEP = 1000, STEP = 50;
    public const int ANIMATED_TILES = 3, GROUNDS = 12, PLAIN_TILES = 144, UPPER_TILES = 144;

    private const int BLOCK_WIDTH = 3, BLOCK_HEIGHT = 4, BLOCKS_A_ROW = 4;
    private const int OPEN_WATER = 2, ANIMATED_BLOCK = 3, GROUND_BLOCK = 4;
    private const int PAGE = 48, PAGE_WIDTH = 6;

    private static readonly (int X, int Y)[] _plainPages = [(192, 0), (192, 128), (288, 0)], _upperPages = [(288, 128), (384, 0), (384, 128)];

    /// <summary>The quarters in reading order, with the sides and the corner that they touch.</summary>
    private static readonly (Rim Side, Rim Lid, Rim Corner)[] _quarters =
    [
        (Rim.West, Rim.North, Rim.NorthWest), (Rim.East, Rim.North, Rim.NorthEast),
        (Rim.West, Rim.South, Rim.SouthWest), (Rim.East, Rim.South, Rim.SouthEast),
    ];

    /// <summary>Finds the upper left corner of each quarter: upper left, upper right, lower left, lower right.</summary>
    /// <param name="frame">0 for the tile at rest. Water has 2 more, animated tiles 3.</param>
    public static void Quarters(int tile, int frame, Span<(int X, int Y)> quarters)
    {
        for (int i = 0; i < quarters.Length; i++)
        {
            var (x, y) = Place(tile, frame, i);
            quarters[i] = (x + i % 2 * QUARTER, y + i / 2 * QUARTER);
        }
    }

    /// <summary>The upper left corner of a tile that is drawn as one piece.</summary>
    public static (int X, int Y) Whole(int tile, int frame = 0) => Place(tile, frame, 0);

    /// <summary>Grounds and water keep their 3 x 4 tiles together.</summary>
    public static (int X, int Y) Block(int block) => (block % BLOCKS_A_ROW * BLOCK_WIDTH * TILE, block / BLOCKS_A_ROW * BLOCK_HEIGHT * TILE);

    public static (int X, int Y) GroundBlock(int ground) => Block(GROUND_BLOCK + ground);

    private static (int X, int Y) Place(int tile, int frame, int quarter) => tile switch
    {
        >= UPPER => OnPage(_upperPages, tile - UPPER),
        >= PLAIN => OnPage(_plainPages, tile - PLAIN),
        >= GROUND => InBlock(GROUND_BLOCK + (tile - GROUND) / STEP, GroundPart((tile - GROUND) % STEP, quarter)),
        >= ANIMATED => InBlock(ANIMATED_BLOCK, ((tile - ANIMATED) / STEP, frame)),
        _ => WaterPart(tile / WATER_STEP, tile % STEP, frame, quarter),
    };

    private static (int X, int Y) OnPage((int X, int Y)[] pages, int index)
    {
        if ((uint)index >= PAGE * pages.Length)
            index = 0;
        var (x, y) = pages[index / PAGE];
        return (x + index % PAGE % PAGE_WIDTH * TILE, y + index % PAGE / PAGE_WIDTH * TILE);
    }

    private static (int X, int Y) InBlock(int block, (int Column, int Row) part)
    {
        var (x, y) = Block(block);
        return (x + part.Column * TILE, y + part.Row * TILE);
    }

    /// <summary>A ground's block: two plain variants and the inner corners on top, below them a patch of 3 x 3 with its rim.</summary>
    private static (int Column, int Row) GroundPart(int piece, int quarter)
    {
        if (piece >= AutoTile.FIRST_VARIANT)
            return (Math.Min(piece - AutoTile.FIRST_VARIANT, AutoTile.VARIANTS - 1), 0);
        var (rim, (side, lid, corner)) = (AutoTile.RimOf(piece), _quarters[quarter]);
        if ((rim & corner) != 0)
            return (2, 0);
        return ((rim & side) == 0 ? 1 : side == Rim.West ? 0 : 2, (rim & lid) == 0 ? 2 : lid == Rim.North ? 1 : 3);
    }

    /// <summary>
    /// Water moves, so its block has a column for each frame: rims on all sides, left and right, above and below, and
    /// in the corners. The open water of all three kinds shares a block with the soft rim of the deep.
    /// </summary>
    private static (int X, int Y) WaterPart(int water, int piece, int frame, int quarter)
    {
        if (water >= OPEN_WATER)
            return InBlock(OPEN_WATER, (frame, piece == 0 ? OPEN_WATER : OPEN_WATER + 1));
        var (rim, (side, lid, corner)) = (AutoTile.RimOf(piece), _quarters[quarter]);
        int row = ((rim & side) != 0, (rim & lid) != 0) switch { (true, true) => 0, (true, false) => 1, (false, true) => 2, _ => (rim & corner) != 0 ? 3 : -1 };
        return row < 0 ? InBlock(OPEN_WATER, (frame, water)) : InBlock(water, (frame, row));
    }
}
