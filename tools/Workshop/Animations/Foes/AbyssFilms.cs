/*
 * Builds the films for the skills of the abyss, for AnimationRoom to put on sheets. Each starts
 * from OnHero or OnScreen and an effect, and chained calls lay pictures, sounds and shakes on
 * numbered frames. Where a film is repeated over by Times, it is put in a local first, because the
 * lambda adds to that same film. Frame numbers within one film depend on each other: one movement
 * often starts where another ends.
 */
using System.Numerics;
using Quillmere.Workshop.Data;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Airs;
using static Quillmere.Workshop.Animations.Blows;
using static Quillmere.Workshop.Animations.Elements;
using static Quillmere.Workshop.Animations.Film;
using static Quillmere.Workshop.Animations.Signs;
using static Quillmere.Workshop.Animations.Things;
using static Quillmere.Workshop.Animations.Tones;
using static Quillmere.Workshop.Animations.Ways;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>The Unsaid and its kin. Whatever they do is made of ink, and of words that nobody let out.</summary>
internal static class AbyssFilms
{
    /// <summary>
    /// What lies on the floor or rises from it starts here, since y grows downwards.
    /// </summary>
    private static readonly Vector2 _ground = V(0, GROUND + 2);

    /// <summary>A speech bubble with nothing in it but three dots.</summary>
    private static readonly Prop _unsaid = new(model => model
        .Part(Shadow, "0,-19 20,-15 27,-2 20,11 0,15 -8,14! -22,24! -18,10! -27,-2 -20,-15", "bubble")
        .Ball(Dusk, -11, -2, 3, 3).Ball(Dusk, 0, -2, 3, 3).Ball(Dusk, 11, -2, 3, 3));

    /// <summary>
    /// The point is at zero and the body runs down to y = 44, so an unturned nib points upwards.
    /// </summary>
    private static readonly Prop _nib = new(model => model
        .Part(Storm, "0,0! 5,12 11,26! 7,33 8,44! -8,44! -7,33 -11,26! -5,12", "nib", bands: Form.Metal).Stroke(Dusk, 4, "0,2 0,22", "nib")
        .Ball(Dusk, 0, 24, 2.2f, 2.2f));

    /// <summary>
    /// Each call builds the films anew. AnimationRoom.Fill adds them to a dictionary by Id, so a
    /// number used twice, even by another owner, makes it throw.
    /// </summary>
    public static IEnumerable<Film> All() => [.. Kin(), .. Baramon()];

    private static IEnumerable<Film> Kin()
    {
        // Two moves share the hand: it is raised until 19 and then swept down and across. The
        // claws start at that same 19, so they must move together.
        yield return OnHero(Effects.GreatClaw, "Great claw").Sound(0, "growl")
            .Move(Hand.Draw(-25, 1.2f), 0, 19, t => V(-26 - 12 * t, -36 - 14 * Slowing(t)), appears: 6)
            .Move(Hand.Draw(-55, 1.2f), 19, 28, t => V(-30, -40) + V(56, 60) * Slowing(t), fades: 4).Play(Claws(Frost, 50, 84), 19, each: 2)
            .Play(Shards(Frost), 22, each: 2).Lit(Frost, "claws").Shake(22);
        yield return OnHero(Effects.Curse, "Curse").Stay(Circle(Dusk), 0, 32, _ground).Orbit(Letters(Dusk), 0, 21, 8, V(0, 24), (36, 12), rise: 40)
            .Sound(0, "ritual", 70).Play(Pyre(Abyss, 18, 56), 18, V(0, 5)).Pop(_unsaid.Draw(0, 0.6f), 20, 36, V(14, -42)).Lit(Dusk, "curse");
        yield return OnScreen(Effects.CalledUp, "Called up").Sound(0, "summoned").Glare(1, "violet2").Stay(Swirl(Abyss, 70, 0.32f, 36), 0, 20, Foes + V(0, 32))
            .Among(AmongFoes, Pyre(Abyss, 18, 56), 0, 1, V(0, -6)).Drift(Letters(Dusk), 2, 8, Foes + V(0, 20), 50, 56, apart: 1);
        yield return Corruption();
    }

    /// <summary>Ink creeps under the party, all that was not said gathers overhead, and it is too heavy to stay there.</summary>
    private static Film Corruption()
    {
        var (film, above) = (OnScreen(Effects.Corruption, "Corruption"), Party + V(0, -58));
        // The result of this chain is dropped, so it relies on the calls changing film itself. The
        // six pools start at frames 0, 4 and on to 20, from x = -66 to 134, at heights that
        // alternate between 40 and 30, and all last until 88.
        film.Sound(0, "darkness").Sound(18, "ink drips").Sound(36, "ritual").Shake(56).Glare(36, "violet1", 16)
            .Times(6, i => film.Stay(Swirl(Abyss, 36, 0.32f, 24), i * 4, 88, V(-66 + i * 40, 40 - i % 2 * 10), each: 3))
            .Stream(Letters(Dusk), 14, 62, 20, Party + V(0, 40), above, 56, lasts: 16);
        // Five sizes of seven frames each fill 22 to 57 exactly. The bubble then trembles until 68
        // and falls until 74, where ink, letters and sound break out; changing one length shifts
        // all that follows.
        return film.Move([.. ((float[])[0.4f, 0.7f, 1, 1.4f, 1.8f]).SelectMany(zoom => _unsaid.Draw(0, zoom))], 22, 57, _ => above, each: 7, appears: 4)
            .Tremble(_unsaid.Draw(0, 1.8f), 57, 68, above).Drop(_unsaid.Draw(0, 1.8f), 68, 74, above, Party)
            .Among(AmongParty, Pyre(Abyss, 24, 76), 72, 0, V(0, 5)).Among(AmongParty, Splat(BlackInk, 36), 74, 1).Scatter(Letters(Dusk), 74, 10, Party, 76, 18)
            .Lit(Dusk, "curse").Sound(74, "ink").Quake(Dusk);
    }

    private static IEnumerable<Film> Baramon()
    {
        // Each call makes a new crystal and returns the first picture of its drawing, so the large
        // one is fetched once, outside the loop that shows it.
        Canvas Amber(float zoom) => new Prop(model => model.Part(Dusk, "0,-44! 24,-24! 24,22! 0,42! -24,22! -24,-24!", "crystal", 0.5f, bands: Form.Metal,
            folds: "0,-44 0,42 1.6 2; -24,-24! 0,-12! 24,-24! 1.4 1.6; -24,22! 0,30! 24,22! 1.4 1.6")).Draw(0, zoom)[0];
        var stasis = OnHero(Effects.Stasis, "Stasis").Stay(Circle(Dusk), 0, 36, _ground).Orbit([Amber(0.2f)], 0, 25, 6, default, (46, 14), 0.8f)
            .Sound(0, "ritual");
        var crystal = Amber(1);
        // The crystal stands on frames 23 to 38. Its opacity is 0.75 up to i = 10, then drops
        // evenly: 5/6 of that at i = 11 and 1/6 at i = 15.
        yield return stasis.Times(16, i => stasis.Show(crystal, 23 + i, V(0, 2), 0.75f * MathF.Min(1, (16 - i) / 6f))).Play(Ring(Dusk, 46), 25, each: 2)
            .Play(Twinkle(Dusk, 16), 26, V(-14, -24), each: 2).Lit(Dusk, "time stops");

        yield return Crushed(Effects.Crush, "Crush", _unsaid.Draw(0, 1.1f));
        yield return Crushed(Effects.CrushAll, "Crush all", _unsaid.Draw(0, 0.9f));
        var pound = OnHero(Effects.Pulverize, "Pulverize").Play(Explosion(Abyss, 38), 7, each: 2);
        // Squaring t makes the hands start slowly and speed up. t * t reaches 0.27 at about t =
        // 0.52, near frame 7 of 14, where the explosion and the sound begin; the hands are then 20
        // from the middle on either side.
        yield return pound.Move(Hand.Draw(-90, 1.2f), 0, 14, t => V(-64 + 44 * During(t * t, 0, 0.27f), 0), fades: 4, appears: 2)
            .Move(Hand.Draw(-90, 1.2f).Flipped(), 0, 14, t => V(64 - 44 * During(t * t, 0, 0.27f), 0), fades: 4, appears: 2)
            .Hit(Dusk, "heavy hit", size: 36).Sound(7, "earth").Quake(Dusk).Scatter(Letters(Dusk), 8, 6, reach: 46);

        // Pick repeats the first picture four times, so the spike lingers as a stub before it
        // shoots up. Its seven pictures run from 16 to 22, and Hold takes over with the last one
        // at 23.
        yield return OnHero(Effects.Spike, "Spike").Stay(Swirl(Abyss, 30, 0.32f, 18), 0, 34, _ground).Drift(Drip(Storm), 4, 6, _ground, 20, 26, lasts: 10)
            .Sound(0, "darkness")
            .Play(Crystals(Shadow, 76).Pick(0, 0, 0, 0, 1, 3, 5), 16, V(0, 5)).Hold(Crystals(Shadow, 76)[^1], 23, 34, V(0, 5), fades: 5)
            .Hit(Dusk, "skewer", V(0, -10)).Shake(22);
        var nibs = OnHero(Effects.Nibs, "Nibs").Sound(0, "pen writes").Sound(4, "darkness", 70).Play(Splat(BlackInk, 38), 22, each: 2);
        // The nibs appear two frames apart but must strike together, so each turns its own t back
        // into a frame of the film: the last, with i = 4, runs from 8 to 31. Reach then brings
        // them all in between 19 and 22, when the ink splashes. The turn stays 90 behind the
        // direction: 180 and 270 for i = 2.
        yield return nibs.Times(5, i => nibs.Move(_nib.Draw(i * 36 + 108, 0.8f), i * 2, 32, t => Toward(i * 36 + 198, Reach(i * 2 + t * (31 - i * 2))),
            fades: 4, appears: 3))
            .Hit(Dusk, "skewer", size: 28).Sound(22, "ink").Quake(Dusk);

        // The swirl ends at 22, just as the claws begin on the party, while the stream of letters
        // runs on to 36 to cover the change.
        yield return OnScreen(Effects.AbyssalWind, "Abyssal wind").Sound(0, "wind", tempo: 60).Stay(Swirl(Abyss, 44, 1, 10), 0, 22, Foes + V(40, -8), each: 1)
            .Stream(Gust(Dusk)[2..4], 6, 34, 9, V(-60, 0), V(190, 0), 56, lasts: 11).Stream(Letters(Dusk), 6, 36, 16, V(-60, -6), V(190, 4), 54, lasts: 13)
            .Among(AmongParty, Claws(Abyss, 10, 70), 22, 1).Lit(Dusk, "dark fire").Glare(25, "violet2", 10);

        // They draw back, and then all write at once.
        static float Reach(float frame) => frame < 19 ? 26 + frame * 0.6f : 38 - 34 * During(frame, 19, 22);
    }

    /// <summary>
    /// All times follow effect.Lands, so one recipe serves skills that hit at different moments.
    /// With a hit at 20 the weight hovers from 0, comes down in the last quarter from 15, and
    /// trembles from 20 to 30.
    /// </summary>
    private static Film Crushed(Effect effect, string name, Canvas[] weight) => OnHero(effect, name)
        .Move(weight, 0, effect.Lands, t => V(0, -56 - 10 * Swell(t) + 30 * During(t, 0.75f, 1)), appears: 2)
        .Tremble(weight, effect.Lands, effect.Lands + 10, V(0, -16), fades: 4)
        .Play(Ring(Abyss, 46, 0.32f), effect.Lands, _ground, each: 2).Play(Splat(BlackInk, 34), effect.Lands, V(0, 10), each: 2)
        .Hit(Dusk, "heavy hit", V(0, 4)).Shake(effect.Lands);
}
