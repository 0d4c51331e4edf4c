/*
 * Plays a game of call and answer with Ane in the feast hall. TheBells sets out three handbells,
 * Ane and a mat; talking to her sets the switch that lays the mat, and stepping on it starts Duet.
 * Duet rings each tune through Ring, checks the player's keys through Answer, and closes with
 * Rest, where the right answer is to press nothing. A mistake goes through BreaksOff, success
 * through Answered. TUNES_ANSWERED keeps the progress between attempts, while KEY holds the latest
 * key read.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

// Ane, and Second Voice: three handbells round a mat, rung by turning to them.
internal sealed partial class FeastHall
{
    /// <summary>
    /// The two lengths are counted in waits of 0.1 seconds: the rest lasts 2 seconds, and a held
    /// note is borne with for up to 5.
    /// </summary>
    private const int MAT_X = 16, MAT_Y = 6, PENDANT = 1289, TENTHS_OF_A_REST = 20, TENTHS_OF_A_LONG_NOTE = 50;

    private static readonly Switch WAS_ASKED_TO_RING = Story.Quest(SECOND_VOICE, 0), WAS_ANSWERED = Story.Quest(SECOND_VOICE, 4);

    private static readonly Variable TUNES_ANSWERED = new(130 + 3 * SECOND_VOICE), KEY = new(131 + 3 * SECOND_VOICE);

    /// <summary>From the largest to the smallest, each with the number of its key.</summary>
    private static readonly (Direction Side, int Key, int Pitch)[] BELLS = [(Left, 2, 67), (Up, 4, 84), (Right, 3, 100)];

    /// <summary>
    /// The sides must be ones that BELLS knows, or Ring finds no bell and fails on its index. The
    /// last tune has five notes here; Ane calls it six, since Rest is the sixth.
    /// </summary>
    private static readonly Direction[][] TUNES = [[Left, Up, Right], [Right, Up, Right, Left], [Left, Right, Up, Up, Left]];

    private void TheBells()
    {
        // Each bell stands one step from the mat on its own side, and the array keeps the order of
        // BELLS, which lets Ring use one index for both.
        Someone[] bells = [.. BELLS.Select((bell, size) =>
            Prop($"handbell {size}", MAT_X + bell.Side.Step().Item1, MAT_Y + bell.Side.Step().Item2, () => Sound("shop bell", 90, bell.Pitch)))];
        var ane = Person(Cast.Ane, MAT_X + 2, MAT_Y + 1, Left, WhereTheWatchIs)
            .When(ANE_HAS_TOLD, () =>
            {
                If(!WATCHMAN_FLED, () => Ane("The belfry, beyond the tree, and down the stairs. Tell him we're all waiting.", "木の向こうの鐘楼の、階段の下。みんな待ってるって伝えて。"));
                If(WAS_ASKED_TO_RING, HowToRing, AsksForAnAnswer);
            })
            .When(WAS_ANSWERED, () =>
                Ane("I keep hearing it. Your half, I mean. It's nice to have something stuck in one's head.", "まだ聞こえるの。あなたのほうの節がね。耳に残るって、いいものだね。", Glad));
        Beckons(MAT_X + 2, MAT_Y + 1, CAME_TO_TOWN, ANE_HAS_TOLD);
        Add("Mat", MAT_X, MAT_Y).When(WAS_ASKED_TO_RING, () => Duet(bells, ane)).Shows("glint").LiesInTheWay().Gone(WAS_ANSWERED);
    }

    private void WhereTheWatchIs()
    {
        If(!WATCHMAN_FLED, () =>
        {
            Ane("The post! At last! I'm Ane. I do the little bells. Who's it for?", "郵便だ！ やっと！ わたしはアーネ。小さい鐘の係。誰あて？", Glad);
            Duvo("\"The Watch, Ostrey.\" He has to sign.", "「オストレイ、夜回りどの」。サインが要るの。");
            Ane("He does the big one. He went into the belfry just after the rumble, and he's not come out. It must be a good ten minutes.",
                "大きい鐘の係だよ。ごろごろって鳴ったあと鐘楼に入って、それきり。もう十分はたつかな。");
            Ane("It's the tower beyond the tree. The stairs go down, and it's cold there: try the stores first. Next door, to the west.",
                "広場の木の向こうの塔だよ。階段は下り。寒いから、先に西どなりのお店に寄ってね。");
        });
        Set(ANE_HAS_TOLD);
        AsksForAnAnswer();
    }

    private void AsksForAnAnswer()
    {
        Ane("If you've a moment: my tune is for two. My sister rings the answer. She went down to Pelluna for ribbon.",
            "手があいたらでいいんだけど。わたしの曲は、ふたり用。返しは妹の役。ペルーナへリボンを買いに行ったきりで。");
        HowToRing();
        Set(WAS_ASKED_TO_RING);
        Quest(SECOND_VOICE);
    }

    private void HowToRing() =>
        Ane("Stand between the three bells. I ring, and you ring it back: left, up or right.", "三つの鐘のあいだに立って。わたしが鳴らしたら、同じように返すの。左、上、右でね。", Glad);

    private void Duet(Someone[] bells, Someone ane)
    {
        Walk(PLAYER, "face-up");
        // Both ways out, BreaksOff and Answered, must call MusicAgain to match this.
        RememberMusic();
        FadeMusic(0.5);
        // The counter rises at the end of a round, so the next test succeeds at once and one good
        // attempt runs through all three tunes. Whoever fails the second tune finds the counter at
        // 1 and starts there next time. Nothing after the loop tests for success: Answered relies
        // on BreaksOff having left the scene.
        foreach (var (round, tune) in TUNES.Index())
            If(TUNES_ANSWERED.Is(round), () =>
            {
                var isTheLast = round == TUNES.Length - 1;
                if (isTheLast)
                    Ane("Now the end. Six notes. Mind the last one.", "さあ、おしまいの節。音は六つ。最後のに気をつけて。");
                else
                    Ane(round == 0 ? "Listen." : "Yes! Now a longer one.", round == 0 ? "聞いてて。" : "そう！ 次は、少し長いよ。", round == 0 ? Calm : Glad);
                foreach (var side in tune)
                {
                    Emote(Ring(bells, side), Mark.Song, 0.5);
                    Wait(0.2);
                }
                if (isTheLast)
                    Emote(ane, Mark.Silence);
                Ane("You.", "どうぞ。");
                foreach (var side in tune)
                    Answer(bells, side);
                if (isTheLast)
                    Rest();
                Wait(0.6);
                Add(TUNES_ANSWERED, 1);
            });
        Answered();
    }

    private Someone Ring(Someone[] bells, Direction side)
    {
        var size = Array.FindIndex(BELLS, bell => bell.Side == side);
        Sound("shop bell", 90, BELLS[size].Pitch);
        Send(bells[size], "jump land");
        return bells[size];
    }

    private void Answer(Someone[] bells, Direction wanted)
    {
        ReadKey(KEY, wait: true);
        // A bell's key is heard, right or wrong, before it is judged. If Up is wanted, 4 passes; 2
        // rings the left bell and breaks off; a key that belongs to no bell breaks off unheard.
        foreach (var (side, key, _) in BELLS)
            If(KEY.Is(key), () =>
            {
                Send(PLAYER, $"face-{side}".ToLowerInvariant());
                Ring(bells, side);
            });
        If(KEY.Is(Array.Find(BELLS, bell => bell.Side == wanted).Key), () => { },
            () => BreaksOff("That's a nice tune too, but it's not mine. Step in again when you like.", "それもいい曲だけど、わたしのじゃないな。よかったら、また立って。"));
    }

    private void Rest()
    {
        // Who is still holding the last note down has rung it only once.
        for (var tenth = 0; tenth < TENTHS_OF_A_LONG_NOTE; tenth++)
        {
            ReadKey(KEY, wait: false);
            // Once the key is up, KEY is 0 and the remaining passes add no waiting. Without this
            // loop the last note, still held, would count as filling the rest.
            If(KEY > 0, () => Wait(0.1));
        }
        // Twenty looks, a tenth apart; a key down at any of them spoils the rest. So does a note
        // held beyond the 5 seconds above.
        for (var tenth = 0; tenth < TENTHS_OF_A_REST; tenth++)
        {
            ReadKey(KEY, wait: false);
            If(KEY > 0, () => BreaksOff("So close! The last note isn't on any bell. You just leave room for it.", "惜しい！ 最後の音は、どの鐘にもないの。場所をあけておくだけ。"));
            Wait(0.1);
        }
    }

    private void BreaksOff(string english, string japanese)
    {
        Wait(0.5);
        Ane(english, japanese);
        MusicAgain();
        // Steps off the mat, so that it can be stepped on afresh.
        Walk(PLAYER, "down");
        Leave();
    }

    private void Answered()
    {
        Ane("You did the rest. Everybody wants to fill it.", "休符、できたね。みんな、うめたくなるのに。", Surprised);
        If(TOWN_KNOWS,
            () => Ane(@"She won't be back with the ribbon, will she. \|Good. That means it missed her.",
                @"あの子、リボンを持って帰ってはこないんだね。\|よかった。まきこまれなかったんだ。"),
            () => Ane(@"That's just how she does it. \|She's being a long time about that ribbon.", @"あの子と、おんなじ。\|リボンひとつに、ずいぶんかかるなあ。"));
        // Until then he waits outside.
        If(RENZO_CAME_DOWN,
            () => Corin("They hum it in Pelluna, my dear. Only the second half. I always wondered what it was answering.",
                "ペルーナで、みんな口ずさんでるよ。うしろ半分だけ。何への返事だろうと思ってた。", Smiling),
            () => Duvo("They hum it in Pelluna. Only the second half. I wondered what it was answering.",
                "ペルーナで、みんな口ずさんでた。うしろ半分だけ。何への返事か、気になってたんだ。", Smiling));
        Ane("She kept it up! Tell them… tell them I still hum it, too. Here. It's the bell for the last note.",
            "続けてたんだ！ 伝えて。わたしも、まだ口ずさんでるって。これ、あげる。最後の音の鐘。", Glad);
        MusicAgain();
        // Takes the mat away and gives Ane her last words, so the duet cannot be played for a
        // second pendant.
        Set(WAS_ANSWERED);
        Give(PENDANT);
        QuestDone(SECOND_VOICE);
    }
}
