/*
 * Builds the films for one singer's effects out of notes, rings, bells and sounds laid on numbered
 * frames. All yields them one by one, writing the simple ones in place and calling Attack,
 * Metronome and Wedding for the longer ones. A film is changed by the calls made on it, so where a
 * Times callback has to add to it, the film is first put in a variable. Frame numbers are the only
 * link between picture and sound, so steps that belong together must be moved together. The
 * wedding song has two films, one for the screen and one for each target.
 */
using Quillmere.Workshop.Data;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Airs;
using static Quillmere.Workshop.Animations.Film;
using static Quillmere.Workshop.Animations.Signs;
using static Quillmere.Workshop.Animations.Tones;
using static Quillmere.Workshop.Animations.Ways;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>Songs. Every one has its notes, and each its own way of bringing them.</summary>
internal static class CorinsFilms
{
    /// <summary>
    /// The clapper ball is centred at y 27 with radius 3.4, so it reaches to about 30 and shows
    /// below the rim, whose lowest point is 26.
    /// </summary>
    private static readonly Prop _bell = new(model => model.Ball(Iron, 0, 27, 3.4f, 3.4f).Ball(Brass, 0, 0, 3, 3)
        .Part(Brass, "0,1 7,4 9,14 11,21 15,26! -15,26! -11,21 -9,14 -7,4", "bell", bands: Form.Metal, folds: "-12,22 0,23 12,22 1.2 -1.6"));

    /// <summary>
    /// One outline makes both edges: down the right side at radius 13, in to radius 9, all the way
    /// round the hole, then out again and up the left side. The way out lies at x .4 and not at 0,
    /// so the two ends overlap and leave no slit in the band.
    /// </summary>
    private static readonly Prop _ring = new(model => model
        .Part(Brass, "0,-13 9,-9 13,0 9,9 0,13! 0,9! 6.4,6.4 9,0 6.4,-6.4 0,-9 -6.4,-6.4 -9,0 -6.4,6.4 .4,9! .4,13! -9,9 -13,0 -9,-9", "ring",
            bands: Form.Metal));

    /// <summary>
    /// This is an iterator, so nothing is drawn until somebody enumerates it, and each enumeration
    /// builds the films anew.
    /// </summary>
    public static IEnumerable<Film> All()
    {
        var ground = V(0, GROUND + 2);
        yield return Attack();
        yield return OnFoe(Effects.HolyNotes, "Holy blast").Move(Stave(Sun), 0, 20, t => V(58 - 30 * t, -6), fades: 4, appears: 3)
            .Sound(0, "lute chord", tempo: 150).Stream(Notes(Sun), 0, 18, 5, V(110, -8), V(8, -4), 10, lasts: 9).Play(Gather(Sun, 34), 8, each: 2)
            .Play(Pillar(Sun), 19, V(0, -4), each: 2).Play(Ring(Sun, 44, 0.32f), 20, V(0, GROUND - 6), each: 2).Hit(Sun, "Holy3", size: 28)
            .Glare(20, "gold6", 8).Scatter(Notes(Sun), 21, 6, reach: 44);
        yield return OnHero(Effects.WarmNotes, "Gentle verse").Stay(Circle(Life, 28), 0, 26, ground).Sound(0, "lute chord", 70)
            .Orbit(Notes(Life), 0, 26, 5, V(0, 26), (30, 18), rise: 60).Play(Ring(Life, 30, 0.32f), 14, ground, each: 2).Play(Glitter(Life), 14, each: 2)
            .Lit(Life, "healing");

        var waltz = OnHero(Effects.SlowNotes, "Slow waltz").Orbit([.. Notes(Ghost), .. Heart(Rose)], 0, 34, 6, V(0, 12), (30, 24), rise: 26);
        // Beats fall on frames 0, 7 and 14. The third gets the wider ring, 38 instead of 26, and
        // the glitter starts with it at 14; the chord's last figure climbs 75, 94, 113.
        yield return waltz.Times(3, beat => waltz.Play(Ring(Ghost, beat == 2 ? 38 : 26, 0.32f), beat * 7, ground, each: 2)
            .Sound(beat * 7, "lute chord", 55, 75 + beat * 19))
            .Play(Glitter(Ghost), 14, each: 2).Lit(Ghost, "healing");
        // The bell is heard twice, and each ring of light follows its sound closely: 2 then 4, 12
        // then 13. The snores scatter only at 24, after the pillar has begun at 22.
        yield return OnHero(Effects.WakingNotes, "Wake-up call").Pop(_bell.Swaying(24, 0.8f), 0, 30, V(0, -36), each: 2).Sound(2, "shop bell")
            .Sound(12, "shop bell", tempo: 120)
            .Play(Ring(Sun, 34), 4, V(0, -22), each: 2).Play(Ring(Sun, 34), 13, V(0, -22), each: 2).Drift(Notes(Sun), 4, 6, V(0, -14), 30, -36)
            .Play(Pillar(Sun, 14), 22, each: 2).Scatter(Snores(Moon), 24, 5, V(0, 20)).Play(Glitter(Sun), 26, each: 2).Lit(Sun, "wakes again");
        yield return Metronome();
        yield return Wedding();
        yield return OnHero(Effects.Wedding.PerTarget, "Confetti").Play(Ring(Rose, 32, 0.32f), 6, ground, each: 2)
            .Drift(Heart(Rose), 4, 4, V(0, 6)).Play(Glitter(Sun), 6, each: 2).Lit(Rose, "healing");
    }

    /// <summary>Five lines that wave like a ribbon.</summary>
    private static Canvas[] Stave(Tone tone) => Heat.Reel(4, tone, (heat, t) =>
    {
        // The lines lie 4 apart, from -8 to 8, and run from x -48 to 48 as s goes from 0 to 1. The
        // wave makes one whole turn on the way, so both ends have the same height and staves set
        // 96 apart join up.
        for (int line = -2; line <= 2; line++)
            heat.Stroke(s => V(96 * s - 48, line * 4 + MathF.Sin((s + t) * MathF.Tau) * 6), 0.45f, _ => 1, 1.1f);
    }).Sheer();

    private static Film Attack()
    {
        var (corin, place) = (HeroSheets.Corin, Visits.Before(64));
        // Nine strumming pictures of 3 frames take 27 frames from ARRIVED, and the held pose takes
        // over at 38. Three pictures make one strum of 9 frames, the same step as the notes below
        // use.
        var film = AtFoesFeet(Effects.CorinsAttack, "Corin's attack").RunsUp(corin, place)
            .Play(corin.Strike.Pick(0, 4, 3, 0, 4, 3, 0, 4, 3), Visits.ARRIVED, place, each: 3)
            .Hold(corin.Strike[1], 38, 44, place).Hold(corin.Strike[3], 44, 54, place).HopsBack(corin, 54, place);
        // Notes leave at 14, 23 and 32 and fly for 8 frames. Each starts circling one frame before
        // its flight ends, so it does not blink out between the two. The circles lie 6 apart in
        // height, and all end at 48, when the wave of sound reaches the chest.
        return film.Times(3, i => film.Sound(14 + i * 9, "lute chord", 65, 100 + i * 12)
            .Fly([Notes(Ghost)[i % 2]], 14 + i * 9, 22 + i * 9, place + V(-8, 6), V(18, -26), 14)
                .Orbit([Notes(Ghost)[i % 2]], 21 + i * 9, 48, 2, Visits.Chest - V(0, 10 - i * 6), (24, 14)))
            .Fly([Front(Ghost, 22).Flipped()], 44, 48, place + V(-18, 8), Visits.Chest).Sound(44, "lute chord", tempo: 150)
            .Hit(Ghost, "hit", Visits.Chest, 22).Scatter(Notes(Ghost), 47, 5, Visits.Chest, lasts: 14);
    }

    private static Film Metronome()
    {
        // Draws one still picture with the arm at the given turn. At comes after the case and
        // scale and before the arm, so only the arm and its weight lean.
        Canvas Beat(float turn) => new Prop(model => model.Part(Wood, "-4,-15! 4,-15! 11,12! -11,12!", "case", 0.4f)
            .Part(Paper, "-2,-12! 2,-12! 5,4! -5,4!", "scale", 0.2f, 0.2f, Edge.Soft, 0).At(Prop.MIDDLE, Prop.MIDDLE + 6, turn)
            .Part(Iron, "-.7,0! -.7,-24! .7,-24! .7,0!", "arm", lift: 0.4f).Ball(Brass, 0, -17, 2.6f, 2.6f)).Draw()[0];
        // The middle picture is used twice, giving -32, 0, 32, 0, so the arm swings back through
        // the centre instead of jumping when the four repeat.
        return OnHero(Effects.Metronome, "Metronome").Pop(((Canvas[])[Beat(-32), Beat(0), Beat(32)]).Pick(0, 1, 2, 1), 0, 28, V(0, -40), each: 2)
            .Sound(0, "clock ticks").Play(Ring(Frost, 30, 0.32f), 6, V(0, GROUND), each: 2).Play(Ring(Frost, 36), 14, each: 2)
            .Drift([.. Notes(Frost), .. Up(Frost)], 12, 4, V(0, 14), 24, lasts: 12).Lit(Frost, "shielded");
    }

    /// <summary>The song that he has never been asked for: bells, two rings, and petals over everybody.</summary>
    private static Film Wedding()
    {
        var (film, rings) = (OnScreen(Effects.Wedding, "Wedding song"), V(0, -50));
        // Stave i is centred at i * 96 - 192, from -192 to 192, which makes one ribbon 480 wide.
        // The rightmost starts at frame 2 and the leftmost at 10, so it unrolls to the left, the
        // way the notes stream.
        film.Times(5, i => film.Stay(Stave(Sun), 2 + (4 - i) * 2, 56, V(i * 96 - 192, -14), each: 3)).Sound(0, "lute chord").Sound(10, "lute chord", tempo: 134)
            .Stream(Notes(Rose), 2, 54, 10, V(170, -16), V(-170, -16), 14, lasts: 30).Sound(20, "lute chord", tempo: 150).Sound(8, "clock strikes", 70, 150);
        // Side mirrors everything: where the bell hangs, how it sways and where the ring comes
        // from. A ring starts 98 from the centre and comes in to 8.
        foreach (int side in (int[])[-1, 1])
            film.Pop(_bell.Swaying(22 * side), 6, 58, V(side * 62, -84), each: 4)
                .Move(_ring.Draw(), 12, 34, t => rings + V(side * (8 + 90 * (1 - Slowing(t))), 26 * Swell(t)), appears: 4);
        // The held rings take over at 34 on the spots where the moving ones stop, 8 to either
        // side. Their centres are then 16 apart and their radius is 13, so they overlap like
        // links.
        return film.Stay(Halo(Rose, 44), 34, 60, rings).Hold(_ring.Draw()[0], 34, 60, rings - V(8, 0), fades: 5)
            .Hold(_ring.Draw()[0], 34, 60, rings + V(8, 0), fades: 5)
            .Play(Ring(Sun, 46), 34, rings, each: 2).Glare(34, "rose4", 10).Sound(34, "light").Sound(42, "applause", 55)
            .Stream([.. Petal(Rose), .. Petal(Paper)], 26, 68, 16, V(20, -90), V(-6, 50), 180, lasts: 24);
    }
}
