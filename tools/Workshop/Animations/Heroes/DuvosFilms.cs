/*
 * Builds the films for an archer: her shots, her arrows striking a foe, her help for the party,
 * and a sun spell with one film for the screen and one for each target. All yields them and draws
 * the pose with the loosed bow once, for both shooting films and for Attack. Shots fly towards
 * negative x, and on the foe they come in from positive x, so the two kinds fit together. Visit
 * and HOPS_BACK are public because LastingSigns lays its ring at her feet for just the time she
 * stands before the foe.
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

/// <summary>Arrows with letters tied to them, plasters, and the sun.</summary>
internal static class DuvosFilms
{
    /// <summary>Where she stands when she has gone to a foe, and until which frame.</summary>
    public static readonly Vector2 Visit = Visits.Before(92);
    /// <summary>
    /// Attack ends her last pose and starts the hop back on this frame, and the ring in
    /// LastingSigns ends here too. It has to stay later than 47, when the arrow is loosed.
    /// </summary>
    public const int HOPS_BACK = 57;

    private static readonly HeroSheet _duvo = HeroSheets.Duvo;

    /// <summary>
    /// The lens is centred on 0,0 and the handle hangs from 17 to 35, so a film that places the
    /// spyglass places its lens. The rim is a single outline, radius 17 outside and 13.6 inside,
    /// whose ends overlap by .4 to close it.
    /// </summary>
    private static readonly Prop _spyglass = new(model => model.Part(Wood, "-2.4,17! 2.4,17! 3,33 0,35 -3,33", "handle")
        .Part(Brass, "0,-17 12,-12 17,0 12,12 0,17! 0,13.6! 9.6,9.6 13.6,0 9.6,-9.6 0,-13.6 -9.6,-9.6 -13.6,0 -9.6,9.6 .4,13.6! .4,17! -12,12 -17,0 -12,-12",
            "rim", bands: Form.Metal)
        .Locks(Frost, "-3,-10 -10,-9 -10,1 1.2", Edge.None));

    /// <summary>
    /// Strip and pad are both centred on 0,0, so two plasters turned opposite ways cross at their
    /// pads.
    /// </summary>
    private static readonly Prop _plaster = new(model => model
        .Part("skin2 skin3 skin4 skin5 skin6", "-13,-4.4! 13,-4.4! 16,0 13,4.4! -13,4.4! -16,0", "plaster", 0.4f)
        .Part(Paper, "-4,-3.4! 4,-3.4! 4,3.4! -4,3.4!", "pad", 0.4f, 0.3f, Edge.Soft, 0));

    public static IEnumerable<Film> All()
    {
        // The with expression makes a changed copy, so the Strike pose that the sheet holds stays
        // as it is.
        var loosed = _duvo.Standing(_duvo.Poses.Strike with { Drawn = false, OffHand = V(14, -42), Wind = 8 });
        var bow = V(-20, -3);
        yield return Attack(loosed);
        // Four pictures of 2 frames fill 0 to 8, and the loosed pose follows exactly when the
        // arrow leaves. The sound starts one frame earlier, at 7.
        yield return Of(_duvo, Effects.DUVO_SHOOTS, "shoots").Play(_duvo.Strike.Pick(1, 2, 3, 3), 0, each: 2).Hold(loosed, 8, 18).Hold(_duvo.Strike[0], 18, 21)
            .Play(Twinkle(Sun), 3, bow - V(8, 0)).Fly(Arrow.Draw(), 8, 11, bow - V(24, 0), bow - V(110, 0), fades: 1)
            .Play(Sparks(Sun, 16, 6, 0), 8, bow - V(6, 0)).Sound(7, "bow shot");

        var volley = Of(_duvo, Effects.DUVO_SHOOTS_THRICE, "shoots thrice").Hold(_duvo.Strike[0], 19, 23);
        // Each shot takes 6 frames, 3 to draw and 3 loosed, so arrows leave at 3, 9 and 15. The
        // whole-number division i / 2 gives 0, 0, 1, so only the last loosed pose runs a frame
        // longer, to 19, where the closing pose begins.
        yield return volley.Times(3, i => volley.Hold(_duvo.Strike[3], i * 6, i * 6 + 3).Hold(loosed, i * 6 + 3, i * 6 + 6 + i / 2)
            .Fly(Arrow.Draw(), i * 6 + 3, i * 6 + 6, bow - V(24, 0), bow - V(110, 0), fades: 1).Sound(i * 6 + 2, "bow shot", 70, 110 + i * 8));

        // Comet and arrow fly side by side and land at 12, and the thrust, blow and shake start
        // there. The Move with a fixed place is there to run the swaying pictures, so the arrow
        // quivers where it stuck.
        yield return OnFoe(Effects.ArrowHits, "Heavy arrow")
            .Fly(Comet(Sun, 180, 5), 8, 12, V(110, 0), V(14, 0)).Fly(Arrow.Draw(), 8, 12, V(104, 0), V(8, 0))
            .Play(Thrust(Sun, 6).Flipped(), 12, V(-8, 0), each: 2).Hit(Sun, "arrow hits", size: 28).Sound(12, "heavy hit", 70)
            .Move(Arrow.Swaying(5), 12, 28, _ => V(0, 0), each: 1, fades: 5).Scatter(Envelope.Spinning(0.8f), 13, 4).Shake(12);
        yield return OnFoe(Effects.QuickArrow, "Quick arrow").Fly(Arrow.Draw(-4), 3, 6, V(90, -7), V(14, -1))
            .Play(Thrust(Wind, 2).Flipped(), 4, V(24, -2)).Hit(Steel, "arrow hits", size: 16).Move(Arrow.Swaying(7), 6, 18, _ => default, each: 1, fades: 4);
        // The first plaster lands at 7 and is held at -35 degrees; the second sets out on that
        // frame and is held at 35 from 14, making a cross. Ring, shafts and drifting crosses wait
        // for the second.
        yield return OnHero(Effects.Bandage, "Plaster")
            .Play(Ring(Life, 30, 0.32f), 14, V(0, GROUND), each: 2).Play(Shafts(Life), 14, each: 2)
            .Fly(_plaster.Spinning(), 0, 7, V(-26, -34), V(0, -2), 10).Hold(_plaster.Draw(-35)[0], 7, 28, V(0, -2), fades: 5).Sound(7, "paper folds")
            .Fly(_plaster.Spinning(), 7, 14, V(26, -34), V(0, -2), 10).Hold(_plaster.Draw(35)[0], 14, 28, V(0, -2), fades: 5)
            .Lit(Life, "healing").Drift(Cross(Life), 14, 4, V(0, 6), lasts: 12);
        // The glass spirals in: the angle runs through 400 degrees, a little over one turn, while
        // the distance shrinks from 26 to 0. It ends on the foe's middle, so the larger held
        // picture can take over at 10 without a jump.
        yield return OnFoe(Effects.Spyglass, "Spyglass")
            .Move(_spyglass.Draw(-40), 0, 10, t => Toward(t * 400 - 40, 26 * (1 - t), 0.7f), appears: 2).Hold(_spyglass.Draw(-40, 1.25f)[0], 10, 24, fades: 5)
            .Play(Twinkle(Frost, 12), 10, V(-11, -11), each: 2).Pop(Alarm(Sun), 11, 24, V(22, -26)).Sound(0, "page turn").Lit(Frost, "marked");
        yield return OnHero(Effects.ElvenLight, "Elven focus").Stay(Circle(Life), 0, 30, V(0, GROUND + 2)).Play(Gather(Life, 42, 6), 4, V(0, -8), each: 2)
            .Orbit([.. Petal(Life), .. Petal(Sun)], 0, 20, 8, V(0, 26), (32, 14), rise: 52)
            .Play(Shafts(Sun), 16, each: 2).Hit(Life, "stronger", V(0, -8), 20).Drift(Up(Sun), 17, 3, V(0, 4), lasts: 12).Sound(0, "casting");
        yield return Sunrise();
        yield return SunStrike();
        yield return OnHero(Effects.Sunlit, "Sunlit").Play(Pillar(Sun, 12), 0, each: 2).Play(Glitter(Sun), 4, each: 2)
            .Drift(Feather.Swaying(20), 2, 3, V(0, -30), rise: -36).Sound(0, "wakes again");
    }

    private static Film Attack(Canvas loosed)
    {
        var (place, aslant) = (Visit, -14);
        // Her poses must meet end to end: the reading pose lasts to 25, four pictures of 3 frames
        // reach 37, the drawn bow is held to 47 and the loosed one to HOPS_BACK. The arrow flies
        // from 47 to 51, then rocks between -20 and -9 degrees, about the -14 it flew at.
        return AtFoesFeet(Effects.DuvosAttack, "Duvo's attack").RunsUp(_duvo, place)
            // She never shoots without reading the address.
            .Hold(_duvo.Standing(_duvo.Poses.Stand with { OffHand = V(-10, -40), Head = -6 }), Visits.ARRIVED, 25, place)
            .Pop(Envelope.Draw(-15, 0.8f), 12, 26, place + V(-15, -9)).Sound(12, "page turn", 60)
            .Play(_duvo.Strike.Pick(0, 1, 1, 2), 25, place, each: 3).Hold(_duvo.Strike[3], 37, 47, place)
            .Hold(loosed, 47, HOPS_BACK, place).HopsBack(_duvo, HOPS_BACK, place)
            .Play(Twinkle(Sun), 38, place + V(-28, -3), each: 2).Sound(46, "bow shot")
            .Fly(Arrow.Draw(aslant), 47, 51, place + V(-40, 0), Visits.Chest + V(8, -2)).Hit(Sun, "arrow hits", Visits.Chest, 20)
            .Move(Arrow.Turning(1, aslant - 6, aslant + 5), 51, 64, _ => Visits.Chest, each: 1, fades: 4)
            .Scatter(Envelope.Spinning(0.8f), 51, 1, Visits.Chest, lasts: 13);
    }

    /// <summary>One arrow goes up to the sun, and the sun answers.</summary>
    private static Film Sunrise()
    {
        var (sun, arrow) = (V(0, -58), ArrowOfLight(147));
        // The first arrow points up and left at 215 degrees and reaches the sun at 14, when halo,
        // ring, glare and light begin. The answering arrows point down and left at 147. They start
        // at 28 and last 8 frames each, so the bursts among the foes begin at 35, about when the
        // first one lands.
        return OnScreen(Effects.SunArrows, "Sunlight fury").Fly(ArrowOfLight(215), 4, 14, AmongParty[2] - V(20, 3), sun).Sound(3, "bow shot")
            .Stay(Halo(Sun), 14, 62, sun).Play(Ring(Sun, 46), 14, sun, each: 2).Glare(14, "gold5", 13).Sound(14, "light")
            .Orbit(Star(Sun), 18, 36, 8, sun, (30, 62), 0.55f)
            .Stream(arrow, 28, 60, 18, sun + V(-10, 0), Foes + V(-14, 8), 36, lasts: 8).Sound(28, "many arrows").Sound(40, "many arrows", 80, 115)
            .Among(AmongFoes, Burst(Sun, 16), 35, 4, V(8, -6)).Among(AmongParty, Glitter(Sun), 30);
    }

    private static Canvas[] ArrowOfLight(float way) => Heat.Reel(1, Sun, (heat, _) =>
    {
        // Distances are measured along the arrow's way, and a negative one lies behind its middle,
        // so the shaft runs from 12 ahead to 40 behind.
        heat.Ray(Toward(way, 12), Toward(way, -40), 2.4f, 1.2f);
        // Each side gets a barb and a feather. The barb goes from the tip at 16 to a point 60
        // degrees off at distance 8, which is 4 ahead and about 7 aside.
        foreach (int side in (int[])[-1, 1])
            heat.Ray(Toward(way, 16), Toward(way + side * 60, 8), 2.4f, 1.2f).Ray(Toward(way, -16), Toward(way + side * 11, -27), 1.6f);
    });

    private static Film SunStrike()
    {
        var film = OnFoe(Effects.SunArrows.PerTarget, "Sun strike");
        // The comet points straight down at 90 degrees, as its path does, and lands at 12. The
        // pillar starts one frame before, and the ring and the heavy sound with the landing.
        return film.Drop(Comet(Sun, 90, 9), 4, 12, V(0, -120), V(0, -4)).Play(Pillar(Sun, 20), 11, each: 2)
            .Play(Ring(Sun, 44, 0.32f), 12, V(0, GROUND - 6), each: 2)
            .Hit(Sun, "Holy3", size: 34).Sound(12, "heavy hit").Quake(Sun).Play(Glitter(Sun, 30), 18, each: 2);
    }
}
