/*
 * Follows the Norwick side quests from the states after chapters 3 and 4: the brig and the
 * belongings taken there, a chest fetched later, five combs, and three plants that bar a path. A
 * scripted guide plays the scenes, while Wayfinder proves the negative claims: a null route means
 * that no way exists.
 */
using static Quillmere.MapIds;


namespace Quillmere.Tests.Story;

public sealed class NorwickQuestTests
{
    private const int COMB = 1113, COMPASS = 1283;

    /// <summary>
    /// Both columns are tried, since the road down is more than one tile wide.
    /// </summary>
    [Theory]
    [InlineData(9)]
    [InlineData(10)]
    public void The_only_way_to_the_plain_leads_to_the_brig_and_nobody_leaves_it_without_her_things(int step)
    {
        using var guide = MainRoad.After(3);
        guide.Visit(NORWICK).GoTo(step, 21);
        // The set holds steps the search may not take. With the three steps down from row 22
        // closed, a null route shows there is no other way to the ship.
        var strides = new Wayfinder(new HashSet<(Tile, Direction)> { (new(NORWICK, 9, 22), Direction.Down), (new(NORWICK, 10, 22), Direction.Down),
            (new(NORWICK, 11, 22), Direction.Down) }).To(static tile => tile.Map == DRY_SHIP);
        Assert.Null(strides);

        var belongings = Belongings();
        guide.Game.Hold(GameButton.Down, 30);
        guide.Listen().IsOn(BELOW_DECKS).GoTo(11, 8).Crawl(false).Game.Hold(GameButton.Right, 12);
        guide.Listen().Hears("Standing UP!").Crawl().Ask(27, 5).IsOn(BELOW_DECKS).Ask("Theirs").Hears("Key: ask Gran.");
        Assert.NotEqual(belongings, Belongings());
        guide.Ask("Tova").Crawl(false).Ask("Theirs");
        Assert.Equal(belongings, Belongings());

        // The captain waits for whoever wants to go shopping first.
        guide.Visit(NORWICK, "Tiptoe past").Visit(DRY_SHIP).GoTo(16, 18).Game.Hold(GameButton.Up, 6).Frames(10);
        guide.Listen("Ask for it back").HasDone(7);

        // One total per database item, in database order, so comparing two arrays notices a change
        // in any item, not just in a chosen few.
        static int[] Belongings() => [.. Database.Items.Select(static item => MainData.PlayerData.TotalOfItem(item.Id))];
    }

    [Fact]
    public void What_was_left_in_the_brig_can_be_fetched_afterwards()
    {
        using var guide = MainRoad.After(4);
        guide.Visit(BELOW_DECKS).Ask($"Chest {COMPASS}").Holds(COMPASS).Visit(NORWICK);
    }

    [Fact]
    public void Five_combs_bring_the_neighbour_to_tea()
    {
        using var guide = MainRoad.After(4);
        guide.Visit(CADMIA_HOLLOW).Ask("Anselm", "I'll bring them.").Ask("Anselm").Hears("Knock first.").AskAll("Nest").Holds(COMB, 5);
        guide.Ask("Anselm").HasDone(17).Holds(COMB, 0).Ask("one with a stamp");
    }

    [Fact]
    public void Each_plant_on_the_way_to_the_hill_wants_its_own_weather()
    {
        using var guide = MainRoad.After(4);
        guide.Visit(NIRO_THICKET);
        // Each row gives the plant's tile, a wrong weather, the right one and a tile behind the
        // plant. For the plant at 7, 13, Fog must leave 6, 24 out of reach and Rain must open it.
        // The rows run in walking order, as each plant is reached past the one before.
        foreach (var (x, y, wrong, right, beyond) in (ReadOnlySpan<(int, int, string, string, Tile)>)
            [
                (7, 13, "Fog", "Rain", new(NIRO_THICKET, 6, 24)),
                (8, 22, "Wind", "Fog", new(NIRO_THICKET, 15, 24)),
                (15, 22, "Rain", "Wind", new(NIRO_THICKET, 25, 25)),
            ])
        {
            guide.Ask(x, y, wrong);
            Assert.Null(new Wayfinder(new HashSet<(Tile, Direction)>()).To(tile => tile == beyond));
            guide.Ask(x, y, right).GoTo(beyond.X, beyond.Y);
        }
        guide.GoTo(25, 20).HasDone(28).Visit(NORWICK);
    }
}
