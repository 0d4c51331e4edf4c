/*
 * Makes the three floors of the tower usable: the door, the stairs, the chests, the signs, and
 * Mira's bench and telescope. The floors share one map, so climbing is a jump to other coordinates
 * of that map, which Stairs sets up for each flight. The telescope has two scripts, TheyDontMove
 * for ordinary hours and TheyHaveMoved for midnight. Where Mira has something to add, her line is
 * kept apart from the text by With.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

internal sealed partial class ForecastTower
{
    private const int SCROLL = 1192;

    /// <summary>
    /// Indexes 0 and 1 belong to the chests, and the bench below uses Own(2) without a name. A new
    /// switch has to take another number.
    /// </summary>
    private Switch ChestAtTheTop => Own(0);
    private Switch ChestOfSocks => Own(1);

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[9, 10, 11])
            Step(x, 37, () => Go(MapIds.ARDEL, 46, 14, Down));
        // Each flight needs two calls, one for either way. The landing is always one row below the
        // opposite stairs: up from 13,32 arrives at 12,23, under the stairs at 12,22, which lead
        // back to 13,33. A landing on the stairs' own row would put the player on a tile that
        // sends him straight back.
        Stairs(13, 32, 12, 23);
        Stairs(12, 22, 13, 33, Down);
        Stairs(6, 20, 13, 9);
        Stairs(13, 8, 7, 21, Down);
        Chest(7, 11, ChestAtTheTop, SCROLL);
        Chest(5, 20, ChestOfSocks, 1211, 2);

        // The same four tiles on which Paint puts the rain gauges. The text changes once it has
        // rained.
        foreach (var (x, y) in new[] { (5, 33), (6, 32), (7, 35), (4, 34) })
            Sign(x, y, "A rain gauge, full to the third line.\nWith dust.", "雨量計。三本目の線まで、\nほこりがたまっている。")
                .AfterTheRain(() =>
                    Text("A rain gauge, full to the third line.\nWith mud. It has never looked so proud.", "雨量計。三本目の線まで、泥。\nこんなに誇らしげなのは、初めてだ。"));
        foreach (var x in (ReadOnlySpan<int>)[9, 10])
            Sign(x, 32, "A model of the sky. The moon is tied on with string,\nand labelled \"conjecture\".", "天の模型。月はひもで結んであり、\n「仮説」と札がついている。");
        Sign(12, 35, "Umbrellas of former forecasters.\nNone has ever been wet.", "歴代予報官の傘。\n一本も濡れたことがない。");
        foreach (var x in (ReadOnlySpan<int>)[8, 10])
            Sign(x, 19, "\"Fair.\" \"Fair.\" \"Fair.\" Four hundred volumes.\nThe last one says: \"Hm.\"",
                "「晴れ」「晴れ」「晴れ」が四百巻。\n最終巻には、ひと言。「ふむ」");
        Sign(5, 22, "It points at whoever is lying.\nIt's pointing at the almanac.", "うそつきを指す風見鶏。\n暦を指している。");
        Sign(8, 24, "Letters to the Weather. \"Dear Weather, could you\nplease change?\"", "天気あての手紙。\n「お天気さま、どうか変わってください」");
        foreach (var x in (ReadOnlySpan<int>)[9, 10])
            Spot(x, 24, () =>
            {
                // Own(2) remembers that this was read, so the description comes on the first visit
                // only, while the crafting below opens on each one.
                Once(Own(2), () => Text("Mira's bench. Every tool lies on a drawing of itself.", "ミラの作業台。道具はどれも、自分の絵の上に置いてある。"));
                // Whoever has a better one by now knows how it's done.
                If(Condition.Has(Goods.CARRIERS_BOW), () => TutorialFirst(Tutorials.UpgradingGear));
                Do("/craft");
            }).Called("Bench");
        Sign(5, 7, "Mira's bed. The sheets are folded in exact thirds.", "ミラのベッド。シーツは、きっかり三つ折り。");
        // Two tiles for one telescope, put at 11,7. Midnight swaps the whole script, not just a
        // line.
        foreach (var x in (ReadOnlySpan<int>)[11, 12])
            Spot(x, 7, TheyDontMove).AtMidnight(TheyHaveMoved);
        Spot(8, 6, () =>
        {
            Text("A sealed envelope's shape in the dust.\nSomebody has taken it along.", "ほこりの中に、封筒の形。\n誰かが持っていったらしい。");
            // Mira's answer follows the state of the envelope, which is kept in CloudStore and
            // only read here.
            With(Cast.Mira, () => If(CloudStore.ENVELOPE_IS_OPEN,
                () => Mira("It isn't sealed any more. It's still private.", "もう、封はしていない。私事なのは同じだ。", Smiling),
                () => Mira("That's private. It's a sealed matter.", "私事だ。封をしてある。", Doubtful)));
        });
    }

    private void TheyDontMove()
    {
        Text("Through the telescope: a white island, a dark tower,\nsomebody sitting at a table. They don't move.",
            "望遠鏡の中に、白い島と暗い塔。\n食卓に誰かいる。動かない。");
        With(Cast.Mira, () => Mira("They haven't moved in all my life.\nI wave on Tuesdays.", "生まれてこのかた、動いていない。\n火曜日には手を振っている。"));
    }

    private void TheyHaveMoved()
    {
        Text("Through the telescope: a white island,\nand somebody at a table, stretching.", "望遠鏡の中に、白い島。\n食卓の誰かが、伸びをしている。");
        With(Cast.Mira, () => Mira("They've moved. …I've waved for nothing on so many Tuesdays. One of them is waving back.",
            "動いた。……火曜のたび、むだに手を振ってきた。ひとり、振り返している。", Surprised));
    }

    /// <summary>One storey up, or down.</summary>
    private void Stairs(int x, int y, int toX, int toY, Direction facing = Down)
    {
        // A flight is two tiles wide, x and the one to its right, and both lead to the same
        // landing. Stairs(13, 32, 12, 23) thus takes 13,32 and 14,32 to 12,23.
        foreach (var column in (ReadOnlySpan<int>)[x, x + 1])
            Step(column, y, () =>
            {
                Sound("squeak", 50);
                Go(MapIds.FORECAST_TOWER, toX, toY, facing);
            });
    }
}
