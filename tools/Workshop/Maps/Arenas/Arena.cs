namespace Quillmere.Workshop.Maps;

/// <summary>Where one fights. Its events say where everyone stands, and what is said between the blows.</summary>
internal class Arena(int id, string name, Func<Stage> scenery) : MapPage(id, 27, 16, new Area(id, name, MapType.None, 1, "", id, 0, 0))
{
    /// <summary>Bosses call their cues by number, so places have high ones.</summary>
    private const int FIRST_PLACE = 200;

    /// <summary>
    /// The four have the room right of the command window and above the gauges. A hero's middle is at
    /// (16 x - 48, 16 y) on the screen, the feet 36 lower.
    /// </summary>
    public string Heroes { get; init; } = "aldric 17,7 duvo 19,9 mira 20,6 corin 22,8";

    /// <summary>
    /// The others have the room left of the window: an enemy's middle is at (16 x - 46, 16 y + 8). Places are drawn by lot, so
    /// small and large ones share these three; a second set would lie on top of the first.
    /// </summary>
    public string Enemies { get; init; } = "enemy 5,6 enemy 8,8 enemy 5,9 boss 7,7";

    /// <summary>All places, as the fight will find them.</summary>
    public IEnumerable<(string Name, int X, int Y)> Markers =>
        from words in $"{Heroes} {Enemies}".Split(' ').Chunk(2)
        let place = Places.Parse(words[1])
        select (words[0], (int)place.X, (int)place.Y);

    public override MapSettings Settings() => new() { Id = Id, EditorName = Name };

    protected override bool HasWings => false;

    protected override void Paint(Landscape land) => land.Show(() => scenery().Picture);

    protected override void Open()
    {
    }

    protected override void Play()
    {
        foreach (var (number, (name, x, y)) in Markers.Index())
            Add(name, x, y, FIRST_PLACE + number).When(null).IsNotSeen();
    }

    /// <summary>Played when a boss calls it by its number.</summary>
    protected void Cue(int number, Action scene) => Add("Cue", 0, 0, number).When(null, scene).IsNotSeen();
}
