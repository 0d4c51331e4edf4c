using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Octavia's table: four trays, a colour each, and the sixteen parcels that slide about on it.</summary>
internal sealed class Pigeonholes() : PropBox(SHEET)
{
    public const string SHEET = "Props Pigeonholes";

    /// <summary>Its tiles in the hall.</summary>
    public const int LEFT = 18, TOP = 10, SIZE = 4;

    private const int TILE = Landscape.TILE;

    /// <summary>From the top tray down. The signs are for whoever can't tell the colours apart.</summary>
    private static readonly (Material Colour, string Sign)[] TRAYS =
    [
        (Material.Blood, "...s...\n..sss..\n.sssss.\nsssssss\n.sssss.\n..sss..\n...s..."),
        (Material.Water, "..sss..\n.s...s.\ns.....s\ns.....s\ns.....s\n.s...s.\n..sss.."),
        (Material.Gold, "ss...ss\nsss.sss\n.sssss.\n..sss..\n.sssss.\nsss.sss\nss...ss"),
        (Material.Leaf, "sssssss\nsssssss\n.......\n.......\n.......\nsssssss\nsssssss"),
    ];

    public static Thing Table
    {
        get
        {
            const int RIM = 11, SIDE = SIZE * TILE;
            var table = new Canvas(SIDE + 2 * RIM + 2, SIDE + 10).Rect(1, 1, SIDE + 2 * RIM, SIDE + 8, "earth2").Row(1, 1, SIDE + 2 * RIM, "earth4");
            foreach (var (row, (colour, _)) in TRAYS.Index())
            {
                var y = 3 + row * TILE;
                table.Rect(2, y, SIDE + 2 * RIM - 2, TILE - 1, new(colour, 4)).Rect(RIM, y + 1, SIDE + 2, TILE - 3, new(colour, 2))
                    .Draw(Sign(row), 3, y + 4).Draw(Sign(row), SIDE + RIM + 3, y + 4);
            }
            return new(table.Outline()) { Plan = Thing.Solid(SIZE, SIZE), Foot = (RIM + 1, SIDE + 3), IsFlat = true, Shines = true };
        }
    }

    /// <summary>A whole figure for each, so that a parcel looks the same whichever way it is pushed.</summary>
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
        from figure in Enumerable.Range(0, 2 * SIZE)
        from cell in Enumerable.Range(0, CELLS_A_FIGURE)
        select ($"sorted parcel {figure} {cell}", (Func<Canvas>)(() => Parcel(figure % SIZE, hasSign: figure >= SIZE)));

    public static Figure Of(int tray, bool hasSign) => new(SHEET, tray + (hasSign ? SIZE : 0));

    private static Canvas Sign(int tray) => Stamp.Draw("s=night0", TRAYS[tray].Sign);

    private static Canvas Parcel(int tray, bool hasSign)
    {
        var colour = TRAYS[tray].Colour;
        var parcel = new Canvas(14, 14).Rect(1, 1, 12, 12, new(colour, 4)).Rect(1, 1, 12, 3, new(colour, 5)).Column(12, 4, 9, new(colour, 3));
        return Low((hasSign ? parcel.Rect(2, 3, 9, 9, "bone6").Draw(Sign(tray), 3, 4) : parcel.Column(6, 1, 12, "bone6").Row(1, 8, 12, "bone6")).Outline());
    }
}
