namespace Quillmere.Workshop.Kit;

/// <summary>
/// The sixteen materials, in the order of palette.txt. Shade k is about equally light in all of them.
/// Plain is a grey for pictures that the game tints itself; nothing else is painted with it.
/// </summary>
public enum Material
{
    Stone, Bone, Earth, Leather, Skin, Rust, Blood, Rose,
    Violet, Night, Water, Sky, Teal, Leaf, Moss, Gold,
    Plain,
}

/// <summary>
/// One colour of the palette, kept as material and shade so that it can be lit and darkened without ever
/// leaving the palette. The default value is "nothing here". A text such as "leaf3" is an ink, too.
/// </summary>
public readonly record struct Ink
{
    public const int SHADES = 7;
    private const byte SHADOW_ALPHA = 92;

    private static readonly Dictionary<string, Ink> _named = Named();

    private readonly byte _value;

    public Ink(Material material, int shade) : this((byte)(1 + (int)material * SHADES + Math.Clamp(shade, 0, SHADES - 1)), 255) { }

    private Ink(byte value, byte alpha) => (_value, Alpha) = (value, alpha);

    public static Ink None => default;

    /// <summary>A ground shadow: drawn over something it makes that one step darker and cooler, alone it stays see-through.</summary>
    public static Ink Shadow { get; } = new Ink(Material.Water, 0).WithAlpha(SHADOW_ALPHA);

    public byte Alpha { get; }
    public bool IsNone => _value == 0;
    public bool IsSolid => Alpha == 255;
    public Material Material => (Material)((_value - 1) / SHADES);
    public int Shade => (_value - 1) % SHADES;

    /// <summary>0 for nothing, then 1 to 112 in the order of the palette.</summary>
    internal int Value => _value;

    public Ink WithAlpha(int alpha) => IsNone || alpha <= 0 ? None : new(_value, (byte)Math.Min(alpha, 255));

    /// <summary>The same material, some shades lighter or darker.</summary>
    public Ink Step(int by) => IsNone ? this : new Ink(Material, Shade + by).WithAlpha(Alpha);

    /// <summary>The same shade of another material.</summary>
    public Ink As(Material material) => IsNone ? this : new Ink(material, Shade).WithAlpha(Alpha);

    public static implicit operator Ink(string name) =>
        _named.TryGetValue(name, out var ink) ? ink : throw new FormatException($"There is no ink called \"{name}\".");

    public override string ToString() => IsNone ? "-" : $"{Material}{Shade}".ToLowerInvariant();

    private static Dictionary<string, Ink> Named()
    {
        var named = new Dictionary<string, Ink>(StringComparer.OrdinalIgnoreCase) { ["-"] = default };
        foreach (var material in Enum.GetValues<Material>())
            for (int shade = 0; shade < SHADES; shade++)
                named[$"{material}{shade}"] = new(material, shade);
        return named;
    }
}
