namespace Quillmere.Tests.Story;

public sealed class WholeGameTests(ITestOutputHelper output)
{
    /// <summary>What the party should be at the end of each chapter.</summary>
    private static readonly int[] LEVELS = [4, 8, 12, 16, 19, 22, 25, 28, 31, 34];

    /// <summary>With the player's keys and nothing set by hand. After each chapter it saves, and the program starts anew.</summary>
    [Fact]
    public void A_sensible_player_wins_the_whole_game_on_Normal_without_ever_fighting_for_experience()
    {
        Dictionary<string, byte[]>? saves = null;
        foreach (var chapter in MainRoad.Chapters.Values)
        {
            using var guide = saves == null ? MainRoad.NewGame() : MainRoad.Load(saves);
            guide.IsInEarnest = true;
            try
            {
                saves = MainRoad.Finish(chapter, guide);
            }
            finally
            {
                output.WriteLine($"Chapter {chapter.Number}, {guide.Game.Elapsed.TotalMinutes:0} minutes: {string.Join(", ", guide.Fighter.Battles)}");
            }
            // The last one ends on the title, where there is no party.
            int level = GameScene.CurrentScene is TitleScreen ? guide.Fighter.Battles[^1].Level : MainData.PlayerData.Party[0].Level;
            Assert.InRange(level, LEVELS[chapter.Number] - 2, LEVELS[chapter.Number] + 2);
        }
    }
}
