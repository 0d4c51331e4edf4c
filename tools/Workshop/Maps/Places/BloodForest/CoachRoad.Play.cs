/*
 * Runs the chase over the boughs to the tile from which a letter is shot into the coach. Enter
 * puts everything back; the first jump sets IsRolling, which starts the coach's figures and the
 * watch that copies its column into Count. The run ends in LetsGo at the glint, in Falls on dead
 * wood, or in the scene for a coach that got away. All three switch IsRolling off first, which
 * halts the coach, and the last two return to the start through Again.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

internal sealed partial class CoachRoad
{
    /// <summary>Columns of the coach's left end: where it sets out, where its window is under the last bough, and where it has got away.</summary>
    private const int SETS_OUT = 12, IN_REACH = 41, OUT_OF_REACH = 44, GOT_AWAY = 47;

    private const int ROAD = 13, AIM = 44, WALKING_PACE = 2, ARROWS_PACE = 6, WITHOUT_A_PAUSE = 8;

    /// <summary>
    /// The bough ends that have a jump, in the order of the way across. A jump covers three columns
    /// and lands on the first tile of the next bough: 7 to 10, 16 to 19, 25 to 28, 34 to 37. As the
    /// rows alternate, she has to climb between jumps.
    /// </summary>
    private static readonly (int X, int Y)[] TIPS = [(7, LOW), (16, HIGH), (25, LOW), (34, HIGH)];

    private Switch IsRolling => Own(0);

    private Switch WasExplained => Own(1);

    protected override void Enter()
    {
        Set(IsRolling, on: false);
        Set(Count, 0);
        PlaceTheCoach(SETS_OUT, ROAD);
        base.Enter();
    }

    protected override void Play()
    {
        Spot(START, LOW + 1, () => Go(MapIds.BLOOD_FOREST, 6, 19, Down)).IsWalkedInto();
        Opening(WasExplained, () => Offstage(() =>
        {
            Wait(1.5);
            WindowAtTheTop();
            Duvo("There it is. I'll never hit that window from behind. I have to get ahead, to the last bough.",
                "いた。うしろからじゃ、あの窓には入らない。先回りして、最後の枝まで行こう。", Determined);
            Mira("Run off the end of a bough and you'll jump. Not the grey ones: that wood is dead.", "枝の先まで走れば跳べる。灰色の枝はよせ。枯れている。");
            Corin("Then stand on the glint, and let go when the window is right under you. We'll hold the ladder!",
                "光る所に立って、窓が真下に来たら放つんだ。はしごは押さえておくよ！", Smiling);
            Text("\\b[Action] to let the arrow go.", "\\b[Action]で矢を放つ。");
        }));
        foreach (var (x, y) in TIPS)
            Spot(x + 1, y, () =>
            {
                Set(IsRolling);
                Sound("jump");
                Walk(PLAYER, "jump right*3 land");
                Sound("landing", 60);
            }).IsWalkedInto();
        // The last three columns of a dead bough are grey, and it gives way on the middle one: on
        // the bough from 10 to 17 the grey begins at 15 and the fall comes at 16.
        foreach (var (_, to, row, _) in BOUGHS.Where(bough => bough.IsDead))
            Step(to - 1, row, Falls);
        Prop("owl", 24, HIGH, () => Say("Who?", "ホウ？"));
        var arrow = Prop("letter on an arrow", 0, Companions.WINGS).On(EventLayer.AboveCharacters).Moves(MoveType.Stationary, ARROWS_PACE);
        // Both limits count: the shot is made while the coach's left end is in columns 41 to 44.
        // Before and after that the button does nothing.
        Prop("glint", AIM, LOW, () => If((Count >= IN_REACH) & (Count <= OUT_OF_REACH), () => LetsGo(arrow))).On(EventLayer.BelowCharacters);

        Add("Watch on the coach", 0, 0).When(IsRolling, () =>
        {
            Set(Count, Reading.ColumnOf(Coach));
            Wait(0);
        }).IsNotSeen().GoesOn();
        Scene(IsRolling & (Count >= GOT_AWAY), () =>
        {
            Set(IsRolling, on: false);
            Duvo("Gone. …And he's missed the turning. He'll be round again.", "行っちゃった。……あ、曲がりそこねた。もう一周してくる。", Doubtful);
            Again();
        });
    }

    protected override void Open()
    {
        Harness("coach going east", WALKING_PACE, EventLayer.SameAsCharacters);
        // Has to follow Harness: until then the coach has no pieces, and this loop would pass over
        // nothing without a word.
        foreach (var piece in PiecesOfTheCoach)
            piece.When(IsRolling).Paces("ghost right", WALKING_PACE, WITHOUT_A_PAUSE);
        base.Open();
    }

    private void Falls()
    {
        Set(IsRolling, on: false);
        Sound("rocks fall", 70);
        Emote(PLAYER, Mark.Surprise, 0.4);
        Sound("falls");
        Walk(PLAYER, "jump down*3 land");
        Shake(4, 0.4);
        Duvo("Less branch than it looked. Up the rungs next time.", "見た目より、枝が足りなかった。次は、はしごで上へ。", Tired);
        Again();
    }

    private void Again()
    {
        Dark();
        // After an escape Count is still 47 or more. Left so, it would let the escape scene start
        // again as soon as the next jump sets IsRolling.
        Set(Count, 0);
        Wait(0.6);
        PlaceTheCoach(SETS_OUT, ROAD);
        Go(MapIds.COACH_ROAD, START, LOW, Right);
        Light();
    }

    private void LetsGo(int arrow)
    {
        Set(IsRolling, on: false);
        Walk(PLAYER, "face-down");
        Sound("bow shot");
        // From row 8 the arrow falls four rows to 12, just above the road at 13.
        Place(arrow, AIM, LOW + 1, (Direction)PropBox.Find("letter on an arrow").Facing);
        Walk(arrow, "ghost fix down*4");
        Dismiss(arrow);
        Sound("letterbox");
        Wait(0.8);
        WindowAtTheTop();
        Say("Oh! An ANSWER! …It's ours.", "まあ、お返事！ ……うちのですわ。");
        Say("How prompt we are.", "わたくしたち、仕事が早いこと。");
        Sound("whip");
        Drive("faster faster right*16");
        Duvo("My hand didn't shake. It always shakes when it matters.", "手、震えなかった。大事なときは、いつも震えるのに。", Surprised);
        Duvo("Either I looked very closely, or I've got used to carrying people.", "よく見てたからかな。それとも、人を運ぶのに慣れたのかな。", Smiling);
        Give(Goods.DAY_STAMP);
        QuestDone(STEADY_HAND);
        Go(MapIds.BLOOD_FOREST, 6, 19, Down);
    }
}
