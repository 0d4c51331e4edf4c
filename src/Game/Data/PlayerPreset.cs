/*
 * Holds a party as plain data: a preset with its members, each with level, stats, equipment and
 * unlocked skills. Through Json, the fields' names are the names in the text and their initial
 * values stand for whatever the text leaves out.
 */
namespace Quillmere;

/// <summary>A ready-made party for developers.</summary>
public sealed class PlayerPreset : IRecord
{
    public int Id;
    public string Name = "";
    /// <summary>
    /// These four stand only when the text has no such array. One that is given replaces them all,
    /// and its members start from the defaults of CharacterPresets, so a member without a Level
    /// gets 0, not 1.
    /// </summary>
    public CharacterPresets[] CharacterPresets =
    [
        new() { ActorName = "Duvo", Level = 1, IncludeActor = true },
        new() { ActorName = "Aldric", Level = 1 },
        new() { ActorName = "Corin", Level = 1 },
        new() { ActorName = "Mira", Level = 1 },
    ];

    int IRecord.Id => Id;
}

/// <summary>One member of a ready-made party.</summary>
public sealed class CharacterPresets
{
    public bool IncludeActor;

    /// <summary>Part of an actor's name; up to the first blank it names the member.</summary>
    public string ActorName = "";

    public int Level;
    /// <summary>
    /// Json.WriteShort leaves a stat of 10 out, so changing this default changes what existing
    /// short files mean.
    /// </summary>
    public int Vitality = 10;
    public int Attack = 10;
    public int Defense = 10;
    public int Agility = 10;
    public int Wisdom = 10;
    public int Intelligence = 10;
    public int WeaponId;
    public int ShieldId;
    public int HelmetId;
    public int ArmorId;
    public int AccessoryId;
    public Enchantment Enchantment;
    public CharacterSpecializationClass SpecClass;
    public bool Skill1LeftAugmentationUnlocked;
    public bool Skill2LeftAugmentationUnlocked;
    public bool Skill3LeftAugmentationUnlocked;
    public bool Skill4LeftAugmentationUnlocked;
    public bool Skill5LeftAugmentationUnlocked;
    public bool Skill1RightAugmentationUnlocked;
    public bool Skill2RightAugmentationUnlocked;
    public bool Skill3RightAugmentationUnlocked;
    public bool Skill4RightAugmentationUnlocked;
    public bool Skill5RightAugmentationUnlocked;
    public bool UltLeftAugmentationUnlocked;
    public bool UltRightAugmentationUnlocked;
    public bool Skill1Upgraded;
    public bool Skill2Upgraded;
    public bool Skill3Upgraded;
    public bool Skill4Upgraded;
    public bool Skill5Upgraded;
}
