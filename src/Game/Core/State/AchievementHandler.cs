/*
 * Stands between the game's rules and the service that records achievements. Initialize has to
 * come first, since unlock requests made before it are dropped; Update and Shutdown are passed
 * straight on to the service. Without a service, requests end here silently.
 */
namespace Quillmere;

/// <summary>A platform's own achievement service.</summary>
public interface IAchievementHandler
{
    /// <returns>True when the service is ready.</returns>
    bool Initialize();

    bool HasAchievement(Achievements achievement);

    void UnlockAchievement(Achievements achievement);

    void Update();

    void Shutdown();
}

/// <summary>Passes achievements on to the platform's service, if the build has one.</summary>
public static class AchievementHandler
{
    private static bool _initialized;
    private static IAchievementHandler? _platformSpecificAchievementHandler;
    private static bool _achievementsDisabled;
    private static bool _disposed;

    public static void Initialize(IAchievementHandler? achievementHandler)
    {
        if (achievementHandler == null)
            return;
        _platformSpecificAchievementHandler = achievementHandler;
        // The handler is kept even when this gives false: unlocks are then dropped, yet Update and
        // Shutdown still reach it.
        _initialized = achievementHandler.Initialize();
    }

    /// <summary>Loading a save writes old values anew; that earns nothing.</summary>
    public static void DisableAchievements() => _achievementsDisabled = true;

    public static void EnableAchievements() => _achievementsDisabled = false;

    public static void UnlockAchievement(Achievements achievement)
    {
        // Dropped, not queued: EnableAchievements doesn't bring back what was asked for meanwhile.
        if (!_initialized || _achievementsDisabled)
            return;
        if (_platformSpecificAchievementHandler is { } handler && !handler.HasAchievement(achievement))
            handler.UnlockAchievement(achievement);
    }

    public static void Update() => _platformSpecificAchievementHandler?.Update();

    public static void Shutdown()
    {
        if (_disposed)
            return;
        // Set before the call, so a shutdown that throws isn't tried again.
        _disposed = true;
        _platformSpecificAchievementHandler?.Shutdown();
    }

    /// <summary>
    /// Only forgets the service; Shutdown must be called before this if it is to be closed.
    /// </summary>
    internal static void StartOver()
    {
        _initialized = false;
        _platformSpecificAchievementHandler = null;
        _achievementsDisabled = false;
        _disposed = false;
    }
}
