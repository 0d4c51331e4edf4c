namespace Quillmere.Workshop.Maps;

/// <summary>
/// Somebody or something on a map, page by page. The last page whose condition holds is the one that counts. What is said
/// about looks and ways holds for the newest page and is taken over by the next.
/// </summary>
internal sealed class Someone
{
    public const string SEATED = "Seated ", SNORES = "Snores", SPOT = "Spot";

    /// <summary>Sheets of what can be gathered begin with this.</summary>
    public const string PLANTS = "Gathering";

    private const int PACE = 3;

    private readonly Func<Action?, EventCommand[]> _write;
    private readonly List<EventPage> _pages = [];
    private readonly bool _isSpot;

    /// <param name="write">Turns a scene into the lines of a script.</param>
    public Someone(int id, string name, int x, int y, Func<Action?, EventCommand[]> write)
    {
        (Id, _write, _isSpot) = (id, write, name == SPOT);
        Record = new() { Id = id, Name = name, TileX = x, TileY = y };
    }

    public int Id { get; }

    public Event Record { get; }

    /// <summary>A part of the painted map that has something to say, and never anything else.</summary>
    public bool IsOnlyLookedAt => _isSpot && _pages.TrueForAll(static page => page is { Trigger: Trigger.ActionButton, SpriteName: "" });

    /// <summary>Somebody who looks down the screen and has something to say.</summary>
    public bool FacesTheViewer => Record.TileY >= 0 && _pages.Exists(IsAskedFromTheFront);

    private EventPage Page => _pages[^1];

    public static implicit operator int(Someone someone) => someone.Id;

    /// <summary>A page of its own from now on.</summary>
    public Someone When(Condition? condition, Action? scene = null)
    {
        var page = _pages.Count > 0
            ? Json.Copy(Page)
            : new EventPage { MoveType = MoveType.Stationary, EventLayer = EventLayer.SameAsCharacters, MoveSpeed = PACE };
        page.PageIndex = _pages.Count;
        page.PageConditions = condition?.ForPage() ?? new();
        page.EventCommands = _write(scene);
        _pages.Add(page);
        Record.EventPages = [.. _pages];
        return this;
    }

    /// <summary>The same, in another place.</summary>
    public void Copies(Someone other) => Record.EventPages = other.Record.EventPages;

    /// <summary>Whoever speaks to this tile speaks to the one behind it.</summary>
    public void PassesOnTo(Someone other)
    {
        foreach (var page in other._pages)
        {
            When(null).IsNotSeen();
            Page.PageConditions = page.PageConditions;
            if (IsAskedFromTheFront(page))
                Page.EventCommands = [new() { CommandCode = (int)EventCode.CallEvent, CommandParameters = [1, other.Id, page.PageIndex + 1] }];
        }
    }

    /// <summary>Whoever comes round the counter hears the same.</summary>
    public void SaysWhatIsSaidAcross(Someone counter)
    {
        var (behindIt, later) = (_pages[0], _pages[1..]);
        _pages.Clear();
        foreach (var words in counter._pages)
        {
            var page = Json.Copy(behindIt);
            (page.PageConditions, page.EventCommands) = (words.PageConditions, words.EventCommands);
            _pages.Add(page);
        }
        _pages.AddRange(later);
        foreach (var (place, page) in _pages.Index())
            page.PageIndex = place;
        Record.EventPages = [.. _pages];
    }

    /// <summary>What they say from eight o'clock on.</summary>
    public Someone AfterEight(Action scene) => When(Story.IS_EVENING, scene);

    /// <summary>What they say once the first stars have been seen. Before that the evening was only dark.</summary>
    public Someone AfterTheStars(Action scene) => When(Story.BAG_IS_GONE, scene);

    /// <summary>What they say once it has rained.</summary>
    public Someone AfterTheRain(Action scene) => When(Story.HAS_RAINED, scene);

    /// <summary>What they say from midnight on. The rain is over then.</summary>
    public Someone AtMidnight(Action scene) => When(Story.IS_MIDNIGHT, scene);

    /// <summary>From then on they are neither seen nor in the way.</summary>
    public Someone Gone(Condition since) => When(since).IsNotSeen().Starts(Trigger.ActionButton, EventLayer.BelowCharacters).Moves(MoveType.Stationary);

    /// <summary>From then on they are there.</summary>
    public Someone Comes(Condition since, Figure figure, Direction facing, Action? talk = null) =>
        When(since, talk).Looks(figure, facing).Starts(Trigger.ActionButton, EventLayer.SameAsCharacters);

    /// <summary>Goes by their own name, sitting or standing, or is seen to be them at some time. Whoever only waits for a scene is nobody yet.</summary>
    public bool Is(Figure who) => Record.Name == Cast.NameOf(who) || Record.Name == SEATED + Cast.NameOf(who)
        || Record.TileY != Companions.WINGS && _pages.Exists(page => (page.SpriteName, page.SpriteIndex) == (who.Sheet, who.Number));

    public bool SnoresOver(Someone sleeper) => Record.Name == SNORES && Record.TileX == sleeper.Record.TileX && Record.TileY == sleeper.Record.TileY - 1;

    /// <summary>Stands behind a counter, perhaps, on which is written down whatever they have to say.</summary>
    public bool IsSilentKeeper => !Record.Name.StartsWith(SEATED, StringComparison.Ordinal) && _pages.TrueForAll(static page => page.EventCommands.Length == 0)
        && _pages is [var first, ..] && LooksAtTheViewer(first);

    public bool WaitsFor(Switch flag) => _pages.Exists(page => page.PageConditions is { UsesSwitchOne: true } condition && condition.SwitchOneId == flag.Id);

    /// <summary>The name by which tests find it.</summary>
    public Someone Called(string name)
    {
        Record.Name = Record.Name.StartsWith(SEATED, StringComparison.Ordinal) ? SEATED + name : name;
        return this;
    }

    public Someone Looks(Figure figure, Direction facing) => Looks(figure.Sheet, figure.Number, facing, 1, GameEventAnimationType.StandingAnimation);

    public Someone Looks(string sheet, int number, Direction facing, int pattern, GameEventAnimationType animation)
    {
        (Page.SpriteName, Page.SpriteIndex, Page.SpriteDirection, Page.SpritePattern, Page.AnimationType) = (sheet, number, (int)facing, pattern, animation);
        return this;
    }

    /// <summary>With shut eyes, breathing slowly.</summary>
    public Someone Sleeps(Figure who) =>
        Looks(Cast.Asleep(who).Sheet, Cast.Asleep(who).Number, Direction.Down, 1, GameEventAnimationType.DirectionFixedAnimated).Moves(MoveType.Stationary, 1);

    public Someone Wakes(Figure who) => Looks(who, Direction.Down).Moves(MoveType.Stationary);

    /// <summary>As a thing from the sheet of props.</summary>
    public Someone Shows(string prop)
    {
        var cell = PropBox.Find(prop);
        return Looks(cell.Sheet, cell.Figure, cell.Facing, cell.Step, GameEventAnimationType.FixedGraphic);
    }

    public Someone IsNotSeen() => Looks("", 0, Direction.Down, 1, GameEventAnimationType.FixedGraphic);

    /// <summary>Who strolls or follows a route stays off this tile. The player doesn't.</summary>
    public Someone KeepsOthersOff()
    {
        Page.CannotOverlapEvents = true;
        return this;
    }

    /// <summary>Runs by itself and holds everyone until it is over.</summary>
    public Someone Begins() => Starts(Trigger.Autorun, EventLayer.BelowCharacters);

    /// <summary>Goes on beside everything else.</summary>
    public Someone GoesOn() => Starts(Trigger.ParallelProcess, EventLayer.BelowCharacters);

    /// <summary>Happens when the player steps on it.</summary>
    public Someone LiesInTheWay() => Starts(Trigger.PlayerTouch, EventLayer.BelowCharacters);

    /// <summary>Happens when the player walks against it.</summary>
    public Someone IsWalkedInto() => Starts(Trigger.PlayerTouch, EventLayer.SameAsCharacters);

    public Someone Starts(Trigger trigger, EventLayer layer)
    {
        (Page.Trigger, Page.EventLayer) = (trigger, layer);
        return this;
    }

    /// <summary>Here and there, as the mood takes them.</summary>
    public Someone Strolls(int pace = PACE, int often = 3) => Moves(MoveType.Random, pace, often);

    public Someone Moves(MoveType how, int pace = PACE, int often = 3)
    {
        (Page.MoveType, Page.MoveSpeed, Page.MoveFrequency) = (how, pace, often);
        return this;
    }

    /// <summary>The same way, over and over.</summary>
    public Someone Paces(string route, int pace = PACE, int often = 6)
    {
        Page.MoveRoute = Route.Of(route, repeat: true);
        return Moves(MoveType.Custom, pace, often);
    }

    /// <summary>In a boat, on a chair: where nobody could walk.</summary>
    public Someone Sits()
    {
        Record.Name = SEATED + Record.Name;
        return this;
    }

    public Someone On(EventLayer layer)
    {
        Page.EventLayer = layer;
        return this;
    }

    private static bool IsAskedFromTheFront(EventPage page) => page is { Trigger: Trigger.ActionButton, EventCommands.Length: > 0 } && LooksAtTheViewer(page);

    private static bool LooksAtTheViewer(EventPage page) => page is
    {
        EventLayer: EventLayer.SameAsCharacters, MoveType: MoveType.Stationary, SpriteDirection: (int)Direction.Down, SpriteName.Length: > 0,
    } && !page.SpriteName.StartsWith(PropBox.PREFIX, StringComparison.Ordinal) && !page.SpriteName.StartsWith(PLANTS, StringComparison.Ordinal);
}
