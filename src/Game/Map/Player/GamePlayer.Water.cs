namespace Quillmere;

/// <summary>Wading, diving in, swimming and climbing out.</summary>
public sealed partial class GamePlayer
{
    // Nobody gets wet by accident: so many pushes against the water until she dives.
    private const int BEGIN_SWIMMING_RESISTANCE = 15;
    private const int CAMERA_SPEED = 16;

    private int _beginSwimmingResistanceRemaining = BEGIN_SWIMMING_RESISTANCE;

    public bool IsSwimming { get; private set; }

    public bool IsWading { get; private set; }

    public bool IsWadingInBlood { get; private set; }

    /// <summary>Sub-units by which the view trails behind, while she dives or climbs out of the water.</summary>
    public int AnimationOffset { get; private set; }

    /// <param name="skipAnimation">She is in the water at once, where she stands.</param>
    public void BeginSwimming(Direction direction, bool skipAnimation)
    {
        if (IsWading || IsWadingInBlood)
            EndWading();
        IsCrawling = false;
        Direction = direction;
        if (skipAnimation)
        {
            AudioInterface.PlaySound("water_dive", 80);
            SetSwimmingProperties();
            return;
        }
        // Seen from behind, a dive leads only one tile farther up the screen.
        int tiles = direction == Direction.Up ? 1 : 2;
        Leap(tiles, PlayerAnimation.JumpIntoWater);
    }

    public void EndSwimming(Direction direction, bool skipExitWaterAnimation)
    {
        Direction = direction;
        if (skipExitWaterAnimation)
            SetEndSwimmingProperties();
        else
            Leap(1, PlayerAnimation.ExitWater);
    }

    /// <summary>The step leads into or out of water. She may have to push, or the dive takes the place of the step.</summary>
    private bool ChangeInto(Footing footing, Direction direction)
    {
        if (footing.Swims && !IsSwimming)
        {
            if (--_beginSwimmingResistanceRemaining <= 0)
                BeginSwimming(direction, skipAnimation: false);
            return false;
        }
        _beginSwimmingResistanceRemaining = BEGIN_SWIMMING_RESISTANCE;
        if (IsSwimming && !footing.Swims)
        {
            EndSwimming(direction, skipExitWaterAnimation: false);
            return false;
        }
        if (IsSwimming || (footing.Wades, footing.WadesInBlood) == (IsWading, IsWadingInBlood))
            return true;
        if (footing.Wades || footing.WadesInBlood)
        {
            IsCrawling = false;
            SetWadingProperties(footing.WadesInBlood);
        }
        else
            EndWading();
        return true;
    }

    private void Leap(int tiles, PlayerAnimation animation)
    {
        AnimationOffset = tiles * TILE;
        var (dx, dy) = Direction.Step();
        SetPosition(X + dx * tiles, Y + dy * tiles);
        BeginAnimation(animation);
    }

    private void EndWading()
    {
        IsWading = IsWadingInBlood = false;
        BecomeWalker(WALKING_SPEED);
    }

    private void SetWadingProperties(bool isWadingInBlood)
    {
        IsWadingInBlood = isWadingInBlood;
        IsWading = !isWadingInBlood;
        BecomeWalker(SLOW_SPEED);
    }

    private void SetSwimmingProperties()
    {
        IsSwimming = true;
        BecomeWalker(SLOW_SPEED);
        // She paddles on the spot, too.
        AnimationType = GameEventAnimationType.WalkingAnimation;
    }

    private void SetEndSwimmingProperties()
    {
        IsSwimming = false;
        BecomeWalker(WALKING_SPEED);
    }

    private void BecomeWalker(int speed)
    {
        _beginSwimmingResistanceRemaining = BEGIN_SWIMMING_RESISTANCE;
        AnimationType = GameEventAnimationType.StandingAnimation;
        MoveSpeed = speed;
        Visible = true;
        ShowDefaultGraphic();
    }
}
