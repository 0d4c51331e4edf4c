/*
 * Turns a landscape into one sheet of tiles and, for each layer, the numbers that say which tile
 * goes where. Cut renders the still picture and the water and fire frames, settles what may stay
 * in the upper layers, then numbers the layers one by one. They all share one list of tiles, which
 * Number fills, so the sheet can only be drawn after the last layer.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Cuts a finished painting into the tiles that the game draws. Tiles that look the same are kept once.</summary>
internal sealed class TileCutter(Landscape land)
{
    private const int TILE = Landscape.TILE;

    /// <summary>
    /// From a tile's inks, one char per pixel and row by row, to its index in _tiles, which is also
    /// its place on the sheet.
    /// </summary>
    private readonly Dictionary<string, int> _numbers = [];
    private readonly List<Canvas> _tiles = [];

    /// <summary>The sheet, and which of its tiles lies where.</summary>
    public (Canvas Sheet, MapTiles Tiles) Cut()
    {
        var still = land.Render();
        Painting[]
            water = [.. Enumerable.Range(1, land.Flows ? Landscape.WATER_FRAMES - 1 : 0).Select(frame => land.Render(waterFrame: frame))],
            fire = [.. Enumerable.Range(1, land.Flickers ? Landscape.FIRE_FRAMES - 1 : 0).Select(frame => land.Render(fireFrame: frame))];
        // Has to come before the layers are cut, as it moves pixels between the canvases they are
        // cut from.
        KeepWhatComesAndGoesBelow([still, .. water, .. fire]);
        TileLayer[] layers = [Layer(seen => seen.Below), Layer(seen => seen.Above), Layer(seen => seen.Among)];
        // The still tiles are enough to tell: by now a pixel of this layer is covered in all
        // frames or in none.
        var tiles = new MapTiles { Layers = Array.Exists(layers[^1].Tiles, tile => tile != MapTiles.NONE) ? layers : layers[..^1] };
        // Rounds up to whole rows: with 8 in a row, 9 tiles would need (9 + 7) / 8 = 2.
        var sheet = new Canvas(MapTiles.TILES_IN_A_ROW * TILE, (_tiles.Count + MapTiles.TILES_IN_A_ROW - 1) / MapTiles.TILES_IN_A_ROW * TILE);
        for (var i = 0; i < _tiles.Count; i++)
            sheet.Draw(_tiles[i], i % MapTiles.TILES_IN_A_ROW * TILE, i / MapTiles.TILES_IN_A_ROW * TILE);
        return (sheet, tiles);

        TileLayer Layer(Func<Painting, Canvas> part) => Cut(part(still), [.. water.Select(part)], [.. fire.Select(part)]);
    }

    /// <summary>Above people nothing could cover the first picture of a sail that has turned on, or of smoke that has risen.</summary>
    private void KeepWhatComesAndGoesBelow(Painting[] frames)
    {
        // Among goes first, so where both move a pixel, the ink from Above is written last and
        // stays.
        Keep(frame => frame.Among);
        Keep(frame => frame.Above);

        void Keep(Func<Painting, Canvas> part)
        {
            Canvas[] covers = Array.ConvertAll(frames, frame => part(frame));
            for (var y = 0; y < land.Rows * TILE; y++)
                for (var x = 0; x < land.Columns * TILE; x++)
                {
                    var covering = 0;
                    foreach (var cover in covers)
                        covering += cover.Has(x, y) ? 1 : 0;
                    // Of four frames, a pixel covered in three sinks into Below in those three;
                    // covered in all four, it stays.
                    if (covering == covers.Length)
                        continue;
                    for (var i = 0; i < covers.Length; i++)
                        if (covers[i].Has(x, y))
                            (frames[i].Below[x, y], covers[i][x, y]) = (covers[i][x, y], Ink.None);
                }
        }
    }

    private TileLayer Cut(Canvas still, Canvas[] water, Canvas[] fire)
    {
        var numbers = new int[land.Columns * land.Rows];
        for (var i = 0; i < numbers.Length; i++)
            numbers[i] = Number(still, i % land.Columns, i / land.Columns);
        return new() { Tiles = numbers, WaterFrames = Frames(water, numbers), FireFrames = Frames(fire, numbers) };
    }

    /// <summary>Only what changes. The first picture stays below, so a moving tile has to cover it.</summary>
    private MovingTile[][] Frames(Canvas[] frames, int[] still)
    {
        MovingTile[][] moving = [.. frames.Select(frame => Enumerable.Range(0, still.Length)
            .Select(i => new MovingTile { X = i % land.Columns, Y = i / land.Columns, Tile = Number(frame, i % land.Columns, i / land.Columns) })
            .Where(tile => tile.Tile != MapTiles.NONE && tile.Tile != still[tile.Y * land.Columns + tile.X]).ToArray())];
        // If any frame changes something, the unchanged ones stay as empty arrays, so that an
        // index keeps meaning the same frame.
        return moving.All(frame => frame.Length == 0) ? [] : moving;
    }

    private int Number(Canvas picture, int column, int row)
    {
        Span<char> inks = stackalloc char[TILE * TILE];
        for (var i = 0; i < inks.Length; i++)
            inks[i] = (char)picture[column * TILE + i % TILE, row * TILE + i / TILE].Value;
        if (!inks.ContainsAnyExcept('\0'))
            return MapTiles.NONE;
        if (_numbers.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(inks, out var number))
            return number;
        _tiles.Add(picture.Cut(column * TILE, row * TILE, TILE, TILE));
        // Only a new tile costs a string; known ones were found by the span.
        return _numbers[new(inks)] = _tiles.Count - 1;
    }
}
