namespace Quillmere;

/// <summary>
/// Plays a record of the animations: each frame is put together from square cells of one picture, and brings its sounds,
/// flashes and shakes along. Pictures that shine, or bring their light as a picture of its own, are drawn over the dark of the map.
/// </summary>
public class BattleAnimation : IAnimation, IColorable
{
    private const int CELL_SIZE = 96, LARGE_CELL_SIZE = 128, CELLS_IN_A_ROW = 5;

    private readonly GameScreen _screen;
    private readonly Animation _animation;
    private readonly bool _fastAnimations;
    private readonly AnimationCues _cues;
    private readonly Layer _picture;
    private readonly Layer? _light;
    private bool _updateFrame;
    private bool _disposed;
    private int _x, _y;

    /// <param name="x">Where its middle is, in virtual pixels.</param>
    /// <param name="parent">It moves and hides with it.</param>
    /// <param name="customWidth">In place of the cells' own size, when they are placed round the middle.</param>
    /// <param name="targetSprites">Who flashes when the target does.</param>
    /// <param name="fastAnimations">Twice as fast.</param>
    public BattleAnimation(GameScreen screen, Animation animation, int x, int y, int z, Node? parent = null, int customWidth = 0, int customHeight = 0,
        IEnumerable<IColorable>? targetSprites = null, int zOffset = 0, bool muteAudio = false, bool fastAnimations = false)
    {
        (_screen, _animation, _x, _y, _fastAnimations) = (screen, animation, x, y, fastAnimations);
        _cues = new AnimationCues(screen, animation.FrameTimings, [.. targetSprites ?? []], muteAudio);
        int cellSize = animation.HasLargeCellSize ? LARGE_CELL_SIZE : CELL_SIZE;
        Width = customWidth > 0 ? customWidth : cellSize;
        Height = customHeight > 0 ? customHeight : cellSize;
        const int UNDIMMED = (int)ZLayer.AboveShadowLayerNoTint;
        z += zOffset;
        string name = animation.TextureName;
        _picture = new Layer(name, cellSize, NoTintTextures.IsNoTintAnimation(name) ? Math.Max(z, zOffset + UNDIMMED) : z, parent);
        if (!NoTintTextures.IsNoTintAnimation(name) && NoTintTextures.AnimationHasLightLayer(name))
            _light = new Layer(NoTintTextures.GetLightLayerTextureName(name), cellSize, Math.Max(z, UNDIMMED), parent);
        Reset();
    }

    private AnimationCellData[] CurrentCells => Frame >= 0 && Frame < _animation.Frames.Length ? _animation.Frames[Frame].Cells : [];

    public int Width { get; }

    public int Height { get; }

    /// <summary>Begins again after the last frame.</summary>
    public bool Loop { get; set; }

    /// <summary>False holds the frame.</summary>
    public bool Animate { get; set; } = true;

    public int Frame { get; private set; }

    /// <summary>What the present frame is put together from, without its light.</summary>
    public IReadOnlyList<Sprite> ActiveCells => _picture.ActiveCells;

    public bool IsDone => _disposed || (Frame >= _animation.Frames.Length && !_cues.IsFlashing);

    /// <summary>Hides the frame that is shown; the next one is seen again.</summary>
    public bool Visible
    {
        get;
        set
        {
            field = value;
            _picture.SetVisible(value);
            _light?.SetVisible(value);
        }
    } = true;

    /// <summary>Takes the place of the cells' own colours. Half grey gives them back.</summary>
    public Color Color
    {
        get;
        set
        {
            field = value;
            UpdateColors();
        }
    } = Color.Neutral;

    Color IColorable.RestingColor => Color.Neutral;

    public virtual void Update()
    {
        if (_disposed)
            return;
        _cues.Update();
        if (!Animate)
            return;
        if (_updateFrame)
            NextFrame();
        _updateFrame = _fastAnimations || !_updateFrame;
    }

    /// <summary>Back to the first frame.</summary>
    public void Reset()
    {
        Frame = -1;
        _updateFrame = false;
        Color = Color.Neutral;
        NextFrame();
    }

    public void SetPosition(int x, int y)
    {
        (_x, _y) = (x, y);
        PlaceCells();
    }

    /// <param name="shade">None gives it its colours back.</param>
    public void TurnToStone(Color? shade) => _picture.TurnToStone(shade);

    public void Dispose()
    {
        if (_disposed)
            return;
        _disposed = true;
        _cues.Stop();
        _picture.Destroy();
        _light?.Destroy();
    }

    private void NextFrame()
    {
        if (_disposed)
            return;
        if (++Frame >= _animation.Frames.Length && Loop)
            Frame = 0;
        if (Frame < _animation.Frames.Length)
            _cues.Run(Frame);
        _picture.Show(CurrentCells);
        _light?.Show(CurrentCells);
        PlaceCells();
        UpdateColors();
    }

    private void PlaceCells()
    {
        var corner = new Vector2(_x - Width / 2, _y + Height / 2);
        _picture.Place(CurrentCells, corner);
        _light?.Place(CurrentCells, corner);
    }

    private void UpdateColors()
    {
        Color? color = Color == Color.Neutral ? null : Color;
        _picture.Paint(CurrentCells, color, _screen.TintSaturation);
        _light?.Paint(CurrentCells, color, _screen.TintSaturation);
    }

    /// <summary>The cells of one picture, as many as the fullest frame so far had.</summary>
    private sealed class Layer(string textureName, int cellSize, int z, Node? parent)
    {
        private readonly Texture? _texture = textureName.Length > 0 ? ResourceUtility.LoadTexture("Battle", textureName) : null;
        private readonly List<Sprite> _sprites = [];

        internal List<Sprite> ActiveCells => _sprites.FindAll(static sprite => sprite.Active);

        internal void Show(AnimationCellData[] cells)
        {
            if (_texture == null)
                return;
            while (_sprites.Count < cells.Length)
                _sprites.Add(new Sprite("Animation Cell", parent) { Material = Material.AlphaBlend, Order = z + _sprites.Count });
            for (int i = 0; i < _sprites.Count; i++)
            {
                _sprites[i].Active = i < cells.Length;
                _sprites[i].Shown = true;
                if (i < cells.Length)
                    _sprites[i].Cell = SpriteCells.Get("Battle", textureName, _texture.FromTop(Area(cells[i].CellId)));
            }
        }

        internal void Place(AnimationCellData[] cells, Vector2 corner)
        {
            for (int i = 0; i < cells.Length && i < _sprites.Count; i++)
                _sprites[i].Position = SpriteUtility.WorldPosition(corner.X + cells[i].X, corner.Y + cells[i].Y);
        }

        internal void Paint(AnimationCellData[] cells, Color? color, float highestSaturation)
        {
            for (int i = 0; i < cells.Length && i < _sprites.Count; i++)
            {
                var cell = cells[i];
                _sprites[i].SetTint(
                    color ?? new Color(cell.ToneRed / 200f, cell.ToneGreen / 200f, cell.ToneBlue / 200f, 1 - cell.Opacity / 100f),
                    Math.Min(Math.Clamp(cell.ToneGray / 100f, 0, 1), highestSaturation));
            }
        }

        internal void TurnToStone(Color? shade)
        {
            foreach (var sprite in _sprites)
                (sprite.Material, sprite.Color) = (shade == null ? Material.AlphaBlend : Material.Grayscale, shade ?? Color.White);
        }

        internal void SetVisible(bool visible)
        {
            foreach (var sprite in _sprites)
                sprite.Shown = visible;
        }

        internal void Destroy()
        {
            foreach (var sprite in _sprites)
                sprite.Destroy();
        }

        private Rect Area(int cell) => new(cell % CELLS_IN_A_ROW * cellSize, cell / CELLS_IN_A_ROW * cellSize, cellSize, cellSize);
    }
}
