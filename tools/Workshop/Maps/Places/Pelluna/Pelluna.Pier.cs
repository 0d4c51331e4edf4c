/*
 * Plays the meeting with Nash at the end of the pier, from his plea through the fight to his walk
 * home. ThePier sets up the figure, the loaf and an unseen event across the way, which runs
 * HeAsks, the fight and HeLeaves in turn. NASH_ASKED closes the scene for good: it removes Nash
 * and the event, and opens the way to the snow pass.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// He asks her to stop. He has never asked her for anything.
internal sealed partial class Pelluna
{
    private const string HIS_MUSIC = "Carrier Against Carrier";

    private void ThePier()
    {
        // Nash waits from the fifth letter on. The same figure is handed to HeAsks and HeLeaves,
        // whose routes continue from wherever the last one left him.
        var nash = Latecomer(Cast.NashGreying, 52, 28, Right, FIFTH_LETTER_READ).Gone(NASH_ASKED);
        Add("Loaf", 52, 26).When(LOAF_IS_LEFT, () => Text("His loaf. The gulls leave it alone.", "ナッシュのパン。カモメも、手を出さない。")).Shows("loaf on a bollard");
        // It lies at 47,28, between a lamp post and a bollard, the one gap in the pier, so nobody
        // reaches Nash without starting it.
        Add("Pier", 47, 28).When(FIFTH_LETTER_READ, () =>
        {
            FadeMusic(2);
            Walk(PLAYER, "slower right*2 faster");
            Out(Cast.Aldric, 49, 27, Right);
            Out(Cast.Mira, 48, 26, Right);
            Out(Cast.Corin, 50, 26, Right);
            Sound("wave", 50);
            Wait(1.5);
            HeAsks(nash);
            BossFight(TroopIds.NASH_ON_THE_PIER, HIS_MUSIC, fallsAsleep: false, endsInSilence: true);
            HeLeaves(nash);
            Set(NASH_ASKED);
            QuestDone(8, 3);
            Wait(2.8);
            OpenChapter(6);
            Music("Pelluna Lights", 1500);
        }).IsNotSeen().LiesInTheWay().Gone(NASH_ASKED);
    }

    private void HeAsks(Someone nash)
    {
        GreyingNash("You can see the island from here. I never liked to look.", "ここから、あの島が見える。……見ないようにしてきた。");
        Walk(nash, "face-left");
        Emote(PLAYER, Mark.Surprise);
        Duvo("You've gone grey.", "髪、白くなったね。", Sad);
        GreyingNash("Only at the sides. It's nine o'clock. One does, towards nine.", "横だけだ。もう九時だからな。九時ともなれば、人はそうなる。");
        Walk(nash, "slower left faster");
        GreyingNash("Stop here, Duvo. Five letters. That's a good round. Nobody could say it wasn't.", "ここで終わりにしないか。五通だ。立派な配達だ。誰も文句は言わん。");
        // Both answers lead to the same fight; the choice changes Nash's reply and nothing else.
        Ask(Cast.Duvo, "There are three left.", "あと三通あるよ。",
            ("I know whose the last one is.", "最後の一通が誰のか、知ってる", () => GreyingNash("Then you know why.", "なら、わけも分かるだろう。")),
            ("They have addresses.", "宛名があるもの", () => GreyingNash("Yes. You said that once. On a shore.", "ああ。岸辺でも、そう言ったな。")));
        Music(HIS_MUSIC);
        Sound("sword", 70);
        GreyingNash("I taught you to fall. I'm sorry. Up you come.", "転び方を教えたのは、私だ。すまない。……構えなさい。");
    }

    private void HeLeaves(Someone nash)
    {
        Wait(1);
        GreyingNash("You got up. I hoped you would. \\|I hoped you wouldn't.", "立ったか。そうだといいと思った。\\|そうでなければ、とも。");
        Walk(nash, "ghost right up face-up wait");
        Sound("parcel lands", 40);
        // The switch makes the loaf appear on the bollard at 52,26, just above the tile where Nash
        // now stands.
        Set(LOAF_IS_LEFT);
        Wait(1.5);
        Duvo("Your bread.", "パン、忘れてる。", Sad);
        GreyingNash("I never get it home.", "どうせ、家までは届かん。");
        // From 52,27 he passes below the player, then goes up at column 48, because a bollard
        // stands at 47,29. The six steps sent next bring him to column 41, under the third lamp.
        Walk(nash, "down*2 left*4 up left");
        foreach (var who in (ReadOnlySpan<int>)[PLAYER, Out(Cast.Aldric), Out(Cast.Mira), Out(Cast.Corin)])
            Send(who, "face-left");
        // Out of each lamp and into the next. Under the third he almost turns round.
        Send(nash, "slower left*6");
        Look(Left, 5, speed: 2);
        Arrive();
        Walk(nash, "wait face-down wait*3 face-left wait");
        Aldric("He did not want to win.", "勝ちたくは、なかったようです。", Sad);
        Corin("No. He wanted somebody to say \"stay\". I know that song.", "ああ。「行かないで」と言われたかったのさ。その歌なら、知ってる。", EyesShut);
        // The fades add up to seven, as in the other routes in town that make somebody vanish.
        Walk(nash, "left*2 fade left fade*2 left fade*2 left fade*2");
        Dismiss(nash);
        Wait(1);
        LookBack(3);
        Duvo("Three left. The road to Ostrey starts at the top of the town.", "あと三通。オストレイへの道は、町のてっぺんから。", Determined);
    }
}
