/*
 * Builds the films for four groups of human opponents and returns them as one list through All.
 * Blades and bread are props of its own, and the rest is put together from shared drawings. Most
 * care goes into handing a thing from one call to the next: a bottle, a bomb or a stamp ends one
 * movement on the tick and at the place where the next begins. Draught is the common start of the
 * potions, and its callers add what the drink does once it has been poured.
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

/// <summary>Nash, Arger, Ziam and the captain: blades, debts, potions and rum.</summary>
internal static class PeopleFilms
{
    /// <summary>
    /// At angle 0 the point is up, at y -19, and the handle is below 0,0, so the blade turns about
    /// a spot near the guard. Turning from 20 to 160 brings the point from nearly upright to nearly
    /// straight down.
    /// </summary>
    private static readonly Prop _dagger = new(model => model.Part(Iron, "0,-19! 3,-8 2.6,4! -2.6,4! -3,-8", "blade", lift: 0.3f, bands: Form.Metal)
        .Part(Wood, "-1.6,5! 1.6,5! 1.6,14! -1.6,14!", "grip").Part(Brass, "-6,3.6! 6,3.6! 6,6! -6,6!", "guard").Ball(Brass, 0, 15, 2.8f, 2.8f));

    /// <summary>
    /// The colours are given as names, from dark to light, because this prop uses a ramp of its own
    /// and not one of the tones.
    /// </summary>
    private static readonly Prop _loaf = new(model => model.Part("earth1 earth2 earth3 gold4 gold5 gold6", "-17,3 -13,-6 0,-9 13,-6 17,3 10,7 -10,7", "loaf",
        folds: "-9,-7 -5,0 1.6 -2.4; -2,-9 2,-1 1.6 -2.4; 5,-8 9,-1 1.6 -2.4"));

    public static IEnumerable<Film> All() => [.. Nash(), .. Arger(), .. Ziam(), .. Pirates()];

    /// <summary>
    /// The loaf comes down in three ticks, one for each angle, and bounces off from 3 at the last
    /// angle, 25. The double strike crosses its arcs at 45 and 135, a right angle. The sine in the
    /// serrated blade's path outruns the steady 40 to the right at times, so the blade is pulled
    /// back and forth like a saw.
    /// </summary>
    private static IEnumerable<Film> Nash() =>
    [
        OnHero(Effects.Pommel, "Pommel").Hit(Sun, "heavy hit", V(0, -18), 22)
            .Move(_loaf.Turning(1, -50, -10, 25), 0, 3, t => V(-30 + 24 * t, -44 + 16 * t), each: 1)
            .Fly(_loaf.Draw(25), 3, 12, V(-4, -26), V(-22, -36), 6, fades: 4).Orbit(Star(Sun), 6, 22, 3, V(0, -28), (14, 14)),
        OnHero(Effects.PoisonBlade, "Poison blade").Fly(_dagger.Turning(1, 20, 70, 120, 160), 0, 8, V(-34, -26), V(14, 14), 8).Play(Arc(Venom, 45), 4, each: 2)
            .Play(Splat(Venom, 20), 7, each: 2).Drift(Bubbles(Venom), 10, 4, default, lasts: 12).Lit(Venom, "sword").Sound(9, "poison", 70),
        OnHero(Effects.DoubleStrike, "Double strike").Play(Arc(Steel, 45), 1, each: 2).Play(Arc(Steel, 135, bend: -14), 5, each: 2).Sound(3, "sword", 70, 120)
            .Hit(Frost, "sword", size: 20),
        OnHero(Effects.SerratedBlade, "Serrated blade").Play(Arc(Rage, 30, 76, 6), 4, each: 2).Lit(Rage, "sword").Sound(1, "Sword1", 60)
            .Move(_dagger.Draw(120), 0, 12, t => V(-26 + 40 * t + MathF.Sin(t * 18) * 6, -16 + 24 * t), fades: 3)
            .Scatter(Drip(Rage), 7, 5, reach: 26, lasts: 14),
        OnScreen(Effects.Lifeline, "Lifeline").Stay(Swirl(Abyss, 44, 1, 12), 0, 22, V(0, -10)).Play(Ring(Dusk, 46).Backwards(), 0, V(0, -10))
            .Stream(Comet(Dusk, 0, 4), 3, 22, 6, V(0, -10), Party, 26, lasts: 9).Sound(0, "summoned").Glare(5, "violet3"),
        OnScreen(Effects.Blizzard, "Blizzard").Sound(0, "blizzard").Stream(Gust(Frost)[2..4], 0, 44, 10, V(-120, -20), V(190, 14), 56, lasts: 12)
            .Weather(Shower(Mist, 25, 5, 1.7f), 6, 52, Party - V(20, 0)).Stream(Flake(Frost), 0, 46, 14, V(-110, -50), V(190, 30), 50, lasts: 16)
            .Among(AmongParty, Crystals(Frost, 56), 26, 0, V(0, 5)).Among(AmongParty, Shards(Frost), 38, 1).Sound(26, "ice").Lit(Frost, "ice bursts")
            .Glare(39, "water6"),
    ];

    /// <summary>
    /// Written with yield, so each film is a statement of its own; All still runs through the lot
    /// at once.
    /// </summary>
    private static IEnumerable<Film> Arger()
    {
        // The envelope lands at 5, and the puff, the pages and the second sound all start on that
        // tick.
        yield return OnFoe(Effects.BillArrives, "A bill arrives").Drop(Envelope.Draw(15, 1.3f), 0, 5, V(10, -70), default).Play(Puff(Paper, 24), 5, each: 2)
            .Scatter(Page.Spinning(0.7f), 5, 4).Sound(0, "letterbox").Sound(5, "summoned", 70);
        yield return OnFoe(Effects.TornUp, "Torn up").Play(Gather(Rage, 30, 4), 0, each: 2).Play(Arc(Paper, 95, 56, 3, 3), 8, each: 1)
            .Hit(Rage, "curtain torn open", size: 20).Scatter(Petal(Paper), 11, 12, reach: 34, lasts: 18);
        // The coins circle until 31, the tick at which the stamp comes to rest and the seal takes
        // its place; the sound of coins follows at 32.
        yield return OnFoe(Effects.Interest, "Interest").Stay(Circle(Rage, 26), 0, 40, V(0, 16)).Orbit(Coin.Draw(), 2, 31, 6, V(0, 12), (26, 8), rise: 30)
            .Sound(0, "ritual")
            .Drop(RubberStamp.Draw(0, 0.8f), 23, 31, V(0, -60), V(0, -4)).Hit(Rage, "stamp").Pop(Seal.Draw(0, 0.8f), 31, 44).Sound(32, "Coins");
        // The pages circle the foes until 22 but begin to stream away at 18, so the two overlap
        // and no gap shows. The bolts start at 28, the bursts at 30 and the coins at 31.
        yield return OnScreen(Effects.Overload, "Overload").Sound(0, "paper wings").Orbit(Page.Spinning(), 0, 22, 10, Foes, (20, 60), 0.6f)
            .Play(Gather(Volt, 46, 13), 8, Foes, each: 2)
            .Stream(Page.Spinning(), 18, 44, 16, Foes, Party + V(70, 0), 50, lasts: 11).Among(AmongParty, Bolt(Volt), 28, 1)
            .Among(AmongParty, Burst(Volt), 30, 1).Scatter(Coin.Draw(), 31, 8, Party, 60).Lit(Volt, "Thunder4").Quake(Volt);
        yield return OnHero(Effects.Rake, "Rake").Play(Claws(Steel, 25, 72), 0, each: 2).Hit(Sun, "claws", size: 16);
    }

    private static IEnumerable<Film> Ziam()
    {
        // What this and the next three potions add with a tick of its own starts at 21 or later,
        // when the pouring in Draught is nearly done.
        yield return Draught(Effects.CleansingPotion, "Cleansing potion", Wind).Drift(Bubbles(Wind), 21, 8, V(0, 16), apart: 1, lasts: 12).Lit(Wind, "light");
        yield return Draught(Effects.FirePotion, "Fire potion", Fire).Play(Pyre(Fire, 20, 60), 21, each: 1).Pop(Temper(Rage), 23, 36, V(-12, -32))
            .Lit(Fire, "fire");
        yield return Draught(Effects.VampiricPotion, "Vampiric potion", Rage).Drift(Drip(Rage), 23, 5, V(0, 10), apart: 1, lasts: 12).Lit(Rage, "stronger");
        yield return Draught(Effects.RangePotion, "Range potion", Life).Play(Ring(Life, 46), 23, each: 2).Play(Ring(Life, 46), 27, each: 2)
            .Lit(Life, "stronger");
        // The bottle comes down at 0,26 on tick 20, where and when the glass breaks and the splat
        // starts; the fire waits until 22 and the sparks until 25.
        yield return OnHero(Effects.DarkFire, "Dark fire").Fly(Bottle(Dusk).Spinning(), 4, 20, V(-130, -10), V(0, 26), 60).Sound(3, "thrown")
            .Sound(20, "glass breaks")
            .Play(Splat(Dusk, 22), 20, V(0, 26)).Play(Pyre(Abyss, 24, 76), 22, V(0, 5), each: 2).Play(Sparks(Dusk, 42), 25, each: 2).Lit(Dusk, "dark fire");
    }

    /// <summary>
    /// The bottle stands upright for two drawings, tips to -130 and stays there. It hangs at x 10
    /// and leans to the left, so the drops can fall at x 0, from y -30 to -8. They run from 11 to
    /// 23, and the shafts of light begin just before the last of them.
    /// </summary>
    private static Film Draught(Effect effect, string name, Tone filling) => OnFoe(effect, name).Sound(2, "jar opened", 70).Sound(10, "potion")
        .Pop(Bottle(filling).Turning(0.9f, 0, 0, -40, -90, -130, -130, -130, -130), 0, 24, V(10, -38))
        .Stream(Drip(filling), 11, 23, 4, V(0, -30), V(0, -8), 1, lasts: 5).Play(Shafts(filling, 18), 22, V(0, -6), each: 2);

    /// <summary>
    /// The bomb is thrown until 14, makes a low hop until 19, trembles until 27 and then bursts.
    /// Each stage starts where the last one ended. Light and quake are given 27 too, so a longer
    /// fuse means changing all of these. Pick leaves out some drawings to make the explosion
    /// shorter.
    /// </summary>
    private static IEnumerable<Film> Pirates() =>
    [
        OnFoe(Effects.Rum, "Rum").Pop(Bottle(Wood).Turning(1, -60, -110, -130, -130, -120, -130), 0, 18, V(14, -30)).Sound(0, "potion").Flash(1, "rust4")
            .Drift(Bubbles(Sun), 4, 6, V(0, -14), 16, 26).Orbit(Star(Sun), 12, 28, 3, V(0, -28), (14, 14)).Sound(16, "squeak", 60, 70),
        OnScreen(Effects.Bomb, "Bomb").Fly(Bomb.Spinning(), 0, 14, Foes, Party + V(-20, 30), 76)
            .Fly(Bomb.Spinning(), 14, 19, Party + V(-20, 30), Party + V(0, 30), 8)
            .Tremble(Bomb.Draw(), 19, 27, Party + V(0, 30)).Play(Sparks(Sun, 12, 8), 19, Party + V(7, 14)).Sound(0, "thrown").Sound(15, "steam", 60, 150)
            .Among(AmongParty, Explosion(Fire, 36).Pick(0, 1, 3, 5, 7), 27, 0).Lit(Fire, "bomb", 27).Quake(Fire, 27),
    ];
}
