using System.Diagnostics.CodeAnalysis;

namespace Quillmere.Tests;

/// <summary>A player's hands on a keyboard, on pads and on a touch screen, with nothing of the game but its input.</summary>
internal sealed class Controls : IDisposable
{
    private const float FRAME = 1 / 60f;

    /// <param name="settings">What stands in the settings file. None: the game was never started before.</param>
    public Controls(bool phone = false, string? settings = null, params (string Name, string Text)[] resources)
    {
        StartOver();
        PlatformSettings.Choose(phone);
        Directory.CreateDirectory(Resource(""));
        foreach (var (name, text) in resources)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Resource(name))!);
            File.WriteAllText(Resource(name) + ".json", text);
        }
        Resources.AddFolder(Resource(""));
        IOWrapper.Init(new IOHandler(Folder));
        if (settings != null)
            File.WriteAllText(SettingsPath, settings);
        _ = new Camera("Main Camera") { Position = new(10, 7.5f, 0), PixelArea = new(0, 0, Display.Width, Display.Height) };
        Begin();
        Log.Written += Logged.Add;
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("quillmere-input-").FullName;

    public GameInput Input { get; private set; }

    public TouchCanvas Canvas { get; private set; }

    public InputManager Manager => Input.InputManager;

    public string SettingsPath => Path.Combine(Folder, "Custom Input Config.json");

    public List<string> Logged { get; } = [];

    public void Frame(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
        {
            Host.Frame(FRAME);
            GameTime.DeltaTime = Clock.FrameTime;
            GameTime.Time = (float)Clock.Now;
            Input.Update();
        }
    }

    /// <summary>These keys and no others are held from now on.</summary>
    public static void Hold(params ReadOnlySpan<int> keys)
    {
        for (int key = 1; key < Key.COUNT; key++)
            if (keys.Contains(key))
                Devices.Keyboard.Press(key);
            else
                Devices.Keyboard.Release(key);
    }

    /// <summary>Starts the game's input anew, as after the program was closed.</summary>
    public void Restart()
    {
        CustomSettings.StartOver();
        Begin();
    }

    public void Dispose()
    {
        Log.Written -= Logged.Add;
        StartOver();
        Directory.Delete(Folder, recursive: true);
    }

    [MemberNotNull(nameof(Input), nameof(Canvas))]
    private void Begin()
    {
        Canvas = new TouchCanvas();
        Input = new GameInput(Canvas);
        Manager.UpdateTouchSettings();
    }

    private static void StartOver()
    {
        Startup.StartOver();
        Display.Window = new MemoryWindow();
    }

    private string Resource(string name) => Path.Combine(Folder, "Resources", name);
}
