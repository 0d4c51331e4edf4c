/*
 * Puts the movement pictures that Dives, Toil and Folding build onto one sheet, one array to a row
 * and one picture to a square cell.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.People;

/// <summary>What Duvo does besides walking, a row for each movement: from behind, from the side looking right, from the front.</summary>
internal static class DuvoActions
{
    /// <summary>
    /// A shorter row leaves its last cells undrawn: Folding.Up() gives 10 pictures, so cells 10 and
    /// 11 stay empty.
    /// </summary>
    private const int COLUMNS = 12;

    public static Canvas Sheet()
    {
        // The order here is the row number on the sheet, so a new movement put in between shifts
        // those below it.
        Canvas[][] rows =
        [
            Dives.InFromBehind(), Dives.InFromTheSide(), Dives.InFromTheFront(),
            Dives.OutFromBehind(), Dives.OutFromTheSide(), Dives.OutFromTheFront(),
            Toil.Mining(Facing.Up), Toil.Mining(Facing.Right), Toil.Mining(Facing.Down),
            Toil.MiningAfloat(Facing.Up), Toil.MiningAfloat(Facing.Right), Toil.MiningAfloat(Facing.Down),
            Toil.Picking(Facing.Up), Toil.Picking(Facing.Right), Toil.Picking(Facing.Down),
            Toil.PickingAfloat(Facing.Up), Toil.PickingAfloat(Facing.Right), Toil.PickingAfloat(Facing.Down),
            Dives.ForTreasure(), Folding.Up(), Folding.Down(),
        ];
        var sheet = new Canvas(COLUMNS * MovingFigure.SIZE, rows.Length * MovingFigure.SIZE);
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
                sheet.Draw(rows[y][x], x * MovingFigure.SIZE, y * MovingFigure.SIZE);
        return sheet;
    }
}
