/*
 * Takes away the bag and the worn gear and gives them back later. Bag items wait in
 * TemporarilyRemovedItems, gear in StashedEquipment, where a slot with ActorId 0 is unused. A call
 * with a name touches only the gear of someone now in the party, and leaves the bag alone.
 * Stashing gear turns crafting off, and giving it back turns crafting on again once no slot is in
 * use.
 */
namespace Quillmere;

/// <summary>Parts of the story in which the party is robbed of its things and gets them back.</summary>
public sealed partial class PlayerData
{
    private static readonly Dictionary<string, int> ACTORS_BY_NAME = new() { ["duvo"] = 1, ["aldric"] = 2, ["corin"] = 3, ["mira"] = 4 };

    /// <param name="specificActorName">Takes only what this member of the party wears. Empty: everything, from everyone.</param>
    public void RemoveInventory(string specificActorName = "")
    {
        RecheckEvents();
        if (specificActorName.Length > 0)
        {
            if (FindInParty(specificActorName, "remove") is { } member)
                StashActorEquipment(member);
            return;
        }
        var staying = new List<InventoryItem>();
        // Starts with what was taken before, so a second robbery adds to it instead of replacing
        // it.
        var removed = new List<InventoryItem>(TemporarilyRemovedItems);
        foreach (var item in Items)
        {
            if (Database.Items.Find(item.ItemId) is not { } record)
                Logging.LogWarning($"Could not stash item with ID {item.ItemId}");
            else
                (record.CannotBeUnequipped || record.ItemType == ItemType.Accessory ? staying : removed).Add(item);
        }
        // Set directly and not through RemoveItem, so relics and quest switches keep their state.
        Items = [.. staying];
        TemporarilyRemovedItems = [.. removed];
        // Goes through AllActors, so members who are away lose their gear too.
        foreach (var actor in AllActors)
            StashActorEquipment(actor);
    }

    /// <param name="specificActorName">Only to this member of the party. Empty: everything, to everyone.</param>
    public void RestoreInventory(string specificActorName = "")
    {
        RecheckEvents();
        if (specificActorName.Length > 0)
        {
            if (FindInParty(specificActorName, "restore") is { } member)
                UnstashActorEquipment(member);
            return;
        }
        var removed = TemporarilyRemovedItems;
        TemporarilyRemovedItems = [];
        // AddItem keeps to its cap: 60 given back to a bag with 50 gathered since make 99.
        foreach (var item in removed)
            AddItem(item.ItemId, item.Quantity);
        foreach (var actor in AllActors)
            if (StashOf(actor).ActorId > 0)
                UnstashActorEquipment(actor);
        StashedEquipment = [];
    }

    /// <summary>Takes weapon, shield, helmet and armor off. The accessory stays.</summary>
    public void StashActorEquipment(GameActor actor)
    {
        var stash = StashOf(actor);
        stash.ActorId = actor.ActorId;
        // An empty slot keeps the id from an earlier stash: if weapon 12 was taken and none is
        // worn at the second call, 12 is still there to give back.
        stash.WeaponId = actor.Weapon?.Id ?? stash.WeaponId;
        stash.ShieldId = actor.Shield?.Id ?? stash.ShieldId;
        stash.HelmetId = actor.Helmet?.Id ?? stash.HelmetId;
        stash.ArmorId = actor.Armor?.Id ?? stash.ArmorId;
        actor.Weapon = actor.Shield = actor.Helmet = actor.Armor = null;
        actor.Rest();
        CraftingDisabled = true;
    }

    public void UnstashActorEquipment(GameActor actor)
    {
        var stash = StashOf(actor);
        if (stash.ActorId > 0)
        {
            PutBackOn(actor, actor.Weapon, stash.WeaponId);
            PutBackOn(actor, actor.Shield, stash.ShieldId);
            PutBackOn(actor, actor.Helmet, stash.HelmetId);
            PutBackOn(actor, actor.Armor, stash.ArmorId);
            // Blanked and not cut out, since the others' places follow from their ids and would
            // shift.
            StashedEquipment[actor.ActorId - 1] = new StashedEquipment();
            actor.Rest();
        }
        CraftingDisabled = Array.Exists(StashedEquipment, slot => slot.ActorId > 0);
    }

    private static void PutBackOn(GameActor actor, EquippableItem? worn, int stashedId)
    {
        // A piece worn now that cannot be unequipped stays on, and the stashed one is not put on.
        if (worn is not { CannotBeUnequipped: true })
            actor.EquipItem(stashedId);
    }

    /// <summary>The slot of an actor, which stands at the actor's id - 1.</summary>
    private StashedEquipment StashOf(GameActor actor)
    {
        // For actor 4 and an array of one slot, three are added, and the actor's is at index 3.
        // Ids must start at 1, or the index falls below 0.
        while (StashedEquipment.Length < actor.ActorId)
            StashedEquipment = StashedEquipment.Add(new StashedEquipment());
        return StashedEquipment[actor.ActorId - 1];
    }

    private GameActor? FindInParty(string name, string whatToDo)
    {
        name = name.ToLower(PlayerSettings.CultureInfo);
        // An unknown name and a known member outside the party both end in null and the same
        // warning. The table's keys are in lower case, hence the conversion above.
        var actor = ACTORS_BY_NAME.TryGetValue(name, out int id) ? Array.Find(Party, member => member.ActorId == id) : null;
        if (actor == null)
            Logging.LogWarning($"Unable to {whatToDo} inventory items for {name}");
        return actor;
    }
}
