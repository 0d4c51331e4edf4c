using static Quillmere.SkillIds;

namespace Quillmere.Tests;

/// <summary>What a hero is told to do: a skill, an item, or with neither a plain attack. Without targets the hero guards.</summary>
internal sealed record Order(IReadOnlyList<Battler> Targets, BattleSkill? Skill = null, int Item = 0)
{
    public static readonly Order GUARD = new([]);

    /// <summary>Without the menus.</summary>
    public void GiveTo(PlayerBattler hero)
    {
        if (Skill != null)
            hero.UseSkill(Skill, Targets);
        else if (Item != 0)
            hero.UseItem(Database.Items.Find(Item)!, Targets);
        else if (Targets.Count > 0)
            hero.DoAttack(Targets[0]);
        else
            hero.Defend();
    }
}

/// <summary>
/// Somebody who has read the tutorials and no more. Gets the fallen up, heals and cures, guards against a charge, and otherwise
/// hits the smallest enemy as hard as the MP allow. Looks no turn ahead, and knows no boss but from hearsay.
/// </summary>
internal sealed class SensiblePlayer(PlayerBattler hero, Func<Battler, int>? comesFirst = null)
{
    private const double IN_DANGER = 0.3, BADLY_HURT = 0.5, HURT = 0.7, HAS_DINED = 0.85;
    private const int TOO_MANY_AILMENTS = 3;
    private const int CRISP = 606;

    private static readonly int[] POTIONS = [1223, 1217, 42], REVIVALS = [1225, 1214];

    /// <summary>It does no good to hit the cooks' dumplings or a mimic's potion, as anybody finds out once.</summary>
    private static readonly int[] LEFT_ALONE = [921, 630, 631];

    private readonly List<Battler> _party = hero.Battle.ValidPlayers, _enemies = hero.Battle.ValidEnemies;

    private Battler Smallest => _enemies.MinBy(comesFirst ?? (static enemy => enemy.BattlerStats.MaxHp + (LEFT_ALONE.Contains(enemy.Id) ? 1_000_000 : 0)))!;

    private bool FacesABoss => hero.Battle.Troop.DisallowEscape || _enemies.Exists(static enemy => ((EnemyBattler)enemy).AIType == AIType.Boss);

    public static Order Orders(PlayerBattler hero) => new SensiblePlayer(hero).Decide();

    /// <summary>Sensible, but for whom to strike first: the one for whom this is least.</summary>
    public static Func<PlayerBattler, Order> Striking(Func<Battler, int> comesFirst) => hero => new SensiblePlayer(hero, comesFirst).Decide();

    /// <summary>The other kind of player.</summary>
    public static Order AttacksOnly(PlayerBattler hero) => new SensiblePlayer(hero) is { _enemies: [_, ..] } player ? new([player.Smallest]) : Order.GUARD;

    private static double Health(Battler battler) => (double)battler.BattlerStats.Hp / battler.BattlerStats.MaxHp;

    private static int Ailments(Battler battler) =>
        battler.StatusEffects.Count(static effect => effect is { IsBeneficial: false, PersistsBeyondBattle: false });

    private static Order? Take(int[] medicines, Battler patient) =>
        Array.Find(medicines, static id => MainData.PlayerData.TotalOfItem(id) > 0) is > 0 and int item ? new([patient], Item: item) : null;

    private Order Decide() => Revive() ?? Heal() ?? Cure() ?? (_enemies.Count == 0 ? Order.GUARD : Guard() ?? Prepare() ?? Strike());

    private Order? Revive() => hero.Battle.Players.FirstOrDefault(static member => member.IsDead) is not { } fallen ? null
        : Use(CorinRevive, fallen) ?? Use(DuvoUlt, Smallest) ?? Take(REVIVALS, fallen);

    private Order? Heal()
    {
        var worst = _party.MinBy(Health)!;
        if (Health(worst) > BADLY_HURT)
            return null;
        bool manyAreHurt = _party.Count(static member => Health(member) < HURT) > 2;
        var forAll = manyAreHurt ? Use(CorinUlt, worst) ?? Use(DuvoCleanse, worst) ?? (Usable(CorinHeal) is { } verse ? new(_party, verse) : null) : null;
        return forAll ?? Use(CorinHeal, worst) ?? Use(DuvoFirstAid, worst) ?? (Health(worst) < IN_DANGER ? Take(POTIONS, worst) : null);
    }

    private Order? Cure()
    {
        var sickest = _party.MaxBy(Ailments)!;
        if (Ailments(sickest) < TOO_MANY_AILMENTS || !FacesABoss)
            return null;
        return Use(CorinUlt, sickest) ?? ((Use(DuvoCleanse, sickest) ?? Use(DuvoFirstAid, sickest)) is { Skill.Skill.Upgraded: true } aid ? aid : null);
    }

    private Order? Guard() =>
        FacesABoss && Health(hero) < BADLY_HURT && _enemies.Exists(static enemy => ((EnemyBattler)enemy).AI.IsChanneling) ? Order.GUARD : null;

    private Order? Prepare()
    {
        // The footmen say that the butler's bite must meet a shut door.
        if (_enemies.Find(static enemy => enemy.Id == CRISP) is EnemyBattler crisp && hero.Actor.BaseClass == CharacterBaseClass.Warrior)
            // Whoever has just dined is whole again, and the next bite is three turns away: the time to knock.
            return crisp.AI.TauntSource == null || Health(crisp) > HAS_DINED ? Use(AldricTaunt, crisp) : hero.ReflectMagic ? null : Use(AldricReflect, hero);
        return FacesABoss && !hero.HasElvenFocus ? Use(DuvoElvenFocus, hero) : null;
    }

    private Order Strike() => hero.Skills
        .Where(skill => skill is { IsHeal: false, IsBuff: false, Potency: > 0, Scope: not SkillScope.SingleAlly } && CanUse(skill))
        .Where(skill => !skill.IsUltimate || FacesABoss)
        .Select(skill => Aim(skill, Smallest))
        .MaxBy(static order => order.Skill!.Potency * order.Targets.Count) ?? new([Smallest]);

    private Order? Use(SkillIds id, Battler? target) => target != null && Usable(id) is { } skill ? Aim(skill, target) : null;

    private BattleSkill? Usable(SkillIds id) => hero.Skills.Find(skill => skill.Id == id && CanUse(skill));

    private bool CanUse(BattleSkill skill) => !hero.IsSilenced && hero.CanUseSkill(skill);

    private Order Aim(BattleSkill skill, Battler target) => new(skill.Scope switch
    {
        SkillScope.AllEnemies => _enemies,
        SkillScope.AllAllies => _party,
        SkillScope.Self => [hero],
        _ => [target],
    }, skill);
}
