namespace Quillmere.Workshop.Data;

/// <summary>All enemies, and where their faces stand on the sheet of turn icons.</summary>
public static class Bestiary
{
    private const int COLUMNS = 20, FIRST_ARM = 278, LAST_ARM = 281, MARANDA = 196;

    /// <summary>Maranda, once she has become the weather.</summary>
    private const int TAKEN = 2 * COLUMNS + 16;

    /// <summary>For every enemy its picture, the cell of its face, and that of the face which a script may give it later.</summary>
    public static IEnumerable<(string Name, int Face, int? SecondFace)> Pictures =>
        from enemy in ToRecords(new Phrasebook())
        let face = enemy.TurnIconRow * COLUMNS + enemy.TurnIconColumn
        select (enemy.AnimationTextureName, face, enemy.Id == MARANDA ? TAKEN : IsArm(enemy.Id) ? face + 1 : (int?)null);

    internal static EnemyInfo[] ToRecords(Phrasebook book)
    {
        int place = 0;
        return [.. Creatures.All.Concat(Bosses.All).Select(enemy =>
        {
            // Octavia's arms have a second face beside the first, for when they hold somebody.
            bool isArm = IsArm(enemy.Id);
            while (place == TAKEN || isArm && (place + 1 == TAKEN || place % COLUMNS == COLUMNS - 1))
                place++;
            var record = enemy.ToRecord(book, place);
            place += isArm ? 2 : 1;
            return record;
        })];
    }

    private static bool IsArm(int id) => id is >= FIRST_ARM and <= LAST_ARM;
}
