/*
 * Keeps two tables of running effects, sparkles and dust, keyed by event number, so that an event
 * has at most one of either kind. Add loads a node, places it once from the tile and the current
 * scroll, and wraps it in a GameParticleSystem. The tile itself isn't kept: Update must be told of
 * the view's movements, or the effects drift off their tiles. Sparkles are halted by switching
 * their node off, dust by pausing its emitter.
 */
namespace Quillmere;

/// <summary>Sparkles over what can be harvested, and dust that trickles from cave roofs. They belong to events and go along with the map.</summary>
internal sealed class EventParticles(GameScreen screen)
{
    private const string SPARKLES = "Animations/GatheringNodeParticleEffect";
    private const int UPDATES_BEFORE_DUST = 2;

    private readonly Dictionary<int, GameParticleSystem> _sparkles = [];
    private readonly Dictionary<int, GameParticleSystem> _dust = [];
    /// <summary>
    /// Set by Hide and cleared by Show, so that a repeated call does nothing; Pause and Resume
    /// leave it alone.
    /// </summary>
    private bool _hidden;

    internal void AddSparkles(int eventId, int tileX, int tileY) =>
        Add(_sparkles, eventId, SPARKLES, tileX, tileY, delay: 0);

    internal void RemoveSparkles(int eventId) => Remove(_sparkles, eventId);

    internal void AddDust(int eventId, int tileX, int tileY, string templateName) =>
        Add(_dust, eventId, "Weather/" + templateName, tileX, tileY, UPDATES_BEFORE_DUST);

    internal void RemoveDust(int eventId) => Remove(_dust, eventId);

    internal void PauseSparklesAt(int tileX, int tileY) => ShowSparklesAt(tileX, tileY, false);

    internal void ResumeSparklesAt(int tileX, int tileY) => ShowSparklesAt(tileX, tileY, true);

    internal void Hide()
    {
        if (_hidden)
            return;
        _hidden = true;
        Pause();
    }

    internal void Show()
    {
        if (!_hidden)
            return;
        _hidden = false;
        Resume();
    }

    internal void Pause()
    {
        foreach (var sparkles in _sparkles.Values)
            sparkles.Show(false);
        foreach (var dust in _dust.Values)
            dust.Pause();
    }

    internal void Resume()
    {
        foreach (var sparkles in _sparkles.Values)
            sparkles.Show(true);
        foreach (var dust in _dust.Values)
            dust.Resume();
    }

    internal void Clear()
    {
        RemoveAll(_sparkles);
        RemoveAll(_dust);
    }

    private static void Remove(Dictionary<int, GameParticleSystem> systems, int eventId)
    {
        if (systems.Remove(eventId, out var system))
            system.Destroy();
    }

    private static void RemoveAll(Dictionary<int, GameParticleSystem> systems)
    {
        foreach (var system in systems.Values)
            system.Destroy();
        systems.Clear();
    }

    private void Add(Dictionary<int, GameParticleSystem> systems, int eventId, string template, int tileX, int tileY, int delay)
    {
        // The old effect goes first, so that a second call for an event leaves no node without an
        // owner. If the load then fails, the event has no effect of this kind.
        Remove(systems, eventId);
        if (ResourceUtility.Load<Node>(template) is not { } effect)
        {
            Logging.LogWarning("There is no effect " + template);
            return;
        }
        // The middle of the tile as seen from the view; y grows upwards here and downwards on the
        // map. Tile 10 with a scroll of 4 gives x = 10 - 4 + 0.5 = 6.5.
        effect.Position = new Vector3(tileX - screen.Scroll.X + 0.5f, screen.Scroll.Y - tileY + SpriteUtility.SCREEN_HEIGHT - 0.5f, 0);
        systems[eventId] = new GameParticleSystem(effect, delay);
    }

    private void ShowSparklesAt(int tileX, int tileY, bool visible)
    {
        if (GameMap.Instance is not { } map)
            return;
        // The effects don't know their tile, so the events that stand there now are looked up;
        // several on one tile are all switched.
        foreach (var ev in map.Events)
            if (ev.X == tileX && ev.Y == tileY && _sparkles.TryGetValue(ev.Id, out var sparkles))
                sparkles.Show(visible);
    }

    internal void Update(Vector3 change)
    {
        foreach (var sparkles in _sparkles.Values)
            sparkles.Update(change);
        foreach (var dust in _dust.Values)
            dust.Update(change);
    }

    private sealed class GameParticleSystem
    {
        private readonly Node _effectNode;
        private readonly ParticleEmitter? _particles;
        private int _framesToDelayBeforePlaying;

        internal GameParticleSystem(Node effect, int framesToDelayBeforePlaying)
        {
            _effectNode = effect;
            _particles = effect as ParticleEmitter;
            _framesToDelayBeforePlaying = framesToDelayBeforePlaying;
            if (framesToDelayBeforePlaying > 0)
                _particles?.Stop();
        }

        internal void Update(Vector3 change)
        {
            // With a delay of 2 the first update counts down to 1 and the second to 0, which plays
            // it. This comes before the test for a still view, so that the delay runs out without
            // scrolling too.
            if (_framesToDelayBeforePlaying > 0 && --_framesToDelayBeforePlaying == 0)
                _particles?.Play();
            if (change == Vector3.Zero)
                return;
            _effectNode.Position += change;
            _particles?.Shift(change);
        }

        internal void Show(bool visible) => _effectNode.Active = visible;

        internal void Pause() => _particles?.Pause();

        internal void Resume() => _particles?.Play();

        internal void Destroy() => _effectNode.Destroy();
    }
}
