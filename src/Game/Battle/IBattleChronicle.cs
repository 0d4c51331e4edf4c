namespace Quillmere;

/// <summary>Looks on, and hears who does what to whom. Tests and the workshop's trials read fights by it.</summary>
public interface IBattleChronicle
{
    void RoundBegan();

    void Used(BattleSkill skill, IReadOnlyList<Battler> targets);

    void Damaged(Battler battler, int amount);

    void Healed(Battler battler, int amount);
}
