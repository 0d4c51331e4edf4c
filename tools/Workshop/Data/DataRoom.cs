
namespace Quillmere.Workshop.Data;

/// <summary>
/// The game's world as tables: who there is, what they can do, carry, make, fight and find. Everything here reads like a
/// designer's sheet, a row for each thing; whatever follows from a rule is worked out where the records are made.
/// </summary>
public static class DataRoom
{
    /// <summary>Every text of the tables in English and Japanese.</summary>
    public static IReadOnlyDictionary<string, string> Texts
    {
        get
        {
            var book = new Phrasebook();
            _ = new World(book);
            return book.Texts;
        }
    }

    public static void Fill(AssetFolder assets) => new World(new Phrasebook()).Write(assets);

    private sealed class World(Phrasebook book)
    {
        private readonly ActorsContainer _actors = new() { Data = [.. Heroes.ToRecords(book)] };
        private readonly SkillsContainer _skills = new() { Data = [.. Heroes.SkillRecords(book), .. EnemySkills.ToRecords(book)] };

        private readonly ItemsContainer _items = new()
        {
            Data =
            [
                .. Gear.ToRecords(book), .. Medicine.ToRecords(book), .. Stuffs.ToRecords(book), .. Enchantments.ToRecords(book), .. Relics.ToRecords(book),
                .. Keepsakes.ToRecords(book),
            ],
        };

        private readonly CraftingRecipesContainer _recipes = new()
        {
            Data = [.. Remedies.Recipes(), .. Gear.Pieces.SelectMany(piece => piece.Recipes()), .. Enchantments.Recipes()],
        };

        private readonly GatheringNodesContainer _nodes = new() { Data = [.. Nodes.ToRecords()] };
        private readonly VendorInventoriesContainer _vendors = new() { Data = [.. Vendors.ToRecords(book)] };

        private readonly QuestsContainer _quests = new()
        {
            Data = [.. MainQuests.All.Select(quest => (quest with { Main = true }).ToRecord(book)), .. SideQuests.All.Select(quest => quest.ToRecord(book))],
        };

        private readonly EnemiesContainer _enemies = new() { Data = Bestiary.ToRecords(book) };

        public void Write(AssetFolder assets)
        {
            assets.Write(_actors);
            assets.Write(_skills);
            assets.Write(_items);
            assets.Write(_recipes);
            assets.Write(_nodes);
            assets.Write(_vendors);
            assets.Write(new PlayerPresetsContainer { Data = [.. Presets.ToRecords(_items.Data)] });
            assets.Write(_quests);
            assets.Write(_enemies);
            assets.Write(new TroopsContainer { Data = [.. Troops.ToRecords(_enemies.Data)] });
            foreach (var enemy in _enemies.Data.Where(enemy => !File.Exists(assets.PathOf($"Sprites/Battle/{enemy.AnimationTextureName}.png"))))
                Console.WriteLine($"Still to come: the picture of {enemy.Name}, and its face in the order of turns. The room \"fighters\" draws both.");
        }
    }
}
