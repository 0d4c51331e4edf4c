/*
 * Cycles a row of cells from a sheet for an enemy in battle and, where the sheet has a light
 * picture, keeps a second sprite in step with it above the dark. The constructor cuts the cells
 * for both sprites. After that Update moves the one shared cell index on by time, and Show puts
 * index, tint and saturation on both. A changed colour setting goes through the same Show at once.
 * It is never done by itself, so its owner decides when to dispose of it.
 */
namespace Quillmere;

/// <summary>An enemy as it stands there: a strip of cells, round and round. Each begins somewhere else, so that two of a kind don't move in step.</summary>
public sealed class EnemyAnimation : IAnimation, IColorable
{
    private const string FOLDER = "Battle";
    private const int UNDIMMED = (int)ZLayer.AboveShadowLayerNoTint;

    private readonly Strip _picture;
    private readonly Strip? _light;
    private readonly int _numberOfCells;
    private int _cell;
    private float _timeUntilNextFrame;

    /// <param name="x">Of its upper left corner, on the screen.</param>
    /// <param name="firstCellX">Of the first cell's upper left corner, on the sheet. The others follow to the right.</param>
    public EnemyAnimation(int x, int y, int z, string textureName, int firstCellX, int firstCellY, int cellWidth, int cellHeight,
        int numberOfCells, int millisecondsBetweenCells)
    {
        // A picture that shines ignores the z it was given and has no light strip, since the whole
        // of it is already drawn above the dark.
        bool shines = NoTintTextures.IsNoTintAnimation(textureName);
        (X, Y, Z, MillisecondsBetweenCells) = (x, y, shines ? UNDIMMED : z, millisecondsBetweenCells);
        // At least one cell, because the index is taken modulo this number and the strips are read
        // at that index: 0 becomes 1.
        _numberOfCells = Math.Max(1, numberOfCells);
        _picture = Cut(textureName, Z, "Enemy Animation Cell");
        if (!shines && NoTintTextures.AnimationHasLightLayer(textureName))
            _light = Cut(NoTintTextures.GetLightLayerTextureName(textureName), UNDIMMED, "Enemy Animation Cell - Light Layer");
        _cell = Dice.Range(0, _numberOfCells);
        // The first wait is random too, between half a frame and a whole one: with 400
        // milliseconds, from 0.2 to 0.4 seconds.
        _timeUntilNextFrame = Dice.Range(FrameDuration / 2, FrameDuration);
        Show();

        Strip Cut(string name, int order, string spriteName)
        {
            var sheet = ResourceUtility.LoadTexture(FOLDER, name);
            var cells = new Cell?[_numberOfCells];
            // Without a sheet the entries stay null and the strip still has its full length, so
            // Show can index it as usual.
            for (int i = 0; i < cells.Length && sheet != null; i++)
                cells[i] = new Cell(sheet, sheet.FromTop(new Rect(firstCellX + i * cellWidth, firstCellY, cellWidth, cellHeight)));
            var sprite = new Sprite(spriteName) { Material = Material.AlphaBlend, Order = order, Position = SpriteUtility.WorldPosition(x, y, cellHeight) };
            return new Strip(sprite, cells);
        }
    }

    public int X { get; }

    public int Y { get; }

    public int Z { get; }

    public int MillisecondsBetweenCells { get; }

    public int Frame => 0;

    public bool IsDone => false;

    public bool Visible
    {
        get => _picture.Sprite.Active;
        set
        {
            _picture.Sprite.Active = value;
            _light?.Sprite.Active = value;
        }
    }

    /// <summary>
    /// The initial value goes straight into the backing field and not through Repaint, which would
    /// need the sprites before they are made.
    /// </summary>
    public Color Color { get; set => Repaint(ref field, value); } = Color.Neutral;

    public int TintHueDegrees { get; set => Repaint(ref field, value); }

    /// <summary>Its own; a paler screen makes it paler still.</summary>
    public float Saturation { get; set => Repaint(ref field, value); } = 1;

    private float FrameDuration => MillisecondsBetweenCells / 1000f;

    public void Update()
    {
        _timeUntilNextFrame -= GameTime.DeltaTime;
        if (_timeUntilNextFrame > 0)
            return;
        // Added, not set, so that time overshot isn't lost: with frames of 0.2 seconds, a
        // remainder of -0.01 makes the next wait 0.19.
        _timeUntilNextFrame += FrameDuration;
        _cell = (_cell + 1) % _numberOfCells;
        Show();
    }

    public void Dispose()
    {
        _picture.Sprite.Destroy();
        _light?.Sprite.Destroy();
    }

    private void Repaint<T>(ref T setting, T value)
    {
        setting = value;
        Show();
    }

    private void Show()
    {
        // The lower of the two wins: 0.8 of its own on a screen at 0.5 is shown at 0.5.
        float saturation = Math.Min(Saturation, GameScreen.BattleScreen.TintSaturation);
        _picture.Show(_cell, Color, saturation);
        _picture.Sprite.Hue = TintHueDegrees / 360f;
        _light?.Show(_cell, Color, saturation);
    }

    private sealed record Strip(Sprite Sprite, Cell?[] Cells)
    {
        public void Show(int cell, Color color, float saturation)
        {
            Sprite.Cell = Cells[cell];
            Sprite.SetTint(color, saturation);
        }
    }
}
