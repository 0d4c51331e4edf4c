/*
 * Runs all checks of the game's data and collects what they find. Run makes a new object, calls
 * the checks in turn and returns _problems, which they fill through Demand or, in CheckIds,
 * directly. The records come from Database, so the data must be within reach before Run is called.
 */
namespace Quillmere.Tests;

/// <summary>Reads all records of the game and names whatever leads nowhere, can't be had or can't be read.</summary>
internal sealed partial class DataSetCheck
{
    private readonly List<string> _problems = [];

    /// <returns>A line for each fault; empty when all is well.</returns>
    public static IReadOnlyList<string> Run()
    {
        // New for each run, so that neither problems nor troops met are left from an earlier one.
        var check = new DataSetCheck();
        check.CheckIds();
        check.CheckHeroes();
        check.CheckSkills();
        check.CheckAnimations();
        check.CheckItems();
        check.CheckRecipes();
        check.CheckVendors();
        check.CheckNodes();
        check.CheckQuests();
        check.CheckEnemies();
        check.CheckTroops();
        check.CheckMaps();
        return check._problems;
    }

    /// <summary>
    /// Takes note and returns in either case; a caller that goes on to use a missing record must
    /// guard against null itself.
    /// </summary>
    private void Demand(bool holds, string problem)
    {
        if (!holds)
            _problems.Add(problem);
    }

    private void CheckIds()
    {
        Unique(Database.Actors);
        Unique(Database.Skills);
        Unique(Database.Items);
        Unique(Database.Enemies);
        Unique(Database.Troops);
        Unique(Database.CraftingRecipes);
        Unique(Database.VendorInventories);
        Unique(Database.GatheringNodes);
        Unique(Database.Quests);

        void Unique<T>(T[] records) where T : IRecord
        {
            // An id below 1 is reported even if it occurs once, and the line then says "is defined
            // 1 times".
            foreach (var twice in records.GroupBy(record => record.Id).Where(group => group.Count() > 1 || group.Key < 1))
                _problems.Add($"{typeof(T).Name} {twice.Key} is defined {twice.Count()} times");
        }
    }
}
