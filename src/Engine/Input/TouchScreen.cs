namespace Quillmere.Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// <param name="X">Display pixels from the left.</param>
/// <param name="Y">Display pixels from the BOTTOM.</param>
public readonly record struct Touch(int Finger, TouchPhase Phase, float X, float Y);

/// <summary>Fingers on the screen. A finger that came and went within a frame is seen to begin in one and to end in the next.</summary>
public sealed class TouchScreen
{
    private readonly List<Touch> _now = [];
    private readonly List<Touch> _reports = [];

    public IReadOnlyList<Touch> Touches => _now;

    public void Report(Touch touch) => _reports.Add(touch);

    /// <summary>Nobody will tell when they lift.</summary>
    public void CancelAll()
    {
        foreach (var touch in (Touch[])[.. _now, .. _reports])
            Report(touch with { Phase = TouchPhase.Cancelled });
    }

    internal void BeginFrame()
    {
        for (int i = _now.Count - 1; i >= 0; i--)
        {
            if (_now[i].Phase is TouchPhase.Ended or TouchPhase.Cancelled)
                _now.RemoveAt(i);
            else
                _now[i] = _now[i] with { Phase = TouchPhase.Stationary };
        }
        int kept = 0;
        for (int i = 0; i < _reports.Count; i++)
            if (!Apply(_reports[i]))
                _reports[kept++] = _reports[i];
        _reports.RemoveRange(kept, _reports.Count - kept);
    }

    internal void Reset()
    {
        _now.Clear();
        _reports.Clear();
    }

    /// <returns>False when the report must wait for the next frame, because this one already shows another phase of the finger.</returns>
    private bool Apply(Touch report)
    {
        int at = _now.FindIndex(touch => touch.Finger == report.Finger);
        if (at < 0)
        {
            if (report.Phase == TouchPhase.Began)
                _now.Add(report);
            return true;
        }
        if (_now[at].Phase == TouchPhase.Began || (_now[at].Phase is TouchPhase.Ended or TouchPhase.Cancelled))
            return false;
        _now[at] = report;
        return true;
    }
}
