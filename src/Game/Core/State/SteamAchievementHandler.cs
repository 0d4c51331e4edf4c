namespace Quillmere;

/// <summary>The storefront's own interface. Achievements have names there.</summary>
public interface ISteamApiWrapper
{
    /// <returns>True when the storefront answers.</returns>
    bool Init();

    void Shutdown();

    bool ClearAchievement(string name);

    /// <summary>Only then does the player hear of what was unlocked.</summary>
    bool StoreStats();

    bool RequestCurrentStats();

    string GetUsername();

    /// <returns>False when the storefront doesn't know it.</returns>
    bool GetAchievement(string name, out bool unlocked);

    bool SetAchievement(string name);
}

/// <summary>Keeps achievements at the storefront. A build that is sold there passes it to <see cref="AchievementHandler.Initialize"/>.</summary>
/// <param name="steamApi">Without one nothing is ever unlocked.</param>
public sealed class SteamAchievementHandler(ISteamApiWrapper? steamApi) : IAchievementHandler
{
    private readonly ISteamApiWrapper? _steamApi = steamApi;

    public bool Initialize() => _steamApi?.Init() == true;

    public bool HasAchievement(Achievements achievement) =>
        _steamApi != null && _steamApi.GetAchievement(achievement.GetDescription(), out bool unlocked) && unlocked;

    public void UnlockAchievement(Achievements achievement)
    {
        _steamApi?.SetAchievement(achievement.GetDescription());
        _steamApi?.StoreStats();
    }

    public void Update() { }

    public void Shutdown() => _steamApi?.Shutdown();
}
