using static Quillmere.Tests.Story.Maps;

namespace Quillmere.Tests.Story;

/// <summary>The Sea Left.</summary>
internal sealed class Chapter4() : Chapter(4, quest: 7)
{
    internal override void Play(Guide guide)
    {
        guide.Visit(NORWICK).Ask("There's a hole in the sky.").IsOn(BELOW_DECKS);
        guide.Crawl().Ask("Tova").Ask("Folded, and darned.").Crawl(false);
        guide.Visit(DRY_SHIP).Ask("Brand").Hears("Nash. Kitchen door. Velharth.");
    }
}
