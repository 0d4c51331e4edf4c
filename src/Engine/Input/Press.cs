namespace Quillmere.Engine;

/// <summary>
/// A key or button as the game sees it from frame to frame. However fast a finger is, every press is seen to begin in
/// one frame and to end in a later one.
/// </summary>
internal struct Press
{
    private bool _held;
    private bool _isUnseen;

    public bool Seen { get; private set; }

    public void Set(bool held)
    {
        _isUnseen |= held && !_held;
        _held = held;
    }

    /// <returns>True in the frame in which it goes down.</returns>
    public bool BeginFrame()
    {
        bool wasSeen = Seen;
        // Let go and pressed anew since the last frame: the game sees it up first.
        Seen = wasSeen ? _held && !_isUnseen : _held || _isUnseen;
        if (Seen)
            _isUnseen = false;
        return Seen && !wasSeen;
    }
}
