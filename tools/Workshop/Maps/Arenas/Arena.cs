namespace Quillmere.Workshop.Maps;

/// <summary>Where one fights. Its events say where everyone stands, and what is said between the blows.</summary>
internal class Arena(int id, string name, Func<Stage> scenery) : MapPage(id, 27, 16, new Area(id, name, MapType.None, 1, "", id, 0, 0))
{
    /// <summary>Bosses call their cues by number, so places have high ones.</summary>
    private const int FIRST_PLACE = 200;

    /// <summary>The four, from the gate to the back row.</summary>
    private const string HEROES = "aldric 16,8 duvo 18,10 mira 19,7 corin 21,9";

    /// <summary>Where enemies stand. A small one has its middle here, a boss is twice as high.</summary>
    public string Enemies { get; init; } = "enemy 9,9 enemy 5,8 enemy 8,7 enemy 12,7 enemy 6,10 enemylarge 8,7 enemylarge 5,7 enemylarge 11,7 boss 8,6";

    public override MapSettings Settings() => new() { Id = Id, EditorName = Name };

    protected override void Paint(Landscape land) => land.Show(scenery().Picture);

    protected override void Open()
    {
    }

    protected override void Play()
    {
        var words = $"{HEROES} {Enemies}".Split(' ');
        for (var i = 0; i < words.Length; i += 2)
        {
            var (x, y) = Places.Parse(words[i + 1]);
            Add(words[i], (int)x, (int)y, FIRST_PLACE + i / 2).When(null).IsNotSeen();
        }
    }

    /// <summary>Played when a boss calls it by its number.</summary>
    protected void Cue(int number, Action scene) => Add("Cue", 0, 0, number).When(null, scene).IsNotSeen();
}
