namespace Quillmere.Engine;

/// <summary>
/// Keys by number: printable keys by their lower-case ASCII code, the others as in <see cref="Key"/>.
/// The window reports presses as they come; the game sees them frame by frame, and a tap shorter than a frame still counts.
/// </summary>
public sealed class Keyboard
{
    private readonly bool[] _down = new bool[Key.COUNT];
    private readonly bool[] _reported = new bool[Key.COUNT];
    private readonly List<int> _wentDown = new(16);

    /// <summary>All keys that went down this frame, in ascending order.</summary>
    public IReadOnlyList<int> WentDownNow => _wentDown;

    public bool IsHeld(int key) => IsKey(key) && (_down[key] || _wentDown.Contains(key));

    public bool WentDown(int key) => _wentDown.Contains(key);

    public void Press(int key)
    {
        if (!IsKey(key) || _down[key])
            return;
        _down[key] = true;
        _reported[key] = true;
    }

    public void Release(int key)
    {
        if (IsKey(key))
            _down[key] = false;
    }

    /// <summary>The window lost the keyboard: nothing is held any more.</summary>
    public void ReleaseAll() => Array.Clear(_down);

    internal void BeginFrame()
    {
        _wentDown.Clear();
        for (int key = 0; key < _reported.Length; key++)
        {
            if (!_reported[key])
                continue;
            _wentDown.Add(key);
            _reported[key] = false;
        }
    }

    internal void Reset()
    {
        ReleaseAll();
        Array.Clear(_reported);
        _wentDown.Clear();
    }

    private static bool IsKey(int key) => key is >= 0 and < Key.COUNT;
}
