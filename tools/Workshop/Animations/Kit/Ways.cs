using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>Directions, changes of pace, and where everybody is to be found.</summary>
internal static class Ways
{
    /// <summary>
    /// How far below the middle of its target an effect meets the ground: a little above a hero's soles, a little before a small creature.
    /// </summary>
    public const int GROUND = 32;

    private const int SHEER = 208;

    /// <summary>Seen from the middle of the screen. Heroes stand alike in nearly all arenas; enemies don't, so what is drawn there is broad.</summary>
    public static readonly Vector2 Party = V(104, -16), Foes = V(-96, 4);

    /// <summary>Aldric, Mira, Duvo and Corin; and three foes.</summary>
    public static readonly Vector2[] AmongParty = [V(64, -8), V(80, -40), V(112, 8), V(128, -24)], AmongFoes = [V(-70, 14), V(-96, -14), V(-128, 24)];

    /// <summary>0 degrees is to the right, 90 is down.</summary>
    public static Vector2 Toward(float degrees, float far = 1, float flat = 1) =>
        V(Math.Cos(double.DegreesToRadians(degrees)) * far, Math.Sin(double.DegreesToRadians(degrees)) * far * flat);

    public static float Slowing(float t) => 1 - (1 - t) * (1 - t);

    public static float Swell(float t) => MathF.Sin(Math.Clamp(t, 0, 1) * MathF.PI);

    /// <summary>From 0 to 1 while t goes from one value to the other.</summary>
    public static float During(float t, float from, float to) => Math.Clamp((t - from) / (to - from), 0, 1);

    /// <summary>The lot of the i-th of many, always the same for the same question.</summary>
    public static float Lot(int i, int question, float from = 0, float to = 1) => from + (to - from) * (float)Noise.Hash(i, question, 77);

    /// <summary>Like a lot, but never two close together: from -1 to 1.</summary>
    public static float Spread(int i) => (i * 0.618f + 0.31f) % 1 * 2 - 1;

    public static Canvas[] Backwards(this Canvas[] reel) => [.. Enumerable.Reverse(reel)];

    public static Canvas[] Flipped(this Canvas[] reel) => [.. reel.Select(picture => picture.Flipped())];

    /// <summary>What is large lets those be seen who stand in it.</summary>
    public static Canvas[] Sheer(this Canvas[] reel) => [.. reel.Select(picture => picture.Copy().Map((_, _, ink) => ink.WithAlpha(SHEER)))];

    public static Canvas[] Pick(this Canvas[] reel, params int[] pictures) => [.. pictures.Select(i => reel[i])];
}
