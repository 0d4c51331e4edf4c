using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class PlayerTests
{
    private const int NEIGHBOUR = 3, SWITCH = 50;

    private static GamePlayer Player => MainData.GamePlayer;

    [Theory]
    [InlineData("open ground", "@...", 3)]
    [InlineData("a wall", "@.#.", 1)]
    [InlineData("shallow water", "@.-.", 3)]
    [InlineData("a puddle, which nobody dives into", "@~..", 3)]
    [InlineData("the edge of the map", "..@", 2)]
    public void TheGroundDecidesHowFarOneWalks(string what, string row, int x)
    {
        using var game = Enter(row);
        game.Hold(GameButton.Right, 80);
        Assert.True(Player.X == x, $"{what}: she stands on {Player.X}, not on {x}");
    }

    [Fact]
    public void ADiveTakesAPushAndEndsInTheWater()
    {
        using var game = Enter("""
            @~~~~.
            .~~~~.
            """);
        game.Hold(GameButton.Right, 14);
        Assert.Equal((0, false), (Player.X, Player.AnimationActive));
        game.Hold(GameButton.Right, 3).Until(() => !Player.AnimationActive, 2);
        Assert.Equal((2, true, 3), (Player.X, Player.IsSwimming, Player.MoveSpeed));
        Assert.Contains("water_dive", game.Sounds);

        game.Hold(GameButton.Right, 60).Until(() => !Player.AnimationActive, 2);
        Assert.Equal((5, false, 4), (Player.X, Player.IsSwimming, Player.MoveSpeed));
    }

    [Theory]
    [InlineData(GameButton.Right, "@~~~~")]
    [InlineData(GameButton.Up, ".\n~\n~\n@")]
    public void InAndOutOfTheWaterSheIsSeenExactlyOnce(GameButton way, string map)
    {
        using var game = Enter(map);
        MainData.PlayerData.AddActor(1);
        Player.Refresh();
        var clip = (Sprite)World.Find("Player Animation Sprite")!;
        game.Frames(2);
        for (int frame = 0; frame < 150; frame++)
        {
            game.Hold(way, 1);
            Assert.True(Player.Visible == (clip.Cell == null), $"frame {frame}: she {(Player.Visible ? "and her clip are" : "is not")} there");
        }
    }

    [Theory]
    [InlineData(Trigger.ActionButton, false)]
    [InlineData(Trigger.PlayerTouch, true)]
    public void PeopleTurnToWhoeverSpeaksToThem(Trigger trigger, bool bumpingIsEnough)
    {
        using var game = Enter("@...", Person(NEIGHBOUR, 2, 0, Standing(trigger, Command(EventCode.Wait, 50))));
        var neighbour = GameMap.Instance!.GetEvent(NEIGHBOUR)!;
        game.Hold(GameButton.Right, 30);
        Assert.Equal(1, Player.X);
        Assert.Equal(bumpingIsEnough, GameMap.Instance.Interpreter.IsRunning);
        if (!bumpingIsEnough)
            game.Press(GameButton.Action);
        Assert.True(GameMap.Instance.Interpreter.IsRunning);
        Assert.Equal(Direction.Left, neighbour.SpriteDirection);
        game.Hold(GameButton.Left, 20);
        Assert.Equal(1, Player.X);
    }

    [Fact]
    public void WhoeverIsWalledInGetsOutWithOneStep()
    {
        using var game = Enter("""
            ..#..
            .#@#.
            ..#..
            """);
        game.Hold(GameButton.Right, 60);
        Assert.NotEqual((2, 1), (Player.X, Player.Y));
    }

    [Fact]
    public void FlightHasInertiaAndEndsOnACircle()
    {
        using var game = Enter("@........o.......");
        MainData.SetSwitch(4988, true);
        Player.ForceFlyAndSkipAnimation();
        game.Frames(33).Hold(GameButton.Right, 40);
        int x = Player.X;
        game.Frames(30);
        Assert.True(Player.X > x);
        game.Until(() => SceneMap.Instance!.Spriteset!.FlyingCircles[0].IsGlowing, 5).Press(GameButton.Action);
        game.Until(() => !Player.IsFlying, 10);
        Assert.Equal((9, 0, Direction.Left), (Player.X, Player.FlyingOffsetX, Player.Direction));
    }
}
