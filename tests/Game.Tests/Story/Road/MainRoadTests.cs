/*
 * Plays each chapter as a test case of its own, and chapter 2 once more from a beginning that is
 * set up directly instead of played.
 */
namespace Quillmere.Tests.Story;

public sealed class MainRoadTests
{
    /// <summary>
    /// Taken from the chapters MainRoad finds by reflection, so a new one needs no entry here.
    /// </summary>
    public static TheoryData<int> Chapters => [.. MainRoad.Chapters.Keys];

    [Theory]
    [MemberData(nameof(Chapters))]
    public void A_chapter_can_be_played_to_its_end_and_saved(int chapter) => MainRoad.Play(chapter);

    [Fact]
    public void A_chapter_can_be_played_from_a_made_up_beginning()
    {
        var chapter = MainRoad.Chapters[2];
        using var guide = new MadeUpStart(Maps.SPRINGS, 2, 23).Enter(chapter);
        chapter.Play(guide);
        guide.HasDone(chapter.Quest);
    }
}
