using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>
/// Many square tiles of one texture, drawn as one thing. Tiles stand in whole world units from the mesh's place, y up.
/// Only the tiles round the view are painted; which ones is worked out anew after the view has moved on.
/// </summary>
public sealed class TileMesh(string name, Node? parent, Texture texture, Material material) : Drawable(name, parent)
{
    private const int TILE = 16;
    private const int MARGIN = 4;

    private readonly List<Tile> _tiles = [];
    private SKRect[] _sources = [];
    private SKRotationScaleMatrix[] _places = [];
    private SKRectI _chosenFor;

    private readonly record struct Tile(short X, short Y, short SourceX, short SourceY);

    /// <summary>Replaces the material's own tint for this mesh.</summary>
    public Color? Tint { get; set; }

    public int Count => _tiles.Count;

    /// <param name="x">Left edge, in tiles.</param>
    /// <param name="y">Lower edge, in tiles.</param>
    /// <param name="sourceX">Left edge in the texture, in its pixels.</param>
    /// <param name="sourceY">UPPER edge in the texture, counted from its top.</param>
    public void Add(int x, int y, int sourceX, int sourceY)
    {
        _tiles.Add(new Tile((short)x, (short)y, (short)sourceX, (short)sourceY));
        _chosenFor = default;
    }

    internal override void Draw(Painter painter)
    {
        if (_tiles.Count == 0 || texture.Image is not { } image)
            return;
        const float UNIT = Painter.UNITS_PER_WORLD_UNIT;
        var position = Position;
        float x = position.X * UNIT, y = -position.Y * UNIT;
        ChooseTiles(painter.View, x, y);
        if (_sources.Length == 0)
            return;
        var tint = Tint ?? material.Tint;
        var paint = painter.PaintFor(new Look(material, Color.White, tint, material.Saturation, material.Hue), tint.A);
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.Translate(x, y);
        if (painter.OnGraphicsCard)
            canvas.DrawAtlas(image, _sources, _places, new SKSamplingOptions(SKFilterMode.Nearest), paint);
        else
            DrawOneByOne(canvas, image, paint);
        canvas.Restore();
    }

    private void DrawOneByOne(SKCanvas canvas, SKImage image, SKPaint paint)
    {
        for (int i = 0; i < _sources.Length; i++)
        {
            float left = _places[i].TX, top = _places[i].TY;
            canvas.DrawImage(image, _sources[i], new SKRect(left, top, left + TILE * 2, top + TILE * 2), new SKSamplingOptions(SKFilterMode.Nearest), paint);
        }
    }

    private void ChooseTiles(SKRect view, float x, float y)
    {
        const float UNIT = Painter.UNITS_PER_WORLD_UNIT;
        var needed = new SKRectI(
            (int)MathF.Floor((view.Left - x) / UNIT), (int)MathF.Floor((y - view.Bottom) / UNIT),
            (int)MathF.Ceiling((view.Right - x) / UNIT), (int)MathF.Ceiling((y - view.Top) / UNIT));
        if (!_chosenFor.IsEmpty && _chosenFor.Contains(needed))
            return;
        _chosenFor = new SKRectI(needed.Left - MARGIN, needed.Top - MARGIN, needed.Right + MARGIN, needed.Bottom + MARGIN);
        int count = 0;
        foreach (var tile in _tiles)
            if (IsChosen(tile))
                count++;
        if (count != _sources.Length)
        {
            _sources = new SKRect[count];
            _places = new SKRotationScaleMatrix[count];
        }
        int next = 0;
        foreach (var tile in _tiles)
        {
            if (!IsChosen(tile))
                continue;
            _sources[next] = new SKRect(tile.SourceX, tile.SourceY, tile.SourceX + TILE, tile.SourceY + TILE);
            _places[next++] = new SKRotationScaleMatrix(2, 0, tile.X * UNIT, -(tile.Y + 1) * UNIT);
        }
    }

    private bool IsChosen(Tile tile) =>
        tile.X >= _chosenFor.Left && tile.X < _chosenFor.Right && tile.Y >= _chosenFor.Top && tile.Y < _chosenFor.Bottom;
}
