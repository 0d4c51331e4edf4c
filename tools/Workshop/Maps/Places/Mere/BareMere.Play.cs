/*
 * Sets up what can be met on the lake floor: the ways out, the opening scene, things to read,
 * finds, foes and materials. Play registers it all and calls WhatSank for the wreckage and
 * TheWayDown for the boards to the hole. Enter runs on arrival and brings the picture of the
 * lanterns into line with the story. The Own switches are numbered across the whole class, 0 to 5
 * here and 6 in TheWayDown, so a new one needs a number of its own.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Ending;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

internal sealed partial class BareMere
{
    private const int STAR_IRON = 28, MERE_GLASS = 31, BLACK_PEARL = 32, RED_SEAL = 1260;

    protected override void Enter()
    {
        // TheLanterns shows this picture itself the first time and sets POSTS_ARE_HELD at its end.
        // On later visits it has to be put back here, and until then it is erased.
        If(POSTS_ARE_HELD, () => OnTheMap(Lanterns.PICTURE, Lanterns.ROAD), () => ErasePicture(Lanterns.PICTURE));
        base.Enter();
    }

    /// <summary>This is where they all are.</summary>
    protected override void EmptyTheHouses() => HaveLeft(Posts.TRAVELLERS);

    /// <summary>
    /// Close to neutral, because MOONLIGHT already darkens the ground itself. A strong tint here
    /// would dim the lanterns as well.
    /// </summary>
    protected override void LightTheSky() => Tint(90, 90, 98, 90, 0, wait: false);

    protected override void Play()
    {
        Exit(0, 19, 2, Left, MapIds.LOW_SHORE, 34, 14);
        Exit(24, 0, 2, Up, MapIds.HEAD_OFFICE, 16, 26);
        // Opens with LAMP_IS_LIT, the same switch that removes the two elves standing in column 41
        // in front of it. Its rows, 30 and 31, are where the boards end at the hole.
        Exit(42, 30, 2, Right, MapIds.SILL, 1, 3, since: LAMP_IS_LIT);
        Opening(Own(0), FirstSight);
        WhatSank();
        TheWayDown();

        Foes(TroopIds.MERE_NEWT, "9,15 38,18 5,4");
        Foes(TroopIds.MERE_WORD, "14,5 31,15 42,4");
        Foes(TroopIds.MERE_CRABS, "21,12 6,25 28,13");
        Foe(TroopIds.MERE_HORROR, 36, 23);
        Node(STAR_IRON, "3,3 20,9 46,5 47,14 3,23 21,22");
        Node(MERE_GLASS, "5,10 43,11 7,34");
        Node(BLACK_PEARL, "9,9 38,10 41,8 5,31");
    }

    private void FirstSight()
    {
        Walk(PLAYER, "right*4");
        Out(Cast.Corin);
        Look(Right, 9, speed: 3);
        Corin("I have a song about this lake. The word is \"deep\", all through.", "この湖の歌があるんだ。最初から最後まで、「深い」だけ。", Sad);
        Mira("Ink: none. Moon: full. Time: midnight, and staying that way.", "インク、なし。月、満月。時刻、真夜中。当分このままだ。");
        // Brings the view back from the nine tiles that Look moved it, before the talk turns to
        // the way ahead.
        LookBack();
        Aldric("What is left of it all runs one way. I would rather we went the other.", "残りはみな、同じ方へ流れています。できれば反対へ参りたいものです。");
        Duvo("Head Office first. Along the boards, north at the sign, up the steps.", "まず本局。板の道を行って、道しるべで北、階段の上。", Determined);
    }

    private void WhatSank()
    {
        // The places follow the props put down in Paint, such as the sign at 17,20 and the nib at
        // 16,11. Nothing links the two, so a prop that moves needs its text moved by hand.
        Sign(17, 20, "North: Head Office. Please wipe your feet.\nSouth: please don't.", "北：本局。靴の泥は落とすこと。\n南：ご遠慮ください。");
        Sign(7, 26, "\"Nine fathoms.\" A crab has climbed to the top of it, and is waiting.", "「水深九ひろ」。カニがてっぺんまで登って、待っている。");
        Sign(16, 11, "A nib as high as a house. Engraved, very small: \"If found, please return.\"", "家ほどもあるペン先。ごく小さな彫り文字。「拾った方はお返しください」");
        Sign(12, 15, "\"Best Black. For promises, recipes and bills. Shake before meaning it.\"", "「極上の黒。約束、献立、請求書に。本気で書く前によく振ること」");
        Sign(46, 17, "An anchor. Tied to it, a letter that begins \"I'm not one to hold on to things\".", "いかり。手紙が結んである。書き出しは「私は執着しないたちで」。");
        foreach (var (x, y, english, japanese) in (ReadOnlySpan<(int, int, string, string)>)
        [
            (8, 23, "\"Dear\". Nothing else. It weighs as much as a cow.", "「拝啓」。それだけ。牛一頭ぶんの重さがある。"),
            (17, 15, "\"sorry\". The commonest stone in these parts.", "「ごめん」。このあたりで、いちばんよくある石。"),
            (36, 16, "\"stay\". It sank a few steps behind somebody.", "「行かないで」。誰かの数歩うしろで沈んだ。"),
            (30, 26, "\"I meant to\". It goes a long way down.", "「つもりだった」。ずいぶん深くまで続いている。"),
            (7, 3, "\"P.S.\" This was the part that mattered.", "「追伸」。大事なのは、ここだった。"),
            (39, 3, "\"if only\". Worn quite smooth.", "「もしも」。すっかり角が取れている。"),
        ])
            Sign(x, y, english, japanese).On(EventLayer.BelowCharacters);

        // The first text goes with the find, and the second is for looking again once the switch
        // is on. That is why only the first mentions the postcard.
        Cache(31, 20, Own(1), POSTCARD,
            () => Text("The mail boat. Her cargo has been very patient. On top lies a postcard.", "郵便船。積み荷は辛抱強く待っていた。いちばん上に、絵はがき。"),
            () => Text("The mail boat. On her stern: PUNCTUAL.", "郵便船。船尾に名前がある。「定刻号」。"));
        Cache(4, 26, Own(2), GOLDEN_PIP,
            () => Text("Somebody rowed out here to eat an apple in peace.", "誰かが、静かにりんごを食べようと、ここまで漕いできた。"),
            () => Text("A boat, and a very old core.", "小舟と、とても古いりんごの芯。"));
        Chest(47, 8, Own(3), RED_SEAL);
        Chest(4, 37, Own(4), DAY_STAMP);
        Chest(12, 3, Own(5), DAY_STAMP);
    }
}
