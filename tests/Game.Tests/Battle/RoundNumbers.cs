namespace Quillmere.Tests.Battle;

/// <summary>Fights with round numbers, which don't change when the game's own are tuned.</summary>
internal static class RoundNumbers
{
    public const int DUVO = 1, ALDRIC = 2, CORIN = 3, MIRA = 4;
    public const int HP = 1000;

    /// <summary>Duvo and these, without gear, relics or luck.</summary>
    public static Fight Spar(int[] companions, DifficultyMode difficulty = DifficultyMode.Normal, params (string Path, string Text)[] files)
    {
        var fight = new Fight(preset: 0, difficulty, files);
        foreach (int id in companions)
            MainData.PlayerData.AddActor(id);
        foreach (var actor in MainData.PlayerData.Party)
        {
            actor.Weapon = actor.Shield = actor.Helmet = actor.Armor = actor.Accessory = null;
            Even(actor);
        }
        Fight.WithoutChance();
        return fight;
    }

    /// <summary>Dummies that are just as strong as the heroes: a plain blow takes 35 from them.</summary>
    public static Fight AgainstEquals(this Fight fight, int count = 1)
    {
        foreach (var dummy in fight.AgainstDummies(count).Battle.Enemies)
            Even(dummy.BattlerStats);
        return fight;
    }

    /// <summary>Whatever still stands on this side falls at once.</summary>
    public static Fight Fell(this Fight fight, IEnumerable<Battler> side)
    {
        foreach (var battler in side.Where(static battler => !battler.IsDead).ToArray())
            battler.Damage(new Blow(battler.BattlerStats.MaxHp) { IgnoresInvulnerability = true });
        return fight;
    }

    /// <summary>Reads and confirms until the battle has gone and the next picture has come.</summary>
    public static Fight UntilOver(this Fight fight)
    {
        fight.Until(() => fight.IsOver, seconds: 60).Game.Until(static () => !TransitionManager.IsTransitioning);
        return fight;
    }

    public static StatusEffect Give(this Battler bearer, string name, int turns, Action<StatusEffect> settings)
    {
        var effect = new StatusEffect(name, "", StatusIcons.Blank, turns);
        settings(effect);
        bearer.ApplyStatusEffect(effect);
        return effect;
    }

    public static void Enchant(this PlayerBattler hero, params Enchantment[] enchantments)
    {
        Enchantment[] slots = [.. enchantments, default, default, default, default];
        (hero.Actor.Enchantment, hero.Actor.EnchantmentTier2, hero.Actor.EnchantmentTier3, hero.Actor.EnchantmentTier4) =
            (slots[0], slots[1], slots[2], slots[3]);
    }

    private static void Even(CharacterStats stats)
    {
        (stats.BasePower, stats.BaseDefense, stats.BaseAgility, stats.BaseWisdom) = (70, 20, 20, 0);
        (stats.BaseMaxHpOffset, stats.HpPerDefensePoint) = (HP, 0);
        stats.Hp = HP;
    }
}
