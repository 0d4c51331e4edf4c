namespace Quillmere;

public enum AIType { None = 0, Random = 1, Assassin = 2, Disabler = 3, Support = 4, Boss = 5 }

public enum TextAlignment { Left = 0, Center = 1, Right = 2 }

/// <summary>A kind of enemy: its strength, its loot, its skills and how it looks.</summary>
public sealed partial class EnemyInfo : IRecord
{
    public int Id;

    /// <summary>Its strength follows the party's level, so that the three goals below hold.</summary>
    public bool DynamicallyScale;

    public int DynamicScalingMinLevel;
    public int DynamicScalingMaxLevel;
    public double ScalingGoalHitsToKillEnemy;
    public double ScalingGoalPlayerAttackDamage;
    public double ScalingGoalHitsToKillPlayer;
    public string EditorDisplayName = "";
    public string Name = "";
    public int Level;
    public int TintHueDegrees;
    public int EasyModeLevel;
    public int NormalModeLevel;
    public int HardModeLevel;
    public bool Flying;
    public bool Transparent;
    public AIType AIType;
    public int BasePower;
    public int BaseWisdom;
    public int BaseDefense;
    public int BaseAgility;
    public int MaxHp;
    public int AttackPerLevel;
    public int WisdomPerLevel;
    public int IntelligencePerLevel;
    public int DefensePerLevel;
    public int AgilityPerLevel;
    public int VitalityPerLevel;
    public int TurnIconColumn;
    public int TurnIconRow;
    public int GoldMin;
    public int GoldMax;
    public int Experience;
    public LootTableItem[] LootTable = [];
    public SkillIds[] Skills = [];
    public string TurnIconTexture = "";
    public string AnimationTextureName = "MonsterSheetA";
    public int AnimationCellWidth = 30;
    public int AnimationCellHeight = 30;
    public int AnimationNumberOfCells = 4;
    public int AnimationFirstCellX;
    public int AnimationFirstCellY;
    public int AnimationMillisecondsBetweenCells = 200;
    public TextAlignment SkillUseTextAlignment;
    public TextAlignment StatusEffectTextAlignment;
    public TextAlignment DamageNumbersAlignment;
    public bool UseBossDeathAnimation;

    // Where texts, animations and cursors stand, counted from the battler.
    public int SkillUseTextX;
    public int SkillUseTextY;
    public int AddStatusEffectTextX;
    public int AddStatusEffectTextY;
    public int RemoveStatusEffectTextX;
    public int RemoveStatusEffectTextY;
    public int FeetAnimationX;
    public int FeetAnimationY;
    public int CenterAnimationX;
    public int CenterAnimationY;
    public int HeadAnimationX;
    public int HeadAnimationY;
    public int ScoutedTextX;
    public int ScoutedTextY;
    public int DamageNumberX;
    public int DamageNumberY;
    public int ChargeBarX;
    public int ChargeBarY;
    public int TargetCursorX;
    public int TargetCursorY;

    /// <summary>A place of its own in the battle; 0 leaves it to the battle map.</summary>
    public int FixedPositionX;
    public int FixedPositionY;
    public int FixedPositionZ;

    public int AttackPerTargetAnimationId;
    public int AttackPerTargetPayloadFrame;

    int IRecord.Id => Id;

    /// <summary>The same enemy with another picture. The record itself stays as it is.</summary>
    public EnemyInfo WithSheet(string textureName)
    {
        var copy = (EnemyInfo)MemberwiseClone();
        copy.AnimationTextureName = textureName;
        return copy;
    }
}

public sealed class LootTableItem
{
    public int ItemId;
    public int MinAmount;
    public int MaxAmount;

    /// <summary>The chance in percent.</summary>
    public int DropRate;
}
