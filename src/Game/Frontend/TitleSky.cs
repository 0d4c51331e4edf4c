namespace Quillmere;

/// <summary>The view over the mere at one time of day: sky, sun, clouds, island and name. It can fade, and so one time becomes another.</summary>
internal sealed class TitleSky : Composite
{
    private const string FOLDER = "Title";
    private const int LAYERS_PER_SKY = 10;
    private const int MIST_Y = 40, NAME_Y = -20;
    private const float CROSSFADE_TIME = 12;

    private readonly GameScreen _screen;
    private readonly string _time;
    private readonly int _z;
    private readonly Panorama[] _sky;
    private readonly Panorama[] _mist;
    private readonly Sprite _sun, _island, _name;
    private float _presence;

    /// <param name="time">What the names of its pictures begin with.</param>
    /// <param name="level">It covers those of lower levels.</param>
    public TitleSky(GameScreen screen, string time, int level, bool visible)
    {
        _screen = screen;
        _time = time;
        _z = (int)ZLayer.Menus + LAYERS_PER_SKY * level;
        _sky = [Endless("Background", 2, 0), Endless("BackgroundFlipped", 6, 1), Endless("TitleClouds3d", 32, 2), Endless("TitleClouds3D2", 27, 3)];
        _sun = Own(Picture($"{time} - TopBar", 0, _z));
        _island = Own(Picture($"{time} - Island", 0, _z + 50));
        _name = Own(Picture($"{time} - Quillmere", NAME_Y, _z + 100));
        _mist = [Passing("TitleCloudTape3", 80, startDelay: 0, repeatDelay: 5, 101), Passing("TitleCloudTape2", 64, startDelay: 1, repeatDelay: 4, 102)];
        Comes = visible;
        _presence = visible ? 1 : 0;
        Paint(solid: true);
    }

    /// <summary>It is coming or here, not going or gone.</summary>
    public bool Comes { get; set; }

    public bool IsGone => _presence <= 0;

    /// <summary>The name as it stands in the view by day.</summary>
    public static Sprite CreateName(int z) => Picture("Day - Quillmere", NAME_Y, z);

    public void Drift()
    {
        // A narrow screen looks further to the right, or the tower would be cut in two.
        float left = (GameScreen.MinPossibleScreenX - (GameScreen.MinScreenX - GameScreen.MinPossibleScreenX) * 4 / 9) / SpriteUtility.PIXELS_PER_UNIT;
        _sun.Position = _sun.Position with { X = left };
        _island.Position = _island.Position with { X = left };
        foreach (var layer in _sky)
            layer.Update(_screen);
        foreach (var layer in _mist)
            layer.Update(_screen);
    }

    /// <param name="solid">Nothing is behind it: what comes or goes before it fades, and not this one.</param>
    public void Fade(bool solid)
    {
        if (_presence == (Comes ? 1 : 0))
            return;
        _presence = Math.Clamp(_presence + (Comes ? 1 : -1) * GameTime.DeltaTime / CROSSFADE_TIME, 0, 1);
        Paint(solid);
    }

    private static Sprite Picture(string name, int y, int z)
    {
        var sprite = SpriteUtility.CreateSprite(0, y, z, ResourceUtility.LoadTexture(FOLDER, name), name: name);
        sprite.Material = Material.AlphaBlend;
        return sprite;
    }

    private Panorama Endless(string name, float speed, int z) =>
        Own(new Panorama(_screen, Texture(name), speed, _z + z, affectedByTint: false));

    private Panorama Passing(string name, float speed, float startDelay, float repeatDelay, int z) =>
        Own(new Panorama(_screen, Texture(name), speed, startDelay, repeatDelay, startOffScreen: true, _z + z, y: MIST_Y, affectedByTint: false));

    private Texture? Texture(string name) => ResourceUtility.LoadTexture(FOLDER, $"{_time} - {name}");

    private void Paint(bool solid)
    {
        var color = Color.Neutral.WithAlpha(solid && !IsGone ? 1 : _presence);
        foreach (var layer in _sky)
            layer.SetColor(color);
        _island.Tint = _name.Tint = color;
        foreach (var layer in _mist)
            layer.SetColor(Color.Neutral.WithAlpha(_presence));
        // One sun has gone before the next one comes.
        _sun.Tint = Color.Neutral.WithAlpha(Math.Max(0, 2 * _presence - 1));
    }
}
