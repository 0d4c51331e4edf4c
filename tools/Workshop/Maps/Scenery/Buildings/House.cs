/*
 * Collects the parts of a house as painting steps and runs them when it is drawn. Door, Window,
 * Put, Chimney, Roses and Wing only queue steps, and some note lamps or the door's place; each
 * returns the house, so calls can be chained. Draw paints wall, front parts, roof, wings and last
 * parts in that order, then sets the result before whatever stands behind. Stand calls Draw and
 * adds the plan, foot, lamps and lids, so it must come after all parts are added.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// A house, built part by part: walls, a roof, wings, doors, windows, signs. Places along its front are counted in tiles
/// from its left end, heights in pixels from the foot of its wall.
/// </summary>
internal sealed class House
{
    private const int TILE = Landscape.TILE, LEFT = 10, RIGHT = 34, ABOVE = 22, BELOW = 12, STOREY = 33,
        NEXT_STOREY = 28, OVERHANG = 5, PLINTH = 6, FORWARD = 7, WINDOW_LIGHT = 18;

    private readonly int _wide, _seed, _eaves, _foot;
    /// <summary>
    /// Kept apart by depth, not by order of calls: a window added after a wing is still painted
    /// before it.
    /// </summary>
    private readonly List<Action<Canvas>> _behind = [], _front = [], _wings = [], _last = [];
    private readonly List<(int X, int Y, int Radius)> _lamps = [];
    /// <summary>
    /// In pixels of the picture, like the lamps; -99 means no door. The last Door, or Wing with a
    /// door, decides it.
    /// </summary>
    private int _door = -99, _lowest;

    public House(int wide, int seed, int storeys = 1, Roof? roof = null)
    {
        (_wide, _seed, Storeys, Roof) = (wide, seed, storeys, roof ?? new TileRoof());
        // Needs Roof, set just above. Two storeys put the foot 33 + 28 = 61 rows below the eaves.
        _eaves = ABOVE + Roof.Height;
        _lowest = _foot = _eaves + STOREY + NEXT_STOREY * (storeys - 1);
    }

    public Roof Roof { get; }
    public int Storeys { get; }
    public Wall Wall { get; init; } = Walls.Whitewash;
    public Wall Plinth { get; init; } = Walls.Stones();

    /// <summary>Posts between the ends, in tiles.</summary>
    public double[] Posts { get; init; } = [];

    /// <summary>Timber shows; else the wall is bare.</summary>
    public bool IsTimbered { get; init; } = true;

    private int WallLeft => LEFT + 4;
    private int WallRight => LEFT + _wide * TILE - 5;

    public House Door(double at, string dye = "", Canvas? door = null)
    {
        _door = At(at);
        return Place(_front, door ?? Openings.Door, at, 0, dye, toFoot: true);
    }

    /// <param name="high">The sill's height over the foot.</param>
    public House Window(double at, int high = 13, string dye = "", bool flowers = true)
    {
        // The lamp sits at the middle of the window, in pixels of the picture.
        _lamps.Add((At(at), _foot - high - Openings.Window.Height / 2, WINDOW_LIGHT));
        Place(_front, Openings.Window, at, high, dye);
        return flowers ? Place(_front, Openings.FlowerBox, at, high - 5, dye) : this;
    }

    public House Put(Canvas picture, double at, int high, string dye = "") => Place(_last, picture, at, high, dye);

    public House Chimney(double at)
    {
        // Drawn before the body, so the roof hides the chimney's lower end.
        var x = At(at);
        _behind.Add(canvas => canvas.Draw(Openings.Chimney, x - 6, ABOVE - 16));
        return this;
    }

    /// <summary>A climbing rose, so many pixels high.</summary>
    public House Roses(double at, int high = 30, string bloom = "rose")
    {
        var x = At(at);
        _last.Add(canvas => Creeper.Climb(canvas, x, _foot - high, high, _seed + 4, bloom));
        return this;
    }

    /// <summary>A wing that comes forward, with its gable to us and whatever stands in its front.</summary>
    public House Wing(double at, int wide = 45, Canvas? door = null, Canvas? window = null, Canvas? attic = null, string dye = "")
    {
        int middle = At(at), half = wide / 2, reach = half + OVERHANG;
        // The planes start on the ridge or below it, never above.
        var slope = Math.Min(1.12, (Roof.Height - 3) / (1.56 * reach));
        // With a roof 40 high and a wing 45 wide, reach is 27 and slope 0.878; the apex lies 21
        // rows over the eaves and the peak 34, still under the ridge.
        int apex = _eaves + 2 - (int)(slope * reach), peak = apex - (int)(0.56 * slope * reach), foot = _foot + FORWARD;
        // The wing now stands nearest to us, so Stand measures depth and foot from here.
        _lowest = foot;
        if (door != null)
            _door = middle;
        if (attic != null)
            _lamps.Add((middle, _eaves - 9, WINDOW_LIGHT / 2));
        if (window != null)
            _lamps.Add((middle, foot - 24 + window.Height / 2, WINDOW_LIGHT));
        _wings.Add(body =>
        {
            // Two canvases of the body's size: coordinates stay the same, and the shade below can
            // tell wing and planes from the house.
            Canvas wing = new(body.Width, body.Height), planes = new(body.Width, body.Height);
            Wall(wing, middle - half, apex, wide, foot - apex, _seed + 1);
            // The wall was painted as a full rectangle; clearing all above the slope leaves the
            // gable.
            for (var x = 0; x < wing.Width; x++)
                wing.Column(x, 0, Front(x), Ink.None);
            if (IsTimbered)
            {
                Walls.Beam(wing, middle - half, _eaves - 2, 4, foot - _eaves - PLINTH + 2);
                Walls.Beam(wing, middle + half - 3, _eaves - 2, 4, foot - _eaves - PLINTH + 2);
                for (var storey = 0; storey < Storeys; storey++)
                    Walls.Beam(wing, middle - half + 4, _eaves + storey * NEXT_STOREY, wide - 8, 4);
                Walls.Beam(wing, middle - 1, apex + 4, 3, 8);
                Walls.Brace(wing, middle - half + 7, _eaves - 1, middle - half / 3, apex + 17);
                Walls.Brace(wing, middle + half - 9, _eaves - 1, middle + half / 3 - 2, apex + 17);
            }
            Plinth(wing, middle - half, foot - PLINTH, wide, PLINTH, _seed + 2);
            var table = Dye(dye);
            if (attic != null)
                wing.Draw(attic, middle - attic.Width / 2, _eaves - 13, through: table);
            if (window != null)
                wing.Draw(window, middle - window.Width / 2, foot - 24, through: table);
            if (door != null)
                wing.Draw(door, middle - door.Width / 2, foot - door.Height + 2, through: table);

            // A plane lies between Valley and Front and is null elsewhere. Both lines meet at a
            // distance of reach from the middle, so it runs out to a point there.
            Roof.DrawPlanes(planes, (x, y) => Math.Abs(x - middle) <= reach && y >= Valley(x) && y < Front(x)
                ? (Front(x) - y, Math.Abs(x - middle))
                : null, middle, _seed + 3);
            BargeBoards(planes);
            Roof.CastOn(wing, planes, 3);
            // The wing's shade falls to the right, on roof and wall.
            body.Map((x, y, ink) => wing[x, y].IsNone && planes[x, y].IsNone && ink.IsSolid
                && (wing.Has(x - 6, y - 3) || planes.Has(x - 5, y - 4) || planes.Has(x - 3, y - 2)) ? Light.Shadow[ink] : ink);
            // Only after the shade, which must fall on the house and not on the wing itself.
            body.Draw(wing, 0, 0).Draw(planes, 0, 0);
        });
        return this;

        int Front(int x) => apex + (int)(Math.Abs(x - middle) * slope);

        int Valley(int x) => peak + (int)(Math.Abs(x - middle) * slope * 1.56);

        void BargeBoards(Canvas planes)
        {
            for (var x = middle - reach; x <= middle + reach; x++)
            {
                var (y, lit) = (Front(x), x <= middle);
                planes[x, y] = lit ? "earth4" : "earth3";
                planes[x, y + 1] = lit ? "earth3" : "earth2";
                planes[x, y + 2] = "earth2";
                planes[x, y + 3] = "earth1";
            }
            // The ridge is lit on its left column and dark on its right, with a notch every 6
            // rows.
            for (var y = peak; y < apex; y++)
                (planes[middle, y], planes[middle + 1, y]) = (planes[middle, y].Step(y % 6 == 0 ? -1 : 1), planes[middle + 1, y].Step(-1));
        }
    }

    public Canvas Draw()
    {
        int width = LEFT + _wide * TILE + RIGHT, height = _foot + BELOW, wall = WallRight - WallLeft + 1;
        Canvas body = new(width, height), roof = new(width, height);
        // Starts 6 rows over the eaves, so that no gap shows under the roof's edge.
        Wall(body, WallLeft, _eaves - 6, wall, _foot - _eaves + 6, _seed);
        if (IsTimbered)
            Timber(body);
        Plinth(body, WallLeft, _foot - PLINTH, wall, PLINTH, _seed);
        _front.ForEach(part => part(body));
        Roof.Draw(roof, WallLeft - OVERHANG, WallRight + OVERHANG, ABOVE, _door, _seed);
        // The roof casts its shade on the wall while the two are still apart; only then is it laid
        // on top.
        Roof.CastOn(body, roof, 5);
        body.Draw(roof, 0, 0);
        _wings.ForEach(part => part(body));
        _last.ForEach(part => part(body));

        // A fresh canvas lets the parts behind go down first, though the body is already finished.
        var house = new Canvas(width, height);
        _behind.ForEach(part => part(house));
        return house.Draw(body, 0, 0).Outline().ShadeWall(WallLeft - 1, WallRight + 1, _foot - 26, _foot, 16);
    }

    /// <summary>Solid but for the ridge: behind that there is room to walk.</summary>
    public Thing Stand()
    {
        // Whole tiles from the ridge down to the lowest foot, less one, which leaves the strip
        // behind the ridge free.
        var deep = (_lowest - ABOVE) / TILE - 1;
        return new(Draw())
        {
            Plan = [.. Enumerable.Repeat(new string('#', _wide), deep)], Foot = (LEFT, _lowest + 3), Lamps = [.. _lamps],
            Lids = _door > 0 ? [(_door - LEFT) / TILE] : [],
        };
    }

    private static InkTable? Dye(string dye) => dye.Length == 0 ? null : Palette.Swap(dye);

    /// <summary>
    /// The middle of a tile. Dividing by TILE in Stand therefore gives a whole tile number back
    /// unchanged.
    /// </summary>
    private int At(double tile) => LEFT + (int)Math.Round(tile * TILE) + TILE / 2;

    /// <summary>
    /// The place is fixed now, the drawing waits for Draw. A door goes 3 rows below the foot.
    /// </summary>
    private House Place(List<Action<Canvas>> parts, Canvas picture, double at, int high, string dye, bool toFoot = false)
    {
        int x = At(at) - picture.Width / 2, y = _foot - high - picture.Height + (toFoot ? 3 : 0);
        parts.Add(canvas => canvas.Draw(picture, x, y, through: Dye(dye)));
        return this;
    }

    private void Timber(Canvas body)
    {
        int top = _eaves - 4, high = _foot - PLINTH - top;
        Walls.Beam(body, WallLeft, top, 4, high);
        Walls.Beam(body, WallRight - 3, top, 4, high);
        foreach (var post in Posts)
            Walls.Beam(body, At(post) - 1, top, 3, high);
        // Runs just between the corner posts, each 4 wide, and rests on the plinth.
        Walls.Beam(body, WallLeft + 4, _foot - PLINTH - 3, WallRight - WallLeft - 7, 3);
        // The ground floor needs no beam of its own, so a house of one storey gets none here.
        for (var storey = 1; storey < Storeys; storey++)
            Walls.Beam(body, WallLeft + 4, _eaves + storey * NEXT_STOREY - 2, WallRight - WallLeft - 7, 4);
    }
}
