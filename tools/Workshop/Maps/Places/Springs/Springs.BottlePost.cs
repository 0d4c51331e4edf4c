/*
 * Places Edda, Otto and Jory beside the upper cold pool and plays the end of the bottle quest
 * there. TheDiver sets them out. A talk with Jory picks its lines by the hour, opens the quest
 * once through Twelve, and goes on to ReadAloud when BottlePost.FOUND has reached BottlePost.ALL.
 * ReadAloud takes the bottles, turns the couple round, pays out and sets HAVE_TURNED_ROUND, which
 * gives the couple new lines and keeps Jory from starting it all again.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// Jory can hold his breath, but not that long.
internal sealed partial class Springs
{
    private const int RED_SEAL = 1260, TOPAZ = 1462, REWARD = 600;

    private void TheDiver()
    {
        // The two stand back to back on neighbouring tiles, 25 and 26, so she looks left and he
        // looks right until the switch swaps both.
        var edda = Person(Cast.Villager(30), 25, 12, Left, "I'm expecting something. By water.\nDo stand aside, you're in front of it.",
            "届くのを待ってるんです。水の便で。\nちょっとどいてくださる？ 見えないから。");
        var otto = Person(Cast.Villager(22), 26, 12, Right, "Sixty years on this spot, and always that humming\nbehind me. I'd miss it, mind.",
            "この場所に六十年。うしろでは、ずっとあの鼻歌だ。\nやんだら、さみしいがね。");
        edda.When(BottlePost.HAVE_TURNED_ROUND, () => Say("He has a FRONT. I'd never have thought it.", "この人、「前」もあったんですねえ。"))
            .Looks(Cast.Villager(30), Right);
        otto.When(BottlePost.HAVE_TURNED_ROUND, () => Say("We still write. I hand it to her.", "今も手紙は書くよ。手渡しでね。"))
            .Looks(Cast.Villager(22), Left);

        Person(Cast.Jory, 29, 12, Right, () =>
        {
            If(CLOCK <= 17, () =>
            {
                Jory("It's FIVE! I felt it!\nI can hold my breath till six.", "五時だ！ おれ、感じたもん！\n六時まで息を止められるよ。", Glad);
                If(!CURTAINS_ARE_BACK, () => Jory("There's a door behind the waterfall, on the left.\nKeep walking at the pool till you fall in.",
                    "滝の裏の左に、とびらがあるんだ。\n池に向かって、落ちるまで歩けばいいよ。"));
            });
            If(CLOCK.Is(18), () => Jory("SIX! …Phew.", "六時！ ……ぷはっ。", Surprised));
            If(CLOCK.Is(19), () => Jory("SEVEN! Nobody's ever held their breath till seven. I had to stop for lunch.",
                "七時！ 七時まで息を止めた人、いないよ。昼ごはんで、一回休んだけど。", Glad));
            If(IS_EVENING, () => If(NightLight.LIGHT_IS_ON, WhatIsInThePool, () =>
            {
                Jory("Pim's gone to look at the dark. She said she'd be back when she'd seen it.", "ピムが、暗いのを見に行ったんだ。見おわったら帰るって。");
                If(!NightLight.PIM_IS_MISSED, () => Jory("Hobb wants somebody to fetch her. He's indoors, being loud.", "ホッブさんが、迎えに行く人を探してる。中で大声出してるよ。"));
            }));
            // Has to come before the two steps below: FOUND still stands at twelve after the
            // reading, so without this way out each new talk would read aloud, and pay, again.
            If(BottlePost.HAVE_TURNED_ROUND, Leave);
            // Comes before the reading, so that whoever brings all twelve to the first talk has
            // the quest opened and then closed in one go.
            Once(BottlePost.JORY_ASKED, Twelve);
            If(BottlePost.FOUND >= BottlePost.ALL, () => ReadAloud(edda, otto));
        });
    }

    /// <summary>
    /// The three bodies go by position: plain dark, stars, rain.
    /// </summary>
    private void WhatIsInThePool() => ByTheSky(
        () => Jory("It's dark in the POOL as well! I've dived to check. Twice.", "池の中も暗いよ！ もぐって調べたもん。二回。", Glad),
        () => Jory("The stars are in the POOL as well!\nI've dived for three. They're quick.", "池の中にも星がある！\n三つ狙ったけど、逃げ足が速いんだ。", Glad),
        () => Jory("It's raining in the POOL! It doesn't even need it!", "池にも雨が降ってる！ 水なら、もうあるのに！", Surprised));

    private void Twelve()
    {
        Jory("You're post, right? There's post at the bottom.\nIn bottles. Twelve! I've counted, but I float.",
            "郵便屋さんでしょ？ 水の底にも郵便があるよ。\nびんが十二本！ 数えたけど、おれ浮いちゃうんだ。");
        If(BottlePost.FOUND >= BottlePost.ALL, () => Duvo("Twelve? These twelve?", "十二本って、この十二本？", Smiling), () =>
        {
            If(BottlePost.FOUND >= 1, () => Duvo("Like these? I've found some already.", "こういうの？ もう見つけたのもあるよ。", Smiling));
            // Four, five, two and one make twelve, and must go on making ALL. The four here are
            // the spots that Play hands to Bottles.
            Jory("Four were here, five in the caves, two in the brook\non the Post Road. And one got up to the Quarry.",
                "ここに四本、洞くつに五本、街道の小川に二本。\n一本は、なぜか石切り場だったよ。");
            Duvo("Then they're late. Where it bubbles, I dive.", "じゃあ、遅配だね。泡の立つところに、もぐればいいんだ。", Determined);
        });
        Quest(BottlePost.QUEST);
    }

    private void ReadAloud(Someone edda, Someone otto)
    {
        Take(BottlePost.BOTTLE, BottlePost.ALL);
        Jory("All twelve! Who's E? Who's O?\nI'll read it out. I'm good at loud.",
            "十二本そろった！「エ」と「オ」って誰？\n読んでみるね。大声なら得意。", Glad);
        Jory("\"THERE'S A MAN BEHIND ME WHO SIGHS!\"", "「うしろの男の人が、ため息ばかり！」", Cross);
        Emote(edda, Mark.Surprise);
        Jory("\"THE WOMAN BEHIND ME HUMS!\"", "「うしろの女の人の鼻歌！」", Cross);
        Emote(otto, Mark.Surprise);
        FadeMusic(1);
        // She stands to the left of him, so she ends facing right and he facing left. His route
        // has one wait more than hers.
        Send(edda, "face-down wait*2 face-right");
        Walk(otto, "face-down wait*3 face-left");
        Say("…Edda.", "……エッダです。");
        Say("Otto. I looked every day.", "オットーだ。毎日、探してた。");
        Say("So did I. We might have looked round.", "わたしも。一度くらい、振り向けばよかった。");
        Emote(edda, Mark.Heart);
        Music("Warm Springs", 1200);
        Jory("Yuck. Here, have my best stones.\nAnd what people throw in for luck. It's worked.",
            "うへえ。はい、おれの宝物の石。\nそれと、みんなが願かけで投げたお金。もう効いたから。", Glad);
        // Set only after the turning, because the couple's later looks face just as these two
        // routes leave them.
        Set(BottlePost.HAVE_TURNED_ROUND);
        Give(RED_SEAL);
        Give(TOPAZ);
        Coins(REWARD);
        QuestDone(BottlePost.QUEST);
    }
}
