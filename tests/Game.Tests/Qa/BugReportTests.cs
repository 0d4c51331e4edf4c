using System.Text;
using System.Web;
using Quillmere.Tests.Menus;

namespace Quillmere.Tests.Qa;

public sealed class BugReportTests : IDisposable
{
    private const int F5 = Key.F1 + 4;

    private readonly LocalBoard _board = new();
    private readonly GameRun _game = Town.Enter();

    public BugReportTests()
    {
        _board.Build();
        MainData.PlaythroughId = "test";
        Log.OpenFile(Path.Combine(_game.PersistentFolder, "Player.log"));
        Log.Write("Something is odd.");
    }

    private string Reports => Path.Combine(_game.PersistentFolder, "Bug Reports");

    private string[] Gathered => [.. Directory.GetFiles(Directory.GetDirectories(Reports).Single()).Order(StringComparer.Ordinal)];

    public void Dispose()
    {
        Log.CloseFile();
        _game.Dispose();
        _board.Dispose();
    }

    [Fact]
    public void The_card_gets_what_was_typed_and_every_file_of_the_folder()
    {
        PlayerSettings.SaveCreator.Autosave();
        Devices.Joysticks.AddRange([new Joystick("Old Pad"), new Joystick("New Pad")]);
        PlayerSettings.RefreshRateAnomalyCount = 3;
        _game.Type(F5).Write("Ma & I").Type(Key.Tab).Write("橋が").Type(Key.Return).Write("gone");
        double played = MainData.SaveData.SecondsElapsed;
        _game.Seconds(1);
        Assert.Equal(played, MainData.SaveData.SecondsElapsed);
        _game.Click("Submit").Eventually(() => _game.Texts.Contains("Done!"));

        var requests = _board.Requests.ToArray();
        Assert.Equal(new Dictionary<string, string>
        {
            ["name"] = "Ma & I (Steam Disabled)",
            ["desc"] = "橋が\ngone\n\nGamepads connected:\n- Old Pad\n- New Pad\n\n Framerate anomaly count: 3",
            ["idList"] = "l1st",
        }, requests[0].Fields);
        Assert.Matches(@"^(\d{4}-\d\d-\d\d \d+ \d\d \d\d [AP]M)\.json\|\1\.json\.meta\|Autosave - test\.json\|Player\.log\|Screenshot\.png$",
            string.Join('|', Gathered.Select(Path.GetFileName)));
        Assert.Equal(["/1/cards/", .. Gathered.Select(static _ => "/1/cards/c4rd/attachments")], requests.Select(static sent => sent.Address.AbsolutePath));
        Assert.All(requests, static sent => Assert.Equal(LocalBoard.TOKEN, HttpUtility.ParseQueryString(sent.Address.Query)["token"]));
        Assert.Equal(
            Gathered.Select(static file =>
                (Path.GetFileName(file), Encoding.Latin1.GetString(File.ReadAllBytes(file)), file.EndsWith(".png") ? "image/png" : "application/json")),
            requests[1..].Select(static sent => (sent.Fields["name"], sent.Fields["file"], sent.Fields["mimeType"])));
        Assert.Contains("Something is odd.", File.ReadAllText(Gathered[3]));
        Assert.False(PlayerSettings.ShowingBugReport);
        Assert.DoesNotContain("Done!", _game.Seconds(3).Texts);
    }

    [Fact]
    public void The_screenshot_shows_the_game_and_not_the_form()
    {
        MainData.PlaythroughId = "";
        _game.Frames();
        using var before = Display.Photograph();
        _game.Type(F5).Eventually(() => Gathered.Any(static file => file.EndsWith(".png"))).Type(Key.Escape).Seconds(1);
        Assert.Equal(["Player.log", "Screenshot.png"], Gathered.Select(Path.GetFileName));
        Assert.Equal(before.ToPng(), File.ReadAllBytes(Gathered[1]));
        Assert.IsType<SceneMap>(GameScene.CurrentScene);
    }

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Japanese)]
    public void An_empty_report_is_refused_and_a_failed_upload_says_so(Language language)
    {
        _board.Reply = static request => request == 2 ? (500, "Broken at {address}") : (200, LocalBoard.CARD);
        string submit = Localization.Localize(FormText.Submit, false, language);
        _game.Speak(language).Type(F5).Write("  ").Click(submit);
        Assert.Contains(Localization.Localize(FormText.NothingEntered), _game.Texts);
        Assert.Contains("  The bridge|", _game.Write("The bridge").Texts);
        _game.Type(Key.Tab);
        _game.Write("I walked over the bridge by the post house, and half way across it was no longer there.\n橋がなくなりました。");
        _game.ScreenshotBothShapes("bug-report");

        _game.Click(submit).Eventually(() => _game.Texts.Any(static text => text.Contains("500"))).ScreenshotBothShapes("bug-report-failed");
        Assert.Equal(4, Gathered.Length);
        Assert.Equal(3, _board.Requests.Count);
        Assert.Matches(@"^ERROR: Error: HTTP 500 .*key=\*\*\*&token=\*\*\*\)$", Assert.Single(_game.Logged, static line => line.StartsWith("ERROR")));
        _game.Click(Localization.Localize(FormText.Close));
        Assert.False(PlayerSettings.ShowingBugReport);
    }

    [Fact]
    public void Who_submits_before_the_picture_is_written_waits_and_loses_nothing()
    {
        using var disk = new ManualResetEventSlim();
        IOWrapper.Init(new SlowDisk(disk));
        _game.Type(F5).Type(Key.Tab).Write("Quick!").Click("Submit");
        Assert.Contains(FormText.StillGathering, _game.Texts);
        disk.Set();
        _game.Eventually(() => _game.Texts.Contains("Done!"));
        Assert.Equal("Screenshot.png", _board.Requests.Last().Fields["name"]);
    }

    [Fact]
    public void The_keys_of_another_form_are_its_own()
    {
        TwitchChannelFormHandler.ShowTwitchChannelForm();
        _game.Type(F5).Frames(2);
        Assert.False(PlayerSettings.ShowingBugReport);
        _game.Type(Key.Escape).Type(F5).Frames(2);
        Assert.True(PlayerSettings.ShowingBugReport);
    }

    [Fact]
    public void A_failed_frame_opens_the_form_even_where_no_folder_can_be_made()
    {
        File.WriteAllText(Reports, "in the way");
        new BetaErrorHandler().HandleError(new InvalidOperationException("Out of stamps"));
        _game.Frames(2);
        Assert.Contains("Fatal Error!|", _game.Texts);
        Assert.Contains(_game.Texts, static text => text.StartsWith(FormText.GatheringFailed));
        _game.Click("Submit").Click("Cancel");
        Assert.False(PlayerSettings.ShowingBugReport);
        Assert.Empty(_board.Requests);
    }

    private sealed class SlowDisk(ManualResetEventSlim ready) : IOHandler
    {
        public override void WriteImage(string path, byte[] contents)
        {
            ready.Wait(Desk.PATIENCE);
            base.WriteImage(path, contents);
        }
    }
}
