/*
 * Binds each data file to the type of its records. A subclass only gives the base its file name
 * and, where the file may be absent, says so; LoadFromDisk then fills Data and returns the
 * container itself. DataTable creates containers through new() and keeps just the array, so those
 * it serves need a constructor without parameters.
 */
namespace Quillmere;

/// <summary>One data file: an object whose only member lists the records.</summary>
/// <param name="isOptional">Without the file there are no records. Without any other, the next save would lose what it can't look up.</param>
public abstract class DataContainer<TContainer, T>(string fileName, bool isOptional = false) where TContainer : DataContainer<TContainer, T>
{
    /// <summary>
    /// Empty rather than null before loading; a load replaces the whole array.
    /// </summary>
    public T[] Data = [];

    /// <summary>The resource's name, without folder and extension.</summary>
    public string FileName { get; } = fileName;

    /// <exception cref="InvalidDataException">The file is damaged or missing.</exception>
    public TContainer LoadFromDisk()
    {
        // The reader builds a second container, of which only the array is kept. A missing
        // container and a null array are treated alike: an optional file yields no records, any
        // other throws. A list that was read but is empty isn't null, so it passes even for a
        // required file.
        Data = new DataFileReader().LoadData<TContainer>(FileName)?.Data
            ?? (isOptional ? [] : throw new InvalidDataException($"Data/{FileName} is missing."));
        // Holds because each subclass names itself as TContainer. The constraint alone would also
        // accept a sibling's name, and then this cast would throw.
        return (TContainer)this;
    }
}

public sealed class ChipsetsContainer() : DataContainer<ChipsetsContainer, Chipset>("chipsets");

public sealed class CommonEventsContainer() : DataContainer<CommonEventsContainer, CommonEvent>("commonEvents");

public sealed class ActorsContainer() : DataContainer<ActorsContainer, Actor>("actors");

public sealed class SkillsContainer() : DataContainer<SkillsContainer, Skill>("skills");

public sealed class VendorInventoriesContainer() : DataContainer<VendorInventoriesContainer, VendorInventory>("vendorInventories");

public sealed class MapSettingsContainer() : DataContainer<MapSettingsContainer, MapSettings>("mapSettings");

/// <summary>
/// Optional, so Database.PlayerPresets may be empty and has no guaranteed first element.
/// </summary>
public sealed class PlayerPresetsContainer() : DataContainer<PlayerPresetsContainer, PlayerPreset>("debugPlayerPresets", isOptional: true);

public sealed class GatheringNodesContainer() : DataContainer<GatheringNodesContainer, GatheringNode>("gatheringNodes");

public sealed class BattlerAnimationsContainer() : DataContainer<BattlerAnimationsContainer, BattlerAnimation>("battlerAnimations");

public sealed class AnimationsContainer() : DataContainer<AnimationsContainer, Animation>("animations");

public sealed class QuestsContainer() : DataContainer<QuestsContainer, Quest>("quests");

public sealed class CraftingRecipesContainer() : DataContainer<CraftingRecipesContainer, CraftingRecipe>("craftingRecipes");

/// <summary>
/// Potions, materials and quest items are EquippableItem records too; ItemType tells them apart.
/// </summary>
public sealed class ItemsContainer() : DataContainer<ItemsContainer, EquippableItem>("items");

public sealed class EnemiesContainer() : DataContainer<EnemiesContainer, EnemyInfo>("enemies");

public sealed class TroopsContainer() : DataContainer<TroopsContainer, Troop>("troops");

public sealed class GameConfigurationContainer() : DataContainer<GameConfigurationContainer, GameConfiguration>("gameConfiguration", isOptional: true);
