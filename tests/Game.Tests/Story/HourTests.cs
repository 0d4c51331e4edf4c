/*
 * Measures brightness in screenshots while the clock variable is changed, once above a fight and
 * once inside two rooms. Both tests compare averages from the same rectangle of the screen, so
 * only the hour should differ between two measurements. The rooms are measured before the clock is
 * turned, because those values set the limits for the night.
 */
using Quillmere.Tests.Menus;
using SkiaSharp;

namespace Quillmere.Tests.Story;

/// <summary>What is painted by daylight follows the story's clock.</summary>
public sealed class HourTests
{
    private const int CLOCK = 10, AFTERNOON = 16, SUNSET = 19, DUSK = 20, NIGHT = 22, ROAD = 155;

    private static readonly SKRectI SKY = new(400, 100, 900, 180), ROOM = new(250, 100, 1030, 600);

    [Fact]
    public void The_sky_over_a_fight_darkens_from_hour_to_hour()
    {
        using var fight = new Fight();
        // Lets the first hour pass whatever its light; each later one must be more than 5 darker
        // than the one before.
        double before = double.MaxValue;
        foreach (int hour in (ReadOnlySpan<int>)[AFTERNOON, SUNSET, DUSK, NIGHT])
        {
            MainData.SetVariable(CLOCK, hour);
            fight.AgainstTroop(TroopIds.ROAD_BOAR, ROAD).UntilTurnOf(fight.Duvo);
            double light = LightIn(SKY);
            Assert.True(light < before - 5, $"At {hour} o'clock the sky has a light of {light:0}, after {before:0}.");
            before = light;
        }
    }

    [Fact]
    public void The_sun_leaves_a_room_while_one_is_in_it_and_is_gone_from_the_next_one_too()
    {
        using var game = Town.Enter(map: MapIds.BAKERY, x: 8, y: 9);
        double bakery = LightIn(ROOM);
        game.Run($"TransferPlayer {MapIds.INN} 8 9").Seconds(3);
        double inn = LightIn(ROOM);

        MainData.SetVariable(CLOCK, NIGHT);
        game.Seconds(1);
        // The clock moved without leaving the inn. A room that had 120 must now have 60 to 115:
        // visibly darker, but not black.
        Assert.InRange(LightIn(ROOM), inn / 2, inn - 5);
        game.Run($"TransferPlayer {MapIds.BAKERY} 8 9").Seconds(3);
        Assert.InRange(LightIn(ROOM), bakery / 2, bakery - 5);
    }

    /// <summary>From 0 to 255.</summary>
    private static double LightIn(SKRectI area)
    {
        using var photograph = Display.Photograph();
        using var screen = SKBitmap.Decode(photograph.ToPng());
        using var part = new SKBitmap();
        screen.ExtractSubset(part, area);
        return part.Pixels.Average(static pixel => (pixel.Red + pixel.Green + pixel.Blue) / 3.0);
    }
}
