namespace Quillmere.Workshop.Kit;

/// <summary>
/// Six inks that a form is painted with: outline, deep, shade, base, light, shine. A tone may cross materials,
/// so that light turns warm and shade turns cool: "leaf0 leaf1 leaf2 moss3 moss4 gold5". The last ink may be left out.
/// </summary>
public sealed class Tone
{
    public const int STEPS = 6;

    private readonly Ink[] _inks = new Ink[STEPS];

    public Tone(string inks)
    {
        string[] names = inks.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (int i = 0; i < STEPS; i++)
            _inks[i] = names[Math.Min(i, names.Length - 1)];
    }

    public Ink this[int level] => _inks[Math.Clamp(level, 0, STEPS - 1)];

    public static implicit operator Tone(string inks) => new(inks);
}
