/*
 * Builds the films for a weather mage: single spells on a foe, the bursting of her marks, two
 * spells over the whole screen and her two attacks. All yields them, with the longer ones in
 * methods of their own. Most strikes are built alike: something gathers overhead, falls or
 * flashes, and bursts on a set frame that sound, glare and debris share. Calls are not written in
 * order of time, for the frame given to each decides when it shows. Places are counted from the
 * target, or from Party and Foes in the films for the whole screen.
 */
using System.Numerics;
using Quillmere.Workshop.Data;
using Quillmere.Workshop.Fighters;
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

/// <summary>The weather, as forecast. Creatures borrow the four kinds of it, so these come from above and fit either side.</summary>
internal static class MirasFilms
{
    /// <summary>
    /// Shared by the single spells, so that they gather at one height and spread at one level.
    /// </summary>
    private static readonly Vector2 _sky = V(0, -58), _ground = V(0, GROUND - 4);

    /// <summary>
    /// The foot of the post is at 0,0 and the sign rises from there, so placing it at GROUND stands
    /// it on the floor. The post goes up to -20 and the rim comes down to -18, so no gap shows
    /// between them.
    /// </summary>
    private static readonly Prop _warning = new(model => model.Part(Iron, "-1,0! -1,-20! 1,-20! 1,0!", "post")
        .Part(Red, "0,-39! 12,-18! -12,-18!", "rim", 0.3f, 0.2f).Part(Paper, "0,-33.6! 7.4,-20.6! -7.4,-20.6!", "field", 0.1f, 0.3f, Edge.None, 0)
        .Detail("k=night0", "k..\n...\n.kk\n.kk", -2, -27));

    public static IEnumerable<Film> All()
    {
        yield return Attack();
        yield return Flurry();
        // The glow stays to 22 though the fireball leaves it at 19, so the sky does not go empty
        // at once. The ball lands at 25, where ring, explosion and glare begin; sparks follow at
        // 26 and the standing fire at 28.
        yield return OnFoe(Effects.Fire, "Fire").Play(Gather(Fire, 34, 11), 0, _sky, each: 2).Stay(Halo(Fire, 26), 11, 22, _sky).Sound(0, "fire", 60, 80)
            .Drop(Comet(Fire, 90), 19, 25, _sky, V(0, -4)).Play(Ring(Fire, 44, 0.32f), 25, _ground, each: 2).Play(Pyre(Fire), 28, V(0, -4), each: 2)
            .Play(Explosion(Fire), 25, each: 2).Play(Sparks(Fire, 46), 26, each: 2).Lit(Fire, "fire bursts").Glare(25, "rust4", 8);
        // The puff played backwards draws together into the cloud, which stays from 3. At 18 the
        // bolt falls and a pale cloud shows on the same spot for 3 frames, as if lit from within.
        yield return OnFoe(Effects.Lightning, "Lightning")
            .Play(Bolt(Volt, 66), 18, V(0, 10), each: 2).Play(Ring(Volt, 40, 0.32f), 19, _ground, each: 2)
            .Play(Puff(Storm, 28, 0.4f).Backwards(), 0, _sky).Stay([Cloud(Storm)], 3, 34, _sky).Play(Crackle(Volt, 14), 8, _sky, each: 2)
            .Hold(Cloud(Moon), 18, 21, _sky).Hit(Volt, "lightning", V(0, 8), 26).Glare(19, "water6").Stay(Crackle(Volt), 24, 36).Sound(2, "thunder", 45, 130);
        // The crystals grow from 14 at 2 frames a picture, which gives six pictures before the
        // last one is held at 26. It trembles from 31 and must be gone at 35, when the shards fly.
        // The flakes have a negative rise and so sink, from -22 to about 20.
        yield return OnFoe(Effects.Ice, "Ice").Stay(Circle(Frost), 0, 24, _ground).Orbit(Flake(Frost), 0, 22, 7, V(0, -22), (40, 16), rise: -42)
            .Sound(0, "wind", 60, 130)
            .Play(Crystals(Frost), 14, V(0, -4), each: 2).Hold(Crystals(Frost)[^1], 26, 31, V(0, -4)).Tremble([Crystals(Frost)[^1]], 31, 35, V(0, -4))
            .Sound(14, "ice").Play(Twinkle(Frost, 13), 25, V(1, -36), each: 2).Play(Puff(Mist, 34, 0.3f), 36, _ground, each: 2)
            .Hit(Frost, "ice bursts", size: 26).Play(Shards(Frost), 35, each: 2).Play(Glitter(Frost, 30, -12), 40, each: 1);
        yield return Rocks();
        // The hand climbs from -100 to 100 by the sixth picture, which shows from frame 22, and
        // then wavers. The orbs begin to stream out at 18, while it is still climbing.
        yield return OnScreen(Effects.Pressure, "Pressure").Stay(Swirl(Wind, 70, 0.3f), 0, 24, Party + V(0, 36)).Sound(0, "wind")
            .Pop(Clock.Turning(1, -100, -70, -30, 20, 70, 100, 90, 100), 2, 30, Party + V(0, -62), each: 4)
            .Play(Gather(Wind, 46, 2), 8, Party + V(0, -62), each: 2)
            .Sound(8, "steam", 60).Stream(Orb(Dusk, 4), 18, 36, 7, Party + V(0, -50), V(40, 112), 30, lasts: 10).Lit(Dusk, "Charge Up");
        yield return WholeSky();
        // Comet and rock both land at 10, when the ice breaks. The comet is turned to 120 degrees
        // to fit its path, 56 to the left and 100 down.
        yield return OnFoe(Effects.WholeSky.PerTarget, "All weathers").Play(Crystals(Frost, 52), 0, V(0, -4)).Hold(Crystals(Frost, 52)[^1], 6, 10, V(0, -4))
            .Sound(0, "ice", 70)
            .Drop(Comet(Fire, 120), 2, 10, V(56, -100), default).Drop(Rock.Spinning(0.8f), 3, 10, V(-36, -100), V(-6, -8)).Play(Bolt(Volt), 8, V(0, 8), each: 2)
            .Play(Explosion(Fire, 36), 10, each: 2).Play(Shards(Frost, 46), 10, each: 2).Lit(Volt, "fire bursts").Sound(9, "lightning", 70).Quake(Volt);

        yield return OnFoe(Effects.FireBursts, "Mark of fire").Play(Explosion(Fire, 28), 0, each: 2).Play(Sparks(Fire), 1, each: 2).Sound(0, "fire bursts");
        // Taking every second picture brings the crystals to full size in three steps. With the
        // last one shown twice there are four pictures, and the burst and shards start at 4.
        yield return OnFoe(Effects.IceBursts, "Mark of ice").Play(Crystals(Frost, 50).Pick(1, 3, 5, 5), 0, V(0, -8)).Play(Burst(Frost), 4, each: 2)
            .Play(Shards(Frost), 4, each: 2).Sound(3, "ice bursts");
        var hail = OnFoe(Effects.Hail, "Hail").Sound(5, "ice", 50, 130);
        // Stones fall at 0, 2, 4 and 6 and take 5 frames each. Landing and burst use the same
        // Spread(i), so each stone breaks where it came down, and each starts 20 further right,
        // which makes the hail slant.
        yield return hail.Times(4, i => hail.Drop(Bubbles(Frost)[1..], i * 2, i * 2 + 5, V(Spread(i) * 16 + 20, -70), V(Spread(i) * 16, -4))
            .Play(Burst(Frost, 11), i * 2 + 5, V(Spread(i) * 16, -4)));
    }

    /// <summary>A very local shower.</summary>
    private static Film Attack()
    {
        var (mira, place, cloud) = (HeroSheets.Mira, Visits.Before(66), V(0, -72));
        // The orb reaches the cloud's place at 22, just after the cloud has formed at 21. Each
        // picture of the rain is cut down to a narrow column, which keeps the shower under that
        // cloud. Three strike pictures of 2 frames lead from 42 to 48, where the last pose, the
        // bolt and the pale cloud meet.
        return AtFoesFeet(Effects.MirasAttack, "Mira's attack").RunsUp(mira, place).Hold(mira.Cast[0], Visits.ARRIVED, 14, place).Sound(13, "casting", 70)
            .Move(mira.Cast[1..], 14, 42, _ => place, each: 4).Play(mira.Strike.Pick(1, 1, 2), 42, place, each: 2).Hold(mira.Strike[3], 48, 56, place)
            .HopsBack(mira, 56, place).Fly(Orb(Frost, 3), 15, 22, place + V(-8, -38), cloud, 12)
            .Stay(Shower(Frost, 95, 7).Select(rain => rain.Cut(26, 18, 44, 56)).ToArray(), 27, 52, cloud + V(0, 38), each: 1).Sound(27, "wave", 40, 150)
            .Play(Bolt(Volt, 50), 48, Visits.Chest, each: 2).Play(Puff(Storm, 20, 0.4f).Backwards(), 18, cloud).Stay([Cloud(Storm, 24)], 21, 60, cloud)
            .Hold(Cloud(Moon, 24), 48, 51, cloud).Hit(Volt, "lightning", Visits.Chest, 20);
    }

    /// <summary>Three pokes, for the game counts a different one each time it shows this.</summary>
    private static Film Flurry()
    {
        var (mira, place) = (HeroSheets.BattleMage, Visits.Before(52));
        // Quarter turns from 20 give -70, -160 and -250. The next would be -340, which is 20
        // again, so the twirl repeats without a jump.
        Canvas[] twirling = [.. Enumerable.Range(0, 4).Select(i => mira.Standing(mira.Poses.Stand with { Hand = V(-14, -30), Gear = 20 - 90 * i }))];
        // She leans back by up to 8, then lunges 4, 6 and 8 towards the foe, each further than the
        // last. These poses start at 36, 40 and 45 and have to keep step with the blows listed
        // below.
        var film = AtFoesFeet(Effects.UmbrellaAttack, "Battle mage's attack").RunsUp(mira, place).Move(twirling, Visits.ARRIVED, 27, _ => place)
            .Sound(12, "whirlwind", 55, 140)
            .Orbit([Orb(Fire, 4)[1], Orb(Frost, 4)[1], Orb(Volt, 4)[1], Orb(Life, 4)[1]], 12, 35, 4, place + V(-14, 6), (30, 8), 1)
            .Move([mira.Strike[1]], 27, 36, t => place + V(8 * t, 0)).Hold(mira.Strike[3], 36, 38, place - V(4, 0)).Hold(mira.Strike[2], 38, 40, place)
            .Hold(mira.Strike[3], 40, 42, place - V(6, 0)).Hold(mira.Strike[1], 42, 45, place)
            .Hold(mira.Standing(mira.Poses.Strike with { Drawn = true }), 45, 52, place - V(8, 0)).HopsBack(mira, 52, place);
        // Each thrust starts a frame before its burst, so the blows at 37, 40 and 45 begin at 36,
        // 39 and 44. Lit is given its frame here because one film has three blows.
        foreach (var (frame, tone, high, size) in ((int, Tone, int, int)[])[(37, Fire, -26, 18), (40, Frost, -16, 18), (45, Volt, -24, 26)])
            film.Play(Thrust(tone, 3).Flipped(), frame - 1, V(4, high)).Play(Burst(tone, size), frame, V(0, high)).Lit(tone, "umbrella hits", frame);
        return film;
    }

    /// <summary>Nobody can say that there was no sign.</summary>
    private static Film Rocks()
    {
        var film = OnFoe(Effects.Rocks, "Rocks").Pop(_warning.Draw(), 0, 40, V(-30, GROUND)).Sound(0, "knock", 50).Sound(12, "rocks fall");
        // Each pebble falls for 7 frames, raises dust, then hops 7 more to 1.7 times its distance
        // from the middle: the one at 16 ends near 27, the one at -12 near -20. The last comes to
        // rest at 41, when the big rock is already down.
        foreach (var (frame, x) in ((int, int)[])[(12, 16), (18, -12), (23, 24), (27, 2)])
            film.Drop(Rock.Spinning(0.35f), frame, frame + 7, V(x, -100), V(x, 20)).Play(Puff(Dust, 11, 0.6f), frame + 7, V(x, 22))
                .Fly(Rock.Spinning(0.35f), frame + 7, frame + 14, V(x, 20), V(x * 1.7f, 26), 9, fades: 3);
        // The rock turns from -20 to 0 degrees at size 1.4 as it falls, so the trembling picture,
        // at 0 and the same size, follows on smoothly at 40, 4 lower. Dust and shaking start at
        // 39, and at 43 it breaks into pieces.
        return film.Drop(Rock.Turning(1.4f, -20, 0), 31, 40, V(0, -130), V(0, 0)).Tremble(Rock.Draw(0, 1.4f), 40, 43, V(0, 4))
            .Play(Puff(Dust, 38, 0.4f), 39, V(0, 20), each: 2).Hit(Sun, "earth", V(0, 12), 24).Shake(39)
            .Scatter(Rock.Spinning(0.5f), 43, 6, reach: 40, lasts: 12);
    }

    private static Film WholeSky()
    {
        var (film, cloud) = (OnScreen(Effects.WholeSky, "The whole sky"), Cloud(Storm, 42));
        // Bolts strike the first foe at 22 and the third at 33, each with its own glare, and the
        // second is flipped so that they differ. The comets are turned to 115 degrees to fit their
        // path, 46 left and 102 down. The tornado crosses the foes from 70 right to 60 left.
        film.Stay(Swirl(Dusk, 60, 0.35f), 0, 30, Party + V(0, 38)).Play(Pillar(Dusk, 10), 2, AmongParty[1] - V(0, 46), each: 2).Sound(0, "casting")
            .Weather(Shower(Frost, 115, 12), 16, 58, Foes).Sound(8, "thunder").Sound(16, "blizzard")
            .Move(Tornado(Wind), 18, 54, t => Foes + V(70 - 130 * t, -4), each: 1, fades: 5, appears: 5)
            .Stream(Comet(Fire, 115, 5), 24, 50, 5, Foes + V(40, -76), Foes + V(-6, 26), 46, lasts: 8)
            .Play(Bolt(Volt), 22, AmongFoes[0], each: 2).Play(Bolt(Volt).Flipped(), 33, AmongFoes[2], each: 2).Sound(22, "lightning", 70).Glare(22, "night5")
            .Glare(33, "night5");
        // Nine clouds, all from one picture, end 50 apart from -200 to 200, at heights that
        // alternate between -74 and -65. Each starts a frame after its left neighbour and slides
        // in from 60 further right during the first three tenths of its time, then stays put.
        return film.Times(9, i => film.Move([cloud], i, 62, t => V(i * 50 - 200 + 60 * (1 - Slowing(During(t, 0, 0.3f))), -74 + i % 2 * 9), fades: 8,
            appears: 6));
    }
}
