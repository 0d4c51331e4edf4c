namespace Quillmere;

public sealed partial class PlayerData
{
    private const int COMPASS_SWITCH = 4876;

    // Not saved: the items say which there are.
    private readonly HashSet<Relic> _relics = [];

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

    /// <summary>Scripts ask for the compass, so it is a switch.</summary>
    public bool Has(Relic relic) => relic == Relic.Compass ? MainData.GetSwitch(COMPASS_SWITCH) : _relics.Contains(relic);

    /// <summary>To be called when the number of an item has changed.</summary>
    public void UpdateRelics(int itemId)
    {
        SetRelic(itemId, TotalOfItem(itemId) > 0);
        if (HasAllRelics())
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
            case 8 when count > 0: MainData.SetSwitch(1102, true); break;
            case 13: MainData.SetSwitch(4842, count > 0); break;
            case 91: MainData.SetSwitch(4843, count > 0); break;
            case 293: MainData.SetVariable(124, count); break;
            case 1113: MainData.SetVariable(98, count); break;
            case 1256: MainData.SetVariable(99, count); break;
        }
    }

    private void SetRelic(int itemId, bool held)
    {
        var relic = (Relic)itemId;
        if (!Enum.IsDefined(relic))
            return;
        if (relic == Relic.Compass)
            MainData.SetSwitch(COMPASS_SWITCH, held);
        else if (held)
            _relics.Add(relic);
        else
            _relics.Remove(relic);
    }

    private bool HasAllRelics()
    {
        for (var relic = Relic.Talon; relic <= Relic.Sword; relic++)
            if (!Has(relic))
                return false;
        return true;
    }
}
