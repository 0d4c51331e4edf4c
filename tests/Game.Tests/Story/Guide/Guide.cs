namespace Quillmere.Tests.Story;

/// <summary>
/// Somebody who has played before. Told whom to see, it finds the way across as many maps as it takes, and lives through
/// whatever happens there. All of it with the player's own keys, and no warning may come up.
/// <code>
/// guide.Visit(SPRINGS).Ask("Hobb").Hears("They took the curtains.").Ask("Wick", "Help him");
/// </code>
/// </summary>
internal sealed class Guide(GameRun game) : IDisposable
{
    private const int MOST_PLANS = 300, SLOWEST_STEP = 90, PATIENCE = 20, LONGEST_FLIGHT = 60 * 60;

    /// <summary>That of each <see cref="Direction"/>.</summary>
    internal static readonly GameButton[] KEYS = [GameButton.Up, GameButton.Right, GameButton.Down, GameButton.Left];

    private readonly Reader _reader = new(game);
    private Errands? _errands;
    private bool _keepsLow;
    private int _waits;

    internal GameRun Game => game;

    /// <summary>Every page that was read, its lines in one.</summary>
    internal IReadOnlyList<string> Heard => _reader.Heard;

    /// <summary>With one, questions get any answer, and battles begin with some drumming on the keys and are then left to Story Mode.</summary>
    internal Random? Whim { get => _reader.Whim; set => _reader.Whim = value; }

    internal Fighter Fighter => field ??= new(game, _reader);

    private static GamePlayer Player => MainData.GamePlayer;

    private static GameMap Map => GameMap.Instance!;

    public void Dispose() => game.Dispose();

    /// <summary>Spends what the last chapter has paid, and from now on ends every <see cref="Visit"/> with its <see cref="Errands"/>.</summary>
    internal Guide WithErrands()
    {
        _errands = new(this);
        if (MainData.PlayerData.Quests.Any(static quest => quest.Completed))
            _errands.Run(doors: 3);
        return this;
    }

    /// <summary>Goes to a map by the nearest way in, and lives through what happens on arrival.</summary>
    internal Guide Visit(int map, params string[] answers)
    {
        Answering(answers, () => GoToMap(map));
        if (Map.MapId == map)
            _errands?.Run();
        return this;
    }

    /// <summary>A <see cref="Visit"/> without errands.</summary>
    internal void GoToMap(int map) => Travel($"map {map}", _ => tile => tile.Map == map);

    /// <summary>Goes to a tile of this map.</summary>
    internal Guide GoTo(int x, int y, params string[] answers)
    {
        var goal = new Tile(Map.MapId, x, y);
        return Answering(answers, () => Travel(goal.ToString(), _ => tile => tile == goal));
    }

    /// <summary>Goes to the nearest one on this map who is called so or has these words to say, and asks, or steps on it.</summary>
    /// <param name="who">"Nash", "Chest 1210", "Pillar", "Springwort", what a script has <c>Called</c> it, or "The ink is still wet".</param>
    /// <param name="answers">What to choose when it is offered, also on the class screen.</param>
    internal Guide Ask(string who, params string[] answers) => Meet($"\"{who}\"", chart => Find(chart, who), answers);

    internal Guide Ask(int x, int y, params string[] answers) =>
        Meet($"what is at {x},{y}", chart => chart.People.Where(one => one.Waits && (one.Record.TileX, one.Record.TileY) == (x, y)), answers);

    /// <summary>Each of those on this map who are called so.</summary>
    internal Guide AskAll(string name, params string[] answers)
    {
        Settle();
        int map = Map.MapId;
        int[] ids = [.. Find(Chart.Of(map)!, name).Select(static one => one.Record.Id)];
        Assert.True(ids.Length > 0, $"There is no \"{name}\" on map {map}.");
        foreach (int id in ids)
            Visit(map).Meet($"\"{name}\"", chart => chart.People.Where(one => one.Record.Id == id), answers);
        return this;
    }

    /// <summary>Fetches these things from wherever they lie about on these maps.</summary>
    internal Guide Collect(int[] items, params int[] maps)
    {
        foreach (int map in maps)
            foreach (var find in Chart.Of(map)!.People.Where(one => one.Waits && one.Name != Presence.SIDE && Array.Exists(items, one.Gives)))
                Visit(map).Ask(find.Record.TileX, find.Record.TileY);
        return this;
    }

    /// <summary>Goes after the roaming creatures of these troops on this map, but for those who have run into her already.</summary>
    internal Guide Hunt(params int[] troops)
    {
        int map = Map.MapId;
        foreach (string name in troops.Select(static troop => $"Foe {troop}"))
            while (Awake(name).Count > 0)
                Travel(name, _ => Awake(name) is { Count: > 0 } tiles ? tiles.Contains : static _ => true);
        return this;

        HashSet<Tile> Awake(string name) =>
            [.. Chart.Of(map)!.People.Where(one => one.Name == name && one.Tile != Tile.OfThePlayer).Select(static one => one.Tile)];
    }

    /// <summary>Reads, answers and looks on until the player can act again, or a shop, a bench or a pillar has opened its menu.</summary>
    internal Guide Listen(params string[] answers) => Answering(answers, () => _reader.ReadOn(Fighter.GetThroughBattle));

    /// <summary>Follows a way for as long as nothing comes between, and speaks to whoever is at its end.</summary>
    internal void Stroll(List<Stride> strides, Presence one)
    {
        if (strides.TrueForAll(stride => Take(stride, [])) && !Reader.SomethingGoesOn && Tile.OfThePlayer is var here)
            foreach (var way in Wayfinder.WAYS.Where(way => here.Towards(way) == one.Tile))
                Address(new(here, way, one.Tile, one));
        Listen();
    }

    /// <summary>Stays on her knees from now on, or gets up. For low doors she gets down by herself.</summary>
    internal Guide Crawl(bool low = true)
    {
        Settle();
        Stoop(_keepsLow = low);
        return this;
    }

    /// <summary>From now on every page is photographed: out/screenshots/NAME-001.png and so on. Without a name it ends.</summary>
    internal Guide Film(string? name)
    {
        _reader.Film = name;
        return this;
    }

    internal Guide IsOn(int map)
    {
        Assert.Equal(map, Map.MapId);
        return this;
    }

    /// <summary>These words were part of something that was said.</summary>
    internal Guide Hears(string words)
    {
        Assert.True(Heard.Any(page => page.Contains(words, StringComparison.Ordinal)),
            $"Nobody said \"{words}\", but:\n{string.Join('\n', Heard.TakeLast(8))}");
        return this;
    }

    internal Guide Holds(int item, int amount = 1)
    {
        Assert.Equal((item, amount), (item, MainData.PlayerData.TotalOfItem(item)));
        return this;
    }

    internal Guide HasDone(int quest)
    {
        Assert.True(MainData.PlayerData.IsQuestCompleted(quest), $"Quest {quest} is not done. Last heard: {Heard.LastOrDefault()}");
        return this;
    }

    /// <summary>Leaves whatever menu is open and reads on, until she stands on the map in plain sight.</summary>
    internal Guide Settle()
    {
        _reader.ReadOn(Fighter.GetThroughBattle);
        for (int tries = 0; GameScene.CurrentScene is not SceneMap; tries++)
        {
            Assert.True(tries < PATIENCE, $"There is no way out of {GameScene.CurrentScene}: {string.Join(" | ", game.Texts)}");
            game.Press(GameButton.Cancel).Frames(PATIENCE);
            _reader.ReadOn(Fighter.GetThroughBattle);
        }
        Assert.False(TransitionManager.ScreenErased, $"The screen stays black at {Tile.OfThePlayer}.");
        Assert.DoesNotContain(game.Logged, static line => line.Contains("ERROR") || line.Contains("WARNING"));
        return this;
    }

    /// <summary>Whoever stands behind a counter or bars is spoken to across them.</summary>
    private static IEnumerable<Presence> Find(Chart chart, string who)
    {
        Presence[] named = [.. chart.People.Where(one => one.Name == who)];
        return named.Any(static one => one.Waits) ? named.Where(static one => one.Waits)
            : named.Where(static one => one.IsInTheWay).ToArray() is [_, ..] kept ? kept.SelectMany(Across).Take(1)
            : chart.People.Where(one => one.Waits && one.Says(who));

        IEnumerable<Presence> Across(Presence keeper) => chart.People
            .Where(one => one.Waits && one.Tile.Y - keeper.Tile.Y is >= 1 and <= 3 && Math.Abs(one.Tile.X - keeper.Tile.X) <= 1)
            .OrderBy(one => one.Tile.Y + 2 * Math.Abs(one.Tile.X - keeper.Tile.X));
    }

    private Guide Answering(string[] answers, Action deed)
    {
        _reader.Answers.AddRange(_reader.Instructions = answers);
        deed();
        _reader.Answers.Clear();
        return this;
    }

    private Guide Meet(string whom, Func<Chart, IEnumerable<Presence>> find, string[] answers) => Answering(answers, () =>
    {
        Settle();
        int map = Map.MapId;
        for (int tries = 0; tries < MOST_PLANS; tries++)
        {
            Travel($"{whom} on map {map}", finder => Sides(finder[map]!).Select(static side => side.From).ToHashSet().Contains);
            if (Map.MapId == map && Sides(Chart.Of(map)!).FirstOrDefault(static side => side.From == Tile.OfThePlayer) is { } last && Address(last))
            {
                _reader.ReadOn(Fighter.GetThroughBattle);
                if (GameScene.CurrentScene is SceneMap)
                    Settle();
                return;
            }
        }
        Assert.Fail($"{whom} on map {map} doesn't answer.");

        IEnumerable<Stride> Sides(Chart chart)
        {
            Presence[] found = [.. find(chart)];
            Assert.True(found.Length > 0, $"{whom} is not on map {map} now. Last heard: {Heard.LastOrDefault()}");
            return from one in found
                   from way in Wayfinder.WAYS
                   let side = one.Tile.Towards(way.Reversed())
                   where one.IsInTheWay || chart.LeadsOn(side, way)
                   select new Stride(side, way, one.Tile, one);
        }
    });

    /// <returns>False when nothing came of it.</returns>
    private bool Address(Stride stride)
    {
        var (one, way) = (stride.Through!, stride.Way!.Value);
        Stoop(one.NeedsCrawling || _keepsLow);
        if (!one.IsInTheWay)
            Push(way);
        else if (Player.Direction != way)
            game.Hold(KEYS[(int)way], 1);
        // A short script is over within one frame, and nothing is left to see of it.
        bool isThere = Map.GetEvent(one.Record.Id) is { } live && (live.X, live.Y) == (one.Tile.X, one.Tile.Y)
            && Tile.OfThePlayer == (one.IsInTheWay ? stride.From : one.Tile);
        if (!Reader.SomethingGoesOn && isThere && (one.IsInTheWay || !one.IsTouchy))
            game.Hold(GameButton.Action, 1);
        bool answers = Reader.SomethingGoesOn || (isThere && !one.Roams);
        game.Frames();
        return answers || Reader.SomethingGoesOn;
    }

    private void Travel(string whither, Func<Wayfinder, Func<Tile, bool>> goal)
    {
        HashSet<(Tile, Direction)> triedInVain = [];
        for (int plans = 0; plans < MOST_PLANS; plans++)
        {
            Settle();
            var finder = new Wayfinder(triedInVain);
            var strides = finder.To(goal(finder));
            if (strides == null && plans < MOST_PLANS - 1)
            {
                // Somebody stands in the way for a moment, or a creature behind an exit.
                triedInVain.Clear();
                game.Frames(PATIENCE);
                continue;
            }
            Assert.True(strides != null, $"There is no way to {whither} from {Tile.OfThePlayer}. Last heard: {Heard.LastOrDefault()}");
            if (strides.TrueForAll(stride => Take(stride, triedInVain)))
            {
                Settle();
                return;
            }
        }
        Assert.Fail($"She doesn't get to {whither}, and stands on {Tile.OfThePlayer}. Last heard: {Heard.LastOrDefault()}");
    }

    /// <returns>False when things are not as they were planned.</returns>
    private bool Take(Stride stride, HashSet<(Tile, Direction)> triedInVain)
    {
        if (Reader.SomethingGoesOn)
            Settle();
        if (stride.Way is not { } way)
            return Fly(stride.To);
        if (Tile.OfThePlayer != stride.From)
            return false;
        var ahead = stride.From.Towards(way);
        if (stride.Through == null && Map.GetEventsAtTile(ahead.X, ahead.Y).Find(static one => one.EventLayer == EventLayer.SameAsCharacters) is { } other)
        {
            // Creatures are fought, and people walk on if one lets them out.
            if (other.IsTouchTrigger)
                Push(way);
            else if (++_waits % PATIENCE == 0)
                MakeRoom(way);
            game.Frames(PATIENCE);
            return false;
        }
        Stoop(stride.Through?.NeedsCrawling == true || _keepsLow);
        Push(way);
        if (stride.Through is { Page.Trigger: Trigger.ActionButton })
            game.Press(GameButton.Action);
        if (!Reader.SomethingGoesOn && Tile.OfThePlayer == stride.From)
            triedInVain.Add((stride.From, way));
        while (Tile.OfThePlayer != stride.To && stride.Through != null && TransitionManager.IsTransitioning)
            game.Frames();
        if (Tile.OfThePlayer != stride.To && stride.Through != null)
            return ArrivesThrough(stride);
        return Tile.OfThePlayer == stride.To;
    }

    /// <summary>She has arrived even if a scene leads her on at once.</summary>
    private bool ArrivesThrough(Stride stride)
    {
        for (int frame = 0; frame < 10 * SLOWEST_STEP && Reader.SomethingGoesOn && Tile.OfThePlayer != stride.To; frame++)
            if (!_reader.TurnThePage())
                game.Frames();
        return Tile.OfThePlayer == stride.To;
    }

    /// <summary>Three steps back, since one doesn't let a hen out of a lane.</summary>
    private void MakeRoom(Direction way)
    {
        for (int step = 0; step < 3; step++)
            Push(way.Reversed());
        game.Seconds(5);
    }

    private void Push(Direction way)
    {
        var from = Tile.OfThePlayer;
        for (int frame = 0; frame < SLOWEST_STEP && Tile.OfThePlayer == from && !Reader.SomethingGoesOn; frame++)
            game.Hold(KEYS[(int)way], 1);
        while (Player.IsMoving && !Reader.SomethingGoesOn)
            game.Frames();
        game.Frames();
    }

    private void Stoop(bool low)
    {
        if (Player.IsCrawling != low && !Player.IsCrawlingLocked && !Player.IsSwimming)
            game.Press(GameButton.Crawl);
    }

    private bool Fly(Tile circle)
    {
        // A creature may catch her before she is off the ground.
        if (!Player.IsFlying)
            game.Press(GameButton.Action).Until(static () => Player.IsFlying || GameScene.CurrentScene is BattleScene);
        for (int frame = 0; Player.IsFlying; frame++)
        {
            Assert.True(frame < LONGEST_FLIGHT, $"She can't land on {circle}.");
            int dx = circle.X - Player.X, dy = circle.Y - Player.Y;
            if (SceneMap.Instance!.Spriteset!.FlyingCircles.Find(static one => one.IsGlowing) is { } near && (near.X, near.Y) == (circle.X, circle.Y))
                game.Hold(GameButton.Action, 1).Frames();
            else
                game.Hold(Math.Abs(dx) > Math.Abs(dy) ? dx > 0 ? GameButton.Right : GameButton.Left : dy > 0 ? GameButton.Down : GameButton.Up, 1);
        }
        return Tile.OfThePlayer == circle;
    }
}
