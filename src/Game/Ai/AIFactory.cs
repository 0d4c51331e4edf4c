/*
 * Chooses a mind in two steps. CreateScript looks the battler's Id up among the enemies that have
 * a script, and its null for an unlisted one sends CreateAI on to the battler's AIType. Several
 * ids may share a script class, which receives the battler and so can tell them apart by Id. A
 * matching call constructs a new mind around that battler, and nothing is remembered here between
 * calls. To give another enemy a script, add its id to an arm above the final null.
 */
using static Quillmere.EnemyIds;

namespace Quillmere;

/// <summary>Gives each enemy its mind: a script of its own, or else the temper that its record names.</summary>
public static class AIFactory
{
    /// <summary>
    /// The switch binds tighter than the ??, so it covers AIType alone and runs only when there is
    /// no script. A battler with the Id WYVERN gets WyvernAI even if its AIType is Support, while
    /// an unlisted one with Support gets SupportAI. The last arm takes any other value, so a new
    /// AIType without an arm of its own acts as RandomAI instead of throwing.
    /// </summary>
    public static EnemyAI CreateAI(EnemyBattler battler) => CreateScript(battler) ?? battler.AIType switch
    {
        AIType.Support => new SupportAI(battler),
        AIType.Disabler => new DisablerAI(battler),
        AIType.Assassin => new AssassinAI(battler),
        _ => new RandomAI(battler),
    };

    // As the story meets them.
    private static EnemyAI? CreateScript(EnemyBattler it) => it.Id switch
    {
        // Ambren and the Quarry
        NASH_IN_AMBREN or NASH_ON_THE_PIER => new NashLessonAI(it),
        BUTTONS => new IntroMiniBossAI(it),
        FRAGILE => new MimicAI(it),
        FLOATING_POTION or LOST_POTION or LOST_SHIELD or LOST_SWORD or LOST_STAFF => new MimicItemAI(it),
        WYVERN => new WyvernAI(it),

        // Castle Ardel
        TILLY_HARE => new BunnyGirlAI(it),
        ARGER => new ArgerAI(it),
        IOU or HEAD_CLERK or UNPAID_BILL or SECOND_REMINDER or FINAL_DEMAND => new ArgerSummonAI(it),

        // Blood Forest
        VAMPIRE_SPIDER => new VampireSpiderAI(it),
        CRISP => new VampireStalkerAI(it),
        ZIAM => new ZiamAI(it),

        // Norwick
        CADMIA_WASP => new CadmiaWaspAI(it),
        CAPTAIN_BRAND => new PirateCaptainAI(it),
        RUM_MATE => new PirateAddRumAI(it),
        BOMB_MATE => new PirateAddBombAI(it),

        // Dian's Gully
        COLD_HEN or SICK_HEN or CROSS_HEN => new CockatriceAI(it),
        BASILISK => new BasiliskAI(it),

        // Pelluna
        CHEF_CLEAVE or CHEF_SKEWER or CHEF_BASH or CHEF_WHIP => new TrollAI(it),
        RIRI or MIRI or MISU or SUMI or RIMI or AUNT_RIRIMISU => new RirimisuAI(it),
        OCTAVIA => new OctopusAI(it),
        ARM_FOR_WARRIORS or ARM_FOR_BARDS or ARM_FOR_ARCHERS or ARM_FOR_MAGES => new OctopusTentacleAI(it),

        // Ostrey
        UNKEPT_PROMISE => new OstreyPhantomAI(it),
        RETURN_TO_SENDER => new NashTrapAI(it),
        NIGHT_WATCHMAN => new DarkSpiritAI(it),
        NASH_HELD_UP => new NashAI(it),
        LIFELINE => new NashTentacleOrbAI(it),

        // Umbrath and the Holy Land
        FIRST_SHOUT => new UmbrathAbyssalBeastAI(it),
        TIRED_SPIRIT => new HolyLandSpiritAI(it),
        INSPECTOR_OF_AIRMAIL => new SkyGuardianAI(it),
        WAX_WURM => new WurmAI(it),
        MARANDA => new MarandaAI(it),
        JAR_OF_SUMMER or JAR_OF_THUNDER or JAR_OF_LANDSLIDES or JAR_OF_WINTER => new MarandaOrbAI(it),

        // Starway and Velharth
        ORIEL => new StarWitchAI(it),
        OLD_GRUMBLE or OLD_GRUMBLE_AT_HOME => new TwitchBossAI(it),
        LOST_PROPERTY => new DireMimicAI(it),
        THE_FILE or THE_STAMP or THE_SEAL => new VelharthDrakeAI(it),
        NASH_AT_THE_DOOR => new FinalNashAI(it),

        // The Mere
        LOUDEST_SILENCE => new AbyssalDemonAI(it),
        SWALLOWED_WORD => new AbyssalHorrorSummonAI(it),
        BARAMON => new BaramonAI(it),

        _ => null,
    };
}
