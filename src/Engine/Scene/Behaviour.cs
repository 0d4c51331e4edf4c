namespace Quillmere.Engine;

/// <summary>Something that a node does by itself: started once before its first frame, then called every frame while its node is active.</summary>
public abstract class Behaviour
{
    public Node Node { get; internal set; } = null!;

    internal bool Started { get; set; }

    public virtual void Start() { }

    public virtual void Frame() { }

    /// <summary>The program ends.</summary>
    public virtual void Quit() { }
}
