/*
 * Keeps a small list of drifting Panorama objects that is filled by a random timer.
 * PanoramaChanged decides from the name of the background whether clouds are active, and Update
 * does nothing until they are. While active, Update moves the clouds, counts the timer down and
 * calls SpawnCloud, which first clears out those that have finished their way.
 */
namespace Quillmere;

/// <summary>Lets clouds drift by while the map lies under an open sky.</summary>
public sealed class CloudManager
{
    private const float SPAWN_MIN_INTERVAL = 1, SPAWN_MAX_INTERVAL = 8;
    private const int MAX_CLOUDS = 5;
    private const int SLOWEST = 4, FASTEST = 12;
    private const float NEVER = 9999;

    private static readonly string[] SKIES = ["Galdren", "Islands01", "island6"];
    private static readonly string[] TEXTURES =
    [
        "Cloud1", "Cloud2", "Cloud3", "Cloud5", "Cloud6", "Cloud7", "Cloud8",
        "Cloud9", "Cloud11", "Cloud14", "Cloud15", "Cloud16", "Cloud17", "Cloud18",
    ];

    private readonly List<Panorama> _clouds = [];
    private string _background = "";
    private bool _cloudsAreActive;
    private float _timeUntilNextCloudSpawn;

    public void Update(GameScreen screen)
    {
        if (!_cloudsAreActive)
            return;
        foreach (var cloud in _clouds)
            cloud.Update(screen);
        _timeUntilNextCloudSpawn -= GameTime.DeltaTime;
        if (_timeUntilNextCloudSpawn > 0)
            return;
        // Drawn anew even if SpawnCloud then finds the sky full, so the next try comes after
        // another interval.
        _timeUntilNextCloudSpawn = Dice.Range(SPAWN_MIN_INTERVAL, SPAWN_MAX_INTERVAL);
        SpawnCloud(screen);
    }

    /// <summary>Another picture lies behind the map. Empty: none.</summary>
    public void PanoramaChanged(string newPanoramaName)
    {
        if (_background == newPanoramaName)
            return;
        _background = newPanoramaName;
        _cloudsAreActive = SKIES.Contains(newPanoramaName);
        // The first cloud comes with the next update. Changing from one open sky to another keeps
        // the clouds that are already there.
        _timeUntilNextCloudSpawn = 0;
        if (!_cloudsAreActive)
            Dispose();
    }

    /// <summary>
    /// Leaves the manager usable: PanoramaChanged also calls this when the sky closes, and later
    /// clouds go into the same list.
    /// </summary>
    public void Dispose()
    {
        foreach (var cloud in _clouds)
            cloud.Dispose();
        _clouds.Clear();
    }

    private void SpawnCloud(GameScreen screen)
    {
        // Clouds that have passed are dropped only here, before the count is checked, so they take
        // no place from a new one. Going backwards keeps the remaining indices right after a
        // removal.
        for (int i = _clouds.Count - 1; i >= 0; i--)
            if (_clouds[i].WaitingToRepeat)
            {
                _clouds[i].Dispose();
                _clouds.RemoveAt(i);
            }
        if (_clouds.Count >= MAX_CLOUDS)
            return;
        var texture = ResourceUtility.LoadTexture("Clouds", TEXTURES[Dice.Range(0, TEXTURES.Length)]);
        // Lets a cloud stick out by about half its height above or below: one 100 high gets a y
        // from -50 up to the screen's height less 50.
        int half = (texture?.Height ?? 0) / 2;
        _clouds.Add(new Panorama(screen, texture, Dice.Range(SLOWEST, FASTEST + 1), 0, NEVER, startOffScreen: true, FreeOrder(),
            y: Dice.Range(-half, GameScreen.Height - half), scrollWithMap: true));
    }

    // No two clouds share one, or they would change places.
    private int FreeOrder()
    {
        // Takes the lowest free order: if the first and third are in use, the new cloud gets the
        // second.
        int order = (int)ZLayer.CloudsBelowTiles;
        while (_clouds.Exists(cloud => cloud.Z == order))
            order++;
        return order;
    }
}
