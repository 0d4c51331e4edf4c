using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>How kobolds sleep.</summary>
internal static class KoboldThings
{
    private static readonly Material[] QUILTS = [Material.Water, Material.Teal, Material.Gold, Material.Violet, Material.Rose];

    public static readonly KeyValuePair<string, Func<int, Thing>>[] All = [Stock.As("kobold's cot", seed => Cot(QUILTS[seed % QUILTS.Length]))];

    /// <summary>The head and the foot of a cot, with so little between them that it fits a figure's cell.</summary>
    public static Canvas CampBed(Thing cot) =>
        new Canvas(Landscape.TILE, 31).Draw(cot.Picture.Cut(0, 10, Landscape.TILE, 22), 0, 1).Draw(cot.Picture.Cut(0, 41, Landscape.TILE, 7), 0, 23).Outline();

    /// <summary>With somebody in it, whose ears stick out and whose nightcap matches the quilt.</summary>
    public static Thing Cot(Material quilt) =>
        Seating.Bed(quilt, tiles: 1, Material.Earth, Stamp.Draw($"n={quilt}4 m={quilt}3 w=bone6 g=moss4 h=moss3 e=moss1", """
        ................
        ..........mmw...
        .......nnnm.w...
        .....nnnnnmm....
        ....nnnnnnmm....
        ....wwwwwwww....
        eg..gggggghh..he
        .egggggggghhhhe.
        ..eggeeggeehhe..
        ...eggggggghe...
        ....egghhghe....
        .....eeeeee.....
        """).Cut(0, -3, 16, 15));
}
