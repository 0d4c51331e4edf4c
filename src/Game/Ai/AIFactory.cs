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

        // Castle Ardel

        // Blood Forest
        910 => new VampireSpiderAI(it),

        // Norwick
        941 => new CadmiaWaspAI(it),

        // Dian's Gully

        // Pelluna
        284 or 285 or 286 or 287 => new TrollAI(it),

        // Ostrey
        266 => new OstreyPhantomAI(it),

        // Umbrath and the Holy Land
        268 => new HolyLandSpiritAI(it),

        // Starway and Velharth

        // The Mere
        297 => new AbyssalDemonAI(it),
        1001 => new AbyssalHorrorSummonAI(it),

        _ => null,
    };
}
