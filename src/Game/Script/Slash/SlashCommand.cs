using System.Globalization;
using System.Text;

namespace Quillmere;

/// <summary>A comment in a script that asks for something: "/quest add 5".</summary>
internal sealed class SlashCommand
{
    private readonly string _text;
    private readonly List<string> _parameters;

    private SlashCommand(string text, List<string> words, GameScreen screen, GameEvent? sender, int senderId)
    {
        _text = text;
        Name = words[0].ToLower(PlayerSettings.CultureInfo);
        _parameters = words[1..];
        Screen = screen;
        Sender = sender;
        SenderId = senderId;
    }

    /// <summary>With its stroke, in small letters.</summary>
    internal string Name { get; }

    internal int Count => _parameters.Count;

    internal GameScreen Screen { get; }

    /// <summary>The event whose script this is. None in a battle and for scripts that belong to nobody.</summary>
    internal GameEvent? Sender { get; }

    internal int SenderId { get; }

    /// <summary>Blanks part the words, except between quotation marks. Two blanks have an empty word between them.</summary>
    internal static SlashCommand Parse(string text, GameScreen screen, GameEvent? sender, int senderId)
    {
        List<string> words = [];
        var word = new StringBuilder();
        bool quoted = false;
        foreach (char letter in text)
        {
            if (letter == ' ' && !quoted)
            {
                words.Add(word.ToString());
                word.Clear();
                continue;
            }
            quoted ^= letter == '"';
            word.Append(letter);
        }
        words.Add(word.ToString());
        return new SlashCommand(text, words, screen, sender, senderId);
    }

    /// <summary>As it was written, quotation marks included. Parameters count from 1.</summary>
    internal string Raw(int place) => place <= Count ? _parameters[place - 1] : throw new ScriptException($"\"{_text}\" lacks parameter {place}");

    /// <summary>A name, which may have blanks and then stands between quotation marks.</summary>
    internal string Text(int place) => Raw(place).Replace("\"", "");

    internal string Word(int place) => Raw(place).ToLower(PlayerSettings.CultureInfo);

    /// <param name="complaint">What the log says when it is no number. {0} stands for what it is.</param>
    internal int Number(int place, string complaint = "This is no whole number: {0}")
    {
        string text = Raw(place);
        return int.TryParse(text, NumberStyles.Integer, PlayerSettings.CultureInfo, out int number) ? number
            : throw new ScriptException(complaint.Replace("{0}", text));
    }

    internal float Fraction(int place) => IsFraction(place, out float number) ? number : throw new ScriptException("This is no number: " + Raw(place));

    internal bool IsFraction(int place, out float number) =>
        float.TryParse(Raw(place), NumberStyles.Float, PlayerSettings.CultureInfo, out number) && float.IsFinite(number);

    /// <summary>For what can be done all the same.</summary>
    internal void Complain(string problem) => ScriptFaults.Report($"Event {SenderId}, \"{_text}\"", problem);
}
