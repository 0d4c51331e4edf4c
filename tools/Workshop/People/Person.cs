using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.People;

/// <summary>Somebody: skin, eyes, and the parts they wear from the innermost to the outermost.</summary>
internal sealed record Person
{
    public const int WIDTH = 24, HEIGHT = 32, STEPS = 3;

    private const int LEFT = 4, TOP = 8, LEGS = 17, STANDING = 1;

    public Dye Skin { get; init; } = "skin";
    public Dye Eye { get; init; } = "earth";

    /// <summary>How much shorter than a grown-up.</summary>
    public int Short { get; init; }

    public bool EyesShut { get; init; }

    public required Worn[] Wears { get; init; }

    public Person With(params Worn[] more) => this with { Wears = [.. Wears, .. more] };

    public Person Without(params Part[] parts) => this with { Wears = [.. Wears.Where(worn => !parts.Contains(worn.Part))] };

    /// <summary>All steps of all sides, as a sheet has them.</summary>
    public Canvas Block(Func<Canvas, Facing, int, Canvas>? change = null)
    {
        var block = new Canvas(STEPS * WIDTH, 4 * HEIGHT);
        foreach (var facing in Enum.GetValues<Facing>())
            for (int step = 0; step < STEPS; step++)
            {
                var frame = Frame(facing, step);
                block.Draw(change?.Invoke(frame, facing, step) ?? frame, step * WIDTH, (int)facing * HEIGHT);
            }
        return block;
    }

    public Canvas Frame(Facing facing, int step) => Bare(facing, step).Outline();

    /// <summary>Without the outline, so that it can become a part of something larger.</summary>
    public Canvas Bare(Facing facing, int step)
    {
        var frame = new Canvas(WIDTH, HEIGHT);
        foreach (var worn in Wears)
            Dress(frame, worn, facing, step);
        if (facing == Facing.Right)
            TurnFromLight(frame);
        return frame;
    }

    private void Dress(Canvas frame, Worn worn, Facing facing, int step)
    {
        var part = worn.Part;
        var (rows, flip) = part.View(facing, step);
        bool legs = part.Y >= LEGS;
        int top = TOP + part.Y + (legs ? 0 : Short) + (step == STANDING || legs ? 0 : 1);
        // a child's clothes leave out some rows between collar and hem
        if (Short > 0 && !legs && part.Y > 10)
            rows = [.. rows.Where((_, row) => !(part.Y + row is 13 or 14 || part.Y + row == 16 && rows.Length > 5 && Short > 2))];
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < Part.WIDTH; x++)
                if (InkOf(rows[y][flip ? Part.WIDTH - 1 - x : x], worn) is { IsNone: false } ink)
                    frame[LEFT + x, top + y] = ink;
    }

    /// <summary>One rule gives everybody the same light: the side turned away from it is a step darker.</summary>
    private static void TurnFromLight(Canvas frame)
    {
        var flat = frame.Copy();
        frame.Map((x, y, ink) => !ink.IsNone && flat[x + 1, y].IsNone && ink.Shade > 2 ? ink.Step(-1) : ink);
    }

    private Ink InkOf(char mark, Worn worn) => mark switch
    {
        '.' => Ink.None,
        >= '0' and <= '6' => worn.First[mark - '0'],
        >= 'a' and <= 'g' => worn.Second[mark - 'a'],
        'w' => Skin[2], 'x' => Skin[3], 'y' => Skin[4], 'z' => Skin[5], 'Z' => Skin[6],
        '@' => EyesShut ? Skin[5] : "bone0",
        '#' => EyesShut ? Skin[2] : Eye[2],
        '%' => "bone6",
        '*' => new Ink(Material.Leather, 5 + Skin.Shift),
        _ => throw new FormatException($"'{mark}' means nothing in a part."),
    };
}
