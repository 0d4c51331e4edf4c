/*
 * Draws the frames in which Duvo swings a pickaxe or picks a herb, on land and afloat. Mining
 * turns a list of Blow poses into pictures through Swing and then adds sparks; picking goes
 * through Pick, whose poses are written out in place. Afloat, the same frames are lowered into the
 * water by DuvoSheets.Sink. Each sequence closes on a resting picture, standing on land or
 * swimming in water.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.People;

/// <summary>Mining ore and picking plants.</summary>
internal static class Toil
{
    /// <summary>How much deeper a swimmer is than someone on the shore.</summary>
    private const int SWIMMING = 6;

    /// <summary>Where both hands are, which way the pickaxe points, how she leans and bends.</summary>
    private readonly record struct Blow(int X, int Y, float Turn, int Lean = 0, int Bend = 0);

    /// <summary>
    /// The side view's poses. The hands rise from 31 to 14 and come down to 31 again, while Turn
    /// goes from -40 at the top to 105 at the hit.
    /// </summary>
    private static readonly Blow
        _ready = new(30, 31, 25), _lift = new(33, 24, 0), _top = new(28, 14, -40, -1), _hit = new(32, 31, 105, 2, 2), _rebound = new(32, 28, 60, 1, 1);

    // Seen from behind and from the front, the pickaxe stays in the middle.
    private static readonly Blow
        _raised = new(24, 15, 0), _overhead = new(24, 11, -15, 0, -1), _ahead = new(31, 20, 35, 0, 1), _down = new(24, 33, 180, 0, 2),
        _half = new(25, 31, 110, 0, 1);

    /// <summary>
    /// The digits double as shades: Sparks reads 6 and 4 back from the ink to pick the same shade
    /// of another dye.
    /// </summary>
    private static readonly Canvas[] _sparks = [.. new[] { "..6...6\n6..5.5.\n.5.6.5.\n..565..\n6.5.5.6", "6.....6\n...5...\n.6...6.\n.......\n5.....5" }
        .Select(rows => Stamp.Draw("6=gold6 5=gold4", rows))];

    private static readonly Canvas _herb = Stamp.Draw("a=leaf4 b=leaf3 c=moss5 r=rose5 e=earth3", """
        ..r.r..
        .rcrcr.
        .acbca.
        aab.baa
        .a.b.b.
        ...b...
        ..eee..
        .e.e.e.
        """);

    public static Canvas[] Mining(Facing facing) =>
        [.. Blows(facing).Select((blow, turn) => Sparks(Swing(facing, blow, afloat: false), blow, turn, "gold")), new MovingFigure(Heroes.Duvo).Body(facing)
            .Head(facing).Outline().Picture];

    /// <summary>
    /// The splash is added after sinking, so its blow has to be lowered by the same 6: a hit at 31
    /// splashes at 37, or at WATER - 3 if that is higher up.
    /// </summary>
    public static Canvas[] MiningAfloat(Facing facing)
    {
        return
        [
            .. Blows(facing).Select((blow, turn) =>
                Sparks(DuvoSheets.Sink(Swing(facing, blow, afloat: true), SWIMMING, MovingFigure.WATER, 8, turn, Material.Sky),
                blow with { Y = Math.Min(blow.Y + SWIMMING, MovingFigure.WATER - 3) }, turn, "sky")),
            Swimming(facing),
        ];
    }

    private static Canvas Swimming(Facing facing) => new MovingFigure(Heroes.Duvo).Add(Dives.Swimmer(facing), MovingFigure.LEFT, MovingFigure.TOP).Picture;

    /// <summary>Two blows; the second one does it.</summary>
    private static Blow[] Blows(Facing facing) => facing switch
    {
        Facing.Right => [_ready, _lift, _top, _hit, _rebound, _top, _hit, _rebound],
        Facing.Up => [_raised, _raised, _overhead, _ahead, _raised, _overhead, _ahead, _raised],
        _ => [_half, _raised, _overhead, _down, _half, _overhead, _down, _half],
    };

    /// <summary>
    /// Builds one frame on a fresh figure, with the pickaxe and arms drawn either before or after
    /// the body.
    /// </summary>
    private static Canvas Swing(Facing facing, Blow blow, bool afloat)
    {
        var (duvo, shoulders) = (new MovingFigure(Heroes.Duvo), facing == Facing.Right ? 25 + blow.Lean : 18);
        // From behind, her back hides the grip. From the other sides, hands above 25 are raised
        // past her head, so body and head must cover the arms.
        bool behind = facing == Facing.Up || blow.Y < 25;
        if (behind)
            Grip();
        // A Bend of -1 leaves the body where it is and moves only the head. A Bend of 2 gives the
        // head 3, so it dips further than the body.
        duvo.Body(facing, blow.Lean, Math.Max(0, blow.Bend), without: afloat ? DuvoSheets.OnHerBack : [Clothes.Bow, Clothes.BowOver])
            .Head(facing, blow.Lean, blow.Bend + blow.Bend / 2);
        if (!behind)
            Grip();
        return duvo.Outline().Picture;

        void Grip()
        {
            duvo.Pickaxe(new(blow.X, blow.Y), blow.Turn);
            if (facing != Facing.Right)
                duvo.Arm(29, 28, blow.X + 1, blow.Y, far: true);
            duvo.Arm(shoulders, 28 + Math.Max(0, blow.Bend), blow.X - 1, blow.Y);
        }
    }

    /// <summary>Ore strikes sparks; water splashes.</summary>
    private static Canvas Sparks(Canvas picture, Blow blow, int turn, Dye dye)
    {
        // Blows has a hit at turns 3 and 6 in each list, and the recoil right after it. Moving a
        // pose there means changing these numbers too.
        if (turn is not (3 or 4 or 6 or 7))
            return picture;
        // On a hit the sparks fly 9 pixels along the pickaxe from the hands; on the recoil they
        // are placed at the hands themselves.
        var hit = new Bone(new(blow.X, blow.Y), turn is 3 or 6 ? blow.Turn : 0).Place(0, turn is 3 or 6 ? -9 : 0);
        // Map changes the canvas it is called on, so the shared stamp is copied first. The upper
        // limit on the row keeps all five rows of sparks inside the picture.
        return picture.Draw(_sparks[turn % 3].Copy()
            .Map((_, _, ink) => ink.IsNone ? ink : dye[ink.Shade]), (int)hit.X - 3,
            Math.Min((int)hit.Y - 4, dye.Material == Material.Sky ? MovingFigure.WATER - 4 : MovingFigure.SIZE - 5));
    }

    public static Canvas[] Picking(Facing facing) => Pick(facing, afloat: false);

    /// <summary>
    /// The closing picture on land is dropped and a swimming one put in its place, so the count
    /// stays at eight.
    /// </summary>
    public static Canvas[] PickingAfloat(Facing facing) =>
        [.. Pick(facing, afloat: true)[..^1].Select((picture, turn) => DuvoSheets.Sink(picture, SWIMMING, MovingFigure.WATER, 8, turn, Material.Sky)),
        Swimming(facing)];

    /// <summary>Down on a knee, a tug, another, and up with it.</summary>
    private static Canvas[] Pick(Facing facing, bool afloat)
    {
        // Only the side view leans. The hands reach lowest, to 37, when she faces the viewer.
        var (lean, handX, handY) = facing switch { Facing.Right => (2, 34, 34), Facing.Up => (0, 31, 24), _ => (0, 23, 37) };
        return
        [
            Bend(2, handX, handY - 3), Bend(4, handX, handY), Bend(4, handX + 1, handY), Bend(3, handX, handY - 1), Bend(4, handX, handY),
            Bend(1, handX, handY - 6, herb: true), Bend(0, 32, 15, herb: true), new MovingFigure(Heroes.Duvo).Body(facing).Head(facing).Outline().Picture,
        ];

        Canvas Bend(int bend, int x, int y, bool herb = false)
        {
            var duvo = new MovingFigure(Heroes.Duvo);
            // Leaning starts at a bend of 2. From the side, a bend of 4 moves the body 2 forward
            // and the head 3.
            int forward = bend > 1 ? lean : 0;
            if (facing == Facing.Up)
                Hand();
            duvo.Body(facing, forward, bend, without: afloat ? DuvoSheets.OnHerBack : []).Head(facing, forward + (bend > 2 ? lean / 2 : 0), bend + bend / 3);
            if (facing != Facing.Up)
                Hand();
            return duvo.Outline().Picture;

            void Hand()
            {
                // The sprig goes in before the arm, so the hand closes over its stalk: x, y falls
                // on the fourth column and seventh row of the stamp.
                if (herb)
                    duvo.Add(_herb, x - 3, y - 6);
                duvo.Arm(facing == Facing.Right ? 25 + forward : 28, 28 + bend, x, y);
            }
        }
    }
}
