using static Quillmere.PlayerAnimationEvents;

namespace Quillmere;

/// <summary>
/// The clips of the player's special movements. Their frames call the sounds and the turning points, and the last one ends
/// the animation. The sheet has cells of 48 x 48 pixels and a row for each movement: from behind, from the side looking
/// right, from the front. The last rows show one side only.
/// </summary>
internal static class PlayerClips
{
    private const float UPDATE = 1 / 60f;
    private const string SHEET = "DuvoActions";
    private const int CELL = 48;

    private const int INTO_WATER = 0, OUT_OF_WATER = 3, MINING = 6, MINING_AFLOAT = 9, PICKING = 12,
        PICKING_AFLOAT = 15, TREASURE = 18, TAKE_OFF = 19, LANDING = 20;

    // The figure stands in the middle of its cell, a little above the lower edge.
    private static readonly Vector2 FOOT = new(12f / CELL, 8f / CELL);

    private static readonly (int, Action)[] BLOWS = [(18, PlayMiningSoundEffect), (36, PlayMiningSoundEffect), (40, GatheringAnimationPayload)];

    private static readonly Movement[] MOVEMENTS =
    [
        // The view catches up with a dive in half a second.
        new(PlayerAnimation.JumpIntoWater, [new(INTO_WATER, 0, 1, 4), new(INTO_WATER, 1, 3, 13, Tiles: 2), new(INTO_WATER, 4, 4, 15)],
            (17, PlayWaterEnterSoundEffect), (30, PlayWaterSplashSoundEffect)),
        new(PlayerAnimation.ExitWater, [new(OUT_OF_WATER, 0, 2, 6), new(OUT_OF_WATER, 2, 2, 8, Tiles: 1), new(OUT_OF_WATER, 4, 2, 8)],
            (0, PlayWaterExitSoundEffect)),
        new(PlayerAnimation.Mine, [new(MINING, 0, 9, 54)], BLOWS) { Afloat = false },
        new(PlayerAnimation.Mine, [new(MINING_AFLOAT, 0, 9, 54)], BLOWS) { Afloat = true },
        new(PlayerAnimation.WaterMine, [new(MINING, 0, 9, 54)], BLOWS) { Afloat = false },
        new(PlayerAnimation.WaterMine, [new(MINING_AFLOAT, 0, 9, 54)], BLOWS) { Afloat = true },
        new(PlayerAnimation.Harvest, [new(PICKING, 0, 8, 48)], (14, PlayHarvestingSoundEffect), (36, GatheringAnimationPayload)) { Afloat = false },
        new(PlayerAnimation.Harvest, [new(PICKING_AFLOAT, 0, 8, 48)], (14, PlayHarvestingSoundEffect), (36, GatheringAnimationPayload)) { Afloat = true },
        new(PlayerAnimation.Dive, [new(TREASURE, 0, 12, 96)], (16, PlayWaterEnterSoundEffect), (38, HideFishyGatheringNode),
            (56, PlayWaterItemSoundEffect), (72, GatheringAnimationPayload)) { Afloat = true },
        // From the shore she leaps in first, and climbs out again.
        new(PlayerAnimation.Dive,
            [
                new(INTO_WATER, 0, 1, 4), new(INTO_WATER, 1, 3, 12, Tiles: 1), new(INTO_WATER, 4, 3, 12), new(TREASURE, 4, 7, 52),
                new(OUT_OF_WATER, 0, 2, 6, Back: true), new(OUT_OF_WATER, 2, 2, 8, Tiles: 1, Back: true), new(OUT_OF_WATER, 4, 2, 6, Back: true),
            ],
            (16, PlayWaterEnterSoundEffect), (38, HideFishyGatheringNode), (50, PlayWaterItemSoundEffect),
            (66, GatheringAnimationPayload), (80, PlayWaterExitSoundEffect)) { Afloat = false },
        new(PlayerAnimation.FlyingTakeOff, [new(TAKE_OFF, 0, 10, 60)], (0, PlayFlyingTransformSoundEffect), (50, PlayFlyingTransformFinishedSoundEffect)),
        new(PlayerAnimation.FlyingLanding, [new(LANDING, 0, 10, 40)]),
    ];

    internal static Clip[] All()
    {
        List<Clip> clips = [];
        foreach (var movement in MOVEMENTS)
            foreach (var way in (ReadOnlySpan<Direction>)[Direction.Up, Direction.Right, Direction.Down, Direction.Left])
                clips.Add(new Clip($"{movement.Name} {way}", Frames(movement, way),
                    animator => animator.GetBool(movement.Name) && animator.GetInt(nameof(Direction)) == (int)way && movement.Suits(MainData.GamePlayer)));
        return [.. clips];
    }

    // A frame for each update, so that whoever leaps moves smoothly.
    private static KeyFrame[] Frames(Movement movement, Direction way)
    {
        List<KeyFrame> frames = [];
        // The pictures are drawn where the figure stands; what the player object adds for this way is taken off.
        var place = -PlayerActing.ClipOffset(movement.Animation, way);
        foreach (var stretch in movement.Stretches)
        {
            var looks = stretch.Back ? way.Reversed() : way;
            var (dx, dy) = looks.Step();
            // Seen from behind, a dive leads only one tile up the screen.
            var going = new Vector2(dx, -dy) * (way == Direction.Up ? Math.Min(stretch.Tiles, 1) : stretch.Tiles);
            for (int i = 0; i < stretch.Updates; i++)
                frames.Add(new KeyFrame(CellAt(stretch.RowFor(looks), stretch.First + i * stretch.Pictures / stretch.Updates),
                    UPDATE, CallAt(movement, frames.Count))
                {
                    Offset = place + going * (i / (float)stretch.Updates),
                    Mirrored = looks == Direction.Left && stretch.HasSides,
                });
            place += going;
        }
        frames.Add(frames[^1] with { Offset = place, Then = EndAnimation });
        return [.. frames];
    }

    private static Action? CallAt(Movement movement, int update)
    {
        foreach (var (at, call) in movement.Calls)
            if (at == update)
                return call;
        return null;
    }

    private static Cell? CellAt(int row, int column) => ResourceUtility.LoadTexture("CharSet", SHEET) is { } sheet
        ? new Cell(sheet, sheet.FromTop(new Rect(column * CELL, row * CELL, CELL, CELL)), FOOT)
        : null;

    /// <summary>Some pictures of one row.</summary>
    /// <param name="Row">The first of three, or the only one.</param>
    /// <param name="Tiles">How far the figure goes meanwhile.</param>
    /// <param name="Back">She has turned round.</param>
    private sealed record Stretch(int Row, int First, int Pictures, int Updates, int Tiles = 0, bool Back = false)
    {
        internal bool HasSides => Row < TREASURE;

        internal int RowFor(Direction way) => !HasSides ? Row : Row + way switch { Direction.Up => 0, Direction.Down => 2, _ => 1 };
    }

    /// <param name="Calls">By the update in which they come.</param>
    private sealed record Movement(PlayerAnimation Animation, Stretch[] Stretches, params (int Update, Action Call)[] Calls)
    {
        internal string Name { get; } = Animation.ToString();

        /// <summary>Only for a swimmer, or only for someone on the shore.</summary>
        internal bool? Afloat { get; init; }

        internal bool Suits(GamePlayer player) => Afloat == null || Afloat == player.IsSwimming;
    }
}
