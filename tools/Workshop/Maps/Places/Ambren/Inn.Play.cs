/*
 * Runs the inn and the errand of Bess's lost cat. Talking to Bess checks the cat's switches before
 * she trades: one scene reports the cat missing and opens the quest, the other brings her home,
 * gives the reward and closes it. The bowl and the cat herself wait for the switch set by that
 * second scene.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class AmbrenInn
{
    private const int DOLL = 1284;

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[8, 9, 10])
            Step(x, 12, () => Go(MapIds.AMBREN, 11, 15, Down));
        // The order of the checks decides what she says. Found kittens come first and replace her
        // usual line; the news of the missing cat follows that line; the trade comes last. Both
        // scenes end in Leave, so the shop doesn't open straight after them, and the switch each
        // one sets lets the next talk go past it.
        var bess = Person(Cast.Bess, 5, 9, Right, () =>
        {
            If(CatFlap.KITTENS_ARE_FOUND & !CatFlap.IS_HOME, () =>
            {
                TheCatIsFound();
                Leave();
            });
            ByTheHour(
                () => Bess("Darkness, ten coins an hour.\nSnoring included. The post sleeps free.", "暗やみ、一時間十コイン、いびき込み。\n郵便屋さんは、ただよ。"),
                () => Bess("Have you seen outside? It's giving it away!\nFor nothing!", "外を見た？ ただで配ってるの！\n暗やみを！", Surprised));
            If(LESSON_IS_OVER & !CatFlap.IS_MISSED, () =>
            {
                TheCatIsMissed();
                Leave();
            });
            Trade(2);
        });
        Note(bess, Cast.Bess, 2, "A note: \"Gone to see a hole about some dark.\nPillows on the left. Coins in the saucer.\"", "「暗やみの件で、穴を見にいってます。\n枕は左。お代は小皿へ」");
        Prop("bowl", 7, 11, () => Text("\"MARMALADE\". It's full, and has been for some time.", "「マーマレード」。ずっと山盛りのままだ。"))
            .When(CatFlap.IS_HOME, () => Text("\"MARMALADE\". Beside it, a thimble: \"PEEL\".", "「マーマレード」。となりの指ぬきに「ピール」。"));
        // The cat appears only once CatFlap.IS_HOME is set, next to her bowl at 7,11, whose text
        // changes with the same switch.
        Latecomer(Cast.Cat, 6, 11, Right, CatFlap.IS_HOME, () => Sound("meow"));

        Person(Cast.Villager(12), 12, 9, Right, "I paid for two hours of night\nand spent them looking at it.",
            "夜を二時間買ったんだけど、\nずっと眺めてたら終わっちゃった。")
            .AfterEight(() => Say("I've seen the real one now.\nBess's comes with a pillow.", "本物を見てきたよ。\nベスのほうは、枕つき。"))
            .AfterTheStars(() => Say("I've seen the real one now.\nBess's had fewer holes in it.", "本物を見てきたよ。\nベスのほうが、穴は少なかったね。"));
        Sign(3, 5, "Shh. Somebody is using this darkness.", "しーっ。この暗やみは使用中。");
        Sign(10, 5, "A bed with the curtain open.\nIt looks embarrassed.", "カーテンの開いたベッド。\nばつが悪そうだ。");
        Sign(13, 3, "Portrait of the founder. Her eyes are shut.", "創業者の肖像。目を閉じている。");
        Sign(2, 8, "Warm milk, three years. Warm milk, nine years.", "ホットミルク三年もの、九年もの。");
    }

    /// <summary>
    /// Called from Bess's talk once the lesson is over. IS_MISSED is set at the end, which keeps
    /// this scene from being played again.
    /// </summary>
    private void TheCatIsMissed()
    {
        Bess("You haven't seen my Marmalade? Four legs.\nLooks at you as if you owed her.",
            "うちのマーマレードを見なかった？ 四本足で、\n貸しがあるような顔の。");
        Bess("She's never looked at another house.\nAnd she'd got so nice and round.",
            "よその家には見向きもしない子なの。\nいい具合に丸くなってきたところで。");
        Duvo("Where did she go in last?", "最後に入ったのは、どこ？");
        Bess("Under us. There's a flap behind the lodger.\nI've been as far as my shoulders.",
            "床下よ。間借り人の奥に、猫の戸があるの。\nあたしは肩まで行ったわ。", Cross);
        Set(CatFlap.IS_MISSED);
        Quest(CatFlap.QUEST);
    }

    /// <summary>
    /// Played when the kittens are found and the cat isn't home yet.
    /// </summary>
    private void TheCatIsFound()
    {
        Duvo("She's well. She has six kittens.\nAnd, um. Six names.", "元気です。子猫が六匹。\nそれと、その、名前が六つ。", Doubtful);
        Emote(ME, Mark.Silence);
        Bess("Six suppers. So that's the roundness.\nPart of it.", "ごはんも六回。どうりで丸いわけだわ。\n半分は。", Surprised);
        Duvo("Shall I tell her to choose?", "どこか一軒に決めさせます？");
        Bess("No. Who has six homes can come home six times.\nTell her the flap is open.",
            "いいの。家が六つなら、六回帰ってこられる。\n「戸は開いてるよ」って伝えて。", Glad);
        Sound("meow");
        // Set before the pause and Bess's greeting, so that the cat is already standing in the
        // room when she is spoken to. It also closes the condition that leads into this scene.
        Set(CatFlap.IS_HOME);
        Wait(0.6);
        Bess("…There you are. What's that you've dragged in?\nIt's got a label. It must be for the post.",
            "……おかえり。何をくわえてきたの？\n荷札つきね。じゃあ、郵便屋さんのだわ。", Glad);
        Give(DOLL);
        QuestDone(CatFlap.QUEST);
    }
}
