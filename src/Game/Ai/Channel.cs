namespace Quillmere;

/// <summary>A skill that is being charged. It counts the turns in which its enemy acts; a stun neither breaks nor advances it.</summary>
/// <param name="target">Whom the follow-up is for. None: it is aimed when it is let go.</param>
internal sealed class Channel(int turnsGoal, bool canBeInterrupted, BattleSkill followUp, Battler? target)
{
    public int TurnsElapsed { get; private set; }

    public int TurnsGoal => turnsGoal;

    public bool CanBeInterrupted => canBeInterrupted;

    public BattleSkill FollowUp => followUp;

    public Battler? Target => target;

    /// <returns>True when it is full.</returns>
    public bool Advance() => ++TurnsElapsed >= turnsGoal;
}
