/*
 * Checks three outcomes near the end of the story, starting from the state before chapter 9: which
 * lines the letter gets, which people stand at the posts, and whether autosaving returns after
 * turning back. Routes shared with the main story come from Chapter9 and AmbrenQuestTests, so a
 * change there reaches these tests too. The second test also searches the charted maps for people
 * who appear in two places at once.
 */
using static Quillmere.MapIds;


namespace Quillmere.Tests.Story;

/// <summary>What the side quests come to in the end.</summary>
public sealed class MereTests
{
    /// <summary>
    /// The third wish doubles as the answer given to Wick, and all three must match the second
    /// case's expected letter word for word.
    /// </summary>
    private static readonly string[] WISHES = ["The flap is open.", "Take the good ones.", "I'll be by the cart."];

    [Theory]
    [InlineData(false, "We promise to wait.|Slow is fine. Lost is not.|Come home.")]
    [InlineData(true, "The flap is open.|Take the good ones.|I'll be by the cart.")]
    public void She_writes_only_what_she_has_heard_and_he_reads_what_she_wrote(bool helps, string letter)
    {
        using var guide = MainRoad.Before(9);
        if (helps)
        {
            guide.Visit(QUARRY).Ask("Wick", "Help him", WISHES[2]).Ask("Mabel").Ask("Wick").HasDone(30);
            AmbrenQuestTests.GatherWindfalls(AmbrenQuestTests.FollowTheCat(guide));
        }
        // The same wishes are passed in both cases. Without the helping they were never heard, and
        // the letter must come out with three other lines.
        Chapter9.ToThePen(Chapter9.ToTheSlot(guide)).Ask("First line", WISHES);
        // Skips what was heard before the page about bread, because earlier quoted speech would
        // otherwise count as part of the letter.
        var read = guide.Heard.SkipWhile(static page => !page.Contains("Mine was about bread.")).Where(static page => page.StartsWith('"'));
        Assert.Equal(letter.Split('|'), read.Take(3).Select(static page => page.Trim('"')));
    }

    [Fact]
    public void Those_she_helped_hold_a_post_and_only_those()
    {
        using var guide = MainRoad.Before(9);
        Chapter9.ToThePosts(AmbrenQuestTests.FollowTheCat(guide));
        guide.GoTo(14, 24).Ask("Bess").Hears("the flap is open").Ask("OldQuince").Ask(17, 23).Hears("Still busy");
        Assert.DoesNotContain(Chart.Of(BARE_MERE)!.People, static one => one.Name == "GranPell" && one.IsInTheWay);

        // Lady Hallow comes home when somebody looks in.
        guide.Visit(HALLOW_HOUSE);
        Assert.Empty(SeenTwice());
    }

    /// <summary>Who speaks with a portrait of their own, and does so in two places.</summary>
    private static IEnumerable<string> SeenTwice()
    {
        // He has a brother of the same name.
        const string TWINS = "Hobb";
        // Faces of the database's actors don't make somebody count as having a portrait of their
        // own.
        string[] heroes = [.. Database.Actors.Select(static actor => actor.FaceTextureName)];
        // Everyone is grouped under two keys, name and sprite with index, so one likeness under
        // two names is found as well. A tile includes its map, and only distinct tiles count: two
        // entries on one tile are one place.
        return from map in Database.MapSettings
               where map.AreaType != MapType.None && !Maps.LETTERS.Contains(map.Id) && map.Id is not (WEDNESDAY or BREAKFAST)
               from one in Chart.Of(map.Id)!.People
               where IsSomebody(one)
               from likeness in new[] { one.Name, $"{one.Page.SpriteName} {one.Page.SpriteIndex}" }
               group one.Tile by likeness into seen
               where seen.Distinct().Count() > 1
               select $"{seen.Key}: {string.Join(" and ", seen.Distinct())}";

        bool IsSomebody(Presence one) => one.Name != TWINS && one.Page.SpriteName.Length > 0 && !one.Page.SpriteName.StartsWith("Props", StringComparison.Ordinal)
            && Array.Exists(one.Page.EventCommands, line => line.CommandCode == (int)EventCode.ChangeFaceset && line.CommandText.Length > 0 && !heroes.Contains(line.CommandText));
    }

    [Fact]
    public void Whoever_turns_back_from_the_Unsaid_is_saved_again()
    {
        using var guide = MainRoad.Before(9);
        Chapter9.ToTheSlot(guide).Ask("Slot", "Post us").IsOn(UNSAID);
        // Entering the Unsaid turns autosaving off. The way back has to clear the flag, or it
        // would stay off on the Sill.
        Assert.True(MainData.PlayerData.AutosaveDisabled);
        guide.Ask("Way back", "Back to the Sill").IsOn(SILL);
        Assert.False(MainData.PlayerData.AutosaveDisabled);
    }
}
