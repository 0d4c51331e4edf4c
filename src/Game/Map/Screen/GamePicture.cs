/*
 * Draws one picture through a sprite and writes its present place and colour back into its
 * PictureSaveData, so that a save made halfway through a move holds what is left of it. Move
 * starts the adjusters, Update advances them while time remains and then sets the sprite's colour
 * and place from the data. The constructor takes up a saved move before its first Update. Dispose
 * destroys only the sprite; the table of pictures is the caller's to keep.
 */
namespace Quillmere;

/// <summary>A numbered picture that a script shows: a chapter's title, a beam of light, something that lies over the whole map.</summary>
public sealed class GamePicture
{
    private const string LIGHT = "beam";
    private const int WIDEST_ART = 426, WIDEST_ART_AT_MOST = 432;

    private static Node? _pictureParent;

    private readonly Sprite _sprite;
    private readonly ColorAdjuster _colorAdjuster = new();
    private readonly PositionAdjuster _positionAdjuster = new();
    private readonly int _width, _height;
    private readonly bool _isLightSource;
    private readonly bool _startingPositionBelowZero;

    /// <param name="saveData">New, or from a save. The picture keeps it up to date.</param>
    public GamePicture(GameScreen screen, PictureSaveData saveData)
    {
        Data = saveData;
        // Written to saves; nothing depends on it.
        if (saveData.ScreenPositionWhenCreated == Vector2.Zero)
            saveData.ScreenPositionWhenCreated = new Vector2(screen.ScreenX, screen.ScreenY);
        // Read before any move is taken up and never again, so that a picture keeps its side when
        // it later crosses 0.
        _startingPositionBelowZero = saveData.Position.X < 0;
        _isLightSource = saveData.TextureName.StartsWith(LIGHT, StringComparison.OrdinalIgnoreCase);
        var texture = ResourceUtility.LoadEdition("Picture", saveData.TextureName);
        (_width, _height) = (texture?.Width ?? 0, texture?.Height ?? 0);
        _sprite = new Sprite($"Picture {saveData.Id} - {saveData.TextureName}", SpriteUtility.Shelf(ref _pictureParent, "Pictures"), texture?.Whole)
        {
            Order = saveData.ZLayer + saveData.Id,
            Material = _isLightSource ? Material.Additive : Material.AlphaBlend,
        };
        var transform = saveData.Transform;
        // Starts afresh from the saved place and colour with only the time that was left: saved 2
        // seconds into a move of 5, it goes on for 3.
        if (transform.TransformTimeRemaining > 0)
            Move(transform.HasDestinationPosition ? transform.DestinationPosition : null,
                transform.HasDestinationColor ? transform.DestinationColor : null, transform.TransformTimeRemaining);
        Update(screen);
    }

    public PictureSaveData Data { get; }

    public bool Visible
    {
        set => _sprite.Active = value;
    }

    /// <summary>Wide screens show more at both sides; what does not stand in the middle or fill them all moves outwards.</summary>
    public int OffsetX
    {
        get
        {
            // On a screen 428 wide MinScreenX is -(428 - 320) / 2 = -54; on one 320 wide it is 0,
            // and nothing shifts.
            if (Data.ScrollWithMap || Data.Position.X == GameScreen.MiddleX || _width is >= WIDEST_ART and <= WIDEST_ART_AT_MOST)
                return 0;
            return _startingPositionBelowZero ? -GameScreen.MinScreenX : GameScreen.MinScreenX;
        }
    }

    /// <param name="position">None: it stays where it is.</param>
    /// <param name="time">In seconds.</param>
    public void Move(Vector2? position, Color? color, float time)
    {
        Data.Transform = new PictureTransform
        {
            TransformTimeRemaining = time,
            HasDestinationPosition = position.HasValue,
            DestinationPosition = position ?? default,
            HasDestinationColor = color.HasValue,
            DestinationColor = color ?? default,
        };
        if (position is { } place)
        {
            _positionAdjuster.Begin(Data.Position, place, time);
            // Taken over at once, since with a time of 0 Update never gets to Advance.
            Data.Position = _positionAdjuster.CurrentPosition;
        }
        if (color is { } look)
        {
            // The adjuster is first given the present colour, with no time, so that the fade
            // starts from there.
            _colorAdjuster.SetColor(Data.Color, 0);
            _colorAdjuster.SetColor(look, time);
            Data.Color = _colorAdjuster.CurrentColor;
        }
    }

    public void Update(GameScreen screen)
    {
        if (Data.Transform.TransformTimeRemaining > 0)
            Advance();
        UpdateSpriteColor(screen);
        // On the map, position and OffsetX play no part. Otherwise the position is the middle, so
        // half the size comes off: 100 by 40 at (160, 120) gives (110, 100) before OffsetX. The
        // shake is turned from sub-units into pixels and subtracted, as the picture moves against
        // the view.
        _sprite.Position = Data.ScrollWithMap
            ? Tilemap.PlaceOnScreen(screen) - new Vector3(0, _height / SpriteUtility.PIXELS_PER_UNIT, 0)
            : SpriteUtility.WorldPosition(
                Data.Position.X + OffsetX - _width / 2f - (Data.AffectedByScreenShake ? screen.ShakeOffset.X / GameCharacter.SUB_UNITS_PER_PIXEL : 0),
                Data.Position.Y - _height / 2f, _height);
    }

    public void Dispose() => _sprite.Destroy();

    private void Advance()
    {
        if (!_positionAdjuster.IsDone)
        {
            _positionAdjuster.Update();
            Data.Position = _positionAdjuster.CurrentPosition;
        }
        if (_colorAdjuster.IsChangingColor)
        {
            _colorAdjuster.Update();
            Data.Color = _colorAdjuster.CurrentColor;
        }
        Data.Transform.TransformTimeRemaining -= GameTime.DeltaTime;
    }

    private void UpdateSpriteColor(GameScreen screen)
    {
        var color = Data.Color;
        if (_isLightSource)
        {
            // Half grey is neutral, so 0.5 doubled to 1 leaves the light as drawn. Alpha is not
            // doubled, and the screen's tint is passed over.
            _sprite.Color = new Color(2 * color.R, 2 * color.G, 2 * color.B, color.A);
            return;
        }
        var tint = Data.AffectedByTint ? screen.TintColor : Color.Neutral;
        _sprite.SetTint(color.TintedBy(tint), screen.TintSaturation);
    }
}
