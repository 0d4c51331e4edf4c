/*
 * Moves the player through the air in phases: the rise, free drifting under input, the glide to a
 * circle and the sinking. SetFlyingProperties starts the rise, and UpdateFlightPhases runs
 * whatever input can't touch, returning false when UpdateAirshipMovement may steer. LandOnCircle
 * aims the glide, and ClearFlyingProperties puts her back on foot. Her place is a tile plus an
 * offset from it; Drift changes both together.
 */
namespace Quillmere;

/// <summary>
/// Flight: she rises from a circle, drifts about with all the inertia of a paper bird, glides to a circle and sinks.
/// All lengths are in sub-units.
/// </summary>
public sealed partial class GamePlayer
{
    private const int FLYING_UNLOCKED_SWITCH_ID = 4988;
    private const int FLYING_ACCELERATION = 3, FLYING_DECELERATION = 2, FLYING_MAX_VELOCITY = 96;
    private const int WHITE = 31, FLASH_TENTHS = 5;
    private const int FLYING_HEIGHT = 256, RISING_SPEED = 8, GLIDING_SPEED = 24;

    private int _remainingAscent, _remainingDescent;
    private int _horizontalVelocity, _verticalVelocity;
    private (int X, int Y)? _landingPosition;

    public bool IsFlying { get; private set; }

    public bool CanFly => MainData.GetSwitch(FLYING_UNLOCKED_SWITCH_ID) && !MainData.PlayerData.FlyingDisabled;

    /// <summary>How far from the middle of her tile she drifts.</summary>
    public int FlyingOffsetX { get; private set; }

    public int FlyingOffsetY { get; private set; }

    public override int RealX => base.RealX + FlyingOffsetX;

    public override int RealY => base.RealY + FlyingOffsetY;

    public override int ScreenY => base.ScreenY - Height / SUB_UNITS_PER_PIXEL;

    /// <summary>
    /// The ascent counts what is still missing, the descent what is left: with 8 to go she is 248
    /// high when rising and 8 when sinking.
    /// </summary>
    private int Height => !IsFlying ? 0 : _remainingAscent > 0 ? FLYING_HEIGHT - _remainingAscent : _remainingDescent > 0 ? _remainingDescent : FLYING_HEIGHT;

    public void ForceFlyAndSkipAnimation() => SetFlyingProperties();

    /// <summary>
    /// Forwards wins if both are held. Without input the speed falls by 2 but stops at exactly 0:
    /// from 1, Math.Min takes off 1, where a plain 2 would swing it between 1 and -1 without end.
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
        // UpdateFlightPhases takes zero speed for arrival, so a remaining distance has to yield
        // some speed: -5 over 100 steps truncates to 0 and becomes -1.
        return velocity == 0 && distance != 0 ? -1 : velocity;
    }

    private void BeginFlying()
    {
        IsCrawling = false;
        BlinkingEnabled = false;
        if (IsWading || IsWadingInBlood)
            EndWading();
        BeginAnimation(PlayerAnimation.FlyingTakeOff);
    }

    private void SetFlyingProperties()
    {
        GameScreen.FlashOnce(WHITE, WHITE, WHITE, WHITE, FLASH_TENTHS);
        BlinkingEnabled = false;
        IsCrawling = false;
        RemainingStep = 0;
        // Has to be true before ShowDefaultGraphic, or the look of someone on the ground would be
        // picked.
        IsFlying = true;
        MoveSpeed = WALKING_SPEED;
        EventLayer = EventLayer.AboveCharacters;
        _remainingAscent = FLYING_HEIGHT;
        Visible = true;
        ShowDefaultGraphic();
        AnimationType = GameEventAnimationType.WalkingAnimation;
        UpdateMovingStatus();
    }

    private void ClearFlyingProperties()
    {
        _horizontalVelocity = _verticalVelocity = 0;
        FlyingOffsetX = FlyingOffsetY = 0;
        // If it were kept, the next flight would glide back to this circle as soon as the rise
        // ended.
        _landingPosition = null;
        EventLayer = EventLayer.SameAsCharacters;
        IsFlying = false;
        BlinkingEnabled = true;
        Direction = SpriteDirection = Direction.Left;
        BecomeWalker(WALKING_SPEED);
    }

    /// <returns>True while she rises, sinks or glides to a circle, and listens to nobody.</returns>
    private bool UpdateFlightPhases()
    {
        if (_remainingAscent > 0)
        {
            _remainingAscent -= RISING_SPEED;
            return true;
        }
        // Tested before the glide because _landingPosition stays set while she sinks; the other
        // way round, the glide would refill the descent at every update.
        if (_remainingDescent > 0)
        {
            _remainingDescent -= RISING_SPEED;
            if (_remainingDescent <= 0)
                BeginAnimation(PlayerAnimation.FlyingLanding);
            return true;
        }
        if (_landingPosition is not { } target)
            return false;
        Drift();
        if (HasPassed(X * TILE + FlyingOffsetX, target.X * TILE, _horizontalVelocity))
        {
            FlyingOffsetX = _horizontalVelocity = 0;
            SetPosition(target.X, Y);
        }
        if (HasPassed(Y * TILE + FlyingOffsetY, target.Y * TILE, _verticalVelocity))
        {
            FlyingOffsetY = _verticalVelocity = 0;
            SetPosition(X, target.Y);
        }
        if (_horizontalVelocity == 0 && _verticalVelocity == 0)
            _remainingDescent = FLYING_HEIGHT;
        return true;
    }

    private void LandOnCircle(FlyingCircle target)
    {
        _landingPosition = (target.X, target.Y);
        int dx = target.X * TILE - (X * TILE + FlyingOffsetX), dy = target.Y * TILE - (Y * TILE + FlyingOffsetY);
        // The longer side sets the pace, so both axes arrive at about the same time: dx 240 and dy
        // -120 give 10 steps and speeds of 24 and -12. The minimum of 1 prevents a division by
        // zero when she is right above the circle.
        float steps = Math.Max(Math.Max(Math.Abs(dx), Math.Abs(dy)) / (float)GLIDING_SPEED, 1);
        _horizontalVelocity = GlideTowards(dx, steps);
        _verticalVelocity = GlideTowards(dy, steps);
    }

    private void UpdateAirshipMovement()
    {
        var input = GameInput.Instance;
        _horizontalVelocity = Accelerate(_horizontalVelocity, input.IsPressed(GameButton.Right), input.IsPressed(GameButton.Left));
        _verticalVelocity = Accelerate(_verticalVelocity, input.IsPressed(GameButton.Down), input.IsPressed(GameButton.Up));
        Drift();
    }

    private void Drift()
    {
        AnimeCount++;
        FlyingOffsetX += _horizontalVelocity;
        FlyingOffsetY += _verticalVelocity;
        // One tile at most is carried over per call, so no speed may exceed TILE. An offset of
        // TILE + 10 becomes 10 on the next tile, which is the same place.
        if (Math.Abs(FlyingOffsetX) >= TILE)
        {
            int step = Math.Sign(FlyingOffsetX);
            FlyingOffsetX -= step * TILE;
            SetPosition(X + step, Y);
        }
        if (Math.Abs(FlyingOffsetY) >= TILE)
        {
            int step = Math.Sign(FlyingOffsetY);
            FlyingOffsetY -= step * TILE;
            SetPosition(X, Y + step);
        }
        // She bounces off the edges. She is drawn a tile higher than she is, and so are they.
        if ((X <= 0 && FlyingOffsetX < 0) || (X + 1 >= GameMap.Width && FlyingOffsetX > 0))
            FlyingOffsetX = _horizontalVelocity = -_horizontalVelocity;
        // The offset takes the reversed speed as well: in row 1, a speed of -30 sets both to 30,
        // which puts her back inside at once.
        if ((Y <= 1 && FlyingOffsetY < 0) || (Y >= GameMap.Height && FlyingOffsetY > 0))
            FlyingOffsetY = _verticalVelocity = -_verticalVelocity;
    }
}
