using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>Inside the fourth letter: a small, exact clerk lays twenty-four places, and writes to the other side of a war.</summary>
internal sealed class LetterFour() : LetterPage(288, 4, "night0")
{
    private static readonly int[] CHAIRS = [4, 7, 10, 13];

    protected override void Draw(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Room { Floor = Floors.Marble("bone5", "bone4"), Wall = WallPapers.Castle(40), High = 40 }, Region.Box(1, 4, 18, 9));
        land.Put(Manor.Banquet(12), 3, 7).Put("tall window", "3,3 7,3 11,3 15,3").Put("desk", "16,11").Put("sacks", "1,5").Put("candelabra", "1,9 18,6").Put("chair from behind", "4,9 7,9 10,9 13,9");
    }

    protected override void Play()
    {
        Begins(Own(9), () =>
        {
            Text("Twenty-four places. Twelve for us.\nTwelve for the people we've been fighting.", "二十四人ぶんの席。こちらが十二。\n戦っている相手が、十二。");
        });
        for (var i = 0; i < CHAIRS.Length; i++)
        {
            var laid = Own(i);
            Spot(CHAIRS[i], 8, () =>
            {
                Sound("squeak", 50);
                Set(laid);
                Add(Count, 1);
                If(Count.Is(1), () => Text("Spoon, knife, fork. One doesn't put the knives\ntoo close. One doesn't put them too far.", "さじ、ナイフ、フォーク。ナイフは、近すぎず。\n遠すぎず。"));
                If(Count.Is(2), () => Text("A cushion, for the tall ones.\nDo they sit? Nobody has ever asked.", "背の高い方々に、クッションを。\nお座りになるのだろうか。誰も聞いたことがない。"));
                If(Count.Is(3), () => Text("No garlic. It's only a rumour.\nBut one is the host.", "にんにくは抜き。ただの噂だ。\nでも、こちらが招くのだから。"));
                If(Count.Is(4), () => Text("Twenty-four. It looks as if somebody might come.", "二十四。……本当に、誰か来そうに見える。"));
            }).When(laid).IsNotSeen().On(EventLayer.BelowCharacters);
        }
        foreach (var x in (ReadOnlySpan<int>)[16, 17])
            Spot(x, 11, () => Text("Not yet. First the places, then the words.", "まだ。先に席、それから言葉。")).When(Count >= CHAIRS.Length, Write);
    }

    private void Write()
    {
        Text("\"To House Hallow. Dinner, at eight.\nThere is an end to our quarrel for the first course.\"", "「ハロウ家さま。晩餐を、八時に。\n前菜は、仲直りです」");
        Sound("pen writes");
        Text("\"We promise to wait.\"", "「お待ちすると、約束します」");
        Wait(1);
        Set(FOURTH_LETTER_READ);
        QuestDone(6, 3);
        LeadsBackTo(245, 15, 14);
        Lady("Eight.", "八時。", Surprised);
        Wait(0.8);
        Lady("Coachman! The COACH!", "御者！ 馬車を！", Glad);
        Text("All over the house, coffins open, and people\nlook for their other shoe.", "家じゅうで棺が開き、みんなが\nもう片方の靴を探しはじめた。");
        IsFollowedBy(FOURTH_LETTER, FIFTH_LETTER);
        Duvo("Next one's a review. There's soup on it.\n\"Table of Six, Pelluna.\"", "次は……批評だって。スープの染みつき。\n「六人の食卓、ペルーナ」");
        OpenChapter(4);
    }
}
