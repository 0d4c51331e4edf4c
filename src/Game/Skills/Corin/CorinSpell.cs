namespace Quillmere;

/// <summary>An occultist's spells are also heard by all enemies, and hurt them by what they cost.</summary>
public abstract class CorinSpell(Battler owner, CharacterSkill skill) : PartySkill(owner, skill)
{
    public override int MpCost => CostOf(Skill, SpecializationClass);

    /// <summary>They hear it when he has finished casting, not when he begins.</summary>
    protected virtual bool IsHeardLate => false;

    /// <summary>An occultist pays half for a song that he hasn't augmented.</summary>
    internal static int CostOf(CharacterSkill song, CharacterSpecializationClass singer) =>
        singer == CharacterSpecializationClass.Occultist && SideOf(song) == AugmentationSide.None ? song.MpCost / 2 : song.MpCost;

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
