/*
 * Lays out one scene of tiles, sprites and texts from fixed random seeds and offers it in two
 * forms. Build makes engine nodes of it, in units of 16 sheet pixels with y upwards; PaintByHand
 * draws it with Skia in canvas pixels, four to a sheet pixel, with y downwards. Both read the same
 * places, so a change to one form needs its counterpart in the other. The constructor prepares
 * rectangles, matrices and text shapes, which keeps that work out of the frames painted by hand.
 */
using System.Numerics;
using SkiaSharp;

namespace Quillmere.Benchmarks;

/// <summary>One busy picture, twice: built from the engine's nodes, and painted by hand. Both must come out alike to the pixel.</summary>
internal sealed class Crowd : IDisposable
{
    internal const int WIDTH = 1712, HEIGHT = 960;

    private const int TILES = 864, SPRITES = 200, TEXTS = 100;
    /// <summary>
    /// 27 tiles of 16 pixels, four times enlarged, make 1728 and so cover the width of 1712.
    /// </summary>
    private const int TILES_ACROSS = 27, TILE = 16, SPRITE_WIDTH = 24, SPRITE_HEIGHT = 32, TEXT_SIZE = 14;

    private static readonly SKSamplingOptions HARD = new(SKFilterMode.Nearest);

    private readonly SKImage _tileSheet = Pattern(256, 256, 1);
    private readonly SKImage _spriteSheet = Pattern(288, 256, 2);
    private readonly SKTypeface _typeface;
    private readonly Place[] _tiles, _sprites, _texts;

    /// <summary>
    /// X and Y count tiles for a tile, but unenlarged pixels for a sprite or text. Number picks the
    /// cell of the sheet, or ends the words of a text.
    /// </summary>
    private readonly record struct Place(int X, int Y, int Number);

    /// <summary>
    /// Runs parallel to _tilePlaces: index i is the same tile in both.
    /// </summary>
    private readonly SKRect[] _tileSources;
    private readonly SKRotationScaleMatrix[] _tilePlaces;
    private readonly SKTextBlob[] _textShapes;
    private readonly SKPaint _paint = new();

    internal Crowd(string typefaceFile)
    {
        // One generator feeds the tiles first and then the sprites, so changing their order or
        // number changes the picture.
        var random = new Random(7);
        _typeface = SKTypeface.FromFile(typefaceFile);
        // 864 tiles make 32 rows, wrapped at 16, so each spot is covered twice. Tile 432 lies on
        // tile 0.
        _tiles = [.. Enumerable.Range(0, TILES).Select(i => new Place(i % TILES_ACROSS, i / TILES_ACROSS % (TILES / TILES_ACROSS / 2), random.Next(256)))];
        _sprites = [.. Enumerable.Range(0, SPRITES).Select(_ => new Place(random.Next(400), random.Next(200), random.Next(96)))];
        _texts = [.. Enumerable.Range(0, TEXTS).Select(i => new Place(i % 5 * 80, i / 5 * 12, i))];

        _tileSources = [.. _tiles.Select(tile => SKRect.Create(tile.Number % 16 * TILE, tile.Number / 16 * TILE, TILE, TILE))];
        // Scale 4 without rotation. Row 0 begins at -64, just above the picture, and row 15 ends
        // at 960, its lower edge.
        _tilePlaces = [.. _tiles.Select(tile => new SKRotationScaleMatrix(4, 0, tile.X * TILE * 4, (tile.Y - 1) * TILE * 4))];
        // These settings have to give the same letters as the engine's Label, or pixels will
        // differ.
        var font = new SKFont(_typeface, TEXT_SIZE) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Alias };
        _textShapes = [.. _texts.Select(text => SKTextBlob.Create(Words(text.Number), font)!)];
        // Skia's ascent is negative above the baseline, hence the sign.
        Ascent = -font.Metrics.Ascent;
    }

    private float Ascent { get; }

    internal Camera Build()
    {
        // At 64 canvas pixels to a unit the view is 26.75 by 15 units, and this is its middle.
        var camera = new Camera("camera") { Position = new Vector3(WIDTH / 128f, 7.5f, 0), PixelArea = new Rect(0, 0, WIDTH, HEIGHT) };
        var mesh = new TileMesh("tiles", null, new Texture("tiles", _tileSheet), Material.AlphaBlend);
        foreach (var tile in _tiles)
            mesh.Add(tile.X, 15 - tile.Y, tile.Number % 16 * TILE, tile.Number / 16 * TILE);
        var sheet = new Texture("sprites", _spriteSheet);
        foreach (var sprite in _sprites)
        {
            var area = SourceOf(sprite);
            // The cell's rectangle counts from the bottom of the sheet: number 13 has its top at
            // 32 and its bottom at 64, so its y is 256 - 64 = 192.
            _ = new Sprite("sprite", null, new Cell(sheet, new Rect(area.Left, sheet.Height - area.Bottom, area.Width, area.Height)))
            {
                // The lower edge in units: a sprite at y 48 ends at 80, which gives 15 - 5 = 10.
                Position = new Vector3(sprite.X / 16f, 15 - (sprite.Y + SPRITE_HEIGHT) / 16f, 0),
                Order = 1,
            };
        }
        var font = new Font("font", _typeface);
        foreach (var text in _texts)
            _ = new Label("text")
            {
                Font = font, Size = TEXT_SIZE, Text = Words(text.Number), Position = new Vector3(text.X / 16f, 15 - text.Y / 16f, 0), Order = 2,
            };
        return camera;
    }

    internal void PaintByHand(SKCanvas canvas, bool onGraphicsCard)
    {
        canvas.Clear(SKColors.Black);
        // A graphics card gets all tiles in one call; in memory they are drawn one at a time at
        // the same places.
        if (onGraphicsCard)
            canvas.DrawAtlas(_tileSheet, _tileSources, _tilePlaces, HARD, _paint);
        else
            for (int i = 0; i < _tileSources.Length; i++)
                canvas.DrawImage(_tileSheet, _tileSources[i], SKRect.Create(_tilePlaces[i].TX, _tilePlaces[i].TY, TILE * 4, TILE * 4), HARD, _paint);
        foreach (var sprite in _sprites)
            canvas.DrawImage(_spriteSheet, SourceOf(sprite), SKRect.Create(sprite.X * 4, sprite.Y * 4, SPRITE_WIDTH * 4, SPRITE_HEIGHT * 4), HARD, _paint);
        canvas.Save();
        canvas.Scale(2);
        _paint.Color = SKColors.White;
        for (int i = 0; i < _texts.Length; i++)
            canvas.DrawText(_textShapes[i], _texts[i].X * 2, _texts[i].Y * 2 + Ascent, _paint);
        canvas.Restore();
    }

    public void Dispose()
    {
        // Comes first, while the sheets that the built nodes draw from still exist.
        Host.Reset();
        _tileSheet.Dispose();
        _spriteSheet.Dispose();
    }

    private static SKRect SourceOf(Place sprite) =>
        SKRect.Create(sprite.Number % 12 * SPRITE_WIDTH, sprite.Number / 12 * SPRITE_HEIGHT, SPRITE_WIDTH, SPRITE_HEIGHT);

    private static string Words(int number) => "Aldric Rowan " + number;

    /// <summary>
    /// About a third of the pixels are transparent, the rest opaque. The same seed gives the same
    /// picture.
    /// </summary>
    private static SKImage Pattern(int width, int height, int seed)
    {
        var random = new Random(seed);
        using var bitmap = new SKBitmap(width, height);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                bitmap.SetPixel(x, y, random.Next(3) == 0 ? SKColors.Transparent : new SKColor((uint)random.Next()).WithAlpha(255));
        return SKImage.FromBitmap(bitmap);
    }
}
