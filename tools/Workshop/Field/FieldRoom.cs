using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>What one walks through: the tile sheets of the maps.</summary>
public static class FieldRoom
{
    public static void Fill(AssetFolder assets) => VillageTiles.Fill(assets);
}
