using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.People;

/// <summary>
/// A person in a wide cell, put together anew for each picture of a movement: body, head, limbs and tools are moved apart.
/// Places are those of the cell; the standing figure of the walking sheets is in its middle.
/// </summary>
internal sealed class MovingFigure(Person person)
{
    public const int SIZE = 48, LEFT = (SIZE - Person.WIDTH) / 2, TOP = 8;

    /// <summary>The row under the boots, and the one in which a swimmer's ripples lie.</summary>
    public const int GROUND = TOP + 30, WATER = TOP + 27;

    private const int HEM = 25;

    private readonly Person _head = person with { Wears = [.. person.Wears.Where(IsHead)] };
    private readonly Person _body = person with { Wears = [.. person.Wears.Where(worn => !IsHead(worn))] };

    public Canvas Picture { get; private set; } = new(SIZE, SIZE);

    private static bool IsHead(Worn worn) => worn.Part == Bodies.Head || worn.Part == Hair.Tail;

    /// <param name="bend">How many rows shorter she is with bent knees.</param>
    public MovingFigure Body(Facing facing, int x = 0, int bend = 0, int step = 1, params ReadOnlySpan<Part> without)
    {
        var body = _body.Without([.. without]).Bare(facing, step);
        Picture.Draw(body.Cut(0, 0, Person.WIDTH, HEM - bend), LEFT + x, TOP + bend);
        Picture.Draw(body.Cut(0, HEM, Person.WIDTH, Person.HEIGHT - HEM), LEFT, TOP + HEM);
        return this;
    }

    /// <param name="turns">Quarter turns, clockwise.</param>
    public MovingFigure Head(Facing facing, int x = 0, int y = 0, int turns = 0)
    {
        var head = _head.Bare(facing, 1).Cut(0, 0, Person.WIDTH, Person.WIDTH);
        for (int i = 0; i < turns; i++)
            head = Turned(head);
        Picture.Draw(head, LEFT + x, TOP + y);
        return this;
    }

    /// <summary>A sleeve two pixels thick, and a hand.</summary>
    public MovingFigure Arm(int x, int y, int toX, int toY, bool far = false)
    {
        var (sleeve, level) = (Dyed(Bodies.Arms).First, Math.Abs(toX - x) > Math.Abs(toY - y));
        Picture.Line(x + (level ? 0 : 1), y + (level ? 1 : 0), toX + (level ? 0 : 1), toY + (level ? 1 : 0), sleeve[2])
            .Line(x, y, toX, toY, sleeve[far ? 2 : 3]);
        Picture.Rect(toX, toY, 2, 2, person.Skin[far ? 4 : 5])[toX + 1, toY + 1] = person.Skin[4];
        return this;
    }

    /// <summary>A leg three pixels thick, and a boot.</summary>
    public MovingFigure Leg(int x, int y, int toX, int toY, bool far = false)
    {
        var (legs, level, dim) = (Dyed(Bodies.Legs), Math.Abs(toX - x) > Math.Abs(toY - y), far ? 1 : 0);
        for (int side = 2; side >= 0; side--)
            Picture.Line(x + (level ? 0 : side), y + (level ? side : 0), toX + (level ? 0 : side), toY + (level ? side : 0),
                legs.First[side == 2 ? 2 : 3 - dim]);
        int bootX = toX - (level && toX > x ? 2 : 0), bootY = toY - (!level && toY > y ? 2 : 0);
        Picture.Rect(bootX, bootY, 3, 3, legs.Second[2 - dim]).Row(bootX, bootY, 2, legs.Second[3 - dim]).Column(bootX + 2, bootY + 1, 2, legs.Second[1]);
        return this;
    }

    private Worn Dyed(Part part) => person.Wears.First(worn => worn.Part == part);

    /// <summary>Her cloak in the wind: an outline, lit on its upper left.</summary>
    public MovingFigure Cloak(string outline)
    {
        var cloth = Dyed(Clothes.Cloak).First;
        new Form { Tone = "leaf0", Outline = Shape.Curve(outline) }
            .Rasterise(point => point, 1, (x, y, level) => Picture[x, y] = cloth[level switch { 1 => 2, < 4 => 3, _ => 4 }]);
        return this;
    }

    public MovingFigure Add(Canvas thing, int x, int y)
    {
        Picture.Draw(thing, x, y);
        return this;
    }

    public MovingFigure With(Action<Canvas> draw)
    {
        draw(Picture);
        return this;
    }

    /// <summary>Off the ground with all that was drawn so far.</summary>
    public MovingFigure Rise(int rows)
    {
        Picture = new Canvas(SIZE, SIZE).Draw(Picture, 0, -rows);
        return this;
    }

    public MovingFigure Outline()
    {
        Picture.Outline();
        return this;
    }

    /// <summary>A pickaxe in a hand; at 0 degrees it points up, at 90 to the right.</summary>
    public MovingFigure Pickaxe(Vector2 hand, float degrees)
    {
        const float HANDLE = 8;
        var tool = new Bone(hand, degrees);
        Vector2 end = tool.Place(0, 2), top = tool.Place(0, -HANDLE);
        Picture.Line((int)end.X, (int)end.Y, (int)top.X, (int)top.Y, "earth4");
        Picture.Area(tool.Curve("-6,-5! -3,-8.5 0,-9.6 3,-8.5 6,-5! 3,-6.6 0,-7 -3,-6.6"), "stone4");
        Picture.Area(tool.Curve("-5,-6! -3,-8.5 0,-9.6 3,-8.5 5,-6! 2,-8 0,-8.5 -2,-8"), "stone6");
        return this;
    }

    private static Canvas Turned(Canvas picture) => new Canvas(picture.Height, picture.Width).Map((x, y, _) => picture[y, picture.Height - 1 - x]);
}
