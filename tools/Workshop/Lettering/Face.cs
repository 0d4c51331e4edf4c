namespace Quillmere.Workshop.Lettering;

/// <summary>One typeface. All measures are in cells of its letter sheet.</summary>
/// <param name="Name">File name in assets/Fonts, name of the letter sheet, and end of the family name.</param>
/// <param name="UnitsPerEm">The size at which one cell is one unit of the 640 x 480 reference, half a pixel of the pictures.</param>
/// <param name="Advance">The width of every letter of a fixed-width face, else 0.</param>
public sealed record Face(string Name, int UnitsPerEm, int Ascent, int Descent, int CapHeight, int XHeight, int Weight, int Advance = 0)
{
    public string Family => $"Quillmere {Name}";
    public string Sheet => $"{Name}.face.txt";
}
