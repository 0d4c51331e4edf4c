namespace Quillmere.Workshop.Maps;

// Who is there, and what can be read, opened and walked through.
internal abstract partial class MapPage
{
    private readonly List<Someone> _events = [];

    /// <summary>Everything that happens on this map. Said anew each time.</summary>
    public Event[] Played(Speech speech)
    {
        Begin(speech);
        _events.Clear();
        Play();
        return [.. _events.Select(someone => someone.Record)];
    }

    protected abstract void Play();

    /// <summary>One of the ten switches that belong to this map: an open chest, a thing said.</summary>
    protected Switch Own(int number) => number is >= 0 and < 10 ? new(1200 + 10 * id + number) : throw new ArgumentOutOfRangeException(nameof(number));

    protected Someone Person(Figure who, int x, int y, Direction facing = Direction.Down, Action? talk = null)
    {
        Mentions.Pictures.Add("CharSet/" + who.Sheet);
        return Add($"{who.Sheet} {who.Number}", x, y).When(null, talk).Looks(who, facing);
    }

    /// <summary>Something to look at that the picture shows already.</summary>
    protected Someone Spot(int x, int y, Action look) => Add("Spot", x, y).When(null, look).IsNotSeen();

    /// <summary>Something to read.</summary>
    protected Someone Sign(int x, int y, string english, string japanese) => Spot(x, y, () => Text(english, japanese));

    /// <summary>A place that notices who steps on it.</summary>
    protected Someone Step(int x, int y, Action scene) => Add("Step", x, y).When(null, scene).IsNotSeen().LiesInTheWay();

    /// <summary>A door that one walks against, and what lies behind it.</summary>
    protected Someone Door(int x, int y, int map, int toX, int toY, Direction facing = Direction.Up) => Add("Door", x, y).When(null, () =>
    {
        Sound("door");
        Go(map, toX, toY, facing);
    }).IsNotSeen().IsWalkedInto();

    /// <summary>A way out of the map, so many tiles wide. On the other side everyone comes out in the same lane.</summary>
    protected void Exit(int x, int y, int wide, Direction way, int map, int toX, int toY)
    {
        var across = way is Direction.Up or Direction.Down;
        for (var lane = 0; lane < wide; lane++)
        {
            var (dx, dy) = across ? (lane, 0) : (0, lane);
            Add("Exit", x + dx, y + dy).When(null, () => Go(map, toX + dx, toY + dy, way)).IsNotSeen().LiesInTheWay();
        }
    }

    /// <summary>A scene that plays by itself as soon as its time has come. It has to see to it that it plays only once.</summary>
    protected Someone Scene(Condition when, Action scene) => Add("Scene", 0, 0).When(when, scene).IsNotSeen().Begins();

    protected Someone Add(string what, int x, int y)
    {
        var someone = new Someone(_events.Count + 1, what, x, y, Write);
        _events.Add(someone);
        return someone;
    }
}
