/*
 * Builds the films that belong to the course of a fight and not to any one fighter: defence, lucky
 * hits, sleep and the signs before an action. All lists them, and two patterns do the repeated
 * work. Nightcap draws the same sleep for a large and a small boss by multiplying sizes and most
 * places by one factor. Casting puts a ring and a small sign at a foe's corner, and its callers
 * choose only the sign, the tone and the sound.
 */
using Quillmere.Workshop.Data;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Airs;
using static Quillmere.Workshop.Animations.Blows;
using static Quillmere.Workshop.Animations.Film;
using static Quillmere.Workshop.Animations.Signs;
using static Quillmere.Workshop.Animations.Things;
using static Quillmere.Workshop.Animations.Tones;
using static Quillmere.Workshop.Animations.Ways;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>What the fight itself shows: blocks, dodges, lucky hits, making ready, and falling asleep.</summary>
internal static class FortuneFilms
{
    /// <summary>
    /// It is drawn facing left, with its head at x -13, and the film carries it from right to left,
    /// so it jumps head first.
    /// </summary>
    private static readonly Prop _sheep = new(model =>
    {
        model.Locks(Storm, "-5,4 -9,9 -13,10 1.8; 6,4 10,8 14,11 1.8", Edge.Hard);
        // Eight balls of wool, 45 degrees apart. X is taken from a radius of 8 and Y from one of
        // 4.4, which squashes the circle into an oval as wide as a sheep's body.
        for (int i = 0; i < 8; i++)
            model.Ball(Paper, Toward(i * 45, 8).X, Toward(i * 45, 4.4f).Y, 4.6f, 4.4f);
        // The large ball fills the hollow that the ring of wool leaves in the middle.
        model.Ball(Paper, 0, -1, 7, 4.6f).Ball(Storm, -13, -3, 4.6f, 3.6f, -0.4f).Ball(Paper, -10, -7, 3, 2.4f).Detail("w=bone6", "ww", -15, -4);
    });

    /// <summary>
    /// The brim lies around 0,0, so the place where the film puts the cap is the brow itself. It
    /// starts 46 above and has settled once half of its time is over, while the sideways swing
    /// shrinks to nothing by the end.
    /// </summary>
    private static readonly Prop _nightcap = new(model => model
        .Part(Frost, "-13,0! -9,-13 1,-20 13,-17 21,-5! 12,-9 13,0!", "cap", folds: "-10,-7 0,-9 11,-5 1.6 2; -5,-15 4,-15 10,-11 1.6 2")
        .Part(Paper, "-15,-2 0,-4 15,-2 15,3 0,2 -15,3", "brim", lift: 0.2f).Ball(Paper, 22, -3, 4, 4));

    /// <summary>
    /// The blocking shield starts at tick 0 without any flight, since the blow has its own film. A
    /// small boss's 0.6 brings the crescent from -38,-18 to -22.8,-10.8. For the frost sign only
    /// the first drawing of the flake is passed, as an array of one, because Casting expects a
    /// reel.
    /// </summary>
    public static IEnumerable<Film> All() =>
    [
        OnHero(Effects.Blocked, "Blocked").Hold(Front(Frost, 30).Flipped(), 0, 9, V(-22, 2), fades: 5).Tremble(Shield.Draw(0, 0.8f), 0, 11, V(-20, 2), fades: 4)
            .Play(Sparks(Sun, 26, 10), 0, V(-26, -2), each: 2).Sound(0, "blocked"),
        OnHero(Effects.Dodged, "Dodged").Play(Gust(Mist), 0, V(0, -10), each: 2).Play(Puff(Dust, 16, 0.4f), 0, V(-4, GROUND + 2), each: 2).Sound(0, "dodged"),
        OnHero(Effects.Returned, "Returned").Play(Ring(Frost, 34), 0, V(-16, 0), each: 2).Play(Twinkle(Frost, 22), 0, V(-20, 0), each: 2)
            .Fly(Envelope.Spinning(), 2, 14, V(-20, 0), V(-130, -4), 16, fades: 4).Sound(0, "reflected"),
        OnFoe(Effects.Critical, "Critical").Play(Burst(Rage, 38), 0, each: 2).Play(Burst(Sun, 22), 1, each: 2).Scatter(Star(Sun), 0, 5, reach: 42, lasts: 14)
            .Sound(0, "critical hit").Shake(0),
        OnScreen(Effects.CountingSheep, "Counting sheep")
            .Fly(_sheep.Turning(1, 18, 18, 8, 0, 0, -8, -18, -18, -18), 0, 18, Party + V(44, -44), Party + V(-52, -44), 26,
            fades: 3)
            .Sound(0, "falls").Glare(0, "night2", 14),

        Nightcap(Effects.BossSleeps, "A boss sleeps", 1),
        Nightcap(Effects.SmallBossSleeps, "A small boss sleeps", 0.6f),

        OnScreen(Effects.ChargeUp, "Charging").Sound(0, "Charge Up").Play(Ring(Fire, 46).Backwards(), 0, Foes, each: 2)
            .Play(Gather(Fire, 46, 0), 2, Foes, each: 2).Among(AmongFoes, Shafts(Fire), 6).Glare(12, "rust4", 6),
        OnScreen(Effects.Stirring, "Stirring").Among(AmongFoes, Glitter(Sun), 0, 1).Sound(0, "casting", 60),
        Casting(Effects.Casting, "Casting", Alarm(Sun), Sun, "casting"),
        Casting(Effects.CastingPoison, "Casting poison", Drip(Venom), Venom, "poison"),
        Casting(Effects.Whetting, "Whetting", Twinkle(Steel, 12), Steel, "Sword1"),
        Casting(Effects.CastingFrost, "Casting frost", Flake(Frost)[..1], Frost, "ice"),
    ];

    /// <summary>It comes down and settles on the brow. The boss is taken away when this ends, and its yawn and fading take 2.2 seconds.</summary>
    private static Film Nightcap(Effect effect, string name, float size) => new Film(effect, name, Aim.FoesHead)
        .Move(_nightcap.Swaying(8, size), 0, 68, t => V(MathF.Sin(t * 9) * 6 * (1 - t), -46 + 46 * Slowing(During(t, 0, 0.5f))), 6, 16, 6)
        .Pop(Crescent.Draw(0, size), 10, 68, V(-38, -18) * size).Drift(Snores(Moon), 22, 6, V(26, 12) * size, 8, 44, apart: 5, lasts: 21)
        .Play(Glitter(Moon, 40, -10), 8, V(0, 30) * size, each: 3).Play(Glitter(Sun, 40), 42, V(0, 30) * size, each: 3)
        .Sound(4, "moonlight", 60).Sound(44, "snore");

    /// <summary>Before nearly everything that a creature does, so it is over in a third of a second.</summary>
    private static Film Casting(Effect effect, string name, Canvas[] sign, Tone tone, string sound) =>
        new Film(effect, name, Aim.FoesCorner).Play(Ring(tone, 15), 0, V(-6, 4), each: 2).Pop(sign, 0, 11, V(-6, 4), each: 2).Sound(0, sound, 50, 130);
}
