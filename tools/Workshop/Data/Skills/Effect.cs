namespace Quillmere.Workshop.Data;

/// <summary>An animation by its number, and the frame at which what it shows comes true; 0 for its end.</summary>
/// <param name="Wide">Seen once across the screen instead of on each target.</param>
internal readonly record struct Effect(int Id, int Lands = 0, bool Wide = false)
{
    public Effect Main => Wide ? this : default;

    public Effect PerTarget => Wide ? new(Follows.Id, Follows.Lands) : this;

    private (int Id, int Lands) Follows { get; init; }

    /// <summary>
    /// A skill acts either once, at a frame of its wide animation, or at a frame of the one on each target; without that animation it
    /// would act when all is over. So some need both: as the wide one lands, the other begins.
    /// </summary>
    public Effect Then(Effect onEachTarget) => this with { Follows = (onEachTarget.Id, onEachTarget.Lands) };
}

/// <summary>What is seen of skills, potions and blows. The animations themselves are drawn by these numbers.</summary>
internal static class Effects
{
    public static readonly Effect None = default;

    // The heroes' own
    public static readonly Effect ArrowHits = new(17, 12), QuickArrow = new(18, 6), Bandage = new(19, 14), Spyglass = new(20, 10),
        ElvenLight = new(22, 16), GateBash = new(47, 30), GateSlam = new(48, 34), GateWhirl = new(49, 30, Wide: true),
        PolishedGate = new(50, 12), ChalkMark = new(52, 10), StandFast = new(54, 18), HolyNotes = new(99, 20), WarmNotes = new(100, 14),
        WakingNotes = new(101, 24), SlowNotes = new(103, 14), Metronome = new(104, 14), Pressure = new(75, 20, Wide: true);

    // The great skills fill the screen before they reach anybody
    public static readonly Effect SunArrows = new Effect(24, 44, Wide: true).Then(new(23, 12)), WholeSky = new Effect(25, 42, Wide: true).Then(new(76, 10)),
        Wedding = new Effect(105, 40, Wide: true).Then(new(27, 6));

    // Animations that take a hero's place for a while
    public const int DUVO_SHOOTS = 9, DUVO_SHOOTS_THRICE = 10, ALDRIC_STEPS_OUT = 51, ALDRIC_LIFTS_THE_GATE = 55, BATTLE_MAGE_STEPS_OUT = 546;

    // The four kinds of weather
    public static readonly Effect Ice = new(77, 35), Lightning = new(78, 19), Fire = new(79, 25), Rocks = new(80, 39);

    // Whoever does it
    public static readonly Effect Blow = new(122, 10), Claws = new(120, 3), Bite = new(141, 4), Stab = new(665, 3), Sweep = new(668, 3),
        Bash = new(667, 3), Sting = new(633, 3), Spit = new(138, 12), Spray = new(268, 3, Wide: true), Shadow = new(134, 36), Drain = new(216, 10),
        VampireBite = new(219, 10), Haunting = new(603, 3), SoulDrain = new(602, 3), Doom = new(604, 20),
        Tremor = new(125, 13, Wide: true), Torrent = new(243, 40, Wide: true), Blaze = new(232, 20, Wide: true),
        Wail = new(611, 5, Wide: true), Rush = new(658, 3, Wide: true),
        ChargeUp = new(619, 0, Wide: true), Beam = new(225, 13), Pillow = new(40, 10), Stamped = new(41, 10), Dazzle = new(39, 14, Wide: true),
        HotDrips = new(42, 14, Wide: true), Stirring = new(26, 4, Wide: true);

    // What a wide one leaves on each target
    public static readonly Effect Coughing = new(28, 4), Bogged = new(29, 4), Scorched = new(30, 4), Trampled = new(38, 3);

    // On whoever is helped
    public static readonly Effect Mended = new(106, 12), Strengthened = new(112, 12), Shielded = new(113, 12), Cleansed = new(114, 12),
        Reviving = new(115, 16), Refreshed = new(116, 12), Corroded = new(117, 12), Thunderclap = new(118, 18), Poisoned = new(121, 12),
        Charged = new(123, 12), Lucky = new(127, 12), Staring = new(128, 12);
}
