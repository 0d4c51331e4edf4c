/*
 * Follows the archer's growth in a small database made for these tests. One test calls the upgrade
 * handler again and again and watches the accessory, the bag, the skills and the recipes change
 * together. The other switches the developers' presets on and compares the actors then built with
 * the preset records below.
 */
using static Quillmere.Tests.SmallWorld;

namespace Quillmere.Tests;

public sealed class ArtifactTests : IDisposable
{
    /// <summary>
    /// The six accessories are the stages of the artifact, with tiers 1 to 6 in the order of their
    /// ids. The recipe has to exist here because the upgrades teach it.
    /// </summary>
    private readonly SmallWorld _world = new(
    [
        .. ((int[])[1024, 1102, 1103, 1104, 1105, 1106]).Select((id, index) => Gear(id, ItemType.Accessory, CharacterBaseClass.Archer, index + 1)),
        new CraftingRecipe { Id = 4, Enchantment = Enchantment.Blessed },
        new PlayerPreset
        {
            Id = 3,
            CharacterPresets =
            [
                new()
                {
                    // Duvo is included and takes over the values of his preset. Mira's entry
                    // leaves IncludeActor unset, so her level of 20 must have no effect.
                    ActorName = "Duvo",
                    IncludeActor = true,
                    Level = 9,
                    Attack = 20,
                    Intelligence = 15,
                    AccessoryId = 1104,
                    SpecClass = CharacterSpecializationClass.Ranger,
                    Skill2Upgraded = true,
                    Skill2RightAugmentationUnlocked = true,
                },
                new() { ActorName = "Mira", Level = 20 },
            ],
        },
    ]);

    public void Dispose() => _world.Dispose();

    [Fact]
    public void The_artifact_and_its_archer_grow_step_by_step()
    {
        var handler = new ElvenArtifactUpgradeHandler();
        // With no archer in the party the upgrade does nothing, and the status stays at None.
        handler.UpgradeArtifact();
        Assert.Equal(ElvenArtifactStatus.None, _world.Player.ElvenArtifactStatus);

        var archer = _world.Join(ARCHER);
        // Its upgrade and augmentations must pass to the charged shot that is found in its stead
        // at the end.
        var powerShot = archer.Skills[1];
        (powerShot.Upgraded, powerShot.LeftAugmentationStatus,
            powerShot.RightAugmentationStatus) = (true, SkillAugmentationStatus.Unlocked, SkillAugmentationStatus.Unavailable);
        // One skill is missing from the start, so the steps have to cope with a shorter list.
        archer.RemoveSkill(archer.Skills[2]);
        int[] worn = new int[9];
        for (int step = 0; step < worn.Length; step++)
        {
            handler.UpgradeArtifact();
            worn[step] = archer.Accessory!.Id;
            // The worn piece is the one item in the bag after each step: the stage before it does
            // not stay behind.
            Assert.Equal([worn[step]], _world.Player.Items.Select(item => item.ItemId));
        }

        // The first three steps keep 1024, steps four to eight each bring the next piece, and the
        // ninth keeps the last one.
        Assert.Equal([1024, 1024, 1024, 1102, 1103, 1104, 1105, 1106, 1106], worn);
        Assert.Equal(
            [SkillIds.DuvoScout, SkillIds.DuvoElvenFocus, SkillIds.DuvoChargedShot, SkillIds.DuvoUlt, SkillIds.DuvoCleanse, SkillIds.DuvoEnhancedRapidFire],
            archer.Skills.Select(skill => skill.SkillId));
        Assert.Equal([false, false, true, false, false, false], archer.Skills.Select(skill => skill.Upgraded));
        Assert.Equal(SkillAugmentationStatus.Unavailable, archer.Skills[2].RightAugmentationStatus);
        Assert.Equal([4], _world.Player.CraftingRecipes);
    }

    [Fact]
    public void Developers_presets_make_the_members()
    {
        // Must be set before the actors are built, since the constructor is where the preset takes
        // effect.
        PlayerSettings.UsePlayerPresets = true;

        var (archer, mage) = (new GameActor(ARCHER), new GameActor(MAGE));

        // The numbers are not copied as they stand: level 9 becomes 8 and an attack of 20 becomes
        // a power of 25.
        Assert.Equal((8, 25, 0, archer.MaxHp), (archer.Level, archer.BasePower, archer.StatPointsRemaining, archer.Hp));
        Assert.Equal(
            [SkillIds.DuvoScout, SkillIds.DuvoChargedShot, SkillIds.DuvoElvenFocus, SkillIds.DuvoCleanse, SkillIds.DuvoEnhancedRapidFire, SkillIds.DuvoUlt],
            archer.Skills.Select(skill => skill.SkillId));
        // The preset names the right augmentation alone; the left one is closed as a consequence.
        Assert.Equal((true, SkillAugmentationStatus.Unavailable, SkillAugmentationStatus.Unlocked),
            (archer.Skills[1].Upgraded, archer.Skills[1].LeftAugmentationStatus, archer.Skills[1].RightAugmentationStatus));
        // An actor left out of the preset starts at level 1 without experience but keeps the power
        // of 60.
        Assert.Equal((1, 0, 60), (mage.Level, mage.Experience, mage.BasePower));
    }
}
