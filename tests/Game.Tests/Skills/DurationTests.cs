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
    private const int ROUNDS = 8;
    private const int SPRING_WATER = 1210, GINGER = 1211, OWL_DROPS = 1212, GATE_POLISH = 1213, EYE_DROPS = 1215, HOT_MILK = 1245;
    private const int DRAGON_GINGER = 1220, RED_SEALING_WAX = 1221, OLD_OWL_DROPS = 1222, DEEP_SPRING_WATER = 1224;

    /// <summary>No item, but his song that restores MP.</summary>
    private const int CORINS_WALTZ = 0;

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

    private static readonly (CharacterSpecializationClass Class, AugmentationSide Side, Func<CharacterStats, double> Stat, bool Shields)[] METRONOMES =
    [
        (default, default, static stats => stats.PhysicalDefense, true),
        (Healer, Left, static stats => stats.Speed, true),
        (Healer, Right, static stats => stats.DodgeRate, true),
        (Occultist, Left, static stats => stats.CriticalHitRate, false),
    ];

    public static TheoryData<int, bool> Cases => new MatrixTheoryData<int, bool>([ALDRIC, CORIN, DUVO], [false, true]);

    [Theory]
    [MemberData(nameof(Cases))]
    public void A_tonic_works_for_five_turns_and_the_metronome_for_two(int hero, bool foeIsFirst)
    {
        using var fight = Begin();
        foreach (var (item, stat, shields) in TONICS)
            Assert.Equal((item, 5), (item, Turns(stat, shields, bearer => Drink(fight, item, bearer))));
        foreach (var (specialization, side, stat, shields) in METRONOMES)
        {
            Fight.Train(CharacterBaseClass.Bard, specialization, side);
            Assert.Equal((specialization, side, 2), (specialization, side,
                Turns(stat, shields, _ => fight.Use(fight.Corin, SkillIds.CorinHasteSlow, fight.Battle.ValidPlayers))));
        }

        int Turns(Func<CharacterStats, double> stat, bool shields, Action<Battler> give)
        {
            fight.AgainstEquals().Enemy.Bear("Pace", pace => pace.BaseSpeedChange = foeIsFirst ? 99 : 0);
            Battler bearer = fight.Battle.Players.First(member => member.Id == hero), whoseTurns = shields ? fight.Enemy : bearer;
            fight.UntilRound(2).UntilTurnOf(fight.Corin);
            double usual = stat(bearer.BattlerStats);
            give(bearer);
            int turns = 0;
            for (int round = 0; round < ROUNDS; round++)
            {
                fight.Until(() => fight.Battle.ActiveBattler == whoseTurns);
                turns += stat(bearer.BattlerStats) > usual ? 1 : 0;
                fight.Until(() => fight.Battle.ActiveBattler != whoseTurns);
            }
            return turns;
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
            drinker.Actor.Mp = fight.Mira.Actor.Mp = 0;
            if (item == CORINS_WALTZ)
                fight.Use(fight.Corin, SkillIds.CorinRegen, drinker);
            else
                Drink(fight, item, drinker);
            // Mira has had none. Later both would be full again.
            fight.UntilRound(4);
            double more = drinker.Actor.Mp - fight.Mira.Actor.Mp;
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
        Assert.All(fight.Battle.Players, member => Assert.Equal(3, fight.HitsOn(member).Length));
    }

    private static Fight Begin()
    {
        var fight = Spar([ALDRIC, CORIN, MIRA]);
        foreach (var actor in MainData.PlayerData.Party)
            actor.BaseWisdom = 1000;
        return fight;
    }

    private static void Drink(Fight fight, int item, Battler drinker)
    {
        MainData.PlayerData.AddItem(item, 1);
        fight.Do(fight.Corin, () => fight.Corin.UseItem(Database.Items.Find(item)!, [drinker]));
    }
}
