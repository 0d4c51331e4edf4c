namespace Quillmere;

/// <summary>What a step does about an obstacle.</summary>
public enum MoveOption
{
    /// <summary>The figure turns to it and stays.</summary>
    Normal = 0,

    /// <summary>The figure stays as it is.</summary>
    IgnoreIfCantMove = 1,

    /// <summary>The figure walks through it.</summary>
    ThroughIfCantMove = 2,
}
