/*
 * Plays the errands of the Hallow family: a dinner with cousins, a leap at a moving coach, and
 * paintings hung in the order of six verses. Most steps go through the guide, but the coach and
 * the easels need keys pressed at a certain moment or a certain number of times. Checks between
 * the steps show that nothing is granted too early.
 */
using static Quillmere.GameButton;
using static Quillmere.MapIds;

namespace Quillmere.Tests.Story;

public sealed class HallowQuestTests
{
    private const int CARD = 91, GOBLET = 1286, FIRST_PAINTING = 19, COLUMN_OF_THE_COACH = 648;

    /// <summary>
    /// One row for each verse, with the painting for each easel from left to right. Some paintings
    /// serve in several verses, so they must be free again when the next row is hung.
    /// </summary>
    private static readonly int[][] VERSES = [[24, 21, 22], [22, 21, 26], [26, 24, 20], [23, 20, 25], [23, 19, 20], [19, 25, 22]];

    [Fact]
    public void Five_doors_open_to_the_card_and_four_cousins_come_to_dinner()
    {
        using var guide = MainRoad.After(3);
        guide.Visit(RED_HOLLOW).Ask(17, 8).Hears("No card, no cousin.");
        guide.Visit(HALLOW_HOUSE).Ask("LadyHallow").Visit(RED_HOLLOW).AskAll("Cousin's door");
        // The card is still held after the doors have been opened with it; only the end of the
        // quest takes it away.
        guide.Visit(HALLOW_HOUSE).Ask("LadyHallow").Holds(CARD).Ask("Has anyone seen the soup?");
        guide.Visit(RED_HOLLOW).Ask("Fifth cousin").Visit(HALLOW_HOUSE).Ask("LadyHallow").HasDone(13).Ask("LadyHallow").Holds(CARD, 0);
    }

    [Fact]
    public void Duvo_falls_is_left_behind_and_at_last_hits_the_window_of_the_coach()
    {
        using var guide = MainRoad.After(3);
        guide.Visit(COACH_ROAD).GoTo(15, 7).Game.Hold(Right, 12);
        for (int frame = 0; frame < 40; frame++)
        {
            guide.Game.Frames();
            // Each piece works out the corner from its own place: one named as column 2, row 1
            // lies two tiles to the right and two less in Y. A piece that lags behind gives a
            // second corner, and no pieces at all fail too.
            Assert.Single(GameMap.Instance!.Events.Where(static ev => ev.Event.Name.StartsWith("coach", StringComparison.Ordinal)).Select(CornerOfTheCoach).Distinct());
        }
        guide.Listen().Hears("Less branch than it looked.").GoTo(13, 4).Game.Until(static () => Reader.SomethingGoesOn, seconds: 40);
        guide.Listen().Hears("He'll be round again.");

        // Pressed too early, the key must start nothing. The next press waits until the coach's
        // column is 42.
        guide.GoTo(44, 7).Game.Press(GameButton.Action).Frames(10);
        Assert.False(Reader.SomethingGoesOn, "She let go before the coach was there.");
        guide.Game.Until(static () => MainData.GetVariable(COLUMN_OF_THE_COACH) == 42, seconds: 40).Press(GameButton.Action);
        guide.Listen().HasDone(22).IsOn(BLOOD_FOREST).Visit(LOW_SHORE).Ask("waiting for the ferry");
    }

    /// <summary>As this piece sees it, whose row and column its name ends with. As long as the coach is whole, all agree.</summary>
    private static (int X, int Y) CornerOfTheCoach(GameEvent piece) =>
        (piece.RealX - (piece.Event.Name[^1] - '0') * GameCharacter.TILE, piece.RealY + 2 * (piece.Event.Name[^3] - '0') * GameCharacter.TILE);

    [Fact]
    public void Six_verses_are_read_and_Ziam_warns_before_he_fights()
    {
        using var guide = MainRoad.After(8);
        int[] paintings = [.. Enumerable.Range(FIRST_PAINTING, 8)];
        guide.Collect(paintings, LUMBER_ROOM, PELLUNA_BRANCH, WORKSHOP, BELOW_DECKS).Visit(HALLOW_HOUSE).Ask("LadyHallow");
        guide.Visit(GALLERY).Ask("Slab").Settle().Hears("First verse").Hears("four in the house");
        guide.Collect(paintings, HALLOW_HOUSE, HALLOW_CELLARS).Visit(GALLERY);

        // The first verse with its last two swapped: only 24 hangs right, and all three must come
        // back to the player.
        HangUp([24, 22, 21]);
        guide.Hears("One of them is in its place.").Holds(21).Holds(22).Holds(24);
        Array.ForEach(VERSES, HangUp);
        guide.Hears("They were looking for a postman.").Visit(HALLOW_CELLARS).Ask("Ziam", "Another time.").Holds(GOBLET, 0);
        guide.Ask("Ziam", "We'll risk it.").Holds(GOBLET);
        Assert.False(MainData.PlayerData.IsQuestCompleted(10));
        guide.Visit(HALLOW_HOUSE).Ask("LadyHallow").Hears("Carry him up.").HasDone(10).Ask("Ziam").Hears("no charge");

        void HangUp(int[] row)
        {
            foreach (var (easel, painting) in row.Index())
            {
                // The chooser is taken to start at painting 19, so 24 needs five presses. Places
                // don't close up: 22 takes three even while 21 hangs.
                guide.Ask($"Easel {easel + 1}").Game.Press([.. Enumerable.Repeat(Right, painting - FIRST_PAINTING), GameButton.Action]).UntilScene<SceneMap>();
                guide.Settle();
            }
        }
    }
}
