using static Quillmere.MapIds;
using static Quillmere.TroopIds;


namespace Quillmere.Tests.Story;

/// <summary>The Sea Left.</summary>
internal sealed class Chapter4() : Chapter(4, quest: 7)
{
    internal override void Play(Guide guide)
    {
        // Whichever way she sets out over the plain, she is robbed first.
        guide.Visit(NORWICK).Ask("Harbourmaster.").GoTo(11, 21);
        guide.Game.Hold(GameButton.Down, 30);
        guide.Listen().IsOn(BELOW_DECKS).Hears("There's a hole in the sky.");
        guide.Crawl().Ask("Tova").Crawl(false).Ask("Theirs");
        guide.Visit(DRY_SHIP).GoTo(16, 20, "Ask for it back", "Elementalist").Hears("Nash. Kitchen door. Velharth.");
        guide.Visit(NORWICK).Hunt(PLAINS_SKUNK, PLAINS_LILY, PLAINS_WOLVES);
    }
}
