namespace Quillmere.Engine;

/// <summary>
/// Plays clips on a sprite. Code sets switches and numbers and pulls triggers; the first clip that may run then does.
/// Between clips the sprite shows nothing.
/// </summary>
public sealed class ClipAnimator(Sprite sprite, params Clip[] clips) : Behaviour
{
    private readonly Dictionary<string, int> _numbers = [];
    private readonly List<string> _triggers = [];
    private Clip? _clip;
    private int _frame;
    private float _frameTime;
    private float _time;

    /// <summary>How far the clip has come: 1 and more when it was played through. A pulled trigger sets it back at once.</summary>
    public float NormalisedTime => _clip == null || _triggers.Count > 0 ? 0 : _time / _clip.Length;

    /// <summary>The name of the clip in view.</summary>
    public string? Playing => _clip?.Name;

    public int GetInt(string name) => _numbers.GetValueOrDefault(name);

    public void SetInt(string name, int value) => _numbers[name] = value;

    public bool GetBool(string name) => GetInt(name) != 0;

    public void SetBool(string name, bool value) => SetInt(name, value ? 1 : 0);

    public void SetTrigger(string name) => _triggers.Add(name);

    /// <summary>Ends the clip in view and forgets all switches and numbers, so that the same clip can begin anew.</summary>
    public void Reset()
    {
        _numbers.Clear();
        _triggers.Clear();
        Stop();
    }

    public override void Frame()
    {
        if (_clip is { Trigger: null } held && !held.When(this))
            Stop();
        if ((_clip == null || _triggers.Count > 0) && Choose() is { } next)
            Begin(next);
        else if (_clip != null)
            Advance(Clock.FrameTime);
        _triggers.Clear();
    }

    private Clip? Choose()
    {
        foreach (var clip in clips)
            if ((clip.Trigger == null || _triggers.Contains(clip.Trigger)) && clip.When(this))
                return clip;
        return null;
    }

    private void Begin(Clip clip)
    {
        _clip = clip;
        _time = 0;
        _frameTime = 0;
        Show(0);
    }

    private void Advance(float seconds)
    {
        var clip = _clip!;
        _time += seconds;
        _frameTime += seconds;
        // A key frame's call may stop this very clip or start another.
        while (_clip == clip && _frameTime >= clip.Frames[_frame].Seconds)
        {
            if (_frame + 1 == clip.Frames.Length && !clip.Loops)
                return;
            _frameTime -= clip.Frames[_frame].Seconds;
            Show((_frame + 1) % clip.Frames.Length);
        }
    }

    private void Show(int index)
    {
        _frame = index;
        var frame = _clip!.Frames[index];
        sprite.Cell = frame.Cell;
        sprite.Offset = frame.Offset;
        sprite.Mirrored = frame.Mirrored;
        frame.Then?.Invoke();
    }

    private void Stop()
    {
        _clip = null;
        sprite.Cell = null;
    }
}
