using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;

namespace Quillmere.Tests;

/// <summary>
/// The real game without a window. It has a clock of its own (60 frames a second, as fast as the machine can), a
/// keyboard, a folder for the player's files and ears. A frame in which the game fails, fails the test.
/// <code>
/// using var game = GameRun.FromTitle();
/// game.Choose("Continue").Press(GameButton.Cancel);
/// Assert.Contains("New", game.Texts);
/// </code>
/// </summary>
public sealed class GameRun : IDisposable
{
    public const double FRAME = 1 / 60.0;

    private const int LONGEST_LIST = 100;

    // A developer's own start would otherwise be the start of every test.
    private static readonly (string Path, string Text) _playersStart = ("Data/gameConfiguration.json", """{"Data":[]}""");

    private static readonly string _repository = FindRepository();

    // It goes on from run to run, as saves do, and lies in the past, so that a save of the real program is always the later one.
    private static DateTime _today = DateTime.Now.AddYears(-1);

    private readonly string _folder = Directory.CreateTempSubdirectory("quillmere-").FullName;
    private readonly ErrorCatcher _errors = new();
    private readonly Action _setSwitches;

    // A machine without a Japanese typeface is told so once, in the first text that wants one. That is no fault of the game under test.
    static GameRun() => SystemFonts.Japanese.Measure("語", 1);

    private GameRun((string Path, string Text)[] files, Action? setSwitches = null)
    {
        _setSwitches = setSwitches ?? (static () => { });
        foreach (var (path, text) in (ReadOnlySpan<(string, string)>)[_playersStart, .. files])
        {
            string file = Path.Combine(AssetFolder, path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, text);
        }
        Mixer.Started += Hear;
        Log.Written += Logged.Add;
        Begin();
    }

    /// <summary>The folder that the game is delivered with.</summary>
    public static string Assets => Path.Combine(_repository, "assets");

    /// <summary>Where the player's settings and saves are.</summary>
    public string PersistentFolder => Path.Combine(_folder, "persistent");

    /// <summary>The names of all sounds and pieces of music that have begun, in their order.</summary>
    public List<string> Sounds { get; } = [];

    public List<string> Logged { get; } = [];

    /// <summary>By the game's own clock.</summary>
    public TimeSpan Elapsed { get; private set; }

    public MemoryWindow Window { get; private set; } = new();

    public GameManager Manager { get; private set; } = null!;

    /// <summary>The first pad. Plugged in by the first use.</summary>
    public Pad Pad
    {
        get
        {
            if (Devices.Pads.Count == 0)
                Devices.Pads.Add(new Pad("Test Pad", Guid.Parse("d74a350e-fe8b-4e9e-bbcd-efff16d34115")));
            return Devices.Pads[0];
        }
    }

    /// <summary>Every text that can be seen now, from the top to the bottom and from left to right, without shadows.</summary>
    public IReadOnlyList<string> Texts => [.. VisibleText.Find().Select(label => label.Text)];

    private string AssetFolder => Path.Combine(_folder, "assets");

    /// <summary>From the very beginning: the logos.</summary>
    /// <param name="files">Stand in for the game's own, or join them: ("Data/gameConfiguration.json", "{…}").</param>
    public static GameRun FromStart(params (string Path, string Text)[] files) => new(files);

    /// <summary>The build for touch screens, from the logos.</summary>
    public static GameRun FromStartOnPhone() => new([], static () => PlatformSettings.Choose(phone: true));

    /// <summary>Another build than the usual one, from the logos.</summary>
    /// <param name="setSwitches">Changes <see cref="PlatformSettings"/> before the game starts.</param>
    public static GameRun FromStartOf(Action setSwitches, params (string Path, string Text)[] files) => new(files, setSwitches);

    /// <summary>The title is open, in English, and takes input.</summary>
    public static GameRun FromTitle(params (string Path, string Text)[] files) =>
        new GameRun(files).UntilScene<TitleScreen>().Choose("English").OpenTitleMenu();

    public GameRun Frames(int count = 1)
    {
        for (int i = 0; i < count; i++)
            Frame();
        return this;
    }

    public GameRun Seconds(double seconds) => Frames((int)Math.Ceiling(seconds / FRAME));

    /// <summary>
    /// Runs until it is so, at most so many seconds of the game. They pass in a moment, so what another thread, a socket or a file
    /// does is waited for with <see cref="Desk.Eventually"/>.
    /// </summary>
    public GameRun Until(Func<bool> condition, double seconds = 30, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (double left = seconds; !condition(); left -= FRAME)
        {
            if (left <= 0)
                throw new TimeoutException($"After {seconds} s it is still not so: {what}\nThe screen says: {string.Join(" | ", Texts)}");
            Frame();
        }
        return this;
    }

    /// <summary>Runs until this scene is on top, was started and no fade is under way.</summary>
    public GameRun UntilScene<T>() where T : GameScene =>
        Until(static () => GameScene.CurrentScene is T && !TransitionManager.IsTransitioning, what: $"the scene is {typeof(T).Name}").Frames(2);

    /// <summary>Doesn't wait until the title has shown itself. The cursor is on "Continue", or on "New" as long as nobody has saved.</summary>
    public GameRun OpenTitleMenu() => UntilScene<TitleScreen>().Press(GameButton.Cancel);

    public GameRun UntilText(string text) => Until(() => Texts.Contains(text), what: $"\"{text}\" can be read");

    /// <summary>Presses and lets go, one after the other.</summary>
    public GameRun Press(params ReadOnlySpan<GameButton> buttons)
    {
        foreach (var button in buttons)
            Hold(button, frames: 2).Frame();
        return this;
    }

    public GameRun Hold(GameButton button, int frames)
    {
        int key = KeyOf(button);
        Devices.Keyboard.Press(key);
        Frames(frames);
        Devices.Keyboard.Release(key);
        return this;
    }

    /// <summary>Presses and lets go on the first pad, one after the other.</summary>
    public GameRun Push(params ReadOnlySpan<PadInput> inputs)
    {
        foreach (var input in inputs)
        {
            Pad.Set(input, true);
            Frames(2);
            Pad.Set(input, false);
            Frames(2);
        }
        return this;
    }

    /// <summary>A finger touches the screen for a moment, at a virtual pixel.</summary>
    public GameRun Tap(int x, int y) => Swipe((x, y), by: (0, 0));

    /// <summary>Holds one of the buttons on the touch screen.</summary>
    public GameRun Touch(GamepadButton button, int frames = 2) =>
        Swipe(PlaceOf(Manager.InputCanvas.Buttons.First(it => it.Button == button)), by: (0, 0), frames);

    /// <summary>Leans the stick on the touch screen to a side, for a moment.</summary>
    public GameRun Lean(int x, int y) => Swipe(PlaceOf(Manager.InputCanvas.Joystick), by: (x * 20, y * 20));

    /// <summary>A finger comes down, moves so many virtual pixels, and lets go.</summary>
    public GameRun Swipe((int X, int Y) from, (int X, int Y) by, int frames = 2)
    {
        Report(TouchPhase.Began, from.X, from.Y).Frames();
        if (by != (0, 0))
            Report(TouchPhase.Moved, from.X + by.X, from.Y + by.Y);
        Frames(frames);
        return Report(TouchPhase.Ended, from.X + by.X, from.Y + by.Y).Frames(2);

        GameRun Report(TouchPhase phase, int x, int y)
        {
            var area = Camera.Main!.PixelArea;
            float pixel = area.Height / GameScreen.Height;
            Devices.Touch.Report(new Touch(1, phase, area.X + area.Width / 2 + (x - 160) * pixel, Display.Height - area.Y - y * pixel));
            return this;
        }
    }

    /// <summary>One key, by its number.</summary>
    public GameRun Type(int key)
    {
        Devices.Keyboard.Press(key);
        Frame();
        Devices.Keyboard.Release(key);
        Frame();
        return this;
    }

    /// <summary>Moves the cursor to the option that says this, down and then up, and confirms it.</summary>
    public GameRun Choose(string text)
    {
        foreach (var button in (ReadOnlySpan<GameButton>)[GameButton.Down, GameButton.Up])
            for (int i = 0; i < LONGEST_LIST; i++)
            {
                if (IsSelected(text))
                    return Press(GameButton.Action);
                Press(button);
            }
        throw new InvalidOperationException($"The cursor doesn't get to \"{text}\". The screen says: {string.Join(" | ", Texts)}");
    }

    /// <summary>The program ends and starts again with the same files of the player's.</summary>
    public GameRun Restart()
    {
        World.Quit();
        Begin();
        return this;
    }

    /// <summary>What the player sees now, as out/screenshots/NAME.png in the repository.</summary>
    /// <returns>The file.</returns>
    public string Screenshot(string name)
    {
        string folder = Path.Combine(_repository, "out", "screenshots");
        Directory.CreateDirectory(folder);
        string file = Path.Combine(folder, name + ".png");
        using var picture = Display.Photograph();
        File.WriteAllBytes(file, picture.ToPng());
        return file;
    }

    /// <summary>Copies the player's settings and saves to out/NAME in the repository, for the real program to start with.</summary>
    public void KeepFiles(string name)
    {
        string folder = Path.Combine(_repository, "out", name);
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);
        foreach (string file in Directory.GetFiles(PersistentFolder))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
    }

    public void Dispose()
    {
        World.Quit();
        Startup.StartOver();
        Mixer.Started -= Hear;
        Log.Written -= Logged.Add;
        Directory.Delete(_folder, recursive: true);
    }

    private void Begin()
    {
        Startup.StartOver();
        PlatformSettings.Choose(phone: false);
        SystemFonts.HasJapanese = true;
        _setSwitches();
        // The testers' build reads its translations from beside the program, where its project puts them.
        if (PlatformSettings.LqaHotkeysEnabled)
            File.Copy(Path.Combine(Assets, "Data", "Quillmere Localization.tsv"), Localization.LocalizationFilePath, overwrite: true);
        Dice.Seed(1);
        Clock.Calendar = static () => _today;
        Files.PersistentFolder = PersistentFolder;
        Display.Window = Window = new MemoryWindow();
        Startup.SetStage(Assets, AssetFolder);
        Manager = World.Find(GameManager.NAME)!.Get<GameManager>()!;
        Manager.ErrorHandler = _errors;
        Frame();
    }

    private void Frame()
    {
        Host.Frame(FRAME);
        Elapsed += TimeSpan.FromSeconds(FRAME);
        _today += TimeSpan.FromSeconds(FRAME);
        _errors.ThrowIfAny();
        Mixer.Skip(FRAME);
    }

    private bool IsSelected(string text)
    {
        // The colours of the title glide.
        if (GameScene.CurrentScene is TitleScreen)
            Seconds(ColorChangingText.COLOR_CHANGE_SPEED);
        return VisibleText.IsHighlighted(text);
    }

    private void Hear(Voice voice) => Sounds.Add(voice.Clip!.Name);

    private static (int, int) PlaceOf(Node control) =>
        ((int)(control.Position.X * SpriteUtility.PIXELS_PER_UNIT), GameScreen.Height - (int)(control.Position.Y * SpriteUtility.PIXELS_PER_UNIT));

    // Some keys stand for two buttons; better one that is this button's alone.
    private static int KeyOf(GameButton button)
    {
        var keys = GameInput.Instance.GetGameButtonMapping(button)?.KeyboardKeyCodes;
        if (keys is not { Count: > 0 })
            throw new InvalidOperationException($"No key is bound to {button}.");
        foreach (int key in keys)
            if (Enum.GetValues<GameButton>().Count(other => GameInput.Instance.GetGameButtonMapping(other)?.KeyboardKeyCodes.Contains(key) == true) == 1)
                return key;
        return keys[0];
    }

    private static string FindRepository()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Quillmere.slnx")))
                return folder.FullName;
        throw new DirectoryNotFoundException("The tests don't run inside the repository.");
    }

    private sealed class ErrorCatcher : IErrorHandler
    {
        private Exception? _error;

        public void HandleError(Exception ex) => _error ??= ex;

        internal void ThrowIfAny()
        {
            if (_error is not { } error)
                return;
            _error = null;
            ExceptionDispatchInfo.Throw(error);
        }
    }
}
