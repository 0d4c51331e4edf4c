/*
 * Builds and drives what is drawn for one map: the tilemap, a sprite for each event and for the
 * player, and a circle on each tile with the matching terrain tag. The constructor needs
 * gameMap.Map to be loaded, and the character sprites are fixed from then on. Update passes each
 * call on to all parts, Visible switches them together, and Dispose releases them.
 */
namespace Quillmere;

/// <summary>All that is drawn of a map: its tiles and everyone on it.</summary>
public sealed class SpritesetMap
{
    private readonly List<GameSprite> _sprites = [];
    private bool _visible = true;

    public SpritesetMap(GameScreen screen, GameMap gameMap)
    {
        Tilemap = new Tilemap(gameMap.Map!, screen);
        foreach (var ev in gameMap.Events)
            AddSprite(ev);
        AddSprite(MainData.GamePlayer);
        for (int x = 0; x < gameMap.Width; x++)
            for (int y = 0; y < gameMap.Height; y++)
                if (gameMap.GetTerrainTag(x, y) == GameMap.TERRAIN_TAG_FLYING_CIRCLE)
                    FlyingCircles.Add(new FlyingCircle(screen, x, y, gameMap.Chipset.Id));
        // One pass now, so that everything has been updated once before it is first drawn.
        Update();

        void AddSprite(GameCharacter character)
        {
            character.UpdateSprite();
            _sprites.Add(new GameSprite(character, gameMap.Chipset.TextureName, screen));
        }
    }

    public Tilemap Tilemap { get; }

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
            foreach (var circle in FlyingCircles)
                circle.Visible = value;
            foreach (var sprite in _sprites)
                sprite.AlwaysHidden = !value;
        }
    }

    public void Update()
    {
        Tilemap.Update();
        foreach (var circle in FlyingCircles)
            circle.Update();
        foreach (var sprite in _sprites)
            sprite.Update();
    }

    public void Dispose()
    {
        Tilemap.Dispose();
        foreach (var circle in FlyingCircles)
            circle.Dispose();
        foreach (var sprite in _sprites)
            sprite.Dispose();
        // The player is held by MainData and outlives this map's sprites, so its reference to a
        // disposed sprite is dropped here.
        MainData.GamePlayer.Sprite = null;
    }
}
