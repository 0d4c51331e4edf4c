namespace Quillmere;

/// <summary>What scripts hang behind and before the map and what they let play over it, and the clouds that drift by.</summary>
public sealed partial class GameMap
{
    private const int PANORAMAS_BELOW_TILES = (int)ZLayer.Panorama + 4, PANORAMAS_ABOVE_TILES = (int)ZLayer.Weather - 1;


    private readonly CloudManager _clouds = new();
    private readonly List<BattleAnimation> _activeAnimations = [];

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

    /// <param name="screenScope">Over the whole screen instead of that character.</param>
    public void ShowAnimation(int animationId, int characterId, bool screenScope = false)
    {
        var save = MainData.SaveData.Screen;
        (save.ActiveAnimationId, save.ActiveAnimationCharacterId, save.ActiveAnimationIsScreenScope) = (animationId, characterId, screenScope);
        if (Database.Animations.Find(animationId) is not { } animation)
            Logging.LogWarning($"There is no animation {animationId}.");
        else if (GetCharacter(characterId) is { } character)
            _activeAnimations.Add(screenScope
                ? new BattleAnimation(_screen, animation, GameScreen.MiddleX, GameScreen.MiddleY, (int)ZLayer.BattleAnimations)
                : new MapBattleAnimation(_screen, animation, character));
    }

    /// <summary>One is still playing.</summary>
    public bool IsBattleAnimationWaiting() => _activeAnimations.Count > 0;

    private void UpdateAnimations()
    {
        for (int i = 0; i < _activeAnimations.Count; i++)
        {
            _activeAnimations[i].Update();
            if (!_activeAnimations[i].IsDone)
                continue;
            _activeAnimations[i].Dispose();
            _activeAnimations.RemoveAt(i--);
        }
    }

    private void DisposeScenery()
    {
        foreach (var animation in _activeAnimations)
            animation.Dispose();
        _activeAnimations.Clear();
        ClearPanoramas();
        _clouds.Dispose();
    }
}
