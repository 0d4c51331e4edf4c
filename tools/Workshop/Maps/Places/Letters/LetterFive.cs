/*
 * The critic gathers four words, and then his table starts one long scene. Count goes up with each
 * word picked up, and at WORDS.Length the table answers with TheWord, which seats him, brings in
 * the family, plays the peas and leaves for TABLE_OF_SIX. Play creates the cooks, the waiter and
 * the pea once and hands them down through these methods. From SitsDown on, Count no longer counts
 * words but holds his position.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>Inside the fifth letter: somebody who is paid to be strict looks for the right word for soup.</summary>
internal sealed class LetterFive() : LetterPage(MapIds.LETTER_5, 5, "night0")
{
    /// <summary>
    /// Several things are reckoned from these: the door and where the cooks appear, the table, the
    /// bowl of peas and the flights of the pea. The ways in FAMILY are not, and have to be changed
    /// by hand if the table moves.
    /// </summary>
    private const int DOOR_X = 6, TABLE_X = 14, TABLE_Y = 7;

    /// <summary>
    /// A word's place in this list is also the number of its switch, so the four take Own(0) to
    /// Own(3). The list has room up to Own(6), as 7, 8 and 9 are in use below. The table waits for
    /// as many words as there are rows.
    /// </summary>
    private static readonly (string Name, int X, int Y, string English, string Japanese)[] WORDS =
    [
        ("wet", 3, 7, "\"Wet.\"\nTrue. But of every soup.", "「水っぽい」\n確かに。だが、どのスープもそうだ。"),
        ("brave", 9, 6, "\"Brave.\"\nThe leeks were. Not the soup.", "「勇敢」\nねぎは、そうだった。スープは違う。"),
        ("hot", 16, 11, "\"Hot.\"\nIt was. Then I looked out of the window.", "「熱い」\n熱かった。窓の外を眺めるまでは。"),
        ("lonely", 6, 12, "\"Lonely.\"\nNo. That was the table. It has two chairs.", "「ひとり」\nいや、それは席のことだ。椅子がふたつある。"),
    ];

    /// <summary>In the order in which they come in, each with the way to a place at his table. The aunt gets the chair.</summary>
    private static readonly (Figure Who, string Way)[] FAMILY =
    [
        (Cast.Aunt, "right"),
        (Cast.Cook, "up right*4 face-down"),
        (Cast.Miri, "up right*4 face-down"),
        (Cast.Misu, "down right*6 face-up"),
        (Cast.Sumi, "up right*5 face-down"),
        (Cast.Rimi, "down right*7 face-up"),
    ];

    private Switch PeasAreOut => Own(7);

    protected override void Draw(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(TableOfSix.DiningRoom(Material.Earth, 4), Region.Box(1, 5, 18, 8))
            .Lay(new Rug { Weave = Weave.Medallion, Shade = 3 }, Region.Box(11.6f, 5.6f, 6.4f, 3.4f))
            .Put(Doors.Shut(2, Material.Blood, Material.Gold), DOOR_X, 4).Put("dusk window", "14,4").Put("sconce", "4.6,4 8.4,4 17,4")
            .Put(Cabinets.Dresser(3, "plates|glass wine"), "1,5").Put("grandfather clock", "10,5").Put("house plant", "18,5 1,12")
            .Put(TableOfSix.Laid("- bowl"), $"{TABLE_X},{TABLE_Y}")
            .Put(TableOfSix.Laid("candlestick roast"), "3,10").Put(TableOfSix.Laid("wine candlestick"), "12,11")
            .Put("menu board", "8,12").Put("candelabra", "18,10 11,5");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Day, Flames = [(14.5, 7, 1.3)] };
    }

    protected override void Play()
    {
        // Switch 9 and not 0, because Own(0) says that the first word has been picked up.
        Begins(Own(9), () =>
        {
            Say("Cooks faint when I unfold my napkin. I have closed eleven restaurants with one adjective.", "私がナプキンを広げると、料理人は気絶する。形容詞ひとつで、十一軒つぶした。");
            Emote(PLAYER, Mark.Question);
            Say("And tonight I can't find the word for the soup. It must be lying about somewhere.", "その私が今夜、スープを表す言葉を見つけられん。どこかに落ちているはずだ。");
        });
        foreach (var (i, (name, x, y, english, japanese)) in WORDS.Index())
            Prop($"word {name}", x, y, () =>
            {
                Sound("page turn");
                Text(english, japanese);
                Sound("paper folds");
                Set(Own(i));
                Add(Count, 1);
            }).Called("Word").Gone(Own(i));
        Person(Cast.Villager(3), 4, 9, Down, "Don't look now. That's HIM.", "見ちゃだめ。あの人よ。");
        var waiter = Person(Cast.Waiter, 12, 9, Down, "Is everything… no. I shall wait for the post.", "お味は……いえ。お手紙を、お待ちします。");
        // One extra for each row of FAMILY, in the same order. TheyJoinHim pairs them up again by
        // that order.
        Someone[] cooks = [.. FAMILY.Select(cook => Extra().Looks(cook.Who, Down))];
        var pea = Prop("pea", 0, Companions.WINGS).On(EventLayer.AboveCharacters);
        Add("Peas", TABLE_X, TABLE_Y).When(PeasAreOut).Shows("bowl of peas");
        // The table is two tiles wide, and both must start the same scene.
        foreach (var x in (ReadOnlySpan<int>)[TABLE_X, TABLE_X + 1])
            Spot(x, TABLE_Y, () => Say("My table. Not yet: the word first.", "私の席だ。まだ早い。まず、言葉を。"))
                .When(Count >= WORDS.Length, () => TheWord(cooks, waiter, pea)).Called("Table");
        Beckons(TABLE_X, TABLE_Y, Count >= WORDS.Length, Own(8));
    }

    private void TheWord(Someone[] cooks, Someone waiter, Someone pea)
    {
        // Put on first, this stops the beckoning at the table. Count couldn't do it, as it stays
        // above the four words even when it holds a column or a row.
        Set(Own(8));
        SitsDown();
        Say("None of them. And now it's stone cold.", "どれも違う。そして、すっかり冷めた。");
        TheyJoinHim(cooks);
        ThePeas(cooks, waiter, pea);
        Sound("pen writes");
        Text("\"Soup cold.\"", "「スープは冷めていた」");
        Wait(1);
        Sound("pen writes");
        Text("\"Otherwise the best evening of my life.\"", "「それ以外は、人生で最高の夜だった」");
        Wait(1);
        Set(FIFTH_LETTER_READ);
        LeadsBackTo(MapIds.TABLE_OF_SIX, 13, 9);
    }

    /// <summary>From whichever side he has come to the table.</summary>
    private void SitsDown()
    {
        // Count is free to be overwritten here, since the words are done with. From (14, 8) it
        // reads 14, so he first steps right to column 15. Then it reads 8, which isn't the row
        // above the table, so he goes right and up to (16, 7) and turns left to his soup. From
        // (14, 6) he goes down instead and ends on the same tile.
        Set(Count, Reading.ColumnOf(PLAYER));
        If(Count.Is(TABLE_X), () => Walk(PLAYER, "ghost right"));
        Set(Count, Reading.RowOf(PLAYER));
        If(Count.Is(TABLE_Y - 1), () => Walk(PLAYER, "ghost right down face-left solid"), () => Walk(PLAYER, "ghost right up face-left solid"));
    }

    private void TheyJoinHim(Someone[] cooks)
    {
        Sound("door");
        foreach (var (i, cook) in cooks.Index())
        {
            Place(cook, DOOR_X + 1, 5, Down);
            // They queue along row 7 from the table back to the door: the first goes right 5 to
            // column 12, the last right 0 and stays at column 7. So nobody has to pass another.
            Send(cook, $"ghost faster down*2 right*{cooks.Length - 1 - i} face-right");
            Wait(0.3);
        }
        Arrive();
        Say("Sir, you're all on your own. May we do the peas out here? We're rather noisy.", "おひとりでしょう。ここで豆をむいても？ 少々、にぎやかですが。");
        Emote(PLAYER, Mark.Silence, 1.5);
        Say("That chair is free. It generally is.", "その椅子なら、空いている。たいてい、空いている。");
        // Each way starts from that cook's place in the queue, so order and ways belong together.
        // The second stands at column 11 and goes up and right 4 to (15, 6), the last at column 7
        // goes down and right 7 to (14, 8).
        foreach (var (cook, (_, way)) in cooks.Zip(FAMILY))
            Send(cook, way);
        Arrive();
        Sound("parcel lands", 50);
        Set(PeasAreOut);
    }

    private void ThePeas(Someone[] cooks, Someone waiter, Someone pea)
    {
        Wait(0.8);
        // From the place of the last cook at (14, 8) up and right to (15, 7), the end of the table
        // in front of him. That is why cooks[^1] is the one to sweat.
        Flick(pea, TABLE_X, TABLE_Y + 1, "up right");
        Sound("ink drips");
        Dismiss(pea);
        foreach (var cook in cooks)
            Send(cook, "face-player");
        Emote(cooks[^1], Mark.Sweat, 1.4);
        Say("Young man, that was my soup. \\|Give me a pod. One has to aim higher.", "きみ、今のは私のスープだ。\\|さやを貸しなさい。もっと上を狙うんだ。");
        // His own shot starts at his seat, (16, 7), and goes left 4 and down 2 to (12, 9), where
        // the waiter stands.
        Flick(pea, TABLE_X + 2, TABLE_Y, "left*4 down*2");
        Sound("knock");
        Dismiss(pea);
        Emote(waiter, Mark.Surprise, 0.6);
        // What he has no word for gets its colours back.
        Tint(110, 102, 88, 100, 3, wait: false);
        Surround("night0");
        Sound("applause", 60);
        // The wait runs 0, 1, 2, 0, 1, 2, so they jump in three waves and not all at once.
        foreach (var (i, cook) in cooks.Index())
            Send(cook, $"wait*{i % 3} jump land wait jump land wait jump land");
        // From (12, 9) to (17, 7), right behind the critic's chair.
        Walk(waiter, "ghost right*5 up*2 face-left");
        Emote(cooks[0], Mark.Song, 1.2);
        Emote(PLAYER, Mark.Heart, 1.5);
    }

    /// <summary>
    /// One pea serves for both shots. The caller makes the noise of the landing and then has to
    /// dismiss it, or it would stay lying where it fell.
    /// </summary>
    private void Flick(Someone pea, int x, int y, string flight)
    {
        Sound("thrown", 60, 150);
        Place(pea, x, y, PropBox.Find("pea").Facing);
        Walk(pea, $"ghost fix jump {flight} land");
    }
}
