/*
 * Plays a market quest in which Aldric guards a stranger's pie alone. A scene that starts by
 * itself calls him over, and one talk with the pie woman then runs HoldThis, OnGuard and
 * ForSharing in a row. HoldThis swaps Aldric's figure for one with a pie, OnGuard empties the
 * party down to him for two fights and refills it, and ForSharing clears the stage and pays out.
 * The three share the extras made in BothHands and count on each other's positions, so their order
 * is fixed.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// Aldric has nothing to guard, for the first time. It doesn't last.
internal sealed partial class Castle
{
    private const int BOTH_HANDS = 27;

    /// <summary>
    /// HANDS_ARE_WANTED, HAS_COME and PIE_IS_SHARED come on in that order: the call, the first
    /// words at the stall, the end. CORIN_LOOKS_ON only remembers who was in the party.
    /// </summary>
    private static readonly Switch PIE_IS_SHARED = Story.Quest(BOTH_HANDS, 0), HANDS_ARE_WANTED = Story.Quest(BOTH_HANDS, 1);
    private static readonly Switch CORIN_LOOKS_ON = Story.Quest(BOTH_HANDS, 2), HAS_COME = Story.Quest(BOTH_HANDS, 3);

    private void BothHands()
    {
        Someone guard = Extra(), holding = Extra().Shows("Aldric with a pie");
        // Three extras fill four parts: others[0] is the magpie and later a villager, others[1]
        // the pike, others[2] a second villager.
        Someone[] others = [Extra(), Extra(), Extra()];
        Person(Cast.Villager(18), 23, 21, Down, "Pies! Guard them well, they're hot.\nI mean your tongue.",
            "パイだよ！ しっかり守っとくれ、熱いから。\n舌をね。")
            .When(THIRD_LETTER_READ, () =>
            {
                HoldThis(holding);
                OnGuard(others);
                ForSharing(guard, holding, others);
            })
            .When(PIE_IS_SHARED, () => Say("He left me the plates, washed and in order of size.\nThat's a man who has been relieved.",
                "お皿は洗って、大きさの順に並べてあったよ。\n肩の荷が下りた人の仕事だね。"))
            .Called("Pie woman");
        Beckons(23, 21, since: HANDS_ARE_WANTED, until: HAS_COME);
        // Setting HANDS_ARE_WANTED is what removes this scene, so the call is heard once.
        Scene(THIRD_LETTER_READ, () =>
        {
            Wait(0.5);
            Say("You there! The big one, with nothing to do!\nCome to the market, I need a pair of hands!",
                "ちょいと、そこの大きい人！ 暇そうな！\n市場へ来とくれ、手が要るんだ！");
            Aldric("Does it show so much?", "そんなに、顔に出ていますか。", Surprised);
            Set(HANDS_ARE_WANTED);
            Quest(BOTH_HANDS);
        }).Gone(HANDS_ARE_WANTED);
    }

    private void HoldThis(Someone holding)
    {
        // Set before anything is said, so that the beckoning at the stall ends here.
        Set(HAS_COME);
        Say("You look like a man with free hands.\nHold this pie a moment?", "手の空いてる人だね。\nちょっとこのパイ、持っててくれる？");
        Aldric("I am off duty, madam. I've never been off duty.\nWhat does one do with them?",
            "非番なのです。非番は初めてでして。\n手は、どうしておくものでしょう。", Doubtful);
        Dark();
        // Aldric's own figure goes at once, because holding is about to stand on the same tile,
        // 23, 22.
        Dismiss(Out(Cast.Aldric, 23, 22, Down));
        Place(PLAYER, 20, 22, Right);
        Out(Cast.Mira, 20, 21, Right);
        Place(holding, 23, 22, Down);
        Light();
        // She goes from x 23 to 35, out of the way. ForSharing walks her the same twelve tiles
        // back and makes her solid again.
        Walk(ME, "ghost faster right*12 slower");
        Duvo("Aldric, it's a pie.", "アルドリック、それ、パイだよ。", Doubtful);
        Offstage(() => Aldric("It is MY pie until I'm relieved.\nPlease stand back.", "交代が来るまで、私のパイです。\n下がっていてください。", Determined));
    }

    /// <summary>A party of one. Afterwards everyone takes their old place in the line.</summary>
    private void OnGuard(Someone[] others) => Offstage(() =>
    {
        Becomes(others[0], Cast.Creature("Button Magpie"));
        // Eleven steps left from x 35 end at 24, right beside the pie at 23. The pike and the
        // first villager use the same distance.
        Place(others[0], 35, 22, Left);
        Walk(others[0], "ghost faster*2 left*11 slower*2");
        Aldric("Halt. Have you an appointment?", "止まりなさい。お約束は？", Cross);
        SaveBeforeABoss(HAS_COME);
        // Noted before the loop sends Corin away; afterwards nobody could tell whether to call him
        // back.
        With(Cast.Corin, () => Set(CORIN_LOOKS_ON));
        foreach (var member in (ReadOnlySpan<int>)[Hero.DUVO, Hero.MIRA, Hero.CORIN])
            Join(member, joins: false);
        Fight(TroopIds.ROAD_MAGPIES, canEscape: false);
        Dismiss(others[0]);

        Becomes(others[1], Cast.Pike);
        Place(others[1], 35, 22, Left);
        Walk(others[1], "ghost faster left*11 slower");
        Say("Pie duty. One third, payable in pie.", "パイ税だ。三分の一、現物で納めよ。");
        Aldric("Please knock first.", "まず、ノックをどうぞ。", Determined);
        Fight(TroopIds.ARDEL_PIKE, canEscape: false);
        // He is left asleep on the tile until ForSharing dismisses all of others.
        Emote(others[1], Mark.Sleep);

        // Whoever joins goes to the end of the line. Aldric alone becomes Aldric, Duvo; taking him
        // out and in again gives Duvo, Aldric; then Mira and perhaps Corin follow. Duvo has to
        // come first, or the party would be empty for a moment.
        Join(Hero.DUVO);
        Join(Hero.ALDRIC, joins: false);
        Join(Hero.ALDRIC);
        Join(Hero.MIRA);
        If(CORIN_LOOKS_ON, () => Join(Hero.CORIN));
    });

    private void ForSharing(Someone guard, Someone holding, Someone[] others) => Offstage(() =>
    {
        Becomes(others[0], Cast.Villager(5));
        Becomes(others[2], Cast.Villager(17));
        Place(others[0], 35, 21, Left);
        Place(others[2], 36, 21, Left);
        // Both villagers set off without being waited for, so they arrive together with the pie
        // woman.
        Send(others[0], "ghost faster left*11 face-down slower");
        Send(others[2], "ghost faster left*11 face-down slower");
        Walk(ME, "faster left*12 face-down slower solid");
        Aldric("The pie is intact, madam. Nobody has had any.", "パイは無事です。誰にも、ひと口も。", Glad);
        Say("It was for sharing, dear. I went for plates.", "みんなで分けるパイだったんだよ。お皿を取りに行っただけ。");
        Emote(holding, Mark.Silence);
        Aldric("Oh.", "あ。", Surprised);
        Sound("sword", 50, 140);
        // The guard gets his look before he is placed on the tile that holding gives up.
        Becomes(guard, ArdelProps.ALDRIC_WITHOUT_HIS_GATE);
        Dismiss(holding);
        Place(guard, 23, 22, Down);
        Walk(guard, "face-up wait face-right wait face-left wait face-down");
        Send(others[0], "jump land");
        Emote(others[2], Mark.Heart);
        Mira("Nine slices of forty degrees. I checked.", "四十度が九切れ。測った。", Smiling);
        Aldric("And this one is left over. I seem to be holding it\nin both of them. One could get used to hands.",
            "ひと切れ余りました。気づけば、両手で持っています。\n手というのは、悪くないものですね。", Smiling);
        // The real Aldric takes over from his double in the dark, so the change isn't seen.
        Dark();
        foreach (var one in others.Append(guard))
            Dismiss(one);
        Out(Cast.Aldric, 21, 22, Left);
        Light();
        Set(PIE_IS_SHARED);
        Give(Goods.DAY_STAMP);
        QuestDone(BOTH_HANDS);
    });
}
