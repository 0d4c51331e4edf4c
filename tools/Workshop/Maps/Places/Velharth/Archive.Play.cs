/*
 * Fills the archive with its visitors, foes, chests and readable shelves, and plays the meeting
 * with Lost Property. Play places everything; Enquiry, Unclaimed and Shelves hold the longer talk.
 * The story switch PROPERTY_IS_CLAIMED ties them together: Unclaimed sets it after the fight, and
 * it then changes who lies where and what the desk says.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Archive
{
    private const int CODEX = 1280, GREED = 1207, SIPHONING = 1196, VELLUM = 30;

    private Switch ChestUnderA => Own(0);
    private Switch ChestUnderV => Own(1);
    private Switch CardIsTaken => Own(2);

    protected override void Play()
    {
        // The way out is two tiles wide, and x + 3 keeps people side by side: 18 comes out at 21,
        // 19 at 22.
        foreach (var x in (ReadOnlySpan<int>)[18, 19])
            Step(x, 25, () => Go(MapIds.VELHARTH, x + 3, 12, Down));
        // The stairs down are right behind the place where Lost Property sits, at 29,5, until it
        // is claimed.
        Door(30, 4, MapIds.DROWNED_STACKS, 30, 5, Down);
        Keeper(Cast.Enquiries, 18, 14, Enquiry);
        // The waking and the sleeping one hang on the same switch, one until it is set and one
        // since, so there is one of them at any time. The sleeper lies five rows further down,
        // away from the door.
        Large("Lost Property", 29, 5, Unclaimed, gone: PROPERTY_IS_CLAIMED);
        Large("Lost Property asleep", 29, 10,
            () => Text("Asleep, with a ticket on its toe: \"D. Vessane.\nTo be called for.\"", "眠っている。足に札。\n「Ｄ・ヴェサンさま　お取り置き」"),
            since: PROPERTY_IS_CLAIMED);
        Snores(29, 9, PROPERTY_IS_CLAIMED);
        Foe(TroopIds.CITY_WARTHOGS, 7, 14);
        Foe(TroopIds.STACKS_WARTHOGS, 30, 21);
        Foe(TroopIds.STACKS_HORROR, 11, 7);
        Chest(2, 6, ChestUnderA, SIPHONING);
        Chest(34, 21, ChestUnderV, DAY_STAMP);
        Node(VELLUM, "3,19 35,13");
        Shelves();
    }

    /// <summary>
    /// With the address in hand one hears only the first line. Otherwise the directions come, and
    /// after them the warning, as long as Lost Property is still awake.
    /// </summary>
    private void Enquiry() => If(HAS_THE_ADDRESS,
        () => Say("Keep the card. It's the first time\nthat anybody has found anything.", "カードはお持ちください。\n探し物が見つかったのは、開館以来です。"), () =>
    {
        Say("N? Taken downstairs, at the customer's request.\nThe stairs are behind Lost Property. North-east.", "「な」ですか。ご本人の希望で地下へ移しました。\n階段は忘れ物係の奥。北東の角です。");
        If(!PROPERTY_IS_CLAIMED, () => Say("It has been lost so long that it's found itself.\nDon't tell it that you're only passing.",
            "忘れられすぎて、自分を見つけてしまいまして。\n「通るだけ」とは言わないであげて。"));
    });

    private void Unclaimed()
    {
        Sound("chest", 100, 70);
        Say("IS IT YOU? HAVE YOU COME FOR ME?\nI HAVE NINE HUNDRED LEFT GLOVES.", "あなたですか？ 迎えに来たんですか？\n左の手袋なら、九百あります。");
        Aldric("I beg your pardon. We are only passing.", "失礼します。通るだけですので。");
        Emote(PLAYER, Mark.Sweat);
        Sound("earth trembles");
        Shake(5, 1);
        Say("THEY ARE ALWAYS ONLY PASSING.", "みんな、いつも、通るだけ。");
        // The switch is set only after the fight and the talk that follows it, so until then the
        // big one stays where it is.
        BossFight(TroopIds.LOST_PROPERTY, fallsAsleep: false);
        Say("…Nobody's coming. Are they.", "……誰も、来ないんですね。");
        Duvo("I was on a shelf like that. Three sleeps. Then somebody said, oh, give it here.", "わたしも、そういう棚にいたよ。三ねむりのあいだ。でも「こっちによこしな」って人がいた。", Sad);
        Wait(0.8);
        Duvo("Where do I sign?", "サインは、どこ？", Smiling);
        Sound("pen writes");
        Wait(1);
        Say("…All of me?", "……全部、ですか？");
        Duvo("All of you. I'll call for you on Wednesday.", "全部。水曜日に取りに来るね。", Glad);
        Sound("great yawn");
        // Between Dark and Light the scene is changed unseen: Mira is brought in, and setting the
        // switch trades the waking creature for the sleeping one.
        Dark();
        Out(Cast.Mira);
        Arrive();
        Set(PROPERTY_IS_CLAIMED);
        // Counted once, since the switch just set has taken away the creature that starts this
        // scene.
        Add(PUT_TO_BED, 1);
        Light();
        Mira("You own nine hundred gloves. And these two things that it was keeping dry.", "手袋九百枚の持ち主になったな。それと、濡らさないよう抱えていた、このふたつ。");
        Give(CODEX);
        Give(GREED);
    }

    /// <summary>
    /// Each text stands at the block in Paint that bears its letters, such as 4,12 for "A-C". The
    /// Japanese texts name the kana that CityThings writes there instead: D becomes え, L becomes て,
    /// O becomes と and T becomes ひ. A change to those letters has to be made here too.
    /// </summary>
    private void Shelves()
    {
        Sign(4, 12, "A to C. \"Afternoon\", volumes 1 to 36,524.", "「あ」の通り。『ある日の午後』全三万六千五百二十四巻。");
        Sign(12, 12, "D to F. \"Elves: they never break a promise.\nIf they say that they will wait, they set.\"", "「え」の通り。『エルフは約束を破らない。\n待つと言ったら、固まるまで待つ』");
        Sign(11, 19, "L. \"Letters, Undelivered.\" The shelf had eight slips.\nSomebody has just taken down seven.",
            "「て」の通り。『手紙（未配達）』札が八枚あった跡。\n七枚は、今日外されたばかりだ。")
            .AtMidnight(() => Text("L. \"Letters, Undelivered.\" The shelf is empty.\nIt creaks, as if it had stood up.", "「て」の通り。『手紙（未配達）』の棚は、からっぽ。\n立ち上がったばかりのように、きしんでいる。"));
        Sign(26, 19, "O to S. Between M and O there is a clean,\npale oblong on the floor.", "「と」の次が「に」になっている。\n床に、棚の形の白い跡。");
        Sign(28, 12, "LOST PROPERTY. Please do not make eye contact.", "「忘れ物係」目を合わせないでください。");
        // Until CardIsTaken is set there is the postcard with the first text; afterwards the shelf
        // shows the second.
        Cache(33, 19, CardIsTaken, POSTCARD,
            () => Text("T to V. \"Views, Nice.\" One has a stamp on it.", "「ひ」の通り。『百景（よい）』一枚だけ切手が貼ってある。"),
            () => Text("T to V. \"Tuesday.\" It goes on round the corner.", "「ひ」の通り。『日（火曜）』角を曲がってまだ続く。"));
        // Her second answer depends on the clock alone, and no switch remembers it.
        Person(Cast.Villager(20), 23, 23, Left, "I asked for a book on patience.\nThey said it would be a while.", "忍耐についての本を頼んだんです。\n少々お待ちください、とのことで。")
            .When(CLOCK >= 24, () => Say("It came! I can't wait to read it.", "届きました！ 読むのが待ちきれません。"));
    }
}
