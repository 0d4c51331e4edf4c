/*
 * Turns a player's name into the instrument that sounds it. Called strips the digits from the end
 * of the name and looks the rest up in Players; a name without a row ends in a FormatException.
 * Each row joins its playing settings to at least one table above it: a body, a set of partials, a
 * stroke, or a dictionary of strokes. Several rows share one table, so a changed number can be
 * heard in more than one instrument. Static fields are filled from top to bottom, so a table must
 * stand above Players, or the row that uses it would hold null.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>Everyone who plays. A new instrument is a new row.</summary>
static class Orchestra
{
    /// <summary>
    /// The numbers run: seed, direct share, named resonances, then low end, high end, count and
    /// gain of the small ones. At its own pitch a resonance adds about its Gain to a held tone,
    /// however long it rings: 103 Hz gets some 0.9 on top of the direct 0.45, before its neighbours
    /// have their say. The 70 small ones split 450 to 6000 Hz into equal musical steps, one at a
    /// random spot in each, and ring shorter the higher they lie, from about 0.047 s down to 0.006
    /// s.
    /// </summary>
    static readonly float[] GUITAR_WOOD = Body.Of(3, 0.45,
        [new(103, 0.14, 0.9), new(207, 0.09, 1.2), new(262, 0.06, 0.5), new(391, 0.05, 0.6), new(2700, 0.004, 0.25)], 450, 6000, 70, 0.14);
    /// <summary>
    /// Shared by harp and harpsichord. Seconds is the time in which a resonance falls by 60 dB, and
    /// the whole answer lasts a fifth of a second, so 0.08 s dies out well inside it. A resonance
    /// longer than 0.2 s would be cut off by the closing fade.
    /// </summary>
    static readonly float[] HARP_WOOD = Body.Of(5, 0.6,
        [new(158, 0.08, 0.6), new(247, 0.08, 0.7), new(412, 0.05, 0.4)], 500, 6000, 60, 0.1);
    /// <summary>
    /// Violin, violins, strings and pizzicato share this wood. Seed 7 fixes the random draws, so
    /// each run builds the same box; another seed or another count moves the small resonances. The
    /// shorter a resonance, the broader it is: 0.003 s at 2700 Hz spreads over some 700 Hz, 0.035 s
    /// at 281 Hz over about 60.
    /// </summary>
    static readonly float[] VIOLIN_WOOD = Body.Of(7, 0.42,
        [new(281, 0.035, 0.8), new(455, 0.03, 0.9), new(545, 0.03, 0.7), new(2700, 0.003, 0.55)], 700, 6000, 60, 0.16);
    /// <summary>
    /// Cello and contrabass share it. The contrabass goes down to key 28, about 41 Hz, far under
    /// the lowest resonance at 98 Hz, so its deepest ground notes live mostly on the direct 0.42
    /// while their partials wake the wood.
    /// </summary>
    static readonly float[] CELLO_WOOD = Body.Of(11, 0.42,
        [new(98, 0.07, 0.8), new(174, 0.06, 0.9), new(222, 0.05, 0.8), new(390, 0.03, 0.5), new(1700, 0.004, 0.3)], 500, 4500, 60, 0.15);
    /// <summary>
    /// For the plucked bass. The last number scales the small resonances and is not their level:
    /// each draws 0.4 to 1.4 times it and loses up to 60 per cent towards the top, so near 3000 Hz
    /// they lie between 0.016 and 0.056.
    /// </summary>
    static readonly float[] BASS_WOOD = Body.Of(13, 0.4,
        [new(62, 0.14, 0.9), new(98, 0.12, 1.0), new(148, 0.09, 0.7), new(240, 0.05, 0.4)], 350, 3000, 50, 0.1);

    /// <summary>Mouths that sing "o": a vowel is nothing but a body.</summary>
    static readonly float[] OPEN_MOUTH = Body.Of(17, 0.3,
        [new(400, 0.01, 0.9), new(800, 0.009, 0.7), new(2650, 0.012, 0.25), new(3300, 0.012, 0.15)], 500, 3500, 12, 0.03);

    /// <summary>
    /// For the celesta. The Seconds hold at 523 Hz; Struck multiplies them by 0.7 for each octave
    /// above, so the 2.6 s of the ground note become 1.82 s at 1046 Hz. The pair 1 and 1.0015 beats
    /// slowly, about 0.8 times a second at 523 Hz. Modes above 15000 Hz are left out, so the one at
    /// 8.9 is gone from key 93 upwards.
    /// </summary>
    static readonly Blow FELT_ON_STEEL = new(523,
        [
            new(1, 1, 2.6), new(1.0015, 0.4, 1.9), new(2, 0.09, 1.3), new(3, 0.05, 0.8),
            new(4.02, 0.06, 0.55), new(2.76, 0.16, 0.3), new(5.4, 0.14, 0.12), new(8.9, 0.06, 0.05),
        ],
        [new(420, 0.9, 0.35, 0.001, 0.035), new(3000, 0.7, 0.12, 0.0005, 0.012)]);

    /// <summary>
    /// For the marimba, whose range reaches well to both sides of 262 Hz: the 1.1 s of the ground
    /// mode stretch to about 1.7 s at key 45 and shrink to about 0.38 s at key 96. The noise keeps
    /// its 0.03 s at every pitch, since only the modes are scaled.
    /// </summary>
    static readonly Blow YARN_ON_ROSEWOOD = new(262,
        [new(1, 1, 1.1), new(3.93, 0.3, 0.28), new(9.2, 0.08, 0.08)], [new(500, 0.8, 0.4, 0.001, 0.03)]);

    /// <summary>
    /// For the xylophone. A harder stroke lifts high modes more than the ground: twice the force
    /// gives the mode at 3 another factor of about 1.7 beyond the common gain, and the one at 6.1
    /// about 2.5. The noise follows the common gain alone, though its band moves up with force.
    /// </summary>
    static readonly Blow BEAD_ON_MAPLE = new(1047,
        [new(1, 1, 0.34), new(3, 0.42, 0.13), new(6.1, 0.2, 0.06)], [new(2800, 0.7, 0.7, 0.0004, 0.02)]);

    /// <summary>Three strings to a note, stiff ones: the higher the partial, the sharper.</summary>
    static readonly Blow FELT_ON_WIRE = new(262,
        [
            .. Enumerable.Range(1, 16)
                .Select(n => new Mode(n * Math.Sqrt(1 + 0.0004 * n * n), 1.05 / Math.Pow(n, 1.35) * (n % 8 == 0 ? 0.2 : 1), 6.5 / Math.Pow(n, 0.75))),
            new(1.0007, 0.5, 9), new(2.0022, 0.18, 5), new(3.004, 0.08, 3.4),
        ],
        [new(310, 0.8, 0.7, 0.001, 0.05), new(1700, 0.7, 0.12, 0.0005, 0.02)]);

    /// <summary>A tower bell: its minor third is why bells sound grave.</summary>
    static readonly Blow BRONZE = new(294,
        [
            new(0.5, 0.5, 5), new(1, 0.6, 3.2), new(1.19, 0.4, 2.6), new(1.5, 0.16, 1.6), new(2, 0.5, 1.8),
            new(2.51, 0.12, 0.9), new(2.66, 0.1, 0.8), new(3.01, 0.14, 0.7), new(4.1, 0.1, 0.4),
        ],
        [new(1900, 0.7, 0.15, 0.001, 0.03)]);

    /// <summary>
    /// For the timpani. The closing 0.012 is the Drop: at force 0.66 a stroke starts about 0.8 per
    /// cent sharp, 98.8 Hz instead of 98, and settles with a time constant of 0.03 s. The mode at
    /// 0.63 lies under the ground note, where the extra brightness of a hard stroke does not apply.
    /// </summary>
    static readonly Blow KETTLE = new(98,
        [new(1, 1, 2.0), new(1.5, 0.62, 1.5), new(1.99, 0.36, 1.2), new(2.44, 0.2, 0.8), new(2.9, 0.1, 0.6), new(0.63, 0.4, 0.2)],
        [new(180, 0.7, 0.9, 0.001, 0.06)], 0.012);

    /// <summary>
    /// Drum finds a stroke by its exact name, and an unknown one throws. The note's key plays no
    /// part: pitch is the Hertz given here, varied by up to 1.5 per cent, so a "dum" falls between
    /// 86.7 and 89.3 Hz. Its Drop of 0.10 makes it start 6.6 per cent sharp at force 0.66.
    /// </summary>
    static readonly Dictionary<string, Blow> FRAME_DRUM = new()
    {
        ["dum"] = new(88, [new(1, 1.2, 0.55), new(1.59, 0.45, 0.28), new(2.14, 0.25, 0.18), new(2.65, 0.12, 0.12)],
            [new(240, 0.8, 0.8, 0.001, 0.05)], 0.10),
        ["tek"] = new(330, [new(1, 0.35, 0.14), new(1.5, 0.4, 0.11), new(2.1, 0.3, 0.09), new(2.9, 0.2, 0.06)],
            [new(2600, 0.7, 0.5, 0.0005, 0.045)], 0.03),
        ["ka"] = new(260, [new(1, 0.25, 0.10), new(1.6, 0.2, 0.07), new(2.3, 0.12, 0.05)], [new(1700, 0.8, 0.35, 0.0005, 0.05)], 0.03),
        ["slap"] = new(210, [new(1, 0.5, 0.12), new(1.6, 0.5, 0.09), new(2.4, 0.4, 0.07), new(3.3, 0.2, 0.05)],
            [new(1900, 0.6, 1.4, 0.0005, 0.07)], 0.05),
    };

    /// <summary>
    /// Strokes with an empty mode list are pure noise, and the band alone colours them. Their
    /// length is then Rise plus 1.2 times Fall: "sweep" swells for 0.28 s and lasts 0.76 s in all.
    /// A Blow needs at least one mode or one noise, as its length is the longest of them and an
    /// empty list has none.
    /// </summary>
    static readonly Dictionary<string, Blow> WIRE_BRUSH = new()
    {
        ["tap"] = new(190, [new(1, 0.12, 0.08), new(1.6, 0.08, 0.06)], [new(3200, 0.5, 0.5, 0.001, 0.09), new(7000, 0.6, 0.3, 0.001, 0.05)]),
        ["swish"] = new(190, [], [new(3600, 0.5, 0.3, 0.11, 0.22)]),
        ["sweep"] = new(190, [], [new(3000, 0.5, 0.24, 0.28, 0.4)]),
        ["hat"] = new(190, [], [new(8200, 0.9, 0.4, 0.0005, 0.05)]),
    };

    /// <summary>What a carrier hears on the road: hooves, a box of matches, the buckles of the bag.</summary>
    static readonly Dictionary<string, Blow> ROADSIDE = new()
    {
        ["clip"] = new(860, [new(1, 0.9, 0.07), new(2.4, 0.3, 0.035), new(4.1, 0.12, 0.015)], [new(2200, 0.8, 0.3, 0.0004, 0.012)]),
        ["clop"] = new(610, [new(1, 1, 0.09), new(2.3, 0.3, 0.04), new(4, 0.1, 0.02)], [new(1500, 0.8, 0.3, 0.0004, 0.014)]),
        ["shake"] = new(190, [], [new(6200, 0.8, 0.45, 0.022, 0.05)]),
        ["jingle"] = new(5200, [new(1, 0.12, 0.2), new(1.27, 0.12, 0.17), new(1.61, 0.1, 0.13), new(0.83, 0.1, 0.2)],
            [new(8000, 0.8, 0.35, 0.003, 0.05)]),
    };

    /// <summary>Quarry and forge.</summary>
    static readonly Dictionary<string, Blow> HAMMERS = new()
    {
        ["clink"] = new(1960, [new(1, 0.55, 0.5), new(1.52, 0.4, 0.36), new(2.77, 0.3, 0.2), new(4.2, 0.12, 0.1)],
            [new(4200, 0.8, 0.6, 0.0003, 0.014)]),
        ["clank"] = new(880, [new(1, 0.6, 0.7), new(1.48, 0.5, 0.5), new(2.31, 0.4, 0.34), new(3.9, 0.25, 0.18), new(5.6, 0.1, 0.1)],
            [new(3000, 0.7, 0.8, 0.0003, 0.02)]),
        ["thud"] = new(74, [new(1, 1.2, 0.3), new(1.7, 0.7, 0.2), new(2.9, 0.3, 0.1)], [new(500, 0.6, 1.2, 0.001, 0.07)], 0.15),
        ["scrape"] = new(190, [], [new(2300, 0.7, 0.5, 0.09, 0.16)]),
        ["chain"] = new(2700, [new(1, 0.2, 0.12), new(1.37, 0.2, 0.1), new(1.93, 0.16, 0.08)], [new(5200, 0.6, 0.5, 0.02, 0.12)]),
    };

    /// <summary>The clock of Ambren ticks. The second half of its swing is missing.</summary>
    static readonly Dictionary<string, Blow> CLOCKWORK = new()
    {
        ["tick"] = new(1480, [new(1, 0.5, 0.05), new(1.73, 0.4, 0.035), new(2.61, 0.25, 0.02), new(0.26, 0.5, 0.11), new(0.41, 0.3, 0.08)],
            [new(3800, 0.8, 0.8, 0.0003, 0.012)]),
        ["tock"] = new(1120, [new(1, 0.5, 0.05), new(1.69, 0.3, 0.035), new(2.7, 0.2, 0.02), new(0.27, 0.6, 0.13), new(0.43, 0.3, 0.09)],
            [new(2900, 0.8, 0.7, 0.0003, 0.014)]),
    };

    /// <summary>
    /// The first table holds at Lowest and the second at Highest; a phrase blends them by its
    /// average key. Past its last entry a table falls with the slope, so BOW with its single 1
    /// gives partial 2 about 0.48. Sung evens out the total power, so only proportions within a
    /// table count, not its sum. Ceiling is where a partial has lost 3 dB, and it also limits how
    /// many partials are made. Bite darkens soft notes: at half of mezzo-forte, the third partial
    /// of BRASS keeps about 0.42 of its strength, while the ground stays.
    /// </summary>
    static readonly Spectrum
        FLUTE = new([1, 0.62, 0.34, 0.13, 0.07, 0.03], [1, 0.14, 0.04, 0.012], 3, 5200, 0.35),
        CLARINET = new([1, 0.035, 0.62, 0.06, 0.34, 0.08, 0.2, 0.09, 0.13, 0.07, 0.06], [1, 0.2, 0.3, 0.1, 0.07, 0.03], 2.8, 3000, 0.22),
        BASSOON = new([0.5, 0.8, 1, 0.8, 0.5, 0.26, 0.2, 0.2, 0.12, 0.08], [1, 0.8, 0.35, 0.2, 0.12, 0.06], 1.6, 2800, 0.2),
        REED = new([1, 0.75, 0.6, 0.42, 0.38, 0.26, 0.2, 0.16, 0.12, 0.1], [1, 0.6, 0.32, 0.18, 0.1, 0.05], 1.5, 3200, 0.12),
        OBOE = new([0.45, 0.8, 1, 0.9, 0.6, 0.4, 0.3, 0.24, 0.16, 0.1], [0.9, 1, 0.5, 0.22, 0.12, 0.06], 1.9, 4200, 0.2),
        BRASS = new([0.75, 1, 0.9, 0.66, 0.45, 0.3, 0.2, 0.13, 0.08], [1, 0.6, 0.3, 0.14, 0.06], 2.2, 2300, 0.62),
        SLIDE_BRASS = new([0.6, 0.9, 1, 0.9, 0.75, 0.6, 0.45, 0.34, 0.26, 0.2], [1, 0.85, 0.6, 0.4, 0.25, 0.15], 1.7, 3000, 0.7),
        LIPS = new([1, 0.03, 0.01], [1, 0.015], 3, 6000, 0.1),
        GLASS = new([1, 0.16, 0.09, 0.03], [1, 0.06, 0.02], 3, 5000, 0.2),
        BOW = new([1], [1], 1.05, 5000, 0.14);

    /// <summary>
    /// A key must not end in a digit, since Called would strip it and never find the row; "flute2"
    /// gets the very same object as "flute". What a row leaves out keeps its default, such as keys
    /// 48 to 84, Distance 0.4 and Level 0. In a Sung row the range also sets the timbre: with 60 to
    /// 96, a flute phrase around key 78 takes half of each table, so a wider range changes the
    /// tone. Highest must lie above Lowest there, because the blend divides by their difference.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Instrument> Players = new Dictionary<string, Instrument>
    {
        ["flute"] = new Sung
        {
            Spectrum = FLUTE, Lowest = 60, Highest = 96, Place = 0.22, Breath = 0.4, Chiff = 0.8, Scoop = 22, Vibrato = 9, Throb = 0.08,
            Slur = 0.014, Attack = 0.05,
        },
        ["clarinet"] = new Sung
        {
            Spectrum = CLARINET, Lowest = 50, Highest = 86, Place = -0.2, Breath = 0.2, Chiff = 0.3, Scoop = 14, Vibrato = 3, Slur = 0.012,
            Attack = 0.045,
        },
        ["bassoon"] = new Sung
        {
            Level = -5, Spectrum = BASSOON, Hand = new(43, 58, 3, 36), Lowest = 36, Highest = 67, Place = 0.15, Breath = 0.02,
            Chiff = 0.05, Scoop = 10, Vibrato = 6, Slur = 0.014, Attack = 0.04,
        },
        ["oboe"] = new Sung
        {
            Level = -2, Spectrum = OBOE, Lowest = 58, Highest = 88, Place = 0.1, Breath = 0.04, Chiff = 0.1, Scoop = 10, Vibrato = 10,
            Throb = 0.05, Slur = 0.012, Attack = 0.04,
        },
        ["horn"] = new Sung
        {
            Level = -3, Spectrum = BRASS, Hand = new(48, 65, 3, 41), Lowest = 41, Highest = 77, Place = -0.3, Distance = 0.75,
            Breath = 0.03, Chiff = 0.12, Scoop = 25, Vibrato = 3, Slur = 0.025, Attack = 0.06, Release = 0.12,
        },
        ["trumpet"] = new Sung
        {
            Level = -2, Spectrum = SLIDE_BRASS, Lowest = 55, Highest = 84, Place = 0.2, Distance = 0.65, Breath = 0.03, Chiff = 0.15,
            Scoop = 15, Vibrato = 6, VibratoAfter = 0.3, Slur = 0.015, Attack = 0.035, Release = 0.08,
        },
        ["trombone"] = new Sung
        {
            Level = -5, Spectrum = SLIDE_BRASS, Hand = new(43, 60, 3, 36), Lowest = 36, Highest = 67, Place = 0.35, Distance = 0.75,
            Players = 2, Cents = 4, Loose = 0.012, Width = 0.15, Breath = 0.03, Chiff = 0.15, Scoop = 20, Vibrato = 3, Slur = 0.05,
            Attack = 0.045, Release = 0.09,
        },
        ["whistle"] = new Sung
        {
            Spectrum = LIPS, Lowest = 74, Highest = 98, Place = 0.12, Distance = 0.3, Breath = 0.35, Chiff = 0.3, Scoop = 45, Vibrato = 20,
            VibratoHertz = 5.8, VibratoAfter = 0.18, Throb = 0.08, Slur = 0.04, Attack = 0.05,
        },
        ["glass"] = new Sung
        {
            Legato = true, Level = -6, Spectrum = GLASS, Hand = new(67, 84, 3, 55), Lowest = 60, Highest = 91, Place = 0.1, Distance = 0.6,
            Players = 2, Cents = 3, Width = 0.5, Vibrato = 4, VibratoHertz = 4, Throb = 0.12, Slur = 0.03, Attack = 0.3, Release = 0.6,
        },
        ["voices"] = new Sung
        {
            Legato = true, Level = -8, Spectrum = BOW, Lowest = 45, Highest = 79, Distance = 0.8, Hand = new(53, 72, 4, 43),
            Body = OPEN_MOUTH, Breath = 0.5, Rough = 30, Players = 6, Cents = 9, Loose = 0.06, Width = 0.8, Vibrato = 16,
            VibratoHertz = 5.3, VibratoAfter = 0.3, Attack = 0.22, Release = 0.3, Slur = 0.07,
        },
        ["accordion"] = new Sung
        {
            Level = -9, Spectrum = REED, Lowest = 48, Highest = 88, Place = 0.4, Hand = new(57, 72, 3, 45), Players = 2, Cents = 5,
            Width = 0.25, Vibrato = 1.5, Attack = 0.035, Release = 0.06, Slur = 0.006,
        },
        ["cello"] = new Sung
        {
            Level = -4, Spectrum = BOW, Lowest = 36, Highest = 72, Place = 0.3, Body = CELLO_WOOD, Breath = 0.35, Chiff = 0.7, Rough = 45,
            Vibrato = 17, VibratoHertz = 5.4, Attack = 0.09, Release = 0.14, Slur = 0.045,
        },
        ["violin"] = new Sung
        {
            Spectrum = BOW, Lowest = 55, Highest = 91, Place = -0.35, Body = VIOLIN_WOOD, Breath = 0.35, Chiff = 0.7, Rough = 45,
            Vibrato = 18, VibratoHertz = 5.7, Attack = 0.08, Release = 0.12, Slur = 0.04,
        },
        ["violins"] = new Sung
        {
            Spectrum = BOW, Lowest = 55, Highest = 91, Place = -0.3, Distance = 0.6, Body = VIOLIN_WOOD, Breath = 0.35, Chiff = 0.7,
            Rough = 45, Players = 5, Cents = 5, Loose = 0.012, Width = 0.4, Vibrato = 15, VibratoHertz = 5.6, Attack = 0.1, Release = 0.16,
            Slur = 0.045,
        },
        ["strings"] = new Sung
        {
            Legato = true, Level = -10, Spectrum = BOW, Lowest = 43, Highest = 88, Distance = 0.75, Hand = new(50, 71, 4, 41),
            Body = VIOLIN_WOOD, Breath = 0.3, Rough = 40, Players = 6, Cents = 7, Loose = 0.05, Width = 0.8, Vibrato = 11,
            VibratoAfter = 0.1, Attack = 0.2, Release = 0.3, Slur = 0.07,
        },

        ["contrabass"] = new Sung
        {
            Level = -7, Spectrum = BOW, Lowest = 28, Highest = 55, Place = 0.35, Distance = 0.7, Hand = new(36, 52, 2, 28),
            Body = CELLO_WOOD, Breath = 0.3, Chiff = 0.5, Rough = 40, Players = 3, Cents = 4, Loose = 0.04, Width = 0.3, Vibrato = 8,
            Attack = 0.13, Release = 0.22, Slur = 0.05,
        },

        ["guitar"] = new Plucked
        {
            Level = -7, Lowest = 40, Highest = 79, Place = -0.42, Hand = new(50, 64, 3, 40), Rings = true, Body = GUITAR_WOOD, Ring = 4.2,
            HighRing = 0.45, Edge = 1700,
        },
        ["harpsichord"] = new Plucked
        {
            Level = -7, Lowest = 41, Highest = 88, Place = -0.25, Distance = 0.45, Hand = new(50, 69, 3, 41), Rings = true,
            Body = HARP_WOOD, Ring = 3.2, HighRing = 0.7, Edge = 3200, Point = 0.11, Nail = 0.03, Muffle = 0.03,
        },
        ["harp"] = new Plucked
        {
            Level = -7, Lowest = 36, Highest = 96, Place = -0.45, Distance = 0.55, Hand = new(50, 69, 4, 38), Rings = true,
            Body = HARP_WOOD, Ring = 5, HighRing = 0.5, Edge = 1300, Point = 0.32, Nail = 0.006, Muffle = 0.12,
        },
        ["pizzicato"] = new Plucked
        {
            Level = -7, Lowest = 43, Highest = 88, Place = -0.1, Distance = 0.6, Hand = new(55, 72, 3, 43), Body = VIOLIN_WOOD,
            Ring = 0.75, HighRing = 0.12, Edge = 1500, Point = 0.24, Muffle = 0.08,
        },
        ["bass"] = new Plucked
        {
            Level = -5, Lowest = 28, Highest = 55, Place = 0.05, Distance = 0.3, Hand = new(38, 52, 3, 33), Body = BASS_WOOD, Ring = 2.6,
            HighRing = 0.16, Edge = 700, Point = 0.3, Nail = 0.01, Muffle = 0.06,
        },

        ["celesta"] = new Struck
        {
            Level = -5, Lowest = 60, Highest = 100, Place = 0.25, Distance = 0.5, Hand = new(72, 88, 3, 60), Rings = true,
            Blow = FELT_ON_STEEL,
        },
        ["piano"] = new Struck
        {
            Level = -3, Lowest = 33, Highest = 96, Place = -0.15, Distance = 0.35, Hand = new(52, 69, 3, 36), Rings = true,
            Blow = FELT_ON_WIRE, Damper = 0.07,
        },
        ["marimba"] = new Struck
        {
            Level = -4, Lowest = 45, Highest = 96, Place = 0.3, Distance = 0.4, Hand = new(55, 72, 3, 45), Blow = YARN_ON_ROSEWOOD,
        },
        ["xylophone"] = new Struck
        {
            Level = -5, Lowest = 65, Highest = 100, Place = 0.35, Distance = 0.45, Hand = new(72, 88, 3, 65), Blow = BEAD_ON_MAPLE,
        },
        ["bell"] = new Struck { Level = -12, Lowest = 55, Highest = 74, Place = -0.4, Distance = 0.95, Blow = BRONZE },
        ["timpani"] = new Struck { Level = -6, Lowest = 38, Highest = 57, Place = 0.2, Distance = 0.8, Hand = new(41, 53, 2, 38), Blow = KETTLE },
        ["drum"] = new Drum { Level = -8, Place = -0.15, Distance = 0.5, Strokes = FRAME_DRUM },
        ["brushes"] = new Drum { Level = -11, Place = 0.2, Distance = 0.35, Strokes = WIRE_BRUSH },
        ["road"] = new Drum { Level = -10, Place = -0.25, Distance = 0.4, Strokes = ROADSIDE },
        ["hammers"] = new Drum { Level = -9, Place = 0.25, Distance = 0.65, Strokes = HAMMERS },
        ["clock"] = new Drum { Level = -10, Place = -0.05, Distance = 0.35, Strokes = CLOCKWORK },
    };

    /// <summary>Two of a kind are told apart by a digit: flute, flute2.</summary>
    public static Instrument Called(string player) =>
        Players.TryGetValue(player.TrimEnd("0123456789".ToCharArray()), out Instrument? instrument)
            ? instrument : throw new FormatException($"Nobody here plays '{player}'.");
}
