/*
 * Checks hero skills in six forms: plain, upgraded, and the two sides of both specializations. The
 * theory goes through the skills of one class, finds the expected text with Listed and gets the
 * actual one from Try, which trains the hero, starts a battle and uses the skill once on a
 * prepared party. Try also compares the HP moved, by Given, with the amount from Promised, and
 * looks for new ailments on the hero and his friend. It reports either problem as text that
 * matches no row, so a single comparison in the theory covers these checks.
 */
using static Quillmere.CharacterBaseClass;
using static Quillmere.SkillIds;

namespace Quillmere.Tests.Skills;

/// <summary>
/// Every skill of the four in every form, against two dummies. A friend is poisoned and slowed, and another has fallen.
/// A form that the table doesn't list must do what the plain skill does. All of them do what the menus promise, and none leaves
/// the party anything that its own cures would take away.
/// </summary>
public sealed class HeroSkillFormTests
{
    /// <summary>
    /// Neither name contains a space, which is how Try tells them from a form such as "Ranger
    /// Left".
    /// </summary>
    private const string PLAIN = "plain", UPGRADED = "upgraded";

    /// <summary>
    /// Rows are looked up from the narrowest form to the widest: "BattleMage Left", then
    /// "BattleMage", then plain. So a row without a side stands for both sides, and MiraFire as
    /// "Elementalist Left", which has neither, must give the plain "foe: hit, Burning 2". Battlers
    /// are separated by a bar and effects by a comma, a minus marks an effect that was removed, and
    /// x3 one that came three times. A new skill needs at least a plain row, and when two rows fit
    /// the same skill and form, the first one counts.
    /// </summary>
    private static readonly (SkillIds[] Skills, string Form, string Does)[] FORMS =
    [
        ([DuvoScout], PLAIN, ""),
        ([DuvoScout], "Ranger Left", "foe: Defense Down"),
        ([DuvoScout], "Ranger Right", "foe: Vulnerability"),
        ([DuvoScout], "Valkyrie Left", "foe: Defense Down"),
        ([DuvoScout], "Valkyrie Right", "foe: Bonus EXP"),
        ([DuvoBasePowerShot, DuvoChargedShot], PLAIN, "foe: hit"),
        ([DuvoBasePowerShot, DuvoChargedShot], "Ranger Right", "foe: hit | other: hit"),
        ([DuvoBasePowerShot, DuvoChargedShot], "Valkyrie Left", "foe: hit | other: hit"),
        ([DuvoBasePowerShot, DuvoChargedShot], "Valkyrie Right", "foe: hit | self: healed | friend: healed"),
        ([DuvoBaseRapidFire, DuvoEnhancedRapidFire], PLAIN, "foe: hit x3"),
        ([DuvoBaseRapidFire, DuvoEnhancedRapidFire], UPGRADED, "foe: hit x4"),
        ([DuvoBaseRapidFire, DuvoEnhancedRapidFire], "Ranger Left", "foe: hit x3, Damage Down 2 x3"),
        ([DuvoBaseRapidFire, DuvoEnhancedRapidFire], "Ranger Right", "foe: hit x3, Bleeding 2 x3"),
        ([DuvoBaseRapidFire, DuvoEnhancedRapidFire], "Valkyrie Right", "foe: hit x3 | self: MP | friend: MP"),
        ([DuvoElvenFocus], PLAIN, "self: Elven Focus"),
        ([DuvoFirstAid], PLAIN, "friend: healed, -Poison"),
        ([DuvoFirstAid], UPGRADED, "friend: healed, -Poison, -Slow"),
        ([DuvoFirstAid], "Ranger Left", "friend: healed, Healing Salve 2, -Poison"),
        ([DuvoFirstAid], "Ranger Right", "self: Damage Up | friend: healed, -Poison"),
        ([DuvoFirstAid], "Valkyrie Left", "friend: healed, -Poison, -Injury"),
        ([DuvoFirstAid, DuvoCleanse], "Valkyrie Right", "friend: -Poison"),
        ([DuvoCleanse], PLAIN, "self: healed | friend: healed, -Poison"),
        ([DuvoCleanse], UPGRADED, "self: healed | friend: healed, -Poison, -Slow"),
        ([DuvoCleanse], "Ranger Left", "self: healed, Healing Salve 2 | friend: healed, Healing Salve 2, -Poison"),
        ([DuvoCleanse], "Ranger Right", "self: healed, Damage Up | friend: healed, -Poison"),
        ([DuvoCleanse], "Valkyrie Left", "self: healed | friend: healed, -Poison, -Injury"),
        ([DuvoUlt], PLAIN, "foe: hit | other: hit | fallen: healed, up, Protection 1"),
        ([DuvoUlt], "Ranger Right", "foe: hit, Stun 1 | other: hit, Stun 1 | fallen: healed, up, Protection 1"),
        ([DuvoUlt], "Valkyrie Right", "foe: hit | other: hit | self: Re-raise | friend: Re-raise | fallen: healed, up, Protection 1"),

        ([AldricTaunt], PLAIN, "foe: hit, Taunted 3"),
        ([AldricTaunt], UPGRADED, "foe: hit, dazed, Taunted 3"),
        ([AldricTaunt], "Paladin Left", "foe: hit, Taunted 3 | self: Block Up"),
        ([AldricTaunt], "Paladin Right", "foe: hit, Taunted 3 | self: Block Up 2"),
        ([AldricTaunt], "Berserker Left", "foe: hit, Taunted 3 | self: MP"),
        ([AldricTaunt], "Berserker Right", "foe: hit, Taunted 3, Stagger"),
        ([AldricPowerAttack], PLAIN, "foe: hit"),
        ([AldricPowerAttack], "Paladin Left", "foe: hit | self: healed"),
        ([AldricPowerAttack], "Paladin Right", "foe: hit | self: MP"),
        ([AldricPowerAttack], "Berserker Left", "foe: hit, Sunder Armor 2"),
        ([AldricPowerAttack], "Berserker Right", "foe: hit | self: Guard Down 1"),
        ([AldricWhirlwind], PLAIN, "foe: hit | other: hit"),
        ([AldricWhirlwind], "Paladin Left", "foe: hit | other: hit | self: healed | friend: healed"),
        ([AldricWhirlwind], "Paladin Right", "foe: hit | other: hit | self: MP | friend: MP"),
        ([AldricWhirlwind], "Berserker Left", "foe: hit, Bleeding 3 | other: hit, Bleeding 3"),
        ([AldricReflect], PLAIN, "self: Reflect"),
        ([AldricMark], PLAIN, "foe: Marked 3"),
        ([AldricMark], UPGRADED, "foe: Marked 4"),
        ([AldricMark], "Paladin Left", "foe: Life Tap 3, Marked 3"),
        ([AldricMark], "Paladin Right", "foe: Mana Tap 3, Marked 3"),
        ([AldricMark], "Berserker Right", "foe: Marked 3 | self: Blood Feud 3"),
        ([AldricUlt], PLAIN, "foe: Taunted 2 | other: Taunted 2 | self: Last Stand 2"),
        ([AldricUlt], "Berserker Left", "foe: Taunted 2 | other: Taunted 2 | self: MP, Last Stand 2 | friend: Last Stand 2"),
        ([AldricUlt], "Berserker Right", "foe: Taunted 2 | other: Taunted 2 | self: MP, Last Stand 2"),

        ([MiraFire], PLAIN, "foe: hit, Burning 2"),
        ([MiraFire], "BattleMage", "foe: hit, Burning 2, Mark of Fire"),
        ([MiraEarth], PLAIN, "foe: hit, dazed"),
        ([MiraEarth], "Elementalist Right", "foe: hit, dazed, Slow 2"),
        ([MiraEarth], "BattleMage", "foe: hit, dazed, Mark of Earth"),
        ([MiraLightning], PLAIN, "foe: hit, Shocked"),
        ([MiraLightning], "Elementalist Right", "foe: hit, Shocked x3"),
        ([MiraLightning], "BattleMage", "foe: hit, Shocked, Mark of Light"),
        ([MiraIce], PLAIN, "foe: hit, Chilled 2"),
        ([MiraIce], "BattleMage", "foe: hit, Chilled 2, Mark of Ice"),
        ([SkillIds.MiraChannel], PLAIN, ""),
        ([SkillIds.MiraChannel], "Elementalist Left", "self: MP"),
        ([SkillIds.MiraChannel], "BattleMage", "self: Aetherial 2 x10"),
        ([MiraUlt], PLAIN, "foe: hit | other: hit"),
        ([MiraUlt], "Elementalist Left", "foe: hit x5"),
        ([MiraUlt], "Elementalist Right",
            "foe: hit, dazed, Shocked x3, Chilled 2, Burning 2, Slow 2 | other: hit, dazed, Shocked x3, Chilled 2, Burning 2, Slow 2"),
        ([MiraUlt], "BattleMage Left", "foe: hit x8"),
        ([MiraUlt], "BattleMage Right", "foe: hit, dazed, Shocked, Chilled 2, Burning 2 | other: hit, dazed, Shocked, Chilled 2, Burning 2"),

        ([CorinHolyBlast], PLAIN, "foe: hit"),
        ([CorinHolyBlast], "Healer Left", "foe: hit, dazed | other: hit, dazed"),
        ([CorinHolyBlast], "Occultist Left", "foe: hit, Malady 2 | other: hit, Malady 2"),
        ([CorinHolyBlast], "Occultist Right", "foe: hit x2, Corrosion 2 | other: hit"),
        ([CorinHeal], PLAIN, "friend: healed"),
        ([CorinHeal], "Healer Right", "self: Overflow | friend: healed"),
        ([CorinHeal], "Occultist Left", "foe: hit x2 | other: hit | friend: healed"),
        ([CorinHeal], "Occultist Right", "foe: hit, Sap 2 | other: hit | friend: healed"),
        ([CorinRevive], PLAIN, "fallen: healed, up, Protection 1"),
        ([CorinRevive], "Healer Left", "friend: Re-raise"),
        ([CorinRevive], "Healer Right", "fallen: healed, up, Protection 1, -Injury"),
        ([CorinRevive], "Occultist Left", "foe: hit x2 | other: hit | fallen: healed, up, Protection 1"),
        ([CorinRevive], "Occultist Right", "foe: hit | other: hit | self: PWR Up | fallen: healed, up, Protection 1"),
        ([CorinRegen], PLAIN, "friend: healed, Regen 2"),
        ([CorinRegen], UPGRADED, "friend: healed, Regen 3"),
        ([CorinRegen], "Healer Left", "friend: healed, MP, Regen 2, Refresh 2"),
        ([CorinRegen], "Occultist Left", "foe: hit | other: hit | friend: Abyssal Boon 2"),
        ([CorinRegen], "Occultist Right", "foe: hit | other: hit | friend: healed, Regen 2, Abyssal Boon 3"),
        ([CorinHasteSlow], PLAIN, "self: Defense Up 2 | friend: Defense Up 2"),
        ([CorinHasteSlow], UPGRADED, "self: Defense Up 3 | friend: Defense Up 3"),
        ([CorinHasteSlow], "Healer Left", "self: Defense Up 2, Speed Up 2 | friend: Defense Up 2, Speed Up 2"),
        ([CorinHasteSlow], "Healer Right", "self: Defense Up 2, Dodge Up 2 | friend: Defense Up 2, Dodge Up 2"),
        ([CorinHasteSlow], "Occultist Left", "foe: hit | other: hit | self: Defense Up 2, Critical Up 2 | friend: Defense Up 2, Critical Up 2"),
        ([CorinHasteSlow], "Occultist Right", "foe: hit, Defense Down 2 | other: hit, Defense Down 2 | self: Defense Up 2 | friend: Defense Up 2"),
        ([CorinUlt], PLAIN, "self: healed, Bard Song 2 | friend: healed, Bard Song 2, -Poison, -Slow"),
        ([CorinUlt], "Healer Left", "self: healed, Enlightenment 2 x2 | friend: healed, Enlightenment 2 x2, -Poison, -Slow"),
        ([CorinUlt], "Healer Right", "self: healed, Aether Song 2 | friend: healed, Aether Song 2, -Poison, -Slow"),
        ([CorinUlt], "Occultist Left", "foe: Siphoning 2 | other: Siphoning 2 | self: healed, Bard Song 2 | friend: healed, Bard Song 2, -Poison, -Slow"),
        ([CorinUlt], "Occultist Right", "foe: Hysteria 2 | other: Hysteria 2"),
    ];

    /// <summary>
    /// The two names are put together with Left and Right and parsed later, so they must be spelled
    /// like the members of CharacterSpecializationClass.
    /// </summary>
    [Theory]
    [InlineData(Archer, "Ranger", "Valkyrie")]
    [InlineData(Warrior, "Paladin", "Berserker")]
    [InlineData(Mage, "Elementalist", "BattleMage")]
    [InlineData(Bard, "Healer", "Occultist")]
    public void Each_form_of_each_skill_does_what_makes_it_itself(CharacterBaseClass hero, string first, string second)
    {
        using var fight = Sparring.Begin();
        // Whatever is drawn by lot goes to the first.
        Dice.Loaded = static (low, high) => (low, high) switch { (90, 110) => 100, (0, 100) => 99, _ => low };
        // Collected over the whole class, because a change to one skill often shows in several
        // forms.
        List<string> faults = [];
        // Ids without a database row give a null class here and drop out.
        foreach (var id in Enum.GetValues<SkillIds>().Where(id => Database.Skills.Find((int)id)?.Class == hero))
            foreach (string form in (string[])[PLAIN, UPGRADED, $"{first} Left", $"{first} Right", $"{second} Left", $"{second} Right"])
            {
                // For a form without a side the first two lookups ask the same thing, which does
                // no harm. If even the plain row is missing, the expected text is null, differs
                // from any result and is reported.
                string expected = (Listed(id, form) ?? Listed(id, form.Split(' ')[0]) ?? Listed(id, PLAIN))!, seen = Try(fight, hero, id, form);
                if (seen != expected)
                    faults.Add($"{id}, {form}:\n  {expected} was expected, not\n  {seen}");
            }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.Empty(fight.Complaints);
    }

    /// <summary>
    /// Array.Find gives a default tuple when nothing fits, and its Does is null. That lets the
    /// caller fall through to the next form, while an empty text is a real answer, as for a plain
    /// DuvoScout, and stops the search.
    /// </summary>
    private static string? Listed(SkillIds id, string form) => Array.Find(FORMS, row => row.Form == form && row.Skills.Contains(id)).Does;

    /// <summary>
    /// Uses the skill once in a new battle and returns the text to compare. Three results are
    /// possible, in this order: a sentence about HP that miss the promise, the name of an ailment
    /// that stayed on the hero or his friend, or the aftermath itself. Only the last can equal a
    /// row of the table.
    /// </summary>
    private static string Try(Fight fight, CharacterBaseClass calling, SkillIds id, string form)
    {
        // "Ranger Left" splits into two parts that are parsed. A form of one word matches nothing
        // and leaves both enums at their zero value.
        var (specialization, side) = form.Split(' ') is [var name, var hand]
            ? (Enum.Parse<CharacterSpecializationClass>(name), Enum.Parse<AugmentationSide>(hand))
            : default;
        // Training comes before the battle from which the hero is taken, as in the other tests of
        // the heroes.
        Fight.Train(calling, specialization, side, upgraded: form == UPGRADED);
        // Emptied for each form, or the foes that one DuvoScout has scouted would be known to the
        // next form already.
        MainData.PlayerData.ScoutedEnemies = [];
        var hero = fight.AgainstDummies(2).Hero(calling);
        // Taken while everybody still stands, so the friend who is about to fall is in the list.
        // The party must have at least two members besides the hero.
        var (foes, others) = (fight.Battle.ValidEnemies, fight.Battle.ValidPlayers.FindAll(other => other != hero));
        var (friend, fallen) = (others[0], others[1]);
        var skill = Fight.SkillOf(hero, id);
        Aftermath? aftermath = null;
        StatusEffect[] before = [];
        // The one battler whose HP are compared with the promise. Further targets show only in the
        // text.
        Battler first = skill.IsHeal ? friend : foes[0];
        int promised = 0;
        // The preparations run inside the hero's own turn, right before the skill, so that no turn
        // in between can wear off an effect or change the MP.
        fight.Do(hero, () =>
        {
            // The three burdens tell the cures apart. Plain DuvoFirstAid takes only the Poison,
            // the upgraded one the Slow as well, and "Valkyrie Left" the Injury instead of the
            // Slow.
            friend.Bear("Poison", static poison => poison.StatusEffectType = StatusEffectType.Poison);
            friend.Bear("Slow");
            friend.ApplyStatusEffect(InjuryFactory.GetInjury());
            fallen.Die();
            (hero.BattlerStats.Mp, friend.BattlerStats.Mp) = (60, 0);
            // The snapshot follows the burdens, the fall and the change of MP, so none of them
            // counts as the skill's doing. The friend's 0 MP leave room for a gain to show, and
            // Paying tells the aftermath what the hero is about to spend.
            aftermath = new Aftermath(fight, ("foe", foes[0]), ("other", foes[1]), ("self", hero), ("friend", friend), ("fallen", fallen))
                .Paying(hero, skill.MpCost);
            // Kept so that the friend's prepared Poison, Slow and Injury aren't mistaken below for
            // something the skill has left behind.
            before = [.. hero.StatusEffects, .. friend.StatusEffects];
            // Worked out before the skill is used, since many forms change the very stats that the
            // calculation reads, such as Defense Down on the foe or Damage Up on the hero.
            promised = Promised(skill, first);
            // The scope belongs to the skill in its trained form, so an augmentation that widens a
            // single shot to both foes gets both as targets. Scopes without a case of their own
            // aim at the first foe.
            hero.UseSkill(skill, skill.Scope switch
            {
                SkillScope.Self => [hero],
                SkillScope.SingleAlly or SkillScope.OneOrAllAllies or SkillScope.SingleAllyDeadOrAlive => [friend],
                SkillScope.SingleDeadAlly => [fallen],
                SkillScope.AllAllies => fight.Battle.ValidPlayers,
                SkillScope.AllEnemies or SkillScope.AllUnscoutedEnemies => foes,
                SkillScope.Everyone => fight.Battle.AllBattlers,
                _ => [foes[0]],
            });
        });
        // Checked before the early returns below, so that a hero who stays hidden fails the test
        // whatever his skill did.
        Assert.True(hero.Visible, $"{hero.Name} hasn't come back from {id}, {form}.");
        // A tenth either way is allowed: with 200 promised, 180 passes and 179 doesn't. A potency
        // of 0 promises 0, and then the slightest damage or healing is a fault.
        if (Given(fight, skill, first) is var given && Math.Abs(promised - given) > promised * 0.1)
            return $"{given} HP instead of the promised {promised}";
        // Only new effects on the hero and the friend are looked at, not those on foes or on the
        // fallen. Guard Down is let through because AldricPowerAttack takes it on as a price in
        // "Berserker Right".
        return hero.StatusEffects.Concat(friend.StatusEffects).Except(before).FirstOrDefault(static effect => effect.IsAilment && effect.Name != "Guard Down")
            is { } burden ? $"{burden.Name}, which its own cures would take away" : aftermath!.ToString();
    }

    /// <summary>By the potency that the menus show.</summary>
    private static int Promised(BattleSkill skill, Battler target) =>
        skill.Potency == 0 ? 0
        : skill.IsHeal ? DamageCalculator.CalculateHeal(skill.Caster, target, skill.Potency, skill.UseHighestDamageStat)
        : DamageCalculator.CalculateDamage(skill.Caster, target, skill.DamageType, skill.Potency).Amount;

    /// <summary>At once, or else over the turns of an effect. What an occultist's MP do to everybody comes on top.</summary>
    private static int Given(Fight fight, BattleSkill skill, Battler target)
    {
        // Healing is recorded as negative hits, so the sum is turned round to compare with a
        // positive promise.
        if (skill.IsHeal)
            return -fight.HitsOn(target).Sum();
        // An occultist's blow for his MP is as large as the cost, and is recognised by that amount
        // alone.
        int atOnce = fight.HitsOn(target).Where(hit => hit != skill.MpCost).Sum();
        // With nothing dealt at once, the promise must be kept by effects over time: 30 a turn for
        // 2 turns counts as 60. The sum covers all effects on the target, which works because the
        // foe is a new dummy.
        return atOnce > 0 ? atOnce : target.StatusEffects.Sum(static effect => effect.DamagePerTurn * effect.Duration);
    }
}
