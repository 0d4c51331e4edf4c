namespace Quillmere;

/// <summary>
/// Draws one figure of the map: a cell of its sheet or a tile of the chipset, tinted like the map. Some glow, and some carry
/// a light that the dark of the map doesn't cover.
/// </summary>
public sealed class GameSprite
{
    public const int CHARSET_CELL_WIDTH = 24, CHARSET_CELL_HEIGHT = 32;

    private const int CELLS_IN_A_FIGURE = 3, FIGURES_IN_A_ROW = 4, FACINGS = 4, SHEET_HEIGHT = 256;
    private const int FOOT_OF_FIGURE = 16, FOOT_OF_TILE = 8;
    private const float GLOW = 0.3f;

    // Always above everyone, and never dark: the player must find it.
    private const string QUEST_ICON = "QuestIcon";

    private static readonly Rect SIGHT = new(-96, -48, 528, 336);

    private static Node? _parentNode;

    private readonly GameCharacter _character;
    private readonly GameScreen _screen;
    private readonly string _chipsetName;
    private readonly Sprite _sprite;
    private readonly ColorAdjuster _flash = new();
    private Sprite? _glowOverlay;
    private Sprite? _lightOverlay;
    private (string Sheet, int Tile, int Index, Direction Facing, int Frame)? _shown;
    private int _offsetY;
    private bool _isGlowing;
    private bool _disposed;

    /// <param name="mapChipsetName">The sheet of the tiles that it may show.</param>
    public GameSprite(GameCharacter character, string mapChipsetName, GameScreen screen)
    {
        _character = character;
        _chipsetName = mapChipsetName;
        _screen = screen;
        _sprite = new Sprite(parent: SpriteUtility.Shelf(ref _parentNode, "Sprite Characters")) { Material = Material.AlphaBlend };
        Opacity = Math.Clamp(character.Opacity, 0, 255);
        Color = character.Color;
        character.Sprite = this;
        UpdateVisibility();
        Update();
    }

    /// <summary>Where the figure stands on the screen, in virtual pixels.</summary>
    public int X { get; private set; } = int.MinValue;

    public int Y { get; private set; } = int.MinValue;

    public int SpriteWidth => (int)(_sprite.Cell?.Width ?? 0);

    public int SpriteHeight => (int)(_sprite.Cell?.Height ?? 0);

    /// <summary>From 0 to 255.</summary>
    public int Opacity { get; set; }

    public Color Color { get; set; }

    /// <summary>Where it was drawn last.</summary>
    public Vector2 WorldPosition => new(_sprite.Position.X, _sprite.Position.Y);

    /// <summary>The whole map is covered.</summary>
    public bool AlwaysHidden
    {
        get;
        set
        {
            field = value;
            UpdateVisibility();
        }
    }

    public void Update()
    {
        if (_disposed)
            return;
        _flash.Update();
        int x = _character.ScreenX, y = _character.ScreenY;
        // Who has just left is drawn once more, outside.
        if (!IsInSight(x, y) && !IsInSight(X, Y) && _shown != null)
            return;
        UpdateGraphic();
        UpdateColor();
        if (_sprite.Cell == null)
            return;
        (X, Y) = (x, y);
        UpdatePosition();
    }

    /// <summary>From a colour back to its own.</summary>
    /// <param name="duration">In tenths of a second.</param>
    public void Flash(Color color, float duration)
    {
        _flash.SetColor(color, 0);
        _flash.SetColor(_screen.TintColor, duration / 10);
    }

    public void Glow()
    {
        _isGlowing = true;
        SyncOverlaySprite();
        Update();
    }

    public void UpdateVisibility() => _sprite.Active = _character.Visible && !AlwaysHidden;

    public void Dispose()
    {
        _disposed = true;
        // The overlays hang on it.
        _sprite.Destroy();
    }

    private static bool IsInSight(int x, int y) => x >= SIGHT.X && x <= SIGHT.X + SIGHT.Width && y >= SIGHT.Y && y <= SIGHT.Y + SIGHT.Height;

    private void UpdateGraphic()
    {
        var wanted = (_character.SpriteName, _character.TileId, _character.SpriteIndex, _character.SpriteDirection, _character.SpritePattern);
        if (_shown == wanted)
            return;
        _shown = wanted;
        if (_character.SpriteName.Length > 0)
        {
            _offsetY = FOOT_OF_FIGURE;
            _sprite.Cell = Figure(_character.SpriteName);
        }
        else if (_character.TileId > 0 && _chipsetName.Length > 0)
        {
            _offsetY = FOOT_OF_TILE;
            // Tiles are counted from the top of their sheet.
            var tile = ResourceUtility.Tile(_character.TileId);
            _sprite.Cell = SpriteCells.Get("ChipSet/ChipSetTileSprites", _chipsetName, tile with { Y = SHEET_HEIGHT - tile.Y - tile.Height });
        }
        else
            _sprite.Cell = null;
        _sprite.Name = _character.SpriteName;
        SyncOverlaySprite();
    }

    private Cell? Figure(string sheet)
    {
        int column = _character.SpriteIndex % FIGURES_IN_A_ROW * CELLS_IN_A_FIGURE + _character.SpritePattern;
        int row = _character.SpriteIndex / FIGURES_IN_A_ROW * FACINGS + (int)_character.SpriteDirection;
        int fromBottom = 2 * FACINGS - 1 - row;
        return SpriteCells.Get("CharSet", sheet,
            new Rect(column * CHARSET_CELL_WIDTH, fromBottom * CHARSET_CELL_HEIGHT, CHARSET_CELL_WIDTH, CHARSET_CELL_HEIGHT));
    }

    private void SyncOverlaySprite()
    {
        Sync(ref _glowOverlay, _isGlowing && _sprite.Cell != null ? _sprite.Cell : null, "Glow Overlay", Material.Additive, ZLayer.GlowingEvents);
        _glowOverlay?.Color = Color.White.WithAlpha(GLOW);
        Sync(ref _lightOverlay,
            NoTintTextures.IsNoTintCharacterSet(_character.SpriteName) ? Figure(NoTintTextures.GetLightLayerTextureName(_character.SpriteName)) : null,
            "Light Overlay", Material.AlphaBlend, ZLayer.AboveShadowLayerNoTint);
    }

    private void Sync(ref Sprite? overlay, Cell? cell, string name, Material material, ZLayer layer)
    {
        if (cell == null)
        {
            overlay?.Destroy();
            overlay = null;
            return;
        }
        overlay ??= new Sprite(name, _sprite) { Material = material, Order = (int)layer };
        overlay.Cell = cell;
    }

    private void UpdateColor()
    {
        var color = Color;
        if (_flash.IsChangingColor)
            color = _flash.CurrentColor;
        else if (_character.SpriteName != QUEST_ICON)
            color = color.TintedBy(_screen.TintColor);
        _sprite.SetTint(color.WithAlpha(Opacity / 255f), _screen.TintSaturation);
        _lightOverlay?.SetTint(color.WithAlpha(Opacity / 255f), _screen.TintSaturation);
    }

    // The remainders keep figures and tiles on the same pixels of the display.
    private void UpdatePosition()
    {
        const float TILE = GameCharacter.TILE;
        int scrollX = _screen.ScreenX, scrollY = _screen.ScreenY;
        float pixel = PlayerSettings.PixelSize;
        float x = X / 16f - scrollX % 16 / TILE - Math.Abs(scrollX / TILE) % pixel;
        float y = 15 - (Y + _offsetY - SpriteHeight) / 16f + scrollY % 16 / TILE;
        if (scrollY > 0 && scrollY < _screen.MaxScreenY)
            y += Math.Abs(scrollY / TILE) % pixel;
        // The figure's middle is meant; our cells stand on their lower left corner.
        _sprite.Position = new Vector3(x - SpriteWidth / 32f, y - SpriteHeight / 32f, 0);
        _sprite.Order = _isGlowing ? (int)ZLayer.GlowingEvents
            : _character.SpriteName == QUEST_ICON ? (int)ZLayer.PicturesAboveEventsAbovePlayer
            : _character.Z;
    }
}
