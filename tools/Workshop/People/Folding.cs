/*
 * Builds the two rows of pictures in which Duvo becomes a bird and turns back, for DuvoActions to
 * lay out. Both come from Folds, which goes from paper figure through letter to wings; Down plays
 * it backwards.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.People;

/// <summary>Duvo goes by airmail: she turns into a letter, and the letter folds itself into a bird.</summary>
internal static class Folding
{
    /// <summary>
    /// Drawn once and only cut from, as Wings needs three of its cells for each folding.
    /// </summary>
    private static readonly Canvas _bird = DuvoSheets.Bird();

    /// <summary>
    /// Ten pictures: the figure in colour, then nine folds.
    /// </summary>
    public static Canvas[] Up() => [Standing(Facing.Down), .. Folds(Facing.Down)];

    public static Canvas[] Down() => [.. Folds(Facing.Left).Reverse(), Standing(Facing.Left)];

    /// <summary>
    /// Builds a new figure on each call, which Folds needs because Paper recolours its canvas.
    /// </summary>
    private static Canvas Standing(Facing facing) => new MovingFigure(Heroes.Duvo).Body(facing).Head(facing).Outline().Picture;

    /// <summary>Pale, white, an envelope, three folds, wings.</summary>
    private static Canvas[] Folds(Facing facing) =>
    [
        DuvoSheets.Paper(Standing(facing), 0), DuvoSheets.Paper(Standing(facing), 2),
        Letter(canvas => canvas.Rect(14, 17, 20, 20, "bone6").Area("14,17! 34,17! 24,27!", "bone5").Line(15, 17, 23, 26, "bone4").Line(32, 17, 24, 26, "bone4")
            .Oval(24, 27, 2.5, 2.5, "blood3")
            .Map((x, y, ink) => ink.IsNone || x is > 14 and < 33 && y is > 17 and < 36 ? ink
                : ((x + y) / 2 % 4) switch { 0 => "blood4", 2 => "water3", _ => ink })),
        Letter(canvas => canvas.Area("24,12! 34,22! 34,38! 14,38! 14,22!", "bone6").Area("24,12! 34,22! 24,22!", "bone4").Area("24,12! 14,22! 24,22!", "bone5")
            .Column(24, 13, 25, "bone4")),
        Letter(canvas => canvas.Area("24,10! 31,38! 17,38!", "bone6").Area("24,10! 31,38! 24,38!", "bone4")),
        Letter(canvas => canvas.Area("24,11! 35,30! 24,34! 13,30!", "bone6").Area("24,11! 35,30! 24,34!", "bone5").Area("24,11! 26,36! 22,36!", "bone4")),
        Wings(facing, 0), Wings(facing, 2), Wings(facing, 1),
    ];

    /// <summary>
    /// The outline comes last, around the finished shape.
    /// </summary>
    private static Canvas Letter(Func<Canvas, Canvas> fold) => fold(new(MovingFigure.SIZE, MovingFigure.SIZE)).Outline();

    /// <summary>
    /// Bird has already outlined its cells, so none is added here. They land where the standing
    /// figure was.
    /// </summary>
    private static Canvas Wings(Facing facing, int step) => new Canvas(MovingFigure.SIZE, MovingFigure.SIZE)
        .Draw(_bird.Cut(step * Person.WIDTH, (int)facing * Person.HEIGHT, Person.WIDTH, Person.HEIGHT), MovingFigure.LEFT, MovingFigure.TOP);
}
