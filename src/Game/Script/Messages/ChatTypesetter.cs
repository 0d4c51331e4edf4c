/*
 * Turns the lines of one page into rows of columns and a list of events, both tied to one running
 * letter count that ChatWindow later counts up as it types. Set makes an instance for a single
 * page and hands each line to SetLine, which tells plain letters, glyphs and codes apart. Letters
 * gather in _run until something breaks them off, and EndRun makes them a column. Names and
 * variables are read while the page is set; pauses, stops and speeds only leave events that run
 * when the typing gets there.
 */
using System.Text;

namespace Quillmere;

/// <summary>
/// Sets a page of a message. A line may hold codes: "\c[4]" colours what follows, "\n[0]" names the leader, "$a" draws a
/// glyph, "\." makes the typing pause. All of them stand in one table. The typing counts every letter, and some codes.
/// </summary>
internal sealed class ChatTypesetter
{
    private const int LINE_HEIGHT = 16;
    private const char CODE = '\\', GLYPH = '$';

    /// <summary>
    /// Keys are lower case, as FollowCode lowers the letter before it looks here. A pause belongs
    /// to the letter before it, hence the minus one: in "ab\.c" it sits at 1 and runs as the b
    /// appears.
    /// </summary>
    private static readonly Dictionary<char, Action<ChatTypesetter>> CODES = new()
    {
        ['!'] = static text => text.StopAt(static window => window.WaitForInput()),
        ['^'] = static text => text.StopAt(static window => window.Close()),
        ['.'] = static text => text.AddEvent(text._charIndex - 1, static window => window.Pause(0.25f)),
        ['|'] = static text => text.AddEvent(text._charIndex - 1, static window => window.Pause(1)),
        ['>'] = static text => text.BeginAtOnce(),
        ['<'] = static text => text.EndAtOnce(),
        [CODE] = static text => text.Write("\\"),
        ['_'] = static _ => throw new ScriptException(@"The chat window command \_ is not implemented"),
        ['b'] = static text => text.WriteButton(text.ParseTextCommandParameter()),
        ['c'] = static text => text.ChangeColor(text.ParseNumber()),
        ['g'] = static text => text.Write(MainData.PlayerData.StatResetCost),
        ['n'] = static text => text.WriteName(text.ParseNumber()),
        ['s'] = static text => text.ChangeSpeed(text.ParseNumber()),
        ['v'] = static text => text.Write(MainData.GetVariable(text.ParseNumber())),
    };

    private static readonly Dictionary<string, GameButton> BUTTONS = new(StringComparer.OrdinalIgnoreCase)
    {
        ["back"] = GameButton.Cancel,
        ["ok"] = GameButton.Action,
    };

    private readonly ChatWindowPage _page = new();
    private readonly int _z;
    private readonly StringBuilder _run = new();
    private string _line = "";
    private int _position;
    private int _x, _y;
    /// <summary>
    /// _charIndex is the place of the next letter and runs on through all lines of a page.
    /// _runStart is the place of the first letter in _run, so the two differ by the length of _run.
    /// </summary>
    private int _charIndex, _runStart;
    private (int CharIndex, int Event)? _atOnceStart;
    private SystemColor _color;

    static ChatTypesetter()
    {
        foreach (var button in Enum.GetValues<GameButton>())
            if (button != GameButton.None)
                BUTTONS[button.ToString()] = button;
    }

    private ChatTypesetter(int z) => _z = z;

    /// <param name="lines">In the player's language.</param>
    /// <param name="left">The left edge of each line, by its number.</param>
    internal static ChatWindowPage Set(IEnumerable<string> lines, Func<int, int> left, int top, int z)
    {
        var text = new ChatTypesetter(z) { _y = top };
        foreach (string line in lines)
        {
            text._x = left(text._page.Rows.Count);
            text.SetLine(line);
            text._y += LINE_HEIGHT;
        }
        text._page.CharEndIndex = text._charIndex;
        return text._page;
    }

    private void SetLine(string line)
    {
        _page.Rows.Add(new ChatWindowRow());
        (_line, _position) = (line, 0);
        while (_position < _line.Length)
        {
            char letter = _line[_position++];
            if (letter == CODE)
                FollowCode();
            else if (letter == GLYPH && _position < _line.Length)
                WriteGlyph(_line[_position++]);
            else
                Write(letter);
        }
        // An open \> ends with its line. The last letters must become a column before the next row
        // is added, since Add writes to the last row.
        EndAtOnce();
        EndRun();
    }

    // One bad code costs itself and nothing else.
    private void FollowCode()
    {
        // A letter without an entry is dropped in silence. After a failure, reading goes on where
        // the parsing stopped: "\c4" still types the 4, while "\c[x]" vanishes whole.
        try
        {
            if (_position == _line.Length)
                throw new ScriptException("it ends in the middle of a code");
            if (CODES.TryGetValue(char.ToLowerInvariant(_line[_position++]), out var follow))
                follow(this);
        }
        catch (ScriptException problem)
        {
            ScriptFaults.Report($"The message \"{_line}\"", problem.Message);
        }
    }

    private void Write(char letter)
    {
        _run.Append(letter);
        _charIndex++;
    }

    private void Write(string text)
    {
        _run.Append(text);
        _charIndex += text.Length;
    }

    private void Write(int number) => Write(number.ToString(PlayerSettings.CultureInfo));

    private void WriteName(int member)
    {
        var party = MainData.PlayerData.Party;
        if (member < 0 || member >= party.Length)
            throw new ScriptException($"the party has no member {member}");
        Write(Localization.Localize(party[member].Name));
    }

    private void WriteGlyph(char identifier)
    {
        EndRun();
        Add(new IconChatWindowColumn(_x, _y, _z, _charIndex++, identifier, _color));
    }

    private void WriteButton(string name)
    {
        // An unknown name is reported but not thrown, so an icon still appears, that of Action.
        if (!BUTTONS.TryGetValue(name, out var button))
        {
            button = GameButton.Action;
            ScriptFaults.Report($"The message \"{_line}\"", "INVALID BUTTON: " + name);
        }
        EndRun();
        Add(new ButtonIconChatWindowColumn(_x, _y, _z, _charIndex++, button));
    }

    private void ChangeColor(int color)
    {
        if (color is < 0 or > (int)SystemColor.RageBarRed)
            throw new ScriptException($"there is no colour {color}");
        // A column has one colour, so the letters so far are closed off with the old one.
        EndRun();
        _color = (SystemColor)color;
    }

    private void ChangeSpeed(int speed)
    {
        // The number indexes a table of 21 entries in ChatWindow; checked here, a bad one can't
        // fail in the middle of the typing.
        if (speed is < 0 or > ChatWindow.SLOWEST_SPEED)
            throw new ScriptException($"nobody speaks at speed {speed}");
        AddEvent(_charIndex, window => window.ChangeSpeed(speed));
    }

    // It takes a place of its own among the letters, and what comes after it stays hidden until then.
    private void StopAt(Action<ChatWindow> stop)
    {
        EndRun();
        // In "ab\!c" the count goes from 2 to 3, and both the stop and the c sit at 3. The window
        // stops there before it updates the page, so the c appears one step later.
        _runStart = ++_charIndex;
        AddEvent(_charIndex, stop);
    }

    private void BeginAtOnce() => _atOnceStart = (_charIndex, _page.Events.Count);

    private void EndAtOnce()
    {
        if (_atOnceStart is not var (start, place))
            return;
        _atOnceStart = null;
        int letters = _charIndex - start;
        // The skip goes in ahead of the events noted since \>, so that it runs first and the
        // window can reach them in the same step. For "ab\>cde\<f" it sits at 2 and lifts the
        // count by 3 to 5.
        _page.Events.Insert(place, new ChatWindowEvent(start, window => window.SkipLetters(letters)));
    }

    private void AddEvent(int charIndex, Action<ChatWindow> action) => _page.Events.Add(new ChatWindowEvent(Math.Max(charIndex, 0), action));

    private void EndRun()
    {
        if (_run.Length > 0)
            Add(new TextChatWindowColumn(_x, _y, _z, _runStart, _run.ToString(), _color));
        _run.Clear();
        _runStart = _charIndex;
    }

    private void Add(ChatWindowColumn column)
    {
        _page.Rows[^1].Columns.Add(column);
        _x += column.Width;
        _runStart = _charIndex;
    }

    private int ParseNumber()
    {
        string text = ParseTextCommandParameter();
        // Variables are written out below in the same culture, so a value taken from \v reads back
        // as the same number.
        return int.TryParse(text, PlayerSettings.CultureInfo, out int number) ? number : throw new ScriptException($"\"{text}\" is no number");
    }

    /// <summary>What stands in brackets, or the value of the variable that is named there by a code of its own.</summary>
    private string ParseTextCommandParameter()
    {
        if (_position == _line.Length || _line[_position] != '[')
            throw new ScriptException("a code lacks its bracket");
        _position++;
        string? variable = null;
        // In "\c[\v[3]]" the inner call consumes "[3]", the search below finds the outer bracket,
        // and the value of variable 3 is returned. Text between the two closing brackets is
        // ignored.
        if (_line.AsSpan(_position).StartsWith(@"\v", StringComparison.OrdinalIgnoreCase))
        {
            _position += 2;
            variable = MainData.GetVariable(ParseNumber()).ToString(PlayerSettings.CultureInfo);
        }
        int end = _line.IndexOf(']', _position);
        if (end < 0)
            throw new ScriptException("a bracket is not closed");
        string text = _line[_position..end];
        _position = end + 1;
        return variable ?? text;
    }
}
