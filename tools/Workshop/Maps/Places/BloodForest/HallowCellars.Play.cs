/*
 * Fills the cellars with what can be met, taken or read. Play sets out the stairs, foes, chests,
 * plants and signs, and leaves the apothecary to TheApothecary, whose question leads to the fight
 * in TheComplaint. Winning that fight sets ZIAM_SLEEPS, which the lady upstairs waits for; she in
 * turn sets ZIAM_IS_ASKED, and that empties the pantry here. The borrowed painting hangs on the
 * gallery's IS_WANTED in the same way.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class HallowCellars
{
    /// <summary>
    /// Part 4 of the quest that the house's ZIAM_IS_ASKED also belongs to, as part 1, so the two
    /// numbers must stay different.
    /// </summary>
    public static readonly Switch ZIAM_SLEEPS = Story.Quest(Gallery.LONG_LETTER, 4);

    private const int GOBLET = 1286, WITHERED = 26, VIOLET_SEAL = 1262, IRON = 9, NIGHT_MOSS = 11, SILVER = 13;

    protected override void Play()
    {
        // Both stair tiles lead to 39,25 in the house. The tiles that lead down again are on row
        // 24 there, so whoever comes up does not land on them.
        foreach (var x in (ReadOnlySpan<int>)[4, 5])
            Step(x, 6, () => Go(MapIds.HALLOW_HOUSE, 39, 25, Down));
        TheApothecary();
        Foe(TroopIds.HALLOW_FOOTMEN, 10, 19);
        Foe(TroopIds.HALLOW_FOOTMAN, 21, 17);
        Foe(TroopIds.HALLOW_WISPS, 5, 18);
        Chest(24, 10, Own(0), VIOLET_SEAL);
        Chest(24, 17, Own(2), DAY_STAMP);
        Node(IRON, "5,15 6,20");
        Node(SILVER, "17,15");
        Node(NIGHT_MOSS, "23,20");
        Prop($"painting {WITHERED}", 10, 4, () =>
        {
            Text("The family on a sofa, withered.\nIt has been sent down here to think.", "長椅子の上の、枯れた一家。\n反省のため、地下に送られたらしい。");
            If(Gallery.IS_WANTED, () =>
            {
                // Own(1) takes the painting off the wall, so it can be borrowed only once. Before
                // IS_WANTED the text is all there is, and the picture stays.
                Set(Own(1));
                Give(WITHERED);
            });
        }).Called($"Painting {WITHERED}").Gone(Own(1));
        Beckons(10, 3, Gallery.IS_WANTED, Own(1));
        Sign(7, 5, "A coffin, used as a wardrobe.\n\"For best.\"", "衣装だんす代わりの棺。\n「よそゆき」");
        Sign(13, 15, "A very good year. It was the only one.\nThe tap has been dripping since four.", "とてもいい年のワイン。ほかの年はない。\n栓が、四時からずっと漏れている。");
        Sign(22, 15, "\"Red.\" \"Redder.\" \"Don't ask.\"", "「赤」「もっと赤」「お聞きにならないで」");
        Sign(3, 17, "Somebody asleep inside would be a cliché.\nSomebody is doing a crossword.", "中で誰か寝ていたら、ありきたりだ。\n……クロスワードを解く音がする。");
        Sign(19, 5, "Pond water goes in on the left.\nOn the right it costs forty coins.", "左から池の水が入る。\n右から出ると、四十コイン。");
    }

    /// <summary>
    /// Three states in story order: selling drops, answering the complaint once a part of the
    /// letter quest is done, and asleep. The sleeping page comes last because the parts already
    /// done still count then, and it has to win over the complaint. He is gone altogether once he
    /// has been asked to dinner.
    /// </summary>
    private void TheApothecary()
    {
        Person(Cast.Ziam, 20, 7, Down, () =>
        {
            Ziam("Something for the nerves? For the pallor? For having read a wall?", "神経に効く薬？ 顔色に？ それとも、壁を読んでしまったほうの？", Glad);
            Ziam("Lifelong treatment. And such long lives!", "一生もののお薬です。しかも、みなさま長生きで！");
        }).When(PartsDone(Gallery.LONG_LETTER) >= 1, () =>
        {
            Ziam("You have the look of a complaint. I must warn you: I am far stronger than the butler, and I take my own drops.",
                "苦情のお顔ですな。ご忠告を。私は執事よりずっと強い。自分の薬を飲んでおりますから。");
            Ask(Cast.Ziam, "Not to be taken below level 25.", "レベル25未満の方は、お控えください。",
                ("We'll risk it.", "構いません。", TheComplaint), ("Another time.", "また今度。", null));
        }).When(ZIAM_SLEEPS, () => Murmur(Cast.Ziam, "Zzz… three times daily… zzz…", "ぐう……一日三回……食後に……")).Sleeps(Cast.Ziam)
            .Gone(HouseHallow.ZIAM_IS_ASKED);
        Beckons(20, 7, PartsDone(Gallery.LONG_LETTER) >= 1, ZIAM_SLEEPS);
        // The snores are a thing apart from the sleeper, so they need the same Gone, or they would
        // go on over an empty floor.
        Snores(20, 7, ZIAM_SLEEPS).Gone(HouseHallow.ZIAM_IS_ASKED);
    }

    private void TheComplaint()
    {
        Mira("You wrote that slab. They said \"please help\". You made it say \"tremble\".", "石板はきみの作だな。「助けて」と言われて、「おののけ」と書いた。", Cross);
        Ziam("\"Please help\" doesn't sell, madam. A curse sells. Monthly.", "「助けて」では売れないのです。呪いは売れる。毎月ね。");
        Duvo("And if somebody had come and helped?", "誰かが来て、助けてくれてたら？");
        Ziam("Then who'd need me?", "では、誰が私を頼ってくれるのです？", Surprised);
        Emote(ME, Mark.Sweat);
        Ziam("…A sample, perhaps.", "……では、試供品を。", Cross);
        // The switch is set among the changes of the fight, so he is already asleep when the talk
        // after it begins.
        BossFight(TroopIds.ZIAM, changes: () => Set(ZIAM_SLEEPS));
        Corin("Asleep, and without a remedy. It seems to work.", "薬なしで眠ってる。よく効いてるみたいだ。", Smiling);
        Duvo("A hundred years, and nobody asked him. What were you hoping for?", "百年も、誰も聞かなかったんだね。何を望んでいたの？", Sad);
        Murmur(Cast.Ziam, "Zzz… to be asked… to dinner, too… zzz…", "ぐう……私も……晩餐に……呼ばれたく……");
        Duvo("I'll take that upstairs. It's only one flight.", "それ、上に届けます。階段ひとつぶんだし。", Smiling);
        Give(GOBLET);
    }
}
