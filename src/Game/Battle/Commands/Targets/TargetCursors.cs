namespace Quillmere;

/// <summary>The quills that point at whom the player is about to choose: at a hero from above, at an enemy from the party's side.</summary>
internal sealed class TargetCursors : IDisposable
{
    private const int SIZE = 16;

    /// <summary>Before the small window about the target: who stands right beside it is still pointed at.</summary>
    private const int Z = (int)ZLayer.BattleUI + 10;

    private const float FRAME_SECONDS = 0.5f;

    /// <summary>Whoever stands behind a hero would seem to be meant by a quill that hangs any higher.</summary>
    private const int TO_THE_HAIR = 8;

    private static readonly Rect[] OVER_PLAYER = Frames(row: 64), BESIDE_ENEMY = Frames(row: 80);

    private readonly List<AnimatedSprite> _shown = [];

    public void Show(IEnumerable<Battler> targets)
    {
        Hide();
        var sheet = ResourceUtility.LoadTexture("System2", "system2c");
        foreach (var target in targets)
        {
            var tip = target.Anchors.TargetCursor;
            var ((x, y), frames) = target is EnemyBattler ? (tip.Moved(0, -SIZE / 2), BESIDE_ENEMY) : (tip.Moved(-SIZE / 2, TO_THE_HAIR - SIZE), OVER_PLAYER);
            _shown.Add(new AnimatedSprite(x, y, Z, sheet, frames, FRAME_SECONDS, "Target Cursor"));
        }
    }

    public void Hide()
    {
        foreach (var cursor in _shown)
            cursor.Dispose();
        _shown.Clear();
    }

    public void Update()
    {
        foreach (var cursor in _shown)
            cursor.Update();
    }

    public void Dispose() => Hide();

    private static Rect[] Frames(int row) => Array.ConvertAll([0, 1, 2, 1], column => new Rect(column * SIZE, row, SIZE, SIZE));
}
