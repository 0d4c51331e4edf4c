/*
 * Sets out what can happen on the cliff: ways in and out, labels to read, things to find,
 * customers to talk to, and one scene. BAG_IS_BACK ties the north end together, since it opens the
 * upper exit, clears the two people queueing there and arms the tripwire in front of it. That
 * tripwire plays Brenna's farewell, which ends by setting BRENNA_HAS_WARNED, a switch the workshop
 * reads for its greeting. Positions are plain tiles and have to match what Paint and Sheds put
 * there.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class BrennasShop
{
    /// <summary>She carried post for thirty years, and never learned to throw anything away.</summary>
    private static readonly (int X, int Y, string English, string Japanese)[] LABELS =
    [
        (10, 67, "BRENNA'S, at the top. Forge, mending, and anything you ordered and forgot.", "ブレナの店はてっぺん。鍛冶、修理、\n注文したきり忘れているもの。"),
        (13, 64, "A letterbox with a hundred locks.\nShe'd like to see them try.", "錠が百個ついた郵便受け。\n「やってみな」という顔だ。"),
        (23, 67, "\"For Aunt Lisbet. She said Thursday.\"", "「リズベットおばさんへ。木曜に来るとのこと」"),
        (12, 57, "\"One left boot. Please send a person with one left foot.\"", "「左の長靴、片方。左足が片方の人をお願いします」"),
        (25, 54, "\"Do not open until evening.\"\nIt looks nervous.", "「夕方まで開けないこと」\n荷物が緊張している。"),
        (14, 41, "\"Contents: a surprise.\"", "「中身：内緒」"),
        (7, 45, "\"Contents: an apology. This side up.\"", "「中身：おわび。天地無用」"),
        (6, 34, "\"For whoever is cold.\" Mittens. Somebody has worn them and put them back, washed.", "「寒い人へ」ミトンだ。誰かが使って、\n洗って戻してある。"),
        (9, 24, "\"Fragile.\" Somebody has added: \"me too\".", "「こわれもの」書き足し：「わたしも」"),
        (19, 19, "\"To the Sea. Please forward.\"", "「海さまへ。転居先へお回しください」"),
        (8, 9, "\"Contents: one goldfish. Do not leave for long.\"", "「中身：金魚一匹。長く置かないこと」"),
        (5, 46, "\"From Grandfather, so that you don't forget.\"", "「おじいちゃんより。忘れないように」"),
        (3, 23, "It is set for five. It is saving its breath.", "五時に合わせてある。息をためているところだ。"),
        (5, 11, "The oldest heap. Brenna dusts it on Tuesdays.\nIt has never been so clean.", "いちばん古い山。ブレナは火曜ごとに払う。\n毎日火曜だったので、ぴかぴかだ。"),
        (25, 10, "A hoist. \"Nearly there,\" says the label.\nThe label has faded.", "巻き上げ機。札に「もうすぐ」とある。\n札は色あせている。"),
        (13, 3, "North: Dian's Gully, and Pelluna behind it.\nMIND THE HENS.", "北：ディアンの谷、その先ペルーナ。\nメンドリ注意。"),
    ];

    protected override void Play()
    {
        Exit(11, 69, 2, Down, MapIds.BLOOD_FOREST, 32, 1);
        // Leads north from columns 11 and 12 once BAG_IS_BACK is set. SheSeesThemOff and the queue
        // in Customers depend on the same switch, so the three must change together.
        Exit(11, 0, 2, Up, MapIds.GULLY, 14, 46, since: BAG_IS_BACK);
        // The workshop's exits lead back to 18,8, one tile below this door, so nobody arrives on
        // the door itself.
        Door(18, 7, MapIds.WORKSHOP, 10, 12);
        // Same tile as the post pillar that Sheds puts down.
        Pillar(15, 66, 11);
        // The hands belong to the hall clock's face at 10,17 and, on the next line, to the great
        // alarm clock's face at 1,22.6. Move a face and its hands must follow.
        ClockHands(10, 16);
        ClockHands(2, 22);
        Customers();
        SheSeesThemOff();
        // A label carries no picture of its own; it gives words to a thing already painted on or
        // near that tile, such as the sign at 10,67 or the parcel hoist at 25,10.
        foreach (var (x, y, english, japanese) in LABELS)
            Sign(x, y, english, japanese);
        // The tile lies on the rowing boat put at 24,42. Caches and chests here use the numbers 1
        // to 4 with Own, one apiece, so that taking one does not mark another as taken; a new one
        // needs a free number.
        Cache(25, 42, Own(3), POSTCARD,
            () => Text("A boat, ordered by somebody who lives on a cliff.\nUnder the seat lies a postcard.", "がけに住む誰かが注文した小舟。\n座席の下に、絵はがきがある。"),
            () => Text("It has an excellent view of the river.", "川の眺めだけは、すばらしい。"));
        // Same tile as the second grandfather clock, at 17,19.
        Cache(17, 19, Own(4), GOLDEN_PIP,
            () => Text("A clock for a house that was never built.\nIts pendulum is a golden pip.", "建たなかった家のための時計。\n振り子は、金の種だ。"),
            () => Text("It doesn't miss it. It never went.", "なくても困らない。動いたことがないのだ。"));
        Chest(28, 44, Own(1), DAY_STAMP);
        Chest(4, 21, Own(2), 1217, 2);
        Node(9, "24,63 5,44 26,30");
        Node(13, "12,30 23,20");
        Foe(TroopIds.PLAINS_MAGPIE, 25, 34);
    }

    /// <summary>
    /// AfterEight gives a person other words for the evening, and Gone takes them off the map once
    /// its switch is set. Both are chained to the Person they belong to, so their order within one
    /// chain is all that ties them together.
    /// </summary>
    private void Customers()
    {
        Person(Cast.Villager(10), 5, 64, Right, "I'm on my way up to fetch a kettle. My grandmother ordered it. It must be boiling by now.",
            "やかんを取りに行くところ。注文したのは祖母。もう、沸いてるころだね。");
        Person(Cast.Villager(21), 22, 54, Up, "I've come to collect my hat. I don't remember the head.", "帽子を引き取りに来たんだ。どんな頭だったか、思い出せなくてね。")
            .AfterEight(() => Say("Found it! It's a nightcap. So THAT'S what it was for.", "あった！ ナイトキャップだ。こういうときに使うのか。"));
        Person(Cast.Villager(24), 16, 11, Up, "She lifts the anvil to sweep under it. With one hand. I've proposed twice.",
            "床を掃くとき、金床を持ち上げるんだ。片手で。二回、求婚したよ。");
        Person(Cast.Villager(5), 26, 45, Down, "I can see our house from here! It's tiny! Mum's tiny, too. She's waving.",
                "ここから、うちが見える！ ちっちゃい！ 母さんもちっちゃい。手を振ってる。")
            .AfterEight(() => Say("Our house has gone out! No, wait. That's it, the little yellow dot.", "うちが消えちゃった！ あ、違う。あの黄色い点だ。"));
        // This one and the next stand on columns 11 and 12, right below the north exit, and so
        // leave under the switch that opens it.
        Person(Cast.Villager(13), 11, 2, Up, "This is the queue for the bridge. There's a hen on it. We were first.", "橋の順番待ちだよ。メンドリが乗っててね。こっちが先。")
            .Gone(BAG_IS_BACK);
        Person(Cast.Villager(27), 12, 2, Up, "We'll give it until dark. Ha! Dark.", "暗くなるまでは待つさ。はは、暗くなるまで、だって。")
            .AfterEight(() => Say("We said we'd give it until dark. We didn't think it would take us up on it.", "「暗くなるまで待つ」とは言ったよ。本当に暗くなるとは、思わなくてね。"))
            .Gone(BAG_IS_BACK);
    }

    /// <summary>Nobody leaves for the Gully without a warning, and one of them not without a parcel.</summary>
    private void SheSeesThemOff()
    {
        // She is made with the map but given no tile here; the scene places her, and dismisses her
        // when it is over.
        var brenna = Extra().Looks(Cast.Brenna, Down);
        // Covers columns 10 to 13 of row 4, wider than the two columns of the exit above, so the
        // path north crosses it.
        Tripwire(10, 4, 4, 1, BRENNA_HAS_WARNED, since: BAG_IS_BACK, scene: () =>
        {
            Sound("door");
            // The tile in front of the forge's door, which is why the door sounds first.
            Place(brenna, 18, 8, Down);
            Shake(2, 0.3);
            // The carrier may come here before or after talking to her in the workshop. She
            // complains about the bag to somebody she knows, and about manners to a stranger.
            If(BrennasWorkshop.AskedAboutTheRoof,
                () => Brenna("CARRIER! Wait! Where does that bag think it's going?", "配達人！ 待ちな！ そのかばん、どこへ行く気だい！", Cross),
                () => Brenna("CARRIER! Not over my bridges without a word!", "配達人！ あいさつなしに、うちの橋は渡らせないよ！", Cross));
            // She comes from below and stops at row 6, so the carrier on row 4 has to turn down to
            // face her.
            Send(PLAYER, "face-down");
            // From 18,8 six left and two up make 12,6, two rows below the tripwire.
            Walk(brenna, "ghost faster left*6 up*2");
            Duvo("One for Pelluna. A restaurant.", "ペルーナへ一通。レストランあてです。");
            Brenna("Then it's past my hens. Cold, Sick and Cross, one to a bridge. They've not slept since the egg.",
                "なら、うちのメンドリを越えてきな。さむがり、かぜひき、ぷんぷん。橋ごとに一羽。たまごのころから寝てない。");
            Brenna("Put them to bed for me. Gently. With everything you've got.", "寝かしつけてやっとくれ。優しくね。全力で。", Glad);
            Out(Cast.Aldric);
            Emote(brenna, Mark.Question);
            Brenna("That moustache is a Rowan. I've two hinges here for Ros Rowan, Castle Ardel. Ordered for a wedding.",
                "そのひげは、ローワン家だね。アーデル城のロズあてに、ちょうつがいがふたつ。婚礼用の注文だ。", Surprised);
            Aldric("My sister has no gate.", "妹の家に、門はありません。", Doubtful);
            Brenna("No. She was expecting one.", "ああ。来るはずだったんだとさ。");
            // Out hands back Aldric's figure, which Emote needs as its target.
            Emote(Out(Cast.Aldric), Mark.Silence, 1.4);
            Aldric("I will sign for them.", "……私が、受け取ります。", Sad);
            // The way in, reversed: 12,6 goes back to 18,8, so she vanishes at her own door. If
            // one walk changes, so must the other.
            Walk(brenna, "down*2 right*6 face-up");
            Sound("door");
            Dismiss(brenna);
            // The same switch was handed to the Tripwire above, so it is set after the whole scene
            // has played. The workshop's first talk reads it too.
            Set(BRENNA_HAS_WARNED);
            Quest(Castle.GATE_AT_HOME);
        }).Called("Brenna sees them off");
    }
}
