namespace Quillmere.Workshop.Fighters;

/// <summary>Everybody in a fight.</summary>
public static class FighterRoom
{
    public static void Fill(AssetFolder assets)
    {
        HeroSheets.Fill(assets);
        CreatureSheets.Fill(assets);
        MonsterSheets.Fill(assets);
    }
}
