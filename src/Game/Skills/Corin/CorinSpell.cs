namespace Quillmere;

/// <summary>An occultist's spells are also heard by all enemies, and hurt them by what they cost.</summary>
public abstract class CorinSpell(Battler owner, CharacterSkill skill) : PartySkill(owner, skill)
{
    public override int MpCost => Augmentation == (CharacterSpecializationClass.Occultist, AugmentationSide.None) ? base.MpCost / 2 : base.MpCost;

    /// <summary>They hear it when he has finished casting, not when he begins.</summary>
    protected virtual bool IsHeardLate => false;

    protected internal override void BeginCastingAnimation()
    {
        if (!IsHeardLate)
            StrikeWithMp();
    }

    protected internal override void PostCastingAnimation()
    {
        if (IsHeardLate)
            StrikeWithMp();
    }

    private void StrikeWithMp()
    {
        if (SpecializationClass == CharacterSpecializationClass.Occultist)
            foreach (var enemy in Battle.ValidEnemies)
                enemy.Damage(new Blow(MpCost) { IsNoHit = true });
    }
}
