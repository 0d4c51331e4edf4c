using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Beasts too big for a figure, looking to the left: <c>Large("Basilisk", …)</c> before the fight, "Basilisk asleep" after it.</summary>
internal abstract class Giants(string sheet, params (string Name, int Tiles)[] beasts) : PropBox($"{PREFIX} {sheet}")
{
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things => beasts.SelectMany(beast =>
        Slices(beast.Name, Whole(beast.Name, beast.Tiles, asleep: false)).Concat(Slices($"{beast.Name} asleep", Whole(beast.Name, beast.Tiles, asleep: true))));

    /// <summary>Who sits in a puddle of his own throws none.</summary>
    protected virtual bool HasShadow => true;

    private Canvas Whole(string name, int tiles, bool asleep)
    {
        var (beast, whole) = (Menagerie.Of(name), new Canvas(tiles * Landscape.TILE, 2 * HIGH));
        var picture = beast.Picture(MathF.Min((whole.Width - 0.01f) / beast.CellWidth, (whole.Height - 0.01f) / beast.CellHeight), 0, turned: true, asleep);
        whole.Draw(picture, (whole.Width - picture.Width) / 2, whole.Height - picture.Height);
        return HasShadow ? whole.ShadeOval(whole.Width / 2, whole.Height - 3, picture.Width * 0.42, 3) : whole;
    }
}

internal sealed class GiantsOfTheWild()
    : Giants("Wild Giants", ("Cold Hen", 2), ("Sick Hen", 2), ("Cross Hen", 2), ("Basilisk", 4), ("First Shout", 4), ("Wax Wurm", 4), ("Old Grumble", 3));

internal sealed class GiantsOfTheDeep()
    : Giants("Deep Giants", ("Lost Property", 3), ("The File", 4), ("The Stamp", 4), ("The Seal", 4), ("Loudest Silence", 4));

/// <summary>She is no taller than what is seen from the foot of her nest.</summary>
internal sealed class WyvernInHerNest() : PropBox($"{PREFIX} Wyvern")
{
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
        [.. Slices("Wyvern", Whole(asleep: false)), .. Slices("Wyvern asleep", Whole(asleep: true))];

    private static Canvas Whole(bool asleep) =>
        new Canvas(6 * Landscape.TILE, 3 * HIGH).Draw(Menagerie.Of("Wyvern").Picture(0.76f, 0, turned: true, asleep), 6, 5);
}
