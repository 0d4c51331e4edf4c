namespace Quillmere;

/// <summary>The view follows the player, keeps to the map and can be led elsewhere. Everything is in sub-units: 16 to a pixel.</summary>
public sealed partial class GameScreen
{
    private const int TILE = GameCharacter.TILE, SUB_UNITS = GameCharacter.SUB_UNITS_PER_PIXEL;
    private const int BATTLE_X = 864, BATTLE_WIDTH = 432, BATTLE_MAX_Y = 256;

    // The player's row lies so far below the upper edge.
    private const int PLAYER_ROW = 2048;

    // Where the view would have to go for the player to be in its middle.
    private Vector2 _additionalPanOffset;
    private Vector2 _min, _max;

    /// <summary>How far the view has moved over the map.</summary>
    public int ScreenX { get; private set; }

    public int ScreenY { get; private set; }

    public int MaxScreenY { get; private set; }

    public bool ForceCenterOnPlayerOnNextFrame { get; set; }

    public bool DontCenterScreenOnPlayer { get; set; }

    /// <summary>The view is being led somewhere.</summary>
    public bool PanActive => Data.HasTargetPanPosition;

    /// <param name="speedLevel">Each level is twice as fast.</param>
    public void PanScreen(Vector2 targetPosition, int speedLevel)
    {
        var way = targetPosition - Data.PanPosition;
        Data.HasTargetPanPosition = true;
        Data.TargetPanPosition = targetPosition;
        Data.PanDistancePerFrame = way == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(way) * MathF.Pow(2, speedLevel + 1);
    }

    /// <summary>Goes on from where the view is being led, or from where it is.</summary>
    public void PanScreen(int xTiles, int yTiles, int speedLevel) =>
        PanScreen((PanActive ? Data.TargetPanPosition : Data.PanPosition) + new Vector2(xTiles * TILE, yTiles * TILE), speedLevel);

    /// <summary>Back to the player.</summary>
    public void ReturnPanToOrigin(int speedLevel)
    {
        if (DontCenterScreenOnPlayer)
            _additionalPanOffset = GetCenteredScreenPosition() - Data.ScreenPosition;
        PanScreen(_additionalPanOffset, speedLevel);
    }

    public void ClearPan()
    {
        Data.PanPosition = Vector2.Zero;
        EndPan();
        DontCenterScreenOnPlayer = !IsMapScreen;
    }

    /// <summary>The place of the view from which the player is seen in the middle, as far as the map allows.</summary>
    public Vector2 GetCenteredScreenPosition()
    {
        var player = MainData.GamePlayer;
        var (dx, dy) = player.Direction.Step();
        int x = Pixel(player.X, player.JumpDistanceLeft.X, dx, player.FlyingOffsetX) + (player.X > 0 ? 16 : 10) - Width / 2 - MinScreenX;
        int y = Pixel(player.Y, player.JumpDistanceLeft.Y, dy, player.FlyingOffsetY) + (player.Y > 0 ? 16 : 0);
        return new Vector2(Within(x * SUB_UNITS, _min.X, _max.X), Within(y * SUB_UNITS - PLAYER_ROW, _min.Y, _max.Y));

        int Pixel(int tile, int jumpLeft, int step, int flying) =>
            -step * player.RemainingStep / SUB_UNITS + flying / SUB_UNITS - step * player.AnimationOffset / SUB_UNITS - jumpLeft / SUB_UNITS
            + tile * PlayerSettings.TILE_SIZE;
    }

    public void CenterScreenOnPlayer()
    {
        if (!ForceCenterOnPlayerOnNextFrame && DontCenterScreenOnPlayer)
            return;
        ForceCenterOnPlayerOnNextFrame = false;
        _additionalPanOffset = Vector2.Zero;
        Data.ScreenPosition = GetCenteredScreenPosition();
    }

    public void UpdateScreenPosition()
    {
        int x, y = (int)(Data.ScreenPosition.Y + Data.PanPosition.Y), mapWidth, maxY;
        if (IsMapScreen)
        {
            x = (int)(Data.ScreenPosition.X + Data.PanPosition.X);
            mapWidth = GameMap.Instance!.Width * PlayerSettings.TILE_SIZE;
            maxY = GameMap.Instance.Height * TILE - Height * SUB_UNITS;
        }
        else
            (x, mapWidth, maxY) = (BATTLE_X, BATTLE_WIDTH, BATTLE_MAX_Y);

        int minX, maxX;
        if (mapWidth < Width)
            minX = maxX = (mapWidth - CORE_WIDTH) / 2 * SUB_UNITS;
        else
        {
            minX = -MinScreenX * SUB_UNITS;
            maxX = (mapWidth - Width / 2) * SUB_UNITS - CORE_WIDTH / 2 * SUB_UNITS;
        }
        int pixel = PlayerSettings.WorldPixelSize;
        x = x / pixel * pixel;
        y += y % pixel;
        // A map that is hardly wider than the view doesn't scroll.
        x = mapWidth - Width > 15 ? (int)Within(x, minX, maxX) : minX;
        MaxScreenY = maxY;
        ScreenX = x + (int)ShakeOffset.X;
        ScreenY = Math.Min(Math.Max(y, 0), maxY) + (int)ShakeOffset.Y;
        (_min, _max) = (new Vector2(minX, 0), new Vector2(maxX, maxY));
    }

    // The lower bound wins where a map is smaller than the view.
    private static float Within(float value, float min, float max) => value < min ? min : value > max ? max : value;

    private static float Approach(float place, float step, float target) =>
        (step < 0 && place + step < target) || (step > 0 && place + step > target) ? target : place + step;

    // At the edge of the map there is no farther to go.
    private static bool HasArrived(float step, int place, float min, float max) => step == 0 || (step > 0 ? place >= max : place <= min);

    private void UpdatePan()
    {
        if (!PanActive)
            return;
        var (step, target) = (Data.PanDistancePerFrame, Data.TargetPanPosition);
        Data.PanPosition = new Vector2(Approach(Data.PanPosition.X, step.X, target.X), Approach(Data.PanPosition.Y, step.Y, target.Y));
        UpdateScreenPosition();
        bool isAtEdge = HasArrived(step.X, ScreenX, _min.X, _max.X) && HasArrived(step.Y, ScreenY, _min.Y, _max.Y);
        if (!isAtEdge && Data.PanPosition != target)
            return;
        EndPan();
        if (_additionalPanOffset == Vector2.Zero)
            return;
        // The view stays where it is, and follows the player again.
        Data.PanPosition -= _additionalPanOffset;
        DontCenterScreenOnPlayer = false;
        CenterScreenOnPlayer();
    }

    private void EndPan()
    {
        Data.HasTargetPanPosition = false;
        Data.TargetPanPosition = Vector2.Zero;
    }
}
