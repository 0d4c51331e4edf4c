namespace Quillmere.Tests;

/// <summary>Fights whose course doesn't hang on how strong the data makes anybody.</summary>
internal static class Sparring
{
    /// <summary>A party that knows every skill, has no class yet, wears nothing and owns no relic that would matter.</summary>
    public static Fight Begin(DifficultyMode difficulty = DifficultyMode.Normal)
    {
        var fight = new Fight(difficulty: difficulty);
        foreach (var hero in MainData.PlayerData.Party)
        {
            hero.Weapon = hero.Shield = hero.Helmet = hero.Armor = hero.Accessory = null;
            hero.Enchantment = hero.EnchantmentTier2 = hero.EnchantmentTier3 = hero.EnchantmentTier4 = Enchantment.None;
            (hero.BasePower, hero.BaseWisdom, hero.BaseMaxHpOffset) = (200, 100, 30_000);
            Fight.Train(hero.BaseClass, CharacterSpecializationClass.None, AugmentationSide.None);
        }
        Fight.WithoutChance();
        return fight;
    }

    /// <summary>A boss's fight, with quick animations and a party that only what fells outright can bring down.</summary>
    public static Fight Facing(this Fight fight, int troop)
    {
        CustomSettings.FastBattleAnimations = true;
        fight.AgainstTroop(troop).Battle.PlayerSurviveFirstDeath = false;
        return fight;
    }

    /// <summary>Whatever hits the party takes no HP.</summary>
    public static Fight Unharmed(this Fight fight)
    {
        foreach (var hero in fight.Battle.Players)
            hero.Bear("Padding", static padding => padding.Invulnerability = padding.IsBeneficial = padding.DontShowInStatusEffectsList = true);
        return fight;
    }

    /// <summary>An effect for the whole battle.</summary>
    public static void Bear(this Battler battler, string name, Action<StatusEffect>? does = null) =>
        new EffectRecipe(name, "", StatusIcons.Blank) { Also = does }.Apply(battler, battler);

    /// <summary>It is hit so that this share of its HP is left.</summary>
    public static void WearDownTo(this Battler battler, double share) => battler.Damage(battler.BattlerStats.Hp - (int)(battler.BattlerStats.MaxHp * share));

    public static EnemyBattler Foe(this Fight fight, int enemyId) => fight.Battle.Enemies.First(enemy => enemy.Id == enemyId && !enemy.IsDead);

    public static int[] Standing(this Fight fight) => [.. fight.Battle.ValidEnemies.Select(static enemy => enemy.Id).Order()];

    /// <summary>Until somebody has just begun this move.</summary>
    public static Battler UntilSomebodyBegins(this Fight fight, string move)
    {
        int earlier = fight.Deeds.Count;
        return fight.Until(() => fight.Deeds.Count > earlier && fight.Deeds[^1].Name == move).Deeds[^1].Caster;
    }

    /// <summary>Until somebody has used this move, and its turn is over.</summary>
    public static Fight UntilAfter(this Fight fight, string move)
    {
        var caster = fight.UntilSomebodyBegins(move);
        return fight.Until(() => fight.Battle.ActiveBattler != caster);
    }

    /// <summary>To the end of its next turn.</summary>
    public static Fight UntilAfterTurnOf(this Fight fight, Battler battler) =>
        fight.Until(() => fight.Battle.ActiveBattler == battler).Until(() => fight.Battle.ActiveBattler != battler);

    /// <summary>Until the fight waits for a hero, with everything said.</summary>
    public static Fight UntilAHeroMayAct(this Fight fight) => fight.Until(() => fight.Battle.PlayerTurnHandler.IsWaitingForPlayer && !GameMessage.Visible);

    /// <summary>As the player would, at the next turn of any hero.</summary>
    public static Fight ChooseStoryMode(this Fight fight)
    {
        fight.UntilAHeroMayAct().Game.Frames(2).Choose("Story Mode").Press(GameButton.Action);
        Assert.True(fight.Battle.StoryModeActive);
        return fight;
    }

    /// <summary>Its moves in a line. A star marks what was aimed at several, and what has no name is a dash.</summary>
    public static string Told(this Fight fight, Battler caster) => string.Join(", ", fight.Deeds
        .Where(deed => deed.Caster == caster)
        .Select(static deed => (deed.Name.Length > 0 ? deed.Name : "-") + (deed.Targets.Count > 1 ? "*" : "")));
}
