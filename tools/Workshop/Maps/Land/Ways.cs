namespace Quillmere.Workshop.Maps;

/// <summary>What a tile is to someone who walks.</summary>
internal enum Terrain { Plain, DeepWater, Shallows, Blood, FlyingCircle, Solid }

/// <summary>
/// How one walks on a map. All maps share one small table of tile ids, which knows nothing of pictures: a lower tile says
/// which of its sides are open or that it is water, an upper one is a floor that lies over it, such as a bridge.
/// </summary>
internal sealed class Ways
{
    private const int SIDES = (int)Chipset.OPEN;

    private static readonly int[] TAGS =
        [1, GameMap.TERRAIN_TAG_WATER, GameMap.TERRAIN_TAG_SHALLOW_WATER, GameMap.TERRAIN_TAG_BLOOD, GameMap.TERRAIN_TAG_FLYING_CIRCLE];

    /// <summary>From here on, shallows with some of their sides shut: where water runs over an edge.</summary>
    private static readonly int BRINK = SIDES + TAGS.Length;

    private readonly Terrain[,] _terrain;
    private readonly Passable[,] _ground, _floor;

    public Ways(int width, int height)
    {
        (Width, Height) = (width, height);
        _terrain = new Terrain[width, height];
        _ground = new Passable[width, height];
        _floor = new Passable[width, height];
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                _ground[x, y] = Chipset.OPEN;
    }

    public int Width { get; }
    public int Height { get; }

    public Terrain this[int x, int y]
    {
        get => Holds(x, y) ? _terrain[x, y] : Terrain.Plain;
        set
        {
            if (value == Terrain.Solid)
                Block(x, y);
            else if (Holds(x, y))
                (_terrain[x, y], _ground[x, y], _floor[x, y]) = (value, value == Terrain.DeepWater ? Passable.None : Chipset.OPEN, Passable.None);
        }
    }

    /// <summary>The chipset that every map may lie on, whatever its number.</summary>
    public static Chipset Table(int id, string name)
    {
        var table = new Chipset { Id = id, Name = name, TextureName = Finds.LooseTiles.SHEET };
        table.Init();
        for (var sides = 0; sides <= SIDES; sides++)
        {
            table.LowerPassability[Index(sides)] = (Passable)sides;
            table.UpperPassability[sides] = sides == 0 ? Chipset.OPEN | Passable.Above : (Passable)sides;
        }
        for (var terrain = 1; terrain < TAGS.Length; terrain++)
        {
            table.TerrainTagData[Index(SIDES + terrain)] = TAGS[terrain];
            if ((Terrain)terrain == Terrain.DeepWater)
                table.LowerPassability[Index(SIDES + terrain)] = Passable.None;
        }
        for (var sides = 1; sides < SIDES; sides++)
            (table.LowerPassability[Index(BRINK + sides)], table.TerrainTagData[Index(BRINK + sides)]) = ((Passable)sides, GameMap.TERRAIN_TAG_SHALLOW_WATER);
        return table;
    }

    public bool Holds(int x, int y) => (uint)x < (uint)Width && (uint)y < (uint)Height;

    public void Block(int x, int y)
    {
        if (Holds(x, y))
            (_terrain[x, y], _ground[x, y], _floor[x, y]) = (Terrain.Plain, Passable.None, Passable.None);
    }

    public void Open(int x, int y) => this[x, y] = Terrain.Plain;

    /// <summary>A hand of water runs over it. An edge stays shut.</summary>
    public void Wet(int x, int y)
    {
        if (Holds(x, y) && _ground[x, y] != Passable.None)
            _terrain[x, y] = Terrain.Shallows;
    }

    /// <summary>Nobody gets from this tile to its neighbour or back: a ledge, a railing.</summary>
    public void Close(int x, int y, Direction side)
    {
        var (dx, dy) = side.Step();
        if (Holds(x, y))
            _ground[x, y] &= ~GameMap.DirToMask(side);
        if (Holds(x + dx, y + dy))
            _ground[x + dx, y + dy] &= ~GameMap.DirToMask(side.Reversed());
    }

    /// <summary>The other way round: a stair, a gap in the railing.</summary>
    public void Join(int x, int y, Direction side)
    {
        var (dx, dy) = side.Step();
        if (!Holds(x, y) || !Holds(x + dx, y + dy) || !IsStanding(x, y) || !IsStanding(x + dx, y + dy))
            return;
        _ground[x, y] |= GameMap.DirToMask(side);
        _ground[x + dx, y + dy] |= GameMap.DirToMask(side.Reversed());
    }

    /// <summary>A floor over whatever is there, with these sides open.</summary>
    public void Bridge(int x, int y, Passable sides = Chipset.OPEN)
    {
        if (Holds(x, y))
            _floor[x, y] = sides;
    }

    /// <summary>Whether one can be there without swimming.</summary>
    public bool IsStanding(int x, int y) => Holds(x, y) && (_floor[x, y] != Passable.None || _ground[x, y] != Passable.None);

    public bool IsDeep(int x, int y) => Holds(x, y) && _terrain[x, y] == Terrain.DeepWater && _floor[x, y] == Passable.None;

    public bool LeadsTo(int x, int y, Direction way)
    {
        var (dx, dy) = way.Step();
        return Holds(x, y) && Holds(x + dx, y + dy) && IsOpen(x, y, way) && IsOpen(x + dx, y + dy, way.Reversed());
    }

    public int LowerTile(int x, int y) => GameMap.BLOCK_E + _terrain[x, y] switch
    {
        Terrain.Plain => (int)_ground[x, y],
        Terrain.Shallows when _ground[x, y] != Chipset.OPEN => BRINK + (int)_ground[x, y],
        var terrain => SIDES + (int)terrain,
    };

    public int UpperTile(int x, int y) => GameMap.BLOCK_F + (int)_floor[x, y];

    private static int Index(int tile) => GameMap.ChipsetIndex(GameMap.BLOCK_E + tile);

    private bool IsOpen(int x, int y, Direction side) =>
        ((_floor[x, y] != Passable.None ? _floor[x, y] : IsDeep(x, y) ? Chipset.OPEN : _ground[x, y]) & GameMap.DirToMask(side)) != 0;
}
