/*
 * Gives the bakery its way out, its baker and the things to read, with each text in English and
 * Japanese. Play only registers handlers, which run later when the player reaches or examines a
 * tile. The delivery scene sets BAKER_HAS_HIS, and from then on the same spot answers with the
 * line registered under that switch.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class AmbrenBakery
{
    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[8, 9, 10])
            Step(x, 12, () => Go(MapIds.AMBREN, 18, 14, Down));
        var baker = Person(Cast.Baker, 9, 7, Down);
        // The talk hangs on the counter tile in front of the baker, not on him: he stands at 9,7,
        // and Paint puts a counter from 6,8 along the row between him and the customer.
        Spot(9, 8, () =>
        {
            Say("Post? For me? Let me sit down. Read it out,\nmy hands are all flour.", "手紙？ おれに？ 座らせてくれ。読んでくれ、\n手が粉だらけで");
            Duvo("\"Dear Baker. Your bill is due on Tuesday.\nThe Mill.\"", "「パン屋さま。お支払いは火曜日です。\n粉ひき小屋」");
            Emote(baker, Mark.Sweat);
            Say("Today? …Still today?\nIt's been today my whole life!", "今日？ ……まだ今日？\n生まれてこのかた、ずっと今日だぞ！");
            Set(BAKER_HAS_HIS);
            Call(AmbrenScenes.ONE_DELIVERED);
        })
            .When(BAKER_HAS_HIS, () => Say("If it's ever Wednesday, don't tell the mill.", "水曜になっても、粉ひきには内緒な"))
            .AfterEight(() => Say("Nash took four loaves at once. He's never taken\nmore than one. I didn't like to ask.",
                "ナッシュが、パンを四つも持ってった。\nいつもひとつきりなのに。わけは、聞けなかったよ。"))
            .AtMidnight(() => Say("Nash sent word. No more loaves.\nHe says there's one at home.", "ナッシュから伝言だ。パンは、もういらないと。\n家に、ひとつあるんだとさ。"));
        Sign(7, 4, "Buns. \"Yesterday's, half price.\"\nThe label has never been used.", "丸パン。「昨日のもの半額」の札は、\n一度も使われていない。");
        Sign(4, 5, "The oven has not been cold for a hundred years.\nIt's very proud of that.", "このかまどは百年冷めたことがない。\nそれが自慢だ。");
        Prop("bowl", 12, 11, () => Text("\"CRUMPET\". Licked clean.", "「クランペット」。きれいになめてある。"));
    }
}
