using static Quillmere.MapIds;


namespace Quillmere.Tests.Story;

/// <summary>The Red Seam.</summary>
internal sealed class Chapter1() : Chapter(1, quest: 4)
{
    internal override void Play(Guide guide)
    {
        guide.Visit(ORCHARDS).Ask("Pillar");
        guide.Visit(POST_ROAD).Ask("Aldric", "Knock").Hears("So I'm bringing it.");

        // Nobody at the Springs can sleep, and behind the fall it smells of soap.
        guide.Visit(SPRINGS).Ask("Hobb").Visit(HOARD).Ask("How did you know?");

        // Up five terraces, to a bedroom without a wall.
        guide.Visit(QUARRY).Ask("Nib").Hears("Good night.").Visit(KOBOLD_DEEP).Ask("Dorrick").IsOn(LETTER_2);

        // One walks while they snore.
        for (int tries = 0; tries < 1000 && GameMap.Instance!.MapId == LETTER_2; tries++)
        {
            guide.Game.Until(static () => !MainData.GetSwitch(4061)).Hold(GameButton.Right, 1);
            guide.Listen();
        }
        guide.IsOn(KOBOLD_DEEP);
    }
}
