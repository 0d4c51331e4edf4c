/*
 * Measures how long tonics, songs and curses work by watching a stat in a running fight. A test
 * lets Begin make the fight, trains the class if a skill needs it, sets up the foe with
 * AgainstEquals and runs on to the giver's turn. It notes the usual stat, gives the effect through
 * Drink or Use, and has CountTurns count the turns in which the stat differs. Healing and MP are
 * summed or counted instead. Training is shared through static state, so it has to be set before
 * the fight that relies on it.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.Tests.Battle.RoundNumbers;

namespace Quillmere.Tests.Skills;

/// <summary>
/// What is said to last some turns lasts as many, whether Corin gives it to himself, to Aldric, who has acted before him, or to Duvo,
/// who hasn't yet. What helps to strike is counted in its bearer's turns, what shields in those of a foe, be it the first or the last to act.
/// </summary>
public sealed class DurationTests
{
    /// <summary>
    /// More than the longest duration of 5, so that an effect that outstays its time is counted too
    /// high and not cut off at the right number.
    /// </summary>
    private const int ROUNDS = 8;
    private const int SPRING_WATER = 1210, GINGER = 1211, OWL_DROPS = 1212, GATE_POLISH = 1213, EYE_DROPS = 1215, HOT_MILK = 1245;
    private const int DRAGON_GINGER = 1220, RED_SEALING_WAX = 1221, OLD_OWL_DROPS = 1222, DEEP_SPRING_WATER = 1224, RUST_WATER = 1218;

    /// <summary>No item, but his song that restores MP.</summary>
    private const int CORINS_WALTZ = 0;

    /// <summary>
    /// Stat must be one that the item raises. Shields decides whose turns are counted: the foe's if
    /// it is true, otherwise the bearer's.
    /// </summary>
    private static readonly (int Item, Func<CharacterStats, double> Stat, bool Shields)[] TONICS =
    [
        (GINGER, static stats => stats.PhysicalDamage, false),
        (DRAGON_GINGER, static stats => stats.PhysicalDamage, false),
        (OWL_DROPS, static stats => stats.Wisdom, false),
        (OLD_OWL_DROPS, static stats => stats.Wisdom, false),
        (EYE_DROPS, static stats => stats.CriticalHitRate, false),
        (GATE_POLISH, static stats => stats.PhysicalDefense, true),
        (RED_SEALING_WAX, static stats => stats.PhysicalDefense, true),
    ];

    /// <summary>
    /// Class and side decide what the same song does. CorinUlt is listed twice for Healer and Left
    /// because it raises two stats, one counted in the foe's turns and one in the bearer's.
    /// </summary>
    private static readonly (SkillIds Song, CharacterSpecializationClass Class, AugmentationSide Side, Func<CharacterStats, double> Stat, bool Shields)[] SONGS =
    [
        (SkillIds.CorinHasteSlow, default, default, static stats => stats.PhysicalDefense, true),
        (SkillIds.CorinHasteSlow, Healer, Left, static stats => stats.Speed, true),
        (SkillIds.CorinHasteSlow, Healer, Right, static stats => stats.DodgeRate, true),
        (SkillIds.CorinHasteSlow, Occultist, Left, static stats => stats.CriticalHitRate, false),
        (SkillIds.CorinUlt, Healer, Left, static stats => stats.PhysicalDefense, true),
        (SkillIds.CorinUlt, Healer, Left, static stats => stats.Power, false),
    ];

    /// <summary>
    /// What is an item for RUST_WATER and a skill in the other rows. IsOwn has the turns of the foe
    /// itself counted.
    /// </summary>
    private static readonly (int What, int Turns, CharacterBaseClass, CharacterSpecializationClass, AugmentationSide, Func<CharacterStats, double>, bool IsOwn)[]
        BURDENS =
    [
        (RUST_WATER, 5, CharacterBaseClass.Bard, Healer, Left, static stats => stats.PhysicalDefense, false),
        ((int)SkillIds.AldricMark, 3, CharacterBaseClass.Warrior, Berserker, Left, static stats => stats.IncomingDamageMultiplier, false),
        ((int)SkillIds.AldricPowerAttack, 2, CharacterBaseClass.Warrior, Berserker, Left, static stats => stats.PhysicalDefense, false),
        ((int)SkillIds.CorinHasteSlow, 2, CharacterBaseClass.Bard, Occultist, Right, static stats => stats.PhysicalDefense, false),
        ((int)SkillIds.CorinUlt, 2, CharacterBaseClass.Bard, Occultist, Left, static stats => stats.PhysicalDamage, true),
        ((int)SkillIds.MiraIce, 2, CharacterBaseClass.Mage, Elementalist, Left, static stats => stats.PhysicalDamage, true),
    ];

    public static TheoryData<int, bool> Cases => new MatrixTheoryData<int, bool>([ALDRIC, CORIN, DUVO], [false, true]);

    [Theory]
    [MemberData(nameof(Cases))]
    public void A_tonic_works_for_five_turns_and_a_song_for_two(int hero, bool foeIsFirst)
    {
        using var fight = Begin();
        // The item stands on both sides only so that a failure names it.
        foreach (var (item, stat, shields) in TONICS)
            Assert.Equal((item, 5), (item, Turns(stat, shields, bearer => Drink(fight, item, bearer))));
        foreach (var (song, specialization, side, stat, shields) in SONGS)
        {
            Fight.Train(CharacterBaseClass.Bard, specialization, side);
            Assert.Equal((song, specialization, side, 2), (song, specialization, side,
                Turns(stat, shields, _ => fight.Use(fight.Corin, song, fight.Battle.ValidPlayers))));
        }

        int Turns(Func<CharacterStats, double> stat, bool shields, Action<Battler> give)
        {
            // With 99 the foe acts before the heroes, with 0 after them.
            fight.AgainstEquals().Enemy.Bear("Pace", pace => pace.BaseSpeedChange = foeIsFirst ? 99 : 0);
            Battler bearer = fight.Battle.Players.First(member => member.Id == hero), whoseTurns = shields ? fight.Enemy : bearer;
            fight.UntilRound(2).UntilTurnOf(fight.Corin);
            // Read right before the gift, so that whatever else changes the stat is already part
            // of it.
            double usual = stat(bearer.BattlerStats);
            give(bearer);
            return CountTurns(fight, whoseTurns, () => stat(bearer.BattlerStats) > usual);
        }
    }

    /// <summary>What weakens its defence is counted in the turns of Mira, who comes after it, and what weakens its blows in its own.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_foe_bears_what_it_is_given_for_as_many_turns_as_it_says(bool foeIsFirst)
    {
        using var fight = Begin();
        foreach (var (what, said, calling, specialization, side, stat, isOwn) in BURDENS)
        {
            Fight.Train(calling, specialization, side);
            var user = fight.AgainstEquals().Hero(calling);
            // Taken after AgainstEquals, as are the bearers above, so that it belongs to the fight
            // that is about to run.
            var foe = fight.Enemy;
            // Otherwise it comes right after the user.
            user.Bear("Pace", static pace => pace.BaseSpeedChange = 60);
            // 99 is more than the user's 60 and 30 is less, which puts the foe before or after the
            // user.
            foe.Bear("Pace", pace => pace.BaseSpeedChange = foeIsFirst ? 99 : 30);
            // Somebody other than the user has to be counted, so Duvo steps in where Mira is the
            // one who casts.
            Battler whoseTurns = isOwn ? foe : calling == CharacterBaseClass.Mage ? fight.Duvo : fight.Mira;
            fight.UntilRound(2).UntilTurnOf(user);
            double usual = stat(foe.BattlerStats);
            if (what == RUST_WATER)
                Drink(fight, what, foe);
            else
                fight.Use(user, (SkillIds)what, foe);
            // Compared with != because a burden may raise a stat, such as the multiplier of
            // incoming damage, or lower it.
            Assert.Equal((what, said), (what, CountTurns(fight, whoseTurns, () => stat(foe.BattlerStats) != usual)));
        }
    }

    [Theory]
    [InlineData(HOT_MILK, 200, 0)]
    [InlineData(SPRING_WATER, 0, 30)]
    [InlineData(DEEP_SPRING_WATER, 0, 60)]
    [InlineData(CORINS_WALTZ, 93, 45)]
    public void What_comes_in_sips_comes_whole(int item, int hp, int mp)
    {
        using var fight = Begin();
        Fight.Train(CharacterBaseClass.Bard, Healer, Left);
        foreach (int hero in (int[])[ALDRIC, CORIN, DUVO])
        {
            fight.AgainstEquals().UntilTurnOf(fight.Corin);
            var drinker = fight.Battle.Players.First(member => member.Id == hero);
            // Both start from 0, so whatever MP everybody regains is the same for Mira, and the
            // difference is what the drink gave.
            drinker.Actor.Mp = fight.Mira.Actor.Mp = 0;
            if (item == CORINS_WALTZ)
                fight.Use(fight.Corin, SkillIds.CorinRegen, drinker);
            else
                Drink(fight, item, drinker);
            // Mira has had none. Later both would be full again.
            fight.UntilRound(4);
            double more = drinker.Actor.Mp - fight.Mira.Actor.Mp;
            // Healing counts as negative hits, so a sum of -200 is 200 HP. The MP had to be noted
            // before this line lets the fight run on to round 6.
            Assert.Equal((hero, hp, mp), (hero, -fight.UntilRound(6).HitsOn(drinker).Sum(), more));
        }
    }

    [Theory]
    [InlineData(SkillIds.DuvoCleanse, CharacterBaseClass.Archer, Ranger, Left)]
    [InlineData(SkillIds.CorinUlt, CharacterBaseClass.Bard, Healer, Right)]
    public void What_goes_on_healing_for_two_turns_heals_everybody_three_times(
        SkillIds skill, CharacterBaseClass calling, CharacterSpecializationClass specialization, AugmentationSide side)
    {
        using var fight = Begin();
        Fight.Train(calling, specialization, side);
        fight.AgainstEquals().Use(fight.Hero(calling), skill, fight.Battle.ValidPlayers).UntilRound(6);
        // The first healing and one for each of the two turns make three.
        Assert.All(fight.Battle.Players, member => Assert.Equal(3, fight.HitsOn(member).Length));
    }

    /// <returns>In how many of its turns it is so.</returns>
    private static int CountTurns(Fight fight, Battler whose, Func<bool> isSo)
    {
        int turns = 0;
        for (int round = 0; round < ROUNDS; round++)
        {
            // The stat is looked at once, when the turn has come. The second Until lets that turn
            // pass, or the same one would be counted again. A tonic for 5 turns is thus seen in
            // five rounds and missing in three, which gives 5.
            fight.Until(() => fight.Battle.ActiveBattler == whose);
            turns += isSo() ? 1 : 0;
            fight.Until(() => fight.Battle.ActiveBattler != whose);
        }
        return turns;
    }

    /// <summary>
    /// The caller has to dispose of the fight. The high wisdom applies to the whole party.
    /// </summary>
    private static Fight Begin()
    {
        var fight = Spar([ALDRIC, CORIN, MIRA]);
        foreach (var actor in MainData.PlayerData.Party)
            actor.BaseWisdom = 1000;
        return fight;
    }

    /// <summary>
    /// Corin hands it over whoever drinks, even the foe. The item is put into the bag first, and
    /// its id must exist in the database, which rules out CORINS_WALTZ.
    /// </summary>
    private static void Drink(Fight fight, int item, Battler drinker)
    {
        MainData.PlayerData.AddItem(item, 1);
        fight.Do(fight.Corin, () => fight.Corin.UseItem(Database.Items.Find(item)!, [drinker]));
    }
}
