namespace Quillmere.Tests.Story;

/// <summary>
/// Somebody who knows nothing of the story, and so speaks to everybody and everything that can be reached, in any order and with any
/// answer. When nobody is left, the round begins again.
/// </summary>
internal sealed class Busybody(Guide guide, Random chance)
{
    // Mostly one of the next three is asked, and now and then somebody far away.
    private const int NEAR = 3, FAR = 150, SELDOM = 12, TRIES_FOR_ONE = 3, A_LONG_WAIT = 40;

    private static readonly GameButton[] ARROWS = [GameButton.Up, GameButton.Right, GameButton.Down, GameButton.Left];

    private readonly Dictionary<(int Map, int Event, int Page), int> _tries = [];

    internal int Rounds { get; private set; }

    internal void AskSomebody()
    {
        if (Choose() is not var (one, side))
        {
            BeginAgain();
            return;
        }
        guide.Stroll(new Wayfinder().To(tile => tile == side)!, one);
        bool hasArrived = Tile.OfThePlayer == side || Tile.OfThePlayer == one.Tile;
        _tries[KeyOf(one)] = hasArrived ? TRIES_FOR_ONE : _tries.GetValueOrDefault(KeyOf(one)) + 1;
    }

    private static (int, int, int) KeyOf(Presence one) => (one.Tile.Map, one.Record.Id, one.Page.PageIndex);

    private bool IsNews(Presence one) =>
        one.Waits && _tries.GetValueOrDefault(KeyOf(one)) < TRIES_FOR_ONE && (one.Speaks || one.LeadsFrom(one.Tile, Direction.Up) == one.Tile);

    private (Presence One, Tile Side)? Choose()
    {
        var finder = new Wayfinder();
        int passesBy = chance.Next(chance.Next(SELDOM) == 0 ? FAR : NEAR);
        List<(Presence One, Tile Side)> found = [];
        finder.To(tile =>
        {
            if (finder[tile.Map] is { } chart)
                foreach (var way in Wayfinder.WAYS)
                    foreach (var one in chart[tile.Towards(way)])
                        if (IsNews(one) && (one.IsInTheWay || chart.LeadsOn(tile, way)) && !found.Exists(other => other.One == one))
                            found.Add((one, tile));
            return found.Count > passesBy;
        });
        return found.Count > 0 ? found[^1] : null;
    }

    /// <summary>Some places are left only by a step into nothing, by waiting, or on one's knees.</summary>
    private void BeginAgain()
    {
        Rounds++;
        _tries.Clear();
        guide.Game.Hold(chance.GetItems(ARROWS, 1)[0], frames: 20).Seconds(A_LONG_WAIT);
        guide.Crawl(low: Rounds % 2 == 1 && Tile.OfThePlayer.Map == MapIds.BELOW_DECKS);
    }
}
