/*
 * Runs the way out of the brig, past the sleepers and to the ladder. Two switches carry it:
 * talking to Tova sets TOVA_HAS_SPOKEN, which opens the chest and quiets the spoons, and the chest
 * sets GearIsBack, which opens the ladder. Until Tova has spoken, whoever crosses a line of spoons
 * upright is sent back to STRAW. Many places here repeat tiles that Paint uses, so the two have to
 * be changed together.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class BelowDecks
{
    /// <summary>Where prisoners are put.</summary>
    public static readonly (int X, int Y) STRAW = (4, 8);

    /// <summary>
    /// GAP is the row of the hole in the bars. The drawing of the bars leaves it out by the same
    /// number, so picture and passage move together.
    /// </summary>
    private const int GAP = 8, RELIC_COMPASS = 1283, ARTIFACTS = 23;

    /// <summary>
    /// The left end of each hammock, which is three tiles long. The place in this list also picks
    /// the dream, the sleeper and the blanket, so a fifth hammock needs a fifth dream and a fifth
    /// blanket, or the index runs out of range.
    /// </summary>
    private static readonly (int X, int Y)[] HAMMOCKS = [(13, 6), (14, 10), (18, 8), (19, 11)];

    private static readonly (string English, string Japanese)[] DREAMS =
    [
        ("Zzz… land ho… still ho… zzz…", "ぐう……陸だぞー……まだ陸だぞー……"), ("Zzz… he labelled my sock… zzz…", "ぐう……おれの靴下にまで札を……"),
        ("Zzz… so this is a night watch… zzz…", "ぐう……これが夜の見張りか……"), ("Zzz… wet… lovely… zzz…", "ぐう……濡れてる……いいなあ……"),
    ];

    private Switch GearIsBack => Own(0);

    protected override void Play()
    {
        // Before she has her things the ladder only makes her speak. Once GearIsBack is set, the
        // same tile leads out to the dry ship.
        Spot(27, 5, () => Duvo("Not without our things. That old lady in the bow may know.", "荷物を置いては行けない。へさきのおばあさんに聞いてみよう。"))
            .When(GearIsBack, () => Go(MapIds.DRY_SHIP, 19, 13, Left)).IsWalkedInto();
        TheBrig();
        TheCrew();
        TheLoot();
    }

    private void TheBrig()
    {
        // Own(1) keeps the waking to one time, so that being caught and put back on the straw
        // doesn't play it again. The three companions are placed before the light comes up, so
        // nobody sees them appear.
        Opening(Own(1), () =>
        {
            Out(Cast.Aldric, 2, 8, Right);
            Out(Cast.Mira, 6, 7, Down);
            Out(Cast.Corin, 3, 7, Down);
            Light();
            Wait(0.8);
            Emote(PLAYER, Mark.Surprise);
            Duvo("No bag. No bow. No boots.", "かばんがない。弓もない。靴もない。", Surprised);
            Aldric("They have taken the gate. It was locked. With me in front of it.", "門を盗られました。鍵はかかっていました。私が、その前で寝ていて。", Sad);
            Mira("We've been labelled. I'm \"Hat, with woman\".", "札がついている。私は「帽子（女つき）」だ。", Cross);
            Corin("\"Miscellaneous.\" I have never been so hurt.", "「その他」だって。こんなに傷ついたのは初めてだ。", Sad);
            Walk(PLAYER, "face-right");
            Duvo("There's a gap in the bars, knee-high. And they've hung spoons at head height. We crawl, all the way.",
                "格子に、ひざの高さのすきまがある。その先は、頭の高さにスプーンの鳴子。ずっと、はって行こう。", Determined);
            Text("\\b[Crawl] to crawl, and again to stand up.", "\\b[Crawl]で、はって進む。もう一度押すと立つ。");
            QuestDone(7, 1);
        });
        // The bars are solid over their whole length, even at the gap, so crawling alone wouldn't
        // get her through. She is made to pass through things for two steps, from column 7 over 8
        // to 9 or the other way about, and is solid again afterwards. Standing, she gets only the
        // hint.
        Spot(BARS, GAP, () => Text("A gap in the bars, knee-high.\n\\b[Crawl] to crawl.", "格子のすきま。高さはひざまで。\n\\b[Crawl]で、はって進む。"))
            .When(Story.CRAWLING, () => Walk(PLAYER, "ghost step*2 solid")).IsWalkedInto();
        Chest(3, 11, Own(2), RELIC_COMPASS);
        Sign(2, 11, "Labelled: \"Prisoners' water. Sorry.\"", "札：「捕虜の水。すまん」");
    }

    /// <summary>They sleep for the first time in their lives. It would be a pity to wake them.</summary>
    private void TheCrew()
    {
        // Each strip covers rows 5 to 11, the whole hull, so the spoons can't be walked around.
        // Crawling, she crosses without a sound. No switch is set when she is caught, so it
        // happens as often as she stands up, until Tova takes the blame.
        foreach (var x in ALARMS)
            Tripwire(x, TOP, 1, ROWS, TOVA_HAS_SPOKEN, () => If(!Story.CRAWLING, () =>
            {
                Sound("Coins");
                Emote(PLAYER, Mark.Sweat, 0.6);
                Say("Wha… The spoons! Prisoner! Standing UP!", "んあ？ スプーンが鳴った！ 捕虜だ！ しかも、立ってる！");
                Dark();
                Wait(0.6);
                // Goes to the map she is already on, onto the straw and so behind the bars again.
                // What she has opened or taken on the way stays as it is, since no switch is
                // turned back.
                Go(MapIds.BELOW_DECKS, STRAW.X, STRAW.Y, Right);
                Light();
            }));
        // The index ties each sleeper to a dream, and the spot lies on the middle one of the
        // hammock's three tiles.
        foreach (var (i, (x, y)) in HAMMOCKS.Index())
        {
            Spot(x + 1, y, () => Say(DREAMS[i].English, DREAMS[i].Japanese));
            Snores(x, y, BAG_IS_GONE);
        }
        Sign(9, 11, "A cannon. It's full of daffodils.\nLabelled: \"Don't. They're from Gran.\"", "大砲。水仙がいけてある。\n札：「さわるな。ばあちゃんのだ」");
    }

    private void TheLoot()
    {
        // Of the states whose condition holds, the last one counts, so they are listed in the
        // order of the story. TOVA_HAS_SPOKEN stays on for good: placed at the end, it would hide
        // everything that she says later.
        Person(Cast.Tova, 37, 8, Left, () =>
        {
            Tova("You'll be the post. You walk like post. Even on your knees.", "あんた、郵便屋だね。歩き方で分かる。四つんばいでもね。");
            Tova("Your things are in the chest marked \"Theirs\". He was brought up properly. Here's the key.", "荷物は「あいつらの」って札の箱の中。しつけは、ちゃんとしたんだよ。ほら、鍵。");
            Duvo("And the post bag?", "郵便かばんは？");
            Tova("He's outside, wearing it. Go and tire him out. I'm a hundred and seven, I'll be along.", "あの子が外で、肩にかけてるよ。疲れさせといておくれ。あたしは百七歳、あとから行く。", Cross);
            Sound("key turns");
            Set(TOVA_HAS_SPOKEN);
        }).When(TOVA_HAS_SPOKEN, () =>
            Tova("The chest, then the ladder. Never mind the spoons, I'll say it was me.", "箱を開けて、はしごをお上り。スプーンは気にしないで。あたしが鳴らしたことにする。"))
            .When(BAG_IS_BACK, () =>
                Tova("I asked it for rain, you know. In my best crayon. Tell it there's no hurry.", "雨をお願いしたんだよ。いちばんいいクレヨンでね。急がないからって、伝えとくれ。", Glad))
            .When(CLOCK >= 23, () =>
                Tova("It wrote back! All over the bay! I stood in it until Brand fetched me in.", "返事が来たよ！ 入り江いっぱいに！ ブランドが呼びに来るまで、ずっと立ってたさ。", Glad));
        // The two marks follow each other: this one draws her to Tova until they have talked, and
        // the next to the chest until it has been opened.
        Beckons(37, 8, BAG_IS_GONE, TOVA_HAS_SPOKEN);
        Beckons(30, 6, TOVA_HAS_SPOKEN, GearIsBack);
        // Three states: locked, then opening once Tova has given the key, then open and empty. The
        // last has to come after the second, because both conditions hold from then on and her
        // things would be handed out again.
        Prop("chest", 30, 6, () => Text("Locked. Labelled: \"Theirs. Key: ask Gran.\"", "鍵がかかっている。札：「あいつらの。鍵はばあちゃん」")).When(TOVA_HAS_SPOKEN, () =>
        {
            Sound("chest");
            Set(GearIsBack);
            Do("/inventory restore");
            Do("/map enable");
            Text("\"Theirs.\" Folded, and darned.\nThe gate has been dusted.", "「あいつらの」たたんで、繕ってある。\n門のほこりまで払ってある。");
            Aldric("Hello.", "お久しぶりです。", Smiling);
            QuestDone(7, 2);
        }).When(GearIsBack).Shows("open chest").Called("Theirs");

        // One number makes the names of the picture and of the prop and is also what she is given,
        // so changing ARTIFACTS changes all three. Own(4) takes the painting off the wall once she
        // has it.
        Prop($"painting {ARTIFACTS}", 26, 4, () =>
        {
            Text("Labelled: \"House Hallow's. Thought it was a map.\"", "札：「ハロウ家の。宝の地図かと思った」");
            Set(Own(4));
            Give(ARTIFACTS);
        }).Called($"Painting {ARTIFACTS}").Gone(Own(4));
        Cache(27, 11, Own(3), GOLDEN_PIP, () => Text("Labelled: \"Golden pip. No idea.\"", "札：「金の種。用途不明」"),
            () => Text("Labelled: \"Was a golden pip.\"", "札：「金の種だった」"));
        // The signs and the cache above have no picture of their own. They lie on the trunks and
        // the heap of gold that Paint puts on the same tiles, as here on the trunk at 23,5.
        Sign(23, 5, "\"Socks.\"", "「靴下」");
        Sign(24, 11, "\"Ours, but we feel bad.\"", "「おれたちの。気はとがめる」");
        Sign(30, 11, "\"Ours. Nowhere to spend it.\"", "「おれたちの。使う港がない」");
    }
}
