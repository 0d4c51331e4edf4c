namespace Quillmere.Engine;

/// <summary>
/// Keys by number: printable keys by their lower-case ASCII code, the others as in <see cref="Key"/>.
/// The window reports presses as they come; the game sees them frame by frame, and a tap shorter than a frame still counts.
/// </summary>
public sealed class Keyboard
{
    private readonly Press[] _keys = new Press[Key.COUNT];
    private readonly List<int> _wentDown = new(16);
    private string _typing = "";

    /// <summary>All keys that went down this frame, in ascending order.</summary>
    public IReadOnlyList<int> WentDownNow => _wentDown;

    /// <summary>What was typed since the last frame, with capitals, accents and all that a layout or a writing aid makes of the keys.</summary>
    public string Typed { get; private set; } = "";

    /// <summary>Set in every frame in which text is welcome. Otherwise the system keeps its writing aids closed.</summary>
    public bool WantsText { get; set; }

    public bool IsHeld(int key) => IsKey(key) && _keys[key].Seen;

    public bool WentDown(int key) => _wentDown.Contains(key);

    public void Type(string text) => _typing += text;

    public void Press(int key) => Set(key, true);

    public void Release(int key) => Set(key, false);

    /// <summary>The window lost the keyboard: nothing is held any more.</summary>
    public void ReleaseAll()
    {
        for (int key = 0; key < _keys.Length; key++)
            _keys[key].Set(false);
    }

    internal void BeginFrame()
    {
        WantsText = false;
        Typed = _typing;
        _typing = "";
        _wentDown.Clear();
        for (int key = 0; key < _keys.Length; key++)
            if (_keys[key].BeginFrame())
                _wentDown.Add(key);
    }

    internal void Reset()
    {
        Array.Clear(_keys);
        _wentDown.Clear();
        Typed = _typing = "";
    }

    private void Set(int key, bool held)
    {
        if (IsKey(key))
            _keys[key].Set(held);
    }

    // 0 stands for keys without a number.
    private static bool IsKey(int key) => key is > 0 and < Key.COUNT;
}
