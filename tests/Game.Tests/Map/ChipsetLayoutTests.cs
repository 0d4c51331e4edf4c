/*
 * Checks the arithmetic that turns rims into autotile pieces and tile numbers into places on the
 * chipset sheet. It calls AutoTile and ChipsetLayout directly, without starting a game or loading
 * a picture.
 */
namespace Quillmere.Tests;

public class ChipsetLayoutTests
{
    [Fact]
    public void EveryMixtureOfRimsHasAPieceThatShowsJustThose()
    {
        // The numbers 0 to 255 are all the combinations of eight flags.
        for (int mixture = 0; mixture < 256; mixture++)
        {
            var (wanted, found) = ((Rim)mixture, AutoTile.RimOf(AutoTile.PieceFor((Rim)mixture)));
            const Rim SIDES = Rim.North | Rim.East | Rim.South | Rim.West;
            Assert.Equal(wanted & SIDES, found & SIDES);
            // Sides must match exactly, but beyond them a piece may show fewer rims than wanted,
            // never one that was not asked for.
            Assert.Equal(found, found & wanted);
        }
    }

    [Fact]
    public void PiecesThatWallsLeaveOpenAreThoseWithARimToTheNorth()
    {
        int[] open = [20, 21, 22, 23, 33, 34, 35, 36, 37, 42, 43, 45, 46];
        Assert.Equal(open, Enumerable.Range(0, AutoTile.PIECES).Where(piece => (AutoTile.RimOf(piece) & Rim.North) != 0));
    }

    [Fact]
    public void NoTwoTilesShareAPlaceOnTheSheet()
    {
        // An animated tile takes a place for each of its four frames, and the numbers of two such
        // tiles lie STEP apart.
        var tiles = Enumerable.Range(ChipsetLayout.PLAIN, ChipsetLayout.PLAIN_TILES).Concat(Enumerable.Range(ChipsetLayout.UPPER, ChipsetLayout.UPPER_TILES)).Select(tile => ChipsetLayout.Whole(tile))
            .Concat(Enumerable.Range(0, ChipsetLayout.ANIMATED_TILES).SelectMany(tile => Enumerable.Range(0, 4).Select(frame => ChipsetLayout.Whole(ChipsetLayout.ANIMATED + tile * ChipsetLayout.STEP, frame))))
            .ToList();
        Assert.Equal(tiles.Count, tiles.Distinct().Count());
        Assert.All(tiles, place => Assert.True(place.X is >= 0 and < ChipsetLayout.WIDTH && place.Y is >= 0 and < ChipsetLayout.HEIGHT));
    }

    [Fact]
    public void APieceIsPutTogetherFromQuarters()
    {
        int corner = AutoTile.PieceFor(Rim.North | Rim.West);
        // Quarters come in the order upper left, upper right, lower left, lower right. Modulo 16
        // the x values 0 and 24 give 0 and 8, and so do the y values 80 and 104, so each quarter
        // keeps its own corner of a tile.
        Assert.Equal([(0, 80), (24, 80), (0, 104), (24, 104)], Quarters(ChipsetLayout.GROUND + corner, 0));
        // a water's middle lies in the block of open water, and every frame has a column
        Assert.Equal([(32, 0), (40, 32), (32, 24), (136, 8)], Quarters(ChipsetLayout.WATER + corner, 2));
    }

    private static (int X, int Y)[] Quarters(int tile, int frame)
    {
        var quarters = new (int X, int Y)[4];
        ChipsetLayout.Quarters(tile, frame, quarters);
        return quarters;
    }
}
