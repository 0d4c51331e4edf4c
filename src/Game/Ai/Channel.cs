namespace Quillmere;

/// <summary>A skill that is being charged. It counts the turns in which its enemy acts; a stun neither breaks nor advances it.</summary>
internal sealed class Channel(int turnsGoal, bool canBeInterrupted, BattleSkill followUp)
{
    public int TurnsElapsed { get; private set; }

    public bool CanBeInterrupted => canBeInterrupted;

    public BattleSkill FollowUp => followUp;

    /// <returns>True when it is full.</returns>
    public bool Advance() => ++TurnsElapsed >= turnsGoal;
}
