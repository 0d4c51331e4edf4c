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
    private SKRect[] _places = [];
    private SKRectI _chosenFor;

    // What a graphics card gets: the same rectangles as triangles, in one call.
    private SKVertices? _triangles;
    private SKShader? _picture;
    private SKImage? _pictureOf;

    private readonly record struct Tile(short X, short Y, short SourceX, short SourceY);

    /// <summary>Replaces the material's own tint for this mesh.</summary>
    public Color? Tint { get; set; }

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
        image = painter.Coloured(image, paint);
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.Translate(x, y);
        if (painter.OnGraphicsCard)
            DrawAtOnce(canvas, image, paint);
        else
            for (int i = 0; i < _sources.Length; i++)
                canvas.DrawImage(image, _sources[i], _places[i], Painter.HARD_PIXELS, paint);
        canvas.Restore();
    }

    private void DrawAtOnce(SKCanvas canvas, SKImage image, SKPaint paint)
    {
        if (_pictureOf != image)
        {
            _picture?.Dispose();
            _picture = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Painter.HARD_PIXELS);
            _pictureOf = image;
        }
        _triangles ??= SKVertices.CreateCopy(SKVertexMode.Triangles, Corners(_places), Corners(_sources), null);
        paint.Shader = _picture;
        canvas.DrawVertices(_triangles, SKBlendMode.Dst, paint);
    }

    private static SKPoint[] Corners(SKRect[] areas)
    {
        var corners = new SKPoint[areas.Length * 6];
        for (int i = 0; i < areas.Length; i++)
        {
            var area = areas[i];
            SKPoint lowerLeft = new(area.Left, area.Bottom), upperRight = new(area.Right, area.Top);
            ReadOnlySpan<SKPoint> two = [new(area.Left, area.Top), upperRight, lowerLeft, lowerLeft, upperRight, new(area.Right, area.Bottom)];
            two.CopyTo(corners.AsSpan(i * 6));
        }
        return corners;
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
            _places = new SKRect[count];
        }
        int next = 0;
        foreach (var tile in _tiles)
        {
            if (!IsChosen(tile))
                continue;
            _sources[next] = Painter.Inside(tile.SourceX, tile.SourceY, TILE, TILE);
            _places[next++] = SKRect.Create(tile.X * UNIT, -(tile.Y + 1) * UNIT, UNIT, UNIT);
        }
        _triangles?.Dispose();
        _triangles = null;
    }

    private bool IsChosen(Tile tile) =>
        tile.X >= _chosenFor.Left && tile.X < _chosenFor.Right && tile.Y >= _chosenFor.Top && tile.Y < _chosenFor.Bottom;

    private protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _triangles?.Dispose();
        _picture?.Dispose();
        _triangles = null;
        _picture = null;
        _pictureOf = null;
    }
}
