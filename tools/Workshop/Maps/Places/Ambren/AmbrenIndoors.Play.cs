/*
 * Gives the rooms drawn by Paint their exits, people and readable things, one method to a room.
 * Nothing here draws furniture: steps, spots and signs are laid by number over what Paint has put
 * there, so both halves of the class must change together. Letters handed over are remembered in
 * story switches, and When picks what a person or spot says from those switches or from the clock.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class AmbrenIndoors
{
    /// <summary>
    /// The four methods share no state and touch different rows of the page, so their order doesn't
    /// matter.
    /// </summary>
    protected override void Play()
    {
        TheInn();
        TheBakery();
        TheTailor();
        TheLodger();
    }

    private void TheInn()
    {
        // These tiles are the width of the way out that Paint puts at 8,12, in the row just below
        // the floor. Column 11 and row 15 are the tile before the inn's door in town.
        foreach (var x in (ReadOnlySpan<int>)[8, 9, 10])
            Step(x, 12, () => Go(9, 11, 15, Down));
        // From 20 on the clock, with 20 itself included, the second talk applies. Both end in the
        // same Trade(2), so the hour changes her words and not the shop she opens.
        Person(Cast.Bess, 5, 9, Right, () =>
        {
            Bess("Darkness, ten coins an hour.\nThe snoring is included.", "暗やみ、一時間十コイン。\nいびき込みよ。");
            Trade(2);
        }).When(CLOCK >= 20, () =>
        {
            Bess("Have you seen outside? It's giving it away!\nFor nothing!", "外を見た？ ただで配ってるの！\n暗やみを！", Surprised);
            Trade(2);
        });
        Person(Cast.Villager(12), 12, 9, Right, () => Text("I paid for two hours of night\nand spent them looking at it.", "夜を二時間買ったんだが、\nずっと眺めてたら終わっちまった。"));
        // A sign holds only words and relies on Paint for something to look at, here the canopy
        // bed put at 2,5. Moving the furniture leaves the words behind.
        Sign(3, 5, "Shh. Somebody is using this darkness.", "しーっ。この暗やみは使用中。");
        Sign(10, 5, "A bed with the curtain open.\nIt looks embarrassed.", "カーテンの開いたベッド。\nばつが悪そうだ。");
        Sign(13, 4, "Portrait of the founder. Her eyes are shut.", "創業者の肖像。目を閉じている。");
        Sign(2, 8, "Warm milk, three years. Warm milk, nine years.", "ホットミルク三年もの、九年もの。");
    }

    private void TheBakery()
    {
        foreach (var x in (ReadOnlySpan<int>)[8, 9, 10])
            Step(x, 32, () => Go(9, 18, 14, Down));
        Person(Cast.Baker, 9, 27, Down);
        // The baker has no talk of his own because the counter, x 6 to 14 in row 28, stands
        // between him and the customer. The words are therefore on the counter tile in front of
        // him. Once he has his letter, the first condition may still hold, so the chain relies on
        // the later When winning; otherwise he would be read the same letter again.
        Spot(9, 28, () => Text("\"Fresh at four! Everything is!\"", "「四時の焼きたてだよ！ 全部ね！」")).When(HAS_THE_BAG, () =>
        {
            Text("\"Post? For me? Let me sit down. Read it out,\nmy hands are all flour.\"", "「手紙？ おれに？ 座らせてくれ。読んでくれ、\n手が粉だらけで」");
            Duvo("\"Dear Baker. Your bill is due on Tuesday.\nThe Mill.\"", "「パン屋さま。お支払いは火曜日です。\n粉ひき所」");
            Text("\"Today? …Still today?\nIt's been today my whole life!\"", "「今日？ ……まだ今日？\n生まれてこのかた、ずっと今日だぞ！」");
            Set(BAKER_HAS_HIS);
        }).When(BAKER_HAS_HIS, () => Text("\"If it's ever Wednesday, don't tell the mill.\"", "「水曜になっても、粉ひきには内緒な」"));
        Sign(7, 24, "Buns. \"Yesterday's, half price.\"\nThe label has never been used.", "丸パン。「昨日のもの半額」の札は、\n一度も使われていない。");
        Sign(4, 25, "The oven has not been cold for a hundred years.\nIt's very proud of that.", "このかまどは百年冷めたことがない。\nそれが自慢だ。");
    }

    private void TheTailor()
    {
        // The way out is put at 7,50 here, one column further left than in the inn and the bakery.
        foreach (var x in (ReadOnlySpan<int>)[7, 8, 9])
            Step(x, 50, () => Go(9, 3, 15, Down));
        Person(Cast.Greta, 9, 45, Left, () =>
        {
            Text("\"I only make summer coats.\nThere has been no call for the other kind.\"", "「うちは夏のコートだけ。\nほかのは、注文がなくてね」");
            Text("\"And no buttons! The magpies have taken ten.\nTen! What does a bird button up?\"", "「それにボタンがない！ カササギが十個も！\n鳥が何を留めるの？」");
        });
        Sign(14, 43, "Coats that were ordered for the evening.", "夕方までに、と頼まれたコート。");
        Sign(11, 44, "It's called Madame. It never moves.\nGreta says it did once.", "名前はマダム。動かない。\nグレタは一度動いたと言う。");
    }

    /// <summary>Nobody stands up in here.</summary>
    private void TheLodger()
    {
        // This way out is only two tiles wide, as in Doors.WayOut(2), so there are two steps and
        // not three.
        foreach (var x in (ReadOnlySpan<int>)[4, 5])
            Step(x, 65, () =>
            {
                Go(9, 9, 15, Down);
                // Given after the Go, so that crawling is not unlocked while the player is still
                // in the low room.
                Do("/unlockcrawling");
            });
        Person(Cast.Villager(28), 11, 62, Down, () =>
        {
            Text("\"Mind your head. I do.\nIt's all I've got left of the ship.\"", "「頭に気をつけな。わしは気をつけとる。\n船から残ったのはこれだけじゃ」");
            Duvo("A letter for the Lodger under the Inn.", "「宿屋の床下　間借り人さま」に、お手紙です。");
            Text("\"'The rent is late.' Ha!\nTell Bess: so is everything.\"", "「『家賃が遅れています』。は！\nベスに言っとくれ。何もかもじゃと」");
            // Set at the end of the talk, so from the next one on he speaks only of his cabin.
            Set(PYM_HAS_HIS);
        }).When(PYM_HAS_HIS, () => Text("\"A proper cabin, this. Low, dark, and somebody\nabove who stamps about.\"", "「いい船室じゃろう。低い、暗い、\n上で誰かがどたどた歩く」"));
        Person(Cast.Cat, 6, 61, Left, () =>
        {
            Sound("meow");
            Text("A cat. It looks at home here, too.", "猫。ここでも、わが家のような顔だ。");
        });
        Sign(8, 60, "An anchor, in case the inn drifts.", "いかり。宿屋が流されないように。");
        Sign(15, 60, "Ship's biscuit. Best before Wednesday.", "乾パン。賞味期限：水曜日。");
    }
}
