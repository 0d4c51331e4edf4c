namespace Quillmere;

/// <summary>A script that belongs to no map. It runs while its switch is on, or once when someone asks for it.</summary>
public sealed class GameCommonEvent(CommonEvent record)
{
    // How often a script that never waits may start again in one update.
    private const int MOST_RUNS_AT_ONCE = 100;

    private GameInterpreter? _interpreter;
    private bool _runningParallelProcess;
    private bool _forceRunForOneLoop;

    public int Id => record.Id;

    public string Name => record.Name;

    public Trigger Trigger => record.Trigger;

    public EventCommand[] List => record.EventCommands;

    public bool InterpreterRunning => _interpreter is { IsRunning: true };

    private bool IsWanted => !record.HasSwitch || MainData.GetSwitch(record.SwitchId);

    /// <summary>Starts or stops what runs beside the game, as its switch says.</summary>
    public void Refresh()
    {
        if (_forceRunForOneLoop || Trigger != Trigger.ParallelProcess || IsWanted == _runningParallelProcess)
            return;
        if (_runningParallelProcess)
            StopRunning();
        else
            BeginRunning();
    }

    /// <summary>What holds the player runs on the map's own interpreter.</summary>
    public void Update()
    {
        if (Trigger != Trigger.Autorun || GameMap.Instance is not { } map)
            return;
        for (int run = 0; run < MOST_RUNS_AT_ONCE && IsWanted && !map.Interpreter.IsRunning; run++)
        {
            map.Interpreter.Setup(this, 0);
            map.Interpreter.Update();
        }
    }

    public void UpdateParallel()
    {
        if (_interpreter is not { } interpreter || !_runningParallelProcess)
            return;
        if (!interpreter.IsRunning && !_forceRunForOneLoop)
            interpreter.Setup(this, 0);
        interpreter.Update();
        if (!interpreter.IsRunning)
            Stop();
    }

    /// <summary>Ends a single run, wherever it has got to. It can be asked for again.</summary>
    public void Stop()
    {
        if (!_forceRunForOneLoop)
            return;
        StopRunning();
        _forceRunForOneLoop = false;
        _interpreter?.Clear();
        _interpreter = null;
        Refresh();
    }

    /// <summary>Once, from the next update on. Nothing when it runs already.</summary>
    /// <param name="goesBeforeMenus">What was asked for opens only afterwards.</param>
    public void Run(bool goesBeforeMenus = false)
    {
        if (_runningParallelProcess)
            return;
        BeginRunning();
        _forceRunForOneLoop = true;
        _interpreter!.GoesBeforeMenus = goesBeforeMenus;
        _interpreter.Setup(this, 0);
    }

    public RunningEventSaveData[] GetSaveData() => _interpreter?.GetSaveData() ?? [];

    /// <summary>Goes on where a save left it.</summary>
    public void SetSaveData(RunningEventSaveData[] data)
    {
        if (data.Length > 0)
        {
            _interpreter = new GameInterpreter(GameScreen.Instance, 0, isMainInterpreter: false);
            _interpreter.SetupFromSave(data, GameMap.Instance!.MapId, 0);
            // What ran only once is at its end when it ends.
            if (Trigger != Trigger.ParallelProcess && _interpreter.IsRunning && !_runningParallelProcess)
            {
                BeginRunning();
                _forceRunForOneLoop = true;
            }
        }
        if (_interpreter is { } interpreter && !interpreter.IsRunning)
            interpreter.UpdateCommandList(List);
        Refresh();
    }

    private void BeginRunning()
    {
        _interpreter ??= new GameInterpreter(GameScreen.Instance, 0, isMainInterpreter: false);
        _runningParallelProcess = true;
        GameMap.Instance?.RegisterCommonEventRunning(this);
    }

    private void StopRunning()
    {
        _runningParallelProcess = false;
        GameMap.Instance?.UnregisterCommonEventRunning(this);
    }
}
