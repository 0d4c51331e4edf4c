/*
 * Logs each error, shows it where bug reports are allowed, and counts those that follow the one
 * before within 0.1 seconds; a longer gap sets the count back to zero.
 */
namespace Quillmere;

/// <summary>Test builds: tells the tester of a failed frame, and ends a game in which every frame fails.</summary>
public sealed class BetaErrorHandler : IErrorHandler
{
    private const int SUCCESSIVE_ERROR_TOLERANCE = 5;
    private const float ERROR_SUCCESSION_WINDOW = 0.1f;

    private int _successiveErrorCount;
    private float _previousErrorTimestamp;

    public void HandleError(Exception ex)
    {
        Logging.LogMessage("Error encountered: " + ex);
        float sinceLastError = GameTime.Time - _previousErrorTimestamp;
        _previousErrorTimestamp = GameTime.Time;
        if (PlatformSettings.AllowTrelloBugReports)
            PlayerSettings.ShowBugReportModal("Fatal Error!", ex.ToString());
        if (sinceLastError > ERROR_SUCCESSION_WINDOW)
        {
            _successiveErrorCount = 0;
            return;
        }
        // The error after a gap leaves the count at 0, so in an unbroken run the sixth is the
        // first to get past here.
        if (++_successiveErrorCount < SUCCESSIVE_ERROR_TOLERANCE)
            return;
        Logging.LogError("Fatal error, exiting game.  Details: " + ex);
        if (PlatformSettings.IncludeTitleScreenQuitOption)
            Display.Window.Close();
    }
}
