using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// A map as one painting: grounds first, then all shadows at once, so that they never add up, then things from back to
/// front by the line they stand on. It ends as two pictures, one below and one above people, and knows how one walks.
/// </summary>
internal sealed class Landscape
{
    public const int TILE = 16, WATER_FRAMES = 3, FIRE_FRAMES = 4;

    private readonly record struct Placed(Thing Thing, int X, int Y, int FootRow, int FirstColumn, bool Flip);

    private readonly Canvas[] _grounds;
    private readonly bool[] _shade;
    private readonly List<Placed> _things = [];
    private int _laid;

    public Landscape(int columns, int rows, int seed)
    {
        (Columns, Rows, Seed) = (columns, rows, seed);
        Ways = new Ways(columns, rows);
        _grounds = [.. Enumerable.Range(0, WATER_FRAMES).Select(_ => new Canvas(columns * TILE, rows * TILE))];
        _shade = new bool[columns * TILE * rows * TILE];
    }

    public int Columns { get; }
    public int Rows { get; }
    public int Seed { get; }
    public Ways Ways { get; }

    private int Width => Columns * TILE;
    private int Height => Rows * TILE;

    /// <summary>Covers a region with a ground.</summary>
    public Landscape Lay(Ground ground, Region where)
    {
        var seed = Seed * 100 + ++_laid;
        var inside = new Field(where, Width, Height, ground.Rough, seed);
        if (ground.Flows)
            for (var frame = 0; frame < WATER_FRAMES; frame++)
                ground.Paint(_grounds[frame], inside, frame, seed);
        else
        {
            var before = _grounds[0].Copy();
            ground.Paint(_grounds[0], inside, 0, seed);
            for (var frame = 1; frame < WATER_FRAMES; frame++)
                _grounds[frame].Map((x, y, old) => _grounds[0][x, y] is var ink && ink != before[x, y] ? ink : old);
        }
        if (ground.Terrain is { } terrain)
            for (var y = 0; y < Rows; y++)
                for (var x = 0; x < Columns; x++)
                    if (CoversTile(inside, x, y))
                        Ways[x, y] = terrain;
        return this;
    }

    /// <summary>Puts a thing on the tile where the left end of its foot stands. Fractions move the picture, not the tiles it takes.</summary>
    public Landscape Put(Thing thing, double x, double y, bool flip = false)
    {
        int column = (int)Math.Floor(x + 0.5), row = (int)Math.Floor(y + 0.5);
        int wide = thing.Plan[0].Length * TILE;
        int left = (int)Math.Round(x * TILE) - (flip ? thing.Picture.Width - thing.Foot.X - wide : thing.Foot.X);
        int top = (int)Math.Round((y + 1) * TILE) - thing.Foot.Y;
        _things.Add(new(thing, left, top, row, column, flip));
        for (var j = 0; j < thing.Plan.Length; j++)
            for (var i = 0; i < thing.Plan[j].Length; i++)
            {
                int tileX = column + i, tileY = row - thing.Plan.Length + 1 + j;
                switch (thing.Plan[j][flip ? thing.Plan[j].Length - 1 - i : i])
                {
                    case '#': Ways.Block(tileX, tileY); break;
                    case '=': Ways.Bridge(tileX, tileY); break;
                }
            }
        return this;
    }

    /// <summary>The same thing in many places: "x,y x,y …".</summary>
    public Landscape Put(Thing thing, string places)
    {
        foreach (var place in places.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (x, y) = Places.Parse(place);
            Put(thing, x, y);
        }
        return this;
    }

    /// <summary>Everything below people, and everything above them.</summary>
    public (Canvas Below, Canvas Above) Render(int waterFrame = 0, int fireFrame = 0)
    {
        var below = _grounds[waterFrame].Copy();
        foreach (var flat in _things.Where(placed => placed.Thing.IsFlat))
            below.Draw(flat.Thing.Picture, flat.X, flat.Y, flat.Flip);
        Array.Clear(_shade);
        foreach (var placed in _things.Where(placed => !placed.Thing.IsFlat))
            CastShadow(placed);
        below.Map((x, y, ink) => _shade[y * Width + x] ? Light.Shadow[ink] : ink);

        var above = new Canvas(Width, Height);
        foreach (var placed in _things.Where(placed => !placed.Thing.IsFlat).OrderBy(placed => placed.Y + placed.Thing.Foot.Y))
            Stand(placed, below, above, fireFrame);
        foreach (var placed in _things)
            if (placed.Thing.Over is { } over)
                above.Draw(over, placed.X, placed.Y, placed.Flip);
        return (below, above);
    }

    private static bool CoversTile(Field inside, int x, int y)
    {
        // Feet are what gets wet.
        var covered = 0;
        for (var j = 4; j < TILE; j += 2)
            for (var i = 2; i < TILE; i += 2)
                covered += inside.Has(x * TILE + i, y * TILE + j) ? 1 : 0;
        return covered * 2 > (TILE - 4) / 2 * ((TILE - 2) / 2);
    }

    private void CastShadow(Placed placed)
    {
        var picture = placed.Thing.Picture;
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
            {
                int atX = placed.X + x, atY = placed.Y + y;
                if ((uint)atX < (uint)Width && (uint)atY < (uint)Height && picture[placed.Flip ? picture.Width - 1 - x : x, y] == Ink.Shadow)
                    _shade[atY * Width + atX] = true;
            }
    }

    private static void Stand(Placed placed, Canvas below, Canvas above, int fireFrame)
    {
        var thing = placed.Thing;
        var picture = fireFrame > 0 && thing.Moves.Length > 0 ? thing.Moves[fireFrame - 1] : thing.Picture;
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
            {
                var ink = picture[placed.Flip ? picture.Width - 1 - x : x, y];
                if (!ink.IsSolid)
                    continue;
                int atX = placed.X + x, atY = placed.Y + y;
                if (HidesPeople(placed, atX, atY))
                    above[atX, atY] = ink;
                else
                    (below[atX, atY], above[atX, atY]) = (ink, Ink.None);
            }
    }

    /// <summary>Whatever rises above the tiles it stands on.</summary>
    private static bool HidesPeople(Placed placed, int x, int y)
    {
        int column = (x >> 4) - placed.FirstColumn, row = (y >> 4) - placed.FootRow + placed.Thing.Plan.Length - 1;
        var plan = placed.Thing.Plan;
        if (row >= plan.Length - 1)
            return false;
        return row < 0 || column < 0 || column >= plan[row].Length || plan[row][placed.Flip ? plan[row].Length - 1 - column : column] == '.';
    }
}
