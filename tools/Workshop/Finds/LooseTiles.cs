using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Finds;

/// <summary>Pieces of ground that an event can show in place of a figure. The tiles before them stay blank: they only say how one walks.</summary>
internal static class LooseTiles
{
    public const string SHEET = "Loose Tiles";
    public const int PLANKS_ACROSS = 48, PLANKS_ALONG = 49, TRAPDOOR = 50;

    private const int SIZE = PlayerSettings.TILE_SIZE;

    public static void Fill(AssetFolder assets)
    {
        var sheet = new Canvas(480, 256);
        var trapdoor = Planks(across: false).Frame(0, 0, SIZE, SIZE, "earth1").Oval(8, 11, 2.5, 2.5, "stone5").Oval(8, 11, 1.2, 1.2, "earth1");
        foreach (var (id, tile) in new[] { (PLANKS_ACROSS, Planks(across: true)), (PLANKS_ALONG, Planks(across: false)), (TRAPDOOR, trapdoor) })
            sheet.Draw(tile, (int)ResourceUtility.Tile(id).X, (int)ResourceUtility.Tile(id).Y);
        assets.Picture($"ChipSet/ChipSetTileSprites/{SHEET}", sheet);
    }

    private static Canvas Planks(bool across) => new Canvas(SIZE, SIZE).Map((x, y, _) => across ? Board(x, y) : Board(y, x));

    private static Ink Board(int along, int over) => (over % 4) switch
    {
        0 => "earth5",
        3 => "earth2",
        1 when along is 1 or SIZE - 2 => "stone2",
        _ => Noise.Hash(along / 5, over, 3) > 0.7 ? "earth3" : "earth4",
    };
}
