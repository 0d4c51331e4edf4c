/*
 * Sets out what can be used in the counting house and scripts the two scenes that carry its story.
 * Play places the exits, signs, chest and the spots before Arger's desk, and hands the longer
 * scripts over as methods. BackPay ends in a fight that sets ARGER_SLEEPS, and with that switch on
 * the same spots run ThirdLetter, which leaves for another map. Relieved is a scene waiting for
 * THIRD_LETTER_READ; it closes the chapter and sets HAS_SAT_DOWN, which retires it. The switches
 * are what links the stages, so changing one means checking each place that reads it.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class CountingHouse
{
    /// <summary>
    /// Set near the end of Relieved and handed to Gone there, so that the scene does not come round
    /// again.
    /// </summary>
    private static readonly Switch HAS_SAT_DOWN = Chapter(2, 6);

    /// <summary>
    /// The index tells this page's own switches apart. A second one needs another number, or the
    /// two would share one state.
    /// </summary>
    private Switch ChestOfWages => Own(0);

    protected override void Play()
    {
        // One step per tile of the doorway. Paint puts a way out four wide at 9,15, which covers
        // columns 9 to 12, so door and steps have to move together.
        foreach (var x in (ReadOnlySpan<int>)[9, 10, 11, 12])
            Step(x, 15, () => Go(MapIds.ARDEL_HALLS, 37, 9, Down));
        Person(Cast.Arger, 10, 7, Down).When(ARGER_SLEEPS).Sleeps(Cast.Arger).Sits();
        Someone[] clerks = [Extra(), Extra()];
        // Two tiles because the desk is two wide, at columns 10 and 11 of row 8. Both get the same
        // clerks array, so the scene uses the same two extras from either side. The stages are
        // listed as the story reaches them; keep that order, since nothing here turns ARGER_SLEEPS
        // off when THIRD_LETTER_READ comes on, and both can hold at once.
        foreach (var x in (ReadOnlySpan<int>)[10, 11])
            Spot(x, 8, () => BackPay(clerks)).When(ARGER_SLEEPS, ThirdLetter)
                .When(THIRD_LETTER_READ, () => Murmur(Cast.Arger, "Zzz… carry the one… zzz…", "ぐう……一、繰り上がって……ぐう……"))
                .When(Posts.HasLeft(Cast.Arger), () => Text("His chair is empty. A long sum lies on the ledger,\nand comes to a great deal of lamp oil.", "椅子は、からっぽ。台帳に、長い足し算。\n合計は、たいへんな量のランプの油。"));
        Snores(10, 7, ARGER_SLEEPS);
        Beckons(11, 8, ARGER_SLEEPS, THIRD_LETTER_READ);
        Relieved();
        Chest(18, 14, ChestOfWages, DAY_STAMP);
        // The signs lie on tiles that Paint furnishes, for instance the scales at 13,8 and the
        // number machine at 14,14. Moving a piece there leaves its text behind unless the sign
        // moves too.
        Sign(3, 6, "Who owes: everyone. Volume one.", "「借りのある者：全員」第一巻。");
        Sign(15, 6, "Whom we owe. It's very thin.\nThe pages have been sold.", "「当方が借りている相手」とても薄い。\nページは売られている。");
        Sign(5, 14, "Locked from the inside.\nMoney gets like that.", "内側から鍵がかかっている。\nお金も、長くいるとこうなる。");
        foreach (var x in (ReadOnlySpan<int>)[15, 16])
            Sign(x, 14, "\"Petty cash.\" It is.", "「けちな小銭」。そのとおりだ。");
        Sign(14, 14, "It counts whoever comes in.\nYou are number one.", "入ってきた人を数える機械。\nあなたが一人目。");
        Sign(13, 8, "Scales. On one side a coin, on the other side\na man's patience.", "天秤。片方にコイン、\nもう片方に、ひとりの男の忍耐。");
    }

    /// <summary>
    /// Takes the clerks from Play, since extras are made while the map is set up and this script
    /// only dresses and moves them. After the fight it ends on a hint, and the desk has to be used
    /// again to reach ThirdLetter.
    /// </summary>
    private void BackPay(Someone[] clerks)
    {
        Arger("Nine thousand and one… nine thousand and…\nNow I have to begin again!", "九千一、九千二……\n最初からやり直しではないか！", Cross);
        Duvo("Post. For the officer who relieves the gate guard.\nAnd a form nine, to be signed.", "郵便です。門番を交代させる士官あて。\nそれと、九番の書類に署名を。");
        Arger("Abolished! And the post, too! Do you know\nwhat it SAVED?", "廃止した！ 郵便もだ！ それで、いくら\n浮いたと思う？", Glad);
        Aldric("Sir. I am the gate guard.\nSo was my father. So was his, and his.", "閣下。門番は、私です。父も、祖父も、\n曽祖父も、そうでした。");
        Arger("…Rowan? But then I owe you… four lifetimes of…", "……ローワン？ ということは、未払いが……\n四世代ぶん……", Surprised);
        Wait(0.8);
        Sound("Coins");
        Arger("CLERKS!", "書記どもーッ！", Cross);
        // One row per clerk: who, starting column, and the way in. The first starts at column 6
        // and goes two right to 8, the second at 15 and goes two left to 13; both jump from row 7
        // down to 9, so they land on either side of the desk.
        foreach (var (clerk, x, way) in new[] { (clerks[0], 6, "right*2"), (clerks[1], 15, "left*2") })
        {
            Becomes(clerk, Cast.Creature("IOU"));
            Place(clerk, x, 7, Down);
            Send(clerk, $"ghost jump down*2 land jump {way} land face-player");
        }
        Sound("page turn");
        // Both routes are sent before this, so the IOUs move together, and they have to be in
        // place before they speak.
        Arrive();
        Say("We owe you. We owe you. We owe you.", "借りております。借りております。借りております。");
        // The clean-up goes in as changes of the fight, not as steps behind it: the IOUs vanish
        // and Arger falls asleep as part of its outcome.
        BossFight(TroopIds.ARGER, changes: () =>
        {
            Array.ForEach(clerks, clerk => Dismiss(clerk));
            Set(ARGER_SLEEPS);
        });
        Mira("His pen slid over the form. That counts as signed.\nHe's asleep on the ledger. Lift his cheek.",
            "ペンが書類の上をすべった。署名とみなす。\n台帳の上で寝ている。頬を持ち上げてくれ。");
        // The scene rests here, or the levels won in the fight would be handed out inside the letter.
    }

    /// <summary>The officer's post was passed on, and on, to whoever was left.</summary>
    private void ThirdLetter()
    {
        Sound("page turn");
        Mira("\"Officer of the gate: abolished. Duties pass to\nthe next in line.\" Who's that?", "「門の士官：廃止。職務は次の者が引き継ぐ」\n次の者とは？");
        Duvo("\"Rowan, A.\"", "「ローワン・Ａ」");
        Wait(1);
        Aldric("I am the officer who relieves me.", "私を交代させる士官は、私でした。", Surprised);
        Duvo("Then it's your letter. Sign here.\nNo, that's my hand.", "じゃあ、あなたへの手紙だよ。サインはここ。\nそれ、わたしの手。", Smiling);
        Sound("letter opened");
        // The passage into the letter has to run before Go leaves this map. THIRD_LETTER_READ is
        // not set here, and until it is on, the desk plays this scene again.
        Call(Shared.INTO_A_LETTER);
        Go(MapIds.LETTER_3, 3, 11, Right);
    }

    /// <summary>He puts the gate against the wall, very carefully, and looks for a chair.</summary>
    private void Relieved()
    {
        // Aldric is shown by several figures in turn: himself with the gate, then a man without
        // it, then one sitting. The gate becomes a figure of its own, so it can stay at the wall
        // while he walks off.
        Someone man = Extra(), gate = Extra().Shows("his gate"), sitting = Extra().Shows("Aldric sitting");
        // Lies below the characters, so that the sitting figure placed on it is drawn over the
        // stool.
        var stool = Prop("his stool", 13, 10).On(EventLayer.BelowCharacters);
        Scene(THIRD_LETTER_READ, () =>
        {
            var aldric = Out(Cast.Aldric, 10, 11, Right);
            Out(Cast.Mira, 9, 11, Right);
            FadeMusic(0.5);
            Walk(PLAYER, "face-left");
            Duvo("Aldric. It's for you.", "アルドリック。あなたあてだよ。");
            Aldric("\"You are relieved.\nThank you.\"", "「交代だ。\nありがとう」", EyesShut);
            Emote(aldric, Mark.Silence, 1.5);
            Music("Relieved At Last", 500);
            // From 10,11 two up and three left brings him to 7,9, facing up at 7,8, which is where
            // the gate is placed next. Change the route and both places below have to change.
            Walk(aldric, "ghost slower*2 up*2 left*3 face-up faster*2");
            Sound("gate", 50);
            Place(gate, 7, 8, Down);
            Becomes(man, ArdelProps.ALDRIC_WITHOUT_HIS_GATE);
            // The man without a gate appears on the very tile where Aldric stands, and only then
            // is Aldric dismissed, so there is no moment without him.
            Place(man, 7, 9, Up);
            Dismiss(aldric);
            // Six right and one down from 7,9 ends at 13,10, the tile of the stool. The sitting
            // figure can therefore take over there without a jump.
            Walk(man, "wait*3 face-down wait*2 face-left wait face-right wait ghost right*6 down wait*2");
            Walk(PLAYER, "face-right");
            Sound("squeak", 50, 70);
            Dismiss(man);
            PlaceAt(sitting, stool);
            Wait(2);
            // The Aldric that Out brought has been dismissed, and an extra sits in his place. His
            // lines from here on go through Offstage for that reason.
            Offstage(() => Aldric("So this is sitting.", "これが、座るということですか。", Smiling));
            Mira("Seven o'clock. I said seven. I'd like that noted.", "七時だ。七時と言ったろう。記録してくれ。");
            Duvo("Number four's an invitation. Gold edge. \"House Hallow,\nBlood Forest.\" Past the Orchards and the Low Shore.",
                "四通目は招待状。金の縁つき。「紅の森、ハロウ家さま」\n果樹園の先、干潟の北だね。");
            Offstage(() => Aldric("Might I come? Nobody has ordered it. I should just like to. And the first instalment of my wages is on the desk.",
                "ご一緒しても？ 誰の命令でもありません。ただ、そうしたいのです。給金の一回目も、そこの机にありますし。"));
            Duvo("What as? You've been relieved.", "何として？ もう、門番じゃないよ。", Smiling);
            Offstage(() => Aldric("I hadn't thought of that. One moment.", "それは、考えておりませんでした。少々お待ちを。", Surprised));
            ChoosesAClass(Cast.Aldric);
            // Has to follow ChoosesAClass, as it reads the class just chosen. Any choice but
            // Berserker gets the shorter line.
            If(Condition.IsA(Hero.ALDRIC, CharacterSpecializationClass.Berserker), () =>
            {
                Mira("Arger keeps an axe. Take it.\nHe only cut wages with it.", "アーガーのおのを、もらっていけ。給金を削るのに使っていただけだ。");
                Duvo("And bring the gate. We'll want a table.", "門も持ってきてね。テーブルになるから。", Glad);
            }, () => Duvo("Bring the gate.", "門も持ってきてね。", Glad));
            // The sitting figure and the gate are taken away between Dark and Light, so that
            // nobody sees them vanish.
            Dark();
            Dismiss(sitting);
            Dismiss(gate);
            Set(HAS_SAT_DOWN);
            Light();
            ShowChapter(3);
            Coins(900);
            QuestDone(5, 3);
            IsFollowedBy(THIRD_LETTER, FOURTH_LETTER);
            Quest(6);
        }).Gone(HAS_SAT_DOWN);
    }
}
