/*
 * Works out the view's upper left position from three parts: the place that follows the player,
 * the pan offset scripts add to it, and the shake. CenterOnPlayer sets the first, UpdatePan moves
 * the second towards its target, and UpdatePosition adds them up and keeps the sum within the map.
 * UpdatePosition also stores the bounds that centring and panning use, so these are as old as its
 * last call and it has to run after a change of map.
 */
namespace Quillmere;

/// <summary>The view follows the player, keeps to the map and can be led elsewhere. Everything is in sub-units: 16 to a pixel.</summary>
internal sealed class ScreenScrolling(GameScreen screen)
{
    private const int TILE = GameCharacter.TILE, SUB_UNITS = GameCharacter.SUB_UNITS_PER_PIXEL;
    private const int BATTLE_X = 864, BATTLE_WIDTH = 432, BATTLE_MAX_Y = 256;

    // The player's row lies so far below the upper edge.
    private const int PLAYER_ROW = 2048;

    // Where the view would have to go for the player to be in its middle.
    private Vector2 _additionalPanOffset;
    private Vector2 _min, _max;

    internal int ScreenX { get; private set; }

    internal int ScreenY { get; private set; }

    internal int MaxScreenY { get; private set; }

    /// <summary>
    /// Holds for one centring only, and wins over DontCenterScreenOnPlayer.
    /// </summary>
    internal bool ForceCenterOnPlayerOnNextFrame { get; set; }

    internal bool DontCenterScreenOnPlayer { get; set; }

    internal bool PanActive => Data.HasTargetPanPosition;

    private ScreenSaveData Data => screen.Data;

    internal void Pan(Vector2 targetPosition, int speedLevel)
    {
        var way = targetPosition - Data.PanPosition;
        Data.HasTargetPanPosition = true;
        Data.TargetPanPosition = targetPosition;
        // The step is a straight line of 2^(speedLevel + 1) sub-units per update: level 3 gives
        // 16, one pixel. A way of zero is kept apart because normalising it would give NaN.
        Data.PanDistancePerFrame = way == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(way) * MathF.Pow(2, speedLevel + 1);
    }

    /// <summary>
    /// Counts from the target of a pan still under way, so two pans of 3 tiles given in a row lead
    /// 6 tiles away, wherever the first has got to.
    /// </summary>
    internal void Pan(int xTiles, int yTiles, int speedLevel) =>
        Pan((PanActive ? Data.TargetPanPosition : Data.PanPosition) + new Vector2(xTiles * TILE, yTiles * TILE), speedLevel);

    internal void ReturnToOrigin(int speedLevel)
    {
        // A view that doesn't follow the player can't simply pan back to zero, since its base may
        // be far from her. The pan leads to the difference instead, and UpdatePan takes that out
        // again on arrival.
        if (DontCenterScreenOnPlayer)
            _additionalPanOffset = CenteredPosition() - Data.ScreenPosition;
        Pan(_additionalPanOffset, speedLevel);
    }

    internal void ClearPan()
    {
        Data.PanPosition = Vector2.Zero;
        EndPan();
        // Off the map the view doesn't follow the player.
        DontCenterScreenOnPlayer = !screen.IsMapScreen;
    }

    internal Vector2 CenteredPosition()
    {
        var player = MainData.GamePlayer;
        // During a dive the view comes after her.
        var (dx, dy) = player.Direction.Step();
        int x = (player.RealX - dx * player.AnimationOffset) / SUB_UNITS + (player.X > 0 ? 16 : 10) - GameScreen.Width / 2 - GameScreen.MinScreenX;
        int y = (player.RealY - dy * player.AnimationOffset) / SUB_UNITS + (player.Y > 0 ? 16 : 0);
        // Uses the bounds of the last UpdatePosition, so that the view stops at the edge while the
        // player walks on.
        return new Vector2(Within(x * SUB_UNITS, _min.X, _max.X), Within(y * SUB_UNITS - PLAYER_ROW, _min.Y, _max.Y));
    }

    internal void CenterOnPlayer()
    {
        if (!ForceCenterOnPlayerOnNextFrame && DontCenterScreenOnPlayer)
            return;
        ForceCenterOnPlayerOnNextFrame = false;
        _additionalPanOffset = Vector2.Zero;
        Data.ScreenPosition = CenteredPosition();
    }

    internal void UpdatePosition()
    {
        int x, y = (int)(Data.ScreenPosition.Y + Data.PanPosition.Y), mapWidth, maxY;
        // In battle X starts from a fixed place and takes no pan; Y takes it on both kinds of
        // screen.
        if (screen.IsMapScreen)
        {
            x = (int)(Data.ScreenPosition.X + Data.PanPosition.X);
            mapWidth = GameMap.Instance!.Width * PlayerSettings.TILE_SIZE;
            maxY = GameMap.Instance.Height * TILE - GameScreen.Height * SUB_UNITS;
        }
        else
            (x, mapWidth, maxY) = (BATTLE_X, BATTLE_WIDTH, BATTLE_MAX_Y);

        int minX, maxX;
        // With both bounds alike, a map narrower than the view stays in the middle.
        if (mapWidth < GameScreen.Width)
            minX = maxX = (mapWidth - GameScreen.CORE_WIDTH) / 2 * SUB_UNITS;
        else
        {
            minX = -GameScreen.MinScreenX * SUB_UNITS;
            maxX = (mapWidth - GameScreen.Width / 2) * SUB_UNITS - GameScreen.CORE_WIDTH / 2 * SUB_UNITS;
        }
        int pixel = PlayerSettings.WorldPixelSize;
        // Whole division cuts X down to a multiple of the pixel size: with a size of 4, 103
        // becomes 100.
        x = x / pixel * pixel;
        y += y % pixel;
        // A map that is hardly wider than the view doesn't scroll.
        x = mapWidth - GameScreen.Width > 15 ? (int)Within(x, minX, maxX) : minX;
        MaxScreenY = maxY;
        // The shake is added after X was limited, so the view can swing past the edge of the map.
        ScreenX = x + (int)Data.ShakeOffset.X;
        ScreenY = Math.Min(Math.Max(y, 0), maxY) + (int)Data.ShakeOffset.Y;
        (_min, _max) = (new Vector2(minX, 0), new Vector2(maxX, maxY));
    }

    // The lower bound wins where a map is smaller than the view.
    private static float Within(float value, float min, float max) => value < min ? min : value > max ? max : value;

    /// <summary>
    /// Never steps past the target: from 90 with a step of 16 and a target of 100 it lands on 100.
    /// An axis with a step of 0 stays where it is.
    /// </summary>
    private static float Approach(float place, float step, float target) =>
        (step < 0 && place + step < target) || (step > 0 && place + step > target) ? target : place + step;

    // At the edge of the map there is no farther to go.
    private static bool HasArrived(float step, int place, float min, float max) => step == 0 || (step > 0 ? place >= max : place <= min);

    internal void UpdatePan()
    {
        if (!PanActive)
            return;
        var (step, target) = (Data.PanDistancePerFrame, Data.TargetPanPosition);
        Data.PanPosition = new Vector2(Approach(Data.PanPosition.X, step.X, target.X), Approach(Data.PanPosition.Y, step.Y, target.Y));
        // The check below reads ScreenX and ScreenY, so they must already hold this step.
        UpdatePosition();
        // Both axes must have arrived, and one that doesn't move counts as arrived. Without this a
        // pan aimed beyond the map would go on while the view stands still.
        bool isAtEdge = HasArrived(step.X, ScreenX, _min.X, _max.X) && HasArrived(step.Y, ScreenY, _min.Y, _max.Y);
        if (!isAtEdge && Data.PanPosition != target)
            return;
        EndPan();
        // Only a return to a player who wasn't followed goes on from here. Say the base X is 1600
        // and the centred one 4800: the pan ends at 3200, then the pan becomes 0 and the base
        // 4800, so the sum is the same and nothing jumps.
        if (_additionalPanOffset == Vector2.Zero)
            return;
        // The view stays where it is, and follows the player again.
        Data.PanPosition -= _additionalPanOffset;
        DontCenterScreenOnPlayer = false;
        CenterOnPlayer();
    }

    /// <summary>
    /// PanPosition is left as it is, so the view stays where the pan has led it.
    /// </summary>
    private void EndPan()
    {
        Data.HasTargetPanPosition = false;
        Data.TargetPanPosition = Vector2.Zero;
    }
}
