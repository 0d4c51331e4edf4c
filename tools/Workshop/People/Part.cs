using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.People;

/// <summary>The sides of a sheet, from top to bottom.</summary>
internal enum Facing { Up, Right, Down, Left }

/// <summary>A material that can start a step lighter or darker: "gold+1", "night-1", "leaf".</summary>
internal readonly record struct Dye(Material Material, int Shift)
{
    public Ink this[int shade] => new(Material, shade + Shift);

    public static implicit operator Dye(string text)
    {
        int sign = text.IndexOfAny(['+', '-']);
        return sign < 0 ? new(Enum.Parse<Material>(text, true), 0) : new(Enum.Parse<Material>(text[..sign], true), int.Parse(text[sign..]));
    }
}

/// <summary>
/// One drawn piece of a person, in a box 16 px wide whose top is the crown of the head. The text has its views side by side.
/// Three columns: front, side (looking left), back. Seven columns: front standing and stepping, side standing, step and
/// other step, back standing and stepping. Digits are shades of the part's own dye, a to g of its second dye, w x y z Z is
/// skin from dark to light, @ and # the eye, % white, * a warm cheek.
/// </summary>
internal sealed class Part
{
    public const int WIDTH = 16;

    private const int STANDING = 1;

    private readonly string[][] _views;

    public Part(int y, string text)
    {
        Y = y;
        string[][] rows = text.Split('\n').Select(row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries)).Where(row => row.Length > 0).ToArray();
        int count = rows.Max(row => row.Length);
        if (rows.FirstOrDefault(row => row.Length != count || row.Any(view => view.Length != WIDTH)) is { } uneven)
            throw new FormatException($"A part is uneven: {string.Join(' ', uneven)}");
        _views = [.. Enumerable.Range(0, count).Select(view => rows.Select(row => row[view]).ToArray())];
    }

    public int Y { get; }

    /// <summary>The rows for a side and a step (0, 1 standing, 2), and whether to turn them round.</summary>
    public (string[] Rows, bool Flip) View(Facing facing, int step)
    {
        if (_views.Length == 3)
            return (_views[facing switch { Facing.Down => 0, Facing.Up => 2, _ => 1 }], facing == Facing.Right);
        return facing switch
        {
            Facing.Down => (_views[step == STANDING ? 0 : 1], step == 2),
            Facing.Up => (_views[step == STANDING ? 5 : 6], step == 2),
            _ => (_views[step switch { STANDING => 2, 0 => 3, _ => 4 }], facing == Facing.Right),
        };
    }
}

/// <summary>A part in its colours.</summary>
internal sealed record Worn(Part Part, Dye First, Dye Second = default)
{
    public static implicit operator Worn((Part Part, string First, string Second) worn) => new(worn.Part, worn.First, worn.Second);
    public static implicit operator Worn((Part Part, string First) worn) => new(worn.Part, worn.First, worn.First);
}
