/*
 * Turns an item's id into what the item does in battle. One table gives an id its scope and its
 * actions; GetScope reads the scope, and GetItemSkill wraps the actions in an ItemSkill. The
 * actions are built once with the table, but they take a Dose of user, target and strength, so
 * amounts are worked out only when an action runs. AtOnce runs inside GetItemSkill, while OnEach
 * waits until the skill calls it for a target. Lasting effects start from the shared Tonic recipe
 * or a common one, and reach the target through Dose.Give.
 */
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>Whom each medicine is for in a battle, and what it does.</summary>
public static class ItemFactory
{
    /// <summary>
    /// Strength of a dose for a player who has the relic; without it the strength is 1. The potion
    /// that heals by MaxHp doesn't use it, since it already gives the full amount.
    /// </summary>
    private const float LOCKET = 1.25f;

    /// <summary>
    /// Keyed by item id. A second entry with the same id would not throw: the indexer syntax
    /// quietly keeps the later one.
    /// </summary>
    private static readonly Dictionary<int, Medicine> MEDICINES = new()
    {
        [42] = new(SingleAlly, static dose => dose.Heal(dose.Of(125))),
        [1217] = new(SingleAlly, static dose => dose.Heal(dose.Of(200))),
        [1223] = new(SingleAlly, static dose => dose.Heal(dose.Target.BattlerStats.MaxHp)),
        [1245] = new(SingleAlly, Regen(40)),
        [1214] = new(SingleDeadAlly, Revive(0.25f)),
        [1225] = new(SingleDeadAlly, Revive(0.75f)),

        [1210] = new(SingleAlly, Refresh(15, RefreshPotionName, StatusEffectIcon_PotionRefreshI)),
        [1224] = new(SingleAlly, Refresh(30, Refresh2PotionName, StatusEffectIcon_PotionRefreshII)),
        [1219] = new(Self, AtOnce: static dose => dose.User.Battle.UltManager.IncreaseCharge(dose.Of(25))),

        [1211] = new(SingleAlly, DamageUp(0.15f, StatusEffectIcon_PotionDamageI)),
        [1220] = new(SingleAlly, DamageUp(0.25f, StatusEffectIcon_PotionDamageII)),
        [1213] = new(SingleAlly, DefenseUp(0.25f, StatusEffectIcon_PotionDefenseI)),
        [1221] = new(SingleAlly, DefenseUp(0.4f, StatusEffectIcon_PotionDefenseII)),
        [1212] = new(SingleAlly, WisdomUp(0.25f, StatusEffectIcon_PotionWisdomI)),
        [1222] = new(SingleAlly, WisdomUp(0.4f, StatusEffectIcon_PotionWisdomII)),
        [1215] = new(SingleAlly, CriticalUp(0.25f)),
        [1216] = new(Self, Lucky(0.5f)),

        [1218] = new(SingleEnemy, DefenseDown(0.25f)),
        [1268] = new(SingleEnemy, Poisons(potency: 5, atLeast: 20)),
        [1269] = new(AllEnemies, static dose => dose.Target.Damage(dose.Harm(potency: 20, atLeast: 75))),
    };

    /// <summary>
    /// An id that isn't in the table can still be aimed, at a single ally, instead of failing.
    /// </summary>
    public static SkillScope GetScope(int itemId) => MEDICINES.GetValueOrDefault(itemId)?.Scope ?? SingleAlly;

    /// <summary>What is no medicine is used up without an effect.</summary>
    public static ItemSkill GetItemSkill(Battler caster, EquippableItem item, int castingAnimationId)
    {
        // The caster holds the target's place until OnEach gets the real one, so an AtOnce action
        // finds only the user here.
        var dose = new Dose(caster, caster, MainData.PlayerData.HasRelicLocket ? LOCKET : 1);
        var medicine = MEDICINES.GetValueOrDefault(item.Id);
        // This happens while the skill is being made, so ask for a skill only when the item is
        // really used: making one for 1219 already charges the ultimate bar.
        medicine?.AtOnce?.Invoke(dose);
        // The strength is settled by now; each target gets a copy of the dose with only Target
        // changed. For an unknown id the callback does nothing, yet the skill can still be played.
        return new ItemSkill(caster, item, castingAnimationId, target => medicine?.OnEach?.Invoke(dose with { Target = target }));
    }

    /// <summary>
    /// Takes its share from the target's own maximum: 0.25 at strength 1.25 with 400 MaxHp gives
    /// 125 HP. Without canRevive this would be an ordinary heal.
    /// </summary>
    private static Action<Dose> Revive(float share) =>
        dose => dose.Target.Heal((int)(share * dose.Strength * dose.Target.BattlerStats.MaxHp), canRevive: true);

    private static Action<Dose> Regen(int hp) => dose =>
    {
        dose.Heal(dose.Of(hp));
        // The description tells the whole sum, one heal now and four to come: 40 HP makes 200, or
        // 250 at strength 1.25.
        dose.Give(Tonic(RegenPotionName, RegenPotionDescription, StatusEffectIcon_PotionRegen, 5 * dose.Of(hp)).For(4).Healing(dose.Of(hp)),
            outlastsDeath: false);
    };

    private static Action<Dose> Refresh(int mp, string name, Rect icon) => dose =>
    {
        dose.Target.RestoreMp(dose.Of(mp));
        // Half of the told number has just been restored, and the other half comes as MpPerTurn in
        // the single turn. Of cuts before the doubling, so 15 MP at strength 1.25 gives 18 twice
        // and tells 36, not 37.
        dose.Give(Tonic(name, RefreshPotionDescription, icon, 2 * dose.Of(mp)) with
        {
            Turns = 1,
            Ticks = StatusEffectExpirationTime.StartOfTurn,
            SparesThisRound = true,
            Also = effect => effect.MpPerTurn = dose.Of(mp),
        });
    };

    private static Action<Dose> DamageUp(float share, Rect icon) =>
        Scaled(share, (by, percent) => Tonic(DamagePotionName, DamagePotionDescription, icon, percent) with { Damage = 1 + by });

    private static Action<Dose> DefenseUp(float share, Rect icon) =>
        Scaled(share, (by, percent) => Tonic(DefensePotionName, DefensePotionDescription, icon, percent) with
        {
            Defense = 1 + by,
            SparesThisRound = true,
        });

    /// <summary>
    /// Starts from the same recipe as the good potions, so it has to turn IsBeneficial off. The
    /// factor goes below 1: a share of 0.25 leaves 0.75 of the defense, and at strength 1.25 it
    /// leaves 0.6875.
    /// </summary>
    private static Action<Dose> DefenseDown(float share) => Scaled(share, static (by, percent) =>
        Tonic(DefenseReductionPotionName, DefenseReductionPotionDescription, StatusEffectIcon_PotionDefenseDown, percent) with
        {
            Defense = 1 - by,
            IsBeneficial = false,
            SparesThisRound = true,
        });

    private static Action<Dose> CriticalUp(float share) => Scaled(share, static (by, percent) =>
        Tonic(CriticalRateUpPotionName, CriticalRateUpPotionDescription, StatusEffectIcon_PotionCritRate, percent) with
        {
            Also = effect => effect.ActualCriticalHitRateMultiplier = 1 + by,
        });

    /// <summary>
    /// Replaces the five turns of the shared recipe, so the boost isn't counted down like the other
    /// potions.
    /// </summary>
    private static Action<Dose> Lucky(float share) => Scaled(share, static (by, percent) =>
        Tonic(LuckPotionName, LuckPotionDescription, StatusEffectIcon_PotionLuck, percent) with
        {
            Turns = StatusEffect.WHOLE_BATTLE,
            Also = effect => effect.DropRateBoost = by,
        });

    /// <summary>Wisdom makes room for more MP, and the potion fills that room.</summary>
    private static Action<Dose> WisdomUp(float share, Rect icon) => dose =>
    {
        float by = share * dose.Strength;
        var stats = dose.Target.BattlerStats;
        // Worked out before the effect is given, so that it rests on Wisdom as it was before this
        // potion. It rounds up: a share of 0.25 with 41 Wisdom gives 5.125, so 6 MP. The MP are
        // added last, when the effect has made room for them.
        double gained = MathF.Ceiling(by * stats.Wisdom * 0.5f);
        dose.Give(Tonic(WisdomPotionName, WisdomPotionDescription, icon, by * 100) with { Also = effect => effect.ActualWisdomMultiplier = 1 + by });
        stats.Mp += gained;
    };

    /// <summary>
    /// The harm is reckoned for the target at the moment of use and then fixed in the recipe.
    /// </summary>
    private static Action<Dose> Poisons(int potency, int atLeast) => dose => dose.Give(
        CommonEffects.POISON.Dealing(dose.Harm(potency, atLeast)) with { Description = PoisonPotionDescription, Stacks = true },
        outlastsDeath: false);

    /// <param name="recipe">Gets the share as the dose's strength makes it, and the same in percent.</param>
    private static Action<Dose> Scaled(float share, Func<float, float, EffectRecipe> recipe) =>
        dose => dose.Give(recipe(share * dose.Strength, share * dose.Strength * 100));

    /// <summary>What most potions leave behind: something good for five turns.</summary>
    /// <param name="told">The number in its description.</param>
    private static EffectRecipe Tonic(string name, string description, Rect icon, float told) =>
        new(name, description, icon, 5)
        {
            Parameters = [told.ToString("G7", PlayerSettings.CultureInfo)],
            IsBeneficial = true,
            Stacks = true,
            SparesOwnTurn = true,
        };

    /// <param name="AtOnce">Doesn't wait for the animation.</param>
    private sealed record Medicine(SkillScope Scope, Action<Dose>? OnEach = null, Action<Dose>? AtOnce = null);

    /// <param name="Strength">Every amount grows with it.</param>
    private sealed record Dose(Battler User, Battler Target, float Strength)
    {
        /// <summary>
        /// Cuts off the fraction: 25 at strength 1.25 is 31.
        /// </summary>
        public int Of(int amount) => (int)(amount * Strength);

        public void Heal(int hp) => Target.Heal(hp);

        /// <summary>
        /// Strength raises both the potency and the floor. For 1269 at strength 1.25 that is
        /// potency 25 and at least 93 damage, however well the target resists.
        /// </summary>
        public int Harm(int potency, int atLeast) => Math.Max(Of(atLeast),
            DamageCalculator.CalculateDamage(User, Target, DamageType.Magic, Of(potency), cannotCrit: true, cannotBeBlocked: true, cannotBeDodged: true).Amount);

        /// <summary>
        /// Sets PersistsBeyondDeath on the finished effect, over whatever the recipe made of it,
        /// and must do so before the effect is applied. Potions last through death unless the
        /// caller says otherwise, as regeneration and poison do.
        /// </summary>
        public void Give(EffectRecipe recipe, bool outlastsDeath = true)
        {
            var effect = recipe.Make(User, Target);
            effect.PersistsBeyondDeath = outlastsDeath;
            Target.ApplyStatusEffect(effect, showFloatingText: true);
        }
    }
}
