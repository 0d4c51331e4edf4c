using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Ways;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>Reels of hitting and cutting.</summary>
internal static class Blows
{
    /// <summary>A jagged star that flies apart.</summary>
    public static Canvas[] Burst(Tone tone, float size = 24) => Heat.Reel(6, tone, (heat, t) =>
    {
        const int RAYS = 9;
        heat.Blob(default, size * 0.5f * (1 - t * 2.2f), 1.3f);
        for (int i = 0; i < RAYS; i++)
        {
            float way = i * 360f / RAYS + Lot(i, 1, -12, 12), far = size * (i % 2 == 0 ? 1.1f : 0.72f);
            if (t < 0.3f)
                heat.Ray(default, Toward(way, far * (0.75f + t)), size * 0.24f, 1);
            else
                heat.Needle(Toward(way, far * t * 1.2f), Toward(way, far * (0.95f + t * 0.35f)), 0.6f + size * 0.17f * (1 - t), 1.25f - t * 0.6f);
        }
    });

    public static Canvas[] Sparks(Tone tone, float reach = 36, int count = 16, float weight = 14) => Heat.Reel(6, tone, (heat, t) =>
    {
        for (int i = 0; i < count; i++)
        {
            Vector2 At(float time) => Toward(i * 137.5f, reach * Lot(i, 2, 0.45f, 1) * Slowing(time)) + V(0, weight * (time * time - time * 0.4f));
            if (t < Lot(i, 3, 0.65f, 1.1f))
                heat.Ray(At(t + 0.08f), At(MathF.Max(0, t - 0.1f)), 1.9f - t, 1.3f - t * 0.5f);
        }
    });

    /// <summary>The sickle that a blade leaves in the air. The middle of the cut is the middle of the picture.</summary>
    /// <param name="way">Where the blade is going as it passes, in degrees.</param>
    /// <param name="bend">To which side the cut bellies, and how far.</param>
    public static Canvas[] Arc(Tone tone, float way, float length = 72, float bend = 14, float thickest = 5) => Cuts(tone, way, length, bend, thickest, 1);

    public static Canvas[] Claws(Tone tone, float way = 60, float length = 56) => Cuts(tone, way, length, 7, length / 19, 3);

    /// <summary>All the way round, flat as a plate.</summary>
    public static Canvas[] Whirl(Tone tone, float radius = 44) => Heat.Reel(4, tone, (heat, t) =>
    {
        for (int i = 0; i < 3; i++)
            heat.Stroke(s => Toward(360 * t + i * 130 + s * 190, radius - i * 4, 0.3f) + V(0, i * 11 - 11), 3.6f - i * 0.6f, s => Swell(s * s));
    });

    /// <summary>Straight through, from the left.</summary>
    public static Canvas[] Thrust(Tone tone, float thickest = 4) => Heat.Reel(5, tone, (heat, t) =>
    {
        float head = -14 + 60 * Slowing(t), tail = -46 + 80 * t * t;
        heat.Stroke(s => V(tail + (head - tail) * s, 0), thickest * (1.1f - t), s => Swell(s * s), 1.2f);
        foreach (int side in (int[])[-1, 1])
            heat.Needle(V(tail, side * (6 + 5 * t)), V(tail + 26 * (1 - t), side * (5 + 4 * t)), 1);
    });

    private static Canvas[] Cuts(Tone tone, float way, float length, float bend, float thickest, int count) => Heat.Reel(7, tone, (heat, t) =>
    {
        float head = MathF.Min(1, 0.2f + t * 2.4f), tail = During(t, 0.4f, 1.1f);
        for (int i = 0; i < count; i++)
        {
            float aside = i - (count - 1) / 2f, own = length * (1 - MathF.Abs(aside) * 0.18f);
            Vector2 At(float s) => Toward(way, (s - 0.5f) * own) + Toward(way - 90, bend * (Swell(s) - 0.8f) + aside * thickest * 3.2f);
            heat.Stroke(s => At(tail + (head - tail) * s), thickest * (1.1f - tail), s => Swell(MathF.Pow(s, 1.4f)), 1.25f - tail * 0.5f);
        }
    });
}
