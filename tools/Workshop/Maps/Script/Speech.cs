using System.Text;
using System.Text.RegularExpressions;
using Quillmere.Engine;
using SkiaSharp;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Everything that is said, in both languages. The window breaks no lines, and translates each line for itself: both
/// languages are broken here into the same number of lines, as even as the words allow.
/// </summary>
internal sealed partial class Speech(AssetFolder assets)
{
    public const int LINES = 4;

    private const int ROOM = 300, ROOM_BESIDE_A_FACE = 236, ROOM_OF_THE_CURSOR = 22, LETTER_SIZE = 18, UNITS_IN_A_PIXEL = 2, IDEOGRAPH = 12;
    private const string NEVER_FIRST = "、。，．！？）」』”’…ー・々ぁぃぅぇぉっゃゅょァィゥェォッャュョ：；", NEVER_LAST = "（「『“‘", GOOD_ENDS = "、。！？…」』.,!?;:\"";

    private readonly Dictionary<char, float> _widths = [];
    private readonly Font _letters = new("Chat", SKTypeface.FromFile(assets.PathOf("Fonts/Chat.ttf")));
    private readonly Dictionary<string, string> _japanese = [];

    public IReadOnlyDictionary<string, string> Texts => _japanese;

    public static string Quoted(string english) => $"\"{english.Replace('"', '\'')}\"";

    /// <summary>No full stop stands before the closing mark.</summary>
    public static string QuotedInJapanese(string japanese) => $"「{japanese.Replace('「', '『').Replace('」', '』').TrimEnd('。')}」";

    /// <returns>The English lines; they are the keys to the others.</returns>
    public string[] Break(string english, string japanese, bool besideFace)
    {
        var room = besideFace ? ROOM_BESIDE_A_FACE : ROOM;
        // Signs are set as they were written; people just talk.
        if (besideFace)
            (english, japanese) = (english.Replace('\n', ' '), japanese.Replace("\n", ""));
        for (var count = 1; count <= LINES; count++)
            if (InLines(Words(english), count, room, WidthOf) is { } lines && InLines(Letters(japanese), count, room, WidthOfJapanese) is { } translation)
                return [.. lines.Select((line, i) => Add(line, translation[i]))];
        throw new FormatException($"This doesn't fit the window: {english} / {japanese}");
    }

    /// <summary>An answer to choose. It has one line, and the cursor stands before it.</summary>
    public string Answer(string english, string japanese, bool besideFace)
    {
        var room = (besideFace ? ROOM_BESIDE_A_FACE : ROOM) - ROOM_OF_THE_CURSOR;
        return WidthOf(english) <= room && WidthOfJapanese(japanese) <= room
            ? Add(english, japanese)
            : throw new FormatException($"This answer is too long: {english} / {japanese}");
    }

    /// <summary>A line in the middle of the window.</summary>
    /// <param name="before">Codes for the window.</param>
    public string Centre(string english, string japanese, string before = "", string after = "")
    {
        // Each typeface has its own idea of a blank, but an ideographic one is always as wide as a letter.
        return Add(Middle(english, ' ', WidthOf), Middle(japanese, '\u3000', WidthOfJapanese));

        string Middle(string text, char blank, Func<string, double> width) =>
            $@"{before}\>{new string(blank, (int)Math.Round((ROOM - width(text)) / 2 / (width($"{blank}{blank}") - width($"{blank}"))))}\<{text}{after}";
    }

    /// <summary>A text that stands alone, such as a name.</summary>
    public string Add(string english, string japanese)
    {
        if (english.Length == 0 || japanese.Length == 0)
            throw new FormatException($"Half of this is missing: \"{english}\" / \"{japanese}\"");
        // The same words can mean two things. Then the key of the second has a blank more at its end.
        while (_japanese.TryGetValue(english, out var known) && known != japanese)
            english += " ";
        _japanese[english] = japanese;
        return english;
    }

    [GeneratedRegex(@"\\([a-zA-Z])(\[[^\]]*\])?|\\[.|!^<>_]")]
    private static partial Regex Codes();

    private static double WidthOfJapanese(string text) => Codes().Replace(text, "").Sum(letter => letter < 0x2000 ? IDEOGRAPH / 2 : IDEOGRAPH);

    private double WidthOf(string text) => Codes().Replace(text, "").Sum(WidthOf) / UNITS_IN_A_PIXEL + 1;

    /// <summary>Asking the typeface is slow, and it has no kerning.</summary>
    private float WidthOf(char letter) => _widths.TryGetValue(letter, out var width) ? width : _widths[letter] = _letters.Measure($"{letter}", LETTER_SIZE);

    /// <summary>Pieces that stay together. A line break in the text is a break in the window, too.</summary>
    private static List<string> Words(string text) => [.. text.Replace("\n", " \n ").Split(' ').Select(word => word == "\n" ? word : word + " ")];

    private static List<string> Letters(string text)
    {
        var pieces = new List<string>();
        var piece = new StringBuilder();
        for (var i = 0; i < text.Length;)
        {
            var code = Codes().Match(text, i);
            var length = code.Success && code.Index == i ? code.Length : 1;
            var letter = text.Substring(i, length);
            i += length;
            // Latin words and numbers stay whole, and so does whatever may not begin or end a line.
            var joins = piece.Length > 0 && piece[^1] != '\n' && letter != "\n" && (length > 1 || BelongTogether(piece[^1], letter[0]));
            if (!joins && piece.Length > 0)
            {
                pieces.Add(piece.ToString());
                piece.Clear();
            }
            piece.Append(letter);
        }
        pieces.Add(piece.ToString());
        return pieces;
    }

    private static bool BelongTogether(char before, char after) =>
        NEVER_FIRST.Contains(after) || NEVER_LAST.Contains(before) || (before < 0x2000 && after < 0x2000 && after != ' ');

    /// <summary>Best after a stop, and never between a quotation and the particle that belongs to it.</summary>
    private static double CostOfBreak(char before, char after) =>
        before is '」' or '』' && after is >= 'ぁ' and <= 'ん' ? 0.5 : GOOD_ENDS.Contains(before) ? 0 : 0.12;

    /// <summary>The most even way to break a text into so many lines, or none.</summary>
    private static string[]? InLines(List<string> pieces, int count, double room, Func<string, double> width)
    {
        var forced = pieces.Count(piece => piece == "\n");
        if (forced >= count || pieces.Count - forced < count)
            return null;
        var best = new (double Cost, int From)[count + 1, pieces.Count + 1];
        for (var line = 0; line <= count; line++)
            for (var end = 0; end <= pieces.Count; end++)
                best[line, end] = (line == 0 && end == 0 ? 0 : double.PositiveInfinity, 0);
        for (var line = 1; line <= count; line++)
            for (var end = 1; end <= pieces.Count; end++)
                for (var start = end - 1; start >= 0 && pieces[start] != "\n"; start--)
                {
                    var text = string.Concat(pieces[start..end]).TrimEnd();
                    var wide = width(text);
                    if (wide > room)
                        break;
                    var from = start > 0 && pieces[start - 1] == "\n" ? start - 1 : start;
                    var cost = best[line - 1, from].Cost + Math.Pow((room - wide) / room, 2)
                        + (end < pieces.Count && text.Length > 0 ? CostOfBreak(text[^1], pieces[end][0]) : 0);
                    if (cost < best[line, end].Cost)
                        best[line, end] = (cost, from);
                }
        if (double.IsPositiveInfinity(best[count, pieces.Count].Cost))
            return null;
        var lines = new string[count];
        for (int line = count, end = pieces.Count; line > 0; line--)
        {
            var start = best[line, end].From;
            lines[line - 1] = string.Concat(pieces[start..end].Where(piece => piece != "\n")).Trim(' ');
            end = start;
        }
        return lines;
    }
}
