/*
 * Edits text at its end only, as there is no movable caret. While it has focus, Form calls
 * TakeKeys each frame; a changed text goes through Sift to the Text setter, which lays out the
 * labels anew. Text assigned from outside isn't sifted.
 */
namespace Quillmere.Engine;

/// <summary>Takes typed text, on one line or several. A long text shows its end.</summary>
public sealed class TextInput : Control
{
    private const float MARGIN = 3;
    private const string CARET = "|";
    private const float SECONDS_UNTIL_REPEAT = 0.4f, SECONDS_BETWEEN = 0.04f;

    private readonly Label[] _lines;
    private string _text = "";
    private float _untilRepeat;

    /// <param name="area">Gets as many lines as its height has room for.</param>
    public TextInput(Panel parent, Rect area) : base(parent, area, parent.Style.Field) => _lines = AddLines(MARGIN);

    /// <summary>What it keeps of a typed text. None: all.</summary>
    public Func<string, string>? Sift { get; init; }

    public string Text
    {
        get => _text;
        set
        {
            _text = value;
            Show();
        }
    }

    internal override bool TakesKeys => true;

    internal override bool HasFocus
    {
        set
        {
            // Has to come first: Show reads HasFocus to decide on the caret.
            base.HasFocus = value;
            Show();
        }
    }

    internal override void TakeKeys(Keyboard keyboard)
    {
        // Keyboard.BeginFrame clears this, so it is set again each frame.
        keyboard.WantsText = true;
        string text = _text + keyboard.Typed;
        if (_lines.Length > 1 && keyboard.WentDown(Key.Return))
            text += "\n";
        // A character stored as a surrogate pair loses both halves at once, never leaving half of
        // one.
        if (text.Length > 0 && Repeats(keyboard, Key.Backspace))
            text = text[..^(text.Length > 1 && char.IsSurrogatePair(text, text.Length - 2) ? 2 : 1)];
        if (text != _text)
            Text = Sift?.Invoke(text) ?? text;
    }

    private bool Repeats(Keyboard keyboard, int key)
    {
        if (keyboard.WentDown(key))
        {
            _untilRepeat = SECONDS_UNTIL_REPEAT;
            return true;
        }
        // The countdown runs only while the key is held: one deletion at the press, the next after
        // 0.4 s, then one every third frame at 60 a second.
        if (!keyboard.IsHeld(key) || (_untilRepeat -= Clock.FrameTime) > 0)
            return false;
        _untilRepeat = SECONDS_BETWEEN;
        return true;
    }

    private void Show()
    {
        var rows = Break(HasFocus ? _text + CARET : _text, Size.X - 2 * MARGIN);
        // With 5 rows and 3 labels, the first two rows are left out.
        int first = Math.Max(0, rows.Count - _lines.Length);
        for (int i = 0; i < _lines.Length; i++)
            _lines[i].Text = first + i < rows.Count ? rows[first + i] : "";
    }
}
