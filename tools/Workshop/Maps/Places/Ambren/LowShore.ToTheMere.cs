using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// The boards that go out to Head Office. Until midnight there is a queue on them.
internal sealed partial class LowShore
{
    private static readonly Region TO_THE_MERE = Region.Stroke(1.8f, "27,20.8 29.6,18.2 31.6,15.6 34,15 38,15");

    private void ToTheMere()
    {
        Exit(35, 14, 2, Right, MapIds.BARE_MERE, 1, 19, since: CLOCK >= 24);
        Person(Cast.Villager(26), 34, 14, Right, "This is the queue for Head Office. It opens when the elves come back from dinner.",
            "本局に並んでいる列です。エルフが晩餐から戻ったら、開くそうで。").Gone(CLOCK >= 24);
        Person(Cast.Villager(9), 34, 15, Right, "My grandfather was next. I'm keeping his place.", "次は祖父の番だったんです。順番を取ってあるの。").Gone(CLOCK >= 24);
    }
}
