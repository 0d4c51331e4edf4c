namespace Quillmere.Engine;

/// <summary>
/// A stick leads the way it is pushed, and two ways only on a clear diagonal. It lets go later than it takes hold: a thumb
/// that trembles pushes once.
/// </summary>
public struct Stick
{
    // Shares of the whole way, and of the way that it is pushed further.
    private const float TAKES_HOLD = 0.45f, LETS_GO = 0.35f;
    private const float JOINS = 0.75f, LEAVES = 0.65f;

    /// <summary>From -1 to 1, and 0 where it doesn't lead.</summary>
    public float Across { get; private set; }

    /// <summary>The same from above.</summary>
    public float Down { get; private set; }

    public void Push(float across, float down) => (Across, Down) = (Lead(across, down, Across), Lead(down, across, Down));

    private static float Lead(float push, float other, float before)
    {
        bool held = push * before > 0;
        float way = MathF.Abs(push);
        bool leads = way >= (held ? LETS_GO : TAKES_HOLD) && (Devices.SticksGoAnyWay || way >= MathF.Abs(other) * (held ? LEAVES : JOINS));
        return leads ? MathF.CopySign(MathF.Max(way, TAKES_HOLD), push) : 0;
    }
}
