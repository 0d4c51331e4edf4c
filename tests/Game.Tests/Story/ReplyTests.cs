using static Quillmere.MapIds;

namespace Quillmere.Tests.Story;

/// <summary>Nothing leads back from the Reply, and it takes a while to read.</summary>
public sealed class ReplyTests
{
    /// <summary>All that there is to do, and then comes the title.</summary>
    private static readonly Action<Guide>[] ACTS =
    [
        static guide => Chapter9.EverybodyGetsUp(guide),
        static guide => guide.Ask("First line", "Up you get.", "I was never that angry.", "Come home."),
        // Who has brought it over still stands there.
        static guide => guide.Ask("Go on, carrier.").Ask("Tuesday 0,0").Hears("Good morning."),
    ];

    [Fact]
    public void Whoever_closes_the_window_in_the_Reply_reads_it_to_its_end_and_then_stands_in_the_world_again()
    {
        using var guide = MainRoad.Before(9);
        var disk = new DiskThatRemembers();
        IOWrapper.Init(disk);
        Chapter9.ToThePen(Chapter9.ToTheSlot(guide));
        ACTS[1](guide);
        guide.Game.Seconds(1);
        var world = disk.Autosaves.Last(static save => save.Name == SaveNames.ForAutosave(MainData.PlaythroughId));
        (string Name, string Text)[] saves = [.. disk.Autosaves.Where(static save => save.Name == SaveNames.ForAutosaveOfTheReply(MainData.PlaythroughId))];

        // On arrival, with the pen in hand, after the last line of the letter, and when it has been read.
        int[] actsDone = [0, 1, 2, 2];
        Assert.Equal(actsDone.Length, saves.Length);
        foreach (var (save, done) in saves.Zip(actsDone))
        {
            Put(world);
            Put(save);
            int heard = guide.Heard.Count;
            Continue(guide).IsOn(REPLY).Listen();
            foreach (var act in ACTS[done..])
                act(guide);
            Assert.Equal(save != saves[^1], guide.Heard.Skip(heard).Any(static page => page.StartsWith("\"I was never that angry.\"")));
            guide.Game.UntilScene<TitleScreen>();

            Continue(guide).Listen("Turn back for now").IsOn(SILL);
            Assert.False(MainData.PlayerData.AutosaveDisabled);
        }
    }

    private static void Put((string Name, string Text) save)
    {
        string path = DataFileReader.PathOf(save.Name);
        File.WriteAllText(path, save.Text);
        File.Delete(path + DataFileReader.META_DATA);
    }

    private static Guide Continue(Guide guide)
    {
        guide.Game.Restart().OpenTitleMenu().Choose("Continue").UntilScene<LoadMenu>().Press(GameButton.Action).UntilScene<SceneMap>();
        return guide;
    }
}
