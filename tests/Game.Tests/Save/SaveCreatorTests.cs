/*
 * Runs saving through a started game and reads the files back with a DataFileReader, so that the
 * screenshot, metadata, order of saves and autosaves are checked as a player would meet them. A
 * save is built from static state (MainData, GameMap.Instance and PlayerSettings.SaveCreator), so
 * the tests set that state up after GameRun, Town or SmallMap has started the game. The picture
 * comes from a separate capture that has to happen before Save. Autosaves go through an
 * AutosaveMonitor, which needs an Update for each frame.
 */
using Quillmere.Tests.Menus;
using SkiaSharp;

namespace Quillmere.Tests;

public sealed class SaveCreatorTests
{
    /// <summary>
    /// Gives map 7 its area name. A save takes its AreaName from here only once GameMap has been
    /// set up with Id 7.
    /// </summary>
    private const string SETTINGS = """{"Data":[{"Id":7,"AreaName":"Brackwater"}]}""";

    private static readonly DataFileReader _saves = new();

    [Fact]
    public void A_save_tells_where_the_game_stands_and_shows_the_last_picture()
    {
        using var game = GameRun.FromTitle(("Data/mapSettings.json", SETTINGS));
        var creator = PlayerSettings.SaveCreator;
        MainData.PlaythroughId = "epilogue";
        MainData.SaveData.SecondsElapsed = 3661;
        MainData.PlayerData.Chapter = "4";
        MainData.SetSwitch(12, true);
        // This save comes before any map is set up or any picture captured, so its area name and
        // screenshot must be empty strings and not null.
        creator.Save("Save01 - epilogue");
        GameMap.Instance!.Setup(new Map { Id = 7 });
        MainData.GamePlayer.MoveTo(3, 4);
        creator.CaptureScreenshotForSave();
        game.Press(GameButton.Down);
        creator.Save("Save02 - epilogue");
        creator.Save("Save03 - epilogue");

        var (first, second, third) = (Read(1), Read(2), Read(3));

        Assert.Equal(("", ""), (first.Screenshot, first.AreaName));
        // One capture served both saves: Save leaves the captured picture in place, and it stays
        // the same until the next capture.
        Assert.Equal(second.Screenshot, third.Screenshot);
        // The cast drops the fraction of ElapsedTime, so play time added since 3661 was set does
        // no harm while it stays under a second.
        Assert.Equal((3661, "4", "Brackwater", "epilogue", "v1.01"),
            ((int)second.ElapsedTime, second.Chapter, second.AreaName, second.PlaythroughId, second.Version));
        // No actor has joined, so the party level falls back to 1 while the count and both arrays
        // stay empty.
        Assert.Equal((1, 0, 0, 0), (second.PartyLevel, second.ActorCount, second.ActorIds.Length, second.ActorLevels.Length));
        // The timestamp is text in whole seconds, so it may lie a little before the clock. A
        // minute leaves room for that and for a slow run.
        Assert.InRange(second.ParsedTimestamp, Clock.Calendar().AddMinutes(-1), Clock.Calendar());

        byte[] png = Convert.FromBase64String(second.Screenshot);
        using var picture = SKBitmap.Decode(png);
        Assert.Equal((213, 120, SKAlphaType.Opaque), (picture.Width, picture.Height, picture.AlphaType));
        Assert.Contains(picture.Pixels, pixel => pixel != SKColors.Black);

        var save = _saves.Load("Save02 - epilogue")!;
        Assert.Equal((3, 4, 7), (save.PlayerLocation.TileX, save.PlayerLocation.TileY, save.PlayerLocation.MapId));
        // Switches are numbered from 1 but stored from 0, so switch 12 is at index 11.
        Assert.True(save.System.Switches[11]);
        // Load must build an object of its own. If it handed out the live one, the checks above
        // would pass without anything having been read from the file.
        Assert.NotSame(save, MainData.SaveData);

        static SaveMetaData Read(int slot) => _saves.LoadSaveMetaData(SaveNames.GetSaveSlotFileName(slot, "epilogue"))!;
    }

    [Theory]
    [InlineData("FlashScreen 31 31 31 31 10 0 0")]
    [InlineData("TintScreen 200 200 200 100 0 0")]
    [InlineData("TintScreen 0 0 0 100 0 0")]
    public void A_save_that_is_made_in_a_flash_or_a_fade_shows_the_place(string command)
    {
        using var game = Town.Enter().HoldCreatures();
        // Taken before the command runs, as the measure for the picture made two frames into the
        // effect. At 213 by 120 there are 25560 pixels, of which at most 1278 may differ by more
        // than 20 in red.
        var place = Picture();
        game.Run(command).Frames(2);
        // Smoke and water go on.
        Assert.InRange(Picture().Zip(place).Count(static pixels => Math.Abs(pixels.First.Red - pixels.Second.Red) > 20), 0, place.Length / 20);

        static SKColor[] Picture()
        {
            // Capturing anew on each call matters, because GetSerializedScreenshot only hands out
            // what was captured last.
            PlayerSettings.SaveCreator.CaptureScreenshotForSave();
            using var picture = SKBitmap.Decode(Convert.FromBase64String(PlayerSettings.SaveCreator.GetSerializedScreenshot()));
            return picture.Pixels;
        }
    }

    /// <summary>
    /// The clock goes back from 3 to 2 to 1 o'clock while the saves follow each other, and SaveAt
    /// checks after each that it counts as the newest. An order by timestamp alone would still name
    /// the first save after the second was made.
    /// </summary>
    [Fact]
    public void The_newest_save_is_the_last_one_that_was_made_whatever_the_clock_says()
    {
        using var game = SmallMap.Enter("@");
        MainData.PlayerData.AddActor(1);
        MainData.PlaythroughId = "a";
        SaveAt(1, hour: 3);
        SaveAt(2, hour: 2);
        // The third save goes on from the first, not from the second, and must still come out as
        // newer than both.
        PlayerSettings.LoadSavegame("Save01 - a");
        SaveAt(3, hour: 1);
        // The timestamp keeps what the clock said, so the order is not won by shifting the time
        // that players see.
        Assert.EndsWith("01:00:00 AM", _saves.LoadSaveMetaData("Save03 - a")!.Timestamp);

        static void SaveAt(int slot, int hour)
        {
            Clock.Calendar = () => new DateTime(2025, 10, 26, hour, 0, 0, DateTimeKind.Local);
            string file = SaveNames.GetSaveSlotFileName(slot, "a");
            PlayerSettings.SaveCreator.Save(file);
            Assert.Equal(file, SavedGames.GetLatestSaveForPlaythrough("a")?.FileName);
        }
    }

    /// <summary>
    /// Timestamps are read month first: 03/09 is the ninth of March. There is no month 13, so the
    /// last case cannot be read and shows the earliest DateTime instead of failing.
    /// </summary>
    [Theory]
    [InlineData("03/09/2026 04:05:06 PM", Language.English, "03/09/2026 4:05 PM")]
    [InlineData("03/09/2026 04:05:06 PM", Language.Japanese, "2026/03/09 16:05")]
    [InlineData("13/09/2026 04:05:06 PM", Language.Japanese, "0001/01/01 00:00")]
    public void Dates_are_shown_in_the_players_language(string timestamp, Language language, string shown)
    {
        using var game = GameRun.FromTitle();
        Localization.SetLanguage(language);

        Assert.Equal(shown, new SaveMetaData { Timestamp = timestamp }.LocalizedTimestampDisplay);
    }

    [Fact]
    public void An_autosave_records_a_tile_on_which_the_player_stood_and_the_walk_goes_on()
    {
        using var game = GameRun.FromTitle();
        var player = MainData.GamePlayer;
        MainData.PlaythroughId = "a";
        var monitor = new AutosaveMonitor();
        player.MoveTo(5, 5);
        // 299 seconds with autosaving allowed and 2 without leave no file, although 301 have
        // passed. Two more frames with it allowed are then enough, so the wait is over but the
        // save was held back.
        Update(299, canAutosave: true);
        player.MoveTo(6, 5);
        // Leaves the player in the middle of the step from (5, 5) to (6, 5). The autosave must
        // record (5, 5) with no step left, while the living player keeps the 96 and walks on.
        player.RemainingStep = 96;
        player.UpdateMovingStatus();
        Update(2, canAutosave: false);
        Assert.Null(_saves.Load("Autosave - a"));

        Update(2 * GameRun.FRAME, canAutosave: true);

        Assert.Equal((5, 5, 0), Saved());
        Assert.Equal((6, 5, 96), (player.X, player.Y, player.RemainingStep));
        Assert.NotEmpty(_saves.LoadSaveMetaData("Autosave - a")!.Screenshot);
        // The notice has to be up after 0.6 seconds and gone one second later.
        Update(0.6, canAutosave: true);
        Assert.Contains("Saving...", game.Texts);
        Update(1, canAutosave: true);
        Assert.DoesNotContain("Saving...", game.Texts);

        player.MoveTo(6, 5);
        // Null stands for the player's own tile. A given pair is saved in its place, as (1, 2)
        // shows next.
        monitor.Autosave(null, captureScreenshot: false);
        Assert.Equal((6, 5, 0), Saved());
        monitor.Autosave((1, 2), captureScreenshot: false);
        Assert.Equal((1, 2, 0), Saved());

        // The switch also holds for direct calls: the file still says (1, 2) and not (8, 8).
        MainData.PlayerData.AutosaveDisabled = true;
        monitor.Autosave((8, 8), captureScreenshot: false);
        Assert.Equal((1, 2, 0), Saved());
        monitor.Dispose();

        void Update(double seconds, bool canAutosave)
        {
            // Game and monitor advance together, one frame at a time, as one big step would not
            // show in which frame the save happens.
            for (double left = seconds; left > 0; left -= GameRun.FRAME)
            {
                game.Frames();
                monitor.Update(canAutosave);
            }
        }

        static (int, int, int) Saved()
        {
            var place = _saves.Load("Autosave - a")!.PlayerLocation;
            return (place.TileX, place.TileY, place.MoveDistanceRemaining);
        }
    }

    [Fact]
    public void An_autosave_that_fails_says_so_and_leaves_the_player_in_place()
    {
        using var game = GameRun.FromTitle();
        var disk = new FaultyDisk(game.PersistentFolder);
        // Must come after FromTitle, so that the game starts on a working disk, and uses the same
        // folder.
        IOWrapper.Init(disk);
        var monitor = new AutosaveMonitor();
        MainData.GamePlayer.MoveTo(6, 5);
        // Lets the first step on the disk fail, so that nothing of the autosave gets written.
        disk.Arm(1, dies: true);

        monitor.Autosave((1, 2), captureScreenshot: true);

        // The save was asked for at (1, 2) while the player stood at (6, 5). That borrowed tile
        // must not stay with the player when writing throws.
        Assert.Equal((6, 5), (MainData.GamePlayer.X, MainData.GamePlayer.Y));
        Assert.Contains(game.Logged, line => line.Contains("There is not enough space on the disk."));
        game.Frames(20);
        monitor.Update(canAutoSave: true);
        Assert.Contains("Failed to save game.", game.Texts);
        monitor.Dispose();
    }
}
