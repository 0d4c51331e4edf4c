/*
 * Builds the films for two opponents, one with clocks, moon and stars, the other with post and
 * wind, and returns them through All. Two of the second one's films start from patterns in
 * CreatureFilms and add their own pieces, so a change to those patterns shows here too. Pieces
 * that repeat are added by Times, whose index from 0 shifts both the tick and the place.
 */
using System.Numerics;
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

/// <summary>Oriel, who has waited a century for stars, and the Inspector of Airmail.</summary>
internal static class SkyFilms
{
    /// <summary>
    /// The shared spot for what hangs above a hero, clocks and moon alike; the moonlight raises it
    /// by another 8.
    /// </summary>
    private static readonly Vector2 _overhead = V(0, -46);

    public static IEnumerable<Film> All() => [.. Oriel(), .. Inspector()];

    private static IEnumerable<Film> Oriel()
    {
        // One finished picture, not a reel, since Hold shows it unchanged. Its rim of 38 matches
        // the ring that plays before it, and the shine is an arc of 50 degrees, 7 inside the rim.
        var bubble = new Heat().Ring(default, 38, 1.7f).Stroke(s => Toward(200 + 50 * s, 31), 2.4f, Swell, 1.3f).Paint(Moon);
        yield return OnHero(Effects.TimeBubble, "Time bubble").Sound(0, "clock is wound").Orbit(Clock.Draw(0, 0.4f), 0, 16, 4, default, (46, 36), 1)
            .Play(Ring(Moon, 38), 6, each: 2).Hold(bubble, 15, 32, fades: 6).Play(Twinkle(Moon, 13), 15, V(-24, -26), each: 2).Lit(Moon, "time stops");
        yield return OnHero(Effects.Moonlight, "Moonlight").Play(Pillar(Moon, 17), 13, V(0, 4), each: 2).Stay(Halo(Moon, 30), 8, 28, _overhead - V(0, 8))
            .Pop(Crescent.Draw(), 0, 30, _overhead - V(0, 8)).Play(Glitter(Moon, 26, -16), 17, each: 2).Sound(0, "moonlight").Lit(Moon, "light");
        var stars = OnHero(Effects.Starlight, "Starlight").Sound(0, "starlight");
        // The stars set out at 0, 3 and 6 and land at 9, 12 and 15, each from 56 further left, so
        // they fall at a slant. The twinkle repeats the place and tick of landing, and the
        // scattered stars start with the last one.
        yield return stars.Times(3, i => stars.Drop(Comet(Sun, 60, 3 + i), i * 3, 9 + i * 3, V(-56 + Spread(i) * 14, -100), V(Spread(i) * 14, -4))
                .Play(Twinkle(Sun, 14), 9 + i * 3, V(Spread(i) * 14, -4)))
            .Hit(Sun, "Holy3").Scatter(Star(Sun), 15, 5);
        yield return OnHero(Effects.WrongTime, "Wrong time").Stay(Swirl(Moon, 38), 2, 24).Pop(Clock.Spinning().Backwards(), 0, 28, _overhead, each: 1)
            .Sound(0, "clock is wound", tempo: 140).Drift(Down(Moon), 15, 3, V(0, -14), rise: -30, lasts: 12).Lit(Moon, "slower");
        // The steps between the angles shrink from 60 to 6 before the clock stops at 0, so time
        // seems to run down. The crystals grow from 9, and their last drawing is held from 15.
        yield return OnHero(Effects.TimeStands, "Time stands").Pop(Clock.Turning(1, -150, -90, -50, -20, -6, 0, 0, 0, 0, 0), 0, 30, _overhead)
            .Sound(0, "clock ticks")
            .Play(Crystals(Moon, 52), 9, V(0, 5)).Hold(Crystals(Moon, 52)[^1], 15, 30, V(0, 5), fades: 8).Play(Ring(Frost, 44), 15, _overhead, each: 2)
            .Lit(Frost, "time stops").Glare(15, "night6");
    }

    private static IEnumerable<Film> Inspector()
    {
        // The stamp, its seal and their sounds come from Stamped; only the falling signs and the
        // clock are added.
        yield return CreatureFilms.Stamped(Effects.PostageDue, "Postage due").Drift(Down(Rage), 17, 3, V(0, -14), 26, -30, lasts: 12)
            .Sound(0, "clock is wound", 60);
        yield return CreatureFilms.Drained(Effects.Confiscated, "Confiscated", Wind).Play(Gather(Wind, 34, 6), 0)
            .Fly(Envelope.Spinning(), 5, 20, default, V(-120, -16), 24, fades: 3).Lit(Wind, "drained");
        yield return OnHero(Effects.AetherBurst, "Aether burst").Play(Gather(Wind, 44, 9), 1, each: 2).Play(Ring(Dusk, 44).Backwards(), 5, each: 2)
            .Sound(0, "casting")
            .Play(Explosion(Wind, 32), 15, each: 2).Play(Ring(Dusk, 46), 15, each: 2).Lit(Wind, "Flash2").Glare(15, "sky5", 8);
        yield return OnScreen(Effects.Airmail, "Airmail").Sound(0, "paper wings").Stream(Gust(Wind)[2..4], 0, 26, 7, V(-110, 0), V(190, -6), 54, lasts: 12)
            .Stream(Envelope.Swaying(16), 0, 30, 12, V(-110, -6), V(190, 0), 48, lasts: 15).Among(AmongParty, Burst(Wind, 16), 17, 1).Lit(Wind, "gust");
        var storm = OnScreen(Effects.Maelstrom, "Maelstrom").Sound(0, "whirlwind").Sound(14, "whirlpool")
            .Stay(Swirl(Wind, 84, 0.4f), 0, 50, Party + V(0, 24), each: 1);
        // Three whirlwinds start 120 degrees apart and turn 520 degrees, nearly one and a half
        // rounds, while the radius shrinks from 60 to 24. They set out at 6, 9 and 12 but all end
        // at 50, so the later ones move faster and the gaps between them change.
        yield return storm.Times(3, i => storm.Move(Tornado(Wind), 6 + i * 3, 50, t => Party + Toward(i * 120 + t * 520, 60 - 36 * t, 0.3f) - V(0, 6), 1, 6, 6))
            .Orbit(Envelope.Spinning(), 8, 50, 9, Party + V(0, 24), (76, 40), rise: 90).Among(AmongParty, Burst(Frost), 33, 1).Lit(Wind, "many blades")
            .Quake(Wind);
    }
}
