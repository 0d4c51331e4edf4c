/*
 * Judges the road as a whole: how strong the party is after each chapter, what a defeat would
 * cost, and whether its autosaves can be played on from. The first test reads the milestones
 * MainRoad keeps, so chapters already played in this run are not played again. The second plays
 * its chapter itself, with a disk that records the autosaves.
 */
namespace Quillmere.Tests.Story;

public sealed class WholeGameTests(ITestOutputHelper output)
{
    /// <summary>Each chapter, and what the party should be at its end.</summary>
    public static TheoryData<int, int> Levels =>
        new() { { 0, 4 }, { 1, 8 }, { 2, 12 }, { 3, 16 }, { 4, 19 }, { 5, 22 }, { 6, 25 }, { 7, 28 }, { 8, 31 }, { 9, 34 } };

    public static TheoryData<int> Chapters => [.. MainRoad.Chapters.Keys];

    [Theory]
    [MemberData(nameof(Levels))]
    public void A_sensible_player_wins_every_chapter_without_ever_fighting_for_experience(int chapter, int level)
    {
        var end = MainRoad.EndOf(chapter);
        output.WriteLine($"Chapter {chapter}, {end.Time.TotalMinutes:0} minutes: {string.Join(", ", end.Battles)}");
        // Two levels either way are allowed, so chapter 3 with its 16 passes from 14 to 18.
        Assert.InRange(end.Level, level - 2, level + 2);
        Assert.All(end.Battles, static battle => Assert.True(battle.Stake is { Fights: 0, Steps: 0, Minutes: < 5 }, $"{battle}: a defeat costs {battle.Stake}"));
    }

    /// <summary>Minutes long, so it runs only when asked for.</summary>
    [Theory(Explicit = true)]
    [MemberData(nameof(Chapters))]
    public void Whoever_loads_any_autosave_of_the_road_can_play_on(int chapter)
    {
        using var guide = MainRoad.Before(chapter).WithErrands();
        var disk = new DiskThatRemembers();
        IOWrapper.Init(disk);
        MainRoad.Chapters[chapter].Play(guide);
        // Loops over a copy, so autosaves written while loading and settling cannot disturb it.
        foreach (var (name, save) in disk.Autosaves.ToArray())
        {
            File.WriteAllText(DataFileReader.PathOf(name), save);
            PlayerSettings.LoadSavegame(name);
            guide.Settle();
            var here = Tile.OfThePlayer;
            // Letters are let off. Anywhere else there must be a way to another map or to a tile
            // beside somebody who speaks.
            Assert.True(Maps.LETTERS.Contains(here.Map) || new Wayfinder().To(tile => tile.Map != here.Map || SomebodySpeaksAt(tile)) != null, $"She is stuck on {here}.");
        }
        output.WriteLine($"{disk.Autosaves.Count} autosaves");
    }

    private static bool SomebodySpeaksAt(Tile tile) =>
        Array.Exists(Wayfinder.WAYS, way => Chart.Of(tile.Map)![tile.Towards(way)].Any(static one => one is { Waits: true, Speaks: true }));
}
