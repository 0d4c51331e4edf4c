namespace Quillmere;

/// <summary>What an icon of the turn bar is asked to do. The lower goes first.</summary>
public enum TurnAnimationType
{
    /// <summary>The change of rounds.</summary>
    None = 0,
    SlideDownAndFadeOut = 1,
    MoveToEndOfCurrentRound = 2,
    MoveToEndOfNextRound = 3,
    SlideLeftAndRemove = 4,
    SlideLeftToFillGapsCurrentRound = 5,
    SlideLeftToFillGapsNextRound = 6,
}
