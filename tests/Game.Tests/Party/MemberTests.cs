/*
 * Checks a single party member: starting values, experience and levels, saving, equipment and
 * skills. Most tests build a GameActor directly. Those that depend on items held let the actor
 * join the small world's party, because materials and stones are looked up in the shared bag. The
 * database gets a few extra pieces of gear and one recipe, which decide what the next upgrade of a
 * slot can be.
 */
using static Quillmere.Tests.SmallWorld;

namespace Quillmere.Tests;

public sealed class MemberTests : IDisposable
{
    /// <summary>
    /// The better bow takes two ropes and one herb. The two offhand pieces have the same class and
    /// tier, so nothing but the specialization can decide between them.
    /// </summary>
    private readonly SmallWorld _world = new(
        new CraftingRecipe { Id = 1, ItemId = BETTER_BOW, Components = [new() { ItemId = ROPE, Quantity = 2 }, new() { ItemId = HERB, Quantity = 1 }] },
        Gear(1301, ItemType.Offhand, CharacterBaseClass.Warrior, tier: 2),
        Gear(1270, ItemType.Offhand, CharacterBaseClass.Warrior, tier: 2),
        Gear(1302, ItemType.Accessory, CharacterBaseClass.Archer, tier: 1));

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(ARCHER, 1, 0, 10, 10, 10, "Archer", 3)]
    [InlineData(WARRIOR, 4, 640, 20, 10, 40, "Warrior", 4)]
    [InlineData(BARD, 15, 48083, 80, 60, 30, "Bard", 14)]
    [InlineData(MAGE, 11, 13387, 60, 45, 25, "Mage", 10)]
    public void Everyone_joins_as_their_class_does(int actorId, int level, int experience, int power,
        int wisdom, int defense, string className, int pointsAfterReset)
    {
        var member = new GameActor(actorId);

        Assert.Equal((level, experience, className), (member.Level, member.Experience, member.ClassName));
        Assert.Equal((power, wisdom, defense, 10), (member.BasePower, member.BaseWisdom, member.BaseDefense, member.BaseAgility));
        // For the mage this is 90 + 25 = 115 HP and 40 + 45 / 2.0 = 62.5 MP. Dividing by 2.0 keeps
        // the half.
        Assert.Equal((90 + defense, 40 + wisdom / 2.0), (member.Hp, member.Mp));
        Assert.Equal(actorId == ARCHER ? 4 : 5,
            new[] { member.Weapon, member.Shield, member.Helmet, member.Armor, member.Accessory }.Count(item => item != null));

        // The archer starts with nothing to give back, so three levels are added to have points to
        // count.
        member.AddLevels(actorId == ARCHER ? 3 : 0);
        member.ResetStats();
        // The points match the base values above 10, ten to a point, plus those still unspent. The
        // warrior gets (10 + 0 + 30) / 10 = 4, which is not his level minus one.
        Assert.Equal((pointsAfterReset, 10, 10), (member.StatPointsRemaining, member.BasePower, member.BaseDefense));
    }

    /// <summary>
    /// The warrior starts at 640. Adding 496 reaches 1136, still level 4, and one more makes level
    /// 5. Zero and negative amounts change no level, and int.MaxValue must not overflow on top of
    /// the 640.
    /// </summary>
    [Theory]
    [InlineData(0, 4)]
    [InlineData(-50, 4)]
    [InlineData(1136 - 640, 4)]
    [InlineData(1137 - 640, 5)]
    [InlineData(500_406_720, 99)]
    [InlineData(int.MaxValue, 99)]
    public void A_level_ends_at_its_experience_and_the_next_begins_after_it(int amount, int level)
    {
        var warrior = new GameActor(WARRIOR);

        warrior.AddExperience(amount, skipLevelUpScreen: false);

        // Each level gained brings one point to spend, counted from his starting level of 4.
        Assert.Equal((level, level - 4), (warrior.Level, warrior.StatPointsRemaining));
        Assert.Equal(level > 4 ? [warrior] : [], GameTemp.LevelUpCharacters);
    }

    [Fact]
    public void Levels_are_added_whole_up_to_the_highest()
    {
        var bard = new GameActor(BARD);

        bard.AddLevels(3);
        // The gain of 140,163 - 63,968 = 76,195 is added to what he had, so his 48,083 are not
        // lost.
        Assert.Equal((18, 48_083 + 140_163 - 63_968), (bard.Level, bard.Experience));

        bard.AddLevels(500);
        bard.AddLevels(1);
        // Stops at 99 however much is asked for, and pays for the levels really gained: 99 - 15 =
        // 84 points.
        Assert.Equal((99, 500_406_720, 84), (bard.Level, bard.NextLevelExperience, bard.StatPointsRemaining));
        // Three calls list him once, not once for each.
        Assert.Single(GameTemp.LevelUpCharacters);
    }

    /// <summary>Whatever is added to the record must come back, too.</summary>
    [Fact]
    public void Everything_about_a_member_outlasts_saving()
    {
        var saved = new GameActor(WARRIOR).GetSaveData();
        // Filled by hand because the loop below leaves lists as they are.
        saved.StatModifiers = [new StatModifier { Name = "Sprained Ankle", BaseSpeedChange = -3 }];
        int number = 1;
        // Ids stay: what they name must exist.
        foreach (var field in typeof(GameActorSaveData).GetFields().Where(field => !field.Name.EndsWith("Id", StringComparison.Ordinal)))
            field.SetValue(saved, field.GetValue(saved) switch
            {
                int => number++,
                bool => true,
                Enum => Enum.ToObject(field.FieldType, number++ % 4 + 1),
                string => field.Name,
                var other => other,
            });

        var loaded = new GameActor(Json.Copy(saved));
        Assert.Equal(saved.MaxLevel, loaded.MaxLevel);
        // Comparing the written text covers all saved fields at once, nested ones too.
        Assert.Equal(Json.Write(saved), Json.Write(loaded.GetSaveData()));
    }

    [Fact]
    public void Levels_unlock_skills_but_not_those_of_the_story()
    {
        var archer = new GameActor(ARCHER);
        // Added last and locked, it stands for a skill that levels must not open.
        archer.AddSkill(new CharacterSkill(SkillIds.DuvoCleanse) { SkillStatus = SkillStatus.Locked });
        Assert.Equal([SkillStatus.Unlocked, SkillStatus.Unlocked, SkillStatus.Locked, SkillStatus.Locked, SkillStatus.Locked],
            archer.Skills.Select(skill => skill.SkillStatus));

        archer.AddLevels(20);

        // From level 1 to 21 two skills open and are reported as new, while the one added above
        // stays locked.
        Assert.Equal([SkillIds.DuvoFirstAid, SkillIds.DuvoBaseRapidFire], archer.NewSkillsUnlocked.Select(skill => skill.SkillId));
        Assert.Equal(SkillStatus.Locked, archer.Skills[^1].SkillStatus);
    }

    [Fact]
    public void An_item_goes_to_its_own_slot_whatever_is_asked_for()
    {
        var archer = new GameActor(ARCHER);

        // 1237 is an offhand piece, so it lands there although the weapon slot was asked for. The
        // rope and the unknown id then change nothing.
        archer.EquipItem(1237, ItemType.Weapon);
        archer.EquipItem(ROPE);
        archer.EquipItem(4711);
        Assert.Equal((1228, 1237), (archer.Weapon?.Id, archer.Shield?.Id));

        // With a slot named, an unknown id empties that slot. Without one, as above, it is
        // ignored.
        archer.EquipItem(4711, ItemType.Weapon);
        Assert.Null(archer.GetEquippedItem(ItemType.Weapon));
        Assert.Null(archer.GetEquippedItem(ItemType.Medicine));
    }

    [Fact]
    public void The_next_piece_is_one_tier_up_and_can_be_made_of_what_is_held()
    {
        var archer = _world.Join(ARCHER);
        _world.Player.AddItem(ROPE, 2);
        // The next piece is named whether or not it can be made. HasUpgradableGear also asks for
        // the materials, and one herb is still missing.
        Assert.Equal(BETTER_BOW, archer.GetUpgradeForSlot(ItemType.Weapon)?.Id);
        Assert.False(archer.HasUpgradableGear());

        _world.Player.AddItem(HERB, 1);
        Assert.True(archer.HasUpgradableGear());

        // An empty slot starts again at the first bow, not at the better one.
        archer.Weapon = null;
        Assert.Equal(1228, archer.GetUpgradeForSlot(ItemType.Weapon)?.Id);
        // Null although an archer's accessory of tier 1 exists in the database.
        Assert.Null(archer.GetUpgradeForSlot(ItemType.Accessory));
    }

    [Theory]
    [InlineData(CharacterSpecializationClass.Berserker, 1270)]
    [InlineData(CharacterSpecializationClass.Paladin, 1301)]
    public void Only_a_berserker_takes_up_an_axe(CharacterSpecializationClass specialization, int next)
    {
        var warrior = new GameActor(WARRIOR) { SpecializationClass = specialization };

        Assert.Equal(next, warrior.GetUpgradeForSlot(ItemType.Offhand)?.Id);
    }

    [Fact]
    public void Skills_are_upgraded_with_the_class_stone_and_augmented_with_one_then_two()
    {
        var archer = _world.Join(ARCHER);
        archer.Learn(SkillIds.DuvoUlt);
        var (scout, locked, ultimate) = (archer.Skills[0], archer.Skills[2], archer.Skills[^1]);
        // A stone of another class: it must not make anything upgradable.
        _world.Player.AddItem(1260, 1);
        Assert.False(archer.HasUpgradableOrAugmentableSkills());

        _world.Player.AddItem(1259, 1);
        // Being learned is not enough: the ultimate cannot be upgraded even with the right stone
        // in the bag.
        Assert.Equal([true, false, false], new[] { scout, locked, ultimate }.Select(archer.CanSkillBeUpgraded));
        Assert.False(archer.CanSkillBeAugmented(scout));

        archer.SpecializationClass = CharacterSpecializationClass.Ranger;
        _world.Player.AddItem(1099, 1);
        // Two augmentations are now taken, so the next is the third and still costs one stone.
        foreach (var skill in archer.Skills[..2])
            skill.RightAugmentationStatus = SkillAugmentationStatus.Unlocked;
        // Scout already has its augmentation, and the second skill tested is not learned yet.
        Assert.Equal([false, false, true], new[] { scout, locked, ultimate }.Select(archer.CanSkillBeAugmented));

        // Counts as the third augmentation even on a locked skill, so the next one costs two
        // stones and the single one no longer suffices.
        locked.LeftAugmentationStatus = SkillAugmentationStatus.Unlocked;
        Assert.False(archer.CanSkillBeAugmented(ultimate));
        _world.Player.AddItem(1099, 1);
        Assert.True(archer.CanSkillBeAugmented(ultimate));
    }
}
