/*
 * Builds the tavern poll's picture from a sign and one display per seat, all made up front. The
 * poll then fills the seats from the top by calling SetNpc on the entries of Npcs.
 */
namespace Quillmere;

/// <summary>The tavern's sign, and below it a seat for each guest.</summary>
public sealed class TavernPollDisplay : Composite
{
    private const int SIGN_HEIGHT = 12, ROW_HEIGHT = 10;

    public TavernPollDisplay(int x, int y, int z, int maxNpcs)
    {
        Own(SpriteUtility.CreateSprite(x, y, z, PollIcons.Load("TavernIcon"), name: "Tavern"));
        // With y = 2 and three guests the seats lie at 14, 24 and 34.
        Npcs = [.. Enumerable.Range(0, maxNpcs).Select(row => Own(new TavernNpcDisplay(x, y + SIGN_HEIGHT + ROW_HEIGHT * row, z)))];
    }

    public TavernNpcDisplay[] Npcs { get; }
}

/// <summary>A seat, and who has taken it.</summary>
public sealed class TavernNpcDisplay : Composite
{
    private readonly int _x, _y, _z;

    public TavernNpcDisplay(int x, int y, int z)
    {
        (_x, _y, _z) = (x, y, z);
        Own(SpriteUtility.CreateSprite(x + 9, y, z, PollIcons.Load("TavernPositionIcon"), name: "Seat"));
    }

    /// <summary>
    /// Adds a sprite and takes none away, so each seat is to be filled once. Both merchants share
    /// an icon.
    /// </summary>
    public void SetNpc(SpawnableTavernNpcType npcType)
    {
        string icon = npcType switch
        {
            SpawnableTavernNpcType.Generic => "NpcIcon1",
            SpawnableTavernNpcType.ArtifactMerchant or SpawnableTavernNpcType.CraftingMerchant => "NpcIcon2",
            SpawnableTavernNpcType.QuizMaster => "NpcIcon3",
            _ => "",
        };
        Own(SpriteUtility.CreateSprite(_x - 1, _y, _z, PollIcons.Load(icon), name: "Guest"));
    }
}
