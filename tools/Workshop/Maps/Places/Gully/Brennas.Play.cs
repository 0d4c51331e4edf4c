/*
 * Scripts two places: a shop full of undelivered parcels, and the workshop where Brenna trades and
 * talks about the hole in her roof. In the shop, Play sets exits, finds and a foe, then calls
 * People for the customers and Parcels for the labels and two hidden gifts. In the workshop, Play
 * places Brenna, and her first state runs TheRoof before trading. TheRoof moves quest 19 along by
 * one step per talk, until KeptTheHole switches her to a shorter second state.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class BrennasShop
{
    protected override void Play()
    {
        Exit(11, 69, 2, Down, 243, 32, 1);
        // Only the way up waits for BAG_IS_BACK; the way down has no condition.
        Exit(11, 0, 2, Up, 53, 14, 42, since: BAG_IS_BACK);
        // The door leads to 12,12 in the workshop, one tile above the row of steps that lead out.
        // Those steps bring the player back to 18,8, just below this door, so neither arrival sets
        // off the return trip.
        Door(18, 7, 52, 12, 12);
        Pillar(15, 66, 11);
        People();
        Parcels();
        Chest(22, 46, Own(1), 1200);
        Chest(2, 26, Own(2), 1217, 2);
        Node(9, "23,51 1,31 22,12");
        Node(13, "2,42 23,33");
        Foe(Cast.Creature("Button Magpie"), 14, 53, 2013);
        Sign(9, 67, "BRENNA'S. Forge, mending, and anything\nyou ordered and forgot.", "ブレナの店。鍛冶、修理、\n注文したきり忘れているもの。");
        Sign(10, 66, "A letterbox with a hundred locks.\nShe'd like to see them try.", "錠が百個ついた郵便受け。\n「やってみな」という顔だ。");
    }

    private void People()
    {
        Person(Cast.Villager(10), 14, 63, Left, () => Text("I'm on my way up to fetch a kettle.\nMy grandmother ordered it. I'm on step four.", "やかんを取りに行くところ。注文したのは祖母。\nいま、四段目。"));
        Person(Cast.Villager(21), 19, 53, Down, () => Text("I've come to collect my hat.\nI don't remember the head.", "帽子を引き取りに来たんだ。\nどんな頭だったか、思い出せなくてね。"));
        Person(Cast.Villager(24), 8, 33, Right, () => Text("She lifts the anvil to sweep under it.\nWith one hand. I've proposed twice.", "床を掃くとき、金床を持ち上げるんだ。片手で。\n二回、求婚したよ。"));
        Person(Cast.Villager(5), 14, 23, Down, () => Text("I can see our house from here! It's tiny!\n…Mum's tiny, too. She's waving.", "ここから、うちが見える！ ちっちゃい！\n……母さんもちっちゃい。手を振ってる。"));
    }

    /// <summary>She carried post for thirty years, and never learned to throw anything away.</summary>
    private void Parcels()
    {
        (int X, int Y, string English, string Japanese)[] labels =
        [
            (11, 56, "\"For Aunt Lisbet. She said Thursday.\"", "「リズベットおばさんへ。木曜に来るとのこと」"),
            (15, 55, "\"One left boot. Please send a person\nwith one left foot.\"", "「左の長靴、片方。左足が片方の人をお願いします」"),
            (8, 46, "\"Do not open until evening.\"\nIt's evening. It looks nervous.", "「夕方まで開けないこと」\nもう夕方だ。荷物が緊張している。"),
            (20, 47, "\"Contents: an apology. This side up.\"", "「中身：おわび。天地無用」"),
            (12, 36, "\"For whoever is cold.\" Mittens. Somebody has worn them\nand put them back, washed.", "「寒い人へ」ミトンだ。誰かが使って、\n洗って戻してある。"),
            (9, 27, "\"Returned: address unknown.\" \"Returned: me unknown.\"", "「返送：宛先不明」「返送：私も不明」"),
            (19, 27, "\"Fragile.\" Somebody has added: \"me too\".", "「こわれもの」書き足し：「わたしも」"),
            (12, 16, "\"To the Sea. Please forward.\"", "「海さまへ。転居先へお回しください」"),
            (5, 7, "The oldest heap. Brenna dusts it on Tuesdays.\nIt has never been so clean.", "いちばん古い山。ブレナは火曜ごとに払う。\n毎日火曜だったので、ぴかぴかだ。"),
        ];
        // The labels become ordinary signs. To add a parcel, add a row with its tile and its text
        // in both languages.
        foreach (var (x, y, english, japanese) in labels)
            Sign(x, y, english, japanese);
        // The first text comes up on every visit, but the postcard only while Own(3) is unset. The
        // switch is set right after giving, so there is just one to find. The clock below works
        // the same way with Own(4). Numbers 1 and 2 belong to the chests in Play.
        Spot(15, 35, () =>
        {
            Text("A boat, ordered by somebody who lives on a cliff.", "崖に住む誰かが注文した小舟。");
            If(!Own(3), () =>
            {
                Text("Under the seat, a postcard.", "座席の下に、絵はがき。");
                Give(POSTCARD);
                Set(Own(3));
            });
        });
        Spot(20, 25, () =>
        {
            Text("A clock for a house that was never built.", "建たなかった家のための時計。");
            If(!Own(4), () =>
            {
                Text("Instead of a pendulum it has a golden pip.", "振り子の代わりに、金の種が。");
                Give(GOLDEN_PIP);
                Set(Own(4));
            });
        });
    }
}

internal sealed partial class BrennasWorkshop
{
    /// <summary>
    /// Both switches belong to quest 19, the number that TheRoof also starts and finishes. The
    /// first marks that Brenna has made her offer, the second that she has decided to leave the
    /// roof alone.
    /// </summary>
    private static Switch AskedAboutTheRoof => Story.Quest(19, 0);
    private static Switch KeptTheHole => Story.Quest(19, 4);

    /// <summary>What the six crafts make: somebody who has all of them has met everyone.</summary>
    private static readonly (Condition Made, string English, string Japanese)[] SIGNS_OF_WORK =
    [
        (FORGED_SOMETHING, "That edge was forged by somebody who cares.", "その刃は、思いのこもった鍛え方だ。"),
        (ENCHANTED_SOMETHING, "And that one hums. You've been at a bench.", "そっちは鳴ってるね。作業台に座ったろう。"),
    ];

    protected override void Play()
    {
        // Three tiles side by side form one way out, so the player leaves from whichever is
        // stepped on.
        foreach (var x in (ReadOnlySpan<int>)[11, 12, 13])
            Step(x, 13, () => Go(51, 18, 8, Down));
        Person(Cast.Brenna, 8, 9, Down, () =>
        {
            Brenna("Post! Proper post! Let me see your feet.", "郵便！ 本物の郵便だ！ 足を見せな。", Glad);
            Brenna("Good feet. I had thirty years of those.\nThen the letters stopped, and I kept the parcels.", "いい足だ。あたしも三十年、それだった。\n手紙が来なくなって、荷物だけ預かってる。");
            // TheRoof runs before the trade, so its talk comes first, and the shop opens whatever
            // the state of the quest.
            TheRoof();
            Trade(6);
        }).When(KeptTheHole, () =>
        {
            Brenna("Fourteen, last night. Stars. In MY roof.", "ゆうべは十四個。星がさ。\nあたしの屋根に。", Glad);
            Trade(6);
        });
        Spot(15, 6, () => Do("/craft"));
        Sign(4, 6, "A forge under a hole in the roof.\nIt was the chimney's idea.", "屋根の穴の下の炉。\n煙突が言いだしたことらしい。");
        Sign(10, 9, "A puddle of sky.", "空の水たまり。");
        Sign(17, 6, "Parcels for roofs. \"When somebody learns to fly.\"", "屋根あての荷物。「飛べる人が出たら配達」");
        Sign(19, 5, "A round that she walked for thirty years.\nThe map has worn through at the bridge.", "三十年歩いた配達路の地図。\n橋のところだけ、すり切れている。");
    }


    /// <summary>She'll mend it for someone who carries the work of many hands; and then she won't.</summary>
    private void TheRoof() => If(!AskedAboutTheRoof, () =>
    {
        // A first talk makes only the offer, even if the player already carries both kinds of
        // work. Later talks test for forged goods, then for enchanted ones. With forged goods
        // alone she asks for some magic; without them she calls it all shop-bought, even if
        // something is enchanted.
        Brenna("See that hole? I'll mend it for the first person\nwho wears something somebody really MADE.", "あの穴、見えるかい？ 誰かが本気で「作った」物を\n身につけた客が来たら、直すと決めてる。");
        Quest(19);
        Set(AskedAboutTheRoof);
    }, () => If(FORGED_SOMETHING, () => If(ENCHANTED_SOMETHING, () =>
    {
        // The Made condition is dropped here, because the two Ifs around this branch have already
        // tested both. A new entry in the list would add a line of speech but no new demand; that
        // would need another If.
        foreach (var (_, english, japanese) in SIGNS_OF_WORK)
            Brenna(english, japanese);
        Brenna("Right. Ladder. Nails. I said I'd mend it, and…", "よし。はしご。釘。直すと言ったんだ、さあ……");
        Wait(1.5);
        Brenna("…Would you look at that. It's full of lights.", "……おや。見てごらん。光でいっぱいだ。", Surprised);
        Brenna("Leave the hole in.", "穴は、そのままにしとこう。", Glad);
        Text("Leave the hole in.", "「穴は、そのままに」");
        Give(DAY_STAMP, 2);
        // This switch ends the branch for good. Brenna's second state no longer calls TheRoof, so
        // the two stamps are given once.
        Set(KeptTheHole);
        QuestDone(19);
    }, () => Brenna("Good steel. Now something with a bit of magic in it.\nAny bench will do.", "いい鋼だ。あとは、ちょいと魔法のかかった物を。\n作業台なら、どこでもいい。")), () => Brenna("Shop-bought, all of it. Nothing wrong with that.\nNothing right, either.", "全部、店の品だね。悪かないよ。\nよくもないけど。")));
}
