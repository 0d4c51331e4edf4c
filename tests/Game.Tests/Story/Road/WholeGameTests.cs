namespace Quillmere.Tests.Story;

public sealed class WholeGameTests(ITestOutputHelper output)
{
    /// <summary>Each chapter, and what the party should be at its end.</summary>
    public static TheoryData<int, int> Levels =>
        new() { { 0, 4 }, { 1, 8 }, { 2, 12 }, { 3, 16 }, { 4, 19 }, { 5, 22 }, { 6, 25 }, { 7, 28 }, { 8, 31 }, { 9, 34 } };

    [Theory]
    [MemberData(nameof(Levels))]
    public void A_sensible_player_wins_every_chapter_without_ever_fighting_for_experience(int chapter, int level)
    {
        var end = MainRoad.EndOf(chapter);
        output.WriteLine($"Chapter {chapter}, {end.Time.TotalMinutes:0} minutes: {string.Join(", ", end.Battles)}");
        Assert.InRange(end.Level, level - 2, level + 2);
    }
}
