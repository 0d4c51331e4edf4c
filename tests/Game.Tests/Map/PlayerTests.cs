/*
 * Plays the heroine with held and pressed buttons on small maps and checks walking, diving,
 * talking, doors, jumping and flying. Each test enters a map drawn as text, where @ is her
 * starting tile, and then reads the player shared through MainData. Hold goes on for a number of
 * frames, while Until waits for a condition and takes a limit. Several tests look at her after
 * every single frame, because what they guard against would show for a moment and be gone at the
 * end.
 */
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class PlayerTests
{
    private const int NEIGHBOUR = 3;

    private static GamePlayer Player => MainData.GamePlayer;

    /// <summary>
    /// Expected places are counted from the left edge: the wall on 2 stops her on 1, and a single
    /// tile of water is crossed on foot to 3.
    /// </summary>
    [Theory]
    [InlineData("open ground", "@...", 3)]
    [InlineData("a wall", "@.#.", 1)]
    [InlineData("shallow water", "@.-.", 3)]
    [InlineData("a puddle, which nobody dives into", "@~..", 3)]
    [InlineData("the edge of the map", "..@", 2)]
    public void The_ground_decides_how_far_one_walks(string what, string row, int x)
    {
        using var game = Enter(row);
        game.Hold(GameButton.Right, 80);
        Assert.True(Player.X == x, $"{what}: she stands on {Player.X}, not on {x}");
    }

    [Fact]
    public void A_dive_takes_a_push_and_ends_in_the_water()
    {
        using var game = Enter("""
            @~~~~.
            .~~~~.
            """);
        // Fourteen frames of pushing are too few for a dive and three more set it off, so brushing
        // against the shore does not throw her in.
        game.Hold(GameButton.Right, 14);
        Assert.Equal((0, false), (Player.X, Player.AnimationActive));
        game.Hold(GameButton.Right, 3).Until(() => !Player.AnimationActive, 2);
        // The dive carries her two tiles, from 0 to 2, and swimming lowers her speed from 4 to 3.
        Assert.Equal((2, true, 3), (Player.X, Player.IsSwimming, Player.MoveSpeed));
        Assert.Contains("water_dive", game.Sounds);

        // The water ends on 4, so the climb out leaves her on 5 with her walking speed back.
        game.Hold(GameButton.Right, 60).Until(() => !Player.AnimationActive, 2);
        Assert.Equal((5, false, 4), (Player.X, Player.IsSwimming, Player.MoveSpeed));
    }

    [Theory]
    [InlineData(20)]
    [InlineData(30)]
    [InlineData(45)]
    [InlineData(50)]
    [InlineData(144)]
    public void However_fast_the_machine_the_view_follows_a_dive_and_stays_when_she_turns(int framesASecond)
    {
        string shore = new('.', 30), pool = new('~', 30);
        using var game = Enter($"{shore}@{pool}\n{shore}.{pool}");
        game.Hold(GameButton.Right, 17);
        // The limit is one pixel for each sixtieth of a second that can fall into a frame, rounded
        // up. At 45 frames a second 60 / 45 gives 2 pixels, at 20 it gives 3 and at 144 it gives
        // 1.
        int view = Player.GameScreen.ScreenX, farthest = (int)Math.Ceiling(60.0 / framesASecond) * GameCharacter.SUB_UNITS_PER_PIXEL;
        for (int frames = 2 * framesASecond; frames > 0; frames--)
        {
            int before = view;
            // Each frame is given its own length here, so the same two seconds are cut into 40
            // frames or into 288.
            Host.Frame(1.0 / framesASecond);
            view = Player.GameScreen.ScreenX;
            // The lower bound of 0 means that the view may rest but must not slip back to the
            // left.
            Assert.InRange(view - before, 0, farthest);
        }
        // She is in the top row, so pushing up turns her without a step, and the view has to stay
        // on the same sub-unit.
        game.Hold(GameButton.Up, 2);
        Assert.Equal((32, Direction.Up, view), (Player.X, Player.Direction, Player.GameScreen.ScreenX));
    }

    [Theory]
    [InlineData(GameButton.Right, "@~~~~.\n.~~~~.")]
    [InlineData(GameButton.Up, "..\n~~\n~~\n~~\n@.")]
    public void In_and_out_of_the_water_she_is_seen_exactly_once(GameButton way, string map)
    {
        using var game = Enter(map);
        MainData.PlayerData.AddActor(1);
        Player.Refresh();
        var clip = (Sprite)World.Find("Player Animation Sprite")!;
        game.Frames(2);
        for (int frame = 0; frame < 250; frame++)
        {
            game.Hold(way, 1);
            // The clip shows nothing while its Cell is null, so exactly one of the two may be
            // there: both would show her twice, neither would make her flicker.
            Assert.True(Player.Visible == (clip.Cell == null), $"frame {frame}: she {(Player.Visible ? "and her clip are" : "is not")} there");
        }
        // Intersect keeps the order of the sounds played and drops repeats, so this also proves
        // that the dive was heard before the exit.
        Assert.Equal(["water_dive", "water_exit"], game.Sounds.Intersect(["water_dive", "water_exit"]));
    }

    [Theory]
    [InlineData(Trigger.ActionButton, false)]
    [InlineData(Trigger.PlayerTouch, true)]
    public void People_turn_to_whoever_speaks_to_them(Trigger trigger, bool bumpingIsEnough)
    {
        // The Wait keeps the interpreter busy long enough for the test to see that the event has
        // started.
        using var game = Enter("@...", Person(NEIGHBOUR, 2, 0, Standing(trigger, Command(EventCode.Wait, 50))));
        var neighbour = GameMap.Instance!.GetEvent(NEIGHBOUR)!;
        game.Hold(GameButton.Right, 30);
        Assert.Equal(1, Player.X);
        Assert.Equal(bumpingIsEnough, GameMap.Instance.Interpreter.IsRunning);
        if (!bumpingIsEnough)
            game.Press(GameButton.Action);
        Assert.True(GameMap.Instance.Interpreter.IsRunning);
        Assert.Equal(Direction.Left, neighbour.SpriteDirection);
        // While the event runs the held key must not move her, so she stays on 1.
        game.Hold(GameButton.Left, 20);
        Assert.Equal(1, Player.X);
    }

    [Fact]
    public void Who_holds_the_key_behind_a_door_does_not_come_out_again()
    {
        // The transfer command counts directions one higher than the enum does.
        const int DOWN = (int)Direction.Down + 1;
        using var game = Enter("""
            #..#
            @...
            ....
            """,
            Person(NEIGHBOUR, 0, 0, Standing(Trigger.PlayerTouch, Command(EventCode.TransferPlayer, ID, 3, 1, DOWN))),
            Person(NEIGHBOUR + 1, 3, 0, Standing(Trigger.PlayerTouch, Command(EventCode.TransferPlayer, ID, 0, 1, DOWN))));
        // Each door leads to the tile just below the other one. With the key held all the time she
        // goes through once and stays on 3,1, although that door would send her straight back.
        game.Hold(GameButton.Up, 300);
        Assert.Equal((3, 1), (Player.X, Player.Y));
        // Two frames without the key are enough to make the second door work.
        game.Frames(2).Hold(GameButton.Up, 60);
        Assert.Equal((0, 1), (Player.X, Player.Y));
    }

    [Fact]
    public void Whoever_is_walled_in_gets_out_with_one_step()
    {
        // All four neighbouring tiles are walls, so ordinary walking could not take her anywhere.
        using var game = Enter("""
            ..#..
            .#@#.
            ..#..
            """);
        game.Hold(GameButton.Right, 60);
        Assert.NotEqual((2, 1), (Player.X, Player.Y));
    }

    [Fact]
    public void She_does_not_tremble_in_the_air()
    {
        string meadow = new('.', 40);
        // Forty tiles on either side keep her far from the edges, so the map can scroll under her
        // while she stays in place on the screen.
        using var game = Enter($"{meadow}@{meadow}");
        game.Frames();
        int place = Player.ScreenX;
        Player.SetMoveRouteOverride(new MoveRoute
        {
            MoveCommands = [.. new[] { MoveRouteCommand.Jump, MoveRouteCommand.MoveLeft, MoveRouteCommand.MoveLeft, MoveRouteCommand.Land }
                .Select(static command => new MoveCommand { MoveRouteCommand = command })],
        }, 8);
        for (int frame = 0; frame < 120; frame++)
        {
            // Flight begins in the middle of the run, so the passage from ground to air is watched
            // too.
            if (frame == 20)
                Player.ForceFlyAndSkipAnimation();
            game.Hold(GameButton.Left, 1);
            Assert.True(Player.ScreenX == place, $"frame {frame}: she is drawn on {Player.ScreenX}, not on {place}");
        }
        // She started on 40, so this proves that she did travel and did not keep her place by
        // standing still.
        Assert.True(Player.X < 35);
    }

    [Fact]
    public void Flight_has_inertia_and_ends_on_a_circle()
    {
        using var game = Enter("@........o.......");
        MainData.SetSwitch(4988, true);
        Player.ForceFlyAndSkipAnimation();
        game.Frames(33).Hold(GameButton.Right, 40);
        int x = Player.X;
        // No key is held in these 30 frames, so what she still gains comes from inertia.
        game.Frames(30);
        Assert.True(Player.X > x);
        Assert.True(Devices.SticksGoAnyWay);
        // Action is pressed once the circle glows, which shows that she is over it.
        game.Until(() => SceneMap.Instance!.Spriteset!.FlyingCircles[0].IsGlowing, 5).Press(GameButton.Action);
        game.Until(() => !Player.IsFlying, 10);
        // The circle is on 9, and an offset of 0 means that she stands exactly on it.
        Assert.Equal((9, 0, Direction.Left), (Player.X, Player.FlyingOffsetX, Player.Direction));
        game.Frames();
        Assert.False(Devices.SticksGoAnyWay);
    }
}
