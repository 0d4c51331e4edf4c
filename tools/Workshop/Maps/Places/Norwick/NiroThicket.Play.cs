/*
 * Places what a player meets in the thicket by tile number, so the signs at 13,4 and 19,10 and the
 * cache at 11,10 fit only while Paint draws its sign, buoy and lily on the same tiles.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

internal sealed partial class NiroThicket
{
    private const int BLUE_SEAL = 1261, LILY_FIBRE = 19, CORAL = 23, SHIPS_PLANK = 24;

    protected override void Enter()
    {
        // Comes before base.Enter(), which so starts with Sky at 0.
        Set(Sky, 0);
        base.Enter();
    }

    protected override void Play()
    {
        Exit(14, 0, 2, Up, MapIds.NORWICK, 26, 32);
        TheEnvelope();
        Foes(TroopIds.THICKET_SKUNK, "24,7 12,6");
        Foe(TroopIds.THICKET_LILIES_AND_SKUNK, 14, 14);
        Foe(TroopIds.THICKET_LILIES, 18, 5);
        // Own(1), Own(2) and Own(3) go to one find each; a shared number would tie two together.
        Chest(27, 10, Own(1), BLUE_SEAL);
        Chest(29, 25, Own(3), DAY_STAMP);
        Node(LILY_FIBRE, "6,7 23,15");
        Node(SHIPS_PLANK, "15,10 17,9 21,10 21,12");
        Node(CORAL, "18,12 24,12");
        Sign(13, 4, "Please don't pick the flowers.\nThey pick back.", "花を摘まないでください。\n摘み返されます。");
        Sign(19, 10, "A buoy. It has found the last water there is,\nand isn't telling.", "ブイ。残された最後の水を見つけて、\n黙っている。");
        Cache(11, 10, Own(2), POSTCARD, () => Text("A lily, wide open. Somebody has used it as a letterbox.", "大きく開いたユリ。誰かが郵便受けにしたらしい。"),
            () => Text("A lily. No post today.", "ユリ。今日の郵便はない。"));
    }
}
