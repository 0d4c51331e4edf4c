/*
 * Turns a table of gathering places into GatheringNode records. Each row holds an id, a way of
 * gathering and a range of yield, and ToRecords derives the material, the sheet and the figure
 * from the id alone. The row of type None is the exception: it carries no item and runs a common
 * event instead. The records are made anew each time the result is enumerated.
 */
using static Quillmere.GatheringNodeType;

namespace Quillmere.Workshop.Data;

/// <summary>
/// Where materials come from. Node n gives the nth material and is drawn as the nth figure of the sheets "Gathering 1" to
/// "Gathering 5": whole, half picked, and empty. Materials without a node are left behind by creatures.
/// </summary>
internal static class Nodes
{
    private const int FIRST_MATERIAL = (int)Stuff.GooseDown, FIGURES_A_SHEET = 8, ANGRY_GOOSE = 119, UNCHANGED = -1;
    private const int WHOLE = 1, HALF = 2, EMPTY = 0, TOWARDS_THE_PLAYER = 2;

    /// <summary>
    /// Gaps between ids must stay open: 12 is left out, yet 13 still stands for the thirteenth
    /// material and figure.
    /// </summary>
    private static readonly (int Id, GatheringNodeType Type, int Least, int Most)[] ALL =
    [
        (2, Harvesting, 1, 2), (3, Harvesting, 1, 3), (4, Harvesting, 1, 3), (5, Mining, 1, 3), (6, Mining, 1, 3), (7, Fishing, 2, 3), (8, WaterMining, 1, 3),
        (9, Mining, 1, 3), (10, Harvesting, 1, 3), (11, Harvesting, 1, 3), (13, Mining, 1, 2), (14, Mining, 1, 2), (15, Fishing, 2, 3), (16, WaterMining, 1, 2),
        (17, Mining, 1, 3), (19, Harvesting, 1, 3), (20, Harvesting, 1, 3), (21, Mining, 1, 2), (23, WaterMining, 1, 2), (24, Fishing, 2, 3),
        (25, Harvesting, 1, 3), (27, Harvesting, 1, 3), (28, Mining, 1, 2), (30, Harvesting, 1, 2), (31, WaterMining, 1, 2), (32, Fishing, 1, 2),
        (33, None, 0, 0),
    ];

    public static IEnumerable<GatheringNode> ToRecords() => ALL.Select(row =>
    {
        // Id 2 gives the value one past GooseDown. Id 24 is set by hand because its material
        // breaks the count. The goose's row gets a value too, as the cast isn't checked against
        // the enum, but its name and item ignore it.
        var material = row.Id == 24 ? Stuff.ShipsPlank : (Stuff)(FIRST_MATERIAL + row.Id - 1);
        // Ids count from 1 and figures from 0, hence the subtraction: id 8 is figure 7 of sheet 1,
        // id 9 is figure 0 of sheet 2.
        string sheet = $"Gathering {1 + (row.Id - 1) / FIGURES_A_SHEET}";
        int figure = (row.Id - 1) % FIGURES_A_SHEET;
        // The tree alone can be harvested twice, so it alone names a sheet for the half picked
        // state.
        bool tree = material == Stuff.Applewood, goose = row.Type == None;
        return new GatheringNode
        {
            Id = row.Id,
            EditorName = goose ? "Bush with a goose in it" : material.ToString(),
            ItemId = goose ? 0 : (int)material,
            HasNoItem = goose,
            NodeType = row.Type,
            MinYield = row.Least,
            MaxYield = row.Most,
            CanBeAffectedByHornOfPlentyRelic = !goose,
            IsExtraTall = tree,
            CanBeHarvestedTwice = tree,
            RunCommonEventAfterPayload = goose,
            PostPayloadCommonEventId = goose ? ANGRY_GOOSE : 0,
            AnimationType = (int)GameEventAnimationType.FixedGraphic,
            NewPlayerDirectionBeforeHarvesting = UNCHANGED,
            EventLayerBeforeHarvesting = (EventLayer)UNCHANGED,
            // Of what was dived for, nothing is left to run into.
            EventLayerAfterHarvesting = row.Type == Fishing ? EventLayer.BelowCharacters : (EventLayer)UNCHANGED,
            UnspoiledSpritesheetName = sheet,
            UnspoiledSpritesheetFrame = figure,
            UnspoiledAnyPatternOrDirection = true,
            UnspoiledSpritesheetPattern = WHOLE,
            UnspoiledSpritesheetDirection = TOWARDS_THE_PLAYER,
            HalfwayHarvestedSpriteName = tree ? sheet : "",
            HalfwayHarvestedSpritesheetFrame = figure,
            HalfwaySpritesheetPattern = HALF,
            HalfwaySpritesheetDirection = TOWARDS_THE_PLAYER,
            HarvestedSpriteName = sheet,
            HarvestedSpritesheetFrame = figure,
            HarvestedSpritesheetPattern = EMPTY,
            HarvestedSpritesheetDirection = TOWARDS_THE_PLAYER,
        };
    });
}
