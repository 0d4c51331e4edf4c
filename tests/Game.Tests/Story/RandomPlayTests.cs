using static Quillmere.GameButton;

namespace Quillmere.Tests.Story;

/// <summary>
/// Somebody who has no plan: goes up to anybody, gives any answer, and in between drums on the keys, on maps, in menus and in
/// fights. WHIMS=2000 in the environment makes a long run of it.
/// </summary>
public sealed class RandomPlayTests(ITestOutputHelper output)
{
    private static readonly int WHIMS = int.TryParse(Environment.GetEnvironmentVariable("WHIMS"), out int whims) ? whims : 15;

    private static readonly GameButton[] KEYS =
        [
            Up, Down, Left, Right, Up, Down, Left, Right, GameButton.Action, GameButton.Action,
            GameButton.Action, Cancel, Crawl, GameButton.Map, MoreInfo, PageRight,
        ];

    public static TheoryData<int> Chapters => [.. MainRoad.Chapters.Keys];

    [Theory]
    [MemberData(nameof(Chapters))]
    public void Nothing_breaks_and_nobody_gets_stuck(int chapter)
    {
        using var guide = MainRoad.Before(chapter);
        var chance = guide.Whim = new Random(chapter + WHIMS);
        HashSet<int> seen = [];
        for (int whim = 0; whim < WHIMS && Recover(guide); whim++)
        {
            seen.Add(GameMap.Instance!.MapId);
            Assert.True(CanMove(), $"She can't move from {Tile.OfThePlayer}. Last heard: {guide.Heard.LastOrDefault()}");
            GoUpToAnybody(guide, chance);
            for (int keys = chance.Next(60); keys > 0 && GameScene.CurrentScene is not (TitleScreen or SceneGameOver); keys--)
                Drum(guide.Game, chance);
        }
        output.WriteLine($"{guide.Game.Elapsed.TotalMinutes:0} minutes, {seen.Count} maps, {guide.Fighter.Battles.Count} battles");
    }

    /// <summary>Minutes long, so it runs only when asked for: <c>dotnet test --explicit only</c>. Every WHIMS is another order.</summary>
    [Fact(Explicit = true)]
    public void In_whatever_order_things_are_done_the_story_comes_to_its_end()
    {
        const int MOST_ROUNDS = 120;
        using var guide = MainRoad.Before(0);
        var busybody = new Busybody(guide, guide.Whim = new Random(WHIMS));
        for (int chapter = 0; Recover(guide); chapter = int.Parse(MainData.PlayerData.Chapter))
        {
            Assert.InRange(int.Parse(MainData.PlayerData.Chapter), chapter, chapter + 1);
            Assert.True(busybody.Rounds < MOST_ROUNDS, $"Chapter {MainData.PlayerData.Chapter} doesn't go on. She stands on {Tile.OfThePlayer}.");
            busybody.AskSomebody();
        }
        output.WriteLine($"{guide.Game.Elapsed.TotalHours:0} hours, {busybody.Rounds} rounds, {guide.Fighter.Battles.Count} battles");
    }

    /// <returns>False when the story has come to its end.</returns>
    private static bool Recover(Guide guide)
    {
        guide.Game.Seconds(1);
        guide.Listen();
        if (GameScene.CurrentScene is SceneGameOver)
            guide.Fighter.TryAgain();
        if (GameScene.CurrentScene is TitleScreen)
        {
            // A defeat without a save leads there, too.
            guide.Hears("Good morning.");
            return false;
        }
        guide.Settle();
        return true;
    }

    private static bool CanMove() =>
        MainData.GamePlayer.IsFlying || Tile.OfThePlayer is var here && new Wayfinder().To(tile => tile != here) != null;

    private static void GoUpToAnybody(Guide guide, Random chance)
    {
        var people = Array.FindAll(Chart.Of(GameMap.Instance!.MapId)!.People, static one => one.Waits);
        if (people.Length == 0 || people[chance.Next(people.Length)] is not { } one)
            return;
        if (new Wayfinder().To(tile => Array.Exists(Wayfinder.WAYS, way => tile.Towards(way) == one.Tile)) is { } strides)
            guide.Stroll(strides, one);
    }

    // Other keys, another language or the end of the program would leave the test without hands.
    private static void Drum(GameRun game, Random chance)
    {
        bool keepsOut = GameScene.CurrentScene is SettingsMenu
            || GameScene.CurrentScene is PartyMenu && VisibleText.IsHighlighted(PartyMenuText.MenuOptionQuit);
        game.Hold(keepsOut ? Cancel : KEYS[chance.Next(KEYS.Length)], chance.Next(1, 12)).Frames(chance.Next(1, 4));
    }
}
