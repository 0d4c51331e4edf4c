namespace Quillmere.Tests.Story;

/// <summary>
/// Somebody who has played before: knows the way to every place, walks round whoever stands there, and reads to its end
/// what is said. All of it with the player's own keys.
/// </summary>
internal sealed class Guide(GameRun game)
{
    private const int LONGEST_WAY = 400, LONGEST_SCENE = 60 * 120, SLOWEST_STEP = 60, PATIENCE = 30, A_GLANCE = 8;

    private static readonly (GameButton Button, Direction Way)[] WAYS =
        [(GameButton.Up, Direction.Up), (GameButton.Right, Direction.Right), (GameButton.Down, Direction.Down), (GameButton.Left, Direction.Left)];

    private string _page = "";

    /// <summary>Every page that was read, its lines in one.</summary>
    internal List<string> Heard { get; } = [];

    /// <summary>Comes to be called when a page has been typed and can be looked at.</summary>
    internal Action<string>? Reading { get; set; }

    private static GamePlayer Player => MainData.GamePlayer;

    private static GameMap Map => GameMap.Instance!;

    private static bool SomethingGoesOn =>
        GameScene.CurrentScene is not SceneMap || Map.Interpreter.IsRunning || Map.IsAnyEventStarting || GameMessage.MessagePending || GameMessage.Visible
        || GameTemp.LevelUpCharacters.Count > 0 || TransitionManager.IsTransitioning || TransitionManager.IsTransitionPending || Player.AnimationActive;

    /// <summary>Goes to a tile. Doors lead where they lead, and what happens on the way is lived through.</summary>
    internal Guide GoTo(int x, int y)
    {
        int map = Map.MapId;
        for (int steps = 0; steps < LONGEST_WAY; steps++)
        {
            Listen();
            if (Map.MapId != map || (Player.X, Player.Y) == (x, y))
                return this;
            Approach(x, y);
        }
        throw new InvalidOperationException($"There is no way to {x},{y} on map {map}. She stands on {Player.X},{Player.Y}.");
    }

    internal Guide IsOn(int map)
    {
        Assert.Equal(map, Map.MapId);
        return this;
    }

    /// <summary>Goes to whoever or whatever is there, asks, and answers what is offered.</summary>
    internal Guide Ask(int x, int y, params string[] answers) =>
        Ask(Map.Events.Single(one => (one.Event.TileX, one.Event.TileY) == (x, y) && one is { Active: true, List.Count: > 0 }), answers);

    internal Guide Ask(GameEvent who, params string[] answers)
    {
        for (int steps = 0; steps < LONGEST_WAY; steps++)
        {
            Listen();
            var side = Array.Find(WAYS, side => side.Way.Step() is var (dx, dy) && (Player.X + dx, Player.Y + dy) == (who.X, who.Y));
            if (side.Button == GameButton.None)
            {
                Approach(who.X, who.Y);
                continue;
            }
            if (Player.Direction != side.Way)
                game.Hold(side.Button, 1).Frames(2);
            if (!SomethingGoesOn)
                game.Press(GameButton.Action);
            return Listen(answers);
        }
        throw new InvalidOperationException($"{who.Event.Name} can't be reached from {Player.X},{Player.Y}.");
    }

    /// <summary>Reads, answers and looks on until the player can act again.</summary>
    internal Guide Listen(params string[] answers)
    {
        for (int frames = 0; SomethingGoesOn; frames += A_GLANCE)
        {
            if (frames > LONGEST_SCENE)
                throw new TimeoutException($"This never ends: {string.Join(" | ", game.Texts)}");
            string page = string.Join(" ", game.Texts);
            game.Frames(A_GLANCE);
            // What is still being typed, or fading, isn't read yet.
            if (TransitionManager.IsTransitioning || page != string.Join(" ", game.Texts))
                continue;
            if (GameScene.CurrentScene is not SceneMap)
                game.Press(GameButton.Action);
            else if (GameMessage.MessagePending)
                TurnThePage(page, answers);
        }
        return this;
    }

    private void TurnThePage(string page, string[] answers)
    {
        if (page != _page)
        {
            Heard.Add(_page = page);
            Reading?.Invoke(page);
        }
        if (GameMessage.LastChoiceIndex == 0)
            game.Press(GameButton.Action);
        else if (Array.Find(answers, answer => game.Texts.Contains(answer)) is { } answer)
            game.Choose(answer);
        else
            game.Press(GameButton.Cancel);
    }

    private void Approach(int x, int y)
    {
        // Whoever blocks the only way will walk on.
        if (FindWay(x, y) is not { } button)
        {
            game.Frames(PATIENCE);
            return;
        }
        var from = (Map.MapId, Player.X, Player.Y);
        for (int frame = 0; frame < SLOWEST_STEP && (Map.MapId, Player.X, Player.Y) == from && !SomethingGoesOn; frame++)
            game.Hold(button, 1);
        while (Player.IsMoving && !SomethingGoesOn)
            game.Frames();
        game.Frames();
    }

    /// <summary>The first step of the shortest way to the tile, whatever stands on it.</summary>
    private static GameButton? FindWay(int x, int y)
    {
        var first = new GameButton[Map.Width, Map.Height];
        var edge = new Queue<(int X, int Y)>([(Player.X, Player.Y)]);
        while (edge.TryDequeue(out var at))
            foreach (var (button, way) in WAYS)
            {
                var (dx, dy) = way.Step();
                int nextX = at.X + dx, nextY = at.Y + dy;
                if (!Map.IsValid(nextX, nextY) || first[nextX, nextY] != GameButton.None)
                    continue;
                var start = at == (Player.X, Player.Y) ? button : first[at.X, at.Y];
                if ((nextX, nextY) == (x, y))
                    return start;
                if (!IsOpen(at.X, at.Y, way) || !IsOpen(nextX, nextY, way.Reversed())
                    || Array.Exists(Map.Events, one => (one.X, one.Y) == (nextX, nextY) && IsInTheWay(one)))
                    continue;
                first[nextX, nextY] = start;
                edge.Enqueue((nextX, nextY));
            }
        return null;
    }

    // She swims as well as she walks.
    private static bool IsOpen(int x, int y, Direction way) => Map.IsPassableTile(GameMap.DirToMask(way), x + y * Map.Width) || Map.GetTerrainTag(x, y) == GameMap.TERRAIN_TAG_WATER;

    // Nobody leaves through a door by accident.
    private static bool IsInTheWay(GameEvent one) =>
        one is { Active: true } && (one is { EventLayer: EventLayer.SameAsCharacters, Through: false } || one is { IsTouchTrigger: true, List.Count: > 0 });
}
