/*
 * Draws elemental effects as arrays of pictures, to be played in order by a film. Most are painted
 * from a field of heat that is filled anew for each picture, while crystals, shards and the
 * breaker are drawn directly as shapes. Tongues serves both kinds of standing fire, and Crystal
 * serves both kinds of ice. Scattered parts take their differences from Lot by index, so a part
 * keeps its path through a reel only while its arguments stay the same.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Ways;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>Reels of fire, lightning, ice and water. What stands on the ground does so <see cref="GROUND"/> below the middle.</summary>
internal static class Elements
{
    /// <summary>A ball with a tail of tongues. Its head is in the middle of the picture.</summary>
    public static Canvas[] Comet(Tone tone, float way, float size = 10) => Heat.Reel(3, tone, (heat, t) =>
    {
        heat.Blob(default, size, 1.25f);
        for (int i = -2; i <= 2; i++)
        {
            // The step of t in the arguments gives each tongue a new length as the reel goes on,
            // which makes it flicker. At size 10 the middle one is about 54 long and the outer
            // ones about 32.
            float length = size * (5.4f - Math.Abs(i) * 1.1f + Lot(i, (int)(t * 9), -0.7f, 0.7f));
            // The sway is multiplied by s, so a tongue stays fixed to the ball at its root and
            // wags at its tip.
            Vector2 Tongue(float s) => Toward(way + 180, length * s) + Toward(way + 90, i * size * (0.2f + 0.3f * s) + MathF.Sin(s * 7 + t * 6 + i) * s * 2.5f);
            heat.Stroke(Tongue, size * (0.8f - Math.Abs(i) * 0.13f), s => 1 - s, 0.95f - Math.Abs(i) * 0.14f);
        }
        // Size 10 gives ten sparks, and a size of 2 gives none. The remainder sends a spark that
        // has drifted six sizes back to two.
        for (int i = 0; i < size * 1.3f - 3; i++)
            heat.Blob(Toward(way + 180 + Lot(i, 4, -24, 24), size * (2 + (Lot(i, 5) + t) % 1 * 4)), Lot(i, 6, 0.6f, 1.5f), 0.8f);
    }, 144, 144);

    public static Canvas[] Explosion(Tone tone, float size = 34) => Heat.Reel(8, tone, (heat, t) =>
    {
        heat.Blob(default, size * (0.5f + t), 1.5f - t * 2.6f);
        for (int i = 0; i < 11; i++)
        {
            // Steps of 137.5 degrees spread the billows round the middle without lining them up.
            // The last term lifts them, by 8.5 pixels at size 34 when t is 1.
            var at = Toward(i * 137.5f, size * Lot(i, 7, 0.4f, 0.85f) * Slowing(t + 0.1f), 0.85f) - V(0, size * 0.25f * t * t);
            if (t < 0.35f)
                heat.Ray(default, Toward(i * 137.5f, size * Lot(i, 8, 0.9f, 1.15f) * (0.9f + t)), size * 0.2f, 0.9f);
            heat.Blob(at, size * (0.3f + 0.16f * Swell(t)), 1.15f - t * 0.45f);
        }
        // Tearing comes after all shapes are laid down and grows with the square of t: 0.29 at
        // half time, past 1 near the end.
        heat.Tear(t * t * 1.15f, 5, t * 10);
    });

    /// <summary>Flames that leap up, burn, tear off and are gone.</summary>
    public static Canvas[] Pyre(Tone tone, float wide = 22, float high = 70) => Heat.Reel(10, tone, (heat, t) =>
    {
        // The fire climbs until t is 0.35, burns, and from 0.6 on lifts off the ground while it
        // narrows and is torn more strongly.
        float lifted = During(t, 0.6f, 1);
        Tongues(heat, wide * (1 - lifted * 0.4f), high * (0.3f + 0.7f * Slowing(During(t, 0, 0.35f))), t * 2.5f, lifted * 0.6f);
        heat.Tear(0.16f + lifted * 0.95f, 5, t * 70);
    });

    /// <summary>Flames that go on burning.</summary>
    public static Canvas[] Flames(Tone tone, float wide = 20, float high = 44) =>
        Heat.Reel(4, tone, (heat, t) => Tongues(heat, wide, high, t, 0).Tear(0.2f, 4, t * 24));

    /// <summary>From the sky to the middle of the picture; three ways down, and what is left glowing.</summary>
    public static Canvas[] Bolt(Tone tone, float high = 92) => Heat.Reel(4, tone, (heat, t) =>
    {
        const int BENDS = 8;
        // Picks one of three paths. The cap keeps the last path for the afterglow, where t * 4
        // would give 3 or more.
        int flash = Math.Min(2, (int)(t * 4));
        float thick = t > 0.75f ? 1 : 4.2f - t * 3;
        // Bends alternate left and right, but the last has x 0 and y 0, so the bolt strikes the
        // exact middle. Both ends are spared the jitter in height.
        Vector2 Bend(int i) => V(i == BENDS ? 0 : (i % 2 * 2 - 1) * Lot(i, flash, 2, 11), -high + high * i / BENDS + (i % BENDS == 0 ? 0 : Lot(i, 9, -4, 4)));
        for (int i = 0; i < BENDS; i++)
        {
            heat.Stroke(s => Vector2.Lerp(Bend(i), Bend(i + 1), s), thick, _ => 1, 1.15f);
            // Forks grow from bends 1, 4 and 7 in the first flash, 0, 3 and 6 in the second, 2 and
            // 5 in the third, and from none in the afterglow.
            if ((i + flash) % 3 != 1 || t > 0.75f)
                continue;
            var fork = Bend(i) + V(MathF.Sign(Bend(i).X) * 13, 7);
            heat.Stroke(s => Vector2.Lerp(Bend(i), fork, s), 1.5f, _ => 1).Ray(fork, fork + V(Lot(i, flash + 3, -7, 7), 15), 1.5f);
        }
    }, 96, 2 * (int)high + 4);

    /// <summary>Small lightning that crawls over somebody.</summary>
    public static Canvas[] Crackle(Tone tone, float size = 24) => Heat.Reel(4, tone, (heat, t) =>
    {
        for (int i = 0; i < 16; i++)
        {
            // Sixteen strokes form four chains of four. Each chain has five points with lots of
            // its own, and stroke i ends where the next begins: stroke 5 joins points 1 and 2 of
            // the second chain.
            Vector2 At(int n) => Toward(i / 4 * 95 + t * 300 + n * 15, size * Lot(n + i / 4 * 5, (int)(t * 4), 0.55f, 1.15f), 1.15f);
            heat.Stroke(s => Vector2.Lerp(At(i % 4), At(i % 4 + 1), s), 1.2f, _ => 1, 1.2f);
        }
    });

    /// <summary>Crystals that grow out of the ground, with a lit and a dark face each.</summary>
    public static Canvas[] Crystals(Tone tone, float high = 70) => [.. Enumerable.Range(1, 6).Select(step =>
    {
        var picture = new Canvas(96, 96);
        foreach (int i in (int[])[0, -1, 1, -2, 2, -3, 3])
        {
            // Outer crystals start and finish first: the outermost grow from 0.01 to 0.49, the
            // middle one from 0.4 to 1, so it first shows in the third picture.
            float grown = During(step / 6f, 0.4f - Math.Abs(i) * 0.13f, 1 - Math.Abs(i) * 0.17f);
            float tall = high * grown * (1 - Math.Abs(i) * 0.2f + Lot(i, 1, -0.06f, 0.02f)), half = (7.5f - Math.Abs(i)) * (0.5f + grown / 2);
            if (grown > 0)
                picture.Draw(Crystal(tone, new(V(48 + i * 6.5f, 48 + GROUND + Math.Abs(i) % 2 * 2), i * 13 + 2), tall, half), 0, 0);
        }
        return picture;
    })];

    public static Canvas[] Shards(Tone tone, float reach = 40) => [.. Enumerable.Range(1, 6).Select(step =>
    {
        var (picture, t) = (new Canvas(96, 96), step / 6f);
        for (int i = 0; i < 15; i++)
        {
            var at = V(48, 46) + Toward(i * 137.5f, reach * Lot(i, 1, 0.35f, 0.95f) * (0.45f + 0.55f * Slowing(t))) + V(0, 12 * t * t);
            // Shards shrink from about full size in the first picture to 0.3 of it in the last,
            // and scale with reach.
            float size = Lot(i, 2, 0.6f, 1.2f) * (1.15f - t * 0.85f) * reach / 40;
            picture.Draw(Crystal(tone, new(at, i * 137.5f + 90 + t * Lot(i, 3, -160, 160)), 12 * size, 3 * size), 0, 0);
        }
        return picture;
    })];

    /// <summary>A blot that bursts into drops, which fall.</summary>
    public static Canvas[] Splat(Tone tone, float size = 28) => Heat.Reel(7, tone, (heat, t) =>
    {
        heat.Blob(V(0, t * 8), size * 0.5f * (1 - t * t * 2.2f), 0.9f, 0.85f);
        for (int i = 0; i < 13; i++)
        {
            // The added height is negative until time 0.7, so drops are lifted a little before
            // they fall.
            Vector2 At(float time) => Toward(i * 137.5f, size * Lot(i, 1, 0.6f, 1.25f) * Slowing(time)) + V(0, size * (time * time - time * 0.7f));
            // Each drop is a streak from where it will be to where it was. Early on its tail stays
            // at the starting point.
            heat.Ray(At(t + 0.1f), At(t < 0.3f ? 0 : t - 0.1f), size * Lot(i, 2, 0.09f, 0.17f) * (1.15f - t * 0.8f), 0.95f);
        }
    });

    /// <summary>A breaker that rolls to the right.</summary>
    public static Canvas[] Breaker() => [.. Enumerable.Range(0, 3).Select(step =>
    {
        var picture = new Model(192, 96).At(0, 0)
            .Part(Tones.Frost, $"2,92! 40,80 76,54 104,{20 + step} 138,8 168,{16 + step} 180,38! 162,32 146,44 146,66 164,84 190,92!", "wave", 0.7f,
                bands: Form.Hair, folds: $"60,{88 - step * 3} 100,60 124,28 152,20 3 -4; 104,{92 - step * 3} 124,62 134,40 3 -4").Finish();
        // The first 24 blobs of foam follow the crest from 205 to about 348 degrees; the other 22
        // lie along the foot, from x 6 to 182. Their sizes change with each picture.
        for (int i = 0; i < 46; i++)
        {
            var at = i < 24 ? V(140, 42) + Toward(205 + i * 6.2f, 37, 0.86f) : V(6 + (i - 24) * 8.4f, 89);
            float size = Lot(i, step, 2.5f, 6);
            picture.Oval(at.X, at.Y + 1, size, size, "water5").Oval(at.X - 0.6, at.Y, size - 1, size - 1, "stone6");
        }
        return picture;
    })];

    /// <summary>
    /// The whole shape is filled with the dark tone first, then the left face and the two upper
    /// facets go over it, so the lower right stays dark. Points are placed through the foot, which
    /// makes the crystal lean with it.
    /// </summary>
    private static Canvas Crystal(Tone tone, Bone foot, float tall, float half)
    {
        Vector2 tip = foot.Place(0, -tall), left = foot.Place(-half, -tall * 0.76f), right = foot.Place(half, -tall * 0.72f);
        var ridge = foot.Place(half * 0.15f, -tall * 0.68f);
        return new Canvas(96, 96).Area([foot.Place(-half * 0.6f, 0), left, tip, right, foot.Place(half * 0.6f, 0)], tone[2])
            .Area([foot.Place(-half * 0.6f, 0), left, ridge, foot.At], (x, y) => tone[(x + y * 2) % 23 < 4 ? 4 : 3])
            .Area([left, tip, ridge], tone[5]).Area([ridge, tip, right], tone[4])
            .Line((int)ridge.X, (int)ridge.Y, (int)foot.At.X, (int)foot.At.Y - 1, tone[4]).Outline(tone[1]);
    }

    /// <summary>
    /// Draws five tongues and returns the same heat for chaining. The sines repeat with each whole
    /// unit of time, which lets Flames loop.
    /// </summary>
    private static Heat Tongues(Heat heat, float wide, float high, float time, float lifted)
    {
        for (int i = -2; i <= 2; i++)
        {
            float tall = high * (1 - Math.Abs(i) * 0.17f) * (0.82f + 0.22f * MathF.Sin(time * MathF.Tau + i * 2.4f)), root = wide * 0.26f;
            Vector2 Along(float s) =>
                V(i * wide * (0.3f + 0.26f * Slowing(s)) + MathF.Sin(s * 8 - time * MathF.Tau + i * 2) * s * 4.5f, GROUND - root - s * (tall - root));
            // A lifted of 0.6 leaves only the upper 40 percent of the path, so the flame leaves
            // the ground from its root upwards.
            heat.Stroke(s => Along(lifted + s * (1 - lifted)), wide * (0.5f - Math.Abs(i) * 0.07f), s => Swell(0.25f + 0.75f * MathF.Sqrt(s)),
                1.1f - Math.Abs(i) * 0.13f);
            var torn = V(i * wide * 0.45f, GROUND - high * (0.6f + (Lot(i, 1) + time) % 1 * 0.4f));
            heat.Ray(torn, torn - V(0, 6), 1.8f, 0.8f);
        }
        return heat;
    }
}
