namespace Quillmere;

/// <summary>What scripts hang behind and before the map, and the clouds that drift by.</summary>
public sealed partial class GameMap
{
    private const int PANORAMAS_BELOW_TILES = 4, PANORAMAS_ABOVE_TILES = 28849;

    private readonly CloudManager _clouds = new();

    /// <summary>Those that scripts have added.</summary>
    public List<Panorama> Panoramas { get; } = [];

    /// <param name="scrollSpeed">In pixels a second.</param>
    /// <param name="zOffset">Of several, the higher lie on top.</param>
    public void AddPanorama(string pictureName, float scrollSpeed, bool aboveTiles, Color color, bool affectedByTint, int zOffset) =>
        Panoramas.Add(new Panorama(_screen, ResourceUtility.LoadTexture("Panorama", pictureName), scrollSpeed,
            (aboveTiles ? PANORAMAS_ABOVE_TILES : PANORAMAS_BELOW_TILES) + zOffset, color, affectedByTint));

    /// <summary>The clouds go by what lies behind the map.</summary>
    public void PanoramaChanged(string newPanoramaName) => _clouds.PanoramaChanged(newPanoramaName);

    public void ClearPanoramas()
    {
        foreach (var panorama in Panoramas)
            panorama.Dispose();
        Panoramas.Clear();
    }

    public void UpdatePanoramas()
    {
        foreach (var panorama in Panoramas)
            panorama.Update(_screen);
    }

    /// <param name="screen">A battle has its own.</param>
    public void UpdateClouds(GameScreen screen) => _clouds.Update(screen);

    private void DisposeScenery()
    {
        ClearPanoramas();
        _clouds.Dispose();
    }
}
