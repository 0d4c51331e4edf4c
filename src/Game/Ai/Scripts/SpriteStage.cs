namespace Quillmere;

/// <summary>Another look of a boss: cells in a row, mostly on one of the two shared sheets.</summary>
/// <param name="X">Of the first cell's upper left corner, on the sheet.</param>
/// <param name="MillisecondsBetweenCells">None: the pace of its first look.</param>
public sealed record SpriteStage(string Sheet, int X, int Y, int Width, int Height, int? MillisecondsBetweenCells = null)
{
    public const string SHEET_A = "MonsterSheetA", SHEET_B = "MonsterSheetB";

    public int Cells { get; init; } = 4;

    /// <summary>How it came into the battle.</summary>
    public static SpriteStage First(EnemyInfo info) =>
        new(info.AnimationTextureName, info.AnimationFirstCellX, info.AnimationFirstCellY, info.AnimationCellWidth, info.AnimationCellHeight)
        {
            Cells = info.AnimationNumberOfCells,
        };

    internal EnemyAnimation At(Anchor corner, EnemyBattler wearer) =>
        new(corner.X, corner.Y, wearer.Z, Sheet, X, Y, Width, Height, Cells, MillisecondsBetweenCells ?? wearer.Info.AnimationMillisecondsBetweenCells);
}
