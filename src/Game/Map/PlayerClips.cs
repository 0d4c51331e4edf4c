namespace Quillmere;

/// <summary>
/// The clips of the player's special movements. Their frames call the sounds and the turning points, and the last one ends
/// the animation. The sheet has cells of 48 x 48 pixels and a row for each movement: from behind, from the side looking
/// right, from the front.
/// </summary>
internal static class PlayerClips
{
    private const float UPDATE = 1 / 60f;
    private const string SHEET = "DuvoActions";
    private const int CELL = 48;

    // The figure stands in the middle of its cell, a little above the lower edge.
    private static readonly Vector2 FOOT = new(12f / CELL, 8f / CELL);

    private static readonly Movement[] MOVEMENTS =
    [
        // The view catches up with a dive in half a second.
        new(PlayerAnimation.JumpIntoWater, Row: 0, Pictures: 8, Updates: 32, Tiles: 2, (22, Sound("water_dive", 80))),
        new(PlayerAnimation.ExitWater, Row: 3, Pictures: 6, Updates: 20, Tiles: 1, (0, Sound("water_exit", 80))),
        new(PlayerAnimation.Mine, Row: 6, Pictures: 9, Updates: 54, Tiles: 0, (18, Sound("Mining", 100)), (40, Harvest)),
        new(PlayerAnimation.WaterMine, Row: 9, Pictures: 9, Updates: 54, Tiles: 0, (18, Sound("Mining", 100)), (40, Harvest)),
        new(PlayerAnimation.Harvest, Row: 12, Pictures: 8, Updates: 48, Tiles: 0, (14, Sound("Harvesting", 100)), (36, Harvest)),
        new(PlayerAnimation.Dive, Row: 15, Pictures: 12, Updates: 96, Tiles: 0,
            (4, Sound("water_dive", 80)), (38, static () => GameMap.Instance!.HideFishyGatheringNode()), (78, Harvest)) { LooksOneWay = true },
        new(PlayerAnimation.FlyingTakeOff, Row: 16, Pictures: 10, Updates: 60, Tiles: 0, (0, Sound("Holy3", 100)), (50, Sound("Wind2", 80, 130))) { LooksOneWay = true },
        new(PlayerAnimation.FlyingLanding, Row: 17, Pictures: 10, Updates: 40, Tiles: 0) { LooksOneWay = true },
    ];

    internal static Clip[] All()
    {
        List<Clip> clips = [];
        foreach (var movement in MOVEMENTS)
            foreach (var way in (ReadOnlySpan<Direction>)[Direction.Up, Direction.Right, Direction.Down, Direction.Left])
                clips.Add(new Clip($"{movement.Name} {way}", Frames(movement, way),
                    animator => animator.GetBool(movement.Name) && animator.GetInt(nameof(Direction)) == (int)way));
        return [.. clips];
    }

    private static Action Sound(string name, int volume, int tempo = 100) => () => AudioInterface.PlaySound(name, volume, tempo, 50);

    private static void Harvest()
    {
        GameMap.Instance!.FinishPickingGatheringNode();
        AudioInterface.PlaySound("item1", 80, 100, 50);
    }

    // A frame for each update, so that whoever leaps moves smoothly.
    private static KeyFrame[] Frames(Movement movement, Direction way)
    {
        var (dx, dy) = way.Step();
        // Seen from behind, a dive leads only one tile up the screen.
        int tiles = way == Direction.Up ? Math.Min(movement.Tiles, 1) : movement.Tiles;
        int row = movement.Row + (movement.LooksOneWay ? 0 : way switch { Direction.Up => 0, Direction.Down => 2, _ => 1 });
        var frames = new KeyFrame[movement.Updates + 1];
        for (int i = 0; i < frames.Length; i++)
        {
            float done = i / (float)movement.Updates;
            frames[i] = new KeyFrame(CellAt(row, Math.Min((int)(done * movement.Pictures), movement.Pictures - 1)), UPDATE, CallAt(movement, i))
            {
                Offset = new Vector2(dx, -dy) * tiles * done,
                Mirrored = way == Direction.Left && !movement.LooksOneWay,
            };
        }
        return frames;
    }

    private static Action? CallAt(Movement movement, int update)
    {
        if (update == movement.Updates)
            return static () => MainData.GamePlayer.EndAnimation();
        foreach (var (at, call) in movement.Calls)
            if (at == update)
                return call;
        return null;
    }

    private static Cell? CellAt(int row, int column) => ResourceUtility.LoadTexture("CharSet", SHEET) is { } sheet
        ? new Cell(sheet, new Rect(column * CELL, sheet.Height - (row + 1) * CELL, CELL, CELL), FOOT)
        : null;

    /// <param name="Row">The first of three, or the only one.</param>
    /// <param name="Updates">How long it takes.</param>
    /// <param name="Tiles">How far the figure goes by itself.</param>
    /// <param name="Calls">By the update in which they come.</param>
    private sealed record Movement(PlayerAnimation Animation, int Row, int Pictures, int Updates, int Tiles, params (int Update, Action Call)[] Calls)
    {
        internal string Name { get; } = Animation.ToString();

        internal bool LooksOneWay { get; init; }
    }
}
