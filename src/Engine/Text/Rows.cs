namespace Quillmere.Engine;

/// <summary>Breaks texts into rows that fit where they are shown.</summary>
public static class Rows
{
    /// <summary>After a blank where there is one, else anywhere.</summary>
    /// <param name="width">Of the longest row, in the unit of <paramref name="measure"/>.</param>
    public static List<string> Break(string text, float width, Func<string, float> measure)
    {
        List<string> rows = [];
        foreach (string line in text.ReplaceLineEndings("\n").Split('\n'))
        {
            int start = 0;
            for (int end = 2; end <= line.Length; end++)
            {
                if (end - start < 2 || char.IsHighSurrogate(line[end - 1]) || measure(line[start..end]) <= width)
                    continue;
                int last = char.IsLowSurrogate(line[end - 1]) ? end - 2 : end - 1;
                int next = line.LastIndexOf(' ', last, last - start + 1) is >= 0 and var blank ? blank + 1 : last;
                rows.Add(line[start..next]);
                start = next;
            }
            rows.Add(line[start..]);
        }
        return rows;
    }
}
