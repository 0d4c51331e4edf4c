/*
 * Swings the view sideways by a step per update and turns it round at a greatest distance, all in
 * sub-units. ShakeScreen sets distance, speed and time in Data, UpdateShake does the swinging, and
 * UpdateScreenPosition adds ShakeOffset to the view. It ends when its time is up or after
 * StopShake.
 */
namespace Quillmere;

/// <summary>The view swings from side to side.</summary>
public sealed partial class GameScreen
{
    private const int MAP_SWING = 32, BATTLE_SWING = 16;

    public Vector2 ShakeOffset => Data.ShakeOffset;

    /// <summary>A script asked to be held until the shaking ends.</summary>
    public bool WaitingForShake => Data is { ShakeTimeRemaining: > 0, WaitForShakeToComplete: true };

    /// <param name="duration">In seconds. None: until <see cref="StopShake"/>.</param>
    public void ShakeScreen(int power, int speedLevel, bool waitForShakeToComplete, float? duration = null)
    {
        Data.WaitForShakeToComplete = waitForShakeToComplete;
        // Power 2 at level 1 on the map swings up to 2 * 32 = 64, in steps of 2 * 2 * 3 = 12.
        Data.ShakeMaxDistance = power * (IsMapScreen ? MAP_SWING : BATTLE_SWING);
        Data.ShakeSpeed = power * (speedLevel + 1) * 3;
        Data.ShakingContinuously = duration == null;
        Data.ShakeTimeRemaining = duration ?? 0;
    }

    /// <summary>It swings back to the middle first.</summary>
    public void StopShake()
    {
        Data.ShakingContinuously = false;
        Data.StoppingShake = true;
    }

    public void ClearShake()
    {
        Data.ShakingContinuously = false;
        Data.ShakeTimeRemaining = 0;
        Data.ShakeOffset = Vector2.Zero;
    }

    private void UpdateShake()
    {
        var data = Data;
        if (!data.ShakingContinuously && !data.StoppingShake && data.ShakeTimeRemaining <= 0)
            return;
        float x = data.ShakeOffset.X + data.ShakeSpeed;
        if (Math.Abs(x) >= data.ShakeMaxDistance)
        {
            // Held at the limit before turning: from 60 a step of 12 would reach 72, so it becomes
            // 64, and the next is 52.
            x = data.ShakeSpeed < 0 ? -data.ShakeMaxDistance : data.ShakeMaxDistance;
            data.ShakeSpeed = -data.ShakeSpeed;
        }
        // When stopping, it ends once the speed points back at the middle, at the latest on the
        // turn.
        bool ends = data.StoppingShake && ((x >= 0 && data.ShakeSpeed < 0) || (x <= 0 && data.ShakeSpeed > 0));
        if (!data.ShakingContinuously && data.ShakeTimeRemaining > 0)
        {
            data.ShakeTimeRemaining -= GameTime.DeltaTime;
            ends |= data.ShakeTimeRemaining <= 0;
        }
        data.ShakeOffset = new Vector2(x, 0);
        if (!ends)
            return;
        ClearShake();
        data.ShakeSpeed = data.ShakeMaxDistance = 0;
        // Left set, StoppingShake would keep the first test from returning early.
        data.StoppingShake = data.WaitForShakeToComplete = false;
    }
}
