/*
 * Moves a sideways offset by a fixed step each update and turns it round at the greatest distance;
 * the scrolling adds that offset to the view. A shake lasts for a given time or, without one,
 * until Stop. All its state is in the screen's save data.
 */
namespace Quillmere;

/// <summary>The view swings from side to side.</summary>
internal sealed class ScreenShake(GameScreen screen)
{
    private const int MAP_SWING = 32, BATTLE_SWING = 16;

    /// <summary>
    /// A shake without a duration has no time remaining, so it is never waited for.
    /// </summary>
    internal bool IsWaitedFor => Data is { ShakeTimeRemaining: > 0, WaitForShakeToComplete: true };

    private ScreenSaveData Data => screen.Data;

    internal void Begin(int power, int speedLevel, bool waitForShakeToComplete, float? duration = null)
    {
        Data.StoppingShake = false;
        Data.WaitForShakeToComplete = waitForShakeToComplete;
        // Power widens the swing and quickens it alike. Power 2 at speed level 1 on the map swings
        // 64 sub-units to each side, 12 per update.
        Data.ShakeMaxDistance = power * (screen.IsMapScreen ? MAP_SWING : BATTLE_SWING);
        Data.ShakeSpeed = power * (speedLevel + 1) * 3;
        Data.ShakingContinuously = duration == null;
        Data.ShakeTimeRemaining = duration ?? 0;
    }

    internal void Stop()
    {
        Data.ShakingContinuously = false;
        Data.StoppingShake = true;
    }

    internal void Clear()
    {
        Data.ShakingContinuously = false;
        Data.ShakeTimeRemaining = 0;
        Data.ShakeOffset = Vector2.Zero;
    }

    internal void UpdateShake()
    {
        var data = Data;
        if (!data.ShakingContinuously && !data.StoppingShake && data.ShakeTimeRemaining <= 0)
            return;
        float x = data.ShakeOffset.X + data.ShakeSpeed;
        if (Math.Abs(x) >= data.ShakeMaxDistance)
        {
            // Held at the limit, so that a large step doesn't carry the view beyond it.
            x = data.ShakeSpeed < 0 ? -data.ShakeMaxDistance : data.ShakeMaxDistance;
            data.ShakeSpeed = -data.ShakeSpeed;
        }
        // A stopped shake still swings outwards until it turns, and ends as soon as it is heading
        // for the middle.
        bool ends = data.StoppingShake && ((x >= 0 && data.ShakeSpeed < 0) || (x <= 0 && data.ShakeSpeed > 0));
        if (!data.ShakingContinuously && data.ShakeTimeRemaining > 0)
        {
            data.ShakeTimeRemaining -= GameTime.DeltaTime;
            ends |= data.ShakeTimeRemaining <= 0;
        }
        data.ShakeOffset = new Vector2(x, 0);
        if (!ends)
            return;
        // Puts the offset set above back to zero, wherever the swing was. Clear leaves speed,
        // distance and flags alone, so they are reset after it.
        Clear();
        data.ShakeSpeed = data.ShakeMaxDistance = 0;
        data.StoppingShake = data.WaitForShakeToComplete = false;
    }
}
