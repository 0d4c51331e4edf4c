/*
 * Stages the quarrel with Nash in the churchyard and sets out the exit, signs and chest round it.
 * Play places the figures and arms a tripwire; crossing it runs FiveMinutes, which leads through
 * the talk into the boss fight and then into Afterwards. Both scenes act on the same two figures,
 * Nash and the dropped broom, handed down from Play. BroomRests, BroomIsDropped and IS_HELD_UP
 * decide which broom and which ground are shown meanwhile. NASH_HAS_GONE, set near the end of
 * Afterwards, closes the whole affair.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Churchyard
{
    /// <summary>
    /// Column of the chapel path. Nash, both brooms, the black ground and the chapel sign are
    /// counted from it, but Paint draws the path at 14.5 in figures of its own, so the two must be
    /// moved together.
    /// </summary>
    private const int AISLE = 14;

    /// <summary>The darkness holds him, until he falls in the fight.</summary>
    public static readonly Switch IS_HELD_UP = Story.OfMap(MapIds.CHURCHYARD, 3);

    /// <summary>
    /// Takes the sweeping broom off the map while it is on. Own(2) belongs to the chest and
    /// IS_HELD_UP takes 3, so a new switch needs another number.
    /// </summary>
    private Switch BroomRests => Own(0);

    private Switch BroomIsDropped => Own(1);

    protected override void Play()
    {
        Exit(0, 13, 2, Left, MapIds.OSTREY, 58, 17);
        var broom = Add("Broom", AISLE + 1, 10).When(null).IsNotSeen().On(EventLayer.BelowCharacters)
            .When(BroomIsDropped).Shows("dropped broom").Gone(NASH_HAS_GONE);
        // A second event, one column further right and above the characters. It goes by BroomRests
        // and not by Nash's leaving, which lets Duvo take up the sweeping later.
        Add("Broom", AISLE + 2, 10).When(CORIN_HAS_SUNG)
            .Looks(OstreyProps.SHEET, OstreyProps.Broom.Number, Down, 1, GameEventAnimationType.DirectionFixedAnimated)
            .On(EventLayer.AboveCharacters).Moves(MoveType.Stationary, 1).Gone(BroomRests);
        var nash = Latecomer(Cast.NashGrey, AISLE + 1, 10, Right, CORIN_HAS_SUNG).Gone(NASH_HAS_GONE);
        // Columns 13, 14 and 15, with pictures 0,0 to 0,2. Nash steps from 15 to 14 before
        // IS_HELD_UP is set, so he stands in the middle of the patch.
        for (var column = 0; column < 3; column++)
            Add("Black ground", AISLE - 1 + column, 10).When(IS_HELD_UP).Shows($"black ground 0,{column}").On(EventLayer.BelowCharacters);
        Tripwire(2, 11, 1, 6, NASH_HAS_GONE, () => FiveMinutes(nash, broom), since: CORIN_HAS_SUNG);

        Sign(8, 12, "LIV, 5. Stayed up.", "リヴ、五歳。夜ふかしをした。");
        Sign(11, 12, "PEKKA, nearly 7.", "ペッカ、もうすぐ七歳。");
        Sign(18, 12, "ANE, who rang the little bells.", "アーネ。小さい鐘を鳴らした。");
        Sign(10, 16, "The ink fades from all gravestones, these days.\nThese have been gone over with a pen. Often.",
            "近ごろは、どこの墓石も字が消えていく。\nここの字は、ペンでなぞってある。何度も。");
        Sign(19, 16, "THE WATCH. It was not his fault.\nThe second sentence is in a carrier's hand.", "夜回り。この人のせいではない。\n後半は、配達人の字だ。");
        // Corin has known for six years, and has yet to say it.
        Spot(24, 6, () => Corin("Not that one, my dear. Not yet.", "……それは、まだ読まないで。", EyesShut))
            .When(CORIN_HAS_SUNG, () =>
            {
                Text("RENZO, found on the pass.\nHe had twenty stamps on him, and no gloves.", "レンゾ。峠にて。\n切手を二十枚持っていた。手袋はなかった。");
                Corin("Stamps, and no gloves. That's my husband.", "切手はあるのに、手袋はなし。うちの夫らしいよ。", Sad);
            }).Called("Renzo's stone");
        Sign(10, 6, "Brooms, worn down to the string.\nThere are more behind the chapel. Hundreds.", "根もとまですり減った、ほうき。\n礼拝堂の裏には、まだ何百本もある。");
        Sign(AISLE, 6, "The chapel is locked. A slate by the door\nhas thirty-six thousand strokes on it.", "礼拝堂は閉まっている。戸口の石板に、\n三万六千の線が引いてある。");
        Chest(25, 17, Own(2), DAY_STAMP);
        Node(FROSTWORT, "4,19 24,9");
    }

    protected override void Enter()
    {
        FadeMusic(2);
        base.Enter();
    }

    private void GreyNash(string english, string japanese, Face face = Calm) => Speak(Cast.NashGrey, english, japanese, face);

    private void FiveMinutes(Someone nash, Someone broom)
    {
        // The wire can be crossed at more than one place; moving the player in the dark gives the
        // walk a fixed start. Two steps up from row 14 end at row 12, two below Nash.
        Dark();
        Place(PLAYER, AISLE, 14, Up);
        Light();
        Sweep(2);
        Walk(PLAYER, "up*2");
        GreyNash("Mind the edges. I've just done that row.", "端は踏まないでくれ。その列は、掃いたばかりだ。");
        Duvo("It said urgent.", "「至急」って書いてあった。", Cross);
        GreyNash("Yes.", "ああ。");
        CloseUp("Urgent", () =>
        {
            Duvo("It was underlined. He RAN, Nash. He put it in your hand.", "線も引いてあった。あの人、走ったんだよ。手渡したんだよ、ナッシュに。", Angry);
            Sweep(1);
            See("Drawer");
            GreyNash("There was one for me under it. I thought, five minutes. I'll just sit down until I can face it.",
                "その下に、私あてのがあった。五分だけ、と思った。読む勇気が出るまで、少し座ろうと。");
            GreyNash(@"I heard it from the shore. \|It wasn't loud. Like somebody closing a drawer.", @"岸辺で、聞こえた。\|大きな音じゃなかった。引き出しを閉めるような。");
            GreyNash("And the sun stayed where it was. And I thought: it says before dark. If it never gets dark, I'm not late yet.",
                "そして、日が止まった。思ったんだ。手紙には「日暮れまでに」。日が暮れなければ、まだ遅れてはいない。");
            GreyNash("I swore no rest until the bag was empty. So I've had none. I couldn't even get old.",
                "かばんが空になるまで休まないと、誓った。だから、休んでいない。年をとることさえ、できなかった。");
            See("Nearly Seven");
            Duvo(@"Pekka is six. He's been nearly seven for a hundred years. \|And you told me slow is fine!",
                @"ペッカは六つだよ。百年、もうすぐ七つのまま。\|なのに、遅いのはいいって、教えたよね！", Crying);
        });
        Sound("parcel lands");
        Set(BroomRests);
        Set(BroomIsDropped);
        Walk(nash, "left face-down");
        GreyNash("Yes. Be angry. Nobody ever has been. I've so wanted somebody to.", "そうだ。怒ってくれ。誰も怒ってくれなかった。ずっと、待っていた。", Cross);
        Sound("darkness");
        Set(IS_HELD_UP);
        Tint(44, 34, 76, 70, 1.5, wait: false);
        Shake(3, 1.5);
        Mira("The ground's gone black under him. That's all he never said, and it's holding him up. Duvo, it feeds on this!",
            "足もとが黒い。言わずにきた言葉が、彼を立たせている。デューヴォ、怒りはあれの餌だ！", Frightened);
        Duvo("Let it.", "構わない。", Angry);
        // The list names the three switches set since the tripwire. A switch added to the scene
        // before the fight has to be weighed for this list too.
        BossFight(TroopIds.NASH_HELD_UP, "Carrier Against Carrier", fallsAsleep: false, endsInSilence: true,
            undone: [BroomRests, BroomIsDropped, IS_HELD_UP]);
        Call(Shared.DARKNESS_LIFTS);
        Afterwards(nash, broom);
    }

    private void Afterwards(Someone nash, Someone broom)
    {
        StepBack();
        Wait(1);
        CloseUp("No Help", () =>
        {
            Duvo(@"It didn't help. \|I thought it would help.", @"すっきりしない。\|すると思ったのに。", Crying);
            GreyNash("No. The sweeping doesn't either.", "ああ。掃いても、同じだ。");
            Music("One Evening", 4000);
            Wait(2);
            See("Music");
            GreyNash("Is that music? They've lit the lanterns.", "音楽か？ ……ちょうちんが、ついている。", Surprised);
            Corin("They know, and they're dancing. You might go in. My husband would like to thank you for the stone.",
                "みんな知ってて、踊ってる。寄っていけば？ うちの夫が、お墓の礼を言いたいって。", Sad);
            GreyNash("I couldn't. Not to be thanked.", "無理だ。礼だけは、耐えられない。");
            See("No Help");
            GreyNash("Two left. Take the child's one, Duvo; she's waited nicely. But I'll be at the last door before you. I'm sorry. I'm still afraid.",
                "あと二通。あの子のは届けてやれ。いい子で待っていた。だが最後の戸口には、私が先に立つ。すまない。まだ、怖いんだ。");
        });
        // From column 14 he goes round by 15 for four rows and back into the aisle. The fades are
        // spread over the last steps, two, two and three, so that he thins out by stages before
        // Dismiss takes him off.
        Walk(nash, "ghost slower right down*4 faster left down*4 fade*2 down fade*2 down fade*3 down");
        Dismiss(nash);
        Walk(PLAYER, "up*2 face-right");
        Dismiss(broom);
        Duvo("He's missed one.", "ひとつ、掃き残してる。", Sad);
        Walk(PLAYER, "right");
        // Turning the switch off brings the sweeping broom back for four strokes, 3.6 seconds, and
        // turning it on puts it away again. The dropped broom had to be dismissed first, or two
        // would be seen.
        Set(BroomRests, on: false);
        Sweep(4);
        Set(BroomRests);
        Wait(1);
        Duvo("Right. Number seven, in crayon. \"To the Weather.\" Where does the weather live?", "よし。七通目、クレヨン書き。「お天気さま」。天気って、どこに住んでるの？");
        Mira("At my old office, in the Holy Land. North from Castle Ardel, over Umbrath. The pillar in town will take us to the castle.",
            "私の元の職場だ。聖地にある。アーデル城から北へ、アンブラスを越える。城までは、町の柱で行ける。", Doubtful);
        // Mira has promised it, whether or not Duvo ever stopped at the castle's pillar.
        Set(Story.Pillar(Story.PILLAR_OF_ARDEL), 9);
        // Disarms the tripwire and removes Nash and the dropped broom for good. It comes after the
        // walks and the talk, which still need their figures.
        Set(NASH_HAS_GONE);
        ShowChapter(7);
        Spoils(EnemyIds.NASH_HELD_UP);
        QuestDone(9, 3);
        Quest(ChapterPlan.ALL[7].Quest);
    }

    /// <summary>
    /// Gives the sound and the time of sweeping, 0.9 seconds a stroke; the broom that is seen
    /// belongs to the map events. Sweep(2) lasts 1.8 seconds, and zero strokes do nothing.
    /// </summary>
    private void Sweep(int strokes)
    {
        for (var stroke = 0; stroke < strokes; stroke++)
        {
            Sound("broom", 70);
            Wait(0.9);
        }
    }
}
