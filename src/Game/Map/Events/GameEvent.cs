namespace Quillmere;

/// <summary>
/// A person, a thing or an unseen script on the map. It looks, moves and acts as its page in force says: the last one
/// whose conditions hold. Its own movement and how its script starts have files of their own.
/// </summary>
public sealed partial class GameEvent : GameCharacter
{
    private const int HIGHEST_SPEED = 6;
    private const int HALF_SEEN = 128, SEEN = 255;

    // Eggs and nests stay on the map; whoever has wings may leave it.
    private static readonly string[] BIRDS = ["Birds", "Birds2", "Birds3"];

    private EventPage? _page;

    /// <param name="interpreterDisabled">Its script runs only when someone asks for it.</param>
    public GameEvent(GameMap gameMap, GameScreen screen, int mapId, Event ev, bool interpreterDisabled, bool immediatelyCalculateZWeight)
        : base(gameMap, screen)
    {
        _interpreterDisabled = interpreterDisabled;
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
        _interpreterDisabled = interpreterDisabled;
        Event = ev;
        Id = ev.Id;
        Active = data.Active;
        LoadSaveData(data);
        if (data.RunningEvents.Length > 0)
        {
            _interpreter = new GameInterpreter(screen, 0, isMainInterpreter: false);
            _interpreter.SetupFromSave(data.RunningEvents, mapId, 0);
        }
        Refresh(true);
        UpdateZValue();
    }

    public Event Event { get; }

    /// <summary>Which page is in force may change.</summary>
    internal bool HasConditions => Array.Exists(Event.EventPages, static page => page.PageConditions is
        { UsesSwitchOne: true } or { UsesSwitchTwo: true } or { UsesVariable: true } or { UsesItem: true } or { UsesActor: true });

    /// <summary>False once a script has erased it: hidden, silent, and no page can bring it back.</summary>
    public bool Active { get; private set; } = true;

    /// <summary>The commands of its page. Its own list: the record stays as it is.</summary>
    public List<EventCommand> List { get; set; } = [];

    /// <summary>Without a page it is no obstacle.</summary>
    public override bool Through
    {
        get => _page == null || base.Through;
        set => base.Through = value;
    }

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
        var newPage = Array.FindLast(Event.EventPages, AreConditionsMet);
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
        var data = new EventSaveData { Id = Id, Active = Active, RunningEvents = _interpreter?.GetSaveData() ?? [] };
        PopulateSaveData(data);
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
        _interpreter?.Clear();
        List = [];
    }

    private static bool AreConditionsMet(EventPage page)
    {
        var conditions = page.PageConditions;
        return (!conditions.UsesSwitchOne || MainData.GetSwitch(conditions.SwitchOneId))
            && (!conditions.UsesSwitchTwo || MainData.GetSwitch(conditions.SwitchTwoId))
            && (!conditions.UsesVariable || conditions.ComparisonOperator.Holds(MainData.GetVariable(conditions.VariableId), conditions.VariableValue))
            && (!conditions.UsesItem || MainData.PlayerData.TotalOfItem(conditions.ItemId) > 0 || MainData.PlayerData.TotalOfItemEquipped(conditions.ItemId) > 0)
            && (!conditions.UsesActor || MainData.PlayerData.IsActorInParty(conditions.ActorId));
    }

    private static bool HasWings(EventPage page) => BIRDS.Contains(page.SpriteName) && page.SpriteIndex is not (5 or 6);

    private void Setup(EventPage? newPage)
    {
        var previousPage = _page;
        _page = newPage;
        // The script of the page that was ends with it.
        if (newPage != null)
            _interpreter?.Clear();
        _interpreter = null;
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
        MoveSpeed = Math.Clamp(newPage.MoveSpeed, 1, HIGHEST_SPEED);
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
            _interpreter = null;
            BecomeNothing();
            return;
        }
        CanMoveOutsideMapBounds = HasWings(newPage);
        if (MoveFrequency == -1)
            MoveFrequency = newPage.MoveFrequency;
        if (SpriteName.Length == 0)
            SpriteName = newPage.SpriteName;
        if (SpriteIndex == -1)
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
        _trigger = page.Trigger;
        List = [.. page.EventCommands];
        if (page.Trigger == Trigger.ParallelProcess)
            _interpreter ??= new GameInterpreter(GameScreen, 0, isMainInterpreter: false);
    }

    private void BecomeNothing()
    {
        TileId = 0;
        _trigger = Trigger.None;
        List = [];
    }
}
