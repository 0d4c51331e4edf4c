namespace Quillmere;

/// <summary>
/// A person, a thing or an unseen script on the map. It looks, moves and acts as its page in force says: the last one
/// whose conditions hold.
/// </summary>
public sealed class GameEvent : GameCharacter
{
    private const int HALF_SEEN = 128, SEEN = 255;

    // Eggs and nests stay on the map; whoever has wings may leave it.
    private static readonly string[] BIRDS = ["Birds", "Birds2", "Birds3"];

    private readonly EventScript _script;
    private readonly Wandering _wandering;
    private EventPage? _page;

    /// <param name="interpreterDisabled">Its script runs only when someone asks for it.</param>
    public GameEvent(GameMap gameMap, GameScreen screen, int mapId, Event ev, bool interpreterDisabled, bool immediatelyCalculateZWeight)
        : base(gameMap, screen)
    {
        _script = new EventScript(this, interpreterDisabled);
        _wandering = new Wandering(this);
        Event = ev;
        MapId = mapId;
        Id = ev.Id;
        MoveTo(ev.TileX, ev.TileY);
        Refresh(false);
        if (immediatelyCalculateZWeight)
            UpdateZValue();
    }

    /// <summary>Goes on where it was saved.</summary>
    public GameEvent(GameMap gameMap, GameScreen screen, int mapId, Event ev, EventSaveData data, bool interpreterDisabled)
        : base(gameMap, screen)
    {
        _script = new EventScript(this, interpreterDisabled);
        _wandering = new Wandering(this);
        Event = ev;
        Id = ev.Id;
        Active = data.Active;
        this.LoadSaveData(data);
        _script.Load(data.RunningEvents, mapId);
        Refresh(true);
        UpdateZValue();
    }

    public Event Event { get; }

    /// <summary>Which page is in force may change.</summary>
    internal bool HasConditions => Array.Exists(Event.EventPages, static page => page.PageConditions is
    { UsesSwitchOne: true } or { UsesSwitchTwo: true } or { UsesVariable: true } or { UsesItem: true } or { UsesActor: true });

    /// <summary>False once a script has erased it: hidden, silent, and no page can bring it back.</summary>
    public bool Active { get; private set; } = true;

    /// <summary>Neither erased nor without a page: only then it takes steps.</summary>
    internal bool IsThere => Active && _page != null;

    /// <summary>The commands of its page. Its own list: the record stays as it is.</summary>
    public List<EventCommand> List { get; set; } = [];

    /// <summary>Without a page it is no obstacle.</summary>
    public override bool Through
    {
        get => _page == null || base.Through;
        set => base.Through = value;
    }

    /// <summary>It waits for the map's interpreter.</summary>
    public bool Starting => _script.Starting;

    public bool WasStartedByDecisionKey => _script.WasStartedByDecisionKey;

    /// <summary>While above 0, touching it does nothing.</summary>
    public float TouchTriggerCooldownSeconds { get => _script.TouchTriggerCooldownSeconds; set => _script.TouchTriggerCooldownSeconds = value; }

    public bool InterpreterRunning => _script.InterpreterRunning;

    public bool IsTouchTrigger => _script.IsTouchTrigger;

    public bool AutorunInBattle => _script.AutorunInBattle;

    public bool AutorunBeforeBattleFadeIn => _script.AutorunBeforeBattleFadeIn;

    public EventPage? GetActivePage() => _page;

    public EventPage? GetPage(int page) => page >= 0 && page < Event.EventPages.Length ? Event.EventPages[page] : null;

    public void SetActive(bool value)
    {
        if (!value && Starting)
            ClearStarting();
        Active = value;
        Visible = value;
    }

    /// <summary>Looks which page is in force now.</summary>
    public void Refresh(bool loadedFromSave)
    {
        if (!Active)
        {
            if (loadedFromSave)
                Visible = false;
            return;
        }
        var newPage = Array.FindLast(Event.EventPages, static page => page.PageConditions.Hold());
        if (newPage == null)
            Visible = false;
        if (loadedFromSave)
            SetupFromSave(newPage);
        else if (newPage != _page)
        {
            ClearStarting();
            if (newPage != null)
                Visible = true;
            Setup(newPage);
        }
    }

    public EventSaveData GetSaveData()
    {
        var data = new EventSaveData { Id = Id, Active = Active, RunningEvents = _script.GetSaveData() };
        this.PopulateSaveData(data);
        data.Through = base.Through;
        return data;
    }

    /// <summary>It has no more wishes of its own, and looks as it looks now.</summary>
    public void Rest(EventLayer? layer)
    {
        AnimationType = GameEventAnimationType.FixedGraphic;
        MoveType = MoveType.Stationary;
        MoveRoute = null;
        if (layer is { } below)
            EventLayer = below;
    }

    /// <summary>Takes the scripts from all of its pages.</summary>
    public void ClearEventCommands()
    {
        foreach (var page in Event.EventPages)
            page.EventCommands = [];
        _script.Stop();
        List = [];
    }

    public bool CanBeTriggeredBy(Trigger trigger) => _script.CanBeTriggeredBy(trigger);

    /// <summary>Asks for the map's interpreter. The first who finds it free gets it.</summary>
    public void Start(Trigger trigger) => _script.Start(trigger);

    public void ClearStarting() => _script.ClearStarting();

    /// <summary>Its autorun page leaves one update to the others before it starts again.</summary>
    public void SetAutorunDelay() => _script.SetAutorunDelay();

    /// <summary>Starts what starts by itself.</summary>
    public void CheckEventTriggers() => _script.CheckEventTriggers();

    /// <inheritdoc cref="EventScript.SetTheStage"/>
    internal void SetTheStage() => _script.SetTheStage();

    public override bool CheckEventTriggerTouch(int x, int y) => _script.CheckEventTriggerTouch(x, y);

    /// <summary>What goes on beside everything else: its own script, and its movement.</summary>
    public void UpdateParallel(bool parallelUpdate) => _script.UpdateParallel(parallelUpdate);

    /// <summary>Moves the figure, and hands the script over when the map's interpreter is free.</summary>
    public override void UpdateLogic() => _script.UpdateLogic();

    /// <summary>Runs its script now, on its own, though it never would by itself.</summary>
    public void ForceRunInterpreter() => _script.ForceRunInterpreter();

    /// <summary>Looks at the player, and goes on afterwards where it was going.</summary>
    public void StartTalkToHero()
    {
        if (IsDirectionFixed || DirectionFix)
            return;
        var direction = Direction;
        this.TurnTowardPlayer();
        Direction = direction;
    }

    public void StopTalkToHero()
    {
        if (!IsDirectionFixed && !DirectionFix)
        {
            SpriteDirection = Direction;
            UpdateSelfMovement();
        }
        _script.Halt();
    }

    public override void UpdateSelfMovement()
    {
        if (!_script.HoldsStill)
            _wandering.Update();
    }

    /// <inheritdoc cref="Wandering.LeaveClosedGround"/>
    internal void LeaveClosedGround() => _wandering.LeaveClosedGround();

    /// <summary>Its next step, by a route or of its own accord.</summary>
    internal void UpdateMovement() => base.UpdateLogic();

    private static bool HasWings(EventPage page) => BIRDS.Contains(page.SpriteName) && page.SpriteIndex is not (5 or 6);

    private void Setup(EventPage? newPage)
    {
        var previousPage = _page;
        _page = newPage;
        // The script of the page that was ends with it.
        if (newPage != null)
            _script.Drop();
        if (newPage == null)
        {
            BecomeNothing();
            SpriteName = "";
            SpriteIndex = 0;
            Direction = Direction.Down;
            return;
        }
        CanMoveOutsideMapBounds = HasWings(newPage);
        SpriteName = newPage.SpriteName;
        SpriteIndex = newPage.SpriteIndex;
        AnimeCount = 0;
        TileId = TileOf(newPage);
        SpritePattern = newPage.AnimationType == GameEventAnimationType.StandingAnimation ? 1 : newPage.SpritePattern;
        MoveType = newPage.MoveType;
        MoveSpeed = Math.Clamp(newPage.MoveSpeed, 1, FASTEST);
        MoveFrequency = newPage.MoveFrequency;
        MaxStopCount = PauseAfter(8);
        DefaultMoveRouteMoveFrequency = newPage.MoveFrequency;
        DefaultMoveRoute = newPage.MoveRoute;
        DefaultMoveRouteIndex = 0;
        AnimationType = newPage.AnimationType;
        bool keepsItsFacing = previousPage != null && !IsDirectionFixed && (previousPage.SpriteDirection == newPage.SpriteDirection || IsMoving);
        if (!keepsItsFacing)
            SpriteDirection = Direction = (Direction)newPage.SpriteDirection;
        EventLayer = newPage.EventLayer;
        IsOverlapForbidden = newPage.CannotOverlapEvents;
        TakeScript(newPage);
    }

    private void SetupFromSave(EventPage? newPage)
    {
        _page = newPage;
        if (newPage == null)
        {
            BecomeNothing();
            return;
        }
        CanMoveOutsideMapBounds = HasWings(newPage);
        if (MoveFrequency == -1)
            MoveFrequency = newPage.MoveFrequency;
        // Whom the audience had called in a creature's place is gone, and the creature looks like itself again.
        bool isCreature = GameMap.IsRoamingEnemy(Event);
        if (SpriteName.Length == 0 || isCreature)
            SpriteName = newPage.SpriteName;
        if (SpriteIndex == -1 || isCreature)
            SpriteIndex = newPage.SpriteIndex;
        TileId = TileOf(newPage);
        SpritePattern = newPage.SpritePattern;
        MoveType = newPage.MoveType;
        DefaultMoveRoute = newPage.MoveRoute;
        AnimationType = newPage.AnimationType;
        TakeScript(newPage);
    }

    private static int TileOf(EventPage page) => page.SpriteName.Length == 0 ? page.SpriteIndex : 0;

    private void TakeScript(EventPage page)
    {
        Opacity = page.Transparent ? HALF_SEEN : SEEN;
        _script.Take(page);
        List = [.. page.EventCommands];
    }

    private void BecomeNothing()
    {
        TileId = 0;
        _script.Take(null);
        List = [];
    }
}
