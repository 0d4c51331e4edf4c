/*
 * Stretches a small texture into a white bar whose opacity swings between two limits. The owner
 * moves it with SetPosition and calls Update for each step of the swing; a step is a fixed amount
 * per call, not scaled by time.
 */
namespace Quillmere;

/// <summary>A pale bar behind what is selected, which breathes.</summary>
public sealed class HighlightCursor : IPart
{
    public const float OPACITY_INCREMENT = 0.0025f;
    public const float MIN_OPACITY = 0.1f;
    public const float MAX_OPACITY = 0.2f;

    private readonly Sprite _bar;
    private readonly int _height;
    private readonly float _minOpacity, _maxOpacity, _opacityIncrement;
    private bool _fadingIn = true;
    private float _opacity;

    public HighlightCursor(int x, int y, int z, int width, int height,
        float maxOpacity = MAX_OPACITY, float minOpacity = MIN_OPACITY, float opacityIncrement = OPACITY_INCREMENT)
    {
        Y = y;
        _height = height;
        // Starts at the lower limit while fading in, so the first Update brightens it.
        _minOpacity = _opacity = minOpacity;
        _maxOpacity = maxOpacity;
        _opacityIncrement = opacityIncrement;
        // One pixel lower than SetPosition puts it; screens count on both.
        _bar = SpriteUtility.CreateSprite(x, y + height, z, ResourceUtility.LoadTexture("Menus", "Pixel"), name: "Highlight Cursor");
        _bar.Color = Color.White.WithAlpha(minOpacity);
        _bar.LocalScale = new Vector3(width, height, 1);
    }

    /// <summary>Where it was put. Writing this doesn't move the bar.</summary>
    public int Y { get; set; }

    public bool Visible
    {
        get => _bar.Active;
        set => _bar.Active = value;
    }

    public void SetPosition(int x, int y)
    {
        Y = y;
        _bar.Position = SpriteUtility.WorldPosition(x, y, _height);
    }

    public void Update()
    {
        _opacity += _fadingIn ? _opacityIncrement : -_opacityIncrement;
        if (_opacity <= _minOpacity || _opacity >= _maxOpacity)
        {
            // Starts the way back exactly at the limit, so that the next step, if smaller than the
            // range, lands inside and doesn't turn again. With the defaults, going from 0.1 to 0.2
            // by 0.0025 takes about 40 calls.
            _opacity = Math.Clamp(_opacity, _minOpacity, _maxOpacity);
            _fadingIn = !_fadingIn;
        }
        _bar.Color = Color.White.WithAlpha(_opacity);
    }

    public void Dispose() => _bar.Destroy();
}
