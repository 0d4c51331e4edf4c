using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>Everybody in a fight.</summary>
public static class FighterRoom
{
    public static void Fill(AssetFolder assets) => HeroSheets.Fill(assets);
}
