using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Reading;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// The three who walk unseen behind Duvo. Every map keeps a figure of each in the wings, far above its edge. It steps out
/// beside her to speak, and back when the scene is over.
/// </summary>
internal sealed class Companions : SceneBook
{
    public const int WINGS = -40, STEP_BACK = 10;

    /// <summary>In quarter turns from where Duvo looks.</summary>
    private const int RIGHT = 1, BEHIND = 2, LEFT = 3;

    public static readonly Companion[] ALL =
    [
        new(Cast.Aldric, Hero.ALDRIC, Event: 901, StepsOut: 7, [LEFT, RIGHT, BEHIND]),
        new(Cast.Mira, Hero.MIRA, Event: 902, StepsOut: 8, [RIGHT, LEFT, BEHIND]),
        new(Cast.Corin, Hero.CORIN, Event: 903, StepsOut: 9, [BEHIND, RIGHT, LEFT]),
    ];

    public static Companion? Find(Figure who) => Array.Find(ALL, companion => companion.Figure == who);

    protected override void Scenes()
    {
        foreach (var one in ALL)
            Write(one.StepsOut, $"{one.Figure.Faces} steps out", () => StepOut(one));
        Write(STEP_BACK, "The companions step back", Return);
    }

    private void StepOut(Companion one)
    {
        Set(Jotted.ROW, RowOf(one.Event));
        If(Jotted.ROW >= 0, Leave);
        // Nobody stands up where she has to crawl, and without her one of them leads.
        If(Condition.IsWithUs(one.Member) & Condition.IsWithUs(Hero.DUVO) & !Story.CRAWLING, () =>
        {
            PlaceAt(one.Event, PLAYER);
            Add(Jotted.COLUMN, Jotted.ROW);
            foreach (var facing in (ReadOnlySpan<Direction>)[Up, Right, Down, Left])
                If(Condition.Faces(PLAYER, facing), () => Array.ForEach(one.Sides, side => Try(one, (Direction)(((int)facing + side) % 4), facing)));
            Place(one.Event, 0, WINGS, Down);
        });
    }

    /// <summary>Column and row add up to another number once a step was taken.</summary>
    private void Try(Companion one, Direction side, Direction facing)
    {
        Send(one.Event, $"solid {side} face-{facing}".ToLowerInvariant());
        Wait(0);
        Set(Jotted.ROW, RowOf(one.Event));
        Add(Jotted.ROW, ColumnOf(one.Event));
        Subtract(Jotted.ROW, Jotted.COLUMN);
        If(Jotted.ROW > 0, Leave);
        If(Jotted.ROW < 0, Leave);
    }

    private void Return()
    {
        foreach (var one in ALL)
        {
            Set(Jotted.ROW, RowOf(one.Event));
            If(Jotted.ROW >= 0, () => Send(one.Event, "ghost nearer*16"));
        }
        Arrive();
        foreach (var one in ALL)
            Place(one.Event, 0, WINGS, Down);
    }
}

/// <param name="Member">In the party.</param>
/// <param name="Event">On every map.</param>
/// <param name="StepsOut">The common event.</param>
/// <param name="Sides">Where they would like to stand, the dearest first.</param>
internal sealed record Companion(Figure Figure, int Member, int Event, int StepsOut, int[] Sides);
