using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Finds;

/// <summary>What can be picked, mined and dived for, and whatever else stirs on a map.</summary>
public static class FindRoom
{
    private const int FIGURES_A_SHEET = 8, SHEETS = 5;

    public static void Fill(AssetFolder assets)
    {
        LooseTiles.Fill(assets);
        for (int sheet = 0; sheet < SHEETS; sheet++)
            assets.Picture($"CharSet/Gathering {sheet + 1}",
                PeopleRoom.Sheet([.. Enumerable.Range(1 + sheet * FIGURES_A_SHEET, FIGURES_A_SHEET).Select(Block)]));
        Stirring.Fill(assets);
    }

    /// <summary>Empty, whole and half picked; from all sides the same.</summary>
    private static Canvas? Block(int node)
    {
        if (!Growth.All.TryGetValue(node, out var looks))
            return null;
        var block = new Canvas(Person.STEPS * Person.WIDTH, 4 * Person.HEIGHT);
        for (int cell = 0; cell < 12; cell++)
            block.Draw(looks[(cell % 3) switch { 0 => Growth.EMPTY, 1 => Growth.WHOLE, _ => Growth.HALF }], cell % 3 * Person.WIDTH, cell / 3 * Person.HEIGHT);
        return block;
    }
}
