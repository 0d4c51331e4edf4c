/*
 * Builds the films for what creatures do to a hero or to the whole party, from single blows to
 * attacks that cross the screen, and hands them out through All. A film starts from an effect and
 * a name, and chained calls add drawings and sounds at given ticks and places, where negative y is
 * up. The calls change the film they are made on and return it, which the loop in Wide relies on.
 * Stamped, Stare and Drained are patterns that tie their ticks to effect.Lands, and SkyFilms
 * builds on Stamped and Drained as well.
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

/// <summary>Teeth, claws and bad manners, for whoever has them. Blows come from the left.</summary>
internal static class CreatureFilms
{
    /// <summary>
    /// The outline is symmetrical about 0,0, so the pillow turns about its own middle when it is
    /// spun.
    /// </summary>
    private static readonly Prop _pillow = new(model => model
        .Part(Paper, "-17,-12! 0,-10 17,-12! 15,0 17,12! 0,10 -17,12! -15,0", "pillow", lift: 0.15f, folds: "-16,-11 -9,-5 1.4 -2; 16,11 9,5 1.4 -2")
        .Stroke(Frost, 3, "-5,-10 -6,0 -5,10", "pillow").Stroke(Frost, 3, "5,-10 6,0 5,10", "pillow"));

    /// <summary>
    /// The spreads run the groups at once, Wide's iterator included, so the whole list is built
    /// when All is called, and an exception in one film loses them all.
    /// </summary>
    public static IEnumerable<Film> All() => [.. Bodily(), .. Nasty(), .. Eerie(), .. Wide()];

    /// <summary>
    /// Where a thing flies in and stays, one call ends on the tick at which the next begins. The
    /// sting's spike flies from 0 to 4 and trembles from 4 to 13 at the same angle and size, so it
    /// seems to stick; move one tick and the other has to follow.
    /// </summary>
    private static IEnumerable<Film> Bodily() =>
    [
        OnHero(Effects.Blow, "Blow").Play(Twinkle(Steel), 1, V(-28, -24)).Sound(5, "thrown", 60).Play(Arc(Steel, 40, 56, 12, 4), 7, V(-6, -6), each: 2)
            .Hit(Sun, "hit", size: 20),
        OnHero(Effects.Claws, "Claws").Play(Claws(Rage), 0, each: 2).Play(Sparks(Sun, 28, 10), 3, each: 2).Lit(Rage, "claws"),
        OnHero(Effects.Bite, "Bite").Hit(Sun, "bite").Snap(Jaw, 4),
        OnHero(Effects.Stab, "Stab").Play(Thrust(Steel), 1, each: 2).Hit(Sun, "skewer", size: 16),
        OnHero(Effects.Sweep, "Sweep").Play(Arc(Steel, 8, 90, -12, 6), 0, each: 2).Play(Sparks(Sun, 34, 12), 3, each: 2).Lit(Steel, "sword"),
        OnHero(Effects.Bash, "Bash").Play(Ring(Mist, 14).Backwards()[..3], 0).Play(Sparks(Sun), 4, each: 2).Hit(Fire, "heavy hit", size: 26)
            .Orbit(Star(Sun), 6, 22, 3, V(0, -28), (14, 14)),
        OnHero(Effects.Sting, "Sting").Hit(Venom, "sting", size: 14).Fly(Spike(Brass).Draw(100, 0.55f), 0, 4, V(-44, -8), default)
            .Tremble(Spike(Brass).Draw(100, 0.55f), 4, 13, fades: 4).Drift(Bubbles(Venom), 5, 3, default, 10, 22, lasts: 10),
        OnHero(Effects.Pillow, "Pillow").Fly(_pillow.Spinning(), 0, 10, V(-110, -8), V(-6, -16), 24).Sound(0, "thrown").Hit(Mist, "heavy hit", V(0, -14))
            .Fly(_pillow.Draw(70), 10, 18, V(-8, -16), V(-26, 24), 10, fades: 4).Drift(Feather.Swaying(30, 0.8f), 10, 7, V(0, -26), 30, -44, apart: 1),
        Stamped(Effects.Stamped, "Stamped"),
        OnHero(Effects.Trampled, "Trampled").Play(Puff(Dust, 30, 0.5f), 0, V(0, 20), each: 2).Hit(Sun, "heavy hit", V(0, 6), 20)
            .Scatter(Page.Spinning(0.7f), 3, 4),
    ];

    /// <summary>
    /// The stamp comes down until effect.Lands and is lifted over the ten ticks after it, while the
    /// seal shows from two ticks after landing. With t squared the lift starts slowly: y is -10 at
    /// first, -19 half way and -46 at the end.
    /// </summary>
    public static Film Stamped(Effect effect, string name) => OnHero(effect, name)
        .Move(RubberStamp.Draw(), 0, effect.Lands, t => V(0, -34 - 18 * Swell(t * t)), appears: 2)
        .Pop(Seal.Draw(), effect.Lands + 2, effect.Lands + 18, V(0, -4)).Hit(Rage, "stamp", V(0, -14)).Sound(effect.Lands, "heavy hit", 70)
        .Move(RubberStamp.Draw(), effect.Lands, effect.Lands + 10, t => V(0, -10 - 36 * t * t), fades: 4);

    /// <summary>
    /// The spit reaches its target at 12, the tick at which the splat starts. The beam waits until
    /// 11 so that the fire can gather first at its far end.
    /// </summary>
    private static IEnumerable<Film> Nasty() =>
    [
        OnHero(Effects.Spit, "Spit").Fly(Comet(Venom, 15, 5), 2, 12, V(-120, -14), V(-4, -4), 18).Sound(1, "thrown", 60, 130).Play(Splat(Venom), 12, each: 2)
            .Drift(Bubbles(Venom), 15, 5, V(0, 6), apart: 1, lasts: 12).Lit(Venom, "poison"),
        OnHero(Effects.Coughing, "Coughing").Play(Puff(Venom, 22), 0, V(0, -14), each: 2).Drift(Down(Venom), 4, 3, V(0, -16), rise: -30, lasts: 12)
            .Lit(Venom, "weaker"),
        OnHero(Effects.Bogged, "Bogged").Play(Splat(Wood, 30), 1, V(0, GROUND - 8), each: 2).Drift(Down(Dust), 4, 3, V(0, -16), rise: -30, lasts: 12)
            .Lit(Dust, "slower"),
        OnHero(Effects.Scorched, "Scorched").Play(Pyre(Dusk, 16, 54), 0, V(0, 4), each: 2).Lit(Dusk, "dark fire"),
        Stare(Effects.Staring, "Stare", Dusk).Drift(Down(Dusk), 13, 3, V(0, -16), rise: -30, lasts: 12).Lit(Dusk, "weaker"),
        OnHero(Effects.Beam, "Beam").Play(Gather(Fire, 30, 9), 0, V(-96, 0), each: 2).Sound(0, "casting", 70, 80)
            .Move(Beam(Fire), 11, 25, _ => V(-46, 0), each: 1, fades: 3)
            .Play(Pyre(Fire), 17, V(0, 4), each: 2).Play(Explosion(Fire), 13, each: 2).Lit(Fire, "lava").Quake(Fire),
    ];

    /// <summary>
    /// The shut eye stays until 9 but the open one is there from 5, in the same place and size, so
    /// the two overlap while it opens. The open eye lasts until 12 ticks after effect.Lands.
    /// </summary>
    public static Film Stare(Effect effect, string name, Tone tone) => OnHero(effect, name).Stay(ShutEye.Draw(0, 0.8f), 0, 9, V(-26, -34))
        .Tremble(Eye.Draw(0, 0.8f), 5, effect.Lands + 12, V(-26, -34), fades: 4).Play(Ring(tone, 36), 6, V(-26, -34), each: 2).Sound(5, "marked", 60, 70);

    /// <summary>
    /// The stroke runs from x -50 to 50, so a beam placed at -46 reaches from -96, where the fire
    /// gathers, to 4. Its strength grows from about 0.7 to 0.9 along the way, with a ripple of 0.12
    /// either side. The ripple moves one whole turn as t goes from 0 to 1, so the reel can repeat
    /// without a jump.
    /// </summary>
    private static Canvas[] Beam(Tone tone) => Heat.Reel(3, tone, (heat, t) => heat.Blob(V(-50, 0), 12, 1.3f)
        .Stroke(s => V(-50 + 100 * s, 0), 10, s => 0.7f + 0.2f * s + 0.12f * MathF.Sin(s * 22 - t * MathF.Tau), 1.2f), 192);

    /// <summary>
    /// Doom's clock holds each angle for 4 ticks, so the five steps from -150 to -30 fill 20 ticks
    /// and it stands at 0 from tick 20, just when the ring and the pyre begin.
    /// </summary>
    private static IEnumerable<Film> Eerie() =>
    [
        OnHero(Effects.Shadow, "Shadow strike").Stay(Swirl(Abyss, 34, 0.32f, 20), 0, 44, V(0, GROUND + 2)).Sound(0, "darkness")
            .Drift(Drip(Storm), 4, 8, V(0, 26), 26, 50).Move(Hand.Draw(-30), 14, 33, t => V(-30 - 8 * t, -34 - 12 * Slowing(t)), appears: 8)
            .Move(Hand.Draw(-50), 33, 42, t => V(-30, -36) + V(50, 56) * Slowing(t), fades: 4)
            .Play(Claws(Abyss, 50, 76), 33, each: 2).Hit(Dusk, "claws", size: 26).Sound(36, "dark fire", 70),
        Drained(Effects.Drain, "Drain", Dusk).Stay(Swirl(Abyss, 28, 1, 7), 0, 18).Lit(Dusk, "drained"),
        Drained(Effects.VampireBite, "Vampire bite", Rage).Hit(Rage, "bite", V(0, -10), 18).Snap(Fangs, 10, 0.9f, V(0, -10)).Sound(14, "drained"),
        Drained(Effects.SoulDrain, "Soul drain", Ghost).Play(Ring(Ghost, 34).Backwards(), 0, each: 2)
            .Move(Spook(Ghost).Swaying(10), 3, 22, t => V(-26 * t * t, -6 - 34 * t), fades: 8, appears: 3).Lit(Ghost, "drained"),
        OnHero(Effects.Haunting, "Haunting").Play(Puff(Ghost, 26, 0.3f), 0, V(0, GROUND), each: 3)
            .Orbit(Spook(Mist).Draw(0, 0.85f), 0, 24, 3, V(0, 8), (30, 22), rise: 30).Lit(Ghost, "ghost"),
        OnHero(Effects.Doom, "Doom").Pop(Clock.Turning(1, -150, -120, -90, -60, -30, 0, 0, 0, 0), 0, 32, V(0, -44), each: 4).Sound(0, "clock ticks")
            .Orbit(Letters(Dusk), 2, 21, 6, V(0, -4), (38, 10)).Play(Ring(Abyss, 44), 20, V(0, -44), each: 2).Play(Pyre(Abyss, 18, 50), 20, V(0, 4))
            .Drift(Snores(Dusk), 22, 3, V(10, -18), 8, 22, lasts: 12).Lit(Dusk, "clock strikes"),
    ];

    /// <summary>Something of the target flies over to the other side.</summary>
    public static Film Drained(Effect effect, string name, Tone tone) =>
        OnHero(effect, name).Stream(Comet(tone, 185, 3), effect.Lands + 1, effect.Lands + 19, 6, V(-2, -4), V(-110, -14), 16, lasts: 10);

    private static IEnumerable<Film> Wide()
    {
        // The range takes drawings 2, 3 and 4 of the puff and leaves out 5; the reel must have at
        // least five drawings or the slice throws.
        yield return OnScreen(Effects.Spray, "Spray").Stream(Puff(Venom, 30)[2..5], 0, 22, 9, V(0, 4), Party + V(50, 0), 38, lasts: 11).Sound(0, "poison mist")
            .Among(AmongParty, Puff(Venom, 34), 3).Drift(Bubbles(Venom), 8, 9, Party + V(0, 16), 56, apart: 1).Flash(3, "moss4");

        var tremor = OnScreen(Effects.Tremor, "Tremor").Sound(0, "earth trembles").Shake(0).Shake(13).Lit(Dust, "earth");
        // Picks by index from the crystals' reel, and goes back to drawing 2 at the end so that
        // the stone sinks again as it rose.
        Canvas[] heaving = Crystals(Stone, 46).Pick(2, 5, 5, 4, 2), dust = Puff(Dust, 30, 0.2f);
        // Six heaps, 38 apart from x -50 to 140 and 3 ticks after one another, with every second
        // one 16 higher. The stone starts a tick before its dust. The results of Play are dropped
        // here, because tremor itself collects the pieces.
        for (int i = 0; i < 6; i++)
            tremor.Play(heaving, i * 3 - 1, V(-50 + i * 38, 12 - i % 2 * 16), each: 2, fades: 2).Play(dust, i * 3, V(-50 + i * 38, 48 - i % 2 * 16), each: 2);
        yield return tremor.Scatter(Rock.Spinning(0.35f), 13, 8, Party + V(0, 24), 60);

        // The squared term makes the breakers gather speed: the first is at x -190 when t is 0, at
        // -77.5 half way and at 200 at the end. The second starts 4 ticks later and lower down,
        // and ends at 190.
        yield return OnScreen(Effects.Torrent, "Torrent").Among(AmongFoes, Ring(Frost, 44, 0.32f), 0, 4, V(10, 22)).Sound(0, "water_dive").Sound(16, "wave")
            .Move(Breaker(), 8, 52, t => V(-190 + 330 * t * t + 60 * t, -18), fades: 6, appears: 8)
            .Move(Breaker(), 12, 55, t => V(-190 + 330 * t * t + 50 * t, 16), fades: 6, appears: 8)
            .Stream(Envelope.Spinning(), 28, 56, 4, V(-40, -30), V(190, -34), 24, lasts: 16)
            .Among(AmongParty, Splat(Frost, 34), 40).Lit(Frost, "water_exit").Shake(40);

        var blaze = OnScreen(Effects.Blaze, "Blaze").Play(Gather(Dusk, 42, 10), 0, Foes + V(30, -10), each: 2).Sound(0, "darkness").Lit(Dusk, "dark fire")
            .Glare(20, "violet3");
        // The film needs a name of its own because the lambda adds to it. The index runs from 0,
        // so the small pyres start at 9, 11, 13 and 15, and the party's own follow at 17 as the
        // next step of the same trail.
        yield return blaze.Times(4, i => blaze.Play(Pyre(Dusk, 14, 40), 9 + i * 2, V(-46 + i * 26, 4 - i % 2 * 8)))
            .Among(AmongParty, Pyre(Dusk, 24, 76), 17, 1, V(0, 5));

        yield return OnScreen(Effects.Wail, "Wail").Shout(Moon, 0, 12, Foes + V(30, -6), Party + V(50, 0), 70, count: 4).Sound(0, "wail").Flash(5, "night4")
            .Shake(5).Stream(Letters(Moon), 0, 24, 9, Foes + V(40, -6), Party + V(40, 0), 44);
        yield return OnScreen(Effects.Rush, "Buffet").Sound(0, "gust").Sound(2, "wings").Flash(3, "sky5").Among(AmongParty, Gust(Wind), 0)
            .Stream(Gust(Wind)[2..4], 0, 18, 6, V(-50, 0), V(190, 0), 52, lasts: 8).Stream(Page.Spinning(), 0, 20, 8, V(-40, 6), V(200, -16), 48, lasts: 10);
        // Three reels of stars are joined into one array, so a single Stream can draw on all three
        // colours.
        yield return OnScreen(Effects.Dazzle, "Dazzle").Play(Twinkle(Frost, 34), 0, Foes + V(20, -10), each: 2).Sound(0, "starlight")
            .Stream([.. Star(Frost), .. Star(Rose), .. Star(Sun)], 4, 22, 12, Foes + V(24, -10), Party + V(20, 0), 40, lasts: 9)
            .Among(AmongParty, Shards(Frost, 30), 14).Lit(Frost, "ice bursts").Glare(14, "water6");
        // The drips start 100 above the party's middle and end 14 below it.
        yield return OnScreen(Effects.HotDrips, "Hot drips").Stream(Comet(Fire, 80, 4), 0, 22, 10, Party + V(-16, -100), Party + V(0, 14), 54, lasts: 9)
            .Sound(2, "lava").Among(AmongParty, Pyre(Fire, 14, 40), 11, 2, V(0, 5)).Lit(Fire, "fire");
    }
}
