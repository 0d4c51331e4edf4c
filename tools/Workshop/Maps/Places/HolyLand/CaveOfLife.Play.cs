using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Rainfall;

namespace Quillmere.Workshop.Maps;

internal sealed partial class CaveOfLife
{
    private const int RED_WAX = 27, BLACK_PEARL = 32, WAX_RECIPE = 146, PHOENIX_STAMP = 1452;

    private static readonly Switch KNOWS_THE_RECIPE = new(2977);

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[6, 7])
            Step(x, 31, () => Go(MapIds.HOLY_LAND, 41, 13, Down));
        foreach (var x in (ReadOnlySpan<int>)[15, 16])
            Step(x, 7, () => Go(MapIds.WAX_HEART, 13, 20, Up));
        foreach (var (x, y) in new[] { (7, 23), (29, 16), (27, 8), (6, 7) })
            Add("Dust", x, y).When(null, () =>
            {
                Do("/cavedust2");
                Wait(600);
            }).IsNotSeen().GoesOn();
        Person(Cast.Creature("Wax Goblin"), 29, 25, Left, TheForewoman).Called("Forewoman");
        Beckons(29, 25, SHOUT_SLEEPS, KNOWS_THE_RECIPE);
        foreach (var x in (ReadOnlySpan<int>)[31, 32])
            Spot(x, 25, () => Do("/craft")).Called("Bench");
        Person(Cast.Creature("Kobold on Holiday"), 9, 13, Up, "It's a cave, it's red, it's warm. It's just like home. We come every year.",
            "洞くつで、赤くて、あったかい。うちとそっくり。毎年来てる。").Called("Holidaymaker");

        Foe(TroopIds.WAX_FIRE_SPRITE, 12, 25);
        Foe(TroopIds.WAX_SLIMES, 23, 24);
        Foe(TroopIds.WAX_LIZARD, 30, 15);
        Foe(TroopIds.WAX_GOBLIN_AND_LIZARD, 27, 10);
        Foe(TroopIds.HOLY_KOBOLDS, 12, 10);
        Node(RED_WAX, "7,22 19,27 27,7 19,8");
        Node(BLACK_PEARL, "5,10 7,10");
        Chest(5, 14, Own(0), Goods.DAY_STAMP);
        Chest(31, 7, Own(1), PHOENIX_STAMP, 2);

        Sign(8, 27, "WAX WORKS. Do not touch the floor where it is\nmoving. Visitors who set will be displayed.", "封ろう工場。動いている床には、触れないこと。\n固まったお客さまは、展示します。");
        Sign(17, 9, "Down: the Heart. Do not stay for tea.", "この下、心臓部。お茶に呼ばれても、残らないこと。");
        foreach (var x in (ReadOnlySpan<int>)[26, 27, 28])
            Sign(x, 23, "The Great Signet, for a very important letter.\nThey are still waiting for the envelope.", "大事な手紙のための、大印章。\n合う封筒が、まだできていない。");
        Sign(25, 19, "It says \"blup\". It has said so for some time.", "「ぼこ」と言っている。だいぶ前から。");
    }

    private void TheForewoman()
    {
        If(WURM_SLEEPS,
            () => Say("He's asleep? And you came OUT? We'll send someone down now and then. With a long spoon.", "寝た？ しかも、出てこられた？ これからは時々、誰か顔を出すよ。長いさじを持って。"),
            () => Say("Airmail wax? Not up here, this is all parcel grade. The good stuff's under the wurm. North, over the bridge, down the stairs.",
                "航空便用？ ここのは小包用だよ。上物は、ワームの腹の下。北の橋を渡って、階段の下。"));
        Once(KNOWS_THE_RECIPE, () =>
        {
            Say("Here, learn to boil your own. Wax, and a pinch of sea salt. Seals anything. Cuts, leaks, lips.", "煮かたを教えとく。ろうに、海の塩をひとつまみ。傷でも、雨もりでも、口でもふさがる。");
            Do($"/addrecipe {WAX_RECIPE}");
        });
    }
}
