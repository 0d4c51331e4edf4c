/*
 * Builds the films for a set of kitchen attacks and for a creature with tentacles, and returns
 * both groups through All. Props are drawn around a chosen origin, such as a fork's tip or an
 * arm's root, so the places in the films say where that point goes. Moving shapes such as the whip
 * and the noodles are computed as reels of heat from formulas in s, along the stroke, and t,
 * through the reel. Films that repeat a piece are kept in a local first, so that the lambda given
 * to Times can add to them.
 */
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

/// <summary>The kitchen brigade with its tools, and Octavia with her arms.</summary>
internal static class IslandFilms
{
    /// <summary>
    /// The prongs end near 0,0 and the grip reaches back to x -46, so the place given to Fly is
    /// where the tip goes in.
    /// </summary>
    private static readonly Prop _fork = new(model =>
        model.Part(Iron, "0,-7! -14,-7 -20,-2 -44,-2! -44,2! -20,2 -14,7 0,7! -13,4! -13,1.4! 2,0! -13,-1.4! -13,-4!", "fork",
        lift: 0.3f, bands: Form.Metal).Part(Wood, "-46,-3! -28,-3! -28,3! -46,3!", "grip"));

    private static readonly Prop _dumpling = new(model => model
        .Part(Paper, "0,-8! 4,-4 9,1 7,7 -7,7 -9,1 -4,-4", "dough", lift: 0.2f, folds: "0,-7 -4,0 1 -1.6; 0,-7 4,0 1 -1.6").Detail("k=night0", "k...k", -2, 2));

    /// <summary>Its root is at 0,0 and it reaches up.</summary>
    private static readonly Prop _arm = new(model =>
    {
        model.Part(Rose, "-8,0! -8,-16 -3,-30 -3,-39 -8,-41 -11,-36! -12,-43 -4,-47 4,-41 6,-29 5,-14 8,0!", "arm", lift: -0.2f);
        // Suckers that shrink towards the tip. The square of i makes them bend to the right ever
        // faster, with the arm: the first is at -5.6,-5 with radius 2.2, the last at -1.76,-31.4
        // with 1.32.
        for (int i = 0; i < 5; i++)
            model.Ball(Paper, -5.6f + i * i * 0.24f, -5 - i * 6.6f, 2.2f - i * 0.22f, 2.2f - i * 0.22f);
    });

    public static IEnumerable<Film> All() => [.. Kitchen(), .. Octavia()];

    private static IEnumerable<Film> Kitchen()
    {
        // The fork flies until 4 and then trembles in the same spot at the same angle, so it looks
        // stuck.
        yield return OnHero(Effects.Fork, "Fork").Hit(Sun, "skewer", size: 18).Fly(_fork.Draw(10), 0, 4, V(-44, -8), V(2, 0))
            .Tremble(_fork.Draw(10), 4, 14, V(2, 0), fades: 4);
        // A lash from x -46 to 10. The factor 1 - t flattens the wave until it is a straight line
        // at the end of the reel, and the width factor falls from 1 to 0.3 at the tip.
        var lash = Heat.Reel(7, Paper, (heat, t) =>
            heat.Stroke(s => V(-46 + s * 56, MathF.Sin(s * 7 - t * 9) * 20 * (1 - t) * Swell(s * 0.8f)), 2.6f, s => 1 - s * 0.7f));
        yield return OnHero(Effects.Whipped, "Whipped").Play(lash, 0, fades: 1).Hit(Sun, "whip", V(6, 0), 16).Play(Splat(Paper, 24), 5, each: 2);
        var nibble = OnHero(Effects.Nibble, "Nibble").Flash(5, "blood4");
        // Three bites at ticks 5, 9 and 13, climbing from y 14 through 0 to -14. Burst, jaw and
        // sound repeat the same tick, and the first two the same place, so change them together.
        yield return nibble.Times(3, i => nibble.Play(Burst(Sun, 12), 5 + i * 4, V(Spread(i) * 12, 14 - i * 14))
            .Snap(Jaw, 5 + i * 4, 0.5f, V(Spread(i) * 12, 14 - i * 14))
            .Sound(5 + i * 4, "bite", 70, 140 + i * 10));
        yield return OnScreen(Effects.DinnerIsServed, "Dinner is served").Sound(0, "shop bell").Sound(3, "steam").Among(AmongFoes, Puff(Mist, 28), 0)
            .Scatter(_dumpling.Swaying(20), 1, 5, Foes, 54, 20);

        // The angle is in degrees: at t 0 the noodle covers 150 of them, at t 1 it covers 1650,
        // more than four and a half turns. Meanwhile the radius shrinks from 30 to 16 and the top
        // climbs from y 23.6 to -20.4, so it winds upwards and tightens.
        var noodles = Heat.Reel(5, Sun, (heat, t) =>
            heat.Stroke(s => Toward(s * 1500 * (t + 0.1f), 30 - 14 * t, 0.3f) + V(0, 28 - s * 44 * (t + 0.1f)), 1.7f, _ => 1, 0.9f));
        var snare = OnScreen(Effects.Noodles, "Noodles").Stream(Gust(Sun)[2..4], 0, 12, 5, Foes, Party, 30, lasts: 8).Sound(0, "thrown").Lit(Sun, "whip")
            .Sound(17, "slower");
        // The last drawing, fully wound, goes on trembling at each place until 30. Taking the
        // count from AmongParty.Length keeps the index within the array.
        yield return snare.Among(AmongParty, noodles, 6, 0).Times(AmongParty.Length, i => snare.Tremble([noodles[^1]], 16, 30, AmongParty[i], fades: 5));
    }

    private static IEnumerable<Film> Octavia()
    {
        var root = V(-34, GROUND + 4);
        // The arm draws back to -36 before it whips round to 80, and the arc at 11 goes with that
        // forward swing. Its root stays put all the while.
        yield return OnHero(Effects.ArmsSwipe, "Arm's swipe").Play(Splat(Frost, 20), 0, root, each: 2).Sound(0, "water_exit")
            .Move(_arm.Turning(1.4f, 0, -12, -24, -32, -36, 10, 50, 72, 80, 80), 0, 20, _ => root, appears: 3, fades: 4).Play(Arc(Frost, 40, 84), 11, each: 2)
            .Hit(Rose, "tentacle");
        // Turning takes the size before the angles, but Draw takes the angle before the size. Both
        // use 1.6 here, and 72 carries on from 60, so the arm doesn't jump at tick 3.
        yield return OnHero(Effects.ArmsSmash, "Arm's smash").Play(_arm.Turning(1.6f, 10, 35, 60), 0, root - V(10, 12))
            .Tremble(_arm.Draw(72, 1.6f), 3, 13, root - V(10, 12), fades: 4)
            .Play(Splat(Frost, 34), 3, V(0, 16), each: 2).Hit(Sun, "tentacle", size: 28).Sound(3, "heavy hit").Shake(3);
        var grab = OnHero(Effects.SortedAway, "Sorted away").Stay(Swirl(Frost, 36, 0.32f), 0, 30, V(0, GROUND + 2)).Sound(0, "whirlpool", 70);
        var reaching = _arm.Turning(1.3f, -35, -28, -15, 0, 12, 22, 26, 26);
        // The second arm mirrors the first across x 0. The puff and the splat cover the moment
        // when the envelope leaves at 21, one tick before the arms are gone.
        yield return grab.Move(reaching, 6, 22, _ => V(-20, GROUND + 6), appears: 3).Move(reaching.Flipped(), 6, 22, _ => V(20, GROUND + 6), appears: 3)
            .Play(Puff(Frost, 34, 1), 18, each: 2).Play(Splat(Frost, 38), 20, each: 2).Fly(Envelope.Spinning(1.2f), 21, 35, default, V(-120, -10), 34, fades: 3)
            .Lit(Frost, "tentacle").Sound(28, "letterbox");
        // A single drawing of the splat is held from 14 to 30, so a stain stays behind when the
        // splash has played.
        yield return OnHero(Effects.Ink, "Ink").Fly(Comet(BlackInk, 10, 7), 2, 12, V(-120, -24), V(-2, -14), 12).Sound(1, "thrown")
            .Play(Splat(BlackInk, 36), 12, V(0, -12), each: 2)
            .Hold(Splat(BlackInk, 20)[1], 14, 30, V(0, -16), fades: 6).Drift(Drip(Storm), 16, 4, V(0, -6), 10, -34, lasts: 12).Lit(Storm, "ink");
        yield return OnScreen(Effects.ArmGrows, "An arm grows").Sound(0, "water_exit").Sound(3, "tentacle", 60)
            .Among(AmongFoes, Splat(Frost, 32), 0, 2, V(0, 16))
            .Among(AmongFoes, Ring(Frost, 36, 0.32f), 1, 2, V(0, 26));
        yield return OnFoe(Effects.Soaking, "Soaking").Play(Ring(Ghost, 38, 0.32f), 0, V(0, 24), each: 2)
            .Drift([.. Bubbles(Ghost), .. Cross(Life)], 0, 8, V(0, 20), 26, 46, apart: 1).Lit(Life, "healing");
    }
}
