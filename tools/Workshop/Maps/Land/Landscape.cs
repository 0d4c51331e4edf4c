using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// A map as one painting: grounds first, then all shadows at once, so that they never add up, then things from back to
/// front by the line they stand on. It ends as two pictures, one below and one above people, and knows how one walks.
/// </summary>
internal sealed class Landscape(int columns, int rows, int seed)
{
    public const int TILE = 16, WATER_FRAMES = 3, FIRE_FRAMES = 4;

    /// <summary>What lies round rooms; no lamp shines there.</summary>
    private static readonly Ink NOTHING = "night0";

    private readonly List<Placed> _things = [];
    private readonly List<(int X, int Y, int Wide, int High)> _uncovered = [];
    private readonly List<Func<int, int, bool>> _wallTops = [];
    private readonly Canvas[] _grounds = [.. Enumerable.Range(0, WATER_FRAMES).Select(_ => new Canvas(columns * TILE, rows * TILE))];

    /// <summary>How high over its foot the wall is that a pixel shows.</summary>
    private readonly int[] _rise = new int[columns * TILE * rows * TILE];

    private readonly Gleam[] _gleams = new Gleam[columns * TILE * rows * TILE];

    /// <summary>The light on every pixel of the ground; it is the same in all frames.</summary>
    private InkTable?[]? _light;
    private RoomLight? _roomLight;
    private int _laid;

    public int Columns => columns;
    public int Rows => rows;
    public int Seed => seed;
    public Ways Ways { get; } = new(columns, rows);

    /// <summary>Whether its frames of water differ.</summary>
    public bool Flows { get; private set; }

    /// <summary>Whether its frames of fire differ.</summary>
    public bool Flickers => _things.Exists(placed => placed.Thing.Moves.Length > 0);

    /// <summary>Only the ways are wanted: grounds say how one walks on them, and don't paint.</summary>
    public bool IsOnlySurveyed { get; init; }

    /// <summary>In the dark. Without it, it is four in the afternoon.</summary>
    public Lighting? Lamps { get; set => field = HasLostTheSun ? value?.WithoutTheSun() : value; }

    /// <summary>The same room after sunset.</summary>
    public bool IsNight { get; init; }

    /// <summary>And by day it had been lit through its windows.</summary>
    public bool HasLostTheSun { get; init; }

    /// <summary>What is put now is only brought out when it gets dark.</summary>
    private bool _isAfterDark;

    public bool IsSunlit => Lamps?.Sunny != null || _things.Exists(placed => placed.Thing.Beam.Wide > 0);

    /// <summary>Without a window one still sees the hour on the doorstep.</summary>
    public bool ShowsTheHour => IsSunlit || _things.Exists(placed => placed.Thing is { IsFlat: true, Shines: true, AtNight: not null });

    /// <summary>The finished picture in other colours.</summary>
    public InkTable? Ink { get; set; }

    private int Width => Columns * TILE;
    private int Height => Rows * TILE;

    /// <summary>A finished picture instead of any ground.</summary>
    public Landscape Show(Func<Canvas> paint)
    {
        if (IsOnlySurveyed)
            return this;
        var picture = paint();
        foreach (var ground in _grounds)
            ground.Draw(picture, 0, 0);
        return this;
    }

    /// <summary>Covers a region with a ground.</summary>
    public Landscape Lay(Ground ground, Region where)
    {
        var turn = Seed * 100 + ++_laid;
        var inside = new Field(where, Width, Height, ground.Rough, turn) { Rise = RiseAt };
        if (!IsOnlySurveyed)
            Paint(ground, inside, turn);
        ground.Settle(Ways, inside);
        return this;
    }

    private int RiseAt(int x, int y) => (uint)x < (uint)Width && (uint)y < (uint)Height ? _rise[y * Width + x] : 0;

    private void Paint(Ground ground, Field inside, int turn)
    {
        Flows |= ground.Flows;
        var before = _grounds[0].Copy();
        if (ground.Flows)
            for (var frame = 0; frame < WATER_FRAMES; frame++)
                ground.Paint(_grounds[frame], inside, frame, turn);
        else
            PaintStill(ground, inside, turn, before);
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
            {
                if (ground.FootOf(inside, x, y) is { } foot)
                    _rise[y * Width + x] = foot - y;
                // Its bank is no water yet.
                if (_grounds[0][x, y] != before[x, y])
                    _gleams[y * Width + x] = ground.Gleam == Gleam.Ground || inside.Has(x, y) ? ground.Gleam : Gleam.Ground;
            }
        if (ground.WallTops(inside) is { } tops)
            _wallTops.Add(tops);
    }

    private void PaintStill(Ground ground, Field inside, int turn, Canvas before)
    {
        var first = _grounds[0];
        ground.Paint(first, inside, 0, turn);
        if (ground.Dye is { } dye)
            first.Map((x, y, ink) => ink == before[x, y] && !inside.Has(x, y) ? ink : dye[ink]);
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
                if (first[x, y] is var ink && ink != before[x, y])
                    _grounds[1][x, y] = _grounds[2][x, y] = ink;
    }

    /// <summary>Puts a thing on the tile where the left end of its foot stands. Fractions move the picture, not the tiles it takes.</summary>
    /// <param name="lift">So many pixels up: on a table, on a wall.</param>
    public Landscape Put(Thing thing, double x, double y, bool flip = false, int lift = 0)
    {
        if (IsNight && thing.AtNight is { } dark)
            thing = thing with { Picture = dark, Beam = default };
        int column = (int)Math.Floor(x + 0.5), row = (int)Math.Floor(y + 0.5);
        int wide = thing.Plan[0].Length * TILE;
        int left = (int)Math.Round(x * TILE) - (flip ? thing.Picture.Width - thing.Foot.X - wide : thing.Foot.X);
        int top = (int)Math.Round((y + 1) * TILE) - thing.Foot.Y;
        _things.Add(new(thing, left, top - lift, top + thing.Foot.Y + (lift > 0 ? 1 : 0), row, column, flip) { IsBroughtOut = _isAfterDark });
        if (_isAfterDark)
        {
            if (!thing.IsFlat && Ways.IsStanding(column, row))
                throw new InvalidOperationException($"At {column},{row} somebody would walk through a {thing.Picture.Width} pixels wide thing that isn't there by day.");
            return this;
        }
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
        // The rock beside them frays, and still one steps off along their whole width.
        if (stairs.Exists(tile => Ways.IsStanding(tile.X, row + 1)))
            foreach (var (tileX, _) in stairs.Where(tile => tile.Y == row && !Ways.IsStanding(tile.X, row + 1) && !Ways.IsDeep(tile.X, row + 1)))
                Ways.Open(tileX, row + 1);
        foreach (var (tileX, tileY) in stairs)
        {
            Ways.Join(tileX, tileY, Direction.Up);
            Ways.Join(tileX, tileY, Direction.Down);
        }
        return this;
    }

    /// <summary>Lanterns on stumps and walls, lights in boats: what people bring out when the sun has set, and only set down where nobody walks.</summary>
    public Landscape AfterDark(Action<Landscape> bringOut)
    {
        _isAfterDark = true;
        bringOut(this);
        _isAfterDark = false;
        return this;
    }

    /// <summary>Furniture, a stall, a fence: something that one can speak across.</summary>
    public bool HasThingOn(int x, int y) => _things.Exists(placed => placed.SolidTiles.Contains((x, y)));

    /// <summary>Whether any of the things is to be seen there, if only its foot or a branch.</summary>
    public bool ShowsThingOn(int x, int y) => _things.Exists(placed => !placed.IsBroughtOut && placed.Touches(x, y));

    /// <summary>Tiles that a thing shuts without being seen there.</summary>
    public IEnumerable<(int X, int Y)> ShutByNothing() => _things.Where(static placed => !placed.IsBroughtOut).SelectMany(static placed => placed.SolidTiles).Distinct()
        .Where(tile => !Ways.IsStanding(tile.X, tile.Y) && !Ways.IsDeep(tile.X, tile.Y) && !ShowsThingOn(tile.X, tile.Y));

    /// <summary>The other tiles of something small: a board, a chest of drawers, a bed.</summary>
    public IEnumerable<(int X, int Y)> RestOfWhatStandsOn(int x, int y)
    {
        const int WIDEST = 3, DEEPEST = 2;
        return _things.Select(static placed => placed.SolidTiles)
            .Where(tiles => tiles.Contains((x, y)) && tiles.Max(tile => tile.X) - tiles.Min(tile => tile.X) < WIDEST && tiles.Max(tile => tile.Y) - tiles.Min(tile => tile.Y) < DEEPEST)
            .MaxBy(static tiles => tiles.Length)?.Where(tile => tile != (x, y)) ?? [];
    }

    /// <summary>Things from stock in many places: "x,y x,y …". No two trees look the same.</summary>
    public Landscape Put(string name, string places, bool flip = false, int lift = 0)
    {
        foreach (var (x, y) in Places.All(places))
            Put(Stock.Find(name, (int)(x * 7 + y * 13)), x, y, flip, lift);
        return this;
    }

    /// <summary>The same thing in many places: "x,y x,y …".</summary>
    public Landscape Put(Thing thing, string places, bool flip = false, int lift = 0)
    {
        foreach (var (x, y) in Places.All(places))
            Put(thing, x, y, flip, lift);
        return this;
    }

    public Landscape Put(IArrangement things, string places)
    {
        foreach (var (x, y) in Places.All(places))
            things.Arrange(this, x, y);
        return this;
    }

    /// <summary>A fence, a wall, a hedge from corner to corner: "x,y x,y …". Each piece reaches out to its neighbours.</summary>
    public Landscape Fence(Func<Passable, Thing> piece, string corners)
    {
        var tiles = new HashSet<(int X, int Y)>();
        (int X, int Y)? last = null;
        foreach (var (x, y) in Places.All(corners))
        {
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
                if (where.DepthAt((float)atX + 0.5f, (float)atY + 0.5f) < 0
                    || taken.Exists(other => Math.Abs(other.X - atX) < apart && Math.Abs(other.Y - atY) < apart * 0.75))
                    continue;
                taken.Add((atX, atY));
                Put(Stock.Find(dice.Pick<string>(names), dice.Roll(0, 99)), atX, atY, dice.Chance(0.5));
            }
        return this;
    }

    /// <summary>Nothing hides whoever is on these tiles: they stand on a roof, not behind it.</summary>
    public void Uncover(int x, int y, int wide, int high) => _uncovered.Add((x * TILE, y * TILE, wide * TILE, high * TILE));

    /// <param name="hasSun">Without it things stand on the ground, and throw nothing on it.</param>
    public Painting Render(int waterFrame = 0, int fireFrame = 0, bool hasSun = true)
    {
        var below = _grounds[waterFrame].Copy();
        foreach (var flat in _things.Where(placed => placed.Thing.IsFlat && IsThere(placed)))
            below.Draw(flat.Thing.Frame(fireFrame, hasSun), flat.X, flat.Y, flat.Flip);
        CastShadows(below, hasSun);
        if (Lamps != null)
            LightTheGround(below, fireFrame);

        var painting = new Painting(below, new(Width, Height), new(Width, Height));
        foreach (var placed in _things.Where(placed => !placed.Thing.IsFlat && IsThere(placed)).OrderBy(placed => placed.Foot))
            Stand(placed, painting, placed.Thing.Frame(fireFrame, hasSun));
        foreach (var placed in _things)
            if (placed.Thing.Over is { } over)
                painting.Above.Draw(over, placed.X, placed.Y, placed.Flip);
        foreach (var (x, y, wide, high) in _uncovered)
            foreach (var cover in (Canvas[])[painting.Among, painting.Above])
            {
                below.Draw(cover.Cut(x, y, wide, high), x, y);
                cover.Map(x, y, wide, high, (_, _, _) => Kit.Ink.None);
            }
        return Ink is { } wash ? new(below.Map(wash), painting.Among.Map(wash), painting.Above.Map(wash)) : painting;

        bool IsThere(Placed placed) => !hasSun || !placed.IsBroughtOut;
    }

    /// <summary>What looks different when the sun is gone, below people and above them: the ground where shadows lay, and what was brought out.</summary>
    public (Canvas Below, Canvas Above) ChangesAfterSunset()
    {
        var (day, night) = (Render(), Render(hasSun: false));
        return (Changes(day.Below, night.Below), Changes(day.Above, night.Above).Draw(Changes(day.Among, night.Among), 0, 0));

        static Canvas Changes(Canvas day, Canvas night) => night.Map((x, y, ink) => ink == day[x, y] ? Kit.Ink.None : ink);
    }

    /// <summary>The whole map as one picture.</summary>
    public Canvas Picture() => Render().Whole;

    /// <summary>The tiles on which somebody could stand or swim and hardly be seen, or lose his head to a crown or the edge while his body shows below it.</summary>
    /// <param name="people">Who stands there for good also hides those behind.</param>
    public IEnumerable<(int X, int Y)> HidingPlaces(params IEnumerable<(int X, int Y)> people)
    {
        var standing = people.ToHashSet();
        return HidingPlaces(Rows, (x, y, _, atY) => standing.Contains((x, y + 1)) && Stature.Reaches(y + 1, atY));
    }

    /// <summary>Those behind something that comes and goes.</summary>
    /// <param name="thing">Its left foot stands on the tile.</param>
    public IEnumerable<(int X, int Y)> HidingPlacesBehind(Canvas thing, int x, int y)
    {
        int left = x * TILE, top = (y + 1) * TILE - thing.Height;
        return HidingPlaces(y, (_, _, atX, atY) => thing.Has(atX - left, atY - top)).Except(HidingPlaces());
    }

    /// <param name="rows">Only on these, from above.</param>
    /// <param name="hides">Whether something else covers this pixel of whoever is on the tile.</param>
    private IEnumerable<(int X, int Y)> HidingPlaces(int rows, Func<int, int, int, int, bool> hides)
    {
        var covers = Covers();
        for (var y = 0; y < rows; y++)
            for (var x = 0; x < Columns; x++)
                if (IsHiddenAt(x, y))
                    yield return (x, y);

        bool IsHiddenAt(int x, int y)
        {
            if (!Ways.IsStanding(x, y) && !Ways.IsDeep(x, y))
                return false;
            // A head reaches into the row above, where only what is nearer than the row's own things covers it.
            var row = y * TILE;
            var covered = Stature.Covered(x, y, (atX, atY) => atY < 0 || covers[atY * Width + atX] > (atY < row ? Cover.WhoIsBehind : Cover.Nobody)
                || hides(x, y, atX, atY), Ways.IsDeep(x, y));
            return Stature.IsHidden(covered) || Stature.LosesItsHead(covered);
        }
    }

    private Cover[] Covers()
    {
        var covers = new Cover[Width * Height];
        foreach (var placed in _things.Where(placed => !placed.Thing.IsFlat && !placed.IsBroughtOut).OrderBy(placed => placed.Foot))
            for (var y = 0; y < placed.Thing.Picture.Height; y++)
                for (var x = 0; x < placed.Thing.Picture.Width; x++)
                    if (placed.Across(x) is var atX && placed.Y + y is var atY && (uint)atX < (uint)Width && (uint)atY < (uint)Height && placed.Thing.Picture.Has(x, y))
                        covers[atY * Width + atX] = placed.CoverAt(atX, atY, Ways);
        foreach (var (left, top, wide, high) in _uncovered)
            for (var y = Math.Max(0, top); y < Math.Min(Height, top + high); y++)
                Array.Clear(covers, y * Width + left, wide);
        return covers;
    }

    /// <summary>Where one would try to open something.</summary>
    public IEnumerable<(int X, int Y)> Lids() => _things.SelectMany(placed => placed.Thing.Lids.Select(lid =>
        (placed.FirstColumn + (placed.Flip ? placed.Thing.Plan[0].Length - 1 - lid : lid), placed.FootRow)));

    /// <summary>Said last: nobody gets behind a wardrobe. Roads may lead over the upper edge.</summary>
    public void ShutHidingPlaces()
    {
        foreach (var (x, y) in HidingPlaces().Where(place => place.Y > 0))
            Ways.Block(x, y);
    }

    /// <summary>Where customers don't get, the floor is the keeper's, who stands on the one tile that is left of it.</summary>
    public void ShutBehindCounter(int left, int right, int y, int keeper)
    {
        for (var x = left; x <= right; x++)
        {
            Ways.Block(x, y - 1);
            if (x != keeper)
                Ways.Block(x, y);
        }
    }

    /// <summary>The tiles on which a light stands in the evening that isn't there by day.</summary>
    public IEnumerable<(int X, int Y)> Nightlights() => _things.Where(placed => placed.IsBroughtOut || placed.Thing.AtNight != null)
        .SelectMany(placed => placed.Thing.Lights.Select(light => (placed.Across(light.X) / TILE, placed.FootRow)));

    /// <summary>What is lit in the evening; none where there are no lamps.</summary>
    public Evening? Evening() => Maps.Evening.Of(this, _things);

    /// <summary>What lamplight would fall on, pixel by pixel.</summary>
    public Gleam[] Surfaces()
    {
        var surfaces = (Gleam[])_gleams.Clone();
        foreach (var placed in _things.OrderBy(placed => placed.Thing.IsFlat ? 0 : 1))
            for (var y = 0; y < placed.Thing.Picture.Height; y++)
                for (var x = 0; x < placed.Thing.Picture.Width; x++)
                    if (placed.Thing.Picture.Has(x, y) && placed.Across(x) is var atX && placed.Y + y is var atY && (uint)atX < (uint)Width && (uint)atY < (uint)Height)
                        surfaces[atY * Width + atX] = placed.Thing.IsFlat ? Gleam.Ground : Gleam.Thing;
        return surfaces;
    }

    private void CastShadows(Canvas below, bool hasSun)
    {
        var isShaded = new bool[Width * Height];
        foreach (var placed in _things.Where(placed => !placed.Thing.IsFlat && !placed.IsBroughtOut))
            for (var y = 0; y < placed.Thing.Picture.Height; y++)
                for (var x = 0; x < placed.Thing.Picture.Width; x++)
                {
                    int atX = placed.Across(x), atY = placed.Y + y;
                    if (placed.Thing.Picture[x, y] != Kit.Ink.Shadow || !below.Holds(atX, atY) || isShaded[atY * Width + atX] || below[atX, atY] == NOTHING
                        || SurfaceAt(atX, atY) == Surface.WallTop || !hasSun && !placed.Thing.IsGroundedAt(x, y))
                        continue;
                    isShaded[atY * Width + atX] = true;
                    below[atX, atY] = _wallTops.Count > 0 ? below[atX, atY].Step(-1) : Light.Shadow[below[atX, atY]];
                }
    }

    private void LightTheGround(Canvas below, int fireFrame)
    {
        var light = _light ??= new InkTable?[Width * Height];
        below.Map((x, y, ink) => ink == NOTHING ? ink : (light[y * Width + x] ??= LightAt(x, y, y + RiseAt(x, y), SurfaceAt(x, y)))[ink]);
        foreach (var flat in _things.Where(placed => placed.Thing is { IsFlat: true, Shines: true }))
            below.Draw(flat.Thing.Frame(fireFrame), flat.X, flat.Y, flat.Flip);
    }

    private Surface SurfaceAt(int x, int y)
    {
        foreach (var isTop in _wallTops)
            if (isTop(x, y))
                return Surface.WallTop;
        return RiseAt(x, y) > 0 ? Surface.Wall : Surface.Floor;
    }

    private InkTable LightAt(int x, int y, int foot, Surface surface) =>
        _wallTops.Count > 0 || Lamps!.Gloom != null ? (_roomLight ??= new(Lamps!, _things)).At(x, y, foot, surface) : Lamps.At(x, y, foot);

    private void Stand(Placed placed, Painting painting, Canvas picture)
    {
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
            {
                var ink = picture[x, y];
                if (!ink.IsSolid)
                    continue;
                int atX = placed.Across(x), atY = placed.Y + y;
                if (Lamps != null && !placed.Thing.Shines)
                    ink = LightAt(atX, atY, placed.Foot, Surface.Thing)[ink];
                painting.Set(atX, atY, ink, placed.CoverAt(atX, atY, Ways));
            }
    }
}
