namespace Quillmere;

/// <summary>Who is drawn over whom.</summary>
internal sealed class DrawOrder
{
    private readonly List<GameCharacter> _zSortingList = [];

    /// <summary>Of the first who stands on this layer.</summary>
    internal static int SortingOrderOf(EventLayer layer) => (int)(layer switch
    {
        EventLayer.BelowCharacters => ZLayer.EventsBelowPlayer,
        EventLayer.SameAsCharacters => ZLayer.Player,
        _ => ZLayer.EventsAbovePlayer,
    });

    internal void Enter(GameEvent[] events)
    {
        _zSortingList.Clear();
        _zSortingList.AddRange(events);
        MainData.GamePlayer.UpdateZValue();
        _zSortingList.Add(MainData.GamePlayer);
    }

    internal void UpdateEventZValues()
    {
        SortAgain(_zSortingList);
        for (int i = 0; i < _zSortingList.Count; i++)
        {
            var character = _zSortingList[i];
            character.Z = i + SortingOrderOf(character.EventLayer);
        }
    }

    /// <summary>Above everyone who weighs less, and below the next: of two with the same order, the newer one is on top.</summary>
    internal int Before(long weight)
    {
        int lighter = 0, end = _zSortingList.Count;
        while (lighter < end)
        {
            int middle = (lighter + end) / 2;
            if (_zSortingList[middle].ZWeight < weight)
                lighter = middle + 1;
            else
                end = middle;
        }
        return lighter + SortingOrderOf(EventLayer.SameAsCharacters);
    }

    // Hardly anyone has changed places since the last update, so one look at each is enough.
    private static void SortAgain(List<GameCharacter> characters)
    {
        for (int i = 1; i < characters.Count; i++)
        {
            var character = characters[i];
            int place = i;
            for (; place > 0 && characters[place - 1].ZWeight > character.ZWeight; place--)
                characters[place] = characters[place - 1];
            if (place < i)
                characters[place] = character;
        }
    }
}
