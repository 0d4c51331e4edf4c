using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Where one fights. Its events say where everyone stands, and what is said between the blows.</summary>
/// <param name="scenery">Without an hour, as it is first seen.</param>
internal class Arena(int id, string name, Func<TimeOfDay?, Stage> scenery, params TimeOfDay[] hours)
    : MapPage(id, 27, 16, new Area(id, name, MapType.None, 1, "", id, 0, 0))
{
    /// <summary>Bosses call their cues by number, so places have high ones.</summary>
    private const int FIRST_PLACE = 200, SKY = 300;

    /// <summary>A place that looks the same whenever one comes.</summary>
    public Arena(int id, string name, Func<Stage> scenery) : this(id, name, _ => scenery())
    {
    }

    /// <summary>
    /// The four have the room right of the command window and above the gauges. A hero's middle is at
    /// (16 x - 48, 16 y) on the screen, the feet 36 lower, and who lies asleep reaches 47 down: row 8 is the last.
    /// </summary>
    public string Heroes { get; init; } = "aldric 17,7 duvo 20,8 mira 18,5 corin 21,6";

    /// <summary>
    /// The others have the room left of the window: an enemy's middle is at (16 x - 46, 16 y + 8). Places are drawn by lot, so
    /// small and large ones share these three; a second set would lie on top of the first.
    /// </summary>
    public string Enemies { get; init; } = "enemy 5,6 enemy 8,8 enemy 5,9 boss 7,7";

    /// <summary>The tile on whose upper edge the hands of a painted clock turn.</summary>
    public (int X, int Y)? Clock { get; init; }

    /// <summary>All places, as the fight will find them.</summary>
    public IEnumerable<(string Name, int X, int Y)> Markers =>
        from words in $"{Heroes} {Enemies}".Split(' ').Chunk(2)
        let place = Places.Parse(words[1])
        select (words[0], (int)place.X, (int)place.Y);

    public override MapSettings Settings() => new() { Id = Id, EditorName = Name };

    public override IEnumerable<(string Name, Canvas Picture)> LaterPictures(Landscape land) => hours.Select(hour => (PictureAt(hour), scenery(hour).Picture));

    protected override bool HasWings => false;

    protected override void Paint(Landscape land) => land.Show(() => scenery(null).Picture);

    /// <summary>The hour's own backdrop is laid over the tiles before the fight fades in.</summary>
    protected override void Open()
    {
        if (hours.Length > 0)
            Add("Sky", 0, 0, SKY).When(null, () =>
            {
                foreach (var hour in hours)
                    If(hour.HasCome, () => OverTheTiles(PictureAt(hour)));
                Vanish();
            }).IsNotSeen().Begins();
    }

    protected override void Play()
    {
        foreach (var (number, (name, x, y)) in Markers.Index())
            Add(name, x, y, FIRST_PLACE + number).When(null).IsNotSeen();
        if (Clock is var (clockX, clockY))
            ClockHands(clockX, clockY, EventLayer.BelowCharacters);
    }

    /// <summary>A hero who lies asleep has no advice to give.</summary>
    protected override void Speak(Figure who, string english, string japanese, Face face)
    {
        if (MemberOf(who) is { } member)
            If(Condition.IsAwake(member), () => base.Speak(who, english, japanese, face));
        else
            base.Speak(who, english, japanese, face);
    }

    /// <summary>For words that wait for an answer, or need a stand-in.</summary>
    protected void IfAwake(Figure hero, Action scene, Action? otherwise = null) => If(Condition.IsAwake(MemberOf(hero)!.Value), scene, otherwise);

    /// <summary>Played when a boss calls it by its number.</summary>
    protected void Cue(int number, Action scene) => Add("Cue", 0, 0, number).When(null, scene).IsNotSeen();

    private static int? MemberOf(Figure who) => who == Cast.Duvo ? Hero.DUVO : Companions.Find(who)?.Member;

    private string PictureAt(TimeOfDay hour) => $"Arena {Id} {hour.Name}";
}
