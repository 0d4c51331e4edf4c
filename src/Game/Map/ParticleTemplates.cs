namespace Quillmere;

/// <summary>
/// Everything that flies over a map, by the names under which scripts and scenes ask for it. The air is a bit larger than
/// the widest screen, so that nobody sees where it begins.
/// </summary>
internal static class ParticleTemplates
{
    internal const string SPLASH = "SE_RainSplash";

    // Drops fall four pixels down for each one to the left, as they are drawn.
    private const float STEEPNESS = 4;

    private static readonly Vector3 MIDDLE = new(10, 7.5f, 0);
    private static readonly Vector2 AIR = new(32, 20);

    private static readonly Dictionary<string, Func<Node>> TEMPLATES = new()
    {
        ["Weather/LightRain"] = static () => Rain(drops: 260, speed: 22, longest: 1, strength: 0.7f),
        ["Weather/MediumRain"] = static () => Rain(drops: 800, speed: 27, longest: 2, strength: 0.75f),
        ["Weather/HeavyRain"] = static () => Rain(drops: 1400, speed: 33, longest: 3, strength: 0.8f),
    };

    internal static void Register()
    {
        foreach (var (name, build) in TEMPLATES)
            Resources.AddTemplate(name, build);
    }

    private static Node Rain(int drops, float speed, int longest, float strength)
    {
        const float SHORTEST_FALL = 0.22f, LONGEST_FALL = 0.38f;
        var root = new Node("Rain") { Position = MIDDLE };
        var cells = Cells("Drops", 3);
        // They come down as far to the lower left as they are born to the upper right.
        var way = new Vector3(speed / STEEPNESS, speed, 0) * (SHORTEST_FALL + LONGEST_FALL) / 2;
        var streaks = Emitter("PS_RainStreak", root, new ParticleRecipe
        {
            Cells = cells[Math.Max(0, longest - 2)..longest],
            Rate = drops,
            Area = AIR,
            Life = (SHORTEST_FALL, LONGEST_FALL),
            SpeedX = -speed / STEEPNESS,
            SpeedY = -speed,
            Colors = [Color.White.WithAlpha(0), Color.White.WithAlpha(strength), Color.White.WithAlpha(strength), Color.White.WithAlpha(strength)],
            Most = drops / 2,
        });
        streaks.LocalPosition = way;
        streaks.Aftermath = Emitter(SPLASH, streaks, new ParticleRecipe
        {
            Cells = Cells("Splash", 5),
            PlaysCells = true,
            Rate = 0,
            Life = (0.18f, 0.28f),
            Colors = [Color.White.WithAlpha(strength), Color.White.WithAlpha(strength / 2)],
            Most = drops / 2,
        });
        return root;
    }

    private static ParticleEmitter Emitter(string name, Node parent, ParticleRecipe recipe, ZLayer layer = ZLayer.Weather) =>
        new(name, parent, recipe) { Order = (int)layer };

    /// <summary>The equal pieces of a picture, side by side.</summary>
    private static Cell[] Cells(string picture, int count)
    {
        if (ResourceUtility.LoadTexture("Weather", picture) is not { } texture)
            return [];
        int width = texture.Width / count;
        return [.. Enumerable.Range(0, count).Select(i => new Cell(texture, new Rect(i * width, 0, width, texture.Height), Cell.Centre))];
    }
}
