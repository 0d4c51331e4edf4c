namespace Quillmere;

/// <summary>
/// A wide picture behind or before the map. It drifts sideways without end, or passes over the screen and waits before it
/// comes again, or lies on the map's tiles.
/// </summary>
public sealed class Panorama : IPart
{
    // Whatever the player's screen is like, the widest one is covered.
    private const int LEFT = GameScreen.MinPossibleScreenX, RIGHT = GameScreen.MaxPossibleScreenX;

    private static readonly int[] SPEEDS = [0, 4, 8, 16, 32, 64, 128, 256, 512];

    private static Node? _allPanoramasParent;

    // Copies of the picture hang side by side on it.
    private readonly Node _strip;
    private readonly Material _material = new("Panorama", Shading.Tinted);
    private readonly int _width, _height;
    private readonly float _scrollSpeed;
    private readonly bool _alignWithMapTiles;
    private readonly bool _passes;
    private readonly bool _scrollWithMap;
    private readonly float _repeatDelay;
    private float _startDelayRemaining;
    private Color _color;

    // The strip's upper left corner, in virtual pixels.
    private float _x, _y;

    /// <summary>One that drifts without end, or stands still.</summary>
    /// <param name="scrollSpeed">In pixels a second, to the right.</param>
    /// <param name="color">Half grey leaves it as it is.</param>
    /// <param name="alignWithMapTiles">It lies on the map, corner on corner.</param>
    public Panorama(GameScreen screen, Texture? texture, float scrollSpeed, int z, Color? color = null,
        bool affectedByTint = true, bool alignWithMapTiles = false)
        : this(texture, scrollSpeed, z, color ?? Color.Neutral, affectedByTint)
    {
        _alignWithMapTiles = alignWithMapTiles;
        int copies = scrollSpeed == 0 || _width == 0 ? 1 : (GameScreen.MaxPossibleWidth + _width - 1) / _width + 1;
        _x = RIGHT - copies * _width;
        Show(texture, copies, screen);
    }

    /// <summary>One that passes over the screen, again and again.</summary>
    /// <param name="startDelay">In seconds, and so is the other.</param>
    public Panorama(GameScreen screen, Texture? texture, float scrollSpeed, float startDelay, float repeatDelay, bool startOffScreen, int z,
        Color? color = null, int y = 0, bool affectedByTint = true, bool scrollWithMap = false)
        : this(texture, scrollSpeed, z, color ?? Color.Neutral, affectedByTint)
    {
        _passes = true;
        _scrollWithMap = scrollWithMap;
        _startDelayRemaining = startDelay;
        _repeatDelay = repeatDelay;
        (_x, _y) = (LEFT - (startOffScreen ? _width : 0), y);
        Show(texture, 1, screen);
    }

    private Panorama(Texture? texture, float scrollSpeed, int z, Color color, bool affectedByTint)
    {
        TextureName = texture?.Name ?? "";
        _strip = new Node("Panorama " + TextureName, SpriteUtility.Shelf(ref _allPanoramasParent, "Panoramas"));
        (_width, _height) = (texture?.Width ?? 0, texture?.Height ?? 0);
        _scrollSpeed = scrollSpeed;
        _color = color;
        Z = z;
        AffectedByTint = affectedByTint;
    }

    public bool Visible
    {
        get => _strip.Active;
        set => _strip.Active = value;
    }

    public bool AffectedByTint { get; set; }

    public float Alpha => _color.A;

    /// <summary>It has passed over the screen and not set out again.</summary>
    public bool WaitingToRepeat { get; private set; }

    /// <summary>Its sorting order.</summary>
    public int Z { get; }

    public string TextureName { get; }

    /// <summary>Maps name their speed by level; what is no level is a speed.</summary>
    public static int CalculateBackgroundScrollSpeed(int mapScrollSpeedLevel) =>
        mapScrollSpeedLevel >= 0 && mapScrollSpeedLevel < SPEEDS.Length ? SPEEDS[mapScrollSpeedLevel] : mapScrollSpeedLevel;

    /// <summary>What is seen where a map has no tiles. A tall picture lies on the map and scrolls with it.</summary>
    /// <param name="scrollSpeed">Its level, 0 to 8.</param>
    public static Panorama BehindMap(GameScreen screen, string name, int scrollSpeed)
    {
        const string FREE_SKY = "Clouds(sunset)Tall";
        var texture = ResourceUtility.LoadTexture("Panorama", name);
        return new(screen, texture, CalculateBackgroundScrollSpeed(Math.Abs(scrollSpeed)), (int)ZLayer.Panorama,
            alignWithMapTiles: texture?.Height > GameScreen.Height && name != FREE_SKY);
    }

    public static Panorama FromSave(GameScreen screen, PanoramaSaveInfo saved)
    {
        var texture = ResourceUtility.LoadTexture("Panorama", saved.TextureName);
        var panorama = saved.HasSingleRepeatedSpritePosition
            ? new Panorama(screen, texture, saved.ScrollSpeed, saved.StartDelayRemaining, saved.RepeatDelay,
                true, saved.Z, saved.Color, 0, saved.AffectedByScreenTint, saved.ScrollWithMap)
            : new Panorama(screen, texture, saved.ScrollSpeed, saved.Z, saved.Color, saved.AffectedByScreenTint);
        var place = saved.HasSingleRepeatedSpritePosition ? saved.SingleRepeatedSpritePosition
            : saved.SeamlessSpritePositions is [var first, ..] ? first : panorama.PlaceOf(0);
        panorama._x = place.X * SpriteUtility.PIXELS_PER_UNIT;
        panorama._y = (SpriteUtility.SCREEN_HEIGHT - place.Y) * SpriteUtility.PIXELS_PER_UNIT - panorama._height;
        panorama.Visible = saved.Visible;
        panorama.UpdatePosition(screen);
        return panorama;
    }

    public void SetColor(Color color) => _color = color;

    public void Update(GameScreen screen)
    {
        if (!_alignWithMapTiles)
            Drift();
        UpdateColor(screen);
        UpdatePosition(screen);
    }

    public PanoramaSaveInfo GetSaveData() => new()
    {
        Visible = Visible,
        Color = _color,
        ScrollSpeed = _scrollSpeed,
        AffectedByScreenTint = AffectedByTint,
        ScrollWithMap = _scrollWithMap,
        RepeatDelay = _repeatDelay,
        StartDelayRemaining = _startDelayRemaining,
        HasSingleRepeatedSpritePosition = _passes,
        SingleRepeatedSpritePosition = _passes ? PlaceOf(0) : default,
        SeamlessSpritePositions = _passes ? [] : [.. Enumerable.Range(0, _strip.Children.Count).Select(PlaceOf)],
        Z = Z,
        TextureName = TextureName,
    };

    public void Dispose() => _strip.Destroy();

    private static float Blend(float color, float tint) => tint <= 0.5f ? 2 * color * tint : 1 - 2 * (1 - color) * (1 - tint);

    private void Show(Texture? texture, int copies, GameScreen screen)
    {
        for (int i = 0; i < copies; i++)
            _ = new Sprite("Copy", _strip, texture?.Whole)
            {
                Order = Z,
                Material = _material,
                LocalPosition = new Vector3(i * _width / SpriteUtility.PIXELS_PER_UNIT, 0, 0),
            };
        UpdateColor(screen);
        UpdatePosition(screen);
    }

    private Vector3 PlaceOf(int copy) => SpriteUtility.WorldPosition(_x + copy * _width, _y, _height);

    private void Drift()
    {
        if (_startDelayRemaining > 0)
        {
            _startDelayRemaining -= GameTime.DeltaTime;
            return;
        }
        WaitingToRepeat = false;
        _x += _scrollSpeed * GameTime.DeltaTime;
        if (!_passes)
        {
            // All copies are alike: a step back by one is not seen.
            if (_scrollSpeed != 0 && _x > LEFT)
                _x -= _width;
        }
        else if (_x >= RIGHT)
        {
            WaitingToRepeat = true;
            _startDelayRemaining = _repeatDelay;
            _x = LEFT - _width;
        }
    }

    private void UpdateColor(GameScreen screen)
    {
        var tint = screen.TintColor;
        _material.Tint = AffectedByTint ? new Color(Blend(_color.R, tint.R), Blend(_color.G, tint.G), Blend(_color.B, tint.B), _color.A) : _color;
        _material.Saturation = AffectedByTint ? screen.TintSaturation : 1;
    }

    private void UpdatePosition(GameScreen screen)
    {
        if (_alignWithMapTiles)
        {
            _strip.Position = Tilemap.PlaceOnScreen(screen) - new Vector3(0, _height / SpriteUtility.PIXELS_PER_UNIT, 0);
            return;
        }
        float shake = _passes ? 0 : screen.ShakeOffset.X / GameCharacter.TILE;
        float x = _x / SpriteUtility.PIXELS_PER_UNIT - shake;
        // On whole pixels of the display, or the picture would crumble as it drifts.
        float pixel = PlayerSettings.PixelSize;
        _strip.Position = PlaceOf(0) with { X = MathF.Round(x / pixel) * pixel };
    }
}
