namespace Quillmere;

/// <summary>What the turn bar needs to know of a battler.</summary>
public interface ITurnTaker
{
    Texture? TurnIcon { get; }

    /// <summary>Counted from the bottom of the sheet.</summary>
    Rect TurnIconRect { get; }

    Color TurnIconColor { get; }

    bool IsDead { get; }

    /// <summary>How many of its turns the longest stun still lasts; 0 without one.</summary>
    int TurnsStunned { get; }
}
