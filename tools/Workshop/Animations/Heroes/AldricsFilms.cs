/*
 * Builds the films for one hero in two forms, each with its own sheet of poses. Most attacks share
 * a course: the hero runs up to a place right of the foe, stands there from Visits.ARRIVED, winds
 * up, strikes to the left and hops back. Swing, Knock and Revolve hold that course for both forms,
 * while the sheet, the tone and the sound differ. The poses follow each other without gaps, so the
 * end of one span must stay the start of the next. The remaining films show the hero's gestures, a
 * mark on a foe and a last defence.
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

/// <summary>What can be done with a gate, and with two axes once it is set down.</summary>
internal static class AldricsFilms
{
    private static readonly HeroSheet _aldric = HeroSheets.Aldric, _berserker = HeroSheets.Berserker;

    public static IEnumerable<Film> All()
    {
        // Swing works out its own place from the same 46, so the two numbers must stay equal or
        // the flashes drift away from the hero.
        var (place, chest) = (Visits.Before(46), Visits.Chest);
        yield return Swing(Effects.AldricsAttack, "Aldric's attack", _aldric).Play(Twinkle(Steel), 24, place + V(40, -28), each: 2)
            .Play(Arc(Steel, 115, bend: -16), 38, chest + V(2, -4), each: 2).Hit(Sun, "sword", chest, 18).Play(Sparks(Sun), 41, chest, each: 2);
        // The arcs and sounds here have fixed ticks, while the poses in Swing follow effect.Lands.
        // If the landing moves, these have to be moved by hand.
        yield return Swing(Effects.AxeAttack, "Berserker's attack", _berserker).Pop(Temper(Rage), 14, 30, place + V(-8, -36))
            .Play(Arc(Rage, 125, bend: -14), 31, chest, each: 2).Play(Arc(Rage, 55), 34, chest, each: 2).Sound(31, "axe", 70, 115).Hit(Fire, "axe", chest, 22);
        yield return Knock(Effects.GateBash, "Knock knock", _aldric, Sun, "gate slams");
        yield return Knock(Effects.AxeBash, "Berserker's knock", _berserker, Rage, "heavy hit");
        yield return Slam();
        yield return Leap();
        yield return Revolve(Effects.GateWhirl, "Revolving door", _aldric, Wind);
        yield return Revolve(Effects.AxeWhirl, "Berserker's whirl", _berserker, Rage);

        yield return Of(_aldric, Effects.ALDRIC_LIFTS_THE_GATE, "lifts the gate").Play(_aldric.Cast.Pick(0, 1, 3, 3, 0), 0, each: 3)
            .Play(Twinkle(Steel, 11), 3, V(14, -42), each: 2).Sound(2, "gate", 70);
        // The first pose stands for two ticks, then a single shouting pose trembles; it is wrapped
        // in an array because Tremble takes a reel.
        yield return Of(_berserker, Effects.BERSERKER_ROARS, "roars").Play(Flames(Rage, 38, 78), 2, V(2, 5), each: 3, fades: 3).Hold(_berserker.Cast[0], 0, 2)
            .Tremble([_berserker.Standing(_berserker.Poses.Cast with { Face = "shout" })], 2, 15).Sound(2, "growl");
        yield return OnHero(Effects.PolishedGate, "Not at home").Pop(Gate.Draw(), 0, 28, V(-20, GROUND + 5)).Sound(1, "door")
            .Play(Arc(Steel, 130, 50, 1, 3), 6, V(-20, 4)).Play(Ring(Frost, 40), 12, V(-20, 8), each: 2).Play(Twinkle(Frost, 16), 12, V(-22, 8), each: 2)
            .Sound(7, "key turns").Lit(Frost, "shielded");
        yield return ChalkMark();
        yield return LastStand();
    }

    /// <summary>
    /// The pose drawn back lasts from 20 until three ticks before the landing, so effect.Lands must
    /// be more than 23 for it to be seen. It slides to the right, away from the foe; the striking
    /// pose jumps 8 to the left and is there one tick before the blow lands.
    /// </summary>
    private static Film Swing(Effect effect, string name, HeroSheet hero)
    {
        var (place, hit) = (Visits.Before(46), effect.Lands);
        return AtFoesFeet(effect, name).RunsUp(hero, place).Hold(hero.Stand[0], Visits.ARRIVED, 17, place).Hold(hero.Strike[0], 17, 20, place)
            .Move([hero.Strike[1]], 20, hit - 3, t => place + V(7 * Slowing(t), 0)).Hold(hero.Strike[2], hit - 3, hit - 1, place)
            .Hold(hero.Strike[3], hit - 1, hit + 8, place - V(8, 0)).HopsBack(hero, hit + 8, place);
    }

    /// <summary>He knocks twice, as is only polite.</summary>
    private static Film Knock(Effect effect, string name, HeroSheet hero, Tone tone, string sound)
    {
        var place = Visits.Before(38);
        // The expression with makes a changed copy, so the sheet's own guard pose stays as it is.
        var shove = hero.Standing(hero.Poses.Guard with { Neck = V(-5, -36), Hand = V(-21, -31), OffFoot = V(-14, -2), Face = "shout", Wind = 6 });
        // The absolute sine gives two bumps in one turn, at t 0.25 and 0.75, and so two knocks
        // towards the foe. Then he draws back by up to 14 before the shove.
        var film = AtFoesFeet(effect, name).RunsUp(hero, place)
            .Move([hero.Guard[0]], Visits.ARRIVED, 23, t => place - V(7 * MathF.Abs(MathF.Sin(t * MathF.Tau)), 0))
            .Move([hero.Guard[1]], 23, 29, t => place + V(14 * Slowing(t), 0)).Hold(shove, 29, 38, place - V(8, 0)).HopsBack(hero, 38, place);
        return film.Times(2, i => film.Play(Ring(tone, 12), 14 + i * 5, V(12, -28)).Sound(14 + i * 5, "hit", 55, 130))
            .Fly([Front(tone, 26).Flipped()], 30, 36, Visits.Chest, Visits.Chest - V(30, 0), fades: 3).Hit(tone, sound, Visits.Chest + V(6, -4), 26)
            .Pop(Temper(Rage), 34, 48, V(-12, -46));
    }

    private static Film Slam()
    {
        var (place, gate) = (Visits.Before(62), Gate.Draw(0, 1.15f));
        // The gate turns upright as it rises, with 4 ticks for each angle, so it is already at 0
        // when the drop takes over at 29 with the same size of 1.15. It lands at 35, trembles
        // until 39 and is then held still.
        return AtFoesFeet(Effects.GateSlam, "Slam").RunsUp(_aldric, place).Hold(_aldric.Guard[1], Visits.ARRIVED, 14, place)
            .Hold(_aldric.Standing(_aldric.Poses.Cast with { Hand = V(-12, -54), Face = "shout" }), 14, 30, place)
            .Hold(_aldric.Strike[3], 30, 46, place).HopsBack(_aldric, 46, place).Sound(14, "thrown", tempo: 70)
            .Move(Gate.Turning(1.15f, 24, 12, 4, 0), 15, 29, t => Vector2.Lerp(V(40, -34), V(0, -58), Slowing(t)), each: 4, appears: 3)
            .Drop(gate, 29, 35, V(0, -58), V(0, 5)).Tremble(gate, 35, 39, V(0, 5)).Hold(gate[0], 39, 50, V(0, 5), fades: 6)
            .Play(Puff(Dust, 40, 0.25f), 34, V(0, 2), each: 2).Hit(Sun, "gate slams", V(0, -4), 30).Quake(Sun).Scatter(Star(Sun), 35, 5, V(0, -16), 46);
    }

    private static Film Leap()
    {
        var (place, landing) = (Visits.Before(84), Visits.Before(34));
        var aloft = _berserker.Draw(_berserker.Poses.Cast with { Hand = V(-10, -52), Gear = 50, Foot = V(10, -9), OffFoot = V(-8, -6), Face = "shout" });
        // Raising t to 1.5 delays the height: half way along, Swell is given only about 0.33. The
        // dust at x 84 marks the take-off and has to match the 84 in place.
        return AtFoesFeet(Effects.AxeSlam, "Berserker's leap").RunsUp(_berserker, place)
            .Tremble([_berserker.Guard[1]], Visits.ARRIVED, 19, place).Play(Puff(Dust, 18, 0.4f), 19, V(84, 0), each: 2).Sound(19, "jump", tempo: 70)
            .Move([aloft], 19, 33, t => Vector2.Lerp(place, landing, t) - V(0, 50 * Swell(MathF.Pow(t, 1.5f) * 0.94f)))
            .Hold(_berserker.Strike[3], 33, 45, landing).HopsBack(_berserker, 45, landing)
            .Play(Arc(Rage, 100, 88, -14, 8), 31, V(-2, -34), each: 2).Play(Pyre(Rage, 20, 64), 35, V(0, 4 - GROUND))
            .Hit(Fire, "axe", V(0, -12), 32).Sound(34, "earth").Quake(Rage).Scatter(Rock.Spinning(0.25f), 34, 6, V(0, -4), 44);
    }

    private static Film Revolve(Effect effect, string name, HeroSheet hero, Tone tone)
    {
        // A pose from the strike, one from the guard, and both mirrored: at one tick each they
        // make a full turn every four ticks.
        Canvas[] turning = [hero.Strike[3], hero.Guard[0], hero.Strike[3].Flipped(), hero.Guard[0].Flipped()];
        var start = V(0, -2);
        Vector2 Round(float t) => start + V(-108 * Swell(t), 22 * MathF.Sin(t * MathF.Tau));
        // The hero circles from 16 to 46, which is 29 steps, and the whirlwind from 18 to 44,
        // which is 25. The formula (2 + t * 25) / 29 gives it the hero's own t at every tick, so
        // it stays with him. Change one of these ticks and the formula must change too.
        return OnScreen(effect, name).RunsUp(hero, start).Hold(hero.Strike[1], Visits.ARRIVED, 16, start).Sound(15, "whirlwind")
            .Move(Tornado(tone), 18, 44, t => Round((2 + t * 25) / 29) - V(0, 4), each: 1, fades: 4, appears: 4).Move(turning, 16, 46, Round, each: 1)
            .Move(Whirl(tone), 16, 46, t => Round(t) + V(0, 6), each: 1, fades: 2).Hold(hero.Guard[0], 46, 49, start).HopsBack(hero, 49, start)
            .Among(AmongFoes, Burst(Sun, 22), 28).Lit(tone, "many blades").Shake(30).Scatter(Page.Spinning(0.8f), 30, 6, Foes, 56, 20);
    }

    private static Film ChalkMark()
    {
        var chalk = Heat.Reel(9, Paper, (heat, t) =>
        {
            // The ring is drawn in the first half, then one stroke of the cross after the other.
            // Starting at -0.05 means a little of the ring is there in the first drawing, and
            // ending at 0.94 leaves the last one complete.
            float round = During(t, -0.05f, 0.5f), first = During(t, 0.5f, 0.72f), second = During(t, 0.72f, 0.94f);
            // It goes round 380 degrees while the radius grows from 19 to 22, so the end passes
            // outside the start, as in a circle drawn by hand.
            heat.Stroke(s => Toward(-100 + 380 * round * s, 19 + 3 * round * s), 1.8f, _ => 1);
            // The width is 0 until a stroke's turn comes; otherwise its starting point would show
            // as a dot.
            heat.Stroke(s => V(-11, -12) + V(23, 23) * first * s, first > 0 ? 2 : 0, _ => 1)
                .Stroke(s => V(11, -12) + V(-22, 24) * second * s, second > 0 ? 2 : 0, _ => 1);
            heat.Tear(0.4f, 1.2f);
        });
        // Nine drawings from tick 1 are over at 10, when the finished mark is held.
        return OnFoe(Effects.ChalkMark, "Chalk mark").Scatter(Petal(Paper), 10, 5, reach: 28).Play(chalk, 1).Hold(chalk[^1], 10, 28, fades: 6)
            .Sound(0, "pen writes").Lit(Mist, "marked");
    }

    /// <summary>For a moment the wall is back that his family has guarded the gate of.</summary>
    private static Film LastStand()
    {
        var tower = new Prop(model => model.Part(Stone,
            "-10,0! -9,-54! -13,-58! -13,-70! -8,-70! -8,-65! -3,-65! -3,-70! 3,-70! 3,-65! 8,-65! 8,-70! 13,-70! 13,-58! 9,-54! 10,0!",
                "tower", 0.7f, folds: "-10,-55 10,-55 1.2 -2; -10,-44 10,-44 1 -1.2; -10,-22 10,-22 1 -1.2; -10,-11 10,-11 1 -1.2")
            .Part(Storm, "-2,-28! -2,-37 0,-40 2,-37 2,-28!", "slit", lift: -0.8f).Locks(Red, "0,-72 6,-80 16,-76 3", Edge.Hard)).Draw();
        var film = OnHero(Effects.StandFast, "Last stand").Stay(Circle(Sun, 44), 0, 44, V(0, GROUND + 3)).Play(Gather(Sun, 44), 2, each: 2)
            .Sound(0, "earth trembles");
        // The right tower sets out at 9 and the left one at 11, but both land at 18 with their
        // dust. The film gathers the pieces itself, so the result isn't kept.
        foreach (int side in (int[])[-1, 1])
            film.Drop(tower, 10 - side, 18, V(side * 36, -50), V(side * 36, GROUND + 6)).Hold(tower[0], 18, 44, V(side * 36, GROUND + 6), fades: 8)
                .Play(Puff(Dust, 24, 0.35f), 18, V(side * 36, GROUND + 4), each: 2);
        return film.Play(Shafts(Sun, 20), 18, each: 2).Play(Ring(Sun, 46), 18, each: 2).Pop(Shield.Draw(), 19, 44, V(0, -46))
            .Play(Glitter(Sun, 34), 26, each: 2).Lit(Sun, "gate slams").Quake(Sun).Sound(22, "post horn");
    }
}
