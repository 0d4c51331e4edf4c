/*
 * Builds the films for beasts, in four groups that All joins for AnimationRoom. A film starts from
 * OnHero, OnFoe or OnScreen, and chained calls place its pictures and sounds on frames. Films that
 * repeat something are kept in a local, so that the lambda given to Times can add to them. The
 * three breaths share Breath, which draws the gathering and the blowing, while the caller adds
 * what happens to the party. Impacts are tied to flights only by matching frame numbers.
 */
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

/// <summary>Hens, the basilisk, wasps, parcels with teeth, and all that has wings or lives in wax.</summary>
internal static class BeastFilms
{
    /// <summary>
    /// The hinge is at zero and the tips lie to the left, at x = -24, so an unturned beak pecks
    /// leftwards.
    /// </summary>
    private static readonly Prop _beak = new(model => model.Part(Brass, "0,0! -12,5 -24,6! -22,0!", "below", lift: -0.2f)
        .Part(Brass, "2,1! -6,-7 -24,-11! -22,0!", "above", bands: Form.Metal).Ball(Red, -24, -12, 5, 4).Ball(Red, -23, 9, 3, 5));

    /// <summary>Long enough to reach out of the screen. The sole is 46 below its middle.</summary>
    private static readonly Prop _foot = new(model => model.Locks(Paper, "-17,41 -25,41 -27,48 3; 0,43 0,47 1,52 3.4; 17,41 25,41 27,48 3", Edge.Hard)
        .Part("moss0 moss1 moss2 moss3 moss4 moss5", "-16,-52! 16,-52! 14,-20 9,4 10,23 21,35 20,43 9,40 0,46 -9,40 -20,43 -21,35 -10,23 -9,4 -14,-20", "foot",
            folds: "-7,29 -9,41 1.6 -2; 7,29 9,41 1.6 -2; -9,1 0,3 9,1 1.2 -1.6; -9,9 0,11 9,9 1.2 -1.6; -9,17 0,19 9,17 1.2 -1.6"));

    /// <summary>
    /// Drawn flying to the right, with the beak at x = 34; the angles given to Draw turn it from
    /// there.
    /// </summary>
    private static readonly Prop _wings = new(model => model
        .Part(Shadow, "34,0! 18,-5 8,-8 -6,-30 -30,-42! -20,-26! -28,-20! -16,-13! -18,-4 -44,0! -18,4 -16,13! -28,20! -20,26! -30,42! -6,30 8,8 18,5", "wings",
            0.5f, -0.3f));

    public static IEnumerable<Film> All() => [.. Henhouse(), .. Mouths(), .. Wurm(), .. Drakes()];

    private static IEnumerable<Film> Henhouse()
    {
        // Two rakes cross: the second is turned 45 further than the first and plays at half its
        // speed.
        yield return OnHero(Effects.HensRake, "Hen's rake").Sound(0, "hen").Drift(Feather.Swaying(30), 0, 7, V(-6, -34), 28, -50, lasts: 18)
            .Play(Claws(Sun, 70), 7).Sound(8, "claws", 60, 130).Play(Claws(Sun, 115), 12, each: 2).Hit(Rage, "claws", size: 18);
        // The sine makes four swings out and back. The beak is home at t = 0.25, 0.5 and 0.75,
        // about frames 5, 10 and 16, and pulls back up to 22 between them.
        var peck = OnHero(Effects.Peck, "Peck").Sound(0, "hen", tempo: 120).Hit(Sun, "peck", V(-2, -16), 22)
            .Move(_beak.Draw(20), 0, 21, t => V(-4, -16) - Toward(20, 22 * MathF.Abs(MathF.Sin(t * 4 * MathF.PI))), fades: 3, appears: 2);
        // Marks the first two pecks, at 5 and 10, each with a burst at the point that Hit uses
        // too.
        yield return peck.Times(2, i => peck.Play(Burst(Sun, 11), 5 + i * 5, V(-2, -16)).Sound(5 + i * 5, "peck", 60, 110 + i * 10));
        // The last picture of the growing ice is held until 28, or the crystals would vanish as
        // soon as their reel had played.
        yield return OnHero(Effects.HensSneeze, "Hen's sneeze").Sound(0, "hen", tempo: 80).Fly(Puff(Frost, 22)[..5], 2, 12, V(-90, -8), default).Sound(8, "ice")
            .Play(Crystals(Frost, 60), 9, V(0, 5)).Hold(Crystals(Frost, 60)[^1], 15, 28, V(0, 5), fades: 8).Play(Glitter(Frost), 15, each: 2)
            .Lit(Frost, "ice bursts");
        Canvas[] egg = new Prop(model => model.Part(Paper, "0,-9 6,-2 6,5 0,8 -6,5 -6,-2", "egg").Ball(Venom, 2, 1, 1.6f, 1.6f)
            .Ball(Venom, -2, -3, 1.2f, 1.2f)).Spinning();
        // The egg comes down at 15 on y = -24. Splash and shell start on that frame, the stench
        // two later, so a longer flight means moving all three.
        yield return OnHero(Effects.BadEgg, "Bad egg").Sound(0, "hen").Fly(egg, 2, 15, V(-120, 0), V(0, -24), 36).Play(Puff(Venom, 26), 17, V(0, -16), each: 2)
            .Play(Splat(Venom), 15, V(0, -20), each: 2).Scatter(Petal(Paper), 15, 6, V(0, -24), 26).Lit(Venom, "poison");
        // The stare itself comes from CreatureFilms; only the stone is added here. It grows from 9
        // and is held from 15, as the sneeze does with its ice.
        yield return CreatureFilms.Stare(Effects.Petrified, "Petrify", Stone).Play(Crystals(Stone, 44), 9, V(0, 5))
            .Hold(Crystals(Stone, 44)[^1], 15, 28, V(0, 5), fades: 8).Play(Puff(Dust, 30, 0.3f), 14, V(0, GROUND), each: 2).Lit(Stone, "earth");

        // The open eye comes in at 3 while the shut one stays until 6, so there is no empty moment
        // between them. Ring and sound mark the opening.
        yield return OnHero(Effects.BasilisksEye, "Basilisk's eye").Stay(ShutEye.Draw(0, 0.6f), 0, 6, V(0, -38))
            .Hold(Eye.Draw(0, 0.6f)[0], 3, 14, V(0, -38), fades: 4)
            .Play(Ring(Stone, 26), 3, V(0, -38), each: 2).Sound(3, "marked", 60, 70);
        var foot = _foot.Draw(0, 1.8f);
        // At a zoom of 1.8 the sole is about 83 below the middle of the foot. The middle stops at
        // -46, so the sole comes down near 37, between the burst at 34 and the dust at 42.
        // Changing the zoom means setting these heights again.
        yield return OnScreen(Effects.GreatFoot, "Trample").Sound(0, "growl").Drop(foot, 2, 15, Party + V(-20, -200), Party + V(-6, -46))
            .Tremble(foot, 15, 23, Party + V(-6, -46), fades: 3).Play(Puff(Dust, 40, 0.25f), 15, Party + V(-6, 42))
            .Play(Burst(Sun, 36), 14, Party + V(-6, 34)).Sound(14, "earth").Quake(Dust, 14);
        var flurry = OnHero(Effects.BladeFlurry, "Blade flurry").Sound(0, "many blades").Sound(20, "many blades", tempo: 115);
        Canvas[][] cuts = [Arc(Steel, 35), Arc(Steel, 150, bend: -14), Arc(Steel, 95)];
        // Nine cuts start every four frames, from 0 to 32, taking the three arcs in turn. Each
        // spark follows two frames after its cut, the last at 34, which leaves a short pause
        // before the final blow at 39.
        yield return flurry.Times(9, i => flurry.Play(cuts[i % 3], i * 4, V(Spread(i) * 10, Lot(i, 1, -12, 10)))
            .Play(Burst(Sun, 12), i * 4 + 2, V(Spread(i) * 14, 0)))
            .Hit(Steel, "sword", size: 30, frame: 39);
    }

    /// <summary>
    /// In the final sting the spike slowly draws back, then darts 30 forward in the last 15% of its
    /// way, from about frame 13. It trembles from 15, when the move is over.
    /// </summary>
    private static IEnumerable<Film> Mouths() =>
    [
        OnHero(Effects.Devoured, "Devour").Hit(Rage, "bite", size: 34).Snap(Jaw, 4, 1.6f).Shake(4).Scatter(Page.Spinning(0.7f), 5, 5, reach: 44),
        OnHero(Effects.Feast, "Feast").Hit(Rage, "bite", size: 26).Snap(Jaw, 5, 1.25f).Scatter(Drip(Frost), 6, 5).Sound(11, "growl", 60),
        OnScreen(Effects.Unpacked, "Unpacked").Sound(0, "chest").Play(Puff(Paper, 36), 1, Foes, each: 2).Scatter(Coin.Draw(), 2, 9, Foes, 56, 20)
            .Scatter(Envelope.Spinning(), 3, 4, Foes, 64, 20).Sound(3, "Coins"),
        OnScreen(Effects.Aura, "Aura").Sound(0, "light", 70).Play(Ring(Sun, 46, 0.4f), 0, Foes + V(0, 16), each: 2).Among(AmongFoes, Glitter(Sun), 1, 1),
        OnHero(Effects.FinalSting, "Final sting").Sound(0, "insects").Hit(Venom, "sting", size: 34).Quake(Venom).Play(Thrust(Venom, 7), 14, each: 2)
            .Move(Spike(Brass).Draw(95), 0, 15, t => V(-40 - 26 * Swell(t * t * 0.95f) + 30 * During(t, 0.85f, 1), -4 + MathF.Sin(t * 30) * 2), appears: 3)
            .Tremble(Spike(Brass).Draw(95), 15, 26, V(4, 0), fades: 5).Scatter(Letters(Venom), 15, 5),
    ];

    private static IEnumerable<Film> Wurm()
    {
        yield return OnFoe(Effects.Submerging, "Submerge").Sound(0, "lava").Play(Ring(Wax, 46, 0.32f), 0, V(0, 26), each: 3)
            .Play(Splat(Wax, 40), 0, V(0, 14), each: 2)
            .Drift(Bubbles(Wax), 8, 6, V(0, 28), 30, 16, lasts: 10);
        // Flight, splash and shake meet at frame 12; the seal appears at 15, once the splash has
        // begun to spread.
        yield return OnHero(Effects.WaxBall, "Wax ball").Fly(Comet(Fire, 25, 11), 1, 12, V(-130, -50), V(-4, -2), 16).Sound(0, "fire")
            .Play(Splat(Wax, 36), 12, each: 2).Hit(Fire, "lava", size: 26).Pop(Seal.Draw(), 15, 30).Shake(12);
        // A drop lasts nine frames, so the first have arrived before flames and wax break out at
        // 12, while the last are still being sprayed.
        yield return OnHero(Effects.WaxSpray, "Wax spray").Stream(Comet(Wax, 40, 4), 0, 18, 6, V(-90, -76), V(0, 4), 20, lasts: 9).Sound(0, "steam")
            .Play(Pyre(Fire, 15, 40), 12, V(0, 5), each: 2).Play(Splat(Wax), 12, each: 2).Lit(Fire, "lava");

        var rising = OnScreen(Effects.WurmComesUp, "The wurm comes up").Sound(0, "earth trembles").Shake(0).Shake(18)
            .Stay(Swirl(Wax, 66, 0.32f, 30), 20, 50, Party + V(0, 36));
        // Seven splashes trace the wurm's way under the floor: one every four frames, from x = -90
        // to 78, at heights that alternate between 40 and 32. The swirl opens at 20, before the
        // last of them, and the fire bursts out of it at 37.
        yield return rising.Times(7, i => rising.Play(Splat(Wax, 16), i * 4, V(-90 + i * 28, 40 - i % 2 * 8), each: 2))
            .Drift(Bubbles(Fire), 22, 8, Party + V(0, 36), 50, 24)
            .Among(AmongParty, Pyre(Fire, 26, 78), 37, 1, V(0, 5)).Among(AmongParty, Splat(Wax, 36), 40, 1)
            .Scatter(Rock.Spinning(0.5f), 40, 7, Party + V(0, 24), 70, 20).Lit(Fire, "fire bursts").Quake(Fire);
    }

    private static IEnumerable<Film> Drakes()
    {
        // The wyvern plays it on one hero and the drakes on the screen, so it strikes in the middle and sweeps on to where the party stands.
        var dive = OnScreen(Effects.Divebomb, "Divebomb").Sound(0, "wings").Fly(_wings.Draw(-50, 0.8f).Sheer(), 0, 12, V(-130, -10), V(-60, -150))
            .Stay(Circle(Rage, 36), 12, 40, V(0, GROUND + 2)).Sound(14, "howl", 60, 130).Sound(30, "gust")
            .Drift(Feather.Swaying(30), 12, 5, V(0, -70), 40, -70, apart: 3, lasts: 18)
            .Drop(Comet(Wind, 55, 15), 32, 41, V(-96, -140), V(6, 8)).Drop(_wings.Draw(55), 32, 40, V(-100, -146), V(-16, -24))
            .Fly(_wings.Draw(-8), 40, 47, default, V(220, -50), -22, fades: 2).Shout(Wind, 40, 6, V(20, 0), V(170, 0), 44, count: 2);
        var dust = Puff(Dust, 40, 0.3f);
        // The clouds start at 40, 41 and 42, each 62 further right and 4 lower, and so trail
        // behind the wings, which sweep to the right from 40 on. The dust is made once and serves
        // all three.
        yield return dive.Times(3, i => dive.Play(dust, 40 + i, V(i * 62, GROUND + i * 4), each: 2)).Hit(Sun, "heavy hit", size: 38).Quake(Wind);
        yield return Breath(Effects.VenomBreath, "Venom breath", Venom, "poison mist", 4).Among(AmongParty, Splat(Venom), 12).Sound(13, "poison");
        // The breath starts at 18 and its first billow arrives at 30, so the bolts wait until 32.
        // Whoever changes the start must move them too.
        yield return Breath(Effects.ShockBreath, "Shock breath", Volt, "thunder", 18).Among(AmongParty, Bolt(Volt), 32, 1).Among(AmongParty, Crackle(Volt), 37)
            .Lit(Volt, "lightning").Quake(Volt);
        yield return Breath(Effects.FrostBreath, "Frost breath", Frost, "blizzard", 16).Among(AmongParty, Crystals(Frost, 56), 22, 0, V(0, 5))
            .Among(AmongParty, Shards(Frost), 33, 1).Lit(Frost, "ice bursts").Glare(34, "water6");
    }

    /// <summary>
    /// The number blown is the frame on which the breath leaves the mouth; what comes before is
    /// spent gathering it.
    /// </summary>
    private static Film Breath(Effect effect, string name, Tone tone, string sound, int blown)
    {
        // The billow is the first six pictures of an explosion, cut off before it fades. The range
        // throws if the reel is shorter.
        var (mouth, billow) = (Foes + V(40, -14), Explosion(tone, 26)[..6]);
        // Gathering is stretched to fill the wait: 18 gives three frames to a picture and 16 gives
        // two. For 4 the whole division yields 0, which Max raises to one.
        var film = OnScreen(effect, name).Play(Gather(tone, 34, 8), 0, mouth, each: Math.Max(1, blown / 6)).Sound(blown, sound);
        // Ten billows leave one frame apart and fly for twelve, so a breath blown at 18 arrives
        // from 30 to 39. Spread fans out their ends across the party.
        return film.Times(10, i => film.Fly(billow, blown + i, blown + i + 12, mouth, Party + V(34, Spread(i) * 40), fades: 3));
    }
}
