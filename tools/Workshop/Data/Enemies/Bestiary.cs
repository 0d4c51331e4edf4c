namespace Quillmere.Workshop.Data;

/// <summary>All enemies, and where their faces stand on the sheet of turn icons.</summary>
public static class Bestiary
{
    private const int COLUMNS = 20, FIRST_ARM = 278, LAST_ARM = 281;

    /// <summary>Maranda, once she has become the weather.</summary>
    private const int TAKEN = 2 * COLUMNS + 16;

    /// <summary>What has to be drawn: "Battle/NAME.png", four cells side by side, and a face of 18 x 18.</summary>
    public static IEnumerable<(string Name, int Width, int Height, int IconColumn, int IconRow)> Pictures =>
        ToRecords(new Phrasebook())
            .DistinctBy(enemy => enemy.AnimationTextureName)
            .Select(enemy => (enemy.AnimationTextureName, enemy.AnimationCellWidth, enemy.AnimationCellHeight, enemy.TurnIconColumn, enemy.TurnIconRow));

    internal static EnemyInfo[] ToRecords(Phrasebook book)
    {
        int place = 0;
        var all = Creatures.All.Concat(Bosses.All).ToDictionary(enemy => enemy.Id);
        return [.. all.Values.Select(kind =>
        {
            // Whoever borrows a picture borrows its size.
            var enemy = all.Values.FirstOrDefault(other => other.Resembles.Name == null && other.Name.StartsWith(kind.Resembles.Name + "|", StringComparison.Ordinal)) is { } lender
                ? kind with { Width = lender.Width, Height = lender.Height } : kind;
            // Octavia's arms have a second face beside the first, for when they hold somebody.
            bool isArm = enemy.Id is >= FIRST_ARM and <= LAST_ARM;
            while (place == TAKEN || isArm && (place + 1 == TAKEN || place % COLUMNS == COLUMNS - 1))
                place++;
            var record = enemy.ToRecord(book, place);
            place += isArm ? 2 : 1;
            return record;
        })];
    }
}
