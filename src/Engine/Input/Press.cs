namespace Quillmere.Engine;

/// <summary>
/// A key or button as the game sees it from frame to frame. However fast a finger is, every press is seen to begin in
/// one frame and to end in a later one.
/// </summary>
internal struct Press
{
    // More than these within one frame can only come from a program that hung. They would run on by themselves afterwards.
    private const int MOST_UNSEEN = 2;

    private bool _held;
    private int _unseen;

    public bool Seen { get; private set; }

    public void Set(bool held)
    {
        if (held && !_held && _unseen < MOST_UNSEEN)
            _unseen++;
        _held = held;
    }

    /// <returns>True in the frame in which it goes down.</returns>
    public bool BeginFrame()
    {
        if (Seen)
        {
            // Pressed anew since the last frame: the game sees it up first.
            Seen = _held && _unseen == 0;
            return false;
        }
        if (_unseen == 0)
            return false;
        _unseen--;
        return Seen = true;
    }
}
