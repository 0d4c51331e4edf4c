/*
 * Builds and keeps the drawn side of one map: tiles, lighting, background, flying circles, waiting
 * marks and a sprite for every event and the player. The constructor makes them all and ends with
 * a first Update; after that Update is to be called steadily, and Dispose once when the map is
 * left. SetBackground may exchange the background in between, and Visible hides the map while
 * another scene covers it.
 */
namespace Quillmere;

/// <summary>All that is drawn of a map: its tiles and everyone on it.</summary>
public sealed class SpritesetMap
{
    private readonly GameScreen _screen;
    private readonly GameMap _gameMap;
    private readonly List<GameSprite> _sprites = [];
    private readonly WaitingMarks _marks;
    /// <summary>
    /// Remembered so that a background set while the map is covered starts hidden too.
    /// </summary>
    private bool _visible = true;

    public SpritesetMap(GameScreen screen, GameMap gameMap)
    {
        _screen = screen;
        _gameMap = gameMap;
        // The map must be loaded before this is built.
        var map = gameMap.Map!;
        Tilemap = new Tilemap(map, screen);
        MapLightingLayers = new MapLightingLayers(map.Id, MainData.SaveData.ShadowLayerName, MainData.SaveData.LightLayerName);
        // Also writes the map's own background into the save data.
        SetBackground(map.BackgroundTextureName, map.BackgroundHorizontalScrollSpeed);
        foreach (var ev in gameMap.Events)
            AddSprite(ev);
        AddSprite(MainData.GamePlayer);
        _marks = new WaitingMarks(gameMap);
        for (int x = 0; x < gameMap.Width; x++)
            for (int y = 0; y < gameMap.Height; y++)
                if (gameMap.GetTerrainTag(x, y) == GameMap.TERRAIN_TAG_FLYING_CIRCLE)
                    FlyingCircles.Add(new FlyingCircle(screen, x, y, gameMap.Chipset.Id));
        // Last, because it goes through everything made above and gives it its first place.
        Update();

        void AddSprite(GameCharacter character)
        {
            character.UpdateSprite();
            _sprites.Add(new GameSprite(character, gameMap.Chipset.TextureName, screen));
        }
    }

    public Tilemap Tilemap { get; }

    public MapLightingLayers MapLightingLayers { get; }

    /// <summary>What is seen where there are no tiles.</summary>
    public Panorama? MapBackground { get; private set; }

    /// <summary>
    /// Found once, from the terrain tags at the start; a tag changed later adds none.
    /// </summary>
    public List<FlyingCircle> FlyingCircles { get; } = [];

    /// <summary>Another scene covers the map.</summary>
    public bool Visible
    {
        get => _visible;
        set
        {
            if (_visible == value)
                return;
            _visible = value;
            Tilemap.Visible = value;
            // Only on the way back to sight.
            if (value)
                _screen.ReapplyMapScreenTint();
            MapBackground?.Visible = value;
            MapLightingLayers.Visible = value;
            foreach (var circle in FlyingCircles)
                circle.Visible = value;
            foreach (var sprite in _sprites)
                sprite.AlwaysHidden = !value;
        }
    }

    public void Update()
    {
        Tilemap.Update();
        // Every time, because view and people move: it sorts the rows in sight anew among the
        // people.
        Tilemap.StandAmong(_gameMap);
        MapLightingLayers.Update(_screen);
        MapBackground?.Update(_screen);
        foreach (var circle in FlyingCircles)
            circle.Update();
        _marks.Update();
        foreach (var sprite in _sprites)
            sprite.Update();
    }

    /// <param name="name">In the folder of the panoramas. Empty: none.</param>
    /// <param name="scrollSpeed">Its level, 0 to 8.</param>
    public void SetBackground(string name, int scrollSpeed)
    {
        // The old one goes first, and an empty name then leaves none.
        MapBackground?.Dispose();
        MapBackground = null;
        // Without a picture the speed is saved as 0.
        var save = MainData.SaveData;
        (save.MapBackgroundName, save.MapBackgroundScrollSpeed) = (name, name.Length > 0 ? scrollSpeed : 0);
        if (name.Length > 0)
        {
            MapBackground = Panorama.BehindMap(_screen, name, scrollSpeed);
            MapBackground.Visible = _visible;
        }
        // Told for an empty name too, and only once the new background is in place.
        _gameMap.PanoramaChanged(name);
    }

    public void Dispose()
    {
        Tilemap.Dispose();
        // These panoramas are held by the game map, apart from the background here.
        _gameMap.ClearPanoramas();
        MapBackground?.Dispose();
        MapLightingLayers.Dispose();
        foreach (var circle in FlyingCircles)
            circle.Dispose();
        foreach (var sprite in _sprites)
            sprite.Dispose();
        // The player outlives the map and would otherwise keep a sprite that is disposed.
        MainData.GamePlayer.Sprite = null;
    }
}
