namespace Quillmere;

/// <summary>The land as it is painted, to be scrolled and zoomed: where the player is, and where he can travel to at once.</summary>
public class MapWindow : IDisposable
{
    private const int DEFAULT_MAP_SCROLL_SPEED = 7;
    private const float ZOOM_INTERVAL = 0.007f;
    private const float DEFAULT_MAP_ZOOM = 0.45f;

    // One looks to that side, so the picture moves to the other.
    private static readonly (GameButton Button, int X, int Y)[] DIRECTIONS =
    [
        (GameButton.Down, 0, -1), (GameButton.Up, 0, 1), (GameButton.Left, 1, 0), (GameButton.Right, -1, 0),
    ];

    private readonly PaintedMap _greenMap = new("MapGreen"), _snowMap = new("MapSnow");
    private readonly (int X, int Y) _playerWorldMapPosition;
    private PaintedMap _currentMap;
    private bool _comesCloser;

    public MapWindow()
    {
        var icon = ResourceUtility.LoadTexture("Picture", "Map - TeleportIcon");
        foreach (var location in UnlockedLocations)
            MapOf(location).AddMark(icon, location.MapPositionX, location.MapPositionY);

        // Some maps lie nowhere.
        var settings = GameMap.Instance?.MapSettings;
        _currentMap = settings is { IsSnowMap: true } ? _snowMap : _greenMap;
        _currentMap.Show(DEFAULT_MAP_ZOOM);
        if (settings == null)
            return;
        _playerWorldMapPosition = FindPlayer(settings);
        var marker = ResourceUtility.LoadTexture("Menus", "MapPlayerIcon");
        _currentMap.AddMark(marker, _playerWorldMapPosition.X - 4 * (marker?.Width ?? 0), _playerWorldMapPosition.Y);
        CenterOnPlayer();
    }

    /// <summary>As it was when the map was opened.</summary>
    protected MapTeleportLocation[] UnlockedLocations { get; } = MapTeleportLocation.FindUnlocked();

    protected static bool TurnsOver =>
        GameInput.Instance.IsTriggered(GameButton.Map) || (PlatformSettings.EnableTouchInput && GameInput.Instance.IsTriggered(GameButton.Menu));

    public virtual void Update()
    {
        var input = GameInput.Instance;
        var (right, down) = (0, 0);
        foreach (var (button, x, y) in DIRECTIONS)
            if (input.IsPressed(button))
                (right, down) = (right + x, down + y);
        // Standing still, too, it has to cover a window that has become wider.
        _currentMap.ScrollMap(right * DEFAULT_MAP_SCROLL_SPEED, down * DEFAULT_MAP_SCROLL_SPEED);
        // A touch screen has one button for both: with every press the map goes the other way.
        bool hasOneButton = PlatformSettings.EnableTouchInput && input.IsPressed(GameButton.MoreInfo);
        if (hasOneButton && input.IsTriggered(GameButton.MoreInfo))
            _comesCloser = !_comesCloser;
        if (input.IsPressed(GameButton.PageLeft) || (hasOneButton && _comesCloser))
            _currentMap.ZoomMap(_currentMap.Zoom + ZOOM_INTERVAL);
        else if (input.IsPressed(GameButton.PageRight) || hasOneButton)
            _currentMap.ZoomMap(_currentMap.Zoom - ZOOM_INTERVAL);
        if (input.IsTriggered(GameButton.Action))
            CenterOnPlayer();
        else if (TurnsOver)
            TurnOver();
    }

    public virtual void Dispose()
    {
        _greenMap.Destroy();
        _snowMap.Destroy();
    }

    /// <summary>Shows the other one of the two maps.</summary>
    protected void TurnOver()
    {
        SoundEffects.PlayDecision();
        SwitchMap(_currentMap == _greenMap ? _snowMap : _greenMap);
    }

    protected void CenterOn(MapTeleportLocation location)
    {
        SwitchMap(MapOf(location));
        _currentMap.CenterOnPosition(location.MapPositionX, location.MapPositionY);
    }

    private static (int X, int Y) FindPlayer(MapSettings settings)
    {
        var (player, map) = (MainData.GamePlayer, GameMap.Instance!);
        return (Between(settings.MapStartX, settings.MapEndX, player.X, map.Width), Between(settings.MapStartY, settings.MapEndY, player.Y, map.Height));

        static int Between(int start, int end, int tile, int tiles) => (int)(start + (double)tile / Math.Max(1, tiles) * (end - start));
    }

    private PaintedMap MapOf(MapTeleportLocation location) => location.IsSnowMap ? _snowMap : _greenMap;

    private void SwitchMap(PaintedMap newMap)
    {
        if (newMap == _currentMap)
            return;
        _currentMap.Hide();
        newMap.Show(_currentMap.Zoom);
        _currentMap = newMap;
    }

    private void CenterOnPlayer() => _currentMap.CenterOnPosition(_playerWorldMapPosition.X, _playerWorldMapPosition.Y);
}
