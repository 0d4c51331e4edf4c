/*
 * Builds the background loops, one recipe per place, and lists them in ALL under the names by
 * which they are looked up. A recipe lays steady beds on a Sketch, scatters small events over its
 * length and ends with FinishPlace, which gives the Tape. The layers change the sketch itself, so
 * the results of calls such as Each and Birds can be dropped. Scatter comes from remainders and
 * fixed lists of times instead of chance, so the positions written here are the same on each run.
 */
using static Quillmere.Workshop.Sound.Materials;

namespace Quillmere.Workshop.Sound;

/// <summary>Places that go on by themselves. They loop, so nothing in them may be remarkable enough to be counted.</summary>
static class Ambiences
{
    /// <summary>
    /// Common level for FinishPlace, from which two places depart: the cave asks for -29 and the
    /// rain for -23. Changing it moves all the places together.
    /// </summary>
    const double LOUDNESS = -27;

    /// <summary>
    /// The values are functions, so a place is built when its entry is called and not when the
    /// table is filled. The keys are what callers ask for and need not match the method:
    /// "ambience_tropicalforest" leads to Thicket. A key that another effect table also uses makes
    /// the joining in Effects.All throw.
    /// </summary>
    public static readonly Dictionary<string, Func<Tape>> ALL = new()
    {
        ["ambience_cave"] = Cave,
        ["ambience_forest"] = Forest,
        ["ambience_night"] = Night,
        ["ambience_rain"] = Rain,
        ["ambience_shore"] = Shore,
        ["ambience_town"] = Town,
        ["ambience_tropicalforest"] = Thicket,
        ["ambience_tundra"] = () => Snow(new Sketch(26, 204, true)).FinishPlace(LOUDNESS, 0.1, 1),
        ["ambience_tundra town"] = SnowTown,
    };

    static Tape Cave()
    {
        Sketch place = new(28, 200, true);
        place.Bed(85, 0.5, 1.3, 2, 5).Bed(420, 0.25, 0.16, 3, 6);
        // The 28 here and in the next line repeats the length given to the Sketch; change them
        // together, or the drops bunch up or run over the end.
        for (int drop = 0; drop < 17; drop++)
        {
            // The remainders run through 5, 9 and 8 values, which share no factor, so no two of
            // the 17 drops get the same mix of delay, pitch and place. Drop 1 falls at 1.65 + 0.36
            // = 2.01 s, at 620 + 173 * 5 = 1485 hertz and at place -0.14. The gaps come out as
            // about 1.1 or 2.0 s, so the drops stay in order.
            double at = drop * 28 / 17.0 + 0.9 * (drop * 7 % 5) / 5, hertz = 620 + 173 * (drop * 5 % 9), where = 0.22 * (drop * 3 % 8) - 0.8;
            place.Glide(at, 0.07, [hertz, hertz * 1.9], 0.3 + 0.05 * (drop % 4), 0.08, place: where)
                .Glide(at + 0.11, 0.04, [hertz * 1.7, hertz * 2.3], 0.1, 0.1, place: where);
        }
        return place.FinishPlace(LOUDNESS - 2, 1.1, 2.6);
    }

    static Tape Forest()
    {
        Sketch place = new(30, 201, true);
        place.Bed(2000, 0.9, 0.045, 3, 7).Bed(700, 0.8, 0.06, 2, 6).Crackle(0, 30, 240, 2500, 6500, 0.02, true);
        // Two flocks, one high with 13 birds and one low with 8. Both are given the 30 of the
        // sketch, so that each is spread over the whole loop.
        Birds(place, 30, 13, [3100, 4300, 3500], 0.15, 3);
        Birds(place, 30, 8, [2100, 2500, 1900], 0.2, 2);
        return place.FinishPlace(LOUDNESS, 0.35, 1.4);
    }

    /// <summary>Crickets who take turns, and leaves that turn over in their sleep.</summary>
    static Tape Night()
    {
        Sketch place = new(30, 206, true);
        place.Bed(380, 0.9, 0.07, 2, 6).Bed(1400, 0.9, 0.035, 3, 8);
        for (int cricket = 0; cricket < 6; cricket++)
        {
            // Multiplying by 5 before the remainder of 6 gives each of the six crickets a place of
            // its own and throws neighbours far apart: -0.9, 0.85, 0.5, 0.15, -0.2, -0.55. The
            // pitch climbs from 2900 to 3750 hertz.
            double hertz = 2900 + 170 * cricket, where = 0.35 * (cricket * 5 % 6) - 0.9, gain = 0.018 + 0.006 * (cricket % 3);
            place.Each(5 * cricket, 14, 0.55 + 0.04 * cricket,
                (sketch, at, i) => sketch.Glide(at, 0.24, [hertz, hertz * 1.01], gain, 0.4, 90, 36, place: where), 0.07);
        }
        return place.FinishPlace(LOUDNESS, 0.4, 1.4);
    }

    /// <summary>On leaves, on roofs and into puddles, as evenly as it falls.</summary>
    static Tape Rain() => new Sketch(24, 207, true).Bed(2500, 1.3, 0.4, 2, 1.5, 0.12).Bed(720, 1, 0.2, 3, 2, 0.15)
        .Crackle(0, 24, 2600, 1800, 6000, 0.05, true).Drops(0, 24, 420, 700, 2200, 0.07, true).FinishPlace(LOUDNESS + 4, 0.2, 0.9);

    /// <summary>Waves that come a long way up a flat beach, and the mud that sighs after them.</summary>
    static Tape Shore()
    {
        Sketch place = new(34, 208, true);
        place.Bed(240, 0.8, 0.1, 2, 5).Bed(900, 0.9, 0.06, 3, 5);
        // The waves are 8.3, 7.5 and 9.1 s apart, and the step from the last one over the seam to
        // the first is 34 - 25.5 + 0.6 = 9.1 s again, so the join falls into the same rhythm. The
        // second breath of each wave starts 3.2 s in; the last one begins at 28.7 and with its 5 s
        // still ends before 34.
        foreach (var (at, side) in new[] { (0.6, -0.5), (8.9, 0.3), (16.4, -0.1), (25.5, 0.6) })
            place.Air(at, 8, [300, 800, 1500, 900], 0.32, 1.1, 0.4, 0.2, side, side / 3).Air(at + 3.2, 5, [2300, 3600], 0.12, 1.2, 0.3, 0.5, side, -side);
        return place.Drops(0, 34, 30, 350, 900, 0.03, true).FinishPlace(LOUDNESS, 0.4, 1.6);
    }

    /// <summary>Sparrows, hens, a broom, and somebody who hammers far away.</summary>
    static Tape Town()
    {
        Sketch place = new(30, 202, true);
        place.Bed(500, 0.9, 0.045, 2, 6).Bed(1800, 0.9, 0.015, 3, 6);
        Birds(place, 30, 16, [3900, 3300], 0.09, 3);
        // The fraction of the start time also sets the place: 3.1 gives 0.1 - 0.3 = -0.2 and 25.9
        // gives 0.6. Moving a hen in time therefore moves her in space as well.
        foreach (double at in new[] { 3.1, 11.6, 20.3, 25.9 })
            place.Each(at, 3, 0.2, (sketch, time, i) => sketch.Voice(time, 0.08, "uo", [380, 430], 0.07, 1.6, 0.2, 0.1, place: at % 1 - 0.3), 0.6);
        foreach (double at in new[] { 7.2, 22.4 })
            place.Each(at, 5, 0.42, (sketch, time, i) => sketch.Strike(time, MALLET, 0.16, 420, -0.7), 0.15);
        foreach (double at in new[] { 14.5, 16.1, 17.6 })
            place.Air(at, 0.6, [1500, 2900], 0.045, 0.9, 0.35, 0.4, 0.4, 0.8);
        return place.FinishPlace(LOUDNESS, 0.4, 1.2);
    }

    /// <summary>The last pond of the plain, and everybody who lives by it.</summary>
    static Tape Thicket()
    {
        Sketch place = new(28, 203, true);
        place.Bed(3900, 0.25, 0.09, 4, 4, 0.05).Bed(1500, 0.9, 0.05, 2, 5);
        // 80 calls at steps of 0.35 make 28, the length of the sketch, so this layer reaches the
        // seam without a hole. The place goes round -0.6, 0 and 0.6.
        place.Each(0, 80, 0.35, (sketch, at, i) => sketch.Glide(at, 0.16, [3650, 3700], 0.022, 0.5, 130, 42, place: i % 3 * 0.6 - 0.6), 0.1);
        // The first pitch steps through 125, 139, 153 and 167 while the second stays at 150, so
        // two voices in four slide up and two slide down. The last of the 19 calls is due at 0.3 +
        // 18 * 1.45 = 26.4.
        place.Each(0.3, 19, 1.45,
            (sketch, at, i) => sketch.Voice(at, 0.13, "ou", [125 + 14 * (i % 4), 150], 0.3, 1.3, 0.35, 0.05, place: 0.5 * (i % 4) - 0.8), 0.6);
        Birds(place, 28, 9, [1500, 2700, 1300, 2300], 0.12, 1);
        return place.Drops(0, 28, 22, 500, 1300, 0.06, true).FinishPlace(LOUDNESS, 0.35, 1.3);
    }

    /// <summary>
    /// Adds its beds to the sketch it is given and returns it unfinished, so the caller must still
    /// call FinishPlace. SnowTown has beds of its own, so a change here does not reach it.
    /// </summary>
    static Sketch Snow(Sketch place) =>
        place.Bed(330, 0.35, 0.55, 2, 9, 0.5).Bed(760, 0.12, 0.28, 3, 10, 0.45).Bed(5200, 0.8, 0.05, 3, 8);

    /// <summary>The same wind round the corners, signs that creak, lanterns that touch.</summary>
    static Tape SnowTown()
    {
        Sketch place = new(30, 205, true);
        place.Bed(300, 0.4, 0.4, 2, 8, 0.4).Bed(640, 0.16, 0.16, 3, 9, 0.4);
        // The start time is added to both pitches, so later signs creak higher: from 44.2 to 62.2
        // at 4.2 s, from 63.5 to 81.5 at 23.5 s.
        foreach (double at in new[] { 4.2, 12.7, 13.9, 23.5 })
            place.Creak(at, 0.6, 40 + at, 58 + at, 2.2, DOOR_WOOD);
        // The lantern's pitch follows from its time: 2.4 keeps 2 after the remainder and the cast,
        // which gives 1602 hertz, and 9.2 keeps 4, which gives 1724. Shifting a time past a whole
        // second can change the note.
        foreach (double at in new[] { 2.4, 8.8, 9.2, 17.3, 18.1, 26.6 })
            place.Strike(at, SHOP_BELL, 0.12, 1480 + 61 * (int)(at % 5), 0.6);
        return place.Crackle(0, 30, 160, 900, 3200, 0.035, true).FinishPlace(LOUDNESS, 0.4, 1.4);
    }

    /// <summary>Each bird says its phrase a few times, higher or lower than its neighbour.</summary>
    static void Birds(Sketch place, double seconds, int count, double[] song, double gain, int times)
    {
        // With a count of zero the loop does not run, so the division by count below is not
        // reached.
        for (int bird = 0; bird < count; bird++)
        {
            // The delay is 0, 0.9, 0.6 or 0.3 of a bird's share of the time, less than one whole,
            // so birds start in order and the last one starts before the end. With 13 birds in 30
            // s, bird 1 starts at 30 * 1.9 / 13 = 4.4 s, sings at 0.88 + 0.3 = 1.18 times the
            // written pitch and sits at place 0.
            double height = 0.88 + 0.06 * (bird * 5 % 6), where = 0.3 * (bird * 3 % 7) - 0.9, start = seconds * (bird + 0.3 * (bird * 7 % 4)) / count;
            double[] tune = [.. song.Select(hertz => hertz * height)];
            // Birds with an odd number sing their phrase once more than the others. The callback
            // reads the loop variable bird, which all rounds share, so the strength is right as
            // long as Each runs its callback before it returns.
            place.Each(start, times + bird % 2, 0.17 + 0.02 * (bird % 3), (sketch, at, i) =>
                sketch.Glide(at, 0.1, tune, gain * (0.5 + 0.17 * (bird % 4)), 0.3, 35, 30, place: where), 0.2);
        }
    }
}
