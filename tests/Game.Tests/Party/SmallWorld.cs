using static Quillmere.CharacterBaseClass;
using static Quillmere.CharacterSpecializationClass;

namespace Quillmere.Tests;

/// <summary>A game that has just begun, in a world of few records: the four who can join, what they start with and can do.</summary>
internal sealed class SmallWorld : IDisposable
{
    public const int ARCHER = 1, WARRIOR = 2, BARD = 3, MAGE = 4;
    public const int ROPE = 5, HERB = 6, BETTER_BOW = 1300;

    private readonly DataFiles _files;

    /// <param name="records">Join the world's own, each in its table.</param>
    public SmallWorld(params IRecord[] records)
    {
        IRecord[] all = [.. OwnRecords(), .. records];
        _files = new DataFiles(
            ("Data/actors", Json.WriteShort(new ActorsContainer { Data = [.. all.OfType<Actor>()] })),
            ("Data/items", Json.WriteShort(new ItemsContainer { Data = [.. all.OfType<EquippableItem>()] })),
            ("Data/skills", Json.WriteShort(new SkillsContainer { Data = [.. all.OfType<Skill>()] })),
            ("Data/craftingRecipes", Json.WriteShort(new CraftingRecipesContainer { Data = [.. all.OfType<CraftingRecipe>()] })),
            ("Data/vendorInventories", Json.WriteShort(new VendorInventoriesContainer { Data = [.. all.OfType<VendorInventory>()] })),
            ("Data/debugPlayerPresets", Json.WriteShort(new PlayerPresetsContainer { Data = [.. all.OfType<PlayerPreset>()] })));
        MainData.StartOver();
        Log.Written += Logged.Add;
    }

    public List<string> Logged { get; } = [];

    public PlayerData Player => MainData.PlayerData;

    /// <summary>What a saved game gives back when it is loaded.</summary>
    public PlayerData SaveAndLoad()
    {
        MainData.PrepareSave();
        MainData.LoadFromSave(Json.Copy(MainData.SaveData));
        Player.LoadFromSave(null!, null!);
        return Player;
    }

    public GameActor Join(int actorId)
    {
        Player.AddActor(actorId);
        return Player.GetActor(actorId);
    }

    public void Dispose()
    {
        Log.Written -= Logged.Add;
        PlayerSettings.StartOver();
        MainData.StartOver();
        _files.Dispose();
    }

    public static EquippableItem Gear(int id, ItemType type, CharacterBaseClass user, int tier = 1) =>
        new() { Id = id, Name = $"{user}'s {type} {tier}", ItemType = type, IntendedUser = user, Tier = tier };

    private static IEnumerable<IRecord> OwnRecords() =>
    [
        new Actor { Id = ARCHER, Name = "Duvo Vessane", BaseClassId = Archer },
        new Actor { Id = WARRIOR, Name = "Aldric Rowan", BaseClassId = Warrior },
        new Actor { Id = BARD, Name = "Corin Elmere", BaseClassId = Bard },
        new Actor { Id = MAGE, Name = "Mira Senn", BaseClassId = Mage },

        .. StartingGear(Archer, 1228, 1229, 1226, 1227),
        .. StartingGear(Warrior, 1236, 1237, 1234, 1235, 1244),
        .. StartingGear(Bard, 1014, 1029, 1230, 1231, 1243),
        .. StartingGear(Mage, 1015, 1059, 1238, 1239, 1242),
        Gear(BETTER_BOW, ItemType.Weapon, Archer, tier: 2),
        new EquippableItem { Id = ROPE, Name = "Rope", ItemType = ItemType.Crafting },
        new EquippableItem { Id = HERB, Name = "Herb", ItemType = ItemType.Crafting },
        .. Enumerable.Range(1259, 4).Append(1099).Select(id => new EquippableItem { Id = id, Name = "Stone", ItemType = ItemType.Crafting }),
        .. Enum.GetValues<Relic>().Select(relic => new EquippableItem { Id = (int)relic, Name = relic.ToString(), ItemType = ItemType.Relic }),

        SkillOf(Archer, SkillIds.DuvoScout, 1),
        SkillOf(Archer, SkillIds.DuvoBasePowerShot, 1),
        SkillOf(Archer, SkillIds.DuvoFirstAid, 3),
        SkillOf(Archer, SkillIds.DuvoBaseRapidFire, 5),
        .. LearnedByStory(SkillIds.DuvoChargedShot, SkillIds.DuvoElvenFocus, SkillIds.DuvoCleanse, SkillIds.DuvoEnhancedRapidFire, SkillIds.DuvoUlt),
        SkillOf(Warrior, SkillIds.AldricPowerAttack, 6),
        SkillOf(Warrior, SkillIds.AldricTaunt, 1),
        SkillOf(Bard, SkillIds.CorinHeal, 1),
        SkillOf(Mage, SkillIds.MiraFire, 1),
    ];

    private static EquippableItem[] StartingGear(CharacterBaseClass user, params ReadOnlySpan<int> ids)
    {
        ItemType[] types = [ItemType.Weapon, ItemType.Offhand, ItemType.Armor, ItemType.Helm, ItemType.Accessory];
        var gear = new EquippableItem[ids.Length];
        for (int i = 0; i < ids.Length; i++)
            gear[i] = Gear(ids[i], types[i], user);
        return gear;
    }

    private static IEnumerable<Skill> LearnedByStory(params SkillIds[] ids) => ids.Select((id, index) =>
    {
        var skill = SkillOf(Archer, id, 10 + index);
        skill.DoesNotAutomaticallyUnlock = true;
        skill.IsUltimate = id == SkillIds.DuvoUlt;
        return skill;
    });

    private static Skill SkillOf(CharacterBaseClass owner, SkillIds id, int level) => new()
    {
        Id = id,
        Name = id.ToString(),
        Class = owner,
        LevelUnlockedAt = level,
        SpCost = 8,
        Potency = 20,
        Augmentations =
        [
            new() { Name = "Ranger left", SpecializationClass = Ranger },
            new() { Name = "Ranger right", SpecializationClass = Ranger },
            new() { Name = "Other left" },
            new() { Name = "Other right" },
        ],
    };
}
