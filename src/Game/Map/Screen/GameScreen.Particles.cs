/*
 * Puts the effects of map events in their places and carries them along as the view scrolls. Two
 * tables keyed by event number own the nodes; what leaves a table is destroyed.
 * UpdateParticleEffects compares the scroll with that of its previous call and hands the same
 * difference to weather, sparkles and dust. After Add an effect is only ever shifted, so both
 * methods must reckon in tiles and with the same signs.
 */
namespace Quillmere;

/// <summary>Sparkles over what can be harvested, and dust that trickles from cave roofs. They belong to events and go along with the map.</summary>
public sealed partial class GameScreen
{
    private const string SPARKLES = "Animations/GatheringNodeParticleEffect";
    private const int UPDATES_BEFORE_DUST = 2;

    private readonly Dictionary<int, GameParticleSystem> _activeGatheringNodeParticleSystems = [];
    private readonly Dictionary<int, GameParticleSystem> _activeCaveDustParticleSystems = [];
    /// <summary>
    /// In tiles, as of the last UpdateParticleEffects.
    /// </summary>
    private Vector2 _scrollOfParticles;
    /// <summary>
    /// Lets Hide and Show act only on a change; pausing and resuming directly doesn't touch it.
    /// </summary>
    private bool _nonWeatherParticleEffectsHidden;

    public void AddGatheringNodeParticleSystem(int eventId, int tileX, int tileY) =>
        Add(_activeGatheringNodeParticleSystems, eventId, SPARKLES, tileX, tileY, delay: 0);

    public void RemoveGatheringNodeParticleSystem(int eventId) => Remove(_activeGatheringNodeParticleSystems, eventId);

    /// <param name="templateName">One of those in "Weather/".</param>
    public void AddCaveDustParticleSystem(int eventId, int tileX, int tileY, string templateName) =>
        Add(_activeCaveDustParticleSystems, eventId, "Weather/" + templateName, tileX, tileY, UPDATES_BEFORE_DUST);

    public void RemoveCaveDustParticleSystem(int eventId) => Remove(_activeCaveDustParticleSystems, eventId);

    public void PauseGatheringNodeParticleEffectsAtPosition(int tileX, int tileY) => ShowSparklesAt(tileX, tileY, false);

    public void ResumeGatheringNodeParticleEffectsAtPosition(int tileX, int tileY) => ShowSparklesAt(tileX, tileY, true);

    /// <summary>Another scene covers the map.</summary>
    public void HideNonWeatherParticleEffects()
    {
        if (_nonWeatherParticleEffectsHidden)
            return;
        _nonWeatherParticleEffectsHidden = true;
        PauseNonWeatherParticleEffects();
    }

    public void ShowNonWeatherParticleEffects()
    {
        if (!_nonWeatherParticleEffectsHidden)
            return;
        _nonWeatherParticleEffectsHidden = false;
        ResumeNonWeatherParticleEffects();
    }

    public void PauseNonWeatherParticleEffects()
    {
        // Sparkles disappear with their node, while dust only has its emitter paused and its node
        // stays active.
        foreach (var sparkles in _activeGatheringNodeParticleSystems.Values)
            sparkles.Show(false);
        foreach (var dust in _activeCaveDustParticleSystems.Values)
            dust.Pause();
    }

    public void ResumeNonWeatherParticleEffects()
    {
        foreach (var sparkles in _activeGatheringNodeParticleSystems.Values)
            sparkles.Show(true);
        foreach (var dust in _activeCaveDustParticleSystems.Values)
            dust.Resume();
    }

    public void ClearNonWeatherParticleSystems()
    {
        RemoveAll(_activeGatheringNodeParticleSystems);
        RemoveAll(_activeCaveDustParticleSystems);
    }

    private static void Remove(Dictionary<int, GameParticleSystem> systems, int eventId)
    {
        // An event without an effect is passed over, so callers needn't check first.
        if (systems.Remove(eventId, out var system))
            system.Destroy();
    }

    private static void RemoveAll(Dictionary<int, GameParticleSystem> systems)
    {
        foreach (var system in systems.Values)
            system.Destroy();
        // Emptied as well, or later updates would go on moving destroyed nodes.
        systems.Clear();
    }

    private void Add(Dictionary<int, GameParticleSystem> systems, int eventId, string template, int tileX, int tileY, int delay)
    {
        // Replaces what the event had, even when the new template can't be loaded.
        Remove(systems, eventId);
        if (ResourceUtility.Load<Node>(template) is not { } effect)
        {
            Logging.LogWarning("There is no effect " + template);
            return;
        }
        // The cast keeps the fraction: with a view 2.5 tiles along, tile 6 belongs at 6 - 2.5 +
        // 0.5 = 4, but whole numbers would make it 4.5.
        effect.Position = new Vector3(tileX - ScreenX / (float)TILE + 0.5f, ScreenY / (float)TILE - tileY + SpriteUtility.SCREEN_HEIGHT - 0.5f, 0);
        systems[eventId] = new GameParticleSystem(effect, delay);
    }

    private void ShowSparklesAt(int tileX, int tileY, bool visible)
    {
        if (GameMap.Instance is not { } map)
            return;
        // Matched by where events are now, not by where their sparkles were added.
        foreach (var ev in map.Events)
            if (ev.X == tileX && ev.Y == tileY && _activeGatheringNodeParticleSystems.TryGetValue(ev.Id, out var sparkles))
                sparkles.Show(visible);
    }

    /// <summary>What floats over the map moves against the view.</summary>
    private void UpdateParticleEffects()
    {
        var scroll = new Vector2(ScreenX, ScreenY) / TILE;
        // x and y have opposite signs because the map counts rows downwards and the effects' y
        // goes up. A view that moves 0.25 right and 0.25 down gives (-0.25, 0.25).
        var change = new Vector3(_scrollOfParticles.X - scroll.X, scroll.Y - _scrollOfParticles.Y, 0);
        _scrollOfParticles = scroll;
        UpdateWeather(change);
        foreach (var sparkles in _activeGatheringNodeParticleSystems.Values)
            sparkles.Update(change);
        foreach (var dust in _activeCaveDustParticleSystems.Values)
            dust.Update(change);
    }

    private sealed class GameParticleSystem
    {
        private readonly Node _effectNode;
        /// <summary>
        /// None when the loaded node is no emitter; it is then still moved and shown or hidden, but
        /// playing and pausing do nothing.
        /// </summary>
        private readonly ParticleEmitter? _particles;
        private int _framesToDelayBeforePlaying;

        internal GameParticleSystem(Node effect, int framesToDelayBeforePlaying)
        {
            _effectNode = effect;
            _particles = effect as ParticleEmitter;
            _framesToDelayBeforePlaying = framesToDelayBeforePlaying;
            // Held back until Update has counted the delay down. Without a delay the emitter is
            // left as it was loaded.
            if (framesToDelayBeforePlaying > 0)
                _particles?.Stop();
        }

        internal void Update(Vector3 change)
        {
            // The test for > 0 makes the count stop at 0, so that Play is called here once and not
            // on later updates.
            if (_framesToDelayBeforePlaying > 0 && --_framesToDelayBeforePlaying == 0)
                _particles?.Play();
            if (change == Vector3.Zero)
                return;
            // The emitter is told of the same change as its node, so both must stay together.
            _effectNode.Position += change;
            _particles?.Shift(change);
        }

        internal void Show(bool visible) => _effectNode.Active = visible;

        internal void Pause() => _particles?.Pause();

        internal void Resume() => _particles?.Play();

        internal void Destroy() => _effectNode.Destroy();
    }
}
