namespace Quillmere;

/// <summary>One weather while it lasts: emitters that fill the screen. The ground moves on under it, and takes most of it along.</summary>
public sealed class WeatherSystem
{
    private const string FOLDER = "Weather/";

    private static readonly string[] RAIN = ["LightRain", "MediumRain", "HeavyRain"];

    private readonly Node? _effect;
    private readonly List<ParticleEmitter> _emitters = [];
    private readonly bool _fallsWithTheView;

    /// <param name="weatherStrength">Of rain: 0 light, 1 medium, 2 heavy.</param>
    /// <param name="templateName">For custom weather only.</param>
    public WeatherSystem(WeatherType weatherType, int weatherStrength, string templateName)
    {
        string? name = weatherType switch
        {
            WeatherType.Rain => RAIN[Math.Clamp(weatherStrength, 0, RAIN.Length - 1)],
            WeatherType.Snow => "Snow",
            WeatherType.Custom => templateName,
            _ => null,
        };
        _fallsWithTheView = name == RAIN[^1];
        if (name == null)
            Logging.LogWarning("Weather effect not implemented: " + weatherType);
        else if ((_effect = ResourceUtility.Load<Node>(FOLDER + name)) == null)
            Logging.LogError($"There is no weather \"{name}\".");
        else
            Collect(_effect);
    }

    /// <summary>Something is in the air, or will be.</summary>
    public bool Active => _emitters.Exists(static emitter => emitter.IsPlaying || emitter.Count > 0);

    /// <param name="change">How far the ground has moved on the screen, in world units.</param>
    public void Update(Vector3 change)
    {
        if (change == Vector3.Zero)
            return;
        foreach (var emitter in _emitters)
            if (!_fallsWithTheView || emitter.Name == ParticleTemplates.SPLASH)
                emitter.Shift(change);
    }

    public void Pause() => _emitters.ForEach(static emitter => emitter.Pause());

    public void Resume() => _emitters.ForEach(static emitter => emitter.Play());

    /// <summary>No new drops and flakes; those in the air come down.</summary>
    public void Stop() => _emitters.ForEach(static emitter => emitter.Stop());

    public void Dispose()
    {
        _emitters.Clear();
        _effect?.Destroy();
    }

    private void Collect(Node node)
    {
        if (node is ParticleEmitter emitter)
            _emitters.Add(emitter);
        foreach (var child in node.Children)
            Collect(child);
    }
}
