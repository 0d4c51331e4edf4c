namespace Quillmere;

/// <summary>Draws the tiles of a map: moves them with the view, makes the water flow and tints them like the picture.</summary>
public sealed class Tilemap
{
    private const int STEADY_PACE = 6;
    private const int STATIC_ONLY = -1;
    private const int AMONG_PEOPLE = 2;
    private const int ROWS_IN_SIGHT = 17;

    private static readonly ZLayer[] ORDERS = [ZLayer.LowerTiles, ZLayer.UpperTiles, ZLayer.UpperTiles];
    private static readonly int[] THERE_AND_BACK = [STATIC_ONLY, 0, 1, 0];
    private static readonly int[] ROUND = [STATIC_ONLY, 0, 1];

    private readonly GameScreen _screen;
    private readonly Node? _tiles;
    private readonly Material _material;
    private readonly Pace _water, _fire;
    private readonly List<Node> _waterFrames = [], _fireFrames = [];

    /// <summary>What stands among people, by the row over which it rises.</summary>
    private readonly List<(int Row, TileMesh Mesh)> _standing = [];

    /// <summary>A map without a picture shows nothing but its people.</summary>
    public Tilemap(Map map, GameScreen screen)
    {
        _screen = screen;
        _material = new Material("Tiles", Shading.Tinted);
        var chipset = Database.Chipsets.Find(map.ChipsetId);
        var settings = Database.MapSettings.Find(map.Id);
        _water = new Pace(settings?.ABTileFramerate ?? STEADY_PACE, chipset?.AnimationType == 0 ? THERE_AND_BACK : ROUND);
        _fire = new Pace(settings?.CTileFramerate ?? STEADY_PACE, [0, 1, 2, STATIC_ONLY]);

        string path = ResourceUtility.EditionName(MapTiles.PathOf(map.Id), CustomSettings.Language);
        if (Resources.Text(path) == null)
            path = MapTiles.PathOf(map.Id);
        if (Resources.Text(path) is not { } text || Resources.Texture(path) is not { } sheet)
            return;
        _tiles = new Node("Map" + map.Id);
        var layers = Json.Read<MapTiles>(text, path).Layers;
        for (int i = 0; i < layers.Length; i++)
            Lay(layers[i], i, map.Width, sheet);
        Update();
    }

    /// <summary>Where the map's upper left corner is in the world, but for its height: panoramas go along with it.</summary>
    public Vector2 CurrentPosition => _tiles is { } tiles
        ? new Vector2(tiles.Position.X, tiles.Position.Y - SpriteUtility.SCREEN_HEIGHT)
        : new Vector2(GameScreen.MinScreenX / SpriteUtility.PIXELS_PER_UNIT, 0);

    public bool Visible
    {
        set
        {
            _tiles?.Active = value;
        }
    }

    public void Update()
    {
        if (_tiles == null)
            return;
        UpdateTileColor();
        _tiles.Position = PlaceOnScreen(_screen);
        Show(_waterFrames, _water.Step());
        Show(_fireFrames, _fire.Step());
    }

    public void UpdateTileColor()
    {
        _material.Tint = _screen.TintColor;
        _material.Saturation = _screen.TintSaturation;
    }

    /// <summary>A crown covers those who stand behind the tree, and not the heads of those who stand beside it.</summary>
    internal void StandAmong(GameMap people)
    {
        int first = _screen.ScreenY / GameCharacter.TILE - 1, last = first + ROWS_IN_SIGHT;
        foreach (var (row, mesh) in _standing)
            if (row >= first && row <= last)
                mesh.Order = people.DrawOrderBefore(row);
    }

    public void Dispose() => _tiles?.Destroy();

    /// <summary>Figures take the same remainders, so that nobody slides on his tile.</summary>
    internal static Vector3 PlaceOnScreen(GameScreen screen)
    {
        float pixel = PlayerSettings.PixelSize;
        float x = screen.ScreenX / (float)GameCharacter.TILE, y = screen.ScreenY / (float)GameCharacter.TILE;
        if (screen.ScreenY > 0 && screen.ScreenY < screen.MaxScreenY)
            y += y % pixel;
        return new Vector3(-(x + Math.Abs(x) % pixel), SpriteUtility.SCREEN_HEIGHT + y, 1);
    }

    private static void Show(List<Node> frames, int shown)
    {
        for (int i = 0; i < frames.Count; i++)
            frames[i].Active = i == shown;
    }

    private void Lay(TileLayer layer, int index, int width, Texture sheet)
    {
        var still = new LayerMesh(this, index, _tiles, sheet);
        for (int i = 0; i < layer.Tiles.Length; i++)
            if (layer.Tiles[i] != MapTiles.NONE)
                still.Add(i % width, i / width, layer.Tiles[i]);
        AddFrames(layer.WaterFrames, _waterFrames, "Water frame");
        AddFrames(layer.FireFrames, _fireFrames, "Fire frame");

        // All layers of a map change their frames together, so they hang under one node for each frame.
        void AddFrames(MovingTile[][] frames, List<Node> shown, string name)
        {
            for (int frame = 0; frame < frames.Length; frame++)
            {
                if (shown.Count == frame)
                    shown.Add(new Node($"{name} {frame + 1}", _tiles));
                var moving = new LayerMesh(this, index, shown[frame], sheet);
                foreach (var tile in frames[frame])
                    moving.Add(tile.X, tile.Y, tile.Tile);
            }
        }
    }

    /// <summary>The tiles of one layer. Among people every row is a mesh of its own, so that they can stand between two of them.</summary>
    private sealed class LayerMesh(Tilemap owner, int index, Node? parent, Texture sheet)
    {
        private TileMesh? _mesh;
        private int _row;

        internal void Add(int x, int y, int tile)
        {
            if (_mesh == null || index == AMONG_PEOPLE && y != _row)
            {
                _mesh = new TileMesh($"Layer {index + 1}", parent, sheet, owner._material) { Order = (int)ORDERS[index] };
                _row = y;
                if (index == AMONG_PEOPLE)
                    owner._standing.Add((y, _mesh));
            }
            _mesh.Add(x, -y - 1, tile % MapTiles.TILES_IN_A_ROW * PlayerSettings.TILE_SIZE, tile / MapTiles.TILES_IN_A_ROW * PlayerSettings.TILE_SIZE);
        }
    }

    /// <summary>Counts updates and steps through a sequence of frames.</summary>
    private sealed class Pace(int updatesPerStep, int[] sequence)
    {
        private int _updates, _index;

        internal int Step()
        {
            if (++_updates >= updatesPerStep)
            {
                _updates = 0;
                _index = (_index + 1) % sequence.Length;
            }
            return sequence[_index];
        }
    }
}
