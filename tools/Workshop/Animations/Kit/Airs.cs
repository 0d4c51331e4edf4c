using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Ways;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>Reels of smoke, wind, sound and light.</summary>
internal static class Airs
{
    /// <summary>A cloud that swells, rises and thins out. Flat ones are dust on the ground.</summary>
    public static Canvas[] Puff(Tone tone, float size = 26, float flat = 0.8f) => [.. Enumerable.Range(0, 7).Select(step =>
    {
        float t = (step + 0.7f) / 7, thinned = During(t, 0.35f, 1.1f);
        (Vector2, float) Billow(int i) => (Toward(i * 137.5f, size * MathF.Sqrt((i + 1) / 13f) * (0.3f + 0.65f * Slowing(t)), flat) - V(0, 7 * t * t),
            size * (0.16f + 0.22f * flat) * Lot(i, 1, 0.7f, 1.15f) * MathF.Min(0.6f + t * 2, 1.05f - thinned * 0.4f));
        return Billows(tone, [.. Enumerable.Range(0, 13).Select(Billow)])
            .Map((x, y, ink) => Noise.At(x / 7.0, y / 4.0, 3) < thinned * 0.6f ? Ink.None : ink.WithAlpha((int)(255 - 170 * thinned)));
    })];

    public static Canvas Cloud(Tone tone, float wide = 34) => Billows(tone, [.. Enumerable.Range(0, 12).Select(i =>
        (V(Spread(i) * wide * (i < 5 ? 0.5f : 0.8f), i < 5 ? -wide * 0.17f : Lot(i, 1, 0, 4)), wide * Lot(i, 2, 0.2f, 0.32f)))]);

    /// <summary>A ring that widens and thins. A flat one lies on the ground.</summary>
    public static Canvas[] Ring(Tone tone, float radius = 40, float flat = 1)
    {
        var ring = Heat.Reel(5, tone, (heat, t) => heat.Ring(default, radius * (0.3f + 0.7f * Slowing(t)), 2.7f * (1.15f - t), flat, 1.2f - t * 0.5f));
        return flat < 1 ? RoundTheFeet(ring) : ring;
    }

    /// <summary>A ring of writing on the ground, which turns.</summary>
    public static Canvas[] Circle(Tone tone, float radius = 32) => RoundTheFeet(Heat.Reel(3, tone, (heat, t) =>
    {
        heat.Ring(default, radius, 1.1f, 0.32f, 0.9f);
        for (int i = 0; i < 10; i++)
            heat.Stroke(s => Toward((i + t) * 36 + s * (i % 2 * 12 + 5), radius * 0.76f, 0.32f), 0.8f, _ => 1);
    }));

    /// <summary>Arms that turn round a middle.</summary>
    public static Canvas[] Swirl(Tone tone, float radius = 40, float flat = 1, float heart = 0) => Heat.Reel(4, tone, (heat, t) =>
    {
        heat.Blob(default, heart, 1.3f, flat);
        for (int i = 0; i < 4; i++)
            heat.Stroke(s => Toward((i - t) * 90 + s * 250, radius * (0.1f + 0.9f * s), flat), 1.6f + radius * 0.045f, s => Swell(0.15f + s * 0.85f));
    }, radius > 44 ? 192 : 96, radius * flat > 44 ? 192 : 96).Sheer();

    public static Canvas[] Tornado(Tone tone) => Heat.Reel(4, tone, (heat, t) =>
    {
        for (int i = 0; i < 9; i++)
        {
            var middle = V(MathF.Sin(i * 0.7f + t * MathF.Tau) * 4, 40 - i * 9);
            heat.Stroke(s => middle + Toward(t * 360 + i * 110 + s * 260, 6 + i * 3.7f, 0.28f), 1.6f + i * 0.17f, Swell);
        }
    });

    /// <summary>A line of wind that runs to the right and ends in a curl.</summary>
    public static Canvas[] Gust(Tone tone) => Heat.Reel(6, tone, (heat, t) =>
    {
        static Vector2 At(float s) => s < 0.55f ? V(-44 + s * 130, MathF.Sin(s * 11.4f) * 3) : V(27.5f, -12) + Toward(90 - (s - 0.55f) * 900, 22 - s * 18);
        heat.Stroke(s => At(Math.Clamp(t * 1.3f - 0.45f + s * 0.6f, 0, 1)), 2, Swell).Needle(V(-40 + t * 40, 9), V(-14 + t * 54, 9), 1.1f);
    });

    /// <summary>One front of a sound that travels to the right.</summary>
    public static Canvas Front(Tone tone, float size) => new Heat(96, size > 46 ? 192 : 96)
        .Stroke(s => Toward(-60 + 120 * s, size) - V(size * 0.8f, 0), 1.6f + size * 0.06f, Swell)
        .Stroke(s => Toward(-45 + 90 * s, size * 0.85f) - V(size * 0.8f + 4, 0), 1.1f, Swell, 0.8f).Paint(tone);

    /// <summary>A square of rain or snow that joins its neighbours.</summary>
    public static Canvas[] Shower(Tone tone, float way, float length, float thickest = 1) => Heat.Reel(4, tone, (heat, t) =>
    {
        for (int i = 0; i < 13; i++)
        {
            var head = V(Spread(i) * 34, Lot(i, 1, -30, 30)) + Toward(way, ((t + Lot(i, 2)) % 1 - 0.5f) * 34);
            heat.Ray(head, head - Toward(way, length), thickest * Lot(i, 3, 0.8f, 1.4f), 1.25f);
        }
    });

    public static Canvas[] Twinkle(Tone tone, float size = 9) => Heat.Reel(3, tone, (heat, t) => heat.Glint(default, size * (0.3f + t * 0.8f)))
        .Pick(0, 1, 2, 1, 0);

    /// <summary>Glints that come and go while they rise.</summary>
    public static Canvas[] Glitter(Tone tone, float wide = 24, float rise = 18) => Heat.Reel(8, tone, (heat, t) =>
    {
        for (int i = 0; i < 12; i++)
        {
            float age = During(t, i / 24f - 0.05f, i / 24f + 0.55f);
            if (age is > 0 and < 1)
                heat.Glint(Vector2.Round(V(Spread(i) * wide, Lot(i, 1, -18, 30) - rise * age)) + V(0.5, 0.5), Swell(age) * Lot(i, 2, 3, 7));
        }
    });

    /// <summary>Motes that are drawn into a growing heart.</summary>
    public static Canvas[] Gather(Tone tone, float reach = 36, float heart = 7) => Heat.Reel(6, tone, (heat, t) =>
    {
        heat.Blob(default, heart * (0.2f + t * 0.9f), 1.25f);
        for (int i = 0; i < 10; i++)
        {
            float far = reach * (Lot(i, 1, 0.9f, 1.25f) - t * 1.1f);
            if (far > 2)
                heat.Ray(Toward(i * 36 + t * 50, far * 0.75f), Toward(i * 36 + t * 50 - 9, far), 1 + t, 1.2f);
        }
    });

    public static Canvas[] Orb(Tone tone, float size) => Heat.Reel(2, tone, (heat, t) => heat.Blob(default, size * (0.85f + t * 0.25f), 1.15f));

    /// <summary>A heart with rays that turn.</summary>
    public static Canvas[] Halo(Tone tone, float size = 42) => Heat.Reel(3, tone, (heat, t) =>
    {
        heat.Blob(default, size * 0.46f, 1.35f);
        for (int i = 0; i < 16; i++)
            heat.Ray(Toward(i * 22.5f + t * 45, size * 0.3f), Toward(i * 22.5f + t * 45, size * (i % 2 == 0 ? 1.08f : 0.76f)), size * 0.11f, 0.9f);
    });

    /// <summary>Shafts of light that rise out of the ground and leave whoever stands there to be seen.</summary>
    public static Canvas[] Shafts(Tone tone, float wide = 22) => Heat.Reel(7, tone, (heat, t) =>
    {
        for (int i = 0; i < 6; i++)
        {
            float age = During(t, i % 3 * 0.14f - 0.1f, i % 3 * 0.14f + 0.8f), x = (i / 2.5f - 1) * wide;
            if (age is > 0 and < 1)
                heat.Needle(V(x, GROUND + 4 - 74 * age * age), V(x, GROUND - 78 * Slowing(age)), i % 5 == 0 ? 2.4f : 1.1f);
        }
    });

    /// <summary>A beam from the sky to the ground. It widens, and thins to a thread.</summary>
    public static Canvas[] Pillar(Tone tone, float wide = 16) => Heat.Reel(6, tone, (heat, t) =>
    {
        float now = wide * (t < 0.15f ? 0.35f : (1.08f - t) * 1.2f);
        heat.Stroke(s => V(0, GROUND - now - s * (138 - now)), now, s => MathF.Min(1, (1 - s) * 2.5f), 1).Blob(V(0, GROUND - 2), now * 2, 1.1f, 0.28f);
    }, 96, 240).Sheer();

    /// <summary>Effects are drawn over their target, so the part of a ring that lies behind the legs is left out.</summary>
    private static Canvas[] RoundTheFeet(Canvas[] reel) =>
        [.. reel.Select(picture => picture.Map((x, y, ink) => y < picture.Height / 2 && Math.Abs(x - picture.Width / 2) < 12 ? Ink.None : ink))];

    /// <summary>Shade, base and light are each laid down for all billows at once, so that they melt into one cloud.</summary>
    private static Canvas Billows(Tone tone, (Vector2 At, float Size)[] billows)
    {
        var picture = new Canvas(96, 96);
        foreach (var (level, lift, part) in ((int, float, float)[])[(2, 0, 1), (3, 0.2f, 0.76f), (4, 0.48f, 0.4f)])
            foreach (var (at, size) in billows)
                picture.Oval(48 + at.X - size * lift * 0.6f, 48 + at.Y - size * lift, size * part * 1.1f, size * part * 0.9f, tone[level]);
        return picture.Outline(tone[1]);
    }
}
