namespace Quillmere.Workshop.Fighters;

/// <summary>Everybody whom the heroes fight, and all faces in the order of turns.</summary>
public static class FighterRoom
{
    public static void Fill(AssetFolder assets)
    {
        CreatureSheets.Fill(assets);
        MonsterSheets.Fill(assets);
    }
}
