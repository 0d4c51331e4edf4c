using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

/// <summary>Postman against dog.</summary>
internal sealed class DogYard() : Arena(156, "Dog yard", Arenas.DogYard)
{
    private const int TAKES_A_RUN = 5;

    protected override void Play()
    {
        base.Play();
        Cue(TAKES_A_RUN, () =>
        {
            Speak(Cast.Buttons, "(He backs off. He lowers his head.\nHis whole bottom wiggles.)", "（後ずさりして、頭を下げた。\nお尻がぶるぶる揺れている）", Calm);
            Duvo("He's taking a run-up!\nStop him, or duck.", "助走をつけてる！\n止めるか、身を守るか。", Surprised);
        });
    }
}

/// <summary>Hare Express against the post.</summary>
internal sealed class TillysRace() : Arena(157, "Half a castle", Arenas.HalfCastle)
{
    private const int TIES_HER_SHOES = 2;

    protected override void Play()
    {
        base.Play();
        Cue(TIES_HER_SHOES, () =>
        {
            Tilly("One moment. I'm tying my shoes.\nThen I'll be everywhere at once.", "ちょっと待って、靴ひも結ぶから。\nそのあと、わたしはどこにでもいるよ。", Glad);
            Aldric("That is fair notice, miss.\nI shall hold something up.", "ご丁寧な予告です。\n何か構えておきましょう。");
        });
    }
}

/// <summary>Four lifetimes of back pay.</summary>
internal sealed class Reckoning() : Arena(158, "Counting House", Arenas.CountingHouse)
{
    private const int CALLS_THE_CLERKS = 1, CALLS_THEM_AGAIN = 2, TEARS_THEM_UP = 126, IS_SEEN_THROUGH = 134;

    protected override void Play()
    {
        base.Play();
        Cue(CALLS_THE_CLERKS, () =>
        {
            Arger("Clerks! Bring the promises!", "書記ども！　約束手形を持ってこい！", Cross);
            Text("Paper gets up from the shelves\nand straightens its collar.", "棚から紙が立ち上がり、\n襟を正した。");
        });
        Cue(TEARS_THEM_UP, () =>
        {
            Arger("A promise that is torn up\nis a promise saved!", "破った約束は、\n浮いた約束だ！", Glad);
            Mira("He grows with every one they tear.\nTake them off him first.", "一枚破れるたびに膨らむ。\n先に紙を片づけよう。");
        });
        Cue(CALLS_THEM_AGAIN, () => Arger("More paper! I have a hundred years of it!", "もっと紙を！　百年ぶんある！", Cross));
        Cue(IS_SEEN_THROUGH, () =>
        {
            Mira("Under the robe: a small man\nwho can't do subtraction.", "ローブの下は、\n引き算のできない小さな男だ。");
            Arger("I never had to!", "必要がなかったのだ！", Surprised);
        });
    }
}
