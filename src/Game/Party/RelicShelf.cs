namespace Quillmere;

/// <summary>The relics that help the party. Not saved: the items in the bag say which there are.</summary>
internal sealed class RelicShelf
{
    private const int COMPASS_SWITCH = 4876;

    private readonly HashSet<Relic> _relics = [];

    public bool IsFull
    {
        get
        {
            for (var relic = Relic.Talon; relic <= Relic.Sword; relic++)
                if (!Has(relic))
                    return false;
            return true;
        }
    }

    /// <summary>Scripts ask for the compass, so it is a switch.</summary>
    public bool Has(Relic relic) => relic == Relic.Compass ? MainData.GetSwitch(COMPASS_SWITCH) : _relics.Contains(relic);

    /// <param name="itemId">What is no relic changes nothing.</param>
    public void Set(int itemId, bool held)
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
}
