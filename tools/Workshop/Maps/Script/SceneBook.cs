namespace Quillmere.Workshop.Maps;

/// <summary>Scenes that belong to no map and are called by number. Whoever needs some writes a book; the map room finds it.</summary>
internal abstract class SceneBook : Play
{
    /// <summary>The game reads them by their place in the file, so there is one for each number.</summary>
    protected const int LAST = 1496;

    private CommonEvent[] _scenes = [];

    /// <summary>What all books say.</summary>
    public static CommonEvent[] Played(Speech speech)
    {
        CommonEvent[] scenes = [.. Enumerable.Range(1, LAST).Select(id => new CommonEvent { Id = id })];
        foreach (var book in Kinds.OneOfEach<SceneBook>())
        {
            book._scenes = scenes;
            book.Begin(speech);
            book.Scenes();
        }
        return scenes;
    }

    protected abstract void Scenes();

    /// <param name="whileOn">It runs by itself, beside the game, as long as this is on.</param>
    protected void Write(int id, string name, Action scene, Switch? whileOn = null)
    {
        var record = _scenes[id - 1];
        if (record.EventCommands.Length > 0)
            throw new InvalidDataException($"\"{name}\" and \"{record.Name}\" both want to be common event {id}.");
        (record.Name, record.EventCommands) = (name, Write(scene));
        if (whileOn is { } flag)
            (record.Trigger, record.HasSwitch, record.SwitchId) = (Trigger.ParallelProcess, true, flag.Id);
    }
}
