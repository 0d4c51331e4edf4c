/*
 * Owns the panoramas, the running animations and the cloud manager of one map, and disposes of
 * them together. Panoramas and clouds are separate: adding or clearing panoramas leaves the clouds
 * alone, and only PanoramaChanged tells the clouds which background there is. Animations are
 * started by ShowAnimation, then advanced and removed by UpdateAnimations, which has to be called
 * regularly for IsBattleAnimationWaiting to become false again.
 */
namespace Quillmere;

/// <summary>What scripts hang behind and before the map and what they let play over it, and the clouds that drift by.</summary>
internal sealed class MapScenery(GameMap map, GameScreen mapScreen)
{
    /// <summary>
    /// Starting points to which AddPanorama adds its zOffset: with 0, a picture above the tiles
    /// lies one step under the weather, and with 1 it shares the weather's order.
    /// </summary>
    private const int PANORAMAS_BELOW_TILES = (int)ZLayer.Panorama + 4, PANORAMAS_ABOVE_TILES = (int)ZLayer.Weather - 1;

    private readonly CloudManager _clouds = new();
    private readonly List<BattleAnimation> _activeAnimations = [];

    internal List<Panorama> Panoramas { get; } = [];

    internal void AddPanorama(string pictureName, float scrollSpeed, bool aboveTiles, Color color, bool affectedByTint, int zOffset) =>
        Panoramas.Add(new Panorama(mapScreen, ResourceUtility.LoadTexture("Panorama", pictureName), scrollSpeed,
            (aboveTiles ? PANORAMAS_ABOVE_TILES : PANORAMAS_BELOW_TILES) + zOffset, color, affectedByTint));

    internal void PanoramaChanged(string newPanoramaName) => _clouds.PanoramaChanged(newPanoramaName);

    internal void ClearPanoramas()
    {
        foreach (var panorama in Panoramas)
            panorama.Dispose();
        Panoramas.Clear();
    }

    internal void UpdatePanoramas()
    {
        foreach (var panorama in Panoramas)
            panorama.Update(mapScreen);
    }

    internal void UpdateClouds(GameScreen screen) => _clouds.Update(screen);

    /// <summary>
    /// The save data holds only the latest call, while several animations may run at once. The
    /// character has to exist even for an animation in the middle of the screen; without one,
    /// nothing plays.
    /// </summary>
    internal void ShowAnimation(int animationId, int characterId, bool screenScope)
    {
        var save = MainData.SaveData.Screen;
        (save.ActiveAnimationId, save.ActiveAnimationCharacterId, save.ActiveAnimationIsScreenScope) = (animationId, characterId, screenScope);
        if (Database.Animations.Find(animationId) is not { } animation)
            Logging.LogWarning($"There is no animation {animationId}.");
        else if (map.GetCharacter(characterId) is { } character)
            _activeAnimations.Add(screenScope
                ? new BattleAnimation(mapScreen, animation, GameScreen.MiddleX, GameScreen.MiddleY, (int)ZLayer.BattleAnimations)
                : new MapBattleAnimation(mapScreen, animation, character));
    }

    internal bool IsBattleAnimationWaiting() => _activeAnimations.Count > 0;

    internal void UpdateAnimations()
    {
        for (int i = 0; i < _activeAnimations.Count; i++)
        {
            _activeAnimations[i].Update();
            if (!_activeAnimations[i].IsDone)
                continue;
            _activeAnimations[i].Dispose();
            // Stepping back keeps the next animation from being skipped: when index 1 of three is
            // removed, the third moves to 1 and is updated in the same pass.
            _activeAnimations.RemoveAt(i--);
        }
    }

    internal void Dispose()
    {
        foreach (var animation in _activeAnimations)
            animation.Dispose();
        _activeAnimations.Clear();
        ClearPanoramas();
        _clouds.Dispose();
    }
}
