/*
 * Runs what happens on the ledge, from the exit at its upper end to the letter slot at its lower
 * one. Play sets out the three unsent letters, the foes, the chests and the strip that starts
 * TheSilence. That scene's fight sets SILENCE_SLEEPS, which ends the strip and swaps the waking
 * figure for the sleeping one. TheSlot then leads on to the Unsaid map. The switches Own(0) to
 * Own(6) are numbered by hand, three for chests, three for letters and one for the slot, so
 * anything new needs a number of its own.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Ending;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Sill
{
    private const int STAR_IRON = 28, VIOLET_SEAL = 1262, SCROLL = 1204;

    protected override void Enter()
    {
        // The lantern picture goes first, so that the usual steps of entering begin without it.
        ErasePicture(Lanterns.PICTURE);
        base.Enter();
    }

    protected override void Play()
    {
        // Lies where the painted way runs off the left edge: WAY passes through 0,4, and the exit
        // takes in the rows around it. If the path moves, this has to move too.
        Exit(0, 3, 2, Left, MapIds.BARE_MERE, 41, 30);
        UnsentLetters();
        Large("Loudest Silence", 15, 22, null, gone: SILENCE_SLEEPS);
        // The same creature in two figures. One switch takes the first away and brings this one,
        // so there is no moment with both or neither.
        Large("Loudest Silence asleep", 14, 21, () => Text("It sleeps. It is an ordinary quiet now, the kind between friends.",
            "眠っている。今はもう、ふつうの静けさ。友だちのあいだにあるような。"), since: SILENCE_SLEEPS);
        Snores(15, 20, SILENCE_SLEEPS);
        Someone[] roamers = [Foe(TroopIds.MERE_HORROR, 23, 8), Foe(TroopIds.MERE_WORD, 11, 12)];
        Tripwire(12, 19, 1, 6, SILENCE_SLEEPS, () => TheSilence(roamers));
        // The slot is painted from 20,20 and blocks columns 20 to 23 on rows 20 and 21. These are
        // the two middle tiles of its front row, which she can face from the doorstep below.
        foreach (var x in (ReadOnlySpan<int>)[21, 22])
            Spot(x, 21, TheSlot).Called("Slot");
        Sign(24, 23, "Milk, left on the step. Nobody has taken it in.", "戸口に置かれた牛乳。誰も取りこんでいない。");

        Node(STAR_IRON, "13,2 3,15");
        Chest(24, 4, Own(0), VIOLET_SEAL);
        Chest(4, 12, Own(1), SCROLL);
        Chest(15, 10, Own(2), DAY_STAMP);
    }

    /// <summary>Each of the three has one down here.</summary>
    private void UnsentLetters()
    {
        // The last argument is the scene in which the one it belongs to claims it. Unsent plays it
        // between the reading and the folding.
        Unsent(9, 5, Own(3), "\"Ros. I could hear the music from the gate. I stood in time to it.\"", "「ロズへ。式の音楽は、門まで聞こえた。拍子に合わせて立っていた」", () =>
        {
            Aldric("That is my handwriting. I never wrote it.", "私の字です。書いた覚えはありませんが。", Surprised);
            Aldric("I shall take it to her myself. It is thirty steps.", "自分で届けます。三十歩ですから。", Smiling);
        });
        Unsent(20, 11, Own(4), "\"Dear Maranda. I was right, and I would give it back.\"", "「マランダ先生。私は正しかった。返せるものなら返したい」", () =>
        {
            Mira("Anybody could have written that.", "誰が書いてもおかしくない文面だ。", Cross);
            Mira("…Give it here.", "……よこせ。", Sad);
        });
        Unsent(6, 18, Own(5), "\"Don't go ahead. Wait for me. It's only a little stone.\"", "「先に行かないで。待ってて。ただの小石だから」", () =>
        {
            Corin("Eleven words. I've sung thousands, to keep from hearing those.", "たったこれだけ。これを聞かずにすむように、何千も歌ってきたのに。", Sad);
            Corin("I told him that it was a boulder.", "あの人には、岩だって言ったんだ。", Smiling);
        });
    }

    /// <summary>
    /// The switch is set last, because it is what makes the letter vanish: set any earlier, the
    /// paper would be gone while its owner is still speaking. It also keeps the letter from being
    /// claimed twice, so each call needs a switch of its own.
    /// </summary>
    private void Unsent(int x, int y, Switch isClaimed, string english, string japanese, Action claim) => Prop("unsent letter", x, y, () =>
    {
        Sound("letter opened");
        Text(english, japanese);
        claim();
        Sound("paper folds");
        Set(isClaimed);
    }).Gone(isClaimed);

    private void TheSilence(Someone[] roamers)
    {
        // They may have followed her down here, and nothing that can speak stays near it.
        foreach (var one in roamers)
            Dismiss(one);
        FadeMusic(0.5);
        Walk(PLAYER, "face-right");
        Wait(1);
        Corin("Now that is what I call a dramatic pau…", "これはまた、ずいぶん劇的な沈も……");
        Say("Shh.", "しーっ。");
        Shake(4, 1.2);
        Corin("…!", "……！", Frightened);
        Mira("……?", "……？", Surprised);
        Emote(Out(Cast.Aldric), Mark.Silence, 1.2);
        Wait(1);
        Sound("post horn", 35);
        Wait(1.6);
        Ma("PARCEL! SPEAK UP!", "小包ぃ！ 声を出しなぁ！", Cross);
        Emote(PLAYER, Mark.Surprise);
        Duvo("…Post! Coming through!", "……郵便です！ 通ります！", Determined);
        // Sets the switch through the fight's own changes and not in a line after it. Without it
        // the strip would start this scene again, and the waking figure would still stand in the
        // way.
        BossFight(TroopIds.LOUDEST_SILENCE, changes: () => Set(SILENCE_SLEEPS));
        // The music was faded out when the scene began, so it has to be started afresh once the
        // quiet is over.
        Music("Midnight", 2000);
        Corin("La. La! Oh, thank goodness. The world was nearly spared.", "ラ。ラー！ ああ、よかった。世界が静かになるところだった。", Glad);
        Aldric("There is a doorstep ahead, and a slot for letters. I see no door.", "この先に戸口と、郵便受けがあります。戸は見当たりません。");
        QuestDone(QUEST, 2);
    }

    private void TheSlot()
    {
        // Own(6) keeps this talk to the first look. The question below stands outside it and is
        // put each time, so that she can say \"Five more minutes\" and come back.
        Once(Own(6), () =>
        {
            Text("A brass slot, as long as a cart. Behind it everything is white.", "荷車ほどもある、真ちゅうの差し入れ口。向こうは、どこまでも白い。");
            Mira("Only post gets in.", "郵便物しか入れないな。");
            Duvo("I was a parcel once. Keep your elbows in.", "わたし、小包だったから。ひじは引っこめてね。", Smiling);
        });
        Ask(Cast.Duvo, "It's the last address. Is there anything left to do on Tuesday?", "最後の宛先だ。火曜日のうちに、やり残したことは？",
            ("Post us", "投函する", () =>
            {
                // The last save that leads back into the world.
                SaveBeforeABoss();
                // The screen goes to white before the map changes, and Unsaid.Enter brings it back
                // to 100 from there, so the two tints have to be changed together.
                Sound("letterbox");
                Tint(200, 200, 200, 100, 0.8);
                Go(MapIds.UNSAID, 10, 17, Up);
            }),
            ("Five more minutes", "あと五分", null));
    }
}
