namespace Quillmere;

/// <summary>Clips that take the place of the player's figure for a moment. The animator's switches have these names.</summary>
public enum PlayerAnimation
{
    None = 0,
    JumpIntoWater = 1,
    ExitWater = 2,
    FlyingTakeOff = 3,
    FlyingLanding = 4,
    Dive = 5,
    Mine = 6,
    Harvest = 7,
    WaterMine = 8,
}
