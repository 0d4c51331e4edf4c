/*
 * Prints a table with a row for each player and a column for each section. Listen measures and
 * keeps one tape at a time; Print cuts those blocks at the section borders, so it shows only
 * players heard before it is called.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>Who leads? The loudness of every player in every section, in LUFS before the master.</summary>
sealed class Balance(Arrangement piece, Performance performance)
{
    readonly List<(string Player, double[] Blocks)> _players = [];

    public void Listen(string player, Tape tape) => _players.Add((player, Loudness.Blocks(tape, 4)));

    public void Print()
    {
        Console.WriteLine("  " + new string(' ', 11) + string.Concat(piece.Sections.Select(section => $"{section.Section.Name,8}")));
        foreach ((string player, double[] blocks) in _players)
        {
            Console.Write($"  {player,-11}");
            foreach ((double start, Section section) in piece.Sections)
            {
                // Blocks are counted in tenths of a second: a section from 12.5 s begins at block
                // 125.
                int from = (int)(performance.Seconds(start) * 10), to = (int)(performance.Seconds(start + section.Bars * piece.Score.BarLength) * 10);
                double[] heard = [.. blocks.Take(Math.Min(to, blocks.Length)).Skip(from).Where(level => level > -50)];
                // Averages power, not decibels: -20 and -30 give -22.6, not -25. Fewer than ten
                // blocks above -50 print a dash, and quieter blocks never pull the average down.
                Console.Write(heard.Length < 10 ? "       -" : $"{Loudness.Decibels(heard.Average(level => Math.Pow(10, level / 10))),8:0}");
            }
            Console.WriteLine();
        }
    }
}
