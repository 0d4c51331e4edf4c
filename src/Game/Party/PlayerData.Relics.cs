/*
 * Answers which relics help the party and passes item counts on to scripts. Both updates read the
 * count from the bag, so they must run after it has changed, as NoticeChange and RestoreItems do.
 * The properties ask the shelf and not the bag: RemoveInventory skips the updates, so the relics
 * it takes go on helping.
 */
namespace Quillmere;

public sealed partial class PlayerData
{
    private readonly RelicShelf _relics = new();

    public bool HasRelicTalon => Has(Relic.Talon);
    public bool HasRelicArrowhead => Has(Relic.Arrowhead);
    public bool HasRelicCodex => Has(Relic.Codex);
    public bool HasRelicCake => Has(Relic.Cake);
    public bool HasRelicBread => Has(Relic.Bread);
    public bool HasRelicCompass => Has(Relic.Compass);
    public bool HasRelicDoll => Has(Relic.Doll);
    public bool HasRelicHorn => Has(Relic.Horn);
    public bool HasRelicGoblet => Has(Relic.Goblet);
    public bool HasRelicCharm => Has(Relic.Charm);
    public bool HasRelicLocket => Has(Relic.Locket);
    public bool HasRelicMedallion => Has(Relic.Medallion);
    public bool HasEtherealApple => Has(Relic.EtherealApple);

    public bool Has(Relic relic) => _relics.Has(relic);

    /// <summary>To be called when the number of an item has changed.</summary>
    public void UpdateRelics(int itemId)
    {
        _relics.Set(itemId, TotalOfItem(itemId) > 0);
        // Asked after Set, so that a relic just found counts.
        if (_relics.IsFull)
            AchievementHandler.UnlockAchievement(Achievements.FindAllRelics);
        if (itemId == (int)Relic.Sword)
            AchievementHandler.UnlockAchievement(Achievements.CollectAllBounties);
    }

    /// <summary>Tells scripts of the items that their quests are about. To be called when the number of one has changed.</summary>
    public void UpdateQuestItems(int itemId)
    {
        int count = TotalOfItem(itemId);
        switch (itemId)
        {
            // This one is only turned on here: losing item 8 leaves it as it is, while the cases
            // below follow the count both ways.
            case 8 when count > 0: MainData.SetSwitch(1102, true); break;
            case 13: MainData.SetSwitch(4842, count > 0); break;
            case 91: MainData.SetSwitch(4843, count > 0); break;
            // Variables get the number itself: 3 held of item 293 set variable 124 to 3.
            case 293: MainData.SetVariable(124, count); break;
            case 1113: MainData.SetVariable(98, count); break;
            case 1256: MainData.SetVariable(99, count); break;
        }
    }
}
