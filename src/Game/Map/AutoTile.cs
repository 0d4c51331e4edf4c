namespace Quillmere;

/// <summary>Where a ground ends and another begins: at its sides, or only at a corner between two sides that go on.</summary>
[Flags]
public enum Rim
{
    None = 0,
    North = 1,
    East = 2,
    South = 4,
    West = 8,
    NorthWest = 16,
    NorthEast = 32,
    SouthEast = 64,
    SouthWest = 128,
}

/// <summary>
/// The 47 shapes in which a ground meets its neighbours. A piece's number says which of its sides and corners are rims;
/// after them come plain tiles without a rim, for variety.
/// </summary>
public static class AutoTile
{
    public const int PIECES = 47;
    public const int FIRST_VARIANT = PIECES, VARIANTS = 2;

    private static readonly Rim[] _rims = Build();
    private static readonly int[] _pieces = Pieces();

    public static Rim RimOf(int piece) => piece < PIECES ? _rims[piece] : Rim.None;

    /// <summary>The piece for any mixture of rims; a corner next to a rim says nothing new.</summary>
    public static int PieceFor(Rim rim) => _pieces[(int)rim];

    private static Rim[] Build()
    {
        var rims = new List<Rim>(PIECES);
        void Add(Rim sides, params ReadOnlySpan<Rim> corners)
        {
            for (int mixture = 0; mixture < 1 << corners.Length; mixture++)
            {
                var rim = sides;
                for (int i = 0; i < corners.Length; i++)
                    if ((mixture >> i & 1) != 0)
                        rim |= corners[i];
                rims.Add(rim);
            }
        }
        Add(Rim.None, Rim.NorthWest, Rim.NorthEast, Rim.SouthEast, Rim.SouthWest);
        Add(Rim.West, Rim.NorthEast, Rim.SouthEast);
        Add(Rim.North, Rim.SouthEast, Rim.SouthWest);
        Add(Rim.East, Rim.SouthWest, Rim.NorthWest);
        Add(Rim.South, Rim.NorthWest, Rim.NorthEast);
        Add(Rim.West | Rim.East);
        Add(Rim.North | Rim.South);
        Add(Rim.West | Rim.North, Rim.SouthEast);
        Add(Rim.North | Rim.East, Rim.SouthWest);
        Add(Rim.East | Rim.South, Rim.NorthWest);
        Add(Rim.South | Rim.West, Rim.NorthEast);
        Add(Rim.West | Rim.North | Rim.East);
        Add(Rim.North | Rim.West | Rim.South);
        Add(Rim.West | Rim.South | Rim.East);
        Add(Rim.North | Rim.East | Rim.South);
        Add(Rim.North | Rim.East | Rim.South | Rim.West);
        return [.. rims];
    }

    private static int[] Pieces()
    {
        var pieces = new int[256];
        for (int rim = 0; rim < pieces.Length; rim++)
            pieces[rim] = Array.IndexOf(_rims, WithoutHiddenCorners((Rim)rim));
        return pieces;
    }

    private static Rim WithoutHiddenCorners(Rim rim)
    {
        foreach (var (side, corners) in new[]
        {
            (Rim.North, Rim.NorthWest | Rim.NorthEast), (Rim.East, Rim.NorthEast | Rim.SouthEast),
            (Rim.South, Rim.SouthEast | Rim.SouthWest), (Rim.West, Rim.SouthWest | Rim.NorthWest),
        })
            if ((rim & side) != 0)
                rim &= ~corners;
        return rim;
    }
}
