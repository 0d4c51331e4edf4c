using System.Text.RegularExpressions;

namespace Quillmere.Workshop.Maps;

/// <summary>Where the lines of one language may end, and what a reader would think of each place. An empty line's worth of room costs 1.</summary>
internal sealed partial class LineBreaks
{
    private const double NEVER = double.PositiveInfinity;

    private const string KANA = "[ぁ-ん]", NOUN = "[一-鿿々ァ-ー0-9A-Za-z]", STOP = @"[.!?:][""')]*";

    // Japanese has no blanks. But a phrase ends in kana, most often in one of these, and the next one tends to begin with a sign or one of those.
    private const string PARTICLE = $"(?:[はがをにもでとのへ]|から|まで|より|なら|たら|けど|って|ても|れば|だけ|しか|ほど|{NOUN}や)";
    private const string KANA_WORD = "(?:[こそあど](?:の|れ|こ|んな)|[そど]う|あなた|あんた|あたし|わた[しく]|きみ|ぼく|みんな|みな[さの]|なに|いつ|まだ|もう|ずっと|"
        + $"ちゃんと|ちょっと|ちょうど|すぐ|ひと[つり]|ふた[つり]|いちばん|ほんと|ほしい|いい|あり|ある|おり|お[じば]|[おご]{NOUN})";

    /// <summary>A place is marked by "|". The first row that fits it counts.</summary>
    public static readonly LineBreaks English = new(
        mayEndEarly: false,
        (@"[^ ]\||\| ", NEVER),
        (@"\b(?:Mr|Mrs|Dr|St|P\.S)\. \||\bNo\. \|\d", 2),
        ($@"{STOP} \|", 0),
        (@"[,;][""']? \|", 0.12),
        (@"\b(?:the|an?|my|your|our|their|its|his|every|very|Ma|Captain|Lady|Lord) \|", 1.8),
        ($@"(?:^|{STOP} )\S+ \||\|\S+{STOP}(?: |$)", 1.4),
        (@"\b(?:of|to|in|on|at|for|with|from|by|and|but|or|if|as|than|I|I'm|I'll|I've|we|he|she|they) \||, \S+ \||\|\S+, ", 0.8),
        (@"\|(?:and|but|or|that|who|which|when|where|if|until|because|to|in|on|at|for|with|from) ", 0.25),
        (@"\|", 0.35));

    public static readonly LineBreaks Japanese = new(
        mayEndEarly: true,
        (@"\|[、。，．！？）」』”’ー・々：；ぁぃぅぇぉっゃゅょんァィゥェォッャュョン 　]|[（「『“‘]\||[!-~]\|[!-~]", NEVER),
        (@"[^。！？」 　]\|…|(?:^|[。！？「 　])…+\|", NEVER),
        ($@"[」』）]\|(?:{PARTICLE}|だ|です)", 1.5),
        (@"[。！？」』） 　]\|", 0),
        (@"[、…：]\|", 0.12),
        ($@"(?:^|[、。！？…「 ]).{{1,2}}\||\|.{{1,2}}(?:[。！？」]|$)", 2.5),
        ($@"(?:^|[、。 ]|{PARTICLE})[おご]\||[こそあど]の\|", 2.5),
        ($@"[。！？ ].{{1,3}}{PARTICLE}\|{NOUN}", 1.1),
        ($@"を\||(?:{PARTICLE}\|(?:{NOUN}|[「『]))", 0.45),
        ($@"{PARTICLE}\|{KANA_WORD}", 0.55),
        ($@"[たるうくすつむぶいなてだ]\|(?:{NOUN}|[「『])", 0.9),
        ($@"{NOUN}[はがにもの]\|(?![はがをにもでとのへだかね])", 1.1),
        ($@"{KANA}\|{NOUN}|{PARTICLE}\|", 2.5),
        (@"\|", 4));

    private readonly bool _mayEndEarly;
    private readonly (Regex Place, double Cost)[] _rules;

    /// <param name="mayEndEarly">It may leave its last lines empty, if the other language needs more of them.</param>
    private LineBreaks(bool mayEndEarly, params (string Place, double Cost)[] rules)
    {
        _mayEndEarly = mayEndEarly;
        _rules = [.. rules.Select(rule => (new Regex(rule.Place, RegexOptions.IgnoreCase), rule.Cost))];
    }

    /// <summary>What is seen of a text: no pauses and colours, and something of about the right width for a number or a button.</summary>
    public static string Shown(string text) => Codes().Replace(text, code => code.Groups["writes"].Success ? "000" : "");

    /// <summary>The best way to set a text in one line, in two, and so on. A line break in the text is a break in the window, too.</summary>
    /// <returns>By the number of lines. Where it doesn't fit, the cost is infinite.</returns>
    public (double Cost, string[] Lines)[] Set(string text, int mostLines, double room, Func<string, double> width)
    {
        var places = Places(text);
        var best = new (double Cost, string[] Lines)[places.Count][];
        for (var end = 0; end < places.Count; end++)
        {
            best[end] = [.. Enumerable.Range(0, mostLines + 1).Select(count => (count == 0 && end == 0 ? 0 : NEVER, Array.Empty<string>()))];
            for (var start = end - 1; start >= 0; start--)
            {
                var line = text[places[start].Index..places[end].Index].TrimEnd('\n', '\u3000').Trim(' ');
                var wide = width(line);
                if (wide > room || line.Contains('\n'))
                    break;
                var cost = Math.Pow((room - wide) / room, 2) + places[end].Cost;
                for (var count = 1; count <= mostLines; count++)
                    Consider(best[end], count, best[start][count - 1], cost, line);
            }
        }
        if (_mayEndEarly)
            for (var count = 2; count <= mostLines; count++)
                Consider(best[^1], count, best[^1][count - 1], 1, "\u3000");
        return best[^1];

        static void Consider((double Cost, string[] Lines)[] best, int count, (double Cost, string[] Lines) before, double cost, string line)
        {
            if (before.Cost + cost < best[count].Cost)
                best[count] = (before.Cost + cost, [.. before.Lines, line]);
        }
    }

    [GeneratedRegex(@"\\(?<writes>[bgnv])(\[[^\]]*\])?|\\[a-zA-Z](\[[^\]]*\])?|\\[.|!^<>_]")]
    private static partial Regex Codes();

    [GeneratedRegex(@"(?:\\[.|!^<>_]|\\[cs]\[[^\]]*\])*(?:\\[bgnv](?:\[[^\]]*\])?|.|\n|$)")]
    private static partial Regex LettersWithTheirCodes();

    /// <summary>Where a line can begin or end, from the start of the text to its end.</summary>
    private List<(int Index, double Cost)> Places(string text)
    {
        List<(int Index, double Cost)> places = [(0, 0)];
        foreach (var letter in LettersWithTheirCodes().EnumerateMatches(text))
        {
            var (before, after) = (Shown(text[..letter.Index]), Shown(text[letter.Index..]));
            if (before.Length > 0 && after.Length > 0 && CostOfBreak(before, after) is var cost and < NEVER)
                places.Add((letter.Index, cost));
        }
        places.Add((text.Length, 0));
        return places;
    }

    private double CostOfBreak(string before, string after)
    {
        if (before[^1] == '\n' || after[0] == '\n')
            return before[^1] == '\n' ? 0 : NEVER;
        var place = $"{before}|{after}";
        return Array.Find(_rules, rule => rule.Place.IsMatch(place)).Cost;
    }
}
