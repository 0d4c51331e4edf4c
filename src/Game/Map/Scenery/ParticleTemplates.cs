/*
 * Keeps a table of builders for weathers and small effects and hands each to Resources under its
 * name. A builder makes a new tree of nodes at every call: most start with Air, hang emitters on
 * it through With or Emitter, and return the root. The recipes come from helpers such as Drifting,
 * Puffs and Twinkles, and a builder changes single values of them by "with". WeatherSystem loads
 * the trees whose names begin with "Weather/", gathers every emitter in them, and shifts, pauses
 * and stops these.
 */
namespace Quillmere;

/// <summary>
/// Everything that flies over a map, by the names under which scripts and scenes ask for it. The air is a bit larger than
/// the widest screen, so that nobody sees where it begins.
/// </summary>
internal static class ParticleTemplates
{
    /// <summary>
    /// WeatherSystem.Update knows the splashes by this name: in heavy rain they alone are shifted
    /// with the ground, while streaks and fog stay with the view. An emitter named otherwise would
    /// lose that.
    /// </summary>
    internal const string SPLASH = "SE_RainSplash";

    // Drops fall four pixels down for each one to the left, as they are drawn.
    private const float STEEPNESS = 4;

    /// <summary>
    /// Width and height. The builders read it only when they run.
    /// </summary>
    private static readonly Vector2 AIR = new(38, 20);

    /// <summary>
    /// The keys are whole paths, since WeatherSystem puts "Weather/" before "LightRain" or the name
    /// of a custom weather. What "with" sets replaces what the helper chose: the fireflies bring
    /// their own Colors, so the strength given to Drifting does not count there. The two snow
    /// layers behind the tiles are sorted at PicturesAbovePanorama, the other six at the usual
    /// Weather.
    /// </summary>
    private static readonly Dictionary<string, Func<string, Node>> TEMPLATES = new()
    {
        ["Weather/LightRain"] = static name => Rain(name, drops: 260, speed: 22, longest: 1, strength: 0.7f),
        ["Weather/MediumRain"] = static name => Rain(name, drops: 800, speed: 27, longest: 2, strength: 0.75f),
        ["Weather/HeavyRain"] = static name => Rain(name, drops: 1400, speed: 33, longest: 3, strength: 0.8f)
            .With("PS_Fog", Drifting(Cells("Wisps", 1, 3), count: 18, strength: 0.4f) with { SpeedX = (-9, -6), SpeedY = (-3, -1) }),
        ["Weather/Rain In Profile"] = static name => RainInProfile(name),

        ["Weather/Snow"] = static name => Air(name)
            .With("LayerA - BehindTiles", Flakes(0, count: 90, speed: 1, strength: 0.5f), ZLayer.PicturesAbovePanorama)
            .With("LayerB - BehindTiles", Flakes(1, count: 70, speed: 1.5f, strength: 0.6f), ZLayer.PicturesAbovePanorama)
            .With("Layer1 - Furthest", Flakes(1, count: 190, speed: 1.6f, strength: 0.7f))
            .With("Layer2", Flakes(1, count: 150, speed: 2.1f, strength: 0.8f))
            .With("Layer3", Flakes(2, count: 120, speed: 2.6f, strength: 0.85f))
            .With("Layer4", Flakes(2, count: 80, speed: 3.2f, strength: 0.9f))
            .With("Layer5 - Closest", Flakes(3, count: 44, speed: 4, strength: 0.9f))
            .With("Layer6 - Large", Flakes(4, count: 16, speed: 4.6f, strength: 0.9f)),

        ["Weather/Mist"] = static name => Air(name).With("Banks", Drifting(Cells("Wisps", 1, 3), count: 30, strength: 0.8f)),
        ["Weather/Warm Mist"] = static name => Air(name)
            .With("Banks", Drifting(Cells("Wisps", 1, 3), count: 20, strength: 0.6f, new Color(1, 0.9f, 0.84f)))
            .With("Steam", Puffs(perSecond: 6)),
        ["Weather/Steam"] = static name => Air(name)
            .With("Banks", Drifting(Cells("Wisps", 1, 3), count: 12, strength: 0.5f))
            .With("Steam", Puffs(perSecond: 20)),
        ["Weather/Haze"] = static name => Air(name)
            .With("Shimmer", Drifting(Cells("Shimmer", 1, 6), count: 110, strength: 0.7f, life: 3) with
            {
                Rounds = 5,
                SpeedX = 0,
                SpeedY = (0.3f, 0.9f),
            })
            .With("Dust", Drifting(Cells("Grains", 2), count: 26, strength: 0.7f)),
        ["Weather/Gusts"] = static name => Air(name)
            .With("Wind", new ParticleRecipe
            {
                Cells = Cells("Gust", 1, 10),
                Rounds = 1,
                Rate = 26,
                Duration = 1.2f,
                Rest = (2, 5),
                Area = AIR,
                Life = (0.7f, 1.1f),
                SpeedX = (5, 8),
                Colors = Fading(0.8f),
            })
            .With("Leaves", new ParticleRecipe
            {
                Cells = Cells("Leaves", 4),
                Rounds = 6,
                Rate = 18,
                Duration = 3,
                Rest = (1, 3),
                Area = AIR,
                Life = (2, 3.5f),
                SpeedX = (6, 11),
                SpeedY = (-2, 1),
                Sway = 0.5f,
                Colors = Fading(1),
            }),
        ["Weather/Fireflies"] = static name => Air(name).With("Fireflies", Drifting(Cells("Firefly", 1), count: 30, strength: 1) with
        {
            SpeedX = (-0.5f, 0.5f),
            SpeedY = (-0.4f, 0.4f),
            Sway = 0.6f,
            SwayRate = 0.3f,
            Colors = [.. new[] { 0, 1, 0.1f, 0.9f, 0.2f, 1, 0 }.Select(static alpha => Color.White.WithAlpha(alpha))],
        }),
        ["Weather/Dew"] = static name => Air(name).With("Dew", Twinkles(AIR, perSecond: 14) with { Colors = [new Color(0.86f, 0.97f, 1)] }),

        ["Weather/Cave Dust"] = static name => Emitter(name, null, Trickle(strength: 1)),
        ["Weather/Cave Dust Trans"] = static name => Emitter(name, null, Trickle(strength: 0.45f)),
        ["Animations/GatheringNodeParticleEffect"] = static name => Emitter(name, null,
            Twinkles(new Vector2(0.8f, 0.7f), perSecond: 3), ZLayer.PicturesAbovePlayer),
    };

    /// <summary>
    /// Must run before the first weather is loaded by name. No picture is read here; that happens
    /// in Cells, when a template is built.
    /// </summary>
    internal static void Register()
    {
        // Name and builder are new variables in each round, so every closure keeps its own pair.
        // The root node is named by the whole path.
        foreach (var (name, build) in TEMPLATES)
            Resources.AddTemplate(name, () => build(name));
    }

    /// <summary>
    /// The root stands in the middle of the screen, and the emitters' local positions count from
    /// there.
    /// </summary>
    private static Node Air(string name) => new(name) { Position = SpriteUtility.WorldPosition(GameScreen.MiddleX, GameScreen.MiddleY) };

    /// <summary>
    /// Returns the root and not the new emitter, so that calls can be chained. Whoever needs the
    /// emitter itself, to move it or give it an aftermath, calls Emitter instead.
    /// </summary>
    private static Node With(this Node air, string name, ParticleRecipe recipe, ZLayer layer = ZLayer.Weather)
    {
        // The result may be dropped: being given its parent hangs the emitter in the tree.
        Emitter(name, air, recipe, layer);
        return air;
    }

    /// <summary>
    /// Without a parent the emitter is itself the root of its template, as with cave dust, and gets
    /// no place here.
    /// </summary>
    private static ParticleEmitter Emitter(string name, Node? parent, ParticleRecipe recipe, ZLayer layer = ZLayer.Weather) =>
        new(name, parent, recipe) { Order = (int)layer };

    /// <summary>
    /// Takes drops born per second, their speed downwards, the longest kind of streak (1 to 3) and
    /// their opacity.
    /// </summary>
    private static Node Rain(string name, int drops, float speed, int longest, float strength)
    {
        // In seconds, 0.3 on average. At speed 22 a drop falls 6.6 and goes 1.65 to the left in
        // that time, and by just so much the streaks are raised and moved to the right below.
        // Change a limit, and the shift follows.
        const float SHORTEST_FALL = 0.22f, LONGEST_FALL = 0.38f;
        var air = Air(name);
        // The slice takes the longest kind and the one before it: 1 gives 0..1, 2 gives 0..2, 3
        // gives 1..3. At 800 drops a second some 240 are in the air, well under Most, which is
        // 400. The colours begin clear and end at full strength, so a streak is still seen where
        // it strikes.
        var streaks = Emitter("PS_RainStreak", air, new ParticleRecipe
        {
            Cells = Cells("Drops", 3)[Math.Max(0, longest - 2)..longest],
            Rate = drops,
            Area = AIR,
            Life = (SHORTEST_FALL, LONGEST_FALL),
            SpeedX = -speed / STEEPNESS,
            SpeedY = -speed,
            Colors = [Color.White.WithAlpha(0), .. Enumerable.Repeat(Color.White.WithAlpha(strength), 3)],
            Most = drops / 2,
        });
        // They come down as far to the lower left as they are born to the upper right.
        streaks.LocalPosition = new Vector3(speed / STEEPNESS, speed, 0) * (SHORTEST_FALL + LONGEST_FALL) / 2;
        // With a Rate of 0 it gives off nothing by itself; it serves as the streaks' aftermath. It
        // also hangs under them, or WeatherSystem would not find it when it gathers the emitters.
        streaks.Aftermath = Emitter(SPLASH, streaks, new ParticleRecipe
        {
            Cells = Cells("Splash", 5),
            Rounds = 1,
            Rate = 0,
            Life = (0.18f, 0.28f),
            Colors = [Color.White.WithAlpha(strength), Color.White.WithAlpha(strength / 2)],
            Most = drops / 2,
        });
        // The root, so that heavy rain can add its fog.
        return air;
    }

    /// <summary>For pictures with a horizon: drops fall past the sky, and make rings only in the lowest third.</summary>
    private static Node RainInProfile(string name)
    {
        // A count of 330 at a life of 0.6 makes 550 drops a second. These have no aftermath; the
        // rings are an emitter of their own and fall where they like.
        var air = Air(name).With("Drops", Drifting(Cells("Drops", 3), count: 330, strength: 0.75f, life: 0.6f) with { SpeedX = -20 / STEEPNESS, SpeedY = -20 });
        // Made without With, because its place must be set. About 45 rings are seen at once: 70 a
        // second, 0.65 seconds each.
        Emitter("Rings", air, new ParticleRecipe
        {
            Cells = Cells("Rings", 1, 6),
            Rounds = 1,
            Rate = 70,
            Area = new Vector2(AIR.X, 5.4f),
            Life = (0.5f, 0.8f),
        }).LocalPosition = new Vector3(0, -5, 0);
        return air;
    }

    /// <summary>
    /// The kind is an index from 0 to 4 into the five flakes. Speed scales both directions: at 4 a
    /// flake falls 3.6 to 4.8 and goes between 1.2 left and 0.2 right. The count passes to
    /// Drifting, which divides it by a life of 8: 190 flakes are 23.75 births a second.
    /// </summary>
    private static ParticleRecipe Flakes(int kind, int count, float speed, float strength) => Drifting([Cells("Flakes", 5)[kind]], count, strength) with
    {
        SpeedX = (-0.3f * speed, 0.05f * speed),
        SpeedY = (-1.2f * speed, -0.9f * speed),
        Sway = 0.35f,
        SwayRate = 0.25f,
    };

    /// <summary>Always about as many, wherever the map scrolls.</summary>
    private static ParticleRecipe Drifting(Cell[] cells, int count, float strength, Color? color = null, float life = 8) => new()
    {
        Cells = cells,
        Rate = count / life,
        Prewarmed = true,
        Wraps = true,
        Area = AIR,
        Life = (0.75f * life, 1.25f * life),
        SpeedX = (0.2f, 0.9f),
        Colors = Fading(strength, color),
    };

    /// <summary>
    /// Takes births per second, where Drifting takes how many are seen at once. With a mean life of
    /// 3 seconds, 20 a second are about 60 puffs.
    /// </summary>
    private static ParticleRecipe Puffs(float perSecond) => new()
    {
        Cells = Cells("Steam", 6),
        Rounds = 1,
        Rate = perSecond,
        Prewarmed = true,
        Wraps = true,
        Area = AIR,
        Life = (2.4f, 3.6f),
        SpeedX = (-0.2f, 0.3f),
        SpeedY = (0.7f, 1.3f),
        Sway = 0.2f,
        Colors = Fading(0.8f),
    };

    /// <summary>
    /// Gives no speed and no colours; dew adds its own tint. At 14 a second and 0.7 seconds each,
    /// about ten are seen.
    /// </summary>
    private static ParticleRecipe Twinkles(Vector2 area, float perSecond) => new()
    {
        Cells = Cells("Twinkle", 7),
        Rounds = 1,
        Rate = perSecond,
        Area = area,
        Life = (0.5f, 0.9f),
    };

    /// <summary>
    /// Comes in spells: 34 a second for 1.3 seconds are some 44 grains, then a rest of 2 to 6
    /// seconds. No SpeedY is given, since Pull brings the grains down.
    /// </summary>
    private static ParticleRecipe Trickle(float strength) => new()
    {
        Cells = Cells("Grains", 2),
        Rate = 34,
        Duration = 1.3f,
        Rest = (2, 6),
        Area = new Vector2(0.4f, 0.2f),
        Life = (0.5f, 0.75f),
        SpeedX = (-0.25f, 0.25f),
        Pull = new Vector2(0, -9),
        Colors = [Color.White.WithAlpha(strength), Color.White.WithAlpha(strength), Color.White.WithAlpha(0)],
    };

    /// <summary>
    /// Clear at birth and at the end, so that nothing pops in or out: 0.8 gives the opacities 0,
    /// 0.8, 0.8, 0.
    /// </summary>
    private static Color[] Fading(float strength, Color? color = null)
    {
        // Strength replaces whatever opacity the colour had.
        var full = (color ?? Color.White).WithAlpha(strength);
        return [full.WithAlpha(0), full, full, full.WithAlpha(0)];
    }

    /// <summary>The equal pieces of a picture, row by row.</summary>
    private static Cell[] Cells(string picture, int columns, int rows = 1)
    {
        // A missing picture gives no pieces.
        if (ResourceUtility.LoadTexture("Weather", picture) is not { } texture)
            return [];
        // Whole pixels: what the division leaves over at the right and bottom edge belongs to no
        // piece.
        int width = texture.Width / columns, height = texture.Height / rows;
        // In three columns piece 2 is the last of the top row; in one column it is the third from
        // the top.
        return [.. Enumerable.Range(0, columns * rows).Select(i =>
            new Cell(texture, texture.FromTop(new Rect(i % columns * width, i / columns * height, width, height)), Cell.Centre))];
    }
}
