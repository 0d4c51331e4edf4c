using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Icons;

/// <summary>
/// The pictures of what the four heroes can do: a painted card in the hero's colour, once for the skill tree and
/// once, cut anew, for the battle menu. Records ask here for their places.
/// </summary>
public static class SkillSheet
{
    private const int LARGE_WIDTH = 22, LARGE_HEIGHT = 24, SMALL = 16, COLUMNS = 6;
    private const float SMALL_ZOOM = 0.7f;

    /// <summary>A row for each hero, the great skill last; early forms of a skill share its picture.</summary>
    private static readonly (Material Colour, int[] Skills)[] _rows =
    [
        (Material.Leaf, [14, 15, 16, 17, 18, 19]),
        (Material.Blood, [20, 21, 22, 23, 24, 25]),
        (Material.Violet, [1, 2, 3, 4, 5, 6]),
        (Material.Teal, [8, 9, 10, 11, 12, 13]),
        (Material.Night, [0]),
    ];

    private static readonly Dictionary<int, int> _earlyForms = new() { [1000] = 17, [1002] = 15, [1003] = 18 };

    /// <summary>Where a skill's picture lies in the large sheet, counted from the lower left. Skills without one get the blot.</summary>
    public static (int X, int Y, int Width, int Height) Large(int skill) => Place(skill, LARGE_WIDTH, LARGE_HEIGHT);

    /// <summary>The same in the small sheet.</summary>
    public static (int X, int Y, int Width, int Height) Small(int skill) => Place(skill, SMALL, SMALL);

    internal static void Fill(AssetFolder assets)
    {
        assets.Picture("Icons/Skills/SkillIcons", Sheet(LARGE_WIDTH, LARGE_HEIGHT, 1));
        assets.Picture("Icons/Skills/SkillIconsSmall", Sheet(SMALL, SMALL, SMALL_ZOOM));
    }

    private static (int, int, int, int) Place(int skill, int width, int height)
    {
        skill = _earlyForms.GetValueOrDefault(skill, skill);
        for (int row = 0; row < _rows.Length; row++)
            if (Array.IndexOf(_rows[row].Skills, skill) is >= 0 and var column)
                return (column * width, (_rows.Length - 1 - row) * height, width, height);
        return (0, 0, width, height);
    }

    private static Canvas Sheet(int width, int height, float zoom)
    {
        var sheet = new Canvas(COLUMNS * width, _rows.Length * height);
        for (int row = 0; row < _rows.Length; row++)
            for (int column = 0; column < _rows[row].Skills.Length; column++)
            {
                var card = Card(width, height, _rows[row].Colour, great: column == COLUMNS - 1);
                var motif = SkillMotifs.Draw(_rows[row].Skills[column], width, height, zoom);
                // nothing may touch the frame, so that all cards keep one edge
                card.Draw(motif.Cut(1, 1, width - 2, height - 2), 1, 1);
                sheet.Draw(card, column * width, row * height);
            }
        return sheet;
    }

    /// <summary>A field that is lit from the upper left, in a frame: gold for the great skills.</summary>
    private static Canvas Card(int width, int height, Material colour, bool great)
    {
        var card = new Canvas(width, height).Map((x, y, _) => new Ink(colour, x + y * width / height < width * 0.8 ? 2 : 1));
        Ink light = great ? "gold5" : new Ink(colour, 4), dark = great ? "gold3" : new Ink(colour, 3);
        card.Frame(0, 0, width, height, light).Row(0, height - 1, width, dark).Column(width - 1, 0, height, dark);
        card[0, 0] = card[width - 1, 0] = card[0, height - 1] = card[width - 1, height - 1] = Ink.None;
        return card;
    }
}
