namespace Quillmere;

/// <summary>The bar under an enemy that is charging. It is full one turn before the blow.</summary>
public sealed class EnemyBattlerChannelingDisplay : IDisposable
{
    private readonly HudBar<EnemyBattlerChannelingDisplay> _progressBar;

    public EnemyBattlerChannelingDisplay(int x, int y, int z, int width) =>
        _progressBar = new(this, x, y, z, width, static display => display.TurnsElapsed + 1, static display => display.TurnsGoal,
            "ShortBar", GameFont.GetColor(SystemColor.ColorCritical))
        { Visible = false };

    public int TurnsElapsed { get; private set; }

    public int TurnsGoal { get; private set; }

    public bool Visible => _progressBar.Visible;

    public void BeginChanneling(int turnsGoal)
    {
        // It begins empty, and is seen to fill.
        (TurnsElapsed, TurnsGoal) = (-1, turnsGoal);
        _progressBar.UpdateInstantly();
        TurnsElapsed = 0;
        _progressBar.Visible = true;
    }

    public void UpdateChannelingProgress(int turnsElapsed) => TurnsElapsed = Math.Min(TurnsGoal, turnsElapsed);

    public void StopChanneling() => _progressBar.Visible = false;

    public void Update() => _progressBar.Update();

    public void Dispose() => _progressBar.Dispose();
}
