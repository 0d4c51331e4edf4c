/*
 * Sends one event over a small map drawn as text and checks where it ends up, how far it gets in a
 * frame and which page it shows. Most tests build the map with Enter, hand the event a route
 * through Send, let frames or seconds pass and read the same event again. Send finds the event
 * through GameMap.Instance, so it has to come after Enter. The tests about pages flip a switch in
 * MainData, and the event answers to it once a frame has passed.
 */
using static Quillmere.MoveRouteCommand;
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class CharacterTests
{
    private const int WALKER = 7, SWITCH = 40;

    /// <summary>
    /// The walker starts on 3,3, so one MoveRight ends on 4,3 after eight updates and a second one
    /// on 5,3 after sixteen. The long jump crosses the wall on 3,2 and lands on 3,1, while the
    /// short one would end inside that wall and leaves the walker on 3,3. Without a Land the steps
    /// after Jump count for nothing, not even the last MoveRight.
    /// </summary>
    [Theory]
    [InlineData("a step takes eight updates", 8, 4, 3, MoveRight)]
    [InlineData("two steps follow each other without a pause", 16, 5, 3, MoveRight, MoveRight)]
    [InlineData("a slanting step goes round the corner that is open", 8, 4, 4, MoveLowerRight)]
    [InlineData("a jump lands where its steps lead, over whatever is there", 11, 3, 1, Jump, MoveUp, MoveUp, Land)]
    [InlineData("nobody jumps into a wall", 30, 3, 3, Jump, MoveUp, Land)]
    [InlineData("a jump that never lands is none", 30, 3, 3, Jump, MoveUp, MoveUp, DirectionFixOff, MoveRight)]
    public void A_route_leads_where_it_says(string what, int updates, int x, int y, params MoveRouteCommand[] route)
    {
        using var game = Enter("""
            ........
            ........
            ..###...
            .......@
            ..#.....
            """, Person(WALKER, 3, 3));
        var walker = Send(route);
        game.Frames(updates);
        // IsMoving is compared as well, so the updates given must finish the last step and not
        // merely begin it.
        Assert.True((walker.X, walker.Y, walker.IsMoving) == (x, y, false), $"{what}, but it stands on {walker.X},{walker.Y}");
    }

    [Theory]
    [InlineData("a hop on the spot", Jump, Land)]
    [InlineData("a slanting leap", Jump, MoveLeft, MoveUp, Land)]
    [InlineData("a leap that turns round in the air", Jump, MoveDown, MoveDown, TurnUp, Land)]
    [InlineData("a cart whose page changes while it rolls", MoveRight)]
    public void A_figure_is_never_suddenly_somewhere_else(string what, params MoveRouteCommand[] route)
    {
        var (cart, later) = (Standing(), Standing());
        // Both pages animate alike and differ in frequency and condition, so a page change can be
        // watched without a change of figure.
        cart.AnimationType = later.AnimationType = GameEventAnimationType.DirectionFixedInanimate;
        (later.MoveFrequency, later.PageConditions) = (8, new EventPageCondition { UsesSwitchOne = true, SwitchOneId = SWITCH });
        var person = Person(WALKER, 2, 2, cart);
        person.EventPages = [cart, later];
        using var game = Enter("""
            @.....
            ......
            ......
            ......
            ......
            """, person);
        var walker = Send(route);
        var (x, y) = (walker.RealX, walker.RealY);
        for (int frame = 0; frame < 30; frame++)
        {
            // The switch goes on in frame 3, while the first step is still under way, and brings
            // the later page into force in mid-movement.
            if (frame == 3)
                MainData.SetSwitch(SWITCH, true);
            var (fromX, fromY) = (x, y);
            game.Frames();
            (x, y) = (walker.RealX, walker.RealY);
            // The longer of the two axes counts, so a slanting move is held to the same limit as a
            // straight one.
            int way = Math.Max(Math.Abs(x - fromX), Math.Abs(y - fromY));
            // A figure set straight onto the next tile would cover a whole TILE in one frame,
            // three times the limit.
            Assert.True(way < GameCharacter.TILE / 3, $"{what}: {way} sub-units in frame {frame}");
        }
        // The route must be over within the 30 frames, or the loop would have watched just a part
        // of it.
        Assert.False(walker.MoveRouteOverridden);
    }

    [Fact]
    public void A_scripted_walk_waits_a_second_for_a_way_and_then_takes_it()
    {
        using var game = Enter("""
            ..#..
            @....
            """, Person(WALKER, 2, 1));
        var walker = Send([MoveUp]);
        // After 0.9 seconds the walker has turned towards the wall on 2,0 but still stands in row
        // 1.
        game.Seconds(0.9);
        Assert.Equal((1, Direction.Up), (walker.Y, walker.SpriteDirection));
        // At 1.4 seconds in all the waiting is over, and the walker has gone onto the wall tile
        // itself.
        game.Seconds(0.5);
        Assert.Equal(0, walker.Y);
        Assert.False(walker.MoveRouteOverridden);
    }

    [Fact]
    public void Nobody_waits_for_an_event_that_is_erased_on_its_way()
    {
        using var game = Enter("@....", Person(WALKER, 1, 0));
        // The event is switched off before a single frame has run, so both steps are still
        // outstanding when it goes.
        Send([MoveRight, MoveRight]).SetActive(false);
        game.Frames();
        Assert.False(GameMap.Instance!.IsAnyMovePending());
    }

    [Fact]
    public void The_page_in_force_is_the_last_whose_conditions_hold()
    {
        var later = Standing();
        // SpriteIndex comes out as TileId, so 5 against 0 tells which page is in force.
        later.SpriteIndex = 5;
        later.PageConditions = new EventPageCondition { UsesSwitchOne = true, SwitchOneId = SWITCH };
        var person = Person(WALKER, 1, 0);
        person.EventPages = [.. person.EventPages, later];
        using var game = Enter("@....", person);
        var ev = GameMap.Instance!.GetEvent(WALKER)!;
        Assert.Equal(0, ev.TileId);
        MainData.SetSwitch(SWITCH, true);
        game.Frames();
        Assert.Equal(5, ev.TileId);
        // Taking the condition away must lead back to the first page, so the choice is made anew
        // and not just once.
        MainData.SetSwitch(SWITCH, false);
        game.Frames();
        Assert.Equal(0, ev.TileId);
    }

    [Theory]
    [InlineData(MoveType.Random, false)]
    [InlineData(MoveType.ApproachPlayer, false)]
    [InlineData(MoveType.Custom, true)]
    public void Nobody_strolls_through_a_scene_but_dancers_dance_on(MoveType how, bool goesOn)
    {
        var page = Standing();
        (page.MoveType, page.MoveFrequency) = (how, 8);
        // One step right and one left, repeated, keep the dancer between two tiles, so it never
        // runs out of room.
        page.MoveRoute = new MoveRoute { Repeat = true, MoveCommands = [new() { MoveRouteCommand = MoveRight }, new() { MoveRouteCommand = MoveLeft }] };
        using var game = Enter("""
            @.......
            ........
            ........
            """, Person(WALKER, 4, 1, page));
        var walker = GameMap.Instance!.GetEvent(WALKER)!;
        Assert.True(Moves(), "It strolls while nothing happens.");
        // Nobody answers the text, so the scene is still going on while the frames below are
        // counted.
        game.Run("ShowText \"Now listen.\"").UntilText("Now listen.").Seconds(1);
        Assert.Equal(goesOn, Moves());

        bool Moves()
        {
            bool moves = false;
            // Calling Frames inside the expression is what moves time on, and the comparison with
            // null holds since it returns the run for chaining. The loop does not stop at the
            // first movement, so 600 frames pass either way.
            for (int frames = 0; frames < 600; frames++)
                moves |= game.Frames() != null && walker.IsMoving;
            return moves;
        }
    }

    /// <summary>
    /// Wraps the bare commands in a route that overrides the event's own movement, and returns the
    /// event so that a test can watch it.
    /// </summary>
    private static GameEvent Send(MoveRouteCommand[] route)
    {
        var walker = GameMap.Instance!.GetEvent(WALKER)!;
        walker.SetMoveRouteOverride(new MoveRoute { MoveCommands = [.. route.Select(static command => new MoveCommand { MoveRouteCommand = command })] }, 8);
        return walker;
    }
}
