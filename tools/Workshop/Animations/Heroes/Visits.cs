using System.Numerics;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Airs;
using static Quillmere.Workshop.Animations.Tones;
using static Quillmere.Workshop.Animations.Ways;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>A hero who has left the row to be with a foe. Films of this kind are anchored at the foe's feet.</summary>
internal static class Visits
{
    public const int ARRIVED = 11;

    /// <summary>Where a blow meets a foe of any size.</summary>
    public static readonly Vector2 Chest = V(0, -20);

    /// <summary>The middle of a hero who stands so far before the foe.</summary>
    public static Vector2 Before(float far) => V(far, 2 - HeroSheet.FEET);

    extension(Film film)
    {
        public Film RunsUp(HeroSheet hero, Vector2 place) => film.Play(Puff(Dust, 12, 0.4f), ARRIVED - 3, place + V(10, HeroSheet.FEET - 2))
            .Move(hero.Walk, 0, ARRIVED, t => place + V(56 * (1 - Slowing(t)), 0), appears: 3);

        public Film HopsBack(HeroSheet hero, int from, Vector2 place) =>
            film.Move([hero.Draw(hero.Poses.Guard with { Wind = -2 })], from, from + 7, t => place + V(44 * t, -11 * Swell(t * 0.8f)), fades: 4);
    }
}
