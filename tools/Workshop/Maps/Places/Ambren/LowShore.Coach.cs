/*
 * Places the eastbound coach once PartsDone(22) reaches 1; its handler checks the clock at each
 * talk, so the aunts' answer changes at 24.
 */
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// The Hallows' aunts have got as far as the ferry.
internal sealed partial class LowShore
{
    private void TheHallowsCoach() => Large("coach going east", 7, 16, () => If(CLOCK >= 24,
        () => Say("We were to hold her ladyship's place. She has just walked past us.", "奥さまのお席を、お取りする役でしたの。その奥さまが、今、歩いて追いこしていかれましたわ。"),
        () => Say("We are waiting for the ferry. We understand that it is waiting for the lake.", "渡し舟を待っておりますの。舟のほうは、湖を待っているそうですわ。")),
        since: PartsDone(22) >= 1);
}
