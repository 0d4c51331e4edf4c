namespace Quillmere;

/// <summary>A party member as a save keeps it.</summary>
public sealed class GameActorSaveData : StatPoints
{
    public int ActorId;
    public string Name = "";
    public int Level;
    public int MaxLevel;
    public int Experience;
    public string SpriteTextureName = "";
    public int SpriteIndex;
    public bool SpriteTransparent;
    public string FaceTextureName = "";
    public int FaceIndex;
    public int AttackAnimationId;
    public CharacterBaseClass BaseCharacterClassId;
    public CharacterSkill[] Skills = [];
    public int BattlerAnimationId;
    public int BattlePositionX;
    public int BattlePositionY;

    /// <summary>What outlasts a battle, such as injuries.</summary>
    public StatModifier[] StatModifiers = [];

    // Item ids; 0 when nothing is worn.
    public int WeaponId;
    public int ShieldId;
    public int HelmetId;
    public int ArmorId;
    public int AccessoryId;

    public int Hp;
    public int Mp;
}
