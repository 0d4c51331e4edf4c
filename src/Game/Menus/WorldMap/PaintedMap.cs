namespace Quillmere;

/// <summary>A picture of the land with marks on it. It always covers the screen, and keeps its place while another one is shown.</summary>
internal sealed class PaintedMap
{
    private const int Z = (int)ZLayer.Menus;
    private const float MIN_SCALE = 0.1f, MAX_SCALE = 1.5f;

    private readonly Node _node;
    private readonly Sprite _picture;
    private readonly List<MapObject> _marks = [];
    private readonly float _width, _height;

    // Where its lower left corner is, in virtual pixels.
    private Vector2 _corner = new(0, GameScreen.Height);

    internal PaintedMap(string texture)
    {
        _node = new Node(texture) { Active = false };
        // The names of the places are painted on it.
        _picture = new Sprite(texture, _node, ResourceUtility.LoadEdition("Menus", texture)?.Whole) { Order = Z };
        (_width, _height) = (_picture.Cell?.Width ?? 1, _picture.Cell?.Height ?? 1);
    }

    internal float Zoom { get; private set; }

    /// <param name="x">In the picture's own pixels, from its upper left corner.</param>
    internal void AddMark(Texture? texture, int x, int y) =>
        _marks.Add(new MapObject(new Sprite("Mark", _node, texture?.Whole) { Order = Z + 5 }, x, y, (int)_height, texture?.Width ?? 0, texture?.Height ?? 0));

    /// <param name="zoom">What was seen before was as large.</param>
    internal void Show(float zoom)
    {
        _node.Active = true;
        Zoom = zoom;
        ZoomMap(zoom);
    }

    internal void Hide() => _node.Active = false;

    internal void ScrollMap(int x, int y) => UpdateMapPosition(_corner + new Vector2(x, y));

    /// <summary>The middle of the picture stays where it is, as far as the edges of the screen allow.</summary>
    internal void ZoomMap(float zoom)
    {
        zoom = Math.Max(Math.Clamp(zoom, MIN_SCALE, MAX_SCALE), GameScreen.MaxPossibleWidth / _width);
        float growth = zoom - Zoom;
        Zoom = zoom;
        _picture.LocalScale = new Vector3(zoom, zoom, 1);
        UpdateMapPosition(_corner + new Vector2(-growth * _width / 2, growth * _height / 2));
    }

    internal void CenterOnPosition(int x, int y) =>
        UpdateMapPosition(new Vector2(GameScreen.MiddleX - Zoom * x, GameScreen.MiddleY + Zoom * (_height - y)));

    internal void Destroy() => _node.Destroy();

    private void UpdateMapPosition(Vector2 corner)
    {
        _corner = KeepMapWithinScreenBounds(corner);
        _node.LocalPosition = SpriteUtility.WorldPosition(_corner.X, _corner.Y);
        foreach (var mark in _marks)
            mark.Reposition(Zoom);
    }

    private Vector2 KeepMapWithinScreenBounds(Vector2 corner) => new(
        Math.Min(GameScreen.MinScreenX, Math.Max(GameScreen.MaxScreenX - Zoom * _width, corner.X)),
        Math.Max(GameScreen.Height, Math.Min(Zoom * _height, corner.Y)));
}
