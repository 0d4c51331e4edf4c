/*
 * Checks every line of the final letter at pixel level, without playing through the choices. Laid
 * collects from the reply map's own script which pictures are shown and where, Picture turns each
 * into a set of screen dots, and the test compares those dots with the sheet and with the line
 * below. It runs once per language, because the pictures may differ between editions.
 */
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Quillmere.Tests.Story;

/// <summary>Nobody has seen all the letters that can be written at the end: there are hundreds.</summary>
public sealed partial class ReplyPageTests
{
    /// <summary>
    /// The margin is checked sideways only: 12 dots to either side plus the dot itself make 25
    /// columns on the dot's row.
    /// </summary>
    private const int LINE = PlayerSettings.TILE_SIZE, MARGIN = 12, LAID_LINES = 31;

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Japanese)]
    public void Whatever_is_written_stays_on_the_sheet_and_off_the_next_line(Language language)
    {
        // Must be laid where the game shows the sheet, or the comparison with the lines would be
        // off.
        var sheet = new Picture("Reply Rules", 160, 120, language);
        Picture[] lines = [.. Laid().Select(one => new Picture(one.Name, one.X, one.Y, language))];
        // Guards against an empty pass: if the script or the pattern changed and fewer lines were
        // found, the checks below would have nothing to object to.
        Assert.Equal(LAID_LINES, lines.Length);
        Assert.All(lines, static line => Assert.NotEmpty(line.Ink));

        // The sheet's edge and its margin are as solid as the dark around it; its rules let the ink through.
        var faults = lines.Where(line => line.Ink.Any(dot => Enumerable.Range(-MARGIN, 2 * MARGIN + 1).Any(away => sheet.IsSolid(dot.X + away, dot.Y))))
            .Select(static line => $"{line} leaves the sheet.")
            .Concat(from upper in lines
                    from lower in lines
                    where lower.Y == upper.Y + LINE && upper.Ink.Any(dot => lower.Touches(dot.X, dot.Y))
                    select $"{upper} touches {lower}.");
        // Joins all faults into one message, so a single run names every line that needs moving.
        Assert.True(!faults.Any(), string.Join("\n", faults));
    }

    /// <summary>Where the game's own script lays each line, whichever was chosen.</summary>
    private static IEnumerable<(string Name, int X, int Y)> Laid()
    {
        using var game = GameRun.FromTitle();
        // Reads every page of every event, so lines from all branches are found, and Distinct
        // drops those laid the same way more than once. The list is filled before the game is
        // disposed.
        return [.. MapFileReader.LoadMap(MapIds.REPLY)!.Events.SelectMany(static one => one.EventPages).SelectMany(static page => page.EventCommands)
            .Where(static line => line.CommandCode == (int)EventCode.ShowPicture && LineOfTheLetter().IsMatch(line.CommandText))
            .Select(static line => (line.CommandText, line[2], line[3])).Distinct()];
    }

    /// <summary>
    /// Anchored at both ends with exactly two digits, which keeps out the sheet itself, "Reply
    /// Rules".
    /// </summary>
    [GeneratedRegex(@"^Reply \d\d$")]
    private static partial Regex LineOfTheLetter();

    private sealed class Picture
    {
        private readonly string _name;
        /// <summary>
        /// The fully opaque part of Ink.
        /// </summary>
        private readonly HashSet<(int X, int Y)> _solid = [];

        public Picture(string name, int x, int y, Language language)
        {
            (_name, Y) = (name, y);
            // Prefers the language's own edition and falls back to the plain picture where there
            // is none.
            string file = Path.Combine(GameRun.Assets, "Sprites", "Picture", ResourceUtility.EditionName(name, language) + ".png");
            using var picture = SKBitmap.Decode(File.Exists(file) ? file : Path.Combine(GameRun.Assets, "Sprites", "Picture", name + ".png"));
            for (int row = 0; row < picture.Height; row++)
                for (int column = 0; column < picture.Width; column++)
                    if (picture.GetPixel(column, row).Alpha is > 0 and var alpha)
                    {
                        // Positions name the picture's centre. One 100 wide laid at x 160 covers
                        // columns 110 to 209.
                        var dot = (x - picture.Width / 2 + column, y - picture.Height / 2 + row);
                        Ink.Add(dot);
                        // Faint dots count as ink but not as solid, so they can touch another line
                        // without forming an edge.
                        if (alpha == byte.MaxValue)
                            _solid.Add(dot);
                    }
        }

        public int Y { get; }

        public HashSet<(int X, int Y)> Ink { get; } = [];

        public bool IsSolid(int x, int y) => _solid.Contains((x, y));

        /// <summary>
        /// Looks at the dot and its eight neighbours, so lines that merely meet, even at a corner,
        /// already count as touching.
        /// </summary>
        public bool Touches(int x, int y)
        {
            for (int row = y - 1; row <= y + 1; row++)
                for (int column = x - 1; column <= x + 1; column++)
                    if (Ink.Contains((column, row)))
                        return true;
            return false;
        }

        public override string ToString() => _name;
    }
}
