/*
 * Runs the tailor's shop and its errand for ten buttons. Greta's talk moves through three states:
 * she asks and sets ARE_WANTED, she waits until HELD reaches ALL, and after TheCustomer has set
 * SUITS_IT she only chats. Play makes the three extras that TheCustomer brings on and sends off
 * again. TenButtons holds the numbers and switches that both of them use.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class AmbrenTailor
{
    private const int CHARM = 1287;

    protected override void Play()
    {
        // The room's floor ends at row 10, so these three cells lie in the doorway just below it.
        foreach (var x in (ReadOnlySpan<int>)[7, 8, 9])
            Step(x, 11, () => Go(MapIds.AMBREN, 3, 15, Down));
        // The extras are made before Greta because her talk hands them to TheCustomer. The magpie
        // gets its looks only there, while the chick already has its own.
        var (magpie, chick) = (Extra(), Extra().Shows("cold chick"));
        var dressed = Extra().Shows("chick in a coat");
        Person(Cast.Greta, 9, 6, Left, () =>
        {
            Say("I only make summer coats.\nThere has been no call for the other kind.", "うちは夏のコートだけ。\nほかのは、注文がなくてね");
            Say("And no buttons! The magpies have taken ten.\nTen! What does a bird button up?", "それにボタンがない！ カササギが十個も！\n鳥が何を留めるの？");
            Say("They went up the Post Road with them, dropping some.\nThe rest you'll have to ask for. Firmly.",
                "街道のほうへ飛んでったよ。いくつか落としながら。\n残りは、返してって言うしかないね。きつめに");
            // This takes Greta out of her first state, so the errand is given once.
            Set(TenButtons.ARE_WANTED);
            Quest(TenButtons.QUEST);
        })
            .When(TenButtons.ARE_WANTED, () => If(TenButtons.HELD >= TenButtons.ALL, () => TheCustomer(magpie, chick, dressed), () =>
                Say("Ten. Look on the Post Road, in the grass\nand in the magpies.", "十個だよ。街道を探して。\n草の中と、カササギの中")))
            .When(TenButtons.SUITS_IT, () => ByTheHour(
                () => Say("Three more orders. All for the same tree.", "注文があと三着。届け先は、みんな同じ木"),
                () => Say("Everybody wants something with a collar!\nIt's COOL out. I've never been so happy.",
                    "みんな襟つきを欲しがるの！\n外が「涼しい」んだって。こんなに幸せなことはないよ")));
        Sign(14, 4, "Coats that were ordered for the evening.", "夕方までに、と頼まれたコート。")
            .AfterEight(() => Text("Empty hangers, still swinging.", "空のハンガーが、まだ揺れている。"));
        Sign(11, 5, "It's called Madame. It never moves.\nGreta says it did once.", "名前はマダム。動かない。\nグレタは一度動いたと言う。");
        Prop("bowl", 4, 7, () => Text("\"THIMBLE\". Licked clean.", "「ユビヌキ」。きれいになめてある。"));
    }

    /// <summary>They had the buttons. It was the rest of the coat that they didn't know how to steal.</summary>
    private void TheCustomer(Someone magpie, Someone chick, Someone dressed)
    {
        Say("Eight, nine, ten. And not a word of sorry, I suppose.", "八、九、十。どうせ、ごめんのひと言もなしだろうね");
        // The caller has checked that at least ten are held, and the same constant sets the price.
        Take(TenButtons.BUTTON, TenButtons.ALL);
        Sound("knock", 50, 150);
        // Everybody is moved while the screen is dark, so nobody is seen jumping into place.
        Dark();
        Place(PLAYER, 10, 7, Left);
        Becomes(magpie, Cast.Creature("Button Magpie"));
        Place(magpie, 7, 11, Up);
        Place(chick, 8, 11, Up);
        Light();
        Send(chick, "ghost jump up land jump up land jump up land");
        // Three steps up from row 11 bring the magpie to 7,8. The chick's three hops end beside it
        // at 8,8, which is why the magpie turns right.
        Walk(magpie, "ghost up*3 face-right");
        Walk(ME, "face-down");
        Emote(chick, Mark.Sweat);
        Say("…It hasn't got any feathers.", "……羽が、生えてないじゃないか");
        Duvo("It's been getting cooler since five.", "五時から、少しずつ冷えてきてるから。", Sad);
        Say("And you thought it's the BUTTONS that keep one warm.\nOh, you silly… Hold still.",
            "で、あったかいのは\n「ボタン」だと思ったのかい。\nばかだねえ……じっとしてな");
        // Greta steps from 9,6 to 9,7 to reach the chick. The walk up near the end undoes this
        // one, so change them as a pair.
        Walk(ME, "ghost down face-left solid");
        Sound("Clothcraft");
        Wait(1.2);
        Flash(31, 31, 28, 0.3);
        // The chick has to be there still, since its place is where the dressed one appears. Only
        // then is it dismissed.
        PlaceAt(dressed, chick);
        Dismiss(chick);
        Walk(dressed, "jump land jump land");
        Emote(magpie, Mark.Heart);
        Say("There. My first winter coat.\nIt suits you.", "ほら。あたしの初めての冬物だ。\nよく似合うよ");
        Send(dressed, "ghost jump down land jump down land jump down land");
        Walk(magpie, "down*3");
        Dismiss(magpie);
        Dismiss(dressed);
        Say("It only had room for nine. You have the tenth.", "九つしか付かなかった。十個目は、あんたに");
        Walk(ME, "ghost up face-left solid");
        // SUITS_IT goes on before ARE_WANTED goes off. With both off, Greta would be back in her
        // first state and ask for buttons again.
        Set(TenButtons.SUITS_IT);
        Set(TenButtons.ARE_WANTED, on: false);
        Give(CHARM);
        QuestDone(TenButtons.QUEST);
    }
}

/// <summary>Magpies have them, but for the few that they dropped on the Post Road.</summary>
internal static class TenButtons
{
    /// <summary>
    /// ALL is both the number Greta waits for and the number she takes, so the two can't drift
    /// apart.
    /// </summary>
    public const int QUEST = 31, BUTTON = 1256, ALL = 10;

    /// <summary>While it is on, a beaten magpie lets go of one.</summary>
    public static readonly Switch ARE_WANTED = new(373);

    public static readonly Switch SUITS_IT = Quest(QUEST, 4);

    /// <summary>The game counts them.</summary>
    public static readonly Variable HELD = new(99);
}
