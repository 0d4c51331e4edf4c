/*
 * Asks a guide for a tile beyond two unbroken columns, which must fail while the flying switch is
 * unset and put the player exactly there once it is set.
 */
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests.Story;

public sealed class GuideTests
{
    private const int CAN_FLY = 4988;

    [Fact]
    public void The_guide_flies_where_nobody_can_walk_and_says_so_when_there_is_no_way()
    {
        using var guide = new Guide(Enter("""
            ....#...........#...
            @.o.#.....o.....#...
            ....#...........#...
            ....#...........#.o.
            """));
        Assert.Contains("There is no way", Assert.ThrowsAny<Exception>(() => guide.GoTo(19, 0)).Message);

        MainData.SetSwitch(CAN_FLY, true);
        guide.GoTo(19, 0);
        Assert.Equal(new Tile(ID, 19, 0), Tile.OfThePlayer);
    }
}
