using Quillmere.Engine;
using Quillmere.Workshop.Texts;
using SkiaSharp;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Everything that is said, in both languages. The window breaks no lines, and translates each line for itself: both
/// languages are broken here into the same number of lines.
/// </summary>
internal sealed class Speech(AssetFolder assets)
{
    public const int LINES = 4;

    private const int ROOM = 300, ROOM_BESIDE_A_FACE = 236, ROOM_OF_THE_CURSOR = 22, LETTER_SIZE = 18, UNITS_IN_A_PIXEL = 2, IDEOGRAPH = 12;

    /// <summary>A page gets a line more than it needs only to be rid of a bad break.</summary>
    private const double COST_OF_A_LINE = 0.1;

    private readonly Dictionary<char, float> _widths = [];
    private readonly Font _letters = new("Chat", SKTypeface.FromFile(assets.PathOf("Fonts/Chat.ttf")));
    private readonly Dictionary<string, string> _japanese = [], _taken = TextRoom.Taken();

    public IReadOnlyDictionary<string, string> Texts => _japanese;

    public static string Quoted(string english) => $"\"{english.Replace('"', '\'')}\"";

    /// <summary>No full stop stands before the closing mark.</summary>
    public static string QuotedInJapanese(string japanese) => $"「{japanese.Replace('「', '『').Replace('」', '』').TrimEnd('。')}」";

    /// <param name="answers">So many lines should stay free below it.</param>
    /// <returns>The English lines; they are the keys to the others.</returns>
    public string[] Break(string english, string japanese, bool besideFace, int answers = 0)
    {
        var room = besideFace ? ROOM_BESIDE_A_FACE : ROOM;
        // Signs are set as they were written; people just talk.
        if (besideFace)
            (english, japanese) = (english.Replace('\n', ' '), japanese.Replace("？\n", "？ ").Replace("！\n", "！ ").Replace("\n", ""));
        var inEnglish = LineBreaks.English.Set(english, LINES, room, WidthOf);
        var inJapanese = LineBreaks.Japanese.Set(japanese, LINES, room, WidthOfJapanese);
        var count = Enumerable.Range(1, LINES).Where(lines => double.IsFinite(Cost(lines)))
            .OrderBy(lines => lines + answers > LINES).ThenBy(Cost).FirstOrDefault();
        return count > 0
            ? [.. inEnglish[count].Lines.Zip(inJapanese[count].Lines, Add)]
            : throw new FormatException($"This doesn't fit the window: {english} / {japanese}");

        double Cost(int lines) => inEnglish[lines].Cost + inJapanese[lines].Cost + lines * COST_OF_A_LINE;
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
        int blanks = (int)Math.Round((ROOM - WidthOf(english)) / 2 / (WidthOf("  ") - WidthOf(" ")));
        // Each typeface has its own idea of a blank, but an ideographic one is always as wide as a letter. Only half a letter is left to the other.
        int halves = (int)Math.Round((ROOM - WidthOfJapanese(japanese)) / IDEOGRAPH);
        return Add(Middle(new string(' ', blanks), english), Middle(new string('\u3000', halves / 2) + new string(' ', halves % 2), japanese));

        string Middle(string room, string text) => $@"{before}\>{room}\<{text}{after}";
    }

    /// <summary>A text that stands alone, such as a name.</summary>
    public string Add(string english, string japanese)
    {
        if (english.Length == 0 || japanese.Length == 0)
            throw new FormatException($"Half of this is missing: \"{english}\" / \"{japanese}\"");
        // The same words can mean two things. Then the key of the second has a blank more at its end.
        while ((_japanese.TryGetValue(english, out var known) || _taken.TryGetValue(english, out known)) && known != japanese)
            english += " ";
        _japanese[english] = japanese;
        return english;
    }

    private static double WidthOfJapanese(string text) => LineBreaks.Shown(text).Sum(letter => letter < 0x2000 ? IDEOGRAPH / 2 : IDEOGRAPH);

    private double WidthOf(string text) => LineBreaks.Shown(text).Sum(WidthOf) / UNITS_IN_A_PIXEL + 1;

    /// <summary>Asking the typeface is slow, and it has no kerning.</summary>
    private float WidthOf(char letter) => _widths.TryGetValue(letter, out var width) ? width : _widths[letter] = _letters.Measure($"{letter}", LETTER_SIZE);
}
