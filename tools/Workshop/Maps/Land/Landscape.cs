using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// A map as one painting: grounds first, then all shadows at once, so that they never add up, then things from back to
/// front by the line they stand on. It ends as two pictures, one below and one above people, and knows how one walks.
/// </summary>
internal sealed class Landscape
{
    public const int TILE = 16, WATER_FRAMES = 3, FIRE_FRAMES = 4;

    /// <summary>What lies round rooms; no lamp shines there.</summary>
    private static readonly Ink NOTHING = "night0";

    private readonly record struct Placed(Thing Thing, int X, int Y, int Foot, int FootRow, int FirstColumn, bool Flip);

    private readonly Canvas[] _grounds;
    private readonly bool[] _shade;
    private readonly List<Placed> _things = [];
    private readonly int[] _feet;
    private int _laid;

    public Landscape(int columns, int rows, int seed)
    {
        (Columns, Rows, Seed) = (columns, rows, seed);
        Ways = new Ways(columns, rows);
        _grounds = [.. Enumerable.Range(0, WATER_FRAMES).Select(_ => new Canvas(columns * TILE, rows * TILE))];
        _shade = new bool[columns * TILE * rows * TILE];
        _feet = [.. Enumerable.Range(0, _shade.Length).Select(pixel => pixel / (columns * TILE))];
    }

    public int Columns { get; }
    public int Rows { get; }
    public int Seed { get; }
    public Ways Ways { get; }

    /// <summary>Only the ways are wanted: grounds say how one walks on them, and don't paint.</summary>
    public bool IsOnlySurveyed { get; init; }

    /// <summary>In the dark. Without it, it is four in the afternoon.</summary>
    public Lighting? Lamps { get; set; }

    /// <summary>The finished picture in other colours.</summary>
    public InkTable? Ink { get; set; }

    private int Width => Columns * TILE;
    private int Height => Rows * TILE;

    /// <summary>A finished picture instead of any ground.</summary>
    public Landscape Show(Canvas picture)
    {
        foreach (var ground in _grounds)
            ground.Draw(picture, 0, 0);
        return this;
    }

    /// <summary>Covers a region with a ground.</summary>
    public Landscape Lay(Ground ground, Region where)
    {
        var seed = Seed * 100 + ++_laid;
        var inside = new Field(where, Width, Height, ground.Rough, seed);
        if (!IsOnlySurveyed)
            Paint(ground, inside, seed);
        ground.Settle(Ways, inside);
        return this;
    }

    private void Paint(Ground ground, Field inside, int seed)
    {
        if (ground.Flows)
            for (var frame = 0; frame < WATER_FRAMES; frame++)
                ground.Paint(_grounds[frame], inside, frame, seed);
        else
        {
            var before = _grounds[0].Copy();
            ground.Paint(_grounds[0], inside, 0, seed);
            if (ground.Dye is { } dye)
                _grounds[0].Map((x, y, ink) => ink == before[x, y] && !inside.Has(x, y) ? ink : dye[ink]);
            for (var frame = 1; frame < WATER_FRAMES; frame++)
                _grounds[frame].Map((x, y, old) => _grounds[0][x, y] is var ink && ink != before[x, y] ? ink : old);
        }
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
                if (ground.FootOf(inside, x, y) is { } foot)
                    _feet[y * Width + x] = foot;
    }

    /// <summary>Puts a thing on the tile where the left end of its foot stands. Fractions move the picture, not the tiles it takes.</summary>
    /// <param name="lift">So many pixels up: on a table, on a wall.</param>
    public Landscape Put(Thing thing, double x, double y, bool flip = false, int lift = 0)
    {
        int column = (int)Math.Floor(x + 0.5), row = (int)Math.Floor(y + 0.5);
        int wide = thing.Plan[0].Length * TILE;
        int left = (int)Math.Round(x * TILE) - (flip ? thing.Picture.Width - thing.Foot.X - wide : thing.Foot.X);
        int top = (int)Math.Round((y + 1) * TILE) - thing.Foot.Y;
        _things.Add(new(thing, left, top - lift, top + thing.Foot.Y + (lift > 0 ? 1 : 0), row, column, flip));
        var stairs = new List<(int X, int Y)>();
        for (var j = 0; j < thing.Plan.Length && lift == 0; j++)
            for (var i = 0; i < thing.Plan[j].Length; i++)
            {
                int tileX = column + i, tileY = row - thing.Plan.Length + 1 + j;
                switch (thing.Plan[j][flip ? thing.Plan[j].Length - 1 - i : i])
                {
                    case '#': Ways.Block(tileX, tileY); break;
                    case '=': Ways.Bridge(tileX, tileY); break;
                    case 'A': Ways.Bridge(tileX, tileY, Chipset.OPEN & ~Passable.Up); break;
                    case 'V': Ways.Bridge(tileX, tileY, Chipset.OPEN & ~Passable.Down); break;
                    case '[': Ways.Bridge(tileX, tileY, Chipset.OPEN & ~Passable.Left); break;
                    case ']': Ways.Bridge(tileX, tileY, Chipset.OPEN & ~Passable.Right); break;
                    case '_' or 'o': Ways.Open(tileX, tileY); break;
                    case 'H': stairs.Add((tileX, tileY)); break;
                }
            }
        foreach (var (tileX, tileY) in stairs)
            Ways.Open(tileX, tileY);
        foreach (var (tileX, tileY) in stairs)
        {
            Ways.Join(tileX, tileY, Direction.Up);
            Ways.Join(tileX, tileY, Direction.Down);
        }
        return this;
    }

    /// <summary>Things from stock in many places: "x,y x,y …". No two trees look the same.</summary>
    public Landscape Put(string name, string places, bool flip = false, int lift = 0)
    {
        foreach (var place in places.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (x, y) = Places.Parse(place);
            Put(Stock.Find(name, (int)(x * 7 + y * 13)), x, y, flip, lift);
        }
        return this;
    }

    /// <summary>A fence, a wall, a hedge from corner to corner: "x,y x,y …". Each piece reaches out to its neighbours.</summary>
    public Landscape Fence(Func<Passable, Thing> piece, string corners)
    {
        var tiles = new HashSet<(int X, int Y)>();
        (int X, int Y)? last = null;
        foreach (var corner in corners.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (x, y) = Places.Parse(corner);
            var at = ((int)x, (int)y);
            for (var step = last ?? at; ; step = (step.Item1 + Math.Sign(at.Item1 - step.Item1), step.Item2 + Math.Sign(at.Item2 - step.Item2)))
            {
                tiles.Add(step);
                if (step == at)
                    break;
            }
            last = at;
        }
        foreach (var (x, y) in tiles)
            Put(piece((tiles.Contains((x, y - 1)) ? Passable.Up : 0) | (tiles.Contains((x + 1, y)) ? Passable.Right : 0)
                | (tiles.Contains((x, y + 1)) ? Passable.Down : 0) | (tiles.Contains((x - 1, y)) ? Passable.Left : 0)), x, y);
        return this;
    }

    /// <summary>Plants grow wherever there is room: about so many tiles apart, and never where one walks to a door.</summary>
    public Landscape Grow(string[] names, Region where, double apart)
    {
        var dice = new Dice(Seed * 100 + ++_laid);
        var taken = new List<(double X, double Y)>();
        for (var y = apart / 2; y < Rows + 1; y += apart * 0.5)
            for (var x = apart / 2; x < Columns; x += apart * 0.5)
            {
                double atX = x + dice.Between(-0.35, 0.35) * apart, atY = y + dice.Between(-0.35, 0.35) * apart;
                if (where.DepthAt((float)atX + 0.5f, (float)atY + 0.5f) < 0 || taken.Exists(other => Math.Abs(other.X - atX) < apart && Math.Abs(other.Y - atY) < apart * 0.75))
                    continue;
                taken.Add((atX, atY));
                Put(Stock.Find(dice.Pick<string>(names), dice.Roll(0, 99)), atX, atY, dice.Chance(0.5));
            }
        return this;
    }

    /// <summary>Everything below people, and everything above them.</summary>
    public (Canvas Below, Canvas Above) Render(int waterFrame = 0, int fireFrame = 0)
    {
        var below = _grounds[waterFrame].Copy();
        foreach (var flat in _things.Where(placed => placed.Thing.IsFlat))
            below.Draw(fireFrame > 0 && flat.Thing.Moves.Length > 0 ? flat.Thing.Moves[fireFrame - 1] : flat.Thing.Picture, flat.X, flat.Y, flat.Flip);
        Array.Clear(_shade);
        foreach (var placed in _things.Where(placed => !placed.Thing.IsFlat))
            CastShadow(placed);
        below.Map((x, y, ink) => _shade[y * Width + x] ? Light.Shadow[ink] : ink);
        if (Lamps is { } lamps)
            below.Map((x, y, ink) => ink == NOTHING ? ink : lamps.At(x, y, _feet[y * Width + x])[ink]);

        var above = new Canvas(Width, Height);
        foreach (var placed in _things.Where(placed => !placed.Thing.IsFlat).OrderBy(placed => placed.Foot))
            Stand(placed, below, above, fireFrame);
        foreach (var placed in _things)
            if (placed.Thing.Over is { } over)
                above.Draw(over, placed.X, placed.Y, placed.Flip);
        return Ink is { } wash ? (below.Map(wash), above.Map(wash)) : (below, above);
    }

    /// <summary>What is lit in the evening, as a picture that lies over everything; none where there are no lamps.</summary>
    public Canvas? EveningLights()
    {
        (double Part, int Alpha)[] rings = [(0.24, 96), (0.5, 66), (0.78, 40), (1, 20)];
        var lamps = _things.SelectMany(placed => placed.Thing.Lamps.Select(lamp => (X: placed.X + (placed.Flip ? placed.Thing.Picture.Width - 1 - lamp.X : lamp.X), Y: placed.Y + lamp.Y, lamp.Radius))).ToArray();
        if (lamps.Length == 0)
            return null;
        var lights = new Canvas(Width, Height);
        foreach (var (lampX, lampY, radius) in lamps)
            for (var y = lampY - radius; y <= lampY + radius; y++)
                for (var x = lampX - radius; x <= lampX + radius; x++)
                {
                    var away = Math.Sqrt((x - lampX) * (x - lampX) + (y - lampY) * (y - lampY)) / radius + ((x + y) & 1) * 0.04;
                    if (away > 1)
                        continue;
                    var ring = Array.Find(rings, ring => away <= ring.Part);
                    if (ring.Alpha > lights[x, y].Alpha)
                        lights[x, y] = new Ink(Material.Gold, away < rings[0].Part ? 6 : away < rings[1].Part ? 5 : 4).WithAlpha(ring.Alpha);
                }
        return lights;
    }

    private void CastShadow(Placed placed)
    {
        var picture = placed.Thing.Picture;
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
            {
                int atX = placed.X + x, atY = placed.Y + y;
                if ((uint)atX < (uint)Width && (uint)atY < (uint)Height && picture[placed.Flip ? picture.Width - 1 - x : x, y] == Kit.Ink.Shadow)
                    _shade[atY * Width + atX] = true;
            }
    }

    private void Stand(Placed placed, Canvas below, Canvas above, int fireFrame)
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
                if (Lamps != null && !thing.Shines)
                    ink = Lamps.At(atX, atY, placed.Foot)[ink];
                if (HidesPeople(placed, atX, atY))
                    above[atX, atY] = ink;
                else
                    (below[atX, atY], above[atX, atY]) = (ink, Kit.Ink.None);
            }
    }

    /// <summary>Whatever rises above the tiles it stands on.</summary>
    private static bool HidesPeople(Placed placed, int x, int y)
    {
        int column = (x >> 4) - placed.FirstColumn, row = (y >> 4) - placed.FootRow + placed.Thing.Plan.Length - 1;
        var plan = placed.Thing.Plan;
        if (row >= plan.Length - 1)
            return row == plan.Length - 1 && column >= 0 && column < plan[row].Length && plan[row][placed.Flip ? plan[row].Length - 1 - column : column] == 'o';
        return row < 0 || column < 0 || column >= plan[row].Length || plan[row][placed.Flip ? plan[row].Length - 1 - column : column] is '.' or 'o';
    }
}
