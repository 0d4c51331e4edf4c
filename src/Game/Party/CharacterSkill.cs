namespace Quillmere;

public enum SkillStatus { None = 0, Locked = 1, Unlocked = 2 }

public enum SkillAugmentationStatus { Locked = 0, Unlocked = 1, Unavailable = 2 }

/// <summary>A skill as one party member has it.</summary>
public sealed class CharacterSkill
{
    public SkillIds SkillId;
    public bool Upgraded;
    public SkillStatus SkillStatus;
    public SkillAugmentationStatus LeftAugmentationStatus;
    public SkillAugmentationStatus RightAugmentationStatus;
}
