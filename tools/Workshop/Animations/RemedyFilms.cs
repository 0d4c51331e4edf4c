/*
 * Lists the battle films for effects on heroes and foes, and models the cup and the clover that
 * two of them show. A film starts with OnHero or OnFoe, which take the effect and a title, and
 * chained calls then add pictures, sounds and light, most with a starting time. Thrown holds the
 * chain shared by two bottles that differ mainly in their filling. All builds its list anew on
 * each call, while the props and the two anchor points are static and shared.
 */
using System.Numerics;
using Quillmere.Workshop.Data;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Airs;
using static Quillmere.Workshop.Animations.Elements;
using static Quillmere.Workshop.Animations.Film;
using static Quillmere.Workshop.Animations.Signs;
using static Quillmere.Workshop.Animations.Things;
using static Quillmere.Workshop.Animations.Tones;
using static Quillmere.Workshop.Animations.Ways;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>What medicine does, and whatever creatures do for each other. Most cures in this land are a little sleep.</summary>
internal static class RemedyFilms
{
    /// <summary>
    /// Offsets in which y grows downward: the drop of spring water falls from -70 to -22, so -42
    /// lies above the origin.
    /// </summary>
    private static readonly Vector2 _ground = V(0, GROUND), _overhead = V(0, -42);

    /// <summary>
    /// The cup is modelled upright, and the coffee film tips it through Turning. Part and Stroke
    /// both use the name "cup", so rename them together.
    /// </summary>
    private static readonly Prop _coffee = new(model => model.Locks(Paper, "7,-4 19,-3 5,5 1.8", Edge.Hard).Ball(Paper, 0, 8, 13, 2.4f)
        .Part(Paper, "-10,-7! 10,-7! 8,3 4,7! -4,7! -8,3", "cup", lift: 0.2f).Ball(Wood, 0, -6.4f, 8.6f, 2).Stroke(Red, 3, "-8,-1 0,0 8,-1", "cup"));

    private static readonly Prop _clover = new(model =>
    {
        model.Locks(Life, "0,0 1,10 6,17 1.4", Edge.Hard);
        // Five steps of 72 close the circle of 360, giving -90, -18, 54, 126 and 198; another
        // number of leaves needs another step.
        for (int i = 0; i < 5; i++)
            model.Ball("leaf0 leaf1 leaf2 leaf3 leaf4 leaf5", Toward(i * 72 - 90, 7).X, Toward(i * 72 - 90, 7).Y, 4.8f, 4.8f);
    });

    /// <summary>
    /// Times within a chain depend on one another and have to move together. In "Bottled thunder"
    /// the flight ends at 13 at (0, -52), where the trembling bottle takes over until 18, when the
    /// shards start from the same point. In "Spring water" the drop arrives at 12, just as the
    /// splat begins.
    /// </summary>
    public static IEnumerable<Film> All() =>
    [
        OnHero(Effects.Mended, "Nap").Stay(Circle(Life, 26), 0, 24, _ground).Pop(Crescent.Draw(0, 0.6f), 0, 18, _overhead)
            .Drift(Snores(Life), 2, 3, V(12, -30), 8, 22)
            .Sound(0, "snore", 45, 140).Play(Shafts(Life), 10, each: 2).Play(Glitter(Life), 12, each: 2).Drift(Cross(Life), 12, 3, V(0, 10), lasts: 12)
            .Lit(Life, "healing"),
        OnHero(Effects.Strengthened, "Stronger").Play(Gather(Fire), 0, each: 2).Play(Ring(Fire, 36, 0.32f), 12, _ground, each: 2)
            .Play(Shafts(Fire), 11, each: 2).Drift(Up(Fire), 11, 5, V(0, 14), 22, 46, apart: 1, lasts: 13).Lit(Fire, "stronger"),
        OnHero(Effects.Shielded, "Shielded").Play(Ring(Frost, 44).Backwards(), 2, each: 2).Orbit(Shield.Draw(0, 0.45f), 0, 13, 3, default, (36, 10))
            .Pop(Shield.Draw(), 11, 26).Play(Twinkle(Frost, 13), 14, V(-8, -11), each: 2).Lit(Frost, "shielded"),
        OnHero(Effects.Cleansed, "Cleansed").Drift(Bubbles(Wind), 0, 10, V(0, 26), 22, 56, apart: 1).Sound(0, "water1", 60).Play(Glitter(Wind), 12, each: 2)
            .Lit(Wind, "light"),
        OnHero(Effects.Reviving, "Coffee").Pop(_coffee.Turning(1, 0, 0, -25, -60, -75, -75, -75, -75), 0, 22, V(10, -26))
            .Play(Puff(Mist, 8), 0, V(10, -42), each: 2).Stream(Drip(Wood), 9, 19, 4, V(0, -20), V(0, 24), 2, lasts: 6).Sound(7, "potion")
            .Play(Pillar(Sun, 13), 15, each: 2).Scatter(Snores(Moon), 16, 4, V(0, 20)).Pop(Alarm(Sun), 18, 32, V(-14, -38)).Lit(Sun, "wakes again"),
        OnHero(Effects.Refreshed, "Spring water").Drop(Orb(Frost, 5), 3, 12, V(0, -70), V(0, -22)).Play(Splat(Frost, 24), 12, V(0, -18), each: 2)
            .Play(Ring(Frost, 34, 0.32f), 14, _ground, each: 2).Play(Glitter(Frost), 14, each: 2).Sound(10, "water1").Lit(Frost, "Recovery5"),
        OnHero(Effects.Charged, "Bottled noon").Pop(Bottle(Sun).Swaying(12), 0, 15, _overhead, each: 1).Sound(8, "jar opened")
            .Stay(Halo(Sun, 30), 11, 28, _overhead).Play(Glitter(Sun, 26, -20), 13, each: 2).Lit(Sun, "light").Glare(12, "gold6", 8),
        OnHero(Effects.Lucky, "Clover").Pop(_clover.Swaying(12), 0, 28, _overhead).Scatter(Star(Sun), 12, 5, _overhead, 30).Play(Glitter(Life), 12, each: 2)
            .Lit(Life, "starlight"),
        Thrown(Effects.Corroded, "Rust water", "earth0 rust1 rust2 earth3 rust4 earth5").Drift(Down(Fire), 15, 3, V(0, -22), rise: -34, lasts: 13)
            .Sound(15, "weaker"),
        Thrown(Effects.Poisoned, "Sour ink", Venom).Drift(Bubbles(Venom), 15, 6, V(0, 8), apart: 1, lasts: 13).Sound(15, "poison"),
        OnFoe(Effects.Thunderclap, "Bottled thunder").Fly(Bottle(Volt).Spinning(), 0, 13, V(110, -10), V(0, -52), 22).Sound(0, "thrown")
            .Tremble(Bottle(Volt).Draw(180), 13, 18, V(0, -52)).Sound(13, "jar opened").Play(Bolt(Volt, 56), 17, V(0, 6), each: 2)
            .Play(Shards(Frost, 22), 18, V(0, -52), each: 2).Hit(Volt, "Thunder4", V(0, 4), 28).Quake(Volt).Stay(Crackle(Volt), 23, 34),

        OnHero(Effects.Rested, "Rested").Drift(Snores(Life), 0, 3, V(6, -10), 6, 20, apart: 4).Play(Glitter(Life, 12, 10), 8, V(0, -6), each: 2)
            .Lit(Life, "healing", 8),
        OnHero(Effects.WellAgain, "Well again").Play(Ring(Life, 20, 0.4f), 0, V(0, 10), each: 2).Drift(Heart(Rose), 2, 5, default, 12, 26)
            .Lit(Life, "healing", 2),
    ];

    /// <summary>
    /// The parts are joined by effect.Lands: the flight ends then, and the splat and shards begin
    /// then. The filling colours bottle, splat and light, but the shards stay Frost. What the
    /// callers add starts at a fixed 15, so a changed Lands does not shift it.
    /// </summary>
    private static Film Thrown(Effect effect, string name, Tone filling) => OnFoe(effect, name).Sound(0, "thrown")
        .Fly(Bottle(filling).Spinning(), 0, effect.Lands, V(110, -6), V(2, -6), 36).Play(Splat(filling), effect.Lands, each: 2)
        .Play(Shards(Frost, 26), effect.Lands).Lit(filling, "glass breaks");
}
