/*
 * Covers the Ostrey side quests, the town's evening and the Night Watchman's fight. Most tests
 * drive a guide from before or after chapter 6, but the tune is played with real key presses
 * through Ring, which steps onto the mat, waits for the player's turn and holds one key per note.
 * The fight runs without a guide, in a Fight of its own.
 */
using static Quillmere.GameButton;
using static Quillmere.MapIds;

namespace Quillmere.Tests.Story;

public sealed class OstreyQuestTests
{
    private const int PENDANT = 1289, LOCKET = 1290, SONGBOOK = 444, MAT_X = 16, MAT_Y = 6;

    [Fact]
    public void Anes_tune_is_rung_back_and_its_last_note_must_be_left_alone()
    {
        using var guide = MainRoad.After(6);
        guide.Visit(FEAST_HALL).Ask("Ane");
        Ring(guide, [Left, Right]).Hears("it's not mine");
        // The third tune ends on one Left too many and is refused, so no pendant is handed over.
        // The same tune without that last note is accepted on the next line.
        Ring(guide, [Left, Up, Right], [Right, Up, Right, Left], [Left, Right, Up, Up, Left, Left]).Hears("leave room for it").Holds(PENDANT, 0);
        Ring(guide, [Left, Right, Up, Up, Left]).HasDone(16).Ask("Ane").Holds(PENDANT);
    }

    [Fact]
    public void Renzo_finds_the_last_verse_and_Duvo_is_herself_again()
    {
        using var guide = MainRoad.After(6);
        guide.Visit(OSTREY).Ask("Renzo").Visit(SNOW_PASS).Ask("Cairn").IsOn(THE_PASS_THEN);
        // In the past scene the player wears another sprite. Both the sprite and the walking speed
        // must be back after the return.
        Assert.Equal(("Ostrey", 1), (MainData.GamePlayer.SpriteName, MainData.GamePlayer.SpriteIndex));
        guide.Ask("Cairn").Hears("You're good at slow.").IsOn(SNOW_PASS).Holds(SONGBOOK);
        Assert.Equal(("Duvo", GamePlayer.WALKING_SPEED), (MainData.GamePlayer.SpriteName, MainData.GamePlayer.MoveSpeed));
        guide.Visit(OSTREY).Ask("Renzo").HasDone(36).Ask("Renzo").Holds(LOCKET).Holds(SONGBOOK, 0);
    }

    [Fact]
    public void The_town_gets_its_evening_from_somebody_who_asks_nobody_and_sees_the_graves_first()
    {
        using var guide = MainRoad.Before(6);
        guide.Visit(CHURCHYARD).Ask("nearly 7").Visit(UNDER_THE_SNOW).Ask("RETURN TO SENDER.", "Not yet.");
        Chapter6.ToTheLetter(guide);
        Chapter6.ToTheChurchyard(guide);
        guide.HasDone(9).Visit(FEAST_HALL).Ask("Ane").Visit(LUMBER_ROOM).Ask("Painting").Holds(25);
        Assert.DoesNotContain(guide.Heard, static page => page.Contains("Who's it for?"));
    }

    [Fact]
    public void Whoever_leaves_the_feast_at_ten_is_sent_back_before_the_next_letter()
    {
        using var guide = MainRoad.Before(6).WithErrands();
        Chapter6.ToTheLetter(guide);
        guide.Visit(ARDEL).Ask("left a party early");
        // The route is searched for on the state as it stands, so null means the road to Umbrath
        // is still closed.
        Assert.Null(new Wayfinder().To(static tile => tile.Map == UMBRATH));
    }

    [Fact]
    public void The_town_sings_the_party_back_to_its_feet_as_often_as_the_watchman_wins()
    {
        using var fight = new Fight(preset: 1).AgainstTroop(TroopIds.NIGHT_WATCHMAN);
        fight.Until(() => fight.Heard.Exists(static page => page.Contains("We know that one!")));
        // Waits for the second rescue, then one round more, to show that the fight really goes on
        // after it.
        fight.Until(() => fight.Heard.Exists(static page => page.Contains("Again, from the top!"))).UntilRound(fight.Round + 1);
        Assert.False(fight.IsOver);
        Assert.Empty(fight.Complaints);
    }

    /// <summary>Steps between the bells, and answers each tune when Ane hands it over.</summary>
    private static Guide Ring(Guide guide, params GameButton[][] tunes)
    {
        // Starts one tile below the mat and walks up with the key, as a player would.
        var game = guide.GoTo(MAT_X, MAT_Y + 1).Game.Hold(Up, 8);
        foreach (var tune in tunes)
        {
            // Turns Ane's pages until the one whose first line is "You." comes to rest. The press
            // sits in the loop's last clause, so it also runs after that page is recognised and
            // closes it before the first note.
            for (bool isHerTurn = true; isHerTurn; game.Press(GameButton.Action))
            {
                game.Until(static () => ChatWindow.PageAtRest != null);
                isHerTurn = ChatWindow.PageAtRest![0].TrimEnd() != "You.";
            }
            // All notes but the last, each after a pause that keeps it apart from the one before.
            foreach (var key in tune[..^1])
                game.Seconds(0.6).Hold(key, 10);
            // However long it is held, it is one note.
            game.Seconds(0.6).Hold(tune[^1], 60);
        }
        return guide.Listen();
    }
}
