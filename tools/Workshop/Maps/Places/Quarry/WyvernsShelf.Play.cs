/*
 * Runs the meeting with the wyvern, which hangs on WYVERN_SLEEPS. While that is off, the tiles
 * before her start TheEgg, whose question leads either away or to Insist and the fight. Once the
 * fight has set it, the sleeping picture replaces the waking one, the snoring starts, and the same
 * tiles give only a line of text.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class WyvernsShelf
{
    private const int TALON = 1274, CHALK = 6;

    /// <summary>The sky goes on beside the map.</summary>
    protected override void Enter()
    {
        Do("/mapborder 96 182 203");
        base.Enter();
    }

    protected override void Play()
    {
        Exit(11, 19, 2, Down, MapIds.QUARRY, 12, 1);
        Over("Wyvern", 9, 9, gone: WYVERN_SLEEPS);
        Over("Wyvern asleep", 9, 9, since: WYVERN_SLEEPS);
        // Seven tiles in a row share the scene, so it starts from any place along the nest.
        for (var x = 8; x <= 14; x++)
            Spot(x, 10, TheEgg)
                .When(WYVERN_SLEEPS, () => Text("She sleeps round her bag.\nIt has never been so well looked after.",
                    "かばんを抱いて眠っている。\nこんなに大事にされた郵便は、ほかにない。"));
        Snores(9, 7, WYVERN_SLEEPS);
        Node(CHALK, "5,9 19,10");

        Sign(13, 17, "BEWARE OF THE WYVERN.\nSomebody has added: \"She's a mother.\"", "「ワイバーンに注意」\n誰かが「お母さんです」と書き足している。");
        Sign(17, 7, "A letterbox, brought here whole.\nIt's the only one in the land that was ever collected.",
            "郵便受け。まるごと運ばれてきた。\n集めに来てもらえたのは、国でこれだけだ。");
        Sign(16, 10, "Parcels. She has breathed on them,\nto see if they'd open.", "小包。息を吹きかけたあとがある。\nかえるかどうか、試したらしい。");
        Sign(6, 10, "To: Castle Ardel. \"Returned to sender, by air.\"", "アーデル城ゆき。「差出人に返送、空路にて」");
    }

    /// <summary>
    /// Both answers have to call LookBack, or the view would stay moved up. Leaving sets no switch,
    /// so the whole scene plays again next time.
    /// </summary>
    private void TheEgg()
    {
        Sound("growl", 70);
        Look(Up, 2);
        WindowAtTheBottom();
        Duvo("That's the four o'clock bag.\nShe's… hatching it.", "あれ、四時の便のかばんだ。\n……温めてる。", Surprised);
        Aldric("It is about the right size.", "大きさは、合っています。", Doubtful);
        Duvo("Excuse me! Madam? That isn't an egg.", "あの、奥さま？ それ、たまごじゃないです。");
        Sound("wings");
        Shake(4, 0.8);
        Ask(Cast.Duvo, "She's a lot bigger than a goose.",
            "ガチョウより、だいぶ大きいな。", ("Insist", "引き下がらない", Insist), ("Come back stronger", "強くなってから来る", () => LookBack()));
    }

    private void Insist()
    {
        LookBack();
        // With this switch on, TheEgg can't be started again, so TALON is given once.
        BossFight(TroopIds.WYVERN, changes: () => Set(WYVERN_SLEEPS));
        Aldric("Guarding is not reading.\nI have every sympathy.", "守ることと、読むことは別です。\nお気持ちは、よく分かります。");
        Duvo("She can keep the bag. It's only the letters\nthat have somewhere to be.", "かばんはあげる。\n行き先があるのは、手紙のほうだから。", Smiling);
        Give(TALON);
    }
}
