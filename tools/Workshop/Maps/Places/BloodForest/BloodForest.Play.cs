using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class BloodForest
{
    private static readonly (int X, int Y, int Number)[] PARASOLS = [(3, 28, 0), (25, 32, 1), (31, 27, 2)];

    private Switch ChestByThePool => Own(4);
    private Switch PipIsTaken => Own(5);
    private Switch CardIsFound => Own(6);

    protected override void Play()
    {
        Exit(17, 39, 2, Down, 18, 11, 1);
        Exit(32, 0, 2, Up, 51, 11, 68);
        foreach (var y in (ReadOnlySpan<int>)[21, 22])
            Step(0, y, () => Go(244, 28, y - 8, Left));
        foreach (var x in (ReadOnlySpan<int>)[18, 19])
            Door(x, 11, 245, x - 4, 27);
        Pillar(11, 36, 3);
        TheFootmen();
        SteadyHand();

        Person(Cast.Villager(13), 34, 3, Left, () => Text("Brenna's stairs? Four hundred steps.\nI'm resting before them. I've rested for years.", "ブレナの階段？ 四百段だよ。\nその前に、ひと休み。もう何年もね。"));
        Person(Cast.Villager(27), 15, 25, Down, () => Text("I count the leaves that fall. So far: none.\nI don't know where these come from.", "落ちた葉を数えてるの。いまのところ、ゼロ。\nじゃあ、これはどこから来たのかしら。"));
        Person(Cast.Villager(23), 24, 28, Right, () => Text("\"It's leaves,\" they told me.\nThen why does it say good morning?", "「葉っぱの色だ」と言われたよ。\nじゃあ、なんであいさつしてくるんだ？"));
        Foe(Cast.Creature("Vampire Spider"), 5, 27, 3430);
        Foe(Cast.Creature("Vampire Spider"), 26, 34, 3430);
        Foe(Cast.Creature("Silver Serpent"), 30, 28, 3431);
        Foe(Cast.Creature("Vampire Spider"), 9, 31, 3432);
        Chest(22, 31, ChestByThePool, 1202);
        Node(10, "12,25 7,20 28,18 20,27");
        Node(11, "14,36 29,31");
        Sign(20, 32, "North: House Hallow. Please don't.\nPlease do.", "北：ハロウ家。お越しにならないで。\nお越しください。");
        Sign(6, 20, "West: the Red Hollow. Family only.", "西：紅のくぼ地。ご親族さま専用。");
        Sign(30, 23, "North: Brenna's. Up. And then up.", "北：ブレナの店。上へ。そして、また上へ。");
        Spot(10, 31, () => Text("A stump with a hundred rings, all the same width.\nAnd then one that's a little wider.", "切り株。年輪が百本、みな同じ幅。\n最後の一本だけ、少し広い。")).When(PipIsTaken);
        Spot(21, 29, () =>
        {
            Text("A hollow stump. Somebody has posted something in it\nand hoped for the best.", "うろのある切り株。誰かが何かを投函して、\n祈ったらしい。");
            If(!CardIsFound, () =>
            {
                Give(POSTCARD);
                Give(GOLDEN_PIP);
                Set(CardIsFound);
                Set(PipIsTaken);
            });
        });
    }

    /// <summary>There has been no sun here for a hundred years. That's how one knows that it's waiting.</summary>
    private void TheFootmen()
    {
        foreach (var x in (ReadOnlySpan<int>)[17, 18, 19, 20])
            Person(Cast.Footman, x, 17, Down, () =>
            {
                Text("\"One does not approach without a parasol.\"", "「日傘なしでのお近づきは、ご遠慮ください」");
                Duvo("There isn't any sun here.", "ここ、日なんて差さないでしょ。", Doubtful);
                Text("\"Precisely. It's waiting.\"", "「さよう。待ち伏せております」");
                If(Condition.IsWithUs(Hero.MIRA), () =>
                {
                    Mira("I have an umbrella.", "傘ならある。");
                    Text("\"For one, madam. There are three of you, and a gate.\"", "「おひとり分です。皆さまは三名と、門がひとつ」");
                });
                Text("\"The spiders took ours. Three. Lilac.\nThey hang in them.\"", "「私どもの分は、クモに取られました。藤色の\n三本です。中で寝ているのです」");
            }).When(Count >= PARASOLS.Length, Enough).When(MAY_APPROACH).IsNotSeen().On(EventLayer.BelowCharacters);
        foreach (var (x, y, number) in PARASOLS)
            Spot(x, y, () =>
            {
                Text("A lilac parasol, upside down, full of web.\nYou fold it, and something inside says \"hey\".", "藤色の日傘が、逆さまに。中はクモの巣。\nたたむと、何かが「ちょっと」と言った。");
                Set(Own(number));
                Add(Count, 1);
                Sound("umbrella hits", 60);
            }).Shows("parasol").When(Own(number)).IsNotSeen().On(EventLayer.BelowCharacters);
    }

    private void Enough()
    {
        Text("\"Three! Lilac! …One for each of you.\nThe gate may walk in the middle.\"", "「三本！ 藤色！ ……皆さまに一本ずつ。\n門は、真ん中をお歩きください」");
        Aldric("Thank you. It burns easily.", "恐れ入ります。日に弱いもので。");
        Set(MAY_APPROACH);
        QuestDone(6, 1);
    }

    /// <summary>The coach has left, and its answer lies on the steps. There is a shorter way, over the branches.</summary>
    private void SteadyHand()
    {
        Switch isOnTheCoach = Story.Quest(22, 0);
        Person(Cast.Footman, 21, 15, Left).IsNotSeen().On(EventLayer.BelowCharacters).When(FOURTH_LETTER_READ, () =>
        {
            Text("\"The coach has left! The answer has not! 'We accept.'\nOne can't be late AND silent!\"", "「馬車は出ました！ 返事が出ておりません！『参ります』と。\n遅刻のうえ、無言とは！」");
            Duvo("Which way does it go?", "どの道を行ったの？", Determined);
            Text("\"Round the hollow. There's a short cut.\nIt's mostly in trees.\"", "「くぼ地を回って。近道はございます。\nおもに、木の上ですが」");
            If(!Story.Quest(22, 1), () =>
            {
                Quest(22);
                Set(Story.Quest(22, 1));
            });
            Ask(null, "The first branch is low, and creaks.", "最初の枝は低い。きしんでいる。",
                ("Jump where it creaks", "きしむほうへ跳ぶ", Falls),
                ("Jump where it doesn't", "きしまないほうへ跳ぶ", () =>
                {
                    Leap();
                    Ask(null, "Below, the coach. The next branch has an owl on it.\nThe one after has a view.", "下に馬車。次の枝にはフクロウ。\nその次の枝は、眺めがいい。",
                        ("Excuse me, owl", "フクロウさん、失礼", Falls),
                        ("The one with the view", "眺めのいいほうへ", () =>
                        {
                            Leap();
                            Ask(null, "The window of the coach is open by the width of a letter.\nIt's shaking. Or you are.", "馬車の窓が、手紙の幅だけ開いている。\n揺れている。それとも、自分が。",
                                ("Aim", "狙う", () => Text("You aim, and aim, and the coach goes by.", "狙って、狙って、馬車は行ってしまった。")),
                                ("Breathe out. Let go.", "息を吐く。放つ。", () =>
                                {
                                    Sound("bow shot");
                                    Wait(0.5);
                                    Sound("letterbox");
                                    Text("From inside: \"Oh! An ANSWER! …It's ours.\"", "中から声がした。\n「まあ、お返事！ ……うちのですわ」");
                                    Duvo("My hand didn't shake.\nIt always shakes when it matters.", "手、震えなかった。\n大事なときは、いつも震えるのに。", Surprised);
                                    Set(isOnTheCoach);
                                    QuestDone(22);
                                    Tutorial(Tutorials.SpecializationClassSelection);
                                    Do("/spec Duvo");
                                }));
                        }));
                }),
                ("Walk", "歩く", () => Text("By the time you'd be there, it would be Wednesday.", "着くころには、水曜日になってしまう。")));
        }).Looks(Cast.Footman, Left).On(EventLayer.SameAsCharacters).When(isOnTheCoach, () => Text("\"They will be late. But announced!\"", "「遅刻ではございます。しかし、お知らせずみです！」"));

        void Leap()
        {
            Sound("jump");
            Walk(PLAYER, "jump land");
            Sound("landing", 60);
        }

        void Falls()
        {
            Sound("falls");
            Shake(4, 0.4);
            Text("There was less branch than it looked.\nThe leaves are soft. They say sorry.", "見た目より、枝が足りなかった。\n葉っぱは柔らかい。しかも、謝ってくる。");
        }
    }
}

internal sealed partial class RedHollow
{
    private static readonly (int X, int Y, Direction Facing)[] PLACES = [(15, 11, Down), (7, 16, Right), (17, 17, Left), (13, 17, Right), (22, 16, Left)];

    protected override void Play()
    {
        foreach (var y in (ReadOnlySpan<int>)[12, 13, 14])
            Step(29, y, () => Go(243, 1, 22, Right));
        Cousins();
        Foe(Cast.Creature("Staring Eye"), 10, 12, 3441);
        Foe(Cast.Creature("Candle Wisp"), 21, 12, 3442);
        Foe(Cast.Creature("Vampire Spider"), 8, 21, 3440);
        Chest(19, 8, Own(5), 1194);
        Node(10, "13,14 21,21 7,12");
        Sign(16, 7, "A clock that says eight. It has been ready\nfor a hundred years.", "八時を指す時計。\n百年前から、準備はできている。");
        Sign(22, 14, "A harp. The leaves have tuned it.\nThey prefer minor.", "竪琴。葉っぱが調律した。\n短調が好みらしい。");
        Spot(12, 7, () => Text("A coffin, used as a wardrobe. Evening dresses.\nOne postcard, from somebody who got the address wrong.", "衣装だんす代わりの棺。夜会服。\nそれと、住所違いの絵はがきが一枚。")).When(Own(6));
        Spot(23, 17, () =>
        {
            Text("Hats. And, under the hats, a postcard.", "帽子。帽子の下に、絵はがき。");
            Give(POSTCARD);
            Set(Own(7));
        }).When(Own(7), () => Text("Hats.", "帽子。"));
    }

    /// <summary>Four of them come to dinner. The fifth has found out about sunsets.</summary>
    private void Cousins()
    {
        (string English, string Japanese, string Answer, string Antwort)[] lines =
        [
            ("We don't go out. We went out in my youth.\nIt was Tuesday then, too.", "外出はしませんの。若いころ、一度しました。\nそのときも、火曜日でした。", "A card! With a crest! Is it… tonight?\nI shall need nine minutes and a sash.", "お名刺！ 紋章つきの！ ……今夜ですの？\n九分と、飾り帯をちょうだい。"),
            ("I'm standing in it up to the knee.\nIt's leaves. We've agreed that it's leaves.", "ひざまで浸かっております。\n葉っぱです。そういうことに、なっております。", "Dinner? With SOUP? I remember soup!\nIt was flat and it lay down.", "晩餐？ スープも？ 覚えておりますとも！\n平らで、横になっておりました。"),
            ("We were invited once. To a duel. It rained off.\nNo, it didn't. Nothing does.", "一度、招待されました。決闘に。雨で流れて……\nいや、流れていない。何ひとつ。", "I'll come if I may sit beside somebody new.\nI've heard all of theirs.", "新しい方のお隣なら、参りましょう。\n身内の話は、聞き飽きました。"),
            ("If you see my sister, tell her that I'm not\nspeaking to her. She's over there.", "妹を見かけたら、口をきかないと\n伝えてください。あそこにおります。", "Is my sister coming? …Then I'll come.\nSomebody has to not speak to her.", "妹も行くのですか？ ……なら、参ります。\n誰かが口をきかないでやらないと。"),
            ("Behind that gap in the leaves something happens.\nIt goes orange. Then it goes violet.", "あの葉の隙間で、何かが起きるのです。\nだいだい色になり、それから、すみれ色に。", "Thank you. No. I've waited for a sunset all my life,\nand now there's one. Tell them I'm happy.", "ありがとう。でも、行きません。生涯、夕焼けを\n待っていたのです。幸せだと、お伝えください。"),
        ];
        for (var i = 0; i < PLACES.Length; i++)
        {
            var (line, comes, stays) = (lines[i], Own(i), i == PLACES.Length - 1);
            var cousin = Person(i % 2 == 0 ? Cast.Cousin : Cast.OtherCousin, PLACES[i].X, PLACES[i].Y, PLACES[i].Facing, () => Text(line.English, line.Japanese));
            cousin.When(HAS_THE_CARD, () =>
            {
                Sound("paper folds", 60);
                Text(line.Answer, line.Antwort);
                Set(comes);
                Add(Count, 1);
            }).When(comes, () => Text("(Watching it go violet, with a hand on the heart.)", "（胸に手を当てて、すみれ色になるのを見ている）"));
            if (!stays)
                cousin.IsNotSeen().On(EventLayer.BelowCharacters);
        }
    }
}
