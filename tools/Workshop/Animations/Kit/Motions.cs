using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Ways;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>The ways in which things come, go and land.</summary>
internal static class Motions
{
    extension(Film film)
    {
        /// <summary>The moment that it is all about: a burst, a flash on the target, and the sound.</summary>
        public Film Hit(Tone tone, string sound, Vector2 at = default, float size = 24, int? frame = null) =>
            film.Play(Blows.Burst(tone, size), frame ?? film.Lands, at, each: 2).Lit(tone, sound, frame);

        /// <summary>The same without a burst.</summary>
        public Film Lit(Tone tone, string sound, int? frame = null) => film.Flash(frame ?? film.Lands, tone[4], 20).Sound(frame ?? film.Lands, sound);

        /// <summary>A hit that is felt on the whole screen.</summary>
        public Film Quake(Tone tone, int? frame = null) => film.Shake(frame ?? film.Lands).Glare(frame ?? film.Lands, tone[3]);

        /// <summary>From here to there at one pace, in a bow if it is thrown high.</summary>
        public Film Fly(Canvas[] reel, int from, int to, Vector2 start, Vector2 end, float high = 0, int fades = 0) =>
            film.Move(reel, from, to, t => Vector2.Lerp(start, end, t) - V(0, high * 4 * t * (1 - t)), fades: fades);

        /// <summary>Faster and faster.</summary>
        public Film Drop(Canvas[] reel, int from, int to, Vector2 start, Vector2 end) =>
            film.Move(reel, from, to, t => Vector2.Lerp(start, end, t * t), appears: 1);

        /// <summary>Hops up into its place, stays, and fades.</summary>
        public Film Pop(Canvas[] reel, int from, int to, Vector2 at = default, int each = 3) =>
            film.Move(reel, from, to, t => at + V(0, (t * (to - from)) switch { < 1 => 7, < 2 => 1, < 3 => -3, < 4 => -2, _ => 0 }), each, fades: 4,
                appears: 2);

        public Film Stay(Canvas[] reel, int from, int to, Vector2 at = default, int each = 2) => film.Move(reel, from, to, _ => at, each, fades: 4, appears: 3);

        public Film Tremble(Canvas[] reel, int from, int to, Vector2 at = default, int fades = 0) =>
            film.Move(reel, from, to, t => at + V((int)(t * (to - from)) % 2 * 2 - 1, 0), fades: fades);

        /// <summary>The same reel in several places, one after the other.</summary>
        public Film Among(Vector2[] places, Canvas[] reel, int from, int apart = 2, Vector2 moved = default) =>
            film.Times(places.Length, i => film.Play(reel, from + i * apart, places[i] + moved, each: 2));

        /// <summary>Things that are thrown up and fall.</summary>
        public Film Scatter(Canvas[] reel, int from, int count, Vector2 at = default, float reach = 36, int lasts = 16) => film.Times(count, i =>
            film.Move(Turned(reel, i), from, from + lasts - i % 3, t =>
                at + V(Spread(i) * reach * Slowing(t), reach * (2.2f * t * t - Lot(i, 1, 1.3f, 2.7f) * t)),
                fades: 3));

        /// <summary>Things that float up, or down, one after the other. Each keeps one picture of the reel.</summary>
        public Film Drift(Canvas[] kinds, int from, int count, Vector2 at, float wide = 20, float rise = 36, int apart = 2, int lasts = 16) =>
            film.Times(count, i => film.Move([kinds[i % kinds.Length]], from + i * apart, from + i * apart + lasts,
                t => at + V(Spread(i) * wide + MathF.Sin(t * 6 + i) * 3, Lot(i, 1, -6, 6) - rise * t), fades: 4, appears: 2));

        /// <summary>Things that go round, while their circle changes from one radius to another and rises.</summary>
        public Film Orbit(Canvas[] kinds, int from, int to, int count, Vector2 at, (float From, float To) radius, float flat = 0.35f, float rise = 0) =>
            film.Times(count, i => film.Move([kinds[i % kinds.Length]], from, to,
                t => at + Toward(i * 360f / count + t * (to - from) * 13, float.Lerp(radius.From, radius.To, t), flat) - V(0, rise * t), fades: 3, appears: 2));

        /// <summary>Things that cross a stretch of the screen, one after the other, spread out across their way.</summary>
        public Film Stream(Canvas[] reel, int from, int to, int count, Vector2 start, Vector2 end, float wide, int lasts = 12) => film.Times(count, i =>
        {
            var aside = Vector2.Normalize(V(start.Y - end.Y, end.X - start.X)) * wide;
            int begins = from + (to - lasts - from) * i / Math.Max(1, count - 1);
            film.Move(Turned(reel, i), begins, begins + lasts, t => Vector2.Lerp(start, end, t) + aside * Spread(i), fades: 2, appears: 2);
        });

        /// <summary>Squares of a shower over one side of the field.</summary>
        public Film Weather(Canvas[] shower, int from, int to, Vector2 over) =>
            film.Times(6, i => film.Stay(Turned(shower, i), from, to, over + V(i % 3 * 70 - 70 + i / 3 * 14, i / 3 * 66 - 44), each: 1));

        /// <summary>Fronts of a sound that grow as they travel to the right.</summary>
        public Film Shout(Tone tone, int from, int lasts, Vector2 start, Vector2 end, float size, int count = 3)
        {
            Canvas[] growing = [.. Enumerable.Range(1, 4).Select(step => Airs.Front(tone, size * step / 4))];
            return film.Times(count, i => film.Move(growing, from + i * 4, from + i * 4 + lasts, t => Vector2.Lerp(start, end, t), (lasts + 3) / 4, fades: 2));
        }

        /// <summary>Two rows of teeth that open wide and snap shut.</summary>
        public Film Snap(Prop jaw, int shut, float zoom = 1, Vector2 at = default)
        {
            foreach (int side in (int[])[1, -1])
            {
                var teeth = jaw.Draw(side < 0 ? 0 : 180, zoom);
                film.Move(teeth, Math.Max(0, shut - 9), shut, t => at + V(0, side * zoom * (6 + 17 * Swell(0.25f + t * 0.62f))), appears: 1)
                    .Tremble(teeth, shut, shut + 9, at + V(0, side * zoom * 4), fades: 4);
            }
            return film;
        }

        public Film Times(int count, Action<int> add)
        {
            for (int i = 0; i < count; i++)
                add(i);
            return film;
        }
    }

    /// <summary>The same reel begun elsewhere, so that many things don't turn in step.</summary>
    private static Canvas[] Turned(Canvas[] reel, int by) => [.. reel[(by % reel.Length)..], .. reel[..(by % reel.Length)]];
}
