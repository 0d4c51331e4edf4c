/*
 * Looks for save files in the folder above the program and, on the first launch only, tells the
 * player of them and shows a prompt for starting the older program. Notice and question share one
 * window: Show replaces it and sets IsAsking, and Update reads the answer and clears it.
 * AskToLaunch opens the question, and only a yes to that one leads to Launch.
 */
using System.Diagnostics;

namespace Quillmere;

/// <summary>An older edition of the game that lies beside this one: the title tells of its saves and can start it.</summary>
internal sealed class LegacyEdition : IDisposable
{
    private const string PROGRAM = "Legacy.exe", SAVES = "*.lsd";
    private const string LABEL = "Legacy Version";
    private const int PROMPT_Y = 225, PROMPT_Z = (int)ZLayer.Menus + 140, NOTICE_Z = (int)ZLayer.Transition - 10, QUESTION_Z = (int)ZLayer.Menus + 80;
    private const int ROOM_BESIDE_LABEL = 25;

    private readonly ButtonTooltip? _launchLegacyButtonTooltip;
    private ConfirmationWindow? _window;
    /// <summary>
    /// Tells the question from the notice, whose result must not start anything.
    /// </summary>
    private bool _showingConfirmationWindow;

    public LegacyEdition()
    {
        // Without saves, or on a later launch, neither prompt nor window is made, and the members
        // that touch the prompt then do nothing.
        if (!CustomSettings.FirstLaunch || IOWrapper.GetFiles(Folder, SAVES) is not { Length: > 0 })
            return;
        _launchLegacyButtonTooltip = new ButtonTooltip(0, PROMPT_Y, PROMPT_Z, GameButton.Map, LABEL, Color.Black, noTextShadow: true);
        Show("LegacyVersionNotificationLine", NOTICE_Z, onlyOkOption: true);
    }

    /// <summary>A window waits for an answer.</summary>
    public bool IsAsking { get; private set; }

    public bool Visible
    {
        set => _launchLegacyButtonTooltip?.Visible = value;
    }

    private static string Folder => Path.Combine(AppContext.BaseDirectory, "..");

    public void PlacePrompt()
    {
        // Measured from the right edge, so it has to be called again when that edge moves.
        _launchLegacyButtonTooltip?.X = GameScreen.MaxScreenX - GameFont.MeasureStringWidth(LABEL, true) - ROOM_BESIDE_LABEL;
    }

    public void AskToLaunch()
    {
        SoundEffects.PlayDecision();
        _showingConfirmationWindow = true;
        Show("LaunchLegacyConfirmationLine", QUESTION_Z, onlyOkOption: false);
    }

    public void Update()
    {
        // There must be a window already, so call this only while IsAsking is true.
        _window!.Update();
        if (!_window.HasResult)
            return;
        IsAsking = false;
        if (_showingConfirmationWindow && _window.Result)
            Launch();
        _showingConfirmationWindow = false;
    }

    public void Dispose()
    {
        _window?.Dispose();
        _launchLegacyButtonTooltip?.Dispose();
    }

    private static void Launch()
    {
        string program = Path.Combine(Folder, PROGRAM);
        try
        {
            using var process = Process.Start(new ProcessStartInfo(program) { UseShellExecute = false, CreateNoWindow = true });
            // Reached only if the start didn't throw; otherwise the error is logged and this game
            // stays open. Disposing the process object doesn't end the started program.
            Display.Window.Close();
        }
        catch (Exception problem) when (problem is System.ComponentModel.Win32Exception or IOException)
        {
            Logging.LogError($"{program} can't be started: {problem.Message}");
        }
    }

    private void Show(string lines, int z, bool onlyOkOption)
    {
        // The old window is released first, as the field holds only one.
        _window?.Dispose();
        _window = new ConfirmationWindow([lines + "1", lines + "2", lines + "3", lines + "4"], z: z, defaultSelectionIsNo: true,
            onlyOkOption: onlyOkOption, centerOptions: true, showAlpha: false);
        _window.Show();
        IsAsking = true;
    }
}
