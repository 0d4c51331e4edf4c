/*
 * Carries the player through a flight, driven by two countdowns and an optional landing target.
 * BeginFlying only starts the take-off animation; SetFlyingProperties starts the ascent. In each
 * flying update UpdateFlightPhases has to come first, and UpdateAirshipMovement may steer only if
 * it returned false. LandOnCircle aims a glide that ends in the descent and the landing animation,
 * after which ClearFlyingProperties puts the player back on foot. Steering and gliding share the
 * velocities and Drift, which turns them into tiles and offsets.
 */
namespace Quillmere;

/// <summary>
/// Flight: she rises from a circle, drifts about with all the inertia of a paper bird, glides to a circle and sinks.
/// All lengths are in sub-units.
/// </summary>
internal sealed class Flight(GamePlayer player)
{
    internal const int FLYING_UNLOCKED_SWITCH_ID = 4988;

    private const int TILE = GameCharacter.TILE;
    private const int FLYING_ACCELERATION = 3, FLYING_DECELERATION = 2, FLYING_MAX_VELOCITY = 96;
    private const int WHITE = 31, FLASH_TENTHS = 5;
    private const int FLYING_HEIGHT = 256, RISING_SPEED = 8, GLIDING_SPEED = 24;

    private int _remainingAscent, _remainingDescent;
    private int _horizontalVelocity, _verticalVelocity;
    /// <summary>
    /// Stays set during the descent. ClearFlyingProperties must empty it before UpdateFlightPhases
    /// runs again after touchdown, or a second descent would begin.
    /// </summary>
    private (int X, int Y)? _landingPosition;

    internal bool IsFlying { get; private set; }

    internal bool CanFly => MainData.GetSwitch(FLYING_UNLOCKED_SWITCH_ID) && !MainData.PlayerData.FlyingDisabled;

    /// <summary>
    /// Signed distance from the player's tile; the exact place is player.X * TILE + FlyingOffsetX.
    /// </summary>
    internal int FlyingOffsetX { get; private set; }

    internal int FlyingOffsetY { get; private set; }

    /// <summary>
    /// With 56 left to rise she is at 256 - 56 = 200; with 56 left to sink she is at 56.
    /// </summary>
    internal int Height => !IsFlying ? 0
        : _remainingAscent > 0 ? FLYING_HEIGHT - _remainingAscent
        : _remainingDescent > 0 ? _remainingDescent : FLYING_HEIGHT;

    /// <summary>
    /// Leaves out the take-off animation but not the ascent, and does not ask CanFly.
    /// </summary>
    internal void ForceFlyAndSkipAnimation() => SetFlyingProperties();

    /// <summary>
    /// Velocities, offsets and the landing target are not stored, and Load leaves them as they are.
    /// </summary>
    internal void Save(PlayerLocationSaveData data) =>
        (data.IsFlying, data.FlyingRemainingAscent, data.FlyingRemainingDescent) = (IsFlying, _remainingAscent, _remainingDescent);

    internal void Load(PlayerLocationSaveData data) =>
        (IsFlying, _remainingAscent, _remainingDescent) = (data.IsFlying, data.FlyingRemainingAscent, data.FlyingRemainingDescent);

    internal void BeginFlying()
    {
        player.Looks.IsCrawling = false;
        player.BlinkingEnabled = false;
        if (player.IsWading || player.IsWadingInBlood)
            player.Water.EndWading();
        player.BeginAnimation(PlayerAnimation.FlyingTakeOff);
    }

    internal void SetFlyingProperties()
    {
        player.GameScreen.FlashOnce(WHITE, WHITE, WHITE, WHITE, FLASH_TENTHS);
        player.BlinkingEnabled = false;
        player.Looks.IsCrawling = false;
        // Drops the rest of a step on foot, since in flight the offsets carry the movement between
        // tiles.
        player.RemainingStep = 0;
        IsFlying = true;
        player.MoveSpeed = GamePlayer.WALKING_SPEED;
        player.EventLayer = EventLayer.AboveCharacters;
        _remainingAscent = FLYING_HEIGHT;
        player.Visible = true;
        player.Looks.ShowDefaultGraphic();
        player.AnimationType = GameEventAnimationType.WalkingAnimation;
        player.UpdateMovingStatus();
    }

    internal void ClearFlyingProperties()
    {
        _horizontalVelocity = _verticalVelocity = 0;
        FlyingOffsetX = FlyingOffsetY = 0;
        _landingPosition = null;
        player.EventLayer = EventLayer.SameAsCharacters;
        IsFlying = false;
        player.BlinkingEnabled = true;
        player.Direction = player.SpriteDirection = Direction.Left;
        player.BecomeWalker(GamePlayer.WALKING_SPEED);
    }

    /// <returns>True while she rises, sinks or glides to a circle, and listens to nobody.</returns>
    internal bool UpdateFlightPhases()
    {
        // 256 at 8 per update takes 32 updates, the last of which still returns true.
        if (_remainingAscent > 0)
        {
            _remainingAscent -= RISING_SPEED;
            return true;
        }
        if (_remainingDescent > 0)
        {
            _remainingDescent -= RISING_SPEED;
            if (_remainingDescent <= 0)
                player.BeginAnimation(PlayerAnimation.FlyingLanding);
            return true;
        }
        if (_landingPosition is not { } target)
            return false;
        Drift();
        // Landing exactly on the target does not count as passed; the next update overshoots and
        // is snapped back. Each axis stops on its own, and the descent waits for both.
        if (HasPassed(player.X * TILE + FlyingOffsetX, target.X * TILE, _horizontalVelocity))
        {
            FlyingOffsetX = _horizontalVelocity = 0;
            player.SetPosition(target.X, player.Y);
        }
        if (HasPassed(player.Y * TILE + FlyingOffsetY, target.Y * TILE, _verticalVelocity))
        {
            FlyingOffsetY = _verticalVelocity = 0;
            player.SetPosition(player.X, target.Y);
        }
        if (_horizontalVelocity == 0 && _verticalVelocity == 0)
            _remainingDescent = FLYING_HEIGHT;
        return true;
    }

    internal void LandOnCircle(FlyingCircle target)
    {
        _landingPosition = (target.X, target.Y);
        int dx = target.X * TILE - (player.X * TILE + FlyingOffsetX), dy = target.Y * TILE - (player.Y * TILE + FlyingOffsetY);
        // The longer axis sets the pace: 240 across and 120 down give 10 steps, so velocities of
        // 24 and 12. The minimum of 1 prevents a division by zero when she is already there.
        float steps = Math.Max(Math.Max(Math.Abs(dx), Math.Abs(dy)) / (float)GLIDING_SPEED, 1);
        _horizontalVelocity = GlideTowards(dx, steps);
        _verticalVelocity = GlideTowards(dy, steps);
    }

    internal void UpdateAirshipMovement()
    {
        var input = GameInput.Instance;
        _horizontalVelocity = Accelerate(_horizontalVelocity, input.IsPressed(GameButton.Right), input.IsPressed(GameButton.Left));
        _verticalVelocity = Accelerate(_verticalVelocity, input.IsPressed(GameButton.Down), input.IsPressed(GameButton.Up));
        Drift();
    }

    /// <summary>
    /// Forwards wins if both keys are held. Without a key the velocity runs out to exactly zero, as
    /// in 3, 1, 0, never beyond.
    /// </summary>
    private static int Accelerate(int velocity, bool forwards, bool backwards)
    {
        if (forwards)
            velocity += FLYING_ACCELERATION;
        else if (backwards)
            velocity -= FLYING_ACCELERATION;
        else
            velocity -= Math.Sign(velocity) * Math.Min(FLYING_DECELERATION, Math.Abs(velocity));
        return Math.Clamp(velocity, -FLYING_MAX_VELOCITY, FLYING_MAX_VELOCITY);
    }

    private static bool HasPassed(int place, int target, int velocity) => (place < target && velocity < 0) || (place > target && velocity > 0);

    private static int GlideTowards(int distance, float steps)
    {
        int velocity = (int)(distance / steps);
        // A zero here would pass for an arrived axis and leave her beside the circle. With -1, a
        // short positive distance is snapped at the first update, and a negative one is covered
        // unit by unit.
        return velocity == 0 && distance != 0 ? -1 : velocity;
    }

    private void Drift()
    {
        player.AnimeCount++;
        FlyingOffsetX += _horizontalVelocity;
        FlyingOffsetY += _verticalVelocity;
        // Only one tile per axis is carried over in an update, so velocities must stay below TILE.
        if (Math.Abs(FlyingOffsetX) >= TILE)
        {
            int step = Math.Sign(FlyingOffsetX);
            FlyingOffsetX -= step * TILE;
            player.SetPosition(player.X + step, player.Y);
        }
        if (Math.Abs(FlyingOffsetY) >= TILE)
        {
            int step = Math.Sign(FlyingOffsetY);
            FlyingOffsetY -= step * TILE;
            player.SetPosition(player.X, player.Y + step);
        }
        // She bounces off the edges. She is drawn a tile higher than she is, and so are they.
        if ((player.X <= 0 && FlyingOffsetX < 0) || (player.X + 1 >= player.GameMap.Width && FlyingOffsetX > 0))
            FlyingOffsetX = _horizontalVelocity = -_horizontalVelocity;
        // Offset and velocity both take the reversed velocity, so -9 at the upper edge becomes 9
        // and she is inside again at once.
        if ((player.Y <= 1 && FlyingOffsetY < 0) || (player.Y >= player.GameMap.Height && FlyingOffsetY > 0))
            FlyingOffsetY = _verticalVelocity = -_verticalVelocity;
    }
}
