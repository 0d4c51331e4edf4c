/*
 * Builds the frames of dives as arrays of pictures, in playing order: three ways into the water,
 * three ways out of it, and a dive for treasure. Poses in the air are set limb by limb on a fresh
 * MovingFigure, and the frames at the water are put together from shared pieces such as Feet,
 * Splash and Up. Swimming and crawling are cut from sheets that are drawn once and kept. The
 * pieces agree on one canvas size and one water line, so a change to either shows in all the
 * dives.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.People;

/// <summary>Into the water and out of it, from behind, from the side and from the front.</summary>
internal static class Dives
{
    private const int WATER = MovingFigure.WATER, MIDDLE = MovingFigure.SIZE / 2;

    private static readonly Canvas _swimming = DuvoSheets.Swimming(Heroes.Duvo), _crawling = DuvoSheets.Crawling(Heroes.Duvo);

    /// <summary>Feet go under, water comes up, drops fall, ripples run.</summary>
    private static readonly Canvas[] _splashes = [.. new[]
    {
        """
        .......5..........5.......
        ....6...6........6..6.....
        .....65.66......66.56.....
        ...5..6656......6566..5...
        ....66.566655556665.66....
        ..6655566655445566655566..
        ...665554443333444555566..
        .....6666555555566666.....
        """,
        """
        ...........6..............
        .......6......6...........
        ....5......65.....6.......
        .......66..66..66....5....
        ....6...66.66.66...6......
        ..5..66.566665665.66..5...
        .....6655666655666566.....
        ...6.566556666655665.6....
        .566656655566555666556665.
        ..66655444333333444455666.
        ....66665555555555666.....
        """,
        """
        ....6................5....
        ..........5...6...........
        .6.....6...........6....5.
        ....5......................
        ........6......6....6.....
        ..6..........5............
        .....5..66655666....5.6...
        ..666655544444444555566...
        .66..5444333333334444..66.
        ...666655555555555566.....
        """,
        """
        .....6666655556666........
        ..666..............6666...
        66.....555555555......66..
        .66..55..33333..55...66...
        ...666..5555555..6666.....
        ......66666..66666........
        """,
    }.Select(rows => Stamp.Draw("6=sky6 5=sky5 4=sky4 3=sky3", rows))];

    private static readonly Canvas _treasure = Stamp.Draw("w=gold6 g=gold5 o=gold4", """
        ....w....
        ....w....
        ..w.g.w..
        ...ogo...
        wwggwggww
        ...ogo...
        ..w.g.w..
        ....w....
        """);

    private static readonly Canvas _bubble = Stamp.Draw("w=sky6 a=sky5 b=sky4", ".aa.\nawwa\nawba\n.aa.");

    /// <summary>
    /// A new figure each time it is read. The posing calls change the figure itself, as Holding
    /// relies on, so a shared one would carry the limbs of one frame into the next.
    /// </summary>
    private static MovingFigure Duvo => new(Heroes.Duvo);

    /// <summary>
    /// Crouch, leap, flight and plunge, then four frames that all three ways in have in common:
    /// feet, two splashes, and the swimmer coming up. The second offset of the head counts
    /// downwards: 4 in the crouch, -6 in flight. Feet draws the outline before it wipes everything
    /// from WATER down, so the cut edge gets none. Its splash comes after the wipe, which would
    /// otherwise take the last two rows.
    /// </summary>
    public static Canvas[] InFromTheSide() =>
    [
        Duvo.Body(Facing.Right, 1, 3).Arm(22, 30, 17, 32).Head(Facing.Right, 2, 4).Outline().Picture,
        Duvo.Cloak("28,23! 31,28! 24,36! 17,34! 20,27!").Leg(20, 33, 14, 36).Leg(22, 34, 18, 37, far: true)
            .Head(Facing.Right, 7, 0).Arm(31, 26, 39, 20).Outline().Picture,
        Duvo.Cloak("28,18! 30,23! 18,25! 10,20! 14,17!").Leg(15, 22, 8, 23).Leg(14, 24, 7, 26, far: true)
            .Head(Facing.Right, 11, -6).Arm(32, 21, 42, 20).Outline().Picture,
        Duvo.Cloak("27,18! 30,24! 24,27! 14,20! 17,13!").Leg(16, 17, 10, 11).Leg(14, 18, 7, 14, far: true)
            .Head(Facing.Right, 8, 4, 1).Arm(32, 30, 38, 36).Outline().Picture,
        Feet(Duvo, "27,35! 19,35! 19,27! 23,25!", 21, 25, 17, 17), Splash(1), Splash(2), Up(Facing.Right),
    ];

    /// <summary>
    /// The head rises from 4 to -5 and -9, then drops to 4 as she tips over: in the fourth frame
    /// the legs run upwards, from row 20 to 14 and 13.
    /// </summary>
    public static Canvas[] InFromBehind() =>
    [
        Duvo.Body(Facing.Up, 0, 3).Head(Facing.Up, 0, 4).Arm(16, 30, 13, 33).Arm(30, 30, 33, 33, far: true).Outline().Picture,
        Duvo.Arm(18, 20, 17, 10).Arm(28, 20, 29, 10, far: true).Leg(21, 29, 21, 36).Leg(25, 29, 25, 35, far: true)
            .Cloak("19,20! 29,20! 31,31! 24,33! 17,31!").Head(Facing.Up, 0, -5).Outline().Picture,
        Duvo.Arm(19, 9, 18, 3).Arm(28, 9, 29, 3, far: true).Head(Facing.Up, 0, -9).Cloak("19,13! 29,13! 32,24! 24,27! 16,24!")
            .Leg(21, 24, 20, 30).Leg(26, 24, 26, 31, far: true).Outline().Picture,
        Duvo.Head(Facing.Up, 0, 4).Cloak("17,18! 24,14! 31,18! 32,28! 24,31! 16,28!").Leg(21, 20, 20, 14).Leg(26, 20, 27, 13, far: true).Outline().Picture,
        Feet(Duvo, "18,35! 20,26! 28,26! 30,35!", 21, 26, 20, 17), Splash(1), Splash(2), Up(Facing.Up),
    ];

    /// <summary>
    /// In the fourth frame she is upside down, so the head is drawn from behind and nine rows
    /// lower, and the feet are above the hips.
    /// </summary>
    public static Canvas[] InFromTheFront() =>
    [
        Duvo.Body(Facing.Down, 0, 3).Head(Facing.Down, 0, 4).Arm(16, 30, 13, 33).Arm(30, 30, 33, 33, far: true).Outline().Picture,
        Duvo.Arm(18, 26, 16, 16).Arm(28, 26, 30, 16, far: true).Body(Facing.Down, without: DuvoSheets.OnHerBack).Head(Facing.Down).Rise(6).Outline().Picture,
        Duvo.Leg(21, 12, 20, 7).Leg(26, 12, 26, 6, far: true).Cloak("18,22! 16,12! 24,9! 32,12! 30,22!")
            .Head(Facing.Down, 0, 2).Arm(18, 26, 17, 34).Arm(29, 26, 30, 34, far: true).Outline().Picture,
        Duvo.Leg(21, 15, 20, 6).Leg(26, 15, 26, 5, far: true).Cloak("18,25! 17,15! 24,12! 31,15! 30,25!")
            .Arm(19, 30, 21, 42).Arm(28, 30, 25, 42, far: true).Head(Facing.Up, 0, 9).Outline().Picture,
        Feet(Duvo, "18,35! 20,26! 28,26! 30,35!", 21, 26, 20, 17), Splash(1), Splash(2), Up(Facing.Down),
    ];

    /// <summary>
    /// Only here does she lean; Wet halves the 2, so she stands one pixel further forward.
    /// </summary>
    public static Canvas[] OutFromTheSide() => Out(Facing.Right, duvo => duvo.Arm(29, 30, 36, 32), 2);

    public static Canvas[] OutFromBehind() => Out(Facing.Up, duvo => duvo.Arm(17, 28, 15, 23).Arm(29, 28, 31, 23, far: true), 0);

    public static Canvas[] OutFromTheFront() => Out(Facing.Down, duvo => duvo.Arm(17, 29, 14, 34).Arm(29, 29, 32, 34, far: true), 0);

    /// <summary>Up on her arms, a knee over the edge, and dripping.</summary>
    private static Canvas[] Out(Facing facing, Func<MovingFigure, MovingFigure> hold, int lean)
    {
        // The head sinks half as far again as the body: a bend of 3 puts it at 3 + 3 / 2 = 4, as
        // in the crouch before a dive.
        MovingFigure Wet(int bend) => Duvo.Body(facing, lean / 2, bend).Head(facing, lean / 2, bend + bend / 2).Outline();
        Canvas Crawl(int step) => new Canvas(MovingFigure.SIZE, MovingFigure.SIZE)
            .Draw(_crawling.Cut(step * Person.WIDTH, (int)facing * Person.HEIGHT, Person.WIDTH, Person.HEIGHT), MovingFigure.LEFT, MovingFigure.TOP);
        // She hangs at the edge, deeper in the first frame than in the second, then crawls,
        // crouches and stands. The turn given to Drip grows from 0 to 3, so the drops dwindle from
        // 5 to 2.
        return
        [
            DuvoSheets.Sink(hold(Duvo.Body(facing, without: DuvoSheets.OnHerBack).Head(facing)).Outline().Picture, 4, WATER, 9, 0, Material.Sky),
            DuvoSheets.Sink(hold(Duvo.Body(facing, without: DuvoSheets.OnHerBack).Head(facing)).Outline().Picture, 0, WATER, 10, 1, Material.Sky),
            Drip(Crawl(0), 0), Drip(Crawl(2), 1), Drip(Wet(3).Picture, 2), Drip(Wet(0).Picture, 3),
        ];
    }

    /// <summary>Head first after something on the ground, and up again with it. It shines.</summary>
    public static Canvas[] ForTreasure()
    {
        // Begins and ends with the same swimming picture, so it joins on to swimming at either
        // end.
        return
        [
            Swimming(), Holding(2, false), Feet(Duvo, "18,35! 20,26! 28,26! 30,35!", 21, 26, 20, 17), Splash(2), Bubbles(0), Bubbles(1), Bubbles(2),
            Splash(1), Holding(0, true), Holding(2, true), Holding(4, true), Swimming(),
        ];

        Canvas Swimming() => new MovingFigure(Heroes.Duvo).Add(Swimmer(Facing.Down), MovingFigure.LEFT, MovingFigure.TOP).Picture;

        Canvas Holding(int down, bool found)
        {
            var duvo = Duvo.Body(Facing.Down, without: DuvoSheets.OnHerBack);
            // The find is eight rows tall and ends in row 15 + down, just above the hand at 17 +
            // down. As down goes from 0 to 4, both come lower on her.
            if (found)
                duvo.Add(_treasure, 28, 8 + down).Arm(29, 28, 31, 17 + down);
            return DuvoSheets.Sink(duvo.Head(Facing.Down).Outline().Picture, down, WATER, 9, down / 2, Material.Sky);
        }
    }

    private static Canvas Bubbles(int turn)
    {
        var water = new Canvas(MovingFigure.SIZE, MovingFigure.SIZE);
        (int X, int Y)[] bubbles = [(-5, -1), (3, -3), (-1, -6), (6, 0), (0, 1)];
        // Each bubble is missing in one turn of three: turn 0 leaves out the first and the fourth,
        // turn 1 the third, turn 2 the second and the fifth. Turn 1 also lifts the others by one
        // row.
        for (int i = 0; i < bubbles.Length; i++)
            if ((i + turn) % 3 > 0)
                water.Draw(_bubble, MIDDLE + bubbles[i].X, WATER + bubbles[i].Y - turn % 2);
        return water.Row(MIDDLE - 7, WATER + 3, 5, "sky5").Row(MIDDLE + 1, WATER + 3, 6, "sky5").Row(MIDDLE - 3, WATER + 4, 6, "sky4");
    }

    /// <summary>
    /// Draws into the picture it is given, so that has to be one nobody else uses; Crawl and Wet
    /// each make a new one.
    /// </summary>
    private static Canvas Drip(Canvas picture, int turn)
    {
        for (int drop = 0; drop < 5 - turn; drop++)
        {
            // Scattered by remainders and not by chance, so each build gives the same picture. The
            // ranges are 14 to 33 and 28 to 37: drop 2 of turn 1 falls at x = 14 + 17 = 31, y = 28
            // + 4 = 32.
            int x = 14 + (drop * 7 + turn * 3) % 20, y = 28 + (drop * 5 + turn * 4) % 10;
            picture.Column(x, y, 2, "sky5")[x, y + 1] = "sky6";
        }
        return picture;
    }

    /// <summary>Swimming, as on the walking sheets.</summary>
    public static Canvas Swimmer(Facing facing, int step = 1) => _swimming.Cut(step * Person.WIDTH, (int)facing * Person.HEIGHT, Person.WIDTH, Person.HEIGHT);

    /// <summary>
    /// The ripples go in first, so that the swimmer lies over them. Their six rows run from WATER -
    /// 3 to WATER + 2.
    /// </summary>
    private static Canvas Up(Facing facing) => new MovingFigure(Heroes.Duvo).Add(_splashes[3], 11, WATER - 3)
        .Add(Swimmer(facing), MovingFigure.LEFT, MovingFigure.TOP).Picture;

    /// <summary>All that is left to be seen of her.</summary>
    private static Canvas Feet(MovingFigure duvo, string cloak, int x, int y, int toX, int toY) =>
        duvo.Cloak(cloak).Leg(x, y, toX, toY).Leg(x + 4, y, toX + 5, toY - 1, far: true).Outline()
            .With(picture => picture.Rect(0, WATER, MovingFigure.SIZE, MovingFigure.SIZE, Ink.None)).Add(_splashes[0], 11, WATER - 6).Picture;

    /// <summary>
    /// However tall a splash is, its last row is WATER + 1: eleven rows start at WATER - 9, ten at
    /// WATER - 8. The eight rows in Feet start at WATER - 6 and end there too.
    /// </summary>
    private static Canvas Splash(int stage) => new Canvas(MovingFigure.SIZE, MovingFigure.SIZE).Draw(_splashes[stage], 11, WATER + 2 - _splashes[stage].Height);
}
