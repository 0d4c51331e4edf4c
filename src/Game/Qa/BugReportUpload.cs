/*
 * Polls an upload once a frame from a node of its own, which Watch creates, so it needs no open
 * form. A failure goes to the log and to BugReportHandler, a success to a small panel that
 * vanishes by itself; either way the node then destroys itself.
 */
namespace Quillmere;

/// <summary>Waits for a report's upload while the tester plays on, and tells how it went.</summary>
internal sealed class BugReportUpload(Task upload) : Behaviour
{
    private const float SECONDS_OF_THANKS = 2;
    private const int WIDTH = 296, HEIGHT = 220, THANKS_HEIGHT = 17, MARGIN = 8;

    private Form? _thanks;
    private float _secondsLeft = SECONDS_OF_THANKS;

    public static void Watch(Task upload) => new Node("Bug Report Upload").Attach(new BugReportUpload(upload));

    public override void Frame()
    {
        if (!upload.IsCompleted)
            return;
        if (upload.Exception is { } failure)
            Complain(failure.GetBaseException().Message);
        else
            Thank();
    }

    /// <summary>
    /// While another form is open this returns before logging anything and is tried again in the
    /// next frame, so the failure is logged once.
    /// </summary>
    private void Complain(string details)
    {
        // Not into the middle of another form.
        if (ModalForm.IsAnyOpen)
            return;
        Logging.LogError(details);
        BugReportHandler.ShowUploadFailure(details);
        Node.Destroy();
    }

    // Good news stops nobody.
    private void Thank()
    {
        // Built in the first frame after the upload; later frames only count down.
        if (_thanks == null)
        {
            string text = Localization.Localize(FormText.UploadDone);
            int width = GameFont.MeasureStringWidth(text, false) + 1;
            _thanks = new Form("Bug Report Sent", WIDTH, HEIGHT, ModalForm.Style());
            var panel = new Panel(_thanks, new Rect((WIDTH - width) / 2 - MARGIN, 0, width + 2 * MARGIN, THANKS_HEIGHT));
            _ = new Caption(panel, new Rect(MARGIN, 0, width, THANKS_HEIGHT), text);
        }
        // Starts at 2 seconds and loses each frame's time.
        if ((_secondsLeft -= Clock.FrameTime) > 0)
            return;
        _thanks.Destroy();
        Node.Destroy();
    }
}
