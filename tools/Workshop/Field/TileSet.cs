using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>A thing of one or more tiles: the ids that its cells have in a map's lower and upper layer, 0 where it has none.</summary>
public sealed record Thing(int Width, int Height, int[,] Lower, int[,] Upper);

/// <summary>
/// The sheet of a chipset, filled from drawings, and what walking on its tiles means. Grounds lie in the lower layer; a
/// thing is cut into tiles, and equal ones are kept once. Maps ask for all of it by name.
/// </summary>
public sealed class TileSet
{
    private const int TILE = ChipsetLayout.TILE, DEEP = 5, SHALLOW = 101;
    private const Passable OPEN = Passable.Down | Passable.Left | Passable.Right | Passable.Up;

    /// <summary>Where each kind of lower tile begins in the tables of a chipset.</summary>
    private const int FIRST_ANIMATED = 3, FIRST_GROUND = 6, FIRST_PLAIN = 18, LOWER_TILES = FIRST_PLAIN + ChipsetLayout.PLAIN_TILES;

    private readonly Canvas _sheet = new(ChipsetLayout.WIDTH, ChipsetLayout.HEIGHT);
    private readonly Canvas _base;
    private readonly InkTable? _dye;
    private readonly Dictionary<string, Thing> _things = [];
    private readonly Dictionary<string, int> _grounds = [];
    private readonly List<(Canvas Tile, Passable Walk)> _plain = [], _upper = [(new Canvas(TILE, TILE), OPEN | Passable.Above)];
    private readonly int[] _terrain = new int[LOWER_TILES];
    private readonly Passable[] _lower = new Passable[LOWER_TILES];

    /// <param name="ground">The tile on which everything else stands.</param>
    /// <param name="dye">Other materials for everything that is drawn.</param>
    internal TileSet(string name, Canvas ground, InkTable? dye = null)
    {
        Name = name;
        _dye = dye;
        _base = Dyed(ground);
        Array.Fill(_terrain, 1);
        Array.Fill(_lower, OPEN);
    }

    public string Name { get; }

    /// <summary>How many plain lower and upper tiles are taken.</summary>
    public (int Plain, int Upper) Taken => (_plain.Count, _upper.Count);

    public Thing this[string thing] => _things[thing];

    /// <summary>The first id of a ground or a water; add the number of a piece.</summary>
    public int Ground(string name) => _grounds[name];

    internal Canvas Picture => _sheet;

    /// <summary>The record that belongs to this sheet.</summary>
    public Chipset Record(int id) => new()
    {
        Id = id, Name = Name, TextureName = Name, AnimationType = 0, TerrainTagData = _terrain, LowerPassability = _lower,
        UpperPassability = [.. Enumerable.Range(0, ChipsetLayout.UPPER_TILES).Select(i => i < _upper.Count ? _upper[i].Walk : OPEN | Passable.Above)],
    };

    /// <param name="solid">Nobody walks on it.</param>
    internal TileSet Ground(string name, double rough, Func<Depth, int, Canvas> piece, bool solid = false)
    {
        var index = _grounds.Values.Count(id => id >= ChipsetLayout.GROUND);
        _grounds.Add(name, ChipsetLayout.GROUND + index * ChipsetLayout.STEP);
        _lower[FIRST_GROUND + index] = solid ? Passable.None : OPEN;
        var (x, y) = ChipsetLayout.GroundBlock(index);
        _sheet.Draw(Grounds.Block(_base, rough, (inside, variant) => Dyed(piece(inside, variant))), x, y);
        return this;
    }

    /// <summary>A brook or lake to swim in, the same a hand deep, and the deep middle.</summary>
    internal TileSet Waters(double rough, Func<Depth, int, Canvas> water, Func<Depth, int, Canvas> shallows, Func<int, bool, Canvas> deep)
    {
        var kinds = new[] { ("water", water, DEEP), ("shallows", shallows, SHALLOW) };
        var (openX, openY) = ChipsetLayout.Block(2);
        for (var kind = 0; kind < kinds.Length; kind++)
        {
            var (name, paint, tag) = kinds[kind];
            _grounds.Add(name, kind * ChipsetLayout.WATER_STEP);
            _terrain[kind] = tag;
            var (x, y) = ChipsetLayout.Block(kind);
            _sheet.Draw(Grounds.Water(_base, rough, (inside, frame) => Dyed(paint(inside, frame))), x, y);
            for (var frame = 0; frame < 3; frame++)
                _sheet.Draw(Dyed(paint(Grounds.Inside(Rim.None, 0), frame)), openX + frame * TILE, openY + kind * TILE);
        }
        _grounds.Add("deep", kinds.Length * ChipsetLayout.WATER_STEP);
        _terrain[kinds.Length] = DEEP;
        for (var frame = 0; frame < 3; frame++)
            _sheet.Draw(Dyed(deep(frame, false)), openX + frame * TILE, openY + 2 * TILE).Draw(Dyed(deep(frame, true)), openX + frame * TILE, openY + 3 * TILE);
        return this;
    }

    /// <summary>A tile of four frames, such as falling water.</summary>
    internal TileSet Moving(string name, Func<int, Canvas> frame, bool solid = true)
    {
        var index = _grounds.Values.Count(id => id is >= ChipsetLayout.ANIMATED and < ChipsetLayout.GROUND);
        _grounds.Add(name, ChipsetLayout.ANIMATED + index * ChipsetLayout.STEP);
        _lower[FIRST_ANIMATED + index] = solid ? Passable.None : OPEN;
        for (var i = 0; i < 4; i++)
        {
            var (x, y) = ChipsetLayout.Whole(_grounds[name], i);
            _sheet.Draw(Dyed(frame(i)), x, y);
        }
        return this;
    }

    /// <summary>
    /// Cuts a drawing into tiles. The plan has a character for each: '^' hides people behind it, '#' stops them and stands
    /// on the base ground, '+' stops them on any ground, '-' is walked on, '_' is walked on and part of the ground.
    /// Rows that the plan lacks are like its last one.
    /// </summary>
    internal TileSet Add(string name, Canvas drawing, params string[] plan)
    {
        drawing = Dyed(drawing.Copy());
        int width = (drawing.Width + TILE - 1) / TILE, height = (drawing.Height + TILE - 1) / TILE;
        var (lower, upper) = (new int[width, height], new int[width, height]);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                var cell = drawing.Cut(x * TILE, y * TILE, TILE, TILE);
                if (IsEmpty(cell))
                    continue;
                var row = plan[Math.Min(y, plan.Length - 1)];
                var kind = row[Math.Min(x, row.Length - 1)];
                // shadows alone stop nobody
                if (kind is '#' or '+' && !HasBody(cell))
                    kind = kind == '#' ? '_' : '-';
                if (kind is '#' or '_')
                    lower[x, y] = ChipsetLayout.PLAIN + Keep(_plain, _base.Copy().Draw(cell, 0, 0), kind == '#' ? Passable.None : OPEN, ChipsetLayout.PLAIN_TILES);
                else
                    upper[x, y] = ChipsetLayout.UPPER + Keep(_upper, cell, kind switch { '^' => OPEN | Passable.Above, '+' => Passable.None, _ => OPEN }, ChipsetLayout.UPPER_TILES);
            }
        _things.Add(name, new(width, height, lower, upper));
        return this;
    }

    private Canvas Dyed(Canvas drawing) => _dye == null ? drawing : drawing.Map(_dye);

    private int Keep(List<(Canvas Tile, Passable Walk)> tiles, Canvas tile, Passable walk, int room)
    {
        var index = tiles.FindIndex(old => old.Walk == walk && Same(old.Tile, tile));
        if (index >= 0)
            return index;
        if (tiles.Count == room)
            throw new InvalidOperationException($"The sheet {Name} is full.");
        tiles.Add((tile, walk));
        var isPlain = tiles == _plain;
        if (isPlain)
            _lower[FIRST_PLAIN + tiles.Count - 1] = walk;
        var (x, y) = ChipsetLayout.Whole((isPlain ? ChipsetLayout.PLAIN : ChipsetLayout.UPPER) + tiles.Count - 1);
        _sheet.Draw(tile, x, y);
        return tiles.Count - 1;
    }

    private static bool Any(Canvas tile, Func<Ink, bool> wanted)
    {
        for (var y = 0; y < TILE; y++)
            for (var x = 0; x < TILE; x++)
                if (wanted(tile[x, y]))
                    return true;
        return false;
    }

    private static bool IsEmpty(Canvas tile) => !Any(tile, ink => !ink.IsNone);

    private static bool HasBody(Canvas tile) => Any(tile, ink => ink.IsSolid);

    private static bool Same(Canvas one, Canvas other)
    {
        for (var y = 0; y < TILE; y++)
            for (var x = 0; x < TILE; x++)
                if (one[x, y] != other[x, y])
                    return false;
        return true;
    }
}
