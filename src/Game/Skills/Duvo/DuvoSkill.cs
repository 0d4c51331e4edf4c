namespace Quillmere;

/// <summary>A valkyrie's arrows find the weaker of two defences.</summary>
public abstract class DuvoSkill(Battler owner, CharacterSkill skill) : PartySkill(owner, skill)
{
    public override DamageType DamageType => SpecializationClass == CharacterSpecializationClass.Valkyrie ? DamageType.Unaspected : base.DamageType;
}
