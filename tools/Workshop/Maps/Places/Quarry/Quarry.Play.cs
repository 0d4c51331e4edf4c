/*
 * Sets the quarry going, from the Post Road at the bottom to the wyvern's shelf at the top. Play
 * puts down exits, foes and ore, and calls one method for each stretch of the climb. Nearly
 * everybody's talk is a first speech and a chain of conditions, where the last one that holds
 * wins, so a chain has to follow the order of the story. The page's own switches keep scenes from
 * playing twice. BEDROOM_IS_DARK, set in GoodNight, opens the way into KoboldDeep.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Quarry
{
    /// <summary>
    /// KoboldDeep has a COPPER of its own, also 5. Change one and the other must follow, or the two
    /// pages grow different ore.
    /// </summary>
    private const int COPPER = 5, CHALK = 6, CLAY = 8;

    /// <summary>
    /// A new switch needs a number that nobody has. 4 is taken as well, though it has no name here:
    /// the drawers in TheBedroom use Own(4) directly.
    /// </summary>
    private Switch SawTheSeam => Own(0);
    private Switch BagIsGone => Own(1);
    private Switch TinIsOpen => Own(2);
    private Switch HeardNib => Own(3);
    private Switch OttilHasLooked => Own(9);

    protected override void Play()
    {
        Exit(12, 97, 2, Down, MapIds.POST_ROAD, 9, 1);
        Exit(12, 0, 2, Up, MapIds.WYVERNS_SHELF, 11, 18);
        Pillar(14, 94, 7);
        Ledge("16,58 17,58 18,58 19,58 16,55 17,55 18,55 19,55 16,53 17,53 18,53 19,53");
        FirstSight();
        TheYard();
        TheWorks();
        TheWyvern();
        TheBedroom();
        Ghostwriter();

        Foes(TroopIds.QUARRY_DIGGERS, "13,75 5,33");
        Foes(TroopIds.QUARRY_NURSE, "21,62 12,49 17,36");
        Node(COPPER, "24,72 1,44 24,30");
        Node(CHALK, "10,71 23,59 0,30 1,18");
        Bottles(11, "7,62");
        Node(CLAY, "9,61");
    }

    /// <summary>All five terraces, up to where the rock glows. It snores.</summary>
    private void FirstSight() => Opening(SawTheSeam, () =>
    {
        // The camera goes up to the glowing rock, waits for the snore, and comes back before
        // anyone speaks. The shake doesn't wait, so the "SHHHH!" falls while the ground still
        // trembles.
        Wait(0.4);
        Look(Up, 78, 6);
        Sound("snore", 40, 70);
        Wait(2);
        LookBack(7);
        Duvo("That wall up there. Did it just… breathe?", "あの上の壁……今、息をした？", Surprised);
        Aldric("Walls do, Miss Vessane.\nOne has to stand beside them for a while.", "壁は息をしますよ。\n長くとなりに立っていれば、分かります。");
        Shake(2, 0.4, wait: false);
        Say("SHHHH!", "しーーーっ！");
    });

    private void TheYard()
    {
        Person(Cast.Ottil, 19, 90, Down, () =>
        {
            Say("The stores are Dorrick's. He's up at the seam.\nSo I'm Dorrick.", "店はドリックのもの。本人は上の赤い層。\nだから今は、あたしがドリック");
            // The remark about the bow, and the lesson after it, come once. Trade stands outside
            // the block, so the shop opens at every talk.
            Once(OttilHasLooked, () =>
            {
                Say("Call that a bow? And that sword's an heirloom. I've iron and trimmings for both. The anvil's free.",
                    "それが弓？ その剣も骨董品だね。\n両方ぶんの鉄と材料があるよ。金床はただ");
                TutorialFirst(Tutorials.UpgradingGear);
            });
            Trade(4);
        }).When(SECOND_LETTER_READ, () =>
        {
            Say("He's staying down there till the wall is back.\nSo I'm still Dorrick. The beard itches.",
                "壁が直るまで、下にいるってさ。\nだからまだドリック。ひげがかゆいよ");
            Trade(4);
        });
        Spot(19, 91, () =>
        {
            // The lesson is offered here as well as by Ottil, so a player who walks straight to
            // the anvil gets it before crafting.
            TutorialFirst(Tutorials.UpgradingGear);
            Do("/craft");
        }).Called("Anvil");

        // 18 is six in the evening. The talk for after eight comes later in the chain because the
        // clock can still be past 18 by then, and the overtime would hide it if the order were
        // turned round.
        Person(Cast.Quarryman, 2, 94, Up, "The whistle went at five. We never knew it could.\nNow we're off. How does one do that?",
            "五時に笛が鳴ったんだ。鳴るとは知らなかった。\nで、仕事じまいって、どうやるんだ？")
            .Sits().When(CLOCK >= 18, () => Say("It's gone six! That's overtime.\nI'm sitting overtime.", "六時をすぎた！ 残業だな。\n残業で座ってる。"))
            .AfterEight(() => Say("It's dark. They say that's when one goes home.\nWhere do I live?",
                "暗くなった。こうなると、家に帰るんだとさ。\n……おれの家、どこだ？"));
        Person(Cast.OtherQuarryman, 6, 94, Up, "Grandfather began this shift.\nHe said it would be a short one.",
            "この勤務は、じいさんが始めた。\n今日は短いぞ、と言ったそうだ。").Sits()
            .AfterEight(() => Say("Grandfather's shift is over. I signed him out.\nHe'd have liked that.",
                "じいさんの勤務は、これで終わり。名簿に印をつけたよ。\n喜んだろうな。"));
        Sign(15, 88, "DAYS WITHOUT AN ACCIDENT: 0.\nThere haven't been any days.", "無事故：〇日。\nまだ一日も終わっていない。");
        Sign(10, 85, "SHH.\nAnd smaller, underneath: \"Please.\"", "しーっ。\nその下に小さく「頼む」");
        Sign(2, 89, "CANTEEN. Today: soup.\nTomorrow: to be announced.", "食堂。本日：スープ。\n明日：未定。");
        Sign(9, 92, "The soup went on before the shift did.\nIt's nearly ready.", "このスープは、勤務より先に火にかけた。\nもうすぐできる。");
    }

    private void TheWorks()
    {
        Person(Cast.OtherQuarryman, 16, 78, Down, "I walk in the wheel. Nine miles since lunch.\nSame view.",
            "車輪の中を歩くのがおれの仕事。昼から四里。\n景色は変わらない。")
            .AfterEight(() => Say("The view has CHANGED. I nearly fell out.", "景色が変わった。落っこちるかと思った。"));
        Person(Cast.Quarryman, 12, 62, Left, "Feet in the water, and nothing to do. Going up?\nWe jump. The stairs are planned for tomorrow.",
            "足は水の中、用事なし。上へ行く？\nなら跳びな。階段は、明日作る予定だ。")
            .AfterEight(() => Say("They say it'll be tomorrow soon.\nI may have to build those stairs.",
                "もうじき明日が来るらしい。\n本当に階段を作る羽目になりそうだ。"));
        // The rain comes last in this chain, so its line takes the place of the supper one when
        // both hold.
        Person(Cast.Quarryman, 2, 46, Right, "We started on this one before lunch.\nThere's been no lunch.", "昼めし前に切りはじめたんだ。\n昼めしは、まだだ。")
            .AfterEight(() => Say("Supper, they call it. It's lunch.\nI'd know it anywhere.", "夕めしと呼ぶらしいが、あれは昼めしだ。\nひと目で分かった。"))
            .AfterTheRain(() => Say("There's more soup than when I started.", "食べてるのに、汁が増えていく。"));
        Person(Cast.OtherQuarryman, 6, 46, Left, "He pulls. Then I pull. Nobody pushes.\nThat's saws. That's marriage, too.",
            "あいつが引く。おれが引く。誰も押さない。\nのこぎりはそうだ。夫婦もそうだ。");
        Person(Cast.Sculptor, 18, 48, Left, () =>
        {
            Say("It's the mayor. He's been posing since Tuesday.\nI've got as far as the ankle.",
                "町長だよ。火曜からずっとポーズをとってる。\nわたしは、足首まで来た。");
            Say("He says he's got cramp.\nI said: so has marble.", "つったと言うから、\n大理石もそうだと言ってやった。");
        }).AfterEight(() => Say("The mayor has gone to bed.\nI'm doing him from memory. He's much taller.",
            "町長は寝に帰った。あとは記憶で彫る。\nずいぶん背が伸びたよ。"));
        Sign(18, 46, "Hammers. Each of them wears a small pillow.", "ハンマー。どれも小さな枕をつけている。");
        Sign(18, 30, "QUIET! KOBOLDS!\nIt's the kobolds who are shouting it.", "「静かに！ コボルドがいます！」\n叫んでいるのは、コボルドだ。");
    }

    /// <summary>The post of the quarry goes up by crane, and then farther up than anybody had in mind.</summary>
    private void TheWyvern()
    {
        // The bag hangs here until BagIsGone, and then it has a state that isn't seen. The scene
        // below sets that switch while it is running, which is what makes the bag disappear before
        // the player's eyes.
        Prop("mailbag", 13, 34).On(EventLayer.AboveCharacters).When(BagIsGone).IsNotSeen();
        // Two cells side by side carry the same scene, so the player can't slip past on one of
        // them. Both go with BagIsGone, and whichever is trodden first uses up the other.
        foreach (var x in (ReadOnlySpan<int>)[4, 5])
            Step(x, 38, () =>
            {
                Sound("gust");
                // The tint doesn't wait, so the sky darkens while the shadow is already coming in.
                Tint(80, 78, 96, 90, 0.5, wait: false);
                ShowPicture(1, "Wyvern Shadow", 520, 20);
                MovePicture(1, 190, 110, 1.1);
                Sound("wings");
                // The bag goes between the two flights: the shadow has come from 520,20 to
                // 190,110, and then it leaves for -190,-60. The picture is erased out there, past
                // the left edge, where nobody sees it end.
                Set(BagIsGone);
                Sound("thrown", 60);
                MovePicture(1, -190, -60, 1.2);
                ErasePicture(1);
                Call(Shared.DARKNESS_LIFTS);
                Say("There goes the post! Up the long ladder, to her nest.\nSame as every day. Well. As today.",
                    "郵便が行っちまった！ 長いはしごの上の、あいつの巣だ。\n毎日こうさ。まあ、今日一日だが。");
                Duvo("That was a wyvern.", "今の、ワイバーンだよね。", Surprised);
                Aldric("She did not knock.", "ノックもなしに。", Cross);
            }).Gone(BagIsGone);
        // WYVERN_SLEEPS stands after BagIsGone, which is still on when the bill comes home. The
        // other way round, he would go on complaining about the nest.
        Person(Cast.Quarryman, 12, 36, Right, "All our post goes up by crane.\nNobody would do the ladder with a bag.",
            "うちの郵便は、クレーンで上げるんだ。\nかばんを持ってはしごは、誰もやりたがらない。")
            .When(BagIsGone, () => Say("She sits on them. We think she thinks they'll hatch.\nMine was only a bill.",
                "かばんの上に座るんだ。かえると思ってるらしい。\nおれのは、ただの請求書なんだが。"))
            .When(WYVERN_SLEEPS, () => Say("My bill! You brought it back!\n…You needn't have.",
                "おれの請求書！ 取り返してくれたのか！\n……そこまでしなくても。"));
    }

    /// <summary>They dug on, through the red seam and the wallpaper behind it.</summary>
    private void TheBedroom()
    {
        // Dorrick and Nib both lead into TheQuarrel, and HeardNib is set in it, so it plays once,
        // whichever of them is spoken to first. After that each has a short line of their own.
        // With the curtain in hand, either of them starts GoodNight.
        Person(Cast.Dorrick, 13, 15, Right, () => If(HeardNib, () => Dorrick("I've put the pickaxe down. It's a start.", "つるはしは、置いたよ。まずは、そこからだ。"), TheQuarrel)).When(CURTAINS_ARE_BACK, GoodNight).Gone(BEDROOM_IS_DARK);
        // Nib stays when Dorrick goes, so her chain is the longer one. CURTAINS_ARE_BACK is not
        // switched off here; the dark bedroom has to come after it, or she would ask for the
        // curtain again.
        Person(Cast.Nib, 18, 15, Left, () => If(HeardNib, AsksForACurtain, TheQuarrel))
            .When(CURTAINS_ARE_BACK, GoodNight)
            .When(BEDROOM_IS_DARK, () => Nib("Wipe your feet. The foreman's gone ahead,\nin his socks, to say sorry.",
                "足をふいて。監督は先に行った。\n靴下で、謝りに。"))
            .When(SECOND_LETTER_READ, () => Nib("Shh.", "しーっ。", Glad))
            .AfterEight(() => Nib("The alarm went at eight. We've earned that. Now eight hours' work, in the dark, like decent people.",
                "目覚ましが、八時に鳴った。やっとだよ。これから八時間働くの。暗いところで、まっとうにね。", Glad));
        foreach (var x in (ReadOnlySpan<int>)[14, 15, 16, 17])
        {
            // The rod has an unseen state first and shows itself when the bedroom is dark. It
            // hangs above the characters, two rows over the curtain, so the player passes under
            // it.
            Add("Curtain rod", x, 11).When(null).IsNotSeen().On(EventLayer.AboveCharacters).When(BEDROOM_IS_DARK).Shows("curtain rod");
            // Four cells close the hole in the wall. Until it is dark they give Duvo's remark and
            // lead nowhere; afterwards they show a curtain, and walking into any of them goes
            // through.
            Spot(x, 13, () => Duvo("Somebody's wallpaper. Somebody's bed.\nI'd rather be asked in.", "誰かの壁紙。誰かのベッド。\n招かれてからにしよう。"))
                .When(BEDROOM_IS_DARK, () =>
            {
                Sound("Clothcraft", 60);
                // Arrives on row 29, two above the cells on row 31 that lead back out. Land on
                // those and the player would be on the threshold again at once.
                Go(MapIds.KOBOLD_DEEP, 18, 29, Up);
            }).Shows("flowered curtain").IsWalkedInto();
        }

        Sleeper(7, 18, "\"Zzz. …No. I'm only practising.\"", "「ぐう。……違う。練習してるだけ」");
        Sleeper(10, 18, "\"One sheep. One sheep. One sheep.\nIt won't jump. It says it's too bright.\"",
            "「羊が一匹。羊が一匹。羊が一匹。\nまぶしいから跳ばないって言うの」");
        Sleeper(20, 19, "\"Could you draw the curtain? …Ah. No curtain.\nNo wall, either.\"",
            "「カーテン閉めてくれる？ ……ああ。ないんだった。\n壁もないんだった」");
        Sleeper(12, 21, "\"We're not here. We're asleep.\nTell the light.\"", "「ここにはいません。寝てます。\n光にも、そう言って」");
        Sleeper(15, 21, "\"Wake me when it's time to be woken.\"", "「起こしていい時間になったら、起こして」");
        Sleeper(22, 23, "\"I had a room with a view of nothing at all.\nI miss it.\"", "「何も見えない部屋だったの。\nあの眺めが恋しい」");
        Sign(5, 16, "Forty nightcaps. One sock.", "ナイトキャップ四十。靴下、片方。");
        // The postcard comes out the first time, and Own(4) remembers it. From then on the second
        // text is used.
        Cache(23, 16, Own(4), POSTCARD,
            () => Text("A kobold's drawers. Socks, socks,\nand a postcard that came through the ceiling.",
                "コボルドのたんす。靴下、靴下、\nそれと天井から降ってきた絵はがき。"),
            () => Text("Socks, socks.", "靴下、靴下。"));
        Sign(24, 19, "It's off. It's the only thing up here that is.", "消えている。この上で暗いのは、これだけだ。");

        // Makes a bed with its sleeper's own words. When the bedroom is dark the beds turn empty
        // together and share one text, so a new sleeper needs no more than a place and a line.
        void Sleeper(int x, int y, string english, string japanese) =>
            Prop("kobold in bed", x, y, () => Text(english, japanese))
                .When(BEDROOM_IS_DARK, () => Text("Still warm. They've gone in.", "まだ温かい。中へ戻ったのだ。")).Shows("empty bed");
    }

    private void TheQuarrel()
    {
        Dorrick("We always stopped at the red seam.", "昔から、赤い層で止めてたんだ。");
        Dorrick("Nobody knew why, so we went on.", "なぜかは誰も知らん。だから掘った。");
        Nib("You dug into our bedroom.", "うちの寝室を掘ったの。", Cross);
        Dorrick("We thought it was a wall.", "壁だと思ったんだ。", Surprised);
        Nib("It WAS a wall.", "壁だったの。", Cross);
        Duvo("Letter for the foreman.", "現場監督あてに、お手紙です。");
        Dorrick("Read it to me. Quietly.", "読んでくれ。小声で。");
        Duvo("I only read the outside. \"To the Foreman,\nat the far end of the gallery.\"", "読むのは宛名だけ。\n「坑道のいちばん奥　現場監督さま」");
        Nib("That's under my bed.", "それ、わたしのベッドの下。", Surprised);
        // From here on neither of them starts the quarrel again. The request for a curtain is a
        // method of its own because Nib repeats it at later talks, word for word.
        Set(HeardNib);
        Nib("Eight hours' work, eight hours' sleep.\nWe're owed the sleep.", "八時間働いて、八時間眠る。\n眠るほうが、まだなの。");
        AsksForACurtain();
        Dorrick("Had.", "あった、だな。");
    }

    private void AsksForACurtain() => Nib("Nobody goes in until it's dark in there. Get a curtain.\nThe Springs have them, east of the Post Road.",
        "暗くなるまで、誰も入れない。カーテンを持ってきて。\n街道の東の、泉にあるよ。");

    /// <summary>Nobody in this land has ever said it before.</summary>
    private void GoodNight()
    {
        // Whoever comes with the curtain in hand has yet to hear what it is for.
        Once(HeardNib, () =>
        {
            // The short form of TheQuarrel, for a player who never had the long one.
            // CURTAINS_ARE_BACK puts GoodNight in its place, so it can't be heard any more. If
            // HeardNib is already on, the scene starts with the curtain.
            Duvo("Letter for the foreman, \"at the far end of the gallery\".", "「坑道のいちばん奥　現場監督さま」に、お手紙です。");
            Dorrick("That's me. We always stopped at the red seam.\nNobody knew why, so we went on.",
                "おれだ。昔から赤い層で止めてたんだが、\nなぜかは誰も知らない。だから掘った。");
            Nib("You dug into our bedroom. The far end is under my bed.\nNobody goes in until it's dark in there.",
                "うちの寝室を掘ったの。いちばん奥は、わたしのベッドの下。\n暗くなるまで、誰も入れないよ。", Cross);
        });
        Duvo("We've brought a curtain. It's flowered.", "カーテンを持ってきたよ。花柄だけど。");
        Nib("Is it thick?", "厚い？");
        Duvo("Very.", "とても。");
        Nib("Nobody's perfect. Hang it up.", "花柄は、まあいいや。かけて。");
        Take(SPARE_CURTAIN);
        // The screen is dark while BEDROOM_IS_DARK is set. That one switch hangs the curtain and
        // its rod, empties the beds and takes Dorrick away, and Light comes after it so that
        // nobody sees them jump. Keep Set between Dark and Light.
        Dark();
        Sound("Clothcraft");
        Wait(1);
        Sound("great yawn");
        Wait(1.5);
        Set(BEDROOM_IS_DARK);
        Light();
        Nib("Good night.", "おやすみ。", Glad);
        Wait(1);
        Duvo("What does one say to that?", "……なんて返せばいいの？", Surprised);
        Nib("The same. You'll pick it up.", "おんなじ。すぐ慣れるよ。");
        Nib("Your foreman's gone in, in his socks.\nThrough the curtain and straight on.", "監督は、靴下で中に入ったよ。\nカーテンをくぐって、まっすぐ奥。");
    }
}
