/*
 * Draws a take-off and landing spot as two sprites on one tile, the plain circle and a glow layer
 * above it that fades by opacity. Update places both sprites, then works out IsGlowing from the
 * player's distance; a change of that value starts a fade, which Update advances until it ends.
 * GamePlayer reads IsGlowing to choose where to land.
 */
namespace Quillmere;

/// <summary>A circle on the ground from which one takes off and on which one lands. It glows while someone flies near it.</summary>
public sealed class FlyingCircle
{
    private const float GLOW_FADE_TIME = 0.5f;
    private const int GLOW_RANGE = 5;
    private const int SIZE = 16;

    private static readonly Color DARK = Color.White.WithAlpha(0);

    private readonly GameScreen _screen;
    private readonly Sprite _sprite;
    private readonly Sprite _glowingSprite;
    private readonly ColorAdjuster _colorAdjuster = new() { CurrentColor = DARK };

    public FlyingCircle(GameScreen screen, int x, int y, int chipsetId)
    {
        _screen = screen;
        X = x;
        Y = y;
        var texture = ResourceUtility.LoadTexture("Icons", "FlyingCircles");
        var circle = GetFlyingCircleSpriteRect(chipsetId);
        _sprite = Piece($"Flying circle ({x},{y})", circle, 1);
        // Each circle's glow stands straight below it.
        _glowingSprite = Piece($"Flying circle glow layer ({x},{y})", circle with { Y = 0 }, 2);
        _glowingSprite.Color = DARK;

        Sprite Piece(string name, Rect area, int order) =>
            SpriteUtility.CreateSprite(0, 0, (int)ZLayer.LowerTiles + order, texture, name: name, sourceRect: area);
    }

    /// <summary>The tile.</summary>
    public int X { get; }

    public int Y { get; }

    public bool IsGlowing
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            // Turned back half-way, it takes as long as it had come.
            _colorAdjuster.SetColor(value ? Color.White : DARK, GLOW_FADE_TIME - _colorAdjuster.TimeRemaining);
        }
    }

    public bool Visible
    {
        get => _sprite.Active;
        set => _sprite.Active = _glowingSprite.Active = value;
    }

    public void Update()
    {
        _sprite.Position = _glowingSprite.Position = Tilemap.PlaceOnScreen(_screen) + new Vector3(X, -Y - 1, 0);
        var player = MainData.GamePlayer;
        // The two distances are tested separately in whole tiles, so the range is a square of 11
        // by 11: 5 across and 5 down glows, 6 across and 0 down doesn't.
        IsGlowing = player.IsFlying && Math.Abs(X - player.X) <= GLOW_RANGE && Math.Abs(Y - player.Y) <= GLOW_RANGE;
        // Asked before the adjuster moves on, so the frame that ends a fade still hands its final
        // colour to the sprite.
        if (!_colorAdjuster.IsChangingColor)
            return;
        _colorAdjuster.Update();
        _glowingSprite.Color = _colorAdjuster.CurrentColor;
    }

    public void Dispose()
    {
        _sprite.Destroy();
        _glowingSprite.Destroy();
    }

    private static Rect GetFlyingCircleSpriteRect(int chipsetId) => new(ColumnOf(chipsetId) * SIZE, SIZE, SIZE, SIZE);

    /// <summary>Some regions have circles of their own.</summary>
    private static int ColumnOf(int chipsetId) => chipsetId switch
    {
        11 or 31 => 0,
        30 => 1,
        63 or 64 or 65 => 3,
        _ => 2,
    };
}
