namespace Quillmere;

/// <summary>Gives each enemy its mind: a script of its own, or else the temper that its record names.</summary>
public static class AIFactory
{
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
        NashLessonAI.IN_AMBREN or NashLessonAI.ON_THE_PIER => new NashLessonAI(it),
        920 => new IntroMiniBossAI(it),
        900 => new MimicAI(it),
        >= 630 and <= 634 => new MimicItemAI(it),
        194 => new WyvernAI(it),

        // Castle Ardel
        218 => new BunnyGirlAI(it),
        101 => new ArgerAI(it),
        59 or 102 or 103 or 104 or 220 => new ArgerSummonAI(it),

        // Blood Forest
        910 => new VampireSpiderAI(it),
        606 => new VampireStalkerAI(it),
        195 => new ZiamAI(it),

        // Norwick
        941 => new CadmiaWaspAI(it),
        605 => new PirateCaptainAI(it),
        701 => new PirateAddRumAI(it),
        702 => new PirateAddBombAI(it),

        // Dian's Gully
        294 or 295 or 296 => new CockatriceAI(it),
        236 => new BasiliskAI(it),

        // Pelluna
        >= 284 and <= 287 => new TrollAI(it),
        (>= 255 and <= 259) or 905 => new RirimisuAI(it),
        282 => new OctopusAI(it),
        >= 278 and <= 281 => new OctopusTentacleAI(it),

        // Ostrey
        266 => new OstreyPhantomAI(it),
        1002 => new NashTrapAI(it),
        901 => new DarkSpiritAI(it),
        188 => new NashAI(it),
        233 => new NashTentacleOrbAI(it),

        // Umbrath and the Holy Land
        317 => new UmbrathAbyssalBeastAI(it),
        268 => new HolyLandSpiritAI(it),
        283 => new SkyGuardianAI(it),
        405 => new WurmAI(it),
        196 => new MarandaAI(it),
        275 or 276 or 277 or 703 => new MarandaOrbAI(it),

        // Starway and Velharth
        273 => new StarWitchAI(it),
        1004 or 1005 => new TwitchBossAI(it),
        267 => new DireMimicAI(it),
        291 or 292 or 293 => new VelharthDrakeAI(it),
        600 => new FinalNashAI(it),

        // The Mere
        297 => new AbyssalDemonAI(it),
        1001 => new AbyssalHorrorSummonAI(it),
        302 => new BaramonAI(it),

        _ => null,
    };
}
