using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// The Hallows' aunts have got as far as the ferry.
internal sealed partial class LowShore
{
    private void TheHallowsCoach() => Large("coach going east", 7, 16, () => If(CLOCK >= 24,
        () => Say("Midnight, and a light on the island! Drive on, when the young lady has found a road.", "真夜中ですわ、島に明かりが！ お嬢さんが道を見つけたら、出してちょうだい。"),
        () => Say("We are waiting for the ferry. We understand that it is waiting for the lake.", "渡し舟を待っておりますの。舟のほうは、湖を待っているそうですわ。")),
        since: PartsDone(22) >= 1);
}
