/*
 * Fills the post office with its people and sets the doors and stairs that lead out of it. Most of
 * Play is Ma Tully at the counter, whose words follow the story and then the clock, and who
 * usually ends by opening her shop. The cake can come from her own hands in TheCake or, when she
 * has left, from a parcel on the counter; CakeIsGiven is shared by both. The local functions at
 * the end of Play serve her lines.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class PostHouse
{
    private const int CAKE = 1281;

    /// <summary>
    /// Whichever way the cake is given, this closes the other, so there is one cake and no more.
    /// </summary>
    private Switch CakeIsGiven => Own(0);

    /// <summary>
    /// The switch goes first, so that whatever base.Enter does finds it set already.
    /// </summary>
    protected override void Enter()
    {
        Set(MA_IS_AT_THE_COUNTER);
        base.Enter();
    }

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[12, 13, 14])
            Step(x, 18, () => Go(MapIds.AMBREN, 34, 15, Down));
        // One pair of columns serves both flights: row 5 goes up to the loft, row 16 down to the
        // cellar. The cellar is entered at 22,6, two rows clear of its own stairs.
        foreach (var x in (ReadOnlySpan<int>)[21, 22])
        {
            Step(x, 5, () => Go(MapIds.LOFT, 3, 13, Down));
            Step(x, 16, () => Go(MapIds.PARCEL_CELLAR, 22, 6, Down));
        }

        // The conditions overlap, and the later one has to win: at 19 the tests for 17 and 18 hold
        // as well, and the cake would never be reached if an earlier one were taken. Keep the
        // hours rising, and after the story's own steps.
        var ma = Person(Cast.MaTully, 17, 10, Down, () => Counter("Stamps, string, sticking plasters.\nAnd no, I can't post YOU back.",
            "切手、ひも、ばんそうこう。\nそれから、あんたを返送はできないよ。"))
            .When(AmbrenScenes.DELIVERED >= 3, () => Ma("Empty? Then go and show Nash. By the clock.\nGrey coat, loaf. He's been looking forward.",
                "空になった？ じゃあナッシュに見せといで。\n時計の下。灰色の外套にパン。楽しみにしてたよ。"))
            .When(LESSON_IS_OVER, () => Counter("The Orchards are waiting. Loudly.\nWest road, then follow the paws.",
                "果樹園が待ってるよ。大声でね。\n西の道を行って、足あとをたどりな。"))
            .When(HAS_THE_SATCHEL, () =>
            {
                // Ma only talks, while Counter talks and then trades. The shop therefore hangs on
                // the last line.
                Ma("Whose bag is that? No. Don't tell me.\nA bag's a bag. It goes out.",
                    "誰のかばんだい？ いや、いい。\nかばんはかばん。出すものだよ。", Cross);
                Counter("First stop: the Orchards. Same dog.", "最初は果樹園。犬もいつもの犬さ。");
            })
            .When(CLOCK >= 17, () =>
            {
                Ma("Five o'clock! I've a hundred years of\n\"closes at five\" to catch up on.",
                    "五時だって！「五時閉店」が\n百年ぶんたまってるよ。", Surprised);
                LookInAtSeven();
            })
            .When(CLOCK >= 18, () =>
            {
                Ma("Six! I meant to close at five, and there was a queue to watch me do it.", "六時だよ！ 五時に閉めるつもりが、見物の列ができちまってね。", Surprised);
                LookInAtSeven();
            })
            .When(CLOCK >= 19, () => Once(CakeIsGiven, TheCake, () => ByTheHour(
                () => Counter("Be quick. We're open.", "手早くね。開いてるけど。"),
                () => Counter("I've put a lamp in the window.\nIt's not for you. It's for the window.",
                    "窓にランプを置いたよ。\nあんたのためじゃない。窓のためさ。"))))
            .When(CLOCK >= 24, () => Once(CakeIsGiven, TheCake,
                () => Counter("Head Office? West to the Orchards, north to\nthe Low Shore, then east. Wipe your feet.",
                    "本局かい？ 西の果樹園から、北の干潟へ。\nそこから東さ。足はふいて入るんだよ。")));

        // She has shut up shop, for the first time ever.
        Note(ma, Cast.MaTully, 1, "A note, in Ma's hand: \"Back tomorrow.\" It's underlined.\nBeside it stands a saucer, for coins.", "母さんの字で「明日、戻ります」。線が引いてある。\nとなりに、代金用の小皿。");
        // Lies unseen and does nothing until Ma has left; then it shows as a parcel, and goes for
        // good with CakeIsGiven. It sits in the gap of the counter, next to where she used to
        // stand.
        Add("Cake", 18, 10).When(null).IsNotSeen().On(EventLayer.BelowCharacters).When(Posts.HasLeft(Cast.MaTully), () =>
        {
            Text("A parcel for Duvo. No sender. It's still warm.", "デューヴォあての小包。差出人なし。まだ温かい。");
            Duvo("Anybody can have string.", "ひもなんて、誰でも持ってる。", Smiling);
            // Set by hand here, since this way doesn't go through Once as Ma's does.
            Set(CakeIsGiven);
            Give(CAKE);
        }).Shows("parcel").On(EventLayer.SameAsCharacters).Gone(CakeIsGiven);

        // She has three talks: the first until 17, the second from then on, and the last after
        // eight.
        Person(Cast.Sella, 13, 11, Up, () =>
        {
            Sella("One stamp, please.", "切手を一枚ください。");
            Ma("And the letter?", "で、手紙は？");
            Sella("No letter. Just the stamp.", "手紙はありません。切手だけ。");
            Wait(0.5);
            Sella("She's quick on her feet, your girl.", "足が速いんですね、あの子。", Glad);
        }).When(CLOCK >= 17, () =>
        {
            Sella("I have rather a lot of stamps now.", "切手がずいぶんたまりました。");
            Duvo("You could use one.", "一枚くらい、使ってみては？");
            Sella("Yes. One could.", "ええ。使えますね。", Surprised);
        }).AfterEight(() =>
        {
            Sella("You're out in the dark.\nHave you got something warm?", "暗い中を歩くんですね。\n何か、温かいものは？");
            Duvo("A cloak. Why?", "マントがあります。どうして？");
            Sella("No reason. One stamp, please.", "いえ、べつに。切手を一枚ください。");
        });

        Person(Cast.Villager(5), 7, 8, Up, "I sort by smell. This one's jam.", "ぼくは匂いで仕分けるんだ。これはジャム。")
            .AfterEight(() => Say("Outside smells different now.\nI'd file it under N.", "外の匂いが変わったよ。\n仕分けるなら「よ」の棚だね。"));
        Person(Cast.Villager(18), 5, 14, Down, "I'm in the queue.\nThere is no queue, but one likes to be early.",
            "並んでおります。\n列はありませんが、早いに越したことは。")
            .AfterEight(() => Say("I believe I am now late.\nIt's rather dashing.", "どうやら私、遅くなったようです。\nちょっと粋な気分ですな。"));

        // These signs are words without a picture. Paint puts the notice board, bookshelf,
        // pigeonholes and letterbox on the same tiles.
        Sign(6, 13, "POSTAGE\nLetter: 1 coin. Parcel: 2 coins.\nApology: free, but come in person.",
            "郵便料金\n手紙：一コイン　小包：二コイン\nおわび：無料。ただし本人が来ること。");
        Sign(15, 5, "\"Knots for Beginners\", \"Dogs, Vol. 1 to 9\",\n\"Wednesday: A Theory\".", "『はじめての結び目』『犬』全九巻、\n『水曜日、その仮説』。");
        Sign(2, 5, "A to C. Somebody's lunch is under B.", "あ行。「い」のところに誰かの弁当。");
        Sign(17, 17, "A letterbox inside a post office.\nFor people who can't wait.", "局の中のポスト。\n待てない人のために。");
        // The bell is the twelfth thing on the long counter, which starts at x 2, and 2 + 11 = 13.
        // Rearranging the counter's list means moving this too.
        Spot(13, 10, () => Text("A bell. Ma can hear it from anywhere,\nand be annoyed from anywhere.",
            "呼び鈴。母さんはどこにいても聞きつけ、\nどこにいても怒る。"));

        // Seven is the test for CLOCK >= 19 above. If the cake moves to another hour, so must
        // these words.
        void LookInAtSeven() => Counter("Look in again at seven.\nI'm trying something with eggs.",
            "七時になったら、また顔を出しな。\nたまごで、ちょっと試してることがある。");

        // The trade opens after the words, so nothing that is meant to be heard first can follow a
        // call to this.
        void Counter(string english, string japanese)
        {
            Ma(english, japanese);
            Trade(1);
        }
    }

    /// <summary>
    /// Doesn't touch CakeIsGiven itself: both of Ma's late pages hand that switch to Once together
    /// with this scene.
    /// </summary>
    private void TheCake()
    {
        Ma("There's a parcel for you. No sender.", "あんたに小包だよ。差出人はなし。");
        Duvo("It's warm. And it's your string.", "あったかい。それに、母さんのひもだ。", Doubtful);
        Ma("Anybody can have string.", "ひもなんて、誰でも持ってるよ。", Cross);
        Emote(ME, Mark.Silence);
        Ma("It's a long way, to all those places.\nYou were so small when you came.", "どこもかしこも遠いからね。\n届いたときは、あんなに小さかったのに。");
        Duvo("Where do I sign?", "サインは、どこに？", Smiling);
        Ma("Go on. Before it's cold.", "いいから行きな。冷めないうちに。", Glad);
        Give(CAKE);
    }
}
