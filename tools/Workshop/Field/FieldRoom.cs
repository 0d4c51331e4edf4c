using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>What one walks through: the tile sheets of the maps.</summary>
public static class FieldRoom
{
    private static readonly TileSet[] _sheets = [VillageTiles.Village, VillageTiles.Orchards, VillageTiles.Paper, IndoorTiles.Indoors, RockTiles.Caves, RockTiles.Quarry];

    public static void Fill(AssetFolder assets)
    {
        foreach (var tiles in _sheets)
            assets.Picture($"ChipSet/{tiles.Name}", tiles.Picture);
    }
}
