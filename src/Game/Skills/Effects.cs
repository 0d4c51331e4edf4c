namespace Quillmere;

/// <summary>
/// All that is seen of skills, potions and blows: the films are drawn by this table, and whoever plays one reads here when it lands.
/// Whoever retimes a film changes its frame here, and nowhere else.
/// </summary>
public static class Effects
{
    public static readonly Effect None = default;

    // The heroes' own
    public static readonly Effect DuvosAttack = new(16, 51), AldricsAttack = new(46, 40), MirasAttack = new(70, 49), CorinsAttack = new(98, 47),
        ArrowHits = new(17, 12), QuickArrow = new(18, 6), Bandage = new(19, 14), Spyglass = new(20, 10),
        ElvenLight = new(22, 16), GateBash = new(47, 30), GateSlam = new(48, 34), GateWhirl = new(49, 30, Wide: true),
        PolishedGate = new(50, 12), ChalkMark = new(52, 10), StandFast = new(54, 18), HolyNotes = new(99, 20), WarmNotes = new(100, 14),
        WakingNotes = new(101, 24), SlowNotes = new(103, 14), Metronome = new(104, 14), Pressure = new(75, 20, Wide: true);

    // The same with two axes, or with an umbrella
    public static readonly Effect AxeAttack = new(508, 34), AxeBash = GateBash with { Id = 522 }, AxeSlam = GateSlam with { Id = 516 },
        AxeWhirl = GateWhirl with { Id = 525 }, UmbrellaAttack = new(542, 37),
        FireBursts = new(625), IceBursts = new(626), Hail = new(627);

    // The great skills fill the screen before they reach anybody
    public static readonly Effect SunArrows = new Effect(24, 44, Wide: true).Then(new(23, 12)), WholeSky = new Effect(25, 42, Wide: true).Then(new(76, 10)),
        Wedding = new Effect(105, 40, Wide: true).Then(new(27, 6)), Sunlit = new(110);

    // Animations that take a hero's place for a while
    public const int DUVO_STEPS_OUT = 21, DUVO_SHOOTS = 9, DUVO_SHOOTS_THRICE = 10, ALDRIC_STEPS_OUT = 51, ALDRIC_LIFTS_THE_GATE = 55,
        BERSERKER_STEPS_OUT = 513, BERSERKER_ROARS = 528, BERSERKER_CASTS = 537,
        MIRA_STEPS_OUT = 74, BATTLE_MAGE_STEPS_OUT = 546, CORIN_STEPS_OUT = 102;

    // A ring lies round Duvo while she is focused, and frost stands before Aldric while he is not at home. What else they do
    // meanwhile has a second edition with it, so many numbers further on.
    private const int SECOND_EDITION = 300;
    public static readonly int[] WITH_RING = [2, 4, 5, 7, DUVO_SHOOTS, DUVO_SHOOTS_THRICE, DuvosAttack.Id, DUVO_STEPS_OUT, 159],
        WITH_FROST = [32, 34, 35, 37, ALDRIC_STEPS_OUT, ALDRIC_LIFTS_THE_GATE, 59,
            510, BERSERKER_STEPS_OUT, BERSERKER_ROARS, 534, 535, BERSERKER_CASTS, 538];

    // The four kinds of weather
    public static readonly Effect Ice = new(77, 35), Lightning = new(78, 19), Fire = new(79, 25), Rocks = new(80, 39);

    // The same out of a jar, or from somebody who has learned it there
    public static readonly Effect Winter = Ice with { Lands = 40 }, Thunder = Lightning with { Lands = 20 }, Landslide = Rocks with { Lands = 42 };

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
        Charged = new(123, 12), Lucky = new(127, 12), Staring = new(128, 12), Rested = new(111), WellAgain = new(609);

    // What the fight itself shows
    public static readonly Effect Blocked = new(671), Dodged = new(672), Returned = new(675), Critical = new(782), CountingSheep = new(670, Wide: true),
        BossSleeps = new(764), SmallBossSleeps = new(765),
        Casting = new(766), CastingPoison = new(768), Whetting = new(770), CastingFrost = new(776);

    // Nash
    public static readonly Effect IceBlast = Ice with { Lands = 34 }, LongBite = VampireBite with { Lands = 14 },
        Pommel = new(119, 3), PoisonBlade = new(142, 7), DoubleStrike = new(143, 7), SerratedBlade = new(269, 7),
        Lifeline = new(218, 5, Wide: true), Blizzard = new(81, 39, Wide: true);

    // Arger, Ziam and the captain
    public static readonly Effect BillArrives = new(202, 5), TornUp = new(206, 11), Interest = new(207, 30), Overload = new(82, 30, Wide: true),
        Rake = new(653, 3),
        CleansingPotion = new(107, 23), FirePotion = new(275, 23), VampiricPotion = new(277, 23), RangePotion = new(278, 23), DarkFire = new(238, 25),
        Rum = new(623, 1), Bomb = new(624, Wide: true);

    // Hens, the basilisk, and all that has teeth, wings or wax
    public static readonly Effect HensRake = new(643, 15), Peck = new(644, 15), HensSneeze = new(645, 15), BadEgg = new(646, 15), Petrified = new(647, 15),
        BasilisksEye = new(124), GreatFoot = new(126, Wide: true),
        Devoured = new(131, 4), Feast = new(151, 5), BladeFlurry = new(621), Unpacked = new(673, 3, Wide: true), Aura = new(622, Wide: true),
        FinalSting = new(634, 15), Submerging = new(628, 1), WurmComesUp = new(629, 40, Wide: true), WaxBall = new(630, 12), WaxSpray = new(281, 12),
        Divebomb = new(657, 40, Wide: true),
        VenomBreath = new(654, Wide: true), ShockBreath = new(655, 34, Wide: true), FrostBreath = new(656, 34, Wide: true);

    // The island
    public static readonly Effect Fork = new(258, 3), Nibble = new(631, 5), Noodles = new(614, 15, Wide: true), DinnerIsServed = new(632, 1, Wide: true),
        SortedAway = new(244, 20), Ink = new(660, 12), ArmGrows = new(661, 3, Wide: true), Soaking = new(662, 4), ArmsSwipe = new(663, 13),
        ArmsSmash = new(664, 3), Whipped = new(666, 4);

    // Oriel and the Inspector
    public static readonly Effect TimeBubble = new(638, 15), Moonlight = new(639, 15), Starlight = new(640, 15), WrongTime = new(641, 15),
        TimeStands = new(642, 15), PostageDue = new(648, 15), Confiscated = new(649, 5), AetherBurst = new(652, 15),
        Airmail = new(650, 18, Wide: true), Maelstrom = new(246, 34, Wide: true);

    // The Unsaid and its kin
    public static readonly Effect GreatClaw = new(136, 22), Curse = new(608, 20), CalledUp = new(659, 1, Wide: true), Corruption = new(233, 74, Wide: true),
        Stasis = new(132, 25), Crush = new(678, 12), CrushAll = new(680, 3), Pulverize = new(679, 7), Spike = new(681, 22), Nibs = new(682, 22),
        AbyssalWind = new(683, 25, Wide: true);

    public static int SecondEdition(int id) => id + SECOND_EDITION;

    /// <returns>The number of what is shown of this hero now.</returns>
    public static int EditionFor(Battler hero, int id) =>
        (hero.HasElvenFocus && WITH_RING.Contains(id)) || (hero.ReflectMagic && WITH_FROST.Contains(id)) ? SecondEdition(id) : id;
}
